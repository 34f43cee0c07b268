import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useVisibilityTransition } from '@/components/motion/animated';
import { ShimmerSweep, useShimmerSweep } from '@/components/skeletons/ShimmerSweep';
import { M, S } from '@/platform/display/scaling';
import { OscillatingSparkle } from './OscillatingSparkle';

const FADE_MS = 260;
const STAGGER_MS = 70;

interface GeneratingOverlayProps {
  visible: boolean;
  /** Its place among the overlays of a step, which lift one after the other. */
  index?: number;
}

/** Covers a text area while its text is being written. */
export function GeneratingOverlay({ visible, index = 0 }: GeneratingOverlayProps) {
  const { rendered, fadeStyle } = useVisibilityTransition(visible, {
    duration: FADE_MS,
    slideOffset: 0,
    exitDelay: index * STAGGER_MS,
    enterImmediately: true,
  });
  if (!rendered) return null;

  return (
    <Animated.View
      testID="generating_overlay"
      pointerEvents="none"
      style={[styles.plate, fadeStyle]}
    >
      <Shimmer />
      <OscillatingSparkle />
    </Animated.View>
  );
}

/** On its own, so that the sweep runs only while the plate shows. */
function Shimmer() {
  return <ShimmerSweep progress={useShimmerSweep()} />;
}

const styles = StyleSheet.create({
  plate: {
    position: 'absolute',
    left: S(12),
    right: S(12),
    top: S(8),
    bottom: S(8),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: M(8),
    backgroundColor: '#3D3D3D',
  },
});
