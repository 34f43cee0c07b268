/*
 * Works out whether one page's video is paused and moves its progress bar. The duration that
 * `onLoad` stores converts between times and shares of the video, so `seek` and `onProgress` do
 * nothing until it is above zero.
 */
import { useEffect, useRef, useState } from 'react';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import type { VideoHandle } from '@/components/video/videoTypes';

const SEEK_TOLERANCE_MS = 250;
/** As long as from one report of the player to the next. */
const PROGRESS_STEP = { duration: 250, easing: Easing.linear };

interface PageCondition {
  isActive: boolean;
  isScrolling: boolean;
  forcePause: boolean;
}

/** Whether one page plays, and how far it has come. The progress, in percent, redraws nothing. */
export function useReelPlayback({ isActive, isScrolling, forcePause }: PageCondition) {
  const videoRef = useRef<VideoHandle>(null);
  const durationRef = useRef(0);
  const progress = useSharedValue(0);
  const [isHeld, setHeld] = useState(false);
  const [hasUserInteracted, setInteracted] = useState(false);
  // A hold lasts only as long as the page is active. Resetting it during render spares an extra
  // pass with the old value.
  if (isHeld && !isActive) setHeld(false);

  const wasActiveRef = useRef(isActive);
  useEffect(() => {
    // Only a change from inactive to active rewinds, so a page that is active from its first
    // render is left where it starts.
    if (isActive && !wasActiveRef.current) {
      videoRef.current?.seekTo(0, SEEK_TOLERANCE_MS);
      progress.set(0);
    }
    wasActiveRef.current = isActive;
  }, [isActive, progress]);

  const toggle = () => {
    if (!isActive || forcePause) return;
    setInteracted(true);
    setHeld(!isHeld);
  };

  // With a duration of 40, a share of 0.25 puts the progress at 25 percent and seeks to 10.
  const seek = (share: number) => {
    if (durationRef.current <= 0) return;
    progress.set(share * 100);
    videoRef.current?.seekTo(share * durationRef.current, SEEK_TOLERANCE_MS);
  };

  const onLoad = (duration: number) => {
    durationRef.current = duration;
  };

  const onProgress = (seconds: number) => {
    if (!isActive || isScrolling || durationRef.current <= 0) return;
    progress.set(withTiming(Math.min(seconds / durationRef.current, 1) * 100, PROGRESS_STEP));
  };

  const isPaused = forcePause || !isActive || isScrolling || isHeld;
  return { videoRef, progress, isPaused, hasUserInteracted, toggle, seek, onLoad, onProgress };
}
