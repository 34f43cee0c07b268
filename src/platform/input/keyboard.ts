/*
 * Hands each call to the phones' keyboard library and keeps no state; listeners get only the
 * height from an event, and the returned function ends the subscription.
 */
import { KeyboardController, KeyboardEvents } from 'react-native-keyboard-controller';
import type { KeyboardFacility } from './keyboardFacility';

export const keyboard: KeyboardFacility = {
  isVisible: () => KeyboardController.isVisible(),
  height: () => KeyboardController.state().height,
  dismiss: () => KeyboardController.dismiss(),
  addListener(event, listener) {
    const subscription = KeyboardEvents.addListener(event, ({ height }) => listener(height));
    return () => subscription.remove();
  },
};
