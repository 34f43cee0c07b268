import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import Animated, {
  cancelAnimation,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useLatest } from '@/components/lifecycle/useLatest';
import { appState } from '@/platform/lifecycle/appState';

export const AnimatedScrollViewWithChildren = Animated.createAnimatedComponent(ScrollView);

/** Cancels the running animations of the values when the view goes away. */
export function useAnimationCleanup(...values: SharedValue<number>[]): void {
  const latest = useLatest(values);
  useEffect(() => () => latest.current.forEach(cancelAnimation), [latest]);
}

/**
 * Runs endless animations only while somebody can see them: `start` sets the values to their
 * animations, and is called again whenever the app or the screen comes back.
 */
export function usePausableRepeat(
  start: () => void,
  values: readonly SharedValue<number>[],
  { isFocused = true, enabled = true }: { isFocused?: boolean; enabled?: boolean } = {},
): void {
  const latestValues = useLatest(values);
  const wanted = enabled && isFocused;

  useEffect(() => {
    if (!wanted) return;
    let running = false;
    const begin = () => {
      running = true;
      start();
    };
    const stop = () => {
      running = false;
      latestValues.current.forEach(cancelAnimation);
    };

    if (appState.current === 'active') begin();
    const unsubscribe = appState.subscribe((state) => {
      if (state === 'active') {
        if (!running) begin();
      } else if (running) {
        stop();
      }
    });
    return () => {
      unsubscribe();
      stop();
    };
  }, [wanted, start, latestValues]);
}

export function useEntryFade(duration = 150) {
  const opacity = useSharedValue(0);
  useAnimationCleanup(opacity);

  useEffect(() => {
    opacity.set(withTiming(1, { duration }));
  }, [duration, opacity]);

  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return { style };
}

/** Fades content in while it moves into place; a positive distance makes it rise. */
export function useEntrySlide(
  duration = 260,
  distance = 12,
  animate = true,
  onComplete?: () => void,
) {
  const opacity = useSharedValue(animate ? 0 : 1);
  const offset = useSharedValue(animate ? distance : 0);
  const latestOnComplete = useLatest(onComplete);
  const reportsCompletion = onComplete !== undefined;
  useAnimationCleanup(opacity, offset);

  useEffect(() => {
    if (!animate) {
      latestOnComplete.current?.();
      return;
    }
    let isCurrent = true;
    const complete = () => {
      if (isCurrent) latestOnComplete.current?.();
    };
    opacity.set(withTiming(1, { duration }));
    offset.set(
      withTiming(0, { duration }, (finished) => {
        if (finished && reportsCompletion) scheduleOnRN(complete);
      }),
    );
    return () => {
      isCurrent = false;
    };
  }, [animate, duration, reportsCompletion, latestOnComplete, opacity, offset]);

  const style = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: offset.get() }],
  }));
  return { style };
}

interface VisibilityTransitionOptions {
  duration?: number;
  /** Where hidden content waits: below its place when positive, above when negative. */
  slideOffset?: number;
  exitDelay?: number;
  enterImmediately?: boolean;
}

/** Keeps content in the tree (`rendered`) until its exit animation has finished. */
export function useVisibilityTransition(
  visible: boolean,
  {
    duration = 200,
    slideOffset = 40,
    exitDelay = 0,
    enterImmediately = false,
  }: VisibilityTransitionOptions = {},
) {
  const { rendered, enter, finishExit } = useRendered(visible);
  const opacity = useSharedValue(visible ? 1 : 0);
  const offset = useSharedValue(visible ? 0 : slideOffset);
  useAnimationCleanup(opacity, offset);

  useEffect(() => {
    if (visible) {
      enter();
      opacity.set(enterImmediately ? 1 : withTiming(1, { duration }));
      offset.set(enterImmediately ? 0 : withTiming(0, { duration }));
      return;
    }
    offset.set(withDelay(exitDelay, withTiming(slideOffset, { duration })));
    opacity.set(
      withDelay(
        exitDelay,
        withTiming(0, { duration }, (finished) => {
          if (finished) scheduleOnRN(finishExit);
        }),
      ),
    );
  }, [
    visible,
    duration,
    slideOffset,
    exitDelay,
    enterImmediately,
    enter,
    finishExit,
    opacity,
    offset,
  ]);

  const isHeldOpaque = enterImmediately && visible;
  const fadeStyle = useAnimatedStyle(() => ({ opacity: isHeldOpaque ? 1 : opacity.get() }));
  const slideStyle = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: offset.get() }],
  }));
  return { rendered, fadeStyle, slideStyle };
}

/** For a card over a backdrop that is no `Dialog`. */
export function useModalTransition(
  visible: boolean,
  options: Pick<VisibilityTransitionOptions, 'duration' | 'slideOffset'> = {},
) {
  const { rendered, fadeStyle, slideStyle } = useVisibilityTransition(visible, options);
  return { rendered, backdropStyle: fadeStyle, cardStyle: slideStyle };
}

interface ScaleCollapseOptions {
  inDuration?: number;
  outDuration?: number;
  estimatedHeight?: number;
  instantExit?: boolean;
  animateHeight?: boolean;
}

/** A list row that fades, shrinks and closes the gap it leaves in one motion. */
export function useScaleCollapseTransition(
  visible: boolean,
  {
    inDuration = 200,
    outDuration = 160,
    estimatedHeight = 0,
    instantExit = false,
    animateHeight = true,
  }: ScaleCollapseOptions = {},
) {
  const { rendered, enter, finishExit } = useRendered(visible);
  const progress = useSharedValue(visible ? 1 : 0);
  const naturalHeight = useSharedValue(estimatedHeight);
  useAnimationCleanup(progress, naturalHeight);

  useEffect(() => {
    if (visible) {
      enter();
      progress.set(withTiming(1, { duration: inDuration }));
      return;
    }
    if (instantExit) {
      progress.set(0);
      finishExit();
      return;
    }
    progress.set(
      withTiming(0, { duration: outDuration }, (finished) => {
        if (finished) scheduleOnRN(finishExit);
      }),
    );
  }, [visible, inDuration, outDuration, instantExit, enter, finishExit, progress]);

  const onMeasureHeight = (height: number) => {
    if (height > 0) naturalHeight.set(height);
  };

  const style = useAnimatedStyle(() => {
    const shown = { opacity: progress.get(), transform: [{ scale: progress.get() }] };
    return animateHeight && naturalHeight.get() !== 0
      ? { ...shown, height: naturalHeight.get() * progress.get() }
      : shown;
  });
  return { rendered, style, onMeasureHeight };
}

/** Whether animated content belongs in the tree: from the moment it shows to the end of its exit. */
function useRendered(visible: boolean) {
  const [isHeld, setIsHeld] = useState(visible);
  const visibleRef = useLatest(visible);

  const enter = () => setIsHeld(true);
  // An exit may report its end after the content has been shown again.
  const finishExit = () => {
    if (!visibleRef.current) setIsHeld(false);
  };

  return { rendered: visible || isHeld, enter, finishExit };
}
