/** @jest-environment node */
import { createCatalogue } from '../bots/catalogue';
import { IN_MEMORY, openDatabase } from '../storage/database';
import { createStoryStore } from '../studio/storyStore';
import { createScriptFor } from './scriptFor';

test('a story is played by what only its author reads, too', () => {
  const database = openDatabase(IN_MEMORY);
  const deps = { database, bots: createCatalogue(database) };
  const prompt = 'Nisha says little. She is looking for the violin.';
  const { bot } = createStoryStore(deps).add(1, 'Untitled', { prompt });
  expect(JSON.stringify(createScriptFor(deps)(bot))).toMatch(/violin.*Nisha/);
  database.close();
});
