/*
 * Checks the date labels and initials of a chat row.
 */
import { formatDate, initialsOf } from './rowTexts';

/**
 * Months count from zero, so this is 1 March, five minutes past midnight. Yesterday then lies in
 * February, only minutes back.
 */
const NOW = new Date(2026, 2, 1, 0, 5).getTime();

test.each([
  [new Date(2026, 2, 1, 23, 59).toISOString(), 'Today'],
  [new Date(2026, 1, 28, 23, 59).toISOString(), 'Yesterday'],
  [new Date(2026, 1, 27, 23, 59).getTime(), '2/27/2026'],
  [new Date(2025, 2, 1).toISOString(), '3/1/2025'],
  ['soon', ''],
  [null, ''],
])('%s reads "%s"', (time, label) => {
  expect(formatDate(time, new Date(NOW).toDateString())).toBe(label);
});

test('every word gives an initial, as it is written', () => {
  expect(initialsOf('🌙 the  Night Market')).toBe('🌙tNM');
});
