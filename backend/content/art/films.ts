/*
 * Describes short films as data: each entry names its file, scene, frame and length, and a draw
 * function gives the moving part for any second. A drawing depends on the time alone and the code
 * here keeps nothing between frames, so they can be drawn in any order. Motion comes from two
 * helpers, wave for what swings and progress for what grows.
 */
import { robot } from './figures/creatures';
import { glow, HEIGHT, rain } from './places/scenery';
import type { SceneName } from './places/scenes';
import type { Frame } from './rasterise';
import { circle, ellipse, line, linear, moved, rect, seeded, shape, times } from './svg';

export interface Film {
  file: string;
  scene: SceneName;
  frame: Frame;
  seconds: number;
  /** The second that its thumbnail shows, if it has one. */
  thumbnailAt?: number;
  /** What moves in front of the scenery, at that second. */
  draw(time: number): string;
}

export const FILMS: readonly Film[] = [
  {
    file: 'pip-dances.gif',
    scene: 'greenhouse',
    frame: { width: 240, height: 240, view: '0 200 800 800' },
    seconds: 1,
    // It bounces twice and rocks once in its single second, both whole turns, so the end meets the
    // beginning when the GIF loops.
    draw: (time) => moved(robot(), 400, 640 + 14 * wave(2 * time), 1.2, 9 * wave(time)),
  },
  {
    file: 'seedling.mp4',
    scene: 'greenhouse',
    frame: { width: 480, height: 720, view: '0 0 800 1200' },
    seconds: 24,
    thumbnailAt: 22,
    draw: seedling,
  },
  {
    file: 'fireflies.mp4',
    scene: 'forest',
    frame: { width: 640, height: 400, view: '0 440 800 500' },
    seconds: 6,
    draw: fireflies,
  },
  {
    file: 'signal.mp4',
    scene: 'lighthouse',
    frame: { width: 560, height: 560, view: '0 130 800 800' },
    seconds: 8,
    thumbnailAt: 3,
    draw: signal,
  },
];

/**
 * Takes whole turns, not radians: wave(0.25) is 1 and wave(1) is back at 0.
 */
const wave = (turns: number) => Math.sin(2 * Math.PI * turns);
/**
 * Held between 0 and 1 outside the span; progress(9.5, 1, 18) is 0.5. The two ends must differ, or
 * it divides by zero.
 */
const progress = (time: number, from: number, to: number) =>
  Math.min(1, Math.max(0, (time - from) / (to - from)));

/** A day passes each second, and a label counts them: seeking can be seen to work. */
function seedling(time: number): string {
  const height = 560 * progress(time, 1, 18);
  // Grows with the plant, so a sprout hardly moves; at the full 560 it reaches 14, which the
  // division by 5 below turns into 2.8 degrees.
  const sway = (wave(time / 4) * height) / 40;
  const leaf = shape(
    'M0,0 C30,-70 110,-70 150,-40 C120,20 50,30 0,0 Z',
    linear(['#8FDC5A', '#3C9A3C']),
  );
  // A leaf opens once the stem has reached its place and is full 130 later. The top one, at 375,
  // is done at 505, before the stem stops at 560.
  const leaves = times(4, (index) => {
    const at = 90 + index * 95;
    return moved(leaf, 0, -at, progress(height, at, at + 130), index % 2 ? 215 : 0);
  });
  const petals = times(16, (index) =>
    moved(ellipse(0, -92, 24, 56, '#FFC933'), 0, 0, 1, index * 22.5),
  );
  const flower = petals + circle(0, 0, 62, '#6B3A1E') + circle(0, 0, 40, '#8A5228');
  const plant =
    line(`M0,0 V${-height}`, '#5DB847', 16) +
    leaves +
    moved(flower, 0, -height, progress(time, 15, 21));
  const pot =
    shape('M-120,0 H120 L92,190 H-92 Z', linear(['#D9763F', '#9C4526'])) +
    rect(-138, -14, 276, 54, '#E88A50', 'rx="14"');
  // The pot follows the plant, so that it hides the foot of the stem.
  return (
    moved(plant, 400, 900, 1, sway / 5) +
    moved(pot, 400, 900) +
    `<text x="400" y="1010" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="46" fill="#FFF3D6">Day ${Math.floor(time) + 1}</text>`
  );
}

function fireflies(time: number): string {
  // Seeded anew for every frame, so each firefly keeps its phase and its home.
  const random = seeded(5);
  return times(26, () => {
    const phase = random();
    // Over the film's six seconds, time / 6, time / 3 and time / 2 make one, two and three whole
    // turns, so it loops without a jump.
    const x = 800 * random() + 60 * wave(time / 6 + phase);
    const y = 470 + 430 * random() + 30 * wave(time / 3 + phase);
    const light = 0.55 + 0.45 * wave(time / 2 + phase);
    return glow(x, y, 34, '#F4FF8A', light) + circle(x, y, 4, '#FFFFE0', `opacity="${light}"`);
  });
}

/** Three short and one long, from far out at sea. */
function signal(time: number): string {
  const flashes = [
    [0.5, 0.85],
    [1.2, 1.55],
    [1.9, 2.25],
    [2.6, 3.7],
  ] as const;
  // The pattern repeats every four seconds. Second 3, the thumbnail, falls within the long flash.
  const isLit = flashes.some(([from, to]) => time % 4 >= from && time % 4 < to);
  // Two copies of the shower, one HEIGHT apart, fall together, so the upper one fills the gap that
  // the lower one leaves.
  const fallen = (time * 900) % HEIGHT;
  const shower = rain(40, 3, '#CFE8F0');
  return (
    (isLit ? glow(150, 762, 110, '#FFE9A8') + circle(150, 762, 9, '#FFFDF0') : '') +
    moved(shower, 0, fallen) +
    moved(shower, 0, fallen - HEIGHT)
  );
}
