import { useEffect, useState } from 'react';
import { useStore } from 'zustand';
import { useLatest } from '@/components/lifecycle/useLatest';
import { hasUnsavedChanges } from '@/screens/studio/draft/stepRules';
import { onDraftReplaced, useStudioDraftStore } from '@/services/studio/draftStore';
import type { StudioSteps } from '../useStudioSteps';
import { ExitGuard, type GuardedStep } from './ExitGuard';

interface ExitConfirmOptions {
  steps: StudioSteps;
  onExit: () => void;
  /** The sheet then offers no save. */
  saveBlocked: boolean;
}

export function useStudioExitConfirm(options: ExitConfirmOptions) {
  const optionsRef = useLatest(options);
  const [guard] = useState(() => new ExitGuard());
  const sheet = useStore(guard.sheet);
  const step = () => guardedStep(optionsRef.current);

  // The question is about one draft. It must not hold up the removal that follows a publish.
  useEffect(() => onDraftReplaced(() => guard.close()), [guard]);
  // A save that ends after the screen has gone must not navigate.
  useEffect(() => () => guard.close(), [guard]);

  // A save that was under way may settle the question before the author does.
  const isSettled = sheet.visible && !sheet.isSaving && !options.steps.hasUnsavedChanges;
  useEffect(() => {
    if (isSettled) guard.proceed();
  }, [isSettled, guard]);

  return {
    ...sheet,
    close: () => guard.close(),
    proceed: () => guard.proceed(),
    saveAndProceed: () => guard.saveAndProceed(step()),
    requestExit: () => guard.request(step(), 'exit', optionsRef.current.onExit),
    requestStepMove: (move: () => void) => guard.request(step(), 'stepMove', move),
    requestRemoval: (repeat: () => void) => guard.requestRemoval(step(), repeat),
  };
}

function guardedStep({ steps, saveBlocked }: ExitConfirmOptions): GuardedStep {
  const needsPublishing = steps.isLastStep && steps.isEditingPublished;
  return {
    hasUnsavedChanges: hasUnsavedChanges(useStudioDraftStore.getState()),
    canSave: steps.canSaveDraft && !steps.isSavingNow() && !saveBlocked && !needsPublishing,
    save: async () => (await steps.saveDraft()) !== null,
  };
}
