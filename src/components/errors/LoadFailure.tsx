/*
 * Draws a short centred message with a retry link, to stand where a list would. The link is a
 * component of its own, which `ErrorNotice` draws too, so a change to its look or words shows in
 * both.
 */
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/text/Text';
import { globalStyles } from '@/theme/globalStyles';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';

interface LoadFailureProps {
  message?: string;
  onRetry: () => void;
}

/** In place of a list that could not be loaded. It is on its way again, but nobody has to wait. */
export function LoadFailure({ message = 'Failed to load content', onRetry }: LoadFailureProps) {
  return (
    <View style={globalStyles.containerCentered}>
      <Text role="alert" style={styles.message}>
        {message}
      </Text>
      <RetryLink onPress={onRetry} />
    </View>
  );
}

export function RetryLink({ onPress }: { onPress: () => void }) {
  return (
    <Pressable activeOpacity={0.7} onPress={onPress} style={styles.retry}>
      <Text style={styles.retryText}>Tap to retry</Text>
    </Pressable>
  );
}

/**
 * Made once, as the module loads, while `ErrorNotice` gets its styles from a hook. `alignSelf`
 * keeps the link as wide as its text and padding where a parent would stretch it.
 */
const styles = StyleSheet.create({
  message: { ...typographyTokens.body2, textAlign: 'center', color: theme.colors.textSecondary },
  retry: { alignSelf: 'center', paddingVertical: spacing.sm, paddingHorizontal: spacing.md },
  retryText: { ...typographyTokens.body2Strong, color: palette.primary[400] },
});
