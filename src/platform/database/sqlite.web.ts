import type { Database, SqlJsStatic } from 'sql.js';
import engineFile from 'sql.js/dist/sql-wasm-browser.wasm';
import { storageLogger } from '@/platform/diagnostics/logger';
import {
  deleteFile,
  keepUnfinishedFiles,
  readFiles,
  writeFile,
} from '@/platform/files/browserFiles';
import { ask } from '@/platform/network/ask';
import {
  runImmediateTransaction,
  type SqlDatabase,
  SqliteMissingError,
  type SqlStatement,
} from './sqlDatabase';

/** How long changes gather before they are saved. */
const SAVE_DELAY_MS = 250;

export const databaseDirectory = undefined;

/** Undefined while it is loading, null when it cannot be had. */
let engine: SqlJsStatic | null | undefined;
let savedFiles = new Map<string, Uint8Array>();
const openDatabases = new Map<string, OpenDatabase>();

let loading: Promise<void> | undefined;
const waitingWork: (() => void)[] = [];

/**
 * Databases live in memory, so that statements are synchronous. This loads their engine and what
 * earlier visits saved. Until both are there, `openDatabase` throws an SQLITE_BUSY error.
 */
export function prepareDatabases(): Promise<void> {
  loading ??= loadDatabases();
  return loading;
}

export function areDatabasesPrepared(): boolean {
  return engine !== undefined;
}

export function whenDatabasesPrepared(work: () => void): void {
  if (areDatabasesPrepared()) work();
  else waitingWork.push(work);
}

export function openDatabase(name: string): SqlDatabase {
  const open = openDatabases.get(name) ?? new OpenDatabase(name);
  openDatabases.set(name, open);
  return open;
}

export function deleteDatabase(name: string): void {
  openDatabases.get(name)?.close();
  savedFiles.delete(name);
  void deleteFile(name);
}

class OpenDatabase implements SqlDatabase {
  private readonly connection: Database;
  private saveTimer: ReturnType<typeof setTimeout> | undefined;

  constructor(private readonly name: string) {
    if (engine === null) throw new SqliteMissingError('The database engine could not be loaded.');
    if (!engine) throw new Error('SQLITE_BUSY: the database engine is not loaded yet.');
    this.connection = new engine.Database(savedFiles.get(name));
    // The write-ahead log lies in memory too, and would grow to 4 MB.
    this.connection.exec('PRAGMA wal_autocheckpoint = 16');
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
    // The statements inside say whether there is something to save.
    return runImmediateTransaction((sql) => this.connection.exec(sql), work);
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
      void writeFile(this.name, file);
    } catch (error) {
      storageLogger.error('A database could not be saved:', error);
    }
  }

  private saveSoon(): void {
    if (this.saveTimer !== undefined) return;
    this.saveTimer = setTimeout(() => this.savePending(), SAVE_DELAY_MS);
    // The timer of a hidden page may never fire, and much is recorded just when the page is hidden.
    if (isPageHidden()) queueMicrotask(saveBeforeLeaving);
  }
}

globalThis.document?.addEventListener('visibilitychange', () => {
  if (isPageHidden()) saveBeforeLeaving();
});
globalThis.addEventListener?.('pagehide', saveBeforeLeaving);

function saveBeforeLeaving(): void {
  for (const database of openDatabases.values()) database.savePending();
  keepUnfinishedFiles();
}

function isPageHidden(): boolean {
  return globalThis.document?.visibilityState === 'hidden';
}

async function loadDatabases(): Promise<void> {
  try {
    const [loadedEngine, files] = await Promise.all([loadEngine(), readFiles()]);
    savedFiles = files;
    engine = loadedEngine;
  } catch (error) {
    engine = null;
    storageLogger.error('The database engine could not be loaded:', error);
  }
  for (const work of waitingWork.splice(0)) work();
}

async function loadEngine(): Promise<SqlJsStatic> {
  // The browser compiles the engine while it fetches the script around it.
  const compiling = WebAssembly.compileStreaming(ask(engineFile, {}));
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
