/*
 * Feeds a `ScrollTracker` hand-made scroll events under fake timers and checks what it then
 * reports. `setUp` supplies the tracker, a list with a mocked `scrollToOffset`, and `restAt`,
 * which scrolls, lets time pass and returns whether the button shows. Within a test the steps
 * share one tracker, so an expected value also depends on the moves before it.
 */
import { ScrollTracker } from './ScrollTracker';

/**
 * Carries neither velocity nor content size: a drag that ends with it counts as standing still,
 * and the content as not growing.
 */
const at = (y: number) => ({ nativeEvent: { contentOffset: { y } } });

function setUp() {
  const tracker = new ScrollTracker();
  const list = { current: { scrollToOffset: jest.fn() } };
  const restAt = (offset: number, ms = 20) => {
    tracker.handleScroll(at(offset));
    jest.advanceTimersByTime(ms);
    return tracker.store.getState().showScrollToBottom;
  };
  return { tracker, list, restAt };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the button comes above 150, goes at 100, and waits for the list to rest', () => {
  const { restAt } = setUp();
  // 19 ms is one short of the time to settle. The event at 120 starts the wait anew, and 120 lies
  // between the two limits, so it leaves the button hidden.
  expect([restAt(400, 19), restAt(120)]).toEqual([false, false]);
  expect([151, 120, 100].map((offset) => restAt(offset))).toEqual([true, true, false]);
});

test('a gesture counts as it begins, and as scrolling away at each end that is far up', () => {
  const { tracker } = setUp();
  const versions = () => [tracker.getUserScrollGestureVersion(), tracker.getScrollAwayVersion()];

  tracker.handleScrollBeginDrag();
  tracker.handleScrollEndDrag(at(60));
  expect([...versions(), tracker.isNearBottom()]).toEqual([1, 0, true]);

  tracker.handleScrollBeginDrag();
  tracker.handleScrollEndDrag(at(200));
  tracker.handleMomentumScrollEnd(at(900));
  expect([...versions(), tracker.isNearBottom()]).toEqual([2, 2, false]);
});

test('a list is its reader’s once they have moved it away from its end, until they are back', () => {
  const { tracker, list, restAt } = setUp();
  const after = (move: () => void) => {
    move();
    return tracker.isPlacedByReader();
  };
  const drag = (offset: number) => () => {
    tracker.handleScrollBeginDrag();
    tracker.handleScroll(at(offset));
    tracker.handleScrollEndDrag(at(offset));
  };
  const anchor = () => tracker.markScrolledAway(900);

  expect([anchor, () => restAt(700), drag(600), drag(80), anchor].map(after)).toEqual([
    false,
    false,
    true,
    false,
    false,
  ]);
  expect([drag(600), () => restAt(90), () => restAt(500)].map(after)).toEqual([true, false, false]);
  expect([drag(600), () => tracker.scrollToBottom(list)].map(after)).toEqual([true, false]);
  // The reset also ends the scroll to the bottom begun just above, during which offsets are not
  // tracked. The jump then passes 20 and 80, which are near the end but rising, so they do not
  // count as coming back; 40 after 400 does.
  const jumpUp = () => {
    tracker.resetScroll();
    tracker.leaveToReader();
    for (const offset of [20, 80, 400]) restAt(offset);
  };
  expect([jumpUp, () => restAt(40)].map(after)).toEqual([true, false]);
});

test('a reader is not back because what stood below them has gone', () => {
  const { tracker } = setUp();
  const scroll = (y: number, height: number) =>
    tracker.handleScroll({ nativeEvent: { contentOffset: { y }, contentSize: { height } } });
  scroll(10, 2000);
  tracker.handleScrollBeginDrag();
  scroll(250, 2000);
  tracker.handleScrollEndDrag(at(250));
  const states = [
    [30, 1780],
    [60, 1780],
    [20, 1780],
  ].map(([y = 0, height = 0]) => {
    scroll(y, height);
    return [tracker.isPlacedByReader(), tracker.restsNearBottom()];
  });
  // At 30 the content has shrunk by 220, exactly what the offset lost, so the reader did not move.
  // 60 is further away again. Only 20 is nearer with the height unchanged.
  expect(states).toEqual([
    [true, false],
    [true, false],
    [false, true],
  ]);
});

test('only who is more than a screen away from where the app had placed the list is reading back', () => {
  const { tracker, list } = setUp();
  const after = (offset: number, height = 700) => {
    tracker.noteHeight(height);
    tracker.handleScrollBeginDrag();
    tracker.handleScroll(at(offset));
    tracker.handleScrollEndDrag(at(offset));
    return tracker.isReadingBack();
  };
  tracker.noteHeight(700);
  tracker.markScrolledAway(900);
  // The first drag notes 900 as the app's place, and later ones keep it while the reader has the
  // list. 1600 is 700 away, just one screen; 1601 is more.
  expect([300, 1600, 1601, 900].map((offset) => after(offset))).toEqual([
    false,
    false,
    true,
    false,
  ]);
  tracker.scrollToBottom(list);
  // The drag to 50 hands the list back, so the next one notes place 0 at height 700. At height 350
  // the lesser way counts: 1050 + 350 - 700 = 700 is not above 700, but 1051 gives 701.
  expect([700, 701, 50].map((offset) => after(offset))).toEqual([false, true, false]);
  // A keyboard has taken half of the list, whose rows have kept their distance from its upper edge.
  expect([after(150), after(500, 350), after(1050, 350), after(1051, 350)]).toEqual([
    false,
    false,
    false,
    true,
  ]);
});

test('answers that come below a reader take them no further from where the app had placed the list', () => {
  const { tracker } = setUp();
  const scroll = (y: number, height: number) =>
    tracker.handleScroll({ nativeEvent: { contentOffset: { y }, contentSize: { height } } });
  tracker.noteHeight(700);
  scroll(10, 2000);
  tracker.handleScrollBeginDrag();
  scroll(300, 2000);
  tracker.handleScrollEndDrag(at(300));
  scroll(1200, 2900);
  // The 900 that came below move the app's place from 10 to 910, so the reader at 1200 is 290
  // away. Measured from 10 it would be 1190, more than the screen of 700.
  expect([tracker.isPlacedByReader(), tracker.isReadingBack()]).toEqual([true, false]);
});

test('a momentum end long after the drag is not the user’s', () => {
  const { tracker } = setUp();
  tracker.handleScrollBeginDrag();
  tracker.handleScrollEndDrag(at(20));
  jest.advanceTimersByTime(1500);
  tracker.handleMomentumScrollEnd(at(900));
  expect(tracker.getScrollAwayVersion()).toBe(0);
});

describe('a scroll to the bottom', () => {
  function setOff() {
    const parts = setUp();
    parts.restAt(3000);
    parts.tracker.scrollToBottom(parts.list);
    return parts;
  }

  test('keeps the button away all the way down, and is asked for once', () => {
    const { tracker, list, restAt } = setOff();
    expect([2500, 1500, 600, 200].map((offset) => restAt(offset, 150))).not.toContain(true);
    tracker.scrollToBottom(list);
    expect(list.current.scrollToOffset.mock.calls).toEqual([[{ offset: 0, animated: true }]]);
    expect(tracker.isNearBottom()).toBe(true);

    // A check within these 50 ms finds the list at 0 and ends the wait, so the next offset is
    // tracked again.
    restAt(0, 50);
    expect(restAt(400)).toBe(true);
  });

  test.each(['handleScrollBeginDrag', 'clearScrollTimeout'] as const)('ends with %s', (end) => {
    const { tracker, restAt } = setOff();
    tracker[end]();
    expect(restAt(2000)).toBe(true);
  });

  test('that never arrives gives the button back', () => {
    const { restAt } = setOff();
    // The twentieth and last check comes after 100 + 19 × 50 = 1050 ms. It tracks the offset of
    // 800, which needs another 20 ms to settle: 1049 + 21 = 1070.
    expect([restAt(800, 1049), restAt(800, 21)]).toEqual([false, true]);
  });
});

test('a list placed far up shows the button at once, until it is drawn anew', () => {
  const { tracker } = setUp();
  // 120 would be too little for a scroll event to bring the button, but here being beyond the near
  // end is enough.
  tracker.markScrolledAway(120);
  expect(tracker.store.getState().showScrollToBottom).toBe(true);
  tracker.resetScroll();
  expect([tracker.store.getState().showScrollToBottom, tracker.isNearBottom()]).toEqual([
    false,
    true,
  ]);
});
