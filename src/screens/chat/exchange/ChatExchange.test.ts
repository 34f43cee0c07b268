/*
 * Plays whole conversations through a ChatRig on a fake socket connection and checks what is sent,
 * which rows show with which status and buttons, and what toasts the user gets. A test opens a
 * chat, says lines, and lets the rig answer, fail, lose lines or drop the connection. Time moves
 * by pass, so many limits are checked one millisecond early and then on the spot. The groups
 * follow a line's life: batching, answers, refused tokens, missing answers, chats that were left,
 * and the typing indicator.
 */
import { appState } from '@/platform/lifecycle/appState';
import { getDailyUserMessageCount, MMKV_KEYS, setItem } from '@/platform/storage/storage';
import { useChatToastStore } from '@/screens/chat/chatToastStore';
import { apiService } from '@/services/api/apiService';
import { AppEvents, appEventEmitter, emitContinueChatRemovedEvent } from '@/services/appEvents';
import { useChatListStore } from '@/services/chat/chatListStore';
import { ChatRig, pass, rowOf, textsOf } from '@/testing/chatRig';

// Jest lifts this above the imports, so the modules imported here already get the fake. The
// require sits inside the factory because the factory runs before this file's own imports are
// ready.
jest.mock('@/services/socket/socketConnection', () => require('@/testing/fakeSocketConnection'));

let rig: ChatRig;
// A new rig for each test keeps settings such as isDeaf and pageFields from reaching the next one.
beforeEach(() => {
  rig = new ChatRig();
});
afterEach(() => rig.close());

const NOT_SENT = 'Message not sent. Please try again.';
const chatToast = () => useChatToastStore.getState().current;

describe('batching', () => {
  test('lines leave together once the user has paused, typing included', async () => {
    const { input, chat } = await rig.open('meera', { sceneId: 4 });
    input.handleInputChange('  one ');
    input.handleSend();
    // The first send emptied the draft, so this one has nothing to add.
    input.handleSend();
    await pass(2000);
    input.handleSend('two');
    await pass(2000);
    input.handleInputChange('thr');
    // The typing at 4000 ms began the pause anew. The batch is due 2500 ms later, at 6500 ms, and
    // not 2500 ms after the second line.
    await pass(2499);
    expect(rig.sent()).toEqual([]);
    expect(chat.messages.map(({ status }) => status)).toEqual(['sent', 'sent']);

    await pass(1);
    expect(rig.sent()).toEqual([{ user_messages: ['one', 'two'], slug: 'meera', scene_id: 4 }]);
    expect(chat.messages.map(({ status }) => status)).toEqual(['delivered', 'delivered']);
    // Unfinished text holds the batch back, but is not part of it.
    expect(input.draft.getState().text).toBe('thr');
    expect(useChatListStore.getState()).toMatchObject({
      chatList: [{ slug: 'meera', last_message: 'two' }],
      totalMessages: { 7: 2 },
    });
  });

  test('losing the focus or the foreground sends at once', async () => {
    // Installed before the chat opens, so that the listeners it registers are caught and can be
    // called by hand below.
    const subscribe = jest.spyOn(appState, 'subscribe');
    const { input, chat } = await rig.open();
    input.handleSend('one');
    for (const [listener] of subscribe.mock.calls) listener('background');
    input.handleSend('two');
    chat.blur();
    // No time has passed, so neither line waited for the pause, and each left as a batch of its
    // own.
    expect(rig.sent().map(({ user_messages }) => user_messages)).toEqual([['one'], ['two']]);
  });

  test('offline lines wait for the connection', async () => {
    const meera = await rig.open();
    rig.wire.drop();
    rig.say(meera, 'one', 'two');
    // Longer than the minute after which an unanswered line is looked up, which shows that waiting
    // offline does not use up that time.
    await pass(90_000);
    expect(rowOf(meera, 'one')?.status).toBe('sent');

    rig.wire.connect();
    expect([rowOf(meera, 'one')?.status, rig.appToasts]).toEqual(['delivered', []]);
  });

  test('lines count for the day once the server has them, and never when they were lost', async () => {
    setItem(MMKV_KEYS.USER_ID, 'a writer');
    const meera = await rig.open();
    rig.say(meera, 'one', 'two');
    expect(getDailyUserMessageCount()).toBe(0);
    rig.answer(['hello']);
    // Both lines of the batch count with the one answer.
    expect(getDailyUserMessageCount()).toBe(2);

    rig.say(meera, 'stored, and answered late');
    // With no answer, the look into the history after a minute finds the line stored and counts
    // it. The late answer below must not count it a second time, hence still 3 at the end.
    await pass(60_000);
    expect(getDailyUserMessageCount()).toBe(3);
    rig.answer(['here']);
    rig.isDeaf = true;
    rig.say(meera, 'lost');
    await pass(70_000);
    expect([getDailyUserMessageCount(), rig.appToasts]).toEqual([3, [NOT_SENT]]);
  });

  test('a batch that the queue has no room for is reported', async () => {
    const meera = await rig.open();
    rig.wire.drop();
    // Nothing leaves while the connection is down, so the queue fills up. One toast is expected
    // for the fifty lines.
    for (let line = 1; line <= 50; line += 1) rig.say(meera, `line ${line}`);
    expect(rig.appToasts).toEqual([NOT_SENT]);
  });
});

describe('answers', () => {
  test('buttons, toast and the end of the turn come with the last frame', async () => {
    const meera = await rig.open();
    const landed = jest.fn();
    meera.onResponseLanded(landed);
    // A turn of three messages: the first frame brings one, so the answer stays open until the
    // second frame brings the other two.
    const offers = { n_messages: 3, show_regenerate: true, show_read_aloud: true };
    rig.say(meera, 'hi');
    rig.answer(['a'], { ...offers, toast: { text: 'Nice', bg_color: 'red' } });
    // The line is read as soon as anything arrives, while the toast and the end of the turn are
    // held back.
    expect([rowOf(meera, 'hi')?.status, chatToast(), meera.cycles.isGenerating()]).toEqual([
      'read',
      null,
      true,
    ]);

    rig.answer(['b', 'c'], offers);
    // One of the four rows carries the button, since just the last message of a completed answer
    // is marked as last.
    expect(meera.chat.messages.map((row) => row.showRegenerateButton ?? false)).toEqual([
      true,
      false,
      false,
      false,
    ]);
    expect(rowOf(meera, 'a')?.showReadAloudButton).toBe(true);
    expect(chatToast()).toMatchObject({ text: 'Nice', bgColor: 'red' });
    // Told once for each frame, not for each message, with whether the answer is complete.
    expect(landed.mock.calls).toEqual([[false], [true]]);
    expect(meera.cycles.isGenerating()).toBe(false);
  });

  test('delays add up, and a closed chat shows no more', async () => {
    const meera = await rig.open();
    // Each delay starts when the message before it has shown, so a, b and c are due at 500, 1000
    // and 1500 ms. The chat closes at 1000 ms, and c finds it closed when its wait is over.
    const messages = rig.store('meera', 'bot', 'a', 'b', 'c').map((m) => ({ ...m, delay: 500 }));
    rig.answer([], { messages });
    await pass(999);
    expect(textsOf(meera)).toEqual(['a']);
    await pass(1);
    meera.chat.close();
    await pass(500);
    expect(textsOf(meera)).toEqual(['a', 'b']);
  });

  test('the rest of an answer stays out of a chat that was cleared meanwhile', async () => {
    const meera = await rig.open();
    rig.say(meera, 'hi');
    // The delay leaves room to clear and refill the chat before the message is due.
    rig.answer([], { messages: [{ sender_type: 'bot', content: 'late', delay: 500 }] });
    rig.stored.clear();
    rig.store('meera', 'bot', 'opening');
    meera.history.reseed(await meera.history.fetchChatHistory(1));
    await pass(500);
    // The late row is dropped, yet the turn still has to end, or the chat would go on waiting for
    // an answer.
    expect([textsOf(meera), meera.cycles.isGenerating()]).toEqual([['opening'], false]);
  });

  test('a send and its answer leave the other rows as they are', async () => {
    rig.store('meera', 'bot', 'a', 'b', 'c');
    rig.pageFields = { story_forward_enabled: true, read_aloud_enabled: true };
    const meera = await rig.open();
    const before = meera.chat.messages;
    rig.say(meera, 'hi');
    rig.answer(['d'], { show_read_aloud: true });
    // Compares by identity. One old row may be replaced, as its buttons change; the other two must
    // stay the same objects.
    expect(before.map((row) => meera.chat.messages.includes(row))).toEqual([false, true, true]);
  });

  test('a covered chat gets its own answer, but neither toast nor pushed notice', async () => {
    const meera = await rig.open();
    rig.say(meera, 'hi');
    appEventEmitter.emit(AppEvents.ChatToast, { text: 'For Meera' });
    expect(chatToast()?.text).toBe('For Meera');
    meera.chat.blur();
    const pip = await rig.open('pip');
    rig.answer(['hello'], { toast: { text: 'Nice' } });
    // The answer lands in the chat that asked although another is in front. Its toast is withheld
    // for want of focus, and the notice from before the blur is gone too.
    expect([textsOf(meera), textsOf(pip), chatToast()]).toEqual([['hi', 'hello'], [], null]);
  });

  test('a covered story goes on, and takes what is said unasked', async () => {
    const story = await rig.open();
    story.exchange.handlePlayButtonPress();
    story.chat.blur();
    const pip = await rig.open('pip');
    rig.answer(['next']);
    expect(story.cycles.isGenerating()).toBe(false);
    // No turn is open at this point, so the row is taken without one and still gets its play
    // button.
    rig.answer(['unasked'], { show_continue: true });
    expect([textsOf(story), textsOf(pip)]).toEqual([['next', 'unasked'], []]);
    expect(rowOf(story, 'unasked')?.showPlayButton).toBe(true);
  });

  test('an answer has its buttons, though the catch-up has brought its rows first', async () => {
    const story = await rig.open();
    rig.say(story, 'go');
    story.chat.blur();
    // The same messages are in the stored history and in the delayed frame. Regaining the focus
    // fetches them first, so the frame finds its rows present and has just the buttons to add.
    const messages = rig.store('meera', 'bot', 'a', 'b').map((m) => ({ ...m, delay: 500 }));
    rig.answer([], { messages, show_continue: true });
    story.chat.focus();
    await pass(1000);
    expect([textsOf(story), rowOf(story, 'b')?.showPlayButton]).toEqual([['go', 'a', 'b'], true]);
  });

  test('the empty end of a turn that was cleared away leaves the opening its button', async () => {
    rig.pageFields = { story_forward_enabled: true };
    rig.store('meera', 'bot', 'opening');
    const story = await rig.open();
    // A frame without messages still ends a turn, but has no row to put buttons on.
    rig.answer([]);
    expect(rowOf(story, 'opening')?.showPlayButton).toBe(true);
  });

  // The outer brackets are the argument lists, so the test runs once with nothing missed and once
  // with one missed message. The play button returns to the opening in the first case and goes to
  // the found message in the second.
  test.each([[[]], [['next']]])('a story can go on after a lost answer %j', async (missed) => {
    rig.pageFields = { story_forward_enabled: true };
    rig.store('meera', 'bot', 'opening');
    const { chat, exchange } = await rig.open();
    exchange.handlePlayButtonPress();
    rig.store('meera', 'bot', ...missed);
    await pass(60_000);
    const continued = chat.messages.filter((row) => row.showPlayButton);
    expect(continued.map(({ text }) => text)).toEqual([missed[0] ?? 'opening']);
  });

  test('a chat that is reopened before its answer shows it, and the next one too', async () => {
    const first = await rig.open();
    rig.say(first, 'hi');
    first.chat.close();
    // Two of three messages arrive while the chat is closed. The reopened chat has to take over
    // the open turn with one message to go, which the tail then completes.
    rig.answer(['a', 'b'], { n_messages: 3 });
    const second = await rig.open();
    expect(second.cycles.isGenerating()).toBe(true);
    rig.answer(['tail'], { n_messages: 3 });
    rig.say(second, 'again');
    rig.answer(['whole'], { n_messages: 1, show_delete: true });
    expect(textsOf(second)).toEqual(['hi', 'a', 'b', 'tail', 'again', 'whole']);
    expect(rowOf(second, 'whole')?.showDeleteButton).toBe(true);
    expect(second.cycles.isGenerating()).toBe(false);
  });

  test('a batch that leaves after its chat has closed captures no later answer', async () => {
    const first = await rig.open();
    rig.wire.drop();
    // Said offline and left behind by its chat, this line goes out on reconnection. Two lines are
    // then waiting, from the closed chat and the new one, and two answers come. The new chat must
    // not be left waiting after them.
    first.input.handleSend('bye');
    first.chat.close();
    rig.wire.connect();
    expect(useChatListStore.getState().chatList).toMatchObject([{ last_message: 'bye' }]);

    const second = await rig.open();
    rig.say(second, 'hi');
    rig.answer(['see you']);
    rig.answer(['hello']);
    expect(second.cycles.isGenerating()).toBe(false);
  });

  test('continuing a story counts from 1 to 6, and each answer ends its turn', async () => {
    const story = await rig.open();
    for (let beat = 0; beat < 7; beat += 1) {
      story.exchange.handlePlayButtonPress();
      expect(story.cycles.isGenerating()).toBe(true);
      // The odd beats fail, which ends the turn as an answer does and does not hold back the
      // counter.
      if (beat % 2) rig.fail(500);
      else rig.answer([`beat ${beat}`]);
      expect(story.cycles.isGenerating()).toBe(false);
    }
    // Seven presses: the counter runs to 6 and then begins again at 1.
    expect(rig.sent().map((sent) => sent.story_forward_counter)).toEqual([1, 2, 3, 4, 5, 6, 1]);
  });

  test('a regeneration replaces its rows, and one that nobody waits for is dropped', async () => {
    const [old] = rig.store('meera', 'bot', 'old');
    const meera = await rig.open();
    const frame = { is_regeneration: true, n_messages: 2, deleted_message_ids: [old?.message_id] };
    // No regeneration runs yet, so this frame must neither show its row nor spoil the one that is
    // asked for next.
    rig.answer(['unasked'], frame);
    meera.regenerate.onRegeneratePress();
    rig.answer(['new 1'], frame);
    expect(meera.regenerate.isRunning).toBe(true);
    // Repeats the deletions of the frame before it. They are already done, and this second message
    // of two ends the regeneration.
    rig.answer(['new 2'], frame);
    expect([textsOf(meera), meera.regenerate.isRunning]).toEqual([['new 1', 'new 2'], false]);
  });

  test('a regeneration replaces its rows, though the rest of an older one comes first', async () => {
    const [old] = rig.store('meera', 'bot', 'old');
    const meera = await rig.open();
    meera.regenerate.onRegeneratePress();
    // Belongs to an older regeneration and names no rows to delete. The next frame names both the
    // old row and this one, so deletions must still be carried out after a first frame has come.
    rig.answer(['rest'], { is_regeneration: true, n_messages: 2 });
    const rest = rig.stored.get('meera')?.at(-1);
    const deleted_message_ids = [old?.message_id, rest?.message_id];
    rig.answer(['new'], { is_regeneration: true, n_messages: 2, deleted_message_ids });
    expect(textsOf(meera)).toEqual(['new']);
  });

  test('a score change shakes, comes back without the shake, and goes with the next line', async () => {
    rig.pageFields = { bot_type: 'challenger', max_score: 30, challenge_message_threshold: 10 };
    const progress = jest.fn();
    const listening = appEventEmitter.addListener(AppEvents.ChallengeProgressUpdated, progress);
    const first = await rig.open();
    rig.say(first, 'guess');
    // The score reaches the maximum of 30 set above, which also completes the challenge.
    rig.answer(['right'], { current_score: 30, challenge_message_count: 1 });
    listening.remove();
    // The exact time can be compared because the clock moves just when the test moves it.
    expect(rowOf(first, 'guess')).toMatchObject({ scoreDelta: 30, shakeTrigger: Date.now() });
    expect(progress).toHaveBeenCalledWith(
      expect.objectContaining({ challenge_status: 'completed' }),
    );
    first.chat.close();

    const second = await rig.open();
    // The change of score outlives the chat, but the shake belongs to the moment it happened.
    expect(rowOf(second, 'guess')).toMatchObject({ scoreDelta: 30, shakeTrigger: undefined });
    rig.say(second, 'more');
    expect(rowOf(second, 'guess')).not.toHaveProperty('scoreDelta');
    expect(useChatListStore.getState().scoreDeltaByBotId).toEqual({});
  });

  // Frames that break at different depths: no object at all, data that is no record, and a message
  // that is a number. The proper answer afterwards shows that none of them stopped the handling.
  test.each([null, 'text', { data: 5 }, { success: true, data: { slug: 'meera', messages: [7] } }])(
    'the frame %j does no harm',
    async (frame) => {
      const meera = await rig.open();
      rig.say(meera, 'hi');
      rig.wire.deliver('chat:response', frame);
      rig.answer(['hello']);
      expect(textsOf(meera).at(-1)).toBe('hello');
    },
  );
});

describe('a refused token', () => {
  test('sends the batch again, once for two refusals', async () => {
    const meera = await rig.open();
    rig.say(meera, 'hi');
    rig.fail(401);
    rig.fail(401);
    await pass();
    // The list includes the first attempt, so two entries mean one repeat for two refusals.
    expect(rig.sent().map(({ user_messages }) => user_messages)).toEqual([['hi'], ['hi']]);
    rig.answer(['hello']);
    expect([rowOf(meera, 'hi')?.status, meera.cycles.isGenerating()]).toEqual(['read', false]);
  });

  test.each([
    { second: 'answered', reply: () => rig.answer(['to two']), resent: [['one']] },
    { second: 'refused too', reply: () => rig.fail(401), resent: [['one'], ['two']] },
  ])('sends just what was refused, when the next batch is $second', async ({ reply, resent }) => {
    const meera = await rig.open();
    rig.say(meera, 'one');
    rig.say(meera, 'two');
    // Hits the first of the two batches that are out; the second gets its reply from the table.
    rig.fail(401);
    reply();
    // The row keeps its status while a new token is fetched, so the user sees nothing of the
    // refusal.
    expect(rowOf(meera, 'one')?.status).toBe('delivered');
    await pass();
    const lines = rig.sent().map(({ user_messages }) => user_messages);
    // Skips the two first attempts and leaves just the repeats, in the order in which the lines
    // were said.
    expect(lines.slice(2)).toEqual(resent);

    for (const [line] of resent) rig.answer([`to ${line}`]);
    expect(['one', 'two'].map((line) => rowOf(meera, line)?.status)).toEqual(['read', 'read']);
    expect([meera.cycles.isGenerating(), rig.appToasts]).toEqual([false, []]);
  });

  test('takes the batch back when no new token is to be had', async () => {
    const meera = await rig.open();
    // With the refresh failing there is nothing to send the batch again with, so its line falls
    // back to sent and is reported.
    rig.refresh.mockRejectedValue(new Error('exhausted'));
    rig.say(meera, 'hi');
    rig.fail(401);
    await pass();
    expect([rowOf(meera, 'hi')?.status, rig.appToasts]).toEqual(['sent', [NOT_SENT]]);

    rig.say(meera, 'again');
    rig.answer(['hello']);
    // The later answer belongs to the later line and must not mark the one that was taken back as
    // read.
    expect([rowOf(meera, 'hi')?.status, meera.cycles.isGenerating()]).toEqual(['sent', false]);
  });

  test.each([
    { whose: 'another request', isLineLost: false },
    { whose: 'a line that was given up', isLineLost: true },
  ])('of $whose does not send what a slow server is about to store', async ({ isLineLost }) => {
    const meera = await rig.open();
    rig.isDeaf = true;
    if (isLineLost) rig.say(meera, 'lost');
    rig.wire.connect();
    await pass(3000);
    rig.say(meera, 'hi');
    rig.isDeaf = false;
    rig.wire.connect();
    // Puts a second request on its way, so that the refusal can belong to something other than the
    // line.
    if (!isLineLost) meera.exchange.handlePlayButtonPress();
    rig.refuse();
    await pass(2000);
    // The server stores the line two seconds after the refusal. Sending it again in the meantime
    // would have left it there twice.
    rig.store('meera', 'user', 'hi');
    await pass(10_000);
    // A batch of one line turns into just its text as a string, so this counts the batches that
    // consist of hi alone.
    const lines = rig.sent().filter(({ user_messages }) => String(user_messages) === 'hi');
    expect([lines.length, rowOf(meera, 'hi')?.status]).toEqual([1, 'delivered']);
    expect(rig.appToasts).toEqual(isLineLost ? [NOT_SENT] : []);
  });

  test('sends nothing that the server has', async () => {
    const meera = await rig.open();
    rig.say(meera, 'hi');
    rig.refuse();
    await pass(5000);
    rig.answer(['hello']);
    expect([rig.sent().length, rowOf(meera, 'hi')?.status, rig.appToasts]).toEqual([1, 'read', []]);
  });
});

describe('a line that was not answered', () => {
  test.each([
    { name: 'was stored', isDeaf: false, missed: [], status: 'delivered', toasts: [] },
    { name: 'was lost', isDeaf: true, missed: [], status: 'sent', toasts: [NOT_SENT] },
    { name: 'was answered', isDeaf: false, missed: ['hello'], status: 'delivered', toasts: [] },
  ])('$name, as the history tells after a minute', async ({ isDeaf, missed, status, toasts }) => {
    const meera = await rig.open();
    rig.isDeaf = isDeaf;
    rig.say(meera, 'hi');
    // Lifted once the line is out: whether that line was lost is settled, and what follows works
    // normally.
    rig.isDeaf = false;
    await pass(1);
    rig.store('meera', 'bot', ...missed);
    // Together with the 1 ms above this makes 59,999 ms, the last moment at which the chat still
    // waits.
    await pass(59_998);
    expect(meera.cycles.isGenerating()).toBe(true);
    await pass(1);
    expect([textsOf(meera), rowOf(meera, 'hi')?.status]).toEqual([['hi', ...missed], status]);
    expect(rig.appToasts).toEqual(toasts);

    rig.say(meera, 'again');
    rig.answer(['here']);
    expect([rowOf(meera, 'again')?.status, meera.cycles.isGenerating()]).toEqual(['read', false]);
    // Two lines and two sends: looking into the history never sends a line again.
    expect(rig.sent()).toHaveLength(2);
  });
});

describe('a chat that was left', () => {
  const NOT_SENT_TO_MEERA = 'Message to Meera not sent. Please try again.';
  const openMeera = () => {
    // Gives the bot the name that the toast uses when its chat is no longer open.
    rig.pageFields = { bot: { id: 7, slug: 'meera', name: 'Meera' } };
    return rig.open();
  };

  // Jest accepts a promise or undefined from a hook, so void drops the value that store returns.
  beforeEach(() => void rig.store('meera', 'bot', 'Hello'));

  test('tells by name of a line that was lost, and has it when it is opened again', async () => {
    const first = await openMeera();
    rig.isDeaf = true;
    rig.say(first, 'hi');
    first.chat.close();
    rig.wire.connect();
    // Counted from the reconnection, the line is judged after 3000 ms, although its chat is
    // closed.
    await pass(2999);
    expect(rig.appToasts).toEqual([]);
    await pass(1);
    expect(rig.appToasts).toEqual([NOT_SENT_TO_MEERA]);

    rig.isDeaf = false;
    rig.store('meera', 'bot', 'Are you there?');
    // Opened twice to show that the unsent line is kept and not used up by the first opening. It
    // stands between the older and the newer stored message.
    for (const _opening of [1, 2]) {
      const again = await openMeera();
      expect(textsOf(again)).toEqual(['Hello', 'hi', 'Are you there?']);
      expect(rowOf(again, 'hi')?.status).toBe('sent');
      again.chat.close();
    }
    // Opening the chat neither sends the line again nor repeats the toast.
    expect([rig.sent().length, rig.appToasts.length]).toEqual([1, 1]);
  });

  test('shows a line that waited for the connection, though its page is older', async () => {
    const first = await openMeera();
    rig.wire.drop();
    rig.say(first, 'hi');
    first.chat.close();
    // Still offline, so the history this chat loads cannot contain the line, which has to come
    // from what is waiting to be sent.
    const second = await openMeera();
    rig.wire.connect();
    rig.answer(['Here I am']);
    expect(textsOf(second)).toEqual(['Hello', 'hi', 'Here I am']);
    expect([rowOf(second, 'hi')?.status, second.cycles.isGenerating()]).toEqual(['read', false]);
  });

  test('sends again what was refused, and nothing that was said since', async () => {
    const first = await openMeera();
    rig.isDeaf = true;
    rig.say(first, 'one');
    rig.isDeaf = false;
    first.chat.close();
    const second = await openMeera();
    rig.say(second, 'two');
    rig.refuse();
    await pass();
    const lines = rig.sent().map(({ user_messages }) => user_messages);
    // Just the first line goes out again. The second was said by the new chat and is not drawn
    // into the repeat.
    expect(lines).toEqual([['one'], ['two'], ['one']]);
    expect(textsOf(second)).toEqual(['Hello', 'one', 'two']);
  });

  test.each([
    { name: 'account', end: () => rig.changeAccount() },
    { name: 'deletion', end: () => emitContinueChatRemovedEvent({ botSlug: 'meera' }) },
  ])('ends with its $name, and what waited for a connection never leaves', async ({ end }) => {
    const first = await openMeera();
    rig.isDeaf = true;
    rig.say(first, 'lost');
    // One line has been sent and lost by now. Those that follow are said offline, so they wait,
    // and so does the continued story.
    rig.wire.drop();
    rig.say(first, 'waiting');
    first.exchange.handlePlayButtonPress();
    first.chat.close();
    end();
    rig.isDeaf = false;
    rig.wire.connect();
    await pass(70_000);
    // The lost line was the one that left. Reconnecting and letting more than a minute pass must
    // neither send the rest nor report any of it.
    expect(rig.sent()).toHaveLength(1);
    const texts = textsOf(await openMeera());
    expect([texts.includes('lost'), texts.includes('waiting')]).toEqual([false, false]);
    expect(rig.appToasts).toEqual([]);
  });
});

test('a line with two green ticks that was lost with its connection is not kept quiet', async () => {
  rig.store('meera', 'bot', 'Hello');
  const meera = await rig.open();
  rig.say(meera, 'one');
  rig.isDeaf = true;
  rig.say(meera, 'two');
  rig.isDeaf = false;
  rig.answer(['to one']);
  // An answer that nobody asked for is taken as the reply to the second line, which therefore
  // shows as read though the server never had it.
  rig.answer(['unasked']);
  expect(rowOf(meera, 'two')?.status).toBe('read');
  rig.wire.connect();
  await pass(3000);
  // After the reconnection the history decides: the first line is stored and stays read, the
  // second is missing and falls back to sent.
  expect([rowOf(meera, 'one')?.status, rowOf(meera, 'two')?.status]).toEqual(['read', 'sent']);
  expect(rig.appToasts).toEqual([NOT_SENT]);
});

// Runs with the clocks level and with them ten minutes apart in either direction. Rows that were
// matched or ordered by comparing the two clocks would double or change places.
test.each([0, -600_000, 600_000])('a long talk shows once, on a clock %d ms off', async (lead) => {
  rig.clockLeadMs = lead;
  const meera = await rig.open();
  const said: string[] = [];
  for (let turn = 0; turn < 12; turn += 1) {
    rig.say(meera, `line ${turn}`);
    rig.answer([`answer ${turn}`]);
    said.push(`line ${turn}`, `answer ${turn}`);
  }
  // Dropping and reconnecting with all 24 rows in place gives the chat cause to fetch what it
  // already shows.
  rig.wire.drop();
  rig.wire.connect();
  await pass(20_000);
  expect(textsOf(meera)).toEqual(said);
});

test('a line that the server could not keep is called unsent at once', async () => {
  const meera = await rig.open();
  await pass(3000);
  rig.isDeaf = true;
  rig.say(meera, 'hi');
  await pass(100);
  // The failure comes after 100 ms, and the toast is expected right away, not after the minute
  // that silence would take.
  rig.fail(500);
  await pass();
  expect([rowOf(meera, 'hi')?.isNotSent, rig.appToasts]).toEqual([true, [NOT_SENT]]);
});

test('a line that was deleted with its turn is not called unsent', async () => {
  rig.store('meera', 'bot', 'Hello');
  const meera = await rig.open();
  rig.say(meera, 'hi');
  rig.answer(['What?']);
  // Stands in for the server and removes the last two stored messages, the line and its answer.
  // The history then lacks the line just as if it had been lost, and the reconnection must not
  // take it for that.
  jest.spyOn(apiService, 'deleteTurn').mockImplementation(async () => {
    rig.stored.get('meera')?.splice(-2);
    return {};
  });
  await meera.deleteTurn.confirmDeleteTurn();
  rig.wire.connect();
  await pass(10_000);
  expect([textsOf(meera), rig.appToasts]).toEqual([['Hello'], []]);
});

describe('typing', () => {
  const signal = (name: 'Start' | 'Stop', slug = 'meera') =>
    rig.wire.deliver(`chat:botTyping${name}`, { success: true, data: { slug } });

  // The last row expects the full safety time, because a stop that names another bot is ignored.
  test.each([
    { name: 'a stop', after: () => signal('Stop'), ms: 250 },
    { name: 'a part of the answer', after: () => rig.answer(['a'], { n_messages: 2 }), ms: 8000 },
    { name: "another bot's stop", after: () => signal('Stop', 'pip'), ms: 60_000 },
  ])('ends $ms ms after $name', async ({ after, ms }) => {
    const { typing } = await rig.open();
    signal('Start');
    after();
    // One millisecond early the indicator must still show, which rules out a shorter timer.
    await pass(ms - 1);
    expect(typing.store.getState().isTyping).toBe(true);
    await pass(1);
    expect(typing.store.getState()).toEqual({ isTyping: false, typingExitMode: 'tween' });
  });

  test('ends with a stop that comes while the chat is covered', async () => {
    const meera = await rig.open();
    meera.regenerate.onRegeneratePress();
    signal('Start');
    meera.chat.blur();
    const pip = await rig.open('pip');
    // Meera hears this while covered by another chat. Otherwise the indicator would still be on
    // when she comes back to the front.
    signal('Stop');
    await pass(250);
    pip.chat.close();
    meera.chat.focus();
    expect(meera.typing.store.getState().isTyping).toBe(false);
  });

  test('gives way to a whole answer at once, also after a chat above has closed', async () => {
    const meera = await rig.open();
    meera.chat.blur();
    const pip = await rig.open('pip');
    meera.chat.focus();
    // Closing the chat that was opened later must take away just its own listening, so the signal
    // that follows still reaches Meera.
    pip.chat.close();
    signal('Start');
    expect(meera.typing.store.getState().isTyping).toBe(true);
    rig.answer(['a']);
    // A complete answer skips the delay and the exit animation, so no time has to pass before this
    // check.
    expect(meera.typing.store.getState()).toEqual({ isTyping: false, typingExitMode: 'instant' });
  });
});
