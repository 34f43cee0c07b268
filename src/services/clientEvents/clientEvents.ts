/** The door to the app's own events: recording, the session they belong to, and their sending. */
export { getClientEventsConfig } from './config';
export { CLIENT_EVENTS_DB_NAME, dbFilePath } from './database';
export {
  flushForLogout,
  getDispatcherStats,
  requestFlush,
} from './dispatcher';
export {
  getClientEventsUserId,
  onClientEventRecorded,
  recordClientEvent,
  retractClientEvent,
  setClientEventsUserId,
} from './recorder';
export { resetSession } from './session';
export { countPending, countUserRows, deleteAll, deleteUserRows } from './store';
