/*
 * Animates two sparkles in a small box from one shared phase. The phase swings between 0 and 1
 * without end, and each sparkle maps it to its own range of scales on the UI thread. The ranges
 * run in opposite directions, so one shrinks while the other grows.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { SparkleIcon } from '@/components/icons/SparkleIcon';
import { usePausableRepeat } from '@/components/motion/animated';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';

const BREATH = { duration: 620, easing: Easing.inOut(Easing.quad) };
/**
 * At phase 0 the scales are 1 and 0.82, at 0.5 they are 0.84 and 1.07, and at 1 they are 0.68 and
 * 1.32.
 */
const MAJOR_SCALE_RANGE = [1, 0.68];
const MINOR_SCALE_RANGE = [0.82, 1.32];

/** Two sparkles that breathe in turn. */
export function OscillatingSparkle() {
  const phase = useSharedValue(0);
  const start = () => {
    // A repeat swings back to where it began, which must not be where a pause left off.
    phase.set(0);
    // The -1 repeats without end, and true plays every second run backwards, so the scale never
    // jumps. One full breath takes two runs, 1240 ms.
    phase.set(withRepeat(withTiming(1, BREATH), -1, true));
  };
  usePausableRepeat(start, [phase]);

  return (
    <View style={styles.box}>
      <Sparkle
        phase={phase}
        scales={MAJOR_SCALE_RANGE}
        place={styles.major}
        color={palette.white}
      />
      <Sparkle
        phase={phase}
        scales={MINOR_SCALE_RANGE}
        place={styles.minor}
        color={palette.neutral[100]}
      />
    </View>
  );
}

interface SparkleProps {
  phase: SharedValue<number>;
  scales: number[];
  place: ViewStyle;
  color: string;
}

function Sparkle({ phase, scales, place, color }: SparkleProps) {
  const breathing = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(phase.get(), [0, 1], scales) }],
  }));

  return (
    <Animated.View style={[place, breathing]}>
      <SparkleIcon width="100%" height="100%" color={color} />
    </Animated.View>
  );
}

/**
 * Each sparkle's place and size are scaled by S together with the box, which keeps the drawing's
 * proportions on any screen.
 */
const styles = StyleSheet.create({
  box: { width: S(41), height: S(41) },
  major: {
    position: 'absolute',
    left: S(8.856),
    top: S(7.872),
    width: S(13.776),
    height: S(20.008),
  },
  minor: {
    position: 'absolute',
    left: S(22.386),
    top: S(11.398),
    width: S(9.758),
    height: S(17.794),
  },
});
