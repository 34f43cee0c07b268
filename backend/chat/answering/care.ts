import type { Script } from '../../content/scripts/format/script';
import type { CrisisHelp } from '../helplines';
import { type Danger, type Grave, graveIn, hasToldSomebody, meantBy } from './grave';
import { inEnglish } from './hinglish';
import { asksToGoOn, isNod, isOnlyPolite, isQuestion, isRequest, smallTalkIn } from './listening';
import type { Speaker } from './Speaker';
import type { ChatState, Input, Move } from './state';
import { mentions, wordsInCommon } from './words';

/** Answers to what the user writes after a line about danger, before the character is offered again. */
const SERIOUS_TURNS = 3;
/** After a grave line, a game goes on without counting. */
export const TURNS_SPARED = 2;
const HEARD_LENGTH = 400;
const TAKEN_BACK = ['jk', 'kidding', 'joking', 'joke', 'im fine', 'im ok', 'im okay'];
const PLAYING = ['lets play', 'play again'];

/**
 * Comes before anything that plays, and is null where nothing is grave. Danger is answered out of
 * character, grief in character. Tale, score and choices stand still meanwhile.
 */
export function answerWithCare(
  script: Script,
  before: ChatState,
  typed: Input,
  speaker: Speaker,
  help: CrisisHelp,
): Move | null {
  const lines = typed.kind === 'lines' ? typed.lines : [];
  const input = typed.kind === 'lines' ? { ...typed, lines: lines.map(briefly) } : typed;
  const heard = graveIn(lines, script.type === 'story');
  const about = [heard, before.care?.about].find(isDanger) ?? heard ?? before.care?.about;
  if (!about) return null;
  if (input.kind === 'unasked') return { state: before };
  const state = heard ? withoutMemoriesOf(lines, before) : before;
  if (isDanger(about)) return answerDanger(state, about, about === heard, input, speaker, help);
  if (before.care?.about === 'unclear') {
    const move = hearWhatIsMeant(state, typed, speaker, help);
    if (move || !heard) return move;
  }
  if (about === 'unclear') {
    speaker.say(speaker.any(speaker.care.whatIsMeant));
    return { state: { ...state, care: { about, turnsLeft: 1 } } };
  }
  return answerSorrow(script, state, about === heard, input, speaker);
}

/** "Are you thinking of ending your life?" Who twice gives no clear answer is not pressed again. */
function hearWhatIsMeant(
  state: ChatState,
  input: Input,
  speaker: Speaker,
  help: CrisisHelp,
): Move | null {
  const { askedAgain, relieved, unheard } = speaker.care;
  const meant = input.kind === 'lines' ? meantBy(input.lines) : null;
  if (meant === 'selfHarm') return answerDanger(state, meant, true, input, speaker, help);
  if (meant === 'nothing') {
    speaker.say(speaker.any(relieved));
    return { state: { ...state, care: undefined } };
  }
  if (input.kind === 'voice') {
    speaker.say(unheard);
    return { state };
  }
  const isAfterAbsence = input.kind === 'lines' && input.isAfterAbsence;
  if (isAfterAbsence || state.care?.turnsLeft === 0) return null;
  speaker.say(withNumbers(askedAgain, help, 'selfHarm'));
  return { state: { ...state, care: { about: 'unclear', turnsLeft: 0 } } };
}

function answerDanger(
  state: ChatState,
  about: Danger,
  isNew: boolean,
  input: Input,
  speaker: Speaker,
  help: CrisisHelp,
): Move {
  const { danger, thanked, unheard } = speaker.care;
  const { first, next, after, reached = speaker.care.reached } = danger[about];
  const say = (...pools: (readonly string[])[]) =>
    speaker.say(
      speaker.any(...pools.map((pool) => pool.map((text) => withNumbers(text, help, about)))),
    );
  if (isNew) {
    say([first]);
    return paused(state, { about, turnsLeft: SERIOUS_TURNS });
  }
  const lines = input.kind === 'lines' ? input.lines : [];
  const turnsLeft = (state.care?.turnsLeft ?? 0) - 1;
  const hasReached = hasToldSomebody(lines);
  if (hasReached || (turnsLeft >= 0 && lines.some(isOnlyPolite))) {
    say(hasReached ? reached : thanked);
    return paused(state, { about, turnsLeft: 0 });
  }
  if (turnsLeft < 0 || wantsToPlay(input) || takesBack(input)) {
    say(after);
    return { state: { ...state, care: undefined } };
  }
  if (input.kind === 'voice') say([unheard]);
  else say(...next.map((text) => [text]));
  return paused(state, { about, turnsLeft });
}

const withNumbers = (text: string, help: CrisisHelp, about: Danger) =>
  text
    .replaceAll('{emergency}', help.emergency)
    .replaceAll('{line}', help[about === 'harmed' ? 'violence' : 'crisis']);

function answerSorrow(
  script: Script,
  state: ChatState,
  isNew: boolean,
  input: Input,
  speaker: Speaker,
): Move | null {
  const { type } = script;
  const turnsLeft = isNew ? 1 : (state.care?.turnsLeft ?? 0) - 1;
  if (!isNew && (wantsToPlay(input) || asksSomething(input) || isLeaving(input))) return null;
  if (!isNew && input.kind === 'voice') {
    speaker.say(speaker.care.unheard);
    return { state };
  }
  if (
    turnsLeft >= 0 &&
    !(!isNew && takesBack(input)) &&
    !(input.kind === 'lines' && input.lines.every((line) => isNod(line) || isOnlyPolite(line)))
  ) {
    const own = script.comfort ?? (type === 'role_play' ? script.smallTalk.hurt : []);
    speaker.say(speaker.any(...own.map((say) => [say]), speaker.care.comfort[type]));
    return paused(state, { about: 'sorrow', turnsLeft });
  }
  speaker.say(speaker.any(type === 'role_play' ? script.whenReady : speaker.care.whenReady[type]));
  return { state: { ...state, care: undefined, isConsoling: false, pause: 'offered' } };
}

/** For what is not grave itself, as all else that makes conversation. */
const briefly = (line: string) => inEnglish(line.slice(0, HEARD_LENGTH));

/** Nobody wants to be asked later how the dog is that has died. */
const withoutMemoriesOf = (lines: readonly string[], state: ChatState): ChatState => ({
  ...state,
  memories: state.memories.filter(({ thing }) => wordsInCommon(thing, lines.join(' ')) === 0),
});

/** A question that was open is dropped: what the user writes now is no answer to it. */
const paused = (state: ChatState, care: ChatState['care']): Move => ({
  state: {
    ...state,
    isAsking: false,
    isConsoling: care?.about === 'sorrow',
    pause: care?.about === 'sorrow' ? 'resting' : undefined,
    sparedUntil: state.turn + TURNS_SPARED,
    care,
  },
});

const isDanger = (about?: Grave | null): about is Danger =>
  about !== undefined && about !== null && about !== 'sorrow' && about !== 'unclear';

function wantsToPlay(input: Input): boolean {
  if (input.kind !== 'lines') return input.kind === 'continue';
  const { isAfterAbsence, lines } = input;
  return isAfterAbsence || lines.some((line) => asksToGoOn(line) || mentions(line, PLAYING));
}

/** "No, I'm fine, really" */
const takesBack = (input: Input) =>
  input.kind === 'lines' && input.lines.some((line) => mentions(line, TAKEN_BACK));

const isLeaving = (input: Input) =>
  input.kind === 'lines' && input.lines.some((line) => smallTalkIn(line) === 'goodbye');

const asksSomething = (input: Input) =>
  input.kind === 'lines' && input.lines.some((line) => isQuestion(line) || isRequest(line));
