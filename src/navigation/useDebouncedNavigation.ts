import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { NAVIGATION_WINDOW_MS } from './messageNavGuard';

/** The calling screen's navigation, with a `navigate` that drops the repeats of a burst of taps. */
export function useDebouncedNavigation(windowMs = NAVIGATION_WINDOW_MS) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const lastForwardedAt = useRef(0);

  const navigate = useCallback(
    (route: string, params?: object, options?: { merge?: boolean; pop?: boolean }) => {
      const now = Date.now();
      if (now - lastForwardedAt.current < windowMs) return;
      lastForwardedAt.current = now;
      navigation.navigate(route, params, options);
    },
    [navigation, windowMs],
  );

  return { navigation, navigate };
}
