/*
 * Tells a branching tale one beat at a time and answers what else the reader says along the way.
 * answerAsStory matches the lines against the choices open at the current position; a match speaks
 * the outcome and the next beat and moves one beat on, while without one remark answers and the
 * position stays. Once the beats are all told, answerAfterwards takes over and answers, makes a
 * remark or says farewell. What is said goes to the speaker, and what is to be remembered comes
 * back in the returned state, which the next turn has to start from.
 */
import type { Variants } from '../../content/scripts/format/lines';
import type { Aside, Choice, SharedAside, StoryScript } from '../../content/scripts/format/script';
import {
  NOTED,
  SHARED_ASIDES,
  SHARED_EPILOGUE,
  SHARED_LEFT_OPEN,
} from '../../content/scripts/shared/story';
import { asks } from '../hearing/asks';
import type { Heard } from '../hearing/hear';
import { AFTER_GRAVE, isOneOf } from '../hearing/meanings';
import { toldIn } from '../hearing/told';
import { mentionedMost, mentions, withoutDeclined, wordsInCommon, wordsOf } from '../hearing/words';
import { asksForMore, pageAbout, sayFarewell } from './afterTheEnd';
import { afterRecalling, dueMemory, type Moment } from './memories';
import { PLAIN } from './reactions';
import { replyTo, type Understood } from './replies';
import type { Speaker } from './Speaker';
import type { ChatState, Move } from './state';

/**
 * The row number is the index of the choice, so the rows must keep this order. A choice past the
 * third has no place name.
 */
const PLACES = [
  ['a', '1', 'first'],
  ['b', '2', 'second'],
  ['c', '3', 'third'],
];
/** A word that the script names for a choice outweighs one that happens to stand in it. */
const KEYWORD_WEIGHT = 2;

/** Without lines the reader has pressed continue. */
export function answerAsStory(
  script: StoryScript,
  state: ChatState,
  heard: readonly Understood[],
  speaker: Speaker,
): Move {
  // position counts the beats told, so it is also the index of the next one. Past the last beat
  // there is none, and the talk after the end begins.
  const beat = script.beats[state.position];
  if (!beat) return { state: answerAfterwards(script, state, heard, speaker) };
  const choices = openChoices(script, state);
  // every() holds for an empty list, so a press of continue counts as "go on" and takes the first
  // open choice.
  const isOnwards = heard.every(({ meaning }) => meaning === 'goOn');
  const chosen = isOnwards ? choices[0] : choiceIn(heard, choices);
  const isOwnBeginning = !chosen && state.position === 0 && heard.every(mayBeginWith);
  // At the very start a reader may act in their own way: then a wording of script.begun stands in
  // for an outcome. With neither, the story does not move on.
  const outcome = chosen?.outcome ?? (isOwnBeginning && script.begun && speaker.any(script.begun));
  if (!outcome) return { state: remark(script, state, heard, speaker) };

  // With five beats, telling the one at index 4 makes position 5, which is the ending.
  const position = state.position + 1;
  const echoes = chosen?.echo ? [...state.echoes, chosen.echo] : state.echoes;
  const isEnding = position === script.beats.length;
  speaker.say(outcome);
  const memories = recallSomething(script, state, isEnding ? 'ending' : 'talking', speaker);
  speaker.say(speaker.wordingOf(beat));
  if (isEnding && echoes.length > 0) speaker.say(echoes.join('\n\n'));
  return {
    state: { ...state, position, echoes, memories, thread: undefined },
    asksForRating: isEnding,
  };
}

/**
 * The choices open now belong to the beat told last, at position - 1. A position beyond the beats
 * gives an empty list.
 */
export function openChoices(script: StoryScript, { position }: ChatState): readonly Choice[] {
  return position === 0 ? script.openingChoices : (script.beats[position - 1]?.choices ?? []);
}

/** By its own words, its title or its place: "b", "the second one". */
export function choicePicked(text: string, choices: readonly Choice[]): Choice | undefined {
  const typed = wordsOf(text).join(' ');
  // "The second one" shrinks to "second", found in row 1, which is the choice at index 1. An
  // unknown word gives -1 and so no choice.
  const place = typed.replace(/^(the|option|choice) | one$/g, '');
  const named = choices[PLACES.findIndex((names) => names.includes(place))];
  const isTyped = (words: string) => wordsOf(words).join(' ') === typed;
  const said = choices.find(({ title = '', body }) => isTyped(body) || isTyped(title));
  // An empty line would equal the missing title of a choice, hence the test of typed. A choice's
  // own words go before a place.
  return (typed && said) || named;
}

/** These may be a way to go on. Whatever else is said is none, whatever words it shares with one. */
const MAY_CHOOSE: readonly Heard['meaning'][] = [
  'acts',
  'asks',
  'tells',
  'other',
  'unclear',
  'soundsGrave',
  'advice',
  'help',
];

/**
 * The surest signs go first: its exact words or place, then two shared words or a keyword, then a
 * likeness to something the script has a choice for, and last a single shared word. Undefined
 * means that no choice was made.
 */
function choiceIn(heard: readonly Understood[], choices: readonly Choice[]): Choice | undefined {
  const text = textOf(heard);
  const picked = choicePicked(text, choices);
  if (picked) return picked;
  const isAsking = onlyAsks(text);
  const scoresOf = (said: string) =>
    choices.map(({ title = '', body, words = [] }) => {
      // A question can still be the one that a choice asks.
      if (isAsking && !body.includes('?')) return 0;
      const common = wordsInCommon(said, `${title} ${body}`);
      // A line compared with itself gives the most it can share. With four such words, two in
      // common score 2 and one scores 0; a keyword adds 2 either way.
      const isMostOfIt = common >= wordsInCommon(said, said) / 2;
      return (isMostOfIt ? common : 0) + (mentions(said, words) ? KEYWORD_WEIGHT : 0);
    });
  const wanted = scoresOf(heard.map(({ line }) => withoutDeclined(line)).join(' '));
  // The whole text is scored just where the rest of it points to no choice. With no choices the
  // maximum is -Infinity, so nothing is named.
  const scores = Math.max(...wanted) > 0 ? wanted : scoresOf(text);
  const mayChoose = heard.every(({ meaning }) => MAY_CHOOSE.includes(meaning));
  const best = mayChoose ? Math.max(...scores) : 0;
  const named = best > 0 ? choices[scores.indexOf(best)] : undefined;
  // Passing here needs a score of 2: two words in common or one keyword. At 1 the lines below
  // decide.
  if (best > 1 && !answerMeant(heard, SURER_THAN_WORDS)) return named;
  // One word in common may be chance where the script knows what else people say.
  const knowsMore = heard.some(({ meant }) => meant);
  return choiceMeant(heard, choices) ?? (knowsMore ? undefined : named);
}

/** Only a line that nearly equals one that has an answer is no choice, whatever words it holds. */
const SURER_THAN_WORDS = 0.8;

/** However they put it. */
const choiceMeant = (heard: readonly Understood[], choices: readonly Choice[]) =>
  heard
    .map((each) => replyTo(each)?.choice)
    .map((meant) => choices.find(({ title, body }) => meant === (title || body)))
    .find(Boolean);

/** To what they ask, or else to what they say besides. */
const answerMeant = (heard: readonly Understood[], fromLikeness?: number): Variants | undefined =>
  [...heard]
    .sort((one, other) => Number(other.isQuestion) - Number(one.isQuestion))
    .filter(({ meaning }) => !PLAIN.includes(meaning))
    .map((each) => replyTo(each, fromLikeness))
    .find((reply) => reply && !reply.choice)?.say;

/** "Can we follow the map?" and "I have a ladder?" are ways to go. */
const PROPOSAL =
  /^((but|so|and|then|ok|okay|hey|well|hm+|lol) )*((can|could|will|would|should|shall|may|might) (i|we|you)|(what|how) (if|about)|why (not|dont)|do we|is there|are there|i|ill|we|lets|maybe|perhaps)\b/;

/** "Where does the map lead?" wants to know something. */
const onlyAsks = (text: string) =>
  asks(text) && !PROPOSAL.test(wordsOf(text).join(' ')) && wordsOf(text).length > 1;

const mayBeginWith = ({ meaning }: Heard) => ['acts', 'tells', 'other', 'yes'].includes(meaning);

/**
 * A meaning without an entry is not lost: poolsFor then goes by whether it was a question. After
 * the end, an entry also makes a line one for remark, unless it asks for more or has a ready
 * answer.
 */
const ASIDES: Readonly<Partial<Record<Heard['meaning'], Aside | SharedAside>>> = {
  greeting: 'who',
  whoAreYou: 'who',
  age: 'who',
  work: 'who',
  family: 'who',
  single: 'who',
  looks: 'who',
  lonely: 'who',
  howAreYou: 'howAreYou',
  home: 'where',
  where: 'where',
  help: 'whatNow',
  advice: 'whatNow',
  puzzled: 'whatNow',
  howTo: 'howTo',
  isReal: 'isReal',
  isProgram: 'isReal',
  myName: 'myName',
  goodbye: 'parting',
  compliment: 'fond',
  love: 'fond',
  romance: 'fond',
  hug: 'fond',
  insulted: 'cross',
  bored: 'cross',
  hearOut: 'hearOut',
  thanks: 'polite',
  sorry: 'polite',
  callMe: 'told',
  underAge: 'told',
  adultAge: 'told',
};

/** The story waits, and its choices stay. */
function remark(
  script: StoryScript,
  state: ChatState,
  heard: readonly Understood[],
  speaker: Speaker,
): ChatState {
  const isFollowUp = heard.every(({ meaning }) => meaning === 'why');
  // A bare "why?" has no topic of its own, so the line answered before stands in for it.
  const asked = (isFollowUp && state.thread) || textOf(heard);
  const last = heard.findLast(({ meaning }) => meaning !== 'greeting') ?? heard.at(-1);
  const mayBeTopic = last?.isQuestion && !PLAIN.includes(last.meaning);
  const answers =
    answerMeant(heard) ?? (mayBeTopic ? mentionedMost(asked, script.topics ?? [])?.say : undefined);
  const known = answers && speaker.fresh(...answers.map((say) => [say]));
  speaker.say(
    known ??
      speaker.any(...(last ? poolsFor(last, script) : []), speaker.care.holding, script.bridges),
    { thing: last?.thing ?? '' },
  );
  const ways = openChoices(script, state).map(({ title, body }) => `“${title || body}”`);
  if (!known && ways.length > 0 && wantsAWay(last)) {
    speaker.say(speaker.fresh(speaker.care.waysOn), { ways: ways.join(', ') });
  }
  const isParting = last?.meaning === 'goodbye';
  // thread holds the text that was answered and not the "why?", so several of them in a row keep
  // to the same topic.
  return {
    ...state,
    thread: known ? asked : undefined,
    memories: isParting ? recallSomething(script, state, 'parting', speaker) : state.memories,
  };
}

/** They ask what they can do, or try what is none of the choices. */
const wantsAWay = (heard?: Heard) =>
  heard !== undefined &&
  (isOneOf(['acts', 'other', 'soundsGrave'], heard.meaning) || ASIDES[heard.meaning] === 'whatNow');

function poolsFor(
  { line, meaning, isQuestion, inAnyCase = [] }: Understood,
  script: StoryScript,
): Variants[] {
  const { asides, bridges } = script;
  // The order matters: a question after the speaker's own name, and then something told of
  // oneself, outrank the meaning that was heard.
  const aside = asksWhoIs(script, line) ? 'who' : toldIn(line) ? 'told' : ASIDES[meaning];
  const isUnclear = meaning === 'unclear' || isOneOf(AFTER_GRAVE, meaning);
  if (!aside && isUnclear) return [isQuestion ? asides.other : bridges];
  if (!aside) return [inAnyCase, isQuestion ? asides.other : asides.whatNow];
  const own = asides[aside] ?? SHARED_ASIDES[aside] ?? [];
  if (aside === 'told') return [inAnyCase, own, NOTED];
  return [own, aside === 'fond' ? NOTED : isQuestion ? asides.other : bridges];
}

/** "Who is Isla?", where Isla is the one who answers. */
function asksWhoIs({ asides }: StoryScript, text: string): boolean {
  const name = /\bwho(?:['’]?s| is) (\p{L}+)\W*$/iu.exec(text)?.[1];
  return name !== undefined && wordsOf(asides.who.join(' ')).includes(name.toLowerCase());
}

/** Comes back to what the reader has told, where its moment has come. */
function recallSomething(
  script: StoryScript,
  state: ChatState,
  when: Moment,
  speaker: Speaker,
): ChatState['memories'] {
  const due = dueMemory(state, when);
  // A like is passed over here: the memories come back unchanged, so it is not marked as recalled.
  if (!due || due.kind === 'likes') return state.memories;
  speaker.say(speaker.any(script.recall[due.kind]), { thing: due.thing });
  return afterRecalling(state, due, when);
}

const WANTS_MORE: readonly Heard['meaning'][] = ['goOn', 'howTo', 'yes'];

function answerAfterwards(
  script: StoryScript,
  state: ChatState,
  heard: readonly Understood[],
  speaker: Speaker,
): ChatState {
  const text = textOf(heard);
  const last = heard.at(-1);
  const isPressed = last === undefined;
  const wantsMore =
    isPressed || heard.every(({ meaning }) => WANTS_MORE.includes(meaning)) || asksForMore(text);
  const known = wantsMore ? undefined : answerMeant(heard);
  const answer = known && speaker.fresh(...known.map((say) => [say]));
  if (answer) {
    speaker.say(answer);
    return state;
  }
  const isAboutIt = last?.isQuestion && !ASIDES[last.meaning];
  // All is told, but somebody may still tell something grave.
  const isUnclear = last?.meaning === 'unclear' || isOneOf(AFTER_GRAVE, last?.meaning);
  // A statement of this kind gets a remark in place of a farewell, but a question goes on to the
  // topics below.
  if (isUnclear && !isAboutIt) return remark(script, state, heard, speaker);
  if (!wantsMore && isAboutIt) {
    const told = [
      pageAbout(script, state, text),
      mentionedMost(text, script.topics ?? [])?.say ?? [],
    ];
    const { inAnyCase = [] } = last;
    speaker.say(
      speaker.any(...told, inAnyCase, script.leftOpen, SHARED_LEFT_OPEN, script.asides.other),
    );
    return state;
  }
  if (!wantsMore && last && (ASIDES[last.meaning] || last.inAnyCase)) {
    return remark(script, state, heard, speaker);
  }
  // Just a press moves the position past the end. A typed wish for more keeps it, and is passed on
  // as the last argument.
  const next = isPressed ? { ...state, position: state.position + 1 } : state;
  return sayFarewell([script.epilogue, SHARED_EPILOGUE], next, speaker, wantsMore && !isPressed);
}

const textOf = (heard: readonly Heard[]) => heard.map(({ line }) => line).join(' ');
