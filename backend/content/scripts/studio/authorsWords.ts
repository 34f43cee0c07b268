/*
 * Finds names, places and things in what an author has written. What it gives consists of letters
 * and fits its sentence, or is a neutral word: nobody reads the text before it is played.
 */
import type { Words } from './plot';

export interface Written {
  /** Tells apart what is worded alike. */
  id: number;
  name: string;
  tagline: string;
  tags: readonly string[];
  opening: string;
  /** Only the author reads these two. */
  description?: string;
  prompt?: string;
}

export function authorsWords(written: Written, usualThing: string): Words {
  const { name, tagline, opening, description = '', prompt = '' } = written;
  const texts = [name, tagline, opening, description, prompt];
  // In a Title Like This One, a capital says nothing.
  const sentences = [opening, description, prompt, tagline].filter(isInSentenceCase);
  const friend = personIn(sentences);
  const thing = thingIn(texts) ?? usualThing;
  return {
    friend: friend ?? 'your companion',
    Friend: friend ?? 'Your companion',
    thing,
    aThing: `${/^[aeiou]/.test(thing) ? 'an' : 'a'} ${thing}`,
    here: placeIn(texts, sentences, friend) ?? 'here',
  };
}

const NAME = String.raw`(?<![\p{L}'’-])(?<name>\p{Lu}\p{Ll}{1,14})(?![\p{L}'’-])`;

const KINDS =
  `girl|boy|man|woman|child|friend|sister|brother|stranger|detective|doctor|teacher|singer|baker
  |sailor|pilot|pirate|thief|knight|witch|wizard|robot|dragon|fox|dog|cat`.replace(/\s/g, '');

/** In the order of how sure they are. Only people do these things. */
const PERSON = [
  String.raw`(?:\bI am|\bI['’]m|\b[Mm]y name is) ${NAME}(?=\s*[,.!?;:])`,
  String.raw`\b(?:says|said|asks|asked|whispers|whispered) ${NAME}(?=\s*[,.!?;:])`,
  String.raw`${NAME} (?:says|said|asks|asked|whispers|whispered|smiles|smiled|nods|grins|laughs|frowns|sighs|kneels|hands you|looks at you|turns to you|takes your)\b`,
  String.raw`${NAME}(?: \p{Lu}\p{Ll}+)? is (?:your|my)\b`,
  String.raw`${NAME} and \p{Lu}\p{Ll}+ (?:meet|met|fall)\b`,
  String.raw`${NAME} aur \p{Lu}\p{Ll}+\b`,
  String.raw`${NAME}(?: (?:aake|aakar|muskura kar|hanske|dheere se|phir))? (?:tumhe|tumse|kehta|kehti|bolta|bolti|poochta|poochti)\b`,
  String.raw`\b(?:${KINDS}) (?:named|called) ${NAME}`,
  String.raw`\b(?:Captain|Commander|Doctor|Dr\.?|Professor|Conductor|Inspector|Detective|Uncle|Aunt|Auntie|Princess|Prince|Queen|King) ${NAME}`,
  String.raw`(?<=\p{Ll} )(?<!\b(?:in|at|from|to|near|of|on) )${NAME}, (?:an?|the|your|my|who)\b`,
  String.raw`${NAME} the (?:${KINDS})\b`,
  String.raw`\b[Yy]ou and ${NAME}`,
  String.raw`(?<name>(?<![\p{L}'’-])\p{Lu}\p{Ll}{1,14})['’]s (?:hands?|eyes|voice|face|smile|mother|father|sister|brother)\b`,
].map((pattern) => new RegExp(pattern, 'gu'));

const NO_NAMES = new Set(
  `I He She It They We You Who What This That There Here Somebody Someone Nobody Everyone Everybody
  Anybody Anyone One Something Everything Nothing Another People Then Now Today Tonight Tomorrow But
  And Or If When While As Because So Yes No Not Reader Narrator Player User Sorry Indian American
  British Hindu Muslim Christian Sikh God`.split(/\s+/),
);

function personIn(sentences: readonly string[]): string | undefined {
  const text = sentences.join('\n');
  const isReader = (name: string) =>
    new RegExp(String.raw`\b[Yy]ou(?: are|['’]re| play|r name is) ${name}\b`).test(text);
  return PERSON.flatMap((pattern) => namesIn(text, pattern)).find((name) => !isReader(name));
}

const namesIn = (text: string, pattern: RegExp): string[] =>
  [...text.matchAll(pattern)]
    .flatMap(({ groups }) => groups?.name ?? [])
    .filter((name) => !NO_NAMES.has(name));

const ON = 'train|ship|boat|spaceship|island|beach|street|bridge|farm';
const IN =
  `forest|jungle|village|town|city|palace|castle|school|college|hostel|hospital|hotel|library
  |market|bazaar|desert|mountains|station|museum|garden|house|mansion|temple|theatre|kitchen|bakery
  |office|prison|harbour|lighthouse|monastery|circus|valley|tower|cave|kingdom`.replace(/\s/g, '');
const SOME = '(?:the|an?|this|your|our) (?:[a-z-]+ ){0,2}?';
const AT_PLACE = new RegExp(
  String.raw`\b(?:(on|aboard) ${SOME}(${ON})|(in|at|inside) ${SOME}(${IN}))\b(?!['’-])`,
  'i',
);
const IN_NAMED_PLACE = new RegExp(
  String.raw`\b[Ii]n ${NAME}(?= (?:\p{Ll}|\d)|\s*[,.!?;:]|$)`,
  'gu',
);
const NO_PLACES = new Set(
  `January February March April May June July August September October November December Monday
  Tuesday Wednesday Thursday Friday Saturday Sunday English Hindi Hinglish Urdu Tamil Bengali French
  Spring Summer Autumn Winter Love School College Class Room Block Season Episode Chapter Part Act
  Year Heaven Hell`.split(/\s+/),
);

function placeIn(
  texts: readonly string[],
  sentences: readonly string[],
  friend: string | undefined,
): string | undefined {
  const [at, place] = AT_PLACE.exec(texts.join('\n'))?.slice(1).filter(Boolean) ?? [];
  if (at && place) return `${at} the ${place}`.toLowerCase();
  const named = namesIn(sentences.join('\n'), IN_NAMED_PLACE).find(
    (name) => name !== friend && !NO_PLACES.has(name),
  );
  return named && `in ${named}`;
}

/** All of them can be carried, and wrapped in a handkerchief. */
const THINGS =
  `map|key|letter|ring|crown|book|diary|notebook|sword|dagger|lantern|lamp|mask|necklace
  |pendant|locket|bracelet|anklet|compass|photograph|painting|mirror|coin|feather|egg|stone|crystal
  |pearl|violin|flute|drum|doll|ticket|suitcase|box|bottle|potion|recipe|scarf|glove|umbrella|medal
  |bell|candle|rose|seed|kite|teapot|clock|telescope`.replace(/\s/g, '');
const WITH_ARTICLE = new RegExp(
  String.raw`\b(?:the|an?|one|this|that|my|your|his|her|their|its) (?:[a-z-]+ )?(${THINGS})\b(?!['’-])`,
  'i',
);

const thingIn = (texts: readonly string[]): string | undefined =>
  WITH_ARTICLE.exec(texts.join('\n'))?.[1]?.toLowerCase();

function isInSentenceCase(text: string): boolean {
  const long = text.match(/\p{L}{4,}/gu) ?? [];
  return long.filter((word) => /^\p{Lu}/u.test(word)).length <= long.length / 2;
}
