/*
 * Tests the microphone button of the chat in its two uses: one character's chat records voice
 * messages, the other's dictates into the field. Recording runs on the browser's media devices,
 * with watchMicrophone counting the tracks still open, while dictation gets a scripted recognizer
 * that the test feeds through the function scriptRecognizer returns. Both helpers install init
 * scripts, which run at the next page load, so they have to be called before openChat.
 */
import type { Page } from '@playwright/test';
import { expect, signedInTest as test } from '../fixtures';
import { failAnswers } from '../restFaults';
import { fieldOf, openChat } from './chatPage';

const RECORDS = 'pip-garden-robot';
const DICTATES = 'meera-stargazer';
const UPLOAD = /upload-media-file/;

const microphoneOf = (page: Page) => page.getByTestId('chat_voice_record');

/** Notes the sound tracks that the page opens, and tells how many still hold the microphone. */
async function watchMicrophone(page: Page): Promise<() => Promise<number>> {
  // The outer braces keep the constant inside the script's own block, while the tracks are put on
  // window, where the later count can find them.
  await page.addInitScript(`{
    const open = navigator.mediaDevices.getUserMedia.bind(navigator.mediaDevices);
    window.tracks = [];
    navigator.mediaDevices.getUserMedia = async (wishes) => {
      const stream = await open(wishes);
      tracks.push(...stream.getTracks());
      return stream;
    };
  }`);
  // A track that has been stopped turns from live to ended, so the count falls to 0 when the
  // microphone is free.
  return () =>
    page.evaluate<number>(`tracks.filter((track) => track.readyState === 'live').length`);
}

/** Puts a recognizer in the browser's place that hears what the journey says. */
async function scriptRecognizer(page: Page) {
  // start() publishes the instance so that the test can reach it, stop() reports its end a moment
  // later, as a browser would, and abort() only leaves a mark to check.
  await page.addInitScript(`window.SpeechRecognition = class {
    start() { window.recognizer = this; }
    stop() { setTimeout(() => this.onend()); }
    abort() { this.wasAborted = true; }
  }`);
  return async (transcript: string, isFinal = false) => {
    // A recognition result is a list of alternatives that also carries isFinal, so the flag is put
    // onto an array. 'Good night' becomes results[0][0].transcript, with results[0].isFinal false.
    const part = `Object.assign(${JSON.stringify([{ transcript }])}, { isFinal: ${isFinal} })`;
    // An aborted instance stays on window until the next start(), so words must wait for a fresh
    // one.
    await page.waitForFunction('window.recognizer && !recognizer.wasAborted');
    await page.evaluate(`recognizer.onresult({ results: [${part}] })`);
  };
}

test('without the permission or the network the bar stays idle', async ({ page, context }) => {
  await openChat(page, RECORDS);
  await microphoneOf(page).tap();
  await expect(page.getByText('Microphone permission required')).toBeAttached();
  await context.setOffline(true);
  await page.waitForFunction(() => !navigator.onLine);
  await microphoneOf(page).tap();
  await expect(page.getByText('No internet connection', { exact: true })).toBeAttached();
  await expect(fieldOf(page)).toBeEditable();
});

test.describe('with the permission', () => {
  test.use({ permissions: ['notifications', 'microphone'] });

  test('a voice message whose upload fails is sent again, answered and heard back', async ({
    page,
  }) => {
    const mend = await failAnswers(page, UPLOAD);
    await openChat(page, RECORDS);
    await microphoneOf(page).tap();
    // The pattern takes 0:03 to 0:59, so the recording has run for at least three seconds before
    // it is sent.
    await expect(page.getByRole('timer')).toHaveText(/^0:(0[3-9]|[1-5]\d)$/);
    await page.getByTestId('voice_send_button').tap();
    const retry = page.getByRole('button', { name: 'Retry sending audio' });
    await expect(retry).toBeVisible();
    await expect(microphoneOf(page)).toBeEnabled();

    await mend();
    await retry.tap();
    await expect(page.getByTestId('message_bubble_bot_0')).toBeVisible();
    // The wait begins before the tap, since an answer that came sooner would be missed.
    const sound = page.waitForResponse(/\/media\/files\//);
    await page.getByRole('button', { name: 'Play audio' }).tap();
    await page.getByRole('button', { name: 'Pause audio' }).waitFor();
    expect((await sound).headers()['content-type']).toBe('audio/mp4');
  });

  test('deleting a recording, or leaving the chat, frees the microphone', async ({ page }) => {
    const openTracks = await watchMicrophone(page);
    await openChat(page, RECORDS);
    // Deleting comes first because it leaves the chat open for the second recording; going back
    // ends the visit.
    for (const exit of ['voice_delete_button', 'chat_header_back']) {
      await microphoneOf(page).tap();
      await expect(fieldOf(page)).toHaveCount(0);
      expect(await openTracks()).toBe(1);
      await page.getByTestId(exit).press('Enter');
      await expect.poll(openTracks).toBe(0);
      if (exit === 'voice_delete_button') await expect(fieldOf(page)).toBeFocused();
    }
  });

  test('a screen that covers the chat ends its dictation', async ({ page }) => {
    const say = await scriptRecognizer(page);
    await openChat(page, DICTATES);
    await microphoneOf(page).tap();
    await say('Good night');
    await page.getByTestId('chat_header_bot_avatar').tap();
    await page.waitForFunction('recognizer.wasAborted');
  });

  test('dictation writes into the field, and ends with the chat', async ({ page }) => {
    const say = await scriptRecognizer(page);
    await openChat(page, DICTATES);
    await microphoneOf(page).tap();
    await say('I want to go');
    await say('to the stars');
    await expect(fieldOf(page)).toHaveValue('I want to the stars');
    // During dictation this tap is expected to leave the words in the field, unsent, and to give
    // it the focus.
    await page.getByTestId('chat_send_button').tap();
    await expect(fieldOf(page)).toBeFocused();
    await expect(fieldOf(page)).toHaveValue('I want to the stars');

    await fieldOf(page).clear();
    await microphoneOf(page).tap();
    await say('Good night');
    await page.getByTestId('chat_header_back').tap();
    await page.waitForFunction('recognizer.wasAborted');
  });
});
