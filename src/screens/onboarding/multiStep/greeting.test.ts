/*
 * Runs splitGreeting over a table in which each row holds a message and the head, mark and tail
 * expected from it.
 */
import { splitGreeting } from './greeting';

// The %j names each test after its message.
test.each([
  ['Hi {{username}}! Come in', ['Hi'], '!', ['Come', 'in']],
  ['{{username}}, you  came', [], ',', ['you', 'came']],
  ['Hello there', ['Hello', 'there'], '', []],
  ['I knew {{username}} and {{username}} again', ['I', 'knew'], '', ['and']],
  ['Oh {{username}}… 2 of us', ['Oh'], '…', ['2', 'of', 'us']],
  ['Hi {{username}}! Sit\ndown', ['Hi'], '', ['!', 'Sit', 'down']],
  ['Hi {{username}}', ['Hi'], '', []],
])('%j', (message, head, mark, tail) => {
  expect(splitGreeting(message)).toEqual({ head, mark, tail });
});
