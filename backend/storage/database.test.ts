/** @jest-environment node */
import { mkdtempSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import SqliteDatabase from 'better-sqlite3';
import { createBackend } from '../createBackend';
import { bringUpToDate, type Database } from './database';

/** Each table with its columns, in any order: a step can add one only at the end. */
function tablesOf(database: Database) {
  // `pluck` makes each row its first column, so `names.all()` is a list of plain names.
  const names = database.prepare(`SELECT name FROM sqlite_schema WHERE type = 'table'`).pluck();
  return Object.fromEntries(
    names.all().map((name) => {
      const columns = database.pragma(`table_info(${name})`) as { name: string; cid: number }[];
      // `cid` is the position of the column. It is dropped because an added column sits last in an
      // old table but may stand elsewhere in a new one.
      const shapes = columns.map(({ cid: _place, ...column }) => column);
      return [name, shapes.sort((a, b) => a.name.localeCompare(b.name))];
    }),
  );
}

test('a database of the first release gets the tables of today', async () => {
  const databasePath = path.join(mkdtempSync(path.join(tmpdir(), 'mirelo-')), 'old.db');
  const old = new SqliteDatabase(databasePath);
  old.exec(readFileSync(path.join(__dirname, 'firstRelease.sql'), 'utf8'));
  // Closed before the backend opens the same file, so that no second connection is left on it.
  old.close();

  const [renewed, fresh] = [await createBackend({ databasePath }), await createBackend()];
  const tables = [renewed, fresh].map(({ deps }) => tablesOf(deps.database));
  // Closes both before the comparison, so a failed one leaves no backend running.
  await Promise.all([renewed.close(), fresh.close()]);
  // What differs here lacks its line in steps.ts.
  expect(tables[0]).toEqual(tables[1]);
});

test('each step is taken once, and not by a new database', () => {
  const steps = ['ALTER TABLE pets ADD COLUMN age INTEGER', 'UPDATE pets SET age = 3'];
  const used = new SqliteDatabase(':memory:');
  // The table makes this database count as used, while its `user_version` is still 0: no step has
  // been taken.
  used.exec('CREATE TABLE pets (name TEXT); INSERT INTO pets VALUES (1)');
  bringUpToDate(used, steps.slice(0, 1));
  // Takes only the second step, which sets the age to 3; adding the column again would throw. The
  // last call takes none, or the 4 would be 3 again.
  bringUpToDate(used, steps);
  used.exec('UPDATE pets SET age = 4');
  bringUpToDate(used, steps);
  expect(used.prepare('SELECT age FROM pets').pluck().get()).toBe(4);

  const fresh = new SqliteDatabase(':memory:');
  // There is no `pets` table here, so running either step would throw. The version still becomes
  // 2, which marks both as taken.
  bringUpToDate(fresh, steps);
  expect(fresh.pragma('user_version', { simple: true })).toBe(2);
});
