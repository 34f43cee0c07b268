import { act, render, screen } from '@testing-library/react';
import { registerRootComponent } from 'expo';

let mockOpenDatabases = () => {};

jest.mock('expo', () => ({ ...jest.requireActual('expo'), registerRootComponent: jest.fn() }));
jest.mock('@expo/metro-runtime', () => ({}));
jest.mock('@/theme/fonts', () => ({ registerFonts: async () => {} }));
jest.mock('@/platform/database/sqlite', () => ({
  ...jest.requireActual('@/platform/database/sqlite'),
  prepareDatabases: () =>
    new Promise<void>((resolve) => {
      mockOpenDatabases = resolve;
    }),
}));
jest.mock('./App', () => ({ App: () => 'Mirelo' }));

test('there is a root view at once, and the app in it when its databases are there', async () => {
  require('./entry');
  const Root = jest.mocked(registerRootComponent).mock.calls[0]?.[0];
  if (!Root) throw new Error('A phone finds nothing to draw');
  await act(async () => void render(<Root />));
  expect(screen.queryByText('Mirelo')).toBeNull();
  await act(async () => mockOpenDatabases());
  expect(screen.getByText('Mirelo')).toBeTruthy();
});
