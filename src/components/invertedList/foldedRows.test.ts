/*
 * Folds ninety rows of equal height and checks where boxes begin and end.
 */
import { type FarRows, foldRows, withFolded, withUnfolded } from './foldedRows';

const rows = Array.from({ length: 90 }, (_, index) => ({ id: `${index}` }));
/**
 * Heights are given for all rows, yet the newest 50 are passed over.
 */
const allFar = withFolded(new Map(), rows, new Map(rows.map(({ id }) => [id, 10.5])));

/** From the 50th row on: a row by its id, a fold by its ends and its height. */
const boxesOf = (list: typeof rows, far: FarRows) =>
  foldRows(list, far)
    .slice(49)
    .map((box) => ('ids' in box ? `${box.ids[0]}-${box.ids.at(-1)}: ${box.height}` : box.row.id));

test('far rows beyond the newest share boxes of their summed height', () => {
  // A fold ends before each index divisible by 25: 25 × 10.5 is 262.5.
  expect(boxesOf(rows, allFar)).toEqual(['49', '50-74: 262.5', '75-89: 157.5']);
});

test('an unfolded row parts its fold, and still knows its height', () => {
  const far = withUnfolded(allFar, ['60']);
  expect(boxesOf(rows, far)).toEqual(['49', '50-59: 105', '60', '61-74: 147', '75-89: 157.5']);
  expect(far.get('60')?.height).toBe(10.5);
});

test('rows that deletions bring among the newest leave their fold', () => {
  // Row 69 is still marked as folded, but now has index 49.
  expect(boxesOf(rows.slice(20), allFar)).toEqual(['69', '70-89: 210']);
});
