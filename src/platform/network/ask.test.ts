/** @jest-environment node */
import { type RecordingServer, replyWith, startRecordingServer } from '@/testing/recordingServer';
import { ask } from './ask';

let server: RecordingServer;

beforeAll(async () => {
  server = await startRecordingServer();
});
afterAll(() => server.close());
beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] }));
afterEach(() => jest.useRealTimers());

const until = async (count: number) => {
  while (server.requests.length < count) await new Promise(setImmediate);
};

/** The server hears the first call and never answers it. */
function swallowFirst() {
  server.begin((response, request) => {
    if (server.requests.length > 1) replyWith(200, { heard: request.method })(response, request);
  });
}

test('a read that was swallowed is asked again, until there is an answer', async () => {
  swallowFirst();
  const answer = ask(server.origin, {});
  await until(1);
  jest.advanceTimersByTime(4000);
  await expect(answer.then((response) => response.json())).resolves.toEqual({ heard: 'GET' });
});

test('while everything stays silent, no more than two connections are held', async () => {
  // The answers of other tests are long past.
  jest.setSystemTime(Date.now() + 60_000);
  let held = 0;
  server.begin((response) => {
    held += 1;
    response.on('close', () => {
      held -= 1;
    });
  });
  const control = new AbortController();
  const unanswered = ask(server.origin, { signal: control.signal });
  for (const count of [1, 2, 3, 4, 5]) {
    await until(count);
    jest.advanceTimersByTime(4000);
  }
  await until(6);
  for (let turn = 0; turn < 1000 && held > 2; turn += 1) await new Promise(setImmediate);
  expect(held).toBe(2);
  control.abort();
  await expect(unanswered).rejects.toMatchObject({ name: 'AbortError' });
});

test('what changes something is asked once, and the caller can end the waiting', async () => {
  for (const method of ['POST', 'GET']) {
    server.begin(() => undefined);
    const control = new AbortController();
    const unanswered = ask(server.origin, { method, signal: control.signal });
    await until(1);
    jest.advanceTimersByTime(4000);
    if (method === 'GET') await until(2);
    control.abort();
    await expect(unanswered).rejects.toMatchObject({ name: 'AbortError' });
    expect(server.requests).toHaveLength(method === 'GET' ? 2 : 1);
  }
});

test('a read waits its turn while the server works through older ones', async () => {
  const older: (() => void)[] = [];
  server.begin((response, request) => {
    older.push(() => replyWith(200, {})(response, request));
  });
  const first = ask(server.origin, {});
  await until(1);
  const control = new AbortController();
  const second = ask(server.origin, { signal: control.signal });
  await until(2);
  jest.advanceTimersByTime(1000);
  older[0]?.();
  await first;

  const sent = jest.spyOn(globalThis, 'fetch');
  jest.advanceTimersByTime(4000);
  expect(sent).not.toHaveBeenCalled();
  jest.advanceTimersByTime(4000);
  expect(sent).toHaveBeenCalledTimes(1);
  control.abort();
  await expect(second).rejects.toMatchObject({ name: 'AbortError' });
});
