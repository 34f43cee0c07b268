import { getDisplayName, getNameInitial, hasDisplayName } from './displayName';

test.each([
  [undefined, false, 'Mirelo User', 'M'],
  ['  ', false, 'Mirelo User', 'M'],
  [' . ', false, 'Mirelo User', 'M'],
  ['..', true, '..', '.'],
  [' a. ', true, 'a.', 'A'],
  ['🦊 Fennick', true, '🦊 Fennick', '🦊'],
])('%j is a name: %s, shown as %j with %j', (name, isName, shown, initial) => {
  expect(hasDisplayName(name)).toBe(isName);
  expect(getDisplayName(name)).toBe(shown);
  expect(getNameInitial(name)).toBe(initial);
});
