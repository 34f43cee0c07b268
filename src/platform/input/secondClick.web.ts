import { DOUBLE_TAP_MS, DOUBLE_TAP_REACH } from './doubleTap';

/** Marks what covers a place where a second click may follow. */
const PATCH = 'data-second-click';

let lastClick: { x: number; y: number; at: number } | undefined;

globalThis.addEventListener?.(
  'click',
  ({ detail, clientX, clientY, target }) => {
    const isSecond = target instanceof Element && target.hasAttribute(PATCH);
    // Who has clicked elsewhere since means the next click, wherever it falls.
    if (!isSecond) for (const patch of document.querySelectorAll(`[${PATCH}]`)) patch.remove();
    const isByPointer = detail > 0;
    lastClick = isByPointer ? { x: clientX, y: clientY, at: performance.now() } : undefined;
  },
  true,
);

let pressed: EventTarget | null = null;

// A double click marks the text under it, but not in a screen that its first half has opened.
globalThis.addEventListener?.(
  'mousedown',
  (press) => {
    if (press.detail > 1 && press.target !== pressed) press.preventDefault();
    pressed = press.target;
  },
  true,
);

// A key that is held down presses once, wherever that press has moved the focus.
globalThis.addEventListener?.(
  'keydown',
  (event) => {
    const { key, repeat, target } = event;
    const isWriting = target instanceof Element && target.matches('input, textarea');
    if (!repeat || key !== 'Enter' || isWriting) return;
    event.preventDefault();
    event.stopPropagation();
  },
  true,
);

/**
 * For a layer that opens or closes: if a click has done that, its place stays covered for as long as a
 * second one may follow, however soon the layer is gone. Presses anywhere else count at once.
 */
export function catchSecondClick(): void {
  if (lastClick) coverPlace(lastClick, lastClick.at + DOUBLE_TAP_MS - performance.now());
}

/**
 * For a screen that has come into view. The time counts from now: while a large screen is drawn, the
 * second click waits too.
 */
export function catchSecondClickOnScreen(): void {
  if (lastClick) coverPlace(lastClick, DOUBLE_TAP_MS);
}

function coverPlace({ x, y }: { x: number; y: number }, forMs: number): void {
  if (forMs <= 0) return;
  const patch = document.createElement('div');
  patch.setAttribute(PATCH, '');
  const [left, top] = [x - DOUBLE_TAP_REACH, y - DOUBLE_TAP_REACH];
  patch.style.cssText = `position: fixed; z-index: 1; left: ${left}px; top: ${top}px; padding: ${DOUBLE_TAP_REACH}px`;
  let removal = setTimeout(() => patch.remove(), forMs);
  // A finger clicks whatever lies under it when it is lifted.
  patch.onpointerdown = () => {
    clearTimeout(removal);
    removal = setTimeout(() => patch.remove(), DOUBLE_TAP_MS);
  };
  // The focus stays where it has been moved to.
  patch.onmousedown = (press) => press.preventDefault();
  // Beside the body, in which "fixed" counts from the app's column.
  document.documentElement.append(patch);
}
