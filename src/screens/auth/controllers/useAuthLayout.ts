/*
 * Gathers what decides the face of the sign-in screen, resolves it to a layout and passes that
 * through the transition. Callers therefore get the layout on show, which lags behind the resolved
 * one during a fade.
 */
import { useState } from 'react';
import { Platform } from 'react-native';
import { getLastLoginMethod } from '@/session/lastLoginMethod';
import { usePreAppConfigStore } from '@/session/preAppConfig';
import { resolveAuthLayout } from '../authLayout';
import { useAuthLayoutTransition } from './useAuthLayoutTransition';
import { useTruecallerAvailability } from './useTruecallerAvailability';

/** A browser stands in for the Android app. */
const PLATFORM = Platform.OS === 'ios' ? 'ios' : 'android';

/** Which face the screen shows, and its change to another one. */
export function useAuthLayout() {
  const loginOptions = usePreAppConfigStore(({ config }) => config.login_options);
  // The initialiser runs once at mount, so a method recorded later does not rearrange the open
  // screen.
  const [lastLoginMethod] = useState(getLastLoginMethod);
  // Goes one way: nothing here sets it back while the screen is mounted.
  const [phoneForced, setPhoneForced] = useState(false);
  const truecaller = useTruecallerAvailability(
    loginOptions.some(({ type }) => type === 'truecaller'),
  );

  const layout = resolveAuthLayout({
    loginOptions,
    lastLoginMethod,
    platform: PLATFORM,
    truecaller,
    phoneForced,
  });

  return {
    ...useAuthLayoutTransition(layout),
    forcePhone: () => setPhoneForced(true),
    truecallerProbePending: truecaller === 'pending',
  };
}
