import { useIsMounted } from '@/components/lifecycle/useIsMounted';
import type { StudioStepKey } from '@/services/studio/draftFields';
import { useStudioDraftStore } from '@/services/studio/draftStore';
import { isPublishedStatus } from '@/services/studio/storyStatus';
import { useStudioPrerequisite } from '../api/prerequisite';
import { STUDIO_STEPS, type StudioLimits } from '../draft/constants';
import { type SavePlan, savePlanOf } from '../draft/savePlan';
import {
  canGoToStep,
  hasUnsavedChanges,
  LAST_STEP_INDEX,
  maxReachableIndexOf,
  stepAt,
  unsavedSteps,
} from '../draft/stepRules';
import { preventsSaving, type StudioFieldError, validateStudioStep } from '../draft/validation';
import type { SlugListeners } from './saving/saveStep';
import { useSaveStep } from './saving/useSaveStep';

export type StudioSteps = ReturnType<typeof useStudioSteps>;

const draftNow = useStudioDraftStore.getState;

/**
 * Where the wizard stands and how it moves. A key press redraws its holder only when it changes the
 * errors, or whether something is unsaved. The actions decide from the store, and never fail.
 */
export function useStudioSteps(listeners?: SlugListeners) {
  const stepIndex = useStudioDraftStore((draft) => draft.stepIndex);
  const maxReachableIndex = useStudioDraftStore(maxReachableIndexOf);
  const isEditingPublished = useStudioDraftStore((draft) => isPublishedStatus(draft.status));
  const isUnsaved = useStudioDraftStore(hasUnsavedChanges);
  const isStoryUnsaved = useStudioDraftStore((draft) => unsavedSteps(draft).length > 0);
  const { limits, limitsReady } = useStudioPrerequisite();
  const { isSaving, isSavingNow, error: saveError, save } = useSaveStep(listeners);
  const isMountedRef = useIsMounted();

  const step = stepAt(stepIndex);
  const stepErrors = useStudioStepErrors(step.key, limits);
  const errorLeftBehind = useErrorLeftBehind(limits);
  const canSave = limitsReady && !isSaving;
  const canAdvance = canSave && stepErrors.length === 0;

  // A failed save has shown its toast.
  const trySave = (key: StudioStepKey, live = false) => save(key, { live }).catch(() => null);

  async function goNext() {
    const draft = draftNow();
    const next = draft.stepIndex + 1;
    if (next > LAST_STEP_INDEX || isSavingNow()) return;
    const isSaved = !hasUnsavedChanges(draft) && canGoToStep(draft, next);
    if (isSaved || (await trySave(stepAt(draft.stepIndex).key))) draft.setStepIndex(next);
  }

  function goBack() {
    const draft = draftNow();
    if (draft.stepIndex > 0) draft.setStepIndex(draft.stepIndex - 1);
  }

  function goToStep(index: number) {
    const draft = draftNow();
    if (!isSavingNow() && canGoToStep(draft, index)) draft.setStepIndex(index);
  }

  async function saveDraft() {
    const draft = draftNow();
    if (isSavingNow() || !hasUnsavedChanges(draft)) return null;
    return trySave(stepAt(draft.stepIndex).key);
  }

  const savePlan = (): SavePlan =>
    limitsReady && !isSavingNow() ? savePlanOf(draftNow(), limits) : { steps: [], leftOut: [] };

  /** Saves what can be saved, and answers whether that has worked. The rest stays on the device. */
  async function saveStory() {
    const { steps, leftOut } = savePlan();
    for (const { key } of steps) if (!(await trySave(key))) return false;
    return steps.length + leftOut.length > 0;
  }

  /** With what the author has written on other steps and not saved there. */
  async function publish() {
    const draft = draftNow();
    const unsaved = unsavedSteps(draft);
    if (isSavingNow() || (isPublishedStatus(draft.status) && unsaved.length === 0)) return null;
    for (const { key } of unsaved) if (key !== 'preview' && !(await trySave(key))) return null;
    // Who has left during a long save has given it up.
    return isMountedRef.current ? trySave('preview', true) : null;
  }

  return {
    steps: STUDIO_STEPS,
    stepIndex,
    step,
    isLastStep: stepIndex >= LAST_STEP_INDEX,
    isEditingPublished,
    canAdvance,
    stepErrors,
    errorLeftBehind,
    hasUnsavedChanges: isUnsaved,
    isStoryUnsaved,
    canSaveDraft: canSave && isUnsaved && !stepErrors.some(preventsSaving),
    maxReachableIndex,
    isSaving,
    isSavingNow,
    saveError,
    goNext,
    goBack,
    goToStep,
    saveDraft,
    saveStory,
    savePlan,
    publish,
  };
}

/** On a step that was left unsaved: publishing would have to save it. */
function useErrorLeftBehind(limits: StudioLimits): { stepIndex: number; message: string } | null {
  const found = useStudioDraftStore((draft) => {
    const unsaved = unsavedSteps(draft);
    const errors = STUDIO_STEPS.flatMap((step, stepIndex) =>
      stepIndex !== draft.stepIndex && unsaved.includes(step)
        ? validateStudioStep(step.key, draft, limits).map(({ message }) => ({ stepIndex, message }))
        : [],
    );
    return JSON.stringify(errors[0] ?? null);
  });
  return JSON.parse(found);
}

/** Selected as a text, so that the list stays the same one until the errors really change. */
function useStudioStepErrors(step: StudioStepKey, limits: StudioLimits): StudioFieldError[] {
  const signature = useStudioDraftStore((draft) =>
    JSON.stringify(validateStudioStep(step, draft, limits)),
  );
  return JSON.parse(signature);
}
