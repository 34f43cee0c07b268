/*
 * Drives whole conversations through a fake socket and checks when suggested replies are
 * requested, held, shown or dropped. Chips are read from each chat's own store, cards from the one
 * store that chats share, so focus decides whose cards are visible. Page fields are set before a
 * chat opens, because they choose between chips, cards and smart replies. The last tests call the
 * frame parser and the exit helper directly.
 */
import type { Conversation } from '@/screens/chat/Conversation';
import { ChatRig, pass } from '@/testing/chatRig';
import { readReplyFrame } from './replyFrames';
import { afterInlineSuggestionExit, useStorySuggestionsStore } from './storySuggestionsStore';

jest.mock('@/services/socket/socketConnection', () => require('@/testing/fakeSocketConnection'));

let rig: ChatRig;
beforeEach(() => {
  rig = new ChatRig();
});
afterEach(() => rig.close());

const suggest = (data: object) =>
  rig.wire.deliver('chat:replyGenerationResponse', { success: true, data });
const requests = () => rig.sent('chat:generateReplies').length;
const stateOf = ({ suggestions }: Conversation) => suggestions.store.getState();
const cards = () => useStorySuggestionsStore.getState().suggestions.map(({ body }) => body);

test('chips are asked for once, and those for an earlier turn are refused', async () => {
  const meera = await rig.open();
  meera.suggestions.fetchSuggestions();
  meera.suggestions.fetchSuggestions();
  rig.say(meera, 'hi');
  // The user's turn cleared the outstanding request, so the reply to it is refused even though the
  // bot has finished. The refusal still ends loading, which lets the next fetch go out.
  rig.answer(['hello']);
  suggest({ replies: ['stale'] });
  expect([requests(), stateOf(meera).messageSuggestions]).toEqual([1, []]);

  meera.suggestions.fetchSuggestions();
  // A frame naming another bot is ignored before it touches any state, so loading goes on.
  suggest({ slug: 'pip', replies: ['not ours'] });
  expect(stateOf(meera).isLoadingSuggestions).toBe(true);
  suggest({ replies: ['fresh'] });
  expect(stateOf(meera)).toMatchObject({
    messageSuggestions: ['fresh'],
    isLoadingSuggestions: false,
  });
});

describe('pushed cards', () => {
  beforeEach(() => {
    rig.pageFields = { bot_type: 'story' };
  });

  test('wait for the first page and for the answer; the latest ones show', async () => {
    // Mounted without waiting for the page: the pushed frame is held until initializing ends.
    const story = rig.mount();
    suggest({ slug: 'meera', replies: ['opening'] });
    await pass();
    expect(cards()).toEqual(['opening']);

    rig.say(story, 'go');
    suggest({ slug: 'meera', replies: ['first'] });
    // Only one frame is held, so the second replaces the first while the turn is pending.
    suggest({ slug: 'meera', replies: ['second'] });
    expect(cards()).toEqual([]);
    rig.answer(['on it goes']);
    expect(cards()).toEqual(['second']);
  });

  test('wait until the list has told a staged opening, and are owed to who left before', async () => {
    rig.pageFields = {
      bot_type: 'challenger',
      reply_generation_layout: 'user-inline',
      disable_input: true,
    };
    rig.store('meera', 'scene', 'A shore');
    rig.store('meera', 'bot', 'Who goes there?');
    const { chat, suggestions } = await rig.open();
    suggest({ slug: 'meera', replies: ['pushed'] });
    expect(cards()).toEqual([]);
    // Blur drops the held frame but remembers that there was one. With typing disabled, the next
    // focus therefore asks for replies, which makes the single request.
    chat.blur();
    chat.focus();
    expect(requests()).toBe(1);
    // A requested frame is held as well while the staged opening is untold.
    suggest({ replies: ['asked for'] });
    expect(cards()).toEqual([]);
    suggestions.noteOpeningTold();
    expect(cards()).toEqual(['asked for']);
  });

  test.each([
    [true, 1],
    [false, 0],
  ])(
    'come back with the focus, or are asked for where typing is off: %s',
    async (disable_input, asked) => {
      rig.pageFields = { bot_type: 'story', disable_input };
      const { chat } = await rig.open();
      suggest({ slug: 'meera', replies: ['opening'] });
      useStorySuggestionsStore.getState().setDismissed(true);
      chat.blur();
      expect(cards()).toEqual([]);
      // The saved cards are put back together with their `dismissed` flag; going through
      // `setSuggestions` would have reset it to false.
      chat.focus();
      expect(cards()).toEqual(['opening']);
      expect([useStorySuggestionsStore.getState().dismissed, requests()]).toEqual([true, 0]);

      chat.blur();
      // The answer makes the saved cards unfit, so focus finds nothing to restore. Only a chat
      // that takes no typing then asks for new ones.
      rig.answer(['on it goes']);
      chat.focus();
      expect([cards(), requests()]).toEqual([[], asked]);
    },
  );

  test('that come again leave what the user has put away, and those of an older message never show', async () => {
    const [opening] = rig.store('meera', 'bot', 'Hello');
    const push = () =>
      suggest({ slug: 'meera', message_id: opening?.message_id, replies: ['to the opening'] });
    const story = await rig.open();
    push();
    useStorySuggestionsStore.getState().setDismissed(true);
    // The opening is still the newest row and its replies were shown already, so the repeat is
    // dropped. Showing it again would clear `dismissed`.
    push();
    expect(useStorySuggestionsStore.getState().dismissed).toBe(true);

    rig.say(story, 'go');
    // Held during the turn, then discarded: after the answer the opening is no longer at place 0.
    push();
    rig.answer(['on it goes']);
    expect(cards()).toEqual([]);
  });

  test('go with what was said elsewhere, whose own may come before its rows', async () => {
    const [opening] = rig.store('meera', 'bot', 'Hello');
    await rig.open();
    suggest({ slug: 'meera', message_id: opening?.message_id, replies: ['to the opening'] });
    const [, answer] = rig.store('meera', 'bot', 'one', 'two');
    const push = () => suggest({ slug: 'meera', message_id: answer?.message_id, replies: ['new'] });
    // The row is not loaded yet, so its place is -1, which does not count as out of date.
    push();
    rig.wire.connect();
    await pass();
    expect(cards()).toEqual([]);
    // The same id is accepted again because withdrawing the cards also forgot which message had
    // been answered.
    push();
    expect(cards()).toEqual(['new']);
  });

  test('never show in the chat that lies above', async () => {
    const story = await rig.open();
    rig.say(story, 'go');
    suggest({ slug: 'meera', replies: ['held'] });
    // Leaving drops the held frame; otherwise the end of the turn could put it into the shared
    // store under the other chat.
    story.chat.blur();
    await rig.open('pip');
    rig.answer(['on it goes']);
    expect(cards()).toEqual([]);
  });
});

describe('a smart-reply chat', () => {
  beforeEach(() => {
    // Room for two picks: 1 + 0 and 1 + 1 are below 3, but 1 + 2 is not.
    rig.pageFields = { auto_reply_generation_limit: 3, n_user_message: 1 };
  });

  async function afterFirstPick(): Promise<Conversation> {
    const kabir = await rig.open();
    suggest({ replies: ['yes'] });
    kabir.input.handleSuggestionSelect('yes');
    await pass(2500);
    // Opening the chat made the one request. After the pick, loading stays on while the bot's
    // answer is awaited, and the next request waits for it too.
    expect([requests(), stateOf(kabir).isLoadingSuggestions]).toEqual([1, true]);
    return kabir;
  }

  test('asks after each answer until its limit', async () => {
    const kabir = await afterFirstPick();
    rig.answer(['and?']);
    suggest({ replies: ['no'] });
    kabir.input.handleSuggestionSelect('no');
    // The second pick reaches the limit, so it starts no loading, and the answer that follows
    // triggers no third request.
    expect([kabir.suggestions.isSmartReplyMode, stateOf(kabir).isLoadingSuggestions]).toEqual([
      false,
      false,
    ]);
    await pass(2500);
    rig.answer(['well']);
    expect(requests()).toBe(2);
  });

  test.each([
    ['a failed answer', () => rig.fail(500)],
    ['no answer', () => pass(60_000)],
  ])('asks after %s too', async (_name, endTurn) => {
    await afterFirstPick();
    // Either ending has to settle the pending turn, since a request is made only when nothing is
    // being generated.
    await endTurn();
    expect(requests()).toBe(2);
  });

  test('asks when it has the focus again', async () => {
    const { chat } = await afterFirstPick();
    chat.blur();
    rig.answer(['and?']);
    // The request is already marked as wanted, but it stays unsent until the chat has the focus.
    expect(requests()).toBe(1);
    chat.focus();
    expect(requests()).toBe(2);
  });

  test('asks when there is a connection, and is not locked for ever', async () => {
    rig.wire.drop();
    const kabir = await rig.open();
    // The 20,000 ms limit runs from the request, not from its sending, so connecting 1 ms before
    // the end does not extend it.
    await pass(19_999);
    rig.wire.connect();
    // A second connection sends nothing, because the request is no longer unsent.
    rig.wire.connect();
    expect([requests(), stateOf(kabir).isLoadingSuggestions]).toEqual([1, true]);
    await pass(1);
    expect(stateOf(kabir)).toMatchObject({ isLoadingSuggestions: false, haveFailed: true });
  });

  test('takes typed lines for picks while there is nothing to pick', async () => {
    const kabir = await rig.open();
    rig.wire.deliver('chat:replyGenerationResponse', { success: false });
    expect(stateOf(kabir).haveFailed).toBe(true);
    // With no chips to choose from, the typed line counts as a pick, and its answer leads to the
    // second request.
    rig.say(kabir, 'hi');
    rig.answer(['hello']);
    expect([stateOf(kabir).smartReplyPicks, requests()]).toEqual([1, 2]);
    suggest({ replies: ['yes'] });
    expect(stateOf(kabir)).toMatchObject({ haveFailed: false, messageSuggestions: ['yes'] });
  });
});

// The outermost list wins, whitespace collapses, and entries that are not text or are blank fall
// out. A blank string does not count as a level, so the second case reads on down to the innermost
// one.
test.each([
  [{ replies: [' a \n b ', 5, ' '], data: { replies: ['inner'] } }, ['a b']],
  [{ replies: ' ', data: { data: { replies: 'one' } } }, ['one']],
  [null, []],
])('the texts of %j', (frame, texts) => {
  expect(readReplyFrame(frame).texts).toEqual(texts);
});

test('the first three well-formed cards are labelled by their place', () => {
  const card = (body: string, rest = {}) => ({ title: 'T', body, ...rest });
  // A label outside A to C or a missing title rejects a card. Labels then follow position, so the
  // card sent as C becomes A, and the fourth valid card is cut off.
  const suggestions = [
    card('skipped', { label: 'D' }),
    card('a', { label: 'C', id: 'own' }),
    { body: 'no title' },
    ...['b', 'c', 'd'].map((body) => card(body)),
  ];
  expect(readReplyFrame({ data: { suggestions, replies: ['x'], message_id: 5 } })).toMatchObject({
    anchorMessageId: '5',
    cards: [
      { id: 'own', label: 'A', body: 'a' },
      { id: 'id2', label: 'B', body: 'b' },
      { id: 'id3', label: 'C', body: 'c' },
    ],
  });
});

test("work waits for the cards' exit, unless it is called off", () => {
  const { setExiting } = useStorySuggestionsStore.getState();
  const [kept, calledOff] = [jest.fn(), jest.fn()];
  setExiting(true);
  afterInlineSuggestionExit(kept);
  afterInlineSuggestionExit(calledOff)();
  expect(kept).not.toHaveBeenCalled();
  setExiting(false);
  // The listener unsubscribes before it runs the work, so a second end of the exit does not repeat
  // it.
  setExiting(false);
  expect([kept.mock.calls.length, calledOff.mock.calls.length]).toEqual([1, 0]);
});
