/**
 * Lists the reels in fixed pages, three of five entries. Each page shows the same five bots in
 * another order, and no bot ends one page and begins the next. A slug therefore occurs three times
 * and does not identify an entry; only its place does.
 */
export interface SampleReel {
  /** The bot, and the name of its stream in media/reels. */
  slug: string;
  /** Without it the entry has no `metadata`. */
  text?: string;
  /**
   * Either true or absent. It belongs to the entry and not to the bot: the lanterns have it on the
   * first page only.
   */
  isUnshared?: true;
}

/**
 * Each slug is spelled once here and used on all three pages. It names the bot and its stream
 * alike, so a change has to fit both.
 */
const RIYA = 'riya-unplugged';
const VESPER = 'lord-vesper';
const LANTERNS = 'a-thousand-lanterns';
const SATURN = 'signal-from-saturn';
/**
 * The media library of this bot in sampleProfiles.ts names reels/the-last-lighthouse as its
 * trailer, so renaming the reel's files affects that list too.
 */
const LIGHTHOUSE = 'the-last-lighthouse';

/** The pages of the reels tab. */
export const SAMPLE_REELS: readonly (readonly SampleReel[])[] = [
  [
    {
      slug: RIYA,
      text: '*Two minutes to showtime.* "Be honest with me," she says, and hands you a song that nobody has heard. Tour dates: example.com/riya',
    },
    {
      slug: VESPER,
      text: 'You wrote "brb" nine days ago. *He has not left the window since,* and the curtains have begun to worry.',
    },
    { slug: LANTERNS, text: 'One wish came back.', isUnshared: true },
    {
      slug: SATURN,
      text: 'Day 912. Under the hiss of the rings a voice is counting down, *and it began with your name.*',
    },
    {
      slug: LIGHTHOUSE,
      text: '"Three short, one long." That is your own signal, and something out at sea is sending it back.',
    },
  ],
  [
    {
      slug: VESPER,
      text: 'He has discovered voice messages. The first one lasts until dawn and has *an interval*.',
    },
    { slug: SATURN },
    {
      slug: RIYA,
      text: 'The label wants the old hit. The crowd wants her. *She only wants to know what you think.*',
    },
    {
      slug: LIGHTHOUSE,
      text: 'A hundred and twelve steps up, and tonight you count a hundred and thirteen.',
    },
    {
      slug: LANTERNS,
      text: '"The ninth bridge, at midnight." The town has only ever had eight, but Lian knows a way.',
    },
  ],
  [
    {
      slug: SATURN,
      text: 'Commander Okoye has read your file twice. "Is there something you left out?"',
    },
    {
      slug: LIGHTHOUSE,
      text: 'The storm has taken the radio and the last boat. *So who is knocking?*',
    },
    {
      slug: VESPER,
      text: 'Four hundred years of sonnets, and he has just replied to you with a thumbs-up. By accident.',
    },
    {
      slug: LANTERNS,
      text: 'Lian ties every knot by hand and remembers each one. *Yours was the crooked one.*',
    },
    { slug: RIYA, text: 'The lights are off, the hall is empty, and she has one more verse.' },
  ],
];
