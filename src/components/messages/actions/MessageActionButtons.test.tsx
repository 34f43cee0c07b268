/*
 * Renders the action row without and with a running regeneration and compares the size and top
 * margin of each child. A button that gives way must therefore leave an equal space behind.
 */
import { render } from '@testing-library/react';
import { mapApiMessageToMessage } from '@/services/chat/wireMessage';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { MessageActionButtons } from './MessageActionButtons';

const reply = mapApiMessageToMessage({ message_id: 'm', sender_type: 'bot', content: 'Hello' });
const ACTIONS = { onReadAloudPress() {}, onPlayButtonPress() {}, onRegeneratePress() {} };

// Each case gives the ids being replaced and the buttons that remain: `m` keeps its regenerate
// button, while beside `newer` it has none left.
test.each([
  ['the answer that is replaced', ['m'], 1],
  ['another', ['newer'], 0],
])('while an answer is made anew, the buttons of %s keep their room', (_name, ids, buttons) => {
  const item = { ...reply, showReadAloudButton: true, showRegenerateButton: buttons > 0 };
  const show = (isRegenerating: boolean) => {
    const regeneratingIds = new Set(ids);
    const { container } = render(
      <MessageActionButtons {...ACTIONS} {...{ item, isRegenerating, regeneratingIds }} />,
      { wrapper: ThemeProvider },
    );
    const places = Array.from(container.firstElementChild?.children ?? [], (place) => {
      const { width, height, marginTop } = getComputedStyle(place);
      return [width, height, marginTop];
    });
    return { places, buttons: container.querySelectorAll('button').length };
  };
  const before = show(false);
  // Two empty lists would be equal too, and the comparison below would prove nothing.
  expect(before.places.length).toBeGreaterThan(0);
  expect(show(true)).toEqual({ places: before.places, buttons });
});
