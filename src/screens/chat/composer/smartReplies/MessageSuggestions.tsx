/*
 * Shows the suggested replies as a scrolling sheet of cards, with skeletons while they load and an
 * offer to retry when none came. Presses are passed up through the callbacks, and the panel keeps
 * no state of its own. Whether the user is bound to pick decides both the heading and whether the
 * cards can be edited.
 */
import { ScrollView, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { useWindowHeight } from '@/components/layout/useWindowHeight';
import { gradientBackground } from '@/components/surfaces/gradientBackground';
import { Text } from '@/components/text/Text';
import { SMART_REPLY } from '@/config/sharedCopy';
import { S } from '@/platform/display/scaling';
import { themedStyles } from '@/theme/themedStyles';
import { FontFamily, typographyTokens } from '@/theme/typography';
import { panelColorOf, SkeletonItem, SuggestionCard } from './SuggestionCard';

/** For the header, the input row and a little of the chat. In a low window the panel scrolls. */
const ROOM_ABOVE = S(190);

/**
 * Keyed by `picks`, with `any` standing in when it is undefined.
 */
const HEADINGS = {
  first: SMART_REPLY.smartReplyLimit,
  next: SMART_REPLY.smartReplyLimitNext,
  any: SMART_REPLY.smartReplySuggestions,
};

interface MessageSuggestionsProps {
  visible: boolean;
  suggestions: readonly string[];
  /**
   * Loading wins over the list: skeletons replace even suggestions that are already there, and the
   * retry offer is held back.
   */
  isLoading?: boolean;
  onSuggestionPress(text: string): void;
  /**
   * Not passed to the cards while `picks` is set. Their buttons then send, so a required pick
   * cannot be changed first.
   */
  onEditPress(text: string): void;
  /** Offered where none have come. */
  onRetry(): void;
  /** One of them has to be sent as it is. */
  picks?: 'first' | 'next';
}

/** The panel of suggested replies under the input row. */
export function MessageSuggestions({
  visible,
  suggestions,
  isLoading = false,
  onSuggestionPress,
  onEditPress,
  onRetry,
  picks,
}: MessageSuggestionsProps) {
  // Both hooks run before the early return for a hidden panel. React needs the same hooks on each
  // render, so they must stay above it.
  const styles = useStyles();
  // Before scaling, a window 800 high gives the sheet up to 610. One of 250 would leave 60, so the
  // floor of 120 applies instead.
  const maxHeight = Math.max(useWindowHeight() - ROOM_ABOVE, S(120));
  if (!visible) return null;

  // `keyboardShouldPersistTaps` lets a press on a card count at once while the keyboard is up.
  // Without it the first tap would just put the keyboard away.
  return (
    <View testID="smart_reply_panel" aria-busy={isLoading} style={styles.panel}>
      <ScrollView
        style={[styles.sheet, { maxHeight }]}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
      >
        <Text role="heading" style={styles.heading}>
          {HEADINGS[picks ?? 'any']}
        </Text>
        {!isLoading && suggestions.length === 0 && <NoSuggestions onRetry={onRetry} />}
        {isLoading ? (
          <>
            <SkeletonItem />
            <SkeletonItem />
          </>
        ) : (
          suggestions.map((text, index) => (
            <SuggestionCard
              // biome-ignore lint/suspicious/noArrayIndexKey: the server may repeat a text
              key={index}
              index={index}
              text={text}
              onSend={onSuggestionPress}
              onEdit={picks ? undefined : onEditPress}
            />
          ))
        )}
      </ScrollView>
    </View>
  );
}

/**
 * The way out of an empty result. Its text takes the free width, so the button stays at the end of
 * the row.
 */
function NoSuggestions({ onRetry }: { onRetry(): void }) {
  const styles = useStyles();
  return (
    <View style={styles.none}>
      <Text role="status" style={styles.noneText}>
        No suggestions right now. You can write your own message.
      </Text>
      <Pressable activeOpacity={0.7} hitSlop={S(8)} style={styles.retry} onPress={onRetry}>
        <Text style={styles.retryText}>Try again</Text>
      </Pressable>
    </View>
  );
}

const useStyles = themedStyles((theme) => {
  const { spacing, borderRadius, typography } = theme;
  // Shared by the panel and the sheet, so that the gradient line follows the rounded corners too.
  const roundTop = { borderTopLeftRadius: borderRadius.xl, borderTopRightRadius: borderRadius.xl };
  return {
    // Its gradient shows as a line along the top.
    panel: {
      ...roundTop,
      ...gradientBackground('linear-gradient(to right, #EE55FF, #2F80FF, #26DD89)'),
      paddingTop: S(2),
      overflow: 'hidden',
    },
    sheet: { ...roundTop, marginBottom: -S(2), backgroundColor: panelColorOf(theme) },
    content: { padding: spacing.md },
    heading: {
      marginBottom: spacing.md,
      fontFamily: FontFamily.basierCircle.semiBold,
      fontSize: typography.fontSize.lg,
    },
    none: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
    noneText: { ...typographyTokens.body2, flex: 1 },
    retry: {
      paddingHorizontal: spacing.md,
      paddingVertical: spacing.sm,
      borderRadius: borderRadius.full,
      backgroundColor: theme.colors.primary,
    },
    retryText: { ...typographyTokens.body2Strong, color: theme.colors.white },
  };
});
