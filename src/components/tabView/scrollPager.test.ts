/*
 * Drives the pager with hand-made row places instead of a browser, and checks one log in which
 * selected pages and scroll states land in the order they were sent. The last table calls
 * `pageAfterDrag` directly, since it needs only a place, a start page and a speed.
 */
import { pageAfterDrag } from './scrolledRow';
import { createScrollPager } from './scrollPager';

const at = (x: number, width = 100) => ({ x, width, count: 4 });

function record(firstPage = 0) {
  const log: (string | number)[] = [];
  const pager = createScrollPager(firstPage, {
    onSelected: (page) => log.push(page),
    onScrollState: (state) => log.push(state),
  });
  return { pager, log };
}

it('tells of a swipe like a native pager', () => {
  const { pager, log } = record();
  pager.hold();
  for (const x of [4, 60, 100, 90]) pager.scrolled(at(x));
  // Passing 100 while the row is held brings no rest, because `restingPage` answers null until
  // `release`.
  expect(log).toEqual(['dragging']);
  pager.release(at(90));
  for (const x of [95, 99.8]) pager.scrolled(at(x));
  expect(log).toEqual(['dragging', 'settling', 1, 'idle']);
});

it('tells of a swipe that returns, without selecting a page', () => {
  const { pager, log } = record(1);
  pager.hold();
  pager.scrolled(at(120));
  pager.release(at(120));
  pager.scrolled(at(100));
  expect(log).toEqual(['dragging', 'settling', 'idle']);
});

it('passes other pages on its way to the target of a move', () => {
  const { pager, log } = record();
  pager.moveTo(3);
  for (const x of [50, 100, 200, 300]) pager.scrolled(at(x));
  expect(log).toEqual(['settling', 3, 'idle']);
});

it('takes no jump and no new width for a swipe', () => {
  const { pager, log } = record();
  pager.jumpTo(2);
  pager.scrolled(at(200));
  // An offset of 300 at a width of 150 is still page 2, so the idle pager ignores it.
  pager.scrolled(at(300, 150));
  expect(log).toEqual([2]);
});

it('rests on the nearest page when the browser stops between two', () => {
  const { pager, log } = record();
  pager.scrolled(at(60));
  pager.scrolled(at(99));
  pager.stopped(at(99));
  expect(log).toEqual(['dragging', 1, 'idle']);
});

it('ends a move only at its target, unless the wheel takes over', () => {
  const { pager, log } = record();
  pager.moveTo(3);
  expect(pager.stopped(at(100))).toBe(3);
  expect(log).toEqual(['settling']);
  pager.wheeled();
  pager.scrolled(at(190));
  expect(pager.stopped(at(190))).toBeNull();
  expect(log).toEqual(['settling', 'dragging', 2, 'idle']);
});

it.each([
  ['a slow drag past the middle', 160, 0.1, 2],
  ['a slow drag short of it', 140, 0.1, 1],
  ['a short fling', 110, 0.9, 2],
  ['a fling back over the start', 90, -0.9, 0],
  ['a fling that turns round before the start', 130, -0.9, 1],
  ['a drag over more than a page', 290, 0.9, 2],
])('turns the page after %s', (_, x, speed, expected) => {
  // The drag starts on page 1. At 130 and -0.9 the fling gives ceil(1.3) - 1 = 1; at 290 and 0.9
  // it gives floor(2.9) + 1 = 3, which the limit of one page from the start cuts to 2.
  expect(pageAfterDrag(at(x), 1, speed)).toBe(expected);
});
