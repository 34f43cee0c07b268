/*
 * Draws a large and a small star as one vector icon, in a single colour and at any size.
 */
import Svg, { Path } from 'react-native-svg';

/**
 * Both outlines use the 14-unit view box. This one is closed and the next begins with an absolute
 * move, so they can be joined into one path.
 */
const LARGE_STAR =
  'M5.3 1.75a.62.62 0 0 1 1.2 0c.7 2.85 2.1 4.25 4.95 4.95a.62.62 0 0 1 0 1.2C8.6 8.6 7.2 10 6.5 12.85a.62.62 0 0 1-1.2 0C4.6 10 3.2 8.6.45 7.9a.62.62 0 0 1 0-1.2C3.2 6 4.6 4.6 5.3 1.75z';
const SMALL_STAR = 'M11.3 0q.35 1.65 2 2-1.65.35-2 2-.35-1.65-2-2 1.65-.35 2-2z';

interface SparkleIconProps {
  size: number;
  color: string;
  opacity?: number;
}

export function SparkleIcon({ size, color, opacity }: SparkleIconProps) {
  return (
    <Svg aria-hidden color={color} width={size} height={size} viewBox="0 0 14 14" opacity={opacity}>
      <Path d={LARGE_STAR + SMALL_STAR} fill="currentColor" fillRule="evenodd" />
    </Svg>
  );
}
