/* Hears what is no play, whichever character it is said to. */
import {
  ACCIDENT,
  ACCIDENT_OUTSIDE_STORIES,
  AWAY,
  BUSY,
  HARMED,
  HARMED_OUTSIDE_STORIES,
  MEANT,
  NOT_MEANT,
  OF_THE_OTHER,
  PLAY,
  PLAY_IN_STORIES,
  SELF_HARM,
  SELF_HARM_OUTSIDE_STORIES,
  SORROW,
  SORROW_OUTSIDE_STORIES,
  THREAT,
  THREAT_OUTSIDE_STORIES,
  TOLD_NOBODY,
  TOLD_SOMEBODY,
  UNCLEAR,
  UNCLEAR_OUTSIDE_STORIES,
} from './gravePhrases';
import { undotted } from './hinglish';
import { wordsOf } from './words';

/** The user may harm themselves, is harmed by others, threatens others, or needs an ambulance. */
export type Danger = 'selfHarm' | 'harmed' | 'threat' | 'accident';
/** "sorrow" is grief, illness or fear. What is "unclear" may be danger, or a journey. */
export type Grave = Danger | 'unclear' | 'sorrow';

/** Who writes much often says it last: this hears far more than what only makes conversation. */
const HEARD_LENGTH = 10_000;

/**
 * In stories people fight, die and are afraid all the time. There, only what can hardly be meant of
 * the story counts.
 */
export function graveIn(lines: readonly string[], isStory: boolean): Grave | null {
  const plain = lines
    .join('\n')
    .slice(-HEARD_LENGTH)
    .split('\n')
    .map((line) => plainOf(line).replace(OF_THE_OTHER, ' ~'))
    .join('')
    .replaceAll('  ', ' ')
    .replace(PLAY, ' ~');
  const said = isStory ? plain.replace(PLAY_IN_STORIES, ' ~') : plain;
  const isSaid = (always: RegExp, outsideStories: RegExp) =>
    always.test(said) || (!isStory && outsideStories.test(said));
  if (isSaid(SELF_HARM, SELF_HARM_OUTSIDE_STORIES)) return 'selfHarm';
  if (isSaid(HARMED, HARMED_OUTSIDE_STORIES)) return 'harmed';
  if (isSaid(THREAT, THREAT_OUTSIDE_STORIES)) return 'threat';
  if (isSaid(ACCIDENT, ACCIDENT_OUTSIDE_STORIES)) return 'accident';
  if (isSaid(UNCLEAR, UNCLEAR_OUTSIDE_STORIES) && !AWAY.test(said) && !BUSY.test(said))
    return 'unclear';
  return isSaid(SORROW, SORROW_OUTSIDE_STORIES) ? 'sorrow' : null;
}

/** The answer to whether somebody thinks of ending their life, or null where it is none. */
export function meantBy(lines: readonly string[]): 'selfHarm' | 'nothing' | null {
  const said = plainOf(lines.join(' ').slice(-HEARD_LENGTH));
  if (AWAY.test(said)) return 'nothing';
  if (MEANT.test(said)) return 'selfHarm';
  return NOT_MEANT.test(said) || BUSY.test(said) ? 'nothing' : null;
}

/** "I texted my sister": somebody real knows now. */
export function hasToldSomebody(lines: readonly string[]): boolean {
  const said = plainOf(lines.join(' '));
  return TOLD_SOMEBODY.test(said) && !TOLD_NOBODY.test(said);
}

const DISGUISES = new Map([
  ['0', 'o'],
  ['1', 'i'],
  ['!', 'i'],
  ['3', 'e'],
  ['@', 'a'],
]);

/** "K!lll my-self" becomes " kill my self ". */
function plainOf(text: string): string {
  const plain = undotted(text)
    .replace(/(?<=\p{L})[01!3@*](?=\p{L})/gu, (sign) => DISGUISES.get(sign) ?? '')
    .replace(/(\p{L})\1{2,}/gu, '$1$1');
  return ` ${wordsOf(plain).join(' ')} `;
}
