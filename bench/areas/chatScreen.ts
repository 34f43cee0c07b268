/*
 * Measures opening a chat from its row, opening one with a long first message, and scrolling and
 * typing signals in a chat of 2000 messages. Every timed opening ends by leaving the chat, so the
 * next one starts from outside it. The last part stays in the long chat and counts which
 * components are drawn again while the scroll button and the typing notice come and go.
 */
import { fillChat } from '../../backend/chat/seeding';
import { openInRunningApp } from '../../e2e/openInRunningApp';
import type { Bench } from '../harness/Bench';
import { scrollSteadily, tapOn } from '../measure/finger';
import { rendersDuring, rendersRow } from '../measure/renders';
import { scrollRows } from '../measure/scrolling';
import { CPU_SLOWDOWN } from '../measure/slowdown';
import { timeUntilShown } from '../measure/timeUntilShown';
import { medianOf, printRows } from '../report';

const LONG_CHAT = 'meera-stargazer';
const LONG_OPENING = 'zoya-case-no-9';

export async function run(bench: Bench): Promise<void> {
  const { page, backend } = await bench.openApp({
    keepsNames: true,
    seed: ({ deps }, user) => fillChat(deps, user, LONG_CHAT, 2000),
  });
  const list = page.getByTestId('message_list');
  const button = page.getByRole('button', { name: 'Scroll to latest messages' });
  const row = page.getByTestId(`chat-row-${LONG_CHAT}`);
  const openRow = () => row.tap();
  const leave = async () => {
    await page.getByTestId('chat_header_back').tap();
    await list.waitFor({ state: 'detached' });
    // Two chats do not open in quick succession.
    await page.waitForTimeout(700);
  };

  await page.getByRole('tab', { name: 'Chats' }).tap();
  // An opening that is not timed comes first, so the median does not include the first visit.
  await openRow();
  await list.waitFor();
  await leave();
  const header = await medianOf(5, async () => {
    // `tapOn` is awaited before the timing begins, so its preparation is not counted; only the
    // function it returns runs within the measured time.
    const time = await timeUntilShown(page, { testID: 'chat_header_back' }, await tapOn(row));
    await list.waitFor();
    await leave();
    return time;
  });

  const opening = await medianOf(3, async () => {
    // The watcher is sent to the page before the navigation, so it has cleared the old timings and
    // is looking when the chat opens. Awaiting both also reports a failure of either.
    const [time] = await Promise.all([
      page.evaluate(timeUntilListShows),
      openInRunningApp(page, `/k/chat/${LONG_OPENING}`),
    ]);
    await leave();
    return time;
  });

  await openRow();
  await list.waitFor();
  // Away from the newest messages the button appears, and back there it goes. These are two
  // changes, hence the limit of two renders of the screen. Waiting for both states keeps either
  // change from falling outside the count.
  const renders = await rendersDuring(page, async () => {
    await scrollSteadily(list, -400, 800);
    await button.waitFor();
    await scrollSteadily(list, 400, 800);
    await button.waitFor({ state: 'detached' });
  });
  const typing = await rendersDuring(page, async () => {
    const typist = { success: true, data: { slug: LONG_CHAT } };
    // The backend emits the signals directly, so no answer is produced that would add a row and
    // draw others.
    backend.deps.realtime.emitToAll('chat:botTypingStart', typist);
    await page.getByText('typing...').waitFor();
    backend.deps.realtime.emitToAll('chat:botTypingStop', typist);
    await page.getByText('typing...').waitFor({ state: 'detached' });
  });
  const reading = await scrollRows('reading back through 2,000 messages', page, () =>
    scrollSteadily(list, -6000, 2000),
  );

  printRows(`The chat screen, ${CPU_SLOWDOWN} × CPU slowdown`, [
    { name: 'header and spinner show', value: header, unit: 'ms', atMost: 132 },
    ...reading,
  ]);
  printRows('The chat screen, at full speed', [
    { name: 'a long opening shows after its page', value: opening, unit: 'ms', atMost: 480 },
    rendersRow(
      'the button comes and goes: the screen',
      renders.filter(({ name }) => name === 'MessageScreen'),
      2,
    ),
    rendersRow(
      'the bot types and stops: rows',
      typing.filter(({ name }) => name === 'MessageItem'),
      0,
    ),
  ]);
}

/** In the page: from the arrival of a first page to the frame in which its list can be seen. */
async function timeUntilListShows(): Promise<number> {
  // Without this, the entry of a chat opened earlier could be found first and make the time far
  // too long.
  performance.clearResourceTimings();
  for (;;) {
    await new Promise(requestAnimationFrame);
    const list = document.querySelector('[data-testid=message_list]');
    // A list can be in the document while it is still transparent, so its presence alone does not
    // end the wait.
    if (list && getComputedStyle(list).opacity !== '0') break;
  }
  const requests = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
  const firstPage = requests.find(({ name }) => name.includes('/conversation/'));
  if (!firstPage) throw new Error('The chat asked for no page.');
  // Both values are on the page's clock: a page that arrived at 900 ms and a list seen at 1200 ms
  // give 300 ms.
  return performance.now() - firstPage.responseEnd;
}
