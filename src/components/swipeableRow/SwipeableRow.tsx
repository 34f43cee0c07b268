import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { fieldHabits } from '@/components/fields/fieldHabits';
import { ownsSidewaysDrag } from '@/components/scrolling/ownsSidewaysDrag';
import { clamp } from '@/values/clamp';

export interface SwipeableRowHandle {
  close(): void;
}

interface SwipeableRowProps {
  ref?: Ref<SwipeableRowHandle>;
  /** What the row uncovers at its right edge. */
  action: ReactNode;
  maxSwipeDistance: number;
  onOpen?: () => void;
  /** Needs a background, since it lies over the action. */
  children: ReactNode;
}

const ACTIVATION_DISTANCE = 10;
/** A released row goes to the end that it would be nearest to after this long, in seconds. */
const THROW_TIME = 0.1;
const SETTLE = { stiffness: 500, damping: 45, mass: 1, overshootClamping: true };

/** A row that a finger or the mouse drags to the left. It also opens for a key that leads to its action. */
export function SwipeableRow({
  ref,
  action,
  maxSwipeDistance,
  onOpen,
  children,
}: SwipeableRowProps) {
  const uncovered = useSharedValue(0);
  const uncoveredAtStart = useSharedValue(0);

  const close = () => uncovered.set(withSpring(0, SETTLE));
  useImperativeHandle(ref, () => ({ close }));

  const drag = Gesture.Pan()
    .activeOffsetX([-ACTIVATION_DISTANCE, ACTIVATION_DISTANCE])
    .failOffsetY([-ACTIVATION_DISTANCE, ACTIVATION_DISTANCE])
    .onStart(() => {
      uncoveredAtStart.set(uncovered.get());
    })
    .onUpdate(({ translationX }) => {
      uncovered.set(clamp(uncoveredAtStart.get() - translationX, 0, maxSwipeDistance));
    })
    .onEnd(({ velocityX }) => {
      const opens = uncovered.get() - velocityX * THROW_TIME > maxSwipeDistance / 2;
      uncovered.set(withSpring(opens ? maxSwipeDistance : 0, SETTLE));
      if (opens && onOpen) scheduleOnRN(onOpen);
    });

  const keyHandlers: object = {
    // By Tab, or as a dialog hands the focus back after the row has been closed.
    onFocus() {
      if (!fieldHabits.isKeyPress()) return;
      uncovered.set(withSpring(maxSwipeDistance, SETTLE));
      onOpen?.();
    },
    onKeyDown({ key }: { key: string }) {
      if (key === 'Tab') close();
    },
  };

  const rowStyle = useAnimatedStyle(() => ({ transform: [{ translateX: -uncovered.get() }] }));
  // Else its colour shines through at the edges of a closed row.
  const actionStyle = useAnimatedStyle(() => ({ opacity: uncovered.get() > 0 ? 1 : 0 }));

  return (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <View style={styles.frame} {...ownsSidewaysDrag}>
        <Animated.View style={[styles.row, rowStyle]}>{children}</Animated.View>
        <Animated.View style={[styles.action, actionStyle]} {...keyHandlers}>
          {action}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  row: { zIndex: 1 },
  action: { position: 'absolute', top: 0, right: 0, bottom: 0 },
});
