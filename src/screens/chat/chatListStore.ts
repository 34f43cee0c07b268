import { create } from 'zustand';
import { chatLogger } from '@/platform/diagnostics/logger';
import { accountScope } from '@/services/session/accountScope';
import {
  clearUnreadCounts,
  loadUnreadCounts,
  saveUnreadCounts,
} from '@/services/userConfig/localDocuments';

/** A chat as the server lists it. Fields that are not named here are kept as they came. */
export interface ChatListItem {
  id: string | number;
  slug: string;
  name: string;
  avatar?: string | null;
  /** Text of the newest message. */
  last_message?: string | null;
  last_updated?: string | number | null;
  language?: readonly string[];
  unreadCount?: number;
}

type UnreadCounts = Readonly<Record<string, number>>;

interface ChatListState {
  chatList: readonly ChatListItem[];
  /** Messages that the user has not seen, by the bot's slug. */
  unreadCounts: UnreadCounts;
  /** Takes over what the last start left. Later calls do nothing. */
  hydrate(): Promise<void>;
  /** Moves the chat to the front of the list, or creates it there. */
  updateChatList(item: ChatListItem): void;
  incrementUnreadCount(slug: string, count: number): void;
  /** Forgets the chats of a user who leaves. */
  reset(): void;
}

const SAVE_DELAY_MS = 500;

let isHydrated = false;
let saveTimer: ReturnType<typeof setTimeout> | undefined;

export const useChatListStore = create<ChatListState>((set, get) => ({
  chatList: [],
  unreadCounts: {},

  async hydrate() {
    if (isHydrated) return;
    isHydrated = true;
    const account = accountScope();
    const stored = await loadUnreadCounts();
    if (!account.isCurrent()) return;
    chatLogger.log('Loaded persisted unread counts:', stored);
    set(({ unreadCounts }) => ({ unreadCounts: largerCounts(stored, unreadCounts) }));
  },

  updateChatList(item) {
    const { chatList, unreadCounts } = get();
    const listed = item.slug ? chatList.find(({ slug }) => slug === item.slug) : undefined;
    const row = listed ? withNewest(listed, item) : item;
    const unreadCount = unreadCounts[item.slug] || row.unreadCount || 0;
    set({ chatList: [{ ...row, unreadCount }, ...chatList.filter((other) => other !== listed)] });
  },

  incrementUnreadCount(slug, count) {
    chatLogger.log('incrementUnreadCount', slug, count);
    set(({ chatList, unreadCounts }) => ({
      unreadCounts: { ...unreadCounts, [slug]: (unreadCounts[slug] ?? 0) + count },
      chatList: chatList.map((row) =>
        row.slug === slug ? { ...row, unreadCount: (row.unreadCount ?? 0) + count } : row,
      ),
    }));
    saveSoon();
  },

  reset() {
    clearTimeout(saveTimer);
    set({ chatList: [], unreadCounts: {} });
    void clearUnreadCounts();
  },
}));

/** A burst of messages costs one write. */
function saveSoon(): void {
  clearTimeout(saveTimer);
  saveTimer = setTimeout(
    () => void saveUnreadCounts(useChatListStore.getState().unreadCounts),
    SAVE_DELAY_MS,
  );
}

/** The list keeps what it knows of the chat, but for what a new message changes. */
function withNewest(row: ChatListItem, item: ChatListItem): ChatListItem {
  return {
    ...row,
    ...(item.avatar !== undefined && { avatar: item.avatar }),
    ...(item.last_message !== undefined && { last_message: item.last_message }),
    ...(isLater(item.last_updated, row.last_updated) && { last_updated: item.last_updated }),
  };
}

function isLater(time: ChatListItem['last_updated'], other: ChatListItem['last_updated']): boolean {
  if (!time) return false;
  return !other || new Date(time).getTime() > new Date(other).getTime();
}

function largerCounts(one: UnreadCounts, other: UnreadCounts): UnreadCounts {
  const merged: Record<string, number> = { ...one };
  for (const [slug, count] of Object.entries(other)) {
    merged[slug] = Math.max(count, merged[slug] ?? 0);
  }
  return merged;
}
