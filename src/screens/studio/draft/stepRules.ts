import { type StudioStepKey, studioStepSignature } from '@/services/studio/draftFields';
import type { StudioDraft } from '@/services/studio/draftStore';
import { isPublishedStatus, visibilityFromStatus } from '@/services/studio/storyStatus';
import { STUDIO_STEP_COUNT, STUDIO_STEPS, type StudioStep } from './constants';

export const LAST_STEP_INDEX = STUDIO_STEP_COUNT - 1;

export function stepAt(index: number): StudioStep {
  return STUDIO_STEPS[index] ?? STUDIO_STEPS[0];
}

/** The first step that is not saved yet. */
export function maxReachableIndexOf({ savedStep }: Pick<StudioDraft, 'savedStep'>): number {
  return Math.min(savedStep, LAST_STEP_INDEX);
}

export function isStepDirty(draft: StudioDraft, step: StudioStepKey): boolean {
  return studioStepSignature(step, draft) !== draft.savedStepSignatures[step];
}

/** Of the current step only. A draft's visibility cannot be saved, so it counts once published. */
export function hasUnsavedChanges(draft: StudioDraft): boolean {
  const { key } = stepAt(draft.stepIndex);
  const hasOtherVisibility =
    isPublishedStatus(draft.status) && draft.visibility !== visibilityFromStatus(draft.status);
  return isStepDirty(draft, key) || (key === 'preview' && hasOtherVisibility);
}

/** On any step: the author may have moved on from one without saving it. */
export function hasUnsavedSteps(draft: StudioDraft): boolean {
  return hasUnsavedChanges(draft) || STUDIO_STEPS.some(({ key }) => isStepDirty(draft, key));
}

/** Backwards always; forwards as far as the story is saved. */
export function canGoToStep(draft: StudioDraft, index: number): boolean {
  const furthest = Math.max(draft.stepIndex, maxReachableIndexOf(draft));
  return index in STUDIO_STEPS && index !== draft.stepIndex && index <= furthest;
}
