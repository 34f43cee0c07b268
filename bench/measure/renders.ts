import type { Page } from '@playwright/test';
import type { Render } from '../harness/probeTypes';
import type { Row } from '../report';

/**
 * The components that rendered during the action, for the area to filter by name or by key. The
 * names are the source's on a stage, and in an app that was opened with `keepsNames`.
 */
export async function rendersDuring(page: Page, action: () => Promise<unknown>): Promise<Render[]> {
  await page.evaluate(() => window.probe.startRenders());
  await action();
  return page.evaluate(() => window.probe.stopRenders());
}

export function named(renders: Render[], pattern: RegExp): Render[] {
  return renders.filter(({ name }) => pattern.test(name));
}

/** Counts the renders, and names the most frequent ones. */
export function rendersRow(name: string, renders: Render[], atMost?: number): Row {
  const counts = new Map<string, number>();
  for (const render of renders) counts.set(render.name, (counts.get(render.name) ?? 0) + 1);
  const note = [...counts]
    .sort(([, a], [, b]) => b - a)
    .slice(0, 4)
    .map(([component, count]) => `${component} × ${count}`)
    .join(', ');
  return { name: `${name}, renders`, value: renders.length, atMost, note };
}
