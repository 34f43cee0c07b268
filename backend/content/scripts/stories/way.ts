import type { Say } from '../format/lines';
import type { Choice } from '../format/script';
import { choice } from '../format/shorthand';

/** A choice, and what people type who want it, parted by commas. */
export const way = (
  title: string,
  body: string,
  words: string,
  outcome: Say,
  echo?: string,
): Choice => ({ ...choice(title, body, outcome, echo), words: words.split(', ') });
