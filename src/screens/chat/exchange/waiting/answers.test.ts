/*
 * Checks the frame count by a table, then plays seeded random runs of a chat against a server that
 * loses lines, refuses tokens and answers late. Each run makes 30 random moves, reconnects, lets
 * the server empty its queue and waits out the silence limit. Only then are the shown rows
 * compared with what the server stored, and one more line shows that the chat still works.
 */
import { ChatRig, pass, rowOf, textsOf } from '@/testing/chatRig';
import { dice } from '@/testing/unreliableServer';
import { processResponseBatch } from './answers';

jest.mock('@/services/socket/socketConnection', () => require('@/testing/fakeSocketConnection'));

let rig: ChatRig;
beforeEach(() => {
  rig = new ChatRig();
});
afterEach(() => rig.close());

// In turn: 5 - 2 leaves 3; 3 - 4 falls below 0 and still completes; without a total the 4 are the
// whole answer; 0 of 0 begins nothing.
test.each([
  [null, 2, 5, { batch: { remaining: 3, total: 5 }, completed: false }],
  [{ remaining: 3, total: 5 }, 4, 5, { batch: null, completed: true }],
  [null, 4, undefined, { batch: null, completed: true }],
  [null, 0, 0, { batch: null, completed: false }],
])('the count %j with a frame of %d out of %s', (count, size, total, expected) => {
  expect(processResponseBatch(count, size, total)).toEqual(expected);
});

/** Answers in order, a frame at a step, and keeps its frames while there is no connection. */
function unreliableServer(roll: (bound: number) => number) {
  const frames: (() => void)[] = [];
  const server = {
    /** The lines that it has taken. */
    taken: [] as string[],
    /** The connection is dead, though the app does not know yet. */
    isDeaf: false,
    refusesNext: false,
    /** For each line that has left, the chats that have been answered since. */
    answeredSince: new Map<string, Set<string>>(),
    isOwing: () => frames.length > 0,
    step() {
      if (rig.wire.isConnected && !server.isDeaf) frames.shift()?.();
    },
  };
  rig.wire.onEmit = (_event, data) => {
    const { slug, user_messages: lines } = data as { slug: string; user_messages: string[] };
    // Noted before the server can ignore or refuse the line, because the check on lost lines asks
    // about those it never took.
    for (const line of lines) server.answeredSince.set(line, new Set());
    if (server.isDeaf) return;
    if (server.refusesNext && lines.length > 0) {
      server.refusesNext = false;
      // Queued like an answer, so the refusal comes after the frames still owed for earlier
      // requests.
      frames.push(() => rig.fail(401, slug));
      return;
    }
    server.taken.push(...lines);
    rig.store(slug, 'user', ...lines);
    const n_messages = 1 + roll(3);
    for (let part = 0; part < n_messages; part += 1) {
      const text = `${slug} says ${roll(1e9)}`;
      frames.push(() => {
        rig.answer([text], { slug, n_messages });
        for (const slugs of server.answeredSince.values()) slugs.add(slug);
      });
    }
  };
  return server;
}

const seeds = Array.from({ length: 40 }, (_, index) => index + 150);

test.each(seeds)(
  'sends, cuts, refusals and reopenings leave a chat whole and working (%d)',
  async (seed) => {
    const roll = dice(seed);
    const server = unreliableServer(roll);
    const reconnect = () => {
      server.isDeaf = false;
      rig.wire.connect();
    };
    rig.refresh.mockImplementation(async (reason) => {
      if (reason === 'auth_rejection') reconnect();
    });
    let shown = await rig.open();
    let written: string[] = [];
    const write = (line: string) => {
      written.push(line);
      shown.input.handleSend(line);
    };
    const reopen = async () => {
      shown.chat.close();
      // The last check looks up rows in the chat open at the end, so lines from before the
      // reopening no longer count.
      written = [];
      shown = await rig.open(roll(3) ? 'meera' : 'pip');
    };
    // Writing and reconnecting stand twice, to be drawn more often.
    const moves = [
      (turn: number) => write(`line ${turn}`),
      (turn: number) => write(`line ${turn}`),
      () => shown.exchange.handlePlayButtonPress(),
      () => rig.wire.drop(),
      () => Object.assign(server, { isDeaf: true }),
      () => Object.assign(server, { refusesNext: true }),
      reconnect,
      reconnect,
      () => roll(2) && reopen(),
    ];
    for (let turn = 0; turn < 30; turn += 1) {
      await moves[roll(moves.length)]?.(turn);
      await pass(roll(4000));
      for (let frames = roll(3); frames > 0; frames -= 1) server.step();
    }

    const drain = async () => {
      do {
        server.step();
        // A step may make the app send again, so the queue is asked only after this pause.
        await pass(3000);
      } while (server.isOwing());
    };
    // Has to precede the drain: with the wire down or the server deaf, no frame leaves the queue
    // and the loop would not end.
    reconnect();
    await drain();
    // Longer than `SILENCE_MS`, so a line without an answer is no longer taken to be on its way.
    await pass(61_000);

    const { slug } = shown.chat;
    const held = shown.history.paging.heldRows;
    const said = rig.stored.get(slug)?.filter((m) => m.sender_type === 'bot') ?? [];
    const seen = held.filter(({ fromBot }) => fromBot).map(({ text }) => text);
    // The rows held must be the latest stored, without gap or double: with 7 stored and 3 held,
    // `slice(4)`.
    expect(seen.reverse()).toEqual(said.slice(said.length - seen.length).map((m) => m.content));
    // With nothing held the comparison above passes trivially, which is right only if the server
    // said nothing.
    expect(seen.length > 0 || said.length === 0).toBe(true);
    // Each turn writes its own text, so a repeat means that a line which had arrived was sent
    // again.
    expect(new Set(server.taken).size).toBe(server.taken.length);
    expect(shown.cycles.isGenerating()).toBe(false);

    // Lines have no ids, so an answer that follows a lost one may be taken for its own.
    const lost = written.filter(
      (line) => !server.taken.includes(line) && !server.answeredSince.get(line)?.has(slug),
    );
    // Sending made these "delivered"; giving them up has to take that back.
    expect(lost.map((line) => rowOf(shown, line)?.status)).toEqual(lost.map(() => 'sent'));
    if (lost.length > 0) expect(rig.appToasts).not.toEqual([]);

    rig.say(shown, 'still there?');
    await drain();
    // A leftover request or count would show here, as the new answer would be matched wrongly.
    expect(rowOf(shown, 'still there?')?.status).toBe('read');
    expect(textsOf(shown).at(-1)).toBe(rig.stored.get(slug)?.at(-1)?.content);
    expect(shown.cycles.isGenerating()).toBe(false);
  },
);
