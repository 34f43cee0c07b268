/*
 * Measures the streak timeline with a hundred days behind it: opening it from the cache, scrolling
 * back through it, and the coins that fly after a claim. A first visit warms the code and the
 * data, and the page returns to where it began between measurements. For the flights the backend's
 * history is rewritten directly while the app runs, once per measure.
 */
import { setStreakHistory } from '../../backend/streaks/streakControls';
import type { Bench } from '../harness/Bench';
import { scrollSteadily } from '../measure/finger';
import { framesDuring, framesRow } from '../measure/frames';
import { rendersDuring, rendersRow } from '../measure/renders';
import { scrollRows } from '../measure/scrolling';
import { CPU_SLOWDOWN } from '../measure/slowdown';
import { timeUntilShown, timeUntilShownAtFullSpeed } from '../measure/timeUntilShown';
import { printRows } from '../report';

const DAYS = 100;
/** A day's row on the bench's phone is 110 px high. */
const WHOLE_WAY = DAYS * 110;
const TODAY = { testID: 'streak_day_todayLocked' };

export async function run(bench: Bench): Promise<void> {
  const { page, backend, user } = await bench.openApp({
    keepsNames: true,
    seed: ({ deps }, { userId }) => setStreakHistory(deps, userId, 'running', DAYS),
  });
  const timeline = page.getByTestId('streak_timeline');
  const open = () => page.getByRole('button', { name: /^Open daily streaks/ }).click();
  const back = () => page.getByRole('button', { name: 'Back' }).click();

  // Not timed: this visit fetches the code and the days, so that both openings below find them in
  // place.
  await open();
  await timeline.waitFor();
  await back();
  const opening = await timeUntilShownAtFullSpeed(page, TODAY, open);
  await back();
  const slowOpening = await timeUntilShown(page, TODAY, open);

  // Half of the 11,000 px is 5,500, travelled backwards in about 3.7 s.
  const scrolling = await scrollRows('scrolling back, 1,500 px a second', page, () =>
    scrollSteadily(timeline, -WHOLE_WAY / 2, 1500),
  );
  // Until the last page is in and the far rows have been put to rest.
  await page.waitForTimeout(2000);
  // 100 px at 200 px a second last half a second, or 30 frames at 60 Hz. That is less than one row
  // of 110 px, so few new rows come in.
  const withinScreen = await rendersDuring(page, () => scrollSteadily(timeline, 100, 200));
  // New rows are bound to mount; what counts is whether rows that were there already draw again.
  const redrawn = withinScreen.filter(({ isMount }) => !isMount);
  await back();

  // A locator looks for its element when it is used, so it can be made before any coin exists.
  const coin = page.getByTestId('flying-coin').first();
  const fly = async <Result>(measure: (flight: () => Promise<unknown>) => Promise<Result>) => {
    // Puts today's reward back. Claiming it turns the day into a claimed one, and the second
    // flight would find no button.
    setStreakHistory(backend.deps, user.userId, 'earned', DAYS);
    await open();
    await page.getByTestId('streak_day_todayClaimable').getByRole('button').click();
    await page.getByRole('button', { name: 'Continue' }).click();
    // Starts the measure once the coin is in the document, whether or not it can be seen yet.
    await coin.waitFor({ state: 'attached' });
    const result = await measure(() => page.waitForTimeout(800));
    // Leaves only when the claim shows as done, so that the next flight starts from a finished
    // one.
    await page.getByText('Come back tomorrow').waitFor();
    await back();
    return result;
  };
  const flying = await fly((flight) => framesDuring(page, flight));
  const flightRenders = await fly((flight) => rendersDuring(page, flight));

  printRows(`A streak of ${DAYS} days, ${CPU_SLOWDOWN} × CPU slowdown`, [
    { name: "today's row from the cache, at full speed", value: opening, unit: 'ms', atMost: 200 },
    { name: "today's row from the cache", value: slowOpening, unit: 'ms' },
    ...scrolling,
    rendersRow('scrolling on for 30 frames, new rows aside', redrawn, 5),
    framesRow('the coins fly', flying),
    rendersRow('the coins fly', flightRenders, 0),
  ]);
}
