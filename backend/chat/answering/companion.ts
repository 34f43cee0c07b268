import type { Say } from '../../content/scripts/format/lines';
import type { CompanionScript } from '../../content/scripts/format/script';
import { afterRecalling, dueMemory, recallOf } from './memories';
import { followUpTo, openQuestion, type Reaction, reactionsTo } from './reactions';
import type { Understood } from './replies';
import { linesOf, type Speaker, textOf } from './Speaker';
import type { ChatState, Move } from './state';

const MOST_BUBBLES = 3;
/** Who asks one thing after another wants to talk. After so many turns the tale goes on all the same. */
const MOST_TURNS_WAITED = 2;

interface Turn {
  script: CompanionScript;
  before: ChatState;
  /** What holds after this turn, whatever else is said in it. */
  state: ChatState;
  heard: readonly Understood[];
  isAfterAbsence: boolean;
  reactions: readonly Reaction[];
  speaker: Speaker;
}

export function answerAsCompanion(
  script: CompanionScript,
  before: ChatState,
  heard: readonly Understood[],
  isAfterAbsence: boolean,
  speaker: Speaker,
): Move {
  if (isAfterAbsence) speaker.say(speaker.fresh(script.welcomeBack));
  const isGreeted = speaker.lines.length > 0;
  const followUp = followUpTo(script, before, heard);
  const reactions = (followUp ? [followUp] : reactionsTo(script, before, heard)).filter(
    ({ smallTalk }) => !(isGreeted && smallTalk === 'greeting'),
  );
  const state = {
    ...before,
    isAsking: false,
    isHearingOut: undefined,
    thread: reactions.at(-1)?.thread,
  };
  const turn = { script, before, state, heard, isAfterAbsence, reactions, speaker };
  react(turn);
  return leaveItThere(turn) ?? recallSomething(turn) ?? tellOn(turn);
}

function react({ script, heard, reactions, speaker }: Turn): void {
  const fallback = fallbackFor(script, heard);
  for (const [index, { variants, thing = '', isInOrder }] of reactions.entries()) {
    const pools = isInOrder ? variants.map((variant) => [variant]) : [variants];
    const say = speaker.fresh(...pools, ...(index === 0 ? [fallback] : []));
    if (say && fits(speaker, say)) speaker.say(say, { thing });
  }
  // Most steps have one wording: a regenerated answer differs by what leads to it.
  if (speaker.take > 0 && speaker.lines.length === 0) speaker.say(speaker.fresh(fallback));
}

/** Where a reaction has no fresh words left. After what is understood, the tale goes on. */
function fallbackFor(
  { curious, listening, unasked }: CompanionScript,
  heard: readonly Understood[],
) {
  if (heard.some(({ isQuestion }) => isQuestion)) return curious;
  if (heard.some(({ meaning }) => meaning === 'unclear')) return listening;
  return unasked.filter((say) => !endsWithQuestion(textOf(linesOf(say).at(-1) ?? '')));
}

/** Null where the companion has more to say than its reaction. */
function leaveItThere(turn: Turn): Move | null {
  const { script, before, state, heard, isAfterAbsence, reactions, speaker } = turn;
  const last = speaker.lines.at(-1);
  if (!last) return null;
  // Who only greets or asks something back has yet to answer. Another day brings another question.
  const waits = reactions.some((reaction) => reaction.waits);
  const isAside =
    !waits && heard.every(({ meaning, isQuestion }) => isQuestion || meaning === 'greeting');
  const isOutdated = isAfterAbsence && before.position > 0;
  const hasAnswered = reactions.some(({ isAnswer }) => isAnswer);
  if (heard.length > 0 && isAside && !isOutdated && !hasAnswered && openQuestion(script, before)) {
    return { state: { ...state, isAsking: true } };
  }
  if (isParting(turn)) return null;
  const isPatient = state.thread !== undefined && state.turnsWaited < MOST_TURNS_WAITED;
  if (!waits && !isPatient && !endsWithQuestion(textOf(last))) return null;
  const isInvited = reactions.some(({ smallTalk }) => smallTalk === 'hearOut');
  const turnsWaited = state.turnsWaited + 1;
  return { state: { ...state, turnsWaited, ...(isInvited && { isHearingOut: true }) } };
}

function recallSomething(turn: Turn): Move | null {
  const { script, state, heard, isAfterAbsence, reactions, speaker } = turn;
  const when = isAfterAbsence ? 'meeting' : isParting(turn) ? 'parting' : 'talking';
  const isBusy =
    reactions.some(({ isAnswer }) => isAnswer) || heard.every(({ meaning }) => meaning === 'goOn');
  const due = isBusy && when === 'talking' ? undefined : dueMemory(state, when);
  const recall = due && speaker.fresh(recallOf(script, due, when));
  if (!recall || !fits(speaker, recall)) return null;
  speaker.say(recall, { thing: due.thing });
  return { state: { ...state, memories: afterRecalling(state, due, when) } };
}

function tellOn(turn: Turn): Move {
  const { script, state, heard, speaker } = turn;
  const { tale, unasked } = script;
  if (speaker.lines.length > 0 && isParting(turn)) return { state };

  // A tale that has been told is told again only to who has been asked.
  const hasEnded = state.position > 0 && state.position % tale.length === 0;
  const wantsMore = heard.every(({ meaning }) => meaning === 'goOn' || meaning === 'yes');
  if (hasEnded && !(state.isOfferedAgain && wantsMore)) {
    const isOffering = wantsMore || speaker.lines.length === 0;
    const offer = wantsMore ? speaker.care.again : [...unasked, ...speaker.care.again];
    if (isOffering) speaker.say(speaker.any(offer));
    return { state: { ...state, ...(wantsMore && { isOfferedAgain: true }) } };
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
      isOfferedAgain: undefined,
      thread: undefined,
      turnsWaited: 0,
    },
    afterthought: step.afterthought,
  };
}

const fits = ({ lines }: Speaker, say: Say) =>
  lines.length === 0 || lines.length + linesOf(say).length <= MOST_BUBBLES;
const isParting = ({ reactions }: Turn) =>
  reactions.some(({ smallTalk }) => smallTalk === 'goodbye');
const endsWithQuestion = (text: string) => /\?["”*_\s]*$/.test(text);
