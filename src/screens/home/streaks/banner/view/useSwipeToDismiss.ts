import { Gesture, type PanGestureHandlerEventPayload } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { S } from '@/platform/display/scaling';

const TAKE_OVER_DISTANCE = S(12);
const DISMISS_DISTANCE = S(24);
/** How many times further than sideways a swipe must go up or down. */
const UPRIGHT_RATIO = 1.5;

/** A swipe up or down. One that ends too short dismisses nothing, and is no tap either. */
export function useSwipeToDismiss(enabled: boolean, onDismiss: () => void) {
  const origin = useSharedValue({ x: 0, y: 0 });
  const isSwipe = useSharedValue(false);

  // Not by manual activation: in a browser that hears nothing of a quick move out of the banner.
  const follow = ({ absoluteX, absoluteY }: PanGestureHandlerEventPayload) => {
    'worklet';
    const sideways = Math.abs(absoluteX - origin.get().x);
    const upright = Math.abs(absoluteY - origin.get().y);
    if (upright > TAKE_OVER_DISTANCE && upright > UPRIGHT_RATIO * sideways) isSwipe.set(true);
  };

  return Gesture.Pan()
    .enabled(enabled)
    .activeOffsetY([-TAKE_OVER_DISTANCE, TAKE_OVER_DISTANCE])
    .onBegin(({ absoluteX, absoluteY }) => {
      'worklet';
      origin.set({ x: absoluteX, y: absoluteY });
      isSwipe.set(false);
    })
    .onStart(follow)
    .onUpdate(follow)
    .onEnd(({ absoluteY }, isLifted) => {
      'worklet';
      const isFarEnough = Math.abs(absoluteY - origin.get().y) >= DISMISS_DISTANCE;
      if (isLifted && isSwipe.get() && isFarEnough) scheduleOnRN(onDismiss);
    });
}
