import type { Page } from '@playwright/test';

/** Makes a developer's machine about as fast as an average phone. */
export const CPU_SLOWDOWN = 4;

export async function slowedDown<T>(page: Page, work: () => Promise<T>): Promise<T> {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  try {
    return await work();
  } finally {
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
    await devTools.detach();
  }
}
