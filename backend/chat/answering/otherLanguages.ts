/* For users who have chosen another language than that of the scripts. */
import type { Line } from '../../content/scripts/format/lines';
import type { Script } from '../../content/scripts/format/script';
import type { Phrasebook } from '../../content/scripts/languages/phrasebook';
import type { Heard } from '../hearing/hear';
import { type Speaker, textOf } from './Speaker';
import type { ChatState, Move } from './state';

const NODS: readonly Heard['meaning'][] = ['nod', 'yes', 'no', 'unsure', 'safeNow'];

/** Small talk that the scripts do not know. Null where they have the answer. */
export function chatInLanguage(
  { speaksIt, nodded }: Phrasebook,
  state: ChatState,
  heard: readonly Heard[],
  speaker: Speaker,
): Move | null {
  const isNodded = heard.length > 0 && heard.every(({ meaning }) => NODS.includes(meaning));
  const isAsked = heard.some(({ meaning }) => meaning === 'speaksHindi');
  if (!isAsked && !(state.isChatting && isNodded)) return null;
  speaker.say(speaker.any(isAsked ? speaksIt : nodded));
  return { state: isAsked ? { ...state, knowsOfEnglish: true } : state };
}

/** The first line in English of a chat is led by a word about it. */
export function withLeadIn(
  book: Phrasebook,
  { type }: Script,
  { state, lines }: { state: ChatState; lines: readonly Line[] },
): { state: ChatState; lines: readonly Line[] } {
  const { greeting = [], howAreYou = [] } = book.companion.smallTalk;
  const last = lines.at(-1) ?? '';
  const isChatting = [...greeting, ...howAreYou].includes(last);
  const english = lines.findIndex((line) => !textsIn(book).has(textOf(line)));
  if (state.knowsOfEnglish || english < 0) return { state: { ...state, isChatting }, lines };
  return {
    state: { ...state, isChatting, knowsOfEnglish: true },
    lines: lines.toSpliced(english, 0, book.goesOnInEnglish[type]),
  };
}

const known = new Map<Phrasebook, ReadonlySet<string>>();

function textsIn(book: Phrasebook): ReadonlySet<string> {
  const texts = known.get(book) ?? new Set(stringsIn(book));
  known.set(book, texts);
  return texts;
}

const stringsIn = (value: unknown): string[] =>
  typeof value === 'string' ? [value] : Object.values(Object(value)).flatMap(stringsIn);
