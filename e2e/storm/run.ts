/*
 * Plays the pieces of a storm in several player processes side by side, and adds up their reports
 * in one table. Each worker draws the next piece number, sends the steps to its player and waits
 * for the report. The shared counts also tell the workers when enough faults have happened. The
 * exit code is 1 if a failure was found or a piece could not be played.
 */
import { type ChildProcess, fork } from 'node:child_process';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { buildWebApp } from '../../scripts/webBuild';
import type { Report } from './player';
import { staysInOneChat, stepsOf } from './steps';
import { FAILURES } from './verdict';

const HELP = `Drives the chat through random faults, and compares every row with the backend's database.

  npm run storm -- [options]

  --faults <number>    how many faults at least (500)
  --seed <number>      another one makes another storm (1)
  --workers <number>   browsers side by side (3)
  --piece <number>     only this piece of the storm, once in each browser (1)
  --steps <steps>      only these steps, as a report names them: "open meera, cut, write 2"`;

/**
 * The place in this list is the column number that `count` takes.
 */
const COLUMNS = ['staying in one chat', 'moving between chats'];
const BROKEN_OFF = 'tries that the storm itself broke off';
const UNPLAYED = 'pieces that could not be played';

const TRIES = 2;
/** On a busy machine a piece takes two minutes. */
const LONGEST_TRY_MS = 600_000;

const { values } = parseArgs({
  options: {
    faults: { type: 'string', default: '500' },
    seed: { type: 'string', default: '1' },
    workers: { type: 'string' },
    piece: { type: 'string' },
    steps: { type: 'string' },
    help: { type: 'boolean' },
  },
});
/**
 * A chosen piece is played once per worker, by one worker unless `--workers` says otherwise.
 */
const isSingle = values.piece !== undefined || values.steps !== undefined;

const counts = new Map<string, number[]>();
/**
 * Shared by all workers. They run in one thread, so no two draw the same number.
 */
let nextPiece = 0;

// Stands below the constants, which `main` reads at once.
void main();

async function main(): Promise<void> {
  if (values.help) return console.log(HELP);
  await buildWebApp();
  // Counting nothing creates the rows, so they are shown in this order even when they stay at
  // zero.
  for (const name of ['faults', 'lines written', ...Object.values(FAILURES)]) count(name, 0, 0);
  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    process.on(signal, () => {
      tell();
      process.exit(1);
    });
  }
  const workers = Number(values.workers ?? (isSingle ? 1 : 3));
  await Promise.all(Array.from({ length: workers }, work));
  tell();
  // Tries that were broken off do not make the run fail, unless no try of the piece succeeded.
  const failures = [...Object.values(FAILURES), UNPLAYED].map(total);
  process.exitCode = failures.some((failure) => failure > 0) ? 1 : 0;
}

/** Plays pieces in one browser after another: each lasts until it breaks down. */
async function work(): Promise<void> {
  let player: ChildProcess | null = null;
  // The sum is looked at after each piece, so pieces still being played elsewhere can carry it
  // past the number asked for.
  do {
    const piece = Number(values.piece ?? nextPiece++);
    const steps = values.steps?.split(/, */) ?? stepsOf(Number(values.seed), piece);
    const column = staysInOneChat(steps) ? 0 : 1;
    const title = `\n--seed ${values.seed} --piece ${piece}: ${steps.join(', ')}`;
    let report: Report | null = null;
    for (let tries = 0; tries < TRIES && !report; tries += 1) {
      // A player that reported is used again. After a broken try a new process plays the same
      // steps.
      player ??= fork(join(__dirname, 'player.ts'));
      report = await play(player, steps);
      if (report) break;
      player = null;
      count(BROKEN_OFF, column);
      console.log(title, '\n  broken off by the storm itself');
    }
    if (report) note(report, column, title);
    else count(UNPLAYED, column);
  } while (!isSingle && total('faults') < Number(values.faults));
  // The player exits when its channel closes.
  player?.disconnect();
}

/** Null when the player has ended, or had to be ended. */
function play(player: ChildProcess, steps: readonly string[]): Promise<Report | null> {
  return new Promise((resolve) => {
    // Killing it brings about `exit`, which settles the promise with null.
    const limit = setTimeout(() => player.kill('SIGKILL'), LONGEST_TRY_MS);
    const end = (report: Report | null) => {
      clearTimeout(limit);
      // The player may be used for the next piece, and must not keep the listeners of this one.
      player.removeAllListeners();
      resolve(report);
    };
    player.once('message', (report: Report) => end(report));
    player.once('exit', () => end(null));
    player.once('error', () => end(null));
    player.send(steps);
  });
}

function note({ faults, lines, failures }: Report, column: number, title: string): void {
  const before = total('faults');
  count('faults', column, faults);
  count('lines written', column, lines);
  for (const { kind } of failures) count(FAILURES[kind], column);
  const told = failures.map(({ kind, what }) => `  ${FAILURES[kind]}: ${what}`);
  if (told.length > 0) console.log([title, ...told].join('\n'));
  const now = total('faults');
  // Tells of each 500 passed: going from 480 to 525 prints "525 faults", going on to 560 prints
  // nothing.
  if (Math.floor(now / 500) > Math.floor(before / 500)) console.log(`${now} faults`);
}

function count(name: string, column: number, more = 1): void {
  const row = counts.get(name) ?? COLUMNS.map(() => 0);
  // `with` returns a changed copy, so the row has to be set again.
  counts.set(name, row.with(column, (row[column] ?? 0) + more));
}

function total(name: string): number {
  // A name that was not counted yet gives 0.
  return (counts.get(name) ?? []).reduce((sum, one) => sum + one, 0);
}

function tell(): void {
  console.log(`\nIn ${Math.round(performance.now() / 1000)} s:`);
  const rows = [...counts].map(([name, row]) => [
    name,
    Object.fromEntries(row.map((value, column) => [COLUMNS[column], value])),
  ]);
  console.table(Object.fromEntries(rows));
}
