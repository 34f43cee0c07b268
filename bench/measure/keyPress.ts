import type { Page } from '@playwright/test';
import { medianOf } from '../report';
import { slowedDown } from './slowdown';

/** From the next key to the end of the frame that draws it. */
const TIME_OF_NEXT_KEY = `void (window.keyTime = new Promise((resolve) =>
  addEventListener('keydown', ({ timeStamp }) =>
    probe.nextPaint().then(() => resolve(performance.now() - timeStamp)),
  { once: true, capture: true })))`;

/** The milliseconds until a letter typed into the focused field is drawn, on a slowed CPU. */
export function timeOfKeyPress(page: Page): Promise<number> {
  return slowedDown(page, () =>
    medianOf(21, async () => {
      await page.evaluate(TIME_OF_NEXT_KEY);
      await page.keyboard.press('a');
      return page.evaluate<number>('keyTime');
    }),
  );
}
