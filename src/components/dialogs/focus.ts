/*
 * Gives phones do-nothing counterparts of the browser's focus functions, so that shared components
 * can call them without asking for the platform.
 */
import type { View } from 'react-native';

/** Phones have no focus to move. */
export function setFocusable(_overlay: View | null, _isFocusable: boolean): void {}

export function hasFocusRing(_view: View | null): boolean {
  return false;
}

export function takeFocus(_view: View | null): void {}

export function followFocus(_page: View | null, _isInView: boolean): () => void {
  return () => {};
}
