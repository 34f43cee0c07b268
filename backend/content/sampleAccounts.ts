import type { BackendDeps } from '../deps';
import { identityProfileOf, type Profile } from '../identity/identityAccounts';
import type { User } from '../users/users';

interface SampleAccount {
  /** With an e-mail address it stands in the Google chooser, with a number it is Truecaller's. */
  identity: Profile;
  /** What it holds at first, in the line that the chooser and the README show. */
  holds: string;
  profile: Pick<User, 'gender' | 'age'>;
  /** Has its profile from the first start. The others get it only in journeys. */
  isOnboarded?: true;
}

const NEW = 'New: begins by creating a profile';

export const SAMPLE_ACCOUNTS = {
  asha: {
    identity: { name: 'Asha Verma', email: 'asha.verma@example.com' },
    holds: 'Has a profile and 13 chats',
    profile: { gender: 'Female', age: 24 },
    isOnboarded: true,
  },
  kabir: {
    identity: { name: 'Kabir Rao', email: 'kabir.rao@example.com' },
    holds: NEW,
    profile: { gender: 'Male', age: 31 },
  },
  noor: {
    identity: { name: 'Noor Haddad', email: 'noor.haddad@example.com' },
    holds: 'New: is welcomed with coins',
    profile: { gender: 'Female', age: 28 },
  },
  staff: {
    identity: { name: 'Tara Nair', email: 'tara.nair@mirelo.example' },
    holds: 'Staff: 8 stories, 45 days of history',
    profile: { gender: 'Female', age: 33 },
    isOnboarded: true,
  },
  ishaan: {
    identity: { name: 'Ishaan Mehta', phoneNumber: '+919000000017' },
    holds: NEW,
    profile: { gender: 'Male', age: 25 },
  },
} satisfies Record<string, SampleAccount>;

/** Longer than any history of the samples. */
const TIME_HERE_MS = 60 * 86_400_000;

export type SampleAccountId = keyof typeof SAMPLE_ACCOUNTS;
type Deps = Pick<BackendDeps, 'accounts' | 'users'>;

export function addSampleProfiles(deps: Deps): void {
  for (const id of Object.keys(SAMPLE_ACCOUNTS) as SampleAccountId[]) {
    if ('isOnboarded' in SAMPLE_ACCOUNTS[id]) sampleUser(deps, id);
  }
}

/**
 * The user of a sample account, who has a profile from now on, and has been here for a while. One
 * that exists is left alone.
 */
export function sampleUser({ accounts, users }: Deps, id: SampleAccountId): User {
  const { identity, profile } = SAMPLE_ACCOUNTS[id];
  const { account } = accounts.signIn(identity);
  const signedUpOn = new Date(Date.now() - TIME_HERE_MS);
  const user = users.ofClaims({ sub: account.uid, ...identityProfileOf(account) }, signedUpOn);
  if (user.onboardingCompleted) return user;
  return users.update(user.userId, { ...profile, onboardingCompleted: true });
}
