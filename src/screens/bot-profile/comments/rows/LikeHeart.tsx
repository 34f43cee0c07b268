/*
 * Shows a heart with its count and plays a burst over it when the user likes the comment. Whether
 * it is filled comes from the liked prop alone, so the parent has to update that after onPress.
 * The local counter governs only the burst: a like raises it, which mounts the animation or plays
 * it again, and the end of the animation sets it back to zero and unmounts it.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { Animation, type AnimationHandle } from '@/components/lottie/Animation';
import { useAnimationCleanup } from '@/components/motion/animated';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';
import { HEART_BURST } from './heartBurst';

interface LikeHeartProps {
  liked: boolean;
  count: number;
  /** Of the comment, which tells its heart from those of the others. */
  title: string;
  onPress?: () => void;
  heartSize?: number;
  lottieSize?: number;
}

const HEART_SIZE = S(24);
const LOTTIE_SIZE = S(48);
const ENTRY = { duration: 300, easing: Easing.bezier(0, 0, 0.58, 1) };

export function LikeHeart({
  liked,
  count,
  title,
  onPress,
  heartSize = HEART_SIZE,
  lottieSize = LOTTIE_SIZE,
}: LikeHeartProps) {
  // Counts the likes since the last burst ended.
  const [burst, setBurst] = useState(0);
  // Leaves 3 on each side of the icon, so a heart of 24 sits in a box of 30.
  const side = heartSize + S(6);

  return (
    <Pressable
      aria-label={`${liked ? 'Unlike' : 'Like'}, ${count}, comment by ${title}`}
      activeOpacity={0.8}
      hitSlop={S(6)}
      style={styles.column}
      onPress={() => {
        // Without a handler nothing can be liked, so no burst plays either.
        if (!onPress) return;
        onPress();
        // Here liked still has its value from before the press, so false means that this press is
        // a like; taking a like back plays nothing.
        if (!liked) setBurst(burst + 1);
      }}
    >
      <View style={[styles.canvas, { width: side, height: side }]}>
        <Icon
          name={liked ? 'heart' : 'heart-outline'}
          size={heartSize}
          color={liked ? palette.heartLike : palette.neutral[400]}
        />
        {burst > 0 && <Burst turn={burst} size={lottieSize} onEnd={() => setBurst(0)} />}
      </View>
      <Text style={styles.count}>{count}</Text>
    </Pressable>
  );
}

/** Mounted for the length of a burst only, so that a long list holds no idle animations. */
function Burst({ turn, size, onEnd }: { turn: number; size: number; onEnd: () => void }) {
  const player = useRef<AnimationHandle>(null);
  const progress = useSharedValue(0);
  useAnimationCleanup(progress);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each further like plays it again
  useEffect(() => {
    // For a further like during the same burst, progress is already at or on its way to 1, so the
    // entry does not begin again from 0.
    progress.set(withTiming(1, ENTRY));
    // Playing waits a frame, and the cleanup cancels a frame still pending when the burst unmounts
    // or another like comes in.
    const frame = requestAnimationFrame(() => player.current?.play());
    return () => cancelAnimationFrame(frame);
  }, [turn, progress]);

  // Grows from half size while fading in: at progress 0.5 the scale is 0.75 and the opacity 0.5.
  const entry = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ scale: 0.5 + 0.5 * progress.get() }],
  }));

  return (
    <Animated.View testID="heart_burst" style={[styles.burst, entry]}>
      <Animation
        ref={player}
        source={HEART_BURST}
        style={{ width: size, height: size }}
        onAnimationFinish={onEnd}
      />
    </Animated.View>
  );
}

/**
 * The burst is larger than the canvas, 48 against 30 by default. Being absolute, it spills over
 * without moving the heart or the count, and it lets presses through to the button.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', alignSelf: 'flex-start' },
  canvas: { alignItems: 'center', justifyContent: 'center' },
  burst: { position: 'absolute', pointerEvents: 'none' },
  count: { ...typographyTokens.body4Demi, color: palette.neutral[300] },
});
