import { requestFlush } from './dispatcher';
import { recordClientEvent, retractClientEvent } from './recorder';
import { getSessionDurationMs } from './session';

export type Visibility = 'foreground' | 'background';

/** A shorter stay in the background, such as a system dialog, counts as none. */
const BRIEF_ABSENCE_MS = 400;

/** Records moves between foreground and background, except a brief absence and its return. */
export function createTransitionRecorder() {
  let lastDeparture: { eventId: string; at: number } | null = null;

  return (from: Visibility, to: Visibility, at: number): void => {
    const departure = lastDeparture;
    lastDeparture = null;
    const record = () =>
      recordClientEvent(
        'app.state_changed',
        { from_state: from, to_state: to, session_duration_ms: getSessionDurationMs(at) },
        { appState: to },
      );

    if (to === 'background') {
      const eventId = record();
      if (eventId) lastDeparture = { eventId, at };
      return;
    }
    const isBrief = departure !== null && at - departure.at < BRIEF_ABSENCE_MS;
    if (isBrief && retractClientEvent(departure.eventId)) return;
    record();
    requestFlush('app_state_foreground');
  };
}
