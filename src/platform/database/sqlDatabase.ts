export type SqlValue = string | number | null;

export interface SqlStatement {
  run(...params: SqlValue[]): { changes: number };
  get<T>(...params: SqlValue[]): T | undefined;
  all<T>(...params: SqlValue[]): T[];
}

export interface SqlDatabase {
  exec(sql: string): void;
  prepare(sql: string): SqlStatement;
  /** Takes the write lock first; commits when `work` returns, rolls back when it throws. */
  transaction<T>(work: () => T): T;
  close(): void;
}

/** There is no database engine, and none will come in this run of the app. */
export class SqliteMissingError extends Error {
  override name = 'SqliteMissingError';
}

export function runImmediateTransaction<T>(exec: (sql: string) => void, work: () => T): T {
  exec('BEGIN IMMEDIATE');
  try {
    const result = work();
    exec('COMMIT');
    return result;
  } catch (error) {
    rollBack(exec);
    throw error;
  }
}

function rollBack(exec: (sql: string) => void): void {
  try {
    exec('ROLLBACK');
  } catch {
    // Some failures end the transaction by themselves; the first error is the one to report.
  }
}
