/*
 * Fills a comment list that has no rows to show yet, either with an invitation to write or with a
 * spinner; neither holds state, so the caller decides which one stands.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';

/**
 * The title is fixed and only the second line can be changed.
 */
export function NoComments({
  invitation = 'Be the first to comment here',
}: {
  invitation?: string;
}) {
  return (
    <View style={styles.empty}>
      <Text style={styles.title}>No comment yet</Text>
      <Text style={styles.invitation}>{invitation}</Text>
    </View>
  );
}

/** `inset` is the room above and below it. */
export function CommentsSpinner({ inset }: { inset: number }) {
  // The margin is applied above and below, so an inset of 8 adds 16 to the spinner's own height.
  return (
    <ActivityIndicator
      accessibilityLabel="Loading"
      size="small"
      color={palette.neutral[400]}
      style={{ marginVertical: inset }}
    />
  );
}

const styles = StyleSheet.create({
  empty: { gap: S(4), paddingVertical: S(20) },
  title: { ...typographyTokens.display3, color: palette.white, textAlign: 'center' },
  invitation: { ...typographyTokens.para2, color: palette.neutral[400], textAlign: 'center' },
});
