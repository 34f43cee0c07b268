/* How a companion takes what the user has written. */
import type { Say, Variants } from '../../content/scripts/format/lines';
import type { CompanionScript, Question, SmallTalk } from '../../content/scripts/format/script';
import {
  asksToGoOn,
  asksWhatIsRemembered,
  isNod,
  isQuestion,
  isRequest,
  smallTalkIn,
  yesOrNo,
} from './listening';
import { memoryMeant, recallOf } from './memories';
import { linesOf, textOf } from './Speaker';
import type { ChatState } from './state';
import { statementIn } from './statements';
import { mentions } from './words';

const MOST_REACTIONS = 2;

export interface Reaction {
  variants: Variants;
  isInOrder?: boolean;
  thing?: string;
  smallTalk?: SmallTalk;
  /** To the companion's own question. */
  isAnswer?: boolean;
}

export function openQuestion(script: CompanionScript, state: ChatState): Question | undefined {
  if (!state.isAsking) return undefined;
  if (state.position === 0) return script.openingQuestion;
  return script.tale[(state.position - 1) % script.tale.length]?.question;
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
/** Asked of anything: the companion's own topics know better. */
const LEFT_TO_TOPICS: readonly SmallTalk[] = [
  ...MAY_ANSWER,
  ...(['howAreYou', 'taste', 'help', 'advice', 'joke'] as const),
];

export const isAsked = (line: string) => (isQuestion(line) || isRequest(line)) && !asksToGoOn(line);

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
