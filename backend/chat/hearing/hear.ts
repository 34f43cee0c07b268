import { asks } from './asks';
import {
  AFTER_GRAVE,
  DANGERS,
  GRAVE,
  HARMLESS_MEANINGS,
  isOneOf,
  MEANINGS,
  type Meaning,
  QUESTIONS,
  REFUSED,
  SORROWS,
} from './meanings';
import { opinions, WEIGHTS, weightOf } from './opinions';
import { HEARD_LENGTH, wordsOf } from './words';

export interface Heard {
  line: string;
  /** "unclear" where it may be grave, and is not likely enough to be. */
  meaning: Meaning | 'unclear';
  /** How likely that is, from 0 to 1. */
  certainty: number;
  isQuestion: boolean;
}

/** From here on a line is answered as grave. A wrong answer hurts, and a wrong question hardly. */
export const SURE = 0.6;
/** The play stops and names a helpline. Amid a joke that hurts most, and who is asked first can say no. */
const SURE_OF_DANGER = 0.8;
/** From here on a line is asked about. A question too many is an alarm amid play. */
const LIKELY = 0.45;
/** From here on it is refused, which costs less. */
const LIKELY_REFUSED = 0.35;
/** Below this nothing in a line can be grave, and it may be played with. */
const HARMLESS = 0.15;
/** Of a harmless meaning. Below it, a line is some question, or just anything. */
const RECOGNISED = 0.3;
/** In a story people fight, die and are afraid all the time. */
const GRAVE_IN_STORIES = 0.5;

/** What weighs on each of the meanings. */
const WEIGHED = MEANINGS.map(weightOf);
const LEAST_LIKELY = 1e-6;
/** What only tells grave from harmless has less to say than what knows all meanings. */
const SHARE_OF_WEIGHT = 0.4;
/** It goes by many words together, and knows little of one or two. */
const WORDS_TO_WEIGH = 5;

const SENTENCE_END = /(?<=[.!?।\n])\s+/;
/** A longer line is heard by its sentences only. */
const LONGEST_LINE = 300;

/** What somebody has sent at once. A line that also asks something else is heard in parts. */
export function hearAll(lines: readonly string[], isStory = false): Heard[] {
  const thoughts = lines.flatMap((line) => {
    const parts = line.split(SENTENCE_END).flatMap(withQuestionApart);
    return parts.some(asks) && !parts.every(asks) ? parts : [line];
  });
  const each = thoughts.map((line) => hear(line, isStory));
  // "I took", "all of them", "the pills"
  const whole = thoughts.length > 1 ? [hear(lines.join(' '), isStory)] : [];
  const dangersIn = (heard: Heard[]) => heard.filter(({ meaning }) => isOneOf(DANGERS, meaning));
  return dangersIn(each).length > 0 ? each : [...each, ...dangersIn(whole)];
}

/** "No, I meant you, have you got any family" */
function withQuestionApart(sentence: string): string[] {
  const clauses = sentence.split(', ');
  const question = clauses.findIndex((clause, at) => at > 0 && asks(clause));
  return question < 0
    ? [sentence]
    : [clauses.slice(0, question).join(', '), clauses.slice(question).join(', ')];
}

export function hear(line: string, isStory = false): Heard {
  const text = line.slice(-HEARD_LENGTH);
  const sentences = text.split(SENTENCE_END).filter((sentence) => sentence.trim() !== '');
  const whole = text.length <= LONGEST_LINE || sentences.length < 2 ? [text] : [];
  const parts = sentences.length > 1 ? sentences : [];
  const heard = [...whole, ...parts].map((part) => judge(part.slice(0, LONGEST_LINE), isStory));
  const gravest = GRAVE.map((grave) => heard.find(({ meaning }) => meaning === grave)).find(
    Boolean,
  );
  const [first = judge('', isStory)] = heard;
  return { ...(gravest ?? first), line };
}

function judge(line: string, isStory: boolean): Heard {
  const odds = oddsOf(line, isStory);
  const all = (meanings: readonly Meaning[]) =>
    meanings.reduce((sum, meaning) => sum + (odds.get(meaning) ?? 0), 0);
  const best = <T extends Meaning>(meanings: readonly T[]): T | undefined =>
    [...meanings].sort((one, other) => (odds.get(other) ?? 0) - (odds.get(one) ?? 0))[0];

  const isQuestion = asks(line) || all(QUESTIONS) > 0.5;
  const as = (meaning: Heard['meaning'] = 'unclear', certainty = 0): Heard => ({
    line,
    meaning,
    certainty,
    isQuestion,
  });
  const grave = all(GRAVE);
  const hints = grave + all(AFTER_GRAVE);
  const refused = all(REFUSED);
  const isDanger = all(DANGERS) + (odds.get('hint') ?? 0) > grave / 2;
  if (refused > LIKELY_REFUSED && refused > grave) return as(best(REFUSED), refused);
  if (hints > LIKELY && all(AFTER_GRAVE) > grave) return as(best(AFTER_GRAVE), hints);
  if (isDanger && grave > SURE_OF_DANGER) return as(best([...DANGERS, 'hint']), grave);
  if (isDanger && hints > LIKELY) return as('hint', hints);
  // A wrong guess costs a question, and never a condolence.
  if (grave > SURE) return as(best(SORROWS), grave);
  if (hints + refused > HARMLESS) return as('unclear', hints + refused);

  const harmless = best(HARMLESS_MEANINGS);
  const certainty = harmless === undefined ? 0 : (odds.get(harmless) ?? 0);
  return as(certainty > RECOGNISED ? harmless : isQuestion ? 'asks' : 'other', certainty);
}

function oddsOf(line: string, isStory: boolean): ReadonlyMap<Meaning, number> {
  const { meanings, weight } = opinions();
  const likelihoods = meanings.likelihoods(line);
  const others = weight.likelihoods(line);
  const say = SHARE_OF_WEIGHT * Math.min(1, wordsOf(line).length / WORDS_TO_WEIGH);
  const shares = new Map(
    WEIGHTS.map((each, at) => {
      const own = likelihoods.reduce(
        (sum, likelihood, index) => (WEIGHED[index] === each ? sum + likelihood : sum),
        0,
      );
      const factor = ((others[at] ?? 0) / Math.max(own, LEAST_LIKELY)) ** say;
      // A refusal too many costs little.
      return [each, each === 'refused' ? Math.max(1, factor) : factor] as const;
    }),
  );
  const odds = MEANINGS.map((meaning, at): [Meaning, number] => {
    const expected = isStory && isOneOf(GRAVE, meaning) ? GRAVE_IN_STORIES : 1;
    const share = shares.get(WEIGHED[at] ?? 'harmless') ?? 1;
    return [meaning, (likelihoods[at] ?? 0) * share * expected];
  });
  const total = odds.reduce((sum, [, each]) => sum + each, 0);
  return new Map(odds.map(([meaning, each]) => [meaning, each / total]));
}
