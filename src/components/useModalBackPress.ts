import { useEffect } from 'react';
import { onBackPress } from '@/platform/backPress';
import { useLatest } from './useLatest';

/** For the browser's back button: a modal's `onRequestClose` hears the phone's and the Escape key. */
export function useModalBackPress(isOpen: boolean, onBack: () => void): void {
  const latest = useLatest(onBack);
  useEffect(() => {
    if (!isOpen) return;
    return onBackPress(() => {
      latest.current();
      return true;
    });
  }, [isOpen, latest]);
}
