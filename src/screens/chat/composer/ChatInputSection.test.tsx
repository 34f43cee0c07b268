import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { useSystemToast } from '@/platform/feedback/toastState';
import { documentStore } from '@/platform/storage/documentStore';
import { microphone } from '@/testing/fakeMicrophone';
import { ChatThemeProvider } from '@/theme/ChatThemeProvider';
import { createDraft } from '../exchange/draft';
import { mapChatFlags } from '../messages/chatFlags';
import { useStorySuggestionsStore } from '../replies/storySuggestionsStore';
import { ChatInputSection, type ChatInputSectionProps } from './ChatInputSection';

jest.mock('@/platform/audio/soundRecorder', () => require('@/testing/fakeMicrophone'));
jest.mock('@/platform/audio/microphoneAccess', () => require('@/testing/fakeMicrophone'));

const revoke = jest.fn();
beforeEach(async () => {
  jest.useFakeTimers();
  microphone.reset();
  URL.revokeObjectURL = revoke.mockClear();
  useStorySuggestionsStore.getState().reset();
  useSystemToast.setState({ text: '' });
  await documentStore.clear();
});
afterEach(() => jest.useRealTimers());

const pass = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));
const shows = (testID: string) => screen.queryByTestId(testID) !== null;
async function press(testID: string) {
  fireEvent.click(screen.getByTestId(testID));
  await pass();
}

async function mount(first: Partial<ChatInputSectionProps> = {}) {
  const calls = {
    handleInputChange: jest.fn(),
    handleSend: jest.fn(),
    handleSendVoiceMessage: jest.fn(),
    fetchSuggestions: jest.fn(),
    handleSuggestionSelect: jest.fn(),
    handleSuggestionEdit: jest.fn(),
    setAreSuggestionsVisible: jest.fn(),
    handlePlaySceneVideo: jest.fn(),
    onBulbEngage: jest.fn(),
  };
  const props: ChatInputSectionProps = {
    ...calls,
    inputRef: createRef(),
    botType: 'challenger',
    chatFlags: mapChatFlags({ reply_generation_enabled: true }),
    draft: createDraft('pip'),
    messageSuggestions: [],
    isLoadingSuggestions: false,
    shouldCloseSuggestions: 0,
    ...first,
  };
  const { rerender, unmount } = render(<ChatInputSection {...props} />, {
    wrapper: ChatThemeProvider,
  });
  await pass();
  const change = (next: Partial<ChatInputSectionProps>) =>
    rerender(<ChatInputSection {...props} {...next} />);
  return { ...calls, change, unmount };
}

describe('suggestions', () => {
  test('only a new close count shuts the panel, and one that goes with its bar is reported', async () => {
    const bar = await mount({ shouldCloseSuggestions: 2 });
    await press('chat_smart_reply_bulb');
    expect(shows('smart_reply_panel')).toBe(true);
    bar.change({ shouldCloseSuggestions: 3 });
    expect(shows('smart_reply_panel')).toBe(false);
    await press('chat_smart_reply_bulb');
    expect(shows('smart_reply_panel')).toBe(true);

    bar.change({ disableChatForScene: true });
    expect(bar.setAreSuggestionsVisible.mock.calls.flat()).toEqual([true, false, true, false]);
    fireEvent.click(screen.getByText('Watch Scene'));
    expect(bar.handlePlaySceneVideo).toHaveBeenCalledTimes(1);
  });

  test('in an inline layout the bulb fetches, puts away and brings back, without a panel', async () => {
    const bar = await mount({ botType: 'story', isSmartReplyMode: true });
    const state = () => [
      bar.fetchSuggestions.mock.calls.length,
      bar.onBulbEngage.mock.calls.length,
      useStorySuggestionsStore.getState().dismissed,
    ];
    await press('chat_smart_reply_bulb');
    expect(state()).toEqual([1, 1, false]);
    const card = { id: 'a', label: 'A', title: '', body: 'Go on' } as const;
    act(() => useStorySuggestionsStore.getState().setSuggestions('m', [card]));
    await press('chat_smart_reply_bulb');
    expect(state()).toEqual([1, 1, true]);
    await press('chat_smart_reply_bulb');
    expect(state()).toEqual([1, 2, false]);
    expect(bar.setAreSuggestionsVisible).not.toHaveBeenCalled();
  });

  test('the coachmark waits for an enabled bar, and after 8 s is gone for good', async () => {
    const bar = await mount({ isRegenerating: true });
    expect(shows('smart_reply_coachmark')).toBe(false);
    bar.change({ isRegenerating: false });
    await pass();
    await pass(7999);
    expect(shows('smart_reply_coachmark')).toBe(true);
    await pass(1);
    bar.unmount();
    await mount();
    expect(shows('smart_reply_coachmark')).toBe(false);
  });

  test('the coachmark gives way to cards, and does not flash up before them', async () => {
    const { setSuggestions, clear } = useStorySuggestionsStore.getState();
    const card = { id: 'a', label: 'A', title: '', body: 'Go on' } as const;
    const bar = await mount({ botType: 'story', isOpeningTold: false });
    await pass(9000);
    expect(shows('smart_reply_coachmark')).toBe(false);
    bar.change({ isOpeningTold: true });
    await pass(2000);
    expect(shows('smart_reply_coachmark')).toBe(false);
    act(() => setSuggestions('m', [card]));
    await pass(9000);
    expect(shows('smart_reply_coachmark')).toBe(false);
    act(clear);
    await pass(4000);
    expect(shows('smart_reply_coachmark')).toBe(true);
    act(() => setSuggestions('n', [card]));
    expect(shows('smart_reply_coachmark')).toBe(false);

    // The story has ended.
    act(clear);
    bar.change({ haveSuggestionsFailed: true });
    await pass(9000);
    expect(shows('smart_reply_coachmark')).toBe(false);
  });
});

describe('a voice message', () => {
  test.each([
    ['its press', 3000],
    ['itself', 60_000],
  ])('is sent by %s, during a regeneration too', async (by, positionMs) => {
    const bar = await mount();
    await press('chat_voice_record');
    bar.change({ isRegenerating: true });
    act(() => microphone.report({ positionMs }));
    await (by === 'itself' ? pass() : press('voice_send_button'));
    expect(bar.handleSendVoiceMessage.mock.calls).toEqual([['blob:take', positionMs]]);
    expect(screen.getByTestId('chat_voice_record').getAttribute('aria-disabled')).toBe('true');
  });

  test('that is too short gives way to a hint, for 3 s', async () => {
    const bar = await mount();
    await press('chat_voice_record');
    await press('voice_send_button');
    await pass(2999);
    expect(shows('voice_recording_hint')).toBe(true);
    await pass(1);
    expect(shows('voice_recording_hint')).toBe(false);
    expect(bar.handleSendVoiceMessage).not.toHaveBeenCalled();
  });

  test.each(['a reply', 'leaving'])('starts once, and is called off by %s', async (cause) => {
    const bar = await mount();
    const open = microphone.holdStart();
    await press('chat_voice_record');
    await press('chat_voice_record');
    if (cause === 'leaving') bar.unmount();
    else bar.change({ isResponseGenerating: true });
    open();
    await pass();
    expect(microphone).toMatchObject({ starts: 1, isOn: false });
    expect(revoke.mock.calls).toEqual([['blob:take']]);
    expect(shows('voice_recording_view')).toBe(false);
  });

  test('is deleted when its bar goes', async () => {
    const bar = await mount();
    await press('chat_voice_record');
    act(() => microphone.report({ positionMs: 9000 }));
    bar.unmount();
    await pass();
    expect(revoke.mock.calls).toEqual([['blob:take']]);
    expect(bar.handleSendVoiceMessage).not.toHaveBeenCalled();
  });

  test.each([
    [{ isAllowed: false }, 'Microphone permission required'],
    [{ failsToStart: true }, 'Failed to start recording'],
  ])('with %j is told "%s", and can be tried again', async (fault, toast) => {
    await mount();
    Object.assign(microphone, fault);
    await press('chat_voice_record');
    expect(useSystemToast.getState().text).toBe(toast);
    microphone.reset();
    await press('chat_voice_record');
    expect(shows('voice_recording_view')).toBe(true);
  });
});
