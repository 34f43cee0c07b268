import type { Beat, Choice } from '../format/script';

/** What of an author's own words stands in the text of their story. */
export interface Words {
  /** Who goes along, within a sentence and at its beginning: a person, a dog or a cloud. */
  friend: string;
  Friend: string;
  /** Brings them in where the opening has not, or is empty. */
  meeting: string;
}

/**
 * How any story of one kind can go on, whoever is in it and wherever it takes place. It has one start,
 * some of its scenes in any order, and one end.
 */
export type Plot = (words: Words) => {
  /** They answer whatever the author's opening may say or ask, before anybody has been met. */
  openingChoices: readonly Choice[];
  start: Beat;
  /** Chats keep them by their names. */
  scenes: Readonly<Record<string, Beat>>;
  end: readonly [Beat, Beat];
};
