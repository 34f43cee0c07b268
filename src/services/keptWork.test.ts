/*
 * Checks how long kept work lasts, who can find it and when it reaches the disk. Two areas with
 * the same reader stand for the two lifetimes, one ending with the session and one waiting for its
 * owner. The helpers drive the auth store directly, because kept work takes its owner from there
 * at every call.
 */
import { storageEncryptionKey, storageId } from '@/config/buildConfig';
import { openKeyValueStore } from '@/platform/storage/keyValueStore';
import { endKeptSession, forgetKeptWork, keptWork } from './keptWork';
import { SIGNED_OUT_STATE, useAuthStore } from './session/authStore';

interface Note {
  text: string;
}

const read = ({ text }: Readonly<Record<string, unknown>>) =>
  typeof text === 'string' ? { text } : undefined;
const lines = keptWork<Note>({ kind: 'lines', keptUntil: 'signOut', read });
const fields = keptWork<Note>({ kind: 'fields', keptUntil: 'settled', read });

/**
 * Serves as the login time. It must differ at each sign-in, since a session's keys are told apart
 * by it.
 */
let signIns = 0;

function signIn(uid: string): void {
  signIns += 1;
  const user = { uid, name: '', email: '', createdAt: 0, lastActiveAt: 0 };
  useAuthStore.setState({ user, isAuthenticated: true, lastLoginAt: signIns });
}

function signOut(): void {
  // The flag comes first: while it is set, session work has no owner, so nothing can be kept for
  // the session being ended.
  useAuthStore.setState({ isSigningOut: true });
  endKeptSession();
  useAuthStore.setState(SIGNED_OUT_STATE);
}

/** What a page finds that is loaded now. */
function onDisk(): number {
  // Opens the store by its id and counts the keys there. Going through `subjects()` would write
  // what is pending first and hide the delay under test.
  const id = `${storageId}-kept`;
  return openKeyValueStore({ id, encryptionKey: storageEncryptionKey }).getAllKeys().length;
}

beforeEach(() => {
  jest.useFakeTimers();
  // Forgetting reaches only the account signed in, so each has its turn; asha is left signed in.
  for (const uid of ['kabir', 'asha']) {
    signOut();
    signIn(uid);
    forgetKeptWork();
  }
});
afterEach(() => jest.useRealTimers());

test('each kind ends when it says, and nobody else ever sees it', () => {
  lines.keep('pip', { text: 'said' });
  fields.keep('pip', { text: 'written' });
  expect([lines.get('pip'), fields.get('pip')]).toEqual([{ text: 'said' }, { text: 'written' }]);

  signOut();
  expect([lines.subjects(), fields.subjects(), fields.get('pip')]).toEqual([[], [], undefined]);
  signIn('kabir');
  expect([lines.subjects(), fields.subjects(), fields.get('pip')]).toEqual([[], [], undefined]);
  fields.keep('pip', { text: 'his own' });

  signOut();
  signIn('asha');
  expect([lines.subjects(), fields.subjects()]).toEqual([[], ['pip']]);
  expect(fields.get('pip')).toEqual({ text: 'written' });
  fields.settle('pip');
  expect(fields.get('pip')).toBeUndefined();
});

test('what another tab keeps for a session that has ended is not found in the next', () => {
  const { lastLoginAt } = useAuthStore.getState();
  signOut();
  signIn('asha');
  const now = useAuthStore.getState().lastLoginAt;
  // Puts back the old login time, as a tab that has not noticed the sign-out would have it.
  useAuthStore.setState({ lastLoginAt });
  lines.keep('pip', { text: 'late' });
  useAuthStore.setState({ lastLoginAt: now });
  expect(lines.subjects()).toEqual([]);
});

test('what changes with every key is written soon, and before the page is left', () => {
  fields.keepSoon('a', { text: 'A' });
  fields.keepSoon('a', { text: 'A story' });
  expect(onDisk()).toBe(0);
  // The second call leaves the running timer alone and only replaces the pending value, so one
  // write follows after 250 ms.
  jest.advanceTimersByTime(250);
  expect(onDisk()).toBe(1);

  fields.keepSoon('b', { text: 'B' });
  jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  document.dispatchEvent(new Event('visibilitychange'));
  expect(onDisk()).toBe(2);

  fields.keepSoon('a', { text: 'given up' });
  // Settling drops the pending value along with the stored one; otherwise the timer would bring it
  // back.
  fields.settle('a');
  jest.advanceTimersByTime(250);
  expect(fields.subjects()).toEqual(['b']);
});

test('an erased account leaves nothing, and what cannot be read counts as absent', () => {
  // The number is stored as it is and refused by `read`, so the key stays on disk until the
  // account's work is forgotten.
  fields.keep('pip', { text: 1 } as unknown as Note);
  expect(fields.get('pip')).toBeUndefined();
  lines.keep('pip', { text: 'said' });
  forgetKeptWork();
  expect(onDisk()).toBe(0);
});
