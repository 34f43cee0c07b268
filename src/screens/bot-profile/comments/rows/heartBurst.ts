import type { LottieDocument } from '@/components/lottie/Animation';
import { colorToLottie } from '@/components/lottie/lottieColor';
import {
  ellipse,
  fill,
  group,
  type Keyframe,
  lottieDrawing,
  movement,
  path,
  type Shape,
} from '@/components/lottie/lottieDrawing';
import { palette } from '@/theme/palette';

// Two hearts swell and fade, the red one springs in behind them, and three pairs of dots fly off.

const SIZE = 100;
const CENTRE = [SIZE / 2, SIZE / 2];
const DOT_REACH = 42;
const DOTS_GONE = 32;

const PINK = colorToLottie('#FF7EB3');
const YELLOW = colorToLottie('#FFD54A');
const RED = colorToLottie(palette.heartLike);

const moving = movement([0.33, 0], [0.4, 1]);

/** A value by frame; a scale takes it for both axes. */
const timeline = (values: Record<number, number>, axes = 1) =>
  moving(Object.entries(values).map(([at, value]): Keyframe => [+at, Array(axes).fill(value)]));

/** At 200 % it covers the row's own heart. The player works in an outline, so none is shared. */
const heart = () =>
  path({
    corners: [
      [0, 9.7],
      [-10.4, -3.6],
      [-4.7, -9.4],
      [0, -7.2],
      [4.7, -9.4],
      [10.4, -3.6],
    ],
    leaving: [
      [-6.2, -5.6],
      [0, -3.2],
      [1.8, 0],
      [1.1, -1.3],
      [3.2, 0],
      [0, 4.4],
    ],
    arriving: [
      [6.2, -5.6],
      [0, 4.4],
      [-3.2, 0],
      [-1.1, -1.3],
      [-1.8, 0],
      [0, -3.2],
    ],
    isClosed: true,
  });

const firstHeart = group(
  [
    heart(),
    fill(
      moving([
        [0, PINK],
        [13, YELLOW],
      ]),
    ),
  ],
  { scale: timeline({ 0: 0, 13: 300 }, 2), opacity: timeline({ 10: 100, 17: 0 }) },
);

const whiteHeart = group([heart(), fill(colorToLottie(palette.white))], {
  scale: timeline({ 4: 0, 15: 300 }, 2),
  opacity: timeline({ 4: 100, 10: 70, 15: 0 }),
});

const redHeart = group([heart(), fill(RED)], {
  scale: timeline({ 11: 0, 16: 300, 21: 200, 25: 240, 29: 200, 32: 215, 35: 200 }, 2),
});

/** Two dots that leave in opposite directions, the first by so many degrees right of straight up. */
function dotPair(degrees: number, start: number, scale: number, color: typeof RED): Shape[] {
  const out = start + 4;
  return [degrees, degrees + 180].map((direction) => {
    const angle = (direction * Math.PI) / 180;
    const at = (reach: number) => [reach * Math.sin(angle), -reach * Math.cos(angle)];
    return group([ellipse([3, 3]), fill(color)], {
      place: moving([
        [start, at(0)],
        [out, at(DOT_REACH)],
        [DOTS_GONE, at(DOT_REACH * 0.9)],
      ]),
      scale: timeline({ [start]: 100, [out]: scale, [DOTS_GONE]: 50 }, 2),
      opacity: timeline({ [start]: 0, [out]: 100, [DOTS_GONE]: 0 }),
    });
  });
}

const drawingOf = (shapes: Shape[]) =>
  lottieDrawing({
    name: 'heart',
    size: SIZE,
    frameRate: 30,
    lastFrame: 38,
    transform: { place: CENTRE },
    shapes,
  });

/** From the top. */
const LAYERS = [
  ...dotPair(0, 10, 180, YELLOW),
  ...dotPair(60, 14, 250, PINK),
  ...dotPair(-60, 18, 250, RED),
  redHeart,
  whiteHeart,
  firstHeart,
];

export const HEART_BURST: LottieDocument = {
  ...drawingOf([]),
  v: '4.6.9',
  layers: LAYERS.map((shape, index) => ({ ...drawingOf([shape]).layers[0], ind: index + 1 })),
};
