/*
 * Keeps the state of one narration and estimates its position between reports. Each report stores
 * a position with the moment it came, and a frame loop adds the time passed since then. From that
 * clock follow the synced time, which is a little ahead, and the glow's intensity. The loop runs
 * from startPlayback until a pause, the end, an error or the unmount cancels it.
 */
import { useEffect, useRef, useState } from 'react';
import { useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { Frame } from '@/platform/lifecycle/Frame';
import { intensityAt, KARAOKE_SYNC_OFFSET_SECONDS } from './karaokeMath';
import type { KaraokeWord } from './wordTimings';

export type KaraokePlayback = ReturnType<typeof useKaraokePlayback>;

/**
 * The state of a narration, and a clock that runs with every frame between the player's coarse
 * reports. Time and intensity are animated values, so that playing renders nothing.
 */
export function useKaraokePlayback({ words }: { words: readonly KaraokeWord[] }) {
  const [audioState, setAudioState] = useState<'loading' | 'ready' | 'ended' | 'error'>('loading');
  const [isPlaying, setPlaying] = useState(false);
  const [isMuted, setMuted] = useState(false);
  const currentTime = useSharedValue(0);
  const syncedCurrentTime = useDerivedValue(() =>
    Math.max(0, currentTime.get() + KARAOKE_SYNC_OFFSET_SECONDS),
  );
  const intensity = useDerivedValue(() => intensityAt(words, syncedCurrentTime.get()));

  // The position is in seconds, `at` in milliseconds.
  const lastReport = useRef({ position: 0, at: 0 });
  const [loop] = useState(() => new Frame());
  useEffect(() => () => loop.cancel(), [loop]);

  const handleProgress = ({ currentTime: position }: { currentTime: number }) => {
    lastReport.current = { position, at: performance.now() };
  };

  // Starts from the beginning and does not resume. The report is reset before the loop begins, or
  // the first tick would count from an old one.
  const startPlayback = () => {
    currentTime.set(0);
    handleProgress({ currentTime: 0 });
    setPlaying(true);
    everyFrame(loop, () => {
      const { position, at } = lastReport.current;
      // A report of 3 s that is 40 ms old gives 3.04 s.
      currentTime.set(position + (performance.now() - at) / 1000);
    });
  };

  const pausePlayback = () => {
    loop.cancel();
    setPlaying(false);
  };

  const handleLoad = () => setAudioState('ready');
  const handleEnd = () => {
    // The loop must stop before the time is reset, or its next tick would overwrite the 0.
    pausePlayback();
    currentTime.set(0);
    setAudioState('ended');
  };
  const handleError = () => {
    pausePlayback();
    setAudioState('error');
  };
  const handleToggleMute = () => setMuted((wasMuted) => !wasMuted);
  const handleSoundRefused = () => setMuted(true);

  return {
    audioState,
    isPlaying,
    isMuted,
    intensity,
    syncedCurrentTime,
    startPlayback,
    pausePlayback,
    handleLoad,
    handleProgress,
    handleEnd,
    handleError,
    handleToggleMute,
    handleSoundRefused,
  };
}

/**
 * Every tick asks for the next frame, so cancelling the waiting request ends the chain.
 */
function everyFrame(loop: Frame, tick: () => void): void {
  loop.request(() => {
    tick();
    everyFrame(loop, tick);
  });
}
