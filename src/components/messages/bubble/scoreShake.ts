/*
 * Makes a bubble swing sideways, flash red and, for the line that lost the points, vibrate.
 * `ScoreShake` runs the animation in `useShake` and passes the resulting styles and the flash
 * value up through `onShake`, so the bubble that wears them is drawn elsewhere. Both movements
 * start in one effect, and only for a live loss.
 */
import { useEffect, useLayoutEffect } from 'react';
import {
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { useAnimationCleanup } from '@/components/motion/animated';
import { vibrate } from '@/platform/feedback/vibration';
import { palette } from '@/theme/palette';
import { useTheme } from '@/theme/ThemeProvider';

const RED_FLASH_COLOR = palette.primary[900];
const STEP = { duration: 90 };
const VIBRATION_MS = 30;

export type Shake = ReturnType<typeof useShake>;

export interface ShakeSource {
  shakeTrigger?: number;
  scoreDelta?: number;
  /** Of a group that shakes, only the line that lost the points vibrates. */
  ownsScore?: boolean;
}

/** A loss that came with the history has no trigger. */
export function isLiveLoss({ shakeTrigger, scoreDelta = 0 }: ShakeSource): boolean {
  // A trigger of 0 counts as none, and a missing score as 0, so neither shakes.
  return Boolean(shakeTrigger) && scoreDelta < 0;
}

/** Draws nothing: it hands a bubble its shake, so that bubbles without a loss need hold none. */
export function ScoreShake({
  shakeTrigger,
  scoreDelta,
  ownsScore,
  onShake,
}: ShakeSource & { onShake: (shake: Shake) => void }) {
  const { colors } = useTheme();
  const { shakeStyle, bubbleColorStyle, redFlash } = useShake(
    shakeTrigger,
    scoreDelta,
    ownsScore,
    colors.userBubble,
  );
  // A layout effect hands the styles over before the browser or screen paints. `onShake` is a
  // dependency, so a caller should keep it stable: a new function on each render would be called
  // each time.
  useLayoutEffect(
    () => onShake({ shakeStyle, bubbleColorStyle, redFlash }),
    [onShake, shakeStyle, bubbleColorStyle, redFlash],
  );
  return null;
}

/**
 * A source that does not say whether it owns the score does vibrate, by the default here.
 */
function useShake(
  shakeTrigger: number | undefined,
  scoreDelta: number | undefined,
  shouldVibrate = true,
  baseColor: string = palette.userBubble,
) {
  const offset = useSharedValue(0);
  const redFlash = useSharedValue(0);
  useAnimationCleanup(offset, redFlash);

  // The trigger is a dependency, so a new value plays the shake again even when the score is the
  // same.
  useEffect(() => {
    if (!isLiveLoss({ shakeTrigger, scoreDelta })) return;
    // Four swings of 90 ms and a return of 140 ms take 500 ms. The flash takes as long: 90 up, 210
    // held and 200 down.
    const swings = [-5, 5, -4, 4].map((to) => withTiming(to, STEP));
    offset.set(withSequence(...swings, withTiming(0, { duration: 140 })));
    redFlash.set(
      withSequence(withTiming(1, STEP), withDelay(210, withTiming(0, { duration: 200 }))),
    );
    if (shouldVibrate) vibrate(VIBRATION_MS);
  }, [shakeTrigger, scoreDelta, shouldVibrate, offset, redFlash]);

  const shakeStyle = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  const bubbleColorStyle = useRedFlashBackgroundStyle(redFlash, baseColor);
  return { shakeStyle, bubbleColorStyle, redFlash };
}

/**
 * At 0 the background is the base colour and at 1 the full red, with a blend between.
 */
export function useRedFlashBackgroundStyle(redFlash: SharedValue<number>, baseColor: string) {
  return useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(redFlash.get(), [0, 1], [baseColor, RED_FLASH_COLOR]),
  }));
}
