/*
 * Draws the hero: the coins and the streak side by side over layered backgrounds, with an optional
 * button beneath. It keeps no state of its own; numbers and captions come in as props, and the
 * props it doesn't name go on to HeroButton together. Both numbers pass through AnimatedValueText,
 * so a change of either is animated without the caller's help.
 */
import { StyleSheet, View } from 'react-native';
import { gradientBackground } from '@/components/surfaces/gradientBackground';
import { Text } from '@/components/text/Text';
import { M, S } from '@/platform/display/scaling';
import { StreakFlame } from '@/screens/home/streaks/StreakFlame';
import { StreakTexture } from '@/screens/home/streaks/screen/cards/StreakTexture';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { AnimatedValueText } from './AnimatedValueText';
import { HeroButton, type HeroButtonProps } from './HeroButton';

/**
 * Extends the button's props, so one added there is required here too and reaches the button
 * through the rest spread.
 */
interface DailyStreaksHeroProps extends HeroButtonProps {
  coins: number;
  streakCount: number;
  /** The caption of the coins. */
  subtitle: string;
  /**
   * The caption of the streak's number, centred beneath it and cut after two lines.
   */
  streakLabel: string;
  /**
   * False leaves the button out altogether, though its props must still be given.
   */
  showCta: boolean;
}

export function DailyStreaksHero({
  coins,
  streakCount,
  subtitle,
  streakLabel,
  showCta,
  ...button
}: DailyStreaksHeroProps) {
  // The order of the children is the order of painting: glows, texture and veil come first, so the
  // counters and the button lie on top. The glows and the veil are positioned absolutely and take
  // no pointer events, so they neither move the layout nor catch presses.
  return (
    <View style={styles.hero}>
      <View style={[styles.glow, styles.blueGlow]} />
      <View style={[styles.glow, styles.orangeGlow]} />
      <StreakTexture />
      <View style={styles.veil} />
      <View style={styles.counters}>
        <View style={styles.coins}>
          <View style={[styles.valueLine, styles.coinLine]}>
            <AnimatedValueText testID="streak_hero_coins" value={coins} style={styles.value} />
            <Text numberOfLines={1} style={styles.unit}>
              Coins
            </Text>
          </View>
          <Text numberOfLines={2} style={styles.caption}>
            {subtitle}
          </Text>
        </View>
        <View style={styles.streak}>
          <View style={[styles.valueLine, styles.streakLine]}>
            <AnimatedValueText
              testID="streak_hero_count"
              value={streakCount}
              style={[styles.value, styles.count]}
            />
            <StreakFlame size={S(34)} />
          </View>
          <Text numberOfLines={2} style={[styles.caption, styles.streakCaption]}>
            {streakLabel}
          </Text>
        </View>
      </View>
      {showCta && <HeroButton {...button} />}
    </View>
  );
}

/**
 * The hidden overflow clips the absolute layers to the rounded lower corners. In the counters' row
 * the streak is held to 45% of the width and the coins may shrink. Both value lines are at least
 * one display1 line high, which keeps the captions level while each value fits on one line; a long
 * coin count may wrap its unit onto a second.
 */
const styles = StyleSheet.create({
  hero: {
    gap: spacing.md,
    padding: spacing.md,
    paddingTop: spacing.xs,
    borderBottomLeftRadius: S(24),
    borderBottomRightRadius: S(24),
    backgroundColor: palette.neutral[1000],
    overflow: 'hidden',
  },
  glow: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  blueGlow: gradientBackground(
    'linear-gradient(200deg, rgba(41,120,235,0) 48%, rgba(41,120,235,0.26))',
  ),
  orangeGlow: gradientBackground(
    'linear-gradient(160deg, rgba(255,136,55,0) 48%, rgba(255,136,55,0.26))',
  ),
  // The texture begins softly under the plain header.
  veil: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: S(48),
    pointerEvents: 'none',
    ...gradientBackground(`linear-gradient(${palette.neutral[1000]}, rgba(13, 13, 13, 0))`),
  },
  counters: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: S(12),
  },
  coins: { flexShrink: 1 },
  streak: { alignItems: 'center', maxWidth: '45%' },
  valueLine: { flexDirection: 'row', minHeight: typographyTokens.display1.lineHeight },
  coinLine: { flexWrap: 'wrap', alignItems: 'flex-end', columnGap: S(6) },
  streakLine: { alignItems: 'center', justifyContent: 'center', minWidth: S(72) },
  value: { ...typographyTokens.display1, fontSize: M(44), color: palette.white },
  count: { letterSpacing: 0 },
  // Lifted to the number's baseline.
  unit: {
    ...typographyTokens.heading1,
    flexShrink: 1,
    marginBottom: M(8),
    color: palette.neutral[400],
  },
  caption: { ...typographyTokens.body3, color: palette.neutral[200] },
  streakCaption: { textAlign: 'center', color: palette.neutral[400] },
});
