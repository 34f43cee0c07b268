import type { ChatBot } from '@/services/chat/chatBot';

export interface HeaderStatus {
  bot?: Pick<ChatBot, 'name' | 'avatar' | 'tags'>;
  isTyping?: boolean;
  showStatus?: boolean;
  isBotUnavailable?: boolean;
  /** Stands in for an unavailable bot's first tag. */
  headerTag?: string;
  /** Present during a challenge only. */
  messagesLeft?: number;
}

/** What stands under the bot's name, if anything. */
export function statusLineOf({
  bot,
  isTyping,
  showStatus = true,
  isBotUnavailable,
  headerTag,
  messagesLeft,
}: HeaderStatus): { text: string; isItalic?: boolean } | null {
  const tag = (isBotUnavailable && headerTag) || bot?.tags?.[0]?.label;
  if (!showStatus || !tag) return null;
  if (messagesLeft !== undefined) return { text: `${tag}  •  ${messagesLeft} msgs left` };
  return isTyping ? { text: 'typing...', isItalic: true } : { text: tag };
}

/** Nobody is there before the name is. */
export function isShownOnline({
  bot,
  isTyping,
  showStatus = true,
  isBotUnavailable,
}: HeaderStatus) {
  return Boolean(bot?.name) && showStatus && !isTyping && !isBotUnavailable;
}
