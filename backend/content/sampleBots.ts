/*
 * Writes the sample bots and their creators into the database, in one transaction. Texts and
 * listing are overwritten on each run, while figures already stored are carried over.
 */
import type { Bot, BotType } from '../bots/bot';
import type { BackendDeps } from '../deps';
import type { User, Users } from '../users/users';
import { CHALLENGERS } from './samples/challengers';
import { COMPANIONS } from './samples/companions';
import { SAMPLE_CREATORS, type SampleCreatorId } from './samples/creators';
import type { SampleBot } from './samples/sampleBot';
import { STORIES } from './samples/stories';
import { WITHDRAWN_STORY } from './samples/unlisted';

const SAMPLES: readonly (readonly [BotType, readonly SampleBot[]])[] = [
  ['story', STORIES],
  ['role_play', COMPANIONS],
  ['challenger', CHALLENGERS],
];

/** At every start, so that an older database gets new samples and texts. It keeps its counts. */
export function addSampleBots({
  database,
  bots,
  users,
}: Pick<BackendDeps, 'database' | 'bots' | 'users'>): void {
  database.transaction(() => {
    for (const [type, samples] of SAMPLES) {
      for (const { creator, isNovel = false, ...written } of samples) {
        // Later spreads win: the stored bot, or invented figures for a new id, comes first, then
        // the written texts, then the fixed fields.
        bots.put({
          ...(bots.byId(written.id) ?? pastOf(written.id)),
          ...written,
          type,
          isNovel,
          ownerId: sampleCreator(users, creator).userId,
          status: 'live',
          isListed: true,
          avatar: `/media/characters/${written.slug}.webp`,
          cover: `/media/characters/${written.slug}-cover.webp`,
        });
      }
    }
    // Stands outside the loop, which would mark it 'live' and listed.
    bots.put({ ...WITHDRAWN_STORY, ownerId: sampleCreator(users, 'inkwell').userId });
  })();
}

/**
 * Also resets the creator's profile to the sample's on each call.
 */
export function sampleCreator(users: Users, id: SampleCreatorId): User {
  const { userId } = users.ofClaims({ sub: `creator-${id}` });
  return users.update(userId, { ...SAMPLE_CREATORS[id], onboardingCompleted: true });
}

/** Made-up figures that fall with the id: feeds begin in the order in which the ids mix the types. */
function pastOf(id: number): Pick<Bot, 'plays' | 'messages' | 'likes' | 'createdOn'> {
  // Id 101 has rank 1: 1,118,000 plays, 16 times as many messages, 101,636 likes (plays / 11),
  // created on 7 January 2025.
  const rank = id - 100;
  const plays = Math.round(1_300_000 * 0.86 ** rank);
  return {
    plays,
    messages: plays * (9 + ((rank * 7) % 13)),
    likes: Math.round(plays / (6 + ((rank * 5) % 11))),
    createdOn: new Date(Date.UTC(2025, 0, rank * 7)).toISOString(),
  };
}
