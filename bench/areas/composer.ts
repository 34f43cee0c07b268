/*
 * Measures the message field and the voice recorder at the foot of a long chat, and checks that
 * using them leaves the message rows alone. Typing comes first, into a field that already holds
 * text, and the field is cleared before recording starts.
 */
import { fillChat } from '../../backend/chat/seeding';
import { openInRunningApp } from '../../e2e/openInRunningApp';
import type { Bench } from '../harness/Bench';
import { timeOfKeyPress } from '../measure/keyPress';
import { named, rendersDuring, rendersRow } from '../measure/renders';
import { CPU_SLOWDOWN } from '../measure/slowdown';
import { timeUntilShown } from '../measure/timeUntilShown';
import { medianOf, printRows } from '../report';

const SLUG = 'nani-tara';

export async function run(bench: Bench): Promise<void> {
  const { page } = await bench.openApp({
    keepsNames: true,
    seed: ({ deps }, user) => fillChat(deps, user, SLUG, 2000),
  });
  // Granted in advance, so no permission prompt can hold up the first recording.
  await page.context().grantPermissions(['notifications', 'microphone']);
  await openInRunningApp(page, `/k/chat/${SLUG}`);
  const field = page.getByTestId('chat_message_input');
  const microphone = page.getByTestId('chat_voice_record');
  await field.tap();
  await page.keyboard.type('Once upon a time ');

  const key = await timeOfKeyPress(page);
  // The text has exactly ten characters, which gives the ten keys named in the results.
  const typing = await rendersDuring(page, () => page.keyboard.type('ten more k'));
  await field.clear();

  // Every run deletes its recording and waits until the view is gone, so the next tap finds the
  // microphone again.
  const start = await medianOf(5, async () => {
    const time = await timeUntilShown(page, { testID: 'voice_recording_view' }, () =>
      microphone.tap(),
    );
    await page.getByTestId('voice_delete_button').tap();
    await page.getByTestId('voice_recording_view').waitFor({ state: 'detached' });
    return time;
  });
  await microphone.tap();
  await field.waitFor({ state: 'detached' });
  // Runs until the timer shows three seconds, so the renders include its ticking.
  const recording = await rendersDuring(page, () => page.getByText('0:03').waitFor());

  const outsideTheBar = /^(Message(Screen|List|Item|Body)|ChatHeader|Bubble)/;
  printRows(`The composer in a chat of 2,000 messages, ${CPU_SLOWDOWN} × CPU slowdown`, [
    { name: 'a typed character shows', value: key, unit: 'ms', atMost: 50 },
    rendersRow('ten keys, everything', typing),
    rendersRow('ten keys, screen, header and rows', named(typing, outsideTheBar), 0),
    { name: 'the recording view shows', value: start, unit: 'ms', atMost: 300 },
    rendersRow('recording, everything', recording),
    rendersRow('recording, screen and bar', named(recording, /^(MessageScreen|ChatInput)/), 0),
  ]);
}
