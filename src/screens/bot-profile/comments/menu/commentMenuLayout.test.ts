/*
 * Checks where the row's copy and the card land in a window 800 high, with bounds of 52 and 768
 * once insets and margins are taken off.
 */
import { getCommentMenuLayout } from './commentMenuLayout';

// Scaling becomes the identity, so the expected values are the plain numbers of the layout code.
jest.mock('@/platform/display/scaling', () => ({ S: Number, V: Number, forText: Number }));

const INSETS = { top: 40, bottom: 20, left: 0, right: 0 };
const CARD = 30 + 2 * 4;
const GAP = 4;
const TOP = 40 + 12;
const BOTTOM = 800 - 20 - 12;
/** The lowest place of a row of 60 that has room for the card below it. */
const LAST = BOTTOM - CARD - GAP - 60;

const layoutOf = (row: object, width = 400) =>
  getCommentMenuLayout({ x: 30, y: 200, width: 300, height: 60, ...row }, 1, width, 800, INSETS);

// LAST is 666: the card starts at 730 and ends exactly at 768, which still fits. At 667 it would
// end at 769, so it moves above the row, to 625.
test.each([
  ['in the upper half', { y: 200 }, 200, 260 + GAP, 0],
  ['with just enough room below', { y: LAST }, LAST, LAST + 60 + GAP, 0],
  ['a point lower', { y: LAST + 1 }, LAST + 1, LAST + 1 - GAP - CARD, CARD],
  ['under the status bar', { y: 0 }, TOP, TOP + 60 + GAP, 0],
  ['taller than the screen', { height: 900 }, TOP, TOP, CARD],
])('a row %s', (_case, row, spotlightY, cardTop, originY) => {
  const { spotlight, top, transformOrigin } = layoutOf(row);
  expect(spotlight.y).toBe(spotlightY);
  expect(top).toBe(cardTop);
  expect(transformOrigin[1]).toBe(originY);
});

test('the card stays inside the right margin, unless the window is too narrow for it', () => {
  expect(layoutOf({ x: 390, width: 50 }).left).toBe(400 - 12 - 184);
  expect(layoutOf({}, 100).left).toBe(12);
});
