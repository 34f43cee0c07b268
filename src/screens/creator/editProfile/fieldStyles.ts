import { StyleSheet } from 'react-native';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';

/** What the fields of the form have in common. */
export const fieldStyles = StyleSheet.create({
  label: { ...typographyTokens.body2Strong, marginBottom: spacing.sm, color: palette.white },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: S(50),
    // Some fields colour it; unseen in the others, so that all texts begin in one line.
    borderWidth: 1,
    borderColor: palette.transparent,
    borderRadius: S(12),
    backgroundColor: palette.background,
  },
  value: { ...typographyTokens.body1Demi, color: palette.white },
  placeholder: { ...typographyTokens.body1, color: palette.neutral[600] },
});
