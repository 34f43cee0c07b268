import { useState } from 'react';
import { useLayer } from '@/components/dialogs/useLayer';

/** Holds an action back until the menu has left the screen, so that two dialogs never overlap. */
export function useDeferredMessageOptionAction(visible: boolean, onClose: () => void) {
  const [held, setHeld] = useState<{ action?: () => void } | null>(null);
  const [wasVisible, setWasVisible] = useState(visible);
  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible) setHeld(null);
  }

  // Back during the exit takes the choice back, and does not leave the chat.
  useLayer(held !== null && !visible, { onBack: () => setHeld(null) });

  return {
    closeThen(action?: () => void) {
      setHeld({ action });
      onClose();
    },
    handleDismiss() {
      setHeld(null);
      onClose();
    },
    onClosed() {
      setHeld(null);
      held?.action?.();
    },
  };
}
