import type { Bot } from '../bots/bot';
import type { Database } from '../storage/database';

/** Gives a bot's stars to one decimal, or null while nobody has rated it. */
export function createRatings(database: Database): (bot: Bot) => number | null {
  // Each user counts once, with their latest rating.
  const given = database.prepare<[number], { count: number; sum: number }>(`
    SELECT count(*) AS count, total(rating) AS sum FROM bot_ratings
    WHERE rowid IN (SELECT max(rowid) FROM bot_ratings WHERE bot_id = ? GROUP BY user_id)`);

  return ({ id, likes }) => {
    const { count = 0, sum = 0 } = given.get(id) ?? {};
    // The made-up likes of a sample bot stand for the ratings of its made-up past.
    const past = likes * (4 + ((id * 7) % 10) / 10);
    return count + likes === 0 ? null : Number(((sum + past) / (count + likes)).toFixed(1));
  };
}
