/*
 * Runs the stack against the real banner store with a fake clock, while sound and analytics are
 * mocked. Banners go in through the store and are counted as mounted cards, so a card in mid-exit
 * still counts. The waits are chosen around the 6000 ms of display and the fade of 175 ms that
 * follows.
 */
import { act, render, screen } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { trackEvent } from '@/services/analytics/analytics';
import { useNotificationBannerStore } from './bannerStore';
import { NotificationStack } from './NotificationStack';
import { playNotificationSound } from './notificationSound';

jest.mock('./notificationSound', () => ({ playNotificationSound: jest.fn() }));
jest.mock('@/services/analytics/analytics', () => ({ trackEvent: jest.fn() }));

const onOpen = jest.fn();
const banners = () => screen.queryAllByTestId('notification_card').length;
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const show = (lastMessage: string) =>
  act(() =>
    useNotificationBannerStore
      .getState()
      .show({ slug: 'kabir', botId: 103, botName: 'Kabir', botAvatar: '', lastMessage }),
  );

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // The store lives at module level and would carry banners over into the next test.
  useNotificationBannerStore.getState().clear();
  render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <NotificationStack onOpen={onOpen} />
    </SafeAreaInsetsContext>,
  );
});
afterEach(() => jest.useRealTimers());

test('four banners stay, each with a sound, and go together a while after the last', () => {
  for (const text of ['one', 'two', 'three', 'four', 'five']) show(text);
  expect(banners()).toBe(4);
  expect(screen.queryByText('one')).toBeNull();
  expect(playNotificationSound).toHaveBeenCalledTimes(5);

  wait(5000);
  show('six');
  // This is 10900 ms after the first five, yet 5900 after the sixth, which restarted the clock.
  // The next 400 reach 6300, past the end of the fade at 6175.
  wait(5900);
  expect(banners()).toBe(4);
  wait(400);
  expect(banners()).toBe(0);
});

test('a banner that arrives while the pile flies out brings it back', () => {
  show('one');
  // The fly-out began at 6000 and would empty the store at 6175; the second banner comes in
  // between.
  wait(6100);
  show('two');
  wait(5000);
  expect(banners()).toBe(2);
});

test('a closed banner leaves the others, although they came at the same moment', () => {
  // The fake clock stands still between the two, so their ids differ just because the store adds 1
  // to the timestamp.
  show('one');
  show('two');
  act(() => screen.getAllByLabelText('Dismiss notification')[0]?.click());
  wait(500);
  expect(screen.queryByText('two')).toBeNull();
  expect(screen.queryByText('one')).not.toBeNull();
});

test('a pressed banner opens its chat and takes the pile along', () => {
  show('one');
  show('two');
  act(() => screen.getByText('one').click());
  expect(onOpen).toHaveBeenCalledWith(expect.objectContaining({ lastMessage: 'one' }));
  expect(trackEvent).toHaveBeenCalledWith('in_app_notification_clicked', { bot_id: 103 });
  expect(banners()).toBe(0);
});
