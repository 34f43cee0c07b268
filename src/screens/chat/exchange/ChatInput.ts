/*
 * Turns what the user writes, picks or retries into rows that show at once and into batches that
 * leave later. Each new line goes through say, which adds it to pending; handleInputChange then
 * starts the pause, and when that runs out forceSendPendingMessages hands all of pending to the
 * exchange in one call. Retrying a line and leaving the foreground skip the pause. Holding or
 * discarding the pending lines stops the timer as well.
 */
import { chatLogger } from '@/platform/diagnostics/logger';
import { keyboard } from '@/platform/input/keyboard';
import { appState } from '@/platform/lifecycle/appState';
import { Timer } from '@/platform/lifecycle/Timer';
import type { ChatContext } from '@/screens/chat/ChatContext';
import { resolveKeyboardDismissOnMessageTurn } from '@/screens/chat/messages/chatFlags';
import { removePlayButtons } from '@/screens/chat/messages/turns';
import { userRow } from '@/screens/chat/messages/userRow';
import { withoutScoreDeltas } from '@/screens/chat/messages/userRowChanges';
import type { ChatSuggestions } from '@/screens/chat/replies/ChatSuggestions';
import type { ResponseCycles } from '@/screens/chat/replies/ResponseCycles';
import { useStorySuggestionsStore } from '@/screens/chat/replies/storySuggestionsStore';
import { useChatListStore } from '@/services/chat/chatListStore';
import type { ChatExchange } from './ChatExchange';
import { createDraft, type Draft } from './draft';
import type { PendingEntry } from './waiting/waiting';

/** A pause this long ends a batch. */
const BATCH_PAUSE_MS = 2500;

interface InputPartners {
  cycles: ResponseCycles;
  suggestions: ChatSuggestions;
  exchange: ChatExchange;
  onLineSent(): void;
}

/** Shows each line at once and sends those that follow each other as one batch, with one answer. */
export class ChatInput {
  readonly draft: Draft;
  /**
   * Lines that are shown but not yet handed to the exchange, oldest first.
   */
  private pending: PendingEntry[] = [];
  private readonly pause = new Timer();

  constructor(
    private readonly chat: ChatContext,
    private readonly partners: InputPartners,
  ) {
    this.draft = createDraft(chat.slug);
    // Returns the sender instead of calling it, so that gaining focus sends nothing by itself.
    chat.whileFocused(() => this.forceSendPendingMessages);
    chat.whileOpen(() => this.flushOnLeavingForeground());
  }

  get isWriting(): boolean {
    return this.draft.getState().text !== '';
  }

  /** Without a text, it sends the draft. */
  readonly handleSend = (given?: string): void => {
    // An empty given text also falls back to the draft. Only the draft is trimmed here; a given
    // text keeps its spaces.
    const text = given || this.draft.getState().text.trim();
    if (!text) return;
    const { suggestions, onLineSent } = this.partners;
    this.say(text);
    if (suggestions.isSmartReplyMode) suggestions.countPick();
    // Has to follow say: the pause starts only when pending has an entry, so in the other order
    // the line would wait without a timer.
    this.handleInputChange('');
    onLineSent();
  };

  /** Says a line that was not sent anew, now. Of two quick taps the second finds nothing to send. */
  readonly handleRetry = (id: string): void => {
    const line = this.chat.messages.find((row) => row.id === id && row.isNotSent);
    if (!line) return;
    this.chat.setMessages((rows) => rows.filter((row) => row !== line));
    this.say(line.text);
    // Takes along whatever else is pending, with the retried line last in that batch.
    this.forceSendPendingMessages();
  };

  /** While the user goes on typing, the batch waits for them. */
  readonly handleInputChange = (text: string): void => {
    this.draft.setState({ text });
    // With a line said at 0 ms and a key pressed at 2000 ms, the batch leaves at 4500 ms and not
    // at 2500 ms.
    if (this.pending.length > 0) this.pause.start(BATCH_PAUSE_MS, this.forceSendPendingMessages);
  };

  readonly handleSuggestionSelect = (text: string): void => {
    if (text.trim() !== '') this.handleSend(text);
  };

  readonly forceSendPendingMessages = (): void => {
    this.pause.stop();
    // The entries are out of pending before the exchange gets them, so a call made during the
    // sending can't send them twice.
    if (this.pending.length > 0) this.partners.exchange.sendBatchedMessages(this.pending.splice(0));
  };

  /** Keeps them back from every other sender. Returns the function that sends them after all. */
  holdPendingMessages(): () => void {
    this.pause.stop();
    const held = this.pending.splice(0);
    return () => {
      // Held lines are older than those said in the meantime, so they go in front. Each call puts
      // them back again, so call the returned function once.
      this.pending.unshift(...held);
      this.forceSendPendingMessages();
    };
  }

  discardPendingMessages(): void {
    this.pause.stop();
    this.pending = [];
  }

  private say(text: string): void {
    const { chat } = this;
    const { cycles, suggestions } = this.partners;
    // A batch gets one answer, so only its first line arms a cycle. The check has to come before
    // the push below.
    if (this.pending.length === 0) cycles.armResponseCycle();
    const row = userRow(text);
    chat.setMessages((rows) => [row, ...withoutScoreDeltas(removePlayButtons(rows))]);
    if (chat.botId) useChatListStore.getState().clearScoreDelta(chat.botId);

    useStorySuggestionsStore.getState().clear();
    suggestions.resetSuggestions();
    const { keyboardDismissOnMessageTurn } = chat.flags;
    if (resolveKeyboardDismissOnMessageTurn(keyboardDismissOnMessageTurn, chat.bot.bot_type)) {
      void keyboard.dismiss();
    }
    this.pending.push({ id: row.id, text });
  }

  private flushOnLeavingForeground(): () => void {
    let previous = appState.current;
    return appState.subscribe((state) => {
      // Only the step out of 'active' counts; a further move between two other states sends
      // nothing.
      if (previous === 'active' && state !== 'active') {
        chatLogger.log('App backgrounded — flushing pending messages for', this.chat.slug);
        this.forceSendPendingMessages();
      }
      previous = state;
    });
  }
}
