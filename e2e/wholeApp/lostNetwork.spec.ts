/*
 * Takes the network away three times, at home, in a chat and in the studio, and checks that typed
 * words stay and waiting work finishes once it is back. One helper wraps each outage: it cuts the
 * connection, runs the offline checks, then reconnects and waits for the notice to go. The steps
 * share a page and a clock. Besides the screen, the test looks at the frames sent and the stories
 * stored, since a line sent twice or a lost save might not show.
 */
import type { Page } from '@playwright/test';
import { createStoryStore } from '../../backend/studio/storyStore';
import { fieldOf, sendLine } from '../chat/chatPage';
import { button } from '../creator/creatorPage';
import { expect, signedInTest as test } from '../fixtures';
import { feedOf, openHome, topTab } from '../home/homePage';
import { generateButton } from '../studio/writingSteps';
import { typeInto } from '../typeInto';
import { beginStory, exchangeLines, field, findAndOpen, leaveChat, mainTab } from './areas';
import { sentBy } from './traffic';

test.setTimeout(180_000);

const ribbon = (page: Page) => page.getByText("You're offline", { exact: true });

test('home, a chat and the studio outlast a lost network, and keep what was typed', async ({
  page,
  context,
  backend,
  user,
}) => {
  // Recording starts before the app opens its connection, so the later count covers the whole
  // session.
  const sent = sentBy(page);
  const timesSent = (text: string) => sent.filter((frame) => frame.includes(text)).length;
  async function withoutNetwork(meanwhile: () => Promise<void>): Promise<void> {
    await context.setOffline(true);
    // Connections that are already open are cut from the server's side too, so none of them
    // outlasts the switch to offline.
    backend.deps.realtime.dropConnections();
    await expect(ribbon(page)).toBeInViewport();
    // The bars at the bottom glide out of its way, and a press that they leave does not count.
    await page.waitForTimeout(500);
    await meanwhile();
    await context.setOffline(false);
    await expect(ribbon(page)).not.toBeInViewport();
  }
  await page.clock.install();
  await openHome(page);

  await test.step('a tab of home says so, and loads by itself afterwards', async () => {
    // Headings inside an inert part of the page are left out, so a notice on a screen that is not
    // in use does not match.
    const notice = page.locator('h1:not([inert] *)', { hasText: "You're Offline" });
    await withoutNetwork(async () => {
      // The feed loaded earlier stays readable; only the tab that is first opened offline shows
      // the notice.
      await expect(feedOf(page, 'trending').getByText('New this week')).toBeVisible();
      await topTab(page, 'novels').click();
      await expect(notice).toBeInViewport();
    });
    await expect(feedOf(page, 'novels').getByText('Just published')).toBeVisible();
    await expect(notice).toHaveCount(0);
  });

  await test.step('a line waits for the connection, and is sent and answered once', async () => {
    await findAndOpen(page, 'Meera');
    await exchangeLines(page, ['Hello']);
    await withoutNetwork(async () => {
      await sendLine(page, '/frames');
      // Past the pause in which lines are gathered.
      await page.clock.fastForward(5000);
      await typeInto(fieldOf(page), 'Half a thought');
      // The line counts as sent but not read, and a second text is already in the field, which the
      // later answer must not wipe.
      await expect(page.getByTestId('ticks_sent')).toHaveCount(1);
    });
    await expect(page.getByText('All five are here')).toBeVisible();
    await expect(page.getByText(/ of five\./)).toHaveCount(5);
    // Two read lines: "Hello" from before the outage and the one that waited through it.
    await expect(page.getByTestId('ticks_read')).toHaveCount(2);
    await expect(fieldOf(page)).toHaveValue('Half a thought');
    // A reconnect that repeated a line already delivered would make this 2.
    expect(timesSent('/frames')).toBe(1);
    await leaveChat(page);
  });

  await test.step('a step that could not be saved keeps its words, and a generation waits', async () => {
    const prompt = field(page, 'Story prompt');
    await mainTab(page, 'Studio').click();
    await beginStory(page, 'The Salt Road');
    await typeInto(prompt, 'The camel talks.');
    await withoutNetwork(async () => {
      // Held, since the button takes no press that follows the last one at once.
      await button(page, 'Next').click({ delay: 350 });
      // The failed save must keep the user on this step with the words in place, because the
      // generation that follows works from them.
      await expect(page.getByText('Something went wrong. Please try again.')).toBeVisible();
      await expect(prompt).toHaveValue('The camel talks.');
      await generateButton(page).click();
      await button(page, 'Generate and overwrite').click();
      await expect(page.getByTestId('generating_overlay')).toBeVisible();
    });
    // The generation asked for offline finishes by itself and builds on both the title and the
    // typed words. The s flag lets the pattern run across line breaks.
    await expect(prompt).toHaveValue(/The Salt Road.*The camel talks\./s);
    await button(page, 'Next').click();
    // Reaching the next step means that the save has been answered, so the store can be read now.
    await field(page, 'Opening message').waitFor();
    const stories = createStoryStore(backend.deps);
    const saved = backend.deps.bots.ownedBy(user.userId).map((bot) => stories.of(bot).prompt);
    // One entry is expected, so this also fails if the failed save and its repetition had left two
    // stories.
    expect(saved).toEqual([expect.stringContaining('The camel talks.')]);
  });
});
