/*
 * Measures the message list by itself, on a stage that is given its props directly, without the
 * rest of the app. It times how soon the newest row shows, scrolls there and back while looking
 * for blank rows, and counts what is drawn for a new message and for a change of theme. The order
 * of the steps matters, because each scroll and each change works on the list that the step before
 * it left on the stage.
 */
import type { Page } from '@playwright/test';
import type { ChatMessage } from '../../src/services/chat/chatMessage';
import type { Bench } from '../harness/Bench';
import { scrollSteadily } from '../measure/finger';
import { framesDuring } from '../measure/frames';
import { rendersDuring, rendersRow } from '../measure/renders';
import { scrollRows } from '../measure/scrolling';
import { CPU_SLOWDOWN } from '../measure/slowdown';
import { timeUntilShown } from '../measure/timeUntilShown';
import { medianOf, printRows, type Row } from '../report';
import type { MessageListStageProps } from '../stages/messageList';

const SENTENCE = '*She looks up from the map.* "We leave before the tide turns," she says. ';
const TURN = `## The harbour\n\n${SENTENCE.repeat(3)}\n\n> ${SENTENCE}\n\n- a **lantern**\n- a rope`;

/** Groups of three bubbles of mixed height, newest first. */
function bubbles(count: number): ChatMessage[] {
  return Array.from({ length: count }, (_, index) => {
    // Rows 0 to 2 are the bot's, 3 to 5 the user's, 6 to 8 the bot's again. The text repeats its
    // sentence index % 4 times, so row 5 is the user's with one sentence and row 7 the bot's with
    // three.
    const fromBot = Math.floor(index / 3) % 2 === 0;
    return {
      id: `m${index}`,
      text: `Line ${index}. ${SENTENCE.repeat(index % 4)}`,
      fromBot,
      isUser: !fromBot,
      isSystem: false,
      isScene: false,
      timestamp: new Date(Date.UTC(2026, 0, 31) - index * 60_000).toISOString(),
      timeLabel: '9:41 PM',
      status: fromBot ? undefined : 'read',
    };
  });
}

function storyTurns(count: number): ChatMessage[] {
  return bubbles(count).map((row, index) =>
    row.fromBot ? { ...row, modality: 'markdown', text: `${TURN}\n\nLine ${index}.` } : row,
  );
}

export async function run(bench: Bench): Promise<void> {
  const { page, show } = await bench.openStage<MessageListStageProps>('messageList');
  const list = page.getByTestId('message_list');
  const messages = bubbles(2000);
  const story = { messages: storyTurns(2000), botType: 'story' };

  const opening = async (name: string, props: MessageListStageProps): Promise<Row> => {
    const value = await medianOf(5, async () => {
      await show(null);
      await list.waitFor({ state: 'detached' });
      return timeUntilShown(page, { text: 'Line 0.' }, () => show(props));
    });
    return { name: `the newest of ${name} show`, value, unit: 'ms', atMost: 300 };
  };
  const scrolling = async (name: string): Promise<Row[]> => {
    const scrolled = await scrollRows(name, page, () => scrollSteadily(list, -4000, 2000));
    // The way back is 8,000 px after 4,000 px there, so it passes the same rows again and goes on
    // beyond the start if there are more.
    const blanks = await blankFramesDuring(page, () =>
      framesDuring(page, () => scrollSteadily(list, 8000, 2000)),
    );
    return [
      ...scrolled,
      { name: `${name}, frames with a blank row on the way back`, value: blanks, atMost: 0 },
    ];
  };

  const rows = [
    await opening('20 bubbles', { messages: bubbles(20) }),
    await opening('2,000 bubbles', { messages }),
  ];
  // Made like row 0, so it is the bot's too and joins that row's group. Its own id keeps it apart
  // from the m0 already in the list.
  const arrived = bubbles(1).map((row) => ({ ...row, id: 'new', text: 'And one more.' }));
  // Only the bubble that no longer closes its group looks different.
  const afterMessage = await rendersDuring(page, () => show({ messages, arrived }));
  const redrawn = afterMessage.filter(({ name, isMount }) => /^Bubble\d*$/.test(name) && !isMount);
  rows.push(rendersRow('a new message, other bubbles', redrawn, 1));
  rows.push(...(await scrolling('bubbles')));

  await show({ messages, topIndex: 1800 });
  // Both waits are needed before the scroll: row 1,800 has to be there, and the rows from the
  // newest end have to be gone.
  await page.getByText('Line 1800.').waitFor();
  await page.getByText('Line 0.').waitFor({ state: 'detached' });
  rows.push(...(await scrolling('bubbles at row 1,800')));

  rows.push(await opening('2,000 story rows', story));
  rows.push(...(await scrolling('story turns')));
  const afterSwitch = await rendersDuring(page, () => show({ ...story, mode: 'light' }));
  // Here mounts are what counts, unlike for the bubbles above: drawing the blocks again in new
  // colours is fine, building them from nothing is not.
  const mounted = afterSwitch.filter(({ name, isMount }) => name === 'MarkdownBlocks' && isMount);
  rows.push(rendersRow('a theme switch, markdown set up anew', mounted, 0));

  printRows(`The message list, ${CPU_SLOWDOWN} × CPU slowdown`, rows);
}

/** Counts the frames in which an empty box stands in the middle of the list in place of a row. */
async function blankFramesDuring(page: Page, action: () => Promise<unknown>): Promise<number> {
  // The handle keeps the counter in the page, where a check runs on every animation frame. It
  // looks at the element in the middle of the window and counts it if it has a height of its own
  // but neither a child nor a class.
  const watch = await page.evaluateHandle(`(() => {
    const watch = { blanks: 0, isOn: true };
    const check = () => {
      const hit = document.elementFromPoint(innerWidth / 2, innerHeight / 2);
      if (hit.style.height && !hit.firstChild && !hit.className) watch.blanks += 1;
      if (watch.isOn) requestAnimationFrame(check);
    };
    check();
    return watch;
  })()`);
  await action();
  // Switches the loop off and reads the count in one go. A check that is already scheduled still
  // runs once, but too late to change the result.
  return watch.evaluate(
    (state) => Object.assign(state as { blanks: number }, { isOn: false }).blanks,
  );
}
