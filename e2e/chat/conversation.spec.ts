/*
 * Follows lines and answers through trouble on their way: a refused token, a cut connection, a
 * wrong device clock and a history longer than the list keeps. Lines that begin with a slash make
 * the backend act out a certain case. What counts in the end is the number of rows, since a
 * repeated delivery would show as one too many.
 */
import type { Page } from '@playwright/test';
import { fillChat } from '../../backend/chat/seeding';
import { expect, signedInTest as test } from '../fixtures';
import { sendLine } from './chatPage';

const MEERA = '/k/chat/meera-stargazer';

const bubbles = (page: Page) => page.getByTestId(/^message_bubble_/);

/** The "chat:message" emissions of the page, as they leave. */
function batchesOf(page: Page): unknown[] {
  const batches: unknown[] = [];
  // Has to be set before the page is opened, because a socket that is already there is not
  // reported.
  page.on('websocket', (socket) =>
    socket.on('framesent', ({ payload }) => {
      // In Socket.IO's framing "42" opens an event. Other frames do not match and are passed over.
      const sent = /^42\["chat:message",(.*)\]$/.exec(String(payload))?.[1];
      if (sent) batches.push(JSON.parse(sent).user_messages);
    }),
  );
  return batches;
}

test('a line that is refused for its token goes again, and is answered once', async ({ page }) => {
  const batches = batchesOf(page);
  await page.goto(MEERA);
  await sendLine(page, '/401');
  await expect(page.getByText('Your line came a second time')).toHaveCount(1);
  await expect(page.getByTestId('ticks_read')).toHaveCount(1);
  expect(batches).toEqual([['/401'], ['/401']]);
});

test('an answer that the connection was cut for shows once, after a reload too', async ({
  page,
  backend,
}) => {
  await page.goto(MEERA);
  await sendLine(page, '/frames');
  backend.deps.realtime.dropConnections();
  // An exact count catches both a part that was lost and one that was delivered twice.
  await expect(page.getByText(/ of five\./)).toHaveCount(5);
  await expect(page.getByText('All five are here')).toBeVisible();
  await page.reload();
  await expect(page.getByText(/ of five\./)).toHaveCount(5);
});

for (const [name, days] of [
  ['ahead', 1],
  ['behind', -1],
] as const) {
  test(`a device whose clock is a day ${name} dates lines and answers alike`, async ({ page }) => {
    // Set before the page loads, so that the app starts with the wrong day.
    await page.clock.install({ time: Date.now() + days * 86_400_000 });
    await page.goto(MEERA);
    for (const [index, line] of ['Good evening', 'How are you?'].entries()) {
      await sendLine(page, line);
      await expect(page.getByTestId('ticks_read')).toHaveCount(index + 1);
      // If lines were dated by the device and answers by the server, a second day would appear
      // here.
      await expect(page.getByTestId('date_separator')).toHaveText(['Today']);
    }
  });
}

test('after an answer has cut the list, it reads back to the first message', async ({
  page,
  backend,
  user,
}) => {
  fillChat(backend.deps, user, 'meera-stargazer', 66);
  await page.goto(MEERA);
  const list = page.getByTestId('message_list');
  const readBackTo = (index: number) =>
    expect(async () => {
      // Scrolls up again on each try, because older messages are added only as the top comes near.
      await list.evaluate((element) => element.scrollBy(0, -2000));
      await expect(page.getByTestId(new RegExp(`^message_bubble_\\w+_${index}$`))).toBeAttached({
        timeout: 200,
      });
    }).toPass({ intervals: [50] });

  await readBackTo(39);
  await sendLine(page, '/frames');
  await expect(page.getByText('Five of five.')).toBeAttached();
  // Rows count from 0 at the newest. The 66 messages, the line and the five parts of its answer
  // make 72, so the first one is 71 and a 72 would be a duplicate.
  await readBackTo(71);
  await expect(bubbles(page).and(page.getByTestId(/_72$/))).toHaveCount(0);
});
