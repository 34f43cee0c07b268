/* What a companion or a story has heard of the user, and when it comes back to it. */
import type { Variants } from '../../content/scripts/format/lines';
import type { CompanionScript } from '../../content/scripts/format/script';
import { asksWhatIsRemembered } from './listening';
import type { ChatState, Memory } from './state';
import { FAVOURITE, lastingIn, statementIn } from './statements';
import { wordsInCommon } from './words';

const TURNS_BEFORE_RECALL = 4;
/** There is a better moment for these: when the two part. */
const TURNS_BEFORE_A_WISH = 8;
const MOST_MEMORIES = 12;

export function memoriesAfter(
  { memories, turn }: ChatState,
  lines: readonly string[],
): ChatState['memories'] {
  const asked = lines.filter(asksWhatIsRemembered).map((line) => memoryMeant({ memories }, line));
  let kept = memories.map((memory) =>
    asked.includes(memory) ? { ...memory, isRecalled: true } : memory,
  );
  for (const line of lines) {
    const statement = statementIn(line);
    const lasting = statement && lastingIn(statement);
    if (!lasting) continue;
    const { kind, thing, favourite } = lasting;
    kept = kept.filter((memory) => memory.thing.toLowerCase() !== thing.toLowerCase());
    if (kind !== 'dislikes') kept.push({ kind, thing, favourite, turn, isRecalled: false });
  }
  return kept.slice(-MOST_MEMORIES);
}

/** "Who is my sister?" means her, and "do you remember me?" what was said last. */
export function memoryMeant(
  { memories }: Pick<ChatState, 'memories'>,
  line: string,
): Memory | undefined {
  const favourite = FAVOURITE.exec(line)?.[1]?.toLowerCase();
  if (favourite) return memories.findLast((memory) => memory.favourite === favourite);
  const kind = KINDS_ASKED.find(([, pattern]) => pattern.test(line))?.[0];
  if (kind) return memories.findLast((memory) => memory.kind === kind);
  const named = memories.findLast(({ thing }) => wordsInCommon(thing, line) > 0);
  return named ?? (/\bmy\b/i.test(line) ? undefined : memories.at(-1));
}

const KINDS_ASKED: readonly (readonly [Memory['kind'], RegExp])[] = [
  ['likes', /\bi (like|love|enjoy)\b/i],
  ['work', /\b(i (work|do)|my job)\b/i],
];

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
