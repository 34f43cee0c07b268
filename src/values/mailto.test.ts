/*
 * Each row holds a value, the address shown and the link opened; with nothing before the query,
 * the value is shown whole.
 */
import { extractEmailFromMailto, mailtoLink } from './mailto';

test.each([
  ['abc', 'abc', 'mailto:abc'],
  ['abc&x', 'abc', 'mailto:abc&x'],
  ['mailto:abc?subject=x', 'abc', 'mailto:abc?subject=x'],
  ['MAILTO:abc', 'abc', 'MAILTO:abc'],
  ['mailto:?x', 'mailto:?x', 'mailto:?x'],
])('%s shows as %s and opens %s', (value, shown, link) => {
  expect(extractEmailFromMailto(value)).toBe(shown);
  expect(mailtoLink(value)).toBe(link);
});
