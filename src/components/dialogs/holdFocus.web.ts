import { clamp } from '@/values/clamp';
import { tabStopsIn } from './tabStops';

/** Who gets the focus back: the opener or, where that is gone or disabled by then, what is nearest. */
interface WayBack {
  opener: Element;
  place: DOMRect;
}

interface Hold {
  layer: HTMLElement;
  wayBack: WayBack | undefined;
}

/** The last one has the keyboard. */
const holds: Hold[] = [];

/** A layer that opens while another closes takes over its opener. */
let released: Hold | undefined;

/** A field that focuses itself has done so by the time its layer asks who had the focus. */
let focusedBefore: EventTarget | null = null;
let focusedLast: EventTarget | null = null;

globalThis.addEventListener?.('focusin', ({ target, relatedTarget }) => {
  focusedBefore = relatedTarget;
  focusedLast = target;
});

// A button that its own press disables for a while loses the focus to the page, and gets it back.
if (globalThis.document) {
  new MutationObserver((changes) => {
    if (changes.some(({ target }) => target === lostButton())) takeFocus(lostButton());
  }).observe(document, { subtree: true, attributeFilter: ['disabled'] });
}

/** What shows in place of a control may take its focus by itself. */
const HANDS_ON_AFTER_MS = 300;

/** What a key has pressed last, and where that was. */
let pressed: { control: HTMLElement; place: DOMRect } | undefined;

// Captured, since the press may take the control away. Browsers need not tell of a focus that goes with it.
globalThis.addEventListener?.(
  'keydown',
  ({ key, target }) => {
    if (!(target instanceof HTMLElement) || target.matches('input, textarea, body')) return;
    if (key !== 'Enter' && key !== ' ') return;
    pressed = { control: target, place: target.getBoundingClientRect() };
    setTimeout(replaceLostFocus, HANDS_ON_AFTER_MS);
  },
  true,
);

/** Who presses a button that goes away with that goes on from what is nearest, not from the page's top. */
function replaceLostFocus(): void {
  if (!pressed || document.activeElement !== document.body) return;
  const { control, place } = pressed;
  const isGone = !control.isConnected || control.closest('[inert]') !== null;
  if (isGone) focusNearest(place, stopsOutside(control));
}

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

/**
 * Moves the focus into the layer and keeps it there; the returned function gives it back. What the user
 * has opened begins at the chosen row or option. What comes by itself must not take their next key.
 */
export function holdFocus(layer: HTMLElement | null, isUnasked = false): () => void {
  if (!layer) return () => {};
  const hasFocus = layer.contains(document.activeElement);
  const opener = hasFocus ? focusedBefore : focusedNow();
  const hold = { layer, wayBack: wayBackTo(opener) };
  if (released && isWithin(released.layer, opener)) hold.wayBack = released.wayBack;
  const firstAbove = isInWindow(layer) ? -1 : holds.findIndex((other) => isInWindow(other.layer));
  holds.splice(firstAbove < 0 ? holds.length : firstAbove, 0, hold);
  if (firstAbove < 0 && !hasFocus) {
    const start = isUnasked ? layer : (chosenIn(layer) ?? layer);
    start.focus({ preventScroll: true });
  }
  addEventListener('keydown', moveInside, true);
  return () => release(hold);
}

const isInWindow = (layer: HTMLElement) => layer.closest('[data-dialog-window]') !== null;

const isWithin = (layer: HTMLElement, target: EventTarget | null | undefined) =>
  target instanceof Node && layer.contains(target);

function focusedNow(): EventTarget | null {
  return lostButton() ?? document.activeElement;
}

/** The button that had the focus until its own press disabled it. */
function lostButton(): HTMLButtonElement | null {
  const isLost = document.activeElement === document.body;
  if (!isLost || !(focusedLast instanceof HTMLButtonElement)) return null;
  return focusedLast.closest('[inert]') ? null : focusedLast;
}

function wayBackTo(opener: EventTarget | null): WayBack | undefined {
  if (!(opener instanceof Element) || opener === document.body) return undefined;
  return { opener, place: opener.getBoundingClientRect() };
}

function goBack({ opener, place }: WayBack, closing: HTMLElement): void {
  const focusBeside = () => focusNearest(place, stopsOutside(closing));
  if (!takesFocus(opener)) {
    focusBeside();
    return;
  }
  // A row whose menu deletes it goes a moment later, and the browser would drop the focus with it.
  const replace = () => {
    const isLost = !opener.isConnected && document.activeElement === document.body;
    if (isLost) focusBeside();
  };
  opener.addEventListener('focusout', () => setTimeout(replace), { once: true });
}

/** A field would bring up a phone's keyboard, and a list put its ring around all its rows. */
const stopsOutside = (closing: HTMLElement) =>
  tabStopsIn(holds.at(-1)?.layer ?? document.body)
    .filter((stop) => !stop.matches('input, textarea, [role="group"]') && !closing.contains(stop))
    .filter(isSeen);

/** Not so the action that a closed row hides. Older browsers cannot tell. */
const isSeen = (stop: Element) => stop.checkVisibility?.({ checkOpacity: true }) ?? true;

function focusNearest(place: DOMRect, stops: HTMLElement[]): void {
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
    .some(({ stop }) => takesFocus(stop));
}

function takesFocus(target: Element): boolean {
  if (target instanceof HTMLElement) target.focus({ preventScroll: true });
  return document.activeElement === target;
}

function release(hold: Hold): void {
  const index = holds.indexOf(hold);
  holds.splice(index, 1);
  released = hold;
  const { layer, wayBack } = hold;

  const above = holds[index];
  if (above) {
    // What opened the layer above goes away with this one.
    if (isWithin(layer, above.wayBack?.opener)) above.wayBack = wayBack;
    return;
  }
  const { activeElement, body } = document;
  const hasMovedOn = activeElement !== body && !layer.contains(activeElement);
  if (hasMovedOn) return;
  if (wayBack) goBack(wayBack, layer);
  // What came by itself has no opener.
  else setTimeout(replaceLostFocus, HANDS_ON_AFTER_MS);
  const below = holds.at(-1)?.layer;
  if (below && !below.contains(document.activeElement)) below.focus({ preventScroll: true });
}

function moveInside(event: KeyboardEvent): void {
  const layer = holds.at(-1)?.layer;
  const focused = document.activeElement;
  // The browser's own dialogs keep their focus themselves.
  if (!layer || focused?.closest('dialog')) return;
  const next =
    event.key === 'Tab' ? nextStop(layer, event.shiftKey) : nextMenuRow(layer, event.key);
  if (next === undefined) return;
  event.preventDefault();
  next?.focus();
}

/** Undefined while the browser itself finds it; null when there is none. */
function nextStop(layer: HTMLElement, isBackwards: boolean): HTMLElement | null | undefined {
  const focused = document.activeElement;
  const stops = tabStopsIn(layer);
  if (isBackwards) stops.reverse();
  const isBetweenStops = focused !== layer && layer.contains(focused) && focused !== stops.at(-1);
  return isBetweenStops && stops.length > 0 ? undefined : (stops[0] ?? null);
}

const menuRowsIn = (layer: HTMLElement) => [
  ...layer.querySelectorAll<HTMLElement>('[role="menu"] [role="menuitem"]'),
];

const CHOSEN = '[aria-current="true"], [aria-checked="true"]';

/** Where the arrow keys begin: in a menu or among radios. */
function chosenIn(layer: HTMLElement): HTMLElement | undefined {
  const options = [...menuRowsIn(layer), ...layer.querySelectorAll<HTMLElement>('[role="radio"]')];
  return options.find((one) => one.matches(CHOSEN)) ?? options[0];
}

/** Menus are walked by the arrow keys, too. */
function nextMenuRow(layer: HTMLElement, key: string): HTMLElement | undefined {
  const rows = menuRowsIn(layer);
  const focused = rows.findIndex((row) => row.contains(document.activeElement));
  const next = {
    ArrowDown: focused + 1,
    ArrowUp: Math.max(focused, 0) - 1,
    Home: 0,
    End: -1,
  }[key];
  return next === undefined ? undefined : rows.at(next % rows.length);
}
