/*
 * Measures, for each listed chat, how soon a picked suggestion shows as a message, how evenly
 * frames come while suggestions leave, return and are picked, and how many bubbles render
 * meanwhile. The chats run one after the other, each in an app opened for it. All steps of a chat
 * share one page, so their order matters: a pick uses up the suggestions, and the backend has to
 * push new ones before the next step.
 */
import { playChat } from '../../backend/chat/seeding';
import { openInRunningApp } from '../../e2e/openInRunningApp';
import type { Bench } from '../harness/Bench';
import { tapOn } from '../measure/finger';
import { framesDuring, framesRow } from '../measure/frames';
import { rendersDuring, rendersRow } from '../measure/renders';
import { CPU_SLOWDOWN } from '../measure/slowdown';
import { timeUntilShown } from '../measure/timeUntilShown';
import { printRows } from '../report';

const CHATS = {
  'Cards that are handed over': 'noor-map-of-dunes',
  'Rows that leave plainly': 'chef-ishaan',
};
/** Longer than an entry or an exit takes. */
const MOTION_MS = 700;

export async function run(bench: Bench): Promise<void> {
  for (const [title, slug] of Object.entries(CHATS)) await measure(bench, title, slug);
}

async function measure(bench: Bench, title: string, slug: string): Promise<void> {
  const { page, backend } = await bench.openApp({
    keepsNames: true,
    seed: ({ deps }, user) => playChat(deps, user, slug, 1),
  });
  // A locator searches anew at each use, so this one also finds the suggestions of later offers.
  const choice = page.getByRole('button', { name: /^(Story|Send) suggestion/ }).first();
  const atRest = async () => {
    await choice.waitFor();
    // `waitFor` is content with suggestions that already show, so this pause of 1400 ms is what
    // lets pushed ones settle.
    await page.waitForTimeout(2 * MOTION_MS);
  };
  const moving = (action: () => Promise<unknown>) => async () => {
    await action();
    await page.waitForTimeout(MOTION_MS);
  };
  const toggle = moving(() => page.getByTestId('chat_smart_reply_bulb').tap());
  const pick = moving(() => choice.tap());
  // The character's own choices would end a short challenge.
  const offer = async () => {
    await atRest();
    const suggestions = ['Go on.', 'Wait.', 'Run.'].map((body) => ({ title: 'A way', body }));
    const data = { slug, suggestions };
    backend.deps.realtime.emitToAll('chat:replyGenerationResponse', { success: true, data });
    await atRest();
  };

  await page.getByRole('tab', { name: 'Chats' }).waitFor();
  await openInRunningApp(page, `/k/chat/${slug}`);
  await offer();
  // The suggestions show after `offer`, so the first toggle sends them away and the second brings
  // them back.
  const exit = await framesDuring(page, toggle);
  const entry = await framesDuring(page, toggle);
  const renders = await rendersDuring(page, async () => {
    await toggle();
    await toggle();
    await pick();
  });
  await offer();
  // Fixes the point to tap now, so the suggestions must have stopped moving.
  const tap = await tapOn(choice);
  const shown = await timeUntilShown(page, { testID: 'message_bubble_user_0' }, moving(tap));
  await offer();
  const picking = await framesDuring(page, pick);

  printRows(`${title}, ${CPU_SLOWDOWN} × CPU slowdown`, [
    { name: 'the picked message is in the list', value: shown, unit: 'ms', atMost: 135 },
    framesRow('entry', entry),
    framesRow('pick', picking),
    framesRow('exit', exit),
    rendersRow(
      'exit, entry and pick: the new bubble, and one that loses its buttons or score',
      renders.filter(({ name }) => name === 'Bubble'),
      2,
    ),
  ]);
}
