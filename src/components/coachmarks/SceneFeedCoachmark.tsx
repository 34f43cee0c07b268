/*
 * Covers its parent with a shaded hint, and reports a press anywhere on it through `onDismiss`.
 * The parent owns the visibility: a press hides nothing until `visible` comes back false. An
 * effect drives one shared opacity, which the animated style reads, so the fade needs no further
 * renders.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { Pressable } from '@/components/controls/Pressable';
import { Animation } from '@/components/lottie/Animation';
import { gradientBackground } from '@/components/surfaces/gradientBackground';
import { Text } from '@/components/text/Text';
import { SCENEFEED_COACHMARK } from '@/config/sharedCopy';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { FontFamily } from '@/theme/typography';
import { swipeUpAnimation } from './swipeUpAnimation';

const FADE_IN_MS = 400;
const FADE_OUT_MS = 300;

interface SceneFeedCoachmarkProps {
  visible: boolean;
  onDismiss: () => void;
}

/** Lies over the reels at the first visit. It fades in, and vanishes at once. */
export function SceneFeedCoachmark({ visible, onDismiss }: SceneFeedCoachmarkProps) {
  // Starting at 0 keeps the hint transparent until the effect begins the fade.
  const opacity = useSharedValue(0);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  useEffect(() => {
    // On hiding, the same render has already removed the view, so the fade to 0 is not seen; it
    // brings the value back for the next showing. If the hint returns within those 300 ms, it
    // fades in from wherever the opacity has got to.
    opacity.set(withTiming(visible ? 1 : 0, { duration: visible ? FADE_IN_MS : FADE_OUT_MS }));
    return () => cancelAnimation(opacity);
  }, [visible, opacity]);

  // This must stay below the hooks, which have to run in the same order in every render.
  if (!visible) return null;
  return (
    <Animated.View style={[StyleSheet.absoluteFill, fade]}>
      <View style={styles.shade} />
      <Pressable style={styles.touchArea} onPress={() => onDismiss()}>
        <Animation source={swipeUpAnimation} autoPlay loop style={styles.hint} />
        <Text style={styles.title}>{SCENEFEED_COACHMARK.title}</Text>
        <Text style={styles.subtitle}>{SCENEFEED_COACHMARK.subtitle}</Text>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  shade: {
    ...StyleSheet.absoluteFill,
    ...gradientBackground('linear-gradient(to bottom, #00000000, #000000B3)'),
    pointerEvents: 'none',
  },
  touchArea: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  hint: { width: S(120), height: S(120), marginBottom: S(16) },
  title: {
    marginBottom: S(4),
    color: palette.white,
    fontFamily: FontFamily.basierCircle.semiBold,
    fontSize: theme.typography.fontSize.lg,
    textAlign: 'center',
  },
  subtitle: {
    color: palette.white,
    opacity: 0.9,
    fontSize: theme.typography.fontSize.md,
    textAlign: 'center',
  },
});
