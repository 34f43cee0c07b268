/*
 * Checks that a sentence's end and unmatched closing brackets are cut off, while brackets opened
 * within the address stay.
 */
import { linkAddress } from './linkAddress';

test.each([
  ['https://a.io/x', 'https://a.io/x'],
  ['https://a.io/x),', 'https://a.io/x'],
  ['https://a.io/wiki/Moon_(song)', 'https://a.io/wiki/Moon_(song)'],
  ['https://a.io/wiki/Moon_(song)).', 'https://a.io/wiki/Moon_(song)'],
  ['https://a.io/?q=1&r=[2]]!"', 'https://a.io/?q=1&r=[2]'],
])('%s leads to %s', (link, address) => {
  expect(linkAddress(link)).toBe(address);
});
