/** @jest-environment node */
import { io, type Socket } from 'socket.io-client';
import { type Backend, createBackend } from '../createBackend';
import { KEPT_MS } from './mailboxes';
import { CLOSING_MS, type RealtimeClient } from './realtime';

let backend: Backend;
/**
 * Collects the sockets that a test opens, refused ones too, so that they can be closed after it.
 */
const sockets: Socket[] = [];

beforeEach(async () => {
  backend = await createBackend();
});

afterEach(async () => {
  // The real clock returns first, so that closing the sockets and the backend does not hang on
  // faked timers.
  jest.useRealTimers();
  jest.restoreAllMocks();
  // Taking everything out with splice leaves the list empty for the next test.
  for (const socket of sockets.splice(0)) socket.disconnect();
  await backend.close();
});

type Credentials = { headers?: Record<string, string>; auth?: Record<string, unknown> };

/** Resolves with the connected socket, rejects with the server's refusal. */
function connect({ headers, auth }: Credentials): Promise<Socket> {
  // Without forceNew the client could share one connection between calls for the same URL, and two
  // apps would not be apart. Without reconnection a dropped socket stays dropped until a test
  // connects anew.
  const socket = io(backend.url, {
    forceNew: true,
    reconnection: false,
    transports: ['websocket'],
    extraHeaders: headers,
    auth,
  });
  // Happens before the promise settles, so a caller can find the new socket at the end of the list
  // while it is still connecting.
  sockets.push(socket);
  return new Promise((resolve, reject) => {
    socket.on('connect', () => resolve(socket));
    socket.on('connect_error', reject);
  });
}

const bearer = (uid: string) => ({
  Authorization: `Bearer ${backend.deps.tokens.issueIdToken(uid)}`,
});
/**
 * Has to be called before whatever causes the event, as an event that came earlier is missed.
 */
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
  // A bad header is not rescued by a good auth record: the record is read only where the header is
  // absent.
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
  // This answer uses the same connection as an event for ravi would, and was sent later. Once it
  // is here, anything overheard would have arrived too.
  expect(await ravi.emitWithAck('whoami', {})).toBe('uid-ravi');
  await expect(ravi.timeout(50).emitWithAck('broken', {})).rejects.toThrow('timed out');
  expect(overheard).not.toHaveBeenCalled();
});

describe('an answer', () => {
  // The client object that the 'ask' handler was given. It outlives its connection, so tests can
  // answer after that is gone.
  let asker: RealtimeClient | undefined;

  beforeEach(() => {
    backend.deps.realtime.onClientEvent('ping', () => 'pong');
    backend.deps.realtime.onClientEvent('ask', (_payload, client) => {
      asker = client;
    });
  });

  /** One connection of a running app; `heard` gives all the answers that were sent to it so far. */
  async function app(appSession: string, uid = 'uid-asha') {
    // Not awaited yet: the listener below must be in place before the connection stands, because
    // waiting answers are sent as soon as it does.
    const connecting = connect({ auth: { ...bearer(uid), 'app-session': appSession } });
    const answers: unknown[] = [];
    sockets.at(-1)?.on('answer', (answer) => answers.push(answer));
    const socket = await connecting;
    // The 'pong' travels behind all answers sent before it on this connection, so the list is
    // complete when it arrives, and an empty one proves that nothing came.
    return { socket, heard: () => socket.emitWithAck('ping', {}).then(() => answers) };
  }

  async function askAndLoseConnection() {
    const { socket } = await app('tab');
    // Waiting for the acknowledgement makes sure that the handler has set the asker before the
    // connection is cut.
    await socket.emitWithAck('ask', {});
    backend.deps.realtime.dropConnections();
  }

  test('that is offered reaches each app of the user once, a late one while it is true', async () => {
    let isTrue = true;
    const early = await app('early');
    backend.deps.realtime.offerToUser('uid-asha', 'answer', 'cards', () => isTrue);
    expect(await early.heard()).toEqual(['cards']);
    // In turn: an app that is new to the offer, one that already had it and only reconnects, and
    // an app of another user. Only the first gets the cards.
    const others = [await app('late'), await app('early'), await app('late', 'uid-ravi')];
    isTrue = false;
    others.push(await app('too late'));
    expect(await Promise.all(others.map(({ heard }) => heard()))).toEqual([['cards'], [], [], []]);
  });

  test('waits for the app that asked, and reaches no other tab, sign-in or user', async () => {
    await askAndLoseConnection();
    asker?.emit('answer', 'first');
    const others = [await app('other tab'), await app('tab', 'uid-ravi')];
    // Sent after the others have connected, so both a stored answer and a fresh one are tried
    // against the wrong apps.
    asker?.emit('answer', 'second');
    const back = await app('tab');
    // The first two were waiting and are delivered on connecting; this one goes straight over the
    // open line, behind them.
    asker?.emit('answer', 'third');

    expect(await back.heard()).toEqual(['first', 'second', 'third']);
    for (const other of others) expect(await other.heard()).toEqual([]);
  });

  test('takes the new connection of an app whose old one still seems alive', async () => {
    const old = await app('tab');
    await old.socket.emitWithAck('ask', {});
    const back = await app('tab');
    // Both connections are open and share an address, and the newer one has taken over the
    // mailbox.
    asker?.emit('answer', 'here');
    expect([await old.heard(), await back.heard()]).toEqual([[], ['here']]);
  });

  test('does not wait for ever', async () => {
    await askAndLoseConnection();
    asker?.emit('answer', 'stale');
    // Moves the clock to the moment of expiry. An answer is kept only while its expiry lies in the
    // future, so being exactly on time is already too late.
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + KEPT_MS);
    expect(await (await app('tab')).heard()).toEqual([]);
  });

  test('comes for a line that was on the wire when the token ran out', async () => {
    // Timeouts are faked so that the closing delay passes only on command; the exceptions stay
    // real because the sockets need them to move data.
    jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
    const old = await app('tab');
    const closed = next(old.socket, 'disconnect');
    // Sent but not awaited, so it is still on its way when the token is refused.
    const taken = old.socket.emitWithAck('ask', {});
    backend.deps.realtime.setFaults({ rejectTokens: true });
    // Lets new connections in again. The old one stays marked as refused, because nothing takes
    // that mark back.
    backend.deps.realtime.setFaults({ rejectTokens: false });
    await taken;
    asker?.emit('answer', 'taken');
    // The old connection still acknowledges the ping, but the answer is held in the mailbox for
    // the next one.
    expect(await old.heard()).toEqual([]);
    expect(await (await app('tab')).heard()).toEqual(['taken']);

    // Runs the timer that cuts a refused connection which the app has not closed by itself.
    jest.advanceTimersByTime(CLOSING_MS);
    expect(await closed).toBe('io server disconnect');
  });
});

test('a request that the browser repeats by itself happens once', async () => {
  const heard = jest.fn();
  backend.deps.realtime.onClientEvent('chat:message', heard);
  const address = `${backend.url}/socket.io/?EIO=4&transport=polling`;
  // The first character of the reply is the packet type; the JSON with the session id follows it.
  const { sid } = JSON.parse((await (await fetch(address)).text()).slice(1));
  const post = async (mark: string, body: string) => {
    const request = { method: 'POST', body };
    return (await fetch(`${address}&sid=${sid}&t=${mark}`, request)).text();
  };
  // 4 marks a message and 0 a connect request, with the token as its auth record. In the posts
  // below, 42 marks a message that carries an event.
  await post('a', `40${JSON.stringify(bearer('uid-asha'))}`);
  // Three posts, two events: the second 'b' is answered like the first but does not reach the
  // handler.
  for (const mark of ['b', 'b', 'c']) expect(await post(mark, '42["chat:message",1]')).toBe('ok');
  expect(heard).toHaveBeenCalledTimes(2);
});

test('trouble can be had on demand', async () => {
  const socket = await connect({ auth: bearer('uid-asha') });
  backend.deps.realtime.onClientEvent('ping', () => 'pong');
  await control('faults', { answerDelayMs: 60 });
  const askedAt = Date.now();
  await socket.emitWithAck('ping', {});
  // Looks for 50 although the delay is 60, which leaves room for imprecise timers.
  expect(Date.now() - askedAt).toBeGreaterThanOrEqual(50);

  await control('faults', { answerDelayMs: 0 });
  const pushed = next(socket, 'global:event');
  await control('push', { event: 'event:rating_nudge' });
  expect(await pushed).toEqual({ event: 'event:rating_nudge' });

  const dropped = next(socket, 'disconnect');
  await control('faults', { dropConnections: true });
  // This reason belongs to a lost transport; a deliberate disconnect by the server would give
  // another.
  expect(await dropped).toBe('transport close');

  const other = await connect({ auth: bearer('uid-asha') });
  const refused = next(other, 'error');
  await control('faults', { rejectTokens: true });
  // An open connection hears TOKEN_EXPIRED in an 'error' event, while a new one is turned away
  // during its handshake.
  expect(await refused).toMatchObject({ status: 401, code: 'TOKEN_EXPIRED' });
  await expect(connect({ auth: bearer('uid-asha') })).rejects.toThrow('Authentication failed');
  // The name lacks its last letter: an unknown fault is refused instead of being ignored.
  expect((await control('faults', { rejectToken: true })).status).toBe(400);
});
