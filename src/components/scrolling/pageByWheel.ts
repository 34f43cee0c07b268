import { glideBehavior } from './draggableRow';
import { type SnapProps, snapPoints, stepTarget } from './snapping';

/** After a pause this long, the wheel's movement is a new wish. */
const PAUSE_MS = 120;
/** A wheel that goes on turning asks for a page this often. */
const REPEAT_MS = 600;
/** A touchpad's momentum dies away in steps below this size. */
const NOTCH = 50;

/**
 * Turns one page of an upright pager for each movement of the wheel, until the returned function is
 * called. By itself a browser may snap back from any movement of less than half a page.
 */
export function pageByWheel(pager: HTMLElement, readSnap: () => SnapProps): () => void {
  let last = { at: -Infinity, size: 0 };
  let turnedAt = -Infinity;

  const turn = (wheel: WheelEvent) => {
    const { deltaX, deltaY, ctrlKey, timeStamp: at } = wheel;
    const size = Math.abs(deltaY);
    if (ctrlKey || size <= Math.abs(deltaX)) return;
    wheel.preventDefault();
    const goesOn = at - turnedAt > REPEAT_MS && size >= Math.max(last.size, NOTCH);
    const isWish = at - last.at > PAUSE_MS || goesOn;
    last = { at, size };
    if (!isWish) return;

    turnedAt = at;
    const end = pager.scrollHeight - pager.clientHeight;
    const way = Math.sign(deltaY);
    const top = stepTarget(pager.scrollTop + way, way, end, snapPoints(readSnap(), end));
    pager.scroll({ top, behavior: glideBehavior() });
  };

  pager.addEventListener('wheel', turn, { passive: false });
  return () => pager.removeEventListener('wheel', turn);
}
