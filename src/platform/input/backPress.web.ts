import { addLayer, pressBackOnLayer } from './layers';
import { isSecondBack } from './secondBack';

const handlers: (() => boolean)[] = [];

export function onBackPress(handler: () => boolean): () => void {
  const own = () => handler();
  handlers.push(own);
  return () => {
    const index = handlers.indexOf(own);
    if (index >= 0) handlers.splice(index, 1);
  };
}

/** Whether the press is used up, by a layer, by a handler, or as the second half of a double one. */
export function pressBack(): boolean {
  return isSecondBack() || pressBackOnLayer() || handlers.toReversed().some((handler) => handler());
}

export const openLayer: typeof addLayer = (layer) => {
  // Captured, since text fields keep their keys to themselves. Adding it again changes nothing.
  addEventListener('keydown', pressEscape, true);
  return addLayer(layer);
};

/** A key that is held down closes one layer, and one that ends a composed letter closes none. */
function pressEscape(event: KeyboardEvent): void {
  if (event.key !== 'Escape' || event.repeat || event.isComposing) return;
  if (!pressBackOnLayer()) return;
  event.preventDefault();
  event.stopPropagation();
}
