/*
 * Starts a Truecaller sign-in without a press, once the last login method, the server's login
 * options and the hidden splash screen all allow it. `hasFired` limits this to one try per mount,
 * and `hasEnded` notes that the try is over without a sign-in. `truecallerPending` holds from the
 * first render that is enabled until then, so it also covers the wait for the splash screen.
 */
import { useEffect, useRef, useState } from 'react';
import { useIsMounted } from '@/components/lifecycle/useIsMounted';
import { useLatest } from '@/components/lifecycle/useLatest';
import { authLogger } from '@/platform/diagnostics/logger';
import { useSplashHidden } from '@/platform/launchScreen/nativeSplash';
import { getLastLoginMethod } from '@/session/lastLoginMethod';
import { usePreAppConfigStore } from '@/session/preAppConfig';
import { signInWithTruecaller } from '@/session/signIn';
import { isTruecallerUsable } from '@/session/truecaller';

/**
 * Offers Truecaller by itself, once, to people who have signed in with it or never before. Whoever
 * waits for a code by then has chosen another way, and is left alone.
 */
export function useTruecallerAutoPrompt(isOnCodeStep: boolean): { truecallerPending: boolean } {
  // Read once on mount, so a login method stored while this screen is open doesn't change the
  // answer.
  const [isEligible] = useState(() => [null, 'truecaller'].includes(getLastLoginMethod()));
  const isOffered = usePreAppConfigStore(({ config }) =>
    config.login_options.some(({ type }) => type === 'truecaller'),
  );
  const isEnabled = isEligible && isOffered;
  const isSplashHidden = useSplashHidden();
  const hasFired = useRef(false);
  const isMounted = useIsMounted();
  const latest = useLatest({ isOnCodeStep });
  const [hasEnded, setHasEnded] = useState(false);

  useEffect(() => {
    if (!isEnabled || !isSplashHidden || hasFired.current) return;
    // Set before any await, so a later run of the effect, for instance after the config has
    // changed, can't prompt a second time.
    hasFired.current = true;

    const prompt = async () => {
      const isUsable = await isTruecallerUsable();
      if (!isMounted.current) return;
      if (!isUsable) authLogger.log('[Truecaller] not usable, skipping');
      // `latest` gives the step as it is after the await, since the person may have moved on while
      // the check ran.
      if (!isUsable || latest.current.isOnCodeStep) {
        setHasEnded(true);
        return;
      }
      const { status } = await signInWithTruecaller();
      authLogger.log('[Truecaller] auto-prompt result', { status });
      // After a success the signed-in app takes this screen's place.
      if (status !== 'success') setHasEnded(true);
    };
    authLogger.log('[Truecaller] auto-prompt firing', { isEnabled, isSplashHidden });
    prompt().catch((error: unknown) => {
      authLogger.error('Truecaller auto-prompt failed:', error);
      // A throw has to end the wait too, or `truecallerPending` would stay true.
      setHasEnded(true);
    });
  }, [isEnabled, isSplashHidden, isMounted, latest]);

  return { truecallerPending: isEnabled && !hasEnded };
}
