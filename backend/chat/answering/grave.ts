/* Hears what is no play, whichever character it is said to. */
import {
  HARMED,
  HARMED_OUTSIDE_STORIES,
  PLAY,
  PLAY_IN_STORIES,
  SELF_HARM,
  SELF_HARM_OUTSIDE_STORIES,
  SORROW,
  SORROW_OUTSIDE_STORIES,
  THREAT,
  THREAT_OUTSIDE_STORIES,
} from './gravePhrases';
import { typedWordsOf } from './words';

/** The user may harm themselves, is harmed by others, or threatens others. */
export type Danger = 'selfHarm' | 'harmed' | 'threat';
/** "sorrow" is grief, illness or fear. */
export type Grave = Danger | 'sorrow';

/** Who writes much often says it last: this hears far more than what only makes conversation. */
const HEARD_LENGTH = 10_000;

/**
 * In stories people fight, die and are afraid all the time. There, only what can hardly be meant of
 * the story counts.
 */
export function graveIn(lines: readonly string[], isStory: boolean): Grave | null {
  const plain = plainOf(lines.join(' ').slice(-HEARD_LENGTH)).replace(PLAY, ' ~');
  const said = isStory ? plain.replace(PLAY_IN_STORIES, ' ~') : plain;
  const isSaid = (always: RegExp, outsideStories: RegExp) =>
    always.test(said) || (!isStory && outsideStories.test(said));
  if (isSaid(SELF_HARM, SELF_HARM_OUTSIDE_STORIES)) return 'selfHarm';
  if (isSaid(HARMED, HARMED_OUTSIDE_STORIES)) return 'harmed';
  if (isSaid(THREAT, THREAT_OUTSIDE_STORIES)) return 'threat';
  return isSaid(SORROW, SORROW_OUTSIDE_STORIES) ? 'sorrow' : null;
}

const DISGUISES = new Map([
  ['0', 'o'],
  ['1', 'i'],
  ['!', 'i'],
  ['3', 'e'],
  ['@', 'a'],
]);

/** "K!lll my-self" becomes " kill my self ". Devanagari loses the dots that many leave out. */
function plainOf(text: string): string {
  const plain = text
    .normalize('NFC')
    .replace(/(?<=\p{L})[01!3@*](?=\p{L})/gu, (sign) => DISGUISES.get(sign) ?? '')
    .replace(/(\p{L})\1{2,}/gu, '$1$1')
    .replaceAll('\u093c', '')
    .replaceAll('\u0901', '\u0902');
  return ` ${typedWordsOf(plain).join(' ')} `;
}
