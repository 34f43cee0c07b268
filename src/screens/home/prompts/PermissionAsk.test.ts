/*
 * Runs `PermissionAsk` on a fake clock, with the request mocked and the permission state set by
 * each test. The store of the modal gate is the real one, so covering and uncovering home wakes a
 * waiting ask as in the app. Every test gets a new instance and closes it afterwards.
 */
import { useHomeModalGateStore } from '@/components/dialogs/homeModalGateStore';
import { requestNotificationPermission } from '@/notifications/permissionRequest';
import { MMKV_KEYS, setItem, storage } from '@/platform/storage/storage';
import * as permission from '@/services/notificationPermission/permissionState';
import { PermissionAsk } from './PermissionAsk';

jest.mock('@/notifications/permissionRequest', () => ({
  requestNotificationPermission: jest.fn(async () => true),
}));

const state = jest.spyOn(permission, 'checkNotificationPermissionState');
const request = jest.mocked(requestNotificationPermission);
const cover = useHomeModalGateStore.getState().setHomeActive;
const wait = (ms: number) => jest.advanceTimersByTimeAsync(ms);
let ask: PermissionAsk;

beforeEach(() => {
  jest.useFakeTimers();
  storage.clearAll();
  request.mockClear();
  cover(false);
  state.mockResolvedValue('not_asked');
  ask = new PermissionAsk();
});
afterEach(() => {
  ask.close();
  jest.useRealTimers();
});

test.each([
  ['false', 1000],
  ['true', 2500],
])('with a first visit of %s it asks once, after %i ms', async (isFirstVisit, delay) => {
  setItem(MMKV_KEYS.isFirstVisit, isFirstVisit);
  ask.arm();
  // One millisecond before the delay ends nothing may have happened. The second `arm()` must not
  // start another delay.
  await wait(delay - 1);
  expect(request).not.toHaveBeenCalled();
  ask.arm();
  await wait(10_000);
  expect(request).toHaveBeenCalledTimes(1);
  expect(permission.hasSilentAskFiredThisSession()).toBe(true);
});

test('it waits for the last of several modals', async () => {
  cover(true);
  ask.arm();
  await wait(1000);
  cover(false);
  // The recheck of 450 ms began at the first uncovering and ends while home is covered again, so
  // it does nothing. The second uncovering starts a new one, which fires after 449 + 1 ms.
  await wait(200);
  cover(true);
  await wait(1000);
  cover(false);
  await wait(449);
  expect(request).not.toHaveBeenCalled();
  await wait(1);
  expect(request).toHaveBeenCalledTimes(1);
});

test('a screen that has gone asks nothing', async () => {
  cover(true);
  ask.arm();
  // By now the delay is over and the ask is waiting on the stores, so `close()` has to end that
  // wait.
  await wait(1000);
  ask.close();
  cover(false);
  await wait(1000);
  expect(request).not.toHaveBeenCalled();
});

test('who refused is not asked; once allowed in the settings, the device is registered once', async () => {
  state.mockResolvedValue('denied_permanent');
  ask.arm();
  await ask.checkOnFocus();
  await wait(1000);
  expect(request).not.toHaveBeenCalled();
  state.mockResolvedValue('granted');
  // The first granted check only takes note, the second registers the device, and the third finds
  // it registered.
  for (let focus = 0; focus < 3; focus += 1) await ask.checkOnFocus();
  expect(request).toHaveBeenCalledTimes(1);
});
