/*
 * Checks how held rows and a page from the server are joined, using short strings of ids, newest
 * first, in place of whole messages. The number in an id also becomes its timestamp in seconds, so
 * "a5" is newer than "a3" where the joins compare dates. `textsOf` turns a result back into such a
 * string.
 */
import { userRow } from '@/screens/chat/messages/userRow';
import type { ChatMessage } from '@/services/chat/chatMessage';
import { levelRows, mergeRows, replaceRows, rowsBehind } from './pageJoins';

/** "a3" is an answer, "u3" a line of the user's that came with a page; later ones count higher. */
const row = (id: string): ChatMessage => ({
  ...userRow(id),
  id,
  isUser: id.startsWith('u'),
  fromBot: id.startsWith('a'),
  storedAs: undefined,
  timestamp: new Date(Number(id.slice(1)) * 1000).toISOString(),
});
const rows = (ids: string) => ids.split(' ').map(row);

/**
 * A line written on this device: `storedAs` stays null unless `change` sets it, so the joins can
 * match it to a page by its words alone.
 */
const said = (text: string, change: Partial<ChatMessage> = {}): ChatMessage => ({
  ...userRow(text),
  status: 'delivered',
  ...change,
});
const textsOf = (all: readonly ChatMessage[]) => all.map(({ text }) => text).join(' ');

test.each([
  ['overlaps', rows('a3 u2 a1'), 'a5 u4 a3 u2', 'a5 u4 a3 u2 a1'],
  ['has what is missing in the middle', rows('a6 a3 a1'), 'a6 u5 a4 a3 u2 a1', 'a6 u5 a4 a3 u2 a1'],
  ['goes on behind the list', rows('a5 u4'), 'a3 u2 a1', 'a5 u4 a3 u2 a1'],
  [
    'has answers to lines that stand lower here',
    [said('u5', { storedAs: 'u5' }), row('a3'), said('u2', { storedAs: 'u2' }), row('a1')],
    'a6 u5 a4 u2 a3 a1',
    'a6 u5 a4 a3 u2 a1',
  ],
  ['was asked for before a line had arrived', [said('hi'), row('a1')], 'a3 a1', 'hi a3 a1'],
])('a page that %s is joined in its order', (_name, held, page, expected) => {
  // The order alone would not show that held rows survive, so the second check wants the very same
  // objects, in their old order.
  const merged = mergeRows(held, rows(page));
  expect(textsOf(merged)).toBe(expected);
  expect(merged.filter((one) => held.includes(one))).toEqual(held);
});

test('the answer to a line comes behind it, whoever of both the page shows first', () => {
  const line = said('ok');
  // The page has "ok" twice. The line was said after a2, at place 2, so just places 0 and 1 are
  // searched and it is taken to be u3; u1 is left over and is added at the end.
  const page = [row('a4'), { ...row('u3'), text: 'ok' }, row('a2'), { ...row('u1'), text: 'ok' }];
  expect(textsOf(mergeRows([line, row('a2')], page))).toBe('a4 ok a2 ok');
});

test('what was said since stands behind a line that was not sent', () => {
  // An unsent line has no place of its own and borrows that of the next older row, a1, so a3 goes
  // in front of both.
  const lost = said('lost', { status: 'sent', isNotSent: true });
  expect(textsOf(mergeRows([lost, row('a1')], rows('a3 a1')))).toBe('a3 lost a1');
});

test.each([
  ['the last turn', 'a5 u4 a3 u2', 'a3 u2', true, 'a3 u2'],
  ['a turn in the middle', 'a5 u4 a3 u2 a1', 'a5 u4 a1', false, 'a5 u4 a1'],
  ['all, for a new opening', 'a3 u2 a1', 'a9', true, 'a9'],
  ['nothing that lies behind the page', 'a5 u4 a3 u2 a1', 'a5 u4 a3', false, 'a5 u4 a3 u2 a1'],
])('deleted elsewhere: %s', (_name, held, page, reachesBeginning, expected) => {
  // The same rows serve as held and as asked for, so each one missing from the page may count as
  // deleted. In the last case the page ends at a3 without reaching the beginning, so u2 and a1
  // stay.
  const before = rows(held);
  const level = levelRows(before, before, { rows: rows(page), reachesBeginning });
  expect(textsOf(level)).toBe(expected);
});

test('what came after the page was asked for stays, and a list that lacks nothing stays itself', () => {
  // a3 is not among the rows held at the time of asking, so its absence from the page does not
  // count as a deletion. `toBe` checks that the same array comes back.
  const held = rows('a3 u2 a1');
  const late = { rows: rows('u2 a1'), reachesBeginning: true };
  expect(levelRows(held, held.slice(1), late)).toBe(held);
});

test('a first page brings its own rows, in its order, between the lines that it lacks', () => {
  const lost = said('lost', { status: 'sent', isNotSent: true });
  const held = [said('new'), row('a3'), said('u4', { storedAs: 'u4' }), lost, row('a1')];
  const replaced = replaceRows(held, held, rows('u4 a3 a1'));
  expect(textsOf(replaced)).toBe('new u4 a3 lost a1');
  // The held u4 had `storedAs` set, so undefined in its place shows that the page's own row was
  // put in.
  expect(replaced.map(({ storedAs }) => storedAs)).toEqual([
    null,
    undefined,
    undefined,
    null,
    undefined,
  ]);
});

test('an older page that has slid adds just what lies behind the list', () => {
  const held = [said('hi'), ...rows('a6 a5')];
  expect(textsOf(rowsBehind(held, rows('u7 a6 a5 u4 a3')))).toBe('u4 a3');
  expect(textsOf(rowsBehind(held, rows('u4 a3')))).toBe('u4 a3');
  // Even the oldest row of this page, u8, is newer than the newest held answer, a6, so the page
  // belongs in front and nothing lies behind.
  expect(rowsBehind(held, rows('a9 u8'))).toEqual([]);
});
