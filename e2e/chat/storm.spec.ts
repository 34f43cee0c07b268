/*
 * Plays the steps that stepsOf gives for one seed, each piece as a test of its own, and expects
 * the storm to end with no failures.
 */
import { expect, test } from '../fixtures';
import { StormApp } from '../storm/StormApp';
import { stepsOf } from '../storm/steps';

const SEED = 46;
const PIECES = 2;

test.setTimeout(240_000);

for (let piece = 0; piece < PIECES; piece += 1) {
  const steps = stepsOf(SEED, piece);

  test(`every line is kept through storm ${SEED}, piece ${piece}`, async ({ browser }) => {
    const storm = await StormApp.open(browser);
    const { failures } = await storm.play(steps);
    expect([...failures.values()], steps.join(', ')).toEqual([]);
    await storm.close();
  });
}
