import { type ConfigOverrides, ONE_TIME_EVENTS } from '../backend/config/config';
import {
  SAMPLE_ACCOUNTS,
  type SampleAccountId,
  sampleUser,
} from '../backend/content/sampleAccounts';
import type { Backend } from '../backend/createBackend';
import { markFired } from '../backend/realtime/clientEvents';
import type { User } from '../backend/users/users';
import { builtStorageKey } from '../scripts/settings';
import { createStoreCipher } from '../src/platform/storage/storeCipher';

/**
 * Nothing comes up over the home screen by itself. A journey that wants the prompts overrides
 * `homePrompts`; one that wants the streak's banner gives its user a history.
 */
export const QUIET_HOME: ConfigOverrides = { homePrompts: false, streaksForAll: false };

const APP_STORE = process.env.EXPO_PUBLIC_STORAGE_ID ?? 'app-companion';
/** What the device, not the backend, remembers of the hints that show once. */
const SEEN_HINTS = [
  { store: APP_STORE, key: 'chat_theme_tooltip_seen', value: '1' },
  { store: `${APP_STORE}-documents`, key: 'AUTO_REPLY_COACHMARK_DISMISSED', value: 'true' },
  { store: `${APP_STORE}-documents`, key: 'SCENEFEED_COACHMARK_DISMISSED', value: 'true' },
];

/**
 * The `storageState` of a browser in which the identity provider remembers this account, which has
 * its profile. The app restores its own session from that, as after any restart.
 */
export function signedInState({ deps, url }: Backend, id: SampleAccountId, prompts = false) {
  sampleUser(deps, id);
  const { account } = deps.accounts.signIn(SAMPLE_ACCOUNTS[id].identity);
  const { name, picture, ...profile } = account;
  const session = {
    profile: { ...profile, displayName: name, photoUrl: picture },
    refreshToken: deps.accounts.issueRefreshToken(account.uid),
    idToken: '',
    idTokenExpiresAt: 0,
  };
  const { seal } = createStoreCipher(builtStorageKey());
  const seenHints = (prompts ? [] : SEEN_HINTS).map(({ store, key, value }) => ({
    name: `${store}/${key}`,
    value: seal(key, value),
  }));
  const identity = {
    name: 'identity-provider/journey',
    value: seal('session', JSON.stringify(session)),
  };
  return { cookies: [], origins: [{ origin: url, localStorage: [identity, ...seenHints] }] };
}

/** The user has seen all that the app shows once and unasked. */
export function silencePrompts({ deps }: Backend, { userId }: User): void {
  for (const event of ONE_TIME_EVENTS.filter((name) => name.startsWith('first_time_'))) {
    markFired(deps.database, userId, event);
  }
}
