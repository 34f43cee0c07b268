/*
 * Runs the generate button of a step, from the press to the text in the draft. A press plans the
 * inputs from the current draft, asks first if the author's own words would go, and then starts
 * the mutation. The draft's session is noted at the start and compared at the end, so a result or
 * an error for a replaced draft is dropped in silence.
 */
import type { UseMutationResult } from '@tanstack/react-query';
import { useRef } from 'react';
import { useLatest } from '@/components/lifecycle/useLatest';
import { announce } from '@/platform/feedback/announce';
import { type StudioDraft, useStudioDraftStore } from '@/services/studio/draftStore';
import { showStudioErrorToast } from '@/services/studio/studioToasts';
import { useTouchedFieldErrors } from '../draft/useTouchedFieldErrors';
import type { StudioFieldError } from '../draft/validation';
import type { ForStory } from './generationRequests';
import type { GenerationPlan } from './generationRules';
import { useStudioOverwriteConfirm } from './overwriteConfirm';

interface StepGeneration<Inputs, Result> {
  errors: readonly StudioFieldError[];
  mutation: UseMutationResult<Result, Error, ForStory<Inputs>>;
  plan: (draft: StudioDraft) => GenerationPlan<Inputs>;
  apply: (result: Result) => void;
}

const currentDraft = useStudioDraftStore.getState;

/** A step that can be written by the server: its button, and field errors that keep out of the way. */
export function useStepGeneration<Inputs, Result>({
  errors,
  mutation: { mutate, isPending },
  plan,
  apply,
}: StepGeneration<Inputs, Result>) {
  const isSaved = useStudioDraftStore((draft) => Boolean(draft.botId));
  const askToOverwrite = useStudioOverwriteConfirm();
  // The reply comes many renders after the press, so the newest apply is used, with the limits of
  // that moment.
  const applyRef = useLatest(apply);
  const isRunningRef = useRef(false);
  const { errorFor, markTouched, clearTouched } = useTouchedFieldErrors(errors, {
    suppressed: isPending,
  });

  const generate = (inputs: Inputs) => {
    const { slug, sessionId } = currentDraft();
    // A second press can come before the button is drawn as disabled.
    if (!slug || isRunningRef.current) return;
    // Without this guard a second mutate would take over the callbacks and then be refused by the
    // busy channel, and the first text would be lost.
    isRunningRef.current = true;
    const isSameDraft = () => currentDraft().sessionId === sessionId;
    mutate(
      { ...inputs, slug },
      {
        onSuccess(result) {
          if (!isSameDraft()) return;
          applyRef.current(result);
          announce('The text is written. You can change it.');
        },
        onError: (error) => isSameDraft() && showStudioErrorToast(error),
        // Runs after success and failure alike, so the button works again even when the outcome
        // was dropped.
        onSettled() {
          isRunningRef.current = false;
        },
      },
    );
  };

  const onPress = () => {
    clearTouched();
    // The inputs are fixed at the press, while the slug and session are read only when generate
    // runs, which may be after the author has agreed.
    const { inputs, overwritesAuthor } = plan(currentDraft());
    if (overwritesAuthor) askToOverwrite(() => generate(inputs));
    else generate(inputs);
  };

  return {
    isGenerating: isPending,
    button: { isGenerating: isPending, disabled: !isSaved, onPress },
    errorFor,
    markTouched,
  };
}
