import * as v from 'valibot';
import type { UnreadCounts } from '@/services/userConfig/localDocuments';
import { listOf, orMissing } from '@/values/lenient';
import { asRecord } from '@/values/records';

/** A chat as the server lists it. Fields that are not named here are kept as they came. */
export interface ChatListItem {
  id?: string | number;
  slug: string;
  name: string;
  /** In an update, null takes the picture away and undefined keeps it. */
  avatar?: string | null;
  /** Text of the newest message. */
  last_message?: string | null;
  last_updated?: string | number | null;
  /** "online" draws the dot of presence. */
  availability?: string;
  /** The chat opens with its narration. */
  show_audio_flow?: boolean;
  language?: readonly string[];
  unreadCount?: number;
}

type Chats = readonly ChatListItem[];

const text = orMissing(v.string());
const textOrNumber = orMissing(v.union([v.string(), v.number()]));

const itemsSchema = v.fallback(
  listOf(
    v.looseObject({
      id: textOrNumber,
      slug: v.pipe(v.string(), v.nonEmpty()),
      name: v.fallback(v.string(), ''),
      avatar: text,
      last_message: text,
      last_updated: textOrNumber,
      availability: text,
      show_audio_flow: orMissing(v.boolean()),
      unreadCount: orMissing(v.number()),
    }),
  ),
  [],
);

/** A page of the list, or the answer to a search. An item without a slug names no chat. */
export function readChatListPage(body: unknown, askedPage = 1) {
  const { items, page } = asRecord(body);
  const { has_more, current_page } = asRecord(page);
  return {
    items: withNewChats([], v.parse(itemsSchema, items)),
    hasMore: has_more === true,
    currentPage: typeof current_page === 'number' ? current_page : askedPage,
  };
}

/** Appends the chats that are not listed yet. */
export function withNewChats(chats: Chats, more: Chats): Chats {
  const listed = new Set(chats.map(({ slug }) => slug));
  return [...chats, ...more.filter(({ slug }) => !listed.has(slug) && listed.add(slug))];
}

export function withChatInFront(chats: Chats, item: ChatListItem, counts: UnreadCounts): Chats {
  const listed = listedChat(chats, item);
  const row = counted(listed ? withNewest(listed, item) : item, counts);
  return [row, ...chats.filter((other) => other !== listed)];
}

/** A chat that was opened by a former slug of its bot is listed under the present one. */
export function listedChat(
  chats: Chats,
  { id: botId, slug: openSlug }: Pick<ChatListItem, 'id' | 'slug'>,
): ChatListItem | undefined {
  if (!openSlug) return undefined;
  return (
    chats.find(({ slug }) => slug === openSlug) ??
    chats.find(({ id }) => Boolean(id) && id === botId)
  );
}

/** What the device has counted goes before what the item says of itself. */
export function counted(item: ChatListItem, counts: UnreadCounts): ChatListItem {
  return { ...item, unreadCount: counts[item.slug] || item.unreadCount || 0 };
}

/** Rows whose count stays are the same rows, and so is a list in which none changes. */
export function recounted(chats: Chats, countOf: (row: ChatListItem) => number | undefined): Chats {
  const rows = chats.map((row) => {
    const unreadCount = countOf(row);
    return unreadCount === row.unreadCount ? row : { ...row, unreadCount };
  });
  return rows.every((row, index) => row === chats[index]) ? chats : rows;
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
