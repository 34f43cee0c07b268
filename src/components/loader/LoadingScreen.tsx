import { useLayoutEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { keepLaunchScreen } from '@/platform/launchScreen/firstView';
import { useSplashHidden } from '@/platform/launchScreen/nativeSplash';
import { theme } from '@/theme/theme';

/** Fills the screen while there is nothing to show yet. */
export function LoadingScreen({
  backgroundColor = theme.colors.background,
  color = theme.colors.primary,
}: {
  backgroundColor?: string;
  color?: string;
}) {
  useLayoutEffect(keepLaunchScreen, []);
  const isSeen = useSplashHidden();
  return (
    <View style={[styles.screen, { backgroundColor }]}>
      {isSeen ? (
        <ActivityIndicator accessibilityLabel="Loading" size="large" color={color} />
      ) : (
        <View role="progressbar" aria-label="Loading" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
