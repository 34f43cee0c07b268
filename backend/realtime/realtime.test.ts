/** @jest-environment node */
import { io, type Socket } from 'socket.io-client';
import { type Backend, createBackend } from '../createBackend';
import type { RealtimeClient } from './realtime';

let backend: Backend;
const sockets: Socket[] = [];

beforeEach(async () => {
  backend = await createBackend();
});

afterEach(async () => {
  for (const socket of sockets.splice(0)) socket.disconnect();
  await backend.close();
});

type Credentials = { headers?: Record<string, string>; auth?: Record<string, unknown> };

/** Resolves with the connected socket, rejects with the server's refusal. */
function connect({ headers, auth }: Credentials): Promise<Socket> {
  const socket = io(backend.url, {
    forceNew: true,
    reconnection: false,
    transports: ['websocket'],
    extraHeaders: headers,
    auth,
  });
  sockets.push(socket);
  return new Promise((resolve, reject) => {
    socket.on('connect', () => resolve(socket));
    socket.on('connect_error', reject);
  });
}

const bearer = (uid: string) => ({
  Authorization: `Bearer ${backend.deps.tokens.issueIdToken(uid)}`,
});
const next = (socket: Socket, event: string) =>
  new Promise<unknown>((resolve) => socket.once(event, resolve));
const control = (path: string, wishes: object) =>
  fetch(`${backend.url}/v1/dev/realtime/${path}/`, {
    method: 'POST',
    body: JSON.stringify(wishes),
  });

test('a token is read from the headers, else from the auth record, and has to be good', async () => {
  await connect({ headers: bearer('uid-asha') });
  await connect({ auth: bearer('uid-asha') });
  const refusal = {
    message: 'Authentication failed',
    data: { status: 401, code: 'INVALID_TOKEN' },
  };
  await expect(connect({})).rejects.toMatchObject(refusal);
  await expect(connect({ auth: { Authorization: 'Bearer a.b.c' } })).rejects.toMatchObject(refusal);
  await expect(
    connect({ headers: { Authorization: 'Bearer forged' }, auth: bearer('uid-asha') }),
  ).rejects.toMatchObject(refusal);
});

test('a user hears what is meant for them, and a failed event is never acknowledged', async () => {
  const asha = await connect({ auth: bearer('uid-asha') });
  const ravi = await connect({ auth: bearer('uid-ravi') });
  const overheard = jest.fn();
  ravi.on('global:event', overheard);
  const heard = next(asha, 'global:event');
  backend.deps.realtime.emitToUser('uid-asha', 'global:event', { event: 'event:rating_nudge' });
  expect(await heard).toEqual({ event: 'event:rating_nudge' });

  backend.deps.realtime.onClientEvent('whoami', (_payload, { user }) => user.uid);
  backend.deps.realtime.onClientEvent('broken', () => {
    throw new Error('no luck');
  });
  expect(await ravi.emitWithAck('whoami', {})).toBe('uid-ravi');
  await expect(ravi.timeout(50).emitWithAck('broken', {})).rejects.toThrow('timed out');
  expect(overheard).not.toHaveBeenCalled();
});

test('an answer outlives the connection on which it was asked for', async () => {
  const auth = bearer('uid-asha');
  let asker: RealtimeClient | undefined;
  backend.deps.realtime.onClientEvent('ask', (_payload, client) => {
    asker = client;
  });
  const first = await connect({ auth });
  await first.emitWithAck('ask', {});
  const dropped = next(first, 'disconnect');
  backend.deps.realtime.dropConnections();
  await dropped;

  asker?.emit('answer', 'kept');
  const reconnected = connect({ auth });
  const [second] = sockets.slice(-1) as [Socket];
  expect(await next(second, 'answer')).toBe('kept');
  await reconnected;
  asker?.emit('answer', 'late');
  expect(await next(second, 'answer')).toBe('late');
});

test('trouble can be had on demand', async () => {
  const socket = await connect({ auth: bearer('uid-asha') });
  backend.deps.realtime.onClientEvent('ping', () => 'pong');
  await control('faults', { answerDelayMs: 60 });
  const askedAt = Date.now();
  await socket.emitWithAck('ping', {});
  expect(Date.now() - askedAt).toBeGreaterThanOrEqual(50);

  await control('faults', { answerDelayMs: 0 });
  const pushed = next(socket, 'global:event');
  await control('push', { event: 'event:rating_nudge' });
  expect(await pushed).toEqual({ event: 'event:rating_nudge' });

  const dropped = next(socket, 'disconnect');
  await control('faults', { dropConnections: true });
  expect(await dropped).toBe('transport close');

  const other = await connect({ auth: bearer('uid-asha') });
  const refused = next(other, 'error');
  await control('faults', { rejectTokens: true });
  expect(await refused).toMatchObject({ status: 401, code: 'TOKEN_EXPIRED' });
  await expect(connect({ auth: bearer('uid-asha') })).rejects.toThrow('Authentication failed');
  expect((await control('faults', { rejectToken: true })).status).toBe(400);
});
