import { useEffect } from 'react';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { useScreenRecording } from '@/services/analytics/screenRecording';
import { useIsOnboardingComplete } from '@/services/session/onboardingStore';
import { type OnboardingNavigation, showMainTabs } from './submission/leaveOnboarding';

export interface OnboardingScreenProps {
  navigation: OnboardingNavigation & { isFocused(): boolean };
}

/**
 * What both ways of creating a profile do while they show. They leave for the main tabs once the
 * account has a profile from elsewhere; a submission of their own finds its own way out.
 */
export function useOnboardingScreen(
  navigation: OnboardingScreenProps['navigation'],
  isSubmitting: boolean,
): void {
  useScreenRecording({ screenName: ROOT_STACK_SCREENS.ONBOARDING });

  const isComplete = useIsOnboardingComplete();
  useEffect(() => {
    if (isComplete && !isSubmitting && navigation.isFocused()) showMainTabs(navigation);
  }, [isComplete, isSubmitting, navigation]);
}
