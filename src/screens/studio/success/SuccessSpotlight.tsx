/*
 * Lays a glow picture across the whole column, a little below the top, at a height that follows
 * from the width.
 */
import { StyleSheet } from 'react-native';
import GLOW from '@/assets/studio/bg-glow-publish-success.webp';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { S } from '@/platform/display/scaling';

export function SuccessSpotlight() {
  const width = useColumnWidth();
  // A width of 360 gives a height of 383.5.
  const size = { width, height: (width * 767) / 720 };
  return <OptimizedImage source={GLOW} resizeMode="contain" style={[styles.glow, size]} />;
}

const styles = StyleSheet.create({ glow: { position: 'absolute', left: 0, top: S(50) } });
