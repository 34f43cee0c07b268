import { createStore } from 'zustand';
import type { VisibleRow } from '@/components/invertedList/invertedListTypes';
import { OwedPage, type PagedList } from '@/components/scrolling/OwedPage';
import { chatLogger } from '@/platform/diagnostics/logger';
import { wait } from '@/platform/lifecycle/Timer';
import type { ChatContext } from '@/screens/chat/ChatContext';
import { applyReadAloudButtons } from '@/screens/chat/messages/turns';
import type { LoadOutcome } from '@/services/api/loadOutcome';
import { CHAT_PAGE_SIZE } from '@/services/chat/chatApi';
import { type ChatMessage, deduplicateMessages } from '@/services/chat/chatMessage';
import { isUnavailableConversationBody } from '@/services/chat/unavailableBot';
import { rowsOf } from './conversationPage';
import type { PageSource } from './PageSource';
import { isStored, levelRows, replaceRows, rowsBehind, storedIdOf } from './pageJoins';

type Rows = readonly ChatMessage[];

export interface NewestPages {
  rows: Rows;
  hasMore: boolean;
  pageCount: number;
}

/** The most rows that stay when the bot says something to a reader who is among the newest. */
export const MAX_MESSAGES = 30;
/** Whoever sees an older row has scrolled back: the end of a cut list would come too near. */
const NEWEST_ROWS = 15;

/** A shorter list reaches its end without being scrolled. */
const MIN_ROWS_TO_PAGE = 8;
/** Lets the list lay the new rows out before it may ask again. */
const SETTLE_MS = 100;

/** The older end of the list: where it is cut, and how it grows again without gap or double. */
export class ChatPaging implements PagedList {
  readonly store = createStore(() => ({
    hasMore: true,
    /** From the first request for a page to its arrival, however many are lost. */
    isLoadingMore: false,
    /** How many rows showed before the last older ones were added. */
    batchStartIndex: 0,
  }));

  /** The rows right behind the oldest one shown, newest first. They return before any request. */
  private aside: Rows = [];
  /** The server's ids of what was held when it was last level with the history: no gap lies behind. */
  private levelIds: ReadonlySet<string> = new Set();
  private lastPage = 1;
  private hasFirstPage = false;
  private serverHasMore = true;
  /** Grows when the pages have moved under a running request, whose answer is then dropped. */
  private epoch = 0;
  private oldestVisible: string | undefined;
  /** The page behind the oldest row, which the reader has come near. */
  readonly owed = new OwedPage(this);

  constructor(
    private readonly chat: ChatContext,
    private readonly pages: PageSource,
  ) {}

  /** All rows that the device has, shown or not. */
  get heldRows(): Rows {
    return [...this.chat.messages, ...this.aside];
  }

  get rows(): string {
    return this.chat.messages.at(-1)?.id ?? '';
  }

  get hasMore(): boolean {
    // A long answer that was replaced can leave few rows of a list that had been cut.
    const isLong = this.chat.messages.length >= MIN_ROWS_TO_PAGE || this.aside.length > 0;
    return this.store.getState().hasMore && isLong;
  }

  readonly handleLoadMore = (): void => this.owed.reachEnd();

  readonly noteVisibleRows = (rows: readonly VisibleRow[]): void => {
    // A row that fills the screen and more is not reported.
    this.oldestVisible = rows.at(-1)?.id ?? this.oldestVisible;
  };

  /** Changes rows wherever they are held. */
  changeRows(change: (rows: Rows) => Rows): void {
    this.chat.setMessages(change);
    this.aside = change(this.aside);
  }

  /** False when there is more between these newest rows and what is held. */
  joins(newest: Rows): boolean {
    return this.levelIds.size === 0 || newest.some((row) => this.levelIds.has(storedIdOf(row)));
  }

  /** Takes over what another screen of this chat holds, and keeps what has been read further back. */
  takeOver(rows: Rows): void {
    const before = this.joins(rows) ? this.chat.messages.filter(isStored) : [];
    if (before.length === 0) this.aside = [];
    this.chat.setMessages([...rows, ...rowsBehind(rows, before)]);
  }

  /** Brings what is held level with the newest rows, which are a whole number of pages. */
  takeNewest({ rows: newest, hasMore, pageCount }: NewestPages, whenAsked: Rows): void {
    const before = this.heldRows;
    const joins = this.joins(newest);
    const rows = joins
      ? levelRows(before, whenAsked, { rows: newest, reachesBeginning: !hasMore })
      : replaceRows(before, whenAsked, newest);
    if (rows !== before) {
      const { messages } = this.chat;
      const shown = joins ? rows.findLastIndex((row) => messages.includes(row)) + 1 : 0;
      if (!joins) this.startBehind(pageCount, hasMore);
      this.aside = rows.slice(shown || rows.length);
      this.chat.setMessages(rows.slice(0, shown || rows.length));
      if (before.some((row) => !rows.includes(row))) this.pagesHaveMoved();
      this.addBotMessages([]);
    }
    this.noteLevel();
  }

  /**
   * Puts the bot's rows in front, unless they are there already, and cuts the list. What a reader has
   * scrolled back to stays until they have returned.
   */
  addBotMessages(rows: Rows): void {
    const { messages } = this.chat;
    const unseen = rows.filter(({ id }) => !messages.some((row) => row.id === id));
    const all = unseen.length > 0 ? [...unseen, ...messages] : messages;
    const isReadingBack = all.findIndex(({ id }) => id === this.oldestVisible) >= NEWEST_ROWS;
    // The first page decides what becomes of the rows that were there before it.
    const kept = isReadingBack || !this.hasFirstPage ? all.length : MAX_MESSAGES;

    this.aside = [...all.slice(kept), ...this.aside];
    this.chat.setMessages(all.length > kept ? all.slice(0, kept) : all);
    this.publishHasMore();
  }

  async load(): Promise<LoadOutcome> {
    this.store.setState({ isLoadingMore: true });
    const { epoch } = this;
    const isCurrent = () => epoch === this.epoch && this.chat.isOpen;
    try {
      await this.fillAside(isCurrent);
    } catch (error) {
      if (isCurrent()) chatLogger.error('Error loading more messages:', error);
      return { error };
    }
    if (isCurrent()) this.showOlderRows();
    await wait(SETTLE_MS);
    this.store.setState({ isLoadingMore: false });
    return {};
  }

  /** A first page has been asked for: nothing that was loaded behind the last one counts. */
  reset(): void {
    this.epoch += 1;
    this.hasFirstPage = false;
    this.aside = [];
    this.pages.forget();
  }

  /** The list shows just the newest pages, of which this was the last. */
  startBehind(lastPage: number, hasMore: boolean): void {
    this.epoch += 1;
    this.hasFirstPage = true;
    this.aside = [];
    this.lastPage = lastPage;
    this.serverHasMore = hasMore;
    this.noteLevel();
    this.store.setState({ hasMore, isLoadingMore: false, batchStartIndex: 0 });
    if (hasMore) void this.pages.prefetchPages(lastPage + 1);
  }

  /** Messages were deleted: a page that is under way may begin too far back. */
  pagesHaveMoved(): void {
    this.epoch += 1;
    this.pages.forget();
  }

  private noteLevel(): void {
    this.levelIds = new Set(this.heldRows.filter(isStored).map(storedIdOf));
  }

  private async fillAside(isCurrent: () => boolean): Promise<void> {
    // Where messages were deleted, older ones have slid onto a page that was read before.
    const fullPages = Math.floor(this.heldRows.filter(isStored).length / CHAT_PAGE_SIZE);
    this.lastPage = Math.min(this.lastPage, fullPages);
    while (this.aside.length === 0 && this.serverHasMore) {
      const page = await this.pages.load(this.lastPage + 1);
      if (!isCurrent() || isUnavailableConversationBody(page)) return;

      const rows = rowsOf(page);
      this.lastPage += 1;
      this.serverHasMore = Boolean(page.has_more) && rows.length > 0;
      this.aside = [...this.aside, ...rowsBehind(this.heldRows, rows)];
      if (this.serverHasMore) void this.pages.prefetchPages(this.lastPage + 1);
    }
  }

  private showOlderRows(): void {
    const { messages, flags } = this.chat;
    const older = this.aside.slice(0, CHAT_PAGE_SIZE);
    this.aside = this.aside.slice(CHAT_PAGE_SIZE);
    if (older.length > 0) {
      const rows = flags.readAloudEnabled ? applyReadAloudButtons(older) : older;
      this.store.setState({ batchStartIndex: messages.length });
      this.chat.setMessages(deduplicateMessages([...messages, ...rows]));
    }
    this.publishHasMore();
  }

  private publishHasMore(): void {
    const hasMore = this.serverHasMore || this.aside.length > 0;
    if (hasMore !== this.store.getState().hasMore) this.store.setState({ hasMore });
  }
}
