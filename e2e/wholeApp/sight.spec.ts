import type { Locator, Page } from '@playwright/test';
import { playChat } from '../../backend/chat/seeding';
import { setStreakHistory } from '../../backend/streaks/streakControls';
import { addWrittenDraft } from '../../backend/studio/seeding';
import { fieldOf, openChat, openChatWith } from '../chat/chatPage';
import { button } from '../creator/creatorPage';
import { expect, signedInTest as test } from '../fixtures';
import { openHome } from '../home/homePage';
import { press } from '../home/promptsPage';
import { mainTab } from './areas';

/** All that it holds is inside it, and no line ends in an ellipsis. */
async function expectWhole(texts: Locator): Promise<void> {
  await texts.first().waitFor();
  const cut = () =>
    texts.evaluateAll((all) =>
      all
        .flatMap((text) => [text, ...text.querySelectorAll('*')])
        .filter(
          ({ scrollHeight, clientHeight, scrollWidth, clientWidth }) =>
            clientHeight > 0 && (scrollHeight > clientHeight + 2 || scrollWidth > clientWidth + 2),
        )
        .map((text) => text.textContent || text.getAttribute('placeholder')),
    );
  await expect.poll(cut, `${texts}`).toEqual([]);
}

/** As a phone's browser does for a user who has set it so. */
const enlargeTexts = (page: Page) =>
  page.addInitScript(() => {
    const sheet = new CSSStyleSheet();
    sheet.replaceSync('html { text-size-adjust: 200%; }');
    document.adoptedStyleSheets = [sheet];
  });

test('texts of twice the size are read to their end', async ({ page, backend, user }) => {
  setStreakHistory(backend.deps, user.userId, 'running', 30);
  const { slug } = addWrittenDraft(backend.deps, user.userId);
  await enlargeTexts(page);
  await page.goto('/k/streaks');
  await expectWhole(button(page, 'Chat to unlock day 31'));
  await openChat(page, 'meera-stargazer');
  await expectWhole(fieldOf(page));
  await page.goto('/k/profile/edit');
  await expectWhole(page.getByRole('radio', { name: 'Female' }));
  await page.goto(`/k/studio/${slug}`);
  await expectWhole(button(page, 'Chat with your story before publishing'));
  await page.goto('/k/profile');
  await press(page, 'Terms of Service');
  await expectWhole(page.getByRole('dialog').getByRole('heading'));

  await openHome(page);
  await press(page, 'Language');
  await expectWhole(page.getByText('How are you today?'));
  await press(page, 'Cancel');
  await mainTab(page, 'Studio').click();
  await expectWhole(page.getByRole('menuitem'));
});

test('the enlarged time of a voice message does not lie on its waveform', async ({ page }) => {
  await enlargeTexts(page);
  const sound = { modality: 'audio', media_url: '/media/sounds/kabir-recipe.mp3' };
  const list = await openChatWith(page, 'meera-stargazer', [sound]);
  const voice = await list.getByTestId('audio_message').boundingBox();
  const time = await list.getByText(/\d [ap]m$/).boundingBox();
  expect(time?.y).toBeGreaterThanOrEqual((voice?.y ?? 0) + (voice?.height ?? 0));
});

test.describe('on a small phone', () => {
  test.use({ viewport: { width: 320, height: 568 } });

  test('enlarged texts have room in what has a height of its own', async ({
    page,
    backend,
    user,
  }) => {
    playChat(backend.deps, user, 'meera-stargazer', ['Hello']);
    await enlargeTexts(page);
    for (const history of ['none', 'broken', 'earned'] as const) {
      setStreakHistory(backend.deps, user.userId, history);
      await openHome(page);
      await expectWhole(page.getByTestId('streak_banner'));
    }
    await page.goto('/k/explore-picks');
    await expectWhole(page.getByText('One keeper, one storm').last());

    await openChat(page, 'meera-stargazer');
    const words = page.getByTestId('message_bubble_bot_0').getByText(/\w/).first();
    await words.click({ delay: 500, position: { x: 5, y: 5 } });
    await expectWhole(page.getByTestId('message_options_menu'));
  });
});

test.describe('in a window that is zoomed into', () => {
  test.use({ viewport: { width: 640, height: 400 }, isMobile: false, hasTouch: false });

  test('what does not fit is scrolled to, and covers nothing', async ({ page, backend, user }) => {
    const boxOf = async (view: Locator) => {
      const { y = 0, width = 0, height = 0 } = (await view.boundingBox()) ?? {};
      return { width, height, top: y, bottom: y + height };
    };
    await page.goto('/k/explore-picks');
    const picks = page.getByTestId('explore_picks_stack');
    await picks.waitFor();
    const { top, bottom } = await boxOf(picks);
    expect(top).toBeGreaterThanOrEqual((await boxOf(page.getByRole('heading'))).bottom);
    expect(bottom).toBeLessThan((await boxOf(button(page, 'Explore more'))).top);

    const cover = '/media/characters/nani-tara-cover.webp';
    const { slug } = addWrittenDraft(backend.deps, user.userId, { cover, tags: ['Drama'] });
    await page.goto(`/k/studio/${slug}`);
    await button(page, 'Publish').click();
    const { width, height } = await boxOf(page.getByTestId('studio-success-card'));
    expect(height).toBeGreaterThan(width / 2);
    await button(page, 'Chat with story').click();
    await fieldOf(page).waitFor();
  });
});

for (const colorScheme of ['light', 'dark'] as const) {
  test.describe(`in forced colours on a ${colorScheme} ground`, () => {
    test.use({ contextOptions: { forcedColors: 'active' }, colorScheme });

    test('icons take the colour of the texts, and buttons and fields have an edge', async ({
      page,
    }) => {
      await openChat(page, 'meera-stargazer');
      const text = page.getByTestId('chat_header_bot_name');
      const ink = await text.evaluate((name) => getComputedStyle(name).color);
      for (const name of ['Back', 'More options']) {
        await expect(button(page, name).locator('svg')).toHaveCSS('color', ink);
        await expect(button(page, name)).toHaveCSS('outline-style', 'solid');
      }
      await expect(fieldOf(page).locator('..')).toHaveCSS('outline-style', 'solid');
    });
  });
}
