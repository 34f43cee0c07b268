import {
  type StudioStepKey,
  signatureWithShared,
  studioStepSignature,
} from '@/services/studio/draftFields';
import type { StudioDraft } from '@/services/studio/draftStore';
import { changedFields } from '@/services/studio/newestText';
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

/** Of the current step only. */
export function hasUnsavedChanges(draft: StudioDraft): boolean {
  const { key } = stepAt(draft.stepIndex);
  return isStepDirty(draft, key) || (key === 'preview' && hasUnsignedChanges(draft));
}

/**
 * The current step, if it has changes, and those that the author has moved on from without saving
 * them. Saved in this order, they leave nothing behind.
 */
export function unsavedSteps(draft: StudioDraft): StudioStep[] {
  const current = stepAt(draft.stepIndex);
  const savesShared = current.key === 'basics' || current.key === 'preview';
  const isLeft = ({ key }: StudioStep) =>
    key === 'basics' && !savesShared ? isStepDirty(draft, key) : hasOwnChanges(draft, key);
  const left = STUDIO_STEPS.filter((step) => step !== current && isLeft(step));
  return hasUnsavedChanges(draft) ? [current, ...left] : left;
}

/** Beyond the name and the audience, which another step saves as well. */
function hasOwnChanges(draft: StudioDraft, step: StudioStepKey): boolean {
  const saved = signatureWithShared(step, draft.savedStepSignatures[step], draft);
  const isChanged = saved !== studioStepSignature(step, draft);
  return isChanged || (step === 'preview' && hasUnsignedChanges(draft));
}

/** Who can see the story, and a new cover from the start of its upload. */
function hasUnsignedChanges(draft: StudioDraft): boolean {
  return draft.isUploadingCover || changedFields(draft, draft.known).includes('visibility');
}

/** Backwards always; forwards as far as the story is saved. */
export function canGoToStep(draft: StudioDraft, index: number): boolean {
  const furthest = Math.max(draft.stepIndex, maxReachableIndexOf(draft));
  return index in STUDIO_STEPS && index !== draft.stepIndex && index <= furthest;
}
