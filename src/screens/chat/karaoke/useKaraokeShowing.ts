import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useLayoutEffect, useRef } from 'react';
import { Easing, type SharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useLatest } from '@/components/lifecycle/useLatest';
import { useKaraokePlayback } from './useKaraokePlayback';
import { useNarration } from './useNarration';
import type { KaraokeWord } from './wordTimings';

export interface KaraokeShowingInputs {
  /** Absent until the conversation has loaded. */
  audioUrl?: string;
  /** Empty while they load. */
  words: readonly KaraokeWord[];
  /** 0 while the overlay stands. The chat's header and composer come in as it rises to 1. */
  exitProgress: SharedValue<number>;
  /** The exit has run to its end. */
  onComplete: () => void;
  /** The audio cannot be played. */
  onError: () => void;
}

const EXIT = { duration: 800, easing: Easing.out(Easing.cubic) };

/** One showing of the overlay: it starts once, when audio and words are there, and leaves once. */
export function useKaraokeShowing(inputs: KaraokeShowingInputs) {
  const { audioUrl, words, exitProgress, onComplete, onError } = inputs;
  const playback = useKaraokePlayback({ words });
  const { audioState, startPlayback, pausePlayback } = playback;
  const stopAudio = useNarration(audioUrl, playback);
  const phase = useRef<'waiting' | 'started' | 'exiting'>('waiting');

  useLayoutEffect(() => exitProgress.set(0), [exitProgress]);

  const requestExit = () => {
    if (phase.current === 'exiting') return;
    phase.current = 'exiting';
    pausePlayback();
    exitProgress.set(
      withTiming(1, EXIT, (isFinished) => {
        if (isFinished) scheduleOnRN(onComplete);
      }),
    );
  };
  const latest = useLatest({ startPlayback, pausePlayback, requestExit, onError });

  const isReady = audioState === 'ready' && words.length > 0;
  useEffect(() => {
    if (!isReady) return;
    const frame = requestAnimationFrame(() => {
      if (phase.current !== 'waiting') return;
      phase.current = 'started';
      latest.current.startPlayback();
    });
    return () => cancelAnimationFrame(frame);
  }, [isReady, latest]);

  useEffect(() => {
    if (audioState === 'ended') latest.current.requestExit();
    if (audioState === 'error' && phase.current !== 'exiting') latest.current.onError();
  }, [audioState, latest]);

  // A screen stays mounted while it slides away.
  const navigation = use(NavigationContext);
  useEffect(
    () => navigation?.addListener('beforeRemove', () => latest.current.pausePlayback()),
    [navigation, latest],
  );

  return { playback, requestExit, stopAudio };
}
