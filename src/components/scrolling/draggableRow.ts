import { SCROLL_OFFSET, scrollWithMouse, takePress } from './mouseDrag';
import { glideTarget, type SnapProps, snapPoints, stepTarget } from './snapping';
import type { Axis } from './travel';

/** Lets the mouse drag and fling a row or an upright pager, until the returned function is called. */
export function makeRowDraggable(
  row: HTMLElement,
  readSnap: () => SnapProps,
  axis: Axis,
): () => void {
  const listening = new AbortController();
  const options = { passive: true, signal: listening.signal };
  const readEnd = () =>
    axis === 'x' ? row.scrollWidth - row.clientWidth : row.scrollHeight - row.clientHeight;
  const readOffset = () => row[SCROLL_OFFSET[axis]];
  let target: number | null = null;

  // Snapping is off from the start of a drag to the end of its glide: it would undo every step.
  const snapAgain = () => {
    target = null;
    row.style.scrollSnapType = '';
  };
  const snapIfArrived = () => {
    if (target !== null && Math.abs(readOffset() - target) < 1) snapAgain();
  };

  const drag = (press: PointerEvent) => {
    if (readEnd() <= 0 || !takePress(row, press, axis)) return;
    scrollWithMouse(
      row,
      press,
      {
        onStart: () => {
          target = null;
          row.style.scrollSnapType = 'none';
        },
        onEnd: (speed) => {
          const end = readEnd();
          const snap = readSnap();
          const findTarget = snap.disableIntervalMomentum ? stepTarget : glideTarget;
          target = findTarget(readOffset(), speed, end, snapPoints(snap, end));
          // A scroll view's element has a `scrollTo` of its own, with other parameters.
          row.scroll({ [axis === 'x' ? 'left' : 'top']: target, behavior: glideBehavior() });
          snapIfArrived();
        },
      },
      axis,
    );
  };

  row.addEventListener('pointerdown', drag, options);
  row.addEventListener('scroll', snapIfArrived, options);
  row.addEventListener('wheel', snapAgain, options);
  row.addEventListener('touchstart', snapAgain, options);
  return () => listening.abort();
}

export function glideBehavior(): ScrollBehavior {
  return matchMedia('(prefers-reduced-motion: reduce)').matches ? 'instant' : 'smooth';
}
