/*
 * Measures the Chats tab: how soon its first rows show, how many rows an incoming answer draws
 * again, and how smoothly a row follows a swipe. The remaining rows must be attached before
 * renders are counted, or their first drawing would be taken for a result of the answer.
 */
import { sendChatAnswer } from '../../e2e/chatAnswers';
import type { Bench } from '../harness/Bench';
import { drag } from '../measure/finger';
import { framesDuring, framesRow } from '../measure/frames';
import { rendersDuring, rendersRow } from '../measure/renders';
import { CPU_SLOWDOWN } from '../measure/slowdown';
import { timeUntilShown } from '../measure/timeUntilShown';
import { printRows } from '../report';

export async function run(bench: Bench): Promise<void> {
  const { page, backend } = await bench.openApp({ account: 'asha', keepsNames: true });
  const meera = page.getByTestId('chat-row-meera-stargazer');

  const opening = await timeUntilShown(page, { testID: 'chat-row-meera-stargazer' }, () =>
    page.getByRole('tab', { name: 'Chats' }).tap(),
  );
  // A list draws its first ten rows before the others.
  await page
    .getByTestId(/^chat-row-/)
    .nth(11)
    .waitFor({ state: 'attached' });

  const renders = await rendersDuring(page, async () => {
    // Sent from within the measured work, which ends when the text stands in the list; with 13
    // chats, only one row may be drawn.
    sendChatAnswer(backend, 'Just one row.');
    await page.getByTestId('chat-list').getByText('Just one row.').waitFor();
  });
  const rows = renders.filter(({ name }) => name === 'ChatRow');
  const swipe = await framesDuring(page, async () => {
    // Each swipe to the left is undone by one to the right, so the row starts every pair from the
    // same place.
    for (const xDistance of [-120, 120, -120, 120]) await drag(meera, { xDistance });
  });

  printRows(`The Chats tab with 13 chats, ${CPU_SLOWDOWN} × CPU slowdown`, [
    { name: 'its rows show, with its script and first page', value: opening, unit: 'ms' },
    rendersRow('an answer in one chat', rows, 1),
    framesRow('swiping a row', swipe),
  ]);
}
