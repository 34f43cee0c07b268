import LottieView, { type AnimationObject } from 'lottie-react-native';
import { type Ref, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** Vector animation data in the Lottie JSON format. */
export type LottieDocument = AnimationObject;

export interface AnimationHandle {
  /** Plays from the first frame. */
  play(): void;
  /** Stops and shows the first frame. */
  reset(): void;
}

export interface AnimationProps {
  source: LottieDocument;
  autoPlay?: boolean;
  loop?: boolean;
  speed?: number;
  /** Called when the first frame is there. */
  onReady?: () => void;
  /** Called when an animation that does not loop has reached its end. */
  onAnimationFinish?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  ref?: Ref<AnimationHandle>;
}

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
  const player = useRef<LottieView>(null);

  useImperativeHandle(
    ref,
    () => ({
      play: () => {
        player.current?.reset();
        player.current?.play();
      },
      reset: () => player.current?.reset(),
    }),
    [],
  );

  return (
    <LottieView
      ref={player}
      source={source}
      autoPlay={autoPlay}
      loop={loop}
      speed={speed}
      onAnimationLoaded={onReady}
      onAnimationFinish={(isCancelled) => {
        if (!isCancelled) onAnimationFinish?.();
      }}
      style={style}
      testID={testID}
    />
  );
}
