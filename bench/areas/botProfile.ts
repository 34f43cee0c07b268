/*
 * Measures how soon a bot's profile shows when it has been opened before, and what scrolling it
 * costs in renders and frames. The first visit only fills the cache and leaves by the chat button;
 * the second is timed. The scrolling starts after the profile's response and its later parts have
 * arrived, so their drawing is not counted as the cost of a scroll.
 */
import { openChat } from '../../e2e/chat/chatPage';
import type { Bench } from '../harness/Bench';
import { scrollSteadily } from '../measure/finger';
import { framesDuring, framesRow } from '../measure/frames';
import { rendersDuring, rendersRow } from '../measure/renders';
import { CPU_SLOWDOWN } from '../measure/slowdown';
import { timeUntilShown } from '../measure/timeUntilShown';
import { printRows } from '../report';

export async function run(bench: Bench): Promise<void> {
  const { page } = await bench.openApp({ keepsNames: true });
  await openChat(page, 'the-last-lighthouse');
  const openProfile = () => page.getByTestId('chat_header_bot_avatar').click();
  const chatNow = page.getByRole('button', { name: 'Chat now' });
  await openProfile();
  await chatNow.click();
  await chatNow.waitFor({ state: 'detached' });

  // Waiting starts before the tap, as a response that came before the listener would be missed and
  // the run would hang until its timeout.
  const refreshed = page.waitForResponse(/\/profile\/$/);
  const showing = await timeUntilShown(page, { text: 'Chat now' }, openProfile);
  await refreshed;
  await page.getByRole('button', { name: 'Show More' }).waitFor();
  await page.getByTestId('profile_creator').waitFor();

  const scroller = page.getByTestId('bot_profile');
  const renders = await rendersDuring(page, () => scrollSteadily(scroller, 600, 600));
  // Back at the top, the second scroll passes the hero again, this time for frames.
  await scroller.evaluate((element) => element.scrollTo(0, 0));
  const frames = await framesDuring(page, () => scrollSteadily(scroller, 600, 300));
  const isHeader = ({ name }: { name: string }) => name === 'ProfileStickyHeader';
  // The chat beneath goes on telling its opening.
  const sections = renders.filter((render) => /Profile|^SectionCard$/.test(render.name));

  printRows(`A bot's full profile, ${CPU_SLOWDOWN} × CPU slowdown`, [
    { name: 'cached, it shows after the tap', value: showing, unit: 'ms', atMost: 150 },
    rendersRow('scrolling past the hero: the sticky header', sections.filter(isHeader), 1),
    rendersRow(
      'scrolling past the hero: the rest of the page',
      sections.filter((render) => !isHeader(render)),
      0,
    ),
    framesRow('the body slides over the hero', frames),
  ]);
}
