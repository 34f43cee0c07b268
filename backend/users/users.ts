/*
 * Stores the accounts and finds them by number or by the identity provider's id. A user's row is
 * made from the token's claims at the first call; afterwards only `update` changes it. Rows pass
 * through `fromRow` on the way out and values through `toColumn` on the way in, because SQLite has
 * no booleans. Deleted ids stand in a table of their own that outlasts the user's row.
 */
import { ApiError } from '../http/errors';
import type { IdTokenClaims } from '../identity/tokens';
import type { Database } from '../storage/database';

export interface User {
  userId: number;
  /** The identity provider's id. */
  uid: string;
  name: string | null;
  email: string | null;
  phone: string | null;
  photo: string | null;
  /** A path of this server (see `mediaUrl`). */
  avatar: string | null;
  bio: string | null;
  gender: string | null;
  age: number | null;
  onboardingCompleted: boolean;
  /** ISO 8601. */
  signedUpOn: string;
}

/**
 * An absent or undefined field is left alone, while null empties it. The ids and the sign-up date
 * cannot be changed.
 */
export type UserChange = Partial<Omit<User, 'userId' | 'uid' | 'signedUpOn'>>;

export interface Users {
  /** The user of these claims, created at the first call after a first sign-in; a 401 if deleted. */
  ofClaims(claims: Omit<IdTokenClaims, 'iat' | 'exp'>, signedUpOn?: Date): User;
  byId(userId: number): User | null;
  byUid(uid: string): User | null;
  update(userId: number, change: UserChange): User;
  /** Tokens outlive their account, and must not bring it back. */
  markDeleted(uid: string): void;
  isDeleted(uid: string): boolean;
}

/**
 * `update` builds its SQL from these names. The `Record` type makes the compiler ask for a column
 * whenever `UserChange` gains a field.
 */
const COLUMNS: Record<keyof UserChange, string> = {
  name: 'name',
  email: 'email',
  phone: 'phone',
  photo: 'photo',
  avatar: 'avatar',
  bio: 'bio',
  gender: 'gender',
  age: 'age',
  onboardingCompleted: 'onboarding_completed',
};

const SELECT = `
  SELECT user_id AS userId, uid, name, email, phone, photo, avatar, bio, gender, age,
    onboarding_completed AS onboardingCompleted, signed_up_on AS signedUpOn
  FROM users`;

export function createUsers(database: Database): Users {
  database.exec(`
    CREATE TABLE IF NOT EXISTS users (
      user_id INTEGER PRIMARY KEY AUTOINCREMENT,
      uid TEXT NOT NULL UNIQUE,
      name TEXT, email TEXT, phone TEXT, photo TEXT, avatar TEXT, bio TEXT, gender TEXT,
      age INTEGER,
      onboarding_completed INTEGER NOT NULL DEFAULT 0,
      signed_up_on TEXT NOT NULL
    ) STRICT;
    CREATE TABLE IF NOT EXISTS deleted_users (uid TEXT PRIMARY KEY) STRICT`);
  // Marking the same id twice is harmless, as the second insert is ignored.
  const markDeleted = database.prepare('INSERT OR IGNORE INTO deleted_users VALUES (?)');
  const selectDeleted = database.prepare('SELECT 1 FROM deleted_users WHERE uid = ?');
  const isDeleted = (uid: string) => selectDeleted.get(uid) !== undefined;
  const selectByUid = database.prepare(`${SELECT} WHERE uid = ?`);
  const selectById = database.prepare(`${SELECT} WHERE user_id = ?`);
  // Should the uid already have a row, the insert does nothing and the existing user is kept.
  const insert = database.prepare(`
    INSERT INTO users (uid, name, email, phone, photo, signed_up_on) VALUES (?, ?, ?, ?, ?, ?)
    ON CONFLICT (uid) DO NOTHING`);

  function byId(userId: number): User | null {
    return fromRow(selectById.get(userId));
  }

  return {
    byId,
    isDeleted,
    markDeleted: (uid) => void markDeleted.run(uid),
    byUid: (uid) => fromRow(selectByUid.get(uid)),

    ofClaims({ sub, name, email, phone_number, picture }, signedUpOn = new Date()) {
      const known = fromRow(selectByUid.get(sub));
      // A known user is returned as stored, so a name or picture that has changed in the token is
      // not taken over. The deletion mark is looked up only when there is no row.
      if (known) return known;
      if (isDeleted(sub)) throw new ApiError(401, 'UNAUTHORIZED', 'This account was deleted.');
      insert.run(
        sub,
        name ?? null,
        email ?? null,
        phone_number ?? null,
        picture ?? null,
        signedUpOn.toISOString(),
      );
      // Reading the row back supplies the number that the database has assigned.
      return required(fromRow(selectByUid.get(sub)), sub);
    },

    update(userId, change) {
      const fields = (Object.keys(change) as (keyof UserChange)[]).filter(
        (field) => change[field] !== undefined,
      );
      // Without this check an empty change would give an UPDATE with nothing to set, which is
      // invalid SQL.
      if (fields.length > 0) {
        // A change of name and age gives `name = ?, age = ?`. The values follow in the same order,
        // as both lists come from `fields`.
        const assignments = fields.map((field) => `${COLUMNS[field]} = ?`).join(', ');
        const values = fields.map((field) => toColumn(change[field]));
        database
          .prepare(`UPDATE users SET ${assignments} WHERE user_id = ?`)
          .run(...values, userId);
      }
      // An unknown id updates no row and raises no error in the database; it is this line that
      // throws.
      return required(byId(userId), userId);
    },
  };
}

function toColumn(value: string | number | boolean | null | undefined) {
  return typeof value === 'boolean' ? Number(value) : value;
}

/**
 * Takes undefined, which a query without a result gives, and makes it null. `onboardingCompleted`
 * comes as 0 or 1 and becomes a boolean.
 */
function fromRow(row: unknown): User | null {
  if (!row) return null;
  const user = row as Omit<User, 'onboardingCompleted'> & { onboardingCompleted: number };
  return { ...user, onboardingCompleted: user.onboardingCompleted === 1 };
}

/**
 * For places where the user has to exist. It throws a plain error and not an `ApiError`, since a
 * missing row there is no mistake in the request's fields.
 */
function required(user: User | null, id: string | number): User {
  if (!user) throw new Error(`There is no user ${id}.`);
  return user;
}
