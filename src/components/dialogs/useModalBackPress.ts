import { useEffect } from 'react';
import { useLatest } from '@/components/lifecycle/useLatest';
import { onBackPress } from '@/platform/input/backPress';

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
