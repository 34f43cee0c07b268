/*
 * Reloads the page in the middle of a talk and checks what the next one makes of the lines that
 * the old one left: which go out, which show, and which are marked as not sent.
 */
import { ChatRig, pass, rowOf, textsOf } from '@/testing/chatRig';

jest.mock('@/services/socket/socketConnection', () => require('@/testing/fakeSocketConnection'));

let rig: ChatRig;
beforeEach(() => {
  rig = new ChatRig();
  rig.store('meera', 'bot', 'Hello');
});
afterEach(() => rig.close());

const said = () => rig.sent().map(({ user_messages }) => user_messages);

test('the next page sends what waits, asks what has become of the rest, and keeps what was lost', async () => {
  const meera = await rig.open();
  rig.isDeaf = true;
  rig.say(meera, 'lost');
  // Longer than SILENCE_MS, so 'lost' no longer counts as on its way.
  await pass(70_000);
  rig.isDeaf = false;
  rig.say(meera, 'stored');
  rig.wire.drop();
  rig.say(meera, 'waits');
  meera.input.handleSend('waits too');

  rig.reload();
  expect(said()).toEqual([['lost'], ['stored']]);
  // No chat is open on the new page: the connection alone sends what waits, both lines in one
  // batch.
  rig.wire.connect();
  await pass(5000);
  expect(said()).toEqual([['lost'], ['stored'], ['waits', 'waits too']]);

  for (const _page of [1, 2]) {
    const next = await rig.open();
    await pass(5000);
    expect(textsOf(next)).toEqual(['Hello', 'lost', 'stored', 'waits', 'waits too']);
    expect([rowOf(next, 'lost')?.isNotSent, rowOf(next, 'stored')?.isNotSent]).toEqual([
      true,
      undefined,
    ]);
    // The second round begins with what the first one has kept.
    rig.reload();
    rig.wire.connect();
  }
  expect(said()).toHaveLength(3);
});

test('nothing goes out for whoever has signed out', async () => {
  const meera = await rig.open();
  rig.wire.drop();
  rig.say(meera, 'waits');
  rig.changeAccount();
  rig.reload();
  rig.wire.connect();
  await pass(5000);
  expect(said()).toEqual([]);
});
