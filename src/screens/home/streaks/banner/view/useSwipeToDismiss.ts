import { Gesture } from 'react-native-gesture-handler';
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

  return Gesture.Pan()
    .enabled(enabled)
    .manualActivation(true)
    .onBegin(({ absoluteX, absoluteY }) => {
      'worklet';
      origin.set({ x: absoluteX, y: absoluteY });
    })
    .onTouchesMove(({ allTouches: [touch] }, gesture) => {
      'worklet';
      if (!touch) return;
      const sideways = Math.abs(touch.absoluteX - origin.get().x);
      const upright = Math.abs(touch.absoluteY - origin.get().y);
      if (upright > TAKE_OVER_DISTANCE && upright > UPRIGHT_RATIO * sideways) gesture.activate();
    })
    .onEnd(({ absoluteY }, isLifted) => {
      'worklet';
      const upright = Math.abs(absoluteY - origin.get().y);
      if (isLifted && upright >= DISMISS_DISTANCE) scheduleOnRN(onDismiss);
    });
}
