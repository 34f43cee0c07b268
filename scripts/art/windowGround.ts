import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { MEDIA } from '../../backend/content/art/mediaFolder';

const GAP = 16;
/** Two cards and their gap are as wide as the page's column, so that its edge cuts none. */
const CARD = { width: (430 - GAP) / 2, height: 310 };
const PITCH = { x: CARD.width + GAP, y: CARD.height + GAP };
const COLUMNS = 10;
const ROWS = 4;
const HEIGHT = ROWS * PITCH.y;

const BRIGHTNESS = 0.22;
/** What lies behind the column is a little out of focus. */
const SCALE = 0.5;

export const WINDOW_GROUND = { width: SCALE * COLUMNS * PITCH.x, height: SCALE * HEIGHT };

/** The characters in the dark, laid like bricks. The picture goes on at each of its edges. */
export function windowGround(): string {
  const folder = path.join(MEDIA, 'characters');
  const covers = readdirSync(folder).filter((name) => name.endsWith('-cover.webp'));
  const cards = Array.from({ length: COLUMNS * ROWS }, (_, index) => {
    const column = Math.floor(index / ROWS);
    const x = column * PITCH.x + GAP / 2;
    const y = ((index % ROWS) + (column % 2) / 2) * PITCH.y;
    // Those of one kind stand together in the alphabet.
    const cover = readFileSync(path.join(folder, covers[(index * 19) % covers.length] ?? ''));
    const card = (top: number) =>
      `<image x="${x}" y="${top}" width="${CARD.width}" height="${CARD.height}"
        preserveAspectRatio="xMidYMid slice" style="clip-path: inset(0 round 18px)"
        href="data:image/webp;base64,${cover.toString('base64')}"/>`;
    return card(y) + card(y - HEIGHT);
  });
  return `<rect width="100%" height="100%"/>
    <g transform="scale(${SCALE})" opacity="${BRIGHTNESS}">${cards.join('')}</g>`;
}
