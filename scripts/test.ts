/*
 * Runs the checks of the whole project in two groups and turns their results into printed counts
 * and an exit code. Each check yields an `Outcome`, which `check` times and prints as soon as it
 * is there, while `main` adds them all up at the end. The journeys and the phone bundles start
 * only when the first group is through, the browser build included. Test reports and phone bundles
 * go into one scratch folder, which is removed after the last check, so they have to be read
 * before that.
 */
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { JSONReport } from '@playwright/test/reporter';
import { CHROMIUM_MISSING, ensureChromium } from './chromium';
import { retriedJourneys } from './retriedJourneys';
import { type Ended, run } from './run';
import { ensureBuildSettings, projectRoot } from './settings';
import { buildWebApp, exportApp } from './webBuild';

interface Outcome {
  passed: number;
  failed: number;
  /** What a person needs to mend the failure. */
  output: string;
  /** Tests that failed first and passed at another try. */
  retried?: string[];
}

const ONLY_EVERYTHING =
  'npm test checks everything. For a part: npm run unit -- <name>, npm run journey -- <name>.';
const scratch = mkdtempSync(join(tmpdir(), 'mirelo-test-'));

void main();

async function main(): Promise<void> {
  if (process.argv.length > 2) return refuse(ONLY_EVERYTHING);
  const chromium = ensureChromium();
  if (!chromium) return refuse(CHROMIUM_MISSING);
  ensureBuildSettings();
  // The second `Promise.all` is not reached until the first has resolved. A failed check resolves
  // with a failed outcome instead of rejecting, so the others still finish, and the journeys run
  // even after a failed browser build.
  const outcomes = [
    ...(await Promise.all([
      check('types', () => runTool('typescript/bin/tsc', ['--noEmit'])),
      check('format and lint', () =>
        runTool('@biomejs/biome/bin/biome', ['check', '--error-on-warnings']),
      ),
      check('unit tests', runUnitTests),
      check('browser build', () => passes(buildWebApp)),
    ])),
    ...(await Promise.all([
      check('browser journeys', () => runJourneys(chromium)),
      check('phone bundles', () => passes(compileForPhones)),
    ])),
  ];
  rmSync(scratch, { recursive: true, force: true });
  const sum = (key: 'passed' | 'failed') =>
    outcomes.reduce((total, outcome) => total + outcome[key], 0);
  console.log(`\n${sum('passed')} passed, ${sum('failed')} failed`);
  // Setting the code instead of calling `process.exit` lets output that is still pending be
  // written.
  process.exitCode = sum('failed') > 0 ? 1 : 0;
}

function refuse(reason: string): void {
  console.error(reason);
  process.exitCode = 1;
}

async function check(name: string, run: () => Promise<Outcome>): Promise<Outcome> {
  const start = Date.now();
  const outcome = await run();
  const seconds = ((Date.now() - start) / 1000).toFixed(1);
  console.log(
    `${outcome.failed ? '✗' : '✓'} ${name}: ${outcome.passed} passed, ${outcome.failed} failed (${seconds} s)`,
  );
  for (const test of outcome.retried ?? [])
    console.log(`  ! passed only at its second try: ${test}`);
  if (outcome.failed) console.log(outcome.output);
  return outcome;
}

/**
 * For work that reports failure by rejecting. However much it does, it counts as a single pass or
 * a single failure, with the error's message as output.
 */
async function passes(work: () => Promise<unknown>): Promise<Outcome> {
  try {
    await work();
    return { passed: 1, failed: 0, output: '' };
  } catch (error) {
    return { passed: 0, failed: 1, output: error instanceof Error ? error.message : String(error) };
  }
}

/** One after the other, so that the journeys beside them keep their share of the machine. */
async function compileForPhones(): Promise<void> {
  for (const platform of ['android', 'ios'] as const) {
    await exportApp(platform, join(scratch, platform));
  }
}

async function runTool(tool: string, args: string[]): Promise<Outcome> {
  const { code, output } = await run(tool, args);
  return code === 0 ? { passed: 1, failed: 0, output } : { passed: 0, failed: 1, output };
}

async function runUnitTests(): Promise<Outcome> {
  const report = join(scratch, 'jest.json');
  const ended = await run('jest/bin/jest.js', [
    '--ci',
    '--silent',
    '--reporters=default',
    '--maxWorkers=60%',
    '--json',
    `--outputFile=${report}`,
  ]);
  const counts = readReport<{
    numPassedTests: number;
    numFailedTests: number;
    numRuntimeErrorTestSuites: number;
  }>(report);
  // A test file that breaks while it loads has no failed tests to count, so it is added as a
  // failure: 2 failed tests and 1 broken file make 3.
  return outcomeOf(ended, {
    passed: counts?.numPassedTests ?? 0,
    failed: (counts?.numFailedTests ?? 0) + (counts?.numRuntimeErrorTestSuites ?? 0),
  });
}

async function runJourneys(chromium: string): Promise<Outcome> {
  const report = join(scratch, 'journeys.json');
  const ended = await run(
    '@playwright/test/cli.js',
    ['test', '--config', join(projectRoot, 'e2e'), '--reporter=line,json'],
    { settings: { CHROMIUM_PATH: chromium, PLAYWRIGHT_JSON_OUTPUT_NAME: report } },
  );
  // Without a readable report the counts are zero and the list is empty, and the exit code alone
  // decides in `outcomeOf`.
  const { stats, suites = [] } = readReport<JSONReport>(report) ?? {};
  // A journey that passed at a later try counts as passed: 40 expected, 2 flaky and 1 unexpected
  // make 42 passed and 1 failed. `retried` still names the flaky ones.
  const counts = {
    passed: (stats?.expected ?? 0) + (stats?.flaky ?? 0),
    failed: stats?.unexpected ?? 0,
  };
  return { ...outcomeOf(ended, counts), retried: retriedJourneys(suites) };
}

/** A tool that ends badly without naming a failed test counts as one failure. */
function outcomeOf({ code, output }: Ended, counts: { passed: number; failed: number }): Outcome {
  // A bad end with 0 counted failures gives 1, and with 3 it stays 3. A null code, after a signal,
  // is a bad end as well.
  const failed = code === 0 ? counts.failed : Math.max(1, counts.failed);
  return { passed: counts.passed, failed, output };
}

/**
 * A tool that stops early may leave no report or half of one, and both give undefined. The type is
 * the caller's word and is not checked against the content.
 */
function readReport<T>(file: string): T | undefined {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch {
    return undefined;
  }
}
