import { type Axis, extendTrail, speedAt, type Trail, travelBetween } from './travel';

const takenPresses = { x: new WeakSet<PointerEvent>(), y: new WeakSet<PointerEvent>() };

/** Whether `element` may follow this press: of those inside each other, the innermost does. */
export function takePress(element: HTMLElement, press: PointerEvent, axis: Axis): boolean {
  if (press.pointerType !== 'mouse' || press.button !== 0) return false;
  if (takenPresses[axis].has(press)) return false;
  takenPresses[axis].add(press);
  const owner =
    press.target instanceof Element &&
    press.target.closest(`input, textarea, select, [data-owns-drag="${axis}"]`);
  return !owner || !element.contains(owner);
}

interface DragListeners {
  onStart?: () => void;
  /** How far the mouse is from the press; positive to the right and downwards. */
  onMove: (travelled: number) => void;
  /** `speed` in points per millisecond, signed like the travel. */
  onEnd: (speed: number) => void;
}

/** Follows a pressed mouse once it moves along `axis`; a drag does not click. */
export function followMouse(
  element: HTMLElement,
  press: PointerEvent,
  axis: Axis,
  { onStart, onMove, onEnd }: DragListeners,
) {
  const tracking = new AbortController();
  const { signal } = tracking;
  let isDragging = false;
  let trail: Trail = [{ place: 0, at: press.timeStamp }];

  const move = (event: PointerEvent) => {
    const { along, heading } = travelBetween(press, event, axis);
    if (!isDragging) {
      if (!heading) return;
      if (heading !== axis || !element.isConnected) return tracking.abort();
      isDragging = true;
      getSelection()?.removeAllRanges();
      // The element then gets the click that ends the drag, and not what lies under the mouse.
      element.setPointerCapture(press.pointerId);
      onStart?.();
    }
    trail = extendTrail(trail, along, event.timeStamp);
    onMove(along);
  };

  const end = (event: PointerEvent) => {
    tracking.abort();
    if (isDragging) onEnd(speedAt(trail, event.timeStamp));
  };

  addEventListener('pointermove', move, { signal });
  addEventListener('pointerup', end, { signal });
  addEventListener('pointercancel', end, { signal });
  // Selecting text and dragging a picture would both take the mouse away.
  element.addEventListener('selectstart', preventDefault, { signal });
  element.addEventListener('dragstart', preventDefault, { signal });
}

export const SCROLL_OFFSET = { x: 'scrollLeft', y: 'scrollTop' } as const;

/** Scrolls the row with a pressed mouse. The speed is positive towards larger offsets. */
export function scrollWithMouse(
  row: HTMLElement,
  press: PointerEvent,
  { onStart, onEnd }: Omit<DragListeners, 'onMove'>,
  axis: Axis = 'x',
) {
  const offset = SCROLL_OFFSET[axis];
  let startOffset = 0;
  followMouse(row, press, axis, {
    onStart: () => {
      startOffset = row[offset];
      onStart?.();
    },
    onMove: (travelled) => {
      row[offset] = startOffset - travelled;
    },
    onEnd: (speed) => onEnd(-speed),
  });
}

const preventDefault = (event: Event) => event.preventDefault();
