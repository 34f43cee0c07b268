/*
 * Turns short hand-written story rows into complete bot records and stores them under sample
 * accounts. A marker row in the settings table decides whether anything happens, and the marker
 * and the stories are written in one transaction. One counter hands out ids across all the owners,
 * and a story's play count and creation date are worked out from its id. The order of the shelving
 * calls and of the rows therefore fixes those values, so they come out the same on every fresh
 * database.
 */
import type { Bot, BotStatus } from '../bots/bot';
import { slugStemOf } from '../bots/catalogue';
import { DAY_MS } from '../chat/Conversation';
import type { BackendDeps } from '../deps';
import { sampleUser } from './sampleAccounts';
import { sampleCreator } from './sampleBots';
import {
  BACK_CATALOGUE,
  NAMELESS_STORIES,
  type ShelfStory,
  STAFF_STORIES,
} from './samples/backCatalogue';

type Deps = Pick<BackendDeps, 'accounts' | 'bots' | 'database' | 'users'>;

/**
 * The place of a story is its id minus this number, so the first has place 0. The hand-written
 * sample bots have ids from 101 to 147, well below this range, so the two sets do not collide.
 */
const FIRST_ID = 1001;
/**
 * Months count from zero in Date.UTC, so 11 is December and this is midnight UTC on 20 December
 * 2024. A fixed date keeps the results independent of the day on which the database is filled.
 */
const NEWEST_STORY_AT = Date.UTC(2024, 11, 20);

/**
 * Fills the profiles of creators with stories that no feed lists. Once in a database's life: what an
 * account deletes stays deleted.
 */
export function addSampleShelves(deps: Deps): void {
  const { database, bots, users } = deps;
  const mark = database.prepare(
    `INSERT OR IGNORE INTO settings VALUES ('sample-shelves', 'added')`,
  );
  // Shared by all the calls of shelve below and not reset between owners. The 70 rows of the back
  // catalogue get 1001 to 1070, the two nameless stories 1071 and 1072, and the staff stories 1073
  // to 1080. A row inserted in the middle moves the id, date and plays of those after it.
  let id = FIRST_ID;
  const shelve = (ownerId: number, status: BotStatus, stories: readonly ShelfStory[]) => {
    for (const story of stories) bots.put({ ...botOf(id++, story, status), ownerId });
  };

  database.transaction(() => {
    // The insert is ignored when the marker is already there, so it reports no changes and nothing
    // else runs. It sits inside the transaction so that an error further down also undoes the
    // marker. Were it set beforehand, a failed first run would leave the shelves empty for good.
    if (mark.run().changes === 0) return;
    // The result is dropped on purpose: no story is shelved for this creator, whose profile stays
    // empty.
    sampleCreator(users, 'newcomer');
    shelve(sampleCreator(users, 'inkwell').userId, 'live', BACK_CATALOGUE);
    shelve(sampleCreator(users, 'nameless').userId, 'live', NAMELESS_STORIES);
    // The order matters for the ids: live stories get 1073 to 1076, private ones 1077 and 1078,
    // drafts 1079 and 1080. A new status would have to be added to this list by hand, since the
    // compiler demands it only in STAFF_STORIES.
    for (const status of ['live', 'private', 'draft'] as const) {
      shelve(sampleUser(deps, 'staff').userId, status, STAFF_STORIES[status]);
    }
  })();
}

/**
 * Builds everything but the owner, which shelve adds. It reads no clock and no random source, so
 * the same id, row and status give the same record. A null picture passes through the && and
 * leaves both avatar and cover null.
 */
function botOf(id: number, story: ShelfStory, status: BotStatus): Omit<Bot, 'ownerId'> {
  const [name, tagline, tags, picture] = story;
  // Place 0 is the newest story, and every further place is nine days older. Place 0 also gets 29
  // squared times 9 plus 3, which is 7572 plays, hence 90864 messages and 841 likes. Place 1 gets
  // 66 squared times 9 plus 3, or 39207, so the older story is the more played. Place 5 gives 0
  // for all three figures, as does anything that is not live.
  const place = id - FIRST_ID;
  // Scattered, so that the two orders differ; nobody has played every eleventh.
  const plays = status !== 'live' || place % 11 === 5 ? 0 : 3 + ((place * 37 + 29) % 71) ** 2 * 9;
  return {
    id,
    slug: slugStemOf(name),
    status,
    isListed: false,
    type: 'story',
    isNovel: false,
    name,
    tagline,
    tags,
    opening: `*${tagline}.*\n\nThat is all anybody knows so far. Where do you begin?`,
    avatar: picture && `/media/characters/${picture}.webp`,
    cover: picture && `/media/characters/${picture}-cover.webp`,
    dominantColor: null,
    plays,
    messages: plays * 12,
    likes: Math.round(plays / 9),
    createdOn: new Date(NEWEST_STORY_AT - place * 9 * DAY_MS).toISOString(),
  };
}
