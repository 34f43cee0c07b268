/*
 * Builds the two gestures of the seek bar, a sideways drag that scrubs and a tap that jumps. Both
 * turn the finger's place into a fraction of the track, move the shared playhead at once and hand
 * the second to the JS thread for the player. During a drag `scrubbing` is the guard: the start
 * sets it, and the later callbacks do nothing without it.
 */
import { Gesture } from 'react-native-gesture-handler';
import { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { clamp } from '@/values/clamp';
import type { AutoHideHandles } from './useAutoHideControl';

const GROW_MS = 150;
const SCRUB_SEEK_THROTTLE_MS = 100;
const PAN_STARTS_AFTER = 8;
const PAN_FAILS_AFTER = 12;
const TAP_MOVES_AT_MOST = 10;
/** A finger that rests on the bar before it lifts has still chosen its place. */
const TAP_RESTS_AT_MOST_MS = 60_000;

/** Where the track lies in the seek zone. */
export interface TrackBox {
  x: number;
  width: number;
}

interface Seeking {
  progress: SharedValue<number>;
  duration: SharedValue<number>;
  scrubbing: SharedValue<boolean>;
  grow: SharedValue<number>;
  track: SharedValue<TrackBox>;
  onScrub: (seconds: number) => void;
  onCommit: (seconds: number) => void;
  autoHide: AutoHideHandles;
}

export function usePromptTipSeekGesture(seeking: Seeking) {
  const lastSeekAt = useSharedValue(0);
  // The first gesture to activate cancels the other, so one touch cannot both scrub and jump.
  return Gesture.Race(buildScrubPan(seeking, lastSeekAt), buildJumpTap(seeking));
}

function fractionAt(x: number, track: TrackBox, current: number): number {
  'worklet';
  // With the track at x 8 and 200 wide, a finger at 58 gives 0.25. Beyond either end the result is
  // held at 0 or 1, and without a measured width the playhead stays where it is.
  return track.width > 0 ? clamp((x - track.x) / track.width, 0, 1) : current;
}

/** Makes the function that puts the playhead under the finger and tells the second there. */
function playheadMover({ progress, duration, track }: Seeking) {
  return (x: number): number => {
    'worklet';
    const fraction = fractionAt(x, track.get(), progress.get());
    progress.set(fraction);
    return fraction * duration.get();
  };
}

export function buildScrubPan(seeking: Seeking, lastSeekAt: SharedValue<number>) {
  const { duration, scrubbing, grow, onScrub, onCommit } = seeking;
  const { reveal, hold, release } = seeking.autoHide;
  const moveTo = playheadMover(seeking);

  // A move of 8 sideways starts the scrub, while 12 up or down gives the touch up, so the page can
  // still scroll from here.
  return Gesture.Pan()
    .activeOffsetX([-PAN_STARTS_AFTER, PAN_STARTS_AFTER])
    .failOffsetY([-PAN_FAILS_AFTER, PAN_FAILS_AFTER])
    .onStart(({ x }) => {
      // Without a duration `scrubbing` stays false, and the touch merely shows the play button.
      if (duration.get() <= 0) return scheduleOnRN(reveal);
      scheduleOnRN(hold);
      scrubbing.set(true);
      // Zero lets the first update seek at once, whatever the time of the last drag.
      lastSeekAt.set(0);
      grow.set(withTiming(1, { duration: GROW_MS }));
      moveTo(x);
    })
    .onUpdate(({ x }) => {
      if (!scrubbing.get()) return;
      const seconds = moveTo(x);
      const now = Date.now();
      // The playhead has already moved by now; only the seeks in the player are limited to one in
      // 100 ms.
      if (now - lastSeekAt.get() < SCRUB_SEEK_THROTTLE_MS) return;
      lastSeekAt.set(now);
      scheduleOnRN(onScrub, seconds);
    })
    .onEnd(({ x }) => {
      // The last update may have been throttled, so the end commits the final place. It runs
      // before `onFinalize` clears `scrubbing`.
      if (scrubbing.get()) scheduleOnRN(onCommit, moveTo(x));
    })
    .onFinalize(() => {
      // This also runs for a drag that never started, which has no hold to release.
      if (!scrubbing.get()) return;
      scrubbing.set(false);
      grow.set(withTiming(0, { duration: GROW_MS }));
      scheduleOnRN(release);
    });
}

export function buildJumpTap(seeking: Seeking) {
  const { duration, onCommit } = seeking;
  const { reveal } = seeking.autoHide;
  const moveTo = playheadMover(seeking);

  return Gesture.Tap()
    .maxDistance(TAP_MOVES_AT_MOST)
    .maxDuration(TAP_RESTS_AT_MOST_MS)
    .onEnd(({ x }, hasSucceeded) => {
      if (!hasSucceeded) return;
      scheduleOnRN(reveal);
      if (duration.get() > 0) scheduleOnRN(onCommit, moveTo(x));
    });
}
