/*
 * Checks the story's rules without timers or rendering. `play` builds a story from raw assets,
 * feeds it a list of events and returns the last state, which the tests then read directly or
 * through the derived values. Time passes only as tick events, so limits can be tested to the
 * millisecond.
 */
import {
  callToActionOf,
  countdownValueOf,
  nextStoryState,
  type StoryEvent,
  startOfStory,
  stepProgressOf,
} from './storyMachine';
import { stepsOf } from './storySteps';

const image = { type: 'image', url: 'a.webp' };
/**
 * Durations are in seconds, while the ticks are in milliseconds.
 */
const video = (duration?: number) => ({ type: 'video', url: 'a.mp4', duration });
const [LEFT, RIGHT] = [
  { type: 'tap', side: 'left' },
  { type: 'tap', side: 'right' },
] as const;
const [HOLD, RELEASE] = [{ type: 'hold' }, { type: 'release' }] as const;

/** A number lets so many milliseconds pass. */
function play(assets: unknown, ...events: (StoryEvent | number)[]) {
  // The assets pass through `stepsOf` first, so unusable ones are dropped before the story starts.
  return events
    .map((event): StoryEvent => (typeof event === 'number' ? { type: 'tick', ms: event } : event))
    .reduce(nextStoryState, startOfStory(stepsOf(assets)));
}

test('only assets of a known type and with an address are steps', () => {
  const assets = [null, { type: 'image', url: '' }, { type: 'pdf', url: 'a' }, image];
  // The duration "9" is a string and is not taken over. `toEqual` treats an undefined property
  // like an absent one, so the step matches `video()`.
  expect(stepsOf([...assets, { ...video(), duration: '9' }])).toEqual([image, video()]);
  expect(stepsOf('none')).toEqual([]);
});

// A picture's own duration of 1 is ignored. One millisecond before the limit the first step still
// stands, and at the limit the second begins.
test.each([
  ['a picture', { ...image, duration: 1 }, 5000],
  ['a video', video(10), 10_000],
  ['a video without a duration', video(), 5000],
  ['a video of duration 0', video(0), 5000],
])('%s lasts its time', (_, asset, ms) => {
  expect(play([asset, image], ms - 1).index).toBe(0);
  expect(play([asset, image], ms).index).toBe(1);
});

test('a video of negative duration is passed at once', () => {
  // Even a tick of 0 ms suffices, because 0 is already past a negative length.
  expect(play([video(-1), image], 0).index).toBe(1);
});

// The third step matters: with two, a late end that was wrongly accepted would still leave the
// index at 1.
test("a video's end moves on, but not that of a step which is over", () => {
  const end = { type: 'videoEnd', index: 0 } as const;
  expect(play([video(10), image, image], end).index).toBe(1);
  expect(play([video(10), image, image], 10_000, end).index).toBe(1);
});

test('taps step through pictures and do nothing on a video', () => {
  expect(play([image, image], 1000, LEFT)).toMatchObject({ index: 0, elapsedMs: 1000 });
  expect(play([image, image], RIGHT, 1000, LEFT)).toMatchObject({ index: 0, elapsedMs: 0 });
  expect(play([image, video(), image], RIGHT, RIGHT, LEFT).index).toBe(1);
});

// The 60 seconds under the hold do not count: 2000 and 3000 of 10,000 ms make 0.5.
test('a hold stops bar and video where they are', () => {
  expect(play([video(10)], 2000, HOLD, 60_000).isVideoPaused).toBe(true);
  const resumed = play([video(10)], 2000, HOLD, 60_000, RELEASE, 3000);
  expect([stepProgressOf(resumed), resumed.isVideoPaused]).toEqual([0.5, false]);
});

// Two pictures at 3000 ms stand at 0.6 / 2 = 0.3, exactly the threshold, and three at 4500 ms at
// 0.9 / 3. A video goes by its own share, so 1500 of 10,000 ms is enough for "primary".
test.each([
  [[], [], 'hidden'],
  [[image], [], 'primary'],
  [[image, image], [2999], 'hidden'],
  [[image, image], [3000], 'dark'],
  [[image, image], [5000], 'primary'],
  [[image, image, image], [4500], 'dark'],
  [[video(10)], [1499], 'dark'],
  [[video(10), image], [1500], 'primary'],
])('the way into the chat, case %#', (assets, ticks, look) => {
  expect(callToActionOf(play(assets, ...ticks))).toBe(look);
});

// The first 5000 ms use up the time of the missing step and start the countdown at its full 3000.
// After 2999 more, 1 ms is left and still shows as 1.
test('the countdown shows 3, 2, 1 and opens the chat, even without steps', () => {
  const after = (ms: number) => play([], 5000, ms);
  expect([0, 1000, 2999, 3000].map((ms) => countdownValueOf(after(ms)))).toEqual([3, 2, 1, null]);
  expect([after(2999).isOpening, after(3000).isOpening]).toEqual([false, true]);
});

// In the first case 3000 less 2000 leaves 1000, which runs out in spite of the tap and the hold.
// In the last, the step back resets the countdown, and the 2000 ms after it belong to the first
// picture.
test('only a step back stops the countdown, and nothing starts it anew', () => {
  expect(play([image], RIGHT, 2000, RIGHT, HOLD, 1000).isOpening).toBe(true);
  expect(countdownValueOf(play([image], RIGHT, 3000, 5000))).toBeNull();
  expect(play([image, image], RIGHT, RIGHT, 2000, LEFT, 2000)).toMatchObject({
    index: 0,
    isOpening: false,
  });
});

test('under another screen the story runs on, and the chat waits for the focus', () => {
  const covered = play([image], { type: 'focus', isFocused: false }, 5000, 3000);
  expect(nextStoryState(covered, { type: 'startTalking' }).isOpening).toBe(false);
  expect(nextStoryState(covered, { type: 'focus', isFocused: true }).isOpening).toBe(true);
});
