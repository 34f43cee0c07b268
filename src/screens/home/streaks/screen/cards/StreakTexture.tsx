/*
 * Stretches one image over its whole parent at low opacity and lets touches through; mount it
 * before the content, or it lies on top.
 */
import { StyleSheet, View } from 'react-native';
import topography from '@/assets/streaks/topography.webp';
import { OptimizedImage } from '@/components/images/OptimizedImage';

/** Faint contour lines behind the content of its parent. */
export function StreakTexture() {
  return (
    <View style={styles.layer}>
      <OptimizedImage source={topography} style={StyleSheet.absoluteFill} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, opacity: 0.3, pointerEvents: 'none' },
});
