/*
 * Builds the SVG content for two medals, a burst of confetti and a glow with rays, each in the
 * coordinates of a size exported here. The medals share one drawing routine, which takes three
 * tones and an emblem. Each function returns a string that the render script turns into a picture,
 * and the confetti's variation comes from a generator with a fixed seed.
 */
import {
  blurred,
  circle,
  ellipse,
  line,
  linear,
  moved,
  radial,
  rect,
  seeded,
  shape,
  times,
} from '../../backend/content/art/svg';

export const BADGE = { width: 360, height: 360 };
export const CONFETTI = { width: 750, height: 345 };
export const SPOTLIGHT = { width: 720, height: 767 };

/**
 * Its four points lie at a distance of 1 from the centre, so the scale given to it is its radius.
 */
const STAR = 'M0-1Q.15-.15 1 0 .15.15 0 1-.15.15-1 0-.15-.15 0-1Z';
const CONFETTI_COLORS = ['#63F7B8', '#FFE354', '#7FB4FF', '#FF8A8E', '#FFFFFF'];

export function liveBadge(): string {
  // Drawn twice: a dark copy 6 units lower serves as the shadow and must come first.
  const tick = 'm132 182 34 34 64-70';
  return seal(
    ['#63F7B8', '#06C270', '#04864E'],
    line(tick, '#024E2E', 28, 'opacity=".35" transform="translate(0 6)"') + line(tick, '#FFF', 28),
  );
}

export function privateBadge(): string {
  // The shackle comes first because the body, which starts at 164, has to cover its ends at 170.
  return seal(
    ['#FF8A8E', '#EA292D', '#8F1416'],
    line('M152 170v-22a28 28 0 0 1 56 0v22', '#FFDADA', 17) +
      rect(128, 170, 104, 78, '#651011', 'rx="18" opacity=".35"') +
      rect(128, 164, 104, 78, linear(['#FFF', '#FFDADA']), 'rx="18"') +
      circle(180, 196, 11, '#B71B1E') +
      line('M180 200v19', '#B71B1E', 10),
  );
}

/** Bursts away from the badge, and leaves its place and those of the two large sparkles free. */
export function confetti(): string {
  // Pieces draw from it in turn, first for reach, then for size and tilt. One more or one fewer
  // call changes everything after it.
  const random = seeded(12);
  return times(34, (index) => {
    const side = index % 2 === 0 ? -1 : 1;
    // Neighbouring indices share an angle on opposite sides. It runs from -0.28, a little below
    // the centre, to 1.27, short of straight up, which keeps the middle open.
    const angle = (Math.floor(index / 2) / 16) * 1.55 - 0.28;
    // Lies between 0.66 and 0.97 of the way to an ellipse of 365 × 230, so no piece's centre comes
    // near the middle.
    const reach = 0.66 + ((index * 7) % 5) * 0.065 + random() * 0.05;
    const x = 375 + side * Math.cos(angle) * 365 * reach;
    const y = 235 - Math.sin(angle) * 230 * reach;
    const color = CONFETTI_COLORS[index % CONFETTI_COLORS.length] ?? '#FFF';
    // Each is centred on 0,0, so that it turns and scales about itself. Three shapes against five
    // colours repeat after 15 pieces.
    const pieces = [
      rect(-9, -4, 18, 8, color, 'rx="3"'),
      circle(0, 0, 4.5, color),
      moved(shape(STAR, color), 0, 0, 11),
    ];
    return moved(pieces[index % pieces.length] ?? '', x, y, 0.6 + random() * 0.6, random() * 180);
  });
}

/** Soft rays around the place of the story's card, faded out at every edge. */
export function spotlight(): string {
  const ray = shape(
    'M0 0-42-350h84Z',
    linear([
      ['#63F7B8', 0, 0],
      ['#63F7B8', 1, 0.3],
    ]),
  );
  const halo = radial([
    ['#06C270', 0, 0.42],
    ['#06C270', 0.5, 0.14],
    ['#06C270', 1, 0],
  ]);
  // Each ray's tip lies at 0,0 and is moved to the halo's centre; steps of 30 degrees close the
  // circle.
  const rays = times(12, (index) => moved(ray, 360, 400, 1, 15 + index * 30));
  // The halo spans 5 to 715 across and 38 to 762 down, so it fades out within the picture.
  return ellipse(360, 400, 355, 362, halo) + blurred(rays, 9);
}

/** A scalloped medal around an emblem. */
function seal([light, main, dark]: [string, string, string], emblem: string): string {
  // The radius swings between 132 and 148 twelve times around, which gives each scallop 15 points.
  const points = Array.from({ length: 180 }, (_, step) => {
    const angle = (step / 180) * 2 * Math.PI;
    const radius = 140 + 8 * Math.cos(angle * 12);
    return [Math.cos(angle), Math.sin(angle)].map((part) => (180 + part * radius).toFixed(1));
  });
  // Joining turns each inner pair into "x,y"; the first point reads 328.0,180.0.
  const outline = `M${points.join('L')}Z`;
  // Painted from the back to the front. The larger circle has its tones reversed and shows as a
  // rim of 7 units around the face.
  return [
    blurred(shape(outline, '#000', 'opacity=".45" transform="translate(0 10)"'), 8),
    shape(outline, linear([light, main, dark], [0.2, 0, 0.8, 1])),
    circle(180, 180, 112, linear([dark, light], [0.2, 0, 0.8, 1])),
    circle(180, 180, 105, linear([main, dark])),
    emblem,
  ].join('');
}
