import { type ReactNode, useEffect, useState } from 'react';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useAnimationCleanup } from '@/components/motion/animated';

const VARIANTS = {
  rise: { distance: 25, duration: 200 },
  botRise: { distance: 12, duration: 180 },
};

/** A message must not stay unseen because its animation was dropped. */
const SAFETY_MS = 250;

/** A row that the list drops and draws again does not enter twice. */
const enteredIds = new Set<string>();

interface AnimatedMessageWrapperProps {
  messageId: string;
  shouldAnimate?: boolean;
  variant?: keyof typeof VARIANTS;
  children: ReactNode;
}

/** Lets a new message rise into its place, once. */
export function AnimatedMessageWrapper({ shouldAnimate, ...props }: AnimatedMessageWrapperProps) {
  const [animates] = useState(() => Boolean(shouldAnimate) && !enteredIds.has(props.messageId));
  return animates ? <Rising {...props} /> : props.children;
}

function Rising({ messageId, variant = 'rise', children }: AnimatedMessageWrapperProps) {
  const { distance, duration } = VARIANTS[variant];
  const progress = useSharedValue(0);
  useAnimationCleanup(progress);

  useEffect(() => {
    enteredIds.add(messageId);
    progress.set(withTiming(1, { duration, easing: Easing.out(Easing.cubic) }));
    const safety = setTimeout(() => progress.set(1), duration + SAFETY_MS);
    return () => clearTimeout(safety);
  }, [messageId, duration, progress]);

  const style = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: distance * (1 - progress.get()) }],
  }));
  return <Animated.View style={style}>{children}</Animated.View>;
}
