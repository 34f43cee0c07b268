/*
 * Draws the vertical line in a column beside the card: one track from the row's top to its middle,
 * and one from there down into the gap, so that neighbouring rows join up. The badge comes last
 * and covers the joint. With motion, the gold is a separate layer scaled over the plain track.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { S, V } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { BADGE_SIZE, CARD_GAP } from './cardGeometry';
import type { CardMotion } from './cardMotion';
import { type LockBadgeVariant, StreakLockBadge } from './StreakLockBadge';

export type Track = 'none' | 'plain' | 'gold';

interface RailProps {
  badge: LockBadgeVariant;
  above: Track;
  below: Track;
  /** With it the gold runs down the tracks; without, they are simply coloured. */
  motion?: CardMotion;
}

const RAIL_GOLD = '#FFBB00';
const RAIL_WIDTH = S(62);
const TRACK_WIDTH = S(5);

/** The line that joins the rows, with this row's badge on it. */
export function Rail({ badge, above, below, motion }: RailProps) {
  return (
    <View style={styles.rail}>
      {above !== 'none' && (
        <View style={[styles.track, styles.above, !motion && above === 'gold' && styles.gold]}>
          {motion && <Animated.View style={[styles.fill, motion.aboveFill]} />}
        </View>
      )}
      {below !== 'none' && (
        <View style={[styles.track, styles.below, !motion && below === 'gold' && styles.gold]}>
          {motion && <Animated.View style={[styles.fill, motion.belowFill]} />}
        </View>
      )}
      {motion && below === 'gold' && (
        <Animated.View style={[styles.track, styles.stem, motion.stem]} />
      )}
      <View>
        <StreakLockBadge size={BADGE_SIZE} variant={badge} />
      </View>
    </View>
  );
}

/**
 * The lower track reaches `CARD_GAP` past the row, over its bottom margin, to touch the next one.
 * At a scale of 1 the stem starts 42 / 2 - 2 = 19 below the middle, still behind the badge, and
 * ends at 29, just beneath it. The top origin makes `scaleY` grow downwards.
 */
const styles = StyleSheet.create({
  rail: { width: RAIL_WIDTH, alignItems: 'center', justifyContent: 'center' },
  track: {
    position: 'absolute',
    left: (RAIL_WIDTH - TRACK_WIDTH) / 2,
    width: TRACK_WIDTH,
    backgroundColor: palette.ctaBackground,
  },
  above: { top: 0, height: '50%' },
  below: { top: '50%', bottom: -CARD_GAP },
  gold: { backgroundColor: RAIL_GOLD },
  fill: { flex: 1, backgroundColor: RAIL_GOLD, transformOrigin: 'top' },
  stem: {
    top: '50%',
    marginTop: BADGE_SIZE / 2 - V(2),
    height: V(10),
    backgroundColor: RAIL_GOLD,
    transformOrigin: 'top',
  },
});
