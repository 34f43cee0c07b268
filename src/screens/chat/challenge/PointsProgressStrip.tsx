/*
 * Shows the score as text and as a bar that fills towards the winning total. Each render derives
 * two targets from the props, the filled share and whether the score just fell; shared values then
 * run to them, so width and colours move without further renders. All the colours read the same
 * redness value and therefore change together.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useAnimationCleanup, useEntrySlide } from '@/components/motion/animated';
import { AnimatedText } from '@/components/text/AnimatedText';
import { Text } from '@/components/text/Text';
import { S, V } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { useTheme } from '@/theme/ThemeProvider';
import { themedStyles } from '@/theme/themedStyles';
import { typographyTokens } from '@/theme/typography';
import { clamp } from '@/values/clamp';

interface PointsProgressStripProps {
  /**
   * May be below 0: the text shows it as it is, while the bar stays empty.
   */
  currentPoints: number;
  totalPoints: number;
  /** The score before its latest change. Without it the strip is never red. */
  previousPoints?: number;
  /** Read once, when the strip appears. */
  animateIn?: boolean;
}

/**
 * The outer colours paint the fill, the inner ones the paler highlight on top of it.
 */
const OUTER_GREEN = palette.success[500];
const INNER_GREEN = palette.success[400];
const OUTER_RED = palette.primary[500];
const INNER_RED = palette.primary[400];
const SCORE_RED = palette.primary[200];
const INNER_PILL_INSET = S(10);

/** A challenge's score and its bar, red while the latest change was a drop. */
export function PointsProgressStrip({
  currentPoints,
  totalPoints,
  previousPoints,
  animateIn = false,
}: PointsProgressStripProps) {
  const styles = useStyles();
  const { mode, colors } = useTheme();
  // State keeps the first value, so a later change of `animateIn` cannot start or cancel the
  // slide.
  const [slidesIn] = useState(animateIn);
  const entry = useEntrySlide(260, -25, slidesIn);

  // 15 of 30 gives 0.5, -5 of 30 gives 0, and 40 of 30 gives 1. A total of 0 is caught first,
  // since dividing by it would give NaN or infinity.
  const share = totalPoints > 0 ? clamp(currentPoints / totalPoints, 0, 1) : 0;
  // Going from 20 to 10 is red. An equal or higher score is green, and so is a first score with
  // nothing before it.
  const isRed = previousPoints !== undefined && currentPoints < previousPoints;
  const progress = useTimedValue(share, 500);
  const redness = useTimedValue(isRed ? 1 : 0, 400);

  // The pale red cannot be read on the light strip.
  const scoreColors = [colors.text, mode === 'light' ? OUTER_RED : SCORE_RED];
  // A redness of 0 gives the theme's text colour and 1 gives the red; values between them blend
  // the two.
  const score = useAnimatedStyle(() => ({
    color: interpolateColor(redness.get(), [0, 1], scoreColors),
  }));
  // The width is relative to the track, so a progress of 0.5 fills half of it. The track clips
  // what goes past its rounded ends.
  const fill = useAnimatedStyle(() => ({
    width: `${progress.get() * 100}%`,
    backgroundColor: interpolateColor(redness.get(), [0, 1], [OUTER_GREEN, OUTER_RED]),
  }));
  const highlight = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(redness.get(), [0, 1], [INNER_GREEN, INNER_RED]),
  }));

  // Assistive technology gets the real score, not the clamped share. The minimum drops with a
  // negative score, -5 for -5, so that the current value never lies below the announced range.
  return (
    <Animated.View
      testID="points_strip"
      role="progressbar"
      aria-label="Points"
      aria-valuemin={Math.min(currentPoints, 0)}
      aria-valuemax={totalPoints}
      aria-valuenow={currentPoints}
      aria-valuetext={`${currentPoints} of ${totalPoints}`}
      style={[styles.strip, entry.style]}
    >
      <View style={styles.labels}>
        <Text style={[styles.text, styles.title]}>POINTS</Text>
        <AnimatedText testID="points_score" style={[styles.text, score]}>
          {currentPoints}
        </AnimatedText>
        <Text style={styles.text}>{`/${totalPoints} `}</Text>
      </View>
      <View style={styles.track}>
        <Animated.View testID="points_fill" style={[styles.fill, fill]}>
          <Animated.View style={[styles.highlight, highlight]} />
        </Animated.View>
      </View>
    </Animated.View>
  );
}

/** Starts at 0, and follows the target. */
function useTimedValue(target: number, duration: number) {
  // Starting at 0 makes the bar grow from empty when the strip appears, even if the score is
  // already high.
  const value = useSharedValue(0);
  useAnimationCleanup(value);
  // A new target starts a new timing from wherever the value is now, so quick changes do not make
  // the bar jump.
  useEffect(() => value.set(withTiming(target, { duration })), [target, duration, value]);
  return value;
}

/**
 * The inset is split in two, so the highlight ends half of it short of the fill on each side.
 */
const useStyles = themedStyles(({ mode, colors, borderRadius }) => {
  const isLight = mode === 'light';
  return {
    strip: {
      paddingTop: V(6),
      paddingBottom: V(12),
      paddingHorizontal: S(16),
      borderColor: isLight ? palette.neutral[100] : palette.ctaBackground,
      borderBottomWidth: S(1),
      borderLeftWidth: S(0.2),
      borderRightWidth: S(0.2),
      borderBottomLeftRadius: borderRadius.md,
      borderBottomRightRadius: borderRadius.md,
      backgroundColor: isLight ? palette.white : colors.background,
    },
    labels: { flexDirection: 'row', alignItems: 'baseline', marginBottom: V(4) },
    text: { ...typographyTokens.body2Strong, fontStyle: 'italic' },
    title: { flex: 1, color: isLight ? colors.textMuted : palette.neutral[400] },
    track: {
      height: S(12),
      borderRadius: S(6),
      backgroundColor: palette.neutral[isLight ? 100 : 800],
      overflow: 'hidden',
    },
    fill: { height: S(12), borderRadius: S(6) },
    highlight: {
      position: 'absolute',
      top: S(3),
      left: INNER_PILL_INSET / 2,
      right: INNER_PILL_INSET / 2,
      height: S(5),
      borderRadius: borderRadius.full,
    },
  };
});
