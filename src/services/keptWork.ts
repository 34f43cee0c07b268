import { storageEncryptionKey, storageId } from '@/config/buildConfig';
import { appState } from '@/platform/lifecycle/appState';
import { Timer } from '@/platform/lifecycle/Timer';
import { type KeyValueStore, openKeyValueStore } from '@/platform/storage/keyValueStore';
import { parseRecord } from '@/values/records';
import { useAuthStore } from './session/authStore';

interface Manner<Value> {
  /** Tells the values of one area from those of the others. */
  kind: string;
  /** "signOut" ends with the session. "settled" waits until the same person has signed in again. */
  keptUntil: 'signOut' | 'settled';
  /** Reads what may be of an older version or damaged, field by field; undefined for no use. */
  read(stored: Readonly<Record<string, unknown>>): Value | undefined;
}

/** By subject: a chat's slug, a story's slug. Without a user, it keeps and finds nothing. */
export interface KeptWork<Value> {
  subjects(): string[];
  get(subject: string): Value | undefined;
  /** Writes at once. */
  keep(subject: string, value: Value): void;
  /** For what changes with every key: writes soon, and at the latest when the app is left. */
  keepSoon(subject: string, value: Value): void;
  /** The server has it, or the user has given it up. */
  settle(subject: string): void;
}

const SOON_MS = 250;

/**
 * What the user has made and the server does not have yet. It stays on the device, encrypted and by
 * account, and so outlives the page, the app and, where wanted, the session.
 */
export function keptWork<Value extends object>(manner: Manner<Value>): KeptWork<Value> {
  const { kind, keptUntil, read } = manner;
  const keyOf = (subject: string) => {
    const owner = currentOwner(keptUntil);
    return owner && JSON.stringify([owner, kind, subject]);
  };
  const write = (subject: string, value: Value) => {
    const key = keyOf(subject);
    if (key) unwritten.set(key, value);
  };
  return {
    subjects() {
      writeAll();
      const owner = currentOwner(keptUntil);
      return keptKeys().flatMap(([itsOwner, itsKind, subject]) =>
        itsOwner === owner && itsKind === kind ? [subject] : [],
      );
    },
    get(subject) {
      writeAll();
      const stored = parseRecord(store().getString(keyOf(subject) ?? '') ?? '');
      return stored ? read(stored) : undefined;
    },
    keep(subject, value) {
      write(subject, value);
      writeAll();
    },
    keepSoon(subject, value) {
      write(subject, value);
      if (!writing.isRunning) writing.start(SOON_MS, writeAll);
    },
    settle(subject) {
      const key = keyOf(subject);
      if (key) forget(key);
    },
  };
}

/** For a sign-out: the next user finds nothing, and the same person what waits for them. */
export function endKeptSession(): void {
  forgetWhere((owner) => owner.startsWith(SESSION));
}

/** For an account whose data are erased. */
export function forgetKeptWork(): void {
  const owners = [currentOwner('signOut'), currentOwner('settled')];
  forgetWhere((owner) => owners.includes(owner));
}

type Key = [owner: string, kind: string, subject: string];

const SESSION = 'session ';
const unwritten = new Map<string, object>();
const writing = new Timer();
let opened: KeyValueStore | undefined;

appState.subscribe(writeAll);

function store(): KeyValueStore {
  opened ??= openKeyValueStore({ id: `${storageId}-kept`, encryptionKey: storageEncryptionKey });
  return opened;
}

/** A session is named by its start: another tab may write for one that has just been ended here. */
function currentOwner(keptUntil: 'signOut' | 'settled'): string | undefined {
  const { user, lastLoginAt, isSigningOut } = useAuthStore.getState();
  if (!user) return undefined;
  if (keptUntil === 'settled') return user.uid;
  return isSigningOut ? undefined : `${SESSION}${user.uid} ${lastLoginAt}`;
}

function writeAll(): void {
  writing.stop();
  for (const [key, value] of unwritten) store().set(key, JSON.stringify(value));
  unwritten.clear();
}

function forgetWhere(isUnwanted: (owner: string) => boolean): void {
  writeAll();
  for (const key of keptKeys()) if (isUnwanted(key[0])) forget(JSON.stringify(key));
}

function forget(key: string): void {
  unwritten.delete(key);
  store().remove(key);
}

function keptKeys(): Key[] {
  return store()
    .getAllKeys()
    .map((key): Key => JSON.parse(key));
}
