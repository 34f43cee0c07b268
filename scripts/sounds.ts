/*
 * Makes the app's sounds, which are committed: npx tsx scripts/sounds.ts
 */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { ringBells } from './bells';
import { projectRoot } from './settings';

const SOUNDS = {
  notification: ringBells(
    [
      { startsAt: 0, frequency: 783.99, fadesBy: 11 },
      { startsAt: 0.09, frequency: 1174.66, fadesBy: 9 },
    ],
    0.6,
    0.32,
  ),
  /** Coins that drop into a purse, and the chime of the purse. */
  coin: ringBells(
    [
      { startsAt: 0, frequency: 1975.53, fadesBy: 26, loudness: 0.7 },
      { startsAt: 0.07, frequency: 2637.02, fadesBy: 9 },
      { startsAt: 0.16, frequency: 2349.32, fadesBy: 22, loudness: 0.4 },
      { startsAt: 0.24, frequency: 2637.02, fadesBy: 20, loudness: 0.35 },
      { startsAt: 0.3, frequency: 3135.96, fadesBy: 7, loudness: 0.5 },
    ],
    0.9,
    0.3,
  ),
};

for (const [name, sound] of Object.entries(SOUNDS)) {
  writeFileSync(join(projectRoot, 'src', 'assets', 'sounds', `${name}.wav`), sound);
}
