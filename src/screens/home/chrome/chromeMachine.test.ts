/*
 * Feeds lists of events to the chrome's state machine and checks the state they end in and the
 * action the last one asks for. The helpers build those lists: a drag is a start and its scrolls,
 * and a lift ends it. The first tests leave the banner out, and the later ones add it, where part
 * of the scrolling belongs to the banner before the chrome collapses. The last few check the plain
 * geometry functions of the banner's reserve directly.
 */
import {
  type ChromeAction,
  type ChromeEvent,
  type ChromeInputs,
  type ChromeState,
  nextChrome,
} from './chromeMachine';
import {
  BANNER_SCROLL_LANDING,
  BANNER_SCROLL_UNANCHORED,
  bannerSceneOffsets,
  bannerTailClip,
  resolveBannerSnapTarget,
} from './sceneBannerReserve';

/**
 * The base is unanchored here, so with an active banner the first scroll would become the base.
 * Tests that need the banner's stretch to begin at 0 pass a base of their own.
 */
const OPEN: ChromeState = {
  myOffset: 0,
  isDriven: false,
  pendingDelta: 0,
  reserveSettling: 0,
  progress: 0,
  accumulated: 0,
  scrollY: 0,
  isSnapping: false,
  bannerScrollY: 0,
  base: BANNER_SCROLL_UNANCHORED,
};
/**
 * With a distance of 100, each point scrolled beyond the dead zone is one hundredth of progress.
 */
const WRITER: ChromeInputs = {
  collapsibleEnabled: true,
  isWriter: true,
  collapseDistance: 100,
  bannerActive: false,
  bannerSnapDistance: 0,
};
const BANNER = { bannerActive: true, bannerSnapDistance: 80 };

/** The state after the events, and the action of the last. */
function play(
  events: ChromeEvent[],
  inputs: Partial<ChromeInputs> = {},
  from: Partial<ChromeState> = {},
) {
  // The result can be passed in again as the starting state, which is how a test carries on from
  // an earlier one. Actions of the events before the last are dropped, so an action under test
  // must come from the final event.
  let state = { ...OPEN, ...from };
  let action: ChromeAction | undefined;
  for (const event of events) [state, action] = nextChrome(state, event, { ...WRITER, ...inputs });
  return { ...state, action };
}

const scrolls = (...offsets: number[]) =>
  offsets.map((offset): ChromeEvent => ({ type: 'scroll', offset }));
const drag = (from: number, ...offsets: number[]): ChromeEvent[] => [
  { type: 'dragStart', offset: from },
  ...scrolls(...offsets),
];
const lift = (offset: number, velocity = 0): ChromeEvent => ({ type: 'dragEnd', offset, velocity });

// The sum stops at the distance: scrolling to 900 fills it to 100, not 900, so going back 30
// leaves 70 and a progress of 0.7. In the second row 4 and 3 add up to 7 before they count.
test.each<[string, ChromeEvent[], number, Partial<ChromeInputs>?]>([
  ['a tremble moves nothing', drag(500, 505, 500, 495), 0],
  ['what has come together moves it as a whole', drag(500, 504, 507), 0.07],
  ['scrolling up opens it anywhere', drag(0, 900, 870), 0.7],
  ['a pull past the top opens it at once', drag(0, 900, -1), 0],
  ['without a distance it never collapses', drag(0, 900), 0, { collapseDistance: 0 }],
  ['another tab does not move it', drag(0, 900), 0, { isWriter: false }],
  ['switched off it stands still', drag(0, 900), 0, { collapsibleEnabled: false }],
])('%s', (_, events, progress, inputs = {}) => {
  expect(play(events, inputs).progress).toBeCloseTo(progress);
});

// A tie at 50 opens. At 100 the chrome is already at an end, so there is nothing to snap.
test.each([
  [30, { type: 'snap', to: 0 }],
  [50, { type: 'snap', to: 0 }],
  [70, { type: 'snap', to: 1 }],
  [100, undefined],
])('a slow lift at %i %% leads to %j', (offset, action) => {
  expect(play([...drag(0, offset), lift(offset)]).action).toEqual(action);
});

test('a fling snaps at its end', () => {
  // The lift is fast enough to be left to the fling, hence no action yet. The glide then adds 40
  // to the 20 of the drag, and 0.6 snaps shut.
  const fling = [...drag(0, 20), lift(20, -0.06)];
  expect(play(fling).action).toBeUndefined();
  const glide: ChromeEvent[] = [
    { type: 'momentumStart', offset: 20 },
    ...scrolls(60),
    { type: 'momentumEnd', offset: 60 },
  ];
  expect(play([...fling, ...glide]).action).toEqual({ type: 'snap', to: 1 });
});

test.each<[string, ChromeEvent[], ChromeAction | undefined]>([
  ['no finger began', scrolls(70), { type: 'snap', to: 1 }],
  ['a finger still holds', drag(0, 70), undefined],
  ['a fling carries on', [...drag(0, 20), { type: 'momentumStart', offset: 20 }], undefined],
  [
    'a lift left to a fling that never came',
    [...drag(0, 20), lift(20, 1)],
    { type: 'snap', to: 0 },
  ],
])('at rest after a movement that %s: %j', (_, events, action) => {
  expect(play([...events, { type: 'rest' }]).action).toEqual(action);
});

test('a running snap ignores scrolling, and a drag takes over from where it has got to', () => {
  const snapping = { isSnapping: true, progress: 0.8, accumulated: 60, scrollY: 60 };
  expect(play(scrolls(20), {}, snapping).progress).toBe(0.8);
  expect(play(drag(60), {}, snapping).action).toEqual({ type: 'halt' });
  // The drag works out the sum anew from the visible progress, 0.8 of 100, and 10 back gives 70.
  // Going on from the old sum of 60 would make the chrome jump to 0.5.
  expect(play(drag(60, 50), {}, snapping).progress).toBeCloseTo(0.7);
});

// The banner's stretch is 80 long from a base of 0: at 79 part of it is still in view and the
// chrome opens, while at 80 it is tucked away and the progress is kept.
test.each([
  [2, {}, 'easeOpen'],
  [300, {}, 'halt'],
  [79, BANNER, 'springOpen'],
  [80, BANNER, 'halt'],
])('a tab selected at offset %i with %j: %s', (myOffset, inputs, type) => {
  expect(
    play([{ type: 'becameWriter' }], inputs, { myOffset, progress: 1, base: 0 }),
  ).toMatchObject({
    action: { type },
    scrollY: myOffset,
    bannerScrollY: myOffset,
  });
});

describe('with the banner', () => {
  test('its stretch is scrolled first, and a lift there moves the list to one of its ends', () => {
    // Below the middle of the stretch, 40, the list returns to 0, and above it goes on to 80. At
    // 120 the stretch is used up, and only the remaining 40 collapse the chrome.
    const tuckTo = (offset: number) =>
      play([...drag(0, offset), lift(offset)], BANNER, { base: 0 });
    expect(tuckTo(30)).toMatchObject({ progress: 0, action: { type: 'scrollList', offset: 0 } });
    expect(tuckTo(50)).toMatchObject({ progress: 0, action: { type: 'scrollList', offset: 80 } });
    expect(tuckTo(120)).toMatchObject({
      progress: 0.4,
      bannerScrollY: 120,
      action: { type: 'snap' },
    });
  });

  test('it is anchored and snapped with the chrome off too', () => {
    const off = { ...BANNER, collapsibleEnabled: false };
    // With the chrome off the drag's start leaves the base alone, so the first scroll anchors it
    // at 200. The lift at 250 is 50 into a stretch of 80, past its middle, and the list goes to
    // 280.
    expect(play([...drag(190, 200, 250), lift(250)], off)).toMatchObject({
      base: 200,
      action: { type: 'scrollList', offset: 280 },
    });
  });

  test('its landing opens the chrome, which collapses again only in the next drag after it', () => {
    const landing = { base: BANNER_SCROLL_LANDING, progress: 0.5, myOffset: 300 };
    const arrival = play([{ type: 'bannerLanding' }], BANNER, landing);
    expect(arrival.action).toEqual({ type: 'springOpen' });
    // While the banner is landing, neither reanchoring nor a drag may replace the landing mark or
    // move the progress; the drag's offsets are only followed.
    expect(
      play([{ type: 'reanchor' }, ...drag(300, 600), lift(600)], BANNER, arrival),
    ).toMatchObject({ base: BANNER_SCROLL_LANDING, progress: 0.5, action: undefined });

    // The landing is over, but the state still says that the chrome is springing open, since no
    // drag has come after the arrival. Scrolling alone therefore changes nothing.
    const landed = { ...arrival, base: 0 };
    expect(play([...scrolls(330), lift(330)], BANNER, landed)).toMatchObject({
      progress: 0.5,
      action: undefined,
    });
    // A drag's start clears that mark and picks up the progress of 0.5 as 50; 30 more make 80.
    expect(play(drag(300, 330), BANNER, landed).progress).toBeCloseTo(0.8);
  });

  test('the shift that its leaving causes is not taken for scrolling', () => {
    expect(play([{ type: 'bannerToggled' }, ...scrolls(80)]).progress).toBe(0);
  });

  // The stretch runs from 100 to 220. Its middle, 160, still goes back, while outside the stretch,
  // at its far end or without an anchor the list is left where it is.
  test.each([
    [160, 100, 100],
    [161, 100, 220],
    [220, 100, null],
    [30, 100, null],
    [60, BANNER_SCROLL_UNANCHORED, null],
  ])('at %i with a base of %i and a push of 120 the list goes to %p', (offset, base, target) => {
    expect(resolveBannerSnapTarget(offset, base, 120)).toBe(target);
  });

  test.each([
    [true, 20, 0, { paddingTop: 0, translateY: 0 }],
    [true, 50, 0, { paddingTop: 0, translateY: 20 }],
    [true, 150, 70, { paddingTop: 70, translateY: 0 }],
    [false, 100, 70, { paddingTop: 0, translateY: 0 }],
  ])('the scenes (chrome %p, push %i, reserve %i) stand at %j', (isOn, push, reserve, place) => {
    expect(bannerSceneOffsets(isOn, push, 70, 30, reserve)).toEqual(place);
  });

  test('its tail is clipped by no more than the card overlaps it', () => {
    expect([
      bannerTailClip(0.5, 24, 8),
      bannerTailClip(1.5, 24, 8),
      bannerTailClip(1, 8, 24),
    ]).toEqual([8, 16, 0]);
  });
});
