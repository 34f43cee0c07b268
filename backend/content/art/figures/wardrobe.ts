/*
 * Draws clothes, headgear, hair and props as strings of SVG, put together from the helpers of svg.
 * Pieces are joined with +, and since SVG paints in document order, whatever comes later in a
 * string lies on top. Colours that vary come in as arguments, while the others are fixed beside
 * their paths. The fur hood and collar get their tufts from arc, which places them, and fur, which
 * turns them into circles.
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
  rect,
  seeded,
  shape,
  times,
} from '../svg';

// What people wear, hold and have on their faces; the middle of the face is the origin.

export const GOLD = '#F2C25A';

export const earrings = (one: string) => bothSides(moved(one, 112, 44));

export const hoop = (color: string) =>
  circle(0, 20, 17, 'none', `stroke="${color}" stroke-width="6"`);

/**
 * The origin is where it hangs from the ear. The three red beads sit at x -11, 0 and 11, just
 * under the bell's rim at y 34.
 */
export const jhumka = () =>
  circle(0, 4, 7, GOLD) +
  shape('M-17,34 C-16,10 16,10 17,34 Z', GOLD) +
  times(3, (index) => circle(-11 + index * 11, 40, 4.5, '#C8343F'));

/**
 * The second line is dashed, 1 long with gaps of 14, so it reads as a row of beads below the solid
 * hem.
 */
export const neckline = (color: string) =>
  line('M-82,214 C-50,276 50,276 82,214', color, 9) +
  line('M-92,232 C-56,300 56,300 92,232', color, 4, 'stroke-dasharray="1 14"');

/**
 * One path holds both halves as two closed outlines, so they share a fill. The gold trim repeats
 * the curves of their front edges, so a change to one edge has to be made in both paths.
 */
export const shawl = (color: string, dark: string) =>
  shape(
    'M-300,300 C-200,250 -140,246 -96,226 C-110,360 -190,520 -220,780 H-300 Z M300,300 C200,250 140,246 96,226 C110,360 190,520 220,780 H300 Z',
    linear([color, dark]),
  ) +
  line(
    'M-96,226 C-110,360 -190,520 -220,780 M96,226 C110,360 190,520 220,780',
    GOLD,
    7,
    'opacity=".8"',
  ) +
  line(
    'M-160,256 C-170,400 -240,540 -262,780 M160,256 C170,400 240,540 262,780',
    dark,
    8,
    'opacity=".6"',
  );

export function constellation(): string {
  const points = [
    [-60, 360],
    [-10, 420],
    [50, 380],
    [20, 500],
    [-50, 540],
    [60, 580],
  ] as const;
  // The lines come first, so that the stars cover their ends and bends. The path is left open: the
  // last star isn't joined to the first.
  return (
    line(`M${points.map(([x, y]) => `${x},${y}`).join(' L')}`, '#FFE9B8', 2.5, 'opacity=".6"') +
    points.map(([x, y]) => circle(x, y, 6, '#FFF3D0')).join('')
  );
}

export const starPin = (x: number, y: number, scale: number) =>
  moved(shape('M0,-20 L6,-6 L20,0 L6,6 L0,20 L-6,6 L-20,0 L-6,-6 Z', '#FFE39A'), x, y, scale);

/**
 * The fixed seed puts the freckles in the same places on each call. Every freckle takes three
 * numbers in a row, for x, y and radius, so another call to random or a new order would move them
 * all.
 */
export function freckles(color: string): string {
  const random = seeded(5);
  // Odd ones go right and even ones left, 16 to 80 from the middle, which keeps the bridge of the
  // nose clear and gives each cheek eleven.
  return times(22, (index) =>
    circle(
      (index % 2 ? 1 : -1) * (16 + random() * 64),
      36 + random() * 36,
      1.2 + random() * 1.3,
      color,
      'opacity=".5"',
    ),
  );
}

export const stubble = (color: string) =>
  blurred(
    shape(
      'M-98,44 C-90,92 -64,126 -30,140 C-10,146 10,146 30,140 C64,126 90,92 98,44 C86,80 66,90 48,84 C30,72 -30,72 -48,84 C-66,90 -86,80 -98,44 Z',
      color,
      'opacity=".14"',
    ),
    4,
  );

/**
 * The moustache lies over the beard in the dark colour, and the strands come last. Their brown is
 * fixed and doesn't follow the arguments.
 */
export const beard = (color: string, dark: string) =>
  shape(
    'M-107,6 C-112,96 -84,168 0,188 C84,168 112,96 107,6 C96,56 76,72 52,74 C26,64 -26,64 -52,74 C-76,72 -96,56 -107,6 Z',
    linear([color, dark]),
  ) +
  shape(
    'M-50,84 C-30,66 -10,68 0,76 C10,68 30,66 50,84 C66,96 78,92 84,82 C80,112 40,110 0,92 C-40,110 -80,112 -84,82 C-78,92 -66,96 -50,84 Z',
    dark,
  ) +
  line(
    'M-40,150 C-30,160 -20,166 -12,170 M40,150 C30,160 20,166 12,170 M0,146 V174',
    '#7A4A42',
    4,
    'opacity=".6"',
  );

export const wrinkles = (color: string) =>
  bothSides(
    line('M84,2 C92,-2 96,-6 100,-10 M84,12 C92,12 98,12 102,10', color, 3, 'opacity=".6"') +
      line('M42,74 C54,84 54,98 50,108', color, 3.5, 'opacity=".55"'),
  ) +
  line('M-34,-84 C-12,-90 12,-90 34,-84 M-26,-98 C-8,-102 8,-102 26,-98', color, 3, 'opacity=".4"');

/**
 * The glints stay outside bothSides and are written out for each lens, so both lean the same way,
 * as light from one side would make them; mirrored, they would lean towards each other. The bridge
 * runs from -11 to 11 because the rims, of radius 39 around 49, end at 10.
 */
export const roundGlasses = (color: string) =>
  bothSides(
    circle(49, 9, 39, '#FFFFFF', 'opacity=".1"') +
      circle(49, 9, 39, 'none', `stroke="${color}" stroke-width="6"`) +
      line('M88,4 L108,-2', color, 6),
  ) +
  line('M-11,4 C-4,-3 4,-3 11,4', color, 6) +
  line('M-72,-8 L-56,-22 M26,-8 L42,-22', '#FFFFFF', 5, 'opacity=".5"');

export const souwester = () =>
  shape(
    'M-176,-66 C-130,-112 130,-112 176,-66 C150,-38 110,-62 0,-62 C-110,-62 -150,-38 -176,-66 Z',
    linear(['#FFD35E', '#D98F2E']),
  ) +
  shape(
    'M-118,-84 C-124,-200 124,-200 118,-84 C60,-104 -60,-104 -118,-84 Z',
    linear(['#FFDD7A', '#EDAE3C'], [0, 0, 1, 1]),
  ) +
  line('M-118,-84 C-60,-104 60,-104 118,-84', '#B9762A', 8) +
  line('M-40,-160 C-66,-146 -84,-122 -90,-100', '#FFF3C4', 9, 'opacity=".7"');

/**
 * Brim, crown and band are drawn upright and then turned together by -4 degrees. The band's lower
 * edge follows the crown's, so the two have to be reshaped together.
 */
export const fedora = () =>
  moved(
    shape(
      'M-196,-100 C-140,-150 140,-150 196,-104 C150,-70 90,-92 0,-90 C-90,-92 -150,-66 -196,-100 Z',
      linear(['#4A3C7C', '#251B4C']),
    ) +
      shape(
        'M-112,-112 C-120,-200 -80,-232 -40,-222 C-14,-206 14,-206 40,-222 C80,-232 120,-200 112,-112 C60,-128 -60,-128 -112,-112 Z',
        linear(['#5E4E9A', '#33286A'], [0, 0, 1, 1]),
      ) +
      shape(
        'M-113,-112 L-115,-146 C-60,-162 60,-162 115,-146 L113,-112 C60,-128 -60,-128 -113,-112 Z',
        '#E0527C',
      ),
    0,
    8,
    1,
    -4,
  );

/**
 * The lenses are listed by their centres instead of being mirrored, so that the white gleam falls
 * on the same side of both.
 */
export const goggles = () =>
  shape('M-124,-108 C-60,-138 60,-138 124,-108 L122,-76 C60,-104 -60,-104 -122,-76 Z', '#7A3A2E') +
  [-46, 46]
    .map(
      (x) =>
        ellipse(x, -112, 44, 35, GOLD) +
        ellipse(x, -112, 32, 24, linear(['#9FE3E6', '#3A6FA8'], [0, 0, 1, 1])) +
        line(`M${x - 18},-116 L${x - 6},-128`, '#FFFFFF', 6, 'opacity=".85"'),
    )
    .join('');

/**
 * Each h.1 is a stroke a tenth of a unit long but 10 wide, which makes a spot instead of a line as
 * long as strokes have round ends.
 */
export const bandana = () =>
  shape(
    'M-114,-70 C-60,-104 60,-104 114,-70 L118,-100 C60,-138 -60,-138 -118,-100 Z',
    linear(['#E0483C', '#B02C3C']),
  ) +
  line('M-92,-96 h.1 M-50,-112 h.1 M0,-118 h.1 M50,-112 h.1 M92,-96 h.1', '#FFF1DC', 10) +
  shape(
    'M112,-92 C140,-100 160,-84 176,-56 C150,-60 132,-64 112,-74 Z M112,-84 C136,-76 146,-50 150,-22 C130,-36 118,-54 108,-72 Z',
    '#B02C3C',
  );

export const coins = () =>
  times(9, (index) => {
    const x = -84 + index * 21;
    // The cosine lifts the middle of the strand and lets its ends drop along the forehead: at x 0
    // this gives -112, at x 84 about -97.
    const y = -86 - Math.cos((x / 92) * 1.25) * 26;
    return circle(x, y + 4, 10, GOLD) + circle(x, y + 4, 5.5, '#C98A32', 'opacity=".7"');
  }) + shape('M0,-100 L12,-80 L0,-56 L-12,-80 Z', '#E0527C');

/**
 * Seven links hang from x,y, each 34 lower, a little smaller and tilted against the one before;
 * the seventh is at 0.73 of full size. With side 1 the braid drifts to the left, with -1 to the
 * right. The tie and the tassel are centred on side * -24, just past the last link's drift of 21,
 * so a new number of links means moving them too.
 */
export function braid(x: number, y: number, side: number): string {
  return moved(
    times(7, (index) =>
      moved(
        shape(
          'M-26,-6 C-24,-34 24,-34 26,-6 C24,22 4,30 0,34 C-4,30 -24,22 -26,-6 Z',
          linear(['#F0743C', '#A8352A']),
        ) + line('M-14,-14 C-6,-6 0,6 0,22', '#FFB06A', 4, 'opacity=".7"'),
        side * -index * 3.5,
        index * 34,
        1 - index * 0.045,
        (index % 2 ? 13 : -13) * side,
      ),
    ) +
      rect(side * -24 - 15, 224, 30, 18, GOLD, 'rx="6"') +
      shape(`M${side * -24 - 13},242 h26 l6,44 l-19,-8 l-19,8 Z`, '#D9512C'),
    x,
    y,
  );
}

/**
 * The hand is added after the glass so that the fingers close in front of it. The tea's top edge
 * and the ellipse of its surface share the height -46 and the half width 39; a different filling
 * needs both changed.
 */
export const teaGlass = () =>
  group(
    blurred(
      line(
        'M-8,-92 C-30,-130 20,-150 -4,-196 M18,-96 C2,-126 42,-150 22,-180',
        '#FFFFFF',
        11,
        'opacity=".55"',
      ),
      5,
    ) +
      shape('M-44,-80 H44 L32,72 H-32 Z', '#FFFFFF', 'opacity=".35"') +
      shape('M-39,-46 H39 L31,64 H-31 Z', linear(['#D98A4A', '#A8562C'])) +
      ellipse(0, -46, 39, 9, '#F0B27A') +
      line('M-30,-66 L-22,52', '#FFFFFF', 6, 'opacity=".7"'),
  ) + hand();

const hand = () =>
  shape(
    'M-58,34 C-66,-4 -50,-16 -34,-10 L38,6 C56,10 60,40 52,62 C44,110 70,190 80,420 H-70 C-66,260 -44,130 -58,34 Z',
    linear(['#D99E70', '#BC7F56']),
  ) +
  line('M-46,10 C-20,14 16,20 44,26 M-50,34 C-22,38 14,44 46,48', '#8A4F39', 4, 'opacity=".7"') +
  shape('M-62,150 C-20,170 40,170 72,150 L110,440 H-100 Z', linear(['#E8A33D', '#A85A26']));

const fur = (points: readonly (readonly [number, number, number])[], color: string) =>
  points.map(([x, y, r]) => circle(x, y, r, color)).join('');

/**
 * Spreads count tufts evenly over part of an ellipse, both ends included, which is why it divides
 * by count - 1 and needs a count of at least 2. Angles are in radians, and as y grows downwards,
 * Math.PI * 1.5 is the top.
 */
function arc(count: number, rx: number, ry: number, from: number, to: number, r: number) {
  return Array.from({ length: count }, (_, index) => {
    const angle = from + ((to - from) * index) / (count - 1);
    // The radii repeat in threes, r, r + 4 and r + 8, so the edge looks tufted and not like a
    // string of pearls.
    return [Math.cos(angle) * rx, Math.sin(angle) * ry, r + (index % 3) * 4] as const;
  });
}

/**
 * The arc starts at the lower left, passes over the head and ends at the lower right, leaving the
 * fur open below the chin. The paler, smaller ring lies on top and a little further in, so the
 * darker one shows as its shaded rim.
 */
export const furHood = () =>
  ellipse(0, 30, 196, 232, '#A8303C') +
  fur(arc(26, 186, 216, Math.PI * 0.76, Math.PI * 2.24, 27), '#E9D3BC') +
  fur(arc(26, 176, 204, Math.PI * 0.76, Math.PI * 2.24, 20), '#FFF3E4');

/**
 * From almost 0 to almost Math.PI the arc is the lower half of an ellipse, which hangs from
 * shoulder to shoulder once it is moved down by about 200.
 */
export const furCollar = () =>
  fur(
    arc(17, 150, 74, Math.PI * 0.02, Math.PI * 0.98, 30).map(
      ([x, y, r]) => [x, y + 206, r] as const,
    ),
    '#E9D3BC',
  ) +
  fur(
    arc(15, 140, 62, Math.PI * 0.04, Math.PI * 0.96, 21).map(
      ([x, y, r]) => [x, y + 200, r] as const,
    ),
    '#FFF3E4',
  );

/**
 * The crown's outline is written twice, once to fill it and once to clip the knitted pattern,
 * whose lines run past the sides. Both must stay equal, or the pattern spills over or stops short.
 * The band then covers the lower edge, and the bobble comes last.
 */
export const woolHat = () =>
  bothSides(
    shape('M96,-70 C134,-60 140,20 120,76 C104,84 96,60 98,20 Z', linear(['#3A5AA0', '#243C74'])) +
      line('M116,78 C120,120 112,150 118,180', '#F2B23F', 8) +
      circle(118, 186, 13, '#D8503F'),
  ) +
  shape(
    'M-122,-72 C-136,-206 136,-206 122,-72 C60,-98 -60,-98 -122,-72 Z',
    linear(['#4A6FBA', '#2C4A8A']),
  ) +
  clipped(
    'M-122,-72 C-136,-206 136,-206 122,-72 C60,-98 -60,-98 -122,-72 Z',
    line(
      'M-130,-112 L-104,-138 L-78,-116 L-52,-142 L-26,-120 L0,-146 L26,-120 L52,-142 L78,-116 L104,-138 L130,-112',
      '#F2B23F',
      9,
    ) + line('M-130,-146 C-60,-172 60,-172 130,-146', '#FFF3E4', 6),
  ) +
  shape('M-126,-66 C-60,-96 60,-96 126,-66 L124,-92 C60,-120 -60,-120 -124,-92 Z', '#D8503F') +
  fur(
    [
      [0, -182, 26],
      [-12, -190, 18],
      [14, -188, 18],
    ],
    '#FFF3E4',
  );
