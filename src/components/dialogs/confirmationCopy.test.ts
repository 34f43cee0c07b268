/*
 * Checks how templates are filled and long texts cut.
 */
import { replaceValue, truncate } from './confirmationCopy';

test('only the first variable is replaced, by the name as it is', () => {
  expect(replaceValue('{{variable}} and {{variable}}', "$& $'")).toBe("$& $' and {{variable}}");
});

// The emoji takes two UTF-16 units, so a cut at 4 would split it; it goes whole.
test.each([
  ['abcd', 'abcd'],
  ['abcde', 'abcd...'],
  ['abc😀', 'abc...'],
])('%s', (text, expected) => {
  expect(truncate(text, 4)).toBe(expected);
});
