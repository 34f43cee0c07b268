/*
 * Keeps one chat language for each user in the database and falls back to English. The list of
 * offered languages feeds the type, the check on reading and writing, and the options shown in the
 * app, so an entry added there reaches all of them.
 */
import type { Database } from '../storage/database';

const ON_OFFER = [
  { value: 'en', label: 'English', description: 'How are you today?' },
  { value: 'hinglish', label: 'Hinglish', description: 'Aaj kaise ho tum?' },
  { value: 'hi', label: 'Hindi', description: 'Aap kaise hain?' },
] as const;

export type ChatLanguage = (typeof ON_OFFER)[number]['value'];

const isOffered = (language: unknown): language is ChatLanguage =>
  ON_OFFER.some(({ value }) => value === language);

/** The language in which each user wants to be answered. */
export interface ChatLanguages {
  of(userId: number): ChatLanguage;
  /** False where the language is not on offer. */
  choose(userId: number, language: unknown): boolean;
}

export function createChatLanguages(database: Database): ChatLanguages {
  database.exec(`
    CREATE TABLE IF NOT EXISTS chat_languages (
      user_id INTEGER PRIMARY KEY, language TEXT NOT NULL
    ) STRICT`);
  // `pluck` makes `get` return the bare language instead of a row, and undefined for a user who
  // has never chosen.
  const chosen = database.prepare('SELECT language FROM chat_languages WHERE user_id = ?').pluck();
  const choose = database.prepare(
    'INSERT OR REPLACE INTO chat_languages (user_id, language) VALUES (?, ?)',
  );
  return {
    of(userId) {
      const language = chosen.get(userId);
      // Also covers a stored language that is no longer on offer: its user gets 'en', and the row
      // stays.
      return isOffered(language) ? language : 'en';
    },
    choose(userId, language) {
      // Nothing is written here, so an earlier choice stays in force.
      if (!isOffered(language)) return false;
      choose.run(userId, language);
      return true;
    },
  };
}

/** As the app's sheet shows them, with the user's own marked. */
export const languagesOnOffer = (chosen: ChatLanguage, origin: string) =>
  ON_OFFER.map((language) => ({
    ...language,
    image: `${origin}/media/home/language-${language.value}.webp`,
    is_selected: language.value === chosen,
  }));
