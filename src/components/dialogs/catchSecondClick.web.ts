import { DOUBLE_TAP_MS } from './useBackdropPress';

/** How far the second tap of a finger may stray. */
const REACH = 24;

let lastClick: { x: number; y: number; at: number } | undefined;

globalThis.addEventListener?.(
  'click',
  ({ detail, clientX, clientY }) => {
    const isByPointer = detail > 0;
    lastClick = isByPointer ? { x: clientX, y: clientY, at: performance.now() } : undefined;
  },
  true,
);

/**
 * For a layer that closes: if a click has done that, its place stays covered for as long as a second
 * one may follow, however soon the layer is gone. Presses anywhere else count at once.
 */
export function catchSecondClick(): void {
  if (!lastClick) return;
  const { x, y, at } = lastClick;
  const timeLeft = at + DOUBLE_TAP_MS - performance.now();
  lastClick = undefined;
  if (timeLeft <= 0) return;

  const patch = document.createElement('div');
  patch.style.cssText = `position: fixed; z-index: 1; left: ${x - REACH}px; top: ${y - REACH}px; padding: ${REACH}px`;
  let removal = setTimeout(() => patch.remove(), timeLeft);
  // A finger clicks whatever lies under it when it is lifted.
  patch.onpointerdown = () => {
    clearTimeout(removal);
    removal = setTimeout(() => patch.remove(), DOUBLE_TAP_MS);
  };
  // The focus stays where the layer has handed it back.
  patch.onmousedown = (press) => press.preventDefault();
  // Beside the body, in which "fixed" counts from the app's column.
  document.documentElement.append(patch);
}
