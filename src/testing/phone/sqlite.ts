/*
 * Runs real SQL synchronously for the tests. Each opening gives a new, empty database, so nothing
 * is shared between two connections or left after closing.
 */
import Database from 'better-sqlite3';

// The calls of `expo-sqlite` that the app makes, over databases in memory.

export const defaultDatabaseDirectory = null;

export function deleteDatabaseSync(): void {}

export function openDatabaseSync() {
  const database = new Database(':memory:');
  return {
    execSync: (sql: string) => void database.exec(sql),
    closeSync: () => void database.close(),
    prepareSync(sql: string) {
      const statement = database.prepare(sql);
      return {
        executeSync(params: unknown[]) {
          // `all` throws for a statement that returns no rows, hence the check of `reader`. A
          // query that finds three rows reports 3 as `changes`.
          const rows = statement.reader ? statement.all(...params) : [];
          return {
            changes: statement.reader ? rows.length : statement.run(...params).changes,
            getFirstSync: () => rows[0] ?? null,
            getAllSync: () => rows,
            resetSync() {},
          };
        },
      };
    },
  };
}
