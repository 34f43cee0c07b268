import { randomUUID } from 'node:crypto';
import type { BackendDeps } from '../deps';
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
    for (const { pushToken } of pushMessages.devices(userId)) {
      const messageId = randomUUID();
      pushMessages.send(pushToken, {
        messageId,
        sentTime: Date.now(),
        data: { intent_id: messageId, uri: STREAKS_LINK },
        notification: {
          title: 'Keep your streak alive',
          body: `Send ${MESSAGES_FOR_A_DAY} messages today to unlock your coins.`,
        },
      });
    }
  }
}
