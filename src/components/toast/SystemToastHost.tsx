/*
 * Takes the current notice from `useSystemToast` and draws it as a centred pill above the dialogs.
 * `isShown` drives `useOpenProgress`, whose progress becomes the opacity and whose `isRendered`
 * decides whether there is anything to draw.
 */
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useOpenProgress } from '@/components/dialogs/useOpenProgress';
import { useMessagePlace } from '@/components/layout/bottomEdge';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { useSystemToast } from '@/platform/feedback/toastState';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { AboveDialogs } from './AboveDialogs';

const MOTION = { openMs: 150, closeMs: 250 };

/** Draws the notices of `showSystemToast` where the system has none. */
export function SystemToastHost() {
  const { text, isShown } = useSystemToast();
  const bottom = useMessagePlace(S(96), true);
  const { isRendered, progress } = useOpenProgress(isShown, MOTION);
  const fade = useAnimatedStyle(() => ({ opacity: progress.get() }));

  // Goes by `isRendered`, not by `isShown`: leaving as soon as the notice is over would cut off
  // its fade out.
  if (!isRendered) return null;
  return (
    <AboveDialogs>
      <Animated.View testID="system_toast" role="alert" style={[styles.row, { bottom }, fade]}>
        <Text style={styles.text}>{text}</Text>
      </Animated.View>
    </AboveDialogs>
  );
}

/**
 * The row stretches between the side margins and centres its child, so the pill is only as wide as
 * its text.
 */
const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    left: spacing.lg,
    right: spacing.lg,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  text: {
    ...typographyTokens.body2,
    overflow: 'hidden',
    paddingHorizontal: spacing.md,
    paddingVertical: S(10),
    borderRadius: S(20),
    backgroundColor: palette.neutral[100],
    color: palette.neutral[1000],
    textAlign: 'center',
  },
});
