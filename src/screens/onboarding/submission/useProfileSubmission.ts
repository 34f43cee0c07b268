/*
 * Wraps createProfile for a screen: it closes the keyboard first, blocks a second attempt while
 * one runs, and turns a failure into a toast.
 */
import { useRef, useState } from 'react';
import { logger } from '@/platform/diagnostics/logger';
import { emitToastEvent } from '@/services/appEvents';
import { accountScope } from '@/services/session/accountScope';
import { createProfile } from './createProfile';
import { dismissKeyboardBeforeNavigation } from './dismissKeyboard';
import type { OnboardingNavigation } from './leaveOnboarding';
import type { NewProfile } from './profile';

/** Creates the profile, one attempt at a time; the user may try again after a failure. */
export function useProfileSubmission(navigation: OnboardingNavigation) {
  const [loading, setLoading] = useState(false);
  // A ref changes at once, while loading changes with the next render; two quick taps could both
  // still see loading as false.
  const isRunning = useRef(false);

  const submitProfile = async (profile: NewProfile): Promise<void> => {
    if (isRunning.current) return;
    isRunning.current = true;
    setLoading(true);
    // Taken before the first wait, so that it stands for the account that submitted.
    const { isCurrent } = accountScope();
    try {
      await dismissKeyboardBeforeNavigation();
      await createProfile(profile, navigation, isCurrent);
    } catch (error) {
      // A failure that arrives after the session is over is dropped without a toast.
      if (isCurrent()) {
        logger.error('[Onboarding] Failed to complete onboarding', error);
        emitToastEvent({ message: 'Failed to complete onboarding. Please try again.' });
      }
    }
    // Reached after success and failure alike, since the catch does not rethrow.
    isRunning.current = false;
    setLoading(false);
  };

  return { submitProfile, loading };
}
