import { useRef } from 'react';
import { Dimensions, type View } from 'react-native';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { useAnimationCleanup } from '@/components/motion/animated';
import type { VideoHandle } from '@/components/video/videoTypes';
import { clamp } from '@/values/clamp';

/** As long as from one report to the next, and even, so that the steps join. */
const PROGRESS_STEP = { duration: 250, easing: Easing.linear };
/** Reports from before a seek are still under way for a while. */
const COMMIT_HOLD_MS = 600;
/** A playhead that falls back by more than this has begun the loop again. */
const LOOP_WRAP = 0.5;
const SCRUB_TOLERANCE_MS = 250;

export type PromptTipScrub = ReturnType<typeof usePromptTipScrub>['scrub'];

/** The playhead of one video, which its reports and the seek bar both move, without a render. */
export function usePromptTipScrub() {
  const videoRef = useRef<VideoHandle>(null);
  const barRef = useRef<View>(null);
  const knownRef = useRef({ duration: 0, lastFraction: 0, holdUntil: 0 });
  const progress = useSharedValue(0);
  const duration = useSharedValue(0);
  const scrubbing = useSharedValue(false);
  useAnimationCleanup(progress);

  const handleLoad = (seconds: number) => {
    knownRef.current.duration = seconds;
    duration.set(seconds);
  };

  const handleProgress = (seconds: number) => {
    const known = knownRef.current;
    if (known.duration <= 0 || scrubbing.get() || Date.now() < known.holdUntil) return;
    const fraction = Math.min(seconds / known.duration, 1);
    const hasLooped = fraction < known.lastFraction - LOOP_WRAP;
    known.lastFraction = fraction;
    // Out of sight a gliding playhead would only slow the author's typing down.
    const isGliding = !hasLooped && isInSight(barRef.current);
    progress.set(isGliding ? withTiming(fraction, PROGRESS_STEP) : fraction);
  };

  const scrubTo = (seconds: number) => videoRef.current?.seekTo(seconds, SCRUB_TOLERANCE_MS);

  const commitScrub = (seconds: number) => {
    const known = knownRef.current;
    if (known.duration <= 0) return;
    known.holdUntil = Date.now() + COMMIT_HOLD_MS;
    known.lastFraction = clamp(seconds / known.duration, 0, 1);
    progress.set(known.lastFraction);
    videoRef.current?.seekTo(seconds, 0);
  };

  const playhead = { progress, duration, scrubbing, barRef };
  return { videoRef, scrub: { ...playhead, handleLoad, handleProgress, scrubTo, commitScrub } };
}

function isInSight(bar: View | null): boolean {
  const box = bar?.getBoundingClientRect();
  return !!box && box.bottom > 0 && box.top < Dimensions.get('window').height;
}
