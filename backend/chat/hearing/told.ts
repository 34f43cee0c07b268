/*
 * What users tell of themselves that a character may repeat and remember: only what stands in the
 * lists of `harmless/`. Everything else that they write appears in no answer.
 */

import { asks } from './asks';
import { type HarmlessList, listOf } from './harmless';
import { isFiller, wordsOf } from './words';

export interface Told {
  kind: 'likes' | 'dislikes' | 'is' | 'person' | 'work' | 'event';
  /** As the character would say it: "your dog" for "my dog". */
  thing: string;
  /** "colour", where it is their favourite one. */
  favourite?: string;
}

const LONGEST_THING_WORDS = 3;

/** From how it is typed to how it is written: "diwali" is "Diwali". */
const listed = (...lists: HarmlessList[]): ReadonlyMap<string, string> =>
  new Map(lists.flatMap((name) => listOf(name)).map((thing) => [wordsOf(thing).join(' '), thing]));

const THINGS = listed('food', 'animals', 'hobbies', 'outdoors', 'places', 'subjects');
const MENTIONED = listed('food', 'animals', 'hobbies', 'places', 'things');
const ALL_NAMES = listed('names');
/** Nobody is taken to be called Ann or Will for an "an" or a "will". */
const NAMES = new Map([...ALL_NAMES].filter(([typed]) => !isFiller(typed)));
const WORKPLACES = listed('workplaces');
const JOBS = listed('jobs');
const EVENTS = listed('events');
const SUBJECTS = listed('subjects', 'hobbies');
const VERBS = listed('verbs');

/** These may stand around a thing. */
const AROUND = new Map(
  'a an the and old new hot cold fresh spicy sweet fried baked pickled roasted dark big quiet good homemade some in on with of playing watching reading making eating drinking riding'
    .split(' ')
    .map((word) => [word, word]),
).set('my', 'your');
const ENDS =
  /^(?:$|(?:and i|and you|but|because|so|too|also|a lot|so much|very much|when|though|lol|haha\w*|now|btw|he|she|they|its|it|what about|how about|do you|yaar|bro)\b)/;

export function toldIn(line: string): Told | null {
  const words = wordsOf(line).join(' ');
  return personIn(words) ?? eventIn(words) ?? workIn(words) ?? tasteIn(words);
}

const FAVOURITE = /\bmy favourite (\w+)(?: \w+)? is (.+)/;
const TASTES: readonly (readonly ['likes' | 'dislikes', RegExp])[] = [
  ['dislikes', /\bi (?:really |just )*(?:hate|dislike|dont like|do not like|cant stand) (.+)/],
  ['likes', /\bi (?:really |just |also |do )*(?:like|love|enjoy|adore) (.+)/],
  ['likes', /\b(?:im|i am) (?:really )?(?:into|fond of|a fan of) (.+)/],
];

function tasteIn(words: string): Told | null {
  const [, favourite, best] = FAVOURITE.exec(words) ?? [];
  const thing = best && thingIn(best);
  if (thing) return { kind: 'likes', thing, favourite };
  for (const [kind, pattern] of TASTES) {
    const rest = pattern.exec(words)?.[1];
    if (rest === undefined) continue;
    const liked = thingIn(rest);
    return liked ? { kind, thing: liked } : null;
  }
  return null;
}

/** "my old cat because …" gives "your old cat", and "to bake bread" "baking bread". */
function thingIn(text: string): string | null {
  const words = text.split(' ');
  const said: string[] = [];
  let isNamed = false;
  if (words[0] === 'to' && VERBS.has(words[1] ?? '')) {
    said.push(doing(words[1] ?? ''));
    words.splice(0, 2);
    isNamed = true;
  }
  while (words.length > 0 && !(isNamed && ENDS.test(words.join(' ')))) {
    const known = longestIn(THINGS, words);
    const next = known ? THINGS.get(known) : AROUND.get(words[0] ?? '');
    if (next === undefined) return null;
    said.push(next);
    isNamed ||= known !== undefined;
    words.splice(0, known?.split(' ').length ?? 1);
  }
  return isNamed ? said.join(' ') : null;
}

const FEWEST_LETTERS = 3;

/** The last harmless thing that a line names: of what can be counted all of its kind, "cats" for "cat". */
export function thingMentionedIn(line: string): string | undefined {
  const words = wordsOf(line);
  let last: string | undefined;
  for (let at = 0; at < words.length; at++) {
    const found = longestIn(MENTIONED, words.slice(at, at + LONGEST_THING_WORDS));
    if (!found || found.length < FEWEST_LETTERS) continue;
    last = found;
    at += found.split(' ').length - 1;
  }
  return last && (MENTIONED.get(`${last}s`) ?? MENTIONED.get(last));
}

const longestIn = (list: ReadonlyMap<string, string>, words: readonly string[]) =>
  Array.from({ length: LONGEST_THING_WORDS }, (_, less) =>
    words.slice(0, LONGEST_THING_WORDS - less).join(' '),
  ).find((phrase) => list.has(phrase));

function doing(verb: string): string {
  if (/^[^aeiou]+[aeiou][^aeiouwxy]$/.test(verb)) return `${verb}${verb.at(-1)}ing`;
  return `${verb.replace(/(?<=.[^e])e$/, '')}ing`;
}

const KIN =
  /\b(?:my|an?|meri|mera) ((?:best |little |big |older |younger )?(?:sister|brother|mother|mom|mum|father|dad|wife|husband|son|daughter|girlfriend|boyfriend|friend|cousin|uncle|aunt|grandmother|grandma|grandfather|grandpa|teacher|roommate|flatmate|neighbour|dog|puppy|cat|kitten|parrot|rabbit|horse|hamster))s? (?:is |name is |called |named |ka naam |ki )?(\S+)/;

function personIn(words: string): Told | null {
  const [, who, name = ''] = KIN.exec(words) ?? [];
  const written = NAMES.get(name);
  return who && written ? { kind: 'person', thing: `your ${who} ${written}` } : null;
}

const AHEAD =
  /\b(tomorrow|tonight|today|soon|later|kal|parso|(next|this) (week|weekend|month|morning|afternoon|evening|\w+day)|on \w+day|in (a|an|\w+) (hour|day|week)s?)\b/;
const NOT_AHEAD = /\b(had|was|were|went|did|yesterday|last|no|not|you|your|tha|thi)\b/;

function eventIn(words: string): Told | null {
  if (!AHEAD.test(words) || NOT_AHEAD.test(words)) return null;
  const all = words.split(' ');
  const at = all.findIndex((word) => EVENTS.has(word));
  if (at < 0) return null;
  const before = all[at - 1] ?? '';
  const subject = before === 'driving' || before === 'job' ? before : SUBJECTS.get(before);
  return { kind: 'event', thing: ['your', subject, all[at]].filter(Boolean).join(' ') };
}

const WORKS = /\bi(?:m| am)? work(?:ing)? (?:\w+ )?(at|in|for) ((?:an? |the |my )?)(.+)/;
const IS = /\b(?:im|i am)(?: just| also| actually| only)? (an?) ((?:\w+ )?)(.+)/;
const TEACHES = /\bi (teach|study) (\w+)$/;
const DRIVES = /\bi drive (a (?:taxi|cab|bus|truck|lorry|train|tram|van|rickshaw|ambulance))\b/;

function workIn(words: string): Told | null {
  const [, where, article = '', place = ''] = WORKS.exec(words) ?? [];
  const workplace = longestIn(WORKPLACES, place.split(' '));
  if (workplace) {
    return { kind: 'work', thing: `working ${where} ${article.replace('my', 'your')}${workplace}` };
  }
  const [, one, kindOf = '', job = ''] = IS.exec(words) ?? [];
  const trade = longestIn(JOBS, `${kindOf}${job}`.split(' ')) ?? longestIn(JOBS, job.split(' '));
  if (trade) return { kind: 'is', thing: `${one} ${trade}` };
  const [, does, subject = ''] = TEACHES.exec(words) ?? [];
  if (does && SUBJECTS.has(subject)) {
    return { kind: 'work', thing: `${doing(does)} ${SUBJECTS.get(subject)}` };
  }
  const vehicle = DRIVES.exec(words)?.[1];
  return vehicle ? { kind: 'work', thing: `driving ${vehicle}` } : null;
}

/** In a line that is known to tell it: "my name is priya", "call me sam". */
export function nameIn(line: string): string | undefined {
  const own = ownNameIn(line);
  // "Wait, who is Kavya?"
  if (own || asks(line)) return own;
  return wordsOf(line)
    .map((word) => NAMES.get(word))
    .findLast((name) => name !== undefined);
}

const NAMED = /\b(?:my names?(?: is)?|call me|mera naam) (\S+)/;
/** "im tanu, 19", "its tom mate", "tom here", "i am rakesh not asha" */
const INTRODUCES = [
  /\b(?:im|i am|main|mai|this is) (\S+)/g,
  /\bits (\S+)(?= (?:mate|actually|btw|not|here|again)\b)/g,
  /(?<!\b(?:is|was|are) )\b(\S{2,20})(?= (?:here|this side)\b)/g,
];

export function ownNameIn(line: string): string | undefined {
  const words = wordsOf(line).join(' ');
  const named = ALL_NAMES.get(NAMED.exec(words)?.[1] ?? '');
  if (named) return named;
  return INTRODUCES.flatMap((pattern) => [...words.matchAll(pattern)])
    .map(([, name = '']) => NAMES.get(name))
    .find(Boolean);
}

const counted = (words: string): [string, number][] =>
  words.split(' ').map((word, at) => [word, 9 + at]);
const NUMBERS = new Map([
  ...counted(
    'nine ten eleven twelve thirteen fourteen fifteen sixteen seventeen eighteen nineteen twenty',
  ),
  ...counted('नौ दस ग्यारह बारह तेरह चौदह पंद्रह सोलह सत्रह अठारह उन्नीस बीस'),
  ...counted('nau das gyarah barah terah chaudah pandrah solah satrah atharah unnis bees'),
]);
const IN_CLASS = /\b(class|grade|std|standard|year \d|\d+(th|vi)|\d+ (me|mein|में))\b/;
const YEARS_BEFORE_SCHOOL = 5;

/** In a line that is known to tell it, also by a class: "im in 9th". */
export function ageIn(line: string): number | undefined {
  const words = wordsOf(line);
  const numbers = words
    .map((word) => NUMBERS.get(word) ?? Number.parseInt(word, 10))
    .filter((number) => number > 4 && number < 100);
  if (numbers.length === 0) return undefined;
  const lowest = Math.min(...numbers);
  const isClass = lowest <= 12 && IN_CLASS.test(words.join(' ')) && !/birthday/.test(line);
  return isClass ? lowest + YEARS_BEFORE_SCHOOL : lowest;
}
