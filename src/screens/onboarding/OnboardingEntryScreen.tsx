import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useUserConfigQuery } from '@/services/userConfig/userConfigQuery';
import { MultiStepOnboardingScreen } from './multiStep/MultiStepOnboardingScreen';
import { OnboardingScreen } from './singleStep/OnboardingScreen';

/** Lets a new user create a profile, on one page or in steps, as the server chooses. */
export function OnboardingEntryScreen() {
  const navigation = useNavigation();
  const { userConfig, isLoadingConfig, isFetchingConfig } = useUserConfigQuery(true);
  const isSingleStep = userConfig?.single_step_onboarding_enabled;

  const isUndecided = isLoadingConfig || (isFetchingConfig && isSingleStep === undefined);
  // Loading the configuration again must not take away what the user has entered since.
  const [hasBegun, setHasBegun] = useState(false);
  if (!isUndecided && !hasBegun) setHasBegun(true);
  if (isUndecided && !hasBegun) return null;

  return isSingleStep === true ? (
    <OnboardingScreen navigation={navigation} />
  ) : (
    <MultiStepOnboardingScreen navigation={navigation} />
  );
}
