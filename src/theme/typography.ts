/*
 * Names the fonts and builds the text styles from them at load. A weight is chosen through the
 * font's name, so no style here sets a fontWeight. The theme carries these styles as its
 * typography tokens.
 */
import { M } from '@/platform/display/scaling';

/**
 * React Native finds a font by its exact name, so each string has to match a font that the app
 * loads.
 */
export const FontFamily = {
  archivo: {
    regular: 'Archivo-Regular',
    semiBold: 'Archivo-SemiBold',
    bold: 'Archivo-Bold',
    extraBold: 'Archivo-ExtraBold',
  },
  basierCircle: {
    regular: 'BasierCircle-Regular',
    medium: 'BasierCircle-Medium',
    semiBold: 'BasierCircle-SemiBold',
  },
};

/**
 * The numbers are size, line height and letter spacing: `display1` is M(48) on M(60), drawn closer
 * by 0.96. Without a third number the spacing is 0.
 */
export const typographyTokens = {
  display1: textStyle(FontFamily.archivo.extraBold, 48, 60, -0.96),
  display2: textStyle(FontFamily.archivo.bold, 32, 42, -0.32),
  display3: textStyle(FontFamily.archivo.bold, 24, 32),
  heading1: textStyle(FontFamily.archivo.bold, 20, 28),
  heading2: textStyle(FontFamily.archivo.bold, 18, 20),
  heading3: textStyle(FontFamily.archivo.semiBold, 16, 20),
  body1Strong: textStyle(FontFamily.basierCircle.semiBold, 15, 20),
  body1Demi: textStyle(FontFamily.basierCircle.medium, 15, 20),
  body1: textStyle(FontFamily.basierCircle.regular, 15, 20),
  body2Strong: textStyle(FontFamily.basierCircle.semiBold, 14, 22),
  body2Demi: textStyle(FontFamily.basierCircle.medium, 14, 22),
  body2: textStyle(FontFamily.basierCircle.regular, 14, 22),
  body3Strong: textStyle(FontFamily.basierCircle.semiBold, 12, 16),
  body3Demi: textStyle(FontFamily.basierCircle.medium, 12, 16),
  body3: textStyle(FontFamily.basierCircle.regular, 12, 16),
  body4Demi: textStyle(FontFamily.basierCircle.medium, 10, 14),
  body4: textStyle(FontFamily.basierCircle.regular, 10, 14),
  body5: textStyle(FontFamily.basierCircle.semiBold, 8, 12, 0.32),
  para1Strong: textStyle(FontFamily.basierCircle.semiBold, 15, 24),
  para1Demi: textStyle(FontFamily.basierCircle.medium, 15, 24),
  para1: textStyle(FontFamily.basierCircle.regular, 15, 24, -0.3),
  para2Demi: textStyle(FontFamily.basierCircle.medium, 14, 20),
  para2: textStyle(FontFamily.basierCircle.regular, 14, 20),
  para3Demi: textStyle(FontFamily.basierCircle.medium, 12, 18),
  para3: textStyle(FontFamily.basierCircle.regular, 12, 18),
};

/** The same text style in the platform's own font, by name: `Text` would fill a gap with the app's. */
export function systemFontOf<T extends { fontFamily?: string }>(style: T) {
  // The family comes after the spread, so it replaces the style's own. The weight goes with the
  // old name: `body1Strong` and `body1` come out the same.
  return { ...style, fontFamily: 'System' };
}

/**
 * Letter spacing is passed on unscaled, unlike the size and the line height.
 */
function textStyle(fontFamily: string, size: number, lineHeight: number, letterSpacing = 0) {
  return { fontFamily, fontSize: M(size), lineHeight: M(lineHeight), letterSpacing };
}
