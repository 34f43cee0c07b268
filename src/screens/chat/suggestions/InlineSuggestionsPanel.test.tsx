/*
 * Drives the panel through the real suggestions store on fake timers. `showPanel` writes every
 * callback it wires into one list of strings, so a single comparison checks which ones ran, with
 * what and in which order. The first tests cover loading, picking and editing, and the last group
 * adds a real `SelectionHandoff` with a mocked host. The store outlives a test, which is why it is
 * reset before each one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { ChatThemeProvider } from '@/theme/ChatThemeProvider';
import { type StoryCard, useStorySuggestionsStore } from '../replies/storySuggestionsStore';
import { SelectionHandoff } from './handoff/SelectionHandoff';
import { InlineSuggestionsPanel, type InlineSuggestionsPanelProps } from './InlineSuggestionsPanel';

const store = useStorySuggestionsStore.getState;
const cards = (): StoryCard[] => [
  { id: 'a', label: 'A', title: 'The *door*', body: 'Open it' },
  { id: 'b', label: 'B', title: 'Wait', body: '' },
  { id: 'c', label: 'C', title: '', body: 'Run' },
];
/**
 * Repeated offers build new cards with the same ids, which is how the tests tell a new set from
 * the old one.
 */
const offer = (count = 3) => act(() => store().setSuggestions('turn', cards().slice(0, count)));
const tap = (label: string) => fireEvent.click(screen.getByLabelText(label));
const labels = () => screen.queryAllByRole('button').map((it) => it.getAttribute('aria-label'));
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * The asterisks are gone from the spoken label, and a card without a body gets no separator after
 * its title.
 */
const A = 'Story suggestion A: The door. Open it';
const B = 'Story suggestion B: Wait';

beforeEach(() => {
  jest.useFakeTimers();
  store().reset();
});
afterEach(() => jest.useRealTimers());

function showPanel(props: Partial<InlineSuggestionsPanelProps> = {}): string[] {
  const told: string[] = [];
  render(
    <InlineSuggestionsPanel
      isStory
      isMessageLayout={false}
      heading="Choose"
      onSendMessage={(text) => told.push(`send ${text}`)}
      onSuggestionEdit={(text) => told.push(`edit ${text}`)}
      onExitStart={(_height, duration) => told.push(`exit ${duration}`)}
      onPartialShrinkStart={(duration) => told.push(`shrink ${duration}`)}
      onPartialShrinkCancel={() => told.push('no shrink')}
      {...props}
    />,
    { wrapper: ChatThemeProvider },
  );
  return told;
}

test('placeholders take no taps, and the surplus ones leave before their room does', async () => {
  const told = showPanel({ isLoading: true });
  expect(labels()).toEqual(Array(3).fill('Loading story suggestion'));
  const [first] = screen.getAllByRole('button');
  if (first) fireEvent.click(first);

  offer(2);
  offer(1);
  // The surplus rows are still there at 179 ms and leave at 180 ms, when the shrink is announced.
  await wait(179);
  expect([told, labels().length]).toEqual([['no shrink'], 3]);
  await wait(1);
  expect(told).toEqual(['no shrink', 'shrink 180']);
  // The same DOM node is expected, so the placeholder has to turn into the card and not be
  // replaced by it.
  expect(screen.getByRole('button', { name: A })).toBe(first);
  expect(labels()).toEqual([A]);
});

test('two taps send once, and a new set with the same ids shows whole', () => {
  const told = showPanel();
  offer();
  // Both taps fall into one `act`, so the second comes before a new render. It is the cleared
  // store that turns it down, not a changed button.
  act(() => [B, A].forEach(tap));
  expect([told, labels()]).toEqual([['exit 220', 'send Wait'], []]);

  offer();
  expect(labels()).toEqual([A, B, 'Story suggestion C: Run']);
  const lineOf = (label: string) => screen.getByLabelText(label).parentElement?.className;
  // Equal classes show that B, picked from the last set, has kept no styling of its own.
  expect(lineOf(B)).toBe(lineOf(A));
  tap(A);
  expect(told.at(-1)).toBe('send Open it');
});

test('an edit sends nothing, and the rows fade', async () => {
  const told = showPanel({ isMessageLayout: true });
  offer();
  tap('Edit suggestion: Open it');
  // Three rows with an edit and a send button each: they are still mounted while they fade.
  expect(labels()).toHaveLength(6);
  await wait(400);
  expect([told, labels()]).toEqual([['edit Open it', 'exit 0', 'exit 150'], []]);
});

describe('a pick that waits for the host', () => {
  // Offers the cards and taps A, so a test starts with request '1' already made. `answer` plays
  // the host's reply to a request of the given number.
  function pickWithHost({ isSupported = true, isThere = true } = {}) {
    const handoff = new SelectionHandoff(isSupported);
    const host = { captureSelection: jest.fn(() => isThere), cancelSelection: jest.fn() };
    handoff.attach(host);
    const told = showPanel({
      onPrepareSelection: handoff.prepare,
      onCancelSelection: handoff.cancel,
    });
    offer();
    tap(A);
    const answer = (request: string) =>
      act(() => handoff.onNativeSelectionCaptured({ request, captured: true }));
    return { handoff, host, answer, sent: () => told.filter((it) => it.startsWith('send')) };
  }

  test('is the only one, and is sent once', () => {
    const { handoff, host, answer, sent } = pickWithHost();
    tap(B);
    // One call in all: the tap on B made no request while A was waiting.
    expect(host.captureSelection.mock.calls).toEqual([['1', 'inline-reply-source-a']]);
    expect(sent()).toEqual([]);
    answer('1');
    // The repeated answer must not send a second time.
    answer('1');
    expect([sent(), handoff.isActive.getState()]).toEqual([['send Open it'], true]);
  });

  // Each interruption leaves suggestions on offer at the end, so that B can be tapped. The
  // dismissal is therefore set and at once taken back, and the short change alone has to drop the
  // pick.
  test.each<[string, (handoff: SelectionHandoff) => void]>([
    ['a new set', () => offer()],
    ['a dismissal', () => act(() => [true, false].forEach(store().setDismissed))],
    ['a drag', (handoff) => handoff.cancel()],
  ])('is dropped by %s, and a later tap works', async (_name, interrupt) => {
    const { handoff, host, answer, sent } = pickWithHost();
    interrupt(handoff);
    await wait(300);
    expect(host.cancelSelection).toHaveBeenCalledTimes(1);
    tap(B);
    // This is a late answer to the dropped request; the tap on B made request '2'.
    answer('1');
    expect(sent()).toEqual([]);
    answer('2');
    expect(sent()).toEqual(['send Wait']);
  });

  test('goes without it after 300 ms', async () => {
    const { handoff, answer, sent } = pickWithHost();
    await wait(300);
    // The wait has already committed the pick, so the answer that follows changes nothing.
    answer('1');
    expect([sent(), handoff.isActive.getState()]).toEqual([['send Open it'], false]);
  });

  // `sent()` is read with no timer advanced, so the pick has to go through within the tap itself.
  test.each([{ isSupported: false }, { isThere: false }])('goes at once with %j', (host) => {
    expect(pickWithHost(host).sent()).toEqual(['send Open it']);
  });
});
