/*
 * Shows the offline notice at the bottom edge, above the tabs when the main screen is in front. It
 * stays mounted and slides: visibility drives one shared value between 0 and 1, and opacity,
 * offset and touch handling follow from it. The height of its top edge is handed to the
 * bottom-edge module in the same pass.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { RIBBON_SLIDE_MS, setRibbonTop, useStandsAtBottom } from '@/components/layout/bottomEdge';
import { useAnimationCleanup } from '@/components/motion/animated';
import { Text } from '@/components/text/Text';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { useRootNavigationState } from '@/navigation/useRootNavigationState';
import { S } from '@/platform/display/scaling';
import { HEADER_HEIGHT, OFFLINE_RIBBON_HEIGHT, TAB_BAR_HEIGHT } from '@/theme/layout';
import { theme } from '@/theme/theme';
import { FontFamily } from '@/theme/typography';

/**
 * Distance below the resting place when hidden: at progress 0.25 the ribbon sits 100 * 0.75 = 75
 * lower.
 */
const HIDDEN_OFFSET = 100;
/** Between the ribbon and the tabs, where the screen would shine through. */
const SLIT = Math.max(0, HEADER_HEIGHT - S(TAB_BAR_HEIGHT));

export function OfflineRibbon({ isVisible }: { isVisible: boolean }) {
  const insets = useSafeAreaInsets();
  const root = useRootNavigationState();
  // Before navigation has a state, root is undefined and this is false, so the ribbon rests on the
  // safe-area inset alone.
  const isOverTabs = root?.routes[root.index]?.name === ROOT_STACK_SCREENS.MAIN;
  const bottom = isOverTabs ? HEADER_HEIGHT : 0;
  const top = isVisible ? bottom + OFFLINE_RIBBON_HEIGHT : 0;
  // A layout effect runs before the ordinary effect below, so the new edge is known by the time
  // the slide starts.
  useLayoutEffect(() => setRibbonTop(top), [top]);
  useStandsAtBottom(top);
  // Starting at the final value means that a ribbon mounted while offline is simply there, without
  // a slide.
  const progress = useSharedValue(isVisible ? 1 : 0);
  useAnimationCleanup(progress);

  useEffect(() => {
    progress.set(withTiming(isVisible ? 1 : 0, { duration: RIBBON_SLIDE_MS }));
  }, [isVisible, progress]);

  const style = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: HIDDEN_OFFSET * (1 - progress.get()) }],
  }));
  const [takesTouches, setTakesTouches] = useState(isVisible);
  // The comparison runs on the UI thread, where React state cannot be set, so the change is
  // scheduled over to the RN thread. It does so when progress crosses one half, not on each frame.
  useAnimatedReaction(
    () => progress.get() > 0.5,
    (isUp, wasUp) => {
      if (isUp !== wasUp) scheduleOnRN(setTakesTouches, isUp);
    },
  );

  return (
    <Animated.View
      pointerEvents={takesTouches ? 'auto' : 'none'}
      aria-live="polite"
      aria-hidden={!isVisible}
      style={[styles.ribbon, { bottom: insets.bottom + bottom }, style]}
    >
      <View style={styles.dot} />
      <Text style={styles.title}>You're offline</Text>
      <Text style={styles.hint}>Check your internet connection</Text>
    </Animated.View>
  );
}

/**
 * The ribbon's shadow has no blur and is moved down by SLIT, which makes it a solid strip in the
 * same colour that closes the gap above the tabs.
 */
const styles = StyleSheet.create({
  ribbon: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: OFFLINE_RIBBON_HEIGHT,
    paddingHorizontal: 16,
    backgroundColor: theme.colors.error,
    boxShadow: `0 ${SLIT}px 0 ${theme.colors.error}`,
  },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: theme.colors.white },
  title: {
    color: theme.colors.white,
    fontFamily: FontFamily.basierCircle.semiBold,
    fontSize: 14,
    fontWeight: '600',
  },
  hint: {
    color: theme.colors.white,
    fontFamily: FontFamily.basierCircle.regular,
    fontSize: 12,
    opacity: 0.8,
  },
});
