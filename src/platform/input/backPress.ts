import { BackHandler } from 'react-native';
import { addLayer, pressBackOnLayer } from './layers';
import { isSecondBack } from './secondBack';

/**
 * Offers back presses to a screen until the returned function is called: the phone's button, or the
 * browser's. Open layers come first, then the newest handler; true ends the press.
 */
export function onBackPress(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener(
    'hardwareBackPress',
    () => pressBackInWindow() || handler(),
  );
  return () => subscription.remove();
}

/** A dialog's window has back presses to itself. */
export function pressBackInWindow(): boolean {
  return isSecondBack() || pressBackOnLayer();
}

/** Opens a layer: while it is the topmost, it takes every back press, and in browsers Escape. */
export const openLayer: typeof addLayer = (layer) => {
  const remove = addLayer(layer);
  // The navigator listens too, and the system asks the newest listener first.
  const stopListening = onBackPress(() => false);
  return () => {
    remove();
    stopListening();
  };
};
