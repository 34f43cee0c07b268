/*
 * Gathers what a profile shows of one bot: its record, rating, creator, comments, similar bots and
 * media. The route first settles whether the viewer may open the bot, then returns early with a
 * smaller document for an unavailable or bare one. Where `creatorOf` or `libraryOf` finds nothing
 * it returns undefined, and JSON then omits the key.
 */
import { Hono } from 'hono';
import { type Bot, canOpen, shareTextOf } from '../bots/bot';
import { chatSummariesOf } from '../chat/chatSummaries';
import { profileCommentsOf } from '../comments/commentDocuments';
import { SAMPLE_ABOUT, SAMPLE_LIBRARIES } from '../content/sampleProfiles';
import { UNAVAILABLE_DOCS } from '../content/samples/unlisted';
import { scriptOf } from '../content/scripts/scripts';
import { creatorDocument } from '../creators/creatorDocument';
import type { BackendDeps } from '../deps';
import { cardsFor, coloredTag } from '../home/cards';
import { mediaUrl, originOf } from '../http/caller';
import { ApiError } from '../http/errors';
import { createRatings } from './ratings';

const SIMILAR_BOTS = 8;

/** What the app shows of a bot before its chat. */
export function botProfileRoutes(deps: BackendDeps): Hono {
  const ratingOf = createRatings(deps.database);

  return new Hono().get('/v1/bots/:slug/profile/', deps.requireUser, (c) => {
    const { userId } = c.get('user');
    const origin = originOf(c);
    const bot = deps.bots.bySlug(c.req.param('slug'));
    // A missing bot and one closed to this user get the same error, so the answer does not reveal
    // that a private one exists.
    if (!bot || !canOpen(bot, userId)) {
      throw new ApiError(404, 'INVALID_BOT', 'This story is no longer available.');
    }

    const { id, slug, name } = bot;
    const unavailable = UNAVAILABLE_DOCS.get(slug);
    if (unavailable) {
      return c.json({
        bot_unavailable_doc: unavailable,
        name,
        avatar: mediaUrl(origin, bot.avatar),
      });
    }
    const bare = { id, slug, name, avatar: mediaUrl(origin, bot.cover ?? bot.avatar) };
    if (scriptOf(bot).isBare) return c.json(bare);

    // The app refuses null for what is left out.
    return c.json({
      ...bare,
      description: aboutOf(bot),
      share_text: shareTextOf(bot, origin),
      stats: { n_chats: bot.plays, rating: ratingOf(bot) },
      tags: bot.tags.map(coloredTag),
      creator: creatorOf(deps, bot, origin),
      comments: profileCommentsOf(deps, bot, userId, origin),
      similar_bots: { items: similarBotsOf(deps, bot, userId, origin), label: 'More like this' },
      media_library: libraryOf(bot, origin),
    });
  });
}

/** The tagline, and the narration with which the chat begins. */
function aboutOf({ slug, tagline, opening }: Bot): string {
  // Takes narration only if the closing star ends its line: an opening of "*Rain falls.*" gives
  // "Rain falls.", while "*Rain* falls" gives none.
  const narration = /^\*([^*]+)\*(?:\n|$)/.exec(opening)?.[1];
  // Adds a full stop only after a letter, so "Who is there?" stays as it is.
  const sentence = /\p{L}$/u.test(tagline) ? `${tagline}.` : tagline;
  return SAMPLE_ABOUT.get(slug) ?? (narration ? `${sentence} ${narration}`.trim() : tagline);
}

function creatorOf({ users, bots }: BackendDeps, bot: Bot, origin: string) {
  const owner = users.byId(bot.ownerId);
  if (!owner) return undefined;
  const { uuid, avatar, is_verified, n_bots, n_plays } = creatorDocument(owner, bots, origin);
  return {
    uuid,
    name: owner.name ?? 'Anonymous',
    avatar,
    is_verified,
    n_chats_text: counted(n_plays, 'chat', 'chats'),
    n_bot_text: counted(n_bots, 'story', 'stories'),
  };
}

/**
 * 1234 becomes "1.2K".
 */
const compact = new Intl.NumberFormat('en-US', { notation: 'compact', maximumFractionDigits: 1 });

const counted = (count: number, one: string, many: string) =>
  `${compact.format(count)} ${count === 1 ? one : many}`;

/** Those that share the most tags, and among equals the most played. One is always a challenge. */
function similarBotsOf(deps: BackendDeps, bot: Bot, userId: number, origin: string) {
  const sharedTags = ({ tags }: Bot) => tags.filter((tag) => bot.tags.includes(tag)).length;
  // The sort is stable, so bots with equally many shared tags keep the order of `listed`, on which
  // the rule about the most played rests.
  const others = deps.bots
    .listed()
    .filter(({ id }) => id !== bot.id)
    .sort((a, b) => sharedTags(b) - sharedTags(a));
  const challenge = others.filter(({ type }) => type === 'challenger').slice(0, 1);
  // A set keeps the first place of each entry. A best challenge ranked sixth thus moves up to
  // third, while one already among the first two stays there, and nobody appears twice.
  const similar = new Set([...others.slice(0, 2), ...challenge, ...others]);

  const viewer = { userId, origin, wantsNudge: false };
  const { card } = cardsFor(deps, viewer, chatSummariesOf(deps, userId));
  return [...similar].slice(0, SIMILAR_BOTS).map(card);
}

function libraryOf({ slug }: Bot, origin: string) {
  // The files are given relative to `/media/`. The `&&` leaves a missing thumbnail undefined
  // instead of making an address of it.
  const items = SAMPLE_LIBRARIES.get(slug)?.map(({ type, file, thumbnail, title }) => ({
    type,
    value: `${origin}/media/${file}`,
    thumbnail: thumbnail && `${origin}/media/${thumbnail}`,
    title,
  }));
  return items && { items, has_more: false };
}
