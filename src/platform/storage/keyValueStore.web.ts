import { bytesToHex, randomBytes } from '@noble/ciphers/utils.js';
import { storageLogger } from '@/platform/diagnostics/logger';
import type { KeyValueStore, KeyValueStoreOptions, StoredValue } from './keyValueStore';
import { createStoreCipher } from './storeCipher';

interface Entry {
  /** The name in local storage. It is random, since keys can name the user's chats. */
  slot: string;
  value: StoredValue;
}

/** Decrypts everything once and answers from memory; every write goes to local storage at once. */
export function openKeyValueStore({ id, encryptionKey }: KeyValueStoreOptions): KeyValueStore {
  const cipher = createStoreCipher(encryptionKey);
  const disk = findLocalStorage();
  const slotPrefix = `${id}/`;
  const entries = new Map<string, Entry>();

  const load = (slot: string, sealed: string) => {
    const opened = cipher.open(sealed);
    if (!opened) return disk?.removeItem(slot);
    const [key, value] = opened;
    const known = entries.get(key);
    // Two tabs can store a new key at the same time. Both then settle for the same slot.
    if (known && known.slot > slot) return disk?.removeItem(slot);
    if (known && known.slot < slot) disk?.removeItem(known.slot);
    entries.set(key, { slot, value });
  };

  const forget = (slot: string) => {
    for (const [key, entry] of entries) if (entry.slot === slot) entries.delete(key);
  };

  const read = (key: string) => entries.get(key)?.value;

  for (const slot of Object.keys(disk ?? {})) {
    const sealed = slot.startsWith(slotPrefix) && disk?.getItem(slot);
    if (sealed) load(slot, sealed);
  }

  // Another tab of the app writes to the same local storage.
  globalThis.addEventListener?.('storage', (event) => {
    if (event.storageArea !== disk) return;
    if (event.key === null) return entries.clear();
    if (!event.key.startsWith(slotPrefix)) return;
    if (event.newValue === null) forget(event.key);
    else load(event.key, event.newValue);
  });

  return {
    getString(key) {
      const value = read(key);
      return typeof value === 'string' ? value : undefined;
    },
    getNumber(key) {
      const value = read(key);
      return typeof value === 'number' ? value : undefined;
    },
    getBoolean(key) {
      const value = read(key);
      return typeof value === 'boolean' ? value : undefined;
    },
    set(key, value) {
      const known = entries.get(key);
      if (known?.value === value) return;
      const slot = known?.slot ?? slotPrefix + bytesToHex(randomBytes(8));
      entries.set(key, { slot, value });
      try {
        disk?.setItem(slot, cipher.seal(key, value));
      } catch (error) {
        storageLogger.error(`"${key}" lasts only until the page is closed:`, error);
      }
    },
    remove(key) {
      const known = entries.get(key);
      if (!known) return;
      entries.delete(key);
      disk?.removeItem(known.slot);
    },
    getAllKeys: () => [...entries.keys()],
    clearAll() {
      for (const { slot } of entries.values()) disk?.removeItem(slot);
      entries.clear();
    },
  };
}

/** A browser can refuse local storage; the store then lasts as long as the page. */
function findLocalStorage(): Storage | undefined {
  try {
    return globalThis.localStorage;
  } catch {
    return undefined;
  }
}
