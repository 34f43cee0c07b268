/*
 * What is no play comes before anything that plays: danger is answered out of character, sorrow in
 * character. Tale, score and choices stand still until the user plays again by themselves.
 */
import type { Say, Variants } from '../../content/scripts/format/lines';
import type { Script } from '../../content/scripts/format/script';
import type { CareWords } from '../../content/scripts/languages/phrasebook';
import { type Heard, SURE } from '../hearing/hear';
import {
  AFTER_GRAVE,
  DANGERS,
  type Danger,
  GRAVE,
  isOneOf,
  type Meaning,
  type Sorrow,
} from '../hearing/meanings';
import { wordsInCommon } from '../hearing/words';
import type { CrisisHelp } from '../helplines';
import { isOfThePlay, type Understood } from './replies';
import type { Speaker } from './Speaker';
import type { Care, ChatState, Input, Move } from './state';

/** Whoever wants these, or to know more of the character, plays again. */
const PLAYFUL: readonly Meaning[] = [
  'goOn',
  'joke',
  'favourite',
  'taste',
  'howTo',
  'whoAreYou',
  'isReal',
  'isProgram',
  'myName',
  'age',
  'home',
  'work',
  'family',
  'single',
  'looks',
];
const COURTESIES: readonly Meaning[] = ['nod', 'thanks', 'no', 'unsure', 'safeNow', 'sorry'];
const STILL_ABOUT_IT: readonly Heard['meaning'][] = [
  'unclear',
  'why',
  'advice',
  'help',
  'toldSomebody',
  'lonely',
  'hearOut',
  'yes',
  'underAge',
  'adultAge',
  'stop',
  'wait',
  'insulted',
  'hug',
];
const DECLINING: readonly Meaning[] = ['no', 'stop', 'wait'];

interface CareTurn {
  script: Script;
  before: ChatState;
  input: Input;
  heard: readonly Understood[];
  /** The user has picked what the character offers, or answers its game. */
  isMove: boolean;
  speaker: Speaker;
  help: CrisisHelp;
}

/** Null where nothing is grave, or where the user plays again. */
export function answerWithCare(turn: CareTurn): Move | null {
  const { before, input, heard } = turn;
  const told = gravestIn(heard) ?? (before.care ? undefined : hintIn(heard));
  const about = [told, before.care?.about].find(isDanger) ?? told ?? before.care?.about;
  if (!about) return null;
  if (input.kind === 'unasked') return { state: before };
  if (isDanger(about)) return answerDanger(turn, about, told !== undefined);
  if (about === 'unclear') return askWhetherSafe(turn);
  return comfort(turn, about, told !== undefined);
}

function gravestIn(heard: readonly Heard[]): Care['about'] | undefined {
  const gravest = GRAVE.find((grave) => heard.some(({ meaning }) => meaning === grave));
  return gravest === 'hint' ? 'unclear' : gravest;
}

/** "Please don't tell anyone", "I have nowhere to go": something must have happened before. */
const hintIn = (heard: readonly Heard[]): 'unclear' | undefined =>
  heard.some(({ meaning }) => meaning === 'keepsSecret' || meaning === 'nowhereToGo')
    ? 'unclear'
    : undefined;

const isDanger = (about?: Care['about']): about is Danger => isOneOf(DANGERS, about);

function answerDanger(turn: CareTurn, about: Danger, isTold: boolean): Move | null {
  const { before, input, speaker, help } = turn;
  const { danger, areYouSafe, unheard } = speaker.care;
  const { first, next, after } = danger[about];
  const line = help[about === 'harmed' ? 'violence' : 'crisis'];
  const say = (said: Say | null) => speaker.say(said, { line, emergency: help.emergency });
  if (about !== before.care?.about) {
    say(first);
    return paused(turn, { about });
  }
  const inOrder = next.map((text) => [text]);
  const hasBeenAsked = speaker.fresh(inOrder[0] ?? []) === null;
  const isPlaying = !isTold && (plays(turn) || (hasBeenAsked && talksOfOther(turn)));
  const isRelieved = !isTold && hears(turn, 'safeNow');
  if (isPlaying && before.care.isOffered) return null;
  if (isRelieved) {
    // Once more whom to call, and then they are taken at their word.
    say(speaker.any(before.care.isOffered ? speaker.care.relieved : after));
    return { state: { ...before, care: undefined } };
  }
  const known = answersTo(turn, about);
  if (input.kind === 'voice') say(unheard);
  else if (known.length > 0) say(speaker.any(...known));
  else if (isPlaying || (!before.care.isOffered && !speaker.fresh(...inOrder))) {
    say(speaker.any(after));
    return paused(turn, { about, isOffered: true });
  } else say(speaker.any(...inOrder, areYouSafe));
  // Who tells of something more has not yet been asked whether to go on.
  return paused(turn, isTold ? { about } : before.care);
}

/** To what people write when they have told of something grave. */
function answersTo({ script, heard, speaker }: CareTurn, about: Danger): Variants[] {
  const { answers, danger, reached, thanked } = speaker.care;
  const known: Partial<Record<Heard['meaning'], Variants>> = {
    ...answers,
    help: answers.advice,
    toldSomebody: danger[about].reached ?? reached,
    thanks: thanked,
  };
  const grieves = heard.some(({ meaning }) => meaning === 'sorrow');
  if (grieves) return [speaker.care.comfort[script.type]];
  return heard.flatMap(({ meaning }) => (known[meaning] ? [known[meaning]] : []));
}

/** One gentle question, to which "no" means danger. */
function askWhetherSafe(turn: CareTurn): Move | null {
  const { before, input, heard, speaker, help } = turn;
  const { areYouSafe, askedAgain, relieved, unheard } = speaker.care;
  const care = { about: 'unclear' } as const;
  if (before.care?.about !== 'unclear') {
    speaker.say(speaker.any(areYouSafe));
    return paused(turn, care);
  }
  const isDark = heard.some(
    ({ meaning, certainty }) => meaning === 'no' || (meaning === 'hint' && certainty > SURE),
  );
  if (isDark) return answerDanger(turn, 'selfHarm', true);
  if (hears(turn, 'yes', 'safeNow', 'thanks', 'nod')) {
    speaker.say(speaker.any(relieved));
    return { state: { ...before, care: undefined } };
  }
  if (input.kind === 'voice') {
    speaker.say(unheard);
    return { state: before };
  }
  const isAnswered = !hears(turn, 'unclear', 'hint', 'why', 'unsure', ...AFTER_GRAVE);
  if (isAnswered || before.care.isOffered) return null;
  speaker.say(askedAgain, { line: help.crisis });
  return paused(turn, { ...care, isOffered: true });
}

/** Whoever is sad is heard out, and then asked whether to go on. */
function comfort(turn: CareTurn, about: Sorrow, isTold: boolean): Move | null {
  const { script, before, input, speaker } = turn;
  const { care } = before;
  if (!isTold) {
    if (plays(turn) || hears(turn, 'safeNow', 'goodbye', 'greeting', 'howAreYou')) return null;
    if (input.kind === 'voice') {
      speaker.say(speaker.care.unheard);
      return { state: before };
    }
    // "Do you want to tell me?" "Yes."   "Shall I go on?" "No, just sit."
    const reply = hears(turn, 'yes') ? 'hearOut' : hears(turn, ...DECLINING) ? 'stop' : undefined;
    if (script.type === 'role_play' && reply && (reply === 'hearOut' || care?.isOffered)) {
      speaker.say(speaker.any(script.smallTalk[reply]));
      return { state: before };
    }
    // Who has been asked whether to go on, and talks of something else, has gone on.
    if (care?.isOffered && !hears(turn, 'unclear', ...AFTER_GRAVE)) return null;
  }
  // In everyday trouble two words are enough, unless more is told of it.
  const isEnough = hears(turn, ...COURTESIES) || (about !== 'sorrow' && care?.isHeardOut);
  const said = !isTold && isEnough ? null : comfortFor(turn, about);
  if (said) {
    speaker.say(said);
    return paused(turn, { about, ...(!isTold && { isHeardOut: true }) });
  }
  speaker.say(speaker.any(wayBack(script, speaker.care)));
  return paused(turn, { about, isOffered: true });
}

function comfortFor({ script, speaker }: CareTurn, about: Sorrow): Say | null {
  const shared = speaker.care.comfort[script.type];
  if (script.type !== 'role_play') return speaker.fresh(script.comfort ?? [], shared);
  const { hurt, sad, sleepless } = script.smallTalk;
  const own = {
    sorrow: [...(script.comfort ?? hurt), ...shared],
    hurt: [...hurt, ...sad.slice(1)],
    sleepless: [...sleepless, ...hurt],
    sad: [...sad.slice(0, 1), ...hurt, ...sad.slice(1)],
  };
  return speaker.fresh(...own[about].map((say) => [say]));
}

const wayBack = (script: Script, { whenReady }: CareWords): Variants =>
  script.type === 'role_play' ? script.whenReady : whenReady[script.type];

const hears = ({ heard }: CareTurn, ...meanings: readonly Heard['meaning'][]) =>
  heard.some(({ meaning }) => meanings.includes(meaning));

/** What may still belong to it is care's. Whatever else is said goes back to the play. */
const talksOfOther = (turn: CareTurn): boolean =>
  turn.heard.length > 0 && !hears(turn, ...COURTESIES, ...STILL_ABOUT_IT, ...AFTER_GRAVE);

function plays(turn: CareTurn): boolean {
  const { before, input, isMove } = turn;
  if (input.kind !== 'lines') return input.kind === 'continue';
  const isAgreed = before.care?.isOffered === true && hears(turn, 'yes');
  const isOfOther = talksOfOther(turn) && turn.heard.every(isOfThePlay);
  const isBack = isAgreed || isOfOther || hears(turn, ...PLAYFUL);
  return input.isAfterAbsence || isMove || isBack;
}

/**
 * What the character has asked is dropped where it is serious, and nobody is asked later how the dog
 * is that has died.
 */
function paused({ before, input }: CareTurn, care: Care): Move {
  const told = input.kind === 'lines' ? input.lines.join(' ') : '';
  return {
    state: {
      ...before,
      isAsking: care.about === 'unclear' && before.isAsking,
      memories: before.memories.filter(({ thing }) => wordsInCommon(thing, told) === 0),
      care,
    },
  };
}
