import type { ImageProps } from 'expo-image';
import { StyleSheet } from 'react-native';
import { OptimizedImage } from '@/components/images/OptimizedImage';

interface PhoneFrameBackgroundProps {
  source: ImageProps['source'];
  aspectRatio: number;
  /** Without one the picture fills its parent. */
  width?: number;
  /** The edge of the parent that it touches; the parent cuts it off at the other. */
  anchor?: 'top' | 'bottom';
}

export function PhoneFrameBackground({
  source,
  aspectRatio,
  width,
  anchor = 'top',
}: PhoneFrameBackgroundProps) {
  const size = width === undefined ? styles.filling : { width, height: width / aspectRatio };
  return <OptimizedImage source={source} style={[styles[anchor], size]} />;
}

const styles = StyleSheet.create({
  top: { position: 'absolute', left: 0, top: 0 },
  bottom: { position: 'absolute', left: 0, bottom: 0 },
  filling: { width: '100%', height: '100%' },
});
