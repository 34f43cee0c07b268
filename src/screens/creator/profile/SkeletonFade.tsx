/*
 * Cross-fades a placeholder and the real content, which is mounted from the start beneath it.
 * Until ready, the content takes no touches and is hidden from screen readers. The skeleton lets
 * touches through even while it fades out.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useAnimationCleanup, useVisibilityTransition } from '@/components/motion/animated';
import { CreatorProfileSkeleton } from '@/components/skeletons/CreatorProfileSkeleton';

const FADE_MS = 220;

/** The skeleton lies over the content until that is ready; then one fades into the other. */
export function SkeletonFade({ isReady, children }: { isReady: boolean; children: ReactNode }) {
  const skeleton = useVisibilityTransition(!isReady, { duration: FADE_MS, slideOffset: 0 });
  // Content that is ready at the first render starts fully opaque, with no fade.
  const opacity = useSharedValue(isReady ? 1 : 0);
  useAnimationCleanup(opacity);
  useEffect(() => {
    // The content fades one way: nothing here lowers the opacity again, so `isReady` is expected
    // to stay true once it is set.
    if (isReady) opacity.set(withTiming(1, { duration: FADE_MS }));
  }, [isReady, opacity]);
  const contentStyle = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  return (
    <View style={styles.fill}>
      <Animated.View
        aria-hidden={!isReady}
        pointerEvents={isReady ? 'auto' : 'none'}
        style={[styles.fill, contentStyle]}
      >
        {children}
      </Animated.View>
      {skeleton.rendered && (
        <Animated.View
          testID="creator_skeleton"
          pointerEvents="none"
          style={[StyleSheet.absoluteFill, skeleton.fadeStyle]}
        >
          <CreatorProfileSkeleton />
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
