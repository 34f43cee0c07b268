/*
 * Composes the six tabs of home for one viewer. `homeTabs` gathers the listed bots, the viewer's
 * open chats and the card builders once, and hands them to one function per tab. Those functions
 * choose, sort and cut the bots and map them to cards; afterwards sections with nothing to show
 * are dropped. The sections hold their full lists here, and `feed.ts` cuts them into pages later.
 * Every slug has to be unique across all tabs, because a list is looked up by its slug alone.
 */
import { type Bot, canOpen } from '../bots/bot';
import { type ChatSummary, chatSummariesOf } from '../chat/chatSummaries';
import type { BackendDeps } from '../deps';
import { cardsFor, type Viewer } from './cards';
import type { Section, Tab } from './feed';
import { banner, categories, notificationNudge } from './promotions';
import { FEATURED_BOTS, REEL_BOTS } from './showcase';

/**
 * What the tab functions share. They run one after another on the same arrays, so they must not
 * sort or change them in place; `toSorted`, `filter` and `slice` give copies.
 */
interface Stock {
  viewer: Viewer;
  /** The most played first. */
  all: Bot[];
  /** Those of them with these slugs, in that order. */
  pick: (slugs: readonly string[]) => Bot[];
  /** The latest first. */
  chats: ChatSummary[];
  /**
   * The card builders, already bound to this viewer's origin and chats.
   */
  as: ReturnType<typeof cardsFor>;
}

const CAROUSEL = 'horizontal-feature-grid-1-row';
const CARD_ROW = 'horizontal-card-grid-1-row';
const GRID = 'vertical-bot-grid-2-col';

const NEW = { label: 'NEW', background: '#E5272B', color: '#FFFFFF' };
/**
 * An index counted from 0, so the nudge is the fourth card.
 */
const NUDGE_PLACE = 3;
const MOST_RESUMED = 12;

/** All that home holds for one viewer. A section without items is left out. */
export function homeTabs(deps: BackendDeps, viewer: Viewer): Tab[] {
  const all = deps.bots.listed();
  // Going through the slugs first keeps their order. A slug that no listed bot has simply yields
  // nothing, so a carousel grows shorter instead of failing.
  const pick: Stock['pick'] = (slugs) =>
    slugs.flatMap((slug) => all.filter((bot) => bot.slug === slug));
  // The filtered chats also go to `cardsFor`, so a chat whose bot the viewer can no longer open
  // leaves no trace on any card.
  const chats = chatSummariesOf(deps, viewer.userId).filter(({ bot }) =>
    canOpen(bot, viewer.userId),
  );
  const stock = { viewer, all, pick, chats, as: cardsFor(deps, viewer, chats) };
  // This order is the order of the tab strip, and the first tab is the one sent when the app names
  // none.
  return [trending, stories, companions, challenges, novels, rankings].map((tabOf) => {
    const tab = tabOf(stock);
    // A section with `tabs` stays even if its lists are empty. An emptied page stays as well, so
    // the numbers of the pages after it do not shift.
    const hasContent = ({ items, tabs }: Section) => Boolean(tabs ?? items?.length);
    return { ...tab, pages: tab.pages.map((sections) => sections.filter(hasContent)) };
  });
}

/**
 * The one tab with two pages. `top-today` relies on `all` being sorted by plays and takes its
 * first 24. In `new-this-week` the badge is set by index before paging, so just the two newest
 * bots of the whole list carry it.
 */
function trending({ viewer: { origin }, all, pick, chats, as }: Stock): Tab {
  const first: Section[] = [
    {
      slug: 'featured',
      type: CAROUSEL,
      variant: 'full',
      items: pick(FEATURED_BOTS.trending).map(as.poster),
    },
    {
      slug: 'continue-chat',
      type: 'continue-chat-circular',
      label: 'Continue Chat',
      items: chats.slice(0, MOST_RESUMED).map((chat) => as.resumed(chat, 'avatar')),
    },
    {
      slug: 'new-this-week',
      type: CARD_ROW,
      label: 'New this week',
      page_size: 10,
      items: newestFirst(all)
        .slice(0, 24)
        .map((bot, index) => ({ ...as.withViews(bot), ...(index < 2 && { badge: NEW }) })),
    },
    banner(origin, 'challenges', 'Can you outwit them?', 'app://mirelo/tab/challenges'),
    {
      slug: 'top-today',
      type: 'horizontal-ranking-grid-1-row',
      label: 'Top 10 today',
      card_aspect_ratio: 0.72,
      page_size: 12,
      items: all.slice(0, 24).map(as.card),
    },
  ];
  // Ranks are given before the list is cut into pages: with 8 to a page, the second page of
  // `most-talked-to` goes on with rank 9. `explore` is sorted by slug, which keeps its pages
  // steady while play counts change.
  const second: Section[] = [
    categories(origin),
    {
      slug: 'most-talked-to',
      type: 'bot-grid-2x2',
      label: 'Most talked to',
      card_aspect_ratio: 0.75,
      page_size: 8,
      items: mostFirst(
        all.filter((bot) => bot.type === 'role_play'),
        'messages',
      )
        .slice(0, 16)
        .map((bot, index) => ({ ...as.narrow(bot), rank: index + 1 })),
    },
    {
      slug: 'reels',
      type: 'horizontal-reel-grid-1-row',
      label: 'Step into the scene',
      items: pick(REEL_BOTS).map(as.reel),
    },
    {
      slug: 'explore',
      type: GRID,
      label: 'Explore',
      page_size: 12,
      items: all.toSorted((a, b) => a.slug.localeCompare(b.slug)).map(as.withMessages),
    },
    banner(origin, 'studio', 'Write your own story', 'app://mirelo/studio'),
  ];
  return { slug: 'trending', label: 'Trending', pages: [first, second] };
}

function stories({ all, pick, chats, as }: Stock): Tab {
  // Filtering keeps the order by plays, so `scenes` shows the sixth to the eleventh most played
  // story. With five stories or fewer it is empty and drops out.
  const told = all.filter((bot) => bot.type === 'story');
  // `continue-stories` filters before it cuts, so up to twelve stories appear however many other
  // chats are more recent.
  const sections: Section[] = [
    {
      slug: 'featured-stories',
      type: CAROUSEL,
      variant: 'parallax',
      items: pick(FEATURED_BOTS.stories).map(as.framedPoster),
    },
    {
      slug: 'continue-stories',
      type: 'continue-chat',
      label: 'Pick up the thread',
      items: chats
        .filter(({ bot }) => bot.type === 'story')
        .slice(0, MOST_RESUMED)
        .map((chat) => as.resumed(chat, 'cover')),
    },
    {
      slug: 'new-stories',
      type: 'horizontal-bot-grid-3-row',
      label: 'Fresh off the press',
      items: newestFirst(told).slice(0, 7).map(as.colored),
    },
    {
      slug: 'loved-stories',
      type: 'bot-grid-2x3',
      label: 'Most loved',
      card_aspect_ratio: 2 / 3,
      has_more_cta_label: 'See every story',
      page_size: 12,
      items: mostFirst(told, 'likes').map(as.narrow),
    },
    {
      slug: 'scenes',
      type: 'vertical-scene-grid-2-col',
      label: 'Scenes to step into',
      items: told.slice(5, 11).map(as.scene),
    },
  ];
  return { slug: 'stories', label: 'Stories', pages: [sections] };
}

function companions({ viewer, all, as }: Stock): Tab {
  const items = all
    .filter((bot) => bot.type === 'role_play')
    .map((bot) => ({ ...as.colored(bot), message_count: bot.messages }));
  const grid = { slug: 'all-companions', type: GRID, label: 'Someone to talk to', page_size: 8 };
  // False when the viewer did not ask for it, and then no `inset` is added. Kept apart from
  // `items`, the card makes the first page one longer, 9 instead of 8, and page 2 still begins
  // with the ninth companion.
  const nudge = viewer.wantsNudge && { place: NUDGE_PLACE, item: notificationNudge(viewer.origin) };
  return {
    slug: 'companions',
    label: 'Companions',
    pages: [[{ ...grid, items, ...(nudge && { inset: nudge }) }]],
  };
}

function challenges({ all, pick, as }: Stock): Tab {
  // The grid built from these has no `page_size`, so the tab sends every rival at once.
  const rivals = all.filter((bot) => bot.type === 'challenger');
  const sections: Section[] = [
    {
      slug: 'featured-challenges',
      type: CAROUSEL,
      items: pick(FEATURED_BOTS.challenges).map(as.poster),
    },
    {
      slug: 'all-challenges',
      type: GRID,
      label: 'Pick your rival',
      items: rivals.map(as.challenge),
    },
  ];
  return { slug: 'challenges', label: 'Challenges', pages: [sections] };
}

function novels({ viewer, all, as }: Stock): Tab {
  // Chosen by a flag and not by `type`, so a novel can also appear in the tabs that go by type.
  const books = all.filter((bot) => bot.isNovel);
  const sections: Section[] = [
    {
      slug: 'new-novels',
      type: CARD_ROW,
      label: 'Just published',
      card_aspect_ratio: 2 / 3,
      items: newestFirst(books).slice(0, 6).map(as.novel),
    },
    {
      slug: 'all-novels',
      type: GRID,
      label: 'The library',
      card_aspect_ratio: 2 / 3,
      items: books.map(as.novel),
    },
  ];
  const badge = `${viewer.origin}/media/home/badge-new.svg`;
  return { slug: 'novels', label: 'Novels', badge, pages: [sections] };
}

function rankings({ all, as }: Stock): Tab {
  // `Most played` gets the slug `most-played-ranking`. Only the first space is replaced, so a
  // label should have two words at most. The slug is what the app sends to fetch the list.
  const ranking = (label: string, bots: Bot[]) => ({
    slug: `${label.toLowerCase().replace(' ', '-')}-ranking`,
    label,
    items: bots.map(as.listed),
  });
  const tabs = [
    ranking('Most played', all),
    ranking('Most loved', mostFirst(all, 'likes')),
    ranking('Rising', newestFirst(all)),
    ranking(
      'Toughest',
      all.filter((bot) => bot.type === 'challenger'),
    ),
  ];
  // The tab sends just the slugs and labels of these lists. Their items come from the items route,
  // 30 at a time unless the app asks for another size.
  return {
    slug: 'rankings',
    label: 'Rankings',
    pages: [[{ slug: 'charts', type: 'ranking-tabs', tabs }]],
  };
}

/**
 * Dates are compared as text, so `createdOn` needs a format that sorts like time. Bots with equal
 * dates keep the order they came in, which is by plays.
 */
const newestFirst = (bots: Bot[]) =>
  bots.toSorted((a, b) => b.createdOn.localeCompare(a.createdOn));

/**
 * Ties keep their incoming order here too, as the sort is stable.
 */
const mostFirst = (bots: Bot[], what: 'messages' | 'likes') =>
  bots.toSorted((a, b) => b[what] - a[what]);
