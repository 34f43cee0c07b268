import { clamp } from '@/values/clamp';

const FOCUSABLE = 'a[href], button, input, textarea, select, iframe, [tabindex]';

/** Where the tab key stops within a browser's element, in its order. */
export function tabStopsIn(element: Element): HTMLElement[] {
  return [...element.querySelectorAll<HTMLElement>(FOCUSABLE)].filter(
    (stop) => stop.tabIndex >= 0 && !stop.matches(':disabled') && !stop.closest('[inert]'),
  );
}

/** Gives the focus to the stop that is nearest to the place, of those that take it. */
export function focusNearest(place: DOMRect, stops: HTMLElement[]): void {
  const x = place.x + place.width / 2;
  const y = place.y + place.height / 2;
  // A wide row is near at its ends, too, but what fills the page is not near to everything.
  const distanceTo = (stop: Element) => {
    const { left, right, top, bottom } = stop.getBoundingClientRect();
    const toEdge = Math.hypot(x - clamp(x, left, right), y - clamp(y, top, bottom));
    return toEdge + Math.hypot(x - (left + right) / 2, y - (top + bottom) / 2);
  };
  stops
    .map((stop) => ({ stop, distance: distanceTo(stop) }))
    .sort((one, other) => one.distance - other.distance)
    .some(({ stop }) => tryFocus(stop));
}

/** Whether the element has taken the focus. */
export function tryFocus(target: Element | null): boolean {
  if (target instanceof HTMLElement) target.focus({ preventScroll: true });
  return document.activeElement === target;
}
