/*
 * Text and button styles that both introductions use. Where a sheet adds a style of its own, that
 * comes second and wins.
 */
import { StyleSheet } from 'react-native';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';

export const introStyles = StyleSheet.create({
  title: { ...typographyTokens.heading1, color: palette.neutral[0], textAlign: 'center' },
  text: { ...typographyTokens.body2, textAlign: 'center', color: palette.neutral[400] },
  button: { backgroundColor: palette.white },
  buttonTitle: { ...typographyTokens.body1Strong, color: palette.black },
});
