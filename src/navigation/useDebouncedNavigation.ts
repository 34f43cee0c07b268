/*
 * Wraps the screen's navigation so that calls to `navigate` too close to the last forwarded one
 * are ignored.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { NAVIGATION_WINDOW_MS } from './messageNavGuard';
import type { RootNavigation, RootParams, RouteName } from './routes';

/**
 * Parameters may be left out only where the route accepts undefined: `Main` can go alone, `Read`
 * needs its `bot`.
 */
type NavigateArguments = {
  [Name in RouteName]: undefined extends RootParams[Name]
    ? [route: Name, params?: RootParams[Name], options?: NavigateOptions]
    : [route: Name, params: RootParams[Name], options?: NavigateOptions];
}[RouteName];

interface NavigateOptions {
  merge?: boolean;
  pop?: boolean;
}

/** The calling screen's navigation, with a `navigate` that drops the repeats of a burst of taps. */
export function useDebouncedNavigation(windowMs = NAVIGATION_WINDOW_MS) {
  const navigation = useNavigation<RootNavigation>();
  const lastForwardedAt = useRef(0);

  const navigate = (...destination: NavigateArguments) => {
    const now = Date.now();
    // Without `Math.abs`, a clock set back an hour would block navigation for that hour. Dropped
    // calls do not extend the window.
    if (Math.abs(now - lastForwardedAt.current) < windowMs) return;
    lastForwardedAt.current = now;
    navigation.navigate<RouteName>(...destination);
  };

  return { navigation, navigate };
}
