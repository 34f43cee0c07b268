import {
  type SqlDatabase,
  SqliteMissingError,
  type SqlStatement,
} from '@/platform/database/sqlDatabase';
import {
  databaseDirectory,
  deleteDatabase,
  openDatabase as openSqlite,
} from '@/platform/database/sqlite';
import { messageOf } from '@/values/messageOf';
import { logClientEventsErrorOnce } from './reportOnce';

export const CLIENT_EVENTS_DB_NAME = 'client-events.db';

/** The version at which the migrations end. */
export const SCHEMA_VERSION = 1;

export interface Migration {
  version: number;
  statements: readonly string[];
}

/**
 * A database that has reached a version skips its statements, so a schema change needs a new entry
 * with a higher number at the end, not an edit of an old one.
 */
export const CLIENT_EVENTS_MIGRATIONS: readonly Migration[] = [
  {
    version: 1,
    statements: [
      `CREATE TABLE IF NOT EXISTS client_events (
        seq INTEGER PRIMARY KEY AUTOINCREMENT,
        event_id TEXT NOT NULL UNIQUE,
        user_id TEXT NOT NULL,
        event_name TEXT NOT NULL,
        event_type TEXT NOT NULL,
        created_at INTEGER NOT NULL,
        context_json TEXT NOT NULL,
        props_json TEXT NOT NULL,
        priority INTEGER NOT NULL DEFAULT 0,
        state INTEGER NOT NULL DEFAULT 0,
        attempts INTEGER NOT NULL DEFAULT 0,
        batch_id TEXT,
        next_try_at INTEGER NOT NULL DEFAULT 0
      ) STRICT`,
      `CREATE INDEX IF NOT EXISTS idx_client_events_drain
        ON client_events (user_id, next_try_at, priority, seq)`,
    ],
  },
];

/** An open database that prepares each statement once. */
export interface DatabaseHandle {
  path: string;
  statement(sql: string): SqlStatement;
  transaction<T>(work: () => T): T;
  close(): void;
}

export interface DegradeReport {
  reason: 'module_missing' | 'open_failure' | 'migration_failure';
  name: string;
  message: string;
}

interface OpenOptions {
  name: string;
  migrations: readonly Migration[];
  /** Told why there is no database. */
  onDegrade(report: DegradeReport): void;
  directory?: string;
}

let handle: DatabaseHandle | null = null;
/**
 * Tells a failed attempt from none at all, since handle is null in both cases.
 */
let wasAttempted = false;

/** The database of the client events, opened at its first use; null when it cannot be had. */
export function getClientEventsDb(): DatabaseHandle | null {
  if (wasAttempted) return handle;
  wasAttempted = true;

  const reports: DegradeReport[] = [];
  const open = () =>
    openDatabase({
      name: CLIENT_EVENTS_DB_NAME,
      migrations: CLIENT_EVENTS_MIGRATIONS,
      onDegrade: (report) => reports.push(report),
    });

  handle = open();
  // The file is recreated at most once per attempt, and the events queued in it are lost with it.
  // The reports keep the failure of the first try, so the summary below names both if the second
  // fails too.
  if (!handle && isRecreatable(reports)) {
    deleteDatabaseFile(CLIENT_EVENTS_DB_NAME);
    handle = open();
  }
  if (!handle) {
    const summary = reports.map(({ reason, message }) => `${reason}: ${message}`).join(' | ');
    logClientEventsErrorOnce('db_open', summary);
    // Whoever holds the lock lets go of it some time; every other failure lasts for this run.
    if (reports.some(isBusy)) wasAttempted = false;
  }
  return handle;
}

/** The next use opens the file again. */
export function closeClientEventsDb(): void {
  try {
    handle?.close();
  } catch {
    // The handle is forgotten either way.
  }
  handle = null;
  wasAttempted = false;
}

export function openDatabase({
  name,
  migrations,
  onDegrade,
  directory,
}: OpenOptions): DatabaseHandle | null {
  let database: SqlDatabase | undefined;
  try {
    database = openSqlite(name, directory);
    database.exec('PRAGMA journal_mode = WAL');
    database.exec('PRAGMA synchronous = NORMAL');
    // A statement that meets a lock waits up to five seconds before it fails as busy.
    database.exec('PRAGMA busy_timeout = 5000');
    runMigrations(database, migrations);
    return toHandle(database, dbFilePath(name, directory));
  } catch (error) {
    // Closed before the report, so that the connection is gone when the caller deletes the file.
    closeQuietly(database);
    onDegrade({
      reason: degradeReason(error, database !== undefined),
      name,
      message: messageOf(error),
    });
    return null;
  }
}

export function deleteDatabaseFile(name: string, directory?: string): boolean {
  try {
    deleteDatabase(name, directory);
    return true;
  } catch {
    return false;
  }
}

/** Where the file lies; the bare name where databases are no files. */
export function dbFilePath(name: string, directory = defaultDbDirectory()): string {
  return directory ? `${directory}/${name}` : name;
}

export function defaultDbDirectory(): string | undefined {
  return databaseDirectory?.replace(/\/+$/, '');
}

/** Brings the schema up to date in one transaction, and answers its version. */
export function runMigrations(database: SqlDatabase, migrations: readonly Migration[]): number {
  const current = readUserVersion(database);
  const due = migrations.filter(({ version }) => version > current);
  // Taken from the end of the list, not by the highest number, so migrations must stand in
  // ascending order. A new file reads 0, runs version 1 and is stamped 1; the next opening finds
  // nothing due.
  const last = due.at(-1);
  if (!last) return current;

  return database.transaction(() => {
    for (const statement of due.flatMap(({ statements }) => statements)) database.exec(statement);
    database.exec(`PRAGMA user_version = ${last.version}`);
    return last.version;
  });
}

export function readUserVersion(database: SqlDatabase): number {
  const row = database
    .prepare('SELECT user_version AS version FROM pragma_user_version')
    .get<{ version: number }>();
  return row?.version ?? 0;
}

function toHandle(database: SqlDatabase, path: string): DatabaseHandle {
  // Keyed by the exact SQL text: values belong in bound parameters, as text built from them would
  // add an entry for each new value.
  const statements = new Map<string, SqlStatement>();
  return {
    path,
    statement(sql) {
      const known = statements.get(sql);
      if (known) return known;
      const prepared = database.prepare(sql);
      statements.set(sql, prepared);
      return prepared;
    },
    transaction: (work) => database.transaction(work),
    close: () => database.close(),
  };
}

function degradeReason(error: unknown, wasOpened: boolean): DegradeReport['reason'] {
  if (error instanceof SqliteMissingError) return 'module_missing';
  return wasOpened ? 'migration_failure' : 'open_failure';
}

function closeQuietly(database: SqlDatabase | undefined): void {
  try {
    database?.close();
  } catch {
    // The failure that led here is the one to report.
  }
}

const BUSY = ['sqlite_busy', 'database is locked', 'sqlite_locked', 'table is locked'];
const DAMAGED = [
  'malformed',
  'not a database',
  'file is encrypted',
  'corrupt',
  'sqlite_corrupt',
  'sqlite_notadb',
];

/**
 * Only the message is lowered, so the markers must be in lower case.
 */
const mentions = (report: DegradeReport, markers: readonly string[]) =>
  markers.some((marker) => report.message.toLowerCase().includes(marker));

const isBusy = (report: DegradeReport) => mentions(report, BUSY);

/** A locked database is never deleted; a damaged one, or one that cannot be migrated, is. */
function isRecreatable(reports: readonly DegradeReport[]): boolean {
  // Checked first because a lock met during a migration is also reported as migration_failure,
  // which alone would have the file deleted.
  if (reports.some(isBusy)) return false;
  return reports.some(
    (report) => report.reason === 'migration_failure' || mentions(report, DAMAGED),
  );
}
