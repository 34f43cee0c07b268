import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedProps,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAnimationCleanup } from '@/components/motion/animated';
import { Text } from '@/components/text/Text';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { useRootNavigationState } from '@/navigation/useRootNavigationState';
import { HEADER_HEIGHT, OFFLINE_RIBBON_HEIGHT } from '@/theme/layout';
import { theme } from '@/theme/theme';
import { FontFamily } from '@/theme/typography';

const SLIDE_MS = 300;
const HIDDEN_OFFSET = 100;

export function OfflineRibbon({ isVisible }: { isVisible: boolean }) {
  const insets = useSafeAreaInsets();
  const root = useRootNavigationState();
  const isOverTabs = root?.routes[root.index]?.name === ROOT_STACK_SCREENS.MAIN;
  const progress = useSharedValue(isVisible ? 1 : 0);
  useAnimationCleanup(progress);

  useEffect(() => {
    progress.set(withTiming(isVisible ? 1 : 0, { duration: SLIDE_MS }));
  }, [isVisible, progress]);

  const style = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: HIDDEN_OFFSET * (1 - progress.get()) }],
  }));
  const touches = useAnimatedProps(() => ({
    pointerEvents: progress.get() > 0.5 ? ('auto' as const) : ('none' as const),
  }));

  return (
    <Animated.View
      animatedProps={touches}
      aria-live="polite"
      aria-hidden={!isVisible}
      style={[styles.ribbon, { bottom: insets.bottom + (isOverTabs ? HEADER_HEIGHT : 0) }, style]}
    >
      <View style={styles.dot} />
      <Text style={styles.title}>You're offline</Text>
      <Text style={styles.hint}>Check your internet connection</Text>
    </Animated.View>
  );
}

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
