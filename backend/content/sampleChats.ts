import { DAY_MS } from '../chat/Conversation';
import { fillChat, playChat } from '../chat/seeding';
import type { BackendDeps } from '../deps';
import { sampleUser } from './sampleAccounts';
import { SAMPLE_DRAFT } from './samples/unlisted';

/** With Nani Tara's they are one more than a page of the list holds. */
const CHATS: readonly (readonly [slug: string, turns: number, daysAgo: number])[] = [
  // The next line is the 25th, after which the app asks for a rating.
  ['meera-stargazer', 24, 0.01],
  ['the-last-lighthouse', 3, 0.03],
  ['kabir-after-rain', 4, 1],
  ['fennick-riddle-fox', 1, 1.02],
  [SAMPLE_DRAFT.slug, 1, 2],
  ['captain-rook', 5, 3],
  ['zoya-case-no-9', 5, 5],
  ['lord-vesper', 3, 9],
  ['pip-garden-robot', 6, 20],
  ['professor-hoot', 2, 45],
  ['queen-of-the-monsoon-sea', 2, 120],
  ['mabel-the-ghost', 3, 400],
];

/** Once in a database's life: what the account deletes stays deleted. */
export function addSampleChats(deps: BackendDeps): void {
  const { database, bots } = deps;
  const mark = database.prepare(`INSERT OR IGNORE INTO settings VALUES ('sample-chats', 'added')`);
  database.transaction(() => {
    if (mark.run().changes === 0) return;
    const user = sampleUser(deps, 'asha');
    bots.put({ ...SAMPLE_DRAFT, ownerId: user.userId });
    fillChat(deps, user, 'nani-tara', 130, 2 * 365);
    for (const [slug, turns, daysAgo] of CHATS) {
      playChat(deps, user, slug, turns, new Date(Date.now() - daysAgo * DAY_MS));
    }
  })();
}
