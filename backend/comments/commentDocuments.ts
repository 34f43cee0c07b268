/*
 * Turns stored comments into the documents that clients get, both for a bot's profile and for the
 * comment routes. The viewer's id goes along because likes, counts and the right to report depend
 * on who is looking, and the origin because authors have avatars. Authors are looked up afresh for
 * each comment, so a document shows their present name.
 */
import type { Bot } from '../bots/bot';
import { CLOSED_THREADS } from '../content/samples/threads';
import { creatorDocument } from '../creators/creatorDocument';
import type { BackendDeps } from '../deps';
import type { Comment } from './commentStore';

type Deps = Pick<BackendDeps, 'bots' | 'comments' | 'users'>;

/**
 * The comment routes page by this size too, so that page 2 can go on where the profile's first
 * page ends.
 */
export const PAGE_SIZE = 10;

/** The `comments` of a bot's profile: the real first page of its thread, unless that is closed. */
export function profileCommentsOf(deps: Deps, bot: Bot, viewerId: number, origin: string) {
  if (CLOSED_THREADS.has(bot.slug)) return undefined;
  // The count covers the whole thread, not just this page: 11 comments give 10 items and has_more,
  // while 10 give no more.
  const count = deps.comments.countOfBot(bot.id, viewerId);
  const first = deps.comments.ofBot(bot.id, viewerId, { offset: 0, limit: PAGE_SIZE });
  return {
    items: first.map((comment) => commentDocument(deps, comment, viewerId, origin)),
    has_more: count > PAGE_SIZE,
    place_holder: `Be the first to say something about ${bot.name}`,
    label: `Comments (${count.toLocaleString('en-US')})`,
  };
}

export function commentDocument(deps: Deps, comment: Comment, viewerId: number, origin: string) {
  return {
    id: String(comment.id),
    text: comment.text,
    user: authorDocument(deps, comment.authorId, origin),
    like_count: comment.likes,
    reply_count: comment.replies,
    liked: comment.isLiked,
    created_on: comment.createdOn,
    is_report_enabled: comment.isReportable && comment.authorId !== viewerId,
  };
}

function authorDocument({ users, bots }: Deps, authorId: number | null, origin: string) {
  const user = authorId === null ? null : users.byId(authorId);
  // A comment outlives its author here: without an author id, or with one that finds no user, it
  // is still shown, with a null user.
  if (!user) return null;
  const { uuid, name, avatar, is_verified } = creatorDocument(user, bots, origin);
  // The app calls an author with a blank name "Unknown".
  return { uuid, user_id: user.userId, name: name === '.' ? '' : name, avatar, is_verified };
}
