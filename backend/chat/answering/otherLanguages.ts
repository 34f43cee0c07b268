/* For users who have chosen another language than that of the scripts. */
import type { Line } from '../../content/scripts/format/lines';
import type { Script } from '../../content/scripts/format/script';
import type { Phrasebook } from '../../content/scripts/languages/phrasebook';
import { isNod, isQuestion } from './listening';
import { type Speaker, textOf } from './Speaker';
import type { ChatState, Move } from './state';
import { wordsOf } from './words';

const ASKS_FOR_IT =
  /\b(speak|talk|know|understand|reply|write|chat|answer)( \S+){0,4} hindi\b|^(in )?hindi( please)?$|\bwhy( \S+){1,4} english\b/;
const FINE = /^((i am|im|all|also|so|very|really|just) )*(fine|good|great|well)$/;

/** Small talk that the scripts do not know. Null where they have the answer. */
export function chatInLanguage(
  { speaksIt, nodded }: Phrasebook,
  state: ChatState,
  lines: readonly string[],
  speaker: Speaker,
): Move | null {
  const heard = lines.map((line) => wordsOf(line).join(' '));
  const isReply = (words: string) => FINE.test(words) || (isNod(words) && !isQuestion(words));
  const isNodded = heard.length > 0 && heard.every(isReply);
  const isAsked = heard.some((words) => ASKS_FOR_IT.test(words));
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
