/*
 * Drives the loader through fake timers and a replaced global fetch, which either answers at once
 * or hangs until its signal aborts. The cases cover good, malformed, refused and absent answers,
 * then a closing and reopening while a request is under way.
 */
import { act, renderHook } from '@testing-library/react';
import { useKaraokeSrt } from './useKaraokeSrt';

const URL = 'https://cdn.test/words.json';
const WORD = { word: 'Once', start: 0, end: 0.4 };
const realFetch = globalThis.fetch;
const pass = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));

/** Without an answer the request runs until it is cancelled. */
function mount(answer?: { ok: boolean; body: unknown }) {
  globalThis.fetch = jest.fn(
    (_url, options) =>
      new Promise<Response>((resolve, reject) => {
        // Once the promise has resolved, a later abort changes nothing.
        options?.signal?.addEventListener('abort', () => reject(new Error('Aborted')));
        if (answer) resolve({ ok: answer.ok, json: async () => answer.body } as Response);
      }),
  );
  return renderHook(useKaraokeSrt, { initialProps: URL as string | null });
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  globalThis.fetch = realFetch;
  jest.useRealTimers();
});

// Entries of the wrong shape are dropped one by one, but a body that is no list fails as a whole.
// The case without an answer fails through the timeout.
test.each([
  [{ ok: true, body: [WORD, { word: 1 }, null, { ...WORD, end: '1' }] }, [WORD], false],
  [{ ok: true, body: { error: 'gone' } }, [], true],
  [{ ok: false, body: [WORD] }, [], true],
  [undefined, [], true],
])('the answer %j, asked for without a token', async (answer, words, error) => {
  const { result, rerender } = mount(answer);
  expect(result.current.isLoading).toBe(true);
  await pass(5000);
  expect(result.current).toEqual({ words, error, isLoading: false });
  expect(fetch).toHaveBeenCalledWith(URL, { signal: expect.anything() });
  // Without an address the error is hidden, while loaded words stay.
  rerender(null);
  expect(result.current).toEqual({ words, error: false, isLoading: false });
});

test('a request that closing has cancelled does not fail the next opening', async () => {
  const { result, rerender } = mount();
  rerender(null);
  rerender(URL);
  // One millisecond short of the second request's own timeout, when the first has long been
  // rejected.
  await pass(4999);
  expect(result.current).toMatchObject({ error: false, isLoading: true });
});
