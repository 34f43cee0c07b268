/*
 * Shows a message as one centred, muted text with a margin above it, and leaves the rest of the
 * layout to its parent.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/components/text/Text';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';

export function EmptyNotice({ message }: { message: string }) {
  return <Text style={styles.notice}>{message}</Text>;
}

const styles = StyleSheet.create({
  notice: {
    ...typographyTokens.body2,
    marginTop: spacing.xl,
    textAlign: 'center',
    color: theme.colors.textSecondary,
  },
});
