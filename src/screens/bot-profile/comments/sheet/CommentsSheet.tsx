/*
 * Lays out the thread: header, list, pinned composer and action menu. useCommentsSheet supplies
 * the state and actions for rows, menu and composer, while the comments and their paging come in
 * as props. The typed text lives in DraftComposer, so a keystroke does not draw the list again.
 * Paging is held back until the sheet reports its refresh as settled, and the same load handler
 * serves both scrolling and a list handled by usePagingWithoutScroll.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { BottomBar } from '@/components/layout/BottomBar';
import { useOwedPage } from '@/components/scrolling/useOwedPage';
import { Text } from '@/components/text/Text';
import { linesFor, S } from '@/platform/display/scaling';
import { KeyboardAvoidingView } from '@/platform/input/keyboardViews';
import type { LoadOutcome } from '@/services/api/loadOutcome';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { answersTo, type CommentView, commentRowKey } from '../commentView';
import type { UnpostedTexts } from '../engine/unpostedTexts';
import { CommentActionMenu } from '../menu/CommentActionMenu';
import { CommentsSpinner, NoComments } from '../rows/placeholders';
import { CommentSheetRow } from './CommentSheetRow';
import { DraftComposer } from './DraftComposer';
import { LIST_END_PADDING, useCommentsKeyboardLayout } from './useCommentsKeyboardLayout';
import { type SheetInputs, useCommentsSheet } from './useCommentsSheet';
import { usePagingWithoutScroll } from './usePagingWithoutScroll';

/**
 * What comes from SheetInputs is not read here but passed on whole to useCommentsSheet. Without
 * the paging props, hasMore is false and onLoadMore resolves to an empty outcome.
 */
interface CommentsSheetProps extends SheetInputs {
  comments: readonly CommentView[];
  /**
   * Replaces the default title, which counts the comments in the list and not their replies: three
   * comments give "Comments (3)".
   */
  label?: string;
  /**
   * Matters only while there are no comments: it puts the spinner where NoComments would stand. A
   * reload with rows present shows nothing.
   */
  isLoading?: boolean;
  isLoadingMore?: boolean;
  /**
   * Ids of comments whose replies are on their way. The row shows its spinner only if it is
   * expanded as well.
   */
  repliesLoadingIds: ReadonlySet<string>;
  /**
   * Texts that wait to return to the composer, which takes them out one at a time.
   */
  unposted: UnpostedTexts;
  onClose: () => void;
  hasMore?: boolean;
  onLoadMore?: () => Promise<LoadOutcome>;
}

/** A bot's whole thread with its composer, as the content of a bottom sheet. */
export function CommentsSheet({
  comments,
  label,
  isLoading = false,
  isLoadingMore = false,
  repliesLoadingIds,
  unposted,
  onClose,
  hasMore = false,
  onLoadMore = async () => ({}),
  ...inputs
}: CommentsSheetProps) {
  // The names taken out here are used on their own; the rest stays together as sheet.
  const { composerRef, scroller, menu, rowActions, isExpanded, ...sheet } =
    useCommentsSheet(inputs);
  // The start view sits at the head of the content, so a row's offset is the difference between
  // the two: a row measured at 420 with the start at -80 lies 500 down.
  const { onList, onStartView, onScrollToIndexFailed } = scroller;
  const layout = useCommentsKeyboardLayout();
  // Gets the number of rows along with hasMore, so it has to be called at each drawing with the
  // current list.
  const onEndReached = useOwedPage({ rows: comments.length, hasMore, load: onLoadMore });
  // The result is spread onto the list after onEndReached, so a prop of that name in it would win.
  const sizes = usePagingWithoutScroll(sheet.isRefreshSettled, onEndReached);

  // The composer stands outside the list, which is why the content needs padding at its end; the
  // layout's inset comes last in the style and replaces that padding when present. A returned text
  // looks for its parent among the comments at hand, and if none answers, replyTo gets undefined.
  // The menu is the last child, so it is drawn over list and composer.
  return (
    <KeyboardAvoidingView
      keyboardVerticalOffset={layout.keyboardVerticalOffset}
      style={styles.sheet}
    >
      <Header title={label ?? `Comments (${comments.length})`} onClose={onClose} />
      <FlatList
        ref={onList}
        testID="comments_list"
        data={comments}
        keyExtractor={commentRowKey}
        renderItem={({ item }) => (
          <CommentSheetRow
            actions={rowActions}
            comment={item}
            expanded={isExpanded(item)}
            loadingReplies={repliesLoadingIds.has(item.id)}
          />
        )}
        initialNumToRender={8}
        maxToRenderPerBatch={8}
        updateCellsBatchingPeriod={50}
        windowSize={7}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[
          styles.content,
          comments.length === 0 && styles.filling,
          layout.listContentInsetStyle,
        ]}
        ListHeaderComponent={<View ref={onStartView} collapsable={false} />}
        ListEmptyComponent={
          <View style={styles.empty}>
            {isLoading ? <CommentsSpinner inset={S(24)} /> : <NoComments />}
          </View>
        }
        ListFooterComponent={isLoadingMore ? <CommentsSpinner inset={S(16)} /> : null}
        onEndReached={sheet.isRefreshSettled ? onEndReached : undefined}
        {...sizes}
        onEndReachedThreshold={0.4}
        onScrollToIndexFailed={onScrollToIndexFailed}
      />
      <Animated.View style={layout.pinnedFooterStyle}>
        <BottomBar style={[styles.footer, layout.footerPaddingStyle]}>
          <DraftComposer
            ref={composerRef}
            unposted={unposted}
            onReturn={({ parentId = '' }) =>
              sheet.replyTo(comments.find((comment) => answersTo(comment, parentId)))
            }
            replyingTo={sheet.replyTarget}
            onSend={sheet.send}
            onCancelReply={sheet.cancelReply}
            onFocus={layout.expandSheet}
          />
        </BottomBar>
      </Animated.View>
      <CommentActionMenu
        embedded
        visible={menu.visible}
        anchor={menu.anchor}
        actions={menu.actions}
        target={menu.target}
        onClose={menu.closeMenu}
      />
    </KeyboardAvoidingView>
  );
}

/**
 * The title takes all the free width, which keeps the close button at the edge however short the
 * title is.
 */
function Header({ title, onClose }: { title: string; onClose: () => void }) {
  return (
    <View style={styles.header}>
      <Text role="heading" numberOfLines={linesFor(1)} style={styles.title}>
        {title}
      </Text>
      <Pressable aria-label="Close" activeOpacity={0.8} style={styles.close} onPress={onClose}>
        <Icon name="close" size={S(18)} color={palette.white} />
      </Pressable>
    </View>
  );
}

/**
 * Shared by header, list and footer, so that their edges line up.
 */
const SIDE = S(16);

/**
 * filling is added only to an empty list: the content then grows to the list's height, and empty
 * can centre its child in it.
 */
const styles = StyleSheet.create({
  sheet: { flex: 1, backgroundColor: theme.colors.background },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: S(12),
    minHeight: S(50),
    paddingHorizontal: SIDE,
  },
  title: { ...typographyTokens.heading2, flex: 1, color: palette.white },
  close: {
    width: S(32),
    height: S(32),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: S(16),
    backgroundColor: palette.background,
  },
  filling: { flexGrow: 1 },
  content: { paddingHorizontal: SIDE, paddingBottom: LIST_END_PADDING },
  empty: { flex: 1, justifyContent: 'center' },
  footer: { paddingTop: S(8), paddingHorizontal: SIDE, backgroundColor: theme.colors.background },
});
