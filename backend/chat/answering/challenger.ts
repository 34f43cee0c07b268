import type { Variants } from '../../content/scripts/format/lines';
import type { ChallengerScript, Round, SmallTalk } from '../../content/scripts/format/script';
import { HOW_TO_PLAY, SHARED_CHALLENGER } from '../../content/scripts/shared/challenger';
import { sayFarewell } from './afterTheEnd';
import { asksHowTo } from './asides';
import { TURNS_SPARED } from './care';
import { everydayQuestionIn } from './everydayQuestions';
import { solves } from './guesses';
import {
  asksToGoOn,
  isNod,
  isOnlyGreeting,
  isOnlyPolite,
  isOnwards,
  isRequest,
  smallTalkIn,
  tellsOfThemselves,
} from './listening';
import { isAsked, isSuggested, partings } from './reactions';
import { linesOf, type Speaker, textOf } from './Speaker';
import type { ChatState, Move } from './state';
import { statementIn } from './statements';
import { mentions, wordsInCommon, wordsOf } from './words';

const LONGEST_FAREWELL = 4;
type Ending = 'won' | 'lostByScore' | 'lostByMessages';

/** Of a game that is over. */
const REMATCH =
  'again, rematch, replay, restart, retry, play, one more, new game, another game, part 2, next round, another round'.split(
    ', ',
  );
const RESULT =
  'win, won, winning, lose, lost, losing, loser, beat, score, points, over, i do'.split(', ');
const SKIPPING = ['next', 'skip', 'more'];
const STUCK = ['hint', 'clue', 'help me', 'no idea', 'dont know', 'do not know', 'skip', 'stuck'];

/** "Is it a tree?" and "What about a tree?" are guesses. */
const ASKS_FOR_MORE =
  /^((what|how|who|where|when)s?|why|which|do|does|did|are|can|could|will|would|should|have|any)\b(?! about\b)/;

/** "I guess it is a tree" is one, too. */
const OF_PEOPLE =
  /^((you are|youre|you|(is|are) (my|your|you)|im|i am|ive|my|just|wish me|its (so|very|really|too|raining))\b|i (?!(think|guess|say|would|believe|bet|choose|pick|know|go)\b))/;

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
  const ended = endingOf(script, before);
  if (ended) return { state: answerAfterwards(script, before, lines, ended, speaker) };
  const isReady = lines.every(
    (line) =>
      (isOnwards(line) && !mentions(line, SKIPPING)) || (before.pause === 'offered' && isNod(line)),
  );
  if (lines.length === 0 || isReady) {
    speaker.say(round.ask ?? round.hint);
    return { state: { ...before, pause: undefined } };
  }

  const points = { right: script.pointsForRight, wrong: script.pointsForWrong, stuck: 0, talk: 0 };
  const isSpared = before.turn <= (before.sparedUntil ?? -1);
  const isRoundOver = verdict === 'right' || (verdict !== 'talk' && before.hasHint);
  const state = {
    ...before,
    position: before.position + (isRoundOver ? 1 : 0),
    hasHint: verdict === 'talk' ? before.hasHint : !isRoundOver,
    score: before.score + points[verdict],
    messagesUsed: isSpared
      ? before.messagesUsed
      : Math.min(before.messagesUsed + lines.length, script.messageLimit),
    // Who is cross is asked whether to go on.
    pause: lines.some(isCross) ? ('offered' as const) : undefined,
  };
  const ending = endingOf(script, state);

  if (verdict === 'right') speaker.say(round.praise ?? speaker.fresh(script.right));
  else if (verdict === 'talk') {
    // Who has just been sad is not teased for playing for time.
    const patient = isSpared ? [speaker.care.whenReady.challenger] : [];
    const { pools, thing } = smallTalkTo(script, lines);
    const asked = lines.some(isAsked)
      ? [script.smallTalk.asked, SHARED_CHALLENGER.smallTalk.asked]
      : [];
    speaker.say(speaker.any(...pools, ...asked, ...patient, script.smallTalk.other), thing);
  } else {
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
  const { accepts } = roundAt(script, before);
  const isPlaying = lines.some(
    (line) => asksToGoOn(line) || mentions(line, STUCK) || solves(line, accepts),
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
    state: {
      ...before,
      isConsoling: isHeardOut,
      pause: isHeardOut ? undefined : 'offered',
      ...(isSorrow && { sparedUntil: before.turn + TURNS_SPARED }),
    },
  };
}

const asksWhoThisIs = (line: string) =>
  ['isReal', 'isProgram', 'whoAreYou', 'myName'].includes(everydayQuestionIn(line) ?? '');

const SORROWS: readonly (SmallTalk | null)[] = ['sad', 'hurt', 'sleepless'];

/** Nothing is a guess any more. */
function answerAfterwards(
  script: ChallengerScript,
  before: ChatState,
  lines: readonly string[],
  ending: Ending,
  speaker: Speaker,
): ChatState {
  const wantsMore = lines.length === 0 || lines.some((line) => mentions(line, REMATCH));
  const asked = lines.filter(isAsked);
  const results = [script.over, SHARED_CHALLENGER.over].map(({ beaten, unbeaten }) =>
    ending === 'won' ? beaten : unbeaten,
  );
  const { pools, thing } = smallTalkTo(script, lines);
  const solved = script.rounds.flatMap((round) =>
    'ask' in round &&
    asked.some((line) => wordsInCommon(line, linesOf(round.ask).map(textOf).join(' ')) >= 2)
      ? [[round.solution]]
      : [],
  );
  const answers = [
    ...solved,
    ...(asked.some((line) => mentions(line, RESULT)) ? results : []),
    ...pools,
    ...(asked.length > 0
      ? [script.over.asked, script.smallTalk.asked, SHARED_CHALLENGER.over.asked]
      : []),
  ];
  const answer = wantsMore ? null : speaker.fresh(...answers);
  if (!answer) {
    return sayFarewell(
      [script.afterwards, SHARED_CHALLENGER.afterwards],
      before,
      speaker,
      wantsMore,
    );
  }
  speaker.say(answer, thing);
  return before;
}

/** What it has an answer of its own to. */
function smallTalkTo(
  { smallTalk, event }: ChallengerScript,
  lines: readonly string[],
): { pools: Variants[]; thing?: string } {
  const plan = lines.map(statementIn).find((statement) => statement?.kind === 'event');
  if (plan) return { pools: [event], thing: plan.thing };
  const pools = lines.flatMap((line): Variants[] => {
    if (isCross(line)) return [smallTalk.cross];
    if (asksHowTo(line)) return [HOW_TO_PLAY];
    const heard = smallTalkIn(line);
    const answer = heard && (smallTalk[heard] ?? SHARED_CHALLENGER.smallTalk[heard]);
    if (!answer) return [];
    return heard === 'goodbye' ? partings(answer, line).map((say) => [say]) : [answer];
  });
  return { pools };
}

const CROSS: readonly (SmallTalk | null)[] = ['insulted', 'bored', 'stop', 'tooFar'];
const isCross = (line: string) => CROSS.includes(smallTalkIn(line));

/** In the order in which the app decides it. */
export function endingOf(
  script: ChallengerScript,
  { score, messagesUsed }: ChatState,
): Ending | null {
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

function verdictOn(lines: readonly string[], round: Pick<Round, 'accepts' | 'suggestions'>) {
  const { accepts } = round;
  const text = lines.join(' ');
  const asksForHint = lines.every((line) => isRequest(line) && mentions(line, STUCK));
  if (solves(text, accepts) && !asksForHint) return 'right';
  if (
    lines.every(isOnwards) ||
    mentions(text, STUCK) ||
    lines.every((line) => everydayQuestionIn(line) === 'help')
  ) {
    return 'stuck';
  }
  if (lines.every((line) => !isSuggested(round, line) && isSmallTalk(line))) {
    return 'talk';
  }
  return 'wrong';
}

function isSmallTalk(line: string): boolean {
  if (isNod(line) || isOnlyGreeting(line) || isOnlyPolite(line)) return true;
  const smallTalk = smallTalkIn(line);
  if (smallTalk === 'goodbye' && wordsOf(line).length <= LONGEST_FAREWELL) return true;
  const isEveryday =
    smallTalk === 'howAreYou' || isCross(line) || everydayQuestionIn(line) !== null;
  if (smallTalk === 'greeting') return isEveryday;
  const isTold = smallTalk !== null || statementIn(line) !== null || tellsOfThemselves(line);
  if (isTold || asksToGoOn(line) || isRequest(line)) return true;
  const words = wordsOf(line).join(' ');
  return OF_PEOPLE.test(words) || ASKS_FOR_MORE.test(words);
}
