/*
 * Handles the last studio step, which can publish a story or leave it a draft, and deletes
 * stories. A save checks ownership and revision, then reads the fields and gathers one change for
 * the bot, so a refusal comes before the story is written. After the single update come the trial
 * and the notice to subscribers, both decided by the status the story had before. Deletion takes
 * the chats, the bot and its unused cover in one transaction.
 */
import { Hono } from 'hono';
import { type Bot, type BotStatus, shareTextOf } from '../bots/bot';
import { type BotChange, isSlugOf } from '../bots/catalogue';
import { createNewStoryNotices } from '../creators/newStories';
import type { BackendDeps } from '../deps';
import { originOf } from '../http/caller';
import { invalidParameter, readJsonObject } from '../http/errors';
import { coverPathOf, removeUnusedCover } from './covers';
import { type StudioOverrides, type StudioRules, studioRules } from './prerequisite';
import { assertNewest, revisionOf } from './revision';
import { readChoice, readLimitedText } from './storyFields';
import { createStoryStore, type Story } from './storyStore';
import { renewTrial } from './trial';

/** The last step of a story, which also publishes it, and its deletion. */
export function publishRoutes(deps: BackendDeps, overrides: StudioOverrides): Hono {
  const { bots, chats, database, files, requireUser } = deps;
  const stories = createStoryStore(deps);
  const rules = studioRules(overrides);
  const tellSubscribers = createNewStoryNotices(deps);
  const app = new Hono();

  app.post('/v1/studio/:slug/preview/', requireUser, async (c) => {
    const body = await readJsonObject(c);
    const story = stories.own(c.req.param('slug'), c.get('user').userId);
    assertNewest(story, body.revision);
    const before = story.bot;
    const targetGender = readChoice(body.target_gender, rules.target_genders, 'audiences');
    const name = readLimitedText(body.bot_title, 'story_title', rules);
    const status = readStatus(body.bot_status, before, rules);
    // A draft may be saved with no genre chosen yet; its tags then stay as they were, and '' is
    // not checked against the options.
    const isUndecided = status === 'draft' && body.bot_genre === '';
    const tags = isUndecided ? before.tags : withGenre(before.tags, body.bot_genre, rules);
    const visibility =
      body.bot_visibility == null ? story.visibility : readVisibility(body.bot_visibility, rules);
    const cover = body.bot_banner == null ? null : coverPathOf(files, before, body.bot_banner);

    // Without a new cover the spread adds nothing, so the old cover and avatar stay.
    const change: BotChange = { name, tags, status, ...(cover && { cover, avatar: cover }) };
    if (status !== 'draft') {
      assertComplete(story, cover);
      const isFirst = before.status === 'draft';
      // The first step may have saved the new title already.
      const isRenamed = name !== before.name || !isSlugOf(before.slug, name);
      // A published story keeps its slug until its title changes, while a draft gets a new one
      // when it is first published, even under the same title.
      if (isFirst || isRenamed) change.slug = bots.newSlug(name);
      if (isFirst) change.createdOn = new Date().toISOString();
      change.isListed = true;
    }

    const published = stories.update(story, { targetGender, visibility, bot: change });
    const { bot } = published;
    if (before.status === 'draft') renewTrial(deps, bot);
    // A story that was live before this save is not announced again.
    if (before.status !== 'live') tellSubscribers(bot);
    return c.json({
      bot_slug: bot.slug,
      revision: revisionOf(published),
      bot_status: bot.status,
      slug_changed: bot.slug !== c.req.param('slug'),
      share_text: shareTextOf(bot, originOf(c)),
      message: 'Saved.',
    });
  });

  // The bot goes before its cover is looked at: while it is still among the owner's stories, its
  // own cover counts as in use and the file would stay.
  const remove = database.transaction((bot: Bot) => {
    chats.removeAllWith(bot.id);
    bots.remove(bot.id);
    removeUnusedCover(deps, bot);
  });

  app.post('/v1/studio/:slug/delete/', requireUser, (c) => {
    remove(stories.own(c.req.param('slug'), c.get('user').userId).bot);
    return c.json({ message: 'Deleted.' });
  });

  return app;
}

/** The genre is the first tag. A story may keep one that is not offered. */
function withGenre(tags: Bot['tags'], genre: unknown, { genres }: StudioRules): Bot['tags'] {
  // With the tags Romance and Sea, choosing Drama gives Drama and Sea. The Set drops the new genre
  // where it also stood further back.
  const options = [...genres, ...tags.slice(0, 1)].map((value) => ({ value }));
  return [...new Set([readChoice(genre, options, 'genres'), ...tags.slice(1)])];
}

/** Saving as a draft publishes nothing, and takes nothing back that another tab has published. */
function readStatus(value: unknown, { status }: Bot, rules: StudioRules): BotStatus {
  // A private story saved with 'draft' stays private, and a value equal to the present status
  // passes without a look at the options.
  if (value === status || value === 'draft') return status;
  return readVisibility(value, rules);
}

function readVisibility(value: unknown, rules: StudioRules): 'live' | 'private' {
  const chosen = readChoice(value, rules.visibility_options, 'visibilities');
  // The options can be overridden, so a value on offer may still be one that this step cannot
  // publish under.
  if (chosen !== 'live' && chosen !== 'private') {
    throw invalidParameter('A story can be public or private.');
  }
  return chosen;
}

/**
 * The prompt and opening are judged as earlier steps saved them, since this step reads neither
 * from its body. A new cover counts although it is not on the story yet.
 */
function assertComplete({ bot, prompt }: Story, newCover: string | null): void {
  if (!prompt || !bot.opening) throw invalidParameter('Save the prompt and the intro first.');
  if (!newCover && !bot.cover) throw invalidParameter('Add a cover image first.');
}
