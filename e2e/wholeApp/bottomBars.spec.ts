/*
 * Checks that the offline ribbon and the toast at the bottom of a screen leave the controls there
 * usable. The tests lead to a screen and pass its lower controls to expectRoomFor, which cuts the
 * network, looks for anything that lies over them, and restores the network before the walk goes
 * on. One test instead records positions frame by frame, to see how the comment field makes way
 * for the ribbon. The names of most tests continue the first one's sentence.
 */
import type { Locator, Page } from '@playwright/test';
import { playChat } from '../../backend/chat/seeding';
import { setStreakHistory } from '../../backend/streaks/streakControls';
import { addWrittenDraft } from '../../backend/studio/seeding';
import { fieldOf, openChat } from '../chat/chatPage';
import { button } from '../creator/creatorPage';
import { halvedPhoto, pickFile } from '../creator/photos';
import { expect, signedInTest, test } from '../fixtures';
import { openHome } from '../home/homePage';
import { press } from '../home/promptsPage';
import { openInRunningApp } from '../openInRunningApp';
import { reelAt } from '../reels/reelsPage';
import { signIn } from '../signIn';
import { typeInto } from '../typeInto';
import { commentsSheet, field, mainTab, pickFromSearch, streakPill } from './areas';

test.setTimeout(180_000);

const FENNICK = 'fennick-riddle-fox';
const COVERED = { cover: '/media/characters/nani-tara-cover.webp', tags: ['Drama'] };

const ribbon = (page: Page) => page.getByText("You're offline", { exact: true });
const toast = (page: Page) => page.getByTestId('chat_toast');

/** Each control can be pressed in its middle and at its edges. */
async function expectFree(controls: readonly Locator[]): Promise<void> {
  for (const control of controls) {
    await expect(control).toBeInViewport({ ratio: 1 });
    // Asking repeatedly lets a movement come to rest. The expected empty list makes a failure
    // print the text of whatever lies on top.
    await expect.poll(() => control.evaluate(coveredPoints), `${control}`).toEqual([]);
  }
}

/** The toast leaves these controls free, and the ribbon in sight. */
async function expectRoomUnderToast(page: Page, controls: readonly Locator[]): Promise<void> {
  await expect(toast(page)).toBeVisible();
  // The toast has to end above the ribbon: one at 600 with a height of 40 ends at 640, which is
  // fine for a ribbon at 660. A ribbon without a box counts as 0 and fails the comparison.
  const [lower, upper] = [await ribbon(page).boundingBox(), await toast(page).boundingBox()];
  expect((upper?.y ?? 0) + (upper?.height ?? 0)).toBeLessThan(lower?.y ?? 0);
  await expectFree(controls);
}

/** The text of what lies over these points, or nothing. */
function coveredPoints(control: Element): string[] {
  // This function is sent to the browser as text, so it can use nothing from the rest of the
  // module.
  const { left, right, top, bottom } = control.getBoundingClientRect();
  const [x, y] = [(left + right) / 2, (top + bottom) / 2];
  // For a control from 100 to 200 across and 50 to 90 down, these are (150, 70), (150, 53), (150,
  // 87), (108, 70) and (192, 70).
  const points = [
    [x, y],
    [x, top + 3],
    [x, bottom - 3],
    [left + 8, y],
    [right - 8, y],
  ] as const;
  return points.flatMap((point) => {
    // Outside the viewport there is no element to hit. The result is then null, and the point is
    // reported with an empty text instead of passing as free.
    const hit = document.elementFromPoint(...point);
    // A disabled control lets a press through to what holds it.
    return control.contains(hit) || hit?.contains(control) ? [] : [hit?.textContent ?? ''];
  });
}

/** Loses the network on a screen, and finds these controls in reach. */
async function expectRoomFor(
  page: Page,
  controls: readonly Locator[],
  meanwhile = async () => {},
): Promise<void> {
  // Everything must be there before the network goes, as it might not load afterwards.
  for (const control of controls) await control.waitFor();
  await page.context().setOffline(true);
  await expect(ribbon(page)).toBeInViewport({ ratio: 1 });
  await expectFree([...controls, ribbon(page)]);
  // Runs while the network is still off, for steps whose failure is what a test wants to see.
  await meanwhile();
  await page.context().setOffline(false);
  // Waits until the ribbon has left, so that it is not in the way of the next step.
  await expect(ribbon(page)).not.toBeInViewport();
}

/** Notes where a view begins on every frame. The returned function ends that, and gives the places. */
async function followTop(view: Locator): Promise<() => Promise<number[]>> {
  // Keeps a handle to the list in the page, which goes on growing there while the test does other
  // things.
  const tops = await view.evaluateHandle((element) => {
    const places: number[] = [];
    const note = () => {
      // A frozen list is the sign to stop. Without this check the next push would throw, as a
      // frozen array takes no new entries.
      if (Object.isFrozen(places)) return;
      places.push(element.getBoundingClientRect().top);
      requestAnimationFrame(note);
    };
    note();
    return places;
  });
  // Freezes the list and copies it in one go, so no frame can add a place in between.
  return () => tops.evaluate((places) => [...Object.freeze(places)]);
}

test('the ribbon covers no way in', async ({ page }) => {
  await page.goto('/');
  await press(page, 'Use another mobile number');
  await expectRoomFor(page, [page.getByRole('link', { name: 'Terms' })]);
  await press(page, 'Or Login using another method');
  await expectRoomFor(page, [button(page, 'Login via Truecaller')]);
  await page.reload();
  await signIn(page);
  await typeInto(page.getByLabel('Name'), 'Ari');
  await expectRoomFor(page, [button(page, 'Next')]);
});

signedInTest('nor a chat, a profile and its comments', async ({ page, backend, user }) => {
  // The challenge is lost in the backend at the start, but its chat opens only at the end of this
  // test, where the buttons of the lost game are checked.
  playChat(backend.deps, user, FENNICK, ['potato', 'potato', 'potato']);
  await openChat(page, 'meera-stargazer');
  await expectRoomFor(page, [fieldOf(page), page.getByTestId('chat_voice_record')]);
  await page.getByTestId('chat_header_bot_avatar').click();
  await expectRoomFor(page, [button(page, 'Chat now')]);

  await button(page, "What's your thoughts?").click();
  const comment = commentsSheet(page).getByRole('textbox');
  const send = button(page, 'Send comment');
  await expect(comment).toBeFocused();
  // The comment is sent while offline, which brings up the toast. The field and its button must
  // then stay free beside both the toast and the ribbon.
  await expectRoomFor(page, [comment, send], async () => {
    await typeInto(comment, 'Hello');
    await send.click();
    await expectRoomUnderToast(page, [comment, send]);
  });

  await openChat(page, FENNICK);
  // A dialog lies over the lost game at first. Going back closes it and uncovers the two buttons.
  await page.getByRole('dialog').waitFor();
  await page.goBack();
  await expectRoomFor(page, [button(page, 'Go Home'), button(page, 'Play Again')]);
});

signedInTest('the composer of comments glides, and its sheet stands still', async ({ page }) => {
  await page.goto('/k/bot/meera-stargazer');
  await button(page, 'Show all comments').click();
  const sheet = commentsSheet(page);
  const composer = sheet.getByRole('textbox');
  await expect(sheet.getByTestId('comment').first()).toBeInViewport();
  await expect.poll(() => composer.evaluate(coveredPoints)).toEqual([]);
  // The sheet must have come to rest, or the end of its opening would be recorded as movement.
  await page.waitForTimeout(500);

  const [endSheet, endComposer] = [
    await followTop(sheet.getByRole('heading').first()),
    await followTop(composer),
  ];
  await page.context().setOffline(true);
  await expect(ribbon(page)).toBeInViewport({ ratio: 1 });
  await page.waitForTimeout(500);
  const [sheetTops, tops] = [await endSheet(), await endComposer()];
  // A single distinct value means that the heading stood at the same height in every frame.
  expect(new Set(sheetTops).size).toBe(1);
  // The field ends 38 pixels higher, so from 700 it goes to 662. With 0 digits the difference must
  // stay below half a pixel.
  expect(tops.at(-1)).toBeCloseTo((tops[0] ?? 0) - 38, 0);
  // Sorting from large to small must change nothing, which means that the field never moves down
  // again: 700, 680, 662 passes, while 700, 662, 670 does not.
  expect(tops).toEqual(tops.toSorted((one, other) => other - one));
});

signedInTest('nor the tabs, and what they lead to', async ({ page, backend, user }) => {
  // Gives the streak screen at the end of this test a day to claim.
  setStreakHistory(backend.deps, user.userId, 'earned', 3);
  await openHome(page);
  await expectRoomFor(page, [mainTab(page, 'Home'), mainTab(page, 'Studio')]);
  await press(page, 'Language');
  await expectRoomFor(page, [button(page, 'Cancel'), button(page, 'Save')]);
  await press(page, 'Cancel');
  await mainTab(page, 'Scenes').click();
  await expectRoomFor(page, [reelAt(page, 0).getByRole('button', { name: 'Chat now' })]);
  await pickFromSearch(page, 'Fennick');
  await expectRoomFor(page, [button(page, 'START CHALLENGE')]);
  await openInRunningApp(page, '/tutorial/captain-rook');
  // Cut off while it loads, the video gives way to a message.
  const video = page.locator('video').last();
  // Waits until the browser has enough of the video to play on. The type check ties the 4 to the
  // DOM's constant when compiling; the constant itself does not exist in Node, where this line
  // runs.
  await expect
    .poll(() => video.evaluate((v: HTMLVideoElement) => v.readyState))
    .toBe(4 satisfies typeof HTMLMediaElement.HAVE_ENOUGH_DATA);
  await expectRoomFor(page, [button(page, 'Start Chat')]);
  await openInRunningApp(page, '/profile/edit');
  await expectRoomFor(page, [button(page, 'Save Changes')]);

  await page.goto('/');
  await streakPill(page).click();
  await page.getByTestId('streak_day_todayClaimable').getByRole('button').click();
  await expectRoomFor(page, [button(page, 'Continue')]);
});

signedInTest('nor the studio', async ({ page, backend, user }) => {
  const { slug } = addWrittenDraft(backend.deps, user.userId, COVERED);
  await page.goto('/k/user/me');
  const photo = await halvedPhoto(page, { width: 900, height: 600 });
  await pickFile(button(page, 'Change profile photo'), photo);
  await page.getByRole('img', { name: 'Photo to crop' }).waitFor();
  await expectRoomFor(page, [button(page, 'Save')]);

  await page.goto(`/k/studio/${slug}`);
  await field(page, 'Story Title').waitFor();
  const publish = button(page, 'Publish');
  // Pressed without a network, Publish only brings up the toast, and the editor stays open. That
  // is why it is pressed once more below, when the network is back.
  await expectRoomFor(page, [button(page, 'Save Draft'), publish], async () => {
    await publish.click();
    await expectRoomUnderToast(page, [button(page, 'Save Draft'), publish]);
  });
  await publish.click();
  await expectRoomFor(page, [button(page, 'Chat with story')]);
});
