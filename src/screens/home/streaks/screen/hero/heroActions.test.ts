/*
 * Tests the two hooks behind the hero's button, the one that sets a reminder and the one that
 * carries out a press. The server call, the system's permission request and the navigation are
 * mocked. Stored date, modal gate and session epoch are not mocked here, so the tests can check
 * what the hooks leave in them.
 */
import { act, renderHook } from '@testing-library/react';
import { useHomeModalGateStore } from '@/components/dialogs/homeModalGateStore';
import { navigateToDeepLinkTarget } from '@/navigation/links/fallbackLink';
import { requestNotificationPermission } from '@/notifications/permissionRequest';
import { appState } from '@/platform/lifecycle/appState';
import { notificationPermission } from '@/platform/notifications/notificationPermission';
import { MMKV_KEYS, setItem } from '@/platform/storage/storage';
import { remindStreak } from '@/screens/home/streaks/api/streakCalls';
import type { StreakCta } from '@/screens/home/streaks/api/streakRecords';
import { emitToastEvent } from '@/services/appEvents';
import {
  clearNotificationPermissionBlocked,
  markNotificationPermissionBlocked,
} from '@/services/notificationPermission/permissionState';
import { invalidateAuthSessionEpoch } from '@/services/session/authEpoch';
import { isStreakReminderSetToday } from './streakReminder';
import { useStreakCta } from './useStreakCta';
import { useStreakReminder } from './useStreakReminder';

/**
 * The name begins with "mock" because Jest hoists jest.mock above it and lets a factory refer to
 * outer variables only under such names.
 */
const mockNavigation = { canGoBack: () => true, goBack: jest.fn() };
jest.mock('@react-navigation/native', () => ({ useNavigation: () => mockNavigation }));
jest.mock('@/navigation/links/fallbackLink', () => ({ navigateToDeepLinkTarget: jest.fn() }));
jest.mock('@/notifications/permissionRequest');
jest.mock('@/notifications/pushToken');
jest.mock('@/screens/home/streaks/api/streakCalls');
jest.mock('@/services/analytics/analytics');
jest.mock('@/services/appEvents');

const SET = { isReminderSet: true, toastMessage: null };
const isGateShut = () => useHomeModalGateStore.getState().externalActive;
/**
 * Read at each call of the mocked isGranted, so a test can change the answer midway.
 */
let isGranted: boolean;

beforeEach(() => {
  jest.useFakeTimers();
  // Drops implementations as well as calls, so the defaults must be set after it.
  jest.resetAllMocks();
  isGranted = true;
  jest.spyOn(notificationPermission, 'isGranted').mockImplementation(async () => isGranted);
  jest.mocked(remindStreak).mockResolvedValue(SET);
  // A past date differs from today's, so each test starts with the reminder not set.
  setItem(MMKV_KEYS.DAILY_STREAK_REMINDER_SET_DATE, 'Sat Dec 19 2020');
  clearNotificationPermissionBlocked();
});
afterEach(() => jest.useRealTimers());

describe('the reminder', () => {
  const mount = () => renderHook(() => useStreakReminder()).result;

  test('is sent once for two presses, and known to the next visit', async () => {
    const reminder = mount();
    // Both begin before either has stored a date, so it is the hook's running flag that turns the
    // second away.
    await act(() =>
      Promise.all([reminder.current.requestRemind(), reminder.current.requestRemind()]),
    );
    // A new mount has a running flag of its own; only the stored date can hold this request back.
    await act(mount().current.requestRemind);
    expect(remindStreak).toHaveBeenCalledTimes(1);
    expect(reminder.current.isReminderSet).toBe(true);
    expect(requestNotificationPermission).not.toHaveBeenCalled();
  });

  test.each([
    [
      async () => ({ isReminderSet: false, toastMessage: 'Not today' }),
      [[{ message: 'Not today' }]],
    ],
    [() => Promise.reject(new Error('down')), [[{ message: "Couldn't set reminder, try again" }]]],
    [
      async () => {
        // The session ends while the reply is under way, so a positive answer is neither stored
        // nor announced.
        invalidateAuthSessionEpoch();
        return SET;
      },
      [],
    ],
  ])('is not stored after a refusal, a failure or a sign-out (%#)', async (reply, toasts) => {
    jest.mocked(remindStreak).mockImplementation(reply);
    const reminder = mount();
    await act(reminder.current.requestRemind);
    expect(jest.mocked(emitToastEvent).mock.calls).toEqual(toasts);
    expect([reminder.current.isReminderSet, isStreakReminderSetToday()]).toEqual([false, false]);
  });

  test.each([true, false])(
    'follows the system, which answers %s behind a shut gate',
    async (answer) => {
      isGranted = false;
      const gate: boolean[] = [];
      jest.mocked(requestNotificationPermission).mockImplementation(async () => {
        // Samples the gate while the system's request is open; the later reading must find it open
        // again, hence [true, false].
        gate.push(isGateShut());
        return answer;
      });
      const reminder = mount();
      await act(reminder.current.requestRemind);
      expect([...gate, isGateShut()]).toEqual([true, false]);
      expect(reminder.current.isReminderSet).toBe(answer);
    },
  );

  test('is set on the return from the settings, by one request', async () => {
    isGranted = false;
    // Sends the hook to the settings sheet instead of the system's request.
    markNotificationPermissionBlocked();
    // Captures the listener, so that the test can play the return to the app itself.
    const subscribe = jest.spyOn(appState, 'subscribe').mockReturnValue(() => {});
    const reminder = mount();
    await act(reminder.current.requestRemind);
    expect([reminder.current.isPermissionModalVisible, isGateShut()]).toEqual([true, true]);

    isGranted = true;
    // The dismissal and the return each start a retry. The second finds the first still running,
    // which leaves one request.
    await act(async () => {
      reminder.current.dismissPermissionModal();
      subscribe.mock.lastCall?.[0]('active');
    });
    expect(remindStreak).toHaveBeenCalledTimes(1);
    expect([reminder.current.isReminderSet, isGateShut()]).toEqual([true, false]);
  });
});

// The columns are the link, the calls of goBack and the calls of navigateToDeepLinkTarget. No link
// and a link to the streaks screen both go back, once for each press; another screen passes
// messageNavGuard, which lets one of the two presses through.
test.each([
  [null, 2, 0],
  ['app://mirelo/streaks?from=hero', 2, 0],
  ['app://mirelo/chats', 0, 1],
])('two presses that navigate to %s', (link, backs, resets) => {
  const cta: StreakCta = {
    action: 'navigate',
    label: '',
    link,
    openExternal: false,
    toastMessage: null,
  };
  // Both presses use the handler of a single render, as two quick taps would.
  const press = renderHook(() => useStreakCta({ cta, claim() {}, remind() {} })).result.current;
  press();
  press();
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(backs);
  expect(navigateToDeepLinkTarget).toHaveBeenCalledTimes(resets);
});
