/*
 * Serves the studio's settings, takes an author's basics, prompt and intro one step at a time, and
 * reads the draft back. A later save reads the body, finds the author's own story, compares the
 * revision, checks the texts against the rules and then updates the store, so a refusal on the way
 * leaves the story as it was. The answer carries the new revision for the next save. The rules are
 * worked out once, when the routes are built.
 */
import { type Context, Hono } from 'hono';
import type { BackendDeps, SignedIn } from '../deps';
import { mediaUrl, originOf } from '../http/caller';
import { readJsonObject } from '../http/errors';
import {
  prerequisiteDocument,
  type StudioOverrides,
  type StudioRules,
  studioRules,
} from './prerequisite';
import { assertNewest, revisionOf } from './revision';
import { readChoice, readLimitedText } from './storyFields';
import { createStoryStore, type Story } from './storyStore';
import { renewTrial } from './trial';

/** Writing a story: the studio's settings, the first three steps, and reading all of it back. */
export function draftRoutes(deps: BackendDeps, overrides: StudioOverrides): Hono {
  const { requireUser } = deps;
  const stories = createStoryStore(deps);
  const rules = studioRules(overrides);
  const app = new Hono();

  const storyOf = (c: Context<SignedIn>) =>
    stories.own(c.req.param('slug') ?? '', c.get('user').userId);
  // Both checks run after the body has been awaited, and no further await follows before the
  // update, so no other request of this process can save in between.
  const storyToSave = (c: Context<SignedIn>, { revision }: Record<string, unknown>) => {
    const story = storyOf(c);
    assertNewest(story, revision);
    return story;
  };
  // The story passed in must be the updated one, or the client gets a revision that its next save
  // is refused for.
  const saved = (c: Context, story: Story) => {
    if (story.bot.status === 'draft') renewTrial(deps, story.bot);
    return c.json({ bot_slug: story.bot.slug, revision: revisionOf(story), message: 'Saved.' });
  };

  app.get('/v1/studio/prerequisite/', requireUser, (c) =>
    c.json(prerequisiteDocument(overrides, originOf(c))),
  );

  app.post('/v1/studio/basics/', requireUser, async (c) => {
    const { name, ...notes } = readBasics(await readJsonObject(c), rules);
    const { userId } = c.get('user');
    // A client that lost the answer sends the same basics again; begun then finds that draft, and
    // no second one is added.
    return saved(c, stories.begun(userId, name, notes) ?? stories.add(userId, name, notes));
  });

  app.post('/v1/studio/:slug/basics/', requireUser, async (c) => {
    const body = await readJsonObject(c);
    const story = storyToSave(c, body);
    const { name, ...notes } = readBasics(body, rules);
    // The title lives on the bot, the other basics in the notes. The slug is not part of the
    // change, so it survives a new title.
    return saved(c, stories.update(story, { ...notes, bot: { name } }));
  });

  app.post('/v1/studio/:slug/prompt/', requireUser, async (c) => {
    const body = await readJsonObject(c);
    const story = storyToSave(c, body);
    const prompt = readLimitedText(body.bot_prompt, 'story_prompt', rules);
    return saved(c, stories.update(story, { prompt }));
  });

  app.post('/v1/studio/:slug/intro/', requireUser, async (c) => {
    const body = await readJsonObject(c);
    const story = storyToSave(c, body);
    const opening = readLimitedText(body.intro_message, 'opening_message', rules);
    const playGuide = readLimitedText(body.play_guide, 'play_guide', rules);
    const tagline = readLimitedText(body.user_description, 'short_description', rules);
    return saved(c, stories.update(story, { playGuide, bot: { opening, tagline } }));
  });

  app.get('/v1/studio/:slug/preview/', requireUser, (c) =>
    c.json(draftDocument(storyOf(c), originOf(c))),
  );

  return app;
}

function readBasics(body: Record<string, unknown>, rules: StudioRules) {
  return {
    name: readLimitedText(body.bot_title, 'story_title', rules),
    description: readLimitedText(body.bot_description, 'story_description', rules),
    language: readChoice(body.bot_language, rules.languages, 'languages'),
    targetGender: readChoice(body.target_gender, rules.target_genders, 'audiences'),
  };
}

/**
 * Completed steps are derived from the texts, not stored: a description and a prompt without an
 * opening give basics true, prompt true and intro false. The play guide and tagline do not count.
 */
function draftDocument(story: Story, origin: string) {
  const { bot, ...notes } = story;
  return {
    bot_slug: bot.slug,
    revision: revisionOf(story),
    status: bot.status,
    bot_title: bot.name,
    bot_banner: mediaUrl(origin, bot.cover) ?? '',
    bot_language: notes.language,
    target_gender: notes.targetGender,
    bot_description: notes.description,
    bot_genre: bot.tags[0] ?? '',
    bot_prompt: notes.prompt,
    intro_message: bot.opening,
    play_guide: notes.playGuide,
    user_description: bot.tagline,
    bot_visibility: notes.visibility,
    steps_completed: {
      basics: notes.description !== '',
      prompt: notes.prompt !== '',
      intro: bot.opening !== '',
    },
  };
}
