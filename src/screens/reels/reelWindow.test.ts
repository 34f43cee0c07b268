/*
 * Pins down which pages count as near the active one on each device tier, and which page an offset
 * shows.
 */
import { visiblePageAt, windowStateOf } from './reelWindow';

test.each([
  ['mid', 'distant previous active next next distant'],
  ['low', 'distant previous active next distant distant'],
  ['high', 'distant previous active next next next'],
] as const)('the pages around the sixth on a %s device', (tier, states) => {
  expect([3, 4, 5, 6, 7, 8].map((index) => windowStateOf(index, 5, tier)).join(' ')).toBe(states);
});

// Scrolled past the top still means the first page; around halfway there is none.
test.each([
  [-700, 0],
  [390, 0],
  [410, null],
  [590, null],
  [610, 1],
])('at offset %d the visible page is %p', (offset, page) => {
  expect(visiblePageAt(offset, 1000)).toBe(page);
});
