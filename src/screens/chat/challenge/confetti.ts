/*
 * Builds the confetti animation once, when the module loads, as a drawing of 42 pieces in six
 * colours. Each piece gets its timing, target, fall and spin from its index alone, so every play
 * looks the same.
 */
import { colorToLottie } from '@/components/lottie/lottieColor';
import {
  ellipse,
  fill,
  group,
  lottieDrawing,
  movement,
  path,
  type Shape,
} from '@/components/lottie/lottieDrawing';

const SIZE = 400;
const PIECES_PER_COLOR = 7;
/**
 * At 30 frames a second this lasts about 2.7 seconds.
 */
const LAST_FRAME = 80;
const PEAK_FRAME = 14;
/** Where the cup's mouth lies under the drawing. */
const SOURCE = [200, 215] as const;
const COLORS = ['#FFD500', '#34E89F', '#F85A5F', '#4F95F5', '#FF4ABF', '#FFFFFF'].map(
  colorToLottie,
);

const steady = movement([0.3, 0.3], [0.7, 0.7]);
const sinking = movement([0.4, 0], [0.8, 0.7]);
const braked = movement([0.2, 0.5], [0.5, 1]);

/** Bursts out of the cup, flutters down and is gone. */
export const confetti = lottieDrawing({
  name: 'confetti',
  size: SIZE,
  frameRate: 30,
  lastFrame: LAST_FRAME,
  shapes: COLORS.flatMap((color, row) =>
    Array.from({ length: PIECES_PER_COLOR }, (_, column) =>
      piece(column * COLORS.length + row, fill(color)),
    ),
  ),
});

function piece(index: number, paint: Shape): Shape {
  // Steps of irrational length spread evenly without a pattern, and always alike.
  const spread = (step: number) => (index * step) % 1;
  // Index 1 starts at frame 3 and ends at frame 66. Starts lie in 0 to 7 and ends in 61 to 80,
  // which keeps the keyframes below in rising order.
  const start = Math.floor(spread(0.414) * 8);
  const end = LAST_FRAME - Math.floor(spread(0.732) * 20);
  const x = 15 + spread(0.618) * (SIZE - 30);
  const y = 125 + spread(0.755) * 110;
  const fall = [(spread(0.57) - 0.5) * 40, 110 + spread(0.236) * 50];
  // Nine keyframes make eight equal spans. The height alternates between 100 and 25 percent, and
  // the piece ends unsquashed.
  const flips = Array.from({ length: 9 }, (_, flip) => flip);

  const fluttering = group([index % 4 === 0 ? ellipse([8, 8]) : strip(), paint], {
    turn: steady([
      [0, [index * 47]],
      [end, [index * 47 + (index % 2 ? 420 : -420)]],
    ]),
    scale: steady(flips.map((flip) => [(flip * end) / 8, [100, flip % 2 ? 25 : 100]])),
  });
  // Throw and fall sit on separate nested groups so that their offsets add up: the fall begins 7
  // frames into the 14-frame throw.
  const thrown = group([fluttering], {
    place: braked([
      [start, SOURCE],
      [start + PEAK_FRAME, [x, y]],
    ]),
  });
  return group([thrown], {
    place: sinking([
      [start + PEAK_FRAME / 2, [0, 0]],
      [end, fall],
    ]),
    opacity: steady([
      [start, [0]],
      [start + 2, [100]],
      [end - 14, [100]],
      [end, [0]],
    ]),
  });
}

function strip(): Shape {
  return path({
    isClosed: true,
    corners: [
      [-6, -3],
      [6, -3],
      [6, 3],
      [-6, 3],
    ],
  });
}
