import type { BackendDeps } from '../deps';
import { sendNotice } from '../notifications/notices';
import { STREAKS_LINK } from './streakDocuments';
import { type Streak, unlockedCoins } from './streakRules';

type Deps = Pick<BackendDeps, 'streaks' | 'pushMessages'>;

const LOOK_EVERY_MS = 60_000;
/** Nobody asked to be woken at midnight. */
const EARLIEST_HOUR = 9;

/** Sends the reminders as they fall due, until the returned function is called. */
export function watchReminders(deps: Deps): () => void {
  const timer = setInterval(() => {
    if (new Date().getHours() >= EARLIEST_HOUR) sendDueReminders(deps);
  }, LOOK_EVERY_MS);
  return () => clearInterval(timer);
}

export function sendDueReminders({ streaks, pushMessages }: Deps, onlyUserId?: number): void {
  for (const userId of streaks.takeDueReminders(onlyUserId)) {
    const body = reminderFor(streaks.streakOf(userId));
    if (!body) continue;
    sendNotice(pushMessages, userId, { title: 'Keep your streak alive', body, link: STREAKS_LINK });
  }
}

/** Null where nothing is left to do today. */
function reminderFor(streak: Streak | null): string | null {
  if (!streak) return null;
  const { messagesToGo } = streak;
  const messages = messagesToGo === 1 ? 'message' : 'messages';
  if (messagesToGo > 0) return `Send ${messagesToGo} ${messages} today to unlock your coins.`;
  const coins = unlockedCoins(streak);
  return coins > 0 ? `Your ${coins} coins are waiting for you.` : null;
}
