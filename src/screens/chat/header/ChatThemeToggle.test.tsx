/*
 * Runs the toggle with its tooltip hook and theme store on fake timers, and checks the pause
 * between taps, when the tooltip opens and closes, and when it counts as seen. Analytics,
 * measuring and screen focus are mocked. The stored flag and both stores outlive a test, so they
 * are put back before each one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useFloatingVideoPlayerStore } from '@/components/floatingVideo/floatingVideoPlayerStore';
import { MMKV_KEYS, removeItem } from '@/platform/storage/storage';
import { trackEvent } from '@/services/analytics/analytics';
import { ChatThemeProvider } from '@/theme/ChatThemeProvider';
import { useChatThemeStore } from '@/theme/themeStore';
import { ChatThemeToggle } from './ChatThemeToggle';

jest.mock('@/services/analytics/analytics');
// ThemeTooltip ignores a box without width or height, so the mock must give a real size for the
// tooltip to show.
jest.mock('@/components/layout/measureInColumn', () => ({
  measureInColumn: async () => ({ x: 300, y: 10, width: 22, height: 22 }),
}));
// No navigator is mounted here, so focus becomes plain mounting, and an unmount runs the cleanup
// as leaving the screen would.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: (effect: () => undefined) => require('react').useEffect(effect, [effect]),
}));

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const tooltip = () => screen.queryByText('Try light theme');
const show = () => render(<ChatThemeToggle tooltipEnabled />, { wrapper: ChatThemeProvider });

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  removeItem(MMKV_KEYS.CHAT_THEME_TOOLTIP_SEEN);
  useChatThemeStore.getState().reset();
  useFloatingVideoPlayerStore.setState({ mode: 'hidden' });
});

test('a double tap flips the theme once', async () => {
  show();
  // The clicks land at 0, 200 and 300 ms. With a pause of 280 ms the second is dropped and the
  // third counts, so a dropped tap must not start the pause again.
  for (const pause of [200, 100, 0]) {
    fireEvent.click(screen.getByTestId('chat_theme_toggle'));
    await pass(pause);
  }
  expect(jest.mocked(trackEvent).mock.calls).toEqual([
    ['chat_theme_toggle_clicked', { from_theme: 'dark', to_theme: 'light' }],
    ['chat_theme_toggle_clicked', { from_theme: 'light', to_theme: 'dark' }],
  ]);
});

test('the tooltip waits for the floating video, and goes by itself', async () => {
  useFloatingVideoPlayerStore.setState({ mode: 'floating' });
  show();
  await pass(5000);
  act(() => useFloatingVideoPlayerStore.setState({ mode: 'hidden' }));
  await pass(599);
  expect(tooltip()).toBeNull();
  await pass(1);
  expect(tooltip()).not.toBeNull();
  await pass(3000);
  // Leaves time for the closing motion of 220 ms, after which the text is gone from the tree.
  await pass(1000);
  expect(tooltip()).toBeNull();
});

// At 599 ms the timer is still pending and nothing is stored; at 600 ms the tooltip is open, so
// the unmount stores it as seen.
test.each([
  ['before it opened', 599, true],
  ['while it showed', 600, false],
])('after a chat was left %s, the next one shows it: %#', async (_name, stay, showsAgain) => {
  const { unmount } = show();
  await pass(stay);
  unmount();
  show();
  await pass(600);
  expect(tooltip() !== null).toBe(showsAgain);
});
