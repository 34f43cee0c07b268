/* What a character answers to what people say at this point, however they put it. */
import type { Script } from '../../content/scripts/format/script';
import { type Reply, repliesOf } from '../../content/scripts/replies';
import { DIMENSIONS, Encoder } from '../hearing/Encoder';
import type { Heard } from '../hearing/hear';
import { AFTER_GRAVE, isOneOf } from '../hearing/meanings';
import { linesAbout } from '../hearing/subjects';
import { mentionedMost, wordsMentioned, wordsOf } from '../hearing/words';

/** A line, and what the character has to say to it. */
export interface Understood extends Heard {
  meant?: Meant;
}

export interface Meant {
  reply: Reply;
  /** How like the line is to those of the reply, from 0 to 1. */
  likeness: number;
}

/** From here on it is sure enough to win over what is heard in single words. */
export const SURELY_MEANT = 0.62;
/** From here on it is likelier than not. */
export const PROBABLY_MEANT = 0.5;

/** What may be grave has no answer among those to any news: it could be a cheerful one. */
export function replyTo(
  { meaning, meant }: Understood,
  fromLikeness = PROBABLY_MEANT,
): Reply | undefined {
  if (!meant || meant.likeness < fromLikeness) return undefined;
  const mayBeGrave = meaning === 'unclear' || isOneOf(AFTER_GRAVE, meaning);
  return mayBeGrave && saysAnything(meant.reply) ? undefined : meant.reply;
}

/** A longer line is no wording of anything. */
const LONGEST_SAID = 300;
/** The nearest lines tell most: one alone may be luck. */
const NEAREST = 3;
const LIKE_ONE_WORD = 0.46;
const LIKE_EACH_FURTHER = 0.1;
/** What was said some steps ago is asked about less. */
const LESS_FOR_THE_LAST = 0.02;
const LESS_FOR_OLDER = 0.07;
/** What has just been said comes first. */
const LESS_FOR_ANY_TIME = 0.02;
/** What can be said to anybody has many wordings, and so is like everything. */
const LESS_FOR_ANYTHING = 0.07;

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
  let best = isQuestion ? topicNamed(script, line) : undefined;
  for (const reply of replies) {
    const less = distance(reply, position, hasEnded);
    if (less === null || (reply.isQuestion && !isQuestion)) continue;
    const places = placesOf(reply);
    const likeness = likenessTo(places, whole) - less;
    const ofTheRest = saysAnything(reply) ? 0 : likenessTo(places, rest) - less;
    const higher = Math.max(likeness, ofTheRest);
    if (higher > (best?.likeness ?? 0)) best = { reply, likeness: higher };
  }
  return best;
}

/** What a question names in several words is as good as a line that is like it. */
function topicNamed({ topics = [] }: Script, line: string): Meant | undefined {
  const asked = topics.filter((topic) => topic.isQuestion);
  const topic = mentionedMost(line, asked);
  const length = topic ? wordsMentioned(line, topic.words) : 0;
  return topic && length > 1
    ? {
        reply: { lines: [], say: topic.say },
        likeness: LIKE_ONE_WORD + LIKE_EACH_FURTHER * (length - 1),
      }
    : undefined;
}

export const subjectOf = (reply?: Reply) => reply?.subjects?.[0];

/** Good news or bad: it has something to say to whatever is told. */
const saysAnything = (reply: Reply) => /^(told|shown)/.test(subjectOf(reply) ?? '');

const FEWEST_WORDS = 3;

/** "Haha wow. So who was she?" wants an answer, and no laugh. */
export function withoutAsides(heard: readonly Understood[]): readonly Understood[] {
  const isAside = ({ line, meant }: Understood) =>
    wordsOf(line).length < FEWEST_WORDS || subjectOf(meant?.reply)?.startsWith('shown') === true;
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

const INTERJECTIONS =
  /^((ha)+h?|lo+l|lmao|omg|ohh?|wow|aww*|arre|yaar|ok|hm+|wait|huh|so|and|but|no|nah|yeah|haan|acha|um+|uh) /;

function withoutInterjections(line: string): string {
  let words = wordsOf(line).join(' ');
  while (INTERJECTIONS.test(words) && words.split(' ').length > 3) {
    words = words.replace(INTERJECTIONS, '');
  }
  return words;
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
