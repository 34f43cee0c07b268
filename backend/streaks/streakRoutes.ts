/*
 * Serves the streaks screen: it reads a user's streak with a page of days, claims the waiting
 * coins and sets tomorrow's reminder, all behind requireUser. Reading answers an ineligible user
 * with `eligible: false`, while claiming and reminding refuse with 403 through requireStreak. The
 * documents are built from the streak that the store computes at that moment.
 */
import { Hono } from 'hono';
import type { BackendDeps } from '../deps';
import { ApiError, invalidParameter } from '../http/errors';
import { readCount } from '../http/paging';
import { COLLECT_SCREEN, REMINDER_SET, summaryDocument, timelineDocument } from './streakDocuments';
import type { Streak } from './streakRules';

const DEFAULT_PAGE_SIZE = 8;
const LARGEST_PAGE_SIZE = 100;

export function streakRoutes({ streaks, requireUser }: BackendDeps): Hono {
  const app = new Hono();

  function requireStreak(userId: number): Streak {
    const streak = streaks.streakOf(userId);
    if (streak) return streak;
    throw new ApiError(403, 'NOT_ELIGIBLE', 'Daily streaks are not available on your account yet.');
  }

  app.get('/v1/users/streaks/', requireUser, (c) => {
    const page = readCount(c, 'page') ?? 1;
    const size = readCount(c, 'page_size') ?? DEFAULT_PAGE_SIZE;
    if (size > LARGEST_PAGE_SIZE) {
      throw invalidParameter(`page_size is at most ${LARGEST_PAGE_SIZE}.`);
    }
    const { userId } = c.get('user');
    const streak = streaks.streakOf(userId);
    if (!streak) return c.json({ eligible: false });
    return c.json({
      eligible: true,
      header_label: 'Daily Streaks',
      show_coin_balance: false,
      streak_data_doc: summaryDocument(streak, streaks.isReminderSet(userId)),
      streak_days_data: timelineDocument(streak, page, size),
    });
  });

  app.post('/v1/users/streaks/claim/', requireUser, (c) => {
    const { userId } = c.get('user');
    // The claim comes before the streak is read, so that the summary no longer offers the coins
    // just credited. An ineligible user gets 0 here and is refused on the next line.
    const coins = streaks.claim(userId);
    const streak = requireStreak(userId);
    return c.json({
      n_coins_credited: coins,
      streak_count: streak.count,
      ...(coins > 0 && { collect_screen: COLLECT_SCREEN }),
      streak_data_doc: summaryDocument(streak, streaks.isReminderSet(userId)),
    });
  });

  app.post('/v1/users/streaks/remind/', requireUser, (c) => {
    const { userId } = c.get('user');
    // setReminder does not look at eligibility and would write a row for anyone, so this check
    // comes first.
    requireStreak(userId);
    streaks.setReminder(userId);
    return c.json({ is_reminder_set: true, toast_message: REMINDER_SET });
  });

  return app;
}
