/*
 * Renders a group of three messages and then gives the first one a score, to see which changes
 * vibrate. It also checks that the voice message is not mounted again when the shake reaches its
 * bubble.
 */
import { render, screen } from '@testing-library/react';
import { vibrate } from '@/platform/feedback/vibration';
import type { ChatMessage } from '@/services/chat/chatMessage';
import { rowsFrom } from '@/testing/chatRows';
import { ChatThemeProvider } from '@/theme/ChatThemeProvider';
import { MessageBody } from '../MessageBody';

jest.mock('@/platform/feedback/vibration', () => ({ vibrate: jest.fn() }));

/**
 * Only the first row gets the voice and the score; the other two are plain lines of the same
 * sender.
 */
function groupWith(score: Partial<ChatMessage>) {
  const voice = { modality: 'audio', media_url: 'a.mp3' };
  const messages = rowsFrom('user user user').map((row, index) =>
    index === 0 ? { ...row, ...voice, ...score } : row,
  );
  return (
    <ChatThemeProvider>
      {messages.map((item, index) => (
        <MessageBody key={item.id} item={item} index={index} messages={messages} settings={{}} />
      ))}
    </ChatThemeProvider>
  );
}

test.each([
  ['a loss vibrates once for its group', { scoreDelta: -2, shakeTrigger: 1 }, [[30]]],
  ['a loss from the history does not', { scoreDelta: -2 }, []],
  ['nor does a gain', { scoreDelta: 2, shakeTrigger: 1 }, []],
])('%s, and the voice message keeps its row', (_name, score, vibrations) => {
  // The mock is shared by the cases, so calls from an earlier one would be counted here.
  jest.mocked(vibrate).mockClear();
  const { rerender } = render(groupWith({}));
  const voiceRow = screen.getByTestId('audio_message');
  rerender(groupWith(score));
  expect(jest.mocked(vibrate).mock.calls).toEqual(vibrations);
  // `toBe` compares the DOM node itself: a new one would mean that the row had lost its state.
  expect(screen.getByTestId('audio_message')).toBe(voiceRow);
});
