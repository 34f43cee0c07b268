/*
 * Ends a paged list with a spinner or, after a failed page, a retry button laid over the same
 * space. The spinner stays mounted and is merely stopped, so it goes on giving the footer its
 * height, while the button is absolutely positioned and adds none. Loading wins over an error, so
 * the button is gone while a retry runs.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/text/Text';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';

interface CreatorPaginationFooterProps {
  isLoading: boolean;
  isError: boolean;
  onRetry: () => void;
}

/** Of one height in every state, so that the list does not jump. */
export function CreatorPaginationFooter({
  isLoading,
  isError,
  onRetry,
}: CreatorPaginationFooterProps) {
  return (
    <View style={styles.footer}>
      <ActivityIndicator
        aria-label="Loading"
        aria-hidden={!isLoading}
        animating={isLoading}
        color={palette.neutral[300]}
      />
      {isError && !isLoading && (
        <Pressable activeOpacity={0.7} onPress={() => onRetry()} style={styles.retry}>
          <Text style={styles.label}>Try again</Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { paddingVertical: spacing.md },
  retry: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  label: { ...typographyTokens.body2Demi, color: palette.neutral[50] },
});
