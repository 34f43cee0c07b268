/*
 * Measures how soon a chat's menu, confirmation and report sheet appear, and how smoothly and
 * exactly a long narration follows its sound. The two parts run one after the other on pages of
 * their own, and the first closes its page before the second opens a stage. Each returns rows that
 * are printed under its own heading.
 */
import type { Page } from '@playwright/test';
import { playChat } from '../../backend/chat/seeding';
import { openChat } from '../../e2e/chat/chatPage';
import type { Bench } from '../harness/Bench';
import { framesDuring, framesRow } from '../measure/frames';
import { rendersDuring, rendersRow } from '../measure/renders';
import { CPU_SLOWDOWN, slowedDown } from '../measure/slowdown';
import { timeUntilShown } from '../measure/timeUntilShown';
import { medianOf, printRows, type Row } from '../report';
import type { KaraokeStageProps } from '../stages/karaoke';

const SLUG = 'meera-stargazer';
/**
 * Ten words, repeated throughout the narration: index 12 takes the third, "climbs", from 1.56 s to
 * 1.67 s.
 */
const SENTENCE = 'The keeper climbs ninety steps and lights the lamp again.'.split(' ');

/** 300 words over a recording of 39 s: three times as fast as anybody reads aloud. */
const NARRATION: KaraokeStageProps = {
  audioUrl: '/media/sounds/lighthouse-narration.mp3',
  words: Array.from({ length: 300 }, (_, index) => ({
    word: SENTENCE[index % SENTENCE.length] ?? '',
    start: index * 0.13,
    end: index * 0.13 + 0.11,
  })),
};

export async function run(bench: Bench): Promise<void> {
  printRows(`The chat's menu and sheets, ${CPU_SLOWDOWN} × CPU slowdown`, await openings(bench));
  printRows(`A narration of 300 words, ${CPU_SLOWDOWN} × CPU slowdown`, await narration(bench));
}

async function openings(bench: Bench): Promise<Row[]> {
  const { page } = await bench.openApp({
    seed: ({ deps }, user) => playChat(deps, user, SLUG, 12),
  });
  await openChat(page, SLUG);
  const tap = (testID: string) => page.getByTestId(testID).tap();

  // Without an `entry` the tap on the menu button is timed; with one, the menu is opened first and
  // only the tap on its item counts. `wait` is a pause in milliseconds that the app makes on
  // purpose.
  const opening = async (name: string, testID: string, entry?: string, wait = 0): Promise<Row> => {
    const value = await medianOf(5, async () => {
      if (entry) await tap('chat_header_menu');
      const time = await timeUntilShown(page, { testID }, () => tap(entry ?? 'chat_header_menu'));
      // Closing it and waiting until it is gone gives each of the five runs the same start.
      await page.keyboard.press('Escape');
      await page.getByTestId(testID).waitFor({ state: 'detached' });
      // With a pause of 120 ms, 170 ms on the clock are reported as 50 ms.
      return time - wait;
    });
    return { name: `${name} starts to appear`, value, unit: 'ms', atMost: 100 };
  };

  const rows = [
    await opening('the menu', 'chat_menu'),
    await opening('a confirmation', 'confirm_dialog', 'menu_item_clear_chat'),
    await opening('after its pause of 120 ms, the report', 'report_sheet', 'menu_item_report', 120),
  ];
  await page.close();
  return rows;
}

async function narration(bench: Bench): Promise<Row[]> {
  const { page, show } = await bench.openStage<KaraokeStageProps>('karaoke');
  // The player's element is in no document.
  await page.evaluate(`{
    const { play } = HTMLMediaElement.prototype;
    HTMLMediaElement.prototype.play = function () {
      window.media = this;
      return play.call(this);
    };
  }`);
  // Takes the old stage down and forgets its media element first; otherwise the wait for
  // `currentTime` could be met by the previous sound. It returns once more than a second has
  // played, so the start is not measured.
  const play = async (props: KaraokeStageProps) => {
    await show(null);
    await page.evaluate('window.media = null');
    await show(props);
    await page.waitForFunction('window.media?.currentTime > 1');
  };

  await play(NARRATION);
  const renders = await rendersDuring(page, () => page.waitForTimeout(3000));
  const frames = await framesDuring(page, () => page.waitForTimeout(8000));

  // The stage is shown anew with its clock, after renders and frames were measured without it.
  await play({ ...NARRATION, showsClock: true });
  const drift = async (name: string, rate: number): Promise<Row> => {
    // A rate of 0 holds the sound still without pausing it, as a stall does; the third call lets
    // it run on.
    await page.evaluate(`media.playbackRate = ${rate}`);
    const value = await slowedDown(page, () => largestDrift(page));
    return { name: `clock against sound, ${name}`, value, unit: 'ms', atMost: 100 };
  };
  return [
    framesRow('while it lights and scrolls', frames),
    rendersRow('3 s of playing', renders, 0),
    await drift('playing', 1),
    await drift('during a stall', 0),
    await drift('after the stall', 1),
  ];
}

/** Over two seconds, and without the 120 ms by which the clock is meant to lead. */
function largestDrift(page: Page): Promise<number> {
  // Checks once a frame and keeps the largest gap: a clock at 5.15 s against a sound at 5 s leaves
  // 0.03 s after the lead of 0.12 s, so 30 ms. The sign is dropped, so running behind counts like
  // running ahead.
  return page.evaluate(`new Promise((resolve) => {
    const end = performance.now() + 2000;
    let largest = 0;
    const check = () => {
      largest = Math.max(largest, Math.abs(karaokeTime() - 0.12 - media.currentTime));
      if (performance.now() < end) requestAnimationFrame(check);
      else resolve(largest * 1000);
    };
    requestAnimationFrame(check);
  })`);
}
