import { StyleSheet } from 'react-native';
import { Text } from '@/components/text/Text';
import { theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import type { OpenInNewTabProps } from './OpenInNewTab';

/** Many sites refuse to be shown inside another page, which the browser tells nobody. */
export function OpenInNewTab({ url, onOpen }: OpenInNewTabProps) {
  return (
    <a href={url} target="_blank" rel="noreferrer" onClick={onOpen} style={LINK}>
      <Text style={styles.label}>Open in a new tab</Text>
    </a>
  );
}

/** Enlarged, it breaks and leaves the title its half. */
const LINK = { maxWidth: '45%', textDecoration: 'none' };

const styles = StyleSheet.create({
  label: {
    ...typographyTokens.body3,
    color: theme.colors.text,
    textDecorationLine: 'underline',
    paddingVertical: theme.spacing.sm,
  },
});
