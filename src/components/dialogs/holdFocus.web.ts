const FOCUSABLE = 'a[href], button, input, textarea, select, iframe, [tabindex]';

interface Hold {
  layer: HTMLElement;
  /** Gets the focus back. */
  opener: EventTarget | null;
}

/** The last one has the keyboard. */
const holds: Hold[] = [];

/** A layer that opens while another closes takes over its opener. */
let released: Hold | undefined;

/** A field that focuses itself has done so by the time its layer asks who had the focus. */
let focusedBefore: EventTarget | null = null;

globalThis.addEventListener?.('focusin', ({ relatedTarget }) => {
  focusedBefore = relatedTarget;
});

/** Content that is laid out but hidden must not take the keyboard. */
export function setFocusable(overlay: HTMLElement | null, isFocusable: boolean): void {
  if (overlay) overlay.inert = !isFocusable;
}

/** Moves the focus into the layer and keeps it there; the returned function gives it back. */
export function holdFocus(layer: HTMLElement | null): () => void {
  if (!layer) return () => {};
  const hasFocus = layer.contains(document.activeElement);
  const opener = hasFocus ? focusedBefore : document.activeElement;
  const hold = { layer, opener };
  if (released && isWithin(released.layer, opener)) hold.opener = released.opener;
  const firstAbove = isInWindow(layer) ? -1 : holds.findIndex((other) => isInWindow(other.layer));
  holds.splice(firstAbove < 0 ? holds.length : firstAbove, 0, hold);
  if (firstAbove < 0 && !hasFocus) layer.focus({ preventScroll: true });
  addEventListener('keydown', keepTabInside, true);
  return () => release(hold);
}

const isInWindow = (layer: HTMLElement) => layer.closest('[data-dialog-window]') !== null;

const isWithin = (layer: HTMLElement, target: EventTarget | null) =>
  target instanceof Node && layer.contains(target);

function release(hold: Hold): void {
  const index = holds.indexOf(hold);
  holds.splice(index, 1);
  released = hold;
  const { layer, opener } = hold;

  const above = holds[index];
  if (above) {
    // What opened the layer above goes away with this one.
    if (isWithin(layer, above.opener)) above.opener = opener;
    return;
  }
  const { activeElement, body } = document;
  const hasMovedOn = activeElement !== body && !layer.contains(activeElement);
  if (hasMovedOn) return;
  if (opener instanceof HTMLElement) opener.focus({ preventScroll: true });
  const below = holds.at(-1)?.layer;
  if (below && !below.contains(document.activeElement)) below.focus({ preventScroll: true });
}

function keepTabInside(event: KeyboardEvent): void {
  const layer = holds.at(-1)?.layer;
  const focused = document.activeElement;
  // The browser's own dialogs keep their focus themselves.
  if (event.key !== 'Tab' || !layer || focused?.closest('dialog')) return;

  const stops = [...layer.querySelectorAll<HTMLElement>(FOCUSABLE)].filter(
    (stop) => stop.tabIndex >= 0 && !stop.matches(':disabled') && !stop.closest('[inert]'),
  );
  if (event.shiftKey) stops.reverse();
  const isBetweenStops = focused !== layer && layer.contains(focused) && focused !== stops.at(-1);
  if (isBetweenStops && stops.length > 0) return;
  event.preventDefault();
  stops[0]?.focus();
}
