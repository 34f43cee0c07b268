import { chatLogger } from '@/platform/diagnostics/logger';
import type { ChatContext } from '@/screens/chat/ChatContext';
import { chatApi } from '@/services/chat/chatApi';
import { readWireMessages } from '@/services/chat/wireMessage';
import { asRecord } from '@/values/records';
import type { ChatHistory } from './ChatHistory';
import { rowsOf } from './conversationPage';
import { missedBotRows } from './pageJoins';

/** Fetches the answers that never came over the socket. It tells the user nothing. */
export class ChatCatchUp {
  private hasBeenFocused = false;

  constructor(
    private readonly chat: ChatContext,
    private readonly history: ChatHistory,
    private readonly onCaughtUp: () => void,
  ) {
    chat.whileFocused(() => {
      let isStillFocused = true;
      if (this.hasBeenFocused && chat.messages[0]?.isUser) void this.run(() => isStillFocused);
      this.hasBeenFocused = true;
      return () => {
        isStillFocused = false;
      };
    });
  }

  async run(isWanted = () => true): Promise<void> {
    const { chat, history } = this;
    const isCurrent = history.watchConversation();
    try {
      const page = asRecord(await chatApi.getChatHistory(chat.slug, chat.bot.sceneId));
      if (!isCurrent() || !isWanted() || history.settleUnavailableResponse(page)) return;

      // A message without an id cannot be told from its copy in the list.
      const messages = readWireMessages(page.messages).filter(({ message_id }) => message_id);
      const missed = missedBotRows(history.paging.heldRows, rowsOf({ messages }));
      if (missed.length === 0) return;
      history.paging.addBotMessages(missed);
      this.onCaughtUp();
    } catch (error) {
      chatLogger.error('[Chat] focus catch-up failed:', error);
    }
  }
}
