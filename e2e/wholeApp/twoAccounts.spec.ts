/*
 * Plays two accounts in one page, one after the other, and checks that nothing of the first
 * reaches the second. The first leaves text, calls without an answer and an unsent line behind,
 * then loses its session; its held answers are let go only when the second is signed in. `sent`
 * gathers the traffic all the way through and is emptied between the two, so what it holds at the
 * end must be the second's. The listeners and the patched timers have to be in place before the
 * app opens.
 */
import type { Page } from '@playwright/test';
import { sampleUser } from '../../backend/content/sampleAccounts';
import { receivedClientEvents } from '../../backend/realtime/clientEvents';
import { setStreakHistory } from '../../backend/streaks/streakControls';
import { fieldOf, sendLine } from '../chat/chatPage';
import { sendChatAnswer } from '../chatAnswers';
import { button } from '../creator/creatorPage';
import { expect, signedInTest as test } from '../fixtures';
import { feedOf, openHome } from '../home/homePage';
import { chooseAccount, press } from '../home/promptsPage';
import { openInRunningApp } from '../openInRunningApp';
import { silencePrompts } from '../signedInState';
import { generateButton } from '../studio/writingSteps';
import { typeInto } from '../typeInto';
import {
  beginStory,
  claimStreak,
  exchangeLines,
  field,
  findAndOpen,
  leaveChat,
  leaveComments,
  mainTab,
  openComments,
  postComment,
  readNovel,
  searchBox,
  streakPill,
  watchReel,
} from './areas';
import { delayNextAnswer, sentBy, signersOf, withoutDeadlines } from './traffic';

/** The first user's name, and a word that stands in all that they write. */
const TRACES = /Ishaan Mehta|quince/i;

test.setTimeout(300_000);

/** Notes every trace that the page holds from now on, if only for a moment or in a covered screen. */
async function watchForTraces(page: Page): Promise<() => Promise<string[]>> {
  // The function is sent to the page as text, so it cannot reach `TRACES` and gets its source
  // instead. The handle keeps the set alive there while the test goes on; loading a new document
  // would lose it.
  const found = await page.evaluateHandle((source) => {
    const traces = new Set<string>();
    const pattern = new RegExp(`.{0,40}(${source}).{0,40}`, 'i');
    const look = () => {
      const fields = document.querySelectorAll<HTMLInputElement>('input, textarea');
      // What is typed into a field is no part of `textContent`, so the values are read beside it.
      const texts = [document.body.textContent, ...[...fields].map(({ value }) => value)];
      const trace = pattern.exec(texts.join('\n'))?.[0];
      if (trace) traces.add(trace);
    };
    // A changed field value alone is no mutation; it is read at the next change of the tree.
    new MutationObserver(look).observe(document.body, {
      subtree: true,
      childList: true,
      characterData: true,
    });
    // The observer reports changes only, so what already stands in the page needs a look of its
    // own.
    look();
    return traces;
  }, TRACES.source);
  return () => found.evaluate((traces) => [...traces]);
}

test('the next user of a browser sees and sends nothing of one whose session has ended', async ({
  page,
  backend,
  user: first,
}) => {
  const { deps } = backend;
  const second = sampleUser(deps, 'kabir');
  silencePrompts(backend, second);
  // The histories differ, so that the pill, which is to show 2 for the second, can tell whose
  // streak it is.
  setStreakHistory(deps, first.userId, 'earned', 6);
  setStreakHistory(deps, second.userId, 'claimed', 1);
  // An init script takes hold at the next load, so this has to come before `openHome`.
  await withoutDeadlines(page);
  const sent = sentBy(page);
  const expectSent = (text: string) =>
    expect.poll(() => sent.some((one) => one.includes(text)), text).toBe(true);

  await test.step('the first uses every area', async () => {
    await openHome(page);
    await claimStreak(page);
    await readNovel(page);
    await watchReel(page);
    await press(page, 'Profile');
    await expect(page.getByTestId('profile_card')).toContainText('Ishaan Mehta');
    await press(page, 'Back');
    await findAndOpen(page, 'Meera');
    await exchangeLines(page, ['I like quince']);
    await leaveChat(page);
    await mainTab(page, 'Chats').click();
    await page.getByTestId('chat-row-meera-stargazer').waitFor();
    sendChatAnswer(backend, 'Quince, you said?');
    await expect(mainTab(page, 'Chats')).toHaveAccessibleName(/unread/);
  });

  const late = await test.step('calls and emissions are left without an answer', async () => {
    // With 401 the backend never hears of the search. The refusal comes when the second is signed
    // in, and must not end that session.
    const search = await delayNextAnswer(page, /search\/.*q=quince/, 401);
    await mainTab(page, 'Search').click();
    await typeInto(searchBox(page), 'quince');
    // Going on before the call is caught could leave it unsent, with nothing to hold back.
    await search.asked;

    // Without a status the backend answers at once, so a real profile of the first is what arrives
    // late.
    const profile = await delayNextAnswer(page, /users\/me\/detail/);
    await openInRunningApp(page, '/k/user/me');
    await profile.asked;
    await page.goBack();

    await mainTab(page, 'Studio').click();
    await beginStory(page, 'The Quince Road');
    // An hour, far beyond the five minutes of the test: no answer comes by itself while the first
    // is signed in.
    deps.realtime.setFaults({ answerDelayMs: 3_600_000 });
    await generateButton(page).click();
    await expectSent('chat:ugcGeneratePrompt');
    await press(page, 'Back');

    await findAndOpen(page, 'Meera');
    const comment = await delayNextAnswer(page, /comments\/$/, 401);
    await postComment(await openComments(page), 'Quince for all');
    await comment.asked;
    await leaveComments(page);
    await sendLine(page, 'Quince, on its way');
    await expectSent('Quince, on its way');
    return [search, profile, comment];
  });

  await test.step('the session ends, with a line that waits for the connection', async () => {
    // While the refresh is held, the session is neither renewed nor over, which leaves time to
    // send one line and half type another.
    const refresh = await delayNextAnswer(page, /identity\/refresh/, 401);
    deps.realtime.setFaults({ rejectTokens: true });
    await refresh.asked;
    await sendLine(page, 'Quince, left waiting');
    await typeInto(fieldOf(page), 'Quince, half typed');
    await refresh.release();
    await page.getByRole('alertdialog').getByRole('button', { name: 'Sign Out' }).click();
    await button(page, 'Use another mobile number').waitFor();
    deps.realtime.setFaults({ rejectTokens: false });
    // This also proves that tokens are found in the traffic at all; otherwise the same check on
    // the second would mean little.
    expect(signersOf(sent)).toEqual([first.uid]);
  });

  // Emptied in place, because the listeners go on pushing into this very array. The text is kept
  // to look up event ids at the end.
  const sentByFirst = sent.splice(0).join('\n');
  await chooseAccount(page, 'Kabir Rao');
  await mainTab(page, 'Home').waitFor();
  const traces = await watchForTraces(page);

  await test.step('the answers arrive when the second is signed in', async () => {
    // The second's token has to be seen in a call first, or the late answers could arrive before
    // that session is in use.
    await expect.poll(() => signersOf(sent)).toEqual([second.uid]);
    await Promise.all(late.map(({ release }) => release()));
    deps.realtime.setFaults({ answerDelayMs: 0 });
  });

  await test.step('the second finds every area as their own', async () => {
    await expect(streakPill(page)).toHaveText('2');
    await expect(feedOf(page, 'trending').getByText('New this week')).toBeVisible();
    await expect(page.getByText('Continue Chat')).toHaveCount(0);
    await press(page, 'Profile');
    await expect(page.getByTestId('profile_card')).toContainText('Kabir RaoStories 0 • Chats 0');
    await press(page, 'Back');
    await openInRunningApp(page, '/k/user/me');
    await expect(page.getByTestId('creator_card')).toContainText('Kabir Rao');
    await page.goBack();
    await mainTab(page, 'Chats').click();
    await expect(page.getByText('No Conversations yet')).toBeVisible();
    await expect(mainTab(page, 'Chats')).not.toHaveAccessibleName(/unread/);
    await mainTab(page, 'Studio').click();
    await expect(field(page, 'Story name')).toHaveValue('');
    await press(page, 'Back');
    await findAndOpen(page, 'Meera');
    // The half typed line was left in this same chat.
    await expect(fieldOf(page)).toHaveValue('');
    await exchangeLines(page, ['Good evening']);
    await expect((await openComments(page)).getByTestId('comment').first()).toBeVisible();
  });

  expect(await traces()).toEqual([]);
  // The first session ended with such a dialog; one here would mean that a late 401 was taken for
  // the second's.
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  expect(sent.filter((text) => TRACES.test(text) || text.includes(first.uid))).toEqual([]);
  expect(signersOf(sent)).toEqual([second.uid]);
  // The first one's last events were never acknowledged, and still lie on the device.
  const receivedEvents = () => receivedClientEvents(deps.database, second.userId);
  // Counted before the connection drops, so that a rise shows that waiting events have come in.
  // Without that, the check below could pass merely because nothing had arrived yet.
  const known = receivedEvents().length;
  // A new connection sends what still waits for its turn.
  deps.realtime.dropConnections();
  await expect.poll(() => receivedEvents().length).toBeGreaterThan(known);
  expect(receivedEvents().filter(({ event_id }) => sentByFirst.includes(event_id))).toEqual([]);
});
