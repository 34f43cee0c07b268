import { freeFocus, layerWithKeys, trapFocus } from './focusTrap';
import { chosenIn } from './menuKeys';
import { focusNearest, tabStopsIn, tryFocus } from './tabStops';

/** Who gets the focus back: the opener or, where that is gone or disabled by then, what is nearest. */
interface WayBack {
  opener: Element;
  place: DOMRect;
}

const waysBack = new WeakMap<HTMLElement, WayBack | undefined>();

/** A layer that opens while another closes takes over its opener. */
let released: HTMLElement | undefined;

/** A field that focuses itself has done so by the time its layer asks who had the focus. */
let lastMove: FocusEvent | undefined;

/** What a key has pressed last, and where that was. */
let pressed: { control: HTMLElement; place: DOMRect } | undefined;

/** What shows in place of a control may take its focus by itself. */
const HANDS_ON_AFTER_MS = 300;

if (globalThis.document) {
  // A button that its own press disables for a while loses the focus to the page, and gets it back.
  const enabling = new MutationObserver(() => tryFocus(lostButton()));
  addEventListener('focusin', (move) => {
    lastMove = move;
    enabling.disconnect();
    if (move.target instanceof HTMLButtonElement) {
      enabling.observe(move.target, { attributeFilter: ['disabled'] });
    }
  });

  // Captured, since the press may take the control away. Browsers need not tell of a focus that goes with it.
  addEventListener('keydown', notePress, true);
}

function notePress({ key, target }: KeyboardEvent): void {
  if (!(target instanceof HTMLElement) || target.matches('input, textarea, body')) return;
  if (key !== 'Enter' && key !== ' ') return;
  pressed = { control: target, place: target.getBoundingClientRect() };
  setTimeout(replaceLostFocus, HANDS_ON_AFTER_MS);
}

/** Who presses a button that goes away with that goes on from what is nearest, not from the page's top. */
function replaceLostFocus(): void {
  if (!pressed || document.activeElement !== document.body) return;
  const { control, place } = pressed;
  const isGone = !control.isConnected || control.closest('[inert]') !== null;
  if (isGone) focusNearest(place, stopsOutside(control));
}

/**
 * Moves the focus into the layer and keeps it there; the returned function gives it back. What the user
 * has opened begins at the chosen row or option. What comes by itself must not take their next key.
 */
export function holdFocus(layer: HTMLElement | null, isUnasked = false): () => void {
  if (!layer) return () => {};
  const hasFocus = layer.contains(document.activeElement);
  const opener = hasFocus ? lastMove?.relatedTarget : (lostButton() ?? document.activeElement);
  const closing = released && isWithin(released, opener) ? released : undefined;
  waysBack.set(layer, closing ? waysBack.get(closing) : wayBackTo(opener));
  // One that comes back, as after a visit to another screen, is no longer closing.
  if (released === layer) released = undefined;
  trapFocus(layer);
  if (layerWithKeys() === layer && !hasFocus) {
    tryFocus(isUnasked ? layer : (chosenIn(layer) ?? layer));
  }
  return () => release(layer);
}

const isWithin = (layer: HTMLElement, target: EventTarget | null | undefined) =>
  target instanceof Node && layer.contains(target);

/** The button that had the focus until its own press disabled it. */
function lostButton(): HTMLButtonElement | null {
  const isLost = document.activeElement === document.body;
  const button = lastMove?.target;
  if (!isLost || !(button instanceof HTMLButtonElement)) return null;
  return button.closest('[inert]') ? null : button;
}

function wayBackTo(opener: EventTarget | null | undefined): WayBack | undefined {
  if (!(opener instanceof Element) || opener === document.body) return undefined;
  return { opener, place: opener.getBoundingClientRect() };
}

function release(layer: HTMLElement): void {
  released = layer;
  const wayBack = waysBack.get(layer);
  const above = freeFocus(layer);
  if (above) {
    // What opened the layer above goes away with this one.
    if (isWithin(layer, waysBack.get(above)?.opener)) waysBack.set(above, wayBack);
    return;
  }
  const { activeElement, body } = document;
  const hasMovedOn = activeElement !== body && !layer.contains(activeElement);
  if (hasMovedOn) return;
  if (wayBack) goBack(wayBack, layer);
  // What came by itself has no opener.
  else setTimeout(replaceLostFocus, HANDS_ON_AFTER_MS);
  const below = layerWithKeys();
  if (below && !below.contains(document.activeElement)) tryFocus(below);
}

function goBack({ opener, place }: WayBack, closing: HTMLElement): void {
  const focusBeside = () => focusNearest(place, stopsOutside(closing));
  if (!tryFocus(opener)) {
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
  tabStopsIn(layerWithKeys() ?? document.body)
    .filter((stop) => !stop.matches('input, textarea, [role="group"]') && !closing.contains(stop))
    .filter(isSeen);

/** Not so the action that a closed row hides. Older browsers cannot tell. */
const isSeen = (stop: Element) => stop.checkVisibility?.({ checkOpacity: true }) ?? true;
