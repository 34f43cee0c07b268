import { storageEncryptionKey } from '@/config/buildConfig';
import { logger } from '@/platform/diagnostics/logger';
import { openKeyValueStore } from '@/platform/storage/keyValueStore';
import { IdentityError, identityRequest } from './identityRequest';

/**
 * The identity provider's client: it proves who somebody is, keeps them signed in on this device
 * across restarts and issues the ID tokens that the backend accepts. It knows nothing of the app.
 */
export interface IdentityProvider {
  currentUser(): IdentityUser | null;
  signInWithCustomToken(customToken: string): Promise<IdentityUser>;
  /** Gives what completes the sign-in. Until that is called, whoever is signed in stays so. */
  prepareSignIn(customToken: string): Promise<() => IdentityUser>;
  signInWithGoogle(googleIdToken: string): Promise<IdentityUser>;
  /** Also drops a sign-in that is still on its way. */
  signOut(): Promise<void>;
  /** Reports the current user (or null) soon after the call, and then every change. */
  onAuthStateChanged(listener: AuthStateListener): () => void;
}

export interface IdentityUser {
  readonly uid: string;
  readonly displayName: string | null;
  readonly email: string | null;
  readonly photoUrl: string | null;
  readonly phoneNumber: string | null;
  /** When the account was created, in milliseconds since the epoch. */
  readonly createdAt: number | null;
  /** The ID token at hand while it is valid, or a new one. */
  getIdToken(forceRefresh?: boolean): Promise<string>;
}

type AuthStateListener = (user: IdentityUser | null) => void;

interface Session {
  profile: Omit<IdentityUser, 'getIdToken'>;
  refreshToken: string;
  idToken: string;
  idTokenExpiresAt: number;
}

interface TokenReply {
  id_token: string;
  expires_in: number;
}

interface SignInReply extends TokenReply {
  refresh_token: string;
  user: {
    uid: string;
    display_name: string | null;
    email: string | null;
    photo_url: string | null;
    phone_number: string | null;
    created_at: number | null;
  };
}

const SESSION_KEY = 'session';

const store = openKeyValueStore({ id: 'identity-provider', encryptionKey: storageEncryptionKey });
const listeners = new Set<AuthStateListener>();
let currentUser = restoreUser();
/** Grows with every sign-in and sign-out, so that a late answer cannot undo a newer step. */
let step = 0;

export const identityProvider: IdentityProvider = {
  currentUser: () => currentUser,
  signInWithCustomToken: (customToken) => signIn({ custom_token: customToken }),
  signInWithGoogle: (googleIdToken) => signIn({ google_id_token: googleIdToken }),

  async prepareSignIn(customToken) {
    const session = await requestSession({ custom_token: customToken });
    return () => {
      step += 1;
      return enter(session);
    };
  },

  async signOut() {
    step += 1;
    const refreshToken = storedSession()?.refreshToken;
    store.remove(SESSION_KEY);
    report(null);
    if (refreshToken) void endSession(refreshToken);
  },

  onAuthStateChanged(listener) {
    listeners.add(listener);
    queueMicrotask(() => {
      if (listeners.has(listener)) listener(currentUser);
    });
    return () => {
      listeners.delete(listener);
    };
  },
};

async function signIn(credential: Record<string, string>): Promise<IdentityUser> {
  step += 1;
  const thisStep = step;
  const session = await requestSession(credential);
  if (thisStep !== step) {
    throw new IdentityError('auth/superseded', 'Another sign-in or a sign-out came in between');
  }
  return enter(session);
}

async function requestSession(credential: Record<string, string>): Promise<Session> {
  const reply = await identityRequest<SignInReply>('sign-in', credential);
  return {
    profile: {
      uid: reply.user.uid,
      displayName: reply.user.display_name,
      email: reply.user.email,
      photoUrl: reply.user.photo_url,
      phoneNumber: reply.user.phone_number,
      createdAt: reply.user.created_at,
    },
    refreshToken: reply.refresh_token,
    ...readToken(reply),
  };
}

function enter(session: Session): IdentityUser {
  store.set(SESSION_KEY, JSON.stringify(session));
  const user = createUser(session);
  report(user);
  return user;
}

/** Nobody waits for it: without a network the device has forgotten the token all the same. */
async function endSession(refreshToken: string): Promise<void> {
  try {
    await identityRequest('sign-out', { refresh_token: refreshToken });
  } catch (error) {
    logger.info('The identity provider was not told of the sign-out', error);
  }
}

function report(user: IdentityUser | null): void {
  currentUser = user;
  for (const listener of [...listeners]) listener(user);
}

function createUser(session: Session): IdentityUser {
  let { idToken, idTokenExpiresAt } = session;

  const user: IdentityUser = {
    ...session.profile,
    async getIdToken(forceRefresh = false) {
      if (!forceRefresh && idTokenExpiresAt > Date.now()) return idToken;
      const reply = await identityRequest<TokenReply>('refresh', {
        refresh_token: session.refreshToken,
      });
      ({ idToken, idTokenExpiresAt } = readToken(reply));
      if (user === currentUser) {
        store.set(SESSION_KEY, JSON.stringify({ ...session, idToken, idTokenExpiresAt }));
      }
      return idToken;
    },
  };
  return user;
}

function readToken(reply: TokenReply): Pick<Session, 'idToken' | 'idTokenExpiresAt'> {
  return { idToken: reply.id_token, idTokenExpiresAt: Date.now() + reply.expires_in * 1000 };
}

function restoreUser(): IdentityUser | null {
  const session = storedSession();
  return session && createUser(session);
}

function storedSession(): Session | null {
  try {
    return JSON.parse(store.getString(SESSION_KEY) ?? 'null');
  } catch {
    return null;
  }
}
