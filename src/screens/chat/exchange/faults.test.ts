/*
 * Plays random talks over a server that fails at random, and then holds what the chats show
 * against what the server has stored. The seed fixes the dice, which choose the moves, the pauses
 * and the faults. What the user says is noted in written, against which a lost line or one stored
 * twice stands out. After the last turn the faults stop, time passes until things have settled,
 * and the chats are judged, first the open one and then each slug opened afresh.
 */
import type { Conversation } from '@/screens/chat/Conversation';
import type { ChatMessage } from '@/services/chat/chatMessage';
import type { ChatWireMessage } from '@/services/chat/wireMessage';
import { ChatRig, pass } from '@/testing/chatRig';
import { dice, UnreliableServer } from '@/testing/unreliableServer';

jest.mock('@/services/socket/socketConnection', () => require('@/testing/fakeSocketConnection'));

/** More of them find rarer faults: `SEEDS=1000 FIRST_SEED=200 TURNS=80 npx jest faults`. */
const SEEDS = Number(process.env.SEEDS ?? 24);
/**
 * With SEEDS=1, the seed from a failure message here and the same TURNS, that one run is played
 * again.
 */
const FIRST_SEED = Number(process.env.FIRST_SEED ?? 1);
const TURNS = Number(process.env.TURNS ?? 25);

const SLUGS = ['meera', 'pip'];
/** People say the same thing twice. */
const TEXTS = ['ok', 'yes', 'ok', 'line'];
const PAUSES = [0, 0, 100, 1000, 2600, 4000, 20_000];

const isNotSent = ({ isUser, status }: ChatMessage) => isUser && status === 'sent';

/**
 * Tells how often each text occurs and leaves out the order: 'ok', 'yes', 'ok' gives ok 2 and yes
 * 1.
 */
function countOf(texts: readonly (string | undefined)[]): Record<string, number> {
  const counts: Record<string, number> = {};
  for (const text of texts) counts[text ?? ''] = (counts[text ?? ''] ?? 0) + 1;
  return counts;
}

async function talkThroughFaults(seed: number): Promise<void> {
  const rig = new ChatRig();
  const roll = dice(seed);
  // Seeds 1, 2 and 3 give 0, 600_000 and -600_000, so the two clocks agree or are ten minutes
  // apart either way.
  rig.clockLeadMs = ((seed % 3) - 1) * 600_000;
  const server = new UnreliableServer(rig, roll);
  const log: string[] = [];
  let written: { slug: string; text: string }[] = [];
  const begin = () => SLUGS.map((slug) => rig.store(slug, 'bot', 'opening'));
  begin();
  let shown: Conversation | null = await rig.open();
  let cover: Conversation | null = null;

  const front = () => cover ?? shown;
  const write = () => {
    const to = front();
    // There is nowhere to type before the first page has come.
    if (!to || to.chat.messages.length === 0) return;
    for (let count = 1 + roll(2); count > 0; count -= 1) {
      const text = TEXTS[roll(TEXTS.length)] ?? '';
      // The number makes these lines differ from each other within one account, while 'ok' and
      // 'yes' come again.
      const said = text === 'line' ? `line ${written.length}` : text;
      written.push({ slug: to.chat.slug, text: said });
      to.input.handleSend(said);
      log.push(`  "${said}" to ${to.chat.slug}`);
    }
    if (roll(2)) to.input.forceSendPendingMessages();
  };
  const leave = () => {
    cover?.chat.close();
    cover = null;
    shown?.chat.close();
    shown = null;
  };
  const open = async () => {
    leave();
    shown = rig.mount(SLUGS[roll(2)]);
    await pass(roll(2) * 50);
  };
  const uncover = () => {
    if (!cover) return;
    cover.chat.close();
    cover = null;
    shown?.chat.focus();
  };
  const moves: [name: string, share: number, move: () => unknown][] = [
    ['write', 4, write],
    ['continue', 1, () => front()?.exchange.handlePlayButtonPress()],
    ['regenerate', 1, () => front()?.regenerate.onRegeneratePress()],
    ['leave', 1, leave],
    ['open', 2, open],
    [
      'cover',
      1,
      () => {
        if (cover || !shown) return;
        shown.chat.blur();
        // A link can open a chat above itself.
        cover = rig.mount(SLUGS[roll(2)]);
      },
    ],
    ['uncover', 1, uncover],
    ['cut', 1, () => rig.wire.drop()],
    ['silence', 1, () => Object.assign(server, { isSilent: true })],
    ['connect', 2, () => server.connect()],
    ['refuse', 1, () => Object.assign(server, { refusals: 1 + roll(2) })],
    ['restart', 1, () => server.restart()],
    [
      'reload',
      1,
      () => {
        // The page goes without closing its chats, unlike in leave.
        shown = null;
        cover = null;
        rig.reload();
        if (roll(2)) server.connect();
      },
    ],
    ['fail history', 1, () => Object.assign(server, { failsHistory: roll(2) === 1 })],
    ['slow history', 1, () => Object.assign(server, { slowHistoryMs: roll(2) * 1500 })],
    ['slow lines', 1, () => Object.assign(server, { slowLinesMs: roll(2) * 2000 })],
    ['busy device', 1, () => server.holdDevice(roll(3000))],
    [
      'change account',
      1,
      () => {
        // Three rolls of four do nothing. Otherwise the server and written are emptied together,
        // or the lines of the old account would count as lost.
        if (roll(4) > 0) return;
        leave();
        rig.changeAccount();
        server.forget();
        written = [];
        begin();
      },
    ],
  ];
  // Each move stands in the list as often as its share: write takes 4 of the 23 places.
  const choices = moves.flatMap((move) => Array<typeof move>(move[1]).fill(move));
  for (let turn = 0; turn < TURNS; turn += 1) {
    const [name, , move] = choices[roll(choices.length)] ?? ['', 0, () => {}];
    log.push(name);
    await move();
    await pass(PAUSES[roll(PAUSES.length)]);
    for (let frames = roll(3); frames > 0; frames -= 1) server.step();
  }

  Object.assign(server, { failsHistory: false, slowHistoryMs: 0, slowLinesMs: 0, refusals: 0 });
  uncover();
  server.connect();
  // The 75 s outlast SILENCE_MS, up to which an unanswered line may count as on its way, and leave
  // time for further looks at the history.
  for (let second = 0; second < 75; second += 3) {
    await pass(3000);
    while (server.isOwing) server.step();
  }

  const judge = async ({ chat, history: { paging } }: Conversation) => {
    // Brings the older pages, as the counts below compare whole histories. The bound of 20 ends
    // the loop should hasMore stay true.
    for (let pull = 0; pull < 20 && paging.store.getState().hasMore; pull += 1) {
      void paging.handleLoadMore();
      await pass(100);
    }
    const { slug, messages } = chat;
    const stored = rig.stored.get(slug) ?? [];
    const storedBy = (sender: string) =>
      stored.filter(({ sender_type }: ChatWireMessage) => sender_type === sender);
    const textsOf = (isWanted: (row: ChatMessage) => boolean) =>
      messages.filter(isWanted).map(({ text }) => text);

    const users = storedBy('user').map(({ content }) => content);
    const notSent = textsOf(isNotSent);
    const said = written.filter((line) => line.slug === slug);
    // Each text must turn up as often as it was said: of two 'ok', one stored and one not sent
    // still make 2, while a second copy on the server would make 3.
    expect(countOf([...users, ...notSent])).toEqual(countOf(said.map(({ text }) => text)));
    if (notSent.length > 0) expect(rig.appToasts).not.toEqual([]);
    expect(countOf(textsOf((row) => row.isUser && !isNotSent(row)))).toEqual(countOf(users));
    const answers = storedBy('bot').map(({ content }) => content);
    // The rows are newest first, hence the reverse. Answers must also keep their order, which the
    // counts of the user's lines leave open.
    expect(textsOf((row) => row.fromBot).reverse()).toEqual(answers);
  };
  let when = 'still open';
  try {
    if (shown) await judge(shown);
    leave();
    for (const slug of SLUGS) {
      when = `${slug} opened again`;
      await judge(await rig.open(slug));
    }
  } catch (error) {
    const message = error instanceof Error ? error.message : error;
    throw new Error(`Seed ${seed}, ${when}:\n${log.join('\n')}\n${message}`);
  }
  rig.close();
}

test('each line is stored once or marked as not sent, and every row shows once', async () => {
  for (let seed = FIRST_SEED; seed < FIRST_SEED + SEEDS; seed += 1) await talkThroughFaults(seed);
}, 3_600_000);
