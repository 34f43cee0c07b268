/*
 * Serves a novel one page at a time. A request resolves the slug to a bot, checks that this user
 * may open it, takes the rows from WRITTEN_NOVELS or else from playedThrough, and appends a footer
 * before the list is cut into pages. The novel's own details go out with each page.
 */
import { Hono } from 'hono';
import { type Bot, canOpen } from '../bots/bot';
import { withWholeAddresses } from '../chat/wire';
import { NOVEL_INTRODUCTION } from '../config/homePrompts';
import type { NovelRow, WrittenNovel } from '../content/novels/novel';
import { CREATOR_LOCATIONS, FORMER_SLUGS, WRITTEN_NOVELS } from '../content/novels/sampleNovels';
import type { BackendDeps } from '../deps';
import { pageOfList } from '../home/feed';
import { mediaUrl, originOf } from '../http/caller';
import { ApiError } from '../http/errors';
import { readCount } from '../http/paging';
import { markFired } from '../realtime/clientEvents';
import type { User } from '../users/users';
import { playedThrough } from './playedThrough';

const PAGE_SIZE = 20;
const FOOTER = { closing_text: 'This is how its creator played it. What would you have done?' };

/** The pages of a story that can be read. Its last row is the footer. */
export function novelRoutes({ bots, database, users, requireUser }: BackendDeps): Hono {
  const app = new Hono();

  app.get('/v1/read/:slug/novel/', requireUser, (c) => {
    const asked = c.req.param('slug');
    // A link with a former slug still finds its novel; later lookups use bot.slug, not the slug
    // asked for.
    const bot = bots.bySlug(FORMER_SLUGS.get(asked) ?? asked);
    if (!bot?.isNovel || !canOpen(bot, c.get('user').userId)) {
      throw new ApiError(404, 'INVALID_BOT', 'There is no such novel.');
    }
    // Comes after the check, so a 404 marks nothing.
    markFired(database, c.get('user').userId, NOVEL_INTRODUCTION);
    const origin = originOf(c);
    const creator = users.byId(bot.ownerId);
    const written = WRITTEN_NOVELS.get(bot.slug) ?? {};
    // A creator named "First Last" gives "First"; one who is missing or has no name gives
    // "friend".
    const rows = written.rows ?? playedThrough(bot, creator?.name?.split(' ')[0] ?? 'friend');
    const footer = { message_id: 'footer', sender_type: 'footer', ...(written.footer ?? FOOTER) };

    // Rows are numbered before the cut, so a row's number does not depend on the page size. The
    // footer counts as an entry: 20 rows make 21, and at the default size it comes alone on page
    // 2.
    const { items, has_more } = pageOfList(
      { items: [...rows.map((row, index) => wireRowOf(row, index, origin)), footer] },
      readCount(c, 'page') ?? 1,
      readCount(c, 'page_size') ?? PAGE_SIZE,
    );
    return c.json({ messages: items, has_more, novel: wireNovelOf(bot, written, creator, origin) });
  });

  return app;
}

/** Without a time, which would show under every line. */
function wireRowOf({ content = '', ...row }: NovelRow, index: number, origin: string) {
  // The row's own fields are spread after the two defaults and win over them. Content comes last,
  // as text even when the row has none, with the origin put before each Markdown target that
  // starts with /media/.
  return {
    message_id: String(index + 1),
    sender_type: 'bot',
    ...withWholeAddresses(row, origin),
    content: content.replaceAll('](/media/', `](${origin}/media/`),
  };
}

function wireNovelOf(bot: Bot, written: WrittenNovel, creator: User | null, origin: string) {
  const { id, name, slug } = bot;
  // A creator who is not found goes out as null; a location, label or actors left undefined drop
  // out of the JSON.
  return {
    id,
    name,
    slug,
    avatar: mediaUrl(origin, bot.avatar),
    share_text: `Read ${name} on Mirelo: ${origin}/k/read/${slug}`,
    bot_link: `app://mirelo/chat/${slug}`,
    creator: creator && {
      name: creator.name,
      avatar: mediaUrl(origin, creator.avatar),
      location: CREATOR_LOCATIONS.get(creator.uid),
    },
    views_count: bot.plays,
    likes_count: bot.likes,
    cta_label: written.cta_label,
    actors: written.actors,
  };
}
