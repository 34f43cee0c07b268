/*
 * Runs the step in which the user enters the code from a message: it holds the text, checks it,
 * asks for a new code and counts down after a resend. A typed code comes through
 * `handleVerifyOTP`; one read by `useSmsRetriever` waits in `readCode` until no other attempt
 * runs. Both end in `verify`. Verifying and resending each take a token from `begin`, and after an
 * await they touch this hook's state only while that token is the latest.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { authLogger } from '@/platform/diagnostics/logger';
import { keyboard } from '@/platform/input/keyboard';
import { logError } from '@/services/crashReporting';
import { useAuthStore } from '@/services/session/authStore';
import { authService } from './authService';
import { useSmsRetriever } from './useSmsRetriever';
import { verifyCode } from './verifyCode';

const RESEND_AFTER_S = 30;

type Activity = 'idle' | 'verifying' | 'resending';

interface OTPVerificationOptions {
  /** The number that the code was sent to; null while the code step is closed. */
  phoneNumber: string | null;
  onVerifySuccess?: () => void;
}

/** The code step: one activity at a time, of which only the latest may change what is shown. */
export function useOTPVerification({ phoneNumber, onVerifySuccess }: OTPVerificationOptions) {
  const clearError = useAuthStore((state) => state.clearError);
  const [otp, setOtpText] = useState('');
  const [errorMessage, setErrorMessage] = useState('');
  const [activity, setActivity] = useState<Activity>('idle');
  /** Read from the message, and not verified yet: another attempt may still run. */
  const [readCode, setReadCode] = useState<string | null>(null);
  const isSigningIn = useAuthStore((state) => state.isLoading);
  const latestRun = useRef<object>(null);
  const { timeLeft, startTimer } = useResendCountdown();

  /** Returns whether the activity is still the one that the screen waits for. */
  const begin = useCallback((begun: Activity) => {
    // A new object equals only itself, so its identity marks the run without a counter.
    const run = {};
    latestRun.current = run;
    setActivity(begun);
    return () => latestRun.current === run;
  }, []);

  const setOtp = useCallback(
    (text: string) => {
      setOtpText(text);
      // Changing the text drops a code that still waits, so typing over it keeps it from being
      // verified.
      setReadCode(null);
      setErrorMessage('');
      clearError();
    },
    [clearError],
  );

  const verify = useCallback(
    async (code: string, autoRead: boolean) => {
      // The store is asked directly, since the value from the last render may be stale and let two
      // sign-ins overlap.
      if (phoneNumber === null || useAuthStore.getState().isLoading) return;
      const isAwaited = begin('verifying');
      setErrorMessage('');
      clearError();
      keyboard.dismiss();
      try {
        await verifyCode({ phoneNumber, code, autoRead, onVerifySuccess });
      } catch (error) {
        authLogger.error('OTP verification failed:', error);
        if (isAwaited()) setErrorMessage('Invalid OTP. Please try again.');
      } finally {
        if (isAwaited()) setActivity('idle');
      }
    },
    [phoneNumber, onVerifySuccess, begin, clearError],
  );

  const { autoRead } = useSmsRetriever({
    showOTP: phoneNumber !== null,
    onCode: (code) => {
      // The order matters: `setOtp` clears `readCode`, so the other way round the code would be
      // lost.
      setOtp(code);
      setReadCode(code);
    },
  });

  useEffect(() => {
    // The end of a running attempt changes a dependency, which brings the waiting code back here.
    // It is taken out before use, so it is tried once.
    if (readCode === null || isSigningIn || activity === 'verifying') return;
    setReadCode(null);
    // The attempt that it waited for may have signed the user in, which leaves nothing to verify.
    if (!useAuthStore.getState().isAuthenticated) void verify(readCode, true);
  }, [readCode, isSigningIn, activity, verify]);

  const handleVerifyOTP = useCallback(
    (code: string) => void verify(code, autoRead),
    [verify, autoRead],
  );

  const handleResendOTP = useCallback(async () => {
    if (phoneNumber === null || activity !== 'idle') return;
    const isAwaited = begin('resending');
    try {
      await authService.sendOTP(phoneNumber);
      // After a reset during the request, the text and the countdown belong to the newer run.
      if (!isAwaited()) return;
      startTimer();
      setOtp('');
    } catch (error) {
      logError(error, { context: 'handleResendOTP' });
      if (isAwaited()) setErrorMessage('Failed to resend OTP. Please try again.');
    } finally {
      if (isAwaited()) setActivity('idle');
    }
  }, [phoneNumber, activity, begin, startTimer, setOtp]);

  /** What still runs is abandoned: a success signs in, a failure shows nowhere. */
  const resetOtpState = useCallback(() => {
    begin('idle');
    setOtp('');
    startTimer();
  }, [begin, setOtp, startTimer]);

  return {
    otp,
    setOtp,
    timeLeft,
    isResending: activity === 'resending',
    errorMessage: readCode === null ? errorMessage : '',
    loading: activity === 'verifying' || readCode !== null,
    handleVerifyOTP,
    handleResendOTP,
    resetOtpState,
    startTimer,
  };
}

/**
 * Counts down by one timeout at a time: each tick sets a new number, which runs the effect again
 * and arms the next, until zero.
 */
function useResendCountdown() {
  const [timeLeft, setTimeLeft] = useState(0);
  const endsAt = useRef(0);
  useEffect(() => {
    if (timeLeft === 0) return;
    const timer = setTimeout(() => {
      // Timers stand still while the user looks for the message in another app.
      const remaining = Math.round((endsAt.current - Date.now()) / 1000);
      // If the count stands at 20 and 12 seconds pass before the timer fires, 8 is shown and not
      // 19. The step of at least one keeps the count going, since an unchanged number would not
      // run the effect again.
      setTimeLeft(Math.max(0, Math.min(timeLeft - 1, remaining)));
    }, 1000);
    return () => clearTimeout(timer);
  }, [timeLeft]);

  const startTimer = useCallback(() => {
    // The end is stored before the count starts, because each tick measures against it.
    endsAt.current = Date.now() + RESEND_AFTER_S * 1000;
    setTimeLeft(RESEND_AFTER_S);
  }, []);
  return { timeLeft, startTimer };
}
