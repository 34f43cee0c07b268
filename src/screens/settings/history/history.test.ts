/*
 * Checks the texts of the history and how its replies are read when parts are wrong or missing.
 */
import { nextPageAfter, readDayBreakdown, readHistoryPage } from './historyFormat';
import { countText, dateText } from './historyTexts';

// 30 February must come back as it was given, not roll over into March.
test.each([
  ['2025-03-05', '05 Mar, 2025'],
  ['2025-02-30', '2025-02-30'],
  ['yesterday', 'yesterday'],
  ['', ''],
])('the date %j reads %j', (date, text) => expect(dateText(date)).toBe(text));

test('only one message is singular', () => {
  expect([0, 1, 2].map(countText)).toEqual([
    '0 Messages sent',
    '1 Message sent',
    '2 Messages sent',
  ]);
});

// A next page takes both the flag and a current page; without the number, the flag alone is not
// enough.
test.each([
  [{ page_data: { current_page: 3, has_more: true } }, 4],
  [{ page_data: { current_page: 1, has_more: false } }, undefined],
  [{ page_data: { has_more: true } }, undefined],
  [{}, undefined],
  [null, undefined],
])('after %j comes page %s', (reply, page) => {
  expect(nextPageAfter(readHistoryPage(reply))).toBe(page);
});

test('missing lists are empty and missing counts 0, but a missing total is left to the list', () => {
  expect(readHistoryPage({}).items).toEqual([]);
  expect(readHistoryPage({ items: [{ date: '2025-03-05' }, null] }).items).toEqual([
    { date: '2025-03-05', bot_avatars: [], total_count: 0 },
  ]);
  // `toEqual` passes over keys that are undefined, so this holds whether the total is absent or
  // set to undefined.
  expect(readDayBreakdown({ bots: null, total_count: null })).toEqual({ bots: [] });
});
