import { ASYNC_STORAGE_KEYS, documentStore } from '@/platform/storage/documentStore';
import { getItem, MMKV_KEYS } from '@/platform/storage/storage';
import { isRecord } from '@/values/records';
import { guarded } from './guarded';
import { readUserConfig, type UserConfig } from './userConfigSchema';

/** Whose document it is: by the backend's user id ("db") or the identity provider's. */
interface Owner {
  type: 'db' | 'firebase';
  id: string;
}

interface Envelope {
  version: typeof ENVELOPE_VERSION;
  owner: Owner;
  /** The payload of the user configuration. */
  config?: unknown;
  /** The payload of every other document. */
  value?: unknown;
}

/** Whether the session that produced the data is still the running one. */
type SessionTest = () => boolean;

/** What the user has entered into the profile form so far. */
export interface OnboardingProgress {
  name: string;
  gender: string;
  age: number;
  updatedAt: number;
}

const USER_CONFIG_KEY = 'userConfig';
const ONBOARDING_COMPLETED_KEY = 'onboardingCompleted';
const ENVELOPE_VERSION = 1;

let lastMutation: Promise<unknown> = Promise.resolve();

/** The stored configuration of the signed-in user; never that of another account. */
export function getUserConfig(): Promise<UserConfig | null> {
  return guarded('Error getting user config:', null, async () => {
    const stored = await readDocument(USER_CONFIG_KEY);
    if (isEnvelope(stored) && isPresent(stored.config)) {
      return isCurrentOwner(stored.owner) ? readUserConfig(stored.config) : null;
    }
    if (!isRecord(stored)) return null;
    // Older versions stored the bare record, which only its user id can claim.
    const config = readUserConfig(stored);
    const userId = userIdOf(config);
    return userId !== null && userId === getItem(MMKV_KEYS.USER_ID) ? config : null;
  });
}

/**
 * Stores the configuration for its owner. One without the current backend user id, such as the stub
 * of a fresh sign-in, needs the session test to be stored.
 */
export function setUserConfig(config: UserConfig, isSessionCurrent?: SessionTest): Promise<void> {
  return guarded('Error setting user config:', undefined, async () => {
    const owner = resolveCurrentOwner(config);
    if (!owner) return;
    await writeForOwner(
      USER_CONFIG_KEY,
      { version: ENVELOPE_VERSION, owner, config },
      isSessionCurrent ?? (() => owner.type === 'db'),
    );
  });
}

/** Removes everything that the signed-in user left in the document store, after pending writes. */
export function clearUserConfig(): Promise<void> {
  return guarded('Error clearing user config:', undefined, () =>
    enqueueUserConfigMutation(() =>
      documentStore.removeItems([
        USER_CONFIG_KEY,
        ONBOARDING_COMPLETED_KEY,
        ASYNC_STORAGE_KEYS.unreadCounts,
        ASYNC_STORAGE_KEYS.onboardingProgress,
      ]),
    ),
  );
}

/** Null while it is not known of the signed-in user. */
export function getOnboardingCompleted(): Promise<boolean | null> {
  return guarded('Error getting onboarding status:', null, async () => {
    const stored = await readDocument(ONBOARDING_COMPLETED_KEY);
    if (isEnvelope(stored) && typeof stored.value === 'boolean') {
      return isCurrentOwner(stored.owner) ? stored.value : null;
    }
    if (typeof stored !== 'boolean') return null;
    // Older versions stored the bare flag; the user's own configuration must confirm it.
    return (await getUserConfig())?.onboarding_completed === stored ? stored : null;
  });
}

export function setOnboardingCompleted(
  value: boolean,
  isSessionCurrent?: SessionTest,
): Promise<void> {
  return guarded('Error setting onboarding status:', undefined, () =>
    writeForSession(ONBOARDING_COMPLETED_KEY, value, isSessionCurrent),
  );
}

/**
 * The signed-in user's entries in the profile form, unchecked; null when there are none. A damaged
 * record counts as one without entries.
 */
export function getOnboardingProgress(): Promise<Record<string, unknown> | null> {
  return guarded('Error getting onboarding progress:', {}, async () => {
    const stored = await readDocument(ASYNC_STORAGE_KEYS.onboardingProgress);
    if (!isEnvelope(stored) || !isCurrentOwner(stored.owner)) return null;
    return isRecord(stored.value) ? stored.value : {};
  });
}

export function setOnboardingProgress(
  progress: OnboardingProgress,
  isSessionCurrent?: SessionTest,
): Promise<void> {
  return guarded('Error setting onboarding progress:', undefined, () =>
    writeForSession(ASYNC_STORAGE_KEYS.onboardingProgress, progress, isSessionCurrent),
  );
}

async function writeForSession(
  key: string,
  value: unknown,
  isSessionCurrent: SessionTest = () => true,
): Promise<void> {
  const owner = resolveCurrentSessionOwner();
  if (!owner || !isSessionCurrent()) return;
  await writeForOwner(key, { version: ENVELOPE_VERSION, owner, value }, isSessionCurrent);
}

/** The owner can sign out while the write waits or runs, so it is asked before and after. */
function writeForOwner(
  key: string,
  envelope: Envelope,
  isSessionCurrent: SessionTest,
): Promise<void> {
  const mayPersist = () => isSessionCurrent() && isCurrentOwner(envelope.owner);
  return enqueueUserConfigMutation(async () => {
    if (!mayPersist()) return;
    await documentStore.setItem(key, JSON.stringify(envelope));
    if (!mayPersist()) await documentStore.removeItem(key);
  });
}

/** Runs the steps one at a time in call order, so that no late write overtakes a sign-out. */
function enqueueUserConfigMutation(step: () => Promise<void>): Promise<void> {
  const mutation = lastMutation.then(step);
  lastMutation = mutation.catch(() => undefined);
  return mutation;
}

function resolveCurrentOwner(config: UserConfig): Owner | null {
  const userId = userIdOf(config);
  if (userId !== null && userId === getItem(MMKV_KEYS.USER_ID)) return { type: 'db', id: userId };
  const firebaseId = getItem(MMKV_KEYS.FIREBASE_USER_ID);
  return firebaseId ? { type: 'firebase', id: firebaseId } : null;
}

function resolveCurrentSessionOwner(): Owner | null {
  const userId = getItem(MMKV_KEYS.USER_ID);
  if (userId) return { type: 'db', id: userId };
  const firebaseId = getItem(MMKV_KEYS.FIREBASE_USER_ID);
  return firebaseId ? { type: 'firebase', id: firebaseId } : null;
}

function isCurrentOwner({ type, id }: Owner): boolean {
  return getItem(type === 'db' ? MMKV_KEYS.USER_ID : MMKV_KEYS.FIREBASE_USER_ID) === id;
}

function userIdOf({ user }: UserConfig): string | null {
  const userId = user?.user_id;
  return isPresent(userId) ? String(userId) : null;
}

async function readDocument(key: string): Promise<unknown> {
  const text = await documentStore.getItem(key);
  return text ? JSON.parse(text) : null;
}

function isEnvelope(value: unknown): value is Envelope {
  if (!isRecord(value) || value.version !== ENVELOPE_VERSION || !isRecord(value.owner))
    return false;
  const { type, id } = value.owner;
  return (type === 'db' || type === 'firebase') && typeof id === 'string';
}

function isPresent<T>(value: T): value is NonNullable<T> {
  return value !== null && value !== undefined;
}
