import type { Keywords } from '../../content/scripts/format/lines';

const WRITTEN_OUT = new Map([
  ['u', 'you'],
  ['r', 'are'],
  ['ur', 'your'],
  ['wbu', 'what about you'],
  ['hbu', 'how about you'],
  ['wyd', 'what are you doing'],
  ['idk', 'i dont know'],
  ['gf', 'girlfriend'],
  ['bf', 'boyfriend'],
  ['fav', 'favourite'],
  ['favorite', 'favourite'],
  ['thx', 'thanks'],
  ['ty', 'thank you'],
  ['pls', 'please'],
  ['plz', 'please'],
  ['wanna', 'want to'],
  ['gonna', 'going to'],
  ['luv', 'love'],
]);

/** As the words are said, however they are typed: "How r u?" gives "how", "are" and "you". */
export const wordsOf = (text: string): string[] =>
  typedWordsOf(text).flatMap((word) => WRITTEN_OUT.get(word)?.split(' ') ?? word);

/** In lower case, without punctuation: "I'm here!" gives "im" and "here". */
export function typedWordsOf(text: string): string[] {
  const plain = text.toLowerCase().replace(/['’]/g, '');
  return plain.match(/[\p{L}\p{N}][\p{L}\p{M}\p{N}]*/gu) ?? [];
}

export function mentions(text: string, keywords: Keywords): boolean {
  const words = wordsOf(text);
  return keywords.some((keyword) => words.some((_, at) => standsAt(words, at, keyword)));
}

export function beginsWith(text: string, keywords: Keywords): boolean {
  const words = wordsOf(text);
  return keywords.some((keyword) => standsAt(words, 0, keyword));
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

/** How many words that carry meaning two texts share, whatever their endings. */
export function wordsInCommon(one: string, other: string): number {
  const stemsOf = (text: string) =>
    new Set(
      wordsOf(text)
        .filter((word) => !FILLERS.has(word))
        .map((word) => word.replace(/(?<=.{3})(ing|ed|es|e|s)$/, '')),
    );
  const stems = stemsOf(other);
  return [...stemsOf(one)].filter((stem) => stems.has(stem)).length;
}
