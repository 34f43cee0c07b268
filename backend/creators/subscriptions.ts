/*
 * Keeps who subscribed to whom as rows of one table, where the presence of a pair is the whole
 * state, so that the creator routes and the new-story notices can each create an instance on the
 * same database and still agree.
 */
import type { Database } from '../storage/database';

/** Who wants to hear of whose new stories. */
export function createSubscriptions(database: Database) {
  database.exec(`
    CREATE TABLE IF NOT EXISTS subscriptions (
      subscriber_id INTEGER NOT NULL REFERENCES users (user_id) ON DELETE CASCADE,
      creator_id INTEGER NOT NULL REFERENCES users (user_id) ON DELETE CASCADE,
      PRIMARY KEY (subscriber_id, creator_id)
    ) STRICT`);
  const pair = 'subscriber_id = ? AND creator_id = ?';
  const select = database.prepare(`SELECT 1 FROM subscriptions WHERE ${pair}`);
  // `pluck` makes `all` return bare ids instead of row objects.
  const selectSubscribers = database
    .prepare<[number], number>('SELECT subscriber_id FROM subscriptions WHERE creator_id = ?')
    .pluck();
  const insert = database.prepare('INSERT OR IGNORE INTO subscriptions VALUES (?, ?)');
  const remove = database.prepare(`DELETE FROM subscriptions WHERE ${pair}`);

  return {
    has: (subscriberId: number, creatorId: number) =>
      select.get(subscriberId, creatorId) !== undefined,
    subscribersOf: (creatorId: number) => selectSubscribers.all(creatorId),
    // Repeating a state is harmless: the insert ignores an existing pair, and the delete finds
    // nothing to remove.
    set: (subscriberId: number, creatorId: number, isActive: boolean) =>
      void (isActive ? insert : remove).run(subscriberId, creatorId),
  };
}
