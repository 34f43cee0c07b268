import { useFocusEffect } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { InvertedList } from '@/components/invertedList/InvertedList';
import { isStoryBot } from '@/services/chat/botTypes';
import type { ChatMessage } from '@/services/chat/chatMessage';
import { spacing } from '@/theme/theme';
import { MessageItem } from '../rows/MessageItem';
import { idsDrawnByBlocks } from '../rows/rowRules';
import { TypingDots } from '../rows/TypingDots';
import { StoryTypingIndicator, TypingIndicator } from '../rows/TypingIndicator';
import { ChatPlayGuideCard } from '../story/ChatPlayGuideCard';
import type { MessageListProps } from './messageListProps';
import { useMessageProps } from './useMessageProps';
import { useVisibleRowsReport } from './visibleMessagesStore';

/** One conversation, its newest message at the bottom. */
export const MessageList = memo(function MessageList(props: MessageListProps) {
  const {
    messages,
    flatListRef,
    bot,
    chatFlags,
    isTyping = false,
    onTypingLayout,
    showKaraoke,
    karaokeExitProgress,
    onFirstTypingStart,
    onFirstBotRevealed,
    onAllRevealed,
    onStoryRowHeight,
    isAnchorPositioning,
    handleLoadMore,
    handleScrollBeginDrag,
  } = props;
  const messageProps = useMessageProps(props);
  const reportVisibleRows = useVisibleRowsReport();
  useFocusEffect(() => flatListRef.current?.recordInteraction());

  const opening = {
    showKaraoke,
    karaokeExitProgress,
    onFirstTypingStart,
    onFirstBotRevealed,
    onAllRevealed,
  };
  const blockMembers = idsDrawnByBlocks(messages);
  const renderRow = (item: ChatMessage, index: number) =>
    blockMembers.has(item.id) ? null : (
      <MessageItem
        item={item}
        index={index}
        messages={messages}
        messageProps={messageProps}
        opening={item.isFirstInBlock ? opening : undefined}
        onStoryRowHeight={onStoryRowHeight}
      />
    );

  const header = (
    <>
      {isStoryBot(bot.bot_type) ? (
        <StoryTypingIndicator visible={isTyping} onLayout={onTypingLayout} />
      ) : (
        <TypingIndicator
          visible={isTyping}
          instantExit={props.typingExitMode === 'instant'}
          onLayout={onTypingLayout}
        />
      )}
      {props.showPlayGuideCard && chatFlags.playGuideDoc && (
        <ChatPlayGuideCard doc={chatFlags.playGuideDoc} />
      )}
    </>
  );

  if (props.isLoading) return <View collapsable={false} style={styles.viewport} />;

  return (
    <View style={styles.viewport}>
      <InvertedList
        ref={flatListRef}
        testID="message_list"
        rows={messages}
        renderRow={renderRow}
        header={header}
        footer={props.showLoadingIndicator ? <LoadingMore opacity={props.loadingOpacity} /> : null}
        keepsPlace={props.readerScrollEnabled}
        sidePadding={spacing.md}
        style={[chatFlags.hideInput && styles.withoutInput, props.contentHidden && styles.hidden]}
        onEndReached={() => {
          if (!isAnchorPositioning?.()) handleLoadMore?.();
        }}
        onVisibleRowsChange={reportVisibleRows}
        onScroll={props.handleScroll}
        onScrollBeginDrag={() => handleScrollBeginDrag?.()}
        onScrollEndDrag={props.handleScrollEndDrag}
        onMomentumScrollEnd={props.handleMomentumScrollEnd}
        onHeight={props.onListHeight}
        onContentHeight={props.onContentHeight}
      />
    </View>
  );
});

function LoadingMore({ opacity }: { opacity?: SharedValue<number> }) {
  const fade = useAnimatedStyle(() => ({ opacity: opacity?.get() ?? 1 }));
  return (
    <Animated.View testID="message_list_loading" style={[styles.loadingMore, fade]}>
      <TypingDots />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  viewport: { flex: 1, overflow: 'hidden' },
  withoutInput: { marginBottom: spacing.md },
  hidden: { opacity: 0 },
  loadingMore: { alignItems: 'center', padding: spacing.md },
});
