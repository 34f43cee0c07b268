/*
 * Places a drawn numeral over its parent. The number is checked first, then one factor scales the
 * drawing's base size, so its proportions hold whichever way the size is given.
 * numeralBesidePicture computes a height and position that fit this badge's props.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { S } from '@/platform/display/scaling';
import { type NumeralColors, NumeralDrawing, RankingSvgs } from './RankingSvgs';

/**
 * Multiples of a drawing's base size: at xl the numeral 1, 28 by 45, becomes 56 by 90 before S
 * adapts it to the screen.
 */
const SIZE_FACTORS = { sm: 0.6, md: 1, lg: 1.5, xl: 2 };
const DEFAULT_COLORS = { stroke: '#EF233C', fill: '#2B0A12' };
const SHARE_OF_PICTURE = 0.29;

export interface RankingConfig {
  size?: keyof typeof SIZE_FACTORS;
  position?: Pick<ViewStyle, 'top' | 'bottom' | 'left' | 'right'>;
  colors?: NumeralColors;
}

interface RankingNumberBadgeProps extends RankingConfig {
  number: unknown;
  /** Wins over `size`. */
  height?: number;
}

/** A large numeral from 1 to 10, placed absolutely in its parent. Any other number draws nothing. */
export function RankingNumberBadge({
  number,
  size = 'md',
  height,
  position,
  colors = DEFAULT_COLORS,
}: RankingNumberBadgeProps) {
  const numeral = isValidRankingNumber(number) && RankingSvgs[number];
  if (!numeral) return null;
  const { baseWidth, baseHeight } = numeral;
  // A given height is taken as it is, without S: 90 for a base height of 45 makes the factor 2.
  const factor = height === undefined ? S(SIZE_FACTORS[size]) : height / baseHeight;
  const box = { width: baseWidth * factor, height: baseHeight * factor };

  return (
    <View role="img" aria-label={`Rank ${number}`} style={[styles.badge, box, position]}>
      <NumeralDrawing numeral={numeral} {...box} colors={colors} />
    </View>
  );
}

/** The numeral of a grid cell: its foot stands on the line of the picture's bottom edge. */
export function numeralBesidePicture(pictureHeight: number, left: number) {
  // A picture 200 high gives a numeral 58 high that starts at 142, so it ends exactly at 200.
  const height = SHARE_OF_PICTURE * pictureHeight;
  return { height, position: { left, top: pictureHeight - height } };
}

/**
 * Turns away numbers in text form, fractions and NaN, so the lookup in RankingSvgs finds an entry.
 */
function isValidRankingNumber(number: unknown): number is number {
  return typeof number === 'number' && Number.isInteger(number) && number >= 1 && number <= 10;
}

/**
 * The position comes later in the style list and wins side by side. If it gives only a top, this
 * bottom remains, but with a fixed height the top decides. Touches pass through to the card.
 */
const styles = StyleSheet.create({
  badge: { position: 'absolute', zIndex: 1, bottom: -S(4), left: -S(10), pointerEvents: 'none' },
});
