import { framesOf } from './frames';

const messages = ['Hi.', 'x'.repeat(50), 'x'.repeat(500)].map((content) => ({ content }));

test('a companion types each bubble for half a second to two', () => {
  const frames = framesOf({ type: 'role_play' }, { messages });
  expect(frames.map(({ typingMs, delaysMs }) => [typingMs, delaysMs])).toEqual([
    [536, [0]],
    [1100, [0]],
    [2000, [0]],
  ]);
});

test('a story sends one frame, which the app reveals', () => {
  expect(framesOf({ type: 'story' }, { messages })).toEqual([
    { typingMs: 536, messages, delaysMs: [412, 600, 1200] },
  ]);
  expect(framesOf({ type: 'story' }, { messages: [] })).toEqual([]);
});
