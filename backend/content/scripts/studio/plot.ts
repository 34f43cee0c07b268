import type { Beat, Choice } from '../format/script';

/** What of an author's own words stands in the text of their story. */
export interface Words {
  /** Who goes along, within a sentence and at its beginning. */
  friend: string;
  Friend: string;
  /** "map", and "a map". */
  thing: string;
  aThing: string;
  /** "on the train", or only "here". */
  here: string;
}

/** Somebody has to take a thing somewhere before sunrise. Four encounters lie on the way. */
export interface Plot {
  genres: readonly string[];
  /** Where the author names none. */
  thing: string;
  tell(words: Words): {
    openingChoices: readonly Choice[];
    start: readonly [Beat, Beat];
    end: readonly [Beat, Beat];
  };
}
