import { mkdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import Database from 'better-sqlite3';
import { runImmediateTransaction, type SqlDatabase, type SqlValue } from './sqlDatabase';

/** Real files, for tests and figures. Whoever runs them names the folder and clears it away. */
export const databaseDirectory = process.env.DATABASE_DIRECTORY ?? tmpdir();

export async function prepareDatabases(): Promise<void> {
  // The file is read when it is opened.
}

export function areDatabasesPrepared(): boolean {
  return true;
}

export function whenDatabasesPrepared(work: () => void): void {
  work();
}

export function openDatabase(name: string, directory = databaseDirectory): SqlDatabase {
  mkdirSync(directory, { recursive: true });
  const connection = new Database(join(directory, name));
  const exec = (sql: string) => {
    connection.exec(sql);
  };
  return {
    exec,
    prepare(sql) {
      const prepared = connection.prepare<SqlValue[]>(sql);
      return {
        run: (...params) => ({ changes: prepared.run(...params).changes }),
        get: <T>(...params: SqlValue[]) => prepared.get(...params) as T | undefined,
        all: <T>(...params: SqlValue[]) => prepared.all(...params) as T[],
      };
    },
    transaction: (work) => runImmediateTransaction(exec, work),
    close: () => {
      connection.close();
    },
  };
}

export function deleteDatabase(name: string, directory = databaseDirectory): void {
  const file = join(directory, name);
  rmSync(file);
  for (const suffix of ['-wal', '-shm']) rmSync(file + suffix, { force: true });
}
