/*
 * Shows an alert with a retry button when the studio's prerequisite has failed to load, and
 * renders nothing otherwise. Both the state and the retry come from one hook, so the notice keeps
 * no state of its own.
 */
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/text/Text';
import { M } from '@/platform/display/scaling';
import { useStudioPrerequisite } from '@/screens/studio/api/prerequisite';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';

export function PrerequisiteNotice() {
  const { isError, isLoading, retry } = useStudioPrerequisite();
  // A load in progress hides the notice even while an error is still set.
  if (!isError || isLoading) return null;

  return (
    <View role="alert" style={styles.notice}>
      <Text style={styles.text}>
        Could not load story settings. The steps stay locked until they load.
      </Text>
      <Pressable aria-label="Retry" activeOpacity={0.7} hitSlop={spacing.md} onPress={retry}>
        <Text style={styles.retry}>Retry</Text>
      </Pressable>
    </View>
  );
}

/**
 * The suffix 1A is a hex alpha of 26 out of 255, about 10% opacity. It needs the palette colour to
 * be a six-digit hex string.
 */
const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    marginBottom: spacing.md,
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.sm,
    borderWidth: 1,
    borderColor: palette.warning[900],
    borderRadius: M(8),
    backgroundColor: `${palette.warning[500]}1A`,
  },
  text: { ...typographyTokens.para3, flex: 1, color: palette.neutral[100] },
  retry: { ...typographyTokens.body2Strong, color: palette.warning[400] },
});
