/*
 * Pins down the carousel's page arithmetic: wrapping a page into the ring, placing a card by the
 * shorter way round, and choosing where and how fast a swipe settles.
 */
import {
  getCarouselSnapPage,
  getCarouselSnapVelocity,
  getCircularCarouselPosition,
  normalizeCarouselPage,
} from './carouselMath';

test.each([
  [-0.25, 5, 4.75],
  [7.25, 5, 2.25],
  [-5, 5, 0],
  [3, 0, 0],
])('page %d of %i cards is %d', (page, count, normal) => {
  expect(normalizeCarouselPage(page, count)).toBe(normal);
});

// A card exactly half the ring away keeps its sign: 2 of 4 stays at 2, and -2 stays at -2.
test.each([
  [2, 0, 3, -1],
  [0, 4.6, 5, 0.4],
  [2, 0, 4, 2],
  [0, 2, 4, -2],
  [0, 0.5, 1, 0],
])('card %i at page %d of %i cards stands at %d', (index, page, count, position) => {
  expect(getCircularCarouselPosition(index, page, count)).toBeCloseTo(position);
});

// With a stride of 300, a swipe counts from 0.18 × 300 = 54 points of travel or from 500 points a
// second. The last row starts at 2.5, which rounds to 3, and moves on by one page only.
test.each([
  ['just far enough', 0, -54, 0, 1],
  ['neither far nor fast enough', 0, -53, -499, 0],
  ['short and fast', 0, -20, -500, 1],
  ['flung back', 0, -100, 600, 0],
  ['to the right', 0, 100, 0, -1],
  ['over several cards', 2.5, -900, -4000, 4],
])('a swipe %s', (_, start, travel, velocity, page) => {
  expect(getCarouselSnapPage(start, travel, velocity, 300)).toBe(page);
});

test('the speed of a settle is capped, and without a stride nothing moves', () => {
  expect([-4000, 600].map((speed) => getCarouselSnapVelocity(speed, 300))).toEqual([8, -2]);
  expect([getCarouselSnapPage(1, -99, -999, 0), getCarouselSnapVelocity(-999, 0)]).toEqual([1, 0]);
});
