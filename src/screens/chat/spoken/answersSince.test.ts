import type { ChatMessage } from '@/services/chat/chatMessage';
import { answersSince } from './answersSince';

/** A letter is a row of the bot's, a digit one of the user's; newest first. */
const rowsOf = (ids: string) =>
  [...ids].map((id) => ({ id, isUser: /\d/.test(id) }) as ChatMessage);

test.each([
  ['a first page', '', 'ba', ''],
  ['one answer', '1a', 'b1a', 'b'],
  ['an answer of several rows', '1a', 'dcb1a', 'bcd'],
  ['an answer between lines', '1a', '3c2b1a', 'bc'],
  ['an older page', 'cb', 'cba', ''],
  ['a cut list', 'c1ba', 'dc1', 'd'],
  ['a deleted turn', 'c1ba', 'ba', ''],
  ['an answer that takes the place of another', '1a', 'd1a', 'd'],
  ['another conversation', 'ba', 'dc', ''],
])('%s', (_, before, now, answers) => {
  const spoken = answersSince(rowsOf(before), rowsOf(now));
  expect(spoken.map(({ id }) => id).join('')).toBe(answers);
});
