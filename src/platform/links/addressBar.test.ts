import { linkInAddressBar, pushAddress } from './addressBar';

test('an address that the browser refuses leaves the last one standing', () => {
  pushAddress(1, '/bot/a%20b');
  pushAddress(2, '//elsewhere.example');
  expect(linkInAddressBar()).toBe(`${location.origin}/bot/a%20b`);
});
