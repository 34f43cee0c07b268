/*
 * Builds one style sheet of shared layout, text, form and spacing styles when the module loads.
 * The spacing entries are generated from a table of properties and a table of steps, and the rest
 * is written out by hand from the theme's values.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import { S } from '@/platform/display/scaling';
import { spacing, theme } from './theme';

/**
 * Read once, from the theme that `ThemeProvider` uses for dark mode. The colours below therefore
 * stay the same when the mode changes; what must follow the mode takes its colours from
 * `useTheme`.
 */
const { colors, borderRadius, dimensions, shadows } = theme;
const { fontSize, fontWeight, lineHeight } = theme.typography;

/**
 * The keys are the endings of the generated style names, hence the capitals.
 */
const spacingSteps = {
  Xs: spacing.xs,
  Sm: spacing.sm,
  Md: spacing.md,
  Lg: spacing.lg,
  Xl: spacing.xl,
};

/**
 * Without `as const` these would be plain strings, and the type below could not name each style.
 */
const spacingProperties = [
  'margin',
  'marginTop',
  'marginBottom',
  'marginHorizontal',
  'marginVertical',
  'padding',
  'paddingTop',
  'paddingBottom',
  'paddingHorizontal',
  'paddingVertical',
] as const;

/**
 * Every property joined with every step, ten times five names. A new row in either table extends
 * the type and the object together.
 */
type SpacingUtility = `${(typeof spacingProperties)[number]}${keyof typeof spacingSteps}`;

/**
 * For `marginTop` and `Md` this makes the entry `marginTopMd: { marginTop: spacing.md }`. The cast
 * is needed because `Object.fromEntries` knows its keys only as strings.
 */
const spacingUtilities = Object.fromEntries<ViewStyle>(
  spacingProperties.flatMap((property) =>
    Object.entries(spacingSteps).map(([step, size]) => [
      `${property}${step}`,
      { [property]: size },
    ]),
  ),
) as Record<SpacingUtility, ViewStyle>;

const container = { flex: 1, backgroundColor: colors.background };
/**
 * `as const` keeps the literal values when this is spread; as plain strings they would not fit the
 * types of a style.
 */
const centred = { justifyContent: 'center', alignItems: 'center' } as const;

/**
 * In this object a later key replaces an earlier one of the same name, so no handwritten style
 * should share a name with a generated one.
 */
export const globalStyles = StyleSheet.create({
  container,
  containerPadded: { ...container, padding: spacing.md },
  containerCentered: { ...container, ...centred },
  row: { flexDirection: 'row' },
  column: { flexDirection: 'column' },
  rowBetween: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  rowCenter: { flexDirection: 'row', ...centred },
  columnCenter: { flexDirection: 'column', ...centred },
  flex1: { flex: 1 },

  heading1: text(fontSize.xxxxl, fontWeight.medium, fontSize.xxxxl * lineHeight.tight),
  heading2: text(fontSize.xxxl, fontWeight.medium, fontSize.xxxl * lineHeight.tight),
  heading3: text(fontSize.xxl, fontWeight.semibold, fontSize.xxl * lineHeight.normal),
  heading4: text(fontSize.xl, fontWeight.semibold, fontSize.xl * lineHeight.normal),
  bodyLarge: text(fontSize.lg, fontWeight.regular, fontSize.lg * lineHeight.normal),
  body: text(fontSize.md, fontWeight.regular, fontSize.md * lineHeight.normal),
  bodySmall: text(
    fontSize.xs,
    fontWeight.regular,
    fontSize.sm * lineHeight.normal,
    colors.textSecondary,
  ),
  caption: text(
    fontSize.xs,
    fontWeight.regular,
    fontSize.xs * lineHeight.normal,
    colors.textSecondary,
  ),
  textCenter: { textAlign: 'center' },
  textBold: { fontWeight: fontWeight.bold },
  textSemibold: { fontWeight: fontWeight.semibold },

  button: {
    height: dimensions.buttonHeight,
    borderRadius: borderRadius.md,
    paddingHorizontal: spacing.md,
    ...centred,
  },
  buttonPrimary: { backgroundColor: colors.primary },
  buttonSecondary: { backgroundColor: colors.white },
  buttonOutline: { flexDirection: 'row', gap: spacing.sm, justifyContent: 'flex-start' },
  buttonText: { fontSize: fontSize.md, fontWeight: fontWeight.semibold, color: colors.textInverse },
  buttonTextOutline: {
    fontSize: fontSize.md,
    fontWeight: fontWeight.semibold,
    color: colors.primary,
  },

  input: {
    height: dimensions.inputHeight,
    borderWidth: dimensions.borderWidth,
    borderColor: colors.border,
    borderRadius: borderRadius.md,
    paddingHorizontal: spacing.md,
    fontSize: fontSize.md,
    color: colors.text,
    backgroundColor: colors.white,
  },
  inputFocused: { borderColor: colors.primary, borderWidth: dimensions.borderWidthThick },
  inputError: { borderColor: colors.error },

  card: {
    backgroundColor: colors.background,
    borderRadius: borderRadius.lg,
    padding: S(14),
    borderWidth: dimensions.borderWidth,
    borderColor: colors.border,
    ...shadows.none,
  },
  cardElevated: {
    backgroundColor: colors.surface,
    borderRadius: borderRadius.lg,
    padding: spacing.md,
    ...shadows.lg,
  },

  ...spacingUtilities,

  borderRadius: { borderRadius: borderRadius.md },
  borderRadiusSm: { borderRadius: borderRadius.sm },
  borderRadiusLg: { borderRadius: borderRadius.lg },
  borderRadiusFull: { borderRadius: borderRadius.full },
  absolute: { position: 'absolute' },
  relative: { position: 'relative' },
  justifyCenter: { justifyContent: 'center' },
  justifyBetween: { justifyContent: 'space-between' },
  justifyAround: { justifyContent: 'space-around' },
  justifyEvenly: { justifyContent: 'space-evenly' },
  alignCenter: { alignItems: 'center' },
  alignStart: { alignItems: 'flex-start' },
  alignEnd: { alignItems: 'flex-end' },
  alignStretch: { alignItems: 'stretch' },

  textSuccess: { color: colors.success },
  textWarning: { color: colors.warning },
  textError: { color: colors.error },
  textInfo: { color: colors.info },
  backgroundSuccess: { backgroundColor: colors.success },
  backgroundWarning: { backgroundColor: colors.warning },
  backgroundError: { backgroundColor: colors.error },
  backgroundInfo: { backgroundColor: colors.info },
});

type Weight = (typeof fontWeight)[keyof typeof fontWeight];

/**
 * React Native takes a line height in absolute units, so callers multiply the size by a ratio
 * first: 20 at 1.5 would give 30. This must stay a function declaration, since the sheet above
 * calls it before this line is reached.
 */
function text(size: number, weight: Weight, height: number, color = colors.text) {
  return { fontSize: size, fontWeight: weight, lineHeight: height, color };
}
