import { bytesToHex, randomBytes } from '@noble/ciphers/utils.js';
import type { AppRuns } from './appRuns';

/** Every tab is a run, and holds a lock of its name that only its end releases. */
export const appRuns: AppRuns = {
  current: `${Date.now()}-${bytesToHex(randomBytes(8))}`,
  // Whoever takes over holds that lock too, or the next tab in the queue would do the same.
  whenOver: holdForGood,
};

holdForGood(appRuns.current, () => {});

function holdForGood(run: string, onHeld: () => void): void {
  // A page that did not come over a safe connection has no locks, and is taken to be the only one.
  if (!globalThis.navigator?.locks) {
    onHeld();
    return;
  }
  void navigator.locks.request(`run ${run}`, () => {
    onHeld();
    return new Promise<never>(() => {});
  });
}
