import { fork } from 'node:child_process';
import { once } from 'node:events';
import { parseArgs } from 'node:util';
import { chromium } from '@playwright/test';
import { CHROMIUM_MISSING, findChromium, LEAN_BROWSER } from '../../scripts/chromium';
import { buildWebApp } from '../../scripts/webBuild';
import { StormApp } from './StormApp';
import { staysInOneChat, stepsOf } from './steps';
import { FAILURES } from './verdict';

const HELP = `Drives the chat through random faults, and compares every row with the backend's database.

  npm run storm -- [options]

  --faults <number>    how many faults at least (500)
  --seed <number>      another one makes another storm (1)
  --workers <number>   browsers side by side (3)
  --piece <number>     only this piece of the storm
  --steps <steps>      only these steps, as a report names them: "open meera, cut, write 2"`;

/** Nobody looks or listens. */
const UNSEEN = ['--blink-settings=imagesEnabled=false', '--mute-audio'];

const COLUMNS = ['staying in one chat', 'moving between chats'];

/** What a worker tells of a piece. */
interface Tally {
  name: string;
  column: number;
  more: number;
}

const { values } = parseArgs({
  options: {
    faults: { type: 'string', default: '500' },
    seed: { type: 'string', default: '1' },
    workers: { type: 'string', default: '3' },
    piece: { type: 'string' },
    steps: { type: 'string' },
    /** Set for a worker: which one it is. */
    worker: { type: 'string' },
    help: { type: 'boolean' },
  },
});
const isSingle = values.piece !== undefined || values.steps !== undefined;
const workers = isSingle ? 1 : Number(values.workers);

void (values.worker === undefined ? main() : work(Number(values.worker)));

async function main(): Promise<void> {
  if (values.help) return console.log(HELP);
  await buildWebApp();
  const counts = new Map<string, number[]>();
  const count = ({ name, column, more }: Tally) => {
    const row = counts.get(name) ?? COLUMNS.map(() => 0);
    counts.set(name, row.with(column, (row[column] ?? 0) + more));
  };
  const faults = () => (counts.get('faults') ?? []).reduce((sum, one) => sum + one, 0);
  for (const name of ['faults', 'lines written', ...Object.values(FAILURES)]) {
    count({ name, column: 0, more: 0 });
  }

  const start = Date.now();
  const exits = Array.from({ length: workers }, async (_, worker) => {
    // One process could not keep the backends of many browsers going.
    const child = fork(__filename, [...process.argv.slice(2), '--worker', String(worker)]);
    child.on('message', (tally: Tally) => {
      const before = faults();
      count(tally);
      if (Math.floor(faults() / 500) > Math.floor(before / 500)) console.log(`${faults()} faults`);
    });
    const [code] = await once(child, 'exit');
    if (code !== 0) count({ name: 'workers that broke down', column: 0, more: 1 });
  });
  await Promise.all(exits);
  console.log(`\nIn ${Math.round((Date.now() - start) / 1000)} s:`);
  console.table(
    Object.fromEntries(
      [...counts].map(([name, row]) => [
        name,
        Object.fromEntries(row.map((value, column) => [COLUMNS[column], value])),
      ]),
    ),
  );
  const total = [...counts].slice(2).flatMap(([, row]) => row);
  process.exitCode = total.some((value) => value > 0) ? 1 : 0;
}

/** Plays its share of the pieces in a browser of its own. */
async function work(worker: number): Promise<void> {
  process.on('disconnect', () => process.exit(1));
  const executablePath = findChromium();
  if (!executablePath) throw new Error(CHROMIUM_MISSING);
  const browser = await chromium.launch({ executablePath, args: [LEAN_BROWSER, ...UNSEEN] });
  const app = await StormApp.open(browser);
  const share = Number(values.faults) / workers;
  let faults = 0;
  let piece = Number(values.piece ?? worker);
  do {
    const steps = values.steps?.split(/, */) ?? stepsOf(Number(values.seed), piece);
    const column = staysInOneChat(steps) ? 0 : 1;
    const tell = (name: string, more = 1) => process.send?.({ name, column, more });
    const title = `\n--seed ${values.seed} --piece ${piece}: ${steps.join(', ')}`;
    try {
      const played = await app.play(steps);
      faults += played.faults;
      tell('faults', played.faults);
      tell('lines written', played.lines.length);
      const failures = [...played.failures.values()];
      for (const { kind } of failures) tell(FAILURES[kind]);
      const told = failures.map(({ kind, what }) => `  ${FAILURES[kind]}: ${what}`);
      if (told.length > 0) console.log([title, ...told].join('\n'));
    } catch (error) {
      tell('pieces that could not be played');
      console.log(title, error);
    }
    piece += workers;
  } while (!isSingle && faults < share && browser.isConnected());
  await app.close();
  await browser.close();
  process.exit();
}
