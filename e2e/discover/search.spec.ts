/*
 * Tests the search for characters in its two shapes, as a tab and as an overlay that a setting
 * puts on the home header. Both use the same box and the same result list, so the two locators
 * here serve them alike. Requests are watched from the page to prove what was asked, while held or
 * altered answers show how the list copes with late and unsound ones.
 */
import type { Page } from '@playwright/test';
import { expect, signedInTest as test } from '../fixtures';
import { holdAnswers, malformAnswers } from '../restFaults';
import { typeInto } from '../typeInto';
import { withoutDeadlines } from '../wholeApp/traffic';

const boxOf = (page: Page) => page.getByPlaceholder('Search for Characters');
const resultsOf = (page: Page) => page.getByTestId('search_results');

/**
 * Returns a live list that grows with each search request, as text and page: "e 2" is the second
 * page for "e". Requests sent before the call are missed, so it has to come before the typing.
 */
function textsAsked(page: Page): string[] {
  const asked: string[] = [];
  page.on('request', (request) => {
    const { pathname, searchParams: query } = new URL(request.url());
    if (pathname === '/v1/bots/search/' && query.has('q')) {
      asked.push(`${query.get('q')} ${query.get('page')}`);
    }
  });
  return asked;
}

test.describe('the tab', () => {
  test.beforeEach(async ({ page }) => {
    await withoutDeadlines(page);
    await page.goto('/');
    await page.getByRole('tab', { name: 'Search' }).click();
    await expect(boxOf(page)).toBeFocused();
  });

  test('finds a chip’s bot, opens its chat, and keeps the text', async ({ page }) => {
    const chip = page.getByTestId('search_chip').first();
    const name = await chip.innerText();
    await chip.click();
    await expect(boxOf(page)).toHaveValue(name);
    await resultsOf(page).getByText(name).click();
    await page.getByTestId('chat_header_back').click();
    await expect(boxOf(page)).toHaveValue(name);
    await page.getByRole('button', { name: 'Clear' }).click();
    await expect(page.getByText('Recommended for you')).toBeVisible();
    await page.goBack();
    await expect(page.getByTestId('home_tab_trending')).toBeVisible();
  });

  test('pages, sends a text as typed, and shows no late answer', async ({ page }) => {
    const asked = textsAsked(page);
    await typeInto(boxOf(page), ' e ');
    // Turns the wheel again and again until the second page is asked for, because a single turn
    // may come before there are results to scroll.
    await expect(async () => {
      await resultsOf(page).hover();
      await page.mouse.wheel(0, 300);
      expect(asked).toContain('e 2');
    }).toPass({ intervals: [50] });

    // The answer for "meera" is kept back while a newer text gets its own, so that the older one
    // arrives last.
    const release = await holdAnswers(page, /q=meera/);
    await typeInto(boxOf(page), 'meera');
    await expect.poll(() => asked).toContain('meera 1');
    // These characters have a meaning in a query string or lie outside plain ASCII, so a text that
    // is not encoded would reach the server cut or changed.
    const odd = `a&b=100% "c" 🦊`;
    await typeInto(boxOf(page), odd);
    const nothing = page.getByText(`No results found for "${odd}"`);
    await expect(nothing).toBeVisible();
    // Waiting starts before the release, or the answer could pass unnoticed.
    const late = page.waitForResponse(/q=meera/);
    release();
    await late;
    await expect(nothing).toBeVisible();

    await typeInto(boxOf(page), 'meera ');
    await expect(resultsOf(page).getByText(/Meera/)).toBeVisible();
    // "meera" stands here once although it was typed twice: the trailing space makes no new text,
    // and its results are shown without a second request. The pages of "e" are left out, as their
    // number depends on the scrolling.
    expect(asked.filter((text) => !text.startsWith('e '))).toEqual(['meera 1', `${odd} 1`]);
  });

  test('shows the sound results among unsound ones', async ({ page }) => {
    const unsound = [null, { name: null, tags: 'a' }, { slug: 'b', avatar: 5, creator: 'c' }];
    await malformAnswers(page, /q=any/, () => ({
      items: [...unsound, { slug: 'sound', name: 'A sound one' }],
      card_aspect_ratio: 0,
    }));
    await typeInto(boxOf(page), 'any');
    await expect(resultsOf(page).getByText('A sound one')).toBeVisible();
  });
});

test.describe('the overlay', () => {
  test.use({ overrides: { userConfig: { search_on_header_enabled: true } } });

  test('gives its place to what is picked', async ({ page }) => {
    await page.goto('/');
    // `as const` keeps each pair a tuple; otherwise both halves would have the type string or
    // RegExp.
    for (const [text, address] of [
      ['Captain Rook', /chat\/captain-rook/],
      ['Professor Hoot', /bot\/professor-hoot/],
    ] as const) {
      await page.getByRole('button', { name: 'Search', exact: true }).click();
      await typeInto(boxOf(page), text);
      await resultsOf(page).getByText(text).click();
      await expect(page).toHaveURL(address);
      await expect(boxOf(page)).toHaveCount(0);
      // One step back reaches home, not the overlay, so the picked page has taken the overlay's
      // place in the history.
      await page.goBack();
      await expect(page.getByTestId('home_tab_trending')).toBeVisible();
    }
  });
});
