/*
 * Removes the last turn of a chat, first on the server and then from the rows on screen. A request
 * opens the confirmation, and confirming collects the ids, sends them and waits for a limited
 * time. Rows are taken away only after the server has answered, so a failure leaves the chat as it
 * was and shows a toast. The store holds the dialog and the running state, and while a deletion
 * runs the dialog can be neither opened nor cancelled.
 */
import { createStore } from 'zustand';
import type { ChatContext } from '@/screens/chat/ChatContext';
import { useChatToastStore } from '@/screens/chat/chatToastStore';
import type { ChatHistory } from '@/screens/chat/history/ChatHistory';
import { storedIdOf } from '@/screens/chat/history/pageJoins';
import {
  applyCarriedButtonsToLastBot,
  captureLastBotButtons,
  getDeleteTurnMessageIds,
} from '@/screens/chat/messages/turns';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { ApiError } from '@/services/api/ApiError';
import { chatApi } from '@/services/chat/chatApi';
import { TimeoutError, withTimeoutOrThrow } from '@/services/session/timeouts';
import { asRecord } from '@/values/records';
import { turnTapGuard } from './turnTapGuard';

const TIMEOUT_MS = 10_000;

/**
 * Setting this ends the deletion and closes the dialog in one step, after success and failure
 * alike.
 */
const IDLE = { isDeleting: false, showDeleteConfirm: false };

/** Deletes the bot's last answer and the lines that asked for it, once the user has confirmed. */
export class ChatDeleteTurn {
  readonly store = createStore(() => IDLE);
  private readonly acceptsTap = turnTapGuard();

  constructor(
    private readonly chat: ChatContext,
    private readonly history: Pick<ChatHistory, 'turnDeleted'>,
  ) {}

  readonly requestDeleteTurn = (): void => this.showConfirmation(true);

  readonly cancelDeleteTurn = (): void => this.showConfirmation(false);

  readonly confirmDeleteTurn = async (): Promise<void> => {
    if (this.store.getState().isDeleting || !this.acceptsTap()) return;
    const { chat } = this;
    const { botMessageIds, allMessageIds } = getDeleteTurnMessageIds(chat.messages);
    // With no turn to delete, the dialog closes and no request is made.
    if (allMessageIds.length === 0) return this.showConfirmation(false);

    // The buttons are taken before the wait, while the answer that carries them is still among the
    // rows.
    const buttons = captureLastBotButtons(chat.messages);
    this.store.setState({ isDeleting: true });
    trackEvent(ANALYTICS_EVENTS.MESSAGE_TURN_DELETED, { bot_slug: chat.slug });
    try {
      // Only the bot's ids are sent; the user's lines are removed locally along with them.
      const request = chatApi.deleteTurn(chat.slug, botMessageIds);
      const reply = await withTimeoutOrThrow(request, TIMEOUT_MS, 'delete-timeout');
      if (!chat.isOpen) return;
      // The ids known here are joined with those the server names, so a row that only the server
      // counts to the turn goes too.
      const deleted = new Set([...allMessageIds, ...deletedIdsOf(reply)]);
      chat.setMessages((rows) => {
        // A row can be known by its own id or by its stored one, and a match on either removes it.
        const kept = rows.filter((row) => !deleted.has(row.id) && !deleted.has(storedIdOf(row)));
        // An answer that has come meanwhile keeps buttons of its own.
        const newest = rows.find((row) => row.fromBot && !row.isSystem);
        // The buttons move to the answer before only if the deleted one was still the newest. Had
        // b3 been deleted while b4 arrived, b4 is newest and the rows stay as filtered.
        return newest && botMessageIds.includes(newest.id)
          ? applyCarriedButtonsToLastBot(kept, buttons, chat.flags.deleteMessageEnabled)
          : kept;
      });
      this.history.turnDeleted();
    } catch (error) {
      if (!chat.isOpen) return;
      useChatToastStore.getState().show({ text: failureText(error) });
    }
    this.store.setState(IDLE);
  };

  private showConfirmation(showDeleteConfirm: boolean): void {
    if (!this.store.getState().isDeleting) this.store.setState({ showDeleteConfirm });
  }
}

function deletedIdsOf(reply: unknown): string[] {
  const body = asRecord(reply);
  // The list may stand at the top of the reply or under data, and the top one wins.
  const ids = body.deleted_message_ids ?? asRecord(body.data).deleted_message_ids;
  // Ids become strings to match the row ids, so [7, 8] gives '7' and '8'. Without a list the
  // result is empty, and the local ids alone decide.
  return Array.isArray(ids) ? ids.map(String) : [];
}

function failureText(error: unknown): string {
  if (error instanceof TimeoutError) return 'Timed out. Please try again.';
  return ApiError.hasErrorCode(error, 'INVALID_MESSAGE_IDS')
    ? 'Can’t delete these messages.'
    : 'Couldn’t delete. Try again.';
}
