import type { StudioDraft } from '@/services/studio/draftStore';
import { isPublishedStatus } from '@/services/studio/storyStatus';
import type { StudioLimits, StudioStep } from './constants';
import { hasOwnChanges, isStepDirty, stepAt, unsavedSteps } from './stepRules';
import { validateStudioStep } from './validation';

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
  const obstacleTo = ({ key }: StudioStep): string | undefined =>
    key === 'preview' && isPublished
      ? '"Publish Changes" saves it'
      : validateStudioStep(key, draft, limits)[0]?.message;

  const unsaved = unsavedSteps(draft);
  const saved = new Set(unsaved.filter((step) => !obstacleTo(step)));
  const isLastUnfinished = unsaved.some((step) => step.key === 'preview' && !saved.has(step));

  // A draft's first step saves the name and the audience too, while its last one is not finished.
  const basics = stepAt(0);
  const savesShared =
    !isPublished && isLastUnfinished && isStepDirty(draft, basics.key) && !obstacleTo(basics);
  if (savesShared) saved.add(basics);

  const leftOut = unsaved.flatMap((step) => {
    const reason = obstacleTo(step);
    const isCovered = savesShared && !hasOwnChanges(draft, step.key);
    return reason && !isCovered ? [{ label: step.label, reason }] : [];
  });
  return { steps: [...saved], leftOut };
}
