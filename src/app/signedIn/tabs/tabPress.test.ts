/*
 * Checks what a press on a tab does beside switching: scrolling through the handles of the shown
 * tab, or counting an event for a tab that is not shown. The home handle is a plain object of
 * mocks, put in place before each test and taken away after it, and fake timers stand in for the
 * wait before the feed's position is read.
 */
import { chatsTabHandle, homeTabHandle } from '@/navigation/tabHandles';
import { trackEvent } from '@/services/analytics/analytics';
import { onTabPress } from './tabPress';

jest.mock('@/services/analytics/analytics', () => ({ trackEvent: jest.fn() }));

const home = { scrollToTop: jest.fn(), switchToFirstTab: jest.fn(), isAtTop: false };

beforeEach(() => {
  jest.useFakeTimers();
  homeTabHandle.current = home;
});
afterEach(() => {
  jest.useRealTimers();
  homeTabHandle.current = null;
});

test('a press on the shown home tab leads up, and from the top to the first feed', () => {
  onTabPress('home', 'home');
  jest.advanceTimersByTime(100);
  expect(home.scrollToTop).toHaveBeenCalledTimes(1);
  expect(home.switchToFirstTab).not.toHaveBeenCalled();

  // The handle holds this same object, and isAtTop is read only when the timer fires, so the
  // change counts for the next press.
  home.isAtTop = true;
  onTabPress('home', 'home');
  jest.advanceTimersByTime(100);
  expect(home.switchToFirstTab).toHaveBeenCalledTimes(1);
  expect(trackEvent).not.toHaveBeenCalled();
});

test('a press on another tab only switches, and is counted for home and scenes', () => {
  const scrollToTop = jest.fn();
  chatsTabHandle.current = { scrollToTop };
  for (const tab of ['chats', 'search', 'reels']) onTabPress(tab, 'home');
  onTabPress('home', 'chats');
  expect(scrollToTop).not.toHaveBeenCalled();
  expect(jest.mocked(trackEvent).mock.calls).toEqual([
    ['scene_bottom_nav_clicked'],
    ['home_bottom_nav_clicked'],
  ]);

  onTabPress('chats', 'chats');
  expect(scrollToTop).toHaveBeenCalledTimes(1);
});
