/*
 * Times the profile and the screens behind it for a user with a year of chats, then scrolls
 * through that year. The backend is seeded before the app opens, and a single page walks from
 * screen to screen. Each opening adds a row to a shared list, which is printed at the end with the
 * scrolling figures.
 */
import { DAY_MS } from '../../backend/chat/Conversation';
import { playChat } from '../../backend/chat/seeding';
import { pressBackArrow, settingsRow } from '../../e2e/profile/profilePage';
import type { Bench } from '../harness/Bench';
import { scrollSteadily } from '../measure/finger';
import { scrollRows } from '../measure/scrolling';
import { CPU_SLOWDOWN } from '../measure/slowdown';
import { timeUntilShown } from '../measure/timeUntilShown';
import { printRows, type Row } from '../report';

const DAYS = 365;
const CHARACTERS = ['meera-stargazer', 'kabir-after-rain', 'captain-rook'];

export async function run(bench: Bench): Promise<void> {
  const { page } = await bench.openApp({
    seed({ deps }, user) {
      // Runs from the oldest day to yesterday. The remainder varies the chats of a day: 365 % 3 is
      // 2 and leaves one character, 364 leaves two, 363 all three.
      for (let daysAgo = DAYS; daysAgo > 0; daysAgo -= 1) {
        for (const slug of CHARACTERS.slice(daysAgo % CHARACTERS.length)) {
          playChat(deps, user, slug, 1, new Date(Date.now() - daysAgo * DAY_MS));
        }
      }
    },
  });
  const rows: Row[] = [];

  /** The first visit loads the screen's code; the second is measured, and stays. */
  async function open(name: string, testID: string, tap: () => Promise<void>) {
    await tap();
    await page.getByTestId(testID).first().waitFor();
    await pressBackArrow(page);
    const value = await timeUntilShown(page, { testID }, tap);
    rows.push({ name: `${name} shows`, value, unit: 'ms', atMost: 200 });
  }

  await open('the profile', 'profile_card', () =>
    page.getByRole('button', { name: 'Profile' }).tap(),
  );
  await open('the FAQ', 'faq_entry', () => settingsRow(page, 'faq').tap());
  // `open` ends on the screen it has measured, so the walk must step back before the next settings
  // row can be tapped. The history stays open for "a day", which is tapped from there.
  await pressBackArrow(page);
  await open('the account', 'erase_all_data', () => settingsRow(page, 'account_settings').tap());
  await pressBackArrow(page);
  await open('the history', 'history_day', () => settingsRow(page, 'message_history').tap());
  await open('a day', 'history_total', () => page.getByTestId('history_day').first().tap());
  await pressBackArrow(page);

  // Half of 365 rows reckoned at 70 px is 12,775 px, some 6.4 s at this speed.
  const scrolling = await scrollRows(`scrolling through ${DAYS} days as they load`, page, () =>
    scrollSteadily(page.getByTestId('history_days'), (DAYS * 70) / 2, 2000),
  );
  rows.push(...scrolling);
  printRows(`Profile and settings, ${CPU_SLOWDOWN} × CPU slowdown`, rows);
}
