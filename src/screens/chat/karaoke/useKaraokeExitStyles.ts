import {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { useWindowHeight } from '@/components/layout/useWindowHeight';
import { S } from '@/platform/display/scaling';
import { CHAT_HEADER_HEIGHT } from '@/theme/layout';

/** From 0 to 1 while the exit runs from `start` to `end`. */
function stretch(progress: number, start: number, end: number): number {
  'worklet';
  return interpolate(progress, [start, end], [0, 1], Extrapolation.CLAMP);
}

/** The overlay fades, its text and controls sink, and its avatar flies to the chat's header. */
export function useKaraokeExitStyles(exitProgress: SharedValue<number>) {
  const { top } = useSafeAreaInsets();
  const toX = S(16) + S(20) - useColumnWidth() / 2;
  const toY = top + (S(CHAT_HEADER_HEIGHT) - top) / 2 - 0.4 * useWindowHeight();

  const overlay = useAnimatedStyle(() => ({ opacity: 1 - stretch(exitProgress.get(), 0, 0.8) }));
  const avatar = useAnimatedStyle(() => {
    const way = stretch(exitProgress.get(), 0, 0.85);
    return {
      opacity: 1 - stretch(exitProgress.get(), 0.85, 1),
      transform: [{ translateX: toX * way }, { translateY: toY * way }, { scale: 1 - 0.67 * way }],
    };
  });
  const text = useSinking(exitProgress, 0.6, 30 / 0.7);
  const controls = useSinking(exitProgress, 0.5, 50 / 0.6);
  return { overlay, avatar, text, controls };
}

/** `depth` is how far the view has sunk when the exit ends, long after it has faded. */
function useSinking(exitProgress: SharedValue<number>, goneAt: number, depth: number) {
  return useAnimatedStyle(() => ({
    opacity: 1 - stretch(exitProgress.get(), 0, goneAt),
    transform: [{ translateY: depth * exitProgress.get() }],
  }));
}
