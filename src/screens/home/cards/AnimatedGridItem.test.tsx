/*
 * Presses cards in a rendered grid item and checks what follows: the nudge card leaves the list
 * and asks for the permission, while other cards report the press. The permission request, the
 * system alert and the stored permission state are mocked, so the tests exercise the card's own
 * action code between them. Fake timers let each test stop before or after the delay.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { requestNotificationPermission } from '@/notifications/permissionRequest';
import { showSystemAlert } from '@/platform/feedback/systemAlert';
import type { HomeItem } from '@/services/home/homeFormat';
import {
  markSettingsOpened,
  shouldEscalateToSettings,
} from '@/services/notificationPermission/permissionState';
import { AnimatedGridItem } from './AnimatedGridItem';

jest.mock('@/notifications/permissionRequest', () => ({
  requestNotificationPermission: jest.fn(),
}));
jest.mock('@/platform/feedback/systemAlert');
jest.mock('@/services/notificationPermission/permissionState');

beforeEach(() => {
  jest.useFakeTimers();
  // Also removes the mocked results, so a rejection set in one test does not reach the next.
  // Without a result shouldEscalateToSettings returns undefined, which is not a yes.
  jest.resetAllMocks();
});
afterEach(() => jest.useRealTimers());

const NUDGE = {
  slug: 'notification-nudge-card',
  type: 'notification-nudge',
  action: { type: 'notification_permission' },
};

/**
 * The async form also lets pending promises run between timers, and act applies the state changes
 * they cause.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

async function press(item: HomeItem) {
  const handlers = { onPress: jest.fn(), onNudgeDismissed: jest.fn() };
  render(<AnimatedGridItem item={item} {...handlers} />);
  // getByRole throws on more than one match, so this also relies on the nudge card's outer surface
  // not being a button.
  fireEvent.click(screen.getByRole('button'));
  // No time passes here, but promises started by the press can settle.
  await pass(0);
  return handlers;
}

// The empty title makes the card show its default text.
test('the nudge card goes first, and the permission is asked for a moment later', async () => {
  const { onPress, onNudgeDismissed } = await press({ ...NUDGE, title: '' });
  expect(screen.getByText('Enable Notifications')).toBeTruthy();
  expect(onNudgeDismissed).toHaveBeenCalledTimes(1);
  expect(requestNotificationPermission).not.toHaveBeenCalled();
  await pass(300);
  expect(requestNotificationPermission).toHaveBeenCalledTimes(1);
  expect(onPress).not.toHaveBeenCalled();
});

test('blocked for good, where no settings open, it tells the way', async () => {
  jest.mocked(shouldEscalateToSettings).mockResolvedValue(true);
  await press(NUDGE);
  await pass(300);
  expect(markSettingsOpened).toHaveBeenCalled();
  expect(showSystemAlert).toHaveBeenCalledWith('Open Settings Manually', expect.any(String));
  expect(requestNotificationPermission).not.toHaveBeenCalled();
});

// 'constructor' is a key that plain objects inherit, so this row would catch a lookup by type that
// accepts inherited keys.
test.each([
  ['no action', null],
  ['an unknown action', { type: 'constructor' }],
  ['a check that fails', NUDGE.action],
])('with %s the card stays', async (_, action) => {
  jest.mocked(shouldEscalateToSettings).mockRejectedValue(new Error('no answer'));
  const { onNudgeDismissed } = await press({ ...NUDGE, action });
  expect(onNudgeDismissed).not.toHaveBeenCalled();
});

// The slug is kept and the type changed, so the press has to reach onPress with the very same
// item.
test('the slug alone makes no nudge card', async () => {
  const item = { ...NUDGE, type: 'bot' };
  expect((await press(item)).onPress).toHaveBeenCalledWith(item);
});
