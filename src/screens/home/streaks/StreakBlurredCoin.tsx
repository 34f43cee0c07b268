/*
 * Draws the shared coin artwork small, turned and blurred, as a decoration that takes no touches.
 * The height follows from the width by the 38 to 40 ratio of the box.
 */
import { useId } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Defs, FeGaussianBlur, Filter, G } from 'react-native-svg';
import { COIN_CENTRE, CoinArtwork, type CoinVariant } from '@/components/icons/CoinIcon';
import { S } from '@/platform/display/scaling';

interface StreakBlurredCoinProps {
  /** The width. */
  size?: number;
  variant?: CoinVariant;
}

const WIDTH = 38;
const HEIGHT = 40;
const DEFAULT_SIZE = S(38);
/**
 * The steps apply from right to left: the coin's centre moves to the origin, is scaled and turned
 * there, and then lands at 18.85, 19.02, near the middle of the box.
 */
const INTO_BOX = `translate(18.85 19.02) rotate(13.02) scale(0.4802) translate(${-COIN_CENTRE.x} ${-COIN_CENTRE.y})`;

/** The coin, slightly turned and out of focus. */
export function StreakBlurredCoin({
  size = DEFAULT_SIZE,
  variant = 'silver',
}: StreakBlurredCoinProps) {
  const blur = `streakCoinBlur${useId()}`;

  return (
    <Svg
      aria-hidden
      width={size}
      height={(size * HEIGHT) / WIDTH}
      viewBox={`0 0 ${WIDTH} ${HEIGHT}`}
      fill="none"
      style={styles.coin}
    >
      <Defs>
        <Filter
          id={blur}
          x={-1.72967}
          y={-1.1787}
          width={41.3519}
          height={41.3523}
          filterUnits="userSpaceOnUse"
        >
          <FeGaussianBlur stdDeviation={1.41} />
        </Filter>
      </Defs>
      <G opacity={0.7} filter={`url(#${blur})`}>
        <G transform={INTO_BOX}>
          <CoinArtwork variant={variant} />
        </G>
      </G>
    </Svg>
  );
}

/**
 * The blur reaches from -1.73 to 39.62 across a box 38 wide, so clipping would cut its soft edge.
 */
const styles = StyleSheet.create({
  coin: { overflow: 'visible', pointerEvents: 'none' },
});
