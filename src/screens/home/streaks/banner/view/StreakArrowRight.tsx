/*
 * Draws an arrow to the right from two paths, a shaft and a head, which both take the `color` of
 * the drawing through `currentColor`.
 */
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { S } from '@/platform/display/scaling';

interface StreakArrowRightProps {
  /** The width. */
  size?: number;
  color?: ColorValue;
  style?: StyleProp<ViewStyle>;
}

const DEFAULT_SIZE = S(16);
const SHAFT = 'M12.6 1.905H.835a.835.835 0 0 0 0 1.67H12.6Z';
const HEAD = 'M12.5.42q0-.6.5-.22l2.55 2.2q.36.34 0 .68L13 5.28q-.5.38-.5-.22Z';

export function StreakArrowRight({
  size = DEFAULT_SIZE,
  color = '#FFFFFF',
  style,
}: StreakArrowRightProps) {
  // The height follows the 16 by 6 view box, so a width of 32 gives a height of 12.
  return (
    <Svg
      aria-hidden
      color={color}
      width={size}
      height={(size * 6) / 16}
      viewBox="0 0 16 6"
      style={style}
    >
      <Path d={SHAFT} fill="currentColor" />
      <Path d={HEAD} fill="currentColor" />
    </Svg>
  );
}
