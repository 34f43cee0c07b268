/*
 * Checks which names count as missing and which may be entered. The second rule is stricter: ".."
 * is shown as a name but may not be entered.
 */
import { getDisplayName, getNameInitial, hasDisplayName, isReadableName } from './displayName';

// The fox takes two UTF-16 units, yet the initial must hold it whole.
test.each([
  [undefined, false, 'Mirelo User', 'M'],
  ['  ', false, 'Mirelo User', 'M'],
  [' . ', false, 'Mirelo User', 'M'],
  ['..', true, '..', '.'],
  [' a. ', true, 'a.', 'A'],
  ['🦊 Fennick', true, '🦊 Fennick', '🦊'],
  ['\u200B\u3164', false, 'Mirelo User', 'M'],
])('%j is a name: %s, shown as %j with %j', (name, isName, shown, initial) => {
  expect(hasDisplayName(name)).toBe(isName);
  expect(getDisplayName(name)).toBe(shown);
  expect(getNameInitial(name)).toBe(initial);
});

test.each([
  ['Zoë', true],
  ['आशा', true],
  ['7', true],
  ['..', false],
  ['🦊', false],
  ['\u3164\u2800\u200D', false],
])('%j may be entered as a name: %s', (name, expected) => {
  expect(isReadableName(name)).toBe(expected);
});
