import { SystemMessage } from '@/components/messages/SystemMessage';
import { SceneMessage } from '@/components/messages/scene/SceneMessage';
import type { ChatMessage } from '@/services/chat/chatMessage';

/** A row that nobody says: a system line or a scene. */
export function NarrationRow({ item }: { item: ChatMessage }) {
  return item.isSystem ? <SystemMessage item={item} /> : <SceneMessage item={item} />;
}
