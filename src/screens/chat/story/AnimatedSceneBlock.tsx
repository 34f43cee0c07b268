/*
 * Draws a conversation's opening from top to bottom and lets its turns appear one after another.
 * The rows are turned oldest first, and those that are neither system nor scene rows are the
 * turns. useSceneReveal counts the turns up; that count decides which are drawn, where the typing
 * dots stand and how far useSpokenOpening reads aloud. Narration is drawn apart from the count,
 * through the karaoke wrapper.
 */
import { Fragment, useState } from 'react';
import { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { MessageActionButtons } from '@/components/messages/actions/MessageActionButtons';
import { MessageBody } from '@/components/messages/MessageBody';
import type { MessageProps } from '@/components/messages/messageProps';
import { UnseenText } from '@/components/text/UnseenText';
import type { ChatMessage } from '@/services/chat/chatMessage';
import { DateSeparator } from '../rows/DateSeparator';
import { NarrationRow } from '../rows/NarrationRow';
import { dayLabelOf, isStoryTurn } from '../rows/rowRules';
import { TypingIndicator } from '../rows/TypingIndicator';
import { useSpokenOpening } from '../spoken/useSpokenOpening';
import { KaraokeSceneWrapper } from './KaraokeSceneWrapper';
import { StoryMessageRenderer } from './StoryMessageRenderer';
import { type RevealCallbacks, useSceneReveal } from './useSceneReveal';

export interface OpeningProps extends RevealCallbacks {
  showKaraoke?: boolean;
  karaokeExitProgress?: SharedValue<number>;
}

interface AnimatedSceneBlockProps extends OpeningProps {
  blockId: string;
  /** Newest first. */
  blockMessages: readonly ChatMessage[];
  shouldAnimate?: boolean;
  /** Of the whole conversation. */
  newestId: string | undefined;
  messageProps: MessageProps;
}

/** The opening of a fresh conversation, which the bot seems to be writing right now. */
export function AnimatedSceneBlock({
  blockId,
  blockMessages,
  shouldAnimate = false,
  showKaraoke = false,
  karaokeExitProgress,
  newestId,
  messageProps,
  ...callbacks
}: AnimatedSceneBlockProps) {
  // Copied first, because reverse works in place and would turn the caller's array round.
  const rows = [...blockMessages].reverse();
  const turns = rows.filter((row) => !row.isSystem && !row.isScene);
  const { isStaged, isFinished, revealedCount, isTyping } = useSceneReveal({
    ...(shouldAnimate && callbacks),
    blockId,
    turnCount: turns.length,
    shouldAnimate,
    showKaraoke,
  });

  // With nothing revealed the index is -1 and the turn undefined, so nothing is read out yet.
  useSpokenOpening(isStaged, rows, turns[revealedCount - 1]);

  // Keeps the value of the first render, so the transition lasts after showKaraoke has turned
  // false.
  const [beganUnderKaraoke] = useState(showKaraoke);
  const hasKaraokeTransition = isStaged && beganUnderKaraoke && karaokeExitProgress !== undefined;
  // A challenge begins with the dots alone.
  const holdsNarration =
    !isFinished &&
    !hasKaraokeTransition &&
    revealedCount === 0 &&
    callbacks.onFirstTypingStart !== undefined;

  // Narration that is held back appears together with the first revealed turn.
  const drawNarration = (row: ChatMessage) =>
    holdsNarration ? null : (
      <KaraokeSceneWrapper
        key={row.id}
        showKaraoke={showKaraoke}
        karaokeExitProgress={hasKaraokeTransition ? karaokeExitProgress : undefined}
      >
        <NarrationRow item={row} />
      </KaraokeSceneWrapper>
    );

  const drawTurn = (row: ChatMessage, index: number) => {
    // Counts turns only, while index counts narration too. For scene, A, B with one turn revealed,
    // A has index 1 but turn 0 and is drawn; B is turn 1, so the dots stand in its place while the
    // bot types.
    const turn = turns.indexOf(row);
    const dayLabel = dayLabelOf(row, messageProps.settings);
    return (
      <Fragment key={row.id}>
        {dayLabel ? <DateSeparator label={dayLabel} /> : null}
        {isTyping && turn === revealedCount && <TypingIndicator visible />}
        {turn < revealedCount && (
          <OpeningTurn
            row={row}
            index={index}
            rows={rows}
            isLastMessage={row.id === newestId}
            messageProps={messageProps}
          />
        )}
      </Fragment>
    );
  };

  return (
    <View>
      {rows.map((row, index) => (turns.includes(row) ? drawTurn(row, index) : drawNarration(row)))}
    </View>
  );
}

interface OpeningTurnProps {
  row: ChatMessage;
  /**
   * Position among all rows of the block, narration included.
   */
  index: number;
  /** Oldest first. */
  rows: readonly ChatMessage[];
  /**
   * True for the newest row of the whole conversation, which need not be in this block.
   */
  isLastMessage: boolean;
  messageProps: MessageProps;
}

function OpeningTurn({ row, index, rows, isLastMessage, messageProps }: OpeningTurnProps) {
  // A row with nothing above it begins a group, as does one right after a scene.
  const isGroupTop = rows[index - 1]?.isScene ?? true;
  if (isStoryTurn(row, messageProps.settings.botType)) {
    return (
      <>
        {isGroupTop && messageProps.botName && <UnseenText>{messageProps.botName}</UnseenText>}
        <StoryMessageRenderer markdown={row.text} />
        <MessageActionButtons
          {...messageProps.actions}
          item={row}
          isStory
          isLastMessage={isLastMessage}
        />
      </>
    );
  }

  // The reveal above already stages the entrance, so the copied row has its own animation flags
  // off. The rows run oldest first here, and the group edges are passed in explicitly.
  return (
    <MessageBody
      {...messageProps}
      item={{ ...row, shouldAnimate: false, botEntrance: false }}
      index={index}
      messages={rows}
      isGroupTopOverride={isGroupTop}
      isGroupBottomOverride={index === rows.length - 1}
      isLastMessageOverride={isLastMessage}
    />
  );
}
