import { mkdirSync } from 'node:fs';
import path from 'node:path';
import SqliteDatabase from 'better-sqlite3';
import { STEPS } from './steps';

export type Database = SqliteDatabase.Database;

export const IN_MEMORY = ':memory:';
export const DEFAULT_DATABASE_PATH = path.join(__dirname, '..', '..', '.data', 'mirelo.db');

/** Opens the one file of the backend. Each area creates its own tables when it is set up. */
export function openDatabase(file: string = IN_MEMORY): Database {
  if (file !== IN_MEMORY) mkdirSync(path.dirname(path.resolve(file)), { recursive: true });
  const database = new SqliteDatabase(file);
  database.pragma('journal_mode = WAL');
  database.pragma('synchronous = NORMAL');
  bringUpToDate(database, STEPS);
  database.pragma('foreign_keys = ON');
  database.exec(
    'CREATE TABLE IF NOT EXISTS settings (name TEXT PRIMARY KEY, value TEXT NOT NULL) STRICT',
  );
  return database;
}

/** Takes the steps that a database in use has not taken yet. A new one needs none. */
export function bringUpToDate(database: Database, steps: readonly string[]): void {
  const isNew = database.prepare('SELECT 1 FROM sqlite_schema').get() === undefined;
  const taken = isNew ? steps.length : Number(database.pragma('user_version', { simple: true }));
  database.transaction(() => {
    for (const step of steps.slice(taken)) database.exec(step);
    database.pragma(`user_version = ${Math.max(taken, steps.length)}`);
  })();
}

/** The stored setting, or the one that `create` makes and the database keeps from then on. */
export function settingOrCreate(database: Database, name: string, create: () => string): string {
  database
    .prepare('INSERT INTO settings (name, value) VALUES (?, ?) ON CONFLICT (name) DO NOTHING')
    .run(name, create());
  const row = database.prepare('SELECT value FROM settings WHERE name = ?').get(name) as {
    value: string;
  };
  return row.value;
}

/** The app numbers the rows that it makes by the millisecond: the two must never meet. */
const IDS_PER_MS = 100;

/**
 * Begins the ids of a table above all that it has ever given. The file may be a copy of an older one,
 * whose later rows are still known to running apps.
 */
export function beginNewIds(database: Database, table: string): void {
  const ids = { table, first: Date.now() * IDS_PER_MS };
  database
    .prepare(
      `INSERT INTO sqlite_sequence (name, seq) SELECT @table, 0
       WHERE NOT EXISTS (SELECT 1 FROM sqlite_sequence WHERE name = @table)`,
    )
    .run(ids);
  database
    .prepare('UPDATE sqlite_sequence SET seq = max(seq, @first) WHERE name = @table')
    .run(ids);
}
