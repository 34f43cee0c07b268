import { chatLogger } from '@/platform/diagnostics/logger';
import { Timer } from '@/platform/lifecycle/Timer';
import type { ChatContext } from '@/screens/chat/ChatContext';
import { RETRY_LOOK_MS } from '@/screens/chat/exchange/waiting/lookTimes';
import { chatApi } from '@/services/chat/chatApi';
import type { ChatMessage } from '@/services/chat/chatMessage';
import { readWireMessages } from '@/services/chat/wireMessage';
import { socketClient } from '@/services/socket/socketClient';
import type { ChatHistory, HistoryLook } from './ChatHistory';
import { readConversationPage, rowsOf } from './conversationPage';
import { joinNewestRows } from './pageJoins';

type Rows = readonly ChatMessage[];

const MOST_PAGES = 5;

/** Who wants to know what the history says. */
interface CatchUpPartner {
  /** When the next look can tell them something; null for never. */
  nextLookAt(): number | null;
  /** The rows reach back as far as they need them. */
  isEnough(rows: Rows, asked: Pick<HistoryLook, 'at' | 'connectionId'>): boolean;
  /** Hears of the rows before they are shown. */
  onLook(look: HistoryLook): void;
  onMissedRows(count: number): void;
}

/** Asks the server what the conversation has become, and shows what the list lacks. */
export class ChatCatchUp {
  private isLooking = false;
  /** The list wants to be brought level with the server by then. */
  private dueAt: number | null = null;
  /** When the history can be asked again after a failure. */
  private retryAt = 0;
  private isStopped = true;
  private readonly timer = new Timer();

  constructor(
    private readonly chat: ChatContext,
    private readonly history: ChatHistory,
    private readonly partner: CatchUpPartner,
  ) {}

  start(): void {
    this.isStopped = false;
    this.plan();
  }

  stop(): void {
    this.isStopped = true;
    this.timer.stop();
  }

  /** For after every change of what the partner waits for. */
  plan(): void {
    const times = [this.partner.nextLookAt(), this.dueAt].filter((time) => time !== null);
    this.timer.stop();
    if (times.length === 0 || this.isLooking || this.isStopped) return;
    const nextAt = Math.max(Math.min(...times), this.retryAt);
    this.timer.start(Math.max(nextAt - Date.now(), 0), () => void this.look());
  }

  lookIn(ms: number): void {
    this.dueAt ??= Date.now() + ms;
    this.plan();
  }

  async look(): Promise<void> {
    const { chat, partner } = this;
    if (this.isLooking) return;
    this.dueAt = null;
    // A chat that is being loaded hears of its first page.
    if (chat.isOpen && chat.store.getState().isInitializing) return this.retry();
    this.isLooking = true;
    const whenAsked = chat.messages;
    const asked = { at: Date.now(), connectionId: socketClient.getSocketId() };
    const page = await this.read((rows) => partner.isEnough(rows, asked));
    this.isLooking = false;
    if (this.isStopped) return;
    if (!page) return this.retry();
    partner.onLook({ ...page, ...asked });
    if (chat.isOpen) this.show(page, whenAsked);
    this.plan();
  }

  private retry(): void {
    this.retryAt = Date.now() + RETRY_LOOK_MS;
    this.lookIn(RETRY_LOOK_MS);
  }

  /** Null when it fails, or when the conversation is another by then. */
  private async read(isEnough: (rows: Rows) => boolean) {
    const { chat, history } = this;
    const isSame = chat.isOpen ? history.watchConversation() : chat.account.isCurrent;
    const { deletions } = history;
    const isCurrent = () => isSame() && deletions === history.deletions;
    let rows: Rows = [];
    try {
      for (let number = 1; ; number += 1) {
        const body = await chatApi.getChatHistory(chat.slug, chat.bot.sceneId, number);
        const page = readConversationPage(body);
        if (!isCurrent() || (chat.isOpen && history.settleUnavailableResponse(page))) return null;

        // A message without an id cannot be told from its copy in the list.
        const messages = readWireMessages(page.messages).filter(({ message_id }) => message_id);
        const seen = new Set(rows.map(({ id }) => id));
        rows = [...rows, ...rowsOf({ messages }).filter(({ id }) => !seen.has(id))];
        const reachesBeginning = !page.has_more || number === MOST_PAGES;
        if (reachesBeginning || isEnough(rows)) return { rows, reachesBeginning };
      }
    } catch (error) {
      chatLogger.error('[Chat] focus catch-up failed:', error);
      return null;
    }
  }

  private show(page: Pick<HistoryLook, 'rows' | 'reachesBeginning'>, whenAsked: Rows): void {
    const { chat, history } = this;
    const before = chat.messages;
    const aside = history.paging.heldRows.slice(before.length);
    chat.setMessages(joinNewestRows(before, aside, whenAsked, page));
    const missed = chat.messages.filter(
      ({ id, fromBot }) => fromBot && !before.some((row) => row.id === id),
    );
    // Cuts the list.
    history.paging.addBotMessages([]);
    if (missed.length > 0) this.partner.onMissedRows(missed.length);
  }
}
