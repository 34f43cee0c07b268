/*
 * Carries a group of suggestions through its exit. The hook turns changed inputs into events,
 * stepReveal answers each with a next state and actions, and one long-lived object performs these
 * on the opacity and the list's callbacks. That object holds the state that counts; React's copy
 * is refreshed only when the shown slots or the hold change, so its generation may lag behind.
 */
import { type RefObject, useLayoutEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useLatest } from '@/components/lifecycle/useLatest';
import { useAnimationCleanup } from '@/components/motion/animated';
import type { ExitCallbacks } from './groupProps';
import { ENTER_DURATION, EXIT_DURATION, easeInOut } from './motion';
import {
  initialReveal,
  type Reveal,
  type RevealAction,
  type RevealEvent,
  type RevealInputs,
  stepReveal,
} from './reveal';

/** Keeps the group drawn until it has left, and tells the list of each step. */
export function useInlineSuggestionReveal(inputs: RevealInputs, callbacks: ExitCallbacks) {
  const { items, isInstant, isDeferred, isNativeExit } = inputs;
  const [drawn, setDrawn] = useState(() => initialReveal(items));
  const opacity = useSharedValue(1);
  useAnimationCleanup(opacity);
  const latest = useLatest(callbacks);
  const [reveal] = useState(() => new GroupReveal(drawn, setDrawn, opacity, latest));

  const { shown, isHeld } = drawn;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a hold that nobody defers goes on
  useLayoutEffect(() => {
    // With a native exit the first empty change only sets isHeld and announces the exit. The
    // redraw then runs this effect again, and that second pass fades or empties the group unless
    // isDeferred is true by then.
    reveal.send({ type: 'changed', items, isInstant, isDeferred, isNativeExit });
  }, [reveal, items, isInstant, isDeferred, isNativeExit, isHeld]);
  // On unmount the generation moves on, so a late end of a fade is ignored, and an exit still held
  // is reported as cancelled.
  useLayoutEffect(() => () => reveal.send({ type: 'gone' }), [reveal]);

  const visible = items.length > 0;
  const animatedWrapStyle = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const handleLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // Layouts without items or height are skipped, so an exit is announced with the last height
    // measured while items were there.
    if (visible && layout.height > 0) reveal.noteHeight(layout.height);
  };

  return {
    displayed: visible || isInstant ? items : shown,
    visible,
    deferCards: !visible && (isDeferred || (isNativeExit && !isHeld)),
    animatedWrapStyle,
    handleLayout,
  };
}

/** Does what the steps of the reveal say. */
class GroupReveal {
  private height = 0;

  constructor(
    private state: Reveal,
    private readonly draw: (state: Reveal) => void,
    private readonly opacity: SharedValue<number>,
    private readonly callbacks: RefObject<ExitCallbacks>,
  ) {}

  noteHeight(height: number): void {
    this.height = height;
  }

  send(event: RevealEvent): void {
    const [next, ...actions] = stepReveal(this.state, event);
    if (next.shown !== this.state.shown || next.isHeld !== this.state.isHeld) this.draw(next);
    // Stored before the actions run: fadeOut reads the new generation from here, and a callback
    // that sends another event must step from this state.
    this.state = next;
    for (const action of actions) this.perform(action);
  }

  private perform(action: RevealAction): void {
    const { onExitStart, onExitFinish } = this.callbacks.current;
    switch (action.type) {
      case 'fadeIn':
        this.opacity.set(withTiming(1, { duration: ENTER_DURATION, easing: easeInOut }));
        break;
      case 'fadeOut':
        this.fadeOut(action.duration);
        break;
      case 'announceExit':
        onExitStart?.(this.height, 0);
        break;
      case 'announceRemoval':
        // The second start of the same exit: announceExit gave the measured height with 0, this
        // gives 0 with a duration, and then the finish follows.
        onExitStart?.(0, EXIT_DURATION);
        onExitFinish?.(false);
        break;
      case 'cancelExit':
        onExitFinish?.(true);
    }
  }

  private fadeOut(duration: number): void {
    const { generation } = this.state;
    const onFaded = () => this.send({ type: 'faded', generation });
    // An interrupted fade ends with finished false. One that did finish may still reach the JS
    // side after new items came; its generation, say 3 against 4, then makes the step change
    // nothing.
    this.opacity.set(
      withTiming(0, { duration, easing: easeInOut }, (finished) => {
        if (finished) scheduleOnRN(onFaded);
      }),
    );
  }
}
