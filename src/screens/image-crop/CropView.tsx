/*
 * Shows the picture behind the crop window and lets drag, pinch and wheel move it. All three write
 * to one shared placement, which the animated style turns into a transform without a React render.
 * The parent reads the result through the ref: crop() converts the placement of that moment into a
 * rectangle in the picture's pixels.
 */
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import type { CropRect, Size } from '@/platform/images/imageEdit';
import {
  CENTRED,
  type CropFrame,
  coveringSize,
  keptInFrame,
  moved,
  visibleRect,
  zoomed,
} from './placement';
import { watchWheel } from './watchWheel';

export interface CropViewHandle {
  crop(): CropRect;
}

interface CropViewProps {
  uri: string;
  frame: CropFrame;
  /** The window lies in its middle. */
  stage: Size;
  ref: Ref<CropViewHandle>;
}

/** The picture behind the crop window, to drag and to pinch. Neither draws anything again. */
export function CropView({ uri, frame, stage, ref }: CropViewProps) {
  const stageRef = useRef<View>(null);
  const placement = useSharedValue(CENTRED);

  useImperativeHandle(ref, () => ({ crop: () => visibleRect(placement.get(), frame) }));
  // Wired anew whenever the frame changes, so the wheel does not zoom against an old window size.
  // The function that watchWheel returns, if it returns one, serves as the cleanup.
  useEffect(
    () =>
      watchWheel(stageRef.current, (factor, focus) =>
        placement.set(zoomed(placement.get(), factor, focus, frame)),
      ),
    [placement, frame],
  );

  // Starts without a minimum distance and adds the change since the last event, not the whole way
  // from the start, so it can share the placement with a pinch that runs at the same time.
  const drag = Gesture.Pan()
    .minDistance(0)
    .averageTouches(true)
    .onChange(({ changeX, changeY }) => {
      placement.set(moved(placement.get(), { x: changeX, y: changeY }, frame));
    });
  const pinch = Gesture.Pinch().onChange(({ scaleChange, focalX, focalY }) => {
    // The gesture counts from the stage's top left corner, the placement from its middle: on a
    // stage of 390 × 600, a focus at (195, 300) becomes (0, 0).
    const focus = { x: focalX - stage.width / 2, y: focalY - stage.height / 2 };
    placement.set(zoomed(placement.get(), scaleChange, focus, frame));
  });

  const placed = useAnimatedStyle(() => {
    // Fitted again on drawing, because the frame may have changed since the placement was set. The
    // translations come before the scale, so that x and y stay in screen points and are not
    // multiplied by it.
    const { x, y, scale } = keptInFrame(placement.get(), frame);
    return { transform: [{ translateX: x }, { translateY: y }, { scale }] };
  });

  return (
    <GestureDetector gesture={Gesture.Simultaneous(drag, pinch)}>
      <View ref={stageRef} collapsable={false} testID="crop_view" style={styles.stage}>
        {/* Out of the pointer's reach, or a browser would drag a copy of the picture. */}
        <Animated.View pointerEvents="none" style={[coveringSize(frame), placed]}>
          <OptimizedImage source={{ uri }} aria-label="Photo to crop" style={styles.picture} />
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  stage: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  picture: { flex: 1 },
});
