/*
 * Drives a whole conversation through its actions: regenerating, deleting a turn, reporting,
 * replaying, deleting the chat and sending voice. ChatRig plays the server and the socket, API
 * methods are replaced by spies where a test needs them, and pass moves the time on. Every test
 * begins with the same six stored messages in a freshly opened chat. The assertions look at what a
 * user would notice, such as rows, toasts and the chat list, and at what was sent.
 */
import { onlineManager } from '@tanstack/react-query';
import { removeRecordingFile } from '@/platform/audio/recordingFile';
import { showSystemToast } from '@/platform/feedback/systemToast';
import { wait } from '@/platform/lifecycle/Timer';
import type { Conversation } from '@/screens/chat/Conversation';
import { useChatToastStore } from '@/screens/chat/chatToastStore';
import { ApiError } from '@/services/api/ApiError';
import { apiService } from '@/services/api/apiService';
import { useChatListStore } from '@/services/chat/chatListStore';
import { invalidateAuthSessionEpoch } from '@/services/session/authEpoch';
import { ChatRig, pass, rowOf, textsOf } from '@/testing/chatRig';

// Jest lifts this call above the imports, so the factory has to require the fake itself instead of
// using an imported name.
jest.mock('@/services/socket/socketConnection', () => require('@/testing/fakeSocketConnection'));
jest.mock('@/platform/feedback/systemToast');
jest.mock('@/platform/audio/recordingFile');

let rig: ChatRig;
let meera: Conversation;

const toast = () => useChatToastStore.getState().current?.text;
const listed = () => useChatListStore.getState().chatList.map((chat) => chat.last_message);
/**
 * A function, so that each call makes its own rejection at the moment it is awaited.
 */
const offline = () => Promise.reject(new Error('offline'));

// The messages get the ids m1 to m6 in this order. 'There' and 'Orion' are m5 and m6, two rows of
// one bot turn, which is why regenerating and deleting act on both.
beforeEach(async () => {
  jest.clearAllMocks();
  rig = new ChatRig();
  rig.pageFields = { delete_message_enabled: true, regenerate_message_enabled: true };
  rig.store('meera', 'bot', 'Hello');
  rig.store('meera', 'user', 'Hi');
  rig.store('meera', 'bot', 'Look up');
  rig.store('meera', 'user', 'Where?');
  rig.store('meera', 'bot', 'There', 'Orion');
  meera = await rig.open();
});
afterEach(() => rig.close());

test.each([
  ['connection', () => rig.wire.drop()],
  ['network, which the socket has not noticed', () => onlineManager.setOnline(false)],
])('a regeneration without a %s fails at once, and leaves the field free', (_what, lose) => {
  lose();
  meera.regenerate.onRegeneratePress();
  // Restored right after the press, which shows that the press itself looked at the network. It
  // also keeps the shared onlineManager from staying offline for later tests.
  onlineManager.setOnline(true);
  expect([toast(), meera.regenerate.isRunning]).toEqual([
    'Could not regenerate. Try again.',
    false,
  ]);
});

// In the first case the server never heard the request, so its history is unchanged and the user
// is told. In the second it had already replaced the turn, so the new answer is picked up without
// a toast.
test.each([
  { what: 'request', happens: () => {}, says: 'Could not regenerate. Try again.' },
  {
    what: 'answer',
    happens: () => {
      // Keeps m1 to m4, up to the user's 'Where?', and drops the old answer.
      rig.stored.set('meera', rig.stored.get('meera')?.slice(0, 4) ?? []);
      rig.store('meera', 'bot', 'Up there');
    },
    says: undefined,
  },
])(
  'a regeneration whose $what was lost with its connection ends soon after the next',
  async ({ happens, says }) => {
    meera.regenerate.onRegeneratePress();
    rig.wire.drop();
    happens();
    await pass(3000);
    rig.wire.connect();
    // The ten seconds count from the new connection, not from the loss: it still runs after 9,999
    // ms and ends 1 ms later, although 3,000 ms had passed offline before.
    await pass(9999);
    expect(meera.regenerate.isRunning).toBe(true);
    await pass(1);
    expect([toast(), meera.regenerate.isRunning]).toEqual([says, false]);
    // The rows must equal those of a chat opened afresh from the server. The reversal is needed
    // because messages are held newest first, while textsOf gives the oldest first.
    expect(textsOf(meera)).toEqual(
      (await rig.open()).chat.messages.map(({ text }) => text).reverse(),
    );
  },
);

test('a regeneration takes one tap until a minute of silence ends it', async () => {
  meera.regenerate.onRegeneratePress();
  await pass(59_999);
  // One millisecond before the minute is up this tap does nothing. The tap after the timeout is
  // taken, which makes two requests in all.
  meera.regenerate.onRegeneratePress();
  expect(meera.regenerate.store.getState().regeneratingIds).toEqual(new Set(['m5', 'm6']));
  await pass(1);
  expect(toast()).toBe('Could not regenerate. Try again.');
  meera.regenerate.onRegeneratePress();
  expect(rig.sent('chat:regenerateMessage')).toHaveLength(2);
});

describe('deleting a turn', () => {
  test('hands its buttons to the turn before, as far as that can use them', async () => {
    const request = jest.spyOn(apiService, 'deleteTurn').mockResolvedValue({});
    await meera.deleteTurn.confirmDeleteTurn();
    // Falls within the 800 ms gap between taps and is ignored, hence the single request. That
    // request names the two bot rows only, yet the user's 'Where?' leaves the list with them.
    await meera.deleteTurn.confirmDeleteTurn();
    expect(request.mock.calls).toEqual([['meera', ['m6', 'm5']]]);
    expect(textsOf(meera)).toEqual(['Hello', 'Hi', 'Look up']);
    expect(rowOf(meera, 'Look up')?.showDeleteButton).toBe(true);

    // Once the gap is over, the next turn can go, 'Look up' together with 'Hi'. 'Hello' has no
    // user line before it, so its button stays off.
    await pass(800);
    await meera.deleteTurn.confirmDeleteTurn();
    expect(meera.chat.messages).toMatchObject([{ text: 'Hello', showDeleteButton: false }]);
  });

  test('also removes what the server names', async () => {
    // m3 is 'Look up', which lies outside the deleted turn and would otherwise have stayed.
    const data = { deleted_message_ids: ['m3'] };
    jest.spyOn(apiService, 'deleteTurn').mockResolvedValue({ data });
    await meera.deleteTurn.confirmDeleteTurn();
    expect(textsOf(meera)).toEqual(['Hello', 'Hi']);
  });

  // The first answer comes after 10,001 ms, too late for the action. The other two are refused,
  // and only the known error code gets a text of its own.
  test.each([
    ['Timed out. Please try again.', () => wait(10_001)],
    ['Couldn’t delete. Try again.', offline],
    [
      'Can’t delete these messages.',
      () => Promise.reject(new ApiError('', 400, 'INVALID_MESSAGE_IDS')),
    ],
  ])('that fails says "%s" and keeps the list', async (text, answer) => {
    jest.spyOn(apiService, 'deleteTurn').mockImplementation(answer);
    const { messages } = meera.chat;
    meera.deleteTurn.requestDeleteTurn();
    // Not awaited, because the late answer arrives only when pass moves the time on.
    void meera.deleteTurn.confirmDeleteTurn();
    await pass(20_000);
    expect(toast()).toBe(text);
    // Compares identity, so a list that was changed and then put back would not pass.
    expect(meera.chat.messages).toBe(messages);
    expect(meera.deleteTurn.store.getState()).toEqual({
      isDeleting: false,
      showDeleteConfirm: false,
    });
  });
});

describe('a report', () => {
  test('from the menu needs a reason and words, is sent once, thanks and closes', async () => {
    // The first report fails and the later ones succeed, so one test covers the failure and the
    // second try.
    const request = jest.spyOn(apiService, 'reportBot').mockImplementationOnce(offline);
    request.mockResolvedValue({});
    const { report } = meera.moderation;
    report.handleReport();
    // The dialog opens a moment after the menu entry is chosen. The step that follows has no
    // reason selected yet and must stay at 1.
    await pass(120);
    report.handleReportNext();
    expect(report.store.getState()).toMatchObject({ showReportModal: true, reportStep: 1 });
    report.handleOptionSelect('Rude');
    report.handleReportNext();
    report.handleUserDescriptionChange('  ');
    await report.handleSubmitReportCallback();
    expect(request).not.toHaveBeenCalled();

    report.handleUserDescriptionChange(' Very ');
    await report.handleSubmitReportCallback();
    expect(showSystemToast).toHaveBeenCalledWith('Failed to report bot');
    // Two submissions at once lead to one request. The slice leaves out the failed first one, and
    // the text shows ' Very ' trimmed to 'Very'.
    await Promise.all([report.handleSubmitReportCallback(), report.handleSubmitReportCallback()]);
    const text = 'Reported: Rude\n\nmessage_id: m6\n\nuser_comment: Very\n\nmessage_text: Orion';
    expect(request.mock.calls.slice(1)).toEqual([['meera', text, 'm6']]);
    expect(report.store.getState().reportStep).toBe(3);
    await pass(2000);
    expect(report.store.getState()).toEqual(report.store.getInitialState());
  });

  test('that begins during the thanks for another stays open', async () => {
    jest.spyOn(apiService, 'reportBot').mockResolvedValue({});
    const { report } = meera.moderation;
    report.openReportFromMessage('Orion', 'm6');
    report.handleOptionSelect('Rude');
    report.handleReportNext();
    report.handleUserDescriptionChange('Very');
    await report.handleSubmitReportCallback();
    report.handleCloseReportModal();
    report.openReportFromMessage('Leo', 'm5');
    // Long enough for the closing that the first report had scheduled, which must not shut the
    // second.
    await pass(2000);
    expect(report.store.getState()).toMatchObject({ showReportModal: true, reportStep: 1 });
  });

  // Closing at the second step still reports the chosen reason. The half-typed words are dropped
  // and become null, and a missing message id reads N/A in the text while the request gets
  // undefined.
  test('that is closed at its description is sent without one', async () => {
    const request = jest.spyOn(apiService, 'reportBot').mockResolvedValue({});
    const { moderation } = meera;
    moderation.handleLongPressBotMessage('No id');
    moderation.handleMessageOptionsReport('No id', null);
    moderation.report.handleOptionSelect('Spam');
    moderation.report.handleReportNext();
    moderation.report.handleUserDescriptionChange('half a');
    moderation.report.handleCloseReportModal();
    await pass();
    const text = 'Reported: Spam\n\nmessage_id: N/A\n\nuser_comment: null\n\nmessage_text: No id';
    expect(request.mock.calls).toEqual([['meera', text, undefined]]);
    expect(moderation.report.store.getState()).toEqual(moderation.report.store.getInitialState());
  });
});

describe('replaying', () => {
  // Clears the stored chat after 100 ms and puts an opening in its place, so a page loaded
  // afterwards holds just 'Welcome'. The delay leaves room for things to happen while the clearing
  // is under way.
  function serveClearing() {
    return jest.spyOn(apiService, 'clearChat').mockImplementation(async (slug) => {
      await wait(100);
      rig.stored.delete(slug);
      rig.store(slug, 'bot', 'Welcome');
    });
  }

  test('lets nothing of the old conversation into the new opening', async () => {
    const request = serveClearing();
    rig.say(meera, 'Tell me');
    // Three things are left pending here: a message due in 5 seconds, more messages announced by
    // n_messages, and a line that has not been sent.
    const messages = [{ message_id: 'late', sender_type: 'bot', content: 'Late', delay: 5000 }];
    rig.answer([], { messages, n_messages: 3 });
    meera.input.handleSend('Unsent');

    const cleared = meera.moderation.handleConfirmClearChat();
    // Arrives while the clearing is still running and must vanish as well. Two minutes then give
    // any leftover timer the chance to fire.
    rig.answer(['On its way'], { n_messages: 3 });
    await pass(120_000);
    expect(await cleared).toBe(true);
    expect(request.mock.calls).toEqual([['meera', false]]);
    expect([textsOf(meera), listed()]).toEqual([['Welcome'], ['Welcome']]);
    // The one thing sent is 'Tell me'; 'Unsent' was dropped with the old conversation.
    expect([rig.sent().length, rig.appToasts]).toEqual([1, ['Chat cleared successfully']]);

    // The announced but missing messages must not hold up the new conversation: a single answer
    // completes its cycle.
    rig.say(meera, 'Again');
    rig.answer(['Gladly']);
    expect([rowOf(meera, 'Again')?.status, meera.cycles.isGenerating()]).toEqual(['read', false]);
  });

  test('forgets the pages that were read ahead', async () => {
    serveClearing();
    // Seventy rows give the chat older pages to read ahead, which loading more must not bring back
    // after the clearing.
    rig.store('pip', 'bot', ...Array.from({ length: 70 }, (_, index) => `Old ${index}`));
    const pip = await rig.open('pip');
    void pip.moderation.handleConfirmClearChat();
    await pass(100);
    rig.answer([...'abcdefgh'], { slug: 'pip' });
    await pip.history.paging.handleLoadMore();
    expect(textsOf(pip)).toEqual(['Welcome', ...'abcdefgh']);
  });

  test('that fails says so and leaves the chat as it was, with what was just said', async () => {
    jest.spyOn(apiService, 'clearChat').mockImplementation(offline);
    const before = textsOf(meera);
    meera.input.handleSend('Waiting');
    expect(await meera.moderation.handleConfirmClearChat()).toBe(false);
    expect(rig.appToasts).toEqual(['Failed to clear chat']);
    rig.answer(['Here']);
    expect(textsOf(meera)).toEqual([...before, 'Waiting', 'Here']);
    // The waiting line is sent once the clearing has failed, and just once.
    expect(rig.sent()).toHaveLength(1);
  });

  test('shows the opening once it can be loaded', async () => {
    serveClearing();
    const cleared = meera.moderation.handleConfirmClearChat();
    // Set up while the clearing still takes its 100 ms, so the two failures hit the loads of the
    // new opening. A later attempt within the 5 seconds succeeds.
    rig.history.mockImplementationOnce(offline).mockImplementationOnce(offline);
    await pass(5000);
    expect([await cleared, textsOf(meera)]).toEqual([true, ['Welcome']]);
  });
});

// The last column is what the chat list still shows: nothing after a success, and the chat with
// its 'Sent' after a failure. The screen closes either way.
test.each([
  ['succeeds', async () => ({}), []],
  ['fails', offline, ['Sent']],
])('deleting the chat closes it when it %s, and sends no waiting line', async (_, answer, rest) => {
  const request = jest.spyOn(apiService, 'clearChat').mockImplementation(answer);
  rig.say(meera, 'Sent');
  meera.input.handleSend('Waiting');
  await meera.moderation.confirmDeleteChat(() => meera.chat.close());
  expect(request.mock.calls).toEqual([['meera', true]]);
  expect([meera.chat.isOpen, listed(), rig.sent().length]).toEqual([false, rest, 1]);
});

describe('a voice message', () => {
  const UPLOADED = { s3_key: 'key', cdn: 'https://cdn.test' };
  const newest = () => meera.chat.messages[0];

  // By default the upload takes 100 ms, so a test can look at the row before and after it.
  function send(upload: () => Promise<typeof UPLOADED> = () => wait(100).then(() => UPLOADED)) {
    jest.spyOn(apiService, 'uploadMediaFile').mockImplementation(upload);
    return meera.voice.handleSendVoiceMessage('blob:voice', 4000);
  }

  test('shows at once, leaves after its upload and then plays from the copy', async () => {
    void send();
    expect(newest()).toMatchObject({ status: 'sent', isUploading: true, media_url: 'blob:voice' });
    await pass(100);
    expect(rig.sent()).toEqual([
      { s3_key: 'key', modality: 'audio', slug: 'meera', scene_id: '', duration: 4000 },
    ]);
    expect(newest()).toMatchObject({ status: 'delivered', media_url: 'https://cdn.test/key' });
    expect(removeRecordingFile).toHaveBeenCalledWith('blob:voice');
    expect(listed()).toEqual(['🎵 Audio']);
  });

  test('keeps its recording through three retries, each of one tap', async () => {
    await send(offline);
    const retry = () => meera.voice.handleRetryVoiceMessage(newest()?.id ?? '');
    // Both taps of a round start together, and the second finds the error mark already cleared.
    // Three rounds bring retryCount to 3, and the single retry after them meets the limit.
    for (let round = 0; round < 3; round += 1) await Promise.all([retry(), retry()]);
    await retry();
    expect(rig.appToasts).toEqual([
      'Failed to send voice message',
      ...Array(3).fill('Failed to retry voice message'),
      'Max retry attempts reached',
    ]);
    expect(newest()).toMatchObject({ uploadError: true, retryCount: 3 });
    expect(meera.cycles.isGenerating()).toBe(false);
    // No upload succeeded, so the local file is still the only copy.
    expect(removeRecordingFile).not.toHaveBeenCalled();
  });

  // Closing the chat lets the message leave and reach the list, while a sign-out stops both.
  // Neither shows a toast.
  test.each([
    ['its chat has closed', () => meera.chat.close(), 1],
    ['a sign-out', invalidateAuthSessionEpoch, 0],
  ])('after %s', async (_name, leave, count) => {
    void send();
    leave();
    await pass(100);
    expect([rig.sent().length, listed().length, rig.appToasts]).toEqual([count, count, []]);
  });
});
