/*
 * Draws a rounded button with a flame, the number of streak days and a glow along its lower edge.
 * The count comes from a hook and not from a prop, so the caller supplies only the press handler.
 * The order of the children is the order of painting: the glow lies lowest, flame and number above
 * it, and the outline comes last.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { useStreakCountFromConfig } from '@/services/userConfig/streakCount';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';

/** The user's streak in the header; opens the daily streaks. */
export function DailyStreakHeaderPill({ onPress }: { onPress?: () => void }) {
  // Without a count both the text and the label say 0, so the pill never stands empty.
  const count = useStreakCountFromConfig() ?? 0;
  return (
    <Pressable
      aria-label={`Open daily streaks, ${count} day streak`}
      hitSlop={spacing.sm}
      onPress={onPress}
      style={styles.pill}
    >
      <View style={styles.clip}>
        <View style={styles.glow}>
          <StreakPillGlow />
        </View>
      </View>
      <View>
        <StreakFireIcon size={S(14)} />
      </View>
      <Text style={styles.count}>{count}</Text>
      <View pointerEvents="none" style={styles.outline} />
    </Pressable>
  );
}

/**
 * The height is 1.1 times the width, as in the 10 by 11 view box, so the flame fills its box
 * undistorted: a size of 10 gives a height of 11.
 */
export function StreakFireIcon({ size = S(10) }: { size?: number }) {
  return (
    <Svg aria-hidden width={size} height={size * 1.1} viewBox="0 0 10 11">
      <Path
        fill="#FF8837"
        d="M5.6.2c.3 1.7-.5 2.7-1.4 3.7C3.6 3.6 3.3 3 3.3 2.3 1.7 3.5.6 5.1.6 6.9.6 9.3 2.5 10.9 5 10.9s4.4-1.6 4.4-4.1C9.4 4 7.6 1.7 5.6.2Z"
      />
      <Path
        fill="#FFD79E"
        d="M5.2 5.2c.1 1-.4 1.5-.9 2-.3-.1-.5-.3-.6-.6-.6.5-1 1.2-1 1.9 0 1.3 1 2.1 2.3 2.1s2.3-.8 2.3-2.1c0-1.4-1-2.6-2.1-3.3Z"
      />
    </Svg>
  );
}

/**
 * The shape is stretched to whatever box it gets, because a longer count makes the pill wider than
 * 48 to 13. Its colour fades upwards from y 13 to y 0.
 */
export function StreakPillGlow() {
  // Every pill on screen needs a gradient of its own.
  const gradientId = `streakPillGlow${useId()}`;
  return (
    <Svg aria-hidden width="100%" height="100%" viewBox="0 0 48 13" preserveAspectRatio="none">
      <Defs>
        <LinearGradient
          id={gradientId}
          x1="24"
          y1="13"
          x2="24"
          y2="0"
          gradientUnits="userSpaceOnUse"
        >
          <Stop offset="0" stopColor="#6A5800" />
          <Stop offset="1" stopColor="#0D0D0D" />
        </LinearGradient>
      </Defs>
      <Path fill={`url(#${gradientId})`} d="M0 0C18.0153 4.28945 29.6183 4.51761 48 0V13H0Z" />
    </Svg>
  );
}

/**
 * Half of this is the corner radius of the pill, the clip and the outline; all three have to
 * agree, or the glow and the line would leave the pill's round ends.
 */
const HEIGHT = S(26);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xs,
    minWidth: S(50),
    minHeight: HEIGHT,
    marginHorizontal: spacing.xs,
    paddingHorizontal: spacing.sm,
    borderRadius: HEIGHT / 2,
    backgroundColor: palette.neutral[1000],
  },
  clip: { ...StyleSheet.absoluteFill, overflow: 'hidden', borderRadius: HEIGHT / 2 },
  glow: { position: 'absolute', left: 0, right: 0, bottom: 0, height: S(13) },
  count: { ...typographyTokens.body2Strong, color: palette.white, includeFontPadding: false },
  outline: {
    ...StyleSheet.absoluteFill,
    borderWidth: 1,
    borderColor: palette.neutral[900],
    borderRadius: HEIGHT / 2,
  },
});
