const FOCUSABLE = 'a[href], button, input, textarea, select, iframe, [tabindex]';

/** Where the tab key stops within a browser's element, in its order. */
export function tabStopsIn(element: Element): HTMLElement[] {
  return [...element.querySelectorAll<HTMLElement>(FOCUSABLE)].filter(
    (stop) => stop.tabIndex >= 0 && !stop.matches(':disabled') && !stop.closest('[inert]'),
  );
}
