import type { Say, Variants } from '../../content/scripts/format/lines';
import type { Choice, StoryScript } from '../../content/scripts/format/script';
import {
  GO_AHEAD,
  HOW_TO,
  MADE_UP,
  NOTED,
  POLITE,
  POLITE_AT_THE_END,
  SHARED_EPILOGUE,
  SHARED_LEFT_OPEN,
  YOUR_NAME,
} from '../../content/scripts/shared/story';
import { pageAbout, sayFarewell } from './afterTheEnd';
import { asideIn, isOutside, onlyAsks } from './asides';
import { everydayQuestionIn } from './everydayQuestions';
import {
  asksToGoOn,
  isExclaimed,
  isNod,
  isOnlyPolite,
  isOnwards,
  isQuestion,
  isRequest,
  smallTalkIn,
} from './listening';
import { afterRecalling, dueMemory, type Moment, memoriesAfter } from './memories';
import type { Speaker } from './Speaker';
import type { ChatState, Move } from './state';
import { mentions, wordsInCommon, wordsOf } from './words';

const PLACES = [
  ['a', '1', 'first'],
  ['b', '2', 'second'],
  ['c', '3', 'third'],
];
/** Of a story that has ended. */
const MORE = ['again', 'replay', 'restart', 'part 2', 'part two', 'next part', 'sequel', 'another'];
/** A word that the script names for a choice outweighs one that happens to stand in it. */
const KEYWORD_WEIGHT = 2;

/** Without lines the reader has pressed continue. */
export function answerAsStory(
  script: StoryScript,
  state: ChatState,
  lines: readonly string[],
  speaker: Speaker,
): Move {
  const text = lines.join(' ');
  const beat = script.beats[state.position];
  if (!beat) return { state: answerAfterwards(script, state, lines, speaker) };
  const choices = openChoices(script, state);
  const picked = choicePicked(text, choices);
  const remark = picked ? null : remarkOn(script, state, lines, speaker);
  const isOnlyOnwards = lines.every(isOnwards);
  const chosen =
    picked ?? (remark?.isOutside || isOnlyOnwards ? undefined : choiceMeant(text, choices));
  if (remark && !chosen) {
    speaker.say(remark.say);
    const isParting = lines.some((line) => smallTalkIn(line) === 'goodbye');
    const memories = isParting
      ? recallSomething(script, remark.state, 'parting', speaker)
      : remark.state.memories;
    return { state: { ...remark.state, memories } };
  }
  const [usual] = choices;
  const isOwnBeginning = !chosen && state.position === 0 && lines.length > 0;
  const begun = isOwnBeginning && script.begun ? speaker.any(script.begun) : null;
  if (!chosen && !begun && usual && lines.length > 0) {
    const isNodded = lines.every((line) => isExclaimed(line) || (isNod(line) && !isQuestion(line)));
    if (!isNodded && !isOnlyOnwards) speaker.say(speaker.fresh(script.bridges));
    // The outcome answers these words, not those of the reader.
    speaker.say(`> ${usual.body}`);
  }
  const { outcome = null, echo } = begun ? { outcome: begun } : (chosen ?? usual ?? {});
  const position = state.position + 1;
  const echoes = echo ? [...state.echoes, echo] : state.echoes;
  const isEnding = position === script.beats.length;
  speaker.say(outcome);
  const memories = recallSomething(script, state, isEnding ? 'ending' : 'talking', speaker);
  speaker.say(speaker.wordingOf(beat));
  if (isEnding && echoes.length > 0) speaker.say(echoes.join('\n\n'));
  return {
    state: {
      ...state,
      position,
      echoes,
      memories,
      isConsoling: false,
      isHearingOut: false,
      pause: undefined,
    },
    asksForRating: isEnding,
  };
}

/** Comes back to what the reader has told, where its moment has come. */
function recallSomething(
  script: StoryScript,
  state: ChatState,
  when: Moment,
  speaker: Speaker,
): ChatState['memories'] {
  const due = dueMemory(state, when);
  if (!due || due.kind === 'likes') return state.memories;
  speaker.say(speaker.any(script.recall[due.kind]), due.thing);
  return afterRecalling(state, due, when);
}

function answerAfterwards(
  script: StoryScript,
  state: ChatState,
  lines: readonly string[],
  speaker: Speaker,
): ChatState {
  const text = lines.join(' ');
  const heard = heardIn(script, state, lines);
  const isAsked = isQuestion(text) || isRequest(text);
  const wantsMore =
    lines.every(asksToGoOn) || mentions(text, MORE) || heard === 'whatNow' || heard === 'howTo';
  if (!wantsMore && lines.every(isOnlyPolite)) {
    speaker.say(speaker.any(POLITE_AT_THE_END));
    return state;
  }
  if (!wantsMore && isAsked && (heard === undefined || heard === 'other')) {
    const known = [pageAbout(script, state, text), topicOf(script, text)?.say ?? []];
    speaker.say(speaker.any(...known, script.leftOpen, SHARED_LEFT_OPEN, script.asides.other));
    return state;
  }
  const remark = wantsMore ? null : remarkOn(script, state, lines, speaker);
  if (remark) {
    speaker.say(remark.say);
    return remark.state;
  }
  const isContinued = lines.length === 0;
  const next = isContinued ? { ...state, position: state.position + 1 } : state;
  return sayFarewell([script.epilogue, SHARED_EPILOGUE], next, speaker, wantsMore);
}

const isFollowUp = (text: string) =>
  everydayQuestionIn(text) === 'why' || wordsOf(text).join(' ') === 'really';

interface Remark {
  say: Say;
  state: ChatState;
  /** It answers what is no way to go on, whatever words it shares with one. */
  isOutside: boolean;
}

/** Null also when nothing is left to say: who has asked so much is glad of a story that goes on. */
function remarkOn(
  script: StoryScript,
  state: ChatState,
  lines: readonly string[],
  speaker: Speaker,
): Remark | null {
  const { thread = '' } = state;
  const text = lines.join(' ');
  const asked = isFollowUp(text) ? thread : text;
  const heard = heardIn(script, state, lines);
  const isSure = isOutside(heard) || isPlain(heard, lines);
  const mayBeTopic = (isQuestion(text) || isRequest(text)) && !isPlain(heard, lines);
  const topic = mayBeTopic ? topicOf(script, asked) : undefined;
  const known = topic && speaker.fresh(...topic.say.map((say) => [say]));
  if (known) {
    return {
      say: known,
      state: { ...state, thread: asked },
      isOutside: topic.isSure || onlyAsks(text),
    };
  }
  if (heard === undefined) {
    const consolation = consolationAfter(script, state, lines, speaker);
    return consolation ?? courtesyTo(script, state, lines, speaker);
  }
  const pools = poolsFor(heard, script, speaker);
  const say = isSure ? speaker.any(...pools) : speaker.fresh(...pools);
  const isSorrow = heard === 'sad' || heard === 'hurt';
  const isConsoling = isSorrow || state.isConsoling;
  const next = {
    ...state,
    isConsoling,
    isHearingOut: heard === 'hearOut',
    memories: memoriesAfter(state, lines).filter(({ kind }) => kind !== 'likes'),
  };
  return say === null ? null : { say, state: next, isOutside: isSure };
}

function heardIn(
  script: StoryScript,
  { isConsoling, isHearingOut }: ChatState,
  lines: readonly string[],
): ReturnType<typeof asideIn> {
  if (asksForCompanion(script, lines.join(' '))) return 'who';
  const heard = asideIn(lines);
  // Whoever is being comforted is telling why.
  if (heard === 'told' && isConsoling) return undefined;
  return heard ?? (isHearingOut && !lines.every(isNod) ? 'told' : undefined);
}

const LONGEST_GOODBYE_WORDS = 5;

/** "Who am I talking to?" does not ask about the reader's part, nor does "good night" go on at night. */
function isPlain(heard: ReturnType<typeof asideIn>, lines: readonly string[]): boolean {
  if (heard === 'parting') return wordsOf(lines.join(' ')).length <= LONGEST_GOODBYE_WORDS;
  const isAsked = (line: string) => ['whoAreYou', 'joke'].includes(everydayQuestionIn(line) ?? '');
  return heard === 'isReal' || heard === 'howTo' || lines.some(isAsked);
}

/** A phrase is surely about the topic. A word may also stand in a way to go on: "Can we take the map?" */
function topicOf({ topics = [] }: StoryScript, text: string) {
  const isPhrase = (word: string) => word.includes(' ');
  const sure = topics.find(({ words }) => mentions(text, words.filter(isPhrase)));
  const topic = sure ?? topics.find(({ words }) => mentions(text, words));
  return topic && { ...topic, isSure: sure !== undefined };
}

/** "Who is Isla?", where Isla is the one who answers. */
function asksForCompanion({ asides }: StoryScript, text: string): boolean {
  const name = /\bwho(?:['’]?s| is) (\p{L}+)\W*$/iu.exec(text)?.[1];
  return name !== undefined && wordsOf(asides.who.join(' ')).includes(name.toLowerCase());
}

/** Who has just said what is wrong is heard out, and then comes back to the story by themselves. */
function consolationAfter(
  script: StoryScript,
  { isConsoling, ...state }: ChatState,
  lines: readonly string[],
  speaker: Speaker,
): Remark | null {
  const isWaiting = isConsoling || state.pause === 'resting';
  if (!isWaiting || lines.length === 0 || lines.some(asksToGoOn)) return null;
  const hasMore = isConsoling && !lines.every(isNod);
  const say = speaker.fresh(
    ...(hasMore ? poolsFor('sad', script, speaker) : [speaker.care.whenReady.story]),
  );
  const next: ChatState = { ...state, isConsoling: false, pause: hasMore ? 'resting' : undefined };
  return say === null ? null : { say, state: next, isOutside: false };
}

function courtesyTo(
  { asides: { polite } }: StoryScript,
  state: ChatState,
  lines: readonly string[],
  speaker: Speaker,
): Remark | null {
  const isPolite = lines.length > 0 && lines.every(isOnlyPolite);
  const say = isPolite && speaker.any(polite ?? POLITE);
  return say ? { say, state, isOutside: true } : null;
}

function poolsFor(
  aside: NonNullable<ReturnType<typeof asideIn>>,
  { asides, unasked, comfort = [] }: StoryScript,
  { care }: Speaker,
): Variants[] {
  switch (aside) {
    case 'isReal':
      return [asides.isReal ?? MADE_UP];
    case 'myName':
      return [asides.myName ?? YOUR_NAME];
    case 'howTo':
      return [asides.howTo ?? HOW_TO];
    case 'sad':
    case 'afraid':
    case 'hurt':
      return [comfort, care.comfort.story];
    case 'stop':
      return [care.whenReady.story];
    case 'sleepless':
    case 'parting':
      return [asides.parting, unasked];
    case 'greeting':
      return [asides.who, asides.howAreYou];
    case 'hearOut':
      return [asides.hearOut ?? GO_AHEAD];
    case 'told':
      return [asides.told, NOTED];
    case 'fond':
      return [asides.fond, NOTED];
    case 'cross':
      return [asides.cross, care.whenReady.story];
    default:
      return [asides[aside], asides.other];
  }
}

export function openChoices(script: StoryScript, { position }: ChatState): readonly Choice[] {
  return position === 0 ? script.openingChoices : (script.beats[position - 1]?.choices ?? []);
}

function choicePicked(text: string, choices: readonly Choice[]): Choice | undefined {
  const typed = wordsOf(text).join(' ');
  const place = typed.replace(/^(the|option|choice) | one$/g, '');
  const named = choices[PLACES.findIndex((names) => names.includes(place))];
  return choices.find(({ body }) => wordsOf(body).join(' ') === typed) ?? named;
}

function choiceMeant(text: string, choices: readonly Choice[]): Choice | undefined {
  const isOnlyAsking = onlyAsks(text);
  const scores = choices.map(({ title = '', body, words = [] }) => {
    // A question can still be the one that a choice asks.
    if (isOnlyAsking && !body.includes('?')) return 0;
    return wordsInCommon(text, `${title} ${body}`) + (mentions(text, words) ? KEYWORD_WEIGHT : 0);
  });
  const best = Math.max(...scores);
  return best > 0 ? choices[scores.indexOf(best)] : undefined;
}
