/*
 * Checks the time and day labels that are put on message rows, and that rows whose labels stay the
 * same keep their identity. Rows are listed newest first, and the clock is fixed because the
 * labels depend on today.
 */
import { rowsFrom } from '@/testing/chatRows';
import { decorateMessages } from './decorateMessages';
import { markAnimationBlock } from './intro';
import { formatMessageDateSeparator } from './messageDates';

// Without a zone these are local times. The 14th is a Wednesday.
const TODAY = '2026-10-14T00:30:00';
const YESTERDAY = '2026-10-13T21:05:00';

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-10-14T12:00:00') }));
afterEach(() => jest.useRealTimers());

// Three days back still gets a weekday name, four days back a date, and another year adds the
// year.
test.each([
  ['2026-10-11T08:00:00', 'Sunday'],
  ['2026-10-10T08:00:00', 'Sat, 10 Oct'],
  ['2025-03-02T08:00:00', 'Sun, 2 Mar 2025'],
])('the day of %s is %s', (timestamp, label) => {
  expect(formatMessageDateSeparator(timestamp)).toBe(label);
});

test('the oldest message of a day carries its label, and one without a time has none', () => {
  // The system row is older than the user's but is passed over, so "Today" lands on index 2.
  const rows = rowsFrom('bot bot user system bot', [TODAY, 'soon', TODAY, TODAY, YESTERDAY]);
  expect(decorateMessages(rows).map((row) => [row.timeLabel, row.dateSeparatorLabel])).toEqual([
    ['12:30 am', undefined],
    [undefined, undefined],
    ['12:30 am', 'Today'],
    ['12:30 am', undefined],
    ['9:05 pm', 'Yesterday'],
  ]);
  // The day key is still worked out when the labels are switched off.
  expect(decorateMessages(rows, { computeTimestamps: false })[4]).toMatchObject({
    dayKey: '2026-10-13',
    timeLabel: undefined,
    dateSeparatorLabel: undefined,
  });
});

test('a row is drawn anew only when its labels change', () => {
  const rows = markAnimationBlock(rowsFrom('bot scene user bot', Array(4).fill(TODAY)), 1);
  const before = decorateMessages(rows.slice(0, 3));
  const after = decorateMessages(rows);
  // The added older row takes "Today" from the user's row, so that one alone is a new object.
  expect(before.map((row, index) => row === after[index])).toEqual([true, true, false]);
  expect(after[0]?.blockMessages?.[0]?.timeLabel).toBe('12:30 am');

  // The same row objects must get fresh labels once the day has changed.
  jest.setSystemTime(new Date('2026-10-15T12:00:00'));
  expect(decorateMessages(rows)[3]?.dateSeparatorLabel).toBe('Yesterday');
});
