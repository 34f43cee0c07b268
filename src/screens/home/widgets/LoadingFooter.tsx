/*
 * Draws a small loader in the theme's primary colour, padded on all sides, for a list's end.
 */
import { StyleSheet } from 'react-native';
import { Loader } from '@/components/loader/Loader';
import { useTheme } from '@/theme/ThemeProvider';
import { spacing } from '@/theme/theme';

export function LoadingFooter() {
  const { colors } = useTheme();
  return <Loader size="small" color={colors.primary} style={styles.footer} />;
}

const styles = StyleSheet.create({ footer: { padding: spacing.md } });
