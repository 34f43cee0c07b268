/*
 * Checks what is handed to shareOnce when the server's text is present, blank or missing.
 */
import { shareOnce } from '@/platform/sharing/shareOnce';
import { sharePublishedStory } from './sharePublishedStory';

jest.mock('@/platform/sharing/shareOnce');

const url = `${location.origin}/k/chat/tides-1`;

// The padded text is expected trimmed and without a url. Two spaces count as no text, and an empty
// name becomes "this story".
test.each([
  ["the server's text goes alone", 'Tides', ' Play Tides! ', { message: 'Play Tides!' }],
  ['a blank one gives way', 'Tides', '  ', { message: `Chat with Tides on Mirelo: ${url}`, url }],
  [
    'a story without a name',
    '',
    undefined,
    { message: `Chat with this story on Mirelo: ${url}`, url },
  ],
])('%s', async (_case, name, shareText, expected) => {
  await sharePublishedStory({ slug: 'tides-1', name, shareText });
  expect(shareOnce).toHaveBeenLastCalledWith({ title: 'Share on Mirelo', ...expected });
});
