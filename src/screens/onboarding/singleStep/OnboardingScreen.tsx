/*
 * Puts the profile form on one page and joins its parts: one hook keeps the entries, another sends
 * them, and the components below only show values and report changes. Until the stored entries
 * have been read, a loader takes the place of the form. The age is picked in a sheet that lies
 * beside the layout and opens from the age field. Sending and skipping end in the same call, the
 * second with values of its own.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AgePickerModal } from '@/components/agePicker/AgePickerModal';
import { Loader } from '@/components/loader/Loader';
import { keyboard } from '@/platform/input/keyboard';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { emitToastEvent } from '@/services/appEvents';
import { useUserConfigQuery } from '@/services/userConfig/userConfigQuery';
import { isReadableName } from '@/values/displayName';
import { OnboardingLayout } from '../OnboardingLayout';
import { NO_NAME } from '../submission/profile';
import { type OnboardingScreenProps, useOnboardingScreen } from '../useOnboardingScreen';
import { AgeSelector } from './AgeSelector';
import { GenderSelection } from './GenderSelection';
import { NameInputField } from './NameInputField';
import { OnboardingHeader } from './OnboardingHeader';
import { OnboardingSubmitButton } from './OnboardingSubmitButton';
import { styles } from './styles';
import { useOnboardingForm } from './useOnboardingForm';
import { useOnboardingSubmission } from './useOnboardingSubmission';

/** Name, age and gender on one page. */
export function OnboardingScreen({ navigation }: OnboardingScreenProps) {
  const { userConfig } = useUserConfigQuery();
  const form = useOnboardingForm();
  const { name, gender, age, setAge, nameInputRef } = form;
  const { submitOnboarding, loading } = useOnboardingSubmission({ name, gender, age, navigation });
  useOnboardingScreen(navigation, loading);

  // Only the sheet's visibility lives here. Saving writes the age into the form, closing just
  // hides the sheet, so leaving it without saving keeps the old age.
  const [isAgeSheetOpen, setAgeSheetOpen] = useState(false);
  const openAgeSheet = () => {
    // The field gives up its focus before the sheet opens, so that typing does not go on beneath
    // it.
    nameInputRef.current?.blur();
    keyboard.dismiss();
    setAgeSheetOpen(true);
  };

  const submit = () => {
    if (form.isFormValid) return submitOnboarding();
    // Reached only when the form is not valid, so once name and age are there it can only be the
    // gender. With 'Ari' and age 0 the message asks for the age.
    const missing = !isReadableName(name) ? 'name' : age === 0 ? 'age' : 'gender';
    emitToastEvent({ message: `Please enter your ${missing}` });
  };
  const skip = () => {
    trackEvent(ANALYTICS_EVENTS.ONBOARDING_SKIPPED);
    // All three values are given, since any left out would be taken from the form and sent along.
    void submitOnboarding({ name: NO_NAME, gender: '', age: 0 });
  };

  // The name field decides on its focus when it mounts, so it must not appear before the stored
  // name is known.
  if (form.hydrating) {
    return (
      <SafeAreaView edges={['top', 'bottom']} style={styles.loading}>
        <Loader size="medium" />
      </SafeAreaView>
    );
  }
  return (
    <>
      <OnboardingLayout
        header={
          <OnboardingHeader
            showSkip={userConfig?.skip_onboarding === true}
            loading={loading}
            onSkip={skip}
          />
        }
        footer={
          <OnboardingSubmitButton onPress={submit} loading={loading} disabled={!form.isFormValid} />
        }
      >
        <View style={styles.form}>
          <NameInputField value={name} onChangeText={form.setName} inputRef={nameInputRef} />
          <AgeSelector age={age} onPress={openAgeSheet} />
          <GenderSelection selectedGender={gender} onSelect={form.setGender} />
        </View>
      </OnboardingLayout>
      <AgePickerModal
        visible={isAgeSheetOpen}
        initialAge={age}
        onSave={setAge}
        onClose={() => setAgeSheetOpen(false)}
      />
    </>
  );
}
