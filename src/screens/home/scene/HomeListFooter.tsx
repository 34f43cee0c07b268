/*
 * Draws three fixed lines of centred text and takes no props, so a list can be handed the
 * component itself as its footer. TabScene shows it below the first tab once neither the tab nor a
 * grid in it has a further page.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';

/** The closing lines of the first tab. */
export function HomeListFooter() {
  return (
    <View style={styles.footer}>
      <Text style={styles.motto}>Stories you don't watch</Text>
      <Text style={styles.motto}>You live.</Text>
      <Text style={styles.origin}>Made with ❤️ from India.</Text>
    </View>
  );
}

/**
 * The sides come from `padding`; `paddingTop` and `paddingBottom` override it, so the gap above
 * the text is the top margin alone.
 */
const styles = StyleSheet.create({
  footer: {
    marginTop: theme.spacing.xxxl,
    padding: theme.spacing.md,
    paddingTop: 0,
    paddingBottom: theme.spacing.xl,
  },
  motto: {
    ...typographyTokens.display3,
    color: palette.neutral[500],
    opacity: 0.3,
    textAlign: 'center',
  },
  origin: {
    ...typographyTokens.body2,
    marginTop: theme.spacing.sm,
    color: palette.neutral[400],
    textAlign: 'center',
  },
});
