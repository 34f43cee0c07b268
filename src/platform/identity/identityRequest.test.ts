/*
 * Replaces the global `fetch` with canned answers and checks which error code a request ends in,
 * or that a silent renewal is repeated. The body is parsed only when it is read, so '<html>'
 * throws inside the request before the status is looked at. That is why 403 with a web page counts
 * as a network failure, while 401 with '{}' counts as a refusal.
 */
import { identityRequest } from './identityRequest';

test.each([
  ['a refused credential', { status: 401, text: '{}' }, 'auth/invalid-credential'],
  ['a failing provider', { status: 503, text: '{}' }, 'auth/unavailable'],
  ['the page of a hotspot', { status: 200, text: '<html>' }, 'auth/network-request-failed'],
  ['a hotspot that forbids', { status: 403, text: '<html>' }, 'auth/network-request-failed'],
  ['an answer of nothing', { status: 200, text: 'null' }, 'auth/network-request-failed'],
])('%s is told apart, since only a refusal ends a session', async (_name, answer, code) => {
  const { status, text } = answer;
  const response = { ok: status === 200, status, json: async () => JSON.parse(text) };
  globalThis.fetch = jest.fn().mockResolvedValue(response);
  await expect(identityRequest('refresh', {})).rejects.toMatchObject({ code });
});

test('a renewal that stays silent is asked for again, since everything waits for it', async () => {
  jest.useFakeTimers();
  const answer = { ok: true, status: 200, json: async () => ({ id_token: 'new' }) };
  const silence = new Promise(() => undefined);
  // The first call gets a promise that never settles and later ones the answer, so the renewal can
  // resolve only if another request goes out within the 4000 ms of fake time.
  globalThis.fetch = jest.fn().mockReturnValueOnce(silence).mockResolvedValue(answer);
  const renewal = identityRequest('refresh', {});
  await jest.advanceTimersByTimeAsync(4000);
  await expect(renewal).resolves.toEqual({ id_token: 'new' });
});
