/*
 * Keeps the typed number, requests a code for it and moves on to the code step once the request
 * has succeeded. A send holds the `isSending` lock, and `loading` mirrors that lock for the
 * screen. Success hands over to a short timer, which releases the lock and calls `onOtpSent`; a
 * failure shows a toast and releases the lock at once.
 */
import { useEffect, useRef, useState } from 'react';
import { authLogger } from '@/platform/diagnostics/logger';
import { showSystemToast } from '@/platform/feedback/systemToast';
import { MMKV_KEYS, setItem } from '@/platform/storage/storage';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { logError } from '@/services/crashReporting';
import { authService } from './authService';

const CODE_STEP_DELAY_MS = 150;

interface PhoneAuthOptions {
  /** Opens the code step for the number that the code was sent to. */
  onOtpSent: (phoneNumber: string) => void;
  clearError: () => void;
  phoneLength?: number;
  /** Another sign-in is under way. */
  isBlocked: boolean;
}

/** The number step. `loading` lasts until the code step has opened. */
export function usePhoneAuth({
  onOtpSent,
  clearError,
  phoneLength = 10,
  isBlocked,
}: PhoneAuthOptions) {
  const [phoneNumber, setPhoneNumber] = useState('');
  const [loading, setLoading] = useState(false);
  // The keyboard's send key can repeat faster than the screen is drawn.
  const isSending = useRef(false);
  const isClosed = useRef(false);
  const codeStepTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    // Set again on each mount, because React's strict mode runs the cleanup and then the effect
    // once more with the same refs.
    isClosed.current = false;
    return () => {
      isClosed.current = true;
      clearTimeout(codeStepTimer.current);
    };
  }, []);

  // Both tests are needed: with a length of 10, "12345 6789" is long enough but fails on the
  // space.
  const isPhoneValid = phoneNumber.length === phoneLength && /^\d+$/.test(phoneNumber);

  const handleContinue = async () => {
    if (!isPhoneValid || isBlocked || isSending.current) return;
    const setSending = (sending: boolean) => {
      isSending.current = sending;
      setLoading(sending);
    };

    setSending(true);
    try {
      await authService.sendOTP(phoneNumber);
    } catch (error) {
      authLogger.log('[API] sendOTP', error);
      // `Object(error)` turns a thrown null or undefined into an empty object, so reading
      // `message` can't throw.
      const { message } = Object(error) as { message?: string };
      showSystemToast(message || 'Failed to send OTP. Please try again later.');
      setSending(false);
      return;
    }

    // The request may outlast the screen, and a timer started after the cleanup would have nothing
    // left to clear it.
    if (!isClosed.current) {
      codeStepTimer.current = setTimeout(() => {
        setSending(false);
        onOtpSent(phoneNumber);
        clearError();
      }, CODE_STEP_DELAY_MS);
    }
    // The code has been sent by now, so a failure in here is logged and doesn't hold up the code
    // step.
    try {
      trackEvent(ANALYTICS_EVENTS.AUTH_ITEM_CLICKED, { item: 'phone' });
      trackEvent(ANALYTICS_EVENTS.OTP_REQUESTED);
      setItem(MMKV_KEYS.authItemSource, 'phone');
    } catch (error) {
      logError(error, { context: 'handleContinue' });
    }
  };

  return { phoneNumber, setPhoneNumber, isPhoneValid, handleContinue, loading };
}
