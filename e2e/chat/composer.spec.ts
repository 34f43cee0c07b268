/*
 * Checks the bar at the foot of a chat: the text field, the voice and send buttons, and the panel
 * of smart replies. The tests use touch, apart from the last group, which switches to a mouse and
 * a real keyboard because Enter acts differently there. Locators are small functions of the page,
 * and field heights are compared with the height of one line measured at the start, so no pixel
 * size is written down.
 */
import type { Page } from '@playwright/test';
import { expect, signedInTest as test } from '../fixtures';
import { expectMainTabs } from '../signIn';
import { typeInto } from '../typeInto';
import { fieldOf, openChat } from './chatPage';

const bulbOf = (page: Page) => page.getByTestId('chat_smart_reply_bulb');
const panelOf = (page: Page) => page.getByTestId('smart_reply_panel');
const listOf = (page: Page) => page.getByTestId('message_list');
const heightOf = (page: Page) => fieldOf(page).evaluate((field) => field.clientHeight);

test('the field grows and shrinks, and keeps the keyboard line after line', async ({ page }) => {
  await openChat(page, 'meera-stargazer');
  const field = fieldOf(page);
  const oneLine = await heightOf(page);
  await field.tap();
  await page.keyboard.type('One\nTwo');
  const twoLines = await heightOf(page);
  expect(twoLines).toBeGreaterThan(oneLine);
  // The 7 characters typed so far and 60 times 9 more would make 547; the field keeps 400 of them.
  // Its height stops below three lines all the same.
  await page.keyboard.insertText(' and more'.repeat(60));
  expect(await field.inputValue()).toHaveLength(400);
  expect(await heightOf(page)).toBeLessThan(oneLine * 3);
  // Line breaks alone count as nothing written: the field is one line high again and voice is on
  // offer.
  await typeInto(field, '\n\n\n');
  expect(await heightOf(page)).toBe(oneLine);
  await expect(page.getByTestId('chat_voice_record')).toBeEnabled();

  for (const line of ['First line', 'Second line']) {
    // The text goes to whatever has the focus, so the second round would lose its line if sending
    // had closed the keyboard.
    await page.keyboard.insertText(line);
    await page.getByTestId('chat_send_button').tap();
    await expect(listOf(page).getByText(line)).toBeVisible();
    await expect(field).toBeFocused();
    expect(await heightOf(page)).toBe(oneLine);
  }
});

test('a smart reply is put away by back, edited, or sent', async ({ page }) => {
  await openChat(page, 'meera-stargazer');
  await bulbOf(page).tap();
  const suggestion = await page.getByTestId('suggestion_chip_0').innerText();
  // Back closes the open panel first and leaves the chat where it is.
  await page.goBack();
  await expect(panelOf(page)).toHaveCount(0);

  await bulbOf(page).tap();
  // In this panel the button beside a suggestion puts its text into the field, while a tap on the
  // chip itself sends it.
  await page.getByTestId('suggestion_send_0').tap();
  await expect(fieldOf(page)).toHaveValue(suggestion);
  await expect(panelOf(page)).toHaveCount(0);

  await bulbOf(page).tap();
  await page.getByTestId('suggestion_chip_0').tap();
  await expect(listOf(page).getByText(suggestion)).toBeVisible();
  // One step back must reach the tabs, so the panel may leave no entry of its own in the history.
  await page.goBack();
  await expectMainTabs(page);
});

test('a chat that begins with three picks frees the field after the third', async ({ page }) => {
  await openChat(page, 'kabir-after-rain');
  await expect(panelOf(page)).toContainText('Select your first message');
  await expect(page.getByTestId('suggestion_chip_2')).toContainText('I wring out my sleeve');
  await expect(page.getByTestId('chat_voice_record')).toBeDisabled();
  // A tap must not unlock the field while picks are still due.
  await fieldOf(page).tap();
  await expect(fieldOf(page)).not.toBeEditable();

  await page.getByTestId('suggestion_send_2').tap();
  await expect(listOf(page)).toContainText('two missed buses in it and no hero."');
  await expect(panelOf(page)).toContainText('Select your next message');
  // This pick and the next make three with the one above, after which the panel goes and the field
  // opens.
  await page.getByTestId('suggestion_chip_0').tap();
  await page.getByTestId('suggestion_chip_0').tap();
  await expect(panelOf(page)).toHaveCount(0);
  await expect(fieldOf(page)).toBeEditable();
});

test('a withdrawn story shows a locked bar', async ({ page }) => {
  await page.goto('/k/chat/withdrawn-story');
  await fieldOf(page).waitFor();
  await expect(fieldOf(page)).toHaveAttribute('placeholder', 'Message...');
  await expect(fieldOf(page)).not.toBeEditable();
  await expect(page.getByTestId('chat_voice_record')).toBeDisabled();
});

test.describe('a new user with a mouse and a real keyboard', () => {
  test.use({ hasTouch: false, isMobile: false, prompts: true });

  test('is shown the bulb once, and sends with Enter', async ({ page }) => {
    await openChat(page, 'nani-tara');
    await page.getByTestId('smart_reply_coachmark').waitFor();
    await fieldOf(page).click();
    // Counts at once instead of waiting, so the hint has to be gone by the time the click is done.
    expect(await page.getByTestId('smart_reply_coachmark').count()).toBe(0);

    await page.keyboard.type('Hello');
    // Shift+Enter breaks the line, and the "\n" typed after "Nani" is a plain Enter, which sends
    // both lines as one message.
    await page.keyboard.press('Shift+Enter');
    await page.keyboard.type('Nani\n');
    await expect(listOf(page).getByText('Hello\nNani')).toBeVisible();
    await expect(fieldOf(page)).toHaveValue('');
  });
});
