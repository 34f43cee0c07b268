/*
 * Checks both time limits on fake timers: work that never ends, and work that settles in time.
 */
import { TimeoutError, withTimeout, withTimeoutOrThrow } from './timeouts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const never = new Promise<string>(() => undefined);

test('work that takes too long gives nothing, or a failure that names it', async () => {
  // `allSettled` takes hold of the rejection before the clock moves, so it is never unhandled.
  const outcomes = Promise.allSettled([
    withTimeout(never, 1500),
    withTimeoutOrThrow(never, 1500, 'Renewal'),
  ]);
  await jest.advanceTimersByTimeAsync(1500);
  const reason = new TimeoutError('Renewal', 1500);
  await expect(outcomes).resolves.toEqual([
    { status: 'fulfilled', value: undefined },
    { status: 'rejected', reason },
  ]);
  expect(reason).toMatchObject({
    name: 'TimeoutError',
    message: 'Renewal timed out after 1500ms',
  });
});

test.each([
  ['withTimeout', withTimeout],
  ['withTimeoutOrThrow', withTimeoutOrThrow],
])('%s passes on what comes in time and leaves no timer behind', async (_name, limit) => {
  // `withTimeout` ignores the label, which lets both functions share this test.
  await expect(limit(Promise.resolve('done'), 1500, 'Renewal')).resolves.toBe('done');
  await expect(limit(Promise.reject(new Error('lost')), 1500, 'Renewal')).rejects.toThrow('lost');
  // The timer is cleared in a `finally`, some microtasks after the result; this lets them run
  // before the count.
  await jest.advanceTimersByTimeAsync(0);
  expect(jest.getTimerCount()).toBe(0);
});
