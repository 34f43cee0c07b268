/** The events that can be recorded, with the type under which the backend files them. */
export const CLIENT_EVENT_TYPES = {
  'notification.received': 'telemetry',
  'notification.clicked': 'telemetry',
  'screen.viewed': 'behavior',
  'section.dwell': 'behavior',
  'chat.opened': 'behavior',
  'app.state_changed': 'lifecycle',
} as const;

export type ClientEventName = keyof typeof CLIENT_EVENT_TYPES;
