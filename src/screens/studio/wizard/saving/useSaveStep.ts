/*
 * Gives a component a save function for a step together with its progress and last error. The
 * promise goes back to the caller, and resolving with null is no failure and leaves error at null.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import type { StudioStepKey } from '@/services/studio/draftFields';
import { type SlugListeners, saveStep } from './saveStep';

export function useSaveStep({ onMinted, onSlugChanged }: SlugListeners = {}) {
  const queryClient = useQueryClient();
  const [isSaving, setIsSaving] = useState(false);
  const [error, setError] = useState<Error | null>(null);
  // Changes at once, while isSaving shows its new value with the next render.
  const isRunningRef = useRef(false);

  const save = (step: StudioStepKey, { live = false } = {}) => {
    isRunningRef.current = true;
    setIsSaving(true);
    setError(null);
    return saveStep(queryClient, step, { live, onMinted, onSlugChanged })
      .catch((failure: Error) => {
        setError(failure);
        // Rejected again, so that the caller's own chain does not go on as if saved.
        return Promise.reject(failure);
      })
      .finally(() => {
        isRunningRef.current = false;
        setIsSaving(false);
      });
  };

  return {
    isSaving,
    error,
    save,
    /** For a second press that comes before the first is drawn. */
    isSavingNow: () => isRunningRef.current,
  };
}
