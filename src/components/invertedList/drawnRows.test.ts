/*
 * Checks how many rows stay drawn as the list changes; ids count up from the newest row, so a
 * negative first id stands for new arrivals.
 */
import { countDrawnRows, drawnUpTo } from './drawnRows';

const rowsOf = (from: number, count: number) =>
  Array.from({ length: count }, (_, index) => ({ id: String(from + index) }));

/**
 * Ends at id 99, which three arrivals push to index 102: hence 103.
 */
const drawn = drawnUpTo(rowsOf(0, 500), 100);

test.each([
  ['nothing was drawn yet', rowsOf(0, 500), null, 15],
  ['three rows arrive', rowsOf(-3, 503), drawn, 103],
  ['an older page arrives far from the reader', rowsOf(0, 520), drawn, 100],
  ['an older page arrives right behind them', rowsOf(0, 40), drawnUpTo(rowsOf(0, 20), 20), 25],
  ['the list is cut above the reader', rowsOf(-1, 30), drawn, 30],
  ['other rows take the place of all', rowsOf(1000, 40), drawnUpTo(rowsOf(0, 2), 15), 15],
])('rows drawn when %s', (_name, rows, before, count) => {
  expect(countDrawnRows(rows, before)).toBe(count);
});
