import type { ChatMessage } from '@/services/chat/chatMessage';

type Rows = readonly ChatMessage[];

/** What others than the user have said since then, oldest first. Another conversation is no answer. */
export function answersSince(before: Rows, now: Rows): Rows {
  const known = new Set(before.map(({ id }) => id));
  const end = now.findIndex(({ id }) => known.has(id));
  return now
    .slice(0, Math.max(end, 0))
    .filter(({ isUser }) => !isUser)
    .reverse();
}
