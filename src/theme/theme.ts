/*
 * Builds the theme object that style sheets read: a mode and its colours beside sizes that are the
 * same in both modes. The sizes are scaled once, at load, and createTheme puts these same objects
 * into every theme.
 */
import { M, S } from '@/platform/display/scaling';
import { darkColors, type ThemeColors } from './colors';
import { palette } from './palette';
import { typographyTokens } from './typography';

export const spacing = {
  xxs: S(2),
  xs: S(4),
  sm: S(8),
  md: S(16),
  lg: S(24),
  xl: S(32),
  xxl: S(48),
  xxxl: S(64),
};

const typography = {
  fontSize: {
    xxxs: M(8),
    xxs: M(10),
    xs: M(11),
    sm: M(12),
    md: M(14),
    lg: M(16),
    xl: M(18),
    xxl: M(20),
    xxxl: M(24),
    xxxxl: M(28),
  },
  fontWeight: {
    light: '300',
    regular: '400',
    medium: '500',
    semibold: '600',
    bold: '700',
    heavy: '800',
  },
  // Multipliers of a font size.
  lineHeight: { tight: 2, normal: 1.4, relaxed: 1.6, loose: 1.8 },
  tokens: typographyTokens,
} as const;

/**
 * A radius beyond half of a view's side draws a pill or a circle, so `full` needs no scaling.
 */
const borderRadius = {
  none: 0,
  xs: S(2),
  sm: S(4),
  md: S(8),
  lg: S(12),
  xl: S(16),
  xxl: S(24),
  full: 9999,
};

const shadows = {
  none: shadow(0, 0, 0, 0, palette.transparent),
  sm: shadow(1, 0.18, 1, 1),
  md: shadow(2, 0.23, 2.62, 4),
  lg: shadow(4, 0.32, 5.46, 9),
  xl: shadow(6, 0.37, 7.49, 12),
};

const dimensions = {
  buttonHeight: S(48),
  inputHeight: S(48),
  headerHeight: S(56),
  tabBarHeight: S(64),
  borderWidth: S(1),
  borderWidthThick: S(2),
};

const iconSizes = {
  10: S(10),
  11: S(11),
  12: S(12),
  13: S(13),
  14: S(14),
  15: S(15),
  16: S(16),
  17: S(17),
  18: S(18),
  19: S(19),
  20: S(20),
  21: S(21),
  22: S(22),
  23: S(23),
  24: S(24),
  25: S(25),
  26: S(26),
  27: S(27),
  28: S(28),
  29: S(29),
  30: S(30),
};

export type ThemeMode = 'dark' | 'light';

/**
 * Each call returns a new object, and themedStyles keeps its sheets by that identity: a theme made
 * anew on every render would build a new sheet each time.
 */
export function createTheme(colors: ThemeColors, mode: ThemeMode) {
  return { mode, colors, spacing, typography, borderRadius, shadows, dimensions, iconSizes };
}

export type Theme = ReturnType<typeof createTheme>;

/** For style sheets built at load: always dark, whatever the mode. */
export const theme = createTheme(darkColors, 'dark');

/**
 * Offset and radius are scaled, opacity and elevation are not: `md` gives an offset of S(2), a
 * radius of S(2.62) and an elevation of 4.
 */
function shadow(
  height: number,
  shadowOpacity: number,
  radius: number,
  elevation: number,
  shadowColor: string = palette.black,
) {
  return {
    shadowColor,
    shadowOffset: { width: 0, height: S(height) },
    shadowOpacity,
    shadowRadius: S(radius),
    elevation,
  };
}
