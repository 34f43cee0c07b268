import { logger } from '@/platform/diagnostics/logger';
import { getUserConfig } from '@/services/userConfig/userConfigCache';

/** What the server holds of the account's profile. */
export const onboardingService = {
  /** From the configuration that the device keeps; null when it has no answer. */
  async getOnboardingStatus(): Promise<boolean | null> {
    const completed = (await getUserConfig())?.onboarding_completed;
    return typeof completed === 'boolean' ? completed : null;
  },

  /** Sends nothing: the server learns of a profile from the request that creates it. */
  async updateOnboardingStatus(isComplete: boolean): Promise<void> {
    logger.log('[OnboardingService] Onboarding status update requested', isComplete);
  },
};
