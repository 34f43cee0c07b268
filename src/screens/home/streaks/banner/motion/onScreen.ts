import { useState } from 'react';
import { type DerivedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { createStore } from 'zustand';
import { SPRING_REST_DISTANCE } from './springStep';

/** Tells whether the banner can be seen, without drawing anything anew. */
export interface OnScreenSource {
  isOnScreen(): boolean;
  /** The listener hears each change once. Returns the function that removes it. */
  subscribe(listener: (isOnScreen: boolean) => void): () => void;
}

const BANNER_VISIBLE_FRACTION = 0.5;

/** The banner counts as on screen while more than half of it is. */
export function useStreakBannerOnScreen(
  bannerPush: DerivedValue<number>,
  pushMax: number,
): OnScreenSource {
  const visibleAt = Math.max(pushMax * BANNER_VISIBLE_FRACTION, SPRING_REST_DISTANCE);
  return useOnScreenBeyond(bannerPush, visibleAt);
}

export function useOnScreenBeyond(push: DerivedValue<number>, visibleAt: number): OnScreenSource {
  const [{ source, report }] = useState(createOnScreenSource);

  useAnimatedReaction(
    () => push.get() > visibleAt,
    (isOnScreen, wasOnScreen) => {
      if (isOnScreen !== wasOnScreen) scheduleOnRN(report, isOnScreen);
    },
  );

  return source;
}

function createOnScreenSource() {
  const store = createStore(() => false);
  const source: OnScreenSource = { isOnScreen: store.getState, subscribe: store.subscribe };
  return { source, report: (isOnScreen: boolean) => store.setState(isOnScreen) };
}
