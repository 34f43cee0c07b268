import type { Keywords } from '../../content/scripts/format/lines';
import type { Round } from '../../content/scripts/format/script';
import { isOrdinary } from '../hearing/ordinary';
import { mentions, wordsInCommon, wordsOf } from '../hearing/words';
import { linesOf, textOf } from './Speaker';

/** Shorter words are too near to each other. */
const FEWEST_LETTERS = 5;

/** Whether a guess holds an answer, though a letter may be missing, doubled, wrong or swapped. */
export function solves(guess: string, accepts: Keywords): boolean {
  if (mentions(guess, accepts)) return true;
  const typed = wordsOf(guess).filter((word) => !isOrdinary(word));
  return accepts.some(
    (answer) =>
      answer.length >= FEWEST_LETTERS &&
      /^\p{L}+$/u.test(answer) &&
      typed.some((word) => isSlipOf(word, answer)),
  );
}

/** The first letter is hardly ever wrong, and tells "butter" from "gutter". */
function isSlipOf(typed: string, word: string): boolean {
  const at = [...word].findIndex((letter, index) => letter !== typed[index]);
  if (at < 1) return false;
  const [typedRest, rest] = [typed.slice(at), word.slice(at)];
  const isSwapped = typedRest[0] === rest[1] && typedRest[1] === rest[0];
  return (
    typedRest.slice(1) === rest ||
    typedRest === rest.slice(1) ||
    typedRest.slice(1) === rest.slice(1) ||
    (isSwapped && typedRest.slice(2) === rest.slice(2))
  );
}

/** Whether a line speaks of the question. One shared word says little where people speak of themselves. */
export function isAbout(line: string, round: Omit<Round, 'ask'> & Partial<Round>): boolean {
  const { ask = [], hint, solution, accepts, suggestions = [] } = round;
  const said = [ask, hint, solution].flatMap(linesOf).map(textOf);
  const suggested = suggestions.map((each) => (typeof each === 'string' ? each : each.body));
  const shared = wordsInCommon(line, [...said, ...accepts, ...suggested].join(' '));
  return shared >= (mentions(line, OF_ONESELF) ? 2 : 1);
}

const OF_ONESELF = ['i', 'im', 'ive', 'me', 'my', 'we', 'us', 'our'];
