/*
 * Checks how the error that ends an attempt becomes a result and a category, first from its class
 * and message alone, then with a refused token among the diagnostics.
 */
import { describeSocketError, recordSocketError } from './attemptDiagnostics';
import { AttemptTelemetry } from './connectionAttempt';
import { SocketConnectionCancelledError } from './socketErrors';

jest.mock('@/services/analytics/analytics', () => ({ trackEvent: jest.fn() }));

// "Token refresh failed: network" fits the patterns of both authentication and transport, and
// shows that the earlier one wins.
test.each([
  [new SocketConnectionCancelledError(), 'cancelled', 'cancelled'],
  [new Error('Socket connection timed out'), 'timeout', 'timeout'],
  [new Error('Socket.IO Manager reconnect failed after 10 attempts'), 'error', 'retry_exhausted'],
  [new Error('Token refresh failed: network'), 'error', 'authentication'],
  [new Error('xhr poll error'), 'error', 'transport'],
  [new Error('Missing required parameters'), 'error', 'configuration'],
  [new Error('Out of luck'), 'error', 'unknown'],
])('%s is reported as %s of the category %s', (error, result, error_category) => {
  const attempt = new AttemptTelemetry('direct');
  expect(attempt.finish(error, undefined)).toMatchObject({ result, error_category });
});

test('a time-out after a refused token is a matter of authentication', () => {
  const attempt = new AttemptTelemetry('direct');
  // The recorded 401 changes the category but not the result, which still comes from the message.
  recordSocketError(attempt.diagnostics, describeSocketError('connect_error', { status: 401 }));
  const { result, error_category } = attempt.finish(new Error('timed out'), undefined);
  expect([result, error_category]).toEqual(['timeout', 'authentication']);
});
