/** @jest-environment node */
import 'fake-indexeddb/auto';
import { createStore, set } from 'idb-keyval';
import * as fileEngine from './sqlite.node';
import * as browserEngine from './sqlite.web';

jest.mock(
  'sql.js/dist/sql-wasm-browser.wasm',
  () => {
    const { readFileSync } = jest.requireActual('node:fs');
    const file = readFileSync(require.resolve('sql.js/dist/sql-wasm-browser.wasm'), 'base64');
    return `data:application/wasm;base64,${file}`;
  },
  { virtual: true },
);

const page = new EventTarget();
const localStorage: Record<string, string> = Object.create({
  setItem(key: string, text: string) {
    localStorage[key] = text;
  },
  removeItem(key: string) {
    delete localStorage[key];
  },
});
Object.assign(globalThis, { localStorage, addEventListener: page.addEventListener.bind(page) });

const engines = { 'in files': fileEngine, 'in a browser': browserEngine };

beforeAll(() => browserEngine.prepareDatabases());

describe.each(Object.entries(engines))('a database %s', (_, engine) => {
  const open = () => {
    const database = engine.openDatabase('notes.db');
    database.exec('CREATE TABLE IF NOT EXISTS notes (id INTEGER PRIMARY KEY, text TEXT) STRICT');
    return database;
  };

  afterEach(() => engine.deleteDatabase('notes.db'));

  test('binds parameters, returns rows and counts changes', () => {
    const database = open();
    const insert = database.prepare('INSERT INTO notes (id, text) VALUES (?, ?)');
    expect(insert.run(1.7e12, "it's")).toEqual({ changes: 1 });
    insert.run(2, null);
    const select = database.prepare('SELECT id, text FROM notes WHERE id >= ? ORDER BY id');
    expect(select.all(0)).toEqual([
      { id: 2, text: null },
      { id: 1.7e12, text: "it's" },
    ]);
    expect(select.get(3)).toEqual({ id: 1.7e12, text: "it's" });
    expect(select.get(1.8e12)).toBeUndefined();
    expect(database.prepare('DELETE FROM notes WHERE id = ?').run(99)).toEqual({ changes: 0 });
    expect(() => insert.run(2, 'again')).toThrow(/UNIQUE/);
    expect(insert.run(3, 'after a failure')).toEqual({ changes: 1 });
    database.close();
  });

  test('a transaction keeps everything or nothing', () => {
    const database = open();
    const insert = database.prepare('INSERT INTO notes (text) VALUES (?)');
    const count = () => database.prepare('SELECT count(*) AS n FROM notes').get<{ n: number }>()?.n;
    expect(database.transaction(() => insert.run('kept').changes)).toBe(1);
    const failing = () =>
      database.transaction(() => {
        insert.run('lost');
        throw new Error('stop');
      });
    expect(failing).toThrow('stop');
    expect(count()).toBe(1);
    database.transaction(() => insert.run('kept too'));
    expect(count()).toBe(2);
    database.close();
  });

  test('a closed database is found again, a deleted one is not', () => {
    const first = open();
    first.exec("PRAGMA journal_mode = WAL; INSERT INTO notes (text) VALUES ('a')");
    first.close();
    const second = open();
    expect(second.prepare('SELECT text FROM notes').all()).toEqual([{ text: 'a' }]);
    second.close();
    engine.deleteDatabase('notes.db');
    const third = open();
    expect(third.prepare('SELECT text FROM notes').all()).toEqual([]);
    third.close();
  });
});

/** What a visit finds that begins while the page of this one is still open. */
async function visitAgain(): Promise<typeof browserEngine> {
  let visit = browserEngine;
  await jest.isolateModulesAsync(async () => {
    visit = require('./sqlite.web');
    await visit.prepareDatabases();
  });
  return visit;
}

test('a browser saves soon after a change, and its next visit reads that', async () => {
  const database = browserEngine.openDatabase('visits.db');
  database.exec('CREATE TABLE visits (n INTEGER)');
  database.prepare('INSERT INTO visits VALUES (?)').run(1);
  await new Promise((resolve) => setTimeout(resolve, 300));
  const nextVisit = (await visitAgain()).openDatabase('visits.db');
  expect(nextVisit.prepare('SELECT n FROM visits').all()).toEqual([{ n: 1 }]);
});

test('a page that closes before its file is written leaves it for the next visit', async () => {
  const closing = await visitAgain();
  const words = closing.openDatabase('words.db');
  words.exec("CREATE TABLE words (text TEXT); INSERT INTO words VALUES ('bye')");
  const commit = jest.spyOn(IDBTransaction.prototype, 'commit');
  commit.mockImplementation(function (this: IDBTransaction) {
    this.abort();
  });
  page.dispatchEvent(new Event('pagehide'));
  await new Promise((resolve) => setTimeout(resolve, 50));
  commit.mockRestore();

  for (const visit of [await visitAgain(), await visitAgain()]) {
    expect(visit.openDatabase('words.db').prepare('SELECT text FROM words').all()).toEqual([
      { text: 'bye' },
    ]);
  }
  expect(localStorage).toEqual({});
});

test('a damaged file can be deleted and made anew in a browser', async () => {
  const files = createStore('mirelo-databases', 'files');
  await set('damaged.db', new TextEncoder().encode('no database '.repeat(100)), files);
  const visit = await visitAgain();
  const damaged = visit.openDatabase('damaged.db');
  expect(() => damaged.exec('PRAGMA journal_mode = WAL')).toThrow(/not a database/);
  visit.deleteDatabase('damaged.db');
  const fresh = visit.openDatabase('damaged.db');
  fresh.exec('CREATE TABLE t (a)');
  expect(fresh.prepare('SELECT * FROM t').all()).toEqual([]);
});
