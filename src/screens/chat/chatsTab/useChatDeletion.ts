/*
 * Runs the deletion of a chat from question to toast. Asking stores the chat, confirming sends the
 * request for it, and success updates the shared list before the dialog is hidden.
 */
import { useRef, useState } from 'react';
import { chatLogger } from '@/platform/diagnostics/logger';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS, SCREEN_SLUGS } from '@/services/analytics/events';
import { apiService } from '@/services/api/apiService';
import { emitContinueChatRemovedEvent, emitToastEvent } from '@/services/appEvents';
import type { ChatListItem } from '@/services/chat/chatListItems';
import { useChatListStore } from '@/services/chat/chatListStore';
import { accountScope } from '@/services/session/accountScope';
import type { OpenRows } from './OpenRows';

/** Asks before a chat is deleted. A failure leaves the chat listed and its row open. */
export function useChatDeletion(openRows: OpenRows) {
  // The chat outlasts the question, whose text must not change while it fades.
  const [question, setQuestion] = useState<{ chat: ChatListItem; isShown: boolean } | null>(null);
  // Slugs whose request is under way. A ref changes at once, so a second press before the next
  // render is stopped too.
  const deleting = useRef(new Set<string>());

  const ask = (chat: ChatListItem) => setQuestion({ chat, isShown: true });

  // Compares the chat object, so a deletion that ends late does not hide a question since asked
  // about another chat.
  const hide = (chat: ChatListItem) =>
    setQuestion((newest) => (newest?.chat === chat ? { chat, isShown: false } : newest));

  function cancel() {
    if (!question) return;
    openRows.close(question.chat.slug);
    hide(question.chat);
  }

  async function confirm() {
    // Also ignores a press on a dialog that is already fading.
    if (!question?.isShown || deleting.current.has(question.chat.slug)) return;
    const { chat } = question;
    deleting.current.add(chat.slug);
    await deleteChat(chat);
    deleting.current.delete(chat.slug);
    hide(chat);
  }

  return {
    isAsking: question?.isShown ?? false,
    name: question?.chat.name ?? '',
    ask,
    cancel,
    confirm,
  };
}

/**
 * A failed request is caught here, so confirm still goes on to free the slug and hide the
 * question.
 */
async function deleteChat({ id, slug }: ChatListItem): Promise<void> {
  const account = accountScope();
  try {
    await apiService.clearChat(slug);
  } catch (error) {
    chatLogger.info('Failed to delete chat:', error);
    return;
  }
  // The user may have changed during the request, and the list then belongs to somebody else.
  if (!account.isCurrent()) return;

  const { setChatList, clearUnreadCount } = useChatListStore.getState();
  setChatList((chats) => chats.filter((chat) => chat.slug !== slug));
  clearUnreadCount(slug);
  emitContinueChatRemovedEvent({ botSlug: slug });
  // By then the dialog, which would lie over the toast, is on its way out.
  setTimeout(() => {
    const source = SCREEN_SLUGS.CHATLIST;
    trackEvent(ANALYTICS_EVENTS.DELETE_CHAT_ITEM_CLICKED, { source, bot_id: id });
    emitToastEvent({ message: 'Chat deleted successfully' });
  });
}
