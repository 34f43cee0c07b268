import { bytesToHex, randomBytes } from '@noble/ciphers/utils.js';
import type { AppRuns } from './appRuns';

/** Every tab is a run, and holds a lock of its name that only its end releases. */
export const appRuns: AppRuns = {
  current: `${Date.now()}-${bytesToHex(randomBytes(8))}`,
  onEnd: (run, callback) => withLock(`run ${run}`, callback),
  // Whoever takes over holds a lock for good as well, or the next tab in the queue would do the same.
  whenOver: (run, takeOver) =>
    appRuns.onEnd(run, () => withLock(`heir of ${run}`, () => forGood(takeOver))),
};

withLock(`run ${appRuns.current}`, () => forGood(() => {}));

function withLock(name: string, onHeld: () => unknown): void {
  // A page that did not come over a safe connection has no locks, and is taken to be the only one.
  if (globalThis.navigator?.locks) void navigator.locks.request(name, async () => onHeld());
  else onHeld();
}

function forGood(onHeld: () => void): Promise<never> {
  onHeld();
  return new Promise(() => {});
}
