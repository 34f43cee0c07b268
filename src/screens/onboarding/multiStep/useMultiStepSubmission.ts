/*
 * Turns the answers of the step form into the profile to send, where the age goes out as the two
 * bounds of its bucket.
 */
import type { OnboardingNavigation } from '../submission/leaveOnboarding';
import { NO_NAME } from '../submission/profile';
import { useProfileSubmission } from '../submission/useProfileSubmission';
import { findAgeBucket } from './steps';
import type { OnboardingDraft } from './useOnboardingDraft';

export function useMultiStepSubmission({ navigation }: { navigation: OnboardingNavigation }) {
  const { submitProfile, loading } = useProfileSubmission(navigation);

  const submit = ({ name, gender, ageBucketId }: OnboardingDraft) => {
    const bucket = findAgeBucket(ageBucketId);
    // What was left unanswered still gets a value: NO_NAME for a blank name, an empty gender, 0
    // for both ages.
    return submitProfile({
      name: name.trim() || NO_NAME,
      gender: gender ?? '',
      age: bucket?.lower ?? 0,
      ageUpper: bucket?.upper ?? 0,
    });
  };

  return { submit, loading };
}
