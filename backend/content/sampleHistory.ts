/*
 * Gives the staff account a past of chats, played day by day from the oldest to yesterday. A mark
 * in `settings`, set in the same transaction, keeps it from running twice.
 */
import { Conversation } from '../chat/Conversation';
import { playChat } from '../chat/seeding';
import type { BackendDeps } from '../deps';
import { sampleUser } from './sampleAccounts';
import { WITHDRAWN_STORY } from './samples/unlisted';

const DAYS = 45;
const CHARACTERS = [
  'meera-stargazer',
  'kabir-after-rain',
  'captain-rook',
  'pip-garden-robot',
  'lord-vesper',
];

/** In days ago: every character, a single message, and only a story that was withdrawn since. */
const BUSY_DAY = 1;
const QUIET_DAY = 2;
const WITHDRAWN_DAY = 3;

/** The staff account wrote on each of 45 days. Once in a database's life, so that erasing lasts. */
export function addSampleHistory(deps: BackendDeps): void {
  const { database, bots, chats } = deps;
  const mark = database.prepare(
    `INSERT OR IGNORE INTO settings VALUES ('sample-history', 'added')`,
  );
  database.transaction(() => {
    if (mark.run().changes === 0) return;
    const user = sampleUser(deps, 'staff');
    for (let daysAgo = DAYS; daysAgo >= 1; daysAgo -= 1) {
      for (const [slug, turns] of chatsOfDay(daysAgo)) {
        playChat(deps, user, slug, turns, noonOf(daysAgo));
      }
    }
    // Needs the withdrawn story to be stored already; without it that day stays empty and the rest
    // is still kept.
    const withdrawn = bots.byId(WITHDRAWN_STORY.id);
    if (!withdrawn) return;
    new Conversation(chats, user, withdrawn).receive(
      { kind: 'lines', lines: ['Who wrote this letter?', 'And how does it end?'] },
      noonOf(WITHDRAWN_DAY),
    );
  })();
}

function chatsOfDay(daysAgo: number): [slug: string, turns: number][] {
  if (daysAgo === WITHDRAWN_DAY) return [];
  if (daysAgo === BUSY_DAY) return CHARACTERS.map((slug, index) => [slug, 5 - index]);
  // Rotates the cast: 7 days ago starts at index 2 and takes two characters with 2 turns each. The
  // slice stops at the list's end, so 9 days ago gets one, not two.
  const first = daysAgo % CHARACTERS.length;
  if (daysAgo === QUIET_DAY) return CHARACTERS.slice(0, 1).map((slug) => [slug, 1]);
  return CHARACTERS.slice(first, first + 1 + (daysAgo % 2)).map((slug) => [
    slug,
    1 + (daysAgo % 3),
  ]);
}

function noonOf(daysAgo: number): Date {
  const now = new Date();
  // Local noon. Days below 1 roll into earlier months: 5 days before 3 March is day -2, in
  // February.
  return new Date(now.getFullYear(), now.getMonth(), now.getDate() - daysAgo, 12);
}
