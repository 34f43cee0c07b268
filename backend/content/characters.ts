/**
 * Keeps a fixed list of fourteen characters and derives everything else from their slugs. The slug
 * is the key throughout: the lookup compares it, and the two path helpers build image addresses
 * from it without consulting the list or the disk. A path can therefore be made for any object
 * with the right shape, whether or not its picture exists.
 */
export type CharacterType = 'story' | 'role_play' | 'challenger';

/**
 * `readonly` on the tags and on the list binds the compiler only. The objects are shared by
 * everyone who imports them and are not frozen at run time, so a change to one would be seen
 * everywhere.
 */
export interface Character {
  /**
   * Runs from 101 to 114 without gaps, in the order of the list.
   */
  id: number;
  /**
   * Goes into the image paths unencoded, so it keeps to lower-case letters, digits and hyphens.
   * 'captain-rook' gives /media/characters/captain-rook.webp and
   * /media/characters/captain-rook-cover.webp; renaming it means renaming both files.
   */
  slug: string;
  name: string;
  tagline: string;
  type: CharacterType;
  tags: readonly string[];
  /** The ground colour of the cover, for what is laid over it. */
  dominantColor: string;
}

/**
 * The order is by id, not by type: stories, role plays and challengers are mixed. Nothing checks
 * that ids or slugs differ, so a new entry needs its own of each.
 */
export const CHARACTERS: readonly Character[] = [
  {
    id: 101,
    slug: 'meera-stargazer',
    name: 'Meera',
    tagline: 'She names a star for every secret you tell her',
    type: 'role_play',
    tags: ['Romance', 'Night talks'],
    dominantColor: '#1B1B4B',
  },
  {
    id: 102,
    slug: 'the-last-lighthouse',
    name: 'The Last Lighthouse',
    tagline: 'One keeper, one storm, and a light that answers back',
    type: 'story',
    tags: ['Mystery', 'Sea'],
    dominantColor: '#12394A',
  },
  {
    id: 103,
    slug: 'kabir-after-rain',
    name: 'Kabir',
    tagline: 'Poet by night, tea seller by habit',
    type: 'role_play',
    tags: ['Romance', 'Slice of life'],
    dominantColor: '#3A1F3F',
  },
  {
    id: 104,
    slug: 'zoya-case-no-9',
    name: 'Zoya: Case No. 9',
    tagline: 'The city lies. You ask the questions',
    type: 'story',
    tags: ['Detective', 'Thriller'],
    dominantColor: '#221C38',
  },
  {
    id: 105,
    slug: 'fennick-riddle-fox',
    name: 'Fennick the Fox',
    tagline: 'Three riddles. One way out of the forest',
    type: 'challenger',
    tags: ['Riddles', 'Fantasy'],
    dominantColor: '#14382F',
  },
  {
    id: 106,
    slug: 'captain-rook',
    name: 'Captain Rook',
    tagline: 'He has a sky ship, a map and no plan at all',
    type: 'role_play',
    tags: ['Adventure', 'Comedy'],
    dominantColor: '#5A2A32',
  },
  {
    id: 107,
    slug: 'ember-and-the-dragon',
    name: 'Ember and the Dragon',
    tagline: 'Raise the last dragon before the king finds it',
    type: 'story',
    tags: ['Fantasy', 'Adventure'],
    dominantColor: '#4A1C1C',
  },
  {
    id: 108,
    slug: 'professor-hoot',
    name: 'Professor Hoot',
    tagline: 'Ten questions. He has never been wrong. Yet',
    type: 'challenger',
    tags: ['Quiz', 'Brainy'],
    dominantColor: '#2B2A52',
  },
  {
    id: 109,
    slug: 'nani-tara',
    name: 'Nani Tara',
    tagline: 'Sit down, eat something, tell her everything',
    type: 'role_play',
    tags: ['Comfort', 'Family'],
    dominantColor: '#5B2F1E',
  },
  {
    id: 110,
    slug: 'noor-map-of-dunes',
    name: 'Noor: Map of Dunes',
    tagline: 'Her map changes every night. So does the way home',
    type: 'story',
    tags: ['Adventure', 'Desert'],
    dominantColor: '#5C3050',
  },
  {
    id: 111,
    slug: 'chef-ishaan',
    name: 'Chef Ishaan',
    tagline: 'Beat his menu, or wash his dishes',
    type: 'challenger',
    tags: ['Cook-off', 'Rivals'],
    dominantColor: '#4B2B1B',
  },
  {
    id: 112,
    slug: 'pip-garden-robot',
    name: 'Pip',
    tagline: 'A small robot with a green thumb and big questions',
    type: 'role_play',
    tags: ['Friendship', 'Sci-fi'],
    dominantColor: '#173F3F',
  },
  {
    id: 113,
    slug: 'lord-vesper',
    name: 'Lord Vesper',
    tagline: 'Four hundred years old and terrible at texting',
    type: 'role_play',
    tags: ['Vampire', 'Romance'],
    dominantColor: '#2E1238',
  },
  {
    id: 114,
    slug: 'tenzin-above-the-clouds',
    name: 'Above the Clouds',
    tagline: 'Tenzin knows the pass. The mountain knows you',
    type: 'story',
    tags: ['Survival', 'Himalaya'],
    dominantColor: '#1E3A5C',
  },
];

/**
 * Walks the list and returns the first exact match, case included. An unknown slug gives
 * undefined, not an error, so callers have to handle that.
 */
export function characterWithSlug(slug: string): Character | undefined {
  return CHARACTERS.find((character) => character.slug === slug);
}

/** The square portrait, as a path of this server. */
export const avatarPath = ({ slug }: Character) => `/media/characters/${slug}.webp`;

/** The upright cover, 2 by 3. */
export const coverPath = ({ slug }: Character) => `/media/characters/${slug}-cover.webp`;
