import type { Keywords } from '../../content/scripts/format/lines';

/** Who writes much often says it last. */
export const HEARD_LENGTH = 10_000;

/** What people type on a phone, or misspell in a hurry. */
const WRITTEN_OUT = new Map<string, readonly string[]>(
  `
  abt about, alrite alright, asl how old are you, bc because, bcoz because, bcz because,
  becuase because, beter better, bf boyfriend, byee bye, coz because, cud could, cuz because,
  cnt cant, cya see you, dat that, diee die, dis this, dissapear disappear, doin doing, dunno dont know, evry every,
  evryone everyone, fav favourite, favorite favourite, fr for real, freind friend, frnd friend,
  g2g got to go, gf girlfriend, gimme give me, gm good morning, gnight good night, goin going,
  gna going to, gona going to, gonna going to, goodnite good night, gtg got to go, gud good, gudnight good night,
  hbu how about you, helo hello, hru how are you, hw homework, idk i dont know, idw i dont want, ik i know,
  ily i love you, lemme let me, lif life, lyf life, lmao lol, lmfao lol, lonley lonely, luv love, mornin morning,
  mrng morning, n and, nite night, nm not much, noo no, nthn nothing, nthng nothing,
  ofc of course, okey ok, oki ok, okie ok, pls please, plz please, ppl people, r are,
  realy really, reson reason, rly really, rn now, rofl lol, shud should, smth something, smthing something,
  soo so, soz sorry, srry sorry, sry sorry, sup whats up, thankyou thank you, thnks thanks,
  thnx thanks, tho though, thx thanks, tmr tomorrow, tmrw tomorrow, tnx thanks, tommorow tomorrow,
  tommorrow tomorrow, tomorow tomorrow, ty thank you, tysm thank you so much, u you, ur your,
  urself yourself, w with, wana want to, wanna want to, wassup whats up, wat what, wats whats,
  wbu what about you, wdym what do you mean, whatcha what are you, whatsup whats up, wht what, wil will,
  wnat want, wnna want to, wud would, wut what, wyd what are you doing, y why, yess yes, yoo yo`
    .trim()
    .split(/,\s+/)
    .map((entry) => {
      const [typed = '', ...meant] = entry.split(/\s+/);
      return [typed, meant];
    }),
);

/** As the words are said, however they are typed: "How r u?" gives "how", "are" and "you". */
export function wordsOf(text: string): string[] {
  return typedWordsOf(text).flatMap((word) => {
    // "Heyyyy" and "heyy" are "hey". Many words end in "ll" or "ss", hardly any in "yy".
    const calm = word.replace(/(\p{L})(?<!\1\1)\1{2,}$|([abcdghijkmnpqrtuvwxy])\2$/u, '$1$2');
    return WRITTEN_OUT.get(calm) ?? calm;
  });
}

/** In lower case, without punctuation: "I'm here!" gives "im" and "here". */
function typedWordsOf(text: string): string[] {
  const plain = text
    .toLowerCase()
    .normalize('NFC')
    .replace(/['’\u093c]/g, '');
  return plain.match(/[\p{L}\p{N}][\p{L}\p{M}\p{N}]*/gu) ?? [];
}

export const mentions = (text: string, keywords: Keywords): boolean =>
  wordsMentioned(text, keywords) > 0;

/** Of the longest keyword that stands in it. */
export const wordsMentioned = (text: string, keywords: Keywords): number =>
  lengthMentioned(heardWordsOf(text), keywords);

/** Of what mentions a keyword of theirs, the one with the longest: "your ship" is surer than "ship". */
export function mentionedMost<T extends { words: Keywords }>(
  text: string,
  all: readonly T[],
): T | undefined {
  const heard = heardWordsOf(text);
  const lengths = all.map(({ words }) => lengthMentioned(heard, words));
  const longest = Math.max(0, ...lengths);
  return longest > 0 ? all[lengths.indexOf(longest)] : undefined;
}

const heardWordsOf = (text: string) => wordsOf(text.slice(-HEARD_LENGTH));

/** How many words the longest keyword has that stands among these, and 0 without any. */
function lengthMentioned(words: readonly string[], keywords: Keywords): number {
  const found = keywords.filter((keyword) => words.some((_, at) => standsAt(words, at, keyword)));
  return Math.max(0, ...found.map((keyword) => wordsOfKeyword(keyword).length));
}

/** Each answer looks for hundreds of keywords, and all of them are written in the scripts. */
const keywordWords = new Map<string, readonly string[]>();

function wordsOfKeyword(keyword: string): readonly string[] {
  const words = keywordWords.get(keyword) ?? wordsOf(keyword);
  keywordWords.set(keyword, words);
  return words;
}

function standsAt(words: readonly string[], at: number, keyword: string): boolean {
  const wanted = wordsOfKeyword(keyword);
  const matches = (part: string, index: number) => {
    const word = words[at + index] ?? '';
    if (index < wanted.length - 1) return word === part;
    if (keyword.endsWith('*')) return word.startsWith(part);
    // "his" is no plural of "hi".
    return word === part || (part.length > 2 && word === `${part}s`);
  };
  return wanted.length > 0 && wanted.every(matches);
}

const FILLERS = new Set(
  wordsOf(`a an the i im ill me my we us our you your he she it its they them his her him their this
    that these those there here is am are was were be been do does did have has had will would shall
    should can could to of in on at for from with by as and or but so if then than not no yes what
    who how why when where which let lets just very too all some any about into`),
);

const DECLINES =
  "(?<!why )not(?! (?:sure|bad|only))|never|without|instead of|rather than|hate|(?:do|does|did|wo|ca)n['’]?t(?! (?:know|wait|mind|worry))|nahi|mat";
const DECLINED = new RegExp(
  `\\b(?:${DECLINES})\\b(?:(?!\\b(?:maybe|perhaps|but|just)\\b)[^.,!?;])*`,
  'gi',
);

/** "By the mountains! I am not fond of storms" speaks for the mountains. */
export const withoutDeclined = (text: string): string => text.replace(DECLINED, ' ');

export const isFiller = (word: string): boolean => FILLERS.has(word);

/** Without their endings. */
export const meaningfulWordsOf = (text: string): ReadonlySet<string> =>
  new Set(
    wordsOf(text)
      .filter((word) => !FILLERS.has(word))
      .map((word) => word.replace(/(?<=.{3})(ing|ed|es|e|s)$/, '')),
  );

/** How many words that carry meaning two texts share. */
export function wordsInCommon(one: string, other: string): number {
  const others = meaningfulWordsOf(other);
  return [...meaningfulWordsOf(one)].filter((word) => others.has(word)).length;
}
