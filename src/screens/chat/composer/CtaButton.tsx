/*
 * Renders a pressable row of text with optional glyphs, used where a chat offers one prominent
 * action. Props that are not about the content, such as onPress, disabled and testID, pass
 * straight to Pressable. The caller's styles come after the built-in ones in each array, so they
 * win where both set a property.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { themedStyles } from '@/theme/themedStyles';
import { FontFamily } from '@/theme/typography';

interface CtaButtonProps {
  text: string;
  /**
   * On by default, yet nothing is drawn until leftMaterialIconName is given too. The right glyph
   * differs: it falls back to a chevron, so leaving it out takes showRightIcon={false}.
   */
  showLeftIcon?: boolean;
  leftMaterialIconName?: GlyphName;
  showRightIcon?: boolean;
  rightFeatherIconName?: GlyphName;
  onPress(): void;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  disabled?: boolean;
  testID?: string;
}

/** A wide button with a glyph on either side of its text. */
export function CtaButton({
  text,
  showLeftIcon = true,
  leftMaterialIconName,
  showRightIcon = true,
  rightFeatherIconName = 'chevron-right',
  containerStyle,
  textStyle,
  ...button
}: CtaButtonProps) {
  const styles = useStyles();
  return (
    <Pressable {...button} style={[styles.button, containerStyle]}>
      {showLeftIcon && leftMaterialIconName && (
        <Icon name={leftMaterialIconName} size={S(16)} color={palette.white} />
      )}
      <Text style={[styles.text, textStyle]}>{text}</Text>
      {showRightIcon && <Icon name={rightFeatherIconName} size={S(16)} color={palette.white} />}
    </Pressable>
  );
}

/**
 * With space-between, a text without glyphs sits at the start of the row. A caller that wants it
 * centred overrides justifyContent through containerStyle, as the watch-scene button does.
 */
const useStyles = themedStyles(({ colors, spacing, borderRadius, typography }) => ({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.sm,
    padding: S(12),
    borderRadius: borderRadius.md,
    backgroundColor: colors.primary,
  },
  text: {
    color: colors.white,
    fontFamily: FontFamily.basierCircle.medium,
    fontSize: typography.fontSize.sm,
  },
}));
