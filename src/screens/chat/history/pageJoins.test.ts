import { userRow } from '@/screens/chat/messages/userRow';
import type { ChatMessage } from '@/services/chat/chatMessage';
import { joinNewestRows } from './pageJoins';

const row = (id: string, isUser: boolean, text = id): ChatMessage => ({
  ...userRow(text),
  id,
  isUser,
  fromBot: !isUser,
  storedAs: undefined,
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
