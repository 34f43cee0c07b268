/*
 * Keeps what streaks are computed from: a row per user with eligibility, calendar shift and
 * reminder, and a row per user and day with messages and claims. The streak itself is not stored;
 * streakOf derives it from the day rows through streakOn on each call. Dates are whole day
 * numbers, and a user's today is the server's day plus their `days_ahead`.
 */
import type { Database } from '../storage/database';
import { type ChatDay, type Streak, streakOn, unlockedCoins } from './streakRules';

export type StreakStore = ReturnType<typeof createStreakStore>;

/** A history as a developer sets it: 0 days ago is today. */
export type PastDay = Omit<ChatDay, 'date'> & { daysAgo: number };

interface UserRow {
  /**
   * Null leaves the decision to `isForAll`, as in a row that only a reminder or a moved day has
   * made.
   */
  is_eligible: number | null;
  /** How far a developer has moved this user's calendar on. */
  days_ahead: number;
  /**
   * The day, on the user's own calendar, from which the reminder is due; null when none waits.
   */
  reminder_date: number | null;
}

const DAY_MS = 86_400_000;

/** Unless `isForAll`, only those have a streak who were given a history. */
export function createStreakStore(database: Database, isForAll: boolean) {
  database.exec(`
    CREATE TABLE IF NOT EXISTS streak_users (
      user_id INTEGER PRIMARY KEY,
      is_eligible INTEGER,
      days_ahead INTEGER NOT NULL DEFAULT 0,
      reminder_date INTEGER
    ) STRICT;
    CREATE TABLE IF NOT EXISTS streak_days (
      user_id INTEGER NOT NULL,
      date INTEGER NOT NULL,
      messages INTEGER NOT NULL,
      is_claimed INTEGER NOT NULL DEFAULT 0,
      PRIMARY KEY (user_id, date)
    ) STRICT`);
  const selectUser = database.prepare<[number], UserRow>(
    'SELECT * FROM streak_users WHERE user_id = ?',
  );
  const selectDays = database.prepare<[number], Record<keyof ChatDay, number>>(
    'SELECT date, messages, is_claimed AS isClaimed FROM streak_days WHERE user_id = ?',
  );
  // A first call makes the day's row and later ones add to it: 2 messages and then 1 give 3. The
  // claim mark of an existing row stays as it was.
  const addMessages = database.prepare(`
    INSERT INTO streak_days VALUES (?, ?, ?, ?)
    ON CONFLICT DO UPDATE SET messages = messages + excluded.messages`);
  const markClaimed = database.prepare(
    'UPDATE streak_days SET is_claimed = 1 WHERE user_id = ? AND date = ?',
  );
  const upsertReminder = database.prepare(`
    INSERT INTO streak_users (user_id, reminder_date) VALUES (?, ?)
    ON CONFLICT DO UPDATE SET reminder_date = excluded.reminder_date`);
  // Finding and clearing are one statement, so a second call does not get the same reminder. The
  // `<=` also takes those left from earlier days, and a null date matches nothing.
  const takeReminders = database
    .prepare<{ date: number; userId: number | null }, number>(`
    UPDATE streak_users SET reminder_date = NULL
    WHERE reminder_date <= @date + days_ahead AND (@userId IS NULL OR user_id = @userId)
    RETURNING user_id`)
    .pluck();
  const addDay = database.prepare(`
    INSERT INTO streak_users (user_id, days_ahead) VALUES (?, 1)
    ON CONFLICT DO UPDATE SET days_ahead = days_ahead + 1`);
  // Rewrites the whole row, so the calendar shift returns to 0 and a waiting reminder is dropped.
  const resetUser = database.prepare('REPLACE INTO streak_users VALUES (?, ?, 0, NULL)');
  const deleteDays = database.prepare('DELETE FROM streak_days WHERE user_id = ?');

  const todayOf = (userId: number) => localDate() + (selectUser.get(userId)?.days_ahead ?? 0);
  // With `??` a stored 0 still refuses the user when `isForAll` is true.
  const isEligible = (userId: number) => Boolean(selectUser.get(userId)?.is_eligible ?? isForAll);

  /** Null for a user who is not eligible. */
  function streakOf(userId: number): Streak | null {
    if (!isEligible(userId)) return null;
    const days = selectDays.all(userId).map((day) => ({ ...day, isClaimed: day.isClaimed === 1 }));
    return streakOn(todayOf(userId), days);
  }

  return {
    streakOf,
    hasHistory: (userId: number) => selectDays.get(userId) !== undefined,

    countMessages(userId: number, messages: number): void {
      if (isEligible(userId)) addMessages.run(userId, todayOf(userId), messages, 0);
    },

    /** Credits every unlocked day; answers the coins, which are none the second time. */
    claim: database.transaction((userId: number): number => {
      // Read before the days are marked, so `unlocked` still holds them when the coins are summed
      // at the end. The transaction keeps reading and marking together.
      const streak = streakOf(userId);
      if (!streak) return 0;
      for (const { date } of streak.unlocked) markClaimed.run(userId, date);
      return unlockedCoins(streak);
    }),

    isReminderSet: (userId: number) =>
      selectUser.get(userId)?.reminder_date === todayOf(userId) + 1,
    setReminder: (userId: number) => void upsertReminder.run(userId, todayOf(userId) + 1),
    /** Who is to be reminded by now, of one user or of all. Each is answered once. */
    takeDueReminders: (userId?: number) =>
      takeReminders.all({ date: localDate(), userId: userId ?? null }),

    moveDayOn: (userId: number) => void addDay.run(userId),
    /** Null makes the user not eligible. */
    replaceHistory: database.transaction((userId: number, days: readonly PastDay[] | null) => {
      resetUser.run(userId, Number(days !== null));
      // Old days must go before the new ones are added, or addMessages would add to their counts
      // and keep their claim marks. The reset above has put the shift at 0, so localDate is this
      // user's today.
      deleteDays.run(userId);
      for (const { daysAgo, messages, isClaimed } of days ?? []) {
        addMessages.run(userId, localDate() - daysAgo, messages, Number(isClaimed));
      }
    }),
  };
}

/** Days since 1970 by the server's calendar. */
function localDate(): number {
  // Local calendar fields read as UTC midnight divide evenly by DAY_MS, and neighbouring dates
  // differ by exactly 1 even where the clocks change. streakOn relies on that to find days in a
  // row.
  const now = new Date();
  return Date.UTC(now.getFullYear(), now.getMonth(), now.getDate()) / DAY_MS;
}
