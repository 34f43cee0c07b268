/*
 * Keeps text and placeholder both mounted for as long as one fades into the other. A change of
 * `hasData` opens a new phase during the render, the layout effect starts the fade for it, and the
 * end of the fade closes the phase, which unmounts the one that has left.
 */
import { type ReactNode, useLayoutEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useAnimationCleanup } from '@/components/motion/animated';
import { ENTER_DURATION, easeInOut } from './motion';

const CROSSFADE = { duration: ENTER_DURATION, easing: easeInOut };

interface SuggestionTextSlotProps {
  hasData: boolean;
  delay: number;
  shimmer?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Crossfades between a placeholder and its text. The one that is coming sets the height. */
export function SuggestionTextSlot(props: SuggestionTextSlotProps) {
  const { hasData, delay, shimmer, style, children } = props;
  // No crossfade at mounting: what is there first is shown at once.
  const [phase, setPhase] = useState({ hasData, isCrossfading: false });
  // Setting the state while rendering makes React render again before it commits, so the old
  // content is not unmounted for a frame.
  if (phase.hasData !== hasData) setPhase({ hasData, isCrossfading: true });
  const textOpacity = useSharedValue(hasData ? 1 : 0);
  useAnimationCleanup(textOpacity);

  useLayoutEffect(() => {
    if (!phase.isCrossfading) return;
    // Compared by identity, so a late end of an earlier fade cannot close a phase that has begun
    // since.
    const end = () => setPhase((now) => (now === phase ? { ...now, isCrossfading: false } : now));
    const fade = withTiming(phase.hasData ? 1 : 0, CROSSFADE, (finished) => {
      if (finished) scheduleOnRN(end);
    });
    textOpacity.set(withDelay(delay, fade));
  }, [phase, delay, textOpacity]);

  // One value drives both: with the text at 0.3 the placeholder is at 0.7. A reversal goes on from
  // there.
  const textFade = useAnimatedStyle(() => ({ opacity: textOpacity.get() }));
  const shimmerFade = useAnimatedStyle(() => ({ opacity: 1 - textOpacity.get() }));

  return (
    <View style={style}>
      {(hasData || phase.isCrossfading) && (
        <Animated.View style={[!hasData && styles.leaving, textFade]}>{children}</Animated.View>
      )}
      {shimmer && (!hasData || phase.isCrossfading) ? (
        <Animated.View style={[styles.untouchable, hasData && styles.leaving, shimmerFade]}>
          {shimmer}
        </Animated.View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  untouchable: { pointerEvents: 'none' },
  leaving: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, pointerEvents: 'none' },
});
