/*
 * Joins the parts of one chat's list. Three hooks prepare what the rows share, the report of
 * visible rows and the exit of the suggestions, and their results feed a single InvertedList with
 * ListHeader as its header. Rows that an animation block draws itself are skipped, and the head of
 * a block alone receives the opening's callbacks. Scroll and height events go partly to the exit
 * and partly straight to the caller.
 */
import { useFocusEffect } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { InvertedList } from '@/components/invertedList/InvertedList';
import type { ChatMessage } from '@/services/chat/chatMessage';
import { spacing } from '@/theme/theme';
import { MessageItem } from '../rows/MessageItem';
import { idsDrawnByBlocks } from '../rows/rowRules';
import { TypingDots } from '../rows/TypingDots';
import { useSuggestionExit } from '../suggestions/exit/useSuggestionExit';
import { HandoffRow } from '../suggestions/handoff/HandoffRow';
import { ListHeader } from './ListHeader';
import type { MessageListProps } from './messageListProps';
import { useMessageProps } from './useMessageProps';
import { useVisibleRowsReport } from './visibleMessagesStore';

/** One conversation, its newest message at the bottom. */
export const MessageList = memo(function MessageList(props: MessageListProps) {
  const {
    messages,
    flatListRef,
    chatFlags,
    showKaraoke,
    karaokeExitProgress,
    onFirstTypingStart,
    onFirstBotRevealed,
    onAllRevealed,
    onStoryRowHeight,
    isAnchorPositioning,
    handleLoadMore,
  } = props;
  const messageProps = useMessageProps(props);
  const reportVisibleRows = useVisibleRowsReport();
  const exit = useSuggestionExit(props);
  const { isNative, selectionRows } = exit;
  // Runs when the chat gains focus and not just on mount, so returning from a covering screen
  // counts as well. The ref is empty while the first page loads, and then nothing happens.
  useFocusEffect(() => flatListRef.current?.recordInteraction());

  const opening = {
    showKaraoke,
    karaokeExitProgress,
    onFirstTypingStart,
    onFirstBotRevealed,
    onAllRevealed,
  };
  // Built from all messages before any row is drawn, because a row cannot tell by itself whether a
  // block elsewhere in the list already shows it.
  const blockMembers = idsDrawnByBlocks(messages);
  const renderRow = (item: ChatMessage, index: number) => {
    // The message keeps its place in `rows`, so indexes still agree with `messages`; it just draws
    // nothing here.
    if (blockMembers.has(item.id)) return null;
    const row = {
      item,
      index,
      messages,
      messageProps,
      opening: item.isFirstInBlock ? opening : undefined,
      onStoryRowHeight,
    };
    // Both kinds of row take the same props. The handoff row also needs to know the rows of the
    // current selection.
    return isNative ? (
      <HandoffRow {...row} selectionRows={selectionRows} />
    ) : (
      <MessageItem {...row} />
    );
  };

  // Must stay below the hooks, since React needs them to run in the same order on every render.
  // The header is not mounted during the first load either.
  if (props.isLoading) return <View collapsable={false} style={styles.viewport} />;

  return (
    <View style={styles.viewport}>
      <Animated.View style={[styles.shifted, exit.shiftStyle]}>
        <InvertedList
          ref={flatListRef}
          testID="message_list"
          aria-label="Messages"
          rows={messages}
          renderRow={renderRow}
          header={<ListHeader list={props} exit={exit.header} />}
          footer={
            props.showLoadingIndicator ? <LoadingMore opacity={props.loadingOpacity} /> : null
          }
          keepsPlace={exit.keepsPlace}
          minContentHeight={exit.minContentHeight}
          keepsRoom={exit.keepsRoom}
          leastOffset={props.leastOffset}
          sidePadding={spacing.md}
          style={[chatFlags.hideInput && styles.withoutInput, props.contentHidden && styles.hidden]}
          onEndReached={() => {
            // Asked at the moment the end is reached, so no render is needed to keep it current.
            // While it answers true the event is dropped, not saved for later.
            if (!isAnchorPositioning?.()) handleLoadMore?.();
          }}
          onVisibleRowsChange={(rows) => {
            // The store is brought up to date first, so a caller that reads it in its own handler
            // finds these rows.
            reportVisibleRows(rows);
            props.onVisibleRowsChange?.(rows);
          }}
          onScroll={exit.onScroll}
          onScrollBeginDrag={exit.onScrollBeginDrag}
          onScrollEndDrag={props.handleScrollEndDrag}
          onMomentumScrollEnd={props.handleMomentumScrollEnd}
          onHeight={exit.onHeight}
          onContentHeight={props.onContentHeight}
        />
      </Animated.View>
    </View>
  );
});

function LoadingMore({ opacity }: { opacity?: SharedValue<number> }) {
  // Without a shared value the dots are fully visible.
  const fade = useAnimatedStyle(() => ({ opacity: opacity?.get() ?? 1 }));
  return (
    <Animated.View
      testID="message_list_loading"
      role="progressbar"
      aria-label="Loading older messages"
      style={[styles.loadingMore, fade]}
    >
      <TypingDots />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  viewport: { flex: 1, overflow: 'hidden' },
  shifted: { flex: 1 },
  withoutInput: { marginBottom: spacing.md },
  hidden: { opacity: 0 },
  loadingMore: { alignItems: 'center', padding: spacing.md },
});
