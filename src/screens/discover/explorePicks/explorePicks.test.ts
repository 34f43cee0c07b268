/*
 * Checks the plain functions behind the picks: reading the configuration, turning a colour into
 * rgba, and placing cards in the loop.
 */
import { readExplorePicks } from './explorePicks';
import { hexToRgba } from './hexToRgba';
import { STACK_INTERVAL, stackPose, stackPosition } from './stackMath';

// Broken input must give defaults, not throw. The last case keeps its list but loses both entries,
// null and a pick without a slug.
test.each([undefined, 'text', {}, { picks: 'none', heading: 4 }, { picks: [null, { id: 1 }] }])(
  '%j holds no picks',
  (block) => {
    expect(readExplorePicks(block)).toEqual({ heading: '', cta_label: 'Explore more', picks: [] });
  },
);

// The id '3' becomes a number, the unreadable name disappears and the null tag is dropped, while
// the undeclared bot_type passes through.
test('a pick keeps what the chat reads, and loses what cannot be drawn', () => {
  const sent = { id: '3', slug: 'a', bot_type: 'story', name: {}, tags: [null, { label: 'Sea' }] };
  expect(readExplorePicks({ picks: [sent] }).picks).toEqual([
    { id: 3, slug: 'a', bot_type: 'story', tags: [{ label: 'Sea' }] },
  ]);
});

test.each([
  ['#ff474b', 'rgba(255,71,75,0.5)'],
  [' FF474B ', 'rgba(255,71,75,0.5)'],
  ['#f47', 'rgba(0,0,0,0.5)'],
  ['red', 'rgba(0,0,0,0.5)'],
])('the colour "%s"', (color, rgba) => expect(hexToRgba(color, 0.5)).toBe(rgba));

// For index 0 at page 3.5, 0 − 3.5 + 1 is −2.5, which wraps to 1.5 among four, and less 1 gives
// 0.5.
test.each([
  [0, [0, 1, 2, -1]],
  [3.5, [0.5, 1.5, 2.5, -0.5]],
  [-0.5, [0.5, 1.5, 2.5, -0.5]],
])('four cards loop: at page %d', (page, positions) => {
  expect([0, 1, 2, 3].map((index) => stackPosition(index, page, 4))).toEqual(positions);
});

// At −0.25 the easing gives 4 × 0.25³ = 0.0625, which is 25 of the 400 wide column and a zIndex of
// 6.
test.each([
  [0, { translateX: 0, scale: 1, zIndex: 0 }],
  [-0.25, { translateX: -25, scale: 1, zIndex: 6 }],
  [-1, { translateX: -400, scale: 1, zIndex: 100 }],
  [0.5, { translateX: STACK_INTERVAL / 2, scale: 0.95, zIndex: -50 }],
  [2, { translateX: STACK_INTERVAL, scale: 0.9, zIndex: -200 }],
])('the card at %d', (position, pose) => expect(stackPose(position, 400)).toEqual(pose));
