import type { BubbleSettings } from '@/components/messages/messageProps';
import { type BotType, isStoryBot, resolveShouldShowTimestamp } from '@/services/chat/botTypes';
import { type ChatMessage, MODALITY_TYPES } from '@/services/chat/chatMessage';

/** The rows that this one draws in its place, newest first; none unless it heads a block. */
export function blockOf({ isFirstInBlock, blockMessages }: ChatMessage) {
  return isFirstInBlock && blockMessages?.length ? blockMessages : undefined;
}

/** A member whose head has left the list is not among them, and draws itself. */
export function idsDrawnByBlocks(messages: readonly ChatMessage[]): ReadonlySet<string> {
  const ids = new Set<string>();
  for (const message of messages) {
    for (const { id } of blockOf(message) ?? []) {
      if (id !== message.id) ids.add(id);
    }
  }
  return ids;
}

/** Drawn as a page of a book, not as a bubble. */
export function isStoryTurn({ modality }: ChatMessage, botType: BotType): boolean {
  return isStoryBot(botType) && modality === MODALITY_TYPES.markdown;
}

export function dayLabelOf(message: ChatMessage, { showTimestamp, botType }: BubbleSettings) {
  return resolveShouldShowTimestamp(showTimestamp, botType)
    ? message.dateSeparatorLabel
    : undefined;
}
