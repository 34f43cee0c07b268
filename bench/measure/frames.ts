/*
 * Records the gaps between frames in the page while an action runs, and sums them up as a row for
 * the report. The recording lives in the page's probe, which holds one at a time, so two must not
 * overlap.
 */
import type { Locator, Page } from '@playwright/test';
import { median, percentile, type Row } from '../report';
import { tapOn } from './finger';
import { slowedDown } from './slowdown';

/** The milliseconds between frames while the action runs, on a slowed CPU. */
export function framesDuring(page: Page, action: () => Promise<unknown>): Promise<number[]> {
  return slowedDown(page, async () => {
    await page.evaluate(() => window.probe.startFrames());
    await action();
    return page.evaluate(() => window.probe.stopFrames());
  });
}

export async function framesAfterTap(button: Locator, durationMs: number): Promise<number[]> {
  // The button is found before recording starts, so the search adds nothing to the frames.
  const tap = await tapOn(button);
  return framesDuring(button.page(), async () => {
    await tap();
    await button.page().waitForTimeout(durationMs);
  });
}

/** 60 frames a second: 95 % of the frames within 17 ms. */
export function framesRow(name: string, frames: number[]): Row {
  // The percentile at 1 is the longest gap.
  const [middle, longest] = [median(frames), percentile(frames, 1)].map((ms) => ms.toFixed(1));
  return {
    name: `${name}, 95 % of frames`,
    value: percentile(frames, 0.95),
    unit: 'ms',
    atMost: 17,
    note: `median ${middle} ms, longest ${longest} ms, of ${frames.length}`,
  };
}
