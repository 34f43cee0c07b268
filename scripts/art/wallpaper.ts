/*
 * Scatters glyphs, rings and dots over a tall ground without letting them touch. Candidates come
 * from a repeatable noise function and are kept if they clear all spots placed so far. The list of
 * spots is shared by the four passes, which must run from the largest radius to the smallest so
 * that small marks fill the gaps.
 */
import { GLYPHS, type GlyphName } from '../../src/assets/icons/glyphs';

export const WALLPAPER = { width: 720, height: 1560 };

const MOTIFS: readonly GlyphName[] = [
  'chat-outline',
  'heart-outline',
  'compass-outline',
  'star-outline',
  'moon',
  'gift-outline',
  'pencil-outline',
  'trophy-outline',
  'star-four-points-outline',
  'bookmark-outline',
  'palette-outline',
  'music',
  'email-outline',
  'bell-outline',
  'auto-fix',
  'camera-outline',
  'home-outline',
];

interface Spot {
  x: number;
  y: number;
  radius: number;
}

/** Small motifs strewn evenly over a clear ground, with rings and dots in the gaps. */
export function wallpaper(color: string): string {
  const spots: Spot[] = [];
  // The radius also feeds the noise, so each pass needs one of its own to get other candidates.
  const strew = (radius: number, draw: (spot: Spot, index: number) => string) => {
    const first = spots.length;
    for (let attempt = 0; attempt < 12_000; attempt++) {
      const x = noise(attempt, radius) * WALLPAPER.width;
      const y = noise(radius, attempt) * WALLPAPER.height;
      const isFree = spots.every(
        (other) => Math.hypot(other.x - x, other.y - y) > other.radius + radius + 12,
      );
      if (isFree) spots.push({ x, y, radius });
    }
    // Draws just the spots of this pass; `index` therefore starts at 0 each time.
    return spots.slice(first).map(draw).join('');
  };

  const motif = ({ x, y, radius }: Spot, index: number) => {
    const name = MOTIFS[index % MOTIFS.length] ?? 'star-outline';
    const tilt = (noise(x, y) - 0.5) * 70;
    // Read from the right: the glyph's 24-unit grid is centred, scaled, tilted and put in place.
    // Its corners are about 17 from the centre, so it stays within the spot's radius.
    return `<path d="${GLYPHS[name]}" transform="translate(${x} ${y}) rotate(${tilt}) scale(${radius / 17}) translate(-12 -12)"/>`;
  };
  const ring = ({ x, y }: Spot) =>
    `<circle cx="${x}" cy="${y}" r="5" fill="none" stroke="${color}" stroke-width="2.5"/>`;
  const dot = ({ x, y }: Spot) => `<circle cx="${x}" cy="${y}" r="2.4"/>`;

  return `<g fill="${color}">${strew(38, motif)}${strew(25, motif)}${strew(13, ring)}${strew(7, dot)}</g>`;
}

/** From 0 to 1, and the same at every run. */
function noise(a: number, b: number): number {
  return Math.abs(Math.sin(a * 12.9898 + b * 78.233) * 43_758.5453) % 1;
}
