/*
 * Runs both carousel hooks through the same cases under fake timers, then pins down where they
 * differ. A case mounts a hook with inputs that let it play, moves the clock on, and reads the
 * active index and the page. The waits are cut around the interval of 4000 ms: 3900 ends just
 * before a turn, and 1200 more lets it finish.
 */
import { act, renderHook } from '@testing-library/react';
import type { CarouselInputs } from '@/components/carousel/useCarousel';
import { addLayer } from '@/platform/input/layers';
import { useLoopedCarousel } from './DefaultFeatureCarousel';
import { useFullBannerCarousel } from './FullBannerCarousel';

const mockMotion = { isReduced: false };
// Jest lifts this call above the imports and lets the factory use outer variables only if their
// names begin with "mock". The flag is read at each call of the hook, so a test can set it just
// before mounting.
jest.mock('react-native-reanimated', () => ({
  __esModule: true,
  ...jest.requireActual('react-native-reanimated'),
  useReducedMotion: () => mockMotion.isReduced,
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  mockMotion.isReduced = false;
});

const PLAYING = {
  dataLength: 3,
  stride: 300,
  isActive: true,
  isFocused: true,
  autoPlayInterval: 4000,
};
const SETTLE = 1200;

/** In steps, so that React draws between a settle and the timer that follows it. */
async function pass(ms: number) {
  for (let passed = 0; passed < ms; passed += 50)
    await act(() => jest.advanceTimersByTimeAsync(50));
}

function mount(useKind: typeof useLoopedCarousel, inputs: Partial<CarouselInputs> = {}) {
  const { result, rerender } = renderHook(useKind, { initialProps: { ...PLAYING, ...inputs } });
  return {
    result,
    // Starts from PLAYING each time and not from the inputs of the mount or the last change, so an
    // empty change ends a pause.
    change: (changes: Partial<CarouselInputs>) => rerender({ ...PLAYING, ...changes }),
  };
}

describe.each([
  ['banner', useFullBannerCarousel],
  ['looped', useLoopedCarousel],
])('the %s carousel', (_, useKind) => {
  test('plays round and round, resting between the steps', async () => {
    const { result } = mount(useKind, { dataLength: 2 });
    await pass(3900);
    expect(result.current.page.get()).toBe(0);
    await pass(SETTLE);
    expect(result.current.activeIndex).toBe(1);
    await pass(4000 + SETTLE);
    expect([result.current.activeIndex, result.current.page.get()]).toEqual([0, 0]);
  });

  test.each([{ isActive: false }, { isFocused: false }, { dataLength: 1 }])(
    'runs no timer with %j, and rests in full afterwards',
    async (pause) => {
      const { result, change } = mount(useKind);
      // 3000 ms of the rest are used up before the pause. Had the timer kept the remaining 1000,
      // the page would have moved within the 3900 ms after it.
      await pass(3000);
      change(pause);
      await pass(200);
      expect(jest.getTimerCount()).toBe(0);
      change({});
      await pass(3900);
      expect(result.current.page.get()).toBe(0);
      await pass(SETTLE);
      expect(result.current.activeIndex).toBe(1);
    },
  );

  test('steps back past its first card, and begins anew at another size', async () => {
    const { result, change } = mount(useKind);
    act(() => result.current.moveBy(-1));
    await pass(SETTLE);
    expect(result.current.activeIndex).toBe(2);
    change({ stride: 200 });
    expect([result.current.activeIndex, result.current.page.get()]).toEqual([0, 0]);
  });
});

test.each([
  ['lets the banner finish its step', useFullBannerCarousel, 1],
  ['puts the looped one back on the nearest card', useLoopedCarousel, 0],
])('a pause %s', async (_, useKind, index) => {
  const { result, change } = mount(useKind);
  // 50 ms into the first turn the page has left 0 but is still nearest to it, so finishing the
  // step gives 1 and going back gives 0.
  await pass(4050);
  expect(result.current.page.get()).toBeGreaterThan(0);
  change({ isFocused: false });
  await pass(SETTLE);
  expect([result.current.activeIndex, result.current.page.get()]).toEqual([index, index]);
});

test.each([
  ['for who wants no motion', true, false],
  ['behind an open sheet', false, true],
])('it does not turn by itself %s', async (_, isReduced, hasSheet) => {
  mockMotion.isReduced = isReduced;
  const closeSheet = hasSheet && addLayer({ onBack: jest.fn(), isInWindow: false });
  const { result } = mount(useFullBannerCarousel);
  await pass(5000);
  expect(result.current.page.get()).toBe(0);
  if (closeSheet) act(closeSheet);
});
