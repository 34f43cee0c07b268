import { StyleSheet } from 'react-native';
import { Text } from '@/components/text/Text';
import { theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import type { OpenInNewTabProps } from './OpenInNewTab';

/** Many sites refuse to be shown inside another page, which the browser tells nobody. */
export function OpenInNewTab({ url, onOpen }: OpenInNewTabProps) {
  return (
    <a href={url} target="_blank" rel="noreferrer" onClick={onOpen}>
      <Text style={styles.label}>Open in a new tab</Text>
    </a>
  );
}

const styles = StyleSheet.create({
  label: {
    ...typographyTokens.body3,
    color: theme.colors.text,
    textDecorationLine: 'underline',
    paddingVertical: theme.spacing.sm,
  },
});
