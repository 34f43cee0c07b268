import { type Axis, travelBetween } from './travel';

interface TouchListeners {
  /** How far the finger is from where it came down; positive to the right and downwards. */
  onMove: (travelled: number) => void;
  onEnd: (end: TouchEvent) => void;
}

/** Follows a finger that sets out along `axis`, without holding up the browser's own scrolling. */
export function followFinger(start: TouchEvent, axis: Axis, { onMove, onEnd }: TouchListeners) {
  const origin = start.changedTouches[0];
  // A touch stays with its first element, and no longer bubbles once a list has dropped that.
  const { target } = start;
  if (!origin || !(target instanceof Element)) return;
  const tracking = new AbortController();
  let isDragging = false;

  const on = (name: string, listener: (touch: Touch, event: TouchEvent) => void) =>
    target.addEventListener(
      name,
      (event) => {
        const { changedTouches } = event as TouchEvent;
        const touch = Array.from(changedTouches).find((t) => t.identifier === origin.identifier);
        if (touch) listener(touch, event as TouchEvent);
      },
      { passive: true, signal: tracking.signal },
    );

  on('touchmove', (touch) => {
    const { along, heading } = travelBetween(origin, touch, axis);
    if (!isDragging) {
      if (!heading) return;
      if (heading !== axis) return tracking.abort();
      isDragging = true;
    }
    onMove(along);
  });
  for (const name of ['touchend', 'touchcancel']) {
    on(name, (_, event) => {
      tracking.abort();
      if (isDragging) onEnd(event);
    });
  }
}
