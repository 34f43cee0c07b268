import { StyleSheet, type ViewStyle } from 'react-native';
import { SparkleIcon } from '@/components/icons/SparkleIcon';

interface SparkleProps extends Pick<ViewStyle, 'top' | 'right' | 'bottom' | 'left'> {
  size: number;
  color?: string;
}

/** A star of four points, pinned to a place in its parent. */
export function Sparkle({ size, color = '#FFFFFF66', ...place }: SparkleProps) {
  return <SparkleIcon width={size} height={size} color={color} style={[styles.pinned, place]} />;
}

const styles = StyleSheet.create({ pinned: { position: 'absolute' } });
