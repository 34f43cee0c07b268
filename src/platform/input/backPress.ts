import { BackHandler } from 'react-native';

/**
 * Offers back presses to `handler` until the returned function is called: the phone's button, or
 * the browser's. The newest handler comes first; true ends the press.
 */
export function onBackPress(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
