/*
 * Plays, reads aloud and pages through the media of one seeded chat, and measures the delay until
 * sound, renders, frames and network requests. The steps share one page and build on each other: a
 * track must be playing before its progress is measured, and the reading must glow before its wave
 * is. Request counting is installed before the chat opens, so that what the chat loads by itself
 * is counted as well.
 */
import type { Page } from '@playwright/test';
import { playChat } from '../../backend/chat/seeding';
import { openInRunningApp } from '../../e2e/openInRunningApp';
import type { Bench } from '../harness/Bench';
import type { Render } from '../harness/probeTypes';
import { drag } from '../measure/finger';
import { framesDuring, framesRow } from '../measure/frames';
import { rendersDuring, rendersRow } from '../measure/renders';
import { CPU_SLOWDOWN } from '../measure/slowdown';
import { medianOf, printRows } from '../report';

const CHAT = 'meera-stargazer';

export async function run(bench: Bench): Promise<void> {
  const { page } = await bench.openApp({
    keepsNames: true,
    seed: ({ deps }, user) => playChat(deps, user, CHAT, ['/kinds']),
  });
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const pauseAudio = page.getByRole('button', { name: /^Pause audio/ });
  const readAloud = page.getByRole('button', { name: /^Read aloud/ });
  const list = page.getByTestId('message_list');
  const idle = () => page.waitForTimeout(1500);
  const requested: string[] = [];
  // Listening from here on catches the requests of the opening chat, which the count of film
  // requests below relies on.
  page.on('request', (request) => requested.push(request.url()));
  await page.evaluate(countSpeechRequests);
  // The chat opens inside the running page, because a reload would discard the counter and the
  // wrapped `send` just installed.
  await openInRunningApp(page, `/k/chat/${CHAT}`);
  await list.waitFor();
  await idle();

  const audioButton = (index: number) =>
    page.getByTestId('audio_message').nth(index).getByRole('button');
  await audioButton(0).tap();
  await pauseAudio.waitFor();
  let next = 0;
  const start = await medianOf(5, () => {
    // Row 0 is already playing, so the presses go to rows 1, 0, 1, 0, 1: each starts the other
    // track and none pauses its own.
    next = 1 - next;
    return timeUntilSound(page, () => audioButton(next).tap());
  });
  await idle();
  const progress = await rendersDuring(page, idle);
  await pauseAudio.tap();

  await readAloud.filter({ has: page.getByTestId('read_aloud_ready') }).tap();
  await page.getByTestId('bubble_glow').waitFor();
  await idle();
  const glowing = await rendersDuring(page, idle);
  const glowFrames = await framesDuring(page, idle);
  await list.evaluate((box) => box.scrollTo(0, -900));
  await button('Stop reading aloud').tap();
  // Counted since the chat was opened, so it covers the reading of the message that was marked as
  // ready.
  const knownRequests = await page.evaluate(() => window.speechRequests);
  await readAloud.last().tap();
  await page.getByTestId('bubble_glow').waitFor();
  // Only what was sent after the tap: with 0 before and 1 now, the result is 1, the most that is
  // allowed.
  const newRequests = (await page.evaluate(() => window.speechRequests)) - knownRequests;
  await page.getByRole('button', { name: 'Pause reading' }).tap();

  // The end of the first loaded range, in seconds, or 0 when nothing has loaded; `end(0)` would
  // throw on an empty list. The locator must match exactly one video, or the evaluation fails.
  const stillSeconds = await list
    .locator('video')
    .evaluate(({ buffered }: HTMLVideoElement) => (buffered.length > 0 ? buffered.end(0) : 0));
  // Taken before the viewer opens, so that whatever the viewer loads is left out.
  const filmRequests = requested.filter((url) => url.endsWith('seedling.mp4')).length;
  await page.getByRole('button', { name: /^Open picture 1 of 5/ }).tap();
  await idle();
  const paging = await framesDuring(page, async () => {
    for (const xDistance of [-300, -300, 300, 300]) {
      // A drag to the left begins near the right edge and the other way round, which leaves room
      // for its 300 px. Two pages forward and two back end where they began.
      const from = { x: xDistance < 0 ? 0.9 : 0.1, y: 0.4 };
      await drag(page.getByTestId('media_pager_pages'), { from, xDistance });
      await page.waitForTimeout(400);
    }
  });

  const otherRows = /^(MessageItem|MessageBody|Bubble|MessageList|MessageScreen)$/;
  printRows('Sound and video in the chat, at full speed', [
    { name: 'a cached track sounds after the press', value: start, unit: 'ms', atMost: 200 },
    rendersRow(
      '1.5 s of progress: the audio row',
      progress.filter(({ name }) => name === 'AudioMessage'),
      8,
    ),
    rendersRow(
      '1.5 s of progress: list and bubbles',
      progress.filter(({ name }) => otherRows.test(name)),
      0,
    ),
    rendersRow('1.5 s of wave and glow', withoutPictures(glowing), 0),
    { name: 'socket requests for known speech', value: knownRequests, atMost: 0 },
    { name: 'socket requests for new speech', value: newRequests, atMost: 1 },
    { name: 'a tile with a thumbnail: requests for its video', value: filmRequests, atMost: 0 },
    { name: 'a tile without one has loaded', value: stillSeconds, unit: 's', note: 'of 6 s' },
  ]);
  printRows(`Sound and video in the chat, ${CPU_SLOWDOWN} × CPU slowdown`, [
    framesRow('wave and glow', glowFrames),
    framesRow('turning the pager’s pages', paging),
  ]);
}

/** A sample picture is missing on purpose, and is tried again meanwhile. */
function withoutPictures(renders: Render[]): Render[] {
  // One key beginning with `image-` is enough to drop a render.
  return renders.filter(({ keys }) => !keys.some((key) => key.startsWith('image-')));
}

declare global {
  interface Window {
    speechRequests: number;
    soundAfterPress: Promise<number>;
  }
}

/** In the page. */
function countSpeechRequests(): void {
  window.speechRequests = 0;
  const { send } = WebSocket.prototype;
  WebSocket.prototype.send = function (data) {
    // Binary data turns into a text such as `[object ArrayBuffer]`, so only messages sent as text
    // are counted.
    if (String(data).includes('chat:readAloudMessage')) window.speechRequests += 1;
    // The message still has to go out on the same socket, or the app would wait for an answer that
    // never comes.
    send.call(this, data);
  };
}

/** By the page's own clock, from the lifted finger until the browser says that it plays. */
async function timeUntilSound(page: Page, press: () => Promise<void>): Promise<number> {
  await page.evaluate(() => {
    // The promise is kept on the window instead of being returned, since `evaluate` would wait for
    // a returned one and the press would never happen.
    window.soundAfterPress = new Promise((resolve) => {
      let pressedAt = Number.NaN;
      // An event's `timeStamp` and `performance.now()` count from the same origin, so they can be
      // subtracted.
      addEventListener('pointerup', ({ timeStamp }) => (pressedAt = timeStamp), { once: true });
      const { play } = HTMLMediaElement.prototype;
      HTMLMediaElement.prototype.play = async function () {
        // The wrapper removes itself at its first call, so the next measurement wraps the
        // browser's own method and not an older wrapper.
        HTMLMediaElement.prototype.play = play;
        await play.call(this);
        resolve(performance.now() - pressedAt);
      };
    });
  });
  await press();
  return page.evaluate(() => window.soundAfterPress);
}
