/*
 * Walks a new user through home's prompts in the order in which they come: the welcome, its coins,
 * the reward, the tutorial video and two introductions. Each step measures a delay, frames or
 * renders, and also opens the way to the next prompt, so none can be left out or moved. The app is
 * built with its component names kept, because the renders are picked out by name.
 */
import type { Page } from '@playwright/test';
import { CHALLENGE, NOVELS, promptOf, REWARD, signInAs } from '../../e2e/home/promptsPage';
import { buildWebApp } from '../../scripts/webBuild';
import type { Bench } from '../harness/Bench';
import { framesAfterTap, framesRow } from '../measure/frames';
import { rendersDuring, rendersRow } from '../measure/renders';
import { CPU_SLOWDOWN, slowedDown } from '../measure/slowdown';
import { printRows, type Row } from '../report';

/**
 * Most parts match anywhere in a name, while Frame must be the whole of it: CoinRow would count,
 * FrameList would not.
 */
const OWN_VIEWS = /Welcome|Coin|Sheet|Modal|Dialog|^Frame$/;

export async function run(bench: Bench): Promise<void> {
  const { url, deps } = await bench.serve({
    staticDir: await buildWebApp({ name: 'bench-app', keepsNames: true }),
    overrides: { homePrompts: true },
  });
  const page = await bench.newPage({ baseURL: url, permissions: ['notifications'] });
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const tap = (name: string) => button(name).tap();
  const rows: Row[] = [];

  await signInAs(page, 'Noor Haddad');
  // The watch in the page is started before Skip is tapped, as home's tabs may mount soon after
  // the tap.
  const [{ delay, unloaded }] = await slowedDown(page, () =>
    Promise.all([firstSheet(page), tap('Skip')]),
  );
  rows.push(
    { name: 'the welcome comes after home', value: delay, unit: 'ms', atLeast: 1250, atMost: 1700 },
    {
      name: 'its pictures still loading then',
      value: unloaded.length,
      atMost: 0,
      note: unloaded.join(', '),
    },
  );

  await page.waitForTimeout(400);
  const claiming = await framesAfterTap(button('Claim my coins'), 1300);
  rows.push(framesRow('the welcome fades and its coins fly', claiming));

  await promptOf(page, REWARD).waitFor();
  await tap('Claim +15 coins');
  // The card has faded by then.
  await page.waitForTimeout(400);
  const renders = await rendersDuring(page, () => page.waitForTimeout(600));
  const own = renders.filter(({ name }) => OWN_VIEWS.test(name));
  rows.push(rendersRow('the reward’s coins fly', own, 0));

  const tutorial = page.locator('video[src*=tutorial]');
  await tutorial.click({ force: true });
  await tap('Close video');
  // Introductions begin on the second day.
  deps.database.exec("UPDATE users SET signed_up_on = '2026-01-01T12:00:00Z'");
  // The sign-up day was changed straight in the database, so the page is loaded afresh to start
  // from it.
  await page.reload();
  await promptOf(page, NOVELS).waitFor();
  await page.waitForTimeout(400);
  const sliding = await framesAfterTap(button('Close'), 1200);
  // Makes the run fail if the second introduction never comes. Otherwise smooth frames of an empty
  // screen would pass for a slide.
  await promptOf(page, CHALLENGE).waitFor();
  rows.push(framesRow('one introduction slides out, the next in', sliding));

  printRows(`Home prompts, ${CPU_SLOWDOWN} × CPU slowdown`, rows);
}

/** From the mounting of home's top tabs, where the wait begins, to the first frame with a sheet. */
function firstSheet(page: Page) {
  return page.evaluate(async () => {
    const start = await window.probe.timeOfMount('[data-testid^=home_tab_]');
    while (!document.querySelector('[data-dialog-window]'))
      await new Promise(requestAnimationFrame);
    const delay = performance.now() - start;
    // The list is taken when the sheet appears, before the pause below. A picture that finishes
    // during those 400 ms therefore still counts as not loaded.
    const loaded = new Set(performance.getEntriesByType('resource').map(({ name }) => name));
    // The picture views fill themselves a frame or two after they are mounted.
    await new Promise((resolve) => setTimeout(resolve, 400));
    const pictures = [...document.querySelectorAll<HTMLImageElement>('[data-dialog-window] img')];
    // With no pictures the list of unloaded ones would be empty, and the check would pass without
    // having looked at anything.
    if (pictures.length === 0) throw new Error('The sheet has no pictures.');
    return { delay, unloaded: pictures.map(({ src }) => src).filter((src) => !loaded.has(src)) };
  });
}
