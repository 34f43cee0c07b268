/*
 * Checks the skeletons' layout arithmetic without rendering anything: card width, grid height, and
 * that no shape leaves its loader.
 */
import type { Shape } from './ContentLoader';
import { creatorHeaderLayout, storyCardLayout } from './CreatorProfileSkeleton';
import { getCreatorCardWidth } from './creatorGrid';
import { gridTabLayout } from './GridTabSkeleton';

// Scaling becomes the identity, so the expected numbers can be worked out by hand. Jest hoists
// this above the imports, which matters because creatorGrid computes its constants while loading.
jest.mock('@/platform/display/scaling', () => {
  const same = (size: number) => size;
  return { ...jest.requireActual('@/platform/display/scaling'), S: same, V: same, M: same };
});

const bottom = (shapes: Shape[]) => Math.max(...shapes.map(({ y, height }) => y + height));
const right = (shapes: Shape[]) => Math.max(...shapes.map(({ x, width }) => x + width));

test('three story cards and their gaps fill the column', () => {
  // Two paddings of 16 and two gaps of 12 leave 304 for three cards.
  expect(getCreatorCardWidth(360)).toBeCloseTo(101.33);
});

test('the grid holds two cards in a row and grows by rows', () => {
  const one = gridTabLayout(360, 1);
  const three = gridTabLayout(360, 3);
  // The card is 360 * 0.44 / 0.8 = 198 high; its title adds a gap of 8 and a bar of 14.
  expect(one.height).toBeCloseTo(198 + 22);
  expect(one.shapes.filter(({ y }) => y === 0)).toHaveLength(2);
  expect(three.height).toBeCloseTo(3 * one.height + 2 * 16);
  expect(bottom(three.shapes)).toBeCloseTo(three.height);
});

test.each([
  ['creator header', creatorHeaderLayout(328)],
  ['story card', storyCardLayout(100)],
])('the %s stays inside its loader', (name, { shapes, height }) => {
  expect(bottom(shapes)).toBeLessThanOrEqual(height);
  expect(right(shapes)).toBeLessThanOrEqual(name === 'story card' ? 100 : 328);
});
