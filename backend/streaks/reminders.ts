import type { BackendDeps } from '../deps';
import { sendNotice } from '../notifications/notices';
import { STREAKS_LINK } from './streakDocuments';
import { MESSAGES_FOR_A_DAY } from './streakRules';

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
    sendNotice(pushMessages, userId, {
      title: 'Keep your streak alive',
      body: `Send ${MESSAGES_FOR_A_DAY} messages today to unlock your coins.`,
      link: STREAKS_LINK,
    });
  }
}
