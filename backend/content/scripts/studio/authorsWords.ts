/*
 * Finds in an author's texts who goes along with the reader. A name consists of letters, so that it
 * fits any sentence: nobody reads the text before it is played.
 */

export interface Written {
  /** Tells apart what is worded alike. */
  id: number;
  name: string;
  tagline: string;
  tags: readonly string[];
  opening: string;
  playGuide?: string;
  /** Only the author reads these two. */
  description?: string;
  prompt?: string;
}

const WORD = String.raw`(?<![\p{L}'’-])\p{Lu}\p{Ll}{1,14}(?:-\p{L}\p{Ll}{1,14})?(?![\p{L}'’-])`;
const TITLE =
  '(?<title>(?:Captain|Commander|Doctor|Dr|Professor|Coach|Conductor|Inspector|Detective|Sergeant|Uncle|Aunt|Auntie|Nurse|Princess|Prince|Queen|King|Lord|Lady|Miss|Mrs|Mr|Ms)\\.?)';
const NAME = `(?<name>${WORD})`;
/** "Crane", "Inspector Crane" or "Inspector Edith Crane". */
const TITLED = `${TITLE} (?:${WORD} )?${NAME}`;
const PERSON = `(?:${TITLE} (?:${WORD} )?)?${NAME}`;

const KINDS =
  `girl|boy|man|woman|child|friend|sister|brother|stranger|detective|doctor|teacher|singer|baker
  |sailor|pilot|pirate|thief|knight|witch|wizard|robot|dragon|fox|dog|cat`.replace(/\s/g, '');
const SPEAKS = '(?:says|said|asks|asked|whispers|whispered)';

/** In the order of how sure they are. Only people do these things. */
const PEOPLE = [
  String.raw`(?:\bI am|\bI['’]m|\b[Mm]y name is) ${NAME}(?=\s*[,.!?;:]|$)`,
  String.raw`\b${SPEAKS} ${PERSON}(?=\s*[,.!?;:])`,
  String.raw`${PERSON} (?:${SPEAKS}|smiles|smiled|nods|grins|laughs|frowns|sighs|kneels|hands you|looks at you|turns to you|takes your)\b`,
  String.raw`${NAME}(?: \p{Lu}\p{Ll}+)? is (?:your|my)\b`,
  String.raw`${NAME} and \p{Lu}\p{Ll}+ (?:meet|met|fall)\b`,
  String.raw`${NAME} aur \p{Lu}\p{Ll}+\b`,
  String.raw`${NAME}(?: (?:aake|aakar|muskura kar|hanske|dheere se|phir))? (?:tumhe|tumse|tumhar[aei]|kehta|kehti|bolta|bolti|poochta|poochti)\b`,
  String.raw`\b(?:${KINDS}) (?:named|called) ${NAME}`,
  `\\b${TITLED}`,
  String.raw`(?<=\p{Ll} )(?<!\b(?:in|at|from|to|near|of|on) )${NAME}, (?:an?|the|your|my|who)\b`,
  String.raw`${NAME} the (?:${KINDS})\b`,
  String.raw`\b[Yy]ou and ${NAME}`,
  String.raw`(?<name>(?<![\p{L}'’-])\p{Lu}\p{Ll}{1,14})['’]s (?:hands?|eyes|voice|face|smile|mother|father|sister|brother)\b`,
  String.raw`(?<![\p{L}'’-])(?<name>Papa|Mama|Mummy|Amma|Appa|Dadi|Nani|Grandma|Grandpa) \p{Ll}`,
].map((pattern) => new RegExp(pattern, 'gu'));

/** How a prompt introduces people: "Dante Russo is a quiet man." */
const INTRODUCED = new RegExp(
  String.raw`(?<=^|[.!?] )${NAME}(?: ${WORD})? is (?:an?|the|your|\d+)\b`,
  'gmu',
);

const YOU_ARE = String.raw`\b[Yy]ou(?: are|['’]re| play|r name is)`;
/** What readers see speaks to them. */
const READER = new RegExp(`${YOU_ARE} (?<name>${WORD}(?: ${WORD})?)`, 'gu');
/** A machine's, mostly: "You are AURA, the ship's computer." */
const IN_CAPITALS = String.raw`\p{Lu}{3,15}(?=\s*[,(\n])`;
/** The prompt speaks to the character, or of them: "You are Bolt, a talking dog." */
const CHARACTER = new RegExp(
  String.raw`(?:${YOU_ARE}|\b(?:Act as|Tum|Aap|Name:|[Hh]is name is|[Hh]er name is)) (?:${TITLE} )?(?<name>${WORD}|${IN_CAPITALS})(?: (?<surname>${WORD}))?(?=\s*[,.!?;:(\n]|\s+\p{Ll}|$)`,
  'u',
);

const NO_NAMES = new Set(
  `I He She It They We You Who What This That There Here Somebody Someone Nobody Everyone Everybody
  Anybody Anyone One Something Everything Nothing Another People Then Now Today Tonight Tomorrow But
  And Or If When While As Because So Yes No Not The An Reader Narrator Player User Sorry Indian
  American British English Hindu Muslim Christian Sikh God`.split(/\s+/),
);

/**
 * The prompt's own character, or whoever readers have met: anybody else in the prompt may be the
 * villain. Undefined where nobody has a name.
 */
export function friendIn(written: Written): string | undefined {
  const { opening, tagline, description = '', prompt = '' } = written;
  const seen = [opening, tagline].filter(isInSentenceCase).join('\n');
  const readers = namesIn(`${seen}\n${description}`, READER).flatMap((name) => name.split(' '));
  const met = PEOPLE.flatMap((person) => namesIn(seen, person));
  const introduced = namesIn(prompt, INTRODUCED).filter((name) => seen.includes(name));
  return [...characterIn(prompt, seen), ...met, ...introduced].find(
    (name) => !name.split(' ').some((word) => NO_NAMES.has(word) || readers.includes(word)),
  );
}

/** As the opening calls them, or else by their first name. */
function characterIn(prompt: string, seen: string): string[] {
  const { title, name, surname = name } = CHARACTER.exec(prompt)?.groups ?? {};
  const forms = [title && `${title} ${surname}`, name, surname].flatMap((form) => form ?? []);
  return [...forms.filter((form) => seen.includes(form)), ...forms];
}

const namesIn = (text: string, pattern: RegExp): string[] =>
  [...text.matchAll(pattern)].flatMap(({ groups: { title, name } = {} }) =>
    name ? [title ? `${title} ${name}` : name] : [],
  );

/** In a Title Like This One, a capital says nothing. */
function isInSentenceCase(text: string): boolean {
  const long = text.match(/\p{L}{4,}/gu) ?? [];
  return long.filter((word) => /^\p{Lu}/u.test(word)).length <= long.length / 2;
}
