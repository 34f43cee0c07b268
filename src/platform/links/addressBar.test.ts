import { linkInAddressBar, pushAddress } from './addressBar';

test('links are read as written, and addresses of the app as what they were written for', () => {
  history.pushState(null, '', '/k/bot/a%20b');
  expect(linkInAddressBar()).toBe(`${location.origin}/k/bot/a%20b`);
  pushAddress(1, `/bot/${encodeURIComponent('a%20b')}`);
  expect(linkInAddressBar()).toBe(`${location.origin}/bot/a%20b`);
});
