import { chromium } from '@playwright/test';
import { CHROMIUM_MISSING, findChromium, LEAN_BROWSER } from '../../scripts/chromium';
import { StormApp } from './StormApp';
import type { Failure } from './verdict';

/** What became of a piece. */
export interface Report {
  faults: number;
  lines: number;
  failures: Failure[];
}

/** Nobody looks or listens. */
const UNSEEN = ['--blink-settings=imagesEnabled=false', '--mute-audio'];

/**
 * A process of its own, with its own browser: it plays the steps that it is sent, and reports. What
 * goes wrong beside the app ends it.
 */
async function listen(): Promise<void> {
  for (const end of ['disconnect', 'SIGINT', 'SIGTERM']) process.on(end, () => process.exit());
  const executablePath = findChromium();
  if (!executablePath) throw new Error(CHROMIUM_MISSING);
  const browser = await chromium.launch({ executablePath, args: [LEAN_BROWSER, ...UNSEEN] });
  const app = await StormApp.open(browser);
  process.on('message', (steps: string[]) => {
    app.play(steps).then(({ faults, lines, failures }) => {
      const report: Report = { faults, lines: lines.length, failures: [...failures.values()] };
      process.send?.(report);
    }, breakDown);
  });
}

function breakDown(error: unknown): void {
  const story = error instanceof Error ? error.stack : String(error);
  // The browser's own log would follow.
  console.error(story?.split('\n').slice(0, 12).join('\n'));
  process.exit(1);
}

listen().catch(breakDown);
