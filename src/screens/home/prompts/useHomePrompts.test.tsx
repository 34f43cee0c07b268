/*
 * Drives `useHomePrompts` through fake time and checks which prompt is up, when the gate is held
 * and what is left in storage. Each test first fills the storage and stores, then mounts the hook,
 * since the welcome record is read only at mounting. The times asserted come in pairs, one
 * millisecond short of a limit and then exactly on it, so changing a delay in the code means
 * changing the numbers here.
 */
import { act, renderHook } from '@testing-library/react';
import { useHomeModalGateStore } from '@/components/dialogs/homeModalGateStore';
import { useFloatingVideoPlayerStore } from '@/components/floatingVideo/floatingVideoPlayerStore';
import { addLayer } from '@/platform/input/layers';
import { clearAll, getItem, MMKV_KEYS, setItem } from '@/platform/storage/storage';
import { hasOneTimeEvent } from '@/services/analytics/oneTimeEvents';
import { useDailyCheckinStore } from '@/services/dailyCheckinStore';
import {
  markModalShownToday,
  resolvePermissionModalAction,
} from '@/services/notificationPermission/permissionState';
import { useHomePrompts } from './useHomePrompts';

jest.mock('@/services/api/apiService');
jest.mock('@/services/analytics/analytics');
jest.mock('@/services/notificationPermission/permissionState');
jest.mock('@/services/userConfig/userConfigQuery', () => ({
  useUserConfigQuery: () => ({ userConfig: { tutorial_video_url: 'https://example.com/t.mp4' } }),
}));

const NOVELS = 'first_time_novel_popup_viewed';
const EVENTS = [NOVELS, 'first_time_challenge_popup_viewed', 'first_time_tutorial_viewed'];

/**
 * Advances the timers and lets promises settle between them, so even `pass(0)` delivers an answer
 * that is already due.
 */
const pass = (ms: number) => act(async () => void (await jest.advanceTimersByTimeAsync(ms)));
const player = () => useFloatingVideoPlayerStore.getState();
const isGateHeld = () => useHomeModalGateStore.getState().modalActive;

function openHome() {
  const { result, unmount } = renderHook(() => useHomePrompts(false));
  const shown = () => result.current.shown;
  const close = () => act(() => result.current.dismiss(shown() ?? 'welcome'));
  return { shown, close, unmount };
}

function storeWelcome(record: string) {
  setItem(MMKV_KEYS.isFirstVisit, 'true');
  setItem(MMKV_KEYS.WELCOME_POPUP_DATA, record);
}

// The stores and the storage live as long as the module, so whatever one test leaves there would
// leak into the next. The default answer `skip` keeps the notification prompt out of tests that
// are not about it.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  clearAll();
  player().reset();
  useDailyCheckinStore.getState().dismiss();
  jest.mocked(resolvePermissionModalAction).mockResolvedValue('skip');
});

test('a new user meets everything in turn, and the gate opens only at the end', async () => {
  storeWelcome('{}');
  setItem(MMKV_KEYS.events, JSON.stringify(EVENTS));
  useDailyCheckinStore.getState().arm({});
  jest.mocked(resolvePermissionModalAction).mockResolvedValueOnce('show-modal');
  const { shown, close } = openHome();
  const gateChanges: boolean[] = [];
  const stop = useHomeModalGateStore.subscribe(({ modalActive }) => gateChanges.push(modalActive));

  await pass(1249);
  expect(shown()).toBeNull();
  await pass(1);
  expect(shown()).toBe('welcome');
  close();
  expect([getItem(MMKV_KEYS.isFirstVisit), getItem(MMKV_KEYS.WELCOME_POPUP_DATA)]).toEqual([
    null,
    null,
  ]);
  // The reward follows the welcome without a pause, whereas both introductions below wait 500 ms
  // after the previous prompt has closed.
  await pass(0);
  expect(shown()).toBe('reward');
  for (const intro of ['novels', 'challenge']) {
    close();
    await pass(499);
    expect(shown()).toBeNull();
    await pass(1);
    expect(shown()).toBe(intro);
  }
  // Closing the last introduction starts the tutorial at once. Its video blocks the prompts, so
  // the full 1250 ms has to pass again after it closes.
  close();
  expect(player()).toMatchObject({ mode: 'floating', source: 'home' });
  act(() => player().close());
  await pass(1250);
  expect(shown()).toBe('notifications');
  close();

  stop();
  // The subscription began after mounting, when the gate was already held. A single `false`
  // therefore proves that it stayed held between the prompts too.
  expect(gateChanges).toEqual([false]);
  expect(EVENTS.filter(hasOneTimeEvent)).toEqual([]);
  expect(markModalShownToday).toHaveBeenCalledTimes(1);
});

const openVideo = () => player().openFloating({ url: 'other.mp4', source: 'chat' });
const closeVideo = () => player().close();
/**
 * Replaced each time a sheet opens. The table below wraps it in a function, because passing the
 * variable itself would hand over this empty one.
 */
let closeSheet = () => {};
const openSheet = () => {
  closeSheet = addLayer({ onBack() {}, isInWindow: false });
};

test.each([
  ['a video', openVideo, closeVideo],
  ['a sheet that the user opens', openSheet, () => closeSheet()],
])('an introduction outlives %s, after which the wait begins anew', async (_name, open, close) => {
  setItem(MMKV_KEYS.events, JSON.stringify([NOVELS]));
  const { shown } = openHome();
  // At 700 ms the pause of 500 ms is over and the event used up, but the wait of 1250 ms is not.
  // The first round thus interrupts an introduction that has yet to appear, the second one that is
  // already up.
  await pass(700);
  expect(hasOneTimeEvent(NOVELS)).toBe(false);
  for (let round = 0; round < 2; round++) {
    act(open);
    expect([shown(), isGateHeld()]).toEqual([null, true]);
    act(close);
    await pass(1249);
    expect(shown()).toBeNull();
    await pass(1);
    expect(shown()).toBe('novels');
  }
});

test.each(['', '{', 'null', '7', '"hello"', '[]'])(
  'the record %p is no welcome',
  async (record) => {
    storeWelcome(record);
    const { shown } = openHome();
    await pass(2000);
    expect([shown(), isGateHeld()]).toEqual([null, false]);
    // Only dismissing the welcome removes the flag, and here there was none to dismiss.
    expect(getItem(MMKV_KEYS.isFirstVisit)).toBe('true');
  },
);

describe('a permission check that takes 4 s', () => {
  beforeEach(() => {
    jest
      .mocked(resolvePermissionModalAction)
      .mockImplementation(() => new Promise((resolve) => setTimeout(resolve, 4000, 'show-modal')));
  });

  test('frees the gate after 3 s, and does not use up the day’s showing', async () => {
    const { shown } = openHome();
    await pass(2999);
    expect(isGateHeld()).toBe(true);
    await pass(1);
    expect(isGateHeld()).toBe(false);
    // This goes past the fourth second, when the late answer arrives and has to be ignored.
    await pass(5000);
    expect(shown()).toBeNull();
    expect(markModalShownToday).not.toHaveBeenCalled();
  });

  test('holds no gate once home is gone', () => {
    const { unmount } = openHome();
    expect(isGateHeld()).toBe(true);
    unmount();
    expect(isGateHeld()).toBe(false);
  });
});

test('a failing permission check frees the gate', async () => {
  jest.mocked(resolvePermissionModalAction).mockRejectedValue(new Error('No answer'));
  openHome();
  await pass(0);
  expect(isGateHeld()).toBe(false);
});
