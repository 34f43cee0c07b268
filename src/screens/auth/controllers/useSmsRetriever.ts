/*
 * Listens for a text message while the screen is mounted, extracts the code from it and passes the
 * code to `onCode`. The options are read through `latest` when a message comes in, so the effect
 * doesn't list them as dependencies.
 */
import { useEffect, useState } from 'react';
import { useLatest } from '@/components/lifecycle/useLatest';
import { authLogger } from '@/platform/diagnostics/logger';
import { smsRetriever } from '@/platform/identity/smsCode';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';

interface SmsRetrieverOptions {
  showOTP: boolean;
  onCode: (code: string) => void;
}

/** Reads the code from the text message. `autoRead` tells that one has come this way. */
export function useSmsRetriever(options: SmsRetrieverOptions) {
  const [autoRead, setAutoRead] = useState(false);
  const latest = useLatest(options);

  useEffect(() => {
    const read = async (message: string) => {
      try {
        const code = await smsRetriever.extractOtpFromMessage(message);
        // Checked after the await, so a code that is extracted once the code step has closed is
        // dropped.
        if (!code || !latest.current.showOTP) return;
        trackEvent(ANALYTICS_EVENTS.OTP_RECEIVED);
        setAutoRead(true);
        latest.current.onCode(code);
      } catch (error) {
        authLogger.error('[SMS Retriever] Failed to process SMS:', error);
      }
    };

    // The listener is added before the retriever starts, so that an early message finds it in
    // place.
    smsRetriever.addEventListener('SmsRetrieverSmsReceived', ({ message }) => void read(message));
    smsRetriever.startSmsRetriever().catch((error: unknown) => {
      authLogger.error('[SMS Retriever] Failed to start:', error);
    });
    return () => {
      smsRetriever.removeAllListeners();
      // The screen is going away, so a failed stop is swallowed instead of becoming an unhandled
      // rejection.
      smsRetriever.stopSmsRetriever().catch(() => undefined);
    };
  }, [latest]);

  return { autoRead };
}
