/*
 * Builds a drawing of 96 frames, 1.6 seconds at 60 frames a second. The hand and its touch spot
 * share a group that moves, turns and fades as one, while the arrow beside them stands still. All
 * key frames use the same easing and named frames, so that the parts keep step.
 */
import {
  ellipse,
  fill,
  group,
  lottieDrawing,
  movement,
  path,
  stroke,
} from '@/components/lottie/lottieDrawing';

const WHITE = [1, 1, 1, 1] as const;
const LAST_FRAME = 96;
/**
 * The hand is fully visible at frame 14, moves from 22 to 62 and is gone at 80. The last 16 frames
 * show the arrow alone, a pause before a repeat.
 */
const [DOWN, MOVING, ARRIVED, LIFTED] = [14, 22, 62, 80];

const eased = movement([0.4, 0], [0.2, 1]);

/** Points upwards, with the tip of its finger at the origin. */
const hand = path({
  corners: [
    [-5, 2],
    [5, 2],
    [5, 19],
    [27, 23],
    [32, 30],
    [29, 46],
    [21, 53],
    [6, 53],
    [-2, 49],
    [-17, 32],
    [-11, 26],
    [-5, 31],
  ],
  leaving: [
    [0, -7],
    [0, 0],
    [0, 0],
    [4, 1],
    [0, 0],
    [-1, 5],
    [0, 0],
    [-4, 0],
    [0, 0],
    [-3, -4],
    [0, 0],
    [0, 0],
  ],
  arriving: [
    [0, 0],
    [0, -7],
    [0, 0],
    [0, 0],
    [1, -4],
    [0, 0],
    [5, 0],
    [0, 0],
    [2, 2],
    [0, 0],
    [-4, -3],
    [0, 0],
  ],
  isClosed: true,
});

/**
 * The spot grows while the hand appears, keeps its size during the move, and widens as the group
 * fades out.
 */
const touch = ellipse(
  eased([
    [DOWN / 2, [0, 0]],
    [MOVING, [26, 26]],
    [ARRIVED, [26, 26]],
    [LIFTED, [36, 36]],
  ]),
  [0, 2],
);

const arrow = [
  path({
    corners: [
      [28, 92],
      [28, 28],
    ],
  }),
  path({
    corners: [
      [20, 36],
      [28, 28],
      [36, 36],
    ],
  }),
];

/** A hand that touches down, moves up beside an arrow and lifts off. */
export const swipeUpAnimation = lottieDrawing({
  name: 'swipe up',
  size: 120,
  frameRate: 60,
  lastFrame: LAST_FRAME,
  shapes: [
    group([group([hand, fill(WHITE)]), group([touch, fill(WHITE, 30)])], {
      place: eased([
        [MOVING, [62, 64]],
        [ARRIVED, [62, 18]],
      ]),
      turn: eased([
        [MOVING, [-20]],
        [ARRIVED, [-4]],
      ]),
      opacity: eased([
        [0, [0]],
        [DOWN, [100]],
        [ARRIVED, [100]],
        [LIFTED, [0]],
      ]),
    }),
    group([...arrow, stroke(WHITE, 3)], { opacity: 60 }),
  ],
});
