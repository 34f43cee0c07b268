import { randomBytes, randomUUID } from 'node:crypto';
import type { Database } from '../storage/database';
import { hashOfToken, type IdentityProfile } from './tokens';

export interface Account {
  uid: string;
  name: string | null;
  email: string | null;
  picture: string | null;
  phoneNumber: string | null;
  /** Milliseconds since the epoch. */
  createdAt: number;
}

/** What a sign-in method knows of the person: a phone number or an e-mail address finds them again. */
export type Profile = { name?: string; picture?: string } & (
  | { phoneNumber: string }
  | { email: string }
);

export interface Accounts {
  /** The account with this phone number or e-mail address, created at its first sign-in. */
  signIn(profile: Profile): { account: Account; isNew: boolean };
  ofUid(uid: string): Account | null;
  /** A token that stands for the account until either ends; only its hash is kept. */
  issueRefreshToken(uid: string): string;
  ofRefreshToken(token: string): Account | null;
  endRefreshToken(token: string): void;
  /** With its refresh tokens. The same person can sign in again, under a new id. */
  remove(uid: string): void;
}

const SELECT = `
  SELECT uid, name, email, picture, phone_number AS phoneNumber, created_at AS createdAt
  FROM identity_accounts`;

export function createAccounts(database: Database): Accounts {
  database.exec(`
    CREATE TABLE IF NOT EXISTS identity_accounts (
      uid TEXT PRIMARY KEY,
      name TEXT, email TEXT UNIQUE, picture TEXT, phone_number TEXT UNIQUE,
      created_at INTEGER NOT NULL
    ) STRICT;
    CREATE TABLE IF NOT EXISTS identity_refresh_tokens (
      token_hash TEXT PRIMARY KEY,
      uid TEXT NOT NULL REFERENCES identity_accounts (uid) ON DELETE CASCADE
    ) STRICT`);
  const selectByProfile = database.prepare(
    `${SELECT} WHERE phone_number = @phoneNumber OR email = @email`,
  );
  const selectByUid = database.prepare(`${SELECT} WHERE uid = ?`);
  const selectByToken = database.prepare(
    `${SELECT} WHERE uid = (SELECT uid FROM identity_refresh_tokens WHERE token_hash = ?)`,
  );
  const insert = database.prepare(`
    INSERT INTO identity_accounts (uid, name, email, picture, phone_number, created_at)
    VALUES (@uid, @name, @email, @picture, @phoneNumber, @createdAt)`);
  const insertToken = database.prepare(
    'INSERT INTO identity_refresh_tokens (token_hash, uid) VALUES (?, ?)',
  );
  const removeToken = database.prepare('DELETE FROM identity_refresh_tokens WHERE token_hash = ?');
  const remove = database.prepare('DELETE FROM identity_accounts WHERE uid = ?');

  return {
    signIn(profile) {
      const details = { name: null, email: null, picture: null, phoneNumber: null, ...profile };
      const known = selectByProfile.get(details) as Account | undefined;
      if (known) return { account: known, isNew: false };

      const uid = randomUUID().replaceAll('-', '').slice(0, 28);
      const account: Account = { ...details, uid, createdAt: Date.now() };
      insert.run(account);
      return { account, isNew: true };
    },

    ofUid: (uid) => (selectByUid.get(uid) as Account | undefined) ?? null,

    issueRefreshToken(uid) {
      const token = randomBytes(32).toString('base64url');
      insertToken.run(hashOfToken(token), uid);
      return token;
    },

    ofRefreshToken(token) {
      return (selectByToken.get(hashOfToken(token)) as Account | undefined) ?? null;
    },

    endRefreshToken: (token) => void removeToken.run(hashOfToken(token)),

    remove: (uid) => void remove.run(uid),
  };
}

/** What an ID token tells of the account. */
export function identityProfileOf({ name, email, picture, phoneNumber }: Account): IdentityProfile {
  return {
    name: name ?? undefined,
    email: email ?? undefined,
    picture: picture ?? undefined,
    phone_number: phoneNumber ?? undefined,
  };
}
