// In browsers the plain views do, and the code of gestures is loaded with the first view that has one.
export { TextInput, View as GestureRoot } from 'react-native';

/** A mouse that moves further than this drags. */
const PRESS_SLOP = 10;

let pressedAt: { x: number; y: number } | null = null;

globalThis.addEventListener?.(
  'pointerdown',
  ({ clientX, clientY }) => {
    pressedAt = { x: clientX, y: clientY };
  },
  true,
);

// What is dragged stays under the mouse, so browsers report a click on it at the end. A finger that
// has dragged presses nothing.
globalThis.addEventListener?.(
  'click',
  (event) => {
    const start = pressedAt;
    pressedAt = null;
    if (!start || event.detail === 0) return;
    if (Math.hypot(event.clientX - start.x, event.clientY - start.y) > PRESS_SLOP) {
      event.preventDefault();
      event.stopPropagation();
    }
  },
  true,
);

/** What each finger has been put on, from the innermost view out. */
const viewsUnder = new Map<number, EventTarget[]>();

globalThis.addEventListener?.(
  'pointerdown',
  (press) => void viewsUnder.set(press.pointerId, press.composedPath()),
  true,
);

// Where a view goes away under a finger, the gestures around it hear no end, and would go on counting
// that finger: the next one could drag a sheet, but not let go of it.
for (const name of ['pointerup', 'pointercancel'] as const) {
  globalThis.addEventListener?.(
    name,
    (end) => {
      const views = viewsUnder.get(end.pointerId) ?? [];
      viewsUnder.delete(end.pointerId);
      const left = views.findIndex((view) => view instanceof Node && view.isConnected);
      if (left > 0) views[left]?.dispatchEvent(new PointerEvent('pointercancel', end));
    },
    true,
  );
}
