/*
 * Offers two stateless notices in the same muted text: one for content that failed to load, with a
 * way to try again, and one for content that is empty.
 */
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/text/Text';
import { globalStyles } from '@/theme/globalStyles';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';

/**
 * The message is marked as an alert for assistive technology. Only the text below it can be
 * pressed, and what a retry does is up to the caller.
 */
export function LoadFailure({ message, onRetry }: { message: string; onRetry: () => void }) {
  return (
    <View style={globalStyles.containerCentered}>
      <Text role="alert" style={styles.muted}>
        {message}
      </Text>
      <Pressable activeOpacity={0.7} onPress={onRetry} style={styles.retry}>
        <Text style={styles.retryText}>Tap to retry</Text>
      </Pressable>
    </View>
  );
}

/**
 * Adds just a top margin and does not centre itself vertically.
 */
export function EmptyNotice({ message }: { message: string }) {
  return <Text style={[styles.muted, styles.empty]}>{message}</Text>;
}

const styles = StyleSheet.create({
  muted: { ...typographyTokens.body2, textAlign: 'center', color: theme.colors.textSecondary },
  empty: { marginTop: spacing.xl },
  retry: { paddingVertical: spacing.sm, paddingHorizontal: spacing.md },
  retryText: { ...typographyTokens.body2Strong, color: theme.colors.primary },
});
