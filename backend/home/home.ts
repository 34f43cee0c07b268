import { Hono } from 'hono';
import type { Bot } from '../bots/bot';
import type { BackendDeps } from '../deps';
import { mediaUrl, originOf } from '../http/caller';
import { ApiError } from '../http/errors';

const TABS = [
  { id: 1, slug: 'trending', label: 'Trending', type: undefined },
  { id: 2, slug: 'stories', label: 'Stories', type: 'story' },
  { id: 3, slug: 'companions', label: 'Companions', type: 'role_play' },
  { id: 4, slug: 'challenges', label: 'Challenges', type: 'challenger' },
] as const;

const POPULAR = 5;

/** Sent among the cards where the app says that it may ask for notifications. */
const NOTIFICATION_NUDGE = {
  id: -1,
  slug: 'notification-nudge-card',
  type: 'notification-nudge',
  action: { type: 'notification_permission' },
};

/** The home feed: its tabs together with the first one's page, or the page of one tab. */
export function homeRoutes({ bots, requireUser }: Pick<BackendDeps, 'bots' | 'requireUser'>): Hono {
  const app = new Hono();

  app.get('/v1.2/home/', requireUser, (c) => {
    const { tab: slug, page = '1', show_notification_nudge: nudge } = c.req.query();
    const tab = slug ? TABS.find((known) => known.slug === slug) : TABS[0];
    if (!tab) throw new ApiError(404, 'NOT_FOUND', 'There is no such tab.');

    const cards = bots.listed({ type: tab.type }).map((bot) => cardOf(bot, originOf(c)));
    const sections = [
      {
        slug: `${tab.slug}-popular`,
        type: 'horizontal-card-grid-1-row',
        label: 'Popular now',
        items: cards.slice(0, POPULAR),
      },
      {
        slug: `${tab.slug}-all`,
        type: 'vertical-bot-grid-2-col',
        label: 'Explore',
        items: nudge === 'true' ? [NOTIFICATION_NUDGE, ...cards] : cards,
      },
    ];
    return c.json({
      ...(!slug && { tabs: TABS.map(({ type: _type, ...shown }) => shown) }),
      sections: page === '1' ? sections : [],
      has_more: false,
      page: Number(page),
      page_size: sections.length,
    });
  });

  return app;
}

function cardOf(bot: Bot, origin: string) {
  const { id, slug, name, tagline, type, tags } = bot;
  return {
    id,
    slug,
    name,
    avatar: mediaUrl(origin, bot.avatar),
    description: tagline,
    tags: tags.map((label) => ({ label })),
    bot_type: type,
  };
}
