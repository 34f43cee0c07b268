import { chatLogger } from '@/platform/diagnostics/logger';
import { Timer } from '@/platform/lifecycle/Timer';
import type { ChatContext } from '@/screens/chat/ChatContext';
import { RETRY_LOOK_MS } from '@/screens/chat/exchange/waiting/lookTimes';
import { ApiError } from '@/services/api/ApiError';
import { chatApi } from '@/services/chat/chatApi';
import type { ChatMessage } from '@/services/chat/chatMessage';
import { readWireMessages } from '@/services/chat/wireMessage';
import { socketClient } from '@/services/socket/socketClient';
import type { ChatHistory, HistoryLook } from './ChatHistory';
import type { NewestPages } from './ChatPaging';
import { type ConversationPage, readConversationPage, rowsOf } from './conversationPage';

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
  /** The list has been brought level; so many of the rows that it lacked may answer the user. */
  onCaughtUp(answers: number): void;
}

interface NewestHistory extends NewestPages, Pick<HistoryLook, 'reachesBeginning'> {
  firstPage: ConversationPage;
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

  /** The user may have gone on elsewhere. A first page that is still to come tells as much. */
  lookAnew(): void {
    if (this.history.isLoaded) this.lookIn(0);
  }

  /** One look serves all who ask for one meanwhile. */
  lookIn(ms: number): void {
    this.dueAt = Math.min(this.dueAt ?? Infinity, Date.now() + ms);
    this.plan();
  }

  async look(): Promise<void> {
    if (this.isLooking) return;
    this.isLooking = true;
    this.dueAt = null;
    await this.catchUp();
    this.isLooking = false;
    this.plan();
  }

  private async catchUp(): Promise<void> {
    const { chat, history, partner } = this;
    if (chat.isOpen && !history.isLoaded) {
      this.retryAt = Date.now() + RETRY_LOOK_MS;
      return;
    }
    const whenAsked = history.paging.heldRows;
    const asked = { at: Date.now(), connectionId: socketClient.getSocketId() };
    const newest = await this.read((rows) => partner.isEnough(rows, asked));
    if (!newest || this.isStopped) return;
    partner.onLook({ ...newest, ...asked });
    if (chat.isOpen) this.show(newest, whenAsked);
  }

  /** Null when it fails, or when the conversation is another by then. */
  private async read(isEnough: (rows: Rows) => boolean): Promise<NewestHistory | null> {
    const { chat, history } = this;
    const isSame = chat.isOpen ? history.watchConversation() : chat.account.isCurrent;
    const { deletions } = history;
    const isCurrent = () => isSame() && deletions === history.deletions;
    const joinsList = (rows: Rows) => !chat.isOpen || history.paging.joins(rows);
    let rows: Rows = [];
    let firstPage: ConversationPage | undefined;
    try {
      for (let pageCount = 1; ; pageCount += 1) {
        const body = await chatApi.getChatHistory(chat.slug, chat.bot.sceneId, pageCount);
        const page = readConversationPage(body);
        if (!isCurrent()) return this.putOff();
        if (chat.isOpen && history.settleUnavailableResponse(page)) return this.putOff(true);

        // A message without an id cannot be told from its copy in the list.
        const messages = readWireMessages(page.messages).filter(({ message_id }) => message_id);
        const seen = new Set(rows.map(({ id }) => id));
        rows = [...rows, ...rowsOf({ messages }).filter(({ id }) => !seen.has(id))];
        firstPage ??= page;
        const hasMore = Boolean(page.has_more);
        const reachesBeginning = !hasMore || pageCount === MOST_PAGES;
        if (reachesBeginning || (isEnough(rows) && joinsList(rows))) {
          return { rows, reachesBeginning, hasMore, pageCount, firstPage };
        }
      }
    } catch (error) {
      chatLogger.error('[Chat] focus catch-up failed:', error);
      return this.putOff(ApiError.isRefusal(error));
    }
  }

  /** The lines that are in doubt still ask again. */
  private putOff(isRefused = false): null {
    this.retryAt = Date.now() + RETRY_LOOK_MS;
    if (!isRefused) this.dueAt = this.retryAt;
    return null;
  }

  private show(newest: NewestHistory, whenAsked: Rows): void {
    const { chat, history } = this;
    const before = chat.messages;
    history.paging.takeNewest(newest, whenAsked);
    if (chat.messages === before) return;
    history.noteProgress(newest.firstPage);
    const isMissed = (row: ChatMessage) => row.fromBot && !before.includes(row);
    this.partner.onCaughtUp(sinceAsked(chat.messages).filter(isMissed).length);
  }
}

/** What has come after the oldest line that waits for an answer, or else after the newest line. */
function sinceAsked(rows: Rows): Rows {
  const isOwn = ({ storedAs }: ChatMessage) => storedAs !== undefined;
  const waiting = rows.findLastIndex((row) => isOwn(row) && row.status === 'delivered');
  const asked = waiting >= 0 ? waiting : rows.findIndex(isOwn);
  return rows.slice(0, asked < 0 ? rows.length : asked);
}
