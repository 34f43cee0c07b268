import type { Bot } from '../bots/bot';
import type { BackendDeps } from '../deps';
import { sendNotice } from '../notifications/notices';
import { createSubscriptions } from './subscriptions';

/** Tells a creator's subscribers of each story once: when everybody can read it for the first time. */
export function createNewStoryNotices({
  database,
  pushMessages,
  users,
}: Pick<BackendDeps, 'database' | 'pushMessages' | 'users'>): (story: Bot) => void {
  const subscriptions = createSubscriptions(database);
  // Whatever is public by now is no news any more.
  database.exec(`
    CREATE TABLE IF NOT EXISTS announced_stories (
      bot_id INTEGER PRIMARY KEY REFERENCES bots (id) ON DELETE CASCADE
    ) STRICT;
    INSERT OR IGNORE INTO announced_stories SELECT id FROM bots WHERE status = 'live'`);
  const announce = database.prepare('INSERT OR IGNORE INTO announced_stories VALUES (?)');

  return ({ id, status, ownerId, name, slug }) => {
    if (status !== 'live' || announce.run(id).changes === 0) return;
    const creator = users.byId(ownerId)?.name ?? 'A creator';
    for (const subscriberId of subscriptions.subscribersOf(ownerId)) {
      sendNotice(pushMessages, subscriberId, {
        title: `${creator} has a new story`,
        body: name,
        link: `app://mirelo/chat/${slug}`,
      });
    }
  };
}
