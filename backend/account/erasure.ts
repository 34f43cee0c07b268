/*
 * Lets a signed-in user erase either their chats and recordings or the whole account, each in one
 * database transaction, so that an error partway undoes the rows already deleted.
 */
import { Hono } from 'hono';
import type { BackendDeps } from '../deps';
import type { User } from '../users/users';
import { deleteUserRows } from './userRows';

export function erasureRoutes({
  accounts,
  bots,
  chats,
  database,
  files,
  requireUser,
  users,
}: BackendDeps): Hono {
  const eraseChats = database.transaction(({ userId }: User) => {
    chats.emptyAllOf(userId);
    // Also recordings that were never sent, or whose chat went before them.
    files.removeAllOf(userId, 'sound');
  });
  const deleteAccount = database.transaction(({ userId, uid }: User) => {
    // Comes before `deleteUserRows`, while the user's bots can still be looked up. These chats may
    // belong to other users.
    for (const { id } of bots.ownedBy(userId)) chats.removeAllWith(id);
    deleteUserRows(database, userId);
    accounts.remove(uid);
    users.markDeleted(uid);
  });

  return new Hono()
    .post('/v1/users/clear-history/', requireUser, (c) => {
      eraseChats(c.get('user'));
      return c.json({ success: true });
    })
    .delete('/v1/users/account-deletion/', requireUser, (c) => {
      deleteAccount(c.get('user'));
      return c.json({ success: true });
    });
}
