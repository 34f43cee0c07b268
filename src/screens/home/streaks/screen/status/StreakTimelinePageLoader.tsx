/*
 * Renders the state of a page load from two flags: nothing when idle, a spinner while fetching,
 * and a pressable retry after an error. It keeps no state, so the pill goes when the caller clears
 * both flags.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/text/Text';
import { M, V } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';

interface PageLoaderProps {
  isFetching: boolean;
  isError: boolean;
  onRetry: () => void;
}

/** The pill over the timeline's top edge, while older days load or after they failed to. */
export function StreakTimelinePageLoader({ isFetching, isError, onRetry }: PageLoaderProps) {
  // An error goes before a fetch: with both true the retry label shows, not the spinner.
  if (!isFetching && !isError) return null;
  return (
    <View style={styles.overlay}>
      {isError ? (
        <Pressable activeOpacity={0.7} onPress={onRetry} style={styles.pill}>
          <Text style={styles.label}>Tap to load older days</Text>
        </Pressable>
      ) : (
        <View style={styles.pill}>
          <ActivityIndicator accessibilityLabel="Loading older days" color={palette.neutral[0]} />
        </View>
      )}
    </View>
  );
}

/**
 * The overlay spans the full width, and box-none lets touches beside the pill through to what lies
 * beneath. Both forms share the pill style and its least height, which limits the jump between
 * spinner and label.
 */
const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    top: V(8),
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  pill: {
    minHeight: V(32),
    justifyContent: 'center',
    paddingHorizontal: spacing.md,
    borderRadius: M(16),
    backgroundColor: palette.neutral[900],
  },
  label: { ...typographyTokens.body4Demi, color: palette.neutral[300] },
});
