/*
 * Serves two lists to signed-in users: the pages of a reel feed, and the scenes of one bot. Both
 * take sample content, by page number or by slug, and join it with the bot's current record, which
 * decides whether anything is shown. The wire functions at the end then shape the JSON, with
 * addresses built on the origin of the request.
 */
import { Hono } from 'hono';
import { type Bot, canOpen } from '../bots/bot';
import { wireBotOf } from '../chat/conversationPage';
import { SAMPLE_REELS, type SampleReel } from '../content/sampleReels';
import { SAMPLE_MISSIONS, SAMPLE_SCENES, type SampleScene } from '../content/sampleScenes';
import type { BackendDeps } from '../deps';
import { mediaUrl, originOf } from '../http/caller';
import { ApiError } from '../http/errors';
import { readCount } from '../http/paging';

/**
 * Keeps ids apart across pages: position 3 on page 2 becomes 2 * 100 + 3 = 203. This holds while a
 * page has at most 100 reels.
 */
const IDS_PER_PAGE = 100;

/** The feed of the reels tab, and the scenes in which a bot's chat can begin. */
export function sceneRoutes({ bots, requireUser }: BackendDeps): Hono {
  const app = new Hono();

  app.get('/v1/bots/video-feed/', requireUser, (c) => {
    const page = readCount(c, 'page') ?? 1;
    // A page outside the samples gives an empty list. Reels whose bot is missing or not live drop
    // out, but `position` counts them, so the ids of the others do not shift.
    const items = (SAMPLE_REELS[page - 1] ?? []).flatMap((reel, position) => {
      const bot = bots.bySlug(reel.slug);
      const id = page * IDS_PER_PAGE + position;
      return bot?.status === 'live' ? [wireReelOf(id, reel, bot, originOf(c))] : [];
    });
    // Counts sample pages, not the reels left on them, so a page can come back empty and still
    // announce another.
    return c.json({ items, has_more: page < SAMPLE_REELS.length });
  });

  app.get('/v1/bots/:slug/scenes/', requireUser, (c) => {
    const bot = bots.bySlug(c.req.param('slug'));
    // An unknown slug and a bot closed to this user get the same answer, which does not reveal
    // that a draft exists.
    if (!bot || !canOpen(bot, c.get('user').userId)) {
      throw new ApiError(404, 'INVALID_BOT', 'There is no such character.');
    }
    const origin = originOf(c);
    const scenes = SAMPLE_SCENES.get(bot.slug) ?? [];
    // Spreading `false` adds no field, so the optional ones are absent rather than null. The query
    // value has to be exactly "True".
    return c.json({
      ...(c.req.query('require_bot_doc') === 'True' && { bot_doc: botDocOf(bot, origin) }),
      ...(bot.type === 'challenger' && { cta_label: 'START CHALLENGE' }),
      n_scenes: scenes.length,
      n_plays: bot.plays,
      n_fans: bot.likes,
      items: scenes.map((scene) => wireSceneOf(scene, origin)),
    });
  });

  return app;
}

function wireReelOf(id: number, { slug, text, isUnshared }: SampleReel, bot: Bot, origin: string) {
  return {
    id,
    value: `${origin}/media/reels/${slug}/index.m3u8`,
    thumbnail_url: `${origin}/media/reels/${slug}.webp`,
    uri: `app://mirelo/chat/${slug}?source=scene_feed`,
    share_text: isUnshared ? undefined : wireBotOf(bot, origin).share_text,
    metadata: text && {
      title: bot.name,
      sub_text: text,
      bot_id: bot.id,
      thumbnail_url: mediaUrl(origin, bot.avatar),
    },
  };
}

/**
 * The image comes after the spread and so replaces one that `wireBotOf` may set. A challenger
 * without a sample mission falls back to its tagline.
 */
function botDocOf(bot: Bot, origin: string) {
  const mission = SAMPLE_MISSIONS.get(bot.slug) ?? { challenge_description: bot.tagline };
  return {
    ...wireBotOf(bot, origin),
    image: mediaUrl(origin, bot.cover),
    ...(bot.type === 'challenger' && mission),
  };
}

function wireSceneOf(
  { id, title, picture, minutesOld, plays, badge }: SampleScene,
  origin: string,
) {
  // The time is worked out anew for each reply, so a scene with `minutesOld` 90 stays an hour and
  // a half old however long the backend runs.
  return {
    id,
    title,
    image: picture && `${origin}/media/pictures/${picture}.webp`,
    created_on: new Date(Date.now() - minutesOld * 60_000).toISOString(),
    n_plays: plays,
    badge: badge && { label: badge },
  };
}
