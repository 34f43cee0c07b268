/*
 * Turns an error met while opening the database into a start error that says what to do, or into
 * null if it recognises none.
 */
import { StartError } from '../StartError';

/**
 * The SQLite patterns are open at the end and so cover extended codes such as
 * `SQLITE_BUSY_SNAPSHOT`. `mkdir` is matched against the failed system call instead.
 */
const TROUBLES: readonly (readonly [code: RegExp, trouble: string])[] = [
  [/^SQLITE_(NOTADB|CORRUPT)/, 'is broken: move it away to begin anew'],
  [/^SQLITE_(BUSY|LOCKED)/, 'is in use by another program: end that one'],
  [/^SQLITE_(FULL|IOERR)/, 'finds no room on its disk: free some'],
  [/^SQLITE_(CANTOPEN|READONLY)|^mkdir$/, 'cannot be written: check who may'],
];

/** What stops the backend at its start, where its database file does. */
export function databaseTrouble(error: unknown, file: string): StartError | null {
  const { code = '', syscall = '' } = error as NodeJS.ErrnoException;
  const [, trouble] = TROUBLES.find(([sign]) => sign.test(code) || sign.test(syscall)) ?? [];
  return trouble
    ? new StartError(`The database ${file} ${trouble}, or name another with --database.`)
    : null;
}
