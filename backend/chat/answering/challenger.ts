import type { ChallengerScript, Round } from '../../content/scripts/format/script';
import { SHARED_CHALLENGER } from '../../content/scripts/shared/challenger';
import { isOnlyGreeting } from './listening';
import type { Speaker } from './Speaker';
import type { ChatState, Move } from './state';
import { mentions, wordsOf } from './words';

const FEWEST_WORDS_OF_AN_OPEN_ANSWER = 5;
const STUCK = ['hint', 'clue', 'help me', 'no idea', 'dont know', 'do not know', 'skip', 'stuck'];

export function answerAsChallenger(
  script: ChallengerScript,
  before: ChatState,
  lines: readonly string[],
  speaker: Speaker,
): Move {
  if (endingOf(script, before)) {
    speaker.say(speaker.any(script.afterwards, SHARED_CHALLENGER.afterwards));
    return { state: before };
  }
  const round = roundAt(script, before);
  if (lines.length === 0) {
    speaker.say(round.ask ?? round.hint);
    return { state: before };
  }

  const verdict = verdictOn(lines.join(' '), round);
  const points = { right: script.pointsForRight, wrong: script.pointsForWrong, stuck: 0 };
  const isRoundOver = verdict === 'right' || before.hasHint;
  const state = {
    ...before,
    position: before.position + (isRoundOver ? 1 : 0),
    hasHint: !isRoundOver,
    score: before.score + points[verdict],
    messagesUsed: Math.min(before.messagesUsed + lines.length, script.messageLimit),
  };
  const ending = endingOf(script, state);

  if (verdict === 'right') speaker.say(round.praise ?? speaker.fresh(script.right));
  if (verdict === 'wrong') speaker.say(speaker.fresh(script.wrong));
  if (verdict !== 'right') speaker.say(isRoundOver || ending ? round.solution : round.hint);
  if (ending) speaker.say(script[ending]);
  else if (isRoundOver) speaker.say(roundAt(script, state).ask ?? null);
  return { state, scoreDelta: points[verdict] };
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

function verdictOn(text: string, { accepts }: Pick<Round, 'accepts'>) {
  if (accepts && mentions(text, accepts)) return 'right';
  if (mentions(text, STUCK) || isOnlyGreeting(text)) return 'stuck';
  return !accepts && wordsOf(text).length >= FEWEST_WORDS_OF_AN_OPEN_ANSWER ? 'right' : 'wrong';
}
