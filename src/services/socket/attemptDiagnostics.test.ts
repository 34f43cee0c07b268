/*
 * Pins down the words, numbers and limits that socket diagnostics may report, from the description
 * of a single error to the one-line summary. Fake clocks make the durations exact. The last table
 * covers `isSocketAuthError`, which judges raw errors instead of recorded ones.
 */
import {
  createSocketAttemptDiagnostics,
  describeSocketError,
  formatSocketFailure,
  getRecentSocketFailure,
  getSocketFailureParams,
  isAuthRefusal,
  markSocketOpening,
  recordSocketError,
  type SocketConnectionResult,
} from './attemptDiagnostics';
import { isSocketAuthError } from './socketErrors';

afterEach(() => {
  jest.useRealTimers();
});

// "jwt expired" turns into a known code and keeps its own name, while "jwt has expired" is no code
// and falls to the general pattern. "XHR POLL ERROR: 502" misses because transport phrases must
// match as a whole.
test.each([
  ['Unauthorized', 'unauthorized'],
  ['jwt expired', 'jwt_expired'],
  ['jwt has expired', 'token_expired'],
  [' expired ', 'token_expired'],
  ['invalid auth token', 'invalid_token'],
  ['authentication required', 'authentication_failed'],
  ['xhr poll error', 'xhr_poll_error'],
  ['XHR POLL ERROR: 502', 'other_error'],
  ['the request timed out', 'timeout'],
  ['transport close', 'transport_error'],
  ['server error for ann@example.com', 'other_error'],
  [{ secret: 'kept out' }, 'unknown_error'],
])('the reason of %j is %s', (message, reason) => {
  expect(describeSocketError('error', { message }).message).toBe(reason);
});

test('an error is described by status, codes and reasons alone', () => {
  const transport = {
    message: 'xhr poll error',
    type: 'TransportError',
    description: 502,
    context: { status: 502, readyState: 4, responseText: 'private' },
  };
  // The numeric `description` is read as a status, and `responseText` is left out. Without a
  // `data` field the error's own fields are summed up, which repeats the reason.
  expect(describeSocketError('connect_error', transport)).toEqual({
    event: 'connect_error',
    message: 'xhr_poll_error',
    description: 'status=502',
    type: 'TransportError',
    context: 'status=502 readyState=4',
    data: 'reason=xhr_poll_error',
  });

  const refusal = {
    message: 'unauthorized',
    data: { code: 'TOKEN_EXPIRED', message: 'jwt expired' },
  };
  // The nested code and message are reported separately, each reduced to a known word.
  const description = describeSocketError('error', refusal);
  expect(description.data).toBe('code=TOKEN_EXPIRED reason=jwt_expired');
  const diagnostics = createSocketAttemptDiagnostics();
  recordSocketError(diagnostics, description);
  expect(isAuthRefusal(diagnostics)).toBe(true);
});

// Numeric strings count. An empty string converts to 0, which is below the range of 100 to 599.
test.each([
  ['401', 'status=401'],
  [99, null],
  [600, null],
  [401.5, null],
  ['', null],
])('status %j reads as %s', (status, expected) => {
  expect(describeSocketError('error', { status }).description).toBe(expected);
});

test('the parameters of a failure hold what is known', () => {
  jest.useFakeTimers({ now: 10_000 });
  const diagnostics = createSocketAttemptDiagnostics();
  expect(getSocketFailureParams(diagnostics)).toEqual({
    connect_error_count: 0,
    reconnect_attempt_count: 0,
  });

  // The attempt began at 9,965 and the socket opens at 10,000, so the token took 35 ms.
  markSocketOpening(diagnostics, 9_965);
  jest.setSystemTime(10_200);
  recordSocketError(diagnostics, describeSocketError('connect_error', new Error('Unauthorized')));
  jest.setSystemTime(11_000);
  // The error came at 10,200, which is 200 ms after opening; the reading at 11,000 gives 1,000 ms
  // open. Fields without a value are absent, not null.
  expect(getSocketFailureParams(diagnostics)).toEqual({
    token_ms: 35,
    socket_open_ms: 1000,
    time_to_first_error_ms: 200,
    connect_error_count: 1,
    reconnect_attempt_count: 0,
    last_error_event: 'connect_error',
    last_error_message: 'unauthorized',
    last_error_data: 'reason=unauthorized',
  });
});

test('a failure is summed up in one line', () => {
  const message = 'Socket connection timed out';
  // The error count is printed even when it is unknown, as 0.
  expect(formatSocketFailure(message, {})).toBe(`${message} (connect_errors=0)`);
  expect(
    formatSocketFailure(message, {
      last_error_message: 'xhr_poll_error',
      last_error_description: 'status=502',
      last_error_data: 'reason=xhr_poll_error',
      connect_error_count: 2,
      token_ms: 0,
      error_category: 'timeout',
    }),
  ).toBe(
    `${message} (last_error=xhr_poll_error: status=502; data=reason=xhr_poll_error; connect_errors=2; token_ms=0; category=timeout)`,
  );
});

test('only a failure that ended moments ago explains a new one', () => {
  jest.useFakeTimers({ now: 10_000 });
  // Starting `ms` + 500 ago and lasting 500, the attempt ended exactly `ms` ago. The limit of
  // 5,000 is itself still recent.
  const endedAgo = (ms: number, result: SocketConnectionResult['result'] = 'timeout') =>
    getRecentSocketFailure({
      attempt_id: 'a',
      source: 'direct',
      attempted_transports: 'websocket',
      started_at_ms: Date.now() - ms - 500,
      duration_ms: 500,
      result,
    });
  expect(endedAgo(5000)).not.toBeNull();
  expect(endedAgo(5001)).toBeNull();
  expect(endedAgo(0, 'success')).toBeNull();
});

// A bare "expired" counts, but not the word inside an unrelated sentence. `AUTH_FAILED` is refused
// here although `isAuthRefusal` accepts it, so the two checks are not interchangeable.
test.each([
  [{ status: 401 }, true],
  [{ message: 'refused', data: { code: 'TOKEN_EXPIRED' } }, true],
  [new Error('jwt has expired'), true],
  ['Unauthorised', true],
  [{ code: 'INVALID_TOKEN' }, true],
  [' 401 ', true],
  ['expired', true],
  ['the offer has expired', false],
  [{ code: 'AUTH_FAILED' }, false],
  [{ status: 403 }, false],
  [null, false],
])('%j is an authentication error: %s', (error, expected) => {
  expect(isSocketAuthError(error)).toBe(expected);
});
