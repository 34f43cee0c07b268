import type { Variants } from '../../content/scripts/format/lines';
import type { ChallengerScript, Round } from '../../content/scripts/format/script';
import { SHARED_CHALLENGER } from '../../content/scripts/shared/challenger';
import { everydayQuestionIn } from './everydayQuestions';
import { isNod, isOnlyGreeting, smallTalkIn } from './listening';
import type { Speaker } from './Speaker';
import type { ChatState, Move } from './state';
import { statementIn } from './statements';
import { mentions, wordsOf } from './words';

const FEWEST_WORDS_OF_AN_OPEN_ANSWER = 5;
const STUCK = ['hint', 'clue', 'help me', 'no idea', 'dont know', 'do not know', 'skip', 'stuck'];

/** "Is it a tree?" and "What about a tree?" are guesses. */
const ASKS_FOR_MORE =
  /^(what|why|how|who|where|when|which|do|does|are|can|could|will|would)\b(?! about\b)/i;

export function answerAsChallenger(
  script: ChallengerScript,
  before: ChatState,
  lines: readonly string[],
  speaker: Speaker,
): Move {
  const round = roundAt(script, before);
  const verdict = verdictOn(lines, round);
  const smallTalk = verdict === 'talk' ? smallTalkTo(script, lines) : [];
  if (endingOf(script, before)) {
    speaker.say(speaker.any(...smallTalk, script.afterwards, SHARED_CHALLENGER.afterwards));
    return { state: before };
  }
  if (lines.length === 0) {
    speaker.say(round.ask ?? round.hint);
    return { state: before };
  }

  const points = { right: script.pointsForRight, wrong: script.pointsForWrong, stuck: 0, talk: 0 };
  const isRoundOver = verdict === 'right' || (verdict !== 'talk' && before.hasHint);
  const state = {
    ...before,
    position: before.position + (isRoundOver ? 1 : 0),
    hasHint: verdict === 'talk' ? before.hasHint : !isRoundOver,
    score: before.score + points[verdict],
    messagesUsed: Math.min(before.messagesUsed + lines.length, script.messageLimit),
  };
  const ending = endingOf(script, state);

  if (verdict === 'right') speaker.say(round.praise ?? speaker.fresh(script.right));
  else if (verdict === 'talk') speaker.say(speaker.any(...smallTalk));
  else {
    if (verdict === 'wrong') speaker.say(speaker.fresh(script.wrong));
    speaker.say(isRoundOver || ending ? round.solution : round.hint);
  }
  if (ending) speaker.say(script[ending]);
  else if (isRoundOver) speaker.say(roundAt(script, state).ask ?? null);
  return { state, scoreDelta: points[verdict] };
}

function smallTalkTo({ smallTalk }: ChallengerScript, lines: readonly string[]): Variants[] {
  const answers = lines.map((line) => {
    const asked = everydayQuestionIn(line);
    return asked && smallTalk[asked];
  });
  return [...answers.filter((answer) => answer != null), smallTalk.other];
}

/** In the order in which the app decides it. */
export function endingOf(script: ChallengerScript, { score, messagesUsed }: ChatState) {
  if (score >= script.maxScore) return 'won';
  if (script.minScore < 0 && score <= script.minScore) return 'lostByScore';
  return messagesUsed >= script.messageLimit ? 'lostByMessages' : null;
}

export function roundAt(
  { rounds: [first, ...asked] }: ChallengerScript,
  { position }: ChatState,
): Omit<Round, 'ask'> & Partial<Round> {
  return position === 0 ? first : (asked[(position - 1) % asked.length] ?? first);
}

function verdictOn(lines: readonly string[], { accepts }: Pick<Round, 'accepts'>) {
  const text = lines.join(' ');
  if (accepts && mentions(text, accepts)) return 'right';
  if (mentions(text, STUCK)) return 'stuck';
  if (lines.every((line) => isSmallTalk(line, accepts !== undefined))) return 'talk';
  return !accepts && wordsOf(text).length >= FEWEST_WORDS_OF_AN_OPEN_ANSWER ? 'right' : 'wrong';
}

/** Where any sentence may be the answer, only greetings, nods and everyday questions are none. */
function isSmallTalk(line: string, hasSetAnswer: boolean): boolean {
  if (isNod(line) || isOnlyGreeting(line)) return true;
  const smallTalk = smallTalkIn(line);
  const isEveryday = smallTalk === 'howAreYou' || everydayQuestionIn(line) !== null;
  if (!hasSetAnswer || smallTalk === 'greeting') return isEveryday;
  return smallTalk !== null || statementIn(line) !== null || ASKS_FOR_MORE.test(line);
}
