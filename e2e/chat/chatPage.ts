import type { Locator, Page } from '@playwright/test';
import type { Backend } from '../../backend/createBackend';
import { expect } from '../fixtures';
import { malformAnswers } from '../restFaults';
import { typeInto } from '../typeInto';

export const fieldOf = (page: Page) => page.getByTestId('chat_message_input');

/** A character's first suggestions come a moment after the page, and would move the rows. */
export function withoutFirstSuggestions({ deps }: Backend): void {
  deps.realtime.offerToUser = () => {};
}

/** Opens the chat by its link, and waits for its first page. */
export async function openChat(page: Page, slug: string): Promise<void> {
  await page.goto(`/k/chat/${slug}`);
  await page.getByTestId('message_list').waitFor({ state: 'attached' });
}

/** Opens a chat that holds these messages of the bot, oldest first. */
export async function openChatWith(
  page: Page,
  slug: string,
  messages: object[],
  flags: object = {},
) {
  await malformAnswers(page, /\/conversation\//, (real) => ({
    ...real,
    ...flags,
    messages: messages.map((message, index) => ({
      message_id: `m${index}`,
      sender_type: 'bot',
      timestamp: new Date().toISOString(),
      ...message,
    })),
  }));
  await page.goto(`/k/chat/${slug}`);
  return page.getByTestId('message_list');
}

/** Types a line and sends it. It leaves for the server after a pause of 2.5 s. */
export async function sendLine(page: Page, line: string): Promise<void> {
  await typeInto(fieldOf(page), line);
  await page.getByTestId('chat_send_button').click();
  await expect(fieldOf(page)).toHaveValue('');
}

/** `entry` is the end of the row's test id, such as "clear_chat". */
export async function chooseFromMenu(page: Page, entry: string): Promise<void> {
  await page.getByTestId('chat_header_menu').click();
  await page.getByTestId(`menu_item_${entry}`).click();
}

/**
 * A line leaves after a pause of 2.5 s. Held back until the returned function is called, its answer
 * moves no row before, however slow the machine.
 */
export async function holdBackLines(page: Page): Promise<() => Promise<void>> {
  await page.evaluate(() => {
    const later = window.setTimeout;
    Object.assign(window, {
      setTimeout: (action: () => void, delay?: number) =>
        delay === 2500
          ? addEventListener('letLineGo', action, { once: true })
          : later(action, delay),
    });
  });
  return () => page.evaluate(() => void dispatchEvent(new Event('letLineGo')));
}

/**
 * Waits until the list has come to rest, and tells whether the user's newest line shows in it, or the
 * beginning of what followed that line.
 */
export function isTurnInView(page: Page): Promise<boolean> {
  return page.getByTestId('message_list').evaluate(async (list) => {
    const rows = () => [
      ...list.querySelectorAll('[data-testid^=message_bubble], [data-testid=story_turn]'),
    ];
    const places = () =>
      rows()
        .map((row) => row.getBoundingClientRect().top)
        .join();
    // What follows a turn leaves no longer pause.
    for (let [calm, before] = [0, '']; calm < 40; before = places()) {
      await new Promise(requestAnimationFrame);
      calm = places() === before ? calm + 1 : 0;
    }
    const edges = list.getBoundingClientRect();
    const newest = rows().findLastIndex((row) => row.matches('[data-testid^=message_bubble_user]'));
    return rows()
      .slice(newest, newest + 2)
      .some((row) => {
        const { top } = row.getBoundingClientRect();
        return top > edges.top - 2 && top < edges.bottom - 20;
      });
  });
}

/**
 * Notes for every frame, as it is painted, where the text stands and how many bubbles show. A size
 * observer sees them after the list's own corrections.
 */
export async function watchFrames(list: Locator, text: Locator) {
  const frames = await list.evaluateHandle(
    (box, row) => {
      const noted: { top: number; bubbles: number }[] = [];
      const note = () => {
        const { top, bottom } = box.getBoundingClientRect();
        const showing = [...box.querySelectorAll('[data-testid^=message_bubble]')].filter((one) => {
          const place = one.getBoundingClientRect();
          return place.bottom > top && place.top < bottom;
        });
        noted.push({ top: row?.getBoundingClientRect().top ?? 0, bubbles: showing.length });
      };
      const watch = () => {
        new ResizeObserver((_, observer) => {
          observer.disconnect();
          note();
        }).observe(box);
        requestAnimationFrame(watch);
      };
      watch();
      return noted;
    },
    await text.elementHandle(),
  );
  return () => frames.jsonValue();
}
