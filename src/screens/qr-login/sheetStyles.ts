import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { S } from '@/platform/display/scaling';
import { useTheme } from '@/theme/ThemeProvider';
import type { Theme } from '@/theme/theme';

/** What the views of the sheet have in common. */
export function useSheetStyles() {
  const theme = useTheme();
  return useMemo(() => makeStyles(theme), [theme]);
}

function makeStyles({ colors, borderRadius, typography: { tokens } }: Theme) {
  return StyleSheet.create({
    view: { gap: S(20) },
    texts: { gap: S(6) },
    title: { ...tokens.heading1, color: colors.text, textAlign: 'center' },
    line: { ...tokens.body2, color: colors.textSecondary, textAlign: 'center' },
    strong: { ...tokens.body2Strong, color: colors.text },
    button: { flexShrink: 1, marginBottom: 0, borderRadius: borderRadius.lg },
  });
}
