/*
 * Writes a story straight through the story store, without the HTTP routes: first the notes, then
 * what the catalogue keeps of it. The texts are exported so that tests can compare them with what
 * the API returns.
 */
import type { Bot } from '../bots/bot';
import type { BotChange } from '../bots/catalogue';
import type { BackendDeps } from '../deps';
import { createStoryStore } from './storyStore';

export const WRITTEN_DRAFT = {
  name: 'The Salt Road',
  opening: 'The caravan has lost its map, and everybody is looking at you.',
  playGuide: 'Ask the camels last.',
};

/** For tests, journeys and the bench: a story whose first three steps are saved. */
export function addWrittenDraft(deps: BackendDeps, ownerId: number, change: BotChange = {}): Bot {
  const { name, opening, playGuide } = WRITTEN_DRAFT;
  const stories = createStoryStore(deps);
  const story = stories.add(ownerId, name, {
    description: 'A caravan loses its map.',
    language: 'english',
    targetGender: 'everyone',
    prompt: 'Tell of a crossing of the desert.',
    playGuide,
  });
  // `change` comes last, so it can also replace the opening or the tagline.
  return stories.update(story, { bot: { opening, tagline: 'Find the way', ...change } }).bot;
}
