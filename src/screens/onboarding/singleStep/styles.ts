/*
 * Gathers the styles of the one-page form and picks those that depend on a value. Fixed looks sit
 * in one sheet; two small functions choose between them for the text of the age field and for the
 * gender cards. The two base objects are declared before the sheet because other styles are built
 * by spreading them.
 */
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { S, V } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { FontFamily, typographyTokens } from '@/theme/typography';

const { colors, typography, borderRadius } = theme;
const { neutral } = palette;

/**
 * The placeholder style spreads this and changes the colour alone, so font and size can't drift
 * apart between an empty and a filled field.
 */
const inputText: TextStyle = {
  color: colors.text,
  fontFamily: FontFamily.basierCircle.regular,
  fontSize: typography.fontSize.md,
};
/**
 * The border is there but transparent, so a selected card only changes colour and its content does
 * not shift by the 2 of the border.
 */
const genderCard: ViewStyle = {
  flex: 1,
  aspectRatio: 1,
  alignItems: 'center',
  justifyContent: 'center',
  gap: V(6),
  borderWidth: 2,
  borderColor: palette.transparent,
  borderRadius: borderRadius.lg,
  backgroundColor: colors.cardBackground,
};

/** The look that the parts of the one-page form share. */
export const styles = StyleSheet.create({
  loading: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.background,
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { ...typographyTokens.heading1, fontWeight: '700', color: colors.text },
  skip: { flexDirection: 'row', alignItems: 'center', gap: S(4) },
  skipText: typographyTokens.body2Demi,

  form: { gap: V(20) },
  field: { gap: V(8) },
  label: { ...typographyTokens.body2Demi, color: colors.text },
  focusedInput: { borderColor: neutral[500] },
  inputText,
  placeholderText: { ...inputText, color: neutral[600] },
  ageField: {
    height: S(52),
    justifyContent: 'center',
    paddingHorizontal: theme.spacing.md,
    borderWidth: 1,
    borderColor: colors.gray,
    borderRadius: borderRadius.lg,
  },

  genders: { flexDirection: 'row', gap: S(12) },
  genderCard,
  genderLabel: { ...typographyTokens.body2, color: neutral[400] },
  selectedGenderLabel: { ...typographyTokens.body2Strong, color: palette.white },

  submit: { height: S(50) },
  submitText: { ...typographyTokens.body2Strong, fontWeight: '600', letterSpacing: 1 },
  unreadySubmit: { backgroundColor: neutral[900] },
  unreadySubmitText: { color: neutral[500] },
});

export function getInputTextStyle(hasValue: boolean): TextStyle {
  return hasValue ? styles.inputText : styles.placeholderText;
}

/**
 * The keys have to match the genders of the cards. The type promises a string for any key, but an
 * unknown one gives undefined.
 */
const SELECTED_BORDERS: Readonly<Record<string, string>> = {
  Male: palette.info[500],
  Female: colors.femaleGender,
  Other: colors.text,
};

/**
 * A card that is not selected, or whose gender has no border colour, gets the shared style. A
 * selected 'Female' gets a new object with the female colour as its border and a different
 * background.
 */
export function getGenderCardStyle(gender: string, isSelected: boolean): ViewStyle {
  const borderColor = SELECTED_BORDERS[gender];
  if (!isSelected || !borderColor) return styles.genderCard;
  return { ...genderCard, borderColor, backgroundColor: palette.background };
}
