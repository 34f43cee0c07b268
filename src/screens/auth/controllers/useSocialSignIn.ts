/*
 * Sends the Apple, Google and Truecaller buttons down one path: `run` records the choice, clears
 * the old error and awaits the matching entry of `SIGN_INS`. The running method is the only state
 * kept here, and the three loading flags are derived from it, so at most one of them is true.
 */
import { useState } from 'react';
import { authLogger } from '@/platform/diagnostics/logger';
import { MMKV_KEYS, setItem } from '@/platform/storage/storage';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { useAuthStore } from '@/services/session/authStore';
import { signInWithApple, signInWithGoogle, signInWithTruecaller } from '@/session/signIn';
import type { SocialMethod } from '../authLayout';

export type SocialActions = Record<SocialMethod, () => void>;
export type SocialLoading = Record<SocialMethod, boolean>;

/**
 * Typed as a full record, so a method added to `SocialMethod` doesn't compile until it has a
 * sign-in here.
 */
const SIGN_INS: Record<SocialMethod, () => Promise<unknown>> = {
  apple: signInWithApple,
  google: signInWithGoogle,
  // The outcome comes back as a `status`, which is logged and not passed on.
  async truecaller() {
    const { status } = await signInWithTruecaller();
    authLogger.log('[Truecaller] manual sign-in result', { status });
  },
};

/** One action for each social method, and which one runs. Failures are only logged. */
export function useSocialSignIn(): { actions: SocialActions; loading: SocialLoading } {
  const [running, setRunning] = useState<SocialMethod | null>(null);

  const run = async (item: SocialMethod) => {
    // Read from the store at the moment of the press, not from a value captured by an earlier
    // render.
    const { isLoading, clearError } = useAuthStore.getState();
    if (isLoading) return;
    trackEvent(ANALYTICS_EVENTS.AUTH_ITEM_CLICKED, { item });
    setItem(MMKV_KEYS.authItemSource, item);
    clearError();
    setRunning(item);
    try {
      await SIGN_INS[item]();
    } catch (error) {
      authLogger.error(`${item} sign-in failed:`, error);
    }
    // If Google has started before an Apple call returns, `current` is 'google' and stays, so the
    // late return doesn't clear the other button's flag.
    setRunning((current) => (current === item ? null : current));
  };

  const actions = {
    apple: () => void run('apple'),
    google: () => void run('google'),
    truecaller: () => void run('truecaller'),
  };

  const loading = {
    apple: running === 'apple',
    google: running === 'google',
    truecaller: running === 'truecaller',
  };

  return { actions, loading };
}
