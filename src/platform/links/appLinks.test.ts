import { Linking } from 'react-native';
import { appLinks } from './appLinks';

const received = jest.fn();
const openBeside = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);

test.each([
  ['app://mirelo/chat/moon', 'the app'],
  ['https://mirelo.com/k/chat/moon', 'the app'],
  ['https://mirelo.com/chat/moon', 'the app'],
  ['https://elsewhere.test/chat/moon', 'another tab'],
  ['https://mirelo.com/terms-of-service', 'another tab'],
  ['https://wa.me/123', 'another tab'],
])('%s opens in %s', async (link, where) => {
  const stop = appLinks.onLink(received.mockClear(), (link) => link.includes('/chat/'));
  openBeside.mockClear();
  await appLinks.open(link);
  stop();
  expect(received.mock.calls).toEqual(where === 'the app' ? [[link]] : []);
  expect(openBeside.mock.calls).toEqual(where === 'the app' ? [] : [[link]]);
});
