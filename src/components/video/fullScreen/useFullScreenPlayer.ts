import { useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { hasFocusRing } from '@/components/dialogs/focus';
import { logger } from '@/platform/diagnostics/logger';
import { Timer } from '@/platform/lifecycle/Timer';
import type { VideoHandle } from '../videoTypes';

const AUTO_HIDE_MS = 2500;
const SEEK_TOLERANCE_MS = 500;

export type FullScreenPlayer = ReturnType<typeof useFullScreenPlayer>;

/** One showing of a video: where it stands, and whether its controls show. */
export function useFullScreenPlayer() {
  const videoRef = useRef<VideoHandle>(null);
  const controlsRef = useRef<View>(null);
  const isSeeking = useRef(false);
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const [attempt, setAttempt] = useState(0);
  const [isPaused, setPaused] = useState(false);
  const [elapsed, setElapsed] = useState(0);
  const [duration, setDuration] = useState(0);
  const [areControlsShown, setControlsShown] = useState(false);
  const [autoHide] = useState(() => new Timer());
  useEffect(() => () => autoHide.stop(), [autoHide]);

  const hideControls = () => {
    autoHide.stop();
    setControlsShown(false);
  };
  const showControls = () => {
    setControlsShown(true);
    autoHide.start(AUTO_HIDE_MS, () =>
      // They would take the keyboard's focus with them.
      hasFocusRing(controlsRef.current) ? showControls() : hideControls(),
    );
  };

  return {
    videoRef,
    controlsRef,
    status,
    /** Each is a player of its own. */
    attempt,
    isPaused,
    elapsed,
    duration,
    // They are all that is left of a video that failed.
    areControlsShown: areControlsShown || status === 'failed',
    showControls,
    hideControls,
    pause: () => setPaused(true),
    togglePause() {
      setPaused(!isPaused);
      showControls();
    },
    /** `share` runs from 0 to 1; `isHeld` says that the finger stays on the bar. */
    seek(share: number, isHeld: boolean) {
      isSeeking.current = isHeld;
      setElapsed(share * duration);
      videoRef.current?.seekTo(share * duration, SEEK_TOLERANCE_MS);
      showControls();
    },
    onLoad(seconds: number) {
      setDuration(seconds);
      setStatus('loaded');
    },
    onProgress(seconds: number) {
      if (!isSeeking.current) setElapsed(seconds);
    },
    onError(error: Error) {
      logger.warn('[FullScreenVideoModal] The video cannot be played', error);
      setStatus('failed');
    },
    retry() {
      setAttempt(attempt + 1);
      setStatus('loading');
      setPaused(false);
    },
  };
}
