/*
 * Holds the multi-step form together: one hook keeps the answers, another the current step, and
 * the screen renders the step with that index inside the shared layout. Next reports the step,
 * then advances or, on the last one, submits the draft; Skip submits an empty draft from whichever
 * step is showing. The draft lives above the steps, so going back finds the answers still there.
 * While a submission loads, Next, Skip and Back have no effect.
 */
import { useEffect, useRef } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { useLatest } from '@/components/lifecycle/useLatest';
import { Text } from '@/components/text/Text';
import { onBackPress } from '@/platform/input/backPress';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { useUserConfigQuery } from '@/services/userConfig/userConfigQuery';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';
import { OnboardingLayout } from '../OnboardingLayout';
import { type OnboardingScreenProps, useOnboardingScreen } from '../useOnboardingScreen';
import { AgeStep, GenderStep } from './ChoiceStep';
import { NameStep } from './NameStep';
import { OnboardingHeader } from './OnboardingHeader';
import { PrimaryCTAButton } from './PrimaryCTAButton';
import { COPY, findAgeBucket } from './steps';
import { useMultiStepSubmission } from './useMultiStepSubmission';
import { EMPTY_DRAFT, type OnboardingDraft, useOnboardingDraft } from './useOnboardingDraft';
import { useStepNavigation } from './useStepNavigation';

interface StepReport {
  itemType: string;
  viewedEvent: string;
  /**
   * Gives the answer as text, or an empty string where there is none.
   */
  valueOf(draft: OnboardingDraft): string;
}

/** How analytics calls the steps and their answers. */
const STEP_REPORTS: readonly StepReport[] = [
  {
    itemType: 'name',
    viewedEvent: ANALYTICS_EVENTS.ONBOARDING_NAME_SCREEN_VIEWED,
    valueOf: ({ name }) => name.trim(),
  },
  {
    itemType: 'gender',
    viewedEvent: ANALYTICS_EVENTS.ONBOARDING_GENDER_SCREEN_VIEWED,
    valueOf: ({ gender }) => gender ?? '',
  },
  {
    itemType: 'age',
    viewedEvent: ANALYTICS_EVENTS.ONBOARDING_AGE_SCREEN_VIEWED,
    // Reports the label that the user saw, such as 'Above 45+', and not the bucket's id.
    valueOf: ({ ageBucketId }) => findAgeBucket(ageBucketId)?.label ?? '',
  },
];

/** Name, gender and age, each on a page of its own. */
export function MultiStepOnboardingScreen({ navigation }: OnboardingScreenProps) {
  const { userConfig } = useUserConfigQuery();
  const { draft, isStepValid, setName, setGender, setAgeBucketId } = useOnboardingDraft();
  const { currentStep, isFirstStep, isLastStep, goNext, goBack } = useStepNavigation();
  const { submit, loading } = useMultiStepSubmission({ navigation });
  useOnboardingScreen(navigation, loading);
  useViewedEvents(currentStep);
  // True means that the press was dealt with here. During a submission it is swallowed without a
  // move, so the user neither leaves the page nor changes the step under it.
  useBrowserBack(() => {
    if (isFirstStep || !navigation.isFocused()) return false;
    if (!loading) goBack();
    return true;
  });

  // Looked up by index, so the order of STEP_REPORTS must match the steps rendered below: 0 is
  // name, 1 gender, 2 age.
  const report = STEP_REPORTS[currentStep];
  const isAnswered = isStepValid[currentStep] === true;

  // The Enter key in the name field calls this without going through the button, so the button's
  // disabled state is not enough and the checks are made here as well.
  const next = () => {
    if (!isAnswered || loading) return;
    // Sent before the move, so that the completion comes ahead of the next step's viewed event,
    // which an effect sends after the render.
    trackEvent(ANALYTICS_EVENTS.ONBOARDING_STEP_COMPLETED, {
      item_type: report?.itemType,
      item_value: report?.valueOf(draft),
    });
    if (isLastStep) void submit(draft);
    else goNext();
  };
  const skip = () => {
    if (loading) return;
    trackEvent(ANALYTICS_EVENTS.ONBOARDING_SKIPPED, { item_type: report?.itemType });
    // The current draft is left out on purpose: a name typed before the skip is not sent.
    void submit(EMPTY_DRAFT);
  };

  return (
    <OnboardingLayout
      header={
        <OnboardingHeader
          currentStep={currentStep}
          showBack={!isFirstStep}
          showSkip={userConfig?.skip_onboarding === true}
          disabled={loading}
          onBack={goBack}
          onSkip={skip}
        />
      }
      footer={
        <>
          {isFirstStep && <Text style={styles.footnote}>{COPY.step1.footnote}</Text>}
          <PrimaryCTAButton
            label={COPY.next}
            onPress={next}
            disabled={!isAnswered}
            loading={loading}
          />
        </>
      }
    >
      {currentStep === 0 && (
        <NameStep
          name={draft.name}
          avatarUrl={userConfig?.onboarding_featured_avatar_url}
          message={userConfig?.onboarding_featured_avatar_message}
          onChange={setName}
          onEnter={next}
        />
      )}
      {currentStep === 1 && <GenderStep value={draft.gender} onChange={setGender} />}
      {currentStep === 2 && <AgeStep value={draft.ageBucketId} onChange={setAgeBucketId} />}
    </OnboardingLayout>
  );
}

/** Reports each step the first time that it shows. */
function useViewedEvents(currentStep: number): void {
  // A ref outlives renders and causes none. Going from name to gender, back and forth again
  // therefore sends two events, not four.
  const reported = useRef(new Set<number>());
  useEffect(() => {
    const event = STEP_REPORTS[currentStep]?.viewedEvent;
    if (!event || reported.current.has(currentStep)) return;
    reported.current.add(currentStep);
    trackEvent(event);
  }, [currentStep]);
}

/** A browser's back button would leave the page, and the answers with it. */
function useBrowserBack(handle: () => boolean): void {
  // The handler closes over the step and the loading flag of one render. Looking it up through
  // latest.current at each press keeps the listener from being tied to the render that registered
  // it.
  const latest = useLatest(handle);
  useEffect(() => {
    // What onBackPress returns becomes the effect's cleanup. On other platforms the effect does
    // nothing.
    if (Platform.OS === 'web') return onBackPress(() => latest.current());
  }, [latest]);
}

const styles = StyleSheet.create({
  footnote: { ...typographyTokens.body3, color: palette.neutral[600], textAlign: 'center' },
});
