import type { Page } from '@playwright/test';
import type { Backend } from '../../backend/createBackend';
import { expect } from '../fixtures';
import { malformAnswers } from '../restFaults';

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
  await fieldOf(page).fill(line);
  await page.getByTestId('chat_send_button').click();
  await expect(fieldOf(page)).toHaveValue('');
}

/** `entry` is the end of the row's test id, such as "clear_chat". */
export async function chooseFromMenu(page: Page, entry: string): Promise<void> {
  await page.getByTestId('chat_header_menu').click();
  await page.getByTestId(`menu_item_${entry}`).click();
}
