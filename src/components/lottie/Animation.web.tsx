/*
 * Draws a Lottie document into a plain view on the web, with a player that is imported when the
 * effect first runs. Until that player is there, play and reset only set a flag, which the effect
 * reads once loading is done. A new source, loop or speed destroys the player and loads another,
 * and the flag decides whether that one starts too.
 */
import type { AnimationItem } from 'lottie-web';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { useLatest } from '@/components/lifecycle/useLatest';
import { logger } from '@/platform/diagnostics/logger';
import type { AnimationProps } from './Animation';

/**
 * The player is loaded with the first animation that shows. For who wants no motion, a loop stands
 * still, and everything else is at its end at once.
 */
export function Animation({
  source,
  autoPlay = false,
  loop = false,
  speed = 1,
  onReady,
  onAnimationFinish,
  style,
  testID,
  ref,
}: AnimationProps) {
  const container = useRef<View>(null);
  const player = useRef<AnimationItem | null>(null);
  const playsOnceLoaded = useRef(autoPlay);
  const onFinish = useLatest(onAnimationFinish);
  const onFirstFrame = useLatest(onReady);
  const isStill = useReducedMotion();

  const start = useLatest((item: AnimationItem) => {
    if (!isStill) return item.goToAndPlay(0, true);
    // Frames count from 0: of 60 frames, a loop rests at 30 and any other animation at 59, its
    // last.
    item.goToAndStop(loop ? item.totalFrames / 2 : item.totalFrames - 1, true);
    // Nothing plays here that could run to its end, so the finish is reported directly.
    if (!loop) onFinish.current?.();
  });

  useImperativeHandle(
    ref,
    () => ({
      play: () => {
        playsOnceLoaded.current = true;
        if (player.current) start.current(player.current);
      },
      reset: () => {
        playsOnceLoaded.current = false;
        player.current?.goToAndStop(0, true);
      },
    }),
    [start],
  );

  useEffect(() => {
    let isGone = false;
    const show = async () => {
      const { default: lottie } = await import('lottie-web/build/player/lottie_light');
      // The view can go while the import is still running. A player made after that would miss the
      // cleanup, which has already run.
      if (isGone || !container.current) return;
      const item = lottie.loadAnimation({
        container: container.current as unknown as Element,
        renderer: 'svg',
        loop,
        autoplay: false,
        // The player writes into the document it is given.
        animationData: structuredClone(source),
      });
      item.setSpeed(speed);
      item.addEventListener('complete', () => onFinish.current?.());
      player.current = item;
      if (playsOnceLoaded.current) start.current(item);
      onFirstFrame.current?.();
    };
    show().catch((error) => logger.warn('[Animation] The player could not be loaded', error));
    return () => {
      isGone = true;
      player.current?.destroy();
      player.current = null;
    };
  }, [source, loop, speed, start, onFinish, onFirstFrame]);

  return <View ref={container} style={style} testID={testID} aria-hidden />;
}
