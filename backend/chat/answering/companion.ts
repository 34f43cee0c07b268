import type { Say, Variants } from '../../content/scripts/format/lines';
import type { CompanionScript, Question, SmallTalk } from '../../content/scripts/format/script';
import {
  asksToGoOn,
  asksWhatIsRemembered,
  isNod,
  isOnlyGreeting,
  isQuestion,
  isRequest,
  smallTalkIn,
  yesOrNo,
} from './listening';
import { afterRecalling, dueMemory, memoriesAfter, memoryMeant, recallOf } from './memories';
import { linesOf, type Speaker, textOf } from './Speaker';
import type { ChatState, Move } from './state';
import { statementIn } from './statements';
import { mentions } from './words';

const MOST_BUBBLES = 3;
const MOST_REACTIONS = 2;

interface Reaction {
  variants: Variants;
  isInOrder?: boolean;
  thing?: string;
  smallTalk?: SmallTalk;
  /** To the companion's own question. */
  isAnswer?: boolean;
}

export function answerAsCompanion(
  script: CompanionScript,
  before: ChatState,
  { lines, isAfterAbsence }: { lines: readonly string[]; isAfterAbsence: boolean },
  speaker: Speaker,
): Move {
  const state = {
    ...before,
    isAsking: false,
    isConsoling: lines.some((line) => smallTalkIn(line) === 'sad'),
    isHearingOut: lines.some((line) => smallTalkIn(line) === 'hearOut'),
    memories: memoriesAfter(before, lines),
  };
  const fallback = lines.some(isAsked) ? script.unsure : script.listening;
  const fits = (say: Say) =>
    speaker.lines.length === 0 || speaker.lines.length + linesOf(say).length <= MOST_BUBBLES;

  if (isAfterAbsence) speaker.say(speaker.fresh(script.welcomeBack));
  const isGreeted = speaker.lines.length > 0;
  const reactions = reactionsTo(script, before, lines).filter(
    ({ smallTalk }) => !(isGreeted && smallTalk === 'greeting'),
  );
  for (const [index, { variants, thing, isInOrder }] of reactions.entries()) {
    const pools = isInOrder ? variants.map((variant) => [variant]) : [variants];
    const say = speaker.fresh(...pools, index === 0 ? fallback : []);
    if (say && fits(say)) speaker.say(say, thing);
  }

  // Most steps have one wording: a regenerated answer differs by its reaction.
  if (speaker.take > 0 && speaker.lines.length === 0) speaker.say(speaker.fresh(fallback));

  const last = speaker.lines.at(-1);
  const isHearingOut = state.isHearingOut || (before.isHearingOut && !wantsTheTale(lines));
  if (last && isHearingOut) return { state };

  const hasAnswered = reactions.some(({ isAnswer }) => isAnswer);
  // Who only greets or asks something back has yet to answer. Another day brings another question.
  const isAside = lines.length > 0 && lines.every((line) => isOnlyGreeting(line) || isAsked(line));
  const isOutdated = isAfterAbsence && before.position > 0;
  const isStillAsked = isAside && !hasAnswered && !isOutdated && openQuestion(script, before);
  if (last && isStillAsked) return { state: { ...state, isAsking: true } };

  const isParting = reactions.some(({ smallTalk }) => smallTalk === 'goodbye');
  const pauses = reactions.some(({ smallTalk }) => smallTalk && PAUSES.includes(smallTalk));
  if (last && !isParting && (pauses || endsWithQuestion(textOf(last)))) return { state };

  const when = isAfterAbsence ? 'meeting' : isParting ? 'parting' : 'talking';
  const due = dueMemory(state, when);
  // Small talk about a hobby is no way to go on with somebody who has just been sad.
  const isBusy = hasAnswered || wantsTheTale(lines) || before.isConsoling;
  const recall = due && (isParting || !isBusy) && speaker.fresh(recallOf(script, due, when));
  if (recall && fits(recall)) {
    speaker.say(recall, due.thing);
    return { state: { ...state, memories: afterRecalling(state, due, when) } };
  }
  if (last && isParting) return { state };

  const hasEnded = state.position > 0 && state.position % script.tale.length === 0;
  // A tale that has ended is told anew only on request, on another day, or for want of anything else.
  if (hasEnded && !isAfterAbsence && !lines.every(asksToGoOn)) {
    if (!last) speaker.say(speaker.fresh(script.unasked));
    if (speaker.lines.length > 0) return { state };
  }
  const step = script.tale[state.position % script.tale.length];
  const wording = step && speaker.wordingOf(step, Math.floor(state.position / script.tale.length));
  if (!wording || !fits(wording)) return { state };
  speaker.say(wording);
  return {
    state: { ...state, position: state.position + 1, isAsking: step.question !== undefined },
    afterthought: step.afterthought,
  };
}

export function openQuestion(script: CompanionScript, state: ChatState): Question | undefined {
  if (!state.isAsking) return undefined;
  if (state.position === 0) return script.openingQuestion;
  return script.tale[(state.position - 1) % script.tale.length]?.question;
}

function reactionsTo(
  script: CompanionScript,
  state: ChatState,
  lines: readonly string[],
): Reaction[] {
  const question = openQuestion(script, state);
  const found: Reaction[] = [];
  let unanswered = question;
  for (const line of lines) {
    const answer = unanswered && answerTo(unanswered, line);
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
  if (found.length > 0 || lines.every(asksToGoOn)) return found;
  if (state.isConsoling && lines.length > 0 && lines.every(isNod)) {
    return [{ variants: script.smallTalk.hearOut, smallTalk: 'hearOut' }];
  }
  if (lines.every(isNod)) return question ? [{ variants: question.otherwise, isAnswer: true }] : [];
  if (lines.some(isAsked)) return [{ variants: script.unsure }];
  if (question) return [{ variants: question.otherwise, isAnswer: true }];
  if (state.isConsoling) return [{ variants: script.smallTalk.sad, smallTalk: 'sad' }];
  return [{ variants: script.listening }];
}

function answerTo(question: Question, line: string): Variants | undefined {
  const isSuggested = question.suggestions?.some(
    (suggestion) => line === (typeof suggestion === 'string' ? suggestion : suggestion.body),
  );
  const smallTalk = smallTalkIn(line);
  if (!isSuggested && smallTalk && !MAY_ANSWER.includes(smallTalk)) return undefined;
  const known = question.answers?.find(({ words }) => mentions(line, words))?.say;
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
/** After these the tale waits. */
const PAUSES: readonly SmallTalk[] = ['sad', 'goodbye', 'isReal', 'lonely', 'love', 'hearOut'];
/** Asked of anything: the companion's own topics know better. */
const LEFT_TO_TOPICS: readonly SmallTalk[] = [
  ...MAY_ANSWER,
  ...(['howAreYou', 'taste', 'help', 'advice', 'joke'] as const),
];

const isAsked = (line: string) => (isQuestion(line) || isRequest(line)) && !asksToGoOn(line);

function reactionTo(script: CompanionScript, state: ChatState, line: string): Reaction | null {
  const smallTalk = smallTalkIn(line);
  const small = smallTalk && { variants: script.smallTalk[smallTalk], smallTalk };
  if (smallTalk === 'goodbye') {
    return { variants: partings(script, line), isInOrder: true, smallTalk };
  }
  if (smallTalk && !LEFT_TO_TOPICS.includes(smallTalk)) return small;

  const remembered = asksWhatIsRemembered(line) && memoryMeant(state, line);
  if (remembered) {
    return { variants: recallOf(script, remembered, 'talking'), thing: remembered.thing };
  }
  const statement = statementIn(line);
  const turnedBack = statement && { variants: script.memory[statement.kind], ...statement };
  // A character warms to its own topics, which is no answer to somebody who hates one.
  if (statement && !['likes', 'is'].includes(statement.kind)) return turnedBack;
  const topic = script.topics.find(({ words }) => mentions(line, words));
  if (topic) return { variants: topic.say, isInOrder: topic.isInOrder };
  return smallTalk === 'greeting' ? (turnedBack ?? small) : (small ?? turnedBack);
}

const AT_NIGHT = /\b(good ?night|gn|sleep|bed)\b/i;

/** Those for the night come first when the user goes to bed, and last when they go to lunch. */
function partings({ smallTalk: { goodbye } }: CompanionScript, line: string): Variants {
  const isFor = (say: Say) => linesOf(say).some((each) => AT_NIGHT.test(textOf(each)));
  const isNight = AT_NIGHT.test(line);
  return [
    ...goodbye.filter((say) => isFor(say) === isNight),
    ...goodbye.filter((say) => isFor(say) !== isNight),
  ];
}

/** Also true of continuing, which has no lines. */
const wantsTheTale = (lines: readonly string[]) =>
  lines.every((line) => asksToGoOn(line) || isNod(line));
const endsWithQuestion = (text: string) => /\?["”*_\s]*$/.test(text);
