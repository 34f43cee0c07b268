/*
 * Turns the keyboard's show and hide events into a boolean that React renders by.
 */
import { useSyncExternalStore } from 'react';
import { keyboard } from './keyboard';

/** Whether the on-screen keyboard is up. */
export function useKeyboardVisibility(): boolean {
  return useSyncExternalStore(subscribe, keyboard.isVisible);
}

/**
 * Kept outside the hook because React subscribes anew whenever this function's identity changes.
 */
function subscribe(onChange: () => void) {
  const stopShow = keyboard.addListener('keyboardDidShow', onChange);
  const stopHide = keyboard.addListener('keyboardDidHide', onChange);
  return () => {
    stopShow();
    stopHide();
  };
}
