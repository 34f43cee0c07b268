/*
 * Draws one day as a row: the rail with its badge on the left, and on the right a card of fixed
 * height with the title, what belongs under it, and the coin reward. `CardView` keeps no state of
 * its own; the day's state picks the badge, and the badge picks the coin's metal. Claiming is left
 * to the caller, which passes a `ClaimChip` as children and, for a row that moves, the styles in
 * `motion`.
 */
import type { ReactNode, RefCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Pressable } from '@/components/controls/Pressable';
import { CoinIcon } from '@/components/icons/CoinIcon';
import { gradientBackground } from '@/components/surfaces/gradientBackground';
import { Text } from '@/components/text/Text';
import { linesFor, S, V } from '@/platform/display/scaling';
import type { StreakDayState } from '@/screens/home/streaks/api/streakRecords';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { CARD_HEIGHT } from './cardGeometry';
import type { CardMotion } from './cardMotion';
import { Rail, type Track } from './Rail';
import { rowStyles } from './rowStyles';
import type { LockBadgeVariant } from './StreakLockBadge';
import { StreakTexture } from './StreakTexture';

export interface CardViewProps {
  state: StreakDayState;
  title: string;
  /**
   * Drawn only in `todayLocked` and only if not empty; in any other state it is ignored.
   */
  subtitle?: string | null;
  coins: number;
  above: Track;
  below: Track;
  /**
   * Its presence also decides what is mounted: without it there is no glow, and the rail colours
   * its tracks instead of filling them.
   */
  motion?: CardMotion;
  /**
   * Receives the box round the coin. That box has `collapsable={false}`, as Android may otherwise
   * flatten a view that only lays out, leaving nothing to measure.
   */
  coinAnchorRef?: RefCallback<View>;
  /** Under the title. */
  children?: ReactNode;
}

/**
 * An `earned` day wears the same check as a `claimed` one and so gets the gold coin, but not the
 * "Claimed" label, which asks for the state itself. Being a `Record`, this fails to compile until
 * a new state has its badge.
 */
const BADGES: Record<StreakDayState, LockBadgeVariant> = {
  claimed: 'claimed',
  earned: 'claimed',
  todayClaimable: 'claimable',
  todayLocked: 'locked',
  upcoming: 'locked',
};

const COIN_SIZE = S(34);

export function CardView({
  state,
  title,
  subtitle,
  coins,
  above,
  below,
  motion,
  coinAnchorRef,
  children,
}: CardViewProps) {
  const badge = BADGES[state];
  return (
    <View testID={`streak_day_${state}`} style={rowStyles.row}>
      <Rail badge={badge} above={above} below={below} motion={motion} />
      <View style={[rowStyles.card, styles.card]}>
        <StreakTexture />
        {motion && (
          <Animated.View style={[styles.glowBox, motion.glow]}>
            <View style={styles.glow} />
          </Animated.View>
        )}
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          {state === 'todayLocked' && subtitle ? (
            <Text numberOfLines={linesFor(2)} style={styles.subtitle}>
              {subtitle}
            </Text>
          ) : null}
          {state === 'claimed' && (
            <View style={styles.claimed}>
              <Text style={styles.claimedLabel}>Claimed</Text>
            </View>
          )}
          {children}
        </View>
        <View role="img" aria-label={`${coins} coins`} style={styles.reward}>
          <View ref={coinAnchorRef} collapsable={false} style={styles.coin}>
            <CoinIcon
              size={COIN_SIZE}
              variant={badge === 'locked' ? 'silver' : 'gold'}
              style={styles.coinIcon}
            />
          </View>
          <Text style={styles.amount}>{coins}</Text>
        </View>
      </View>
    </View>
  );
}

interface ClaimChipProps {
  label: string;
  /**
   * Goes only into the spoken label; the chip itself shows just `label`.
   */
  day: string;
  coins: number;
  disabled: boolean;
  onPress: () => void;
}

/**
 * `press` is what remains: `disabled` and `onPress`. With the label Claim, 20 coins and Day 3, a
 * screen reader hears "Claim 20 coins for Day 3".
 */
export function ClaimChip({ label, day, coins, ...press }: ClaimChipProps) {
  return (
    <Pressable
      {...press}
      aria-label={`${label} ${coins} coins for ${day}`}
      hitSlop={spacing.sm}
      activeOpacity={0.8}
      style={styles.claim}
    >
      <Text style={styles.claimLabel}>{label}</Text>
    </Pressable>
  );
}

/**
 * A radius of the whole card height is more than half the height of a pill within the card, so its
 * ends come out fully round. `as const` keeps `flex-start` a literal type, which the style types
 * demand.
 */
const pill = { alignSelf: 'flex-start', borderRadius: CARD_HEIGHT } as const;

const styles = StyleSheet.create({
  card: { height: CARD_HEIGHT, gap: spacing.sm, borderRadius: S(18), borderColor: palette.divider },
  glowBox: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: S(120),
    pointerEvents: 'none',
  },
  glow: {
    flex: 1,
    ...gradientBackground(
      'linear-gradient(235deg, rgba(255,187,0,0.08), rgba(255,187,0,0.13) 14%, rgba(255,187,0,0) 72%)',
    ),
  },
  texts: { flex: 1, gap: spacing.xs },
  title: { ...typographyTokens.heading2, color: palette.white },
  subtitle: { ...typographyTokens.body3, color: palette.neutral[300] },
  claim: {
    ...pill,
    paddingHorizontal: spacing.md,
    paddingVertical: V(4),
    backgroundColor: palette.white,
  },
  claimLabel: { ...typographyTokens.body3Strong, color: palette.neutral[1000] },
  claimed: {
    ...pill,
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.xxs,
    backgroundColor: '#002D1A',
  },
  claimedLabel: { ...typographyTokens.body4Demi, color: palette.success[500] },
  reward: { alignItems: 'center', gap: V(3) },
  coin: { width: COIN_SIZE, height: COIN_SIZE, alignItems: 'center', justifyContent: 'center' },
  // The coin is a little taller than wide.
  coinIcon: { flexShrink: 0 },
  amount: {
    ...typographyTokens.heading2,
    minWidth: S(28),
    textAlign: 'center',
    color: palette.white,
  },
});
