/*
 * Renders the real message list in a DOM with fake timers and reads back what a user would see.
 * `conversation` and `opening` make the rows, `showList` mounts them, `wait` moves the clock and
 * `shown` turns the page into a short string such as "<scene3>…". Most of the tests follow a
 * staged opening through its timing, karaoke, paging and day label. The rest cover bubbles, long
 * presses, addresses and the play guide.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { makeMutable } from 'react-native-reanimated';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { rowsFrom } from '@/testing/chatRows';
import { ChatThemeProvider } from '@/theme/ChatThemeProvider';
import { defaultChatFlags } from '../messages/chatFlags';
import { markAnimationBlock } from '../messages/intro';
import { MessageList } from './MessageList';
import type { MessageListProps } from './messageListProps';

/**
 * Given up front, so the safe area provider need not wait for a measurement before it draws its
 * children.
 */
const METRICS = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function showList(first: Partial<MessageListProps>) {
  const base = {
    messages: [],
    flatListRef: createRef<never>(),
    bot: {},
    chatFlags: defaultChatFlags,
  };
  // Later props win: each update is laid over the first props, not over the update before it, so a
  // prop given in one update is gone in the next unless it is repeated.
  const list = (props: Partial<MessageListProps>) => (
    <SafeAreaProvider initialMetrics={METRICS}>
      <NavigationContainer>
        <ChatThemeProvider>
          <MessageList {...base} {...first} {...props} />
        </ChatThemeProvider>
      </NavigationContainer>
    </SafeAreaProvider>
  );
  const { rerender, unmount } = render(list({}));
  return { unmount, update: (props: Partial<MessageListProps>) => rerender(list(props)) };
}

/** The rows on the page from top to bottom, with "…" for the dots. */
function shown(): string {
  const list = screen.getByTestId('message_list');
  // The dots are given text in a copy, because changing the nodes that React owns would disturb
  // later renders.
  const copy = list.cloneNode(true) as HTMLElement;
  for (const dots of copy.querySelectorAll('[data-testid="typing_indicator"]'))
    dots.textContent = '…';
  // Keeps just the bracketed texts and the dots, so times, labels and buttons do not matter. An
  // empty list gives "".
  return (copy.textContent?.match(/<[^>]+>|…/g) ?? []).join('');
}

/** Each timer is set by the render that the one before it causes. */
function wait(ms: number) {
  // Steps of 50 ms round the time up, so 60 would advance 100, and 0 advances nothing.
  for (let left = ms; left > 0; left -= 50) act(() => jest.advanceTimersByTime(50));
}

let conversations = 0;

/** Rows with ids of their own, newest first, that read "<bot0>". */
function conversation(senders: string) {
  // The counter goes into the id but not into the text, so whatever is remembered by id in one
  // test cannot touch the next, and the texts stay the same to compare.
  conversations += 1;
  return rowsFrom(senders).map((row) => ({
    ...row,
    id: `${conversations}-${row.id}`,
    text: `<${row.text}${row.id}>`,
  }));
}

/**
 * Index 3 is the scene, the oldest row, so the block covers all four rows.
 */
const opening = (shouldAnimate = true) =>
  markAnimationBlock(conversation('bot bot system scene'), 3, shouldAnimate);

const NARRATION = '<scene3><system2>';
const WHOLE = `${NARRATION}<bot1><bot0>`;

describe('an opening', () => {
  test('is written turn by turn, and only once', () => {
    const messages = opening();
    const onAllRevealed = jest.fn();
    const { unmount } = showList({ messages, onAllRevealed });

    // Added up, the looks are at 0, 50, 800, 850, 900 and 1650 ms. The dots are up by 50, the
    // first turn replaces them at 850, and the second turn comes at 1700, after one more step
    // below.
    const timeline = [0, 50, 750, 50, 50, 750].map((ms) => {
      wait(ms);
      return shown().replace(NARRATION, '|');
    });
    expect(timeline).toEqual(['|', '|…', '|…', '|<bot1>', '|<bot1>…', '|<bot1>…']);
    expect(onAllRevealed).not.toHaveBeenCalled();
    wait(50);
    expect(shown()).toBe(WHOLE);
    expect(onAllRevealed).toHaveBeenCalledTimes(1);

    unmount();
    showList({ messages, onAllRevealed });
    expect(shown()).toBe(WHOLE);
    // The second mount skips the staging but still reports the end, so a screen that waits for it
    // is not left waiting.
    expect(onAllRevealed).toHaveBeenCalledTimes(2);
  });

  test('that is not staged shows whole, and reports nothing', () => {
    const onAllRevealed = jest.fn();
    // Even with `onFirstTypingStart`, which holds the narration back in a staged opening,
    // everything is there from the first render.
    showList({ messages: opening(false), onAllRevealed, onFirstTypingStart: jest.fn() });
    expect(shown()).toBe(WHOLE);
    expect(onAllRevealed).not.toHaveBeenCalled();
  });

  test('of a challenge begins with the dots alone', () => {
    const onFirstTypingStart = jest.fn();
    // Passing `onFirstTypingStart` is what makes the difference here: without it the narration
    // stands from the start, as in the first test.
    showList({ messages: opening(), onFirstTypingStart });
    wait(50);
    expect(shown()).toBe('…');
    expect(onFirstTypingStart).toHaveBeenCalledTimes(1);
    wait(800);
    expect(shown()).toBe(`${NARRATION}<bot1>`);
  });

  test('begins anew after karaoke, unless it was over', () => {
    const onFirstBotRevealed = jest.fn();
    const { update } = showList({ messages: opening(), onFirstBotRevealed });
    // By 850 ms the first turn is up. Karaoke takes it away again, and the 2000 ms that follow
    // bring no turn.
    wait(850);
    update({ showKaraoke: true });
    wait(2000);
    expect(shown()).toBe(NARRATION);

    update({ showKaraoke: false });
    // The full 1700 ms are needed once more, which shows that the opening starts from its
    // beginning. Having finished, it stays whole when karaoke returns.
    wait(1700);
    update({ showKaraoke: true });
    expect(shown()).toBe(WHOLE);
    expect(onFirstBotRevealed).toHaveBeenCalledTimes(1);
  });

  test('shows its narration when karaoke closes without its exit', () => {
    // Stays at 0 for the whole test, as when karaoke closes without running its exit animation.
    const karaokeExitProgress = makeMutable(0);
    const { update } = showList({ messages: opening(), showKaraoke: true, karaokeExitProgress });
    // Matches part of the inline style, so a fade still under way, such as "opacity: 0.4", counts
    // as hidden too.
    const isHidden = () => screen.getByText('<system2>').closest('[style*="opacity: 0"]') !== null;
    expect(isHidden()).toBe(true);

    update({ showKaraoke: false });
    wait(100);
    expect(isHidden()).toBe(false);
  });

  test('loses no row with its head, and doubles none that a page brings again', () => {
    const messages = opening(false);
    // Row 0 is the head that carries the block's messages. Without it the others have to be drawn
    // as rows of their own.
    const { update } = showList({ messages: messages.slice(1) });
    expect(shown()).toBe(`${NARRATION}<bot1>`);

    // The older rows come back without their block mark, while the head still holds them. They
    // must be recognised by id, or each would appear twice.
    const unmarked = messages.slice(1).map((row) => ({ ...row, animationBlockId: undefined }));
    update({ messages: [...messages.slice(0, 1), ...unmarked] });
    expect(shown()).toBe(WHOLE);
  });

  test('has the day above its first turn, where the chat shows times', () => {
    // Index 1 is the block's oldest turn, so the day belongs between the narration and that turn.
    const rows = conversation('bot bot system scene').map((row, index) =>
      index === 1 ? { ...row, dateSeparatorLabel: '<Today>' } : row,
    );
    const { update } = showList({ messages: markAnimationBlock(rows, 3, false) });
    expect(shown()).toBe(`${NARRATION}<Today><bot1><bot0>`);

    // The default flags leave `showTimestamp` undefined, so the bot's type decides, and a role
    // play bot shows no day.
    update({ bot: { bot_type: 'role_play' } });
    expect(shown()).toBe(WHOLE);
  });
});

test('only the markdown of a story is drawn without a bubble', () => {
  const messages = conversation('bot bot').map((row, index) => ({
    ...row,
    modality: index === 0 ? 'markdown' : 'hologram',
  }));
  const { update } = showList({ messages, bot: { bot_type: 'story' } });
  expect(screen.getByTestId('story_turn').textContent).toBe('<bot0>');
  expect(screen.getByTestId('message_bubble_bot_1').textContent).toBe('<bot1>');

  update({ bot: { bot_type: 'role_play' } });
  expect(screen.queryByTestId('story_turn')).toBeNull();
});

test('a long press tells of its message, but not while a reply is made anew', async () => {
  const messages = conversation('bot').map((row) => ({ ...row, showDeleteButton: true }));
  const handleLongPressBotMessage = jest.fn();
  const { update } = showList({ messages, handleLongPressBotMessage, isRegenerating: true });
  const hold = async () => {
    fireEvent.mouseDown(screen.getByTestId('message_bubble_bot_0'));
    // The async form also lets promises settle between timers, which the plain advance does not.
    await act(() => jest.advanceTimersByTimeAsync(400));
    fireEvent.mouseUp(screen.getByTestId('message_bubble_bot_0'));
  };

  await hold();
  update({ isRegenerating: false });
  await hold();
  // The whole list of calls is compared, so the single entry also proves that the first hold,
  // during regeneration, reported nothing.
  expect(handleLongPressBotMessage.mock.calls).toEqual([
    ['<bot0>', expect.any(Object), true, messages[0]?.id, true],
  ]);
});

test.each([
  [true, 'https://example.com'],
  [false, undefined],
])('with formatting %s an address in a bubble opens %s', (prettyFormat, page) => {
  const messages = conversation('bot').map((row) => ({ ...row, text: 'example.com' }));
  showList({ messages, chatFlags: { ...defaultChatFlags, prettyFormat } });
  fireEvent.click(screen.getByText('example.com'));
  // Without formatting no iframe opens, and the optional chain then gives undefined, as the second
  // case expects.
  expect(document.querySelector('iframe')?.getAttribute('src')).toBe(page);
});

test.each([
  ['markdown', ' **Sail** ', ['Sail']],
  ['text', '**Sail**', ['**Sail**']],
  ['markdown', '  ', []],
])('a play guide of type %s and text "%s" reads %j', (type, description, texts) => {
  // The blank header label makes the card fall back to its own title, which is looked for below.
  const playGuideDoc = { header: { label: ' ' }, content: { type, description } };
  showList({ showPlayGuideCard: true, chatFlags: { ...defaultChatFlags, playGuideDoc } });
  // Copies of the text inside elements hidden from screen readers are left out, so a text drawn
  // twice is counted once.
  const seen = screen.queryAllByText(/Sail/, { ignore: '[aria-hidden] *' });
  expect(seen.map((text) => text.textContent)).toEqual(texts);
  // The title appears once with a description and not at all when the description is blank, so an
  // empty card is not drawn.
  expect(screen.queryAllByText('Play guide')).toHaveLength(texts.length);
});
