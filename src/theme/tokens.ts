// The theme's public door: every design token, fixed at load.
export { darkColors, lightColors } from './colors';
export { globalStyles } from './globalStyles';
export * from './layout';
export { palette } from './palette';
export { createTheme, spacing, type Theme, theme } from './theme';
export { FontFamily, systemFontOf, typographyTokens } from './typography';
