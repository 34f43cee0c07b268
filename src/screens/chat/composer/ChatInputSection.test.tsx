/*
 * Exercises the whole foot of the chat through its rendered elements: the suggestion panel, the
 * coachmark and voice messages. The microphone is a fake whose state the tests set and read, and
 * time moves only when a test advances the fake timers. Stores, storage and the fake outlive a
 * single test, so they are reset before each one. Most tests mount the section, press elements by
 * test ID, change props through the returned helper and then check the callbacks.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import type { TextInput } from 'react-native';
import { useSystemToast } from '@/platform/feedback/toastState';
import { documentStore } from '@/platform/storage/documentStore';
import { microphone } from '@/testing/fakeMicrophone';
import { ChatThemeProvider } from '@/theme/ChatThemeProvider';
import { createDraft } from '../exchange/draft';
import { mapChatFlags } from '../messages/chatFlags';
import { useStorySuggestionsStore } from '../replies/storySuggestionsStore';
import { ChatInputSection, type ChatInputSectionProps } from './ChatInputSection';
import type { SuggestedReplies } from './chatInputProps';
import type { ComposerMode } from './composerMode';

// Both audio modules resolve to the same fake, so access and recording share the one microphone
// object that the tests steer. The require sits inside the factory because jest hoists these calls
// above the imports.
jest.mock('@/platform/audio/soundRecorder', () => require('@/testing/fakeMicrophone'));
jest.mock('@/platform/audio/microphoneAccess', () => require('@/testing/fakeMicrophone'));

const revoke = jest.fn();
// Fake timers come first, so that whatever the later steps schedule already runs on them. Clearing
// the document store matters for the coachmark, which remembers there that it has been shown.
beforeEach(async () => {
  jest.useFakeTimers();
  microphone.reset();
  // mockClear empties the recorded calls and returns the mock itself, so this line both installs
  // and resets it.
  URL.revokeObjectURL = revoke.mockClear();
  useStorySuggestionsStore.getState().reset();
  useSystemToast.setState({ text: '' });
  await documentStore.clear();
});
afterEach(() => jest.useRealTimers());

/**
 * The async variant also lets pending promises settle between timers, and act applies the
 * resulting renders. With 0 ms it serves to flush work that is already due.
 */
const pass = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));
const shows = (testID: string) => screen.queryByTestId(testID) !== null;
async function press(testID: string) {
  fireEvent.click(screen.getByTestId(testID));
  await pass();
}

const WRITING: ComposerMode = { name: 'writing', isAnswering: false };
const REGENERATING: ComposerMode = { name: 'regenerating' };

/**
 * Lets a test name just the reply fields it cares about; mount and change fill in the others.
 */
type Change = Partial<Omit<ChatInputSectionProps, 'replies'>> & {
  replies?: Partial<SuggestedReplies>;
};

async function mount(first: Change = {}) {
  const calls = { onSendVoiceMessage: jest.fn(), onWatchScene: jest.fn() };
  const replyCalls = {
    onFetch: jest.fn(),
    onSelect: jest.fn(),
    onEdit: jest.fn(),
    onRequest: jest.fn(),
    onPanelChange: jest.fn(),
  };
  const replies: SuggestedReplies = {
    ...replyCalls,
    areInline: false,
    areOffered: true,
    texts: [],
    isLoading: false,
    closeCount: 0,
    ...first.replies,
  };
  // The merged replies come after the spread of first, otherwise the partial object given by the
  // test would replace the full one.
  const props = {
    ...calls,
    inputRef: createRef<TextInput>(),
    mode: WRITING,
    chatFlags: mapChatFlags({ reply_generation_enabled: true }),
    draft: createDraft('pip'),
    onInputChange: jest.fn(),
    onSend: jest.fn(),
    ...first,
    replies,
  };
  const { rerender, unmount } = render(<ChatInputSection {...props} />, {
    wrapper: ChatThemeProvider,
  });
  await pass();
  // Each change is laid over the props of the mount, not over the previous change. What an earlier
  // change set is back at its first value unless it is given again.
  const change = (next: Change) =>
    rerender(<ChatInputSection {...props} {...next} replies={{ ...replies, ...next.replies }} />);
  return { ...calls, ...replyCalls, change, unmount };
}

describe('suggestions', () => {
  test('only a new close count shuts the panel, and one that goes with its bar is reported', async () => {
    const bar = await mount({ replies: { closeCount: 2 } });
    await press('chat_smart_reply_bulb');
    expect(shows('smart_reply_panel')).toBe(true);
    bar.change({ replies: { closeCount: 3 } });
    expect(shows('smart_reply_panel')).toBe(false);
    await press('chat_smart_reply_bulb');
    expect(shows('smart_reply_panel')).toBe(true);

    bar.change({ mode: { name: 'scene' } });
    // In order: opened by the bulb, shut by close count 3, opened again, and reported shut when
    // the scene button takes the bar's place.
    expect(bar.onPanelChange.mock.calls.flat()).toEqual([true, false, true, false]);
    fireEvent.click(screen.getByText('Watch Scene'));
    expect(bar.onWatchScene).toHaveBeenCalledTimes(1);
  });

  test('in an inline layout the bulb fetches, puts away and brings back, without a panel', async () => {
    const bar = await mount({ replies: { areInline: true, picks: 'first' } });
    // Reads as fetches, requests and whether the cards are put away. The first press finds no
    // cards and does both calls, giving 1, 1, false; with a card present the second hides it,
    // giving 1, 1, true; the third requests it back without fetching, giving 1, 2, false.
    const state = () => [
      bar.onFetch.mock.calls.length,
      bar.onRequest.mock.calls.length,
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
    expect(bar.onPanelChange).not.toHaveBeenCalled();
  });

  test('the coachmark waits for an enabled bar, and after 8 s is gone for good', async () => {
    const bar = await mount({ mode: REGENERATING });
    expect(shows('smart_reply_coachmark')).toBe(false);
    bar.change({ mode: WRITING });
    await pass();
    // One millisecond short of the 8 s, so the next step proves the exact limit.
    await pass(7999);
    expect(shows('smart_reply_coachmark')).toBe(true);
    await pass(1);
    bar.unmount();
    // A fresh mount over the same storage shows that the coachmark stays away beyond the life of
    // one component.
    await mount();
    expect(shows('smart_reply_coachmark')).toBe(false);
  });

  test('the coachmark gives way to cards, and does not flash up before them', async () => {
    const { setSuggestions, clear } = useStorySuggestionsStore.getState();
    const card = { id: 'a', label: 'A', title: '', body: 'Go on' } as const;
    const bar = await mount({ replies: { areInline: true, areOffered: false } });
    await pass(9000);
    expect(shows('smart_reply_coachmark')).toBe(false);
    bar.change({ replies: { areOffered: true } });
    // Two seconds after the offer begins the coachmark is still held back, which leaves time for
    // cards to arrive first. Later, 4 s after the cards are cleared, it does appear.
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
    bar.change({ replies: { areOffered: false } });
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
    bar.change({ mode: REGENERATING });
    act(() => microphone.report({ positionMs }));
    // At 60 s the recording sends itself, so that case merely lets time settle; the 3 s case needs
    // the button.
    await (by === 'itself' ? pass() : press('voice_send_button'));
    expect(bar.onSendVoiceMessage.mock.calls).toEqual([['blob:take', positionMs]]);
    // The mode is still regenerating and there is no text, so the button is back to a microphone
    // that takes no press.
    expect(screen.getByTestId('chat_voice_record').getAttribute('aria-disabled')).toBe('true');
  });

  test('that is too short gives way to a hint, for 3 s', async () => {
    const bar = await mount();
    await press('chat_voice_record');
    // No position has been reported since the start, so the recording counts as too short and
    // nothing is sent.
    await press('voice_send_button');
    await pass(2999);
    expect(shows('voice_recording_hint')).toBe(true);
    await pass(1);
    expect(shows('voice_recording_hint')).toBe(false);
    expect(bar.onSendVoiceMessage).not.toHaveBeenCalled();
  });

  test.each(['a reply', 'leaving'])('starts once, and is called off by %s', async (cause) => {
    const bar = await mount();
    // Holds the start open until the returned function is called, which makes room for a second
    // press and for the cancellation while the microphone is still starting.
    const open = microphone.holdStart();
    await press('chat_voice_record');
    await press('chat_voice_record');
    if (cause === 'leaving') bar.unmount();
    else bar.change({ mode: { name: 'writing', isAnswering: true } });
    // The start completes after the bar has called it off. The microphone must still end up off
    // and the take's URL must be released, once.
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
    expect(bar.onSendVoiceMessage).not.toHaveBeenCalled();
  });

  test.each([
    [{ isAllowed: false }, 'Microphone permission required'],
    [{ failsToStart: true }, 'Failed to start recording'],
  ])('with %j is told "%s", and can be tried again', async (fault, toast) => {
    await mount();
    // Sets the fault on the shared fake itself, since the mocked modules read that object. The
    // reset below takes it away again for the second try.
    Object.assign(microphone, fault);
    await press('chat_voice_record');
    expect(useSystemToast.getState().text).toBe(toast);
    microphone.reset();
    await press('chat_voice_record');
    expect(shows('voice_recording_view')).toBe(true);
  });
});
