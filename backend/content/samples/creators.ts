/** The users who own the sample bots. Nobody can sign in as one of them. */
export const SAMPLE_CREATORS = {
  anaya: { name: 'Anaya Iyer', bio: 'Slow evenings, warm drinks and people worth talking to.' },
  inkwell: { name: 'Inkwell House', bio: 'Three friends who write long stories for dark nights.' },
  dev: { name: 'Dev Malhotra', bio: 'Once a crime reporter. Everybody is a suspect.' },
  puzzlewala: { name: 'Puzzlewala', bio: 'Riddles, quizzes and dares. No hints before breakfast.' },
  tomas: { name: 'Tomás Reyes', bio: 'I draw the map first and find the story in it.' },
  mika: { name: 'Mika Sato', bio: 'Robots, ghosts and others who are trying their best.' },
  newcomer: { name: 'Leela Menon', bio: 'Still sharpening my pencils.' },
  nameless: { name: null, bio: null },
};

/**
 * Taken from the keys, so a new creator is accepted as an owner as soon as it is added above, and
 * a misspelt key such as 'inkwel' fails to compile. Annotating SAMPLE_CREATORS as a record with
 * string keys would widen this to string and lose the check.
 */
export type SampleCreatorId = keyof typeof SAMPLE_CREATORS;

/**
 * The entry is 'creator-' followed by a key of SAMPLE_CREATORS, so looking up the bare 'inkwell'
 * finds nothing. These are plain strings: renaming the key above would raise no type error here,
 * and the entry would silently stop matching.
 */
export const VERIFIED_UIDS: ReadonlySet<string> = new Set(['creator-inkwell']);
