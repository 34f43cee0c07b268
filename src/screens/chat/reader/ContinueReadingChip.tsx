/*
 * Shows a chip that rises and fades in, pulses once and, after 2.5 seconds, asks its parent to
 * hide it. The parent owns `visible`; the timer here only calls onDismiss. useChipMotion keeps the
 * chip mounted after `visible` turns false until the exit animation has had its time.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { useAnimationCleanup } from '@/components/motion/animated';
import { useFloatingChip } from '@/components/scrollToBottom/useFloatingChip';
import { Text } from '@/components/text/Text';
import { S, V } from '@/platform/display/scaling';
import { theme } from '@/theme/theme';

const STAYS_MS = 2500;
const ENTER = { duration: 250, easing: Easing.out(Easing.cubic) };
const LEAVE = { duration: 180, easing: Easing.in(Easing.cubic) };
const PULSE_DELAY_MS = 500;
const HALF_PULSE = { duration: 400, easing: Easing.inOut(Easing.ease) };
const RISE = V(12);

interface ContinueReadingChipProps {
  visible: boolean;
  onPress: () => void;
  /** Asks to be hidden, when it has shown for long enough. */
  onDismiss?: () => void;
  /** The distance from its container's lower edge. */
  bottom: number;
  inverted?: boolean;
  label?: string;
}

/** Tells the reader of a long opening that there is more below. */
export function ContinueReadingChip({
  visible,
  onPress,
  onDismiss,
  bottom,
  inverted = false,
  label = 'continue reading',
}: ContinueReadingChipProps) {
  const { rendered, motion } = useChipMotion(visible);
  const { surface, contentColor } = useFloatingChip(inverted);

  useEffect(() => {
    // The timer restarts whenever onDismiss changes identity, so a parent that passes a new
    // function on each render keeps putting off the dismissal.
    if (!visible || !onDismiss) return;
    const timer = setTimeout(onDismiss, STAYS_MS);
    return () => clearTimeout(timer);
  }, [visible, onDismiss]);

  if (!rendered) return null;
  // The slot spans the container's width, and box-none lets touches beside the chip through to
  // what lies below.
  return (
    <Animated.View pointerEvents="box-none" style={[styles.slot, { bottom }, motion]}>
      <Pressable
        aria-label={label}
        activeOpacity={0.8}
        onPress={onPress}
        style={[surface, styles.chip]}
      >
        <Icon name="arrow-down" size={14} color={contentColor} />
        <Text style={[styles.label, { color: contentColor }]}>{label}</Text>
      </Pressable>
    </Animated.View>
  );
}

function useChipMotion(visible: boolean) {
  const [isHeld, setIsHeld] = useState(visible);
  // A chip that mounts visible starts at 1 and so skips the entrance; the pulse still runs.
  const progress = useSharedValue(visible ? 1 : 0);
  const pulse = useSharedValue(0);
  useAnimationCleanup(progress, pulse);

  useEffect(() => {
    if (!visible) {
      progress.set(withTiming(0, LEAVE));
      const timer = setTimeout(() => setIsHeld(false), LEAVE.duration);
      // Without this, a chip shown again within the 180 ms would lose isHeld to the old timer, and
      // its next exit would be cut off.
      return () => clearTimeout(timer);
    }
    setIsHeld(true);
    progress.set(withTiming(1, ENTER));
    pulse.set(
      withDelay(PULSE_DELAY_MS, withSequence(withTiming(1, HALF_PULSE), withTiming(0, HALF_PULSE))),
    );
  }, [visible, progress, pulse]);

  // Scale runs from 0.97 when hidden to 1 at rest and 1.05 at the pulse's peak, 900 ms after
  // showing.
  const motion = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [
      { translateY: RISE * (1 - progress.get()) },
      { scale: 0.97 + 0.03 * progress.get() + 0.05 * pulse.get() },
    ],
  }));
  // `visible` counts by itself, since isHeld turns true only in the effect that follows the first
  // visible render.
  return { rendered: visible || isHeld, motion };
}

const { fontSize, fontWeight } = theme.typography;

const styles = StyleSheet.create({
  slot: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'center',
  },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: S(6),
    paddingHorizontal: S(14),
    paddingVertical: V(7),
  },
  label: { fontSize: fontSize.sm, fontWeight: fontWeight.medium },
});
