import { StyleSheet, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

interface SparkleProps extends Pick<ViewStyle, 'top' | 'right' | 'bottom' | 'left'> {
  size: number;
  color?: string;
}

/** A star of four points, pinned to a place in its parent. */
export function Sparkle({ size, color = '#FFFFFF66', ...place }: SparkleProps) {
  return (
    <Svg width={size} height={size} viewBox="-10 -10 20 20" style={[styles.pinned, place]}>
      <Path d="M0-10Q1.5-1.5 10 0 1.5 1.5 0 10-1.5 1.5-10 0-1.5-1.5 0-10Z" fill={color} />
    </Svg>
  );
}

const styles = StyleSheet.create({ pinned: { position: 'absolute' } });
