/*
 * Draws a person from the chest up as a string of SVG markup, layered from back to front. `person`
 * lays down whatever is behind, the back hair, the neck and the outfit, and then the head as one
 * group that tilts on its own. Inside the head, `features` places brows, eyes, nose, marks and
 * mouth, and shifts sideways with `turn` while the face outline stays put. The helpers return
 * strings and keep no state, so the order in which they are joined alone decides what covers what.
 */
import {
  blurred,
  bothSides,
  circle,
  clipped,
  ellipse,
  group,
  line,
  linear,
  moved,
  shape,
} from '../svg';

/**
 * `light` and `base` fill the face, `shade` draws shadows and creases, and `blush` tints the
 * cheeks.
 */
export interface Skin {
  base: string;
  light: string;
  shade: string;
  blush: string;
  lips: string;
}

export const SKINS = {
  pale: { base: '#F1D9D0', light: '#FBEDE6', shade: '#C79AA4', blush: '#D98A96', lips: '#A8505F' },
  fair: { base: '#F3C7A8', light: '#FFE0C6', shade: '#CE8A72', blush: '#EE8B77', lips: '#C4605A' },
  wheat: { base: '#DDA276', light: '#F2C193', shade: '#AD6A4E', blush: '#D9705A', lips: '#B0524B' },
  brown: { base: '#BC7F56', light: '#D99E70', shade: '#8A4F39', blush: '#BF5B49', lips: '#963F3C' },
  deep: { base: '#93593C', light: '#B47650', shade: '#643428', blush: '#A3463A', lips: '#7A2F30' },
} satisfies Record<string, Skin>;

export interface Hair {
  color: string;
  light: string;
  dark: string;
  /** Behind head and shoulders. */
  back?: string;
  /** Over the forehead. */
  front?: string;
  /** Single strands that give the front its direction. */
  strands?: readonly string[];
}

export type Expression = 'smile' | 'grin' | 'smirk' | 'calm' | 'warm';

export interface Person {
  skin: Skin;
  hair: Hair;
  eyes: string;
  /**
   * Falls back field by field: the hair's `dark` tone, weight 1, tilt 0.
   */
  brow?: { color: string; weight?: number; tilt?: number };
  expression: Expression;
  /** How far the lids have closed, from 0 to 1. */
  lids?: number;
  lashes?: boolean;
  tilt?: number;
  /** Where the face turns: -1 left, 1 right. */
  turn?: number;
  jaw?: 'round' | 'strong' | 'slim';
  /** Drawn on the face, under the hair: freckles, beard, wrinkles. */
  marks?: string;
  /** Behind everything, such as a raised collar or a hood. */
  behind?: string;
  /** Neck and shoulders are given; this dresses them. */
  outfit: string;
  /** Over hair and face: hats, glasses, earrings. */
  worn?: string;
}

/**
 * The three share the forehead top at y = -144 and nearly the same temples, so one hair front fits
 * them all; the chins end at 154, 160 and 162.
 */
const FACES = {
  round:
    'M-108,-24 C-110,48 -98,92 -64,124 C-42,145 -20,154 0,154 C20,154 42,145 64,124 C98,92 110,48 108,-24 C106,-104 62,-144 0,-144 C-62,-144 -106,-104 -108,-24 Z',
  slim: 'M-104,-24 C-106,44 -92,88 -56,126 C-36,148 -16,160 0,160 C16,160 36,148 56,126 C92,88 106,44 104,-24 C102,-104 60,-144 0,-144 C-60,-144 -102,-104 -104,-24 Z',
  strong:
    'M-108,-24 C-110,44 -106,84 -82,120 C-60,148 -30,162 0,162 C30,162 60,148 82,120 C106,84 110,44 108,-24 C106,-104 62,-144 0,-144 C-62,-144 -106,-104 -108,-24 Z',
};

/**
 * The collar dips to y = 242 while the throat reaches 273, so cloth overlaps skin and no gap
 * opens.
 */
export const TORSO =
  'M-68,206 C-90,236 -146,246 -192,268 C-246,294 -266,366 -272,460 L-280,780 L280,780 L272,460 C266,366 246,294 192,268 C146,246 90,236 68,206 C44,254 -44,254 -68,206 Z';

export const INK = '#24141F';

/** A person from the chest up; the middle of the face is the origin. */
export function person(look: Person): string {
  // `look` is also passed on whole, and `eye` has its own default for `turn`; change both
  // together.
  const { skin, hair, jaw = 'round', turn = 0 } = look;
  const face = FACES[jaw];
  // The face covers the inner half of the ears. The fringe's shadow is its own outline moved by
  // 5,17 and clipped to the face, so it must come before the features and the real hair. `worn` is
  // last, to lie over the hair.
  const head = [
    ears(skin),
    shape(face, linear([skin.light, skin.base, [skin.base, 1]], [0.2, 0, 0.8, 1])),
    clipped(
      face,
      shape('M40,-150 C96,-60 84,70 10,170 L180,170 L180,-150 Z', skin.shade, 'opacity=".28"') +
        (hair.front ? moved(shape(hair.front, skin.shade, 'opacity=".55"'), 5, 17) : '') +
        blurred(bothSides(ellipse(64, 62, 26, 17, skin.blush, 'opacity=".5"')), 8),
    ),
    moved(features(look), turn * 9, 0),
    hair.front ? frontHair(hair, hair.front) : '',
    look.worn ?? '',
  ].join('');

  // Only the head gets the tilt, so hats and earrings follow it while back hair, neck and outfit
  // stay still.
  return [
    look.behind ?? '',
    hair.back ? backHair(hair, hair.back) : '',
    neck(skin),
    look.outfit,
    moved(head, 0, 0, 1, look.tilt ?? 0),
  ].join('');
}

/** The cloth over shoulders and chest, with folds; `neckline` cuts out what stays bare. */
export function garment(color: string, dark: string, details = ''): string {
  // `details` are clipped to the torso and may overshoot it; markup added after the call, such as
  // beads, is not clipped here.
  return (
    shape(TORSO, linear([color, [color, 0.35], dark])) +
    clipped(
      TORSO,
      line('M-150,330 C-170,420 -160,520 -176,640', dark, 9, 'opacity=".5"') +
        line('M168,340 C186,430 170,520 186,640', dark, 9, 'opacity=".5"') +
        shape('M70,190 C130,300 150,480 120,760 L320,760 L320,190 Z', dark, 'opacity=".35"') +
        details,
    )
  );
}

/**
 * Starts at y = 90, well above the chin, so the face hides its upper end.
 */
function neck({ base, shade }: Skin): string {
  const throat = 'M-52,90 C-50,150 -54,190 -84,222 C-60,290 60,290 84,222 C54,190 50,150 52,90 Z';
  return (
    shape(throat, base) +
    clipped(throat, ellipse(8, 128, 82, 66, shade, 'opacity=".62"')) +
    line('M-40,244 C-24,250 -14,252 -6,256', shade, 4, 'opacity=".45"') +
    line('M40,244 C24,250 14,252 6,256', shade, 4, 'opacity=".45"')
  );
}

function ears({ base, shade }: Skin): string {
  return bothSides(
    ellipse(109, 14, 19, 30, base) + line('M112,-2 C124,4 122,24 110,30', shade, 4, 'opacity=".6"'),
  );
}

function backHair({ color, dark }: Hair, outline: string): string {
  return shape(outline, linear([color, dark]));
}

/**
 * Without strands the default empty list yields an empty string, and only the sheen is drawn.
 */
function frontHair({ color, light, dark, strands = [] }: Hair, outline: string): string {
  return (
    shape(outline, linear([color, [color, 0.4], dark])) +
    clipped(
      outline,
      blurred(line('M-150,-70 C-90,-146 60,-154 150,-60', light, 26, 'opacity=".42"'), 9) +
        strands.map((strand) => line(strand, light, 4, 'opacity=".38"')).join(''),
    )
  );
}

function features(look: Person): string {
  const { skin, brow } = look;
  const weight = brow?.weight ?? 1;
  // Scaling y alone thickens a brow without widening it. The mirrored copy keeps a tilt
  // symmetrical: -8 raises both outer ends.
  const browShape = group(
    shape('M-27,-1 C-10,-12 12,-13 31,1 C12,-5 -6,-4 -25,8 Z', brow?.color ?? look.hair.dark),
    `transform="rotate(${brow?.tilt ?? 0}) scale(1 ${weight})"`,
  );
  return [
    bothSides(moved(browShape, 48, -36)),
    eye(look, 1),
    eye(look, -1),
    nose(skin),
    look.marks ?? '',
    moved(mouth(look), 0, 100),
  ].join('');
}

function eye({ eyes, lids = 0, lashes = false, skin, turn = 0 }: Person, side: 1 | -1): string {
  // The upper lid edge runs from -17 when open to -4 when closed; lids of 0.35 give -12.45.
  const top = -17 + lids * 13;
  const white = `M-24,3 C-17,${top + 3} 6,${top - 2} 24,-3 C17,13 -10,15 -24,3 Z`;
  const [flick, weight] = lashes ? ['38,-15', 7] : ['28,-5', 3.5];
  const lid = `M-26,5 C-17,${top + 6 - weight} 6,${top - weight} ${flick} C24,-4 24,-4 22,-2 C8,${top + 2} -12,${top + 5} -26,5 Z`;
  // The left eye is drawn through a negative x scale, so multiplying by `side` cancels the flip
  // and both pupils look the same way. With turn -0.5, each moves by -1.68 after scaling.
  const gaze = side * turn * 3;
  const drawn =
    shape(white, '#FFF8F2') +
    clipped(
      white,
      circle(gaze, -2, 15.5, linear([INK, eyes])) +
        circle(gaze, -2, 7.5, INK) +
        shape(`M-30,-30 L30,-30 L30,${top + 14} L-30,${top + 16} Z`, INK, 'opacity=".16"'),
    ) +
    shape(lid, INK) +
    line(
      `M-15,${top - 4} C-4,${top - 12} 12,${top - 12} 23,${top + 1}`,
      skin.shade,
      3,
      'opacity=".7"',
    ) +
    line('M-12,14 C0,17 13,14 20,5', skin.shade, 2.5, 'opacity=".55"');
  // The highlights stay outside the mirrored group, so the -5 puts both on the same side of their
  // pupils: at turn -0.5 they sit at x = 41.5 and -54.5.
  const shine = turn * 3 - 5;
  return (
    group(drawn, `transform="translate(${side * 48} 8) scale(${side * 1.12} 1.18)"`) +
    circle(side * 48 + shine, 1 + lids * 4, 4.6, '#FFFFFF') +
    circle(side * 48 + shine + 10, 10, 2.2, '#FFFFFF', 'opacity=".7"')
  );
}

function nose({ light, shade }: Skin): string {
  return (
    line('M9,14 C11,34 19,50 15,60 C11,68 -5,69 -11,63', shade, 4.5, 'opacity=".75"') +
    line('M1,24 C1,36 3,44 3,50', light, 6, 'opacity=".6"')
  );
}

/**
 * Draws round its own origin, and `features` moves it down by 100. The cases cover the whole
 * `Expression` union and there is no fallback, so a new expression needs a case here.
 */
function mouth({ expression, skin }: Person): string {
  const { lips, shade, light } = skin;
  const lower = line('M-10,24 C-3,27 4,27 11,23', shade, 4, 'opacity=".45"');
  switch (expression) {
    // Has its own teeth and tongue and leaves out the `lower` crease that the other expressions
    // share.
    case 'grin':
      return (
        shape('M-38,-8 C-16,0 16,0 38,-10 C34,22 14,32 0,32 C-16,32 -33,20 -38,-8 Z', '#5B1D2A') +
        shape(
          'M-34,-6 C-14,1 14,1 34,-8 C33,0 31,5 29,8 C10,13 -12,13 -29,9 C-32,4 -33,0 -34,-6 Z',
          '#FFF8F2',
        ) +
        ellipse(1, 27, 16, 8, '#D9626A') +
        line('M-42,-10 C-40,-8 -38,-7 -36,-6', shade, 4) +
        line('M42,-12 C40,-10 38,-9 36,-8', shade, 4)
      );
    case 'warm':
      return (
        shape('M-34,-4 C-14,4 14,4 34,-5 C26,16 12,21 0,21 C-14,21 -26,15 -34,-4 Z', '#FFF8F2') +
        line('M-36,-5 C-14,4 14,4 36,-6', lips, 5) +
        line('M-30,4 C-20,22 18,24 31,3', lips, 6) +
        lower
      );
    case 'smirk':
      return (
        shape(
          'M-26,6 C-12,-4 -4,-4 2,-1 C10,-5 22,-7 36,-10 C24,14 -8,20 -26,6 Z',
          lips,
          'opacity=".75"',
        ) +
        line('M-27,6 C-8,9 18,6 38,-12', INK, 3.5, 'opacity=".8"') +
        lower
      );
    case 'calm':
      return (
        shape(
          'M-27,2 C-14,-8 -6,-9 0,-5 C6,-9 14,-8 27,2 C16,17 -16,17 -27,2 Z',
          lips,
          'opacity=".8"',
        ) +
        line('M-29,2 C-12,5 12,5 29,2', INK, 3, 'opacity=".7"') +
        line('M-8,10 C-2,12 4,12 9,10', light, 4, 'opacity=".4"') +
        lower
      );
    case 'smile':
      return (
        shape(
          'M-31,-3 C-14,-7 -6,-8 0,-4 C6,-8 14,-7 31,-4 C18,18 -16,19 -31,-3 Z',
          lips,
          'opacity=".8"',
        ) +
        line('M-34,-5 C-16,7 16,7 34,-6', INK, 3.2, 'opacity=".75"') +
        line('M-8,10 C-2,12 4,12 9,10', light, 4, 'opacity=".45"') +
        lower
      );
  }
}
