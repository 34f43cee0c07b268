/*
 * Builds the tick's Lottie animation in code, once, when the module loads. The tick draws itself
 * first, then a ring and ten sparks leave the disc's edge. The helpers return shapes whose
 * keyframes are pairs of frame and value, all eased by the same curve and done before the last
 * frame. The disc itself is not drawn here.
 */
import { colorToLottie } from '@/components/lottie/lottieColor';
import {
  ellipse,
  fill,
  group,
  lottieDrawing,
  movement,
  path,
  property,
  type Shape,
  stroke,
} from '@/components/lottie/lottieDrawing';
import { palette } from '@/theme/palette';

// A tick for a disc half as wide as the picture, and the cheer around that disc. Positions are
// measured from the middle.

const SIZE = 100;
const DISC_RADIUS = 25;
const FRAME_RATE = 30;
const LAST_FRAME = 49;
const SPARKS = 10;

const WHITE = colorToLottie(palette.white);
const GREEN = colorToLottie(palette.success[500]);
const PALE_GREEN = colorToLottie(palette.success[300]);

export const TICK_SPEED = 1.35;
/**
 * 49 frames at 30 a second take about 1633 ms; at 1.35 times the speed, about 1210 ms.
 */
export const TICK_DURATION_MS = (1000 * LAST_FRAME) / FRAME_RATE / TICK_SPEED;

const moving = movement([0.3, 0.2], [0.3, 1]);

/** Empty in its first frame; the tick stays when it ends. */
export const tickAnimation = lottieDrawing({
  name: 'tick',
  size: SIZE,
  frameRate: FRAME_RATE,
  lastFrame: LAST_FRAME,
  transform: { place: [SIZE / 2, SIZE / 2] },
  shapes: [tick(), ring(), ...Array.from({ length: SPARKS }, (_, index) => spark(index))],
});

function tick(): Shape {
  const corners = path({
    corners: [
      [-10, 0.5],
      [-3, 7.5],
      [10.5, -7],
    ],
  });
  const drawn = moving([
    [1, [0]],
    [14, [100]],
  ]);
  const pop = moving([
    [8, [100, 100]],
    [15, [118, 118]],
    [24, [100, 100]],
  ]);
  // The trim shows the path from 0 up to the animated percentage, which makes the line seem to be
  // written.
  const trim = { ty: 'tm', s: property(0), e: property(drawn), o: property(0), m: 1 };
  return group([corners, trim, stroke(WHITE, 4.6)], { scale: pop, opacity: appearing(1) });
}

/** Leaves the disc and thins out. */
function ring(): Shape {
  const width = DISC_RADIUS * 2;
  // The ring grows from 50, the disc's width, to 92 while its line thins from 6 to 0.
  const size = moving([
    [9, [width, width]],
    [32, [SIZE - 8, SIZE - 8]],
  ]);
  const thickness = moving([
    [9, [6]],
    [32, [0]],
  ]);
  return group([ellipse(size), stroke(GREEN, thickness)], { opacity: appearing(9) });
}

function spark(index: number): Shape {
  // The half step puts the first spark at 18 degrees, with 36 between neighbours.
  const angle = (2 * Math.PI * (index + 0.5)) / SPARKS;
  const at = (distance: number) => [Math.cos(angle) * distance, Math.sin(angle) * distance];
  // Every second one is smaller and slower.
  const [size, start] = index % 2 ? [3.4, 14] : [5, 11];
  // Each flight lasts 26 frames, so the later sparks end at frame 40, well before 49.
  const place = moving([
    [start, at(DISC_RADIUS)],
    [start + 26, at(SIZE / 2 - 4)],
  ]);
  const scale = moving([
    [start, [100, 100]],
    [start + 12, [100, 100]],
    [start + 26, [0, 0]],
  ]);
  const color = index % 2 ? PALE_GREEN : GREEN;
  return group([ellipse([size, size]), fill(color)], { place, scale, opacity: appearing(start) });
}

/**
 * Jumps from hidden to full within one frame. appearing(1) is 0 at frame 0, which keeps the first
 * frame empty.
 */
function appearing(frame: number) {
  return moving([
    [frame - 1, [0]],
    [frame, [100]],
  ]);
}
