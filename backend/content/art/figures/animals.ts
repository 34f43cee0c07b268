/*
 * Draws the heads and shoulders of animals, and a ghost, as strings of SVG. A caller picks an ear
 * from the ear functions and hands it to `animal` with colours and clothes. The pieces are joined
 * in painting order, so what comes later covers what came before. Negative y is up, and paired
 * features are drawn on the right and mirrored, except for the eyes.
 */
import { blurred, bothSides, circle, ellipse, line, linear, moved, shape } from '../svg';
import { INK } from './person';

export interface Animal {
  /**
   * The two ends of the gradient on the head; the dark one also fills the body.
   */
  fur: readonly [light: string, dark: string];
  /** The right ear; the left one mirrors it. */
  ear: string;
  muzzle: string;
  nose?: string;
  eyes?: string;
  /** Under the eyes, such as patches. */
  marks?: string;
  outfit: string;
  /**
   * Painted last on the head, so it covers the face and tilts with it.
   */
  worn?: string;
  /**
   * Turns the head alone; body and outfit stay upright.
   */
  tilt: number;
}

export const roundEar = (color: string, inner: string) =>
  circle(116, -112, 56, color) + circle(116, -112, 30, inner);

export const pointedEar = (color: string, inner: string) =>
  shape('M30,-120 L140,-230 C164,-160 160,-90 140,-30 Z', color) +
  shape('M72,-116 L130,-182 C142,-140 138,-100 130,-76 Z', inner);

/**
 * Drawn upright around x = 0, then moved to its place on the right and turned outwards.
 */
export const longEar = (color: string, inner: string) =>
  moved(ellipse(0, -110, 46, 130, color) + ellipse(0, -104, 22, 96, inner), 56, -100, 1, 10);

export const whiskers = (color: string) =>
  bothSides(line('M76,56 L186,36 M78,72 L190,78 M74,88 L176,116', color, 3.5));

/** A round-faced animal from the chest up; the middle of the face is the origin. */
export function animal({
  fur,
  ear,
  muzzle,
  nose = INK,
  eyes = '#5A3520',
  marks = '',
  outfit,
  worn = '',
  tilt,
}: Animal): string {
  // The ears come first, so that the head hides where they begin.
  const head =
    bothSides(ear) +
    shape(
      'M0,-140 C100,-140 150,-70 162,20 C172,110 90,152 0,152 C-90,152 -172,110 -162,20 C-150,-70 -100,-140 0,-140 Z',
      linear(fur, [0.2, 0, 0.8, 1]),
    ) +
    marks +
    blurred(bothSides(ellipse(108, 62, 26, 16, '#F0788A', 'opacity=".5"')), 7) +
    ellipse(0, 76, 66, 52, muzzle) +
    shape('M-24,46 Q0,34 24,46 Q16,70 0,72 Q-16,70 -24,46 Z', nose) +
    bothSides(line('M0,70 C0,102 30,104 40,86', INK, 5)) +
    eyePair(eyes) +
    worn;
  return ellipse(0, 190, 96, 90, fur[1]) + moved(outfit, 0, -50) + moved(head, 0, 0, 1, tilt);
}

export const ghost = (worn: string) =>
  shape(
    'M0,-170 C130,-170 170,-60 172,60 C176,150 250,150 250,200 C250,236 200,230 190,250 C200,330 220,400 230,460 H-230 C-220,400 -200,330 -190,250 C-200,230 -250,236 -250,200 C-250,150 -176,150 -172,60 C-170,-60 -130,-170 0,-170 Z',
    linear(['#FFFFFF', ['#DCE4FF', 0.55], ['#A8B4F0', 1, 0.4]]),
  ) +
  blurred(bothSides(ellipse(104, 50, 28, 17, '#F090B8', 'opacity=".7"')), 7) +
  eyePair('#4A4C9C') +
  shape('M-28,54 Q0,64 28,54 C24,100 -24,100 -28,54 Z', '#4A2450') +
  worn;

/**
 * Not mirrored like the other pairs, because the light falls from one side: the large glints sit
 * at -74 and 58, left of the middle in both eyes.
 */
const eyePair = (color: string) =>
  [-66, 66]
    .map(
      (x) =>
        ellipse(x, -6, 27, 30, color) +
        ellipse(x, -6, 17, 23, INK) +
        circle(x - 8, -17, 8, '#FFFFFF') +
        circle(x + 9, 6, 3.5, '#FFFFFF'),
    )
    .join('');
