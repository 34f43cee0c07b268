/* What a companion or a story has heard of the user, and when it comes back to it. */
import type { Variants } from '../../content/scripts/format/lines';
import type { CompanionScript } from '../../content/scripts/format/script';
import type { Heard } from '../hearing/hear';
import { nameIn, ownNameIn, type Told, toldIn } from '../hearing/told';
import { mentions, wordsInCommon } from '../hearing/words';
import type { ChatState, Memory } from './state';

const TURNS_BEFORE_RECALL = 4;
/** There is a better moment for these: when the two part. */
const TURNS_BEFORE_A_WISH = 8;
const MOST_MEMORIES = 12;

/** Whatever else they say, they are called as they want to be. */
export function withName(state: ChatState, heard: readonly Heard[]): ChatState {
  const calledAs = heard
    .map(({ meaning, line }) => (meaning === 'callMe' ? nameIn(line) : ownNameIn(line)))
    .findLast(Boolean);
  return calledAs ? { ...state, calledAs } : state;
}

/** With what the user has just told of themselves. */
export function remembering(state: ChatState, heard: readonly Heard[]): ChatState {
  const asked = heard.map(({ line }) => memoryAsked(state, line));
  const kept = state.memories.map((memory) =>
    asked.includes(memory) ? { ...memory, isRecalled: true } : memory,
  );
  const memories = heard
    .flatMap(({ line }) => toldIn(line) ?? [])
    .reduce((known, told) => withMemory(known, told, state.turn), kept)
    .slice(-MOST_MEMORIES);
  return { ...state, memories };
}

function withMemory(memories: Memory[], told: Told, turn: number): Memory[] {
  const { kind, thing, favourite } = told;
  const others = memories.filter((memory) => memory.thing !== thing);
  if (kind === 'dislikes') return others;
  const lasting =
    kind === 'is' ? { kind: 'work' as const, thing: `being ${thing}` } : { kind, thing, favourite };
  return [...others, { ...lasting, turn, isRecalled: false }];
}

const MEMORY =
  `what do i like, what i like, do you remember, remember me, know about me, what is my, whats my,
  what was my, who is my, whos my, who was my, when is my, whens my, where do i work, what do i do`.split(
    /,\s+/,
  );
const KINDS_ASKED: readonly (readonly [Memory['kind'], RegExp])[] = [
  ['likes', /\bi (like|love|enjoy)\b/i],
  ['work', /\b(i (work|do)|my job)\b/i],
];

/** "Who is my sister?" means her, and "do you remember me?" what was said last. */
export function memoryAsked(
  { memories }: Pick<ChatState, 'memories'>,
  line: string,
): Memory | undefined {
  if (!mentions(line, MEMORY)) return undefined;
  const favourite = /\bmy fav(?:ou?rite)? (\w+)/i.exec(line)?.[1]?.toLowerCase();
  if (favourite) return memories.findLast((memory) => memory.favourite === favourite);
  const kind = KINDS_ASKED.find(([, pattern]) => pattern.test(line))?.[0];
  if (kind) return memories.findLast((memory) => memory.kind === kind);
  const named = memories.findLast(({ thing }) => wordsInCommon(thing, line) > 0);
  return named ?? (/\bmy\b/i.test(line) ? undefined : memories.at(-1));
}

export type Moment = 'meeting' | 'talking' | 'parting' | 'ending';

/** Plans come up when the two part, and again when they next meet. A story's ending is the last chance. */
export function dueMemory({ memories, turn }: ChatState, when: Moment): Memory | undefined {
  const plans = memories.filter(({ kind }) => kind === 'event');
  if (when === 'parting') return plans.find(({ isRecalled }) => !isRecalled);
  if (when === 'ending') return memories.find(({ isRecalled }) => !isRecalled);
  const due = memories.find((memory) => {
    const wait = memory.kind === 'event' ? TURNS_BEFORE_A_WISH : TURNS_BEFORE_RECALL;
    return !memory.isRecalled && turn - memory.turn >= wait;
  });
  return (when === 'meeting' ? plans[0] : undefined) ?? due;
}

/** What is said of it. Before an event that is a wish, and at the next meeting a question. */
export const recallOf = ({ memory }: CompanionScript, { kind }: Memory, when: Moment): Variants =>
  kind === 'event' && when !== 'meeting' ? memory.event : memory.recall[kind];

/** The others wait anew, so that memories do not crowd out the tale. */
export const afterRecalling = (
  { memories, turn }: ChatState,
  recalled: Memory,
  when: Moment,
): readonly Memory[] =>
  memories
    .filter((memory) => !(memory === recalled && memory.kind === 'event' && when === 'meeting'))
    .map((memory) => (memory === recalled ? { ...memory, isRecalled: true } : { ...memory, turn }));
