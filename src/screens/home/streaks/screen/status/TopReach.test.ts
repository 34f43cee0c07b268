/*
 * Drives TopReach with made-up layouts, heights and offsets and counts the calls of onPull, which
 * begins a load unless a test says otherwise.
 */
import { TopReach } from './TopReach';

/**
 * A viewport of 500 gives a reach of 500 with no lead, and re-arming beyond 500 + 200 = 700. The
 * options object is shared, so a test can alter it after the set-up.
 */
function setUp() {
  const onPull = jest.fn(() => true);
  const options = { lead: 0, onPull, hasMore: true, isReady: true, isBlocked: false };
  const trigger = new TopReach({ current: options });
  trigger.onLayout(500);
  trigger.onContentHeight(3000);
  return { trigger, options, pulls: () => onPull.mock.calls.length };
}

test('only the user pulls, once, until they have been well away', () => {
  const { trigger, pulls } = setUp();
  const pullsAt = (y: number) => {
    trigger.onScroll(y);
    return pulls();
  };
  expect([900, 0].map(pullsAt)).toEqual([0, 0]);
  trigger.onScrollBeginDrag(600);
  // 501 is out of reach and 500 pulls. 700 isn't yet beyond the re-arming line, but 701 is, so the
  // last 0 pulls again.
  expect([501, 500, 0, 700, 0, 701, 0].map(pullsAt)).toEqual([0, 1, 1, 1, 1, 1, 2]);
  trigger.reset();
  expect([900, 0].map(pullsAt)).toEqual([2, 2]);
});

test.each([
  ['waits for a fetch', { isReady: false }, 1],
  ['is dropped during a claim', { isBlocked: true }, 0],
])('a pull %s', (_name, obstacle, expected) => {
  const { trigger, options, pulls } = setUp();
  Object.assign(options, obstacle);
  trigger.onScrollBeginDrag(0);
  expect(pulls()).toBe(0);
  Object.assign(options, { isReady: true, isBlocked: false });
  // Not being ready left the pull armed, so it happens now; the block had disarmed it.
  trigger.check();
  expect(pulls()).toBe(expected);
});

test('a pull that was refused is tried again', () => {
  const { trigger, options, pulls } = setUp();
  // The refused pull at 10 stays armed, 5 pulls again and succeeds, and 0 adds nothing: two calls.
  options.onPull.mockReturnValueOnce(false);
  trigger.onScrollBeginDrag(10);
  trigger.onScroll(5);
  trigger.onScroll(0);
  expect(pulls()).toBe(2);
});

test('with a lead older days follow each other, until the top is that far away', () => {
  const { trigger, options, pulls } = setUp();
  options.lead = 1000;
  trigger.onScrollBeginDrag(1500);
  const grow = (height: number, y: number) => {
    trigger.onContentHeight(height);
    trigger.onScroll(y);
    return pulls();
  };
  // The reach is 500 + 1000 = 1500, so the drag at 1500 has pulled once. An unchanged height
  // doesn't re-arm; growth to 3800 does, and 1400 is within reach. After the next growth 2200 is
  // beyond it.
  expect([grow(3000, 900), grow(3800, 1400), grow(4600, 2200)]).toEqual([1, 2, 2]);
});

test('content that fits is filled without a drag', () => {
  const { trigger, pulls } = setUp();
  // Content exactly as high as the viewport still counts as fitting.
  trigger.onContentHeight(500);
  expect(pulls()).toBe(1);
});
