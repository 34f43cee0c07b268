/*
 * Sends the values of the one-page form as a profile, with a trimmed name or NO_NAME for a blank
 * one.
 */
import type { OnboardingNavigation } from '../submission/leaveOnboarding';
import { type NewProfile, NO_NAME } from '../submission/profile';
import { useProfileSubmission } from '../submission/useProfileSubmission';

type FormValues = Pick<NewProfile, 'name' | 'gender' | 'age'>;

/**
 * Overrides are spread last and go out as given, untrimmed; a key they leave out keeps the form's
 * value.
 */
export function useOnboardingSubmission({
  name,
  gender,
  age,
  navigation,
}: FormValues & { navigation: OnboardingNavigation }) {
  const { submitProfile, loading } = useProfileSubmission(navigation);

  /** Sends the form, or what replaces its values. */
  const submitOnboarding = (overrides: Partial<FormValues> = {}) =>
    submitProfile({ name: name.trim() || NO_NAME, gender, age, ...overrides });

  return { submitOnboarding, loading };
}
