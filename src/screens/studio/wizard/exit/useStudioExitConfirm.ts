import { useEffect, useState } from 'react';
import { useStore } from 'zustand';
import { useLatest } from '@/components/lifecycle/useLatest';
import { hasUnsavedChanges, unsavedSteps } from '@/screens/studio/draft/stepRules';
import { emitToastEvent } from '@/services/appEvents';
import { onDraftReplaced, useStudioDraftStore } from '@/services/studio/draftStore';
import type { StudioSteps } from '../useStudioSteps';
import { ExitGuard, type ExitMode, type GuardedStep } from './ExitGuard';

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
  const left = (mode: ExitMode) =>
    mode === 'exit' ? guardedStory(optionsRef.current) : guardedStep(optionsRef.current);

  // The question is about one draft. It must not hold up the removal that follows a publish.
  useEffect(() => onDraftReplaced(() => guard.close()), [guard]);
  // A save that ends after the screen has gone must not navigate.
  useEffect(() => () => guard.close(), [guard]);

  // A save that was under way may settle the question before the author does.
  const { isStoryUnsaved, hasUnsavedChanges: isStepUnsaved } = options.steps;
  const isUnsaved = sheet.mode === 'exit' ? isStoryUnsaved : isStepUnsaved;
  const isSettled = sheet.visible && !sheet.isSaving && !isUnsaved;
  useEffect(() => {
    if (isSettled) guard.proceed();
  }, [isSettled, guard]);

  return {
    ...sheet,
    close: () => guard.close(),
    proceed: () => {
      if (sheet.mode === 'exit') useStudioDraftStore.getState().giveUp();
      guard.proceed();
    },
    saveAndProceed: () => guard.saveAndProceed(left(sheet.mode)),
    requestExit() {
      if (!isHeldByPublishing()) guard.request(left('exit'), 'exit', optionsRef.current.onExit);
    },
    requestStepMove(move: () => void) {
      if (!isHeldByPublishing()) guard.request(left('stepMove'), 'stepMove', move);
    },
    requestRemoval: (repeat: () => void) =>
      isHeldByPublishing() || guard.requestRemoval(left('exit'), repeat),
  };
}

/** Nobody can discard what is on its way to the readers. */
function isHeldByPublishing(): boolean {
  const { isPublishing } = useStudioDraftStore.getState();
  if (isPublishing) emitToastEvent({ message: 'Your story is being published…' });
  return isPublishing;
}

function guardedStep({ steps, saveBlocked }: ExitConfirmOptions): GuardedStep {
  const needsPublishing = steps.isLastStep && steps.isEditingPublished;
  return {
    hasUnsavedChanges: hasUnsavedChanges(useStudioDraftStore.getState()),
    stepLeftBehind: null,
    canSave: steps.canSaveDraft && !steps.isSavingNow() && !saveBlocked && !needsPublishing,
    leftOut: [],
    save: async () => (await steps.saveDraft()) !== null,
  };
}

/** The author may have moved on from other steps without saving them. */
function guardedStory({ steps, saveBlocked }: ExitConfirmOptions): GuardedStep {
  const draft = useStudioDraftStore.getState();
  const [first] = unsavedSteps(draft);
  const plan = steps.savePlan();
  return {
    hasUnsavedChanges: first !== undefined,
    stepLeftBehind: first && !hasUnsavedChanges(draft) ? first.label : null,
    canSave: plan.steps.length + plan.leftOut.length > 0 && !saveBlocked,
    leftOut: plan.leftOut,
    save: steps.saveStory,
  };
}
