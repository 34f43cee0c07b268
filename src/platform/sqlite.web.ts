import { createStore, del, entries, promisifyRequest } from 'idb-keyval';
import type { Database, SqlJsStatic } from 'sql.js';
import engineFile from 'sql.js/dist/sql-wasm-browser.wasm';
import { storageLogger } from './logger';
import { runImmediateTransaction, type SqlDatabase, type SqlStatement } from './sqlDatabase';

/** How long changes gather before they are saved. */
const SAVE_DELAY_MS = 250;

/** How long a slow network may hold up the start of the app. */
const LONGEST_WAIT_MS = 3000;

export const databaseDirectory = undefined;

let engine: SqlJsStatic | undefined;
let store: ReturnType<typeof createStore> | undefined;
const savedFiles = new Map<string, Uint8Array>();
const openDatabases = new Map<string, OpenDatabase>();

/** Begins with the page, so that it goes on while the other modules of the app are set up. */
const loading = loadDatabases();

/**
 * Databases live in memory, so that statements are synchronous. This waits for their engine and for
 * what earlier visits saved. Until both are there, `openDatabase` throws an SQLITE_BUSY error.
 */
export function prepareDatabases(): Promise<void> {
  return new Promise((resolve) => {
    const limit = setTimeout(resolve, LONGEST_WAIT_MS);
    loading.then(() => {
      clearTimeout(limit);
      resolve();
    });
  });
}

export function openDatabase(name: string): SqlDatabase {
  const open = openDatabases.get(name) ?? new OpenDatabase(name);
  openDatabases.set(name, open);
  return open;
}

export function deleteDatabase(name: string): void {
  openDatabases.get(name)?.close();
  savedFiles.delete(name);
  del(name, fileStore()).catch(reportSaveFailure);
}

class OpenDatabase implements SqlDatabase {
  private readonly connection: Database;
  private saveTimer: ReturnType<typeof setTimeout> | undefined;

  constructor(private readonly name: string) {
    if (!engine) throw new Error('SQLITE_BUSY: the database engine is not loaded yet.');
    this.connection = new engine.Database(savedFiles.get(name));
  }

  exec(sql: string): void {
    this.connection.exec(sql);
    this.saveSoon();
  }

  prepare(sql: string): SqlStatement {
    const prepared = this.connection.prepare(sql);
    const onlyReads = /^\s*(SELECT|PRAGMA)\b/i.test(sql);
    const execute = <R>(params: Parameters<SqlStatement['run']>, read: () => R): R => {
      try {
        prepared.bind(params);
        return read();
      } finally {
        prepared.reset();
        if (!onlyReads) this.saveSoon();
      }
    };
    const readRow = <T>() => (prepared.step() ? (prepared.getAsObject() as T) : undefined);
    return {
      run: (...params) =>
        execute(params, () => {
          while (prepared.step());
          return { changes: this.connection.getRowsModified() };
        }),
      get: <T>(...params: Parameters<SqlStatement['get']>) => execute(params, readRow<T>),
      all: <T>(...params: Parameters<SqlStatement['all']>) =>
        execute(params, () => {
          const rows: T[] = [];
          for (let row = readRow<T>(); row; row = readRow<T>()) rows.push(row);
          return rows;
        }),
    };
  }

  transaction<T>(work: () => T): T {
    return runImmediateTransaction((sql) => this.exec(sql), work);
  }

  close(): void {
    this.savePending();
    openDatabases.delete(this.name);
    this.connection.close();
  }

  savePending(): void {
    if (this.saveTimer === undefined) return;
    clearTimeout(this.saveTimer);
    this.saveTimer = undefined;
    try {
      const file = this.connection.export();
      savedFiles.set(this.name, file);
      saveFile(this.name, file).catch(reportSaveFailure);
    } catch (error) {
      reportSaveFailure(error);
    }
  }

  private saveSoon(): void {
    this.saveTimer ??= setTimeout(() => this.savePending(), SAVE_DELAY_MS);
  }
}

function saveAllPending(): void {
  for (const database of openDatabases.values()) database.savePending();
}

globalThis.document?.addEventListener('visibilitychange', () => {
  if (document.visibilityState === 'hidden') saveAllPending();
});
globalThis.addEventListener?.('pagehide', saveAllPending);

async function loadDatabases(): Promise<void> {
  try {
    const [loadedEngine, files] = await Promise.all([loadEngine(), readSavedFiles()]);
    for (const [name, file] of files) savedFiles.set(name, file);
    engine = loadedEngine;
  } catch (error) {
    storageLogger.error('The database engine could not be loaded:', error);
  }
}

async function loadEngine(): Promise<SqlJsStatic> {
  // The browser compiles the engine while it fetches the script around it.
  const compiling = WebAssembly.compileStreaming(fetch(engineFile));
  const [{ default: initSqlJs }, compiled] = await Promise.all([
    import('sql.js/dist/sql-wasm-browser.js'),
    compiling,
  ]);
  return initSqlJs({
    instantiateWasm(imports, receive) {
      const instance = new WebAssembly.Instance(compiled, imports);
      receive(instance);
      return instance.exports;
    },
  });
}

/** A browser can refuse to store files; databases then last as long as the page. */
async function readSavedFiles(): Promise<[string, Uint8Array][]> {
  try {
    return await entries<string, Uint8Array>(fileStore());
  } catch (error) {
    reportSaveFailure(error);
    return [];
  }
}

/** Commits at once: a page that is being closed gets no further turn to do so. */
function saveFile(name: string, file: Uint8Array): Promise<void> {
  return fileStore()('readwrite', (files) => {
    files.put(file, name);
    files.transaction.commit();
    return promisifyRequest(files.transaction);
  });
}

function fileStore() {
  store ??= createStore('mirelo-databases', 'files');
  return store;
}

function reportSaveFailure(error: unknown): void {
  storageLogger.error('Databases last only until the page is closed:', error);
}
