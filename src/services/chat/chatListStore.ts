/*
 * Keeps the user's chat list in memory with its unread counts, message totals and score deltas,
 * and loads the list from the server page by page. An unread count lives twice, in a map by slug
 * and on the chat's row, so a change has to reach both. Page loads get a failure back as a value,
 * and after waiting they drop their result if the account has changed; a next page also gives way
 * to a newer first page. Unread counts are saved after a delay, score deltas at once.
 */
import { create } from 'zustand';
import { chatLogger } from '@/platform/diagnostics/logger';
import { apiService } from '@/services/api/apiService';
import { type LoadOutcome, NOT_ASKED } from '@/services/api/loadOutcome';
import { accountScope } from '@/services/session/accountScope';
import {
  loadScoreDeltaMap,
  loadUnreadCounts,
  type ScoreDeltas,
  saveScoreDeltaMap,
  type UnreadCounts,
} from '@/services/userConfig/localDocuments';
import {
  type ChatListItem,
  counted,
  listedChat,
  readChatListPage,
  recounted,
  withChatInFront,
  withNewChats,
} from './chatListItems';
import { trackMessageMilestones } from './messageMilestones';
import { debouncedSaveUnreadCounts, removeSavedUnreadCounts } from './unreadCountsDocument';

type Chats = readonly ChatListItem[];

interface ChatListState {
  chatList: Chats;
  /** Of the first page; true until one has been loaded. */
  isLoading: boolean;
  /** The first page could not be loaded, and has not come since: the list lacks chats. */
  isError: boolean;
  loadError: unknown;
  /**
   * Comes from the last page taken in; the next request is worked out from it and `hasShifted`.
   */
  currentPage: number;
  hasMore: boolean;
  isFetchingNextPage: boolean;
  /** A deleted chat has moved the server's pages up: the last one loaded holds a chat more. */
  hasShifted: boolean;
  /** How many messages the user has sent, by the bot's id: of the last bot only. */
  totalMessages: Readonly<Record<number, number>>;
  /**
   * Can hold slugs that no loaded row has, since more pages may follow.
   */
  unreadCounts: UnreadCounts;
  scoreDeltaByBotId: ScoreDeltas;
  /** The bot whose chat should ask for a rating. */
  ratingPromptBotId: number | null;
  /**
   * Set only once both stored documents have been read, so a failed start can be tried again.
   */
  _hasHydrated: boolean;
}

interface ChatListActions {
  setChatList(update: Chats | ((current: Chats) => Chats)): void;
  /** Moves the chat to the front of the list, or creates it there. */
  updateChatList(item: ChatListItem): void;
  removeChat(slug: string): void;
  /** Replaces the list by its first page. */
  refetch(): Promise<LoadOutcome>;
  fetchNextPage(): Promise<LoadOutcome>;
  setInitialTotalMessages(botId: number, count: number): void;
  incrementTotalMessages(botId: number): void;
  incrementUnreadCount(slug: string, count: number): void;
  clearUnreadCount(slug: string): void;
  clearAllUnreadCounts(): void;
  getTotalUnreadCount(): number;
  clearRatingPrompt(): void;
  setScoreDelta(botId: number, delta: number): void;
  clearScoreDelta(botId: number): void;
  /** Takes over what the last start left. Later calls do nothing. */
  hydrate(): Promise<void>;
  /** Forgets the chats of a user who leaves. */
  reset(): void;
}

const EMPTY: ChatListState = {
  chatList: [],
  isLoading: true,
  isError: false,
  loadError: null,
  currentPage: 1,
  hasMore: false,
  isFetchingNextPage: false,
  hasShifted: false,
  totalMessages: {},
  unreadCounts: {},
  scoreDeltaByBotId: {},
  ratingPromptBotId: null,
  _hasHydrated: false,
};

/** Grows with each load of the first page, which makes a next page that is under way stale. */
let fetchGeneration = 0;

export const useChatListStore = create<ChatListState & ChatListActions>((set, get) => {
  // Map and row each change from their own old value, a missing one counting as 0: with 2 in both,
  // adding 3 gives 5 in both. A slug without a row still gets its count in the map.
  function changeUnreadCount(slug: string, change: (count: number) => number): void {
    const { chatList, unreadCounts } = get();
    set({
      unreadCounts: { ...unreadCounts, [slug]: change(unreadCounts[slug] ?? 0) },
      chatList: recounted(chatList, (row) =>
        row.slug === slug ? change(row.unreadCount ?? 0) : row.unreadCount,
      ),
    });
    // Read again after `set`, because the map taken at the top is the old one.
    debouncedSaveUnreadCounts(get().unreadCounts);
  }

  function setScoreDeltas(scoreDeltaByBotId: ScoreDeltas): void {
    set({ scoreDeltaByBotId });
    void saveScoreDeltaMap(scoreDeltaByBotId);
  }

  return {
    ...EMPTY,

    setChatList(update) {
      const before = get();
      const chatList = typeof update === 'function' ? update(before.chatList) : update;
      // A shorter list is taken to mean a deletion. With pages of 20, removing one of the first 20
      // chats moves the server's 21st onto page 1, and asking for page 2 would then skip it. Once
      // set, the flag stays until a page has been loaded.
      set({ chatList, hasShifted: before.hasShifted || chatList.length < before.chatList.length });
    },

    updateChatList(item) {
      const { chatList, unreadCounts } = get();
      set({ chatList: withChatInFront(chatList, item, unreadCounts) });
    },

    removeChat(slug) {
      chatLogger.log('removeChat', slug);
      const { [slug]: _removed, ...unreadCounts } = get().unreadCounts;
      set({ unreadCounts });
      // Goes through `setChatList` so that the shorter list also sets `hasShifted`.
      get().setChatList((chats) => chats.filter((row) => row.slug !== slug));
    },

    async refetch() {
      const account = accountScope();
      // Must happen before the wait: a next page already under way compares this number when it
      // arrives and then drops its rows.
      fetchGeneration += 1;
      set({ isLoading: true });
      const page = await loadPage(1);
      // Nothing is written here, not even the loading flags, because the state now belongs to
      // another session.
      if (!account.isCurrent()) return {};
      const settled = { isLoading: false, isFetchingNextPage: false };
      if ('error' in page) {
        // The old rows, counts and page number stay, so a failed reload does not empty the list.
        set({ ...settled, isError: true, loadError: page.error });
        return page;
      }

      const { items, hasMore, currentPage } = page;
      // Only the whole list tells which chats are gone.
      const unreadCounts = hasMore ? get().unreadCounts : countsOf(items, get().unreadCounts);
      const chatList = items.map((item) => counted(item, unreadCounts));
      set({
        ...settled,
        isError: false,
        loadError: null,
        chatList,
        unreadCounts,
        hasMore,
        currentPage,
        hasShifted: false,
      });
      debouncedSaveUnreadCounts(unreadCounts);
      return {};
    },

    async fetchNextPage() {
      // `isFetchingNextPage` is set below before the first wait, so a second call in the same tick
      // stops here.
      if (!get().hasMore || get().isFetchingNextPage || get().isLoading) return NOT_ASKED;
      const account = accountScope();
      const generation = fetchGeneration;
      set({ isFetchingNextPage: true });
      // From page 2 this asks for page 3, or after a deletion for page 2 again, whose end now
      // holds the chat that moved up.
      const page = await loadPage(get().currentPage + (get().hasShifted ? 0 : 1));
      if (!account.isCurrent()) return {};
      // The rows of a stale page are dropped, since they would follow a list that has been
      // replaced. An error is still handed to the caller.
      if ('error' in page || generation !== fetchGeneration) {
        set({ isFetchingNextPage: false });
        return 'error' in page ? page : {};
      }

      const { hasMore, currentPage } = page;
      // The counts are read after the wait, so messages that came in meanwhile are included.
      const items = page.items.map((item) => counted(item, get().unreadCounts));
      const chatList = withNewChats(get().chatList, items);
      set({ chatList, hasMore, currentPage, isFetchingNextPage: false, hasShifted: false });
      return {};
    },

    setInitialTotalMessages(botId, count) {
      chatLogger.log('setInitialTotalMessages', botId, count);
      set({ totalMessages: { [botId]: count } });
    },

    incrementTotalMessages(botId) {
      chatLogger.log('incrementTotalMessages', botId);
      const previous = get().totalMessages[botId] ?? 0;
      // Needs the total before this message. `??` keeps a prompt that is still waiting when this
      // message brings none.
      const ratingPromptBotId = trackMessageMilestones(botId, previous) ?? get().ratingPromptBotId;
      // The map is replaced, not merged: after 12 messages to bot 7, a first one to bot 9 leaves
      // only `{ 9: 1 }`.
      set({ ratingPromptBotId, totalMessages: { [botId]: previous + 1 } });
    },

    incrementUnreadCount(slug, count) {
      chatLogger.log('incrementUnreadCount', slug, count);
      changeUnreadCount(slug, (unread) => unread + count);
    },

    clearUnreadCount(slug) {
      chatLogger.log('clearUnreadCount', slug);
      changeUnreadCount(slug, () => 0);
    },

    clearAllUnreadCounts() {
      chatLogger.log('clearAllUnreadCounts');
      removeSavedUnreadCounts();
      set({ unreadCounts: {}, chatList: recounted(get().chatList, () => 0) });
    },

    // Sums the map and not the rows, so chats on pages not yet loaded count too; an empty map
    // gives 0.
    getTotalUnreadCount: () =>
      Object.values(get().unreadCounts).reduce((sum, count) => sum + count, 0),

    clearRatingPrompt: () => set({ ratingPromptBotId: null }),

    setScoreDelta: (botId, delta) =>
      setScoreDeltas({ ...get().scoreDeltaByBotId, [botId]: { delta } }),

    clearScoreDelta(botId) {
      const { [botId]: removed, ...others } = get().scoreDeltaByBotId;
      // Without an entry for the bot, nothing is set or written.
      if (removed) setScoreDeltas(others);
    },

    async hydrate() {
      if (get()._hasHydrated) return;
      const account = accountScope();
      try {
        const [counts, deltas] = await Promise.all([loadUnreadCounts(), loadScoreDeltaMap()]);
        if (!account.isCurrent()) return;
        chatLogger.log('Loaded persisted unread counts:', counts);
        // Counts and deltas may have changed while the documents were read. For counts the larger
        // value wins, for deltas the one in memory.
        set({
          unreadCounts: largerCounts(counts, get().unreadCounts),
          scoreDeltaByBotId: { ...deltas, ...get().scoreDeltaByBotId },
          _hasHydrated: true,
        });
      } catch (error) {
        chatLogger.error('Error loading persisted unread counts:', error);
      }
    },

    reset() {
      removeSavedUnreadCounts();
      void saveScoreDeltaMap({});
      // `set` merges, so the actions survive. `isLoading` is true again, which holds back
      // `fetchNextPage` until a first page has settled.
      set(EMPTY);
    },
  };
});

/**
 * A failed request becomes `{ error }`, so callers test for that key instead of catching.
 */
function loadPage(page: number) {
  return apiService.getChatList(page).then(
    (body) => readChatListPage(body, page),
    (error: unknown) => ({ error }),
  );
}

/**
 * Keeps only the counts of listed chats: `{ a: 2, b: 1 }` with only `a` listed gives `{ a: 2 }`.
 */
function countsOf(chats: Chats, counts: UnreadCounts): UnreadCounts {
  const slugs = new Set(chats.map(({ slug }) => slug));
  return Object.fromEntries(Object.entries(counts).filter(([slug]) => slugs.has(slug)));
}

/**
 * `{ a: 3 }` and `{ a: 1, b: 2 }` give `{ a: 3, b: 2 }`. The copy leaves both inputs unchanged.
 */
function largerCounts(one: UnreadCounts, other: UnreadCounts): UnreadCounts {
  const merged: Record<string, number> = { ...one };
  for (const [slug, count] of Object.entries(other)) {
    merged[slug] = Math.max(count, merged[slug] ?? 0);
  }
  return merged;
}

/** The slug by which the list and its unread counts know a chat. */
export function listedSlugOf(chat: Pick<ChatListItem, 'id' | 'slug'>): string {
  return listedChat(useChatListStore.getState().chatList, chat)?.slug ?? chat.slug;
}

/** As far as the list has been loaded. */
export function hasChatWith(slug: string | null | undefined): boolean {
  return useChatListStore.getState().chatList.some((chat) => chat.slug === slug);
}
