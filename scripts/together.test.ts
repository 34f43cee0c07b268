/** @jest-environment node */
import { join } from 'node:path';
import { run } from './run';
import { projectRoot } from './settings';

/**
 * Would run for a minute, so a command that is over sooner has killed it.
 */
const WAITS = 'setTimeout(() => {}, 60_000)';

test.each([
  ['fails with the program that failed', 'process.exit(3)', 3],
  ['ends well with the program that is done', '', 0],
])('a command of several programs %s', async (_how, first, code) => {
  const programs = [first, WAITS].map((program) => `start(['-e', ${JSON.stringify(program)}])`);
  const command = `
    const { endTogether, start } = require(${JSON.stringify(join(projectRoot, 'scripts/together'))});
    endTogether(${programs});`;
  // The killed program exits with a null code, but the first exit has already set
  // `process.exitCode`, and `??=` keeps that 3.
  expect(await run('tsx/dist/cli.mjs', ['-e', command])).toEqual({ code, output: '' });
});
