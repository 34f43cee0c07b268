interface Layer {
  /** What the back button and the Escape key do. The press is used up even if it does nothing. */
  onBack: () => void;
  /** It has a window of its own, above all that is drawn inside the app's, whenever that came. */
  isInWindow: boolean;
  /** It came by itself, not by the user's press. */
  isUnasked?: boolean;
}

let layers: readonly Layer[] = [];
const watchers = new Set<() => void>();

/** Puts a dialog, sheet or menu on the stack of open layers, until the returned function is called. */
export function addLayer(layer: Layer): () => void {
  setLayers([...layers, layer]);
  return () => setLayers(layers.filter((other) => other !== layer));
}

/** Hands a back press to the topmost layer; false when none is open. */
export function pressBackOnLayer(): boolean {
  const top = layers.findLast((layer) => layer.isInWindow) ?? layers.at(-1);
  top?.onBack();
  return top !== undefined;
}

export const isLayerOpen = (): boolean => layers.length > 0;

/** Whether the user has opened something that is still open. */
export function isAskedLayerOpen(): boolean {
  return layers.some(({ isUnasked }) => !isUnasked);
}

/** Calls at every opening and closing, until the returned function is called. */
export function watchLayers(onChange: () => void): () => void {
  watchers.add(onChange);
  return () => watchers.delete(onChange);
}

function setLayers(open: readonly Layer[]): void {
  layers = open;
  for (const onChange of watchers) onChange();
}
