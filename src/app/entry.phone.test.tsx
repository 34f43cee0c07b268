/*
 * Checks that the phone entry registers a root component at once, and that this root shows the app
 * only after the fonts are registered.
 */
import { act, render, screen } from '@testing-library/react-native';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

/**
 * Jest moves the mocks above the other code and lets their factories use outer variables whose
 * names begin with "mock".
 */
let mockRegisterFonts = () => {};
const mockApp = () => <Text>Mirelo</Text>;

jest.mock('expo', () => ({ ...jest.requireActual('expo'), registerRootComponent: jest.fn() }));
jest.mock('@expo/metro-runtime', () => ({}));
jest.mock('@/theme/fonts', () => ({
  registerFonts: () =>
    new Promise<void>((resolve) => {
      // Keeps the promise open until the test calls this function; before registerFonts has run,
      // the call would do nothing.
      mockRegisterFonts = resolve;
    }),
}));
jest.mock('./App', () => ({ App: () => mockApp() }));

test('there is a root view at once, and the app in it when its fonts are there', async () => {
  require('./entry');
  const Root = jest.mocked(registerRootComponent).mock.calls[0]?.[0];
  if (!Root) throw new Error('A phone finds nothing to draw');
  render(<Root />);
  expect(screen.queryByText('Mirelo')).toBeNull();
  await act(async () => mockRegisterFonts());
  await screen.findByText('Mirelo');
});
