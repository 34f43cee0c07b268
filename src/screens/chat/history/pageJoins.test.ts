import { userRow } from '@/screens/chat/messages/userRow';
import type { ChatMessage } from '@/services/chat/chatMessage';
import { joinNewestRows, replaceAskedRows, withRowsBehind } from './pageJoins';

/** The server's, later for a higher number. */
const row = (id: string, isUser: boolean, text = id): ChatMessage => ({
  ...userRow(text),
  id,
  isUser,
  fromBot: !isUser,
  storedAs: undefined,
  timestamp: new Date(Number(id.slice(1)) * 1000).toISOString(),
});

test('a line set aside does not come again, though an older answer has come after it', () => {
  const lateAnswer = row('m1', false);
  const aside: ChatMessage[] = [
    { ...userRow('seen'), status: 'read', storedAs: 'm3' },
    { ...userRow('not seen yet'), status: 'delivered' },
  ];
  const rows = [row('m3', true, 'seen'), row('m2', true, 'not seen yet'), lateAnswer];
  const current = [lateAnswer];
  expect(joinNewestRows(current, aside, current, { rows, reachesBeginning: true })).toBe(current);
});

test('the same words from long ago are no copy of a line that was just said', () => {
  const said: ChatMessage = { ...userRow('ok'), status: 'delivered' };
  const answer = row('m3', false);
  const page = [row('m4', true, 'ok'), answer, row('m2', true, 'ok'), row('m1', false)];
  const joined = replaceAskedRows([said, answer], [], page);
  expect(joined).toEqual([said, ...page.slice(1)]);
});

test('a list whose older rows were deleted gets those that it missed since', () => {
  const current = [row('m9', false), row('m1', false)];
  const rows = [row('m9', false), row('m8', false), row('m7', false)];
  expect(joinNewestRows(current, [], current, { rows, reachesBeginning: true })).toEqual(rows);
});

test('a chat that was covered by itself keeps what it has read further back', () => {
  const [m4, m3, m2, m1] = [row('m4', false), row('m3', true), row('m2', false), row('m1', false)];
  const seen: ChatMessage = { ...userRow('m3'), storedAs: 'm3' };
  const before = [seen, m2, m1];
  expect(withRowsBehind([m4, m3, m2], before)).toEqual([m4, m3, m2, m1]);
  expect(withRowsBehind([m4, m3], before)).toEqual([m4, m3, m2, m1]);
  expect(withRowsBehind([m4], before)).toEqual([m4]);
});
