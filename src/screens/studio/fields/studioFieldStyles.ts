/*
 * Holds the measures, colours and text styles that the studio's fields share, so that select rows,
 * name input and text areas look alike.
 */
import { StyleSheet } from 'react-native';
import { FOCUS_BORDER_COLOR } from '@/components/fields/focusBorder';
import { M, S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';

export const FIELD_PADDING = S(14);
/**
 * Fixes the height of one-line fields and also places the select menu under its row.
 */
export const FIELD_ROW_HEIGHT = S(44);
export const PLACEHOLDER_COLOR = palette.neutral[600];

/**
 * Has no height of its own: text areas use it as it is and grow, while inputContainer adds the
 * fixed row height. The focused style changes only the border's colour, so gaining focus moves
 * nothing.
 */
const box = {
  paddingHorizontal: FIELD_PADDING,
  borderWidth: 1,
  borderColor: palette.neutral[900],
  borderRadius: M(8),
  backgroundColor: palette.neutral[1000],
};

const title = { ...typographyTokens.body2Demi, color: palette.neutral[50] };

export const studioFieldStyles = StyleSheet.create({
  /** Label, box and the lines below it. */
  field: { gap: spacing.sm },
  sectionTitle: title,
  requiredMark: { color: palette.primary[400] },
  inputLabel: title,
  box,
  inputContainer: { ...box, height: FIELD_ROW_HEIGHT },
  inputContainerFocused: { borderColor: FOCUS_BORDER_COLOR },
  inputText: { ...typographyTokens.para2, color: palette.neutral[50] },
  counter: { ...typographyTokens.body4, color: palette.neutral[400] },
  helper: { ...typographyTokens.body3, color: palette.neutral[400] },
  error: { ...typographyTokens.body3, color: theme.colors.errorText },
});
