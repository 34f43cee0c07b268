/*
 * Watches two signals, whether the banner counted as on screen and whether the last of it has
 * gone, and calls `dismiss` once it has stayed tucked for the settle time. Any part that comes
 * back stops the timer, and a new offer starts the whole watch afresh.
 */
import { useEffect } from 'react';
import type { DerivedValue } from 'react-native-reanimated';
import { useLatest } from '@/components/lifecycle/useLatest';
import { Timer } from '@/platform/lifecycle/Timer';
import { type OnScreenSource, useOnScreenBeyond } from '../motion/onScreen';
import { SPRING_REST_DISTANCE } from '../motion/springStep';
import { SEEN_DWELL_MS } from './onScreenTime';

interface TuckDismissal {
  onScreen: OnScreenSource;
  enterPush: DerivedValue<number>;
  bannerPush: DerivedValue<number>;
  pushMax: number;
  armed: boolean;
  offerKey: string;
  dismiss: () => void;
}

const TUCK_SETTLE_MS = SEEN_DWELL_MS;

/** Dismisses a banner that the user has seen, scrolled away and left there. */
export function useStreakBannerTuckDismiss({
  onScreen,
  enterPush,
  bannerPush,
  pushMax,
  armed,
  offerKey,
  dismiss,
}: TuckDismissal): void {
  // This threshold is far lower than that of `onScreen`: here a sliver still counts as visible.
  const anyOfIt = useOnScreenBeyond(bannerPush, SPRING_REST_DISTANCE);
  const dismissRef = useLatest(dismiss);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each offer must have been seen itself
  useEffect(() => {
    if (!armed || pushMax <= 0) return;
    const timer = new Timer();
    // Starts from the present state, because a subscription tells only of later changes.
    let hasBeenOnScreen = onScreen.isOnScreen();
    // A full entrance with no push left means that scrolling hid the banner. During an exit
    // `enterPush` falls too, so that does not count.
    const isTuckedByScroll = () =>
      enterPush.get() >= pushMax - SPRING_REST_DISTANCE && bannerPush.get() <= SPRING_REST_DISTANCE;

    const stopWatchingScreen = onScreen.subscribe((isOnScreen) => {
      if (isOnScreen) hasBeenOnScreen = true;
    });
    const stopWatchingTuck = anyOfIt.subscribe((isOnScreen) => {
      timer.stop();
      if (isOnScreen || !hasBeenOnScreen || !isTuckedByScroll()) return;
      timer.start(TUCK_SETTLE_MS, () => {
        if (isTuckedByScroll()) dismissRef.current();
      });
    });
    return () => {
      stopWatchingScreen();
      stopWatchingTuck();
      timer.stop();
    };
  }, [armed, pushMax, offerKey, onScreen, anyOfIt, enterPush, bannerPush, dismissRef]);
}
