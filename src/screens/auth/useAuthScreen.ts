/*
 * Gathers phone entry, code entry and social sign-in into one object for the views. The number a
 * code was sent to decides the step: null shows the form, a value shows the code step. A sent code
 * sets that number and starts the timer, while going back clears it together with the code's own
 * state. One busy flag, drawn from the session store and the Truecaller prompt, blocks the phone,
 * social and primary actions alike.
 */
import { useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native-gesture-handler';
import { keyboard } from '@/platform/input/keyboard';
import { useReportFullyDrawnWhenReady } from '@/platform/launchScreen/nativeSplash';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { useAuthStore } from '@/services/session/authStore';
import { useAuthBackHandler } from './controllers/useAuthBackHandler';
import { useAuthLayout } from './controllers/useAuthLayout';
import { useCoveredUntilKnown } from './controllers/useCoveredUntilKnown';
import { useOTPVerification } from './controllers/useOTPVerification';
import { usePhoneAuth } from './controllers/usePhoneAuth';
import { usePhoneAutofocus } from './controllers/usePhoneAutofocus';
import { useSocialSignIn } from './controllers/useSocialSignIn';
import { useTruecallerAutoPrompt } from './controllers/useTruecallerAutoPrompt';
import { getDefaultCountry } from './countries';

export type AuthScreenState = ReturnType<typeof useAuthScreen>;

/** The only one whose numbers can sign in so far. */
const country = getDefaultCountry();

/** Joins the steps and the ways of signing in; the views get what they show from here. */
export function useAuthScreen() {
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  /** The number that the code went to: the form may hold another one by then. */
  const [codeNumber, setCodeNumber] = useState<string | null>(null);
  // The step is derived from the number instead of being stored beside it, so the code step can't
  // be open without a number to verify.
  const showOTP = codeNumber !== null;

  const isSigningIn = useAuthStore((state) => state.isLoading);
  const storeError = useAuthStore((state) => state.error?.message);
  const clearError = useAuthStore((state) => state.clearError);

  useCoveredUntilKnown();
  const { layout, forcePhone, truecallerProbePending, isSettled, ...transition } = useAuthLayout();
  const { actions, loading } = useSocialSignIn();
  const { truecallerPending } = useTruecallerAutoPrompt(showOTP);
  // Either wait blocks the form and the buttons, so two ways of signing in don't run at once.
  const isBusy = isSigningIn || truecallerPending;

  const code = useOTPVerification({ phoneNumber: codeNumber });
  const { startTimer, resetOtpState } = code;
  // Runs once the phone controller reports a sent code. The sheet is closed too, because it would
  // otherwise still be open when the user comes back to the form.
  const openCodeStep = (phoneNumber: string) => {
    setCodeNumber(phoneNumber);
    setIsSheetOpen(false);
    startTimer();
  };
  // Serves the back handler, the back button and the change of number alike, so each of them also
  // drops the typed code's state.
  const closeCodeStep = () => {
    setCodeNumber(null);
    resetOtpState();
  };
  useAuthBackHandler({ showOTP, onBackFromOTP: closeCodeStep });

  const phone = usePhoneAuth({
    onOtpSent: openCodeStep,
    clearError,
    phoneLength: country.phone_length,
    isBlocked: isBusy,
  });

  // The keyboard goes first, so that it doesn't stay up over the sheet.
  const openSheet = () => {
    keyboard.dismiss();
    setIsSheetOpen(true);
  };
  const closeSheet = () => setIsSheetOpen(false);

  useEffect(() => trackEvent(ANALYTICS_EVENTS.AUTH_SCREEN_VIEWED), []);
  const isFullyDrawn = useReportFullyDrawnWhenReady(true);
  const numberInputRef = useRef<TextInput>(null);
  // The number field takes focus only when it is the thing in view: no code step, no sheet, the
  // phone layout settled and drawn, and no Truecaller prompt waiting. Dropping a condition could
  // raise the keyboard over something else.
  usePhoneAutofocus(
    numberInputRef,
    !showOTP &&
      !isSheetOpen &&
      layout.mode === 'phone' &&
      isSettled &&
      isFullyDrawn &&
      !truecallerPending,
  );

  const { primaryMethod, showOtherMethods, showPhoneSecondary } = layout;
  // With no primary method the press does nothing. The Truecaller button also spins while its
  // probe or prompt is pending, but other methods spin just for their own loading.
  return {
    layout,
    ...transition,
    isFullyDrawn,
    sheet: { visible: isSheetOpen, onClose: closeSheet },
    social: { actions, loading, disabled: isBusy },
    phoneForm: {
      country,
      phoneNumber: phone.phoneNumber,
      onPhoneChange: phone.setPhoneNumber,
      onContinue: phone.handleContinue,
      onOtherMethods: openSheet,
      loading: phone.loading || isBusy,
      isValid: phone.isPhoneValid,
      inputRef: numberInputRef,
      showOtherMethods,
    },
    primary: {
      onPress: primaryMethod ? actions[primaryMethod] : () => {},
      loading:
        (primaryMethod !== null && loading[primaryMethod]) ||
        (primaryMethod === 'truecaller' && (truecallerPending || truecallerProbePending)),
      onOtherMethods: showOtherMethods ? openSheet : undefined,
      onPhonePress: showPhoneSecondary ? forcePhone : undefined,
      disabled: isBusy,
    },
    codeStep: {
      isOpen: showOTP,
      form: {
        phoneNumber: codeNumber ?? '',
        countryCode: country.phone_code,
        otp: code.otp,
        onOtpChange: code.setOtp,
        onVerify: code.handleVerifyOTP,
        onResend: code.handleResendOTP,
        onBack: closeCodeStep,
        onChangePhone: closeCodeStep,
        timeLeft: code.timeLeft,
        isResending: code.isResending,
        loading: code.loading || isSigningIn,
        errorMessage: code.errorMessage,
        storeError,
      },
    },
  };
}
