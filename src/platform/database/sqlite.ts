import {
  defaultDatabaseDirectory,
  deleteDatabaseSync,
  openDatabaseSync,
  type SQLiteStatement,
} from 'expo-sqlite';
import { runImmediateTransaction, type SqlDatabase, type SqlStatement } from './sqlDatabase';

/** Where database files lie, if they are files. */
export const databaseDirectory: string | undefined = defaultDatabaseDirectory ?? undefined;

/** To be awaited before the first database is opened. */
export async function prepareDatabases(): Promise<void> {
  // Phones read the file when it is opened.
}

export function areDatabasesPrepared(): boolean {
  return true;
}

/** Runs the work as soon as databases can be opened, in the order of the calls. */
export function whenDatabasesPrepared(work: () => void): void {
  work();
}

/** Throws when the file cannot be opened. */
export function openDatabase(name: string, directory?: string): SqlDatabase {
  const connection = openDatabaseSync(name, undefined, directory);
  const exec = (sql: string) => connection.execSync(sql);
  return {
    exec,
    prepare: (sql) => toStatement(connection.prepareSync(sql)),
    transaction: (work) => runImmediateTransaction(exec, work),
    close: () => connection.closeSync(),
  };
}

/** The database has to be closed. Throws when its file cannot be deleted. */
export function deleteDatabase(name: string, directory?: string): void {
  deleteDatabaseSync(name, directory);
}

function toStatement(prepared: SQLiteStatement): SqlStatement {
  return {
    run(...params) {
      const result = prepared.executeSync(params);
      const { changes } = result;
      result.resetSync();
      return { changes };
    },
    get<T>(...params: Parameters<SqlStatement['get']>) {
      const result = prepared.executeSync<T>(params);
      const row = result.getFirstSync() ?? undefined;
      result.resetSync();
      return row;
    },
    all: <T>(...params: Parameters<SqlStatement['all']>) =>
      prepared.executeSync<T>(params).getAllSync(),
  };
}
