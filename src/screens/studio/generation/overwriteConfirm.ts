import { createContext, useContext, useRef, useState } from 'react';
import { keyboard } from '@/platform/input/keyboard';

type RequestOverwrite = (generate: () => void) => void;

const OverwriteConfirmContext = createContext<RequestOverwrite>(() => {});

/** Takes the controller's `request` as its value. */
export const StudioOverwriteConfirmProvider = OverwriteConfirmContext.Provider;

/** Asks the author before their own words are replaced; the action runs only if they agree. */
export function useStudioOverwriteConfirm(): RequestOverwrite {
  return useContext(OverwriteConfirmContext);
}

export function useOverwriteConfirmController() {
  const [visible, setVisible] = useState(false);
  const pendingRef = useRef<(() => void) | null>(null);

  const request: RequestOverwrite = (generate) => {
    pendingRef.current = generate;
    void keyboard.dismiss();
    setVisible(true);
  };

  const close = () => {
    pendingRef.current = null;
    setVisible(false);
  };

  const confirm = () => {
    const generate = pendingRef.current;
    close();
    generate?.();
  };

  return { visible, request, close, confirm };
}
