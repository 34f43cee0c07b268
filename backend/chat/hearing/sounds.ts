/* Hindi is written in two scripts, and in Latin letters as everybody likes. Its sound is one. */

const LETTERS = `क k ख kh ग g घ gh ङ n च ch छ ch ज j झ jh ञ n ट t ठ th ड d ढ dh ण n त t थ th द d ध dh
  न n प p फ ph ब b भ bh म m य y र r ल l व v श sh ष sh स s ह h अ a आ a इ i ई i उ u ऊ u ऋ ri ए e ऐ e
  ऑ o ओ o औ o ऍ e ा a ि i ी i ु u ू u ृ ri े e ै e ॉ o ो o ौ o ॅ e ं n ँ n ः h`;

const LATIN = new Map(
  LETTERS.split(/\s+/).flatMap((letter, at, all): [string, string][] =>
    at % 2 === 0 ? [[letter, all[at + 1] ?? '']] : [],
  ),
);

/** Gives "nahin", "nhi" and "नहीं" the same: vowels that nobody spells alike are left out. */
export function soundOf(word: string): string {
  const [first = '', ...rest] = word
    .replace(/[\u0900-\u097f]/g, (letter) => LATIN.get(letter) ?? '')
    .replace(/ph/g, 'f')
    .replace(/c(?=[eiy])/g, 's')
    .replace(/ee|ie|ey/g, 'i')
    .replace(/oo|ou/g, 'u')
    .replace(/ai|ay|ae/g, 'e')
    .replace(/w/g, 'v')
    .replace(/z/g, 'j')
    .replace(/(?<=[bcdgjkpt])h/g, '')
    .replace(/(?<=.[aeiou])n$/, '');
  return (first + rest.join('').replace(/a/g, '')).replace(/(.)\1+/g, '$1');
}
