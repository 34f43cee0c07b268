import { StyleSheet } from 'react-native';
import { Text } from '@/components/text/Text';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';

export const SEARCH_FAILED = 'Failed to load search results';

/** Stands in place of the results, high enough to show above a keyboard. */
export function SearchNotice({ text }: { text: string }) {
  return (
    <Text role="status" style={styles.notice}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  notice: {
    ...typographyTokens.body2,
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.xxxl,
    color: theme.colors.textSecondary,
    textAlign: 'center',
  },
});
