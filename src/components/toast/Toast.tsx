/*
 * Keeps the latest payload of `AppEvents.ToastShow` in state and draws it. Each payload starts a
 * run on the shared opacity: fade in, hold, fade out. The end of the run clears the payload, which
 * takes the view away. There is no queue: a newer payload replaces the one on show at once.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { LogoMark } from '@/components/icons/LogoMark';
import { useMessagePlace, useStandsAtBottom } from '@/components/layout/bottomEdge';
import { useAnimationCleanup } from '@/components/motion/animated';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { AppEvents, appEventEmitter, type ToastPayload } from '@/services/appEvents';
import { theme } from '@/theme/theme';
import { FontFamily } from '@/theme/typography';

const FADE = { duration: 300 };
/**
 * Counts only the time between the fades, so a run without a duration of its own lasts 300 + 1500
 * + 300 = 2100 ms.
 */
const DEFAULT_HOLD = 1500;

/** The app's one host for the short notices that `emitToastEvent` raises. */
export function Toast() {
  const [payload, setPayload] = useState<ToastPayload>();
  const opacity = useSharedValue(0);
  const [height, setHeight] = useState(0);
  const bottom = useMessagePlace(S(40));
  // The height outlives its notice, so the payload is asked for too. Until the first layout the
  // height is 0 and nothing is reported.
  useStandsAtBottom(payload && height ? bottom + height : 0, 'toast');
  useAnimationCleanup(opacity);

  useEffect(() => {
    // A copy, so that the same payload raised again starts a run of its own.
    const subscription = appEventEmitter.addListener(AppEvents.ToastShow, (shown) =>
      setPayload({ ...shown }),
    );
    return () => subscription.remove();
  }, []);

  // A notice raised in the middle of a run fades in from the opacity reached so far.
  useEffect(() => {
    if (!payload) {
      opacity.set(0);
      return;
    }
    // Clears only the payload of its own run: if a newer one has come in the meantime, that one
    // stays.
    const clear = () => setPayload((held) => (held === payload ? undefined : held));
    const fadeOut = withTiming(0, FADE, (finished) => {
      // A run that is replaced calls back with `finished` false and must clear nothing. The
      // callback runs on the UI thread, so the state change has to be sent to the React Native
      // one.
      if (finished) scheduleOnRN(clear);
    });
    // Reduced motion would skip the hold too, and nobody could read the message.
    opacity.set(
      withSequence(
        ReduceMotion.Never,
        withTiming(1, FADE),
        withDelay(payload.durationMs ?? DEFAULT_HOLD, fadeOut),
      ),
    );
  }, [payload, opacity]);

  const fadeStyle = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  return (
    payload && (
      <Animated.View
        testID="chat_toast"
        role="alert"
        aria-live="polite"
        style={[styles.toast, { bottom }, fadeStyle]}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        <View style={styles.icon}>
          <LogoMark size={S(25)} />
        </View>
        <Text style={styles.message}>{payload.message}</Text>
      </Animated.View>
    )
  );
}

const styles = StyleSheet.create({
  toast: {
    position: 'absolute',
    left: S(40),
    right: S(40),
    zIndex: 1000,
    flexDirection: 'row',
    alignItems: 'center',
    gap: S(8),
    padding: S(8),
    borderRadius: theme.borderRadius.full,
    backgroundColor: '#121212',
    pointerEvents: 'none',
  },
  icon: { padding: S(2), borderRadius: theme.borderRadius.full },
  message: {
    flex: 1,
    color: theme.colors.white,
    fontFamily: FontFamily.basierCircle.medium,
    fontSize: theme.typography.fontSize.sm,
    fontWeight: theme.typography.fontWeight.medium,
  },
});
