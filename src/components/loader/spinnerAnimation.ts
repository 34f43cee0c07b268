import type { LottieDocument } from '../Animation';
import { SPINNER_BOX, SPINNER_DOTS, SPINNER_TURN_MS } from './spinnerDots';

const FRAME_RATE = 60;
const LAST_FRAME = (SPINNER_TURN_MS / 1000) * FRAME_RATE;
const CENTRE = [SPINNER_BOX / 2, SPINNER_BOX / 2, 0];

/** The spinner as a looping Lottie document; its solid fills carry the colour. */
export const spinnerAnimation: LottieDocument = {
  v: '5.7.0',
  nm: 'spinner',
  fr: FRAME_RATE,
  ip: 0,
  op: LAST_FRAME,
  w: SPINNER_BOX,
  h: SPINNER_BOX,
  assets: [],
  layers: [
    {
      ty: 4,
      ind: 1,
      nm: 'dots',
      sr: 1,
      st: 0,
      ip: 0,
      op: LAST_FRAME,
      bm: 0,
      ks: {
        a: still(CENTRE),
        p: still(CENTRE),
        s: still([100, 100, 100]),
        o: still(100),
        r: {
          a: 1,
          k: [
            { t: 0, s: [0], i: { x: [1], y: [1] }, o: { x: [0], y: [0] } },
            { t: LAST_FRAME, s: [360] },
          ],
        },
      },
      shapes: SPINNER_DOTS.map(({ x, y, radius, opacity }) => ({
        ty: 'gr',
        it: [
          { ty: 'el', d: 1, p: still([x, y]), s: still([radius * 2, radius * 2]) },
          { ty: 'fl', c: still([1, 1, 1, 1]), o: still(opacity * 100), r: 1 },
          {
            ty: 'tr',
            p: still([0, 0]),
            a: still([0, 0]),
            s: still([100, 100]),
            r: still(0),
            o: still(100),
          },
        ],
      })),
    },
  ],
};

function still(value: number | number[]) {
  return { a: 0, k: value };
}
