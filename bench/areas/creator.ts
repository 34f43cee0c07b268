/*
 * Measures a creator's screens on one page: first the cropping of a new profile photo, then the
 * grid of a creator who has 500 extra stories. The stories are added while the app is opened, long
 * before the grid asks for them. Both parts reach their screen inside the running app, and both
 * set up their listeners before the action that sets off the requests, so that none is missed.
 */
import type { Page } from '@playwright/test';
import { sampleCreator } from '../../backend/content/sampleBots';
import type { Backend } from '../../backend/createBackend';
import { halvedPhoto, pickFile } from '../../e2e/creator/photos';
import { openInRunningApp } from '../../e2e/openInRunningApp';
import type { Bench } from '../harness/Bench';
import { drag, scrollSteadily } from '../measure/finger';
import { rendersDuring, rendersRow } from '../measure/renders';
import { scrollRows } from '../measure/scrolling';
import { CPU_SLOWDOWN } from '../measure/slowdown';
import { printRows } from '../report';

const STORIES = 500;

export async function run(bench: Bench): Promise<void> {
  const { page } = await bench.openApp({ keepsNames: true, seed: addStories });
  await measureCrop(page);
  await measureGrid(page);
}

function addStories({ deps: { bots, users } }: Backend): void {
  const ownerId = sampleCreator(users, 'newcomer').userId;
  const samples = bots.listed();
  for (let index = 0; index < STORIES; index++) {
    // The samples are used in turn: with 20 of them, story 20 would take sample 0 again. With
    // none, index % 0 is NaN, the lookup finds nothing and the story gets an empty name.
    const { name = '', cover, tags, plays } = samples[index % samples.length] ?? {};
    bots.add({ ownerId, name, cover, tags, plays, status: 'live', isListed: false });
  }
}

/** Timed from outside the page, so the figures include the driver's own way there and back. */
async function measureCrop(page: Page): Promise<void> {
  await openInRunningApp(page, '/k/user/me');
  const photo = await halvedPhoto(page, { width: 4000, height: 3000 });
  await pickFile(page.getByRole('button', { name: 'Change profile photo' }), photo);
  // A locator would look again only after ever longer pauses.
  const showing = await timeOf(async () => {
    const picture = await page.waitForFunction(() =>
      document.querySelector<HTMLImageElement>('[data-testid="crop_view"] img'),
    );
    // An img element can be in the page before its pixels are ready. Waiting for the decoding
    // makes the time end when the picture can be painted.
    await picture.evaluate((image) => image?.decode());
  });

  const stage = page.getByTestId('crop_view');
  const renders = await rendersDuring(page, () => drag(stage, { xDistance: 50 }));
  const save = page.getByRole('button', { name: 'Save', exact: true });
  // The wait for the request is set up before the click goes out, as the array is built in order.
  // The time ends when the upload address is asked for, so the upload itself is not in it. A
  // dispatched event also skips the checks that a normal click makes first.
  const cropping = await timeOf(() =>
    Promise.all([page.waitForRequest(/upload-url/), save.dispatchEvent('click')]),
  );

  printRows('Cropping a photo of 12 megapixels', [
    { name: 'it shows on the crop screen', value: showing, unit: 'ms', atMost: 500 },
    rendersRow('it is dragged for 20 frames', renders, 0),
    { name: 'it is cropped', value: cropping, unit: 'ms', atMost: 500 },
  ]);
}

async function measureGrid(page: Page): Promise<void> {
  const asked: string[] = [];
  page.on('request', (request) => {
    if (request.url().includes('/creator-newcomer/bots/')) asked.push(request.url());
  });
  await openInRunningApp(page, '/k/user/creator-newcomer');
  await page.getByTestId('creator_story').first().waitFor();
  // Once the placeholders are gone, their replacement by cards can't fall into the renders
  // recorded next.
  await page.getByTestId('creator_skeleton').waitFor({ state: 'detached' });

  const renders = await rendersDuring(page, async () => {
    await page.getByRole('button', { name: 'Subscribe' }).click();
    await page.getByRole('button', { name: 'Cancel' }).click();
  });
  const cards = renders.filter(({ name, isMount }) => /(Bot|Grid)Card/.test(name) && !isMount);
  // The sheet has to be gone before the scrolling starts, or its closing would cost frames there.
  await page.getByRole('button', { name: 'Cancel' }).waitFor({ state: 'detached' });
  const grid = page.getByTestId('creator_grid').last();
  const scrolling = await scrollRows('scrolling 2,000 px a second', page, () =>
    scrollSteadily(grid, 10_000, 2000),
  );
  // All requests less the different ones: had pages 1, 2, 2 and 3 been asked for, this would be 4
  // - 3 = 1.
  const repeated = asked.length - new Set(asked).size;

  printRows(`A creator with ${STORIES} stories, ${CPU_SLOWDOWN} × CPU slowdown`, [
    rendersRow('cards drawn again for the subscribe sheet', cards, 0),
    ...scrolling,
    { name: `pages asked for twice, of ${asked.length}`, value: repeated, unit: '', atMost: 0 },
  ]);
}

/**
 * If the work fails, the error goes on to the caller and no time is returned.
 */
async function timeOf(work: () => Promise<unknown>): Promise<number> {
  const start = performance.now();
  await work();
  return performance.now() - start;
}
