/** @jest-environment node */
import { io, type Socket } from 'socket.io-client';
import { type Backend, createBackend } from '../createBackend';

const EVENT = {
  event_id: '01a2b0a2-3521-7003-ac66-5dd146833efe',
  event_name: 'screen.viewed',
  event_type: 'behavior',
  created_at: 1_800_000_000_000,
  dispatched_at: 1_800_000_000_500,
  context: { platform: 'android' },
  properties: { screen_name: 'home' },
};

let backend: Backend;
let socket: Socket;
let Authorization: string;

beforeAll(async () => {
  backend = await createBackend();
  Authorization = `Bearer ${backend.deps.tokens.issueIdToken('uid-asha')}`;
  // Nothing waits for the connection here: the client buffers what is emitted before it is
  // connected.
  socket = io(backend.url, { auth: { Authorization }, transports: ['websocket'] });
});
afterAll(async () => {
  socket.close();
  await backend.close();
});

const send = (batch: unknown) => socket.emitWithAck('client:events', batch);

/**
 * The body decides the method: with one it is a POST, without one a GET.
 */
async function call(path: string, body?: object) {
  const response = await fetch(backend.url + path, {
    method: body ? 'POST' : 'GET',
    headers: { Authorization },
    body: body && JSON.stringify(body),
  });
  return { status: response.status, body: await response.json() };
}

test('a batch is acknowledged and kept; one that comes again is not kept twice', async () => {
  const batch = { batch_id: 'first', dispatched_at: EVENT.dispatched_at, events: [EVENT] };
  expect(await send(batch)).toEqual({ batch_id: 'first', accepted: true });
  // The same event_id under another batch_id: the stored row keeps 'first' and only its deliveries
  // go from 1 to 2.
  expect(await send({ ...batch, batch_id: 'second' })).toEqual({
    batch_id: 'second',
    accepted: true,
  });

  // The event schema does not name dispatched_at, so parsing strips it from the event and it never
  // reaches the table.
  const { dispatched_at: _, ...kept } = EVENT;
  expect((await call('/v1/users/event/received/')).body).toEqual({
    events: [{ ...kept, batch_id: 'first', deliveries: 2 }],
  });
});

test('what is no batch is refused with a reason', async () => {
  // The first two lack the fields of a batch; the third has them, but its event has a number for
  // an id and lacks the rest.
  for (const batch of [null, [], { batch_id: 'x', dispatched_at: 1, events: [{ event_id: 7 }] }]) {
    expect(await send(batch)).toEqual({ accepted: false, reason: 'invalid_batch' });
  }
});

test('a reported one-time event leaves the configuration of that user', async () => {
  // Asks anew on each call, so the checks before and after the report see the current state.
  const events = async () => (await call('/v1/config/app/')).body.events;
  expect(await events()).toContain('first_auth_completed');
  expect((await call('/v1/users/event/sync/', { events: ['first_auth_completed'] })).status).toBe(
    200,
  );
  expect(await events()).not.toContain('first_auth_completed');
  // A single name is refused even though it is a valid one, because the route takes only a list.
  expect((await call('/v1/users/event/sync/', { events: 'd1_app_open' })).status).toBe(400);
});

test('an external event is pending until it is marked', async () => {
  const path = '/v1/users/event/external-sync/';
  // %3A is an encoded colon, so this reads the same key that the POST below marks.
  const status = async () => (await call(`${path}?event=mixpanel%3Acampaign`)).body.status;
  expect(await status()).toBe('pending');
  await call(path, { event: 'mixpanel:campaign' });
  expect(await status()).toBe('fired');
  // Without a query there is no key to look up, which is an error and not 'pending'.
  expect((await call(path)).status).toBe(400);
});
