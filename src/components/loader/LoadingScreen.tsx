/*
 * Centres a spinner on a full screen and works together with the launch screen: that one is asked
 * to stay while there are no children, and the spinner is drawn only once it is hidden. Until then
 * an empty view carries the role and label.
 */
import { type ReactNode, useLayoutEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { S } from '@/platform/display/scaling';
import { keepLaunchScreen } from '@/platform/launchScreen/firstView';
import { useSplashHidden } from '@/platform/launchScreen/nativeSplash';
import { theme } from '@/theme/theme';

/** Fills the screen while there is nothing to show yet. */
export function LoadingScreen({
  backgroundColor = theme.colors.background,
  color = theme.colors.primary,
  children,
}: {
  backgroundColor?: string;
  color?: string;
  /** Below the spinner. */
  children?: ReactNode;
}) {
  const isEmpty = !children;
  // Depending on `isEmpty` instead of `children` keeps new elements from repeating this at each
  // render. What the call returns serves as the cleanup, also when children arrive.
  useLayoutEffect(() => (isEmpty ? keepLaunchScreen() : undefined), [isEmpty]);
  const isSeen = useSplashHidden();
  return (
    <View style={[styles.screen, { backgroundColor }]}>
      {isSeen ? (
        <ActivityIndicator accessibilityLabel="Loading" size="large" color={color} />
      ) : (
        <View role="progressbar" aria-label="Loading" />
      )}
      <View style={styles.below}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  below: { position: 'absolute', top: '50%', marginTop: S(32) },
});
