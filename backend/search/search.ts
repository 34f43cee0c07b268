/*
 * Answers a single search route for signed-in users. The trimmed text both filters the listed bots
 * and chooses the form of the reply: sections of suggestions, or one page of results. Card
 * builders made once per request, for this viewer and their chats, turn the bots into what is sent
 * in either case.
 */
import { Hono } from 'hono';
import { type Bot, matchesText } from '../bots/bot';
import { chatSummariesOf } from '../chat/chatSummaries';
import type { BackendDeps } from '../deps';
import { cardsFor } from '../home/cards';
import { pageOfList } from '../home/feed';
import { originOf } from '../http/caller';
import { readCount } from '../http/paging';

const CHIPS = 8;
/** This chip comes without a picture, as that of a bot without one would. */
const PLAIN_CHIP = 2;
const RECOMMENDED = 10;
const PAGE_SIZE = 10;
const CARD_ASPECT_RATIO = 0.75;

/** Without a text: what is popular and what is recommended. With one: a page of what matches it. */
export function searchRoutes(deps: BackendDeps): Hono {
  const app = new Hono();

  app.get('/v1/bots/search/', deps.requireUser, (c) => {
    const { userId } = c.get('user');
    const viewer = { userId, origin: originOf(c), wantsNudge: false };
    const as = cardsFor(deps, viewer, chatSummariesOf(deps, userId));
    const text = c.req.query('q')?.trim() ?? '';
    const found = deps.bots.listed({ text });
    // Text made of spaces alone is empty after the trim and ends up here too.
    if (!text) return c.json({ sections: suggestions(found, as) });

    // Names are put first before the list is cut, so the order holds across pages and not just
    // within one.
    const { items, has_more, current_page } = pageOfList(
      { items: namesFirst(found, text).map(as.withMessages) },
      readCount(c, 'page') ?? 1,
      readCount(c, 'page_size') ?? PAGE_SIZE,
    );
    return c.json({
      items,
      page: { has_more, current_page },
      card_aspect_ratio: CARD_ASPECT_RATIO,
    });
  });

  return app;
}

function suggestions(mostPlayed: readonly Bot[], as: ReturnType<typeof cardsFor>) {
  const chips = mostPlayed
    .slice(0, CHIPS)
    .map((bot, index) => ({ ...as.listed(bot), ...(index === PLAIN_CHIP && { avatar: null }) }));
  // The whole list is sorted before the cut, so a bot far down in plays can still get in by its
  // likes. `toSorted` copies and leaves the caller's list as it was.
  const mostLiked = mostPlayed.toSorted((a, b) => b.likes - a.likes).slice(0, RECOMMENDED);
  return [
    { type: 'marquee', label: 'Most searched', items: chips },
    {
      type: 'vertical-grid',
      label: 'Recommended for you',
      card_aspect_ratio: CARD_ASPECT_RATIO,
      items: mostLiked.map(as.card),
    },
  ];
}

/**
 * Matches again with tagline and tags blanked, so a bot found only through those counts 0 and
 * others 1. The sort is stable: bots scoring 0, 1, 0, 1 come out as second, fourth, first, third,
 * each group in its earlier order.
 */
function namesFirst(bots: readonly Bot[], text: string): Bot[] {
  const isNamed = (bot: Bot) => Number(matchesText({ ...bot, tagline: '', tags: [] }, text));
  return bots.toSorted((a, b) => isNamed(b) - isNamed(a));
}
