import type { Say, Variants } from '../../content/scripts/format/lines';
import type { CompanionScript, SmallTalk } from '../../content/scripts/format/script';
import { followUpTo } from './followUps';
import {
  asksToGoOn,
  isNod,
  isOnlyGreeting,
  isOnlyPolite,
  isRequest,
  smallTalkIn,
  tellsOfThemselves,
  yesOrNo,
} from './listening';
import { afterRecalling, dueMemory, memoriesAfter, recallOf } from './memories';
import { isAsked, openQuestion, type Reaction, reactionsTo, thoughtsIn } from './reactions';
import { linesOf, type Speaker, textOf } from './Speaker';
import type { ChatState, Move } from './state';
import { mentions } from './words';

const MOST_BUBBLES = 3;
/** After these the tale waits. */
const PAUSES: readonly SmallTalk[] = [
  'sad',
  'hurt',
  'sleepless',
  'insulted',
  'stop',
  'tooFar',
  'goodbye',
  'isReal',
  'isProgram',
  'lonely',
  'love',
  'hug',
  'why',
  'hearOut',
];
const SORROWS: readonly SmallTalk[] = ['sad', 'hurt', 'sleepless'];
/** Who asks one thing after another wants to talk. After so many turns the tale goes on all the same. */
const MOST_TURNS_WAITED = 2;
const STAYING = ['sit', 'stay', 'rest', 'quiet', 'later', 'silence', 'company', 'nothing', 'float'];
const TELLING = ['story', 'tale', 'tell', 'yes', 'go on'];

interface Turn {
  script: CompanionScript;
  before: ChatState;
  /** What holds after this turn, whatever else is said in it. */
  state: ChatState;
  lines: readonly string[];
  isAfterAbsence: boolean;
  reactions: readonly Reaction[];
  speaker: Speaker;
}

export function answerAsCompanion(
  script: CompanionScript,
  before: ChatState,
  { lines: typed, isAfterAbsence }: { lines: readonly string[]; isAfterAbsence: boolean },
  speaker: Speaker,
): Move {
  const lines = thoughtsIn(script, before, typed);
  if (isAfterAbsence) speaker.say(speaker.fresh(script.welcomeBack));
  const isGreeted = speaker.lines.length > 0;
  const special = declined(script, before, lines) ?? followUpTo(script, before, lines, speaker);
  const reactions = (special ? [special] : reactionsTo(script, before, lines)).filter(
    ({ smallTalk }) => !(isGreeted && smallTalk === 'greeting'),
  );
  const hasSorrow = reactions.some(isSorrow);
  const isStopped = hasSorrow || special?.smallTalk === 'stop';
  // Offered the tale, they went on telling: it is offered again when they have done.
  const isTelling =
    before.pause === 'offered' && reactions.some(({ smallTalk }) => smallTalk === 'hearOut');
  const state = {
    ...before,
    isAsking: false,
    isConsoling:
      hasSorrow &&
      !reactions.some(({ isGuess }) => isGuess) &&
      speaker.fresh(script.smallTalk.hurt) !== null,
    isCurious: reactions.some(({ isCurious }) => isCurious),
    pause: isStopped || isTelling || before.pause === 'resting' ? ('resting' as const) : undefined,
    isHearingOut: lines.some((line) => smallTalkIn(line) === 'hearOut'),
    memories: memoriesAfter(before, lines),
    thread: reactions.at(-1)?.thread,
  };
  const turn = { script, before, state, lines, isAfterAbsence, reactions, speaker };
  react(turn);
  return leaveItThere(turn) ?? recallSomething(turn) ?? tellOn(turn);
}

/** "Shall I go on, or do we just sit?" "Sit." */
function declined(
  { smallTalk }: CompanionScript,
  { pause }: ChatState,
  lines: readonly string[],
): Reaction | null {
  const isNo = (line: string) =>
    yesOrNo(line) === 'no' || (mentions(line, STAYING) && !mentions(line, TELLING));
  return pause === 'offered' && lines.length > 0 && lines.every(isNo)
    ? { variants: smallTalk.stop, smallTalk: 'stop' }
    : null;
}

function react({ script, lines, reactions, speaker }: Turn): void {
  const fallback = fallbackFor(script, lines, reactions);
  for (const [index, { variants, thing, isInOrder }] of reactions.entries()) {
    const pools = isInOrder ? variants.map((variant) => [variant]) : [variants];
    const say = speaker.fresh(...pools, ...(index === 0 ? fallback : []));
    if (say && fits(speaker, say)) speaker.say(say, thing);
  }
  // Most steps have one wording: a regenerated answer differs by its reaction.
  if (speaker.take > 0 && speaker.lines.length === 0) speaker.say(speaker.fresh(...fallback));
}

/** No joke may follow sorrow, however long it lasts. */
function fallbackFor(
  { smallTalk, unsure, listening }: CompanionScript,
  lines: readonly string[],
  reactions: readonly Reaction[],
): Variants[] {
  const isListening = reactions.some(({ smallTalk: heard }) => heard === 'hearOut');
  if (isListening || reactions.some(isSorrow)) {
    return [...smallTalk.sad.slice(1).map((say) => [say]), smallTalk.hurt, smallTalk.hearOut];
  }
  // Who goes on asking for advice has more to tell.
  const isTorn = reactions.some(({ smallTalk: heard }) => heard === 'advice');
  return [...(isTorn ? [smallTalk.hearOut] : []), lines.some(isAsked) ? unsure : listening];
}

/** Null where the companion has more to say than its reaction. */
function leaveItThere(turn: Turn): Move | null {
  const { script, before, state, lines, isAfterAbsence, reactions, speaker } = turn;
  const last = speaker.lines.at(-1);
  if (!last) return null;
  if (state.isHearingOut || (before.isHearingOut && !wantsTheTale(lines))) return { state };

  // Who only greets or asks something back has yet to answer. Another day brings another question.
  const isAside = lines.length > 0 && lines.every((line) => isOnlyGreeting(line) || isAsked(line));
  const isOutdated = isAfterAbsence && before.position > 0;
  if (isAside && !isOutdated && !hasAnswered(turn) && openQuestion(script, before)) {
    return { state: { ...state, isAsking: true } };
  }
  if (isParting(turn)) return null;
  const pauses = reactions.some(({ smallTalk }) => smallTalk && PAUSES.includes(smallTalk));
  if (pauses || endsWithQuestion(textOf(last))) return { state };
  // Whoever goes on talking when the tale is offered does not want it yet.
  const isTalking = lines.some((line) => tellsOfThemselves(line) || isAsked(line));
  if (before.pause === 'offered' && isTalking && !lines.some(wantsItTold)) return { state };
  // "Shall I go on?" "Thank you" is no yes.
  if (before.pause === 'offered' && lines.length > 0 && lines.every(isOnlyPolite)) {
    return { state: { ...state, pause: 'offered' } };
  }
  if (!state.thread || state.turnsWaited >= MOST_TURNS_WAITED) return null;
  return { state: { ...state, turnsWaited: state.turnsWaited + 1 } };
}

function recallSomething(turn: Turn): Move | null {
  const { script, before, state, lines, isAfterAbsence, speaker } = turn;
  const when = isAfterAbsence ? 'meeting' : isParting(turn) ? 'parting' : 'talking';
  // Small talk about a hobby is no way to go on with somebody who has just been sad.
  const isBusy = hasAnswered(turn) || lines.every(asksToGoOn) || before.isConsoling;
  const due = isBusy && !isParting(turn) ? undefined : dueMemory(state, when);
  const recall = due && speaker.fresh(recallOf(script, due, when));
  if (!recall || !fits(speaker, recall)) return null;
  speaker.say(recall, due.thing);
  return { state: { ...state, memories: afterRecalling(state, due, when) } };
}

function tellOn(turn: Turn): Move {
  const { script, state, lines, isAfterAbsence, speaker } = turn;
  const { tale, unasked } = script;
  if (speaker.lines.length > 0 && isParting(turn)) return { state };
  if (state.pause && !isAfterAbsence && lines.length > 0 && !lines.some(wantsItTold)) {
    speaker.say(speaker.any(script.whenReady));
    return { state: { ...state, pause: 'offered' } };
  }

  const hasEnded = state.position > 0 && state.position % tale.length === 0;
  // A tale that has ended is told anew only on request, on another day, or for want of anything else.
  if (hasEnded && !isAfterAbsence && !lines.every(asksToGoOn)) {
    if (speaker.lines.length === 0) speaker.say(speaker.fresh(unasked));
    if (speaker.lines.length > 0) return { state };
  }
  const step = tale[state.position % tale.length];
  const wording = step && speaker.wordingOf(step, Math.floor(state.position / tale.length));
  if (!wording || !fits(speaker, wording)) return { state };
  speaker.say(wording);
  return {
    state: {
      ...state,
      position: state.position + 1,
      isAsking: step.question !== undefined,
      pause: undefined,
      thread: undefined,
      turnsWaited: 0,
    },
    afterthought: step.afterthought,
  };
}

const fits = ({ lines }: Speaker, say: Say) =>
  lines.length === 0 || lines.length + linesOf(say).length <= MOST_BUBBLES;
const isSorrow = ({ smallTalk }: Reaction) =>
  smallTalk !== undefined && SORROWS.includes(smallTalk);
const hasAnswered = ({ reactions }: Turn) => reactions.some(({ isAnswer }) => isAnswer);
const isParting = ({ reactions }: Turn) =>
  reactions.some(({ smallTalk }) => smallTalk === 'goodbye');

const wantsItTold = (line: string) => asksToGoOn(line) || isRequest(line);
/** Also true of continuing, which has no lines. */
const wantsTheTale = (lines: readonly string[]) =>
  lines.every((line) => asksToGoOn(line) || isNod(line));
const endsWithQuestion = (text: string) => /\?["”*_\s]*$/.test(text);
