/*
 * Chooses how one row of the chat is drawn, trying the special cases first: the head of a block,
 * then a system line or a scene, and last a story turn or a bubble. A row that heads a block
 * leaves before its other flags are looked at, so the order of the checks decides. Story turns and
 * bubbles may carry a day label above them; the two earlier cases return without one.
 */
import { memo } from 'react';
import { MessageActionButtons } from '@/components/messages/actions/MessageActionButtons';
import { MessageBody } from '@/components/messages/MessageBody';
import type { MessageProps } from '@/components/messages/messageProps';
import { UnseenText } from '@/components/text/UnseenText';
import type { ChatMessage } from '@/services/chat/chatMessage';
import { AnimatedSceneBlock, type OpeningProps } from '../story/AnimatedSceneBlock';
import { StoryMessageRenderer } from '../story/StoryMessageRenderer';
import { DateSeparator } from './DateSeparator';
import { NarrationRow } from './NarrationRow';
import { blockOf, dayLabelOf, isStoryTurn } from './rowRules';

export interface MessageItemProps {
  item: ChatMessage;
  index: number;
  /** Newest first. */
  messages: readonly ChatMessage[];
  messageProps: MessageProps;
  /** Given to the head of a block. */
  opening?: OpeningProps;
  /** A picked suggestion is moved onto this row's bubble. */
  inlineReplyHandoff?: boolean;
  onStoryRowHeight?: (messageId: string, height: number) => void;
}

/** One row of the chat: an opening, a line of narration, a story's turn or a bubble. */
export const MessageItem = memo(function MessageItem({
  item,
  index,
  messages,
  messageProps,
  opening,
  inlineReplyHandoff,
  onStoryRowHeight,
}: MessageItemProps) {
  // An empty block gives undefined here, so a row marked as first in a block but with no members
  // goes on to be drawn as an ordinary row.
  const blockMessages = blockOf(item);
  if (blockMessages) {
    return (
      <AnimatedSceneBlock
        {...opening}
        blockId={item.animationBlockId ?? item.id}
        blockMessages={blockMessages}
        shouldAnimate={item.shouldAnimate}
        newestId={messages[0]?.id}
        messageProps={messageProps}
      />
    );
  }
  if (item.isSystem || item.isScene) return <NarrationRow item={item} />;

  const { botType } = messageProps.settings;
  const dayLabel = dayLabelOf(item, messageProps.settings);
  // The list is newest first, so the row that came before this one in time is at index + 1. For
  // the oldest row that is undefined, and the row counts as the start of a story run.
  const older = messages[index + 1];
  // In a run of story turns by the bot, the name stands above the first one and the later ones are
  // set tight. A row of the user in between breaks the run, so the name comes back after it.
  const isPrevSameStory = older?.fromBot === true && isStoryTurn(older, botType);

  return (
    <>
      {dayLabel ? <DateSeparator label={dayLabel} /> : null}
      {isStoryTurn(item, botType) ? (
        <>
          {!isPrevSameStory && messageProps.botName && (
            <UnseenText>{messageProps.botName}</UnseenText>
          )}
          <StoryMessageRenderer
            markdown={item.text}
            tight={isPrevSameStory}
            messageId={item.id}
            onHeightReport={onStoryRowHeight}
          />
          <MessageActionButtons
            {...messageProps.actions}
            item={item}
            isStory
            isLastMessage={index === 0}
          />
        </>
      ) : (
        <MessageBody
          {...messageProps}
          item={item}
          index={index}
          messages={messages}
          inlineReplyHandoff={inlineReplyHandoff}
          onStoryRowHeight={onStoryRowHeight}
        />
      )}
    </>
  );
});
