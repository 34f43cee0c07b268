/*
 * Leads from one sign-in layout to the next: the old content fades out, the shown key changes, and
 * the new content fades in. Each half is one run of the main effect. A differing key starts the
 * exit, whose end sets `shownKey`, and the render after that starts the entrance. Animation
 * callbacks run on the UI thread, so React state is changed through `scheduleOnRN`.
 */
import { useEffect, useRef, useState } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useAnimationCleanup } from '@/components/motion/animated';
import { S } from '@/platform/display/scaling';
import { useSplashHidden } from '@/platform/launchScreen/nativeSplash';
import { type AuthLayout, getAuthLayoutKey, getGridVariant } from '../authLayout';
import { useAuthLogoGlide } from './useAuthLogoGlide';

const EXIT = { duration: 140, easing: Easing.in(Easing.cubic) };
const ENTER = { duration: 240, easing: Easing.out(Easing.cubic) };
const CONTENT_SLIDE = S(14);
const GRID_DIM_FLOOR = 0.35;

/** Shows a changed layout only when the old content has faded out, unless nobody has seen that yet. */
export function useAuthLayoutTransition(current: AuthLayout) {
  const currentKey = getAuthLayoutKey(current);
  const gridVariant = getGridVariant(current);
  const [shownKey, setShownKey] = useState(currentKey);
  const isSeen = useSplashHidden();
  // Set during render, so React renders again before it commits anything and no fade begins. The
  // keys are then equal, which ends the repetition.
  if (!isSeen && shownKey !== currentKey) setShownKey(currentKey);
  const isShown = shownKey === currentKey;
  // The key alone could not draw the old content during an exit, so the whole layout is kept. The
  // effect below runs after each render and so picks up changes under the same key.
  const lastShown = useRef(current);
  useEffect(() => {
    if (isShown) lastShown.current = current;
  });

  const [isSettled, setIsSettled] = useState(true);
  // Tells an entrance after an exit from the first mount, where the layout is shown too but
  // nothing must move.
  const isEntering = useRef(false);
  const generation = useRef(0);
  const opacity = useSharedValue(1);
  const gridDips = useSharedValue(false);
  const { glideToTop, release, markContentSettled, ...logo } = useAuthLogoGlide();
  useAnimationCleanup(opacity);

  useEffect(() => {
    if (isShown && !isEntering.current) return;
    // Only the newest animation may decide what comes next.
    const own = ++generation.current;
    // Say a change to B is followed by one to C during the exit: B's callback belongs to 1, finds
    // 2 and does nothing.
    const commit = (change: () => void) => {
      if (generation.current === own) change();
    };

    // Also reached when the layout returns to the shown one before the exit ends; the opacity then
    // climbs back from where it stands.
    if (isShown) {
      isEntering.current = false;
      const settle = () => commit(() => setIsSettled(true));
      if (gridVariant !== 'classic') release(ENTER.duration);
      opacity.set(
        withTiming(1, ENTER, (finished) => {
          // A cancelled fade reports false, and the one that replaced it takes over.
          if (!finished) return;
          markContentSettled();
          scheduleOnRN(settle);
        }),
      );
      return;
    }

    isEntering.current = true;
    setIsSettled(false);
    const show = () => commit(() => setShownKey(currentKey));
    // The pictures dim only when the grid itself changes, not for a change of content above the
    // same grid.
    gridDips.set(getGridVariant(lastShown.current) !== gridVariant);
    // The glide spans both halves, 140 + 240 = 380 ms, so that logo and content arrive together.
    if (gridVariant === 'classic') glideToTop(EXIT.duration + ENTER.duration);
    else release(EXIT.duration);
    opacity.set(
      withTiming(0, EXIT, (finished) => {
        if (finished) scheduleOnRN(show);
      }),
    );
  }, [
    isShown,
    currentKey,
    gridVariant,
    glideToTop,
    release,
    markContentSettled,
    opacity,
    gridDips,
  ]);

  const contentStyle = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: (1 - opacity.get()) * CONTENT_SLIDE }],
  }));
  // At an opacity of 0.5 a dimming grid stands at 0.35 + 0.65 * 0.5 = 0.675, and at 0 it still
  // shows with 0.35.
  const gridStyle = useAnimatedStyle(() => ({
    opacity: gridDips.get() ? GRID_DIM_FLOOR + (1 - GRID_DIM_FLOOR) * opacity.get() : 1,
  }));

  return {
    layout: isShown ? current : lastShown.current,
    isSettled,
    contentStyle,
    gridStyle,
    logo,
  };
}
