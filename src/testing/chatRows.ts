import type { ChatMessage } from '@/services/chat/chatMessage';
import { mapApiMessageToMessage } from '@/services/chat/wireMessage';

/** A list from its senders, newest first, as "bot bot user". The ids are the places in it. */
export function rowsFrom(senders: string, timestamps: readonly string[] = []): ChatMessage[] {
  return senders.split(' ').map((sender_type, index) =>
    mapApiMessageToMessage({
      message_id: String(index),
      sender_type,
      content: sender_type,
      timestamp: timestamps[index],
    }),
  );
}
