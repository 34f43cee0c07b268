import { Gesture } from 'react-native-gesture-handler';
import { scheduleOnRN } from 'react-native-worklets';

const TAP_SLOP = 12;

/** A card travels with the finger, so a pressable would take the end of a swipe for a press. */
export function cardTapGesture(onTap: () => void) {
  return Gesture.Tap()
    .maxDistance(TAP_SLOP)
    .onEnd((_, hasSucceeded) => {
      'worklet';
      if (hasSucceeded) scheduleOnRN(onTap);
    });
}
