/* How a companion takes what the user has written. */
import type { Say, Variants } from '../../content/scripts/format/lines';
import type {
  CompanionScript,
  Question,
  SmallTalk,
  Topic,
} from '../../content/scripts/format/script';
import {
  asksToGoOn,
  asksWhatIsRemembered,
  isErrand,
  isFavour,
  isNod,
  isOnlyPolite,
  isOnlyPraise,
  isQuestion,
  isRequest,
  smallTalkIn,
  tellsOfThemselves,
  yesOrNo,
} from './listening';
import { memoryMeant, recallOf } from './memories';
import { linesOf, textOf } from './Speaker';
import type { ChatState } from './state';
import { statementIn } from './statements';
import { mentions, wordsOf } from './words';

const MOST_REACTIONS = 2;

export interface Reaction {
  variants: Variants;
  isInOrder?: boolean;
  thing?: string;
  smallTalk?: SmallTalk;
  /** To the companion's own question. */
  isAnswer?: boolean;
  /** It asks for more. */
  isCurious?: boolean;
  /** The user may have changed the subject. */
  isGuess?: boolean;
  /** The question that it answers, where there is more to say of it. */
  thread?: string;
}

export function openQuestion(script: CompanionScript, state: ChatState): Question | undefined {
  if (!state.isAsking) return undefined;
  if (state.position === 0) return script.openingQuestion;
  return script.tale[(state.position - 1) % script.tale.length]?.question;
}

/** "Only four minutes. Is he mean?" says two things. */
export function thoughtsIn(
  script: CompanionScript,
  state: ChatState,
  lines: readonly string[],
): string[] {
  const question = openQuestion(script, state);
  return lines.flatMap((line) => {
    const parts = line.split(/(?<=[.!?])\s+/);
    const isMixed = parts.some(isQuestion) && !parts.every(isQuestion);
    return isMixed && !(question && isSuggested(question, line)) ? parts : [line];
  });
}

/** What the lines of one turn bring up, first things first. */
export function reactionsTo(
  script: CompanionScript,
  state: ChatState,
  lines: readonly string[],
): Reaction[] {
  const question = openQuestion(script, state);
  const found: Reaction[] = [];
  let unanswered = question;
  for (const line of lines) {
    const answer = unanswered && answerTo(script, unanswered, line);
    if (answer) unanswered = undefined;
    const reaction = answer
      ? { variants: answer, isAnswer: true }
      : reactionTo(script, state, line);
    if (reaction && !found.some(({ variants }) => variants === reaction.variants)) {
      found.push(reaction);
    }
  }
  // A greeting must not use up the bubbles that the rest of a batch needs.
  const weighty = found.filter(({ smallTalk }) => smallTalk !== 'greeting');
  if (weighty.length >= MOST_REACTIONS) return weighty.slice(-MOST_REACTIONS);
  const isAgreed = (line: string) =>
    asksToGoOn(line) ||
    (state.pause !== undefined && isRequest(line)) ||
    (state.pause === 'offered' && yesOrNo(line) === 'yes' && !tellsOfThemselves(line));
  if (found.length > 0 || lines.every(isAgreed)) return found;
  if (state.isConsoling) return consolationTo(script, lines);
  return lines.every(isNod) ? nodded(script, state) : remarkOn(script, state, lines);
}

function nodded(script: CompanionScript, state: ChatState): Reaction[] {
  if (state.isCurious) return [{ variants: script.listening }];
  const question = openQuestion(script, state);
  return question ? [{ variants: question.otherwise, isAnswer: true }] : [];
}

/** To lines in which nothing is known. */
function remarkOn(script: CompanionScript, state: ChatState, lines: readonly string[]): Reaction[] {
  if (lines.some(isAsked)) return [{ variants: script.unsure }];
  const question = openQuestion(script, state);
  const isTelling = lines.some(tellsOfThemselves);
  const isCurious = isTelling && !state.isCurious;
  // "Would you go?" "My sister rang today."
  const isAnswer = question && !(isCurious && question.yes && question.no && !question.answers);
  if (isAnswer) return [{ variants: question.otherwise, isAnswer }];
  // Who has been sad is asked next whether the tale may go on, and a joke would stand in the way.
  if (state.pause === 'resting') return [];
  if (state.pause === 'offered' && isTelling) {
    return [{ variants: script.smallTalk.hearOut, smallTalk: 'hearOut' }];
  }
  return [isCurious ? { variants: script.curious, isCurious } : { variants: script.listening }];
}

/** To whatever follows "I feel low": it is likely to say why. */
function consolationTo({ smallTalk }: CompanionScript, lines: readonly string[]): Reaction[] {
  // "What is it?" "Nothing."
  if (lines.every(isTakenBack)) return [];
  if (lines.every(isNod)) return [{ variants: smallTalk.hearOut, smallTalk: 'hearOut' }];
  const isGuess = !lines.some((line) => mentions(line, PEOPLE));
  return [{ variants: smallTalk.hurt, isInOrder: true, smallTalk: 'hurt', isGuess }];
}

const isTakenBack = (line: string) =>
  wordsOf(line).length <= 3 && (yesOrNo(line) === 'no' || mentions(line, TAKEN_BACK));

const TAKEN_BACK = ['nothing', 'nvm', 'never mind', 'nevermind', 'forget it', 'im fine'];
const PEOPLE = ['i', 'im', 'ive', 'me', 'my', 'we', 'he', 'she', 'they', 'because', 'nobody'];

/** What a question itself suggests is meant for it, whatever it would be elsewhere. */
export const isSuggested = ({ suggestions = [] }: Pick<Question, 'suggestions'>, line: string) =>
  suggestions.some((each) => line === (typeof each === 'string' ? each : each.body));

function answerTo(script: CompanionScript, question: Question, line: string): Variants | undefined {
  const smallTalk = smallTalkIn(line);
  const isSomethingElse =
    (smallTalk && !MAY_ANSWER.includes(smallTalk)) || askedTopic(script, line) !== undefined;
  const known = question.answers?.find(({ words }) => mentions(line, words))?.say;
  // "Down" says where to look, and "I feel down" does not.
  const isPlain = known !== undefined && wordsOf(line).length <= 2;
  if (!isSuggested(question, line) && !isPlain && isSomethingElse) return undefined;
  const side = yesOrNo(line);
  return known ?? (side ? question[side] : undefined);
}

/** These may still answer what the companion has asked. Any other small talk changes the subject. */
const MAY_ANSWER: readonly SmallTalk[] = [
  'greeting',
  'happy',
  'compliment',
  'thanks',
  'sorry',
  'hearOut',
];
/** The first variant opens the subject. */
const IN_ORDER: readonly SmallTalk[] = ['sad', 'hurt', 'sleepless', 'insulted', 'bored', 'stop'];
/** Who asks "Why?" after these hears more about the companion. */
const HAS_MORE: readonly SmallTalk[] = [
  'isReal',
  'isProgram',
  'whoAreYou',
  'age',
  'home',
  'work',
  'family',
  'single',
  'lonely',
  'love',
  'favourite',
  'taste',
  'looks',
  'advice',
  'joke',
];
/** Asked of anything: the companion's own topics know better. */
const LEFT_TO_TOPICS: readonly SmallTalk[] = [
  ...MAY_ANSWER,
  ...(['howAreYou', 'taste', 'help', 'advice', 'joke'] as const),
];

/** These are more than a question, or want the plain truth. */
const BEFORE_TOPICS: readonly SmallTalk[] = [
  'isReal',
  'isProgram',
  'myName',
  'sad',
  'hurt',
  'sleepless',
  'insulted',
  'bored',
  'stop',
  'tooFar',
  'goodbye',
  'why',
];

/** What people want to know of this companion, and of no other. */
const askedTopic = ({ topics }: CompanionScript, line: string): Topic | undefined =>
  isQuestion(line) || isRequest(line) || isFavour(line)
    ? topics.find(({ words, isQuestion }) => isQuestion && mentions(line, words))
    : undefined;

export const isAsked = (line: string) =>
  (isQuestion(line) || isRequest(line) || isErrand(line)) && !asksToGoOn(line);

const WANTS_LUCK = /\bwish (me|us) (good )?luck\b/i;

export function reactionTo(
  script: CompanionScript,
  state: ChatState,
  line: string,
): Reaction | null {
  const heard = smallTalkIn(line);
  const statement = statementIn(line);
  const turnedBack = statement && { variants: script.memory[statement.kind], ...statement };
  // "I have an exam tomorrow and I'm nervous" wants luck.
  if (heard === 'sad' && statement?.kind === 'event' && turnedBack) return turnedBack;
  // They have been asked already what it is.
  const smallTalk = heard === 'sad' && state.isConsoling ? 'hurt' : heard;
  const remembered = asksWhatIsRemembered(line) && memoryMeant(state, line);
  if (remembered) {
    return { variants: recallOf(script, remembered, 'talking'), thing: remembered.thing };
  }
  if (WANTS_LUCK.test(line)) {
    const plan = state.memories.findLast(({ kind }) => kind === 'event');
    return { variants: script.memory.event, thing: plan?.thing ?? 'your big day' };
  }
  const asked =
    smallTalk && BEFORE_TOPICS.includes(smallTalk) ? undefined : askedTopic(script, line);
  if (asked) return { variants: asked.say, isInOrder: true, thread: line };
  const small = smallTalk && {
    variants: script.smallTalk[smallTalk],
    isInOrder: IN_ORDER.includes(smallTalk),
    smallTalk,
    ...(HAS_MORE.includes(smallTalk) && { thread: line }),
  };
  if (small && (isOnlyPolite(line) || isOnlyPraise(line))) return small;
  if (smallTalk === 'goodbye') {
    return { variants: partings(script.smallTalk.goodbye, line), isInOrder: true, smallTalk };
  }
  if (smallTalk && !LEFT_TO_TOPICS.includes(smallTalk)) return small;

  // A character warms to its own topics, which is no answer to somebody who hates one.
  if (statement && !['likes', 'is'].includes(statement.kind)) return turnedBack;
  const topic = script.topics.find((each) => !each.isQuestion && mentions(line, each.words));
  if (topic) {
    return {
      variants: topic.say,
      isInOrder: topic.isInOrder,
      ...(isAsked(line) && { thread: line }),
    };
  }
  return smallTalk === 'greeting' ? (turnedBack ?? small) : (small ?? turnedBack);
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
