import { type Context, Hono } from 'hono';
import * as v from 'valibot';
import { canOpen } from '../bots/bot';
import type { BackendDeps, SignedIn } from '../deps';
import { unknownBot } from './chatRoutes';
import { readBody } from './requests';

const text = v.pipe(v.string(), v.maxLength(20_000));

const reportSchema = v.object({
  report_text: v.pipe(text, v.trim(), v.nonEmpty()),
  /** Empty for the whole chat, and the device's own for a line that was just typed. */
  message_id: v.nullish(v.pipe(v.union([text, v.number()]), v.transform(String)), ''),
});

const ratingSchema = v.object({
  rating: v.picklist([1, 2, 3, 4, 5]),
  selected_chip: v.nullish(text, ''),
  message: v.nullish(text, ''),
  event: v.nullish(text, 'generic'),
});

/** What users report of a bot, and how they rate it. */
export function feedbackRoutes({ bots, database, requireUser }: BackendDeps): Hono {
  const common = `user_id INTEGER NOT NULL REFERENCES users (user_id) ON DELETE CASCADE,
    bot_id INTEGER NOT NULL REFERENCES bots (id) ON DELETE CASCADE,
    created_on TEXT NOT NULL`;
  database.exec(`
    CREATE TABLE IF NOT EXISTS bot_reports (${common}, report_text TEXT, message_id TEXT) STRICT;
    CREATE TABLE IF NOT EXISTS bot_ratings (
      ${common}, rating INTEGER, selected_chip TEXT, message TEXT, event TEXT
    ) STRICT`);
  const addReport = database.prepare(
    'INSERT INTO bot_reports VALUES (@userId, @botId, @now, @report_text, @message_id)',
  );
  const addRating = database.prepare(
    'INSERT INTO bot_ratings VALUES (@userId, @botId, @now, @rating, @selected_chip, @message, @event)',
  );

  function subjectOf(c: Context<SignedIn>) {
    const { userId } = c.get('user');
    const bot = bots.bySlug(c.req.param('slug') ?? '');
    if (!bot || !canOpen(bot, userId)) throw unknownBot();
    return { userId, botId: bot.id, now: new Date().toISOString() };
  }

  return new Hono()
    .post('/v1.1/bots/:slug/report/', requireUser, async (c) => {
      addReport.run({ ...(await readBody(c, reportSchema)), ...subjectOf(c) });
      return c.json({ success: true });
    })
    .post('/v1/bots/:slug/user-rating/', requireUser, async (c) => {
      addRating.run({ ...(await readBody(c, ratingSchema)), ...subjectOf(c) });
      return c.json({ success: true });
    });
}
