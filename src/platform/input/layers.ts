interface Layer {
  /** What the back button and the Escape key do. The press is used up even if it does nothing. */
  onBack: () => void;
  /** It has a window of its own, above all that is drawn inside the app's, whenever that came. */
  isInWindow: boolean;
}

let layers: readonly Layer[] = [];

/** Puts a dialog, sheet or menu on the stack of open layers, until the returned function is called. */
export function addLayer(layer: Layer): () => void {
  layers = [...layers, layer];
  return () => {
    layers = layers.filter((other) => other !== layer);
  };
}

/** Hands a back press to the topmost layer; false when none is open. */
export function pressBackOnLayer(): boolean {
  const top = layers.findLast((layer) => layer.isInWindow) ?? layers.at(-1);
  top?.onBack();
  return top !== undefined;
}
