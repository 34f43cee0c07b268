import { nextMenuRow } from './menuKeys';
import { tabStopsIn } from './tabStops';

/** The last one has the keyboard. */
const layers: HTMLElement[] = [];

export const layerWithKeys = () => layers.at(-1);

/** Keeps the keyboard in the layer, or has it wait below a dialog's window. */
export function trapFocus(layer: HTMLElement): void {
  const firstAbove = isInWindow(layer) ? -1 : layers.findIndex(isInWindow);
  layers.splice(firstAbove < 0 ? layers.length : firstAbove, 0, layer);
  addEventListener('keydown', moveInside, true);
}

/** Returns the layer that lay upon it. */
export function freeFocus(layer: HTMLElement): HTMLElement | undefined {
  const index = layers.indexOf(layer);
  layers.splice(index, 1);
  return layers[index];
}

const isInWindow = (layer: HTMLElement) => layer.closest('[data-dialog-window]') !== null;

function moveInside(event: KeyboardEvent): void {
  const layer = layerWithKeys();
  // The browser's own dialogs keep their focus themselves.
  if (!layer || document.activeElement?.closest('dialog')) return;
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
