import { useEffect, useState } from 'react';
import { cancelAnimation, useReducedMotion, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';
import { useIsLayerOpen } from '@/components/dialogs/useLayer';
import { useAnimationCleanup } from '@/components/motion/animated';
import { Timer } from '@/platform/lifecycle/Timer';
import { useIsAppActive } from '@/platform/lifecycle/useIsAppActive';
import { normalizeCarouselPage } from './carouselMath';
import { createFullBannerPanGesture } from './createFullBannerPanGesture';

export interface CarouselInputs {
  dataLength: number;
  stride: number;
  /** Its tab is the selected one. */
  isActive: boolean;
  isFocused: boolean;
  /** How long a card rests, in milliseconds. */
  autoPlayInterval: number;
}

/** What tells one kind of carousel from the other. */
export interface CarouselManner {
  /** A worklet that gives the animation to a page. */
  settle: (target: number, velocity: number, onEnd: (finished?: boolean) => void) => number;
  /** A pause puts it on the nearest card at once; otherwise a running settle finishes. */
  stopsAtOnce: boolean;
  /** How far a finger travels before the cards follow, if not the usual way. */
  slack?: number;
}

/** The page of a carousel and all that moves it: swipes, steps, and the autoplay timer. */
export function useCarousel(
  { dataLength, stride, isActive, isFocused, autoPlayInterval }: CarouselInputs,
  { settle, stopsAtOnce, slack }: CarouselManner,
) {
  const page = useSharedValue(0);
  const gestureStartPage = useSharedValue(0);
  const gestureOffsetX = useSharedValue(0);
  const gestureCompleted = useSharedValue(false);
  const isInteracting = useSharedValue(false);
  const isSettling = useSharedValue(false);
  const canPlay = useSharedValue(false);
  const [timer] = useState(() => new Timer());
  // Every settle raises the epoch, which starts the card's rest anew.
  const [settled, setSettled] = useState({ index: 0, epoch: 0 });
  const isAppActive = useIsAppActive();
  const isCovered = useIsLayerOpen();
  const isStill = useReducedMotion();
  // Whoever goes by keys would open another card than the one that they have heard.
  const [isHeld, setIsHeld] = useState(false);
  const isInSight = isAppActive && isActive && isFocused && !isCovered;
  const mayPlay = isInSight && dataLength > 1 && !isStill && !isHeld;
  useAnimationCleanup(page);

  const finishSettling = (index: number) =>
    setSettled(({ epoch }) => ({ index, epoch: epoch + 1 }));

  const settleToPage = (target: number, velocity: number) => {
    'worklet';
    isSettling.set(true);
    const index = normalizeCarouselPage(target, dataLength);
    const onEnd = (finished?: boolean) => {
      'worklet';
      if (!finished) return;
      page.set(index);
      isSettling.set(false);
      scheduleOnRN(finishSettling, index);
    };
    page.set(settle(target, velocity, onEnd));
  };

  const step = (direction: number) => {
    'worklet';
    if (!isInteracting.get()) settleToPage(Math.round(page.get()) + direction, 0);
  };

  const playStep = () => {
    'worklet';
    if (canPlay.get() && !isSettling.get()) step(1);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: other cards or another size begin anew
  useEffect(() => {
    page.set(0);
    isSettling.set(false);
    isInteracting.set(false);
    setSettled(({ epoch }) => ({ index: 0, epoch: epoch + 1 }));
  }, [dataLength, stride, page, isSettling, isInteracting]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the epoch arms the timer afresh
  useEffect(() => {
    canPlay.set(mayPlay);
    if (!mayPlay) return;
    timer.start(autoPlayInterval, () => scheduleOnUI(playStep));
    return () => timer.stop();
  }, [mayPlay, autoPlayInterval, settled.epoch, dataLength, canPlay, timer]);

  useEffect(() => {
    if (mayPlay || !stopsAtOnce) return;
    cancelAnimation(page);
    isSettling.set(false);
    const index = normalizeCarouselPage(Math.round(page.get()), dataLength);
    page.set(index);
    setSettled((last) => (last.index === index ? last : { ...last, index }));
  }, [mayPlay, stopsAtOnce, dataLength, page, isSettling]);

  const gesture = createFullBannerPanGesture({
    page,
    gestureStartPage,
    gestureOffsetX,
    gestureCompleted,
    isInteracting,
    stride,
    slack,
    onBegin: () => timer.stop(),
    settleToPage,
  }).enabled(dataLength > 1);

  const moveBy = (direction: 1 | -1) => {
    timer.stop();
    scheduleOnUI(step, direction);
  };

  return { page, gesture, activeIndex: settled.index, moveBy, onHold: setIsHeld };
}
