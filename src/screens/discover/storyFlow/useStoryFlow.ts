/*
 * Keeps a story's state in a store of its own and moves it by events, each of which goes through
 * nextStoryState. Ticks come from a frame loop, focus changes from navigation, and the rest from
 * the view through send. Selected values redraw the caller when they change, while the position
 * goes to a shared value without a render.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { createStore, useStore } from 'zustand';
import { useLatest } from '@/components/lifecycle/useLatest';
import { runAfterInteractions } from '@/platform/lifecycle/afterInteractions';
import { Frame } from '@/platform/lifecycle/Frame';
import {
  callToActionOf,
  countdownValueOf,
  nextStoryState,
  type StoryEvent,
  startOfStory,
  stepProgressOf,
} from './storyMachine';
import type { StoryFlowStep } from './storySteps';

/** Runs a story by the clock. The view is drawn again only when one of the returned values changes. */
export function useStoryFlow(steps: readonly StoryFlowStep[], openChat: () => void) {
  // Made once per mount from the first steps; a later array does not restart the story.
  const [store] = useState(() => createStore(() => startOfStory(steps)));
  const send = (event: StoryEvent) => store.setState((state) => nextStoryState(state, event));

  // Not an animation's end, which comes at once where the user has asked for less motion.
  useEffect(() => {
    const frame = new Frame();
    const tickAfter = (before: number) =>
      frame.request(() => {
        const now = performance.now();
        // The next tick counts from this one's time, so no time is lost between them: frames at
        // 100 and 116 ms send 16.
        tickAfter(now);
        store.setState((state) => nextStoryState(state, { type: 'tick', ms: now - before }));
      });
    tickAfter(performance.now());
    return () => frame.cancel();
  }, [store]);

  const isFocused = useIsFocused();
  useEffect(
    () => store.setState((state) => nextStoryState(state, { type: 'focus', isFocused })),
    [store, isFocused],
  );

  /** In steps: 1.5 is half-way through the second. */
  const position = useSharedValue(0);
  // A subscription reports changes only, so the position stays at 0 until the first one.
  useEffect(
    () => store.subscribe((state) => position.set(state.index + stepProgressOf(state))),
    [store, position],
  );

  const isOpening = useStore(store, (state) => state.isOpening);
  const openChatRef = useLatest(openChat);
  useEffect(() => {
    // The returned cancel is the effect's cleanup: an unmount before the interactions end opens no
    // chat.
    if (isOpening) return runAfterInteractions(() => openChatRef.current()).cancel;
  }, [isOpening, openChatRef]);

  const index = useStore(store, (state) => state.index);
  const isVideoPaused = useStore(store, (state) => state.isVideoPaused);
  const countdown = useStore(store, countdownValueOf);
  const callToAction = useStore(store, callToActionOf);
  return { index, position, isVideoPaused, countdown, callToAction, send };
}
