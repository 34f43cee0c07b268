/*
 * Checks the texts on both sides of each change of unit, against a fixed present instead of the
 * clock.
 */
import { formatRelativeTime } from './formatRelativeTime';

const NOW = Date.UTC(2026, 0, 1);
const DAY = 24 * 60;

// A month counts as 30 days, so 364 days are 12 whole months and not yet a year.
test.each([
  [-90, 'just now'],
  [0.5, 'just now'],
  [59.9, '59 min ago'],
  [60, '1 hour ago'],
  [DAY - 1, '23 hours ago'],
  [DAY, '1 day ago'],
  [7 * DAY, '1 week ago'],
  [29 * DAY, '4 weeks ago'],
  [30 * DAY, '1 month ago'],
  [364 * DAY, '12 months ago'],
  [365 * DAY, '1 year ago'],
  [730 * DAY, '2 years ago'],
])('%d minutes read "%s"', (minutes, text) => {
  expect(formatRelativeTime(new Date(NOW - minutes * 60_000).toISOString(), NOW)).toBe(text);
});

test.each([undefined, '', 'last Tuesday'])('%p reads as nothing', (timestamp) => {
  expect(formatRelativeTime(timestamp, NOW)).toBe('');
});
