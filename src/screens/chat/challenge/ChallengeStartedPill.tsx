/*
 * Shows a small centred "Challenge started" pill that appears at once and fades out when `visible`
 * turns false. `useOpenProgress` supplies both the fading value and the flag that keeps the pill
 * rendered until it has gone. Its colours follow the chat's theme rather than the app's wherever
 * the chat has one.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { fade } from '@/components/dialogs/dialogMotion';
import { useOpenProgress } from '@/components/dialogs/useOpenProgress';
import { Text } from '@/components/text/Text';
import { S, V } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { useTheme } from '@/theme/ThemeProvider';
import { theme } from '@/theme/theme';
import { useChatThemeOverride, useIsDarkMode } from '@/theme/themeStore';
import { typographyTokens } from '@/theme/typography';
import { ChallengeIcon } from './ChallengeIcon';

const MOTION = fade(0, 180);

export function ChallengeStartedPill({ visible = true }: { visible?: boolean }) {
  const { colors } = useTheme();
  const override = useChatThemeOverride();
  const isAppDark = useIsDarkMode();
  // A chat override wins over the app's setting: "light" in a dark app gives the light pill, and
  // another override gives the dark one even in a light app.
  const isLight = override ? override === 'light' : !isAppDark;
  const { isRendered, progress } = useOpenProgress(visible, MOTION);
  // The progress counts only on the way out; while visible the pill is fully opaque whatever the
  // progress says.
  const fading = useAnimatedStyle(() => ({ opacity: visible ? 1 : progress.get() }));

  // Must stay below the hooks, which React needs to run in the same order on each render.
  if (!isRendered) return null;
  return (
    <View style={[styles.row, { backgroundColor: colors.background }]}>
      <Animated.View style={[styles.pill, isLight && styles.lightPill, fading]}>
        <ChallengeIcon color={palette.neutral[isLight ? 600 : 500]} />
        <Text
          allowFontScaling={false}
          style={[typographyTokens.body3, { color: palette.neutral[isLight ? 700 : 600] }]}
        >
          Challenge started
        </Text>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', paddingTop: V(6), paddingBottom: V(8), pointerEvents: 'none' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: S(6),
    paddingVertical: V(4),
    paddingHorizontal: S(10),
    borderRadius: theme.borderRadius.full,
    backgroundColor: palette.ctaBackground,
  },
  lightPill: {
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'rgba(0, 0, 0, 0.06)',
    backgroundColor: palette.white,
  },
});
