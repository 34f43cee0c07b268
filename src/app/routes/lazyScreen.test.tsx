/*
 * Takes a lazy screen through two failed loads and a successful one on fake timers, then mounts it
 * a second time to show that the loaded code is kept.
 */
import { act, render, screen } from '@testing-library/react';
import { Text } from '@/components/text/Text';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { lazyScreen } from './lazyScreen';

const Chat = ({ name }: { name: string }) => <Text>{name}</Text>;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a screen whose code is lost twice says so, is tried again, and then stays at hand', async () => {
  const load = jest.fn(async () => Chat);
  // The first two calls fail; from the third on, `load` falls back to giving `Chat`.
  load.mockRejectedValueOnce(new Error('lost')).mockRejectedValueOnce(new Error('lost'));
  const Screen = lazyScreen(load);
  const { unmount } = render(<Screen name="Meera" />, { wrapper: ThemeProvider });
  await act(() => jest.advanceTimersByTimeAsync(1));
  // The first load has failed by now, but that isn't shown yet: one more attempt comes first.
  expect(screen.getByLabelText('Loading')).toBeTruthy();
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(screen.getByText('Tap to retry')).toBeTruthy();
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(screen.getByText('Meera')).toBeTruthy();

  unmount();
  render(<Screen name="Rook" />, { wrapper: ThemeProvider });
  expect(screen.getByText('Rook')).toBeTruthy();
  // Two failures and one success: the second mount asked for nothing.
  expect(load).toHaveBeenCalledTimes(3);
});
