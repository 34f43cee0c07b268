import type { AnimationItem } from 'lottie-web';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { useLatest } from '@/components/lifecycle/useLatest';
import { logger } from '@/platform/diagnostics/logger';
import type { AnimationProps } from './Animation';

/** The player is loaded with the first animation that shows. */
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

  useImperativeHandle(
    ref,
    () => ({
      play: () => {
        playsOnceLoaded.current = true;
        player.current?.goToAndPlay(0, true);
      },
      reset: () => {
        playsOnceLoaded.current = false;
        player.current?.goToAndStop(0, true);
      },
    }),
    [],
  );

  useEffect(() => {
    let isGone = false;
    const show = async () => {
      const { default: lottie } = await import('lottie-web/build/player/lottie_light');
      if (isGone || !container.current) return;
      const item = lottie.loadAnimation({
        container: container.current as unknown as Element,
        renderer: 'svg',
        loop,
        autoplay: playsOnceLoaded.current,
        // The player writes into the document it is given.
        animationData: structuredClone(source),
      });
      item.setSpeed(speed);
      item.addEventListener('complete', () => onFinish.current?.());
      player.current = item;
      onFirstFrame.current?.();
    };
    show().catch((error) => logger.warn('[Animation] The player could not be loaded', error));
    return () => {
      isGone = true;
      player.current?.destroy();
      player.current = null;
    };
  }, [source, loop, speed, onFinish, onFirstFrame]);

  return <View ref={container} style={style} testID={testID} aria-hidden />;
}
