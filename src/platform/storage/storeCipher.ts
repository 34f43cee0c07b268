import { xchacha20poly1305 } from '@noble/ciphers/chacha.js';
import { bytesToUtf8, managedNonce, utf8ToBytes } from '@noble/ciphers/utils.js';
import { fromBinaryText, toBinaryText } from '@/values/binaryText';
import type { StoredValue } from './keyValueStore';

/** How an entry of the key-value store lies in a browser's local storage. */
export function createStoreCipher(encryptionKey: string) {
  const cipher = managedNonce(xchacha20poly1305)(toCipherKey(encryptionKey));
  return {
    seal: (key: string, value: StoredValue) =>
      btoa(toBinaryText(cipher.encrypt(utf8ToBytes(JSON.stringify([key, value]))))),
    /** Nothing for a text that is damaged or was written with another key. */
    open(sealed: string): [key: string, value: StoredValue] | undefined {
      try {
        return JSON.parse(bytesToUtf8(cipher.decrypt(fromBinaryText(atob(sealed)))));
      } catch {
        return undefined;
      }
    },
  };
}

function toCipherKey(encryptionKey: string): Uint8Array {
  if (!encryptionKey) throw new Error('EXPO_PUBLIC_STORAGE_KEY is not set.');
  const key = new Uint8Array(32);
  key.set(utf8ToBytes(encryptionKey));
  return key;
}
