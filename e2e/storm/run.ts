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

const COLUMNS = ['staying in one chat', 'moving between chats'];

void main();

async function main(): Promise<void> {
  const { values } = parseArgs({
    options: {
      faults: { type: 'string', default: '500' },
      seed: { type: 'string', default: '1' },
      workers: { type: 'string', default: '3' },
      piece: { type: 'string' },
      steps: { type: 'string' },
      help: { type: 'boolean' },
    },
  });
  if (values.help) return console.log(HELP);
  const executablePath = findChromium();
  if (!executablePath) throw new Error(CHROMIUM_MISSING);
  await buildWebApp();

  const isSingle = values.piece !== undefined || values.steps !== undefined;
  const counts = new Map<string, number[]>();
  const count = (name: string, column: number, more = 1) => {
    const row = counts.get(name) ?? COLUMNS.map(() => 0);
    counts.set(name, row.with(column, (row[column] ?? 0) + more));
  };
  const faults = () => (counts.get('faults') ?? []).reduce((sum, one) => sum + one, 0);
  for (const name of ['faults', 'lines written', ...Object.values(FAILURES)]) count(name, 0, 0);

  let nextPiece = Number(values.piece ?? 0);
  async function work(): Promise<void> {
    const browser = await chromium.launch({ executablePath, args: [LEAN_BROWSER] });
    const app = await StormApp.open(browser);
    do {
      const piece = nextPiece++;
      const steps = values.steps?.split(/, */) ?? stepsOf(Number(values.seed), piece);
      const column = staysInOneChat(steps) ? 0 : 1;
      try {
        const played = await app.play(steps);
        count('faults', column, played.faults);
        count('lines written', column, played.lines.length);
        if (piece % 20 === 19) console.log(`${faults()} faults`);
        if (played.failures.size === 0) continue;
        console.log(`\n--seed ${values.seed} --piece ${piece}: ${steps.join(', ')}`);
        for (const { kind, what } of played.failures.values()) {
          count(FAILURES[kind], column);
          console.log(`  ${FAILURES[kind]}: ${what}`);
        }
      } catch (error) {
        count('pieces that could not be played', column);
        console.log(`\n--seed ${values.seed} --piece ${piece}: ${steps.join(', ')}\n`, error);
      }
    } while (!isSingle && faults() < Number(values.faults) && browser.isConnected());
    await app.close();
    await browser.close();
  }

  const start = Date.now();
  await Promise.all(Array.from({ length: isSingle ? 1 : Number(values.workers) }, work));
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
