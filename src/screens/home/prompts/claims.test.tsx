/*
 * Follows the welcome and the reward from opening to the report of their closing: claiming,
 * hiding, showing again, pressing back and pressing beside the card. The components are rendered
 * on a fake clock, while the sound, the insets, the scaling and the device's ability to animate
 * are replaced. The welcome reads its content from storage, so a record is stored before each
 * test. The last table checks only the numbers of the welcome's coin flight.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Dimensions } from 'react-native';
import { useStoreTabCoordinateStore } from '@/navigation/storeTabCoordinateStore';
import { onBackPress, pressBack } from '@/platform/input/backPress.web';
import { MMKV_KEYS, setItem } from '@/platform/storage/storage';
import { playCoinSound } from './coinSound';
import { CoinRewardModal } from './reward/CoinRewardModal';
import { welcomeWay } from './welcome/useWelcomeClaimFlight';
import { WelcomeModal } from './welcome/WelcomeModal';

/**
 * The getter below reads this object at each access, so a test can switch the animations off after
 * the import. Jest lets a hoisted mock factory use an outer variable only if its name begins with
 * `mock`.
 */
const mockDevice = { HEAVY_ANIMATIONS_ENABLED: true };
jest.mock('@/platform/display/heavyAnimations', () => ({
  get HEAVY_ANIMATIONS_ENABLED() {
    return mockDevice.HEAVY_ANIMATIONS_ENABLED;
  },
}));
jest.mock('./coinSound', () => ({ playCoinSound: jest.fn() }));
jest.mock('react-native-safe-area-context', () => ({
  useSafeAreaInsets: () => ({ top: 0, bottom: 0 }),
}));
// Events tell the real time, not the tests' own.
jest.mock('@/platform/input/pressTime', () => ({ pressTime: () => performance.now() }));
jest.mock('@/platform/display/scaling', () => ({
  ...jest.requireActual('@/platform/display/scaling'),
  // Sizes stay as written, so the expected coordinates do not depend on a screen's scale.
  S: (size: number) => size,
}));

const onDismiss = jest.fn();
/**
 * Moves the clock inside `act`, so that promises and React updates have settled before the next
 * expectation.
 */
const pass = (ms: number) => act(async () => void (await jest.advanceTimersByTimeAsync(ms)));
const press = (name: string | RegExp) => fireEvent.click(screen.getByRole('button', { name }));
const isUp = () => document.querySelector('[aria-modal]') !== null;

const welcome = (visible: boolean) => <WelcomeModal visible={visible} onDismiss={onDismiss} />;
/**
 * The default props match the home screen's use, where hiding is not closing. Passing an object
 * replaces them altogether, so `{}` brings back the component's own default.
 */
const reward = (visible: boolean, props: object = { dismissOnHide: false }) => (
  <CoinRewardModal visible={visible} onDismiss={onDismiss} {...props} />
);
const storeWelcome = (record: object) =>
  setItem(MMKV_KEYS.WELCOME_POPUP_DATA, JSON.stringify(record));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  mockDevice.HEAVY_ANIMATIONS_ENABLED = true;
  storeWelcome({ type: 'coins_v1', cta_label: 'Claim' });
});

describe.each([
  ['the welcome with coins', welcome],
  ['the reward', reward],
])('%s', (_name, prompt) => {
  // Waits 400 ms because a press counts only once the card stands, and returns 600 ms into the
  // flight.
  async function openAndClaim() {
    const view = render(prompt(true));
    await pass(400);
    press(/Claim/);
    await pass(600);
    return view;
  }

  test('reports a claim when the coins have faded, even if it was hidden meanwhile', async () => {
    const { rerender } = await openAndClaim();
    // Stands for the screen behind, which must not get the back press while the coins are flying.
    const screenBack = jest.fn(() => true);
    const stopListening = onBackPress(screenBack);
    pressBack();
    stopListening();
    expect(screenBack).not.toHaveBeenCalled();
    rerender(prompt(false));
    // Now 1200 ms after the claim the dialog is still up and silent. By 2200 ms it must have
    // reported and gone.
    await pass(600);
    expect(onDismiss).not.toHaveBeenCalled();
    expect(isUp()).toBe(true);
    await pass(1000);
    expect(playCoinSound).toHaveBeenCalledTimes(1);
    expect(onDismiss).toHaveBeenCalledTimes(1);
    expect(isUp()).toBe(false);
  });

  test('gives the flight up when it is shown again, and can be claimed anew', async () => {
    const { rerender } = await openAndClaim();
    rerender(prompt(false));
    rerender(prompt(true));
    // Longer than a whole flight, so one that had survived the reopening would have reported by
    // now.
    await pass(3000);
    expect(onDismiss).not.toHaveBeenCalled();
    press(/Claim/);
    await pass(3000);
    expect(onDismiss).toHaveBeenCalledTimes(1);
  });

  test('vanishes at once and reports nothing when it is hidden', async () => {
    const { rerender } = render(prompt(true));
    await pass(400);
    rerender(prompt(false));
    expect(isUp()).toBe(false);
    await pass(3000);
    expect(onDismiss).not.toHaveBeenCalled();
  });
});

test.each([
  { images: 'a.webp', cards: { title: 'x' }, title: { text: 'x' }, cta_label: 7 },
  { images: [null, 3, {}], cards: [null, { title: [] }], description: [{}] },
])('a welcome of the wrong types can still be read and closed: %j', async (record) => {
  storeWelcome(record);
  render(welcome(true));
  await pass(400);
  press('I understand');
  await pass(400);
  expect(onDismiss).toHaveBeenCalledTimes(1);
  expect(playCoinSound).not.toHaveBeenCalled();
});

// Only null and undefined bring the defaults. An empty title and an amount of 0 are kept, which
// gives "For you", "Take" and "+0 coins".
test.each([
  [
    {},
    "🎉 You got free messages!You've received 15 free messages\nStart chatting nowClaim+15 coins",
  ],
  [{ title: '', subtitle: 'For you', ctaLabel: 'Take', coinAmount: 0 }, 'For youTake+0 coins'],
])('the reward with %j', (props, text) => {
  render(reward(true, props));
  expect(screen.getByRole('dialog').textContent).toBe(text);
});

// The first press comes before the card stands and is ignored. The second starts the plain exit of
// 250 ms, which is over within the 350.
test('with little memory the reward only fades, and a press beside it counts once it stands, silently', async () => {
  mockDevice.HEAVY_ANIMATIONS_ENABLED = false;
  render(reward(true));
  press('Dismiss');
  await pass(450);
  expect(onDismiss).not.toHaveBeenCalled();
  press('Dismiss');
  await pass(350);
  expect(onDismiss).toHaveBeenCalledTimes(1);
  expect(playCoinSound).not.toHaveBeenCalled();
});

test('unless told otherwise, hiding the reward closes it, and only once', async () => {
  const { rerender } = render(reward(true, {}));
  rerender(reward(false, {}));
  await pass(3000);
  expect(onDismiss).toHaveBeenCalledTimes(1);

  rerender(reward(true, {}));
  press(/Claim/);
  await pass(3000);
  // The claim has already been reported, so hiding adds nothing: one call from the first round and
  // one from this make two.
  rerender(reward(false, {}));
  await pass(3000);
  expect(onDismiss).toHaveBeenCalledTimes(2);
});

// The expected numbers are relative to a layer that starts at y 20. The start is the button's
// middle: 20 + 350 / 2 = 195 and 500 + 100 / 2 - 20 = 530. A tab at 760 gives 740, while 780 would
// give 760 and is held at 750.
test.each([
  ['no store tab', [0, 0], { targetX: 350, targetY: 750 }],
  ['a store tab', [300, 760], { targetX: 300, targetY: 740 }],
  ['a store tab below the middle of the bar', [300, 780], { targetX: 300, targetY: 750 }],
])('the welcome’s coins with %s', (_name, [x = 0, y = 0], target) => {
  const window = { width: 390, height: 800, scale: 1, fontScale: 1 };
  const size = jest.spyOn(Dimensions, 'get').mockReturnValue(window);
  useStoreTabCoordinateStore.getState().setCoordinates(x, y);
  const way = welcomeWay({ x: 0, y: 20 }, { x: 20, y: 500, width: 350, height: 100 });
  // Restored before the expectation, so that a failure does not leave the window mocked for other
  // tests.
  size.mockRestore();
  expect(way).toEqual({ startX: 195, startY: 530, ...target });
});
