/*
 * Drives the small video window: where it sits, how large it is drawn and when its controls show.
 * The store holds the last docked position, and an effect copies it into shared values that the
 * gestures then change directly while a finger moves. When a drag has docked, the new place goes
 * back to the store. Taps only count up a number, from which the visibility of the controls and so
 * the resting scale follow.
 */
import {
  type RefObject,
  useCallback,
  useEffect,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import type { View } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { hasFocusRing } from '@/components/dialogs/focus';
import { useAnimationCleanup } from '@/components/motion/animated';
import { windowHeight, windowWidth } from '@/platform/display/scaling';
import { clampToBounds, getBounds, getDockedPosition, getGrowthShift } from './floatingGeometry';
import { useFloatingVideoPlayerStore } from './floatingVideoPlayerStore';

const CONTROLS_MS = 3000;
const PRESSED_SCALE = 0.98;
const CONTROLS_SCALE = 1.25;
const SCALING = { duration: 150 };
const DOCKING = { duration: 180 };
const FADE_DELAY_MS = 16;
const FADING = { duration: 80 };
/** A finger that moves further is dragging. */
const LONGEST_TAP = 10;

/** Place, size and gestures of the small window, and whether its controls show. */
export function useFloatingWindow(frameRef: RefObject<View | null>) {
  const { top: topInset, bottom: bottomInset } = useSafeAreaInsets();
  const isFloating = useFloatingVideoPlayerStore(({ mode }) => mode === 'floating');
  const source = useFloatingVideoPlayerStore((state) => state.source);
  const position = useFloatingVideoPlayerStore((state) => state.floatingPosition);
  const setPosition = useFloatingVideoPlayerStore((state) => state.setFloatingPosition);

  const isChat = source === 'chat';
  const { bounds, home } = useMemo(() => {
    const bounds = getBounds({
      width: windowWidth,
      height: windowHeight,
      topInset,
      bottomInset,
      hasTabBar: !isChat,
    });
    const { minX, maxX, minY, maxY } = bounds;
    // A chat's window starts at the top right, the other at the bottom left above the tab bar.
    return { bounds, home: isChat ? { x: maxX, y: minY } : { x: minX, y: maxY } };
  }, [topInset, bottomInset, isChat]);

  const x = useSharedValue(home.x);
  const y = useSharedValue(home.y);
  const dragStart = useSharedValue(home);
  const isWindow = useSharedValue(isFloating);
  const opacity = useSharedValue(0);
  const scale = useSharedValue(1);
  // The scale to return to after a touch. It is kept apart from scale, which may be halfway
  // through an animation and so tells nothing about the target.
  const restingScale = useSharedValue(1);
  useAnimationCleanup(x, y, opacity, scale);

  // Starts as undefined, which differs even from a null source, so the first run sends the window
  // home. So does each change of source; the stored position then brings the effect round again to
  // move x and y.
  const placedFor = useRef<typeof source>(undefined);
  useEffect(() => {
    if (!position || placedFor.current !== source) {
      placedFor.current = source;
      setPosition(home);
      return;
    }
    x.set(position.x);
    y.set(position.y);
  }, [position, source, home, setPosition, x, y]);

  // Told before the new frame is painted, which would else show in the old place.
  useLayoutEffect(() => {
    isWindow.set(isFloating);
    // Leaving the window mode drops the opacity to 0 at once, so that the next opening fades in
    // from nothing.
    opacity.set(isFloating ? withDelay(FADE_DELAY_MS, withTiming(1, FADING)) : 0);
  }, [isFloating, isWindow, opacity]);

  const { areControlsShown, showControls } = useControls(isFloating, frameRef);
  useEffect(() => {
    restingScale.set(areControlsShown ? CONTROLS_SCALE : 1);
    scale.set(withTiming(areControlsShown ? CONTROLS_SCALE : 1, SCALING));
  }, [areControlsShown, restingScale, scale]);

  const gesture = useMemo(() => {
    const drag = Gesture.Pan()
      .enabled(isFloating)
      .onBegin(() => {
        // Only a window at rest size shrinks under the finger; an enlarged one would collapse from
        // 1.25 to 0.98.
        if (restingScale.get() === 1) scale.set(withTiming(PRESSED_SCALE, SCALING));
      })
      .onStart(() => {
        // The translation counts from the start of the drag, so it is added to this fixed point
        // and not to the moving x and y.
        dragStart.set({ x: x.get(), y: y.get() });
      })
      .onUpdate(({ translationX, translationY }) => {
        const start = dragStart.get();
        const at = clampToBounds({ x: start.x + translationX, y: start.y + translationY }, bounds);
        x.set(at.x);
        y.set(at.y);
      })
      .onEnd(() => {
        const dock = getDockedPosition({ x: x.get(), y: y.get() }, bounds);
        y.set(dock.y);
        x.set(
          withTiming(dock.x, DOCKING, (isFinished) => {
            // A new drag during the docking cancels the animation, and the abandoned dock is not
            // stored. Storing it before the end would make the position effect set x and cut the
            // movement short.
            if (isFinished) scheduleOnRN(setPosition, dock);
          }),
        );
      })
      .onFinalize(() => {
        // Runs for touches that never became a drag as well, so the pressed scale is undone in
        // either case.
        scale.set(withTiming(restingScale.get(), SCALING));
      });
    const tap = Gesture.Tap()
      .enabled(isFloating)
      .maxDistance(LONGEST_TAP)
      .onEnd((_event, isTap) => {
        if (isTap) scheduleOnRN(showControls);
      });
    return Gesture.Simultaneous(drag, tap);
  }, [isFloating, bounds, x, y, dragStart, scale, restingScale, setPosition, showControls]);

  const style = useAnimatedStyle(() => {
    // Outside the window mode the frame drops its offset and scale and is opaque, although the
    // shared opacity is 0 then.
    if (!isWindow.get()) return { opacity: 1, transform: [] };
    const at = { x: x.get(), y: y.get() };
    // At scale 1.25 the shift is an eighth of the width to the right at the left edge, nothing in
    // the middle and an eighth to the left at the right edge.
    const shift = getGrowthShift(at, bounds, scale.get());
    return {
      opacity: opacity.get(),
      transform: [
        { translateX: at.x + shift.x },
        { translateY: at.y + shift.y },
        { scale: scale.get() },
      ],
    };
  }, [bounds]);

  return { gesture, style, areControlsShown, showControls };
}

/** Each tap shows the controls for three seconds, and the keyboard's focus for as long as it is there. */
function useControls(isFloating: boolean, frameRef: RefObject<View | null>) {
  // Any count above 0 shows the controls. Each increase also runs the timer effect again, whose
  // cleanup drops the old timer, so a second tap starts the time afresh.
  const [taps, setTaps] = useState(0);
  const showControls = useCallback(() => setTaps((count) => count + 1), []);

  useEffect(() => {
    if (taps === 0) return;
    const timer = setTimeout(
      () => setTaps(hasFocusRing(frameRef.current) ? taps + 1 : 0),
      CONTROLS_MS,
    );
    return () => clearTimeout(timer);
  }, [taps, frameRef]);
  useEffect(() => {
    if (!isFloating) setTaps(0);
  }, [isFloating]);

  // Testing isFloating here hides the controls in the same render; the effect clears the count
  // afterwards, so they do not come back with the next window.
  return { areControlsShown: isFloating && taps > 0, showControls };
}
