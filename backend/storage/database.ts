import { mkdirSync } from 'node:fs';
import path from 'node:path';
import SqliteDatabase from 'better-sqlite3';

export type Database = SqliteDatabase.Database;

export const IN_MEMORY = ':memory:';
export const DEFAULT_DATABASE_PATH = path.join(__dirname, '..', '..', '.data', 'mirelo.db');

/** Opens the one file of the backend. Each area creates its own tables when it is set up. */
export function openDatabase(file: string = IN_MEMORY): Database {
  if (file !== IN_MEMORY) mkdirSync(path.dirname(path.resolve(file)), { recursive: true });
  const database = new SqliteDatabase(file);
  database.pragma('journal_mode = WAL');
  database.pragma('synchronous = NORMAL');
  database.pragma('foreign_keys = ON');
  database.exec(
    'CREATE TABLE IF NOT EXISTS settings (name TEXT PRIMARY KEY, value TEXT NOT NULL) STRICT',
  );
  return database;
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
