/* What a character answers to what people say at this point, however they put it. */

import type { Variants } from '../../content/scripts/format/lines';
import type { Script } from '../../content/scripts/format/script';
import { anythingOf, type Reply, repliesOf, tellsOf } from '../../content/scripts/replies';
import { OPENERS } from '../hearing/asks';
import { DIMENSIONS, Encoder } from '../hearing/Encoder';
import { formOf } from '../hearing/forms';
import type { Heard } from '../hearing/hear';
import { HARMLESS_MEANINGS, isOneOf } from '../hearing/meanings';
import { linesAbout } from '../hearing/subjects';
import { thingMentionedIn } from '../hearing/told';
import { meaningfulWordsOf, wordsOf } from '../hearing/words';

/** A line, and what the character has to say to it. */
export interface Understood extends Heard {
  meant?: Meant;
  /** What fits any such line: a question of this form, or something harmless that is told. */
  inAnyCase?: Variants;
  /** Something harmless that they speak of, for "{thing}" in it. */
  thing?: string;
}

export interface Meant {
  reply: Reply;
  /** How like the line is to those of the reply, from 0 to 1. */
  likeness: number;
}

/** From here on it is sure enough to win over what is heard in single words. */
export const SURELY_MEANT = 0.55;
/** From here on it is likelier than not. */
const PROBABLY_MEANT = 0.34;

/** These leave open what somebody wants to hear. All others are small talk. */
export const NO_SMALL_TALK: readonly Heard['meaning'][] = [
  'asks',
  'tells',
  'acts',
  'other',
  'soundsGrave',
];
const PLAINLY_HEARD = 0.7;

/** "Thank you" and "Who are you?" need no guess. */
export const isPlainlyHeard = ({ meaning, certainty }: Pick<Heard, 'meaning' | 'certainty'>) =>
  certainty > PLAINLY_HEARD && !NO_SMALL_TALK.includes(meaning);

/**
 * What may be grave gets only what is surely meant for it, and no answer to just any news: that could
 * be a cheerful one.
 */
export function replyTo(
  { meaning, certainty, meant }: Understood,
  fromLikeness = isPlainlyHeard({ meaning, certainty }) ? SURELY_MEANT : PROBABLY_MEANT,
): Reply | undefined {
  if (!meant || meant.likeness < fromLikeness) return undefined;
  const isHarmless = isOneOf(HARMLESS_MEANINGS, meaning);
  const isSure = meant.likeness >= SURELY_MEANT && !saysAnything(meant.reply);
  return isHarmless || isSure ? meant.reply : undefined;
}

/** Said of the character and its tale, and not of the user. */
export const isOfThePlay = ({ meant }: Understood): boolean =>
  meant !== undefined && meant.likeness > SURELY_MEANT && !subjectOf(meant.reply);

/** Nothing where a line may be grave. */
export function toAnySuch(
  script: Script,
  { line, meaning, isQuestion }: Heard,
): Pick<Understood, 'inAnyCase' | 'thing'> {
  if (!isOneOf(HARMLESS_MEANINGS, meaning)) return {};
  const { thing: about, told, ...asked } = anythingOf(script);
  const said = line.slice(-LONGEST_SAID);
  const form = formOf(said, isQuestion);
  if (form) return { inAnyCase: asked[form] };
  const thing = thingMentionedIn(said);
  // What its own tale is about is no news to it.
  return thing && about && !tellsOf(script, thing)
    ? { inAnyCase: about, thing }
    : { inAnyCase: told };
}

/** A longer line is no wording of anything. */
const LONGEST_SAID = 300;
/** The nearest lines tell most: one alone may be luck. */
const NEAREST = 3;
/** What was said some steps ago is asked about less. */
const LESS_FOR_THE_LAST = 0.02;
const LESS_FOR_OLDER = 0.12;
/** What has just been said comes first. */
const LESS_FOR_ANY_TIME = 0.1;
/** What can be said to anybody has many wordings, and so is like everything. */
const LESS_FOR_ANYTHING = 0.12;
/** For each rare word of a line that its reply is written for, or is not. */
const FOR_COMMON_WORDS = 0.3;

export function replyMeant(
  script: Script,
  /** Steps told. */
  position: number,
  hasEnded: boolean,
  line: string,
  isQuestion: boolean,
): Meant | undefined {
  const replies = repliesOf(script);
  if (replies.length === 0) return undefined;
  const said = line.slice(-LONGEST_SAID);
  const whole = encode(said);
  const rest = encode(withoutInterjections(said));
  const shared = sharesOfWords(replies, said);
  let best: Meant | undefined;
  for (const reply of replies) {
    const less = distance(reply, position, hasEnded);
    if (less === null || (reply.isQuestion && !isQuestion)) continue;
    const places = placesOf(reply);
    const likeness = likenessTo(places, whole) - less;
    const ofTheRest = saysAnything(reply) ? 0 : likenessTo(places, rest) - less;
    const higher = Math.max(likeness, ofTheRest) + FOR_COMMON_WORDS * (shared(reply) - 0.5);
    if (higher > (best?.likeness ?? 0)) best = { reply, likeness: higher };
  }
  return best;
}

export const subjectOf = (reply?: Reply) => reply?.subjects?.[0];

/** Good news or bad: it has something to say to whatever is told. */
const saysAnything = (reply: Reply) => /^(told|shown)/.test(subjectOf(reply) ?? '');

const FEWEST_WORDS = 3;

/**
 * "Haha wow. So who was she?" wants an answer, and no laugh. Where it is sure what one sentence means,
 * what another may mean is left alone.
 */
export function withoutAsides(heard: readonly Understood[]): readonly Understood[] {
  const isSure = heard.some(({ meant }) => (meant?.likeness ?? 0) > SURELY_MEANT);
  const isAside = ({ line, meant }: Understood) =>
    wordsOf(line).length < FEWEST_WORDS ||
    subjectOf(meant?.reply)?.startsWith('shown') === true ||
    (isSure && (meant?.likeness ?? 0) < SURELY_MEANT);
  if (heard.every(isAside)) return heard;
  return heard.map((each) => (isAside(each) ? { ...each, meant: undefined } : each));
}

/** Null where it cannot be meant yet. */
function distance(reply: Reply, position: number, hasEnded: boolean): number | null {
  const { since, isAfterwards } = reply;
  if (isAfterwards && !hasEnded) return null;
  if (saysAnything(reply)) return LESS_FOR_ANYTHING;
  if (since === undefined) return LESS_FOR_ANY_TIME;
  if (since === position) return 0;
  if (since > position) return null;
  return since === position - 1 ? LESS_FOR_THE_LAST : LESS_FOR_OLDER;
}

const INTERJECTIONS = new RegExp(`^(${OPENERS}) `);

function withoutInterjections(line: string): string {
  let words = wordsOf(line).join(' ');
  while (INTERJECTIONS.test(words) && words.split(' ').length > 3) {
    words = words.replace(INTERJECTIONS, '');
  }
  return words;
}

/** Of the words that tell most, how many each reply is written for, from 0 to 1. */
function sharesOfWords(replies: readonly Reply[], line: string): (reply: Reply) => number {
  const words = [...meaningfulWordsOf(line)];
  const rarity = words.map((word) => {
    const known = replies.filter((reply) => usesOf(reply).has(word)).length;
    return Math.log((replies.length + 1) / (known + 0.5));
  });
  const total = rarity.reduce((sum, each) => sum + each, 0);
  return (reply) => {
    const uses = usesOf(reply);
    const shared = words.map((word, at) => (rarity[at] ?? 0) * (uses.get(word) ?? 0));
    return total > 0 ? shared.reduce((sum, each) => sum + each, 0) / total : 0.5;
  };
}

/** Subjects have many lines, and all characters share them. */
const usesOfWords = new Map<Reply | string, ReadonlyMap<string, number>>();
/** A word that stands in every third wording is what the reply is about. */
const OF_THREE = 3;

/** How much each word belongs to a reply, from 0 to 1. */
function usesOf(reply: Reply): ReadonlyMap<string, number> {
  const { lines, subjects = [] } = reply;
  const key = lines.length === 0 && subjects[0] !== undefined ? subjects[0] : reply;
  const uses = usesOfWords.get(key) ?? usesIn([...lines, ...subjects.flatMap(linesAbout)]);
  usesOfWords.set(key, uses);
  return uses;
}

function usesIn(lines: readonly string[]): ReadonlyMap<string, number> {
  const counts = new Map<string, number>();
  for (const word of lines.flatMap((line) => [...meaningfulWordsOf(line)])) {
    counts.set(word, (counts.get(word) ?? 0) + 1);
  }
  return new Map(
    [...counts].map(([word, count]) => [word, Math.min(1, (OF_THREE * count) / lines.length)]),
  );
}

let encoder: Encoder | undefined;

function encode(line: string): Float32Array {
  encoder ??= Encoder.read();
  return encoder.encode(line);
}

/** One after the other. */
type Places = Float32Array;

const ofReplies = new WeakMap<Reply, readonly Places[]>();
const ofSubjects = new Map<string, Places>();

/** Each character's own take a moment, and so wait until somebody writes to it. */
function placesOf(reply: Reply): readonly Places[] {
  const places = ofReplies.get(reply) ?? [
    placesIn(reply.lines),
    ...(reply.subjects ?? []).map(placesAbout),
  ];
  ofReplies.set(reply, places);
  return places;
}

function placesAbout(subject: string): Places {
  const places = ofSubjects.get(subject) ?? placesIn(linesAbout(subject));
  ofSubjects.set(subject, places);
  return places;
}

function placesIn(lines: readonly string[]): Places {
  const places = new Float32Array(lines.length * DIMENSIONS);
  lines.forEach((line, at) => {
    places.set(encode(line), at * DIMENSIONS);
  });
  return places;
}

/** On average of the nearest lines. */
function likenessTo(places: readonly Places[], place: Float32Array): number {
  const nearest = new Array<number>(NEAREST).fill(0);
  for (const all of places) {
    for (let start = 0; start < all.length; start += DIMENSIONS) {
      let likeness = 0;
      for (let at = 0; at < DIMENSIONS; at++) {
        likeness += (all[start + at] ?? 0) * (place[at] ?? 0);
      }
      if (likeness > (nearest[0] ?? 0)) {
        nearest[0] = likeness;
        nearest.sort((one, other) => one - other);
      }
    }
  }
  return nearest.reduce((sum, each) => sum + each, 0) / NEAREST;
}
