import { scrollWithMouse, takePress } from './mouseDrag';
import { glideTarget, type SnapProps, snapPoints } from './snapping';

/** Lets the mouse drag and fling a sideways row, until the returned function is called. */
export function makeRowDraggable(row: HTMLElement, readSnap: () => SnapProps): () => void {
  const listening = new AbortController();
  const options = { passive: true, signal: listening.signal };
  const readEnd = () => row.scrollWidth - row.clientWidth;
  let target: number | null = null;

  // Snapping is off from the start of a drag to the end of its glide: it would undo every step.
  const snapAgain = () => {
    target = null;
    row.style.scrollSnapType = '';
  };
  const snapIfArrived = () => {
    if (target !== null && Math.abs(row.scrollLeft - target) < 1) snapAgain();
  };

  const drag = (press: PointerEvent) => {
    if (readEnd() <= 0 || !takePress(row, press, 'x')) return;
    scrollWithMouse(row, press, {
      onStart: () => {
        target = null;
        row.style.scrollSnapType = 'none';
      },
      onEnd: (speed) => {
        const end = readEnd();
        target = glideTarget(row.scrollLeft, speed, end, snapPoints(readSnap(), end));
        // A scroll view's element has a `scrollTo` of its own, with other parameters.
        row.scroll({ left: target, behavior: glideBehavior() });
        snapIfArrived();
      },
    });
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
