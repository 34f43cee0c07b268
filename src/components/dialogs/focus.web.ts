import { focusNearest, tabStopsIn } from './tabStops';

/** Content that is laid out but hidden must not take the keyboard. */
export function setFocusable(overlay: HTMLElement | null, isFocusable: boolean): void {
  if (overlay) overlay.inert = !isFocusable;
}

/** Whether the keyboard's focus, which has a ring, is in it. */
export function hasFocusRing(view: HTMLElement | null): boolean {
  return view?.querySelector(':focus-visible') != null;
}

/** Where the tab key goes on from. */
export function takeFocus(view: HTMLElement | null): void {
  view?.focus({ preventScroll: true });
}

/**
 * Of a list's pages only the one in view takes the focus. What had it on the last page hands it on to its
 * like. The returned function ends the page's turn, and must run before the next page's begins.
 */
export function followFocus(page: HTMLElement | null, isInView: boolean): () => void {
  setFocusable(page, isInView);
  const focused = document.activeElement;
  const lastPage = focused?.closest('[inert]');
  if (page && isInView && focused && lastPage) {
    const place = focused.getBoundingClientRect();
    place.y += page.getBoundingClientRect().y - lastPage.getBoundingClientRect().y;
    focusNearest(place, tabStopsIn(page));
  }
  return () => setFocusable(page, false);
}
