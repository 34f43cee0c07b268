import { useIsFocused } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { type ReactElement, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTimeout } from '@/components/lifecycle/useTimeout';
import { DOUBLE_TAP_MS } from '@/platform/input/doubleTap';
import { allowBack, catchSecondBack } from '@/platform/input/secondBack';

export interface CoveredScreens {
  /** The `presentation` of a stack's screens, and of those that open over everything else. */
  presentation: Record<'card' | 'modal', NativeStackNavigationOptions['presentation']>;
  /** Part of `screenLayout`. */
  layout(screen: { children: ReactElement }): ReactElement;
}

/** A phone keeps a covered screen as it is, and out of reach, by itself. */
export const coveredScreens: CoveredScreens = {
  presentation: { card: 'card', modal: 'fullScreenModal' },
  layout: ({ children }) => <DeafAtFirst>{children}</DeafAtFirst>,
};

let touchedAt = Number.NEGATIVE_INFINITY;

/** The second half of a double tap belongs to the screen before this one. */
function DeafAtFirst({ children }: { children: ReactElement }) {
  const isShown = useIsFocused();
  const [isDeaf, setIsDeaf] = useState(false);
  useLayoutEffect(allowBack, []);
  useLayoutEffect(() => {
    if (!isShown) return;
    catchSecondBack();
    setIsDeaf(performance.now() - touchedAt < DOUBLE_TAP_MS);
  }, [isShown]);
  useTimeout(isDeaf ? DOUBLE_TAP_MS : null, () => setIsDeaf(false));

  return (
    <View onTouchEndCapture={noteTouch} style={[styles.screen, isDeaf && styles.deaf]}>
      {children}
    </View>
  );
}

function noteTouch(): void {
  touchedAt = performance.now();
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  deaf: { pointerEvents: 'box-only' },
});
