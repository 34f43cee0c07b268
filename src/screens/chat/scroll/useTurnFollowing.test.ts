/*
 * Runs useTurnFollowing against a fake list on a fake clock and compares the scrolls it asks for,
 * written as strings. open returns a handle that keeps the current inputs and rerenders the hook
 * with changes to them. send and answer first call the hook's callback and then add the row,
 * because the hook decides whether to follow before the row is rendered. Reading the scrolls also
 * empties the record, so each expectation covers just the time since the last one. The suggestion
 * store is the real one, shared by the tests.
 */
import { act, renderHook } from '@testing-library/react';
import { Platform } from 'react-native';
import { keyboard } from '@/platform/input/keyboard';
import { fakeFollowedList } from '@/testing/followedList';
import { useStorySuggestionsStore } from '../replies/storySuggestionsStore';
import { type TurnFollowingInputs, useTurnFollowing } from './useTurnFollowing';

// With the screen in focus throughout, visibility of suggestions depends on the store alone, and
// no navigator is needed.
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

const FRAME = 16;
/**
 * Offset 0 is the newest end. In the other strings a row number is an index in messages, newest
 * first: after a line and its answer, row 0 is the answer and row 1 the line.
 */
const TO_END = 'glide to 0';
const user = (id: string) => ({ id, isUser: true, fromBot: false });
const bot = (id: string) => ({ id, isUser: false, fromBot: true });
const suggestions = () => useStorySuggestionsStore.getState();
/**
 * act flushes the rerender and its layout effect, so the hook has seen the suggestions when this
 * returns.
 */
const showSuggestions = () =>
  act(() => suggestions().setSuggestions('m', [{ id: 'a', label: 'A', title: '', body: 'Go' }]));

function open(first: Partial<TurnFollowingInputs> = {}) {
  const { list, takeScrolls, dragTo } = fakeFollowedList();
  let inputs: TurnFollowingInputs = {
    messages: [bot('opening')],
    readerScrollEnabled: false,
    isTyping: false,
    keyboardDismissOnMessageTurn: false,
    isLoadingInlineSuggestions: false,
    ...first,
  };
  const hook = renderHook((props) => useTurnFollowing(list, props), { initialProps: inputs });
  const change = (changes: Partial<TurnFollowingInputs>) => {
    // Kept for the next call, so that changes add up and send and answer put their row on top of
    // the latest messages.
    inputs = { ...inputs, ...changes };
    hook.rerender(inputs);
  };
  const following = () => hook.result.current;

  return {
    following,
    change,
    dragTo,
    tracker: list.tracker,
    close: hook.unmount,
    // With 0 the clock stands still, which shows what was scrolled straight away.
    scrollsWithin(ms: number) {
      jest.advanceTimersByTime(ms);
      return takeScrolls();
    },
    // A second send needs an id of its own: the hook ignores a user row whose id it has already
    // handled.
    send(id = 'line') {
      following().beforeSend();
      change({ messages: [user(id), ...inputs.messages] });
    },
    answer(id = 'answer', completed = true) {
      following().onResponseLanded(completed);
      change({ messages: [bot(id), ...inputs.messages] });
    },
  };
}

const openStory = (first?: Partial<TurnFollowingInputs>) =>
  open({ readerScrollEnabled: true, ...first });

// The store outlives a test, so it is reset before each one.
beforeEach(() => {
  jest.useFakeTimers();
  suggestions().reset();
});
// Restoring also undoes the keyboard spies and the replaced Platform.OS.
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

describe('a new line of the user', () => {
  test('brings a plain chat down from anywhere; one that was there at the opening does not', () => {
    // The hook takes the row on top at mount as handled, so 'pending' starts nothing.
    const chat = open({ messages: [user('pending')] });
    chat.dragTo(900);
    expect(chat.scrollsWithin(1000)).toEqual([]);
    chat.send();
    expect(chat.scrollsWithin(1000)).toEqual([TO_END]);
  });

  test('is followed in a plain chat though the last answer has just stopped the way down', () => {
    const chat = open();
    chat.send();
    expect(chat.scrollsWithin(FRAME)).toEqual([TO_END]);
    chat.answer();
    // No drag has begun, so this is the list moving by itself: it is at 300 while the first way
    // down still counts as under way. followUserTurn clears that before it scrolls again.
    chat.tracker.handleScroll({ nativeEvent: { contentOffset: { y: 300 } } });
    chat.send('next');
    expect(chat.scrollsWithin(FRAME)).toEqual([TO_END]);
  });

  // The last column is what follows the first scroll. The second is due 200 ms after a first one
  // made within 16 ms, so it falls inside the next 200 ms unless a drag or the unmount calls it
  // off.
  test.each([
    ['twice', () => {}, [TO_END]],
    ['once when a drag comes between', (chat: ReturnType<typeof open>) => chat.dragTo(30), []],
    ['once when the chat closes', (chat: ReturnType<typeof open>) => chat.close(), []],
  ])('is followed in a story %s', (_name, meanwhile, second) => {
    const chat = openStory();
    chat.send();
    expect(chat.scrollsWithin(FRAME)).toEqual([TO_END]);
    meanwhile(chat);
    expect(chat.scrollsWithin(200)).toEqual(second);
  });

  test('waits for the keyboard that it dismisses, then for a leaving suggestion', () => {
    // Takes the listener that the hook registers, so that the test itself decides when the
    // keyboard is gone.
    let hide = (_height: number) => {};
    jest.spyOn(keyboard, 'isVisible').mockReturnValue(true);
    jest.spyOn(keyboard, 'addListener').mockImplementation((_event, listener) => {
      hide = listener;
      return () => {};
    });
    const chat = openStory({ keyboardDismissOnMessageTurn: true });
    suggestions().setExiting(true);
    chat.send();
    expect(chat.scrollsWithin(1000)).toEqual([]);
    hide(0);
    expect(chat.scrollsWithin(1000)).toEqual([]);
    suggestions().setExiting(false);
    // One scroll and not the usual two of a story: a suggestion was leaving when the turn began,
    // and followUserTurn then skips the second.
    expect(chat.scrollsWithin(1000)).toEqual([TO_END]);
  });
});

test('an answer that is quicker than the leaving suggestions is shown after them, with its own', () => {
  const chat = open();
  suggestions().setExiting(true);
  chat.send();
  chat.answer();
  showSuggestions();
  expect(chat.scrollsWithin(1000)).toEqual([]);
  suggestions().setExiting(false);
  // Sets leave order and repeats out of the comparison. Row 1 is the user's line, just below the
  // answer.
  expect(new Set(chat.scrollsWithin(1000))).toEqual(new Set([TO_END, 'glide to row 1']));
});

describe('a story’s turn', () => {
  // The 1000 ms use up both scrolls of the sent line, so what a test reads later belongs to the
  // answer.
  function begun() {
    const chat = openStory();
    chat.send();
    chat.scrollsWithin(1000);
    return chat;
  }

  test('pins the user’s row until the answer’s height has settled', () => {
    const chat = begun();
    chat.answer();
    chat.following().onStoryRowHeight?.('answer', 300);
    expect(chat.scrollsWithin(FRAME)).toEqual(['glide to row 1']);
    expect(chat.scrollsWithin(240 - FRAME)).toEqual([]);
    // Counted from the answer, the height changes at 240 ms and the jumps fall at 600 and 960 ms,
    // each 360 ms after the step before it. Then the list is left alone.
    chat.following().onStoryRowHeight?.('answer', 700);
    expect(chat.scrollsWithin(359)).toEqual([]);
    expect(chat.scrollsWithin(1)).toEqual(['jump to row 1']);
    expect(chat.scrollsWithin(360)).toEqual(['jump to row 1']);
    expect(chat.scrollsWithin(5000)).toEqual([]);
  });

  test('glides once however many frames it has, and settles without heights too', () => {
    const chat = begun();
    chat.answer('first', false);
    expect(chat.scrollsWithin(120)).toEqual(['glide to row 1']);
    chat.answer('second');
    expect(chat.scrollsWithin(1079)).toEqual([]);
    // The second part pushes the user's line from row 1 to row 2. The pin stays with the line, so
    // the index changes without another glide.
    expect(chat.scrollsWithin(5000)).toEqual(['jump to row 2', 'jump to row 2']);
  });

  test('that replaces the last answer, whose rows leave as it begins, pins its own first row', () => {
    const chat = openStory({ messages: [bot('old'), user('line'), bot('opening')] });
    // The old answer is still on top here and is replaced only by the next change. No user row has
    // begun a turn, so the target is the new answer at row 0, not the line at row 1.
    chat.following().onResponseLanded(true);
    chat.change({ messages: [bot('new'), user('line'), bot('opening')] });
    expect(chat.scrollsWithin(120)).toEqual(['glide to row 0']);
  });

  test.each([
    ['keeps its first row in view', () => {}, 'glide to row 1'],
    [
      'is left for its end by a reader who went there',
      (chat: ReturnType<typeof open>) => chat.dragTo(40),
      TO_END,
    ],
  ])('%s when suggestions come later', (_name, meanwhile, scroll) => {
    const chat = begun();
    chat.answer();
    // Lets the turn run out, so that the suggestions meet a settled list.
    chat.scrollsWithin(5000);
    meanwhile(chat);
    showSuggestions();
    expect(chat.scrollsWithin(0)).toEqual([scroll]);
  });

  test('that nobody asked for pins its own first row', () => {
    const chat = openStory();
    chat.answer('first', false);
    chat.answer('second');
    // Without a line of the user the answer's own first part is the target: 'second' is row 0 and
    // 'first' row 1.
    expect(chat.scrollsWithin(120)).toEqual(['glide to row 1']);
  });

  test('begun by the continue button goes to the end, then pins its first row', () => {
    const chat = openStory();
    // Scrolls to the end at once, but only with reader scrolling enabled, hence the story.
    chat.following().beforeContinue();
    chat.answer();
    expect(chat.scrollsWithin(120)).toEqual([TO_END, 'glide to row 0']);
  });

  test.each([
    ['before sending', ['drag', 'send', 'type', 'answer']],
    ['before the answer', ['send', 'drag', 'type', 'answer']],
    ['while it grows', ['send', 'answer', 'drag', 'type']],
  ] as const)('leaves a reader alone who scrolled up %s', (_name, steps) => {
    const chat = openStory();
    const actions = {
      ...chat,
      drag: () => chat.dragTo(500),
      type: () => chat.change({ isTyping: true }),
    };
    // The clock has not moved when the drag comes, so a scroll from send is still waiting and
    // finds the list touched. With the drag first, beforeSend already sees somebody reading back.
    for (const step of steps) actions[step]();
    expect(chat.scrollsWithin(5000)).toEqual([]);
  });

  test('leaves a reader alone who is on their way up as it lands, and is taken up by who is back', () => {
    const chat = begun();
    const nativeEvent = { contentOffset: { y: 350 } };
    // The drag has no end yet, so the first part lands while the finger is still on the list.
    chat.tracker.handleScrollBeginDrag();
    chat.tracker.handleScroll({ nativeEvent });
    chat.answer('first', false);
    expect(chat.scrollsWithin(2000)).toEqual([]);
    chat.tracker.handleScrollEndDrag({ nativeEvent });
    chat.dragTo(0);
    chat.answer('second');
    expect(chat.scrollsWithin(120)).toEqual(['glide to row 2']);
  });

  test.each([
    ['a line', ['send', 'answer'], ['glide to row 1']],
    ['a line of somebody who has read on', ['readOn', 'send', 'answer'], ['glide to row 1']],
    ['the continue button', ['continue', 'answer'], [TO_END, 'glide to row 0']],
    ['a regeneration further down', ['readOn', 'regenerate', 'answer'], ['glide to row 0']],
    ['nothing of the user’s', ['answer'], ['glide to row 0']],
  ] as const)(
    'begun by %s is followed from far up, where the app itself had placed the list',
    (_name, steps, scrolls) => {
      const chat = openStory();
      const actions = {
        ...chat,
        // From 900 to 400 is towards the newest end, so this reader does not count as reading
        // back.
        readOn: () => chat.dragTo(400),
        continue: () => chat.following().beforeContinue(),
        regenerate: () => chat.following().beforeRegenerate(),
      };
      // Moves the list up in the tracker without a drag, which is why the turns below are still
      // followed. A line gives no scroll to the end here, as its answer lands before the waiting
      // frame runs.
      chat.following().onAnchored(900);
      for (const step of steps) actions[step]();
      expect(chat.scrollsWithin(120)).toEqual(scrolls);
    },
  );

  test('that lands while a suggestion leaves is taken up afterwards', () => {
    const chat = begun();
    suggestions().setExiting(true);
    chat.answer();
    expect(chat.scrollsWithin(5000)).toEqual([]);
    suggestions().setExiting(false);
    expect(chat.scrollsWithin(120)).toEqual(['glide to row 1']);
  });

  test('holds the list against new suggestions, but not against the bulb', () => {
    const chat = begun();
    chat.answer();
    // Takes the glide but stops before the turn has settled, so the pin still holds when the
    // suggestions appear.
    chat.scrollsWithin(120);
    showSuggestions();
    chat.following().onContentHeight();
    expect(chat.scrollsWithin(FRAME)).toEqual([]);
    chat.following().onBulbEngage();
    // The lone scroll in 5000 ms also shows that the pin is given up: no jump back to the row
    // follows.
    expect(chat.scrollsWithin(5000)).toEqual([TO_END]);
  });

  test('shows its end above a panel that is asked for meanwhile; a later one moves nothing', () => {
    const chat = begun();
    chat.answer();
    chat.scrollsWithin(120);
    // Asked for 120 ms into the turn, before it has settled.
    chat.following().onPanelRequest();
    expect(chat.scrollsWithin(5000)).toEqual([TO_END]);
    chat.following().onPanelRequest();
    expect(chat.scrollsWithin(5000)).toEqual([]);
  });
});

describe('typing', () => {
  test('is followed twice, unless the user scrolls away meanwhile', () => {
    const chat = open();
    chat.change({ isTyping: true });
    expect([chat.scrollsWithin(80), chat.scrollsWithin(420)]).toEqual([[TO_END], [TO_END]]);

    chat.change({ isTyping: false });
    chat.change({ isTyping: true });
    chat.dragTo(400);
    // Back at the end, and still not followed: what counts is that the list was dragged since the
    // typing began, not where it rests.
    chat.dragTo(0);
    expect(chat.scrollsWithin(1000)).toEqual([]);
  });

  test.each([
    ['ios', [TO_END]],
    ['android', []],
  ] as const)('on %s is followed at its layout: %j', (system, scrolls) => {
    // Set before the hook mounts, as its layout effect reads the platform.
    jest.replaceProperty(Platform, 'OS', system);
    const chat = open();
    chat.change({ isTyping: true });
    chat.following().onTypingLayout();
    // Just one frame is watched, because the scrolls of followTyping come on both systems and
    // start later. The second layout of the same typing finds the request already used up.
    expect(chat.scrollsWithin(FRAME)).toEqual(scrolls);
    chat.following().onTypingLayout();
    expect(chat.scrollsWithin(FRAME)).toEqual([]);
  });
});

describe('suggestions', () => {
  test('near the bottom are followed as they appear and while they grow', () => {
    const chat = open();
    showSuggestions();
    chat.following().onContentHeight();
    chat.following().onContentHeight();
    expect(chat.scrollsWithin(5000)).toEqual([TO_END, TO_END, 'jump to 0', 'jump to 0']);
  });

  test.each([
    ['a drag', (chat: ReturnType<typeof open>) => chat.dragTo(40)],
    ['a send', (chat: ReturnType<typeof open>) => chat.following().beforeSend()],
    ['an opening’s anchor', (chat: ReturnType<typeof open>) => chat.following().onAnchored(400)],
    ['their dismissal', () => act(() => suggestions().setDismissed(true))],
    ['1200 ms', () => jest.advanceTimersByTime(1201)],
  ])('are no longer followed after %s', (_name, meanwhile) => {
    const chat = open();
    showSuggestions();
    // Takes the scroll of their appearance without moving the clock, so the limit of 1200 ms has
    // not begun to run down.
    chat.scrollsWithin(0);
    meanwhile(chat);
    chat.following().onContentHeight();
    expect(chat.scrollsWithin(5000)).toEqual([]);
  });

  test.each([
    ['is being dragged', undefined, []],
    ['glides on after a flick', 2, []],
    ['has come to rest', 0, [TO_END]],
  ])('near the bottom are followed only if the list rests: it %s', (_name, speed, scrolls) => {
    const chat = open();
    const nativeEvent = { contentOffset: { y: 25 }, velocity: { y: speed } };
    chat.tracker.handleScrollBeginDrag();
    chat.tracker.handleScroll({ nativeEvent });
    // Without a speed the drag never ends. The offset is 25 in all three cases, so only the
    // movement differs.
    if (speed !== undefined) chat.tracker.handleScrollEndDrag({ nativeEvent });
    showSuggestions();
    expect(chat.scrollsWithin(5000)).toEqual(scrolls);
  });

  test('far up are followed only when the bulb asked for them', () => {
    const chat = open();
    chat.dragTo(600);
    showSuggestions();
    expect(chat.scrollsWithin(5000)).toEqual([]);

    // Emptied first, so that the next suggestions count as newly shown. The bulb comes after this,
    // since a render with nothing visible or loading would release it.
    act(() => suggestions().clear());
    chat.following().onBulbEngage();
    chat.change({ isLoadingInlineSuggestions: true });
    expect(chat.scrollsWithin(5000)).toEqual([TO_END]);
    showSuggestions();
    chat.following().onContentHeight();
    expect(chat.scrollsWithin(FRAME)).toEqual([TO_END, TO_END]);
  });
});
