/*
 * Draws the badge at the head of the success screen, centred in an area of fixed size, with
 * confetti and two sparkles around it on request. Without a uri, a bundled lock picture takes its
 * place. The whole area is decoration: screen readers skip it and touches pass through.
 */
import { StyleSheet, View } from 'react-native';
import PRIVATE_LOCK from '@/assets/studio/badge-private-lock.webp';
import CONFETTI from '@/assets/studio/sparkle.webp';
import { SparkleIcon } from '@/components/icons/SparkleIcon';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';

/**
 * Unscaled sizes, to which S is applied at each use; BADGE_SIZE is already scaled.
 */
const AREA = { width: 250, height: 90 };
const BADGE_SIZE = S(90);

interface SuccessBadgeProps {
  /** Without one it is the lock. */
  uri: string | null;
  showSparkles: boolean;
}

/**
 * The confetti and the sparkles are positioned absolutely and take up no room, so the badge stays
 * centred with or without them. An empty uri counts as none.
 */
export function SuccessBadge({ uri, showSparkles }: SuccessBadgeProps) {
  return (
    <View aria-hidden style={styles.area}>
      {showSparkles && (
        <>
          <OptimizedImage source={CONFETTI} resizeMode="contain" style={styles.confetti} />
          <Sparkle width={28} height={29} dx={-S(58)} dy={-S(16)} color={palette.yellow[300]} />
          <Sparkle width={17} height={26} dx={S(57)} dy={-S(31)} color={palette.info[200]} />
        </>
      )}
      {uri ? (
        <OptimizedImage uri={uri} resizeMode="contain" priority="high" style={styles.badge} />
      ) : (
        <PrivateLockBadge size={BADGE_SIZE} />
      )}
    </View>
  );
}

function PrivateLockBadge({ size }: { size: number }) {
  return (
    <OptimizedImage
      source={PRIVATE_LOCK}
      resizeMode="contain"
      style={{ width: size, height: size }}
    />
  );
}

interface SparkleProps {
  width: number;
  height: number;
  /** From the middle of the area. */
  dx: number;
  dy: number;
  color: string;
}

function Sparkle({ width, height, dx, dy, color }: SparkleProps) {
  // Half of the space left over centres the sparkle before dx and dy move it: one 28 wide starts
  // from (250 - 28) / 2 = 111. Negative offsets lead left and up.
  const place = {
    left: S((AREA.width - width) / 2 + dx),
    top: S((AREA.height - height) / 2 + dy),
  };
  return (
    <SparkleIcon
      width={S(width)}
      height={S(height)}
      color={color}
      style={[styles.sparkle, place]}
    />
  );
}

/**
 * Before scaling, the confetti runs from 30 above the area to 85 within it, so it rises over the
 * top edge and ends just short of the bottom one.
 */
const styles = StyleSheet.create({
  area: {
    width: S(AREA.width),
    height: S(AREA.height),
    alignItems: 'center',
    justifyContent: 'center',
    // Over the card, which is pulled up beneath it.
    zIndex: 1,
    pointerEvents: 'none',
  },
  confetti: { position: 'absolute', top: -S(30), width: S(AREA.width), height: S(115) },
  sparkle: { position: 'absolute' },
  badge: { width: BADGE_SIZE, height: BADGE_SIZE },
});
