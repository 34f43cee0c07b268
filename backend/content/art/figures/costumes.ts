/*
 * Draws clothes, hats, glasses and other accessories as strings of SVG markup. Pieces are joined
 * from back to front, so the order inside a function decides what covers what, and the caller's
 * order does the same for whole items. Outfits that cover the body start from garment and lay
 * collars, lapels or strings over it, while the rest are loose pieces to be added to a figure. No
 * function changes shared state, so they can be called in any order and as often as needed.
 */
import {
  bothSides,
  circle,
  clipped,
  ellipse,
  line,
  linear,
  moved,
  rect,
  shape,
  times,
} from '../svg';
import { garment, INK } from './person';
import { GOLD } from './wardrobe';

// Clothes and hats in colours of the wearer's choosing; the middle of the face is the origin.

export const jacket = (color: string, dark: string, shirt: string, tie = '') =>
  garment(color, dark, shape('M-76,200 C-40,256 40,256 76,200 L0,470 Z', shirt)) +
  bothSides(shape('M66,200 L134,244 L110,300 L134,326 L0,480 L52,300 Z', dark)) +
  tie;

/**
 * Each wing starts at 0,266, halfway between its outer corners at y 238 and 294. The knot comes
 * last to cover the point where the wings meet. The result can be passed as the tie of jacket,
 * which paints it above the lapels.
 */
export const bowTie = (color: string) =>
  bothSides(shape('M0,266 L54,238 V294 Z', color)) + circle(0, 266, 13, color);

/**
 * Narrows from 36 wide at the top to 20 below the knot, then widens to 48. The tip at y 440 stops
 * short of the shirt's point at 470 in jacket, so the two need adjusting together.
 */
export const necktie = (color: string) =>
  shape('M-18,244 H18 L10,276 L24,400 L0,440 L-24,400 L-10,276 Z', color);

/**
 * The hood lies over the garment and takes its two colours in the opposite order, dark first,
 * which sets it off from the cloth. The cords come last because they start at y 300, on top of the
 * hood's lower edge.
 */
export const hoodie = (color: string, dark: string) =>
  garment(color, dark) +
  shape(
    'M-60,176 C-190,170 -170,290 0,310 C170,290 190,170 60,176 C70,270 -70,270 -60,176 Z',
    linear([dark, color]),
  ) +
  bothSides(line('M40,300 L46,380', '#FFFFFF', 7));

/**
 * The ends step down by 44 but the control point by 50, so the stripes flatten towards the waist.
 * The first has ends at y 290 and a middle at 265, a rise of 25; the fifth has 466 and 453, a rise
 * of only 13.
 */
export const striped = (color: string, dark: string, stripe: string) =>
  garment(
    color,
    dark,
    times(5, (index) =>
      line(`M-300,${290 + index * 44} Q0,${240 + index * 50} 300,${290 + index * 44}`, stripe, 16),
    ),
  );

/**
 * The hanging end is painted first, so that the loop round the neck hides its top edge at y 250.
 */
export const scarf = (color: string, dark: string) =>
  shape('M30,250 H104 L120,420 H44 Z', dark) +
  shape(
    'M-66,168 C-30,200 30,200 66,168 C124,190 124,260 70,280 C30,296 -30,296 -70,280 C-124,260 -124,190 -66,168 Z',
    linear([color, dark]),
  ) +
  line('M-84,216 C-30,254 30,254 84,216', dark, 6);

/**
 * Thirteen beads run from x -90 to 90 along half a sine wave. Dividing by 12, one less than the
 * count, brings the last bead back to the height of the first, y 226. The middle bead hangs at
 * 290, or at 330 with a drop of 40; a change of count needs a new divisor and step.
 */
export const beads = (color: string, drop = 0) =>
  times(13, (index) =>
    circle(-90 + index * 15, 226 + Math.sin((index * Math.PI) / 12) * (64 + drop), 9, color),
  );

export const moustache = (color: string) =>
  bothSides(shape('M0,72 C24,60 42,84 62,80 C72,78 76,70 74,60 C96,92 50,112 0,90 Z', color));

/**
 * The default lens colour has eight hex digits, the last two being its opacity: 22 is 34 of 255,
 * about 13 percent, so the eyes show through. The bridge crosses the centre line and is drawn
 * once, outside bothSides.
 */
export const squareGlasses = (color: string, lens = '#FFFFFF22') =>
  bothSides(
    rect(12, -20, 78, 56, lens, `rx="16" stroke="${color}" stroke-width="7"`) +
      line('M90,-4 L108,-8', color, 7),
  ) + line('M-12,0 H12', color, 7);

/**
 * The second outline in the path is the eye hole. The even-odd rule leaves it empty whichever way
 * it is drawn; without that rule, the hole would depend on the direction of its points.
 */
export const heroMask = (color: string) =>
  bothSides(
    shape(
      'M0,-18 C40,-44 90,-40 122,-48 C116,40 60,62 0,30 Z M18,12 C30,34 76,30 82,2 C70,-22 26,-18 18,12 Z',
      color,
      'fill-rule="evenodd"',
    ),
  );

/**
 * The pads follow the band so that they cover its ends at x 138 on either side.
 */
export const headphones = (color: string, dark: string) =>
  line('M-138,-10 C-160,-240 160,-240 138,-10', color, 18) +
  bothSides(rect(108, -44, 34, 104, dark, 'rx="16"') + rect(132, -32, 32, 80, color, 'rx="16"'));

/**
 * Petals are turned in steps of 60 degrees, six making a full circle, while they still surround
 * the origin. Only then is the whole flower moved to x, y; placing a petal first would swing it
 * away from the heart.
 */
export const flower = (x: number, y: number, scale: number, color: string, heart = GOLD) =>
  moved(
    times(6, (index) => moved(ellipse(0, -20, 13, 19, color), 0, 0, 1, index * 60)) +
      circle(0, 0, 11, heart),
    x,
    y,
    scale,
  );

export const crown = (color: string, jewel: string) =>
  shape(
    'M-92,-128 L-112,-206 L-56,-172 L0,-240 L56,-172 L112,-206 L92,-128 C40,-148 -40,-148 -92,-128 Z',
    linear(['#FFF6D8', color, color]),
  ) +
  circle(0, -176, 14, jewel) +
  bothSides(circle(66, -154, 8, jewel));

/**
 * Shared by cap and brimmedHat, so a change reshapes both. The control points at y -214 only pull
 * the curve: the top it really reaches is about y -180.
 */
const DOME = 'M-122,-78 C-132,-214 132,-214 122,-78 C60,-100 -60,-100 -122,-78 Z';

export const cap = (color: string, dark: string) =>
  shape(DOME, linear([color, dark])) +
  shape('M-130,-66 C-90,-126 90,-126 130,-66 C70,-82 -70,-82 -130,-66 Z', dark) +
  circle(0, -142, 17, GOLD);

/**
 * The band ends at y -92 and the peak begins at -96, an overlap of 4 that leaves no gap between
 * them.
 */
export const uniformCap = (color: string, band: string) =>
  shape('M-112,-100 L-146,-168 C-70,-222 70,-222 146,-168 L112,-100 Z', color) +
  rect(-116, -128, 232, 36, band, 'rx="8"') +
  shape('M-118,-96 H118 C90,-48 -90,-48 -118,-96 Z', INK) +
  circle(0, -160, 19, GOLD);

/**
 * The brim goes first so that the crown stands on it, and the ribbon last, across the foot of the
 * crown.
 */
export const brimmedHat = (color: string, dark: string, band: string) =>
  ellipse(0, -96, 204, 38, dark) +
  moved(shape(DOME, linear([color, dark])), 0, -14, 0.96) +
  line('M-110,-102 C-60,-120 60,-120 110,-102', band, 20);

/**
 * Band, brim and crown share one outer tilt, so they stay lined up. Here the brim comes last and
 * covers the crown's lower edge at y -110.
 */
export const topHat = (color: string, band: string) =>
  moved(
    shape('M-96,-110 L-112,-310 Q0,-336 112,-310 L96,-110 Z', color) +
      rect(-100, -166, 200, 46, band) +
      ellipse(0, -110, 168, 26, color),
    0,
    0,
    1,
    -5,
  );

export const witchHat = (color: string, dark: string) =>
  ellipse(0, -104, 226, 40, dark) +
  shape(
    'M-116,-112 C-80,-200 -60,-330 40,-356 C90,-360 130,-320 146,-280 C110,-300 80,-300 64,-280 C76,-220 96,-170 116,-112 Q0,-88 -116,-112 Z',
    linear([color, dark]),
  ) +
  line('M-100,-128 Q0,-106 100,-128', GOLD, 22);

/**
 * The gold trim is the outline's own stroke, so it follows any change to the path. GOLD is placed
 * inside an attribute here and must therefore stay a plain colour string.
 */
export const tricorn = (color: string) =>
  shape(
    'M-214,-110 C-140,-130 -120,-236 0,-240 C120,-236 140,-130 214,-110 C140,-60 70,-120 0,-84 C-70,-120 -140,-60 -214,-110 Z',
    color,
    `stroke="${GOLD}" stroke-width="9" stroke-linejoin="round"`,
  ) + line('M0,-196 V-128 M-20,-178 H20 M-32,-150 Q0,-106 32,-150', GOLD, 8);

/**
 * Cap and stalk are drawn round the origin and then moved and tilted as one, which keeps the stalk
 * attached.
 */
export const beret = (color: string) =>
  moved(ellipse(0, 0, 146, 56, color) + line('M0,-50 l6,-24', color, 12), -18, -146, 1, -12);

export const turban = (color: string, dark: string) =>
  shape(
    'M-116,10 C-180,-110 -120,-236 0,-236 C120,-236 180,-110 116,10 C100,-50 60,-84 0,-104 C-60,-84 -100,-50 -116,10 Z',
    linear([color, color, dark]),
  ) +
  line(
    'M0,-104 C40,-140 80,-170 104,-186 M-126,-50 C-90,-130 0,-180 50,-224 M-134,-116 C-100,-170 -60,-200 -20,-228 M126,-50 C100,-100 70,-120 34,-134',
    dark,
    6,
  );

/**
 * The test on x treats 0 as false, which lifts the middle puff to y -240 while the outer two stay
 * at -214. The band follows the puffs and hides their lower edges, which end between y -172 and
 * -146.
 */
export const toque = () =>
  [-84, 0, 84].map((x) => circle(x, x ? -214 : -240, 68, linear(['#FFFFFF', '#EEDCE0']))).join('') +
  rect(-106, -196, 212, 84, linear(['#FFFFFF', '#EEDCE0']), 'rx="14"');

/**
 * The plume is painted first so that the helmet hides its root. The face opening is part of the
 * single outer path, which turns inwards at y 84 and climbs past the eyes.
 */
export const knightHelmet = (plume: string) =>
  shape('M-8,-180 C-40,-310 110,-340 170,-230 C110,-260 50,-240 16,-176 Z', plume) +
  shape(
    'M-132,110 C-160,-100 -110,-192 0,-196 C110,-192 160,-100 132,110 L96,84 L98,-62 H14 L0,-20 L-14,-62 H-98 L-96,84 Z',
    linear(['#F0F4FA', '#76849E'], [0, 0, 1, 1]),
  ) +
  line('M-128,-80 H128 M0,-190 V-80', GOLD, 12);

/**
 * Uses fill-opacity so that only the glass is faint; plain opacity would fade the white rim too.
 * The collar spans y 168 to 224 and covers the bottom of the circle at 198. To enclose a head,
 * this must be added after it.
 */
export const spaceHelmet = () =>
  circle(0, -6, 204, '#BFE6FF', 'fill-opacity=".14" stroke="#EAF4FF" stroke-width="14"') +
  line('M-160,-70 C-146,-116 -112,-150 -70,-168', '#FFFFFF', 12, 'opacity=".7"') +
  rect(-132, 168, 264, 56, linear(['#FFFFFF', '#9CAAC8']), 'rx="26"');

export const antennae = (color: string, tip: string) =>
  bothSides(line('M44,-140 C50,-200 76,-226 104,-240', color, 12) + circle(106, -242, 22, tip));

/**
 * A plain rectangle is cut to a slanted band by the clip. The gold edge stays outside the clip,
 * which would otherwise shave off part of its width.
 */
export const sash = (color: string) =>
  clipped('M-200,262 L-96,226 L260,520 H60 Z', rect(-200, 220, 470, 310, color)) +
  line('M-96,228 L260,520', GOLD, 12);
