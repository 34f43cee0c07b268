/*
 * Checks when the pill shows, which way it points and how a jump hides it. The tests drive the
 * real stores for playback, toasts and visible rows, and run the hook next to the one that reports
 * the rows. As these stores outlive a test, playback is set back to idle after each.
 */
import { act, renderHook } from '@testing-library/react';
import { IDLE } from '@/services/audio/AudioPlayback';
import { useAudioPlaybackStore } from '@/services/audio/audioPlaybackStore';
import { rowsFrom } from '@/testing/chatRows';
import { useChatToastStore } from '../chatToastStore';
import { useVisibleMessagesStore, useVisibleRowsReport } from '../list/visibleMessagesStore';
import { useNowPlayingPill } from './useNowPlayingPill';

const plain = rowsFrom('bot user bot user bot bot');
/**
 * Row 4 becomes the head of a block of rows 4 and 5, so message 5 is found at index 4.
 */
const rows = plain.map((row, index) =>
  index === 4 ? { ...row, isFirstInBlock: true, blockMessages: plain.slice(4) } : row,
);

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  act(() => useAudioPlaybackStore.setState(IDLE));
});

function setUp(id: string, visible: number[], kind: 'media' | 'readAloud' = 'readAloud') {
  useAudioPlaybackStore.setState({
    currentlyPlayingId: id,
    currentlyPlayingKind: kind,
    isPlaying: true,
  });
  const showRow = jest.fn();
  const { result } = renderHook(() => ({
    pill: useNowPlayingPill(rows, showRow),
    report: useVisibleRowsReport(),
  }));
  // The ids are the indexes as strings, the form in which the cases below name their messages.
  const see = (indexes: number[]) =>
    act(() => result.current.report(indexes.map((index) => ({ id: String(index), index }))));
  see(visible);
  const look = () => (result.current.pill.visible ? result.current.pill.direction : 'hidden');
  return { look, see, showRow, jump: () => act(() => result.current.pill.onJump()) };
}

// Newer rows have lower indexes: row 0 lies before the lowest visible index, 2, and so is down,
// while row 4 lies after it and is up.
test.each([
  ['a newer row', '0', [2, 3], 'down'],
  ['an older row', '4', [2, 3], 'up'],
  ['a row in view', '2', [2, 3], 'hidden'],
  ['a member of a block in view', '5', [3, 4], 'hidden'],
  ['a message of another chat', '9', [2, 3], 'hidden'],
  ['a list that shows nothing', '0', [], 'hidden'],
])('%s', (_name, id, visible, expected) => {
  expect(setUp(id, visible).look()).toBe(expected);
});

test('a voice message raises no pill', () => {
  expect(setUp('0', [2], 'media').look()).toBe('hidden');
});

test('it gives way to a toast', () => {
  const { look } = setUp('0', [2]);
  act(() => useChatToastStore.getState().show({ text: 'Hello' }));
  expect(look()).toBe('hidden');
  act(() => useChatToastStore.getState().dismiss());
  expect(look()).toBe('down');
});

// Message 5 sits in the block at row 4, hence the jump to 4. After the second jump no time passes:
// seeing row 4 has already ended the jump, so the pill is back as soon as the row leaves.
test('a jump hides it for two seconds, or until the row has been in view', () => {
  const { look, see, showRow, jump } = setUp('5', [0]);
  jump();
  expect(showRow).toHaveBeenCalledWith(4);
  act(() => jest.advanceTimersByTime(1999));
  expect(look()).toBe('hidden');
  act(() => jest.advanceTimersByTime(1));
  expect(look()).toBe('up');

  jump();
  see([4]);
  see([0]);
  expect(look()).toBe('up');
});

// toBe compares identity, so even an equal but new state object would fail. The second reporter
// unmounts without having reported anything.
test('neither the same rows again nor another list’s end changes what is visible', () => {
  const { see } = setUp('0', [2, 3]);
  const before = useVisibleMessagesStore.getState();
  see([2, 3]);
  renderHook(useVisibleRowsReport).unmount();
  expect(useVisibleMessagesStore.getState()).toBe(before);
});
