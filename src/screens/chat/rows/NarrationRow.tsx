import { SystemMessage } from '@/components/messages/SystemMessage';
import type { ChatMessage } from '@/services/chat/chatMessage';

/** A row that nobody says: a system line or a scene. */
export function NarrationRow({ item }: { item: ChatMessage }) {
  return <SystemMessage item={item} />;
}
