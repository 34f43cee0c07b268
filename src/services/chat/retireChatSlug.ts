import { emitContinueChatRemovedEvent } from '@/services/appEvents';
import { useChatListStore } from './chatListStore';

/** For a story that was deleted or has a new slug: no list may go on offering a chat under the old one. */
export function retireChatSlug(slug: string): void {
  emitContinueChatRemovedEvent({ botSlug: slug });
  const { chatList, removeChat, refetch } = useChatListStore.getState();
  if (!chatList.some((chat) => chat.slug === slug)) return;
  removeChat(slug);
  void refetch();
}
