import type { Variants } from '../../content/scripts/format/lines';
import type {
  ChallengerScript,
  Round,
  SmallTalk,
  Topic,
} from '../../content/scripts/format/script';
import { HOW_TO_PLAY, SHARED_CHALLENGER } from '../../content/scripts/shared/challenger';
import type { Heard } from '../hearing/hear';
import { toldIn } from '../hearing/told';
import { mentions, wordsInCommon, wordsOf } from '../hearing/words';
import { asksForMore, sayFarewell } from './afterTheEnd';
import { isAbout, solves } from './guesses';
import { isSuggested, PLAIN, partings, topicNamed } from './reactions';
import { replyTo, SURELY_MEANT, type Understood } from './replies';
import { linesOf, type Speaker, textOf } from './Speaker';
import type { ChatState, Move } from './state';

const MOST_WORDS_OF_A_GUESS = 3;
type Ending = 'won' | 'lostByScore' | 'lostByMessages';

const listed = (words: string) => words.split(', ');
const STUCK = listed(
  'hint, clue, help me, no idea, dont know, do not know, skip, stuck, i give up',
);
const RESULT = listed(
  'win, won, winning, lose, lost, losing, loser, beat, score, points, over, i do',
);
/** "Is it a tree?" and "I think that it is a tree" */
const GUESS =
  /^(is it|its|it is|a|an|the|maybe|perhaps|i (think|guess|say|bet)|could it be|what about)\b/;

export function answerAsChallenger(
  script: ChallengerScript,
  before: ChatState,
  heard: readonly Understood[],
  lines: readonly string[],
  speaker: Speaker,
): Move {
  const ended = endingOf(script, before);
  if (ended) return { state: answerAfterwards(script, before, heard, ended, speaker) };
  const round = roundAt(script, before);
  const verdict = verdictOn(script, heard, round);
  const isOnwards = heard.every(({ meaning }) => meaning === 'goOn');
  if (isOnwards && verdict !== 'right') {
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
    // Only what is meant for the game counts.
    messagesUsed:
      verdict === 'talk'
        ? before.messagesUsed
        : Math.min(before.messagesUsed + lines.length, script.messageLimit),
  };
  const ending = endingOf(script, state);

  if (verdict === 'right') speaker.say(round.praise ?? speaker.fresh(script.right));
  else if (verdict === 'talk') talk(script, heard, speaker);
  else {
    if (verdict === 'wrong') speaker.say(speaker.fresh(script.wrong));
    speaker.say(isRoundOver || ending ? round.solution : round.hint);
  }
  if (ending) speaker.say(script[ending]);
  else if (isRoundOver) speaker.say(roundAt(script, state).ask ?? null);
  return { state, scoreDelta: points[verdict] };
}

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

function verdictOn(
  script: ChallengerScript,
  heard: readonly Understood[],
  round: ReturnType<typeof roundAt>,
): 'right' | 'stuck' | 'talk' | 'wrong' {
  const text = heard.map(({ line }) => line).join(' ');
  const isStuck = mentions(text, STUCK) || heard.every(({ meaning }) => meaning === 'help');
  if (solves(text, round.accepts)) return 'right';
  if (isStuck) return 'stuck';
  const isGuess = (each: Understood) =>
    isSuggested(round, each.line) ||
    (!answerMeant(each, SURELY_MEANT) &&
      ((mayBeGuess(each) && !topicIn(script, each)) || isStatementAbout(each, round)));
  return heard.every(isGuess) ? 'wrong' : 'talk';
}

const answerMeant = (each: Understood, fromLikeness?: number) =>
  PLAIN.includes(each.meaning) ? undefined : replyTo(each, fromLikeness)?.say;

const MAY_BE_GUESS: readonly Heard['meaning'][] = [
  'acts',
  'other',
  'soundsGrave',
  'asks',
  'unclear',
];

function mayBeGuess({ line, meaning }: Heard): boolean {
  const words = wordsOf(line);
  const isShort = words.length <= MOST_WORDS_OF_A_GUESS && MAY_BE_GUESS.includes(meaning);
  return (isShort || GUESS.test(words.join(' '))) && !toldIn(line);
}

/** "It falls on the left side" */
const isStatementAbout = (
  { line, meaning, isQuestion }: Heard,
  round: ReturnType<typeof roundAt>,
) => !isQuestion && MAY_BE_GUESS.includes(meaning) && isAbout(line, round);

/** It costs no points, and the question stays open. */
function talk(script: ChallengerScript, heard: readonly Understood[], speaker: Speaker): void {
  const { pools, thing } = smallTalkTo(script, heard);
  const asked = heard.some(({ isQuestion }) => isQuestion)
    ? [script.smallTalk.asked, SHARED_CHALLENGER.smallTalk.asked]
    : [];
  speaker.say(speaker.any(...pools, ...anyOf(heard), ...asked, script.smallTalk.other), { thing });
}

const anyOf = (heard: readonly Understood[]): Variants[] =>
  heard.flatMap(({ inAnyCase }) => (inAnyCase ? [inAnyCase] : []));

const topicIn = (
  { topics = [] }: ChallengerScript,
  { line, meaning, isQuestion }: Heard,
): Topic | undefined =>
  isQuestion && !PLAIN.includes(meaning) ? topicNamed(line, topics) : undefined;

const CROSS: readonly Heard['meaning'][] = ['insulted', 'bored', 'stop'];

/** What it has an answer of its own to. */
function smallTalkTo(
  script: ChallengerScript,
  heard: readonly Understood[],
): { pools: Variants[]; thing: string } {
  const { smallTalk, event } = script;
  const plan = heard.map(({ line }) => toldIn(line)).find((told) => told?.kind === 'event');
  if (plan) return { pools: [event], thing: plan.thing };
  // Who asks something wants to hear that first.
  const inOrder = [...heard].sort(
    (one, other) => Number(other.isQuestion) - Number(one.isQuestion),
  );
  const pools = inOrder.flatMap((each): Variants[] => {
    const { line, meaning } = each;
    const topic = topicIn(script, each);
    const meant = answerMeant(each, topic && SURELY_MEANT);
    if (meant) return meant.map((say) => [say]);
    if (topic) return [topic.say];
    if (CROSS.includes(meaning)) return [smallTalk.cross];
    if (meaning === 'howTo') return [HOW_TO_PLAY];
    if (meaning === 'other') return [];
    const kind = (meaning === 'romance' ? 'love' : meaning) as SmallTalk;
    const answer = smallTalk[kind] ?? SHARED_CHALLENGER.smallTalk[kind];
    if (!answer) return [];
    return kind === 'goodbye' ? partings(answer, line).map((say) => [say]) : [answer];
  });
  return { pools, thing: heard.find(({ thing }) => thing)?.thing ?? '' };
}

/** Nothing is a guess any more. */
function answerAfterwards(
  script: ChallengerScript,
  before: ChatState,
  heard: readonly Understood[],
  ending: Ending,
  speaker: Speaker,
): ChatState {
  const wantsMore = heard.length === 0 || heard.some(({ line }) => asksForMore(line));
  const asked = heard.filter(({ isQuestion }) => isQuestion).map(({ line }) => line);
  const results = [script.over, SHARED_CHALLENGER.over].map(({ beaten, unbeaten }) =>
    ending === 'won' ? beaten : unbeaten,
  );
  const { pools, thing } = smallTalkTo(script, heard);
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
    ...anyOf(heard),
    ...(asked.length > 0
      ? [script.over.asked, script.smallTalk.asked, SHARED_CHALLENGER.over.asked]
      : []),
  ];
  const answer = wantsMore ? null : speaker.fresh(...answers);
  if (answer) {
    speaker.say(answer, { thing });
    return before;
  }
  const farewells = [script.afterwards, SHARED_CHALLENGER.afterwards];
  return sayFarewell(farewells, before, speaker, wantsMore);
}
