/*
 * Composes small pictures as SVG text, each paired with the frame that rasterise needs to turn it
 * into pixels; nothing is drawn or written here. The coin and the badge are built round an origin
 * of their own and then moved into place. The landmarks take another path: their parts are joined
 * into one path string, which serves as a clip for a coloured gradient. Because it is a single
 * path, the direction in which a part runs decides whether it adds stone or cuts a hole.
 */
import { archivo, words } from './lettering';
import type { Frame } from './rasterise';
import { bothSides, circle, clipped, line, linear, moved, radial, rect, shape, times } from './svg';

/**
 * The view box repeats the size in pixels, so one unit of the content is one pixel.
 */
const pictureOf = (width: number, height: number, content: string) => ({
  frame: { width, height, view: `0 0 ${width} ${height}` } satisfies Frame,
  content,
});

/** The pictures of the welcome with coins and of the chat languages, by the name of their file. */
export const promptPictures = () => ({
  'welcome-coin': pictureOf(288, 288, moved(coin(), 144, 138, 4.5)),
  'welcome-badge': pictureOf(816, 72, badge()),
  'language-en': landmark('#6FA8FF', clockTower()),
  'language-hinglish': landmark('#FF8FB3', gateway()),
  'language-hi': landmark('#FFC65C', mausoleum()),
});

/**
 * Drawn within about 32 units of the origin and enlarged 4.5 times by the caller. The lowest
 * point, 24 + 5 + 2.7 = 31.7, lands at 138 + 142.65, just inside the 288 pixels.
 */
function coin(): string {
  const hexagon = 'M0-24 20.8-12V12L0 24-20.8 12V-12Z';
  // The stroke has the colour of the fill and round joins, which is what rounds the corners. It
  // also makes the plate bigger by half its width: 5 units all round for a rounding of 10.
  const plate = (color: string, rounding: number) =>
    shape(hexagon, color, `stroke="${color}" stroke-width="${rounding}" stroke-linejoin="round"`);
  // An open line at about twice the needed size; the scale of 0.42 below also thins its stroke,
  // from 12.5 to 5.25 units.
  const emblem = (color: string) =>
    line(
      'M-26 15.5V-8c0-7.6 9.6-10.8 14.2-4.7L0 3l11.8-15.7C16.4-18.8 26-15.6 26-8V15.5',
      color,
      12.5,
    );
  // Painted from back to front, so the order matters: the lowered dark plate shows as the coin's
  // thickness, the smaller dark one as a rim round the inner face, and the dark emblem as the
  // shadow of the white one.
  return (
    moved(plate('#E1671A', 10), 0, 2.7) +
    plate('#FFED22', 10) +
    moved(plate('#E1671A', 9), 0, 0, 0.88) +
    moved(plate('#FFBB00', 9), 0, 0.9, 0.85) +
    moved(emblem('#E1671A'), -0.8, 1.4, 0.42) +
    moved(emblem('#FFFFFF'), 0.8, -0.2, 0.42)
  );
}

function badge(): string {
  // Runs from left to right, so the rule is strongest beside the lettering; its mirror image fades
  // the other way, towards the left edge.
  const fading = linear(
    [
      ['#FFDD33', 0, 0.8],
      ['#FFDD33', 1, 0],
    ],
    [0, 0, 1, 0],
  );
  // Only the right half is drawn, with x = 0 as the middle of the badge: a lozenge from 208 to
  // 228, then the rule from 236 to 396. Moved by 408, the rule ends at 804 of the 816 pixels.
  const rule = rect(236, -2, 160, 4, fading) + shape('M208 0l10-10 10 10-10 10Z', '#FFDD33');
  const lettering = 'font-weight="700" letter-spacing="6" text-anchor="middle"';
  // The text stands at 411 and not at the middle, 408, because the letter spacing of 6 also
  // follows the last letter and would pull the visible word 3 units to the left.
  return (
    archivo() +
    moved(bothSides(rule), 408, 36) +
    words('WELCOME GIFT', 411, 49, 38, '#FFF2B0', lettering)
  );
}

/** A building that stands on the lower edge, drawn round the origin at its foot. */
function landmark(color: string, outline: string) {
  const halo = radial([
    [color, 0, 0.3],
    [color, 1, 0],
  ]);
  // The gradient spans the rectangle and not the outline, so all buildings fade by the same
  // measure, however high they are.
  const stone = linear([
    [color, 0, 1],
    [color, 1, 0.35],
  ]);
  // The rectangle limits the outline: parts higher than 170 units or further than 170 from the
  // middle would vanish. The spires of the clock tower (124 + 42) and the mausoleum (146 + 20)
  // both end at 166.
  const building = clipped(outline, rect(-170, -170, 340, 170, stone));
  return pictureOf(450, 180, moved(circle(0, 0, 170, halo) + building, 280, 180));
}

/**
 * Runs up, right and down, which is clockwise, as do the spire and the dome. Overlapping parts
 * therefore add up, while an arch running the other way cancels the wall under the nonzero rule.
 * Here x is the left edge.
 */
const box = (x: number, width: number, height: number) => `M${x} 0v${-height}h${width}V0Z`;
/**
 * Stands on the height "from", and x is its left corner.
 */
const spire = (x: number, width: number, from: number, height: number) =>
  `M${x} ${-from}l${width / 2} ${-height}l${width / 2} ${height}Z`;
/**
 * Here x is the middle. The control points reach 1.35 radii to each side, which gives the bulge,
 * and the tip lies 1.75 radii above "from": dome(0, 34, 90) ends at 149.5.
 */
const dome = (x: number, radius: number, from: number) =>
  `M${x - radius} ${-from}c${-radius * 0.35} ${-radius} ${radius * 0.75} ${-radius * 1.2} ${radius} ${-radius * 1.75}c${radius * 0.25} ${radius * 0.55} ${radius * 1.35} ${radius * 0.75} ${radius} ${radius * 1.75}Z`;
/** Drawn against the clock, so that it is cut out of its wall. */
const arch = (x: number, radius: number, height: number, from = 0) =>
  `M${x + radius} ${-from}v${radius - height}q0 ${-radius * 0.7} ${-radius} ${-radius * 1.2}q${-radius} ${radius * 0.5} ${-radius} ${radius * 1.2}V${-from}Z`;

/**
 * The clock's face is a circle drawn against the clock, so it is a hole in the tower. The hands
 * run clockwise inside it and become solid again: 1 - 1 + 1 = 1. Turning either path round would
 * lose the face or the hands.
 */
function clockTower(): string {
  return (
    box(-120, 150, 58) +
    times(6, (step) => spire(-120 + step * 25, 12, 58, 20) + arch(-106 + step * 24, 5, 24, 22)) +
    box(30, 44, 124) +
    spire(28, 48, 124, 42) +
    'M38-102a14 14 0 1 0 28 0a14 14 0 1 0-28 0Z' +
    'M50.5-100.5v-11h3v8h7v3Z' +
    times(2, (step) => arch(44 + step * 16, 3, 50, 24)) +
    box(74, 44, 44)
  );
}

function gateway(): string {
  return (
    box(-116, 60, 76) +
    box(56, 60, 76) +
    box(-56, 112, 118) +
    arch(0, 28, 88) +
    times(2, (side) => {
      // Turns side 0 and 1 into -1 and 1, so each part stands once on the left and once on the
      // right.
      const way = side * 2 - 1;
      return arch(way * 86, 15, 54) + dome(way * 44, 12, 118) + dome(way * 107, 8, 76);
    })
  );
}

function mausoleum(): string {
  return (
    box(-72, 144, 72) +
    'M-30-72v-18h60v18Z' +
    dome(0, 34, 90) +
    spire(-2, 4, 146, 20) +
    arch(0, 17, 58) +
    times(2, (side) => {
      const way = side * 2 - 1;
      // Arch and dome are placed by their middle but a box by its left edge, so 5, half its width,
      // is taken off to put the tower under its dome.
      return (
        arch(way * 48, 9, 26, 26) +
        dome(way * 54, 13, 72) +
        box(way * 112 - 5, 10, 100) +
        dome(way * 112, 8, 100)
      );
    })
  );
}
