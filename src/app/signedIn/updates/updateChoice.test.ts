/*
 * Checks the choice between the two update flows, with and without a wish of the server, against
 * what the store allows and how urgent the release is.
 */
import { chooseUpdateType } from './updateChoice';

const choose = (allowed: string, preferred?: string, updatePriority?: number) =>
  chooseUpdateType(
    {
      updateAvailability: 'UPDATE_AVAILABLE',
      updatePriority,
      immediateAllowed: allowed.includes('I'),
      flexibleAllowed: allowed.includes('F'),
    },
    preferred,
  );

test.each([
  ['the server asks for immediate', choose('IF', 'immediate'), 'immediate'],
  ['and the store allows only flexible', choose('F', 'immediate'), 'flexible'],
  ['any other wish is flexible first', choose('IF', 'flexible', 5), 'flexible'],
  ['or immediate', choose('I', 'flexible'), 'immediate'],
  ['a wish without any permission', choose('', 'flexible', 5), null],
  ['an urgent release', choose('IF', undefined, 4), 'immediate'],
  ['which is not put off', choose('F', '', 4), null],
  ['a plain release', choose('IF', undefined, 3), 'flexible'],
  ['of unknown priority', choose('I'), null],
])('%s', (_case, actual, expected) => {
  expect(actual).toBe(expected);
});
