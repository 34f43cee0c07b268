/*
 * Fills the comment threads of sample bots, with replies, inside one transaction. A row in
 * `settings` marks the work as done, and authors are turned into users as they come up.
 */
import type { BackendDeps } from '../deps';
import type { Users } from '../users/users';
import { sampleCreator } from './sampleBots';
import { SAMPLE_READERS, SAMPLE_THREADS, type SampleAuthor } from './samples/threads';

const HOUR_MS = 3_600_000;

/** Once in a database's life, since likes, replies and reports hang on them. */
export function addSampleComments({ database, bots, comments, users }: BackendDeps): void {
  const mark = database.prepare(
    `INSERT OR IGNORE INTO settings VALUES ('sample-comments', 'added')`,
  );
  const hoursAgo = (hours: number) => new Date(Date.now() - hours * HOUR_MS).toISOString();

  database.transaction(() => {
    // No change means that the mark was there already. Because it is set within the transaction, a
    // failure takes it back too and the next run starts afresh.
    if (mark.run().changes === 0) return;
    for (const { id: botId, slug } of bots.bySlugs(Object.keys(SAMPLE_THREADS))) {
      for (const { by, hoursOld, replies = [], ...written } of SAMPLE_THREADS[slug] ?? []) {
        const createdOn = hoursAgo(hoursOld);
        const parentId = comments.add({ ...written, botId, authorId: idOf(users, by), createdOn });
        replies.forEach(([author, text, likes], index) => {
          // Spreads replies evenly between the comment and now: under one 12 hours old, two
          // replies are 8 and 4 hours old.
          const createdOn = hoursAgo(hoursOld * (1 - (index + 1) / (replies.length + 1)));
          comments.add({ botId, parentId, authorId: idOf(users, author), text, likes, createdOn });
        });
      }
    }
  })();
}

/**
 * A null author stays null, so the comment has no user.
 */
function idOf(users: Users, author: SampleAuthor | null): number | null {
  if (author === null) return null;
  if (!isReader(author)) return sampleCreator(users, author).userId;
  const { name, avatar } = SAMPLE_READERS[author];
  const { userId } = users.ofClaims({ sub: `reader-${author}` });
  const picture = avatar === null ? null : `/media/avatars/avatar-${avatar}.webp`;
  return users.update(userId, { name, avatar: picture, onboardingCompleted: true }).userId;
}

const isReader = (author: SampleAuthor): author is keyof typeof SAMPLE_READERS =>
  author in SAMPLE_READERS;
