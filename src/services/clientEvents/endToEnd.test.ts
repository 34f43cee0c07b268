/** @jest-environment node */

import { useAuthStore } from '@/services/session/authStore';
import { socketClient } from '@/services/socket/socketClient';
import { type Backend, createBackend } from '../../../backend/createBackend';
import { receivedClientEvents } from '../../../backend/realtime/clientEvents';
import { closeClientEventsDb } from './database';
import {
  getDispatcherStats,
  requestFlush,
  startClientEventsDispatcher,
  stopClientEventsDispatcher,
} from './dispatcher';
import { recordClientEvent, setClientEventsUserId } from './recorder';
import { countUserRows } from './store';

/**
 * The mocked config reads this object through a getter, so socketUrl can be filled in after the
 * config module is loaded, once the backend has an address.
 */
const origin = { socketUrl: '' };
jest.mock('@/config/buildConfig', () => ({
  ...jest.requireActual('@/config/buildConfig'),
  get socketUrl() {
    return origin.socketUrl;
  },
}));

let backend: Backend;
let userId: string;

beforeAll(async () => {
  backend = await createBackend();
  origin.socketUrl = backend.url;
  userId = String(backend.deps.users.ofClaims({ sub: 'uid-asha' }).userId);
  socketClient.beginAuthenticatedSession();
  const token = backend.deps.tokens.issueIdToken('uid-asha');
  const tokenExpiresAt = Date.now() + 3_600_000;
  useAuthStore.setState({ token, tokenExpiresAt, isAuthenticated: true, isInitialized: true });
  await socketClient.connect(token, '33', 'com.mirelo.android');
  // Without an owner, recordClientEvent answers null and stores nothing, so this has to come
  // before the test records.
  setClientEventsUserId(userId);
});
afterAll(async () => {
  stopClientEventsDispatcher();
  socketClient.disconnect();
  closeClientEventsDb();
  await backend.close();
});

/**
 * Polls every 10 ms and has no limit of its own; a condition that stays false ends with the test's
 * timeout.
 */
async function until(condition: () => boolean): Promise<void> {
  while (!condition()) await new Promise((resolve) => setTimeout(resolve, 10));
}

const received = () => receivedClientEvents(backend.deps.database, Number(userId));

test('events outlive a restart and a lost acknowledgement, and count once', async () => {
  const ids = ['home', 'Message', 'home'].map((screen_name) =>
    recordClientEvent('screen.viewed', { screen_name }),
  );
  closeClientEventsDb();

  // With the answer held back for a minute, the connection can be dropped after the backend has
  // filed the events but before the client learns of it.
  backend.deps.realtime.setFaults({ answerDelayMs: 60_000 });
  startClientEventsDispatcher(() => userId);
  // Dropping the connection earlier could lose the first delivery, and the count of 2 below would
  // not be reached.
  await until(() => received().length === ids.length);
  backend.deps.realtime.dropConnections();
  await until(() => getDispatcherStats().consecutiveFailures === 1);
  expect(countUserRows(userId)).toBe(ids.length);

  backend.deps.realtime.setFaults({ answerDelayMs: 0 });
  // Local rows go once the second delivery is acknowledged, and a flush is requested again at each
  // poll until then.
  await until(() => {
    requestFlush('debug');
    return countUserRows(userId) === 0;
  });
  // Each id appears once with two deliveries: the repeat raised a counter instead of adding a
  // second event.
  expect(received().map(({ event_id, deliveries }) => [event_id, deliveries])).toEqual(
    ids.map((id) => [id, 2]),
  );
});
