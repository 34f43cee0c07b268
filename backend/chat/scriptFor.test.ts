/** @jest-environment node */
import { createCatalogue } from '../bots/catalogue';
import { IN_MEMORY, openDatabase } from '../storage/database';
import { createStoryStore } from '../studio/storyStore';
import { createScriptFor } from './scriptFor';

test('a story is played by what only its author reads, too', () => {
  const database = openDatabase(IN_MEMORY);
  const deps = { database, bots: createCatalogue(database) };
  const prompt = 'You are Nisha. It is a bedtime story.';
  const { bot } = createStoryStore(deps).add(1, 'Untitled', { prompt });
  // No drawn content is passed, so the prompt has to come from the story store. The title holds
  // neither name, and "Good Night" is not in the prompt either: the script must add it.
  expect(JSON.stringify(createScriptFor(deps)(bot))).toMatch(/Nisha.*Good Night/);
  database.close();
});
