/*
 * Serves a bot's comment thread: reading, posting, liking, deleting and reporting. requireUser
 * runs before each handler, and viewerOf relies on the user it leaves in the context. Handlers
 * reach comments through commentOf, which first checks with botOf that the caller may open the
 * bot, so an id alone gives no access. Pages of comments and of replies share pageOf, and refusals
 * are thrown as ApiErrors rather than returned.
 */
import { type Context, Hono } from 'hono';
import { type Bot, canOpen } from '../bots/bot';
import { CLOSED_THREADS } from '../content/samples/threads';
import type { BackendDeps, SignedIn } from '../deps';
import { originOf } from '../http/caller';
import { ApiError, invalidParameter, readJsonObject } from '../http/errors';
import { readPage } from '../http/paging';
import { seenText } from '../http/readableText';
import { commentDocument, PAGE_SIZE } from './commentDocuments';
import type { Comment } from './commentStore';
import { createPostingLimit } from './postingLimit';

type Call = Context<SignedIn>;

const THREAD = '/v1/bots/:slug/comments/';
const LARGEST_PAGE = 50;
const LONGEST_TEXT = 5000;

/** A bot's public thread. Replies are liked, deleted and reported as comments are. */
export function commentRoutes(deps: BackendDeps): Hono {
  const { bots, comments, requireUser } = deps;
  const app = new Hono();
  const countPost = createPostingLimit();

  app.get(THREAD, requireUser, (c) => {
    const { id } = botOf(c);
    const total = comments.countOfBot(id, viewerOf(c));
    return pageOf(c, total, (range) => comments.ofBot(id, viewerOf(c), range));
  });

  app.get(`${THREAD}:id/replies/`, requireUser, (c) => {
    const { id, replies } = commentOf(c, c.req.param('id'));
    // The comment's own reply count serves as the total for paging.
    return pageOf(c, replies, (range) => comments.repliesTo(id, viewerOf(c), range));
  });

  app.post(THREAD, requireUser, async (c) => {
    const body = await readJsonObject(c);
    const bot = botOf(c);
    if (CLOSED_THREADS.has(bot.slug)) throw forbidden('Comments are closed for this character.');
    const text = readText(body.text);
    // Leaving parent_id out makes a top-level comment. Anything else, even null, must name a
    // comment of this bot as a string of digits, or the post fails with a 404.
    const parent = body.parent_id === undefined ? null : commentOf(c, body.parent_id);
    // Threads are one level deep: a comment that has a parent cannot become one.
    if (parent?.parentId) throw invalidParameter('A reply cannot have replies.');

    // Counted after the checks, so that a refused text or parent does not use up the poster's
    // limit, and before the comment is stored.
    countPost(viewerOf(c));
    const id = comments.add({ botId: bot.id, parentId: parent?.id, authorId: viewerOf(c), text });
    const comment = commentDocument(deps, commentOf(c, String(id)), viewerOf(c), originOf(c));
    return c.json({ comment, message: 'Comment posted.' }, 201);
  });

  app.post(`${THREAD}:id/like/`, requireUser, (c) => {
    comments.toggleLike(commentOf(c, c.req.param('id')).id, viewerOf(c));
    // Looked up again, since the comment found before the toggle holds the old like and count.
    const { isLiked, likes } = commentOf(c, c.req.param('id'));
    return c.json({ liked: isLiked, like_count: likes });
  });

  app.delete(`${THREAD}:id/`, requireUser, (c) => {
    const { id, authorId } = commentOf(c, c.req.param('id'));
    if (authorId !== viewerOf(c)) throw forbidden('Only its author can delete a comment.');
    comments.remove(id);
    return c.json({ message: 'Comment deleted.' });
  });

  app.post(`${THREAD}:id/report/`, requireUser, async (c) => {
    const { report_text } = await readJsonObject(c);
    const { id, authorId, isReportable } = commentOf(c, c.req.param('id'));
    // The same condition as is_report_enabled in the comment's document, enforced here because a
    // client may call this route regardless.
    if (!isReportable || authorId === viewerOf(c)) throw forbidden('This cannot be reported.');
    comments.report(id, viewerOf(c), readText(report_text));
    return c.json({ message: 'Comment reported.' });
  });

  function botOf(c: Call): Bot {
    const bot = bots.bySlug(c.req.param('slug') ?? '');
    // A bot that the viewer may not open gets the same 404 as one that does not exist, so the
    // answer does not reveal it.
    if (bot && canOpen(bot, viewerOf(c))) return bot;
    throw new ApiError(404, 'INVALID_BOT', 'There is no such character.');
  }

  /** Only one of the bot in the path, whose thread the caller may read. */
  function commentOf(c: Call, id: unknown): Comment {
    const bot = botOf(c);
    // Fifteen digits stay below the largest safe integer, so Number keeps the id exact.
    const isId = typeof id === 'string' && /^\d{1,15}$/.test(id);
    const comment = isId ? comments.byId(Number(id), viewerOf(c)) : null;
    // A comment of another bot counts as not found, even if its id exists. A null comment fails
    // here too, as undefined equals no bot's id.
    if (comment?.botId === bot.id) return comment;
    throw new ApiError(404, 'INVALID_COMMENT', 'There is no such comment.');
  }

  function pageOf(
    c: Call,
    total: number,
    read: (range: { offset: number; limit: number }) => Comment[],
  ) {
    // With 25 comments and a size of 10, page 3 starts at offset 20 and has_more is false, as 30
    // is not below 25. An empty thread still reports one page.
    const { page, size: limit } = readPage(c, PAGE_SIZE, LARGEST_PAGE);
    const items = read({ offset: (page - 1) * limit, limit });
    return c.json({
      items: items.map((item) => commentDocument(deps, item, viewerOf(c), originOf(c))),
      has_more: page * limit < total,
      current_page: page,
      total_pages: Math.max(Math.ceil(total / limit), 1),
    });
  }

  return app;
}

const viewerOf = (c: Call) => c.get('user').userId;
const forbidden = (message: string) => new ApiError(403, 'FORBIDDEN', message);

/**
 * Anything but a string is treated as empty and refused. The limits apply to what seenText
 * returns, not to the raw input, and length counts UTF-16 units, so many emoji count as two.
 */
function readText(value: unknown): string {
  const text = typeof value === 'string' ? seenText(value) : '';
  if (text !== '' && text.length <= LONGEST_TEXT) return text;
  throw invalidParameter(`A text has from 1 to ${LONGEST_TEXT} characters.`);
}
