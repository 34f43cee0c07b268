/*
 * Draws the last row of the rail: a dashed card with a day badge, a headline and two rules on the
 * left, and a decorative group of coins on the right. It depends on its props alone, and nothing
 * in it can be pressed. The height is fixed, so the texts are cut after one or two lines instead
 * of making the card grow.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { StreakFireIcon } from '@/components/header/DailyStreakHeaderPill';
import { CoinIcon } from '@/components/icons/CoinIcon';
import { Text } from '@/components/text/Text';
import { M, S, V } from '@/platform/display/scaling';
import type { StreakPreviewItem } from '@/screens/home/streaks/api/streakRecords';
import { StreakBlurredCoin } from '@/screens/home/streaks/StreakBlurredCoin';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { FontFamily, typographyTokens } from '@/theme/typography';
import { OUTRO_CARD_HEIGHT } from './cardGeometry';
import { StreakChatIcon, StreakCoinGlow } from './previewArt';
import { Rail } from './Rail';
import { rowStyles } from './rowStyles';
import { StreakTexture } from './StreakTexture';

interface OutroCardProps
  extends Pick<StreakPreviewItem, 'dayLabel' | 'headline' | 'badgeBgColor' | 'badgeTextColor'> {
  resetRule: string;
  keepAliveRule: string;
  /**
   * Colours the track that comes down from the row before; there is no counterpart for below, as
   * the rail ends here.
   */
  railAboveGold: boolean;
}

/** The preview of a day to come, with the rules of the streak. */
export function DailyStreakOutroCard({
  dayLabel,
  headline,
  badgeBgColor,
  badgeTextColor,
  resetRule,
  keepAliveRule,
  railAboveGold,
}: OutroCardProps) {
  // Both badge colours fall back with `||` and not `??`, so an empty string gets the theme's
  // colour just as a missing one does.
  return (
    <View testID="streak_preview" style={rowStyles.row}>
      <Rail badge="locked" above={railAboveGold ? 'gold' : 'plain'} below="none" />
      <View style={[rowStyles.card, styles.card]}>
        <StreakTexture />
        <CoinStage />
        <View style={styles.texts}>
          <View style={[styles.badge, { backgroundColor: badgeBgColor || palette.ctaBackground }]}>
            <Text
              numberOfLines={1}
              style={[styles.badgeLabel, { color: badgeTextColor || palette.white }]}
            >
              {dayLabel}
            </Text>
          </View>
          <Text numberOfLines={2} style={styles.headline}>
            {headline}
          </Text>
          <RuleRow icon={<StreakFireIcon />} label={resetRule} />
          <RuleRow icon={<StreakChatIcon />} label={keepAliveRule} />
        </View>
      </View>
    </View>
  );
}

/**
 * Siblings are painted in order, so the beam lies at the back and the sharp silver coin covers the
 * blurred ones where they overlap.
 */
function CoinStage() {
  return (
    <View style={styles.stage}>
      <View style={styles.beam}>
        <StreakCoinGlow />
      </View>
      <View style={styles.upperCoin}>
        <StreakBlurredCoin size={S(36)} />
      </View>
      <View style={styles.lowerCoin}>
        <StreakBlurredCoin size={S(30)} />
      </View>
      <View style={styles.mainCoin}>
        <CoinIcon size={S(70)} variant="silver" />
      </View>
    </View>
  );
}

function RuleRow({ icon, label }: { icon: ReactNode; label: string }) {
  // The icon box keeps its size while the label may shrink, so a long rule wraps to a second line
  // and is then cut, instead of running under the coins.
  return (
    <View style={styles.rule}>
      <View style={styles.ruleIcon}>{icon}</View>
      <Text numberOfLines={2} style={styles.ruleLabel}>
        {label}
      </Text>
    </View>
  );
}

/**
 * Serves as both the width of the coin area and the card's right padding, which keeps the texts
 * clear of that area.
 */
const STAGE_WIDTH = S(110);

/**
 * The beam is wider than its stage: S(168), set S(10) past the right edge, reaches about S(48)
 * beyond the stage's left edge and behind the texts, while the card's hidden overflow trims the
 * right side. The one-sided paddings win over the shared card's `paddingHorizontal`.
 */
const styles = StyleSheet.create({
  card: {
    height: OUTRO_CARD_HEIGHT,
    paddingLeft: S(12),
    paddingRight: STAGE_WIDTH,
    borderRadius: S(12),
    borderStyle: 'dashed',
    borderColor: palette.neutral[700],
    boxShadow: '0 4px 12px rgba(0,0,0,0.35)',
  },
  stage: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: STAGE_WIDTH,
    pointerEvents: 'none',
  },
  beam: {
    position: 'absolute',
    top: 0,
    right: -S(10),
    width: S(168),
    height: OUTRO_CARD_HEIGHT,
    opacity: 0.2,
    mixBlendMode: 'luminosity',
  },
  upperCoin: { position: 'absolute', top: V(10), right: S(70) },
  lowerCoin: { position: 'absolute', right: spacing.xs, bottom: V(14) },
  mainCoin: { position: 'absolute', top: OUTRO_CARD_HEIGHT / 2 - S(42), right: S(18) },
  texts: { flex: 1, gap: spacing.sm },
  badge: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    maxWidth: '100%',
    height: S(18),
    paddingHorizontal: spacing.sm,
    borderRadius: S(9),
  },
  badgeLabel: { fontFamily: FontFamily.archivo.bold, fontSize: M(12), lineHeight: M(14) },
  headline: {
    ...typographyTokens.heading2,
    fontSize: M(15),
    lineHeight: M(17.57),
    color: palette.white,
  },
  rule: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  ruleIcon: {
    width: S(20),
    height: S(20),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: S(10),
    backgroundColor: palette.ctaBackground,
  },
  ruleLabel: { ...typographyTokens.body4Demi, flexShrink: 1, color: palette.neutral[300] },
});
