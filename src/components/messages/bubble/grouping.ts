import type { ChatMessage } from '@/services/chat/chatMessage';

const GROUP_GAP_MS = 300_000;

/** Whether `other` stands in one group with `message`. A time that cannot be read splits none. */
export function isInGroupOf(message: ChatMessage, other: ChatMessage | undefined): boolean {
  if (!other || other.fromBot !== message.fromBot || other.isSystem || other.isScene) return false;
  const gap = Math.abs(Date.parse(message.timestamp) - Date.parse(other.timestamp));
  return !(gap > GROUP_GAP_MS);
}

/**
 * The message whose score a bubble shakes and flashes for: its own, or that of the first scored
 * message in its group, newer ones first. It owns the score when that is itself.
 */
export function findScoreSource(
  message: ChatMessage,
  index: number,
  messages: readonly ChatMessage[],
): ChatMessage {
  if (message.fromBot || message.isSystem || message.isScene || message.scoreDelta) return message;
  for (const step of [-1, 1]) {
    for (let at = index + step; isInGroupOf(message, messages[at]); at += step) {
      const member = messages[at];
      if (member?.scoreDelta) return member;
    }
  }
  return message;
}
