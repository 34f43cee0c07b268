import type { ViewStyle } from 'react-native';
import {
  type AnimatedStyle,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';
import { useAnimationCleanup } from '@/components/motion/animated';
import type { ShiftList } from './PlainExit';

export interface ListShift {
  /** For the view around the list. */
  style?: AnimatedStyle<ViewStyle>;
  shiftList: ShiftList;
  /** The list needs no animated layout for rows that take the suggestions' room. */
  glidesByItself?: true;
}

/** Hides the jump of the rows when the suggestions below them shrink. */
export function useListShift(): ListShift {
  const shift = useSharedValue(0);
  useAnimationCleanup(shift);
  const style = useAnimatedStyle(() => ({ transform: [{ translateY: shift.get() }] }));

  const shiftList: ShiftList = (distance, duration, onRest) =>
    scheduleOnUI(() => {
      'worklet';
      shift.set(shift.get() + distance);
      shift.set(
        withTiming(0, { duration }, (finished) => {
          if (finished) scheduleOnRN(onRest);
        }),
      );
    });

  return { style, shiftList };
}
