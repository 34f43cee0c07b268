/*
 * Lays a dark scrim with a clear window, and a thin outline around that window, over the middle of
 * the crop stage. Neither takes touches, so drags and pinches reach the picture below.
 */
import { StyleSheet, View } from 'react-native';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { useWindowHeight } from '@/components/layout/useWindowHeight';
import { M } from '@/platform/display/scaling';
import type { Size } from '@/platform/images/imageEdit';

/** Darkens all but the crop window: a border so wide that it covers the rest of the stage. */
export function CropOverlay({ window, circle }: { window: Size; circle: boolean }) {
  const reach = Math.max(useColumnWidth(), useWindowHeight());
  // A border lies inside its box, so the box grows by the reach on both sides: with a window of
  // 358 and a reach of 800 it is 1958 wide, and 358 stay clear. For a circle, the outer radius of
  // 979 less the border of 800 leaves 179, half the window.
  const width = window.width + 2 * reach;
  const height = window.height + 2 * reach;

  return (
    <View pointerEvents="none" style={styles.overlay}>
      <View
        style={[
          styles.scrim,
          { width, height, borderWidth: reach, borderRadius: circle ? width / 2 : 0 },
        ]}
      />
      <View style={[styles.outline, window, { borderRadius: circle ? window.width / 2 : 0 }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  scrim: { position: 'absolute', borderColor: 'rgba(0,0,0,0.9)' },
  outline: { borderWidth: M(1), borderColor: 'rgba(255,255,255,0.25)' },
});
