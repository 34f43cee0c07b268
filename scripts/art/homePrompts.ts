/*
 * Puts together the pictures for the app's prompts and for the challenge as SVG fragments, each
 * with the size it is drawn for. The table calls the drawing functions while the module loads, so
 * importing it already reads the vector files, and a missing one makes the import throw. The
 * functions share small pieces such as faces, cards and bubbles, and build on the drawing helpers
 * of the backend's sample content.
 */
import { readFileSync } from 'node:fs';
import path from 'node:path';
import { figureOf, groundOf, portraitOf } from '../../backend/content/art/figures/portraits';
import { archivo, words } from '../../backend/content/art/lettering';
import {
  blurred,
  circle,
  clipped,
  ellipse,
  group,
  line,
  linear,
  moved,
  radial,
  rect,
  seeded,
  shape,
  times,
} from '../../backend/content/art/svg';

const ASSETS = path.join(__dirname, '..', '..', 'src', 'assets');
const BOLD = 'font-weight="700"';

/** The pictures of the sheets over the home screen, by their file in `src/assets`. */
export const HOME_PROMPT_PICTURES: Record<string, [string, { width: number; height: number }]> = {
  'home/notification-modal/mobile-frame': [phone(), { width: 840, height: 834 }],
  'home/notification-modal/mirelo-notification': [appNotification(), { width: 960, height: 330 }],
  'home/notification-modal/ysol-notification': [ysolNotification(), { width: 750, height: 270 }],
  'home/welcome-modal/bg-welcome': [chatPattern(), { width: 720, height: 817 }],
  'home/welcome-modal/logo': [goldenLogo(), { width: 520, height: 120 }],
  logo: [drawingOf('images/logo.svg', 0, 0, 440, 136), { width: 440, height: 136 }],
  'home/coin-reward-modal/glow': [goldenRays(), { width: 656, height: 520 }],
  'challenge/left': [scoreTrail(), { width: 420, height: 280 }],
  'challenge/target': [target(), { width: 192, height: 192 }],
  'challenge/right': [replyTrail(), { width: 420, height: 280 }],
};

/** A vector file of the app, fitted into the box. */
function drawingOf(file: string, x: number, y: number, width: number, height: number): string {
  // The file is embedded as base64, so the fragment needs no path to it when it is rendered.
  const data = readFileSync(path.join(ASSETS, file), 'base64');
  return `<image x="${x}" y="${y}" width="${width}" height="${height}" href="data:image/svg+xml;base64,${data}"/>`;
}

function sparkle(x: number, y: number, size: number, color: string): string {
  return moved(shape('M0-1Q.15-.15 1 0 .15.15 0 1-.15.15-1 0-.15-.15 0-1Z', color), x, y, size);
}

/** A character's face in a circle round the origin. */
function face(slug: string, radius: number): string {
  const portrait = portraitOf(slug);
  // The cut covers 310 units of the portrait round its point 400,620. For radius 78 the scale is
  // about 0.25, and the shift of about -101,-156 brings that point to the origin.
  const scale = radius / 310;
  return clipped(
    `M${-radius} 0a${radius} ${radius} 0 1 0 ${radius * 2} 0a${radius} ${radius} 0 1 0 ${-radius * 2} 0`,
    moved(groundOf(portrait) + figureOf(portrait), -400 * scale, -620 * scale, scale),
  );
}

/** Its top lies outside the sheet; its sides fade out behind the notifications. */
function phone(): string {
  // At 0.9 the stops are 0.9, 0.63 and 0.
  const fading = (color: string, opacity: number) =>
    linear([
      [color, 0, opacity],
      [color, 0.45, opacity * 0.7],
      [color, 0.9, 0],
    ]);
  // The second shape lies 12 further in, which leaves the first showing as a rim. Both end at y
  // 834, the height of the picture, where they have already faded.
  return (
    rect(150, 238, 540, 596, fading('#8A5556', 0.9), 'rx="84"') +
    rect(162, 250, 516, 584, fading('#1A0303', 1), 'rx="73"') +
    rect(352, 270, 136, 32, '#000000', 'rx="16"') +
    circle(468, 286, 7, '#2B1A2E')
  );
}

function card(x: number, y: number, width: number, height: number, fill: string): string {
  // The shadow is 8 narrower on each side and 16 lower, so it shows mainly beneath the card.
  return (
    blurred(rect(x + 8, y + 16, width - 16, height, '#000000', 'rx="44" opacity=".5"'), 12) +
    rect(
      x,
      y,
      width,
      height,
      fill,
      'rx="44" stroke="#FFFFFF" stroke-opacity=".14" stroke-width="3"',
    )
  );
}

function appNotification(): string {
  return (
    archivo() +
    card(70, 76, 820, 184, '#3A2426') +
    rect(102, 110, 116, 116, '#150808', 'rx="30"') +
    drawingOf('app/mark.svg', 114, 122, 92, 92) +
    words('Mirelo', 248, 154, 42, '#FFFFFF', BOLD) +
    words('Your story has a new chapter', 248, 210, 38, '#E3D3D3') +
    words('now', 850, 148, 30, '#A89393', 'text-anchor="end"')
  );
}

function ysolNotification(): string {
  return (
    archivo() +
    card(30, 44, 690, 156, '#2C1E20') +
    moved(face('meera-stargazer', 50), 110, 122) +
    words('Meera', 184, 110, 36, '#F1E8E8', BOLD) +
    words('Still awake? I have a secret…', 184, 158, 32, '#C9B9B9') +
    words('2m', 686, 104, 26, '#947F7F', 'text-anchor="end"')
  );
}

/** Speech bubbles, hearts and sparkles in white: the sheet shows them very faintly. */
function chatPattern(): string {
  const random = seeded(4);
  const motifs = [
    line(
      'M-22-20h44a12 12 0 0 1 12 12v16a12 12 0 0 1-12 12H-6l-16 13V20a12 12 0 0 1-12-12V-8a12 12 0 0 1 12-12Z',
      '#FFFFFF',
      6,
    ),
    shape('M0 24C-40-2-22-34 0-14 22-34 40-2 0 24Z', '#FFFFFF'),
    sparkle(0, 0, 26, '#FFFFFF'),
  ];
  // Eight rows of seven. Opacity falls by an eighth with each row, from 1 at the top to 0.125 in
  // the last.
  return times(56, (index) => {
    const [row, column] = [Math.floor(index / 7), index % 7];
    // Each row begins two motifs further on: row 0 with a bubble, row 1 with a sparkle, row 2 with
    // a heart. So the same motif does not stand in columns.
    const motif = motifs[(column + row * 2) % motifs.length] ?? '';
    // Odd rows move by half of the 112 between columns; their last motif is centred at 728, just
    // past the edge at 720, and is partly cut off.
    const x = column * 112 + (row % 2) * 56;
    // Two draws are made for each motif, in order: one more call would change the size and tilt of
    // all that follow.
    const placed = moved(motif, x, 44 + row * 104, 0.8 + random() * 0.3, random() * 50 - 25);
    return group(placed, `opacity="${1 - row / 8}"`);
  });
}

function goldenLogo(): string {
  return (
    drawingOf('images/logo.svg', 106, 0, 308, 120) +
    sparkle(66, 64, 22, '#FFDD33') +
    sparkle(454, 64, 22, '#FFDD33')
  );
}

function goldenRays(): string {
  // Both layers fade in the same way and differ only in strength: 0.42 for the wide light, 0.34
  // for the rays.
  const light = (opacity: number) =>
    radial([
      ['#FFC933', 0, opacity],
      ['#FFBB00', 0.45, opacity * 0.3],
      ['#FFBB00', 1, 0],
    ]);
  // Each ray fills 0.45 of its step, about 11.6° of 25.7°, and the rest stays open. The corners
  // lie 500 out, beyond the circle of 320 that they clip, so the circle shapes the outer ends.
  const wedges = times(14, (index) => {
    const [from, to] = [index, index + 0.45].map((step) => {
      const angle = (step / 14) * Math.PI * 2;
      return `${328 + Math.cos(angle) * 500} ${160 + Math.sin(angle) * 500}`;
    });
    return `M328 160L${from}L${to}Z`;
  });
  return (
    ellipse(328, 160, 340, 300, light(0.42)) +
    blurred(clipped(wedges, circle(328, 160, 320, light(0.34))), 3)
  );
}

function bubble(x: number, y: number, width: number, fill: string, lengths: number[]): string {
  // The height grows with the lines, which keeps them centred: two give 74, with lines at 26 and
  // 48; one gives 52, with its line at 26.
  const height = 30 + lengths.length * 22;
  const rows = lengths.map((length, row) => `M${x + 24} ${y + 26 + row * 22}h${length}`).join('');
  return rect(x, y, width, height, fill, 'rx="24"') + line(rows, '#FFFFFF', 9, 'opacity=".8"');
}

function points(text: string, x: number, y: number): string {
  // `x` and `y` are the middle of the badge; the text's baseline lies 11 lower, so that the
  // figures look centred.
  return (
    rect(x - 40, y - 25, 80, 50, '#06C270', 'rx="25" stroke="#002434" stroke-width="5"') +
    words(text, x, y + 11, 32, '#FFFFFF', 'font-weight="800" text-anchor="middle"')
  );
}

/** The challenger and what it says. */
function scoreTrail(): string {
  return (
    archivo() +
    moved(bubble(0, 0, 176, '#27485E', [128, 80]), 196, 56, 1, -4) +
    moved(circle(0, 0, 84, '#4F95F5') + face('fennick-riddle-fox', 78), 140, 164) +
    sparkle(286, 200, 20, '#ADCFFF') +
    sparkle(56, 62, 13, '#4F95F5')
  );
}

/** The player's replies and what they score. */
function replyTrail(): string {
  // The badges are moved together with their bubbles and so share their tilt. They sit on the rim:
  // 216,4 is near the top right corner of a bubble 220 wide.
  return (
    archivo() +
    moved(bubble(0, 0, 220, '#2978EB', [170, 110]) + points('+3', 216, 4), 66, 58, 1, 4) +
    moved(bubble(0, 0, 190, '#144CC7', [130]) + points('+2', 196, 46), 110, 178, 1, -3) +
    sparkle(66, 206, 15, '#ADCFFF')
  );
}

function target(): string {
  // Painted from the largest to the smallest, with radii 86, 68.5, 51, 33.5 and 16. In another
  // order the larger discs would cover the smaller ones.
  const rings = ['#4F95F5', '#EFF6FF', '#2978EB', '#EFF6FF', '#EA292D'];
  return (
    rings.map((color, step) => circle(92, 100, 86 - step * 17.5, color)).join('') +
    line('M94 98 160 32', '#B95E1A', 9) +
    shape('M146 46V22l20-19 3 20 20 3-19 20Z', '#FFBB00')
  );
}
