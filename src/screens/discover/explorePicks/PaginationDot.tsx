/*
 * Draws one dot whose colour follows the stack's shared position through an animated style, so it
 * changes during a swipe without a React render.
 */
import { StyleSheet } from 'react-native';
import Animated, {
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { getCircularCarouselPosition } from '@/components/carousel/carouselMath';
import { S } from '@/platform/display/scaling';
import { theme } from '@/theme/theme';

interface PaginationDotProps {
  index: number;
  /** The stack's position, in cards. */
  progress: SharedValue<number>;
  total: number;
}

const SIZE = S(7);
const COLORS = [theme.colors.white, theme.colors.gray];

export function PaginationDot({ index, progress, total }: PaginationDotProps) {
  const color = useAnimatedStyle(() => {
    // The colour depends on distance alone, on either side: white at 0, a quarter of the way to
    // gray at 0.25, and plain gray from 1 on.
    const distance = Math.abs(getCircularCarouselPosition(index, progress.get(), total));
    return { backgroundColor: interpolateColor(Math.min(distance, 1), [0, 1], COLORS) };
  });
  return <Animated.View style={[styles.dot, color]} />;
}

const styles = StyleSheet.create({ dot: { width: SIZE, height: SIZE, borderRadius: SIZE / 2 } });
