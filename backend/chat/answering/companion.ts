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
  statementIn,
  yesOrNo,
} from './listening';
import { linesOf, type Speaker, textOf } from './Speaker';
import type { ChatState, Move } from './state';
import { mentions } from './words';

const MOST_BUBBLES = 3;
const MOST_REACTIONS = 2;
const TURNS_BEFORE_RECALL = 4;
const MOST_LIKES = 8;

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
    likes: likesAfter(before, lines),
  };
  const fits = (say: Say) =>
    speaker.lines.length === 0 || speaker.lines.length + linesOf(say).length <= MOST_BUBBLES;

  if (isAfterAbsence) speaker.say(speaker.fresh(script.welcomeBack));
  const isGreeted = speaker.lines.length > 0;
  const reactions = reactionsTo(script, before, lines).filter(
    ({ smallTalk }) => !(isGreeted && smallTalk === 'greeting'),
  );
  for (const [index, { variants, thing, isInOrder }] of reactions.entries()) {
    const pools = isInOrder ? variants.map((variant) => [variant]) : [variants];
    const say = speaker.fresh(...pools, index === 0 ? script.listening : []);
    if (say && fits(say)) speaker.say(say, thing);
  }

  // Most steps have one wording: a regenerated answer differs by its reaction.
  if (speaker.take > 0 && speaker.lines.length === 0) speaker.say(speaker.fresh(script.listening));

  const last = speaker.lines.at(-1);
  const isFirstHello = before.turn === 0 && lines.length > 0 && lines.every(isOnlyGreeting);
  if (last && isFirstHello) return { state: { ...state, isAsking: true } };
  const pauses = reactions.some(({ smallTalk }) => smallTalk === 'sad' || smallTalk === 'goodbye');
  if (last && (pauses || endsWithQuestion(textOf(last)))) return { state };

  const due = state.likes.find(
    ({ turn, isRecalled }) => !isRecalled && state.turn - turn >= TURNS_BEFORE_RECALL,
  );
  const followsTheTale = wantsTheTale(lines) || reactions.some(({ isAnswer }) => isAnswer);
  // Small talk about a hobby is no way to go on with somebody who has just been sad.
  const recall =
    due && !followsTheTale && !before.isConsoling && speaker.fresh(script.memory.recall);
  if (recall && fits(recall)) {
    speaker.say(recall, due.thing);
    // The others wait anew, so that memories do not crowd out the tale.
    const likes = state.likes.map((like) =>
      like === due ? { ...like, isRecalled: true } : { ...like, turn: state.turn },
    );
    return { state: { ...state, likes } };
  }

  const { tale } = script;
  // A tale that has ended is told anew only on another day, or for want of anything else to say.
  const hasEnded = state.position > 0 && state.position % tale.length === 0;
  if (hasEnded && last && !isAfterAbsence && !wantsTheTale(lines)) return { state };
  const step = tale[state.position % tale.length];
  const wording = step && speaker.wordingOf(step, Math.floor(state.position / tale.length));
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
  if (lines.every(isNod)) return question ? [{ variants: question.otherwise, isAnswer: true }] : [];
  if (lines.some((line) => isQuestion(line) || isRequest(line)))
    return [{ variants: script.unsure }];
  if (question) return [{ variants: question.otherwise, isAnswer: true }];
  if (state.isConsoling) return [{ variants: script.smallTalk.sad, smallTalk: 'sad' }];
  return [{ variants: script.listening }];
}

function answerTo(question: Question, line: string): Variants | undefined {
  const isSuggested = question.suggestions?.some(
    (suggestion) => line === (typeof suggestion === 'string' ? suggestion : suggestion.body),
  );
  const smallTalk = smallTalkIn(line);
  if (!isSuggested && smallTalk && CHANGES_THE_SUBJECT.includes(smallTalk)) return undefined;
  const known = question.answers?.find(({ words }) => mentions(line, words))?.say;
  const side = yesOrNo(line);
  return known ?? (side ? question[side] : undefined);
}

const CHANGES_THE_SUBJECT: readonly SmallTalk[] = ['sad', 'goodbye', 'howAreYou', 'whoAreYou'];

function reactionTo(script: CompanionScript, state: ChatState, line: string): Reaction | null {
  const smallTalk = smallTalkIn(line);
  const small = smallTalk && { variants: script.smallTalk[smallTalk], smallTalk };
  if (smallTalk === 'sad' || smallTalk === 'goodbye') return small;

  const liked = state.likes.at(-1);
  if (liked && asksWhatIsRemembered(line)) {
    return { variants: script.memory.recall, thing: liked.thing };
  }
  const statement = statementIn(line);
  const turnedBack = statement && { variants: script.memory[statement.kind], ...statement };
  // A character warms to its own topics, which is no answer to somebody who hates one.
  if (statement?.kind === 'dislikes') return turnedBack;
  const topic = script.topics.find(({ words }) => mentions(line, words));
  if (topic) return { variants: topic.say, isInOrder: topic.isInOrder };
  return smallTalk === 'greeting' ? (turnedBack ?? small) : (small ?? turnedBack);
}

function likesAfter({ likes, turn }: ChatState, lines: readonly string[]): ChatState['likes'] {
  const isRecalled = lines.some(asksWhatIsRemembered);
  let kept = likes.map((like) =>
    isRecalled && like === likes.at(-1) ? { ...like, isRecalled } : like,
  );
  for (const statement of lines.map(statementIn)) {
    if (!statement || statement.kind === 'is') continue;
    const { kind, thing } = statement;
    kept = kept.filter((like) => like.thing.toLowerCase() !== thing.toLowerCase());
    if (kind === 'likes') kept.push({ thing, turn, isRecalled: false });
  }
  return kept.slice(-MOST_LIKES);
}

/** Also true of continuing, which has no lines. */
const wantsTheTale = (lines: readonly string[]) =>
  lines.every((line) => asksToGoOn(line) || isNod(line));
const endsWithQuestion = (text: string) => /\?["”*_\s]*$/.test(text);
