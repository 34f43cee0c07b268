/* What users tell of themselves: what they like, who they are, their people, work and plans. */
import { beginsWith, mentions } from './words';

export interface Statement {
  kind: 'likes' | 'dislikes' | 'is' | 'person' | 'work' | 'event';
  /** As the character would say it: "your dog" for "my dog". */
  thing: string;
  /** "colour", where it is their favourite one. */
  favourite?: string;
}

type LastingStatement = Statement & { kind: Exclude<Statement['kind'], 'is'> };

const phrases = (text: string) => text.split(/,\s+/);
/**
 * Entries go in unescaped, so "exams?" matches with or without its s. The group does not capture,
 * which keeps the group numbers of the patterns around it.
 */
const anyOf = (text: string) => `(?:${phrases(text).join('|')})`;

const STATEMENTS: readonly (readonly [Statement['kind'], RegExp])[] = [
  ['dislikes', /\bi (?:really |just )?(?:hate|dislike|(?:don't|dont|do not) (?:like|enjoy)) (.+)/i],
  ['dislikes', /\bi (?:can't|cannot) stand (.+)/i],
  ['likes', /\bi (?:really |just |also |do )?(?:like|love|enjoy|adore) (.+)/i],
  ['likes', /\bi(?:'m| am) (?:really )?(?:into|fond of|a fan of) (.+)/i],
  ['likes', /\bmy fav(?:ou?rite)? \w+ is (.+)/i],
  [
    'work',
    /\bi(?:'?m| am)? work(?:ing)?(?: (?:nights|days|shifts|part[- ]?time|full[- ]?time))? ((?:at|in|as|for|from|with|on) .+)/i,
  ],
  ['work', /\bgot an? (?:\w+ )?job ((?:at|in|as|with) .+)/i],
  ['is', /^(?:\w+,? )?i(?:'m|m| am| became) (.+)/i],
];
export const FAVOURITE = /\bmy fav(?:ou?rite)? (\w+)/i;
/**
 * "pizza and pasta" stays whole, but "pizza and I ..." ends at pizza: "and" cuts just before "i"
 * or "you".
 */
const END_OF_THING =
  /[.,;:!?(]| (?:but|because|so|when|though|too|a lot|very much|and i|and you|btw|lol|haha+|lmao|rn|now|what|whats|how|who)\b/i;
/** These point at something said before, or begin a clause: turned back they make no sense. */
const NO_THING = phrases(`it, that, this, these, those, them, you, your, him, her, how, what, when,
  the way, not, sorry, sure, fine, ok, okay, good, here, back, just, going, glad, afraid, listening, in,
  someone, somebody, everyone, everybody, everything, nothing, all, both, one, a girl, a boy, a guy, a
  man, a woman, this girl, this boy, this guy, dead, dying, later, when, if, done, so`);
const LONGEST_THING_WORDS = 5;
const TURNED_ROUND = new Map([
  ['my', 'your'],
  ['our', 'your'],
  ['me', 'you'],
  ['myself', 'yourself'],
]);

export function statementIn(line: string): Statement | null {
  const text = line.replaceAll('’', "'").trim();
  const fact = personIn(text) ?? eventIn(text) ?? jobIn(text) ?? nameIn(text);
  if (fact) return fact;
  for (const [kind, pattern] of STATEMENTS) {
    const rest = pattern.exec(text)?.[1];
    if (rest === undefined) continue;
    const thing = rest.split(END_OF_THING)[0] ?? '';
    const words = thing.match(/[\p{L}\p{M}\p{N}'-]+/gu) ?? [];
    // The first pattern to match settles it: a thing with no words left, or with more than five,
    // gives null, and no later pattern is tried.
    if (words.length === 0 || words.length > LONGEST_THING_WORDS) return null;
    // "On the bus" and "eating" say nothing of who somebody is.
    if (kind === 'is' && /^(on|at|\w+ing)\b/i.test(thing)) return null;
    const isPlace = kind === 'work';
    // Work things may begin with "in", which stands in NO_THING, so "in a hospital" would be lost
    // without the exemption. The second test looks through the entire thing, as "the songs you
    // sing" cannot be turned back by swapping "my" for "your".
    if (
      (!isPlace && beginsWith(thing, NO_THING)) ||
      mentions(thing, ['you', 'it', 'i', 'im', 'ill', 'id'])
    )
      return null;
    const turned = words.map((word) => TURNED_ROUND.get(word.toLowerCase()) ?? word).join(' ');
    // Searched for in the whole line, as the thing holds just what comes after "is": "My favourite
    // colour is blue" gives the thing "blue" and the favourite "colour".
    const favourite = FAVOURITE.exec(text)?.[1]?.toLowerCase();
    return {
      kind,
      thing: isPlace ? `working ${turned}` : asNoun(turned),
      ...(favourite && { favourite }),
    };
  }
  return null;
}

/** "to bake bread" becomes "baking bread", which fits wherever a noun does. */
function asNoun(thing: string): string {
  return thing.replace(/^to (\w+)/, (_, verb: string) => {
    // Doubles the last letter after a single vowel: "swim" gives "swimming". A final w, x or y is
    // left alone, so "play" gives "playing".
    if (/^[^aeiou]+[aeiou][^aeiouwxy]$/.test(verb)) return `${verb}${verb.at(-1)}ing`;
    // A final e goes where at least two letters precede it and the nearer one is no e: "bake"
    // gives "baking", but "see" gives "seeing" and "be" gives "being".
    return `${verb.replace(/(?<=.[^e])e$/, '')}ing`;
  });
}

const PERSON = `((?:best |little |big |older |younger |elder )?${anyOf(`bff, bestie, gf, bf, sister, brother, mother,
  mom, mum, father, dad, wife, husband, son, daughter, girlfriend, boyfriend, partner, friend, cousin,
  uncle, aunt, niece, nephew, grandmother, grandma, grandfather, grandpa, boss, teacher, roommate,
  flatmate, neighbour, neighbor, baby, plant, hamster, dog, puppy, cat, kitten, parrot, rabbit, horse`)})`;
/** Else only a capital letter tells a name from "my sister is ill". */
const NAMED = [
  new RegExp(`\\b(?:[Mm]y|(?:have|got) an?) ${PERSON},? ([A-Z]\\p{Ll}+)\\b`, 'u'),
  new RegExp(`\\b[Mm]y ${PERSON} is ([A-Z]\\p{L}+)[.!]?(?:$| and\\b|,)`, 'u'),
  new RegExp(
    `\\b(?:my|an?) ${PERSON}(?:'?s name is| is called| is named| called| named) (\\p{L}+)`,
    'iu',
  ),
  // "My sister neha is getting married"
  new RegExp(
    `\\bmy ${PERSON} (\\p{L}{3,}) (?:is|was|has|had|said|says|got|wants|loves|likes|lives|moved|works|keeps|came|went)\\b`,
    'iu',
  ),
];
/**
 * Words that the looser patterns would take for a name: "my cat food is gone" would otherwise give
 * a cat called Food.
 */
const NO_NAME =
  phrases(`indian, american, british, english, chinese, punjabi, bengali, tamil, muslim,
  hindu, sikh, jewish, french, german, ill, sick, dead, gone, pregnant, angry, sad, great, here,
  who, that, which, what, and, but, also, always, never, ever, just, only, still, really, actually, finally,
  usually, probably, recently, today, yesterday, she, they, there, then, now, both, all, name, food, litter,
  group, tongue, birthday, shower, law, house, room, phone, school, wedding, party`);

function personIn(text: string): Statement | null {
  // The first pattern that matches decides, and a rejected name ends the search. "My sister neha
  // is getting married" fits just the fourth pattern and gives "your sister Neha".
  const [, who, name = ''] = NAMED.map((pattern) => pattern.exec(text)).find(Boolean) ?? [];
  if (!who || mentions(name, NO_NAME)) return null;
  return { kind: 'person', thing: `your ${who.toLowerCase()} ${capitalised(name)}` };
}

const OWN_NAME = /(?:\bmy name(?:'?s| is)|^(?:you can |just )?call me) (\p{L}+)/iu;

function nameIn(text: string): Statement | null {
  // NO_THING keeps "call me later" from giving a name.
  const name = OWN_NAME.exec(text)?.[1];
  return name && !mentions(name, NO_THING) ? { kind: 'is', thing: capitalised(name) } : null;
}

const capitalised = (name: string) => `${name.charAt(0).toUpperCase()}${name.slice(1)}`;

const EVENT = new RegExp(
  `(?:^|\\b(?:an?|my|the|have|got|some) )((?:[\\w-]+ ){0,2}?${anyOf(`exams?, tests?, finals, viva,
  interview, presentation, speech, match, game, race, marathon, competition, tournament, audition,
  recital, concert, performance, wedding, birthday, party, date, flight, trip, meeting, appointment,
  deadline`)})\\b`,
  'i',
);
const AHEAD =
  /\b(tomorrow|tomm?orr?ow|tmrw?|tonight|today|soon|later|(next|this) (week\w*|month|year|summer|winter|spring|autumn|morning|afternoon|evening|\w+day)|on \w+day|in (an?|\w+) (hour|day|week)s?)\b/i;
const NOT_AHEAD = /\b(had|was|were|went|did|yesterday|last|no|not|you|your)\b|\?$/i;

function eventIn(text: string): Statement | null {
  const event = AHEAD.test(text) && !NOT_AHEAD.test(text) && EVENT.exec(text)?.[1];
  return event ? { kind: 'event', thing: `your ${event.replace(/^(an?|my|the) /i, '')}` } : null;
}

const JOBS =
  phrases(`teacher, nurse, doctor, engineer, developer, programmer, designer, student, writer,
  artist, lawyer, driver, cook, chef, baker, farmer, accountant, manager, actor, musician, singer,
  dancer, waiter, waitress, pilot, police officer, soldier, scientist, architect, dentist, vet,
  journalist, photographer, plumber, electrician, carpenter, librarian, shopkeeper, cleaner,
  pharmacist, banker, consultant, editor, firefighter, gardener, tailor, hairdresser, barista, cashier,
  mechanic, surgeon, paramedic, professor, tutor, coach, translator, receptionist, therapist, analyst,
  intern, builder, guard, freelancer, homemaker, housewife, postman, florist, butcher, model`);
const JOB = new RegExp(
  `\\bi(?:'?m| am)(?: just| only| also| actually)? (an? (?:[\\w-]+ ){0,2}?${anyOf(JOBS.join(', '))})\\b`,
  'i',
);
/** What somebody does all day, where the verb says it. */
const TRADES: readonly (readonly [RegExp, string])[] = [
  [/\bi teach (?!(?:you|him|her|them|my)\b)(\w+(?: \w+)?)$/i, 'teaching'],
  [
    /\bi drive (an? (?:\w+ )?(?:taxi|cab|bus|truck|lorry|train|tram|van|rickshaw|auto|ambulance))\b/i,
    'driving',
  ],
  [
    /\bi run (an? (?:\w+ )?(?:shop|store|bakery|cafe|business|restaurant|company|salon|farm))\b/i,
    'running',
  ],
  [/\bi deliver (\w+)$/i, 'delivering'],
  [/\bi sell (\w+)$/i, 'selling'],
  [
    /\b(?:i study|i'?m studying|i am studying) (?!(?:at|all|every|in|for|so|too|hard|to|now|rn|a)\b)(\w+)/i,
    'studying',
  ],
];

function jobIn(text: string): Statement | null {
  const job = JOB.exec(text)?.[1];
  if (job) return { kind: 'is', thing: job };
  for (const [pattern, doing] of TRADES) {
    const what = pattern.exec(text)?.[1];
    if (what) return { kind: 'work', thing: `${doing} ${what}` };
  }
  return null;
}

/** What is worth coming back to later. "I am hungry" will have passed, "I am a nurse" will not. */
export function lastingIn({ kind, thing, favourite }: Statement): LastingStatement | null {
  if (kind !== 'is') return { kind, thing, favourite };
  const isJob = /^an? /i.test(thing) && mentions(thing, JOBS);
  return isJob ? { kind: 'work', thing: `being ${thing}` } : null;
}
