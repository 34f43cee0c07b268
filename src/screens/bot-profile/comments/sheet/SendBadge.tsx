/*
 * Draws the round send arrow in a size the caller chooses, together with the prompt text that the
 * composer shows in its empty field.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';

export const COMMENT_PROMPT = "What's your thoughts?";

/**
 * Dimming changes the look alone; whether a press does anything is up to the caller.
 */
export function SendBadge({ size, isDimmed }: { size: number; isDimmed: boolean }) {
  return (
    <View style={[styles.badge, { width: size, height: size }, isDimmed && styles.disabled]}>
      <Icon name="send" size={S(18)} color={palette.white} style={styles.icon} />
    </View>
  );
}

/**
 * disabled comes after badge in the style list, so its grey replaces the primary colour.
 */
const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.borderRadius.full,
    backgroundColor: theme.colors.primary,
  },
  disabled: { backgroundColor: palette.neutral[500], opacity: 0.4 },
  // The arrow's weight lies left of its middle.
  icon: { marginLeft: S(2) },
});
