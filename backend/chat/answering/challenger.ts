import type { Variants } from '../../content/scripts/format/lines';
import type { ChallengerScript, Round, SmallTalk } from '../../content/scripts/format/script';
import { HOW_TO_PLAY, SHARED_CHALLENGER } from '../../content/scripts/shared/challenger';
import { asksHowTo } from './asides';
import { everydayQuestionIn } from './everydayQuestions';
import {
  asksToGoOn,
  isNod,
  isOnlyGreeting,
  isOnlyPolite,
  isOnwards,
  isQuestion,
  isRequest,
  smallTalkIn,
  tellsOfThemselves,
} from './listening';
import { isAsked, partings } from './reactions';
import { type Speaker, tellsOfReplay } from './Speaker';
import type { ChatState, Move } from './state';
import { statementIn } from './statements';
import { mentions, wordsOf } from './words';

const FEWEST_WORDS_OF_AN_OPEN_ANSWER = 5;
/** Of the game itself, which is over. */
const REMATCH =
  `again, rematch, replay, restart, retry, play, one more, new game, another game, win, won, lose, lost,
  score, points, over`.split(/,\s+/);
const SKIPPING = ['next', 'skip', 'more'];
const STUCK = ['hint', 'clue', 'help me', 'no idea', 'dont know', 'do not know', 'skip', 'stuck'];

/** "Is it a tree?" and "What about a tree?" are guesses. */
const ASKS_FOR_MORE =
  /^((what|how|who|where|when)s?|why|which|do|does|did|are|can|could|will|would|should|have|any)\b(?! about\b)/;

/** "I guess it is a tree" is one, too. */
const OF_PEOPLE =
  /^((you are|youre|you|(is|are) (my|your|you)|im|i am|ive|my|just|wish me|its (so|very|really|too|raining))\b|i (?!(think|guess|say|would|believe|bet|choose|pick|know|go)\b))/;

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
  if (endingOf(script, before)) {
    speaker.say(speaker.any(...afterwards(script, lines, verdict === 'talk')));
    return { state: before };
  }
  const isReady = lines.every(
    (line) =>
      (isOnwards(line) && !mentions(line, SKIPPING)) || (before.pause === 'offered' && isNod(line)),
  );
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
  else if (verdict === 'talk') speaker.say(speaker.any(...smallTalkTo(script, lines)));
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
  const isLeaving = lines.some((line) => smallTalkIn(line) === 'goodbye');
  const hasMore = before.isConsoling && lines.length > 0 && !isPlaying && !isLeaving;
  if (!isSorrow && (!hasMore || lines.some(asksWhoThisIs))) return null;
  // "What would you do?" is no time for a riddle.
  const isHeardOut = isSorrow || lines.some(isAsked);
  speaker.say(
    speaker.any(
      ...(isHeardOut
        ? [script.comfort ?? [], speaker.care.comfort.challenger]
        : [speaker.care.whenReady.challenger]),
    ),
  );
  return {
    state: { ...before, isConsoling: isHeardOut, pause: isHeardOut ? undefined : 'offered' },
  };
}

const asksWhoThisIs = (line: string) =>
  ['isReal', 'isProgram', 'whoAreYou', 'myName'].includes(everydayQuestionIn(line) ?? '');

const SORROWS: readonly (SmallTalk | null)[] = ['sad', 'hurt', 'sleepless'];

/** After the end nothing is a guess any more. */
function afterwards(script: ChallengerScript, lines: readonly string[], isTalk: boolean) {
  const over = [script.afterwards, SHARED_CHALLENGER.afterwards];
  if (lines.some((line) => mentions(line, REMATCH) && everydayQuestionIn(line) !== 'work')) {
    return [...over.map((pool) => pool.filter(tellsOfReplay)), ...over];
  }
  return [...(isTalk || lines.some(isAsked) ? smallTalkTo(script, lines) : []), ...over];
}

function smallTalkTo({ smallTalk }: ChallengerScript, lines: readonly string[]): Variants[] {
  const answers = lines.flatMap((line): Variants[] => {
    if (isCross(line)) return [smallTalk.cross];
    if (asksHowTo(line)) return [HOW_TO_PLAY];
    const heard = smallTalkIn(line);
    const answer = heard && (smallTalk[heard] ?? SHARED_CHALLENGER.smallTalk[heard]);
    if (!answer) return [];
    return heard === 'goodbye' ? partings(answer, line).map((say) => [say]) : [answer];
  });
  return [
    ...answers,
    ...(lines.some(isAsked) ? [smallTalk.asked, SHARED_CHALLENGER.smallTalk.asked] : []),
    smallTalk.other,
  ];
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
  if (
    lines.every(isOnwards) ||
    mentions(text, STUCK) ||
    lines.every((line) => everydayQuestionIn(line) === 'help')
  ) {
    return 'stuck';
  }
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
  const isTold = smallTalk !== null || statementIn(line) !== null || tellsOfThemselves(line);
  if (isTold || asksToGoOn(line) || isRequest(line)) return true;
  const words = wordsOf(line).join(' ');
  return OF_PEOPLE.test(words) || ASKS_FOR_MORE.test(words);
}
