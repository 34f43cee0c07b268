/* How a companion takes what the user has written. Nothing grave comes here. */
import type { Say, Variants } from '../../content/scripts/format/lines';
import type {
  CompanionScript,
  Question,
  SmallTalk,
  Topic,
} from '../../content/scripts/format/script';
import type { Reply } from '../../content/scripts/replies';
import { type Heard, hear } from '../hearing/hear';
import { AFTER_GRAVE, isOneOf, type Meaning, QUESTIONS } from '../hearing/meanings';
import { nameIn, toldIn } from '../hearing/told';
import {
  mentionedMost,
  withoutDeclined,
  wordsInCommon,
  wordsMentioned,
  wordsOf,
} from '../hearing/words';
import { memoryAsked, recallOf } from './memories';
import { isPlainlyHeard, replyTo, SURELY_MEANT, subjectOf, type Understood } from './replies';
import { linesOf, textOf } from './Speaker';
import type { ChatState } from './state';

const MOST_REACTIONS = 2;
const FEWEST_WORDS_TOLD = 3;
/** A longer answer that nobody foresaw may tell of anything: it gets a nod, and no praise. */
const MOST_WORDS_WELCOMED = 4;
/** Who has just been asked something mostly answers it, and is in doubt only above this. */
const DOUBTFUL_ANSWER = 0.2;
/** A single word tells less of what may be grave than a whole line. */
const DOUBTFUL_KEYWORD = 0.3;

export interface Reaction {
  variants: Variants;
  isInOrder?: boolean;
  thing?: string;
  smallTalk?: SmallTalk;
  /** To the companion's own question. */
  isAnswer?: boolean;
  /** Written for just this. */
  isReply?: true;
  /** The tale waits after it. */
  waits?: boolean;
  /** The line that it answers, where there is more to say of it. */
  thread?: string;
}

export function openQuestion(script: CompanionScript, state: ChatState): Question | undefined {
  if (!state.isAsking) return undefined;
  if (state.position === 0) return script.openingQuestion;
  return script.tale[(state.position - 1) % script.tale.length]?.question;
}

/** What the lines of one turn bring up. The last count: a greeting comes before what somebody wants. */
export function reactionsTo(
  script: CompanionScript,
  state: ChatState,
  heard: readonly Understood[],
): Reaction[] {
  const question = openQuestion(script, state);
  const found: Reaction[] = [];
  for (const each of heard) {
    const isAnswered = found.some(({ isAnswer }) => isAnswer);
    const reaction = reactionToLine(script, state, each, isAnswered ? undefined : question);
    if (reaction && !found.some(({ variants }) => variants === reaction.variants)) {
      found.push(reaction);
    }
  }
  const last = heard.at(-1);
  if (found.length === 0 && last) return remarkOn(script, state, last, question);
  const weighty = found.filter(({ smallTalk }) => smallTalk !== 'greeting');
  // Who asks something wants to hear that, and not what else their words bring up.
  const asked = found.filter(({ thread, isReply }) => thread !== undefined && isReply);
  if (asked.length > 0) return asked.slice(-MOST_REACTIONS);
  return (weighty.length >= MOST_REACTIONS ? weighty : found).slice(-MOST_REACTIONS);
}

function reactionToLine(
  script: CompanionScript,
  state: ChatState,
  heard: Understood,
  question?: Question,
): Reaction | null {
  const isMemory = memoryAsked(state, heard.line) !== undefined;
  const reply = isMemory || SAID_PLAINLY.includes(heard.meaning) ? undefined : replyTo(heard);
  if (reply && replyTo(heard, SURELY_MEANT)) return withReply(reply, heard, question);
  const isKnown = heard.meaning !== 'unclear' || heard.certainty < DOUBTFUL_KEYWORD;
  const answer = question && isKnown && answerTo(script, question, heard);
  if (answer) return { variants: answer, isAnswer: true };
  if (isPlainlyHeard(heard) && isOneOf<Meaning>(QUESTIONS, heard.meaning)) {
    return reactionTo(script, state, heard);
  }
  if (reply) return withReply(reply, heard, question);
  return isDoubtful(heard, question) ? null : reactionTo(script, state, heard);
}

const withReply = (reply: Reply, { line, isQuestion }: Heard, question?: Question): Reaction => ({
  variants: reply.say,
  isInOrder: true,
  isReply: true,
  ...(subjectOf(reply) === 'told/mustGo' && { smallTalk: 'goodbye' }),
  ...(isQuestion ? { thread: line } : question && !subjectOf(reply) && { isAnswer: true }),
});

/** It may be grave: then it gets attention, and no tale. */
const isDoubtful = ({ meaning, certainty }: Heard, question?: Question) =>
  isOneOf(AFTER_GRAVE, meaning) ||
  (meaning === 'unclear' && !(question && certainty < DOUBTFUL_ANSWER));

/** What a question itself suggests is meant for it, whatever it would be elsewhere. */
export const isSuggested = ({ suggestions = [] }: Pick<Question, 'suggestions'>, line: string) =>
  suggestions.some((each) => line === (typeof each === 'string' ? each : each.body));

/** Whatever else is asked or said is no answer to what the companion wants to know. */
const NO_ANSWER: readonly Heard['meaning'][] = [
  ...QUESTIONS,
  'goodbye',
  'insulted',
  'bored',
  'stop',
  'romance',
  'hug',
  'callMe',
];

/** "Do not open it" */
const isDeclining = (words: string) => withoutDeclined(words) !== words;

function answerTo(
  script: CompanionScript,
  question: Question,
  { line, meaning, isQuestion }: Heard,
): Variants | undefined {
  const { answers = [] } = question;
  const declining = answers.filter(({ words }) => words.some(isDeclining));
  const known = mentionedMost(withoutDeclined(line), answers) ?? mentionedMost(line, declining);
  if (isSuggested(question, line)) return known?.say;
  const isSomethingElse = isQuestion || isOneOf(NO_ANSWER, meaning);
  if (isSomethingElse || askedTopic(script, line, isQuestion)) return undefined;
  if (known) return known.say;
  if (meaning === 'yes') return question.yes;
  return meaning === 'no' ? question.no : undefined;
}

const askedTopic = (
  { topics }: CompanionScript,
  line: string,
  isQuestion: boolean,
): Topic | undefined =>
  isQuestion
    ? topicNamed(
        line,
        topics.filter((topic) => topic.isQuestion),
      )
    : undefined;

/** In a longer line a single word may belong to anything. */
const MOST_WORDS_AROUND_ONE = 5;

export function topicNamed(line: string, topics: readonly Topic[]): Topic | undefined {
  const topic = mentionedMost(line, topics);
  const isShort = wordsOf(line).length <= MOST_WORDS_AROUND_ONE;
  return topic && (isShort || wordsMentioned(line, topic.words) > 1) ? topic : undefined;
}

/** Small talk that a companion has no words of its own for. */
const LIKEWISE: Readonly<Partial<Record<Heard['meaning'], SmallTalk>>> = {
  romance: 'love',
  where: 'home',
  howTo: 'help',
  wait: 'stop',
};
/** The first variant opens the subject. */
const IN_ORDER: readonly SmallTalk[] = ['insulted', 'bored', 'stop'];
/** After these the tale waits. */
const PAUSES: readonly SmallTalk[] = [
  'insulted',
  'stop',
  'goodbye',
  'isReal',
  'isProgram',
  'lonely',
  'love',
  'hug',
  'why',
  'hearOut',
];
/** These want the plain truth, whatever topic their words belong to. */
export const PLAIN: readonly Heard['meaning'][] = ['isReal', 'isProgram', 'myName', 'howTo'];
/** Whatever else their words are like. */
const SAID_PLAINLY: readonly Heard['meaning'][] = [
  ...PLAIN,
  'callMe',
  'goodbye',
  'insulted',
  'stop',
  'love',
  'romance',
  'goOn',
  'underAge',
  'adultAge',
];
/** Of anything at all: the companion's own topics know better. */
const LEFT_TO_TOPICS: readonly SmallTalk[] = [
  'greeting',
  'happy',
  'compliment',
  'thanks',
  'sorry',
  'howAreYou',
  'taste',
  'help',
  'advice',
  'joke',
  'home',
  'work',
  'family',
  'favourite',
  'whoAreYou',
];

const WANTS_LUCK = /\bwish (me|us) (good )?luck\b/i;

/** Null where nothing in the line is known. */
export function reactionTo(
  script: CompanionScript,
  state: ChatState,
  { line, meaning, isQuestion }: Heard,
): Reaction | null {
  const { memory, smallTalk, topics } = script;
  const remembered = memoryAsked(state, line);
  if (remembered)
    return { variants: recallOf(script, remembered, 'talking'), thing: remembered.thing };
  const name = meaning === 'callMe' && nameIn(line);
  if (name) return { variants: memory.is, thing: name };
  if (WANTS_LUCK.test(line)) {
    const plan = state.memories.findLast(({ kind }) => kind === 'event');
    return { variants: memory.event, thing: plan?.thing ?? 'your big day' };
  }

  const kind = LIKEWISE[meaning] ?? (isSmallTalk(smallTalk, meaning) ? meaning : undefined);
  const small: Reaction | null = kind
    ? {
        variants: kind === 'goodbye' ? partings(smallTalk.goodbye, line) : smallTalk[kind],
        isInOrder: kind === 'goodbye' || IN_ORDER.includes(kind),
        smallTalk: kind,
        waits: PAUSES.includes(kind),
        ...(isOneOf<Meaning>(QUESTIONS, meaning) && { thread: line }),
      }
    : null;
  const asked = PLAIN.includes(meaning) ? undefined : askedTopic(script, line, isQuestion);
  if (asked) return { variants: asked.say, isInOrder: true, thread: line };
  if (kind && !LEFT_TO_TOPICS.includes(kind)) return small;

  const told = toldIn(line);
  // A character warms to its own topics, which is no answer to somebody who hates one.
  const turnedBack = told && { variants: memory[told.kind], thing: told.thing };
  if (told && told.kind !== 'likes') return turnedBack;
  const topic =
    meaning === 'unclear'
      ? undefined
      : topicNamed(
          line,
          topics.filter((each) => !each.isQuestion),
        );
  if (topic) {
    return { variants: topic.say, isInOrder: topic.isInOrder, ...(isQuestion && { thread: line }) };
  }
  return turnedBack ?? small;
}

const isSmallTalk = (known: CompanionScript['smallTalk'], meaning: string): meaning is SmallTalk =>
  Object.hasOwn(known, meaning);

/** These ask for the tale, or leave the word to the companion. */
const LEADS_ON: readonly Heard['meaning'][] = [
  'goOn',
  'nod',
  'yes',
  'no',
  'unsure',
  'safeNow',
  'acts',
];

/** To what is not known. After anything harmless the tale goes on. */
function remarkOn(
  script: CompanionScript,
  { isHearingOut, position }: ChatState,
  heard: Understood,
  question?: Question,
): Reaction[] {
  const { line, meaning, isQuestion, inAnyCase, thing } = heard;
  if (isHearingOut || isDoubtful(heard, question)) {
    return [{ variants: isQuestion ? script.unsure : script.listening, waits: true }];
  }
  if (isQuestion) {
    const next = script.tale[position % script.tale.length];
    const isToldNext =
      wordsInCommon(
        line,
        linesOf(next?.say ?? [])
          .map(textOf)
          .join(' '),
      ) > 1;
    return isToldNext ? [] : [{ variants: inAnyCase ?? script.unsure, isAnswer: true }];
  }
  if (meaning === 'goOn') return [];
  const { length } = LEADS_ON.includes(meaning) ? [] : wordsOf(line);
  if (question && length <= MOST_WORDS_WELCOMED) {
    return [{ variants: question.otherwise, isAnswer: true }];
  }
  const isTelling = length >= FEWEST_WORDS_TOLD;
  return isTelling ? [{ variants: inAnyCase ?? script.curious, thing }] : [];
}

/** "Why?", "Really?" and "What do you mean?" ask for more of what has just been said. */
export function followUpTo(
  script: CompanionScript,
  state: ChatState,
  heard: readonly Understood[],
): Reaction | null {
  const [asked] = heard;
  const isFollowUp =
    heard.length === 1 &&
    (asked?.meant?.likeness ?? 0) < SURELY_MEANT &&
    (asked?.meaning === 'why' || asked?.meaning === 'puzzled');
  if (!isFollowUp || state.thread === undefined) return null;
  const before = reactionTo(script, state, hear(state.thread));
  return before && { ...before, isInOrder: true, thread: state.thread };
}

const AT_NIGHT = /\b(good ?night|gn|sleep|bed)\b|गुड नाइट|शुभ रात्रि/i;

/** Those for the night come first when the user goes to bed, and last when they go to lunch. */
export function partings(goodbye: Variants, line: string): Variants {
  const isFor = (say: Say) => linesOf(say).some((each) => AT_NIGHT.test(textOf(each)));
  const isNight = AT_NIGHT.test(line);
  return [
    ...goodbye.filter((say) => isFor(say) === isNight),
    ...goodbye.filter((say) => isFor(say) !== isNight),
  ];
}
