/*
 * Fades its children in and out by tying their opacity to a progress value.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { fade } from '@/components/dialogs/dialogMotion';
import { useOpenProgress } from '@/components/dialogs/useOpenProgress';

interface TooltipFadeProps {
  visible: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const MOTION = fade(200);

/** Its children stay mounted until they have faded out. */
export function TooltipFade({ visible, style, children }: TooltipFadeProps) {
  const { isRendered, progress } = useOpenProgress(visible, MOTION);
  // Stands before the early return because hooks must run in the same order on every render. The
  // `box-none` below lets presses beside the children through.
  const fading = useAnimatedStyle(() => ({ opacity: progress.get() }));
  if (!isRendered) return null;
  return (
    <Animated.View pointerEvents="box-none" style={[style, fading]}>
      {children}
    </Animated.View>
  );
}
