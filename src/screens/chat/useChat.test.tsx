/*
 * Drives the chat hook through a rig, with navigation and the socket replaced, and checks what is
 * redrawn, sent and fetched. A fresh rig stands before each test and is closed after it.
 * `openChat` renders the hook for one slug, waits inside `act` for the opening to pass, and hands
 * back a mock that is called once per render. The tests then type, send or change the slug, and
 * look at what came of it.
 */
import { act, renderHook } from '@testing-library/react';
import { useFloatingVideoPlayerStore } from '@/components/floatingVideo/floatingVideoPlayerStore';
import { MMKV_KEYS, removeItem, setItem } from '@/platform/storage/storage';
import { apiService } from '@/services/api/apiService';
import { ChatRig, pass } from '@/testing/chatRig';
import { useChat } from './useChat';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => null,
  // Runs the focus callback as an ordinary effect, so the chat gains focus without a navigator
  // around it. Jest hoists these mocks above the imports, hence the `require` inside the factory.
  useFocusEffect: (effect: () => () => void) => require('react').useEffect(effect, [effect]),
}));
jest.mock('@/services/socket/socketConnection', () => require('@/testing/fakeSocketConnection'));

let rig: ChatRig;
beforeEach(() => {
  rig = new ChatRig();
});
afterEach(() => rig.close());

async function openChat() {
  const drawn = jest.fn();
  const view = renderHook(
    (slug: string) => {
      drawn();
      return useChat({ params: { bot: { slug } } });
    },
    { initialProps: 'meera' },
  );
  await act(() => pass());
  return { ...view, drawn };
}

test('typing redraws nothing, and a redraw neither reloads nor sends', async () => {
  const { result, drawn, rerender } = await openChat();
  act(() => result.current.input.onSend('hi'));
  const { list } = result.current.messages;
  // Forgets the renders of opening and sending, so that only those caused by typing count.
  drawn.mockClear();
  act(() => result.current.input.onChange('and'));
  expect(drawn).not.toHaveBeenCalled();

  rerender('meera');
  // `toBe` asks for the very same array; an equal copy would fail.
  expect(result.current.messages.list).toBe(list);
  // 'hi' is still held back, so nothing has been sent, and the single history call is the one from
  // opening.
  expect([rig.sent().length, rig.history.mock.calls.length]).toEqual([0, 1]);
});

test('another slug is another conversation, and the first sends what it held', async () => {
  rig.store('pip', 'bot', 'Beep');
  const { result, rerender } = await openChat();
  act(() => result.current.input.onSend('hi'));
  rerender('pip');
  await act(() => pass());
  expect(rig.sent()).toMatchObject([{ slug: 'meera' }]);
  expect(result.current.messages.list).toMatchObject([{ text: 'Beep' }]);
});

test('the first line of a new user opens the tutorial, once', async () => {
  jest.spyOn(apiService, 'syncEvents').mockRejectedValue(new Error('offline'));
  const openFloating = jest.spyOn(useFloatingVideoPlayerStore.getState(), 'openFloating');
  rig.pageFields = { tutorial_video_url: 'https://media.test/tutorial.mp4' };
  const { result } = await openChat();
  for (const line of ['one', 'two']) {
    setItem(MMKV_KEYS.events, '["first_time_tutorial_viewed"]');
    act(() => result.current.input.onSend(line));
    await act(() => pass());
  }
  removeItem(MMKV_KEYS.events);
  expect(openFloating.mock.calls).toEqual([
    [{ url: 'https://media.test/tutorial.mp4', source: 'chat' }],
  ]);
});
