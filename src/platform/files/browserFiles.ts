import { createStore, del, entries, promisifyRequest, type UseStore } from 'idb-keyval';
import { storageLogger } from '@/platform/diagnostics/logger';
import { fromBinaryText, toBinaryText } from '@/values/binaryText';

// Files that outlive the page, in IndexedDB. A browser can refuse to store them; they then last as
// long as the page.

const PARTING_PREFIX = 'mirelo-databases/';

/** What IndexedDB has not confirmed yet. */
const unfinished = new Map<string, Uint8Array>();

let store: UseStore | undefined;

export async function readFiles(): Promise<Map<string, Uint8Array>> {
  const files = new Map<string, Uint8Array>();
  try {
    for (const [name, file] of await entries<string, Uint8Array>(fileStore())) {
      files.set(name, file);
    }
    for (const [name, file] of readPartingFiles()) {
      files.set(name, file);
      void writeFile(name, file);
    }
  } catch (error) {
    reportFailure(error);
  }
  return files;
}

export async function writeFile(name: string, file: Uint8Array): Promise<void> {
  unfinished.set(name, file);
  try {
    await fileStore()('readwrite', (files) => {
      files.put(file, name);
      files.transaction.commit();
      return promisifyRequest(files.transaction);
    });
    if (unfinished.get(name) === file) forgetPartingFile(name);
  } catch (error) {
    reportFailure(error);
  }
}

export async function deleteFile(name: string): Promise<void> {
  try {
    forgetPartingFile(name);
    await del(name, fileStore());
  } catch (error) {
    reportFailure(error);
  }
}

/**
 * For the moment in which the page is left. IndexedDB drops the writes that it has not finished
 * when a page closes; local storage takes a text at once, and the next visit finds it there.
 */
export function keepUnfinishedFiles(): void {
  try {
    for (const [name, file] of unfinished) {
      localStorage.setItem(PARTING_PREFIX + name, toBinaryText(file));
    }
  } catch (error) {
    reportFailure(error);
  }
}

function readPartingFiles(): [name: string, file: Uint8Array][] {
  return Object.entries(localStorage)
    .filter(([key]) => key.startsWith(PARTING_PREFIX))
    .map(([key, text]) => [key.slice(PARTING_PREFIX.length), fromBinaryText(text)]);
}

function forgetPartingFile(name: string): void {
  unfinished.delete(name);
  localStorage.removeItem(PARTING_PREFIX + name);
}

function fileStore(): UseStore {
  store ??= createStore('mirelo-databases', 'files');
  return store;
}

function reportFailure(error: unknown): void {
  storageLogger.error('Databases may last only until the page is closed:', error);
}
