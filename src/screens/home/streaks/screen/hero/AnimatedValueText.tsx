import { useEffect, useRef, useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useLatest } from '@/components/lifecycle/useLatest';
import { useAnimationCleanup } from '@/components/motion/animated';
import { AnimatedText } from '@/components/text/AnimatedText';
import { V } from '@/platform/display/scaling';

interface AnimatedValueTextProps {
  value: number;
  style?: StyleProp<TextStyle>;
  testID?: string;
}

const TRAVEL = V(10);
const EXIT = { duration: 110, easing: Easing.out(Easing.quad) };
const ENTRY = { duration: 150, easing: Easing.out(Easing.cubic) };

/** A number that rises away when it changes, for the latest one to rise into its place. */
export function AnimatedValueText({ value, style, testID }: AnimatedValueTextProps) {
  const [shown, setShown] = useState(value);
  const valueRef = useLatest(value);
  /** The number that an exit has begun for. */
  const leavingRef = useRef<number | null>(null);
  const opacity = useSharedValue(1);
  const offset = useSharedValue(0);
  useAnimationCleanup(opacity, offset);

  useEffect(() => {
    if (value !== shown) {
      const commitSwap = () => setShown(valueRef.current);
      leavingRef.current = shown;
      offset.set(withTiming(-TRAVEL, EXIT));
      opacity.set(
        withTiming(0, EXIT, (finished) => {
          if (finished) scheduleOnRN(commitSwap);
        }),
      );
      return;
    }
    if (leavingRef.current === null) return;
    // A number that came back before it had left settles from where it is.
    if (leavingRef.current !== shown) offset.set(TRAVEL);
    leavingRef.current = null;
    offset.set(withTiming(0, ENTRY));
    opacity.set(withTiming(1, ENTRY));
  }, [value, shown, valueRef, opacity, offset]);

  const motion = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: offset.get() }],
  }));

  return (
    <AnimatedText testID={testID} style={[style, motion]}>
      {shown}
    </AnimatedText>
  );
}
