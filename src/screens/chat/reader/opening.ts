import type { ChatMessage } from '@/services/chat/chatMessage';
import type { ChatFlags } from '../messages/chatFlags';
import { willIntroOverflowViewport } from '../messages/intro';

const MOST_OPENING_ROWS = 3;

/** The opening is staged row by row, in place of showing at once. */
export function isIntroRevealing(messages: readonly ChatMessage[]): boolean {
  const block = messages.find((row) => row.isFirstInBlock && row.blockMessages?.length);
  return Boolean(block?.shouldAnimate);
}

export function hasPlayGuideCard({ showChatPlayGuide, playGuideDoc }: ChatFlags): boolean {
  return showChatPlayGuide && playGuideDoc !== undefined;
}

/** The rows are an opening alone, shown at once and probably taller than the screen. */
export function isLongOpening(messages: readonly ChatMessage[], chatFlags: ChatFlags): boolean {
  return (
    messages.length > 0 &&
    messages.length <= MOST_OPENING_ROWS &&
    !messages.some((row) => row.isUser) &&
    !isIntroRevealing(messages) &&
    willIntroOverflowViewport(messages, { hasPlayGuide: hasPlayGuideCard(chatFlags) })
  );
}
