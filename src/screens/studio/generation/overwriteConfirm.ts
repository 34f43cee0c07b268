import { createContext, useContext, useEffect, useState } from 'react';
import { keyboard } from '@/platform/input/keyboard';
import { onDraftReplaced } from '@/services/studio/draftStore';

type RequestOverwrite = (generate: () => void) => void;

const OverwriteConfirmContext = createContext<RequestOverwrite>(() => {});

/** Takes the controller's `request` as its value. */
export const StudioOverwriteConfirmProvider = OverwriteConfirmContext.Provider;

/** Asks the author before their own words are replaced; the action runs only if they agree. */
export function useStudioOverwriteConfirm(): RequestOverwrite {
  return useContext(OverwriteConfirmContext);
}

export function useOverwriteConfirmController() {
  const [pending, setPending] = useState<{ generate(): void } | null>(null);

  // The question is about the words of one draft.
  useEffect(() => onDraftReplaced(() => setPending(null)), []);

  const request: RequestOverwrite = (generate) => {
    void keyboard.dismiss();
    setPending({ generate });
  };

  const close = () => setPending(null);

  const confirm = () => {
    close();
    pending?.generate();
  };

  return { visible: pending !== null, request, close, confirm };
}
