/*
 * Draws a bar with a label at one end and a forward arrow at the other; it keeps no state and
 * hands presses to the caller. The caller's style comes last, so it can override both the base
 * look and the primary colour.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';

interface ChatBarProps {
  label: string;
  /** In the app's colour; else dark and translucent. */
  isPrimary?: boolean;
  /**
   * Used as it is, so a caller passes a size that is already scaled, like the default.
   */
  arrowSize?: number;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** The button over a video or picture that leads on into the chat. */
export function ChatBar({ label, isPrimary, arrowSize = S(20), style, onPress }: ChatBarProps) {
  return (
    <Pressable
      activeOpacity={0.8}
      style={[styles.bar, isPrimary && styles.primary, style]}
      onPress={onPress}
    >
      <Text style={styles.label}>{label}</Text>
      <Icon name="arrow-forward" size={arrowSize} color={palette.white} />
    </Pressable>
  );
}

/**
 * The two looks differ only in background: black at 70 percent, which lets the picture show
 * through, or the theme's primary colour.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.sm,
    paddingHorizontal: spacing.md,
    paddingVertical: S(12),
    borderRadius: theme.borderRadius.lg,
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  primary: { backgroundColor: theme.colors.primary },
  label: { ...typographyTokens.body3Strong, color: palette.white },
});
