/*
 * Answers for a creator's profile, their list of stories and the switch that subscribes to them.
 * Each call needs a signed-in user and goes through `creatorOf`, which finds the creator and tells
 * whether callers look at themselves. That one flag decides if private stories, drafts and their
 * counts are shown. Stories come from the shared catalogue, subscriptions from a table that the
 * new-story notices read too.
 */
import { type Context, Hono } from 'hono';
import type { Bot, BotStatus } from '../bots/bot';
import type { Catalogue } from '../bots/catalogue';
import type { BackendDeps, SignedIn } from '../deps';
import { mediaUrl, originOf } from '../http/caller';
import { ApiError, invalidParameter, readJsonObject } from '../http/errors';
import { readPage } from '../http/paging';
import { PRESET_AVATARS } from '../users/avatars';
import type { User } from '../users/users';
import { creatorDocument, ownCreatorDocument, storiesOf } from './creatorDocument';
import { createSubscriptions } from './subscriptions';

/**
 * Also the list of statuses a user may ask for: the story list treats any other as live.
 */
const STATUS_TABS: readonly { slug: BotStatus; label: string }[] = [
  { slug: 'live', label: 'Public' },
  { slug: 'private', label: 'Private' },
  { slug: 'draft', label: 'Drafts' },
];
/**
 * Only `most-played` makes the handler sort. `latest`, like an unknown value, keeps the order of
 * `storiesOf`.
 */
const SORT_OPTIONS = [
  { label: 'Latest', slug: 'latest' },
  { label: 'Most Played', slug: 'most-played' },
];
const STORIES_ON_A_PAGE = 21;
const MOST_STORIES_ON_A_PAGE = 100;
const EMPTY_STATE_CHARACTERS = ['fennick-riddle-fox', 'meera-stargazer', 'pip-garden-robot'];

/** A user as others see them: their card, their stories, and subscribing to them. */
export function creatorRoutes({ bots, database, requireUser, users }: BackendDeps): Hono {
  const subscriptions = createSubscriptions(database);
  const app = new Hono();

  // Must run behind `requireUser`, which sets the user. Comparing ids, not the path, makes callers
  // themselves under their real uuid as well as under `me`.
  function creatorOf(c: Context<SignedIn>) {
    const caller = c.get('user');
    const uuid = c.req.param('uuid') ?? '';
    const creator = uuid === 'me' ? caller : users.byUid(uuid);
    if (!creator) throw new ApiError(404, 'NOT_FOUND', 'There is no such creator.');
    return { caller, creator, isSelf: creator.userId === caller.userId };
  }

  app.get('/v1/users/:uuid/detail/', requireUser, (c) => {
    const { caller, creator, isSelf } = creatorOf(c);
    const origin = originOf(c);
    // On one's own profile `ownDetail` is spread after this and replaces `user_doc` with the
    // fuller one.
    const shared = {
      user_doc: creatorDocument(creator, bots, origin),
      bot_sorting_filter: SORT_OPTIONS,
      empty_state_doc: emptyState(bots, origin, isSelf),
    };
    // The app knows the user's own profile by the missing flag.
    if (isSelf) return c.json({ ...shared, ...ownDetail(creator, bots, origin) });
    return c.json({
      ...shared,
      is_notify_enabled: subscriptions.has(caller.userId, creator.userId),
    });
  });

  app.get('/v1/users/:uuid/bots/', requireUser, (c) => {
    const { creator, isSelf } = creatorOf(c);
    // Stays undefined for a missing or unknown status. Others who ask for drafts get the live
    // stories, not an error.
    const asked = STATUS_TABS.find(({ slug }) => slug === c.req.query('status'));
    const stories = storiesOf(bots, creator.userId, isSelf && asked ? asked.slug : 'live');
    // Sorting in place is fine because `storiesOf` returns a fresh array. The sort is stable, so
    // stories with equal plays stay newest first.
    if (c.req.query('sort') === 'most-played') stories.sort((a, b) => b.plays - a.plays);

    const { page, size } = readPage(c, STORIES_ON_A_PAGE, MOST_STORIES_ON_A_PAGE);
    // 45 stories at 21 a page make 3 pages: page 3 holds the last three and has no more. Without
    // stories there are 0 pages, and page 1 is an empty list.
    const pages = Math.ceil(stories.length / size);
    return c.json({
      items: stories.slice((page - 1) * size, page * size).map((bot) => card(bot, originOf(c))),
      page: { has_more: page < pages, current_page: page, total_pages: pages },
    });
  });

  // Sets the state that the body names instead of toggling it, so a repeated call changes nothing.
  app.post('/v1/users/:uuid/notify/', requireUser, async (c) => {
    const { is_active: isActive } = await readJsonObject(c);
    const { caller, creator, isSelf } = creatorOf(c);
    if (typeof isActive !== 'boolean') throw invalidParameter('is_active must be true or false.');
    if (isSelf) throw invalidParameter('You cannot subscribe to yourself.');
    subscriptions.set(caller.userId, creator.userId, isActive);
    return c.json({ is_notify_enabled: isActive });
  });

  return app;
}

/**
 * The tabs come all together or not at all: a single draft gives "Public (0)", "Private (0)" and
 * "Drafts (1)", no story an empty list.
 */
function ownDetail(user: User, bots: Catalogue, origin: string) {
  const countOf = (status: BotStatus) => storiesOf(bots, user.userId, status).length;
  const hasStories = STATUS_TABS.some(({ slug }) => countOf(slug) > 0);
  return {
    user_doc: ownCreatorDocument(user, bots, origin),
    bot_tags: hasStories
      ? STATUS_TABS.map(({ slug, label }) => ({ slug, label: `${label} (${countOf(slug)})` }))
      : [],
    sample_avatar: PRESET_AVATARS.map(({ key, path }) => ({
      image: mediaUrl(origin, path),
      s3_key: key,
    })),
    show_bottom_create_cta: true,
  };
}

function emptyState(bots: Catalogue, origin: string, isSelf: boolean) {
  return {
    images: bots.bySlugs(EMPTY_STATE_CHARACTERS).map((bot) => mediaUrl(origin, bot.avatar)),
    title: 'No stories here yet',
    subtitle: isSelf
      ? 'One line is enough to begin. Who is in it?'
      : 'Subscribe to hear of the first one, or write your own.',
    cta_label: 'Create a story',
  };
}

/**
 * Shows the story's cover, or the avatar where there is none.
 */
function card(bot: Bot, origin: string) {
  return {
    id: bot.id,
    name: bot.name,
    slug: bot.slug,
    avatar: mediaUrl(origin, bot.cover ?? bot.avatar),
    bot_type: bot.type,
    tags: bot.tags.map((label) => ({ label })),
    status: bot.status,
    n_plays: bot.plays,
  };
}
