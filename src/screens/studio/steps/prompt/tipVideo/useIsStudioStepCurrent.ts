import { STUDIO_STEPS } from '@/screens/studio/draft/constants';
import type { StudioStepKey } from '@/services/studio/draftFields';
import { useStudioDraftStore } from '@/services/studio/draftStore';

/** Turns false as soon as the author leaves the step, while it is still on the screen. */
export function useIsStudioStepCurrent(key: StudioStepKey): boolean {
  return useStudioDraftStore((draft) => STUDIO_STEPS[draft.stepIndex]?.key === key);
}
