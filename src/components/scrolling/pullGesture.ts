import { followMouse, takePress } from './mouseDrag';
import { followFinger } from './touchDrag';

/** A pull of this length refreshes when it is let go. */
const FULL_PULL = 120;

interface PullListeners {
  /** 1 is far enough; further on the pull grows ever more slowly, and never reaches 1.5. */
  onPull: (progress: number) => void;
  onRelease: (isFarEnough: boolean) => void;
}

/** Watches for a finger or mouse that pulls a list down from its top. Returns the way to stop. */
export function watchPull(list: HTMLElement, { onPull, onRelease }: PullListeners): () => void {
  const listening = new AbortController();
  const options = { passive: true, signal: listening.signal };
  let progress = 0;

  const onMove = (travelled: number) => {
    // A finger that turns back scrolls the list, which calls the pull off.
    const next = list.scrollTop > 0 ? 0 : pullProgress(travelled);
    if (next === progress) return;
    progress = next;
    onPull(progress);
  };
  const release = (isCancelled: boolean) => {
    if (!listening.signal.aborted) onRelease(!isCancelled && progress >= 1);
    progress = 0;
  };

  list.addEventListener(
    'touchstart',
    (start) => {
      if (start.touches.length > 1 || !isAtTop(list, start.target)) return;
      followFinger(start, 'y', { onMove, onEnd: ({ type }) => release(type === 'touchcancel') });
    },
    options,
  );
  list.addEventListener(
    'pointerdown',
    (press) => {
      if (!isAtTop(list, press.target) || !takePress(list, press, 'y')) return;
      followMouse(list, press, 'y', { onMove, onEnd: () => release(false) });
    },
    options,
  );
  return () => listening.abort();
}

function pullProgress(travelled: number): number {
  const share = Math.max(travelled, 0) / FULL_PULL;
  return share <= 1 ? share : 1.5 - 0.5 / share;
}

/** Whether neither the list nor anything in it under the pointer could scroll up instead. */
function isAtTop(list: HTMLElement, target: EventTarget | null): boolean {
  if (!(target instanceof Element) || target.scrollTop > 0) return false;
  return target === list || isAtTop(list, target.parentElement);
}
