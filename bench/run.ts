import { readdirSync } from 'node:fs';
import { basename, join } from 'node:path';
import { Bench } from './harness/Bench';

// Prints figures for people to compare; a missed goal never fails a build. Each file of `areas` is
// one area: it exports `run`, and `npm run bench -- <its name>` runs it alone.

interface Area {
  run(bench: Bench): void | Promise<void>;
}

const areasFolder = join(__dirname, 'areas');
const areas = readdirSync(areasFolder)
  .filter((file) => file.endsWith('.ts'))
  .map((file) => basename(file, '.ts'));

void main(process.argv.slice(2));

async function main(wanted: string[]): Promise<void> {
  const unknown = wanted.filter((name) => !areas.includes(name));
  if (unknown.length > 0) {
    console.error(`There is no area ${unknown.join(', ')}. Choose from: ${areas.join(', ')}.`);
    process.exitCode = 1;
    return;
  }
  for (const name of wanted.length > 0 ? wanted : areas) await runArea(name);
}

async function runArea(name: string): Promise<void> {
  const bench = new Bench();
  const start = performance.now();
  try {
    await (require(join(areasFolder, name)) as Area).run(bench);
  } catch (error) {
    console.error(`\nThe area ${name} could not be measured.`, error);
    process.exitCode = 1;
  } finally {
    await bench.close();
    console.log(`  (${name}: ${((performance.now() - start) / 1000).toFixed()} s)`);
  }
}
