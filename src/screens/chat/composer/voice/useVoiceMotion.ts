/*
 * Holds the shared values and flags that move the composer between its field and the recording
 * view. The flags tell React what to render, while the shared values animate without rendering.
 */
import { useState } from 'react';
import { Easing, useSharedValue, withSequence, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const easeOut = (to: number, duration: number) =>
  withTiming(to, { duration, easing: Easing.out(Easing.quad) });

/** The change between the field and the recording view, and how the action button answers. */
export function useVoiceMotion() {
  const [showRecordingUI, setShowRecordingUI] = useState(false);
  const [isTransitioning, setIsTransitioning] = useState(false);
  const recordingTransition = useSharedValue(0);
  const micPressScale = useSharedValue(1);
  const sendNudge = useSharedValue(0);

  const showRecording = (isShown: boolean) => {
    setIsTransitioning(true);
    setShowRecordingUI(isShown);
    const timing = { duration: isShown ? 150 : 100, easing: Easing.out(Easing.quad) };
    // Setting a new animation interrupts the running one, whose callback then gets finished as
    // false. A hide during a show therefore leaves isTransitioning true until the hide itself is
    // done. The callback runs on the UI thread, so the React setter has to be scheduled back.
    recordingTransition.set(
      withTiming(isShown ? 1 : 0, timing, (finished) => {
        if (finished) scheduleOnRN(setIsTransitioning, false);
      }),
    );
  };
  const bounce = () => micPressScale.set(withSequence(easeOut(0.9, 50), easeOut(1, 60)));
  const nudge = () => sendNudge.set(withSequence(easeOut(1, 60), withTiming(0, { duration: 80 })));

  return {
    showRecordingUI,
    isTransitioning,
    recordingTransition,
    micPressScale,
    sendNudge,
    showRecording,
    bounce,
    nudge,
  };
}
