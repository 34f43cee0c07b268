/*
 * Pure functions that read the cached comment feed or return a changed copy of it, without writing
 * to the cache themselves. Edits go down through shared helpers: a reply edit is a comment edit on
 * its parent, and a comment edit maps the rows of every page. Rows are matched with answersTo
 * rather than by comparing ids directly. An id that matches nothing leaves all rows as they were,
 * though the feed and page objects around them are new.
 */
import type { InfiniteData } from '@tanstack/react-query';
import { answersTo } from '../commentView';
import type { CommentWire, FeedPage, ReplyWire } from '../commentWire';

// Rows are drawn again by identity, so each patcher keeps what it does not change as the same object.

export type Feed = InfiniteData<FeedPage>;
export type Patch = (feed: Feed) => Feed;
export type Likes = Pick<ReplyWire, 'liked' | 'like_count'>;

/** In page order; a comment that came on two pages keeps its first place. */
export function commentsOf(feed: Feed | undefined): CommentWire[] {
  return eachIdOnce(feed?.pages.flatMap((page) => page.items) ?? []);
}

export function findComment(feed: Feed | undefined, id: string): CommentWire | undefined {
  return feed?.pages.flatMap((page) => page.items).find((comment) => answersTo(comment, id));
}

export function findReply(feed: Feed | undefined, parentId: string, id: string) {
  return findComment(feed, parentId)?.replies?.find((reply) => answersTo(reply, id));
}

/**
 * A feed without pages is returned as it is, since there is no first page to hold the record.
 */
export function prependComment(feed: Feed, record: CommentWire): Feed {
  const [first, ...others] = feed.pages;
  if (!first) return feed;
  return { ...feed, pages: [{ ...first, items: [record, ...first.items] }, ...others] };
}

export function replaceComment(feed: Feed, id: string, record: CommentWire): Feed {
  return editComment(feed, id, (old) => inPlaceOf(old, record));
}

export function patchComment(feed: Feed, id: string, fields: Partial<Likes>): Feed {
  return editComment(feed, id, (comment) => ({ ...comment, ...fields }));
}

export function removeComment(feed: Feed, id: string): Feed {
  return editItems(feed, (items) => without(items, id));
}

/**
 * Raises the count along with the list, even when the parent's replies were never loaded: a count
 * of 1 with no list becomes 2 with one reply.
 */
export function appendReply(feed: Feed, parentId: string, record: ReplyWire): Feed {
  return editComment(feed, parentId, (parent) => ({
    ...parent,
    reply_count: parent.reply_count + 1,
    replies: [...(parent.replies ?? []), record],
  }));
}

export function replaceReply(feed: Feed, parentId: string, id: string, record: ReplyWire): Feed {
  return editReply(feed, parentId, id, (old) => inPlaceOf(old, record));
}

export function patchReply(feed: Feed, parentId: string, id: string, fields: Partial<Likes>): Feed {
  return editReply(feed, parentId, id, (reply) => ({ ...reply, ...fields }));
}

/**
 * Held replies come first and win over a fetched copy with the same id. The count stays, because
 * it already includes replies that were not loaded.
 */
export function mergeReplies(feed: Feed, parentId: string, replies: readonly ReplyWire[]): Feed {
  return editComment(feed, parentId, (parent) => ({
    ...parent,
    replies: eachIdOnce([...(parent.replies ?? []), ...replies]),
  }));
}

export function removeReply(feed: Feed, parentId: string, id: string): Feed {
  return editComment(feed, parentId, (parent) => {
    // Without this check a second removal of the same reply would lower the count again.
    if (!parent.replies?.some((reply) => answersTo(reply, id))) return parent;
    const replies = without(parent.replies, id);
    return { ...parent, replies, reply_count: Math.max(parent.reply_count - 1, 0) };
  });
}

/**
 * The page params must be cut together with the pages, as the two lists run in parallel.
 */
export function firstPageOnly(feed: Feed): Feed {
  const [first] = feed.pages;
  return first ? { pages: [first], pageParams: [1] } : feed;
}

/** Gives a fetched feed what the server does not send: row keys, and the replies of some comments. */
export function carryOver(
  fetched: Feed,
  before: Feed | undefined,
  keepsReplies: Set<string>,
): Feed {
  return commentsOf(before).reduce((feed, old) => {
    // The old row gives only its key here; all other fields come from the fetched one. An old
    // comment that the fetched feed lacks is not added back.
    const keyed = old.clientKey ? editComment(feed, old.id, (now) => inPlaceOf(old, now)) : feed;
    const isKept = [...keepsReplies].some((id) => answersTo(old, id));
    return isKept ? mergeReplies(keyed, old.id, old.replies ?? []) : keyed;
  }, fetched);
}

function editItems(feed: Feed, edit: (items: CommentWire[]) => CommentWire[]): Feed {
  return { ...feed, pages: feed.pages.map((page) => ({ ...page, items: edit(page.items) })) };
}

function editComment(feed: Feed, id: string, edit: (comment: CommentWire) => CommentWire): Feed {
  return editItems(feed, (items) => editRow(items, id, edit));
}

function editReply(feed: Feed, parentId: string, id: string, edit: (old: ReplyWire) => ReplyWire) {
  return editComment(feed, parentId, (parent) =>
    parent.replies ? { ...parent, replies: editRow(parent.replies, id, edit) } : parent,
  );
}

function editRow<Row extends ReplyWire>(rows: Row[], id: string, edit: (row: Row) => Row): Row[] {
  // Rows that do not match go through as the same objects.
  return rows.map((row) => (answersTo(row, id) ? edit(row) : row));
}

function without<Row extends ReplyWire>(rows: Row[], id: string): Row[] {
  return rows.filter((row) => !answersTo(row, id));
}

function inPlaceOf<Row extends ReplyWire>(old: ReplyWire, record: Row): Row {
  // The old key wins, so a row keeps its identity when the confirmed record brings another id.
  return { ...record, clientKey: old.clientKey ?? record.clientKey };
}

function eachIdOnce<Row extends ReplyWire>(rows: Row[]): Row[] {
  const seen = new Set<string>();
  // Set.add returns the set, which is truthy, so the first row with an id passes and later ones do
  // not.
  return rows.filter(({ id }) => !seen.has(id) && seen.add(id));
}
