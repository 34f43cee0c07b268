import { useEffect, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { DOUBLE_TAP_MS } from '@/platform/input/doubleTap';
import { pressTime } from '@/platform/input/pressTime';

/**
 * For a press beside a sheet, which closes it. The second tap of a double tap on what opened the
 * sheet lands there too, and does nothing.
 */
export function useBackdropPress(
  isOpen: boolean,
  close: () => void,
): (press: GestureResponderEvent) => void {
  const openedAt = useRef(Number.NEGATIVE_INFINITY);
  useEffect(() => {
    if (isOpen) openedAt.current = performance.now();
  }, [isOpen]);

  return (press) => {
    if (pressTime(press) - openedAt.current > DOUBLE_TAP_MS) close();
  };
}
