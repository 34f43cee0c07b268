import { useState } from 'react';
import { isNameValid } from './steps';

export interface OnboardingDraft {
  name: string;
  /** An id of `GENDER_OPTIONS`. */
  gender: string | null;
  /** An id of `AGE_BUCKETS`. */
  ageBucketId: string | null;
}

export const EMPTY_DRAFT: OnboardingDraft = { name: '', gender: null, ageBucketId: null };

/** The answers so far; they live as long as the screen. */
export function useOnboardingDraft() {
  const [draft, setDraft] = useState(EMPTY_DRAFT);
  const change = (part: Partial<OnboardingDraft>) =>
    setDraft((current) => ({ ...current, ...part }));
  const setters = {
    setName: (name: string) => change({ name }),
    setGender: (gender: string) => change({ gender }),
    setAgeBucketId: (ageBucketId: string) => change({ ageBucketId }),
  };

  /** Whether each step has its answer. */
  const isStepValid = [
    isNameValid(draft.name),
    draft.gender !== null,
    draft.ageBucketId !== null,
  ] as const;
  return { draft, isStepValid, ...setters };
}
