/*
 * Checks the day count against a clock fixed at 9:00 on 15 June 2026.
 */
import { daysFromSignup } from './daysFromSignup';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 5, 15, 9) }));
afterEach(() => jest.useRealTimers());

// From 1 March it is 92 days to 1 June and 14 more: 106.
test.each([
  [new Date(2026, 5, 15, 23).toISOString(), 0],
  [new Date(2026, 5, 14, 23, 59).toISOString(), 1],
  // The clocks may have changed since.
  [new Date(2026, 2, 1).toISOString(), 106],
  [new Date(2026, 6, 1).toISOString(), 0],
  ['', null],
  ['no date', null],
])('days since the sign-up on "%s"', (signedUpOn, days) => {
  expect(daysFromSignup(signedUpOn)).toBe(days);
});
