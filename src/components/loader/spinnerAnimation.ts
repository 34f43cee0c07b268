/*
 * Builds the document from the shared ring of dots, with radii doubled into diameters and
 * opacities turned into percent: 0.15 becomes 15.
 */
import { ellipse, fill, group, lottieDrawing, movement } from '../lottie/lottieDrawing';
import { SPINNER_BOX, SPINNER_DOTS, SPINNER_TURN_MS } from './spinnerDots';

const FRAME_RATE = 60;
/**
 * 1000 ms at 60 frames a second give 60. The turn ends there at 360 degrees, which looks like 0,
 * so the loop shows no jump.
 */
const LAST_FRAME = (SPINNER_TURN_MS / 1000) * FRAME_RATE;
const CENTRE = [SPINNER_BOX / 2, SPINNER_BOX / 2];

const steadily = movement([0, 0], [1, 1]);

/** The spinner as a looping Lottie document; its solid fills carry the colour. */
export const spinnerAnimation = lottieDrawing({
  name: 'spinner',
  size: SPINNER_BOX,
  frameRate: FRAME_RATE,
  lastFrame: LAST_FRAME,
  transform: {
    anchor: CENTRE,
    place: CENTRE,
    turn: steadily([
      [0, [0]],
      [LAST_FRAME, [360]],
    ]),
  },
  shapes: SPINNER_DOTS.map(({ x, y, radius, opacity }) =>
    group([ellipse([radius * 2, radius * 2], [x, y]), fill([1, 1, 1, 1], opacity * 100)]),
  ),
});
