import type { ChatLanguage } from '../../../users/chatLanguages';

const HINDI = /\p{Script=Devanagari}{2}/u;
const HINGLISH =
  /\b(?:hai|hain|hoon|tum|tumhe|tumhara|tumhare|tumhari|mujhe|mera|meri|nahi|nahin|kya|kyun|aur|mein|raha|rahi|gaya|gayi|wala|wali|kehta|kehti)\b/gi;
/** English has some of these words, too, as names or by chance. */
const FEWEST_WORDS = 3;

/** The language in which an author has written, as far as a chat can be held in it. */
export function languageOf(text: string): ChatLanguage {
  if (HINDI.test(text)) return 'hi';
  const words = text.toLowerCase().match(HINGLISH) ?? [];
  return new Set(words).size >= FEWEST_WORDS ? 'hinglish' : 'en';
}
