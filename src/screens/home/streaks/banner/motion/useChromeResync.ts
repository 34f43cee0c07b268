import { useEffect, useRef } from 'react';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import { appState } from '@/platform/lifecycle/appState';

/**
 * A tick for `resyncTerm`. It grows whenever a view may have been given back the style that it was
 * first drawn with: by a commit beside the banner, or by the return of the screen or of the app.
 */
export function useChromeResync(focused: boolean, mounted = false): SharedValue<number> {
  const tick = useSharedValue(0);
  const wasMounted = useRef(false);

  useEffect(() => {
    if (mounted || wasMounted.current) bump(tick);
    wasMounted.current = mounted;
  });

  useEffect(() => {
    if (focused) bump(tick);
  }, [focused, tick]);

  useEffect(
    () =>
      appState.subscribe((state) => {
        if (state === 'active') bump(tick);
      }),
    [tick],
  );

  return tick;
}

function bump(tick: SharedValue<number>): void {
  tick.set(tick.get() + 1);
}
