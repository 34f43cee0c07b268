/** The mouse must travel this far before a press becomes a drag. */
const DRAG_SLOP = 8;

/** Only movement this recent counts for the speed of a release. */
const SPEED_WINDOW_MS = 100;

interface DragListeners {
  onStart: () => void;
  /** `speed` in points per millisecond, positive when the row moved to larger offsets. */
  onEnd: (speed: number) => void;
}

/** Scrolls the row with a pressed mouse once it moves sideways; a drag does not click. */
export function followMouse(row: HTMLElement, press: PointerEvent, listeners: DragListeners) {
  const tracking = new AbortController();
  const { signal } = tracking;
  const startOffset = row.scrollLeft;
  let isDragging = false;
  let trail = [{ x: press.clientX, at: press.timeStamp }];

  const move = (event: PointerEvent) => {
    const travelled = event.clientX - press.clientX;
    if (!isDragging) {
      const rise = Math.abs(event.clientY - press.clientY);
      if (rise > DRAG_SLOP && rise > Math.abs(travelled)) tracking.abort();
      if (Math.abs(travelled) <= DRAG_SLOP || rise > Math.abs(travelled)) return;
      isDragging = true;
      getSelection()?.removeAllRanges();
      // The row then gets the click that ends the drag, and not what lies under the mouse.
      row.setPointerCapture(press.pointerId);
      listeners.onStart();
    }
    row.scrollLeft = startOffset - travelled;
    trail = [...trail, { x: event.clientX, at: event.timeStamp }].filter(
      ({ at }) => event.timeStamp - at < SPEED_WINDOW_MS,
    );
  };

  const end = (event: PointerEvent) => {
    tracking.abort();
    if (!isDragging) return;
    const [first] = trail;
    const elapsed = first ? event.timeStamp - first.at : 0;
    listeners.onEnd(first && elapsed > 0 ? (first.x - event.clientX) / elapsed : 0);
  };

  addEventListener('pointermove', move, { signal });
  addEventListener('pointerup', end, { signal });
  addEventListener('pointercancel', end, { signal });
  // Selecting text and dragging a picture would both take the mouse away.
  row.addEventListener('selectstart', preventDefault, { signal });
  row.addEventListener('dragstart', preventDefault, { signal });
}

const preventDefault = (event: Event) => event.preventDefault();
