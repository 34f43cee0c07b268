import { Hono } from 'hono';
import type { BackendDeps } from '../deps';
import { invalidParameter, readJsonObject } from '../http/errors';
import { isEventName } from '../realtime/clientEvents';
import type { Database } from '../storage/database';

const CHAT_LANGUAGES = [
  { value: 'en', label: 'English', description: 'How are you today?' },
  { value: 'hinglish', label: 'Hinglish', description: 'Aaj kaise ho tum?' },
  { value: 'hi', label: 'Hindi', description: 'Aap kaise hain?' },
];

/** What users set about the app as a whole, and what they think of it. */
export function preferenceRoutes({ database, requireUser, log }: BackendDeps): Hono {
  database.exec(`
    CREATE TABLE IF NOT EXISTS chat_languages (
      user_id INTEGER PRIMARY KEY, language TEXT NOT NULL
    ) STRICT`);
  const app = new Hono();

  app.post('/v1/users/language/', requireUser, async (c) => {
    const { language } = await readJsonObject(c);
    if (!CHAT_LANGUAGES.some(({ value }) => value === language)) {
      throw invalidParameter('Please choose one of the offered languages.');
    }
    database
      .prepare('INSERT OR REPLACE INTO chat_languages (user_id, language) VALUES (?, ?)')
      .run(c.get('user').userId, language);
    return c.json({ success: true });
  });

  app.post('/v1/users/app-rating/', requireUser, async (c) => {
    const { rating, event } = await readJsonObject(c);
    if (!Number.isInteger(rating) || Number(rating) < 1 || Number(rating) > 5) {
      throw invalidParameter('A rating has one to five stars.');
    }
    if (event !== undefined && !isEventName(event)) {
      throw invalidParameter('event must be the name of an event.');
    }
    log(`User ${c.get('user').userId} rated the app: ${rating} of 5 (${event})`);
    return c.json({ success: true });
  });

  return app;
}

/** The languages on offer, with the user's own marked. */
export function chatLanguages(database: Database, userId: number, origin: string) {
  const chosen = database
    .prepare('SELECT language FROM chat_languages WHERE user_id = ?')
    .pluck()
    .get(userId);
  return CHAT_LANGUAGES.map((language, index) => ({
    ...language,
    image: `${origin}/media/home/language-${language.value}.webp`,
    is_selected: chosen ? language.value === chosen : index === 0,
  }));
}
