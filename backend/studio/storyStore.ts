import { isDeepStrictEqual } from 'node:util';
import type { Bot } from '../bots/bot';
import type { BotChange } from '../bots/catalogue';
import type { BackendDeps } from '../deps';
import { ApiError } from '../http/errors';

/** What only its author reads of a story. The rest stands in the catalogue. */
export interface StoryNotes {
  description: string;
  language: string;
  targetGender: string;
  prompt: string;
  playGuide: string;
  /** Who is to see the story once it is published. */
  visibility: string;
}

/** The bot's `opening` is the opening message, its `tagline` the short description, its first tag the genre. */
export interface Story extends StoryNotes {
  bot: Bot;
}

export interface StoryStore {
  of(bot: Bot): Story;
  /**
   * Null for a foreign, deleted or unknown slug, which nobody can tell apart. The story bears its
   * present slug, whichever of them was asked for.
   */
  find(slug: string, ownerId: number): Story | null;
  /** Like `find`, but refuses the call. */
  own(slug: string, ownerId: number): Story;
  add(ownerId: number, name: string, notes: Partial<StoryNotes>): Story;
  /** A draft that has just these notes so far: its author never got the answer, and saves again. */
  begun(ownerId: number, name: string, notes: Partial<StoryNotes>): Story | null;
  update(story: Story, change: Partial<StoryNotes> & { bot?: BotChange }): Story;
}

const NO_NOTES: StoryNotes = {
  description: '',
  language: '',
  targetGender: '',
  prompt: '',
  playGuide: '',
  visibility: 'live',
};

/** The stories of the studio. It keeps nothing in memory: each area that needs one makes its own. */
export function createStoryStore({
  bots,
  database,
}: Pick<BackendDeps, 'bots' | 'database'>): StoryStore {
  database.exec(`
    CREATE TABLE IF NOT EXISTS story_notes (
      bot_id INTEGER PRIMARY KEY REFERENCES bots (id) ON DELETE CASCADE,
      description TEXT NOT NULL, language TEXT NOT NULL, target_gender TEXT NOT NULL,
      prompt TEXT NOT NULL, play_guide TEXT NOT NULL
    ) STRICT;
    UPDATE story_notes SET target_gender = 'Male' WHERE target_gender = 'male';
    UPDATE story_notes SET target_gender = 'Female' WHERE target_gender = 'female'`);
  const columns = database.prepare("SELECT name FROM pragma_table_info('story_notes')").pluck();
  if (!columns.all().includes('visibility')) {
    database.exec("ALTER TABLE story_notes ADD COLUMN visibility TEXT NOT NULL DEFAULT 'live'");
  }
  const read = database.prepare<[number], StoryNotes>(`
    SELECT description, language, target_gender AS targetGender, prompt, play_guide AS playGuide,
      visibility
    FROM story_notes WHERE bot_id = ?`);
  const write = database.prepare(`
    INSERT OR REPLACE INTO story_notes
    VALUES (@id, @description, @language, @targetGender, @prompt, @playGuide, @visibility)`);

  const of = (bot: Bot): Story => ({ ...(read.get(bot.id) ?? notesOfSample(bot)), bot });

  function save(bot: Bot, notes: StoryNotes): Story {
    write.run({ ...notes, id: bot.id });
    return of(bot);
  }

  function find(slug: string, ownerId: number): Story | null {
    const bot = bots.byId(bots.bySlug(slug)?.id ?? 0);
    return bot?.ownerId === ownerId && bot.type === 'story' ? of(bot) : null;
  }

  return {
    of,
    find,
    own(slug, ownerId) {
      const story = find(slug, ownerId);
      if (!story) throw new ApiError(403, 'INVALID_BOT', 'This story is no longer available.');
      return story;
    },
    add: database.transaction((ownerId: number, name: string, notes: Partial<StoryNotes>) =>
      save(bots.add({ ownerId, name }), { ...NO_NOTES, ...notes }),
    ),
    begun(ownerId, name, notes) {
      const isBegun = ({ bot, ...written }: Story) =>
        bot.status === 'draft' &&
        bot.name === name &&
        bot.opening === '' &&
        isDeepStrictEqual(written, { ...NO_NOTES, ...notes });
      return bots.ownedBy(ownerId).map(of).find(isBegun) ?? null;
    },
    update: database.transaction<StoryStore['update']>(
      ({ bot: { id } }, { bot = {}, ...notes }) => {
        const { bot: updated, ...kept } = of(bots.update(id, bot));
        return save(updated, { ...kept, ...notes });
      },
    ),
  };
}

/** A sample story never went through the studio, and can be edited there all the same. */
function notesOfSample({ tagline, opening }: Bot): StoryNotes {
  return {
    ...NO_NOTES,
    description: tagline,
    language: 'english',
    targetGender: 'everyone',
    prompt: opening && `${tagline}. The reader decides what happens next.`,
  };
}
