/*
 * Provides the centred message used in place of results, and a failure form of it with a retry
 * link.
 */
import { StyleSheet, View } from 'react-native';
import { RetryLink } from '@/components/errors/LoadFailure';
import { Text } from '@/components/text/Text';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';

/**
 * A lead-in gets less space on top, because content follows and the text need not stand alone in
 * the view.
 */
interface SearchNoticeProps {
  text: string;
  /** Something else follows it. */
  isLeadIn?: boolean;
}

/** Stands in place of the results, high enough to show above a keyboard. */
export function SearchNotice({ text, isLeadIn = false }: SearchNoticeProps) {
  // The status role lets assistive technology treat the text as a status message. The lead-in
  // style comes second so that its top padding replaces the larger one.
  return (
    <Text role="status" style={[styles.notice, isLeadIn && styles.leadIn]}>
      {text}
    </Text>
  );
}

export function SearchFailure({ onRetry }: { onRetry: () => void }) {
  return (
    <View>
      <SearchNotice text="Failed to load search results" />
      <RetryLink onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    ...typographyTokens.body2,
    paddingHorizontal: spacing.lg,
    paddingTop: spacing.xxxl,
    paddingBottom: spacing.sm,
    color: theme.colors.textSecondary,
    textAlign: 'center',
  },
  leadIn: { paddingTop: spacing.md },
});
