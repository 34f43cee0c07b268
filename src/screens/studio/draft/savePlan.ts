/*
 * Splits a draft's unsaved steps into those that can be saved now and those that cannot, the
 * latter with a reason. The order comes from `unsavedSteps`, which puts a changed current step
 * first.
 */
import type { StudioDraft } from '@/services/studio/draftStore';
import { isPublishedStatus } from '@/services/studio/storyStatus';
import type { StudioLimits, StudioStep } from './constants';
import { unsavedSteps } from './stepRules';
import { preventsSaving, validateStudioStep } from './validation';

export interface StepLeftOut {
  label: string;
  reason: string;
}

/** What leaving can keep of all that is unsaved: the steps to save, in their order, and the rest. */
export interface SavePlan {
  steps: readonly StudioStep[];
  leftOut: readonly StepLeftOut[];
}

export function savePlanOf(draft: StudioDraft, limits: StudioLimits): SavePlan {
  const isPublished = isPublishedStatus(draft.status);
  // The preview of a published story is left out before any validation; for other steps the first
  // error that prevents saving gives the reason.
  const obstacleTo = ({ key }: StudioStep): string | undefined =>
    key === 'preview' && isPublished
      ? '"Publish Changes" saves it'
      : validateStudioStep(key, draft, limits).find(preventsSaving)?.message;

  const unsaved = unsavedSteps(draft);
  const leftOut = unsaved.flatMap((step) => {
    const reason = obstacleTo(step);
    return reason ? [{ label: step.label, reason }] : [];
  });
  return { steps: unsaved.filter((step) => !obstacleTo(step)), leftOut };
}
