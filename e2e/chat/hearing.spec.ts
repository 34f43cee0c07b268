/*
 * Checks what is announced to assistive technology while a chat is open. A script put in before
 * the page loads records the text added to status regions inside shadow roots, and the test reads
 * that record back from the window. Old messages are scrolled through first and must add nothing;
 * then one line is sent and its answer must be recorded row by row, without repeats.
 */
import type { Page } from '@playwright/test';
import { fillChat } from '../../backend/chat/seeding';
import { expect, signedInTest as test } from '../fixtures';
import { openChat, sendLine, withoutFirstSuggestions } from './chatPage';

/** What the page's status has said so far. It stands where no locator finds it. */
async function listenToStatus(page: Page): Promise<() => Promise<string[]>> {
  await page.addInitScript(() => {
    const said: (string | null)[] = [];
    Object.assign(window, { said });
    const attachShadow = Element.prototype.attachShadow;
    // Every root is observed from the moment it is made. The call returns the root even in closed
    // mode, where it could not be reached from outside later.
    Element.prototype.attachShadow = function (options) {
      const root = attachShadow.call(this, options);
      new MutationObserver((changes) => {
        // Only nodes put directly into the status element count. A change inside a row that
        // already stands there is not recorded.
        const lines = changes
          .filter(({ target }) => target instanceof Element && target.matches('[role=status]'))
          .flatMap(({ addedNodes }) => [...addedNodes]);
        said.push(...lines.map(({ textContent }) => textContent));
      }).observe(root, { childList: true, subtree: true });
      return root;
    };
  });
  return () => page.evaluate(() => Reflect.get(window, 'said'));
}

test('an answer is read out once, row by row, and nothing that was there before', async ({
  page,
  backend,
  user,
}) => {
  withoutFirstSuggestions(backend);
  fillChat(backend.deps, user, 'meera-stargazer', 66);
  const said = await listenToStatus(page);
  await openChat(page, 'meera-stargazer');
  const list = page.getByTestId('message_list');
  await expect(async () => {
    await list.evaluate((box) => box.scrollBy(0, -2000));
    await expect(page.getByTestId(/^message_bubble_\w+_45$/)).toBeAttached({ timeout: 200 });
  }).toPass({ intervals: [50] });
  const before = ['Meera'];
  expect(await said()).toEqual(before);

  await sendLine(page, '/frames');
  const answer = ['One', 'Two', 'Three', 'Four', 'Five'].map((number) => `${number} of five.`);
  const all = [...before, ...answer];
  await expect.poll(said).toEqual(all);
  // Waiting for a read tick gives a late repeat time to arrive before the record is compared
  // again.
  await expect(page.getByTestId('ticks_read')).not.toHaveCount(0);
  expect(await said()).toEqual(all);
});
