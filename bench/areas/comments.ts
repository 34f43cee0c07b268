/*
 * Loads a whole thread of 500 comments into the sheet, then measures a like, typing and scrolling
 * by the rows they draw again and the frames they take. The seeded like counts serve as addresses:
 * they are how a certain comment's heart is found. Everything depends on the oldest comment having
 * been reached first, since only then is the full thread loaded.
 */
import type { Backend } from '../../backend/createBackend';
import { openInRunningApp } from '../../e2e/openInRunningApp';
import type { Bench } from '../harness/Bench';
import type { Render } from '../harness/probeTypes';
import { scrollSteadily } from '../measure/finger';
import { rendersDuring, rendersRow } from '../measure/renders';
import { scrollRows } from '../measure/scrolling';
import { CPU_SLOWDOWN, slowedDown } from '../measure/slowdown';
import { printRows } from '../report';

const SLUG = 'nani-tara';
const COMMENTS = 500;
const LIKES = 7000;

export async function run(bench: Bench): Promise<void> {
  const { page } = await bench.openApp({ keepsNames: true, seed: addThread });
  await openInRunningApp(page, `/k/bot/${SLUG}`);
  await page.getByRole('button', { name: 'Show all comments' }).click();
  const list = page.getByTestId('comments_list');
  // Comment 3 is found by 7006 likes. Steps of two keep the counts distinct after a like: 7000
  // becomes 7001, not the 7002 of its neighbour.
  const heartOf = (index: number) =>
    list.getByRole('button', { name: `Like, ${LIKES + 2 * index},` });

  // The oldest comment stands last.
  while ((await heartOf(0).count()) === 0) {
    // Scrolling on, with a short pause, lets the list load and draw further comments until the
    // last one exists.
    await list.evaluate((element) => element.scrollBy(0, 3000));
    await page.waitForTimeout(100);
  }
  // First drawings are left out, as rows that scroll or load into view are expected to be drawn.
  const rows = (renders: Render[]) =>
    renders.filter(({ name, isMount }) => name === 'CommentSheetRow' && !isMount);

  const liking = await rendersDuring(page, async () => {
    await heartOf(0).tap();
    // Long enough for the server's answer to count as well as the immediate change.
    await page.waitForTimeout(1500);
  });
  // A set of keys counts a row once even if it is drawn for the like and again for the answer.
  const likedRows = new Set(rows(liking).map(({ keys }) => keys[0]));
  const framesToLike = await slowedDown(page, () => heartOf(1).evaluate(framesUntilChanged));
  await page.getByRole('textbox').focus();
  const typing = await rendersDuring(page, () => page.keyboard.type('A few words'));
  // The list ends in room for the sheet's lower place, where nothing is to be drawn.
  await list.evaluate((element) => element.scrollBy(0, -500));
  await page.waitForTimeout(1000);
  const scrolling = await scrollRows('scrolling 2,000 px a second', page, () =>
    scrollSteadily(list, -4000, 2000),
  );

  printRows(`A thread with ${COMMENTS} comments loaded, ${CPU_SLOWDOWN} × CPU slowdown`, [
    { name: 'a like shows, frames', value: framesToLike, atMost: 1 },
    { name: 'a like and its answer, rows drawn again', value: likedRows.size, atMost: 1 },
    rendersRow('a like and its answer', liking),
    rendersRow('typing: rows', rows(typing), 0),
    ...scrolling,
  ]);
}

async function framesUntilChanged(heart: HTMLElement): Promise<number> {
  const before = heart.textContent;
  heart.click();
  let frames = 0;
  // At least one frame passes, so 1 is the best result; after 100 frames it gives up, and 100 may
  // mean that nothing changed.
  do {
    await new Promise(requestAnimationFrame);
    frames += 1;
  } while (heart.textContent === before && frames < 100);
  return frames;
}

function addThread({ deps: { bots, comments } }: Backend): void {
  const authors = bots.listed().map((bot) => bot.ownerId);
  const texts = bots.listed().map((bot) => bot.tagline);
  for (const { id: botId } of bots.bySlugs([SLUG])) {
    for (let index = 0; index < COMMENTS; index++) {
      // Authors and texts are reused in turn; with no listed bots the lookup finds nothing, and
      // the comment gets no author and an empty text.
      const authorId = authors[index % authors.length] ?? null;
      const text = texts[index % texts.length] ?? '';
      comments.add({ botId, authorId, text, likes: LIKES + 2 * index });
    }
  }
}
