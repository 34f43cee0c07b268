/*
 * Measures one conversation in the browser and then one piece of list work in Node. The browser
 * part seeds two chats, opens the first and records which components redraw while a line is typed,
 * sent and answered; it then moves to the second chat to time how soon a sent line shows. The
 * steps lean on each other: the text typed in one is what the next sends, and waiting for the
 * bot's bubble keeps an answer from running into the following step.
 */
import { fillChat } from '../../backend/chat/seeding';
import { rowsBehind } from '../../src/screens/chat/history/pageJoins';
import { decorateMessages } from '../../src/screens/chat/messages/decorateMessages';
import { deduplicateMessages } from '../../src/services/chat/chatMessage';
import { mapApiMessageToMessage, readWireMessages } from '../../src/services/chat/wireMessage';
import type { Bench } from '../harness/Bench';
import type { Render } from '../harness/probeTypes';
import { tapOn } from '../measure/finger';
import { rendersDuring, rendersRow } from '../measure/renders';
import { CPU_SLOWDOWN } from '../measure/slowdown';
import { timeUntilShown } from '../measure/timeUntilShown';
import { medianOf, printRows } from '../report';

const SLUG = 'meera-stargazer';
const OTHER_SLUG = 'kabir-after-rain';
const HOUR_MS = 3_600_000;

export async function run(bench: Bench): Promise<void> {
  const { page } = await bench.openApp({
    keepsNames: true,
    seed({ deps }, user) {
      for (const slug of [SLUG, OTHER_SLUG]) fillChat(deps, user, slug, 60);
    },
  });
  await page.goto(`/k/chat/${SLUG}`);
  const field = page.getByTestId('chat_message_input');
  const sendButton = page.getByTestId('chat_send_button');
  const send = () => sendButton.tap();
  const answered = () => page.getByTestId('message_bubble_bot_0').waitFor();
  await answered();

  // Goes key by key, so the 12 characters are 12 separate changes to the field, where fill would
  // make only one.
  const typing = await rendersDuring(page, () => field.pressSequentially('Good evening'));
  const sending = await rendersDuring(page, send);
  await answered();
  await field.fill('/frames');
  await send();
  const answering = await rendersDuring(page, () => page.getByText('Five of five.').waitFor());
  // With more lines the first chat would ask for a rating.
  await page.goto(`/k/chat/${OTHER_SLUG}`);
  await answered();
  const shown = await medianOf(3, async (line) => {
    await field.fill(`Line ${line}`);
    // A long answer leaves its reader at its beginning.
    await page.waitForTimeout(500);
    await page.getByTestId('message_list').evaluate((list) => list.scrollTo(0, 0));
    const tap = await tapOn(sendButton);
    // The time is settled before the answer is awaited, and finally passes it on unchanged. The
    // next of the three runs still starts only after this line's answer.
    return timeUntilShown(page, { testID: 'ticks_sent' }, tap).finally(answered);
  });

  printRows(`A conversation, ${CPU_SLOWDOWN} × CPU slowdown`, [
    { name: 'a sent line shows', value: shown, unit: 'ms', atMost: 110 },
    rendersRow('typing: rows', redrawn(typing, 'MessageItem'), 0),
    // The row that loses its buttons.
    rendersRow('a send: bubbles', redrawn(sending, 'Bubble'), 1),
    // Two changes of the ticks, and each new bubble that is joined by the next.
    rendersRow('an answer of five: bubbles', redrawn(answering, 'Bubble'), 7),
  ]);
  printRows('A conversation, in Node', [
    { name: 'a page joins 2,000 rows', value: await medianOf(9, joinPage), unit: 'ms', atMost: 16 },
  ]);
}

/**
 * Mounts are left out, so a bubble that appears for the first time does not count against the
 * limits, only one that was there and is drawn again.
 */
const redrawn = (renders: Render[], component: string) =>
  renders.filter(({ name, isMount }) => name === component && !isMount);

/** From the page as it arrives to the list that the screen is given. */
function joinPage(): number {
  // Newest first, an hour apart: row 0 is the user's, rows 1 and 2 are the bot's, row 3 the user's
  // again.
  const messages = Array.from({ length: 2020 }, (_, index) => ({
    message_id: `m${index}`,
    sender_type: index % 3 ? 'bot' : 'user',
    content: `Message ${index}`,
    timestamp: new Date(Date.now() - index * HOUR_MS).toISOString(),
  }));
  const rowsOf = (wire: unknown) => readWireMessages(wire).map(mapApiMessageToMessage);
  const held = rowsOf(messages.slice(0, 2000));
  decorateMessages(held);

  // The clock starts after the 2,000 held rows are mapped and decorated once. Timed are the
  // reading of the last 20 rows, m2000 to m2019, the join, and the decoration of the whole list.
  const start = performance.now();
  const older = rowsBehind(held, rowsOf(messages.slice(2000)));
  decorateMessages(deduplicateMessages([...held, ...older]));
  return performance.now() - start;
}
