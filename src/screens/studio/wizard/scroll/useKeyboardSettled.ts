import { useEffect } from 'react';
import { keyboard } from '@/platform/input/keyboard';

/** Calls back with the keyboard's height at the end of each of its movements: 0 when it has closed. */
export function useKeyboardSettled(onSettled: (height: number) => void): void {
  useEffect(() => {
    const stopShow = keyboard.addListener('keyboardDidShow', (height) => {
      // A browser's keyboard opens without a height, which must not pass for a closing.
      if (height > 0) onSettled(height);
    });
    const stopHide = keyboard.addListener('keyboardDidHide', () => onSettled(0));
    return () => {
      stopShow();
      stopHide();
    };
  }, [onSettled]);
}
