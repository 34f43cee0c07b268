import type { Bot, BotStatus } from '../bots/bot';
import type { Catalogue } from '../bots/catalogue';
import { VERIFIED_UIDS } from '../content/samples/creators';
import { UNAVAILABLE_DOCS } from '../content/samples/unlisted';
import { mediaUrl } from '../http/caller';
import type { User } from '../users/users';

/** What a user's profile lists under a status, the newest first: also what no feed shows. */
export function storiesOf(bots: Catalogue, userId: number, status: BotStatus): Bot[] {
  return bots
    .ownedBy(userId)
    .filter((bot) => bot.status === status && !UNAVAILABLE_DOCS.has(bot.slug));
}

/** What everybody may know of a user. Only published stories count. */
export function creatorDocument(user: User, bots: Catalogue, origin: string) {
  const published = storiesOf(bots, user.userId, 'live');
  return {
    uuid: user.uid,
    // The app refuses a creator whose name is no text, and reads "." as none.
    name: user.name ?? '.',
    avatar: mediaUrl(origin, user.avatar),
    bio: user.bio,
    is_verified: VERIFIED_UIDS.has(user.uid),
    n_bots: published.length,
    n_plays: published.reduce((sum, bot) => sum + bot.plays, 0),
  };
}

/** A user's own count holds all their stories: the app adds one for a new draft, none for a publish. */
export function ownCreatorDocument(user: User, bots: Catalogue, origin: string) {
  const countOf = (status: BotStatus) => storiesOf(bots, user.userId, status).length;
  const drafts = countOf('draft');
  return {
    ...creatorDocument(user, bots, origin),
    n_bots: countOf('live') + countOf('private') + drafts,
    n_draft_bots: drafts,
  };
}
