/*
 * Draws the progress bars across the top of a story. The position is a shared value read inside
 * the animated style, so the fill moves without React rendering the bars again.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { countTo } from '@/components/skeletons/countTo';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { clamp } from '@/values/clamp';

/** A bar for each step, filled as far as `position` has come. */
export function StoryBars({ count, position }: { count: number; position: SharedValue<number> }) {
  // The whole part of `position` counts the full bars and the fraction fills the next. At 1.5 of
  // three, the first is full, the second half full and the third empty.
  return (
    <View style={styles.row}>
      {countTo(count).map((place) => (
        <Bar key={place} step={place - 1} position={position} />
      ))}
    </View>
  );
}

function Bar({ step, position }: { step: number; position: SharedValue<number> }) {
  // The fill is slid, not resized: at 0.25 it stands at -75% and the bar's `overflow` hides the
  // rest.
  const slide = useAnimatedStyle(() => {
    const filled = clamp(position.get() - step, 0, 1);
    // Rounding would leave a sliver of an empty bar in sight.
    return { opacity: Math.ceil(filled), transform: [{ translateX: `${(filled - 1) * 100}%` }] };
  });
  return (
    <View style={styles.bar}>
      <Animated.View style={[styles.fill, slide]} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    top: S(8),
    left: S(8),
    right: S(8),
    flexDirection: 'row',
    gap: S(6),
    pointerEvents: 'none',
  },
  bar: {
    flex: 1,
    height: S(3),
    overflow: 'hidden',
    borderRadius: S(1.5),
    backgroundColor: theme.colors.overlayProgressDark,
  },
  fill: { flex: 1, backgroundColor: palette.white },
});
