import type { Variants } from '../../content/scripts/format/lines';
import type { ChallengerScript, Round, SmallTalk } from '../../content/scripts/format/script';
import { SHARED_CHALLENGER } from '../../content/scripts/shared/challenger';
import { everydayQuestionIn } from './everydayQuestions';
import {
  asksToGoOn,
  isNod,
  isOnlyGreeting,
  isOnlyPolite,
  isQuestion,
  isRequest,
  smallTalkIn,
  tellsOfThemselves,
} from './listening';
import type { Speaker } from './Speaker';
import type { ChatState, Move } from './state';
import { statementIn } from './statements';
import { mentions, wordsOf } from './words';

const FEWEST_WORDS_OF_AN_OPEN_ANSWER = 5;
const STUCK = ['hint', 'clue', 'help me', 'no idea', 'dont know', 'do not know', 'skip', 'stuck'];

/** "Is it a tree?" and "What about a tree?" are guesses. */
const ASKS_FOR_MORE =
  /^(what|why|how|who|where|when|which|do|does|are|can|could|will|would)\b(?! about\b)/i;

const OF_THE_HOST = /^(you are|you're|youre|you|(is|are) (my|your|you))\b/i;

/** "What else do you sell?" persuades nobody, and "What if I sing?" may. */
const WANTS_TO_KNOW = /^(what|why|how|who|where|when|which)\b(?! (about|if|not|dont|don't)\b)/i;
const isShortQuestion = (line: string) =>
  isQuestion(line) && wordsOf(line).length < FEWEST_WORDS_OF_AN_OPEN_ANSWER;

export function answerAsChallenger(
  script: ChallengerScript,
  before: ChatState,
  lines: readonly string[],
  speaker: Speaker,
): Move {
  const round = roundAt(script, before);
  const consolation = consolationFor(script, before, lines, speaker);
  if (consolation) return consolation;
  const verdict = verdictOn(lines, round);
  const smallTalk = verdict === 'talk' ? smallTalkTo(script, lines) : [];
  if (endingOf(script, before)) {
    speaker.say(speaker.any(...smallTalk, script.afterwards, SHARED_CHALLENGER.afterwards));
    return { state: before };
  }
  const isReady =
    before.pause === 'offered' && lines.every((line) => isNod(line) || asksToGoOn(line));
  if (lines.length === 0 || isReady) {
    speaker.say(round.ask ?? round.hint);
    return { state: { ...before, pause: undefined } };
  }

  const points = { right: script.pointsForRight, wrong: script.pointsForWrong, stuck: 0, talk: 0 };
  const isRoundOver = verdict === 'right' || (verdict !== 'talk' && before.hasHint);
  const state = {
    ...before,
    position: before.position + (isRoundOver ? 1 : 0),
    hasHint: verdict === 'talk' ? before.hasHint : !isRoundOver,
    score: before.score + points[verdict],
    messagesUsed: Math.min(before.messagesUsed + lines.length, script.messageLimit),
    // Who is cross is asked whether to go on.
    pause: lines.some(isCross) ? ('offered' as const) : undefined,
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

/** Whoever is sad is heard out, and then asked whether to play on. It costs neither message nor points. */
function consolationFor(
  script: ChallengerScript,
  before: ChatState,
  lines: readonly string[],
  speaker: Speaker,
): Move | null {
  const isSorrow = lines.some((line) => SORROWS.includes(smallTalkIn(line)));
  const { accepts = [] } = roundAt(script, before);
  const isPlaying = lines.some(
    (line) => asksToGoOn(line) || mentions(line, STUCK) || mentions(line, accepts),
  );
  const hasMore = before.isConsoling && lines.length > 0 && !isPlaying;
  if (!isSorrow && !hasMore) return null;
  speaker.say(
    speaker.any(
      ...(isSorrow
        ? [script.comfort ?? [], speaker.care.comfort.challenger]
        : [speaker.care.whenReady.challenger]),
    ),
  );
  return { state: { ...before, isConsoling: isSorrow, pause: isSorrow ? undefined : 'offered' } };
}

const SORROWS: readonly (SmallTalk | null)[] = ['sad', 'hurt', 'sleepless'];

function smallTalkTo({ smallTalk }: ChallengerScript, lines: readonly string[]): Variants[] {
  const answers = lines.map((line) => {
    if (isCross(line)) return smallTalk.cross;
    const heard = everydayQuestionIn(line) ?? smallTalkIn(line);
    return heard && smallTalk[heard];
  });
  return [...answers.filter((answer) => answer != null), smallTalk.other];
}

const CROSS: readonly (SmallTalk | null)[] = ['insulted', 'bored', 'stop', 'tooFar'];
const isCross = (line: string) => CROSS.includes(smallTalkIn(line));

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
  const asksForHint = lines.every((line) => isRequest(line) && mentions(line, STUCK));
  if (accepts && mentions(text, accepts) && !asksForHint) return 'right';
  if (mentions(text, STUCK)) return 'stuck';
  if (lines.every((line) => isSmallTalk(line, accepts !== undefined))) return 'talk';
  return !accepts && wordsOf(text).length >= FEWEST_WORDS_OF_AN_OPEN_ANSWER ? 'right' : 'wrong';
}

/** Where any sentence may be the answer, only greetings, nods and everyday questions are none. */
function isSmallTalk(line: string, hasSetAnswer: boolean): boolean {
  if (isNod(line) || isOnlyGreeting(line) || isOnlyPolite(line)) return true;
  const smallTalk = smallTalkIn(line);
  if (smallTalk === 'goodbye' && wordsOf(line).length < FEWEST_WORDS_OF_AN_OPEN_ANSWER) return true;
  const isEveryday =
    smallTalk === 'howAreYou' || isCross(line) || everydayQuestionIn(line) !== null;
  if (smallTalk === 'greeting') return isEveryday;
  if (!hasSetAnswer) return isEveryday || WANTS_TO_KNOW.test(line) || isShortQuestion(line);
  const isOfPeople = tellsOfThemselves(line) || OF_THE_HOST.test(line);
  return smallTalk !== null || statementIn(line) !== null || isOfPeople || ASKS_FOR_MORE.test(line);
}
