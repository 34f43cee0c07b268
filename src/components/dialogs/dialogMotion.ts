import { Easing, type EasingFunction } from 'react-native-reanimated';

/** How a panel differs from its resting state while it is out of sight. */
export interface Pose {
  opacity?: number;
  scale?: number;
  x?: number;
  /** "height" is the panel's own. */
  y?: number | 'height';
}

export interface DialogMotion {
  openMs: number;
  /** With 0 the dialog is gone at once. */
  closeMs: number;
  openEasing?: EasingFunction;
  closeEasing?: EasingFunction;
  /** Where the panel comes from. Without it only the backdrop fades. */
  from?: Pose;
  /** Where it leaves to, if not the way it came. */
  to?: Pose;
}

export const STILL: DialogMotion = { openMs: 0, closeMs: 0 };

const motionFrom = (from: Pose, openMs: number, closeMs: number): DialogMotion => ({
  openMs,
  closeMs,
  from,
});

export const fade = (openMs = 250, closeMs = openMs) => motionFrom({ opacity: 0 }, openMs, closeMs);

/** From below the screen's edge. */
export const slideUp = (openMs = 250, closeMs = openMs) =>
  motionFrom({ y: 'height' }, openMs, closeMs);

/** Fades in while it rises by the distance. */
export const rise = (distance: number, openMs = 200, closeMs = openMs) =>
  motionFrom({ opacity: 0, y: distance }, openMs, closeMs);

/** Fades in while it grows from the scale. */
export const grow = (scale: number, openMs = 200, closeMs = openMs) =>
  motionFrom({ opacity: 0, scale }, openMs, closeMs);

/** The curve of a motion that names none. */
export const SOFT = Easing.inOut(Easing.quad);

/** Where the panel comes from, or leaves to. */
export const poseOf = ({ from = {}, to = from }: DialogMotion, isOpen: boolean): Pose =>
  isOpen ? from : to;

/** The panel's style between the pose (0) and its resting state (1). */
export function styleAt({ opacity = 1, scale = 1, x = 0, y = 0 }: Pose, progress: number) {
  'worklet';
  const away = 1 - progress;
  return {
    opacity: 1 + (opacity - 1) * away,
    transform: [
      { translateX: x * away },
      { translateY: y === 'height' ? (`${100 * away}%` as const) : y * away },
      { scale: 1 + (scale - 1) * away },
    ],
  };
}
