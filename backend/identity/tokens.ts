import { createHash, createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import { type Database, settingOrCreate } from '../storage/database';

export interface IdentityProfile {
  name?: string;
  email?: string;
  picture?: string;
  phone_number?: string;
}

/** What an ID token says; the times are seconds since the epoch. */
export interface IdTokenClaims extends IdentityProfile {
  sub: string;
  iat: number;
  exp: number;
}

export interface IdTokenOptions {
  profile?: IdentityProfile;
  lifetimeSeconds?: number;
}

export interface Tokens {
  issueIdToken(uid: string, options?: IdTokenOptions): string;
  /** The claims of a token that was signed here and has not expired, else null. */
  verifyIdToken(token: string): IdTokenClaims | null;
}

export const ID_TOKEN_LIFETIME_SECONDS = 3600;
const HEADER = encode({ alg: 'HS256', typ: 'JWT' });

export function createTokens(database: Database, now: () => number = Date.now): Tokens {
  const secret = settingOrCreate(database, 'id_token_secret', () =>
    randomBytes(32).toString('base64url'),
  );
  const sign = (content: string) => createHmac('sha256', secret).update(content).digest();
  const seconds = () => Math.floor(now() / 1000);

  return {
    issueIdToken(uid, { profile = {}, lifetimeSeconds = ID_TOKEN_LIFETIME_SECONDS } = {}) {
      const iat = seconds();
      const content = `${HEADER}.${encode({ ...profile, sub: uid, iat, exp: iat + lifetimeSeconds })}`;
      return `${content}.${sign(content).toString('base64url')}`;
    },

    verifyIdToken(token) {
      const [header, payload, signature, ...rest] = token.split('.');
      if (header !== HEADER || !payload || !signature || rest.length > 0) return null;
      const expected = sign(`${header}.${payload}`);
      const given = Buffer.from(signature, 'base64url');
      if (given.length !== expected.length || !timingSafeEqual(given, expected)) return null;
      const claims: IdTokenClaims = JSON.parse(Buffer.from(payload, 'base64url').toString());
      return claims.exp > seconds() ? claims : null;
    },
  };
}

/** The token in the value of an "Authorization" header. */
export function bearerToken(authorization: unknown): string | null {
  if (typeof authorization !== 'string') return null;
  return /^Bearer (\S+)$/i.exec(authorization)?.[1] ?? null;
}

/** What is stored of a random token, so that the database holds none that works. */
export function hashOfToken(token: string): string {
  return createHash('sha256').update(token).digest('hex');
}

function encode(value: object): string {
  return Buffer.from(JSON.stringify(value)).toString('base64url');
}
