/*
 * Plays reading aloud through from the press to the sound, with a fake socket and a fake player. A
 * press sends a request, respond delivers the server's frame, and the tests then look at the
 * spinner, the toast, the player and the stored row. Both helpers return pass(), so a test must
 * await them before it checks anything.
 */
import type { Conversation } from '@/screens/chat/Conversation';
import { useChatToastStore } from '@/screens/chat/chatToastStore';
import { useAudioPlaybackStore } from '@/services/audio/audioPlaybackStore';
import { accountScope } from '@/services/session/accountScope';
import { invalidateAuthSessionEpoch } from '@/services/session/authEpoch';
import { ChatRig, pass, rowOf } from '@/testing/chatRig';
import { trackPlayer } from '@/testing/fakeTrackPlayer';
import { getReadAloudResult, rememberReadAloudResult } from './readAloudResults';

// Jest lifts these calls above the imports, which is why the factories use require and not an
// imported name.
jest.mock('@/services/socket/socketConnection', () => require('@/testing/fakeSocketConnection'));
jest.mock('@/platform/audio/trackPlayer', () => require('@/testing/fakeTrackPlayer'));

const SPEECH = 'https://cdn.test/m1.wav';
const SPOKEN = { success: true, data: { message_id: 'm1', audio_url: SPEECH } };

let rig: ChatRig;
let meera: Conversation;

const requests = () => rig.sent('chat:readAloudMessage');
const spinner = () => meera.readAloud.store.getState().synthesizingId;
const toast = () => useChatToastStore.getState().current?.text;

function press(conversation = meera, id = 'm1') {
  conversation.readAloud.onReadAloudPress(id);
  return pass();
}

function respond(frame: unknown) {
  rig.wire.deliver('chat:readAloudResponse', frame);
  return pass();
}

beforeEach(async () => {
  rig = new ChatRig();
  rig.store('meera', 'bot', 'Hello');
  rig.store('pip', 'bot', 'Beep');
  meera = await rig.open();
});
// The playback store and the session are shared by the whole module, so sound and session are
// ended here before the rig closes.
afterEach(async () => {
  await useAudioPlaybackStore.getState().stop();
  invalidateAuthSessionEpoch();
  rig.close();
});

// Frames for another message, good or bad, leave the spinner on m1. Of the three presses the first
// asks for speech, the second pauses and the third goes on, so a single request is sent.
test('a message is spoken once, then pauses and goes on, and ends with its chat', async () => {
  await press();
  await respond({ ...SPOKEN, data: { ...SPOKEN.data, message_id: 'other' } });
  await respond({ success: false, data: { message_id: 'other' } });
  expect(spinner()).toBe('m1');
  await respond(SPOKEN);
  expect([trackPlayer.sounding, spinner()]).toEqual([SPEECH, null]);
  expect(rowOf(meera, 'Hello')).toMatchObject({ readAloudUrl: SPEECH, readAloudDuration: 0 });

  await press();
  expect(trackPlayer.sounding).toBeNull();
  await press();
  expect(trackPlayer.sounding).toBe(SPEECH);
  expect(requests()).toEqual([{ slug: 'meera', message_id: 'm1' }]);
  meera.chat.close();
  await pass();
  expect(trackPlayer.sounding).toBeNull();
});

// The last case is the timeout itself, a minute without an answer. The toast is dismissed so that
// a second one would be noticed; a late good frame and another minute then bring neither toast nor
// sound.
test.each<[string, () => Promise<unknown>]>([
  ['a failure without an id', () => respond({ success: false })],
  ['an empty address', () => respond({ data: { message_id: 'm1', audio_url: '' } })],
  ['no frame at all', () => respond(undefined)],
  ['a minute of silence', () => pass(60_000)],
])('%s fails the request with one toast', async (_name, fail) => {
  await press();
  await fail();
  expect([toast(), spinner()]).toEqual(['Could not play audio. Try again.', null]);
  useChatToastStore.getState().dismiss();
  await respond(SPOKEN);
  await pass(60_000);
  expect([toast(), trackPlayer.sounding]).toEqual([undefined, null]);
});

// While m1 is pending, the press in the other chat sends nothing and says nothing. The spinner
// goes when its chat is covered and returns with it. The speech reaches the row even then, but is
// not played.
test('a covered chat keeps the one request of the app, and takes its result in silence', async () => {
  await press();
  meera.chat.blur();
  expect(spinner()).toBeNull();
  const pip = await rig.open('pip');
  await press(pip, 'm2');
  expect([requests().length, toast()]).toEqual([1, undefined]);

  pip.chat.close();
  meera.chat.focus();
  expect(spinner()).toBe('m1');
  meera.chat.blur();
  await respond(SPOKEN);
  expect([rowOf(meera, 'Hello')?.readAloudUrl, trackPlayer.sounding]).toEqual([SPEECH, null]);
});

// The answer finds no open chat, so the new opening has to take the address from what was kept.
test('speech that arrives after its chat has closed serves the next opening', async () => {
  await press();
  meera.chat.close();
  await respond(SPOKEN);
  const reopened = await rig.open();
  expect(rowOf(reopened, 'Hello')?.readAloudUrl).toBe(SPEECH);
});

// The answer comes after the session has ended, so it is not kept, and the timeout raises no toast
// either.
test('a sign-out drops the request without a word', async () => {
  await press();
  invalidateAuthSessionEpoch();
  await respond(SPOKEN);
  await pass(60_000);
  expect([toast(), getReadAloudResult('meera', 'm1')]).toEqual([undefined, undefined]);
});

// Ids 0 to 127 fill the store. Remembering 0 again makes it the newest, so 128 pushes out 1 and
// not 0. Half an hour later, at 1,800,000 ms, the others are gone too.
test('the newest 128 results are kept, for half an hour', async () => {
  const remember = (id: number) =>
    rememberReadAloudResult(accountScope(), 'rook', `${id}`, { audioUrl: SPEECH, duration: 1 });
  const kept = () => ['0', '1', '2'].filter((id) => getReadAloudResult('rook', id));
  for (let id = 0; id < 128; id += 1) remember(id);
  remember(0);
  remember(128);
  expect(kept()).toEqual(['0', '2']);
  await pass(30 * 60_000);
  expect(kept()).toEqual([]);
});
