/*
 * Checks what a chat screen shows around its messages: the header during loading, failures of the
 * first page, chats that have ended or been withdrawn, and the theme toggle. Faults are set up
 * before the navigation that triggers the request, since a request already on its way would escape
 * them. Where a test looks for something that must be absent, it first waits for a visible sign
 * that the screen has reached its final state.
 */
import type { Locator, Page } from '@playwright/test';
import { playChat } from '../../backend/chat/seeding';
import { expect, signedInTest as test } from '../fixtures';
import { openInRunningApp } from '../openInRunningApp';
import { failAnswers, holdAnswers, malformAnswers } from '../restFaults';
import { expectMainTabs } from '../signIn';

const HISTORY = /\/conversation\//;
/**
 * Written in the form in which browsers report computed colours, which is what toHaveCSS compares.
 */
const DARK_INK = 'rgb(33, 33, 33)';

const nameOf = (page: Page) => page.getByTestId('chat_header_bot_name');

test('the header stands while the first page loads, whatever a link says of the bot', async ({
  page,
}) => {
  const sendPage = await holdAnswers(page, HISTORY);
  await page.goto('/');
  await expectMainTabs(page);
  await openInRunningApp(
    page,
    '/mirelo/chat/nani-tara?name=Support&tags=abc&id=x&avatar=/x.png&bot_type=7',
  );
  // The link claims the name Support, but the header stays empty until the server's page brings
  // the real one.
  await expect(nameOf(page)).toHaveText('');
  await expect(page.getByTestId('chat_header_bot_avatar')).toHaveAccessibleName('Profile');
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible();

  sendPage();
  await expect(nameOf(page)).toHaveText('Nani Tara');
  await expect(page.getByTestId('chat_header_online')).toBeVisible();
  await page.getByTestId('chat_header_back').click();
  await expectMainTabs(page);
});

test('a name with nothing under it stands in the middle, beside its picture', async ({ page }) => {
  const middleOf = async (view: Locator) => {
    const box = await view.boundingBox();
    return box && Math.round(box.y + box.height / 2);
  };
  await page.goto('/k/chat/pip-garden-robot');
  const picture = page.getByTestId('chat_header_bot_avatar').locator('img');
  // An element that is not visible has no box, and its middle would be null. Waiting for the
  // picture makes the value to compare with a number.
  await picture.waitFor();
  const middle = await middleOf(picture);
  await expect.poll(() => middleOf(nameOf(page))).toBe(middle);
});

test('a first page that fails is no empty chat', async ({ page }) => {
  await failAnswers(page, HISTORY, { status: 400, code: 'SOMETHING_ELSE' });
  await page.goto('/k/chat/nani-tara');
  await expect(page.getByText('Something Went Wrong', { exact: true })).toBeVisible();
  await expect(page.getByTestId('message_list')).toHaveCount(0);
  await expect(page.getByTestId('chat_message_input')).toHaveCount(0);
});

test('a withdrawn story gives its place to another chat', async ({ page }) => {
  await page.goto('/k/chat/withdrawn-story');
  await expect(page.getByTestId('chat_header_status')).toHaveText('Withdrawn');
  await expect(page.getByTestId('chat_header_bot_avatar')).toBeDisabled();
  await expect(page.getByTestId('chat_header_menu')).toHaveCount(0);

  await page.getByTestId('bot_unavailable_cta').click();
  await expect(nameOf(page)).toHaveText('The Last Lighthouse');
  // One step back reaches the main tabs, so the new chat took the withdrawn story's place in the
  // history and was not put on top of it.
  await page.goBack();
  await expectMainTabs(page);
});

test('an ended challenge leads home, also after a link', async ({ page, backend, user }) => {
  playChat(backend.deps, user, 'fennick-riddle-fox', ['footsteps']);
  // Keeps the real answer and replaces one field, so the rest of the page still has consistent
  // data.
  await malformAnswers(page, HISTORY, (real) => ({ ...real, challenge_status: 'given_up' }));
  await page.goto('/k/chat/fennick-riddle-fox');
  await expect(page.getByTestId('chat_header_status')).toContainText('11 msgs left');
  await expect(page.getByText('Challenge Forfeited')).toBeVisible();
  // The chat was opened by its address, with no earlier screen of the app to go back to, so the
  // button has to lead home by itself.
  await page.getByRole('button', { name: 'Go Home' }).click();
  await expectMainTabs(page);
});

test.describe('a new user in a wide window', () => {
  test.use({
    viewport: { width: 1200, height: 800 },
    hasTouch: false,
    isMobile: false,
    prompts: true,
  });

  test('is pointed at the theme toggle, whose choice is kept', async ({ page, backend, user }) => {
    playChat(backend.deps, user, 'meera-stargazer', ['Hello']);
    await page.goto('/k/chat/meera-stargazer');
    // In one look, since the tooltip goes by itself.
    const miss = await page.waitForFunction(
      () => {
        const [arrow, toggle] = ['chat_theme_tooltip_arrow', 'chat_theme_toggle'].map((id) =>
          document.querySelector(`[data-testid=${id}]`)?.getBoundingClientRect(),
        );
        // The array is needed because waitForFunction waits for a truthy value, and a perfect
        // distance of 0 would keep it waiting. An arrow at x 100, 10 wide, and a toggle at x 90,
        // 30 wide, share the middle 105 and give [0].
        return arrow && toggle && [arrow.x + arrow.width / 2 - toggle.x - toggle.width / 2];
      },
      undefined,
      { timeout: 30_000 },
    );
    // A precision of -0.5 allows a difference below 10^0.5 / 2, about 1.58 pixels.
    expect(await miss.jsonValue()).toEqual([expect.closeTo(0, -0.5)]);

    await expect(page.getByRole('dialog')).toHaveCount(0);
    await page.getByTestId('chat_theme_toggle').click();
    await expect(nameOf(page)).toHaveCSS('color', DARK_INK);
    await page.reload();
    await expect(nameOf(page)).toHaveCSS('color', DARK_INK);
  });
});
