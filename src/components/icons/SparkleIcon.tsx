import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { type NumberProp, Path } from 'react-native-svg';

interface SparkleIconProps {
  width: NumberProp;
  height: NumberProp;
  color: string;
  style?: StyleProp<ViewStyle>;
}

/** A star of four points, stretched to its box. */
export function SparkleIcon({ color, ...box }: SparkleIconProps) {
  return (
    <Svg aria-hidden color={color} {...box} viewBox="-10 -10 20 20" preserveAspectRatio="none">
      <Path d="M0-10Q1.5-1.5 10 0 1.5 1.5 0 10-1.5 1.5-10 0-1.5-1.5 0-10Z" fill="currentColor" />
    </Svg>
  );
}
