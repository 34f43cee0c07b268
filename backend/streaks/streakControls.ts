/* Puts a user's streak into a state that would otherwise take days to reach. */
import { Hono } from 'hono';
import * as v from 'valibot';
import { readBody } from '../chat/requests';
import { SAMPLE_ACCOUNTS, type SampleAccountId, sampleUser } from '../content/sampleAccounts';
import type { BackendDeps } from '../deps';
import { onlyThisMachine } from '../http/caller';
import { invalidParameter } from '../http/errors';
import { sendDueReminders } from './reminders';
import { MESSAGES_FOR_A_DAY } from './streakRules';
import type { PastDay } from './streakStore';

/**
 * Each entry turns `days` into past days; the second argument of earnedDays is how long ago the
 * latest of them was. Ending 1 day ago leaves today still to earn, while ending 2 days ago leaves
 * yesterday empty and so breaks the streak. With `days` at 2, `claimed` gives 0, 1 and 2 days ago,
 * a count of 3.
 */
const HISTORIES = {
  none: () => [],
  running: (days) => earnedDays(days, 1),
  earned: (days) => [...earnedDays(days, 1), earnedDay(0, false)],
  claimed: (days) => earnedDays(days + 1, 0),
  unclaimed: (days) => [...earnedDays(days - 1, 2), earnedDay(1, false)],
  broken: (days) => earnedDays(days, 2),
  ineligible: () => null,
} satisfies Record<string, (days: number) => PastDay[] | null>;

export type StreakHistory = keyof typeof HISTORIES;

/** `days` is the number of earned days before today. */
export function setStreakHistory(
  { streaks }: Pick<BackendDeps, 'streaks'>,
  userId: number,
  history: StreakHistory,
  days = 30,
): void {
  streaks.replaceHistory(userId, HISTORIES[history](days));
}

/** The user's next day begins, and with it comes their reminder. */
export function moveStreakDayOn(deps: BackendDeps, userId: number): void {
  // The calendar must move first, since a reminder is due by the user's own day. The hour that
  // watchReminders waits for does not apply here.
  deps.streaks.moveDayOn(userId);
  sendDueReminders(deps, userId);
}

/** So that there is a month to scroll through on the first day. It then lives as any streak does. */
export function addSampleStreak(deps: BackendDeps): void {
  const { userId } = sampleUser(deps, 'asha');
  // A history would make an ineligible user eligible and would replace the days already there, so
  // both cases are left alone.
  if (deps.streaks.streakOf(userId) && !deps.streaks.hasHistory(userId)) {
    setStreakHistory(deps, userId, 'running');
  }
}

const whose = {
  user: v.union([
    v.picklist(Object.keys(SAMPLE_ACCOUNTS) as SampleAccountId[]),
    v.pipe(v.number(), v.safeInteger()),
  ]),
};

/**
 * A missing `days` stays undefined, so the default of setStreakHistory applies.
 */
const historySchema = v.strictObject({
  ...whose,
  history: v.picklist(Object.keys(HISTORIES) as StreakHistory[]),
  days: v.optional(v.pipe(v.number(), v.integer(), v.minValue(1), v.maxValue(3650))),
});

export function streakControlRoutes(deps: BackendDeps): Hono {
  const app = new Hono();
  // Hono runs handlers in the order they were added, so this guard must stand before the routes.
  app.use('/v1/dev/streaks/*', onlyThisMachine);

  function idOf(user: SampleAccountId | number): number {
    if (typeof user === 'string') return sampleUser(deps, user).userId;
    // The streak tables accept any number as a user, so an unknown id has to be stopped here.
    if (!deps.users.byId(user)) throw invalidParameter(`There is no user ${user}.`);
    return user;
  }

  app.post('/v1/dev/streaks/history/', async (c) => {
    const { user, history, days } = await readBody(c, historySchema);
    setStreakHistory(deps, idOf(user), history, days);
    return c.json({ success: true });
  });

  app.post('/v1/dev/streaks/next-day/', async (c) => {
    const { user } = await readBody(c, v.strictObject(whose));
    moveStreakDayOn(deps, idOf(user));
    return c.json({ success: true });
  });

  return app;
}

function earnedDays(count: number, lastDaysAgo: number): PastDay[] {
  return Array.from({ length: count }, (_, index) => earnedDay(lastDaysAgo + index, true));
}

function earnedDay(daysAgo: number, isClaimed: boolean): PastDay {
  return { daysAgo, messages: MESSAGES_FOR_A_DAY, isClaimed };
}
