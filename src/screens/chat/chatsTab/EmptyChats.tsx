/*
 * Fills the Chats tab when the user has no chats, with a picture and two lines of text in a
 * scroller that can be pulled to refresh. The parent owns the refreshing state and the reload, and
 * both pass straight through to the pull control.
 */
import { WaitingBubble } from '@/components/icons/WaitingBubble';
import { PullToRefresh } from '@/components/scrolling/PullToRefresh';
import { Scroller } from '@/components/scrolling/Scroller';
import { Text } from '@/components/text/Text';
import { useTabBarSpace } from '@/navigation/tabBarVisibility';
import { themedStyles } from '@/theme/themedStyles';
import { typographyTokens } from '@/theme/typography';

/** Can be pulled, as a chat may have been begun on another device. */
export function EmptyChats(refresh: { refreshing: boolean; onRefresh: () => void }) {
  const styles = useStyles();
  const paddingBottom = useTabBarSpace();
  return (
    <Scroller
      refreshControl={<PullToRefresh {...refresh} />}
      contentContainerStyle={[styles.content, { paddingBottom }]}
    >
      <WaitingBubble />
      <Text role="heading" style={styles.title}>
        No Conversations yet
      </Text>
      <Text style={styles.subtitle}>Start conversation now to get list</Text>
    </Scroller>
  );
}

/**
 * With flexGrow the content is at least as tall as the scroller, which lets it stand in the
 * middle. Without it the texts would sit at the top.
 */
const useStyles = themedStyles(({ colors, spacing }) => ({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: spacing.lg },
  title: { ...typographyTokens.heading2, marginTop: spacing.lg, textAlign: 'center' },
  subtitle: {
    ...typographyTokens.body2,
    marginTop: spacing.sm,
    color: colors.textSecondary,
    textAlign: 'center',
  },
}));
