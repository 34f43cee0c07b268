/*
 * Measures search, the novel reader and the stack of picks, one after the other on a single page,
 * and prints them as one table. Search runs first, from the tab bar; the other two open their own
 * links in the running app. Search and the reader both step in between the app and its answers,
 * the one to hold them back, the other to make them longer.
 */
import type { Page } from '@playwright/test';
import { openInRunningApp } from '../../e2e/openInRunningApp';
import { holdAnswers, malformAnswers } from '../../e2e/restFaults';
import type { Bench } from '../harness/Bench';
import { drag, scrollSteadily } from '../measure/finger';
import { framesDuring, framesRow } from '../measure/frames';
import { rendersDuring, rendersRow } from '../measure/renders';
import { scrollRows } from '../measure/scrolling';
import { CPU_SLOWDOWN } from '../measure/slowdown';
import { timeUntilShown } from '../measure/timeUntilShown';
import { printRows, type Row } from '../report';

export async function run(bench: Bench): Promise<void> {
  const { page } = await bench.openApp({ keepsNames: true });
  const rows = [...(await search(page)), ...(await novel(page)), await picks(page)];
  printRows(`Search, the reader and the picks, ${CPU_SLOWDOWN} × CPU slowdown`, rows);
}

async function search(page: Page): Promise<Row[]> {
  await page.getByRole('tab', { name: 'Search' }).tap();
  await page.getByTestId('search_chip').first().waitFor();
  const box = page.getByPlaceholder('Search for Characters');
  let requests = 0;
  page.on('request', (request) => {
    if (/search\/\?q=.*page=1&/.test(request.url())) requests += 1;
  });

  const release = await holdAnswers(page, /search\/\?q=/);
  // The wait begins before the typing, since the request may leave before the last key's call
  // returns.
  const asked = page.waitForRequest(/q=mystery/);
  await box.pressSequentially('mystery', { delay: 60 });
  await asked;
  // Taken as soon as the full word is asked for. A request for each key would make it 7; later
  // requests no longer change it.
  const burst = requests;
  const showing = await timeUntilShown(page, { text: 'The Last Lighthouse' }, async () =>
    release(),
  );
  // The space changes the field's text but not the word. The filter below lets mounts through too,
  // so cards that are built anew count as well as redrawn ones.
  const renders = await rendersDuring(page, () => box.press('Space'));
  const cards = renders.filter(({ name }) => name === 'HorizontalGridCard');

  return [
    { name: 'a burst of seven keys', value: burst, unit: 'requests', atMost: 1 },
    { name: 'results show after their answer', value: showing, unit: 'ms', atMost: 100 },
    rendersRow('result cards drawn for a key press', cards, 0),
  ];
}

async function novel(page: Page): Promise<Row[]> {
  await malformAnswers(page, /\/novel\//, (first) => {
    const sent = first.messages as object[];
    // Repeats the rows that were sent until there are 1,000. The ids are replaced because copies
    // would share them: with 30 rows sent, row 30 has the content of row 0 but the id 31. The
    // false has_more tells the reader that no page follows.
    const rowAt = (_: unknown, index: number) => ({
      ...sent[index % sent.length],
      message_id: index + 1,
    });
    return { ...first, has_more: false, messages: Array.from({ length: 1000 }, rowAt) };
  });
  await openInRunningApp(page, '/k/read/the-last-lighthouse');
  await page.getByTestId('read_scene').first().waitFor();
  return scrollRows('scrolling a novel of 1,000 rows', page, () =>
    scrollSteadily(page.getByTestId('read_list'), 4000, 1500),
  );
}

async function picks(page: Page): Promise<Row> {
  await openInRunningApp(page, '/k/explore-picks');
  const stack = page.getByTestId('explore_picks_stack');
  await stack.waitFor();
  const frames = await framesDuring(page, async () => {
    for (const xDistance of [-160, -160, -160, 160]) await drag(stack, { xDistance });
  });
  return framesRow('swiping the picks', frames);
}
