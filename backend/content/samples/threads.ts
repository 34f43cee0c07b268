/*
 * Supplies the comment threads for the sample bots, together with the readers who write in them.
 * Comments and replies name their author by key, drawn from SAMPLE_READERS or from the imported
 * creator ids, so a reader's name and avatar are kept in one place. SAMPLE_THREADS leads from a
 * bot's slug to its comments, and a slug without an entry gives undefined, not an empty list.
 * CLOSED_THREADS is kept apart from it, and the slug in it has no entry in SAMPLE_THREADS.
 * Everything here is constant data, and nothing in this code changes it.
 */
import type { SampleCreatorId } from './creators';

/** People who only comment, each with the number of a preset avatar or none. */
export const SAMPLE_READERS = {
  priya: { name: 'Priya Nambiar', avatar: 1 },
  rohan: { name: 'Rohan Das', avatar: 6 },
  elif: { name: 'Elif Kaya', avatar: 5 },
  sam: { name: 'sam_reads_at_3am', avatar: null },
  farah: { name: 'Farah Siddiqui', avatar: 7 },
  jonas: { name: 'Jonas Lindqvist', avatar: 4 },
  chitra: { name: 'Chitralekha Venkataraman Subramaniam the Second', avatar: 3 },
  aman: { name: 'Aman Gill', avatar: null },
};

/**
 * An author is a key and not the name to show: the key 'sam' stands for 'sam_reads_at_3am'. Names
 * such as 'inkwell' and 'dev' are not readers, so they compile here only through SampleCreatorId.
 * SAMPLE_READERS has no type annotation for a reason: typed as a record of strings, its keys would
 * widen to any string, and a misspelt author would no longer be caught. A key used for both a
 * reader and a creator would merge in this union without an error.
 */
export type SampleAuthor = keyof typeof SAMPLE_READERS | SampleCreatorId;

/** Without an author, nobody knows who wrote it. */
export type SampleReply = readonly [author: SampleAuthor | null, text: string, likes?: number];

/**
 * A comment at the top level of a thread. Its replies have a smaller shape, with no age and no
 * replies of their own, so a thread is never more than two levels deep.
 */
export interface SampleComment {
  /**
   * The key is required even when the author is unknown: null has to be written out, so an author
   * left out by mistake does not compile.
   */
  by: SampleAuthor | null;
  /**
   * May hold line breaks, emoji and Hindi in Latin letters. The list from the second reading has
   * three breaks and so makes four lines, which run together if the breaks are dropped.
   */
  text: string;
  /**
   * Age in hours, not a date, so the threads do not name a moment from which it counts back.
   * Fractions are allowed: 0.4 is 24 minutes.
   */
  hoursOld: number;
  /**
   * Left out where no count is given, as on the map of the island, so code that reads it has to
   * handle undefined as well as a number.
   */
  likes?: number;
  /**
   * The type allows false or nothing at all, so true does not compile, and a missing value is the
   * normal case. A check for plain falsiness would treat both alike; compare with false to find
   * the comments that are marked. Here that is the pinned-sounding note by 'inkwell' about the new
   * chapter.
   */
  isReportable?: false;
  /**
   * Replies carry no age, so their place in the list is all that tells their order. They answer
   * one another: 'sam' asks how soon, and 'inkwell' replies in the next entry, so sorting them by
   * likes or author would break the talk.
   */
  replies?: readonly SampleReply[];
}

/** Nobody can post to them, so their profiles have none. */
export const CLOSED_THREADS: ReadonlySet<string> = new Set(['the-alibi']);

/**
 * Hours in a day, to write the older ages in days while hoursOld stays in hours: 1.2 * DAY is 28.8
 * hours, and 760 * DAY is 18240. Without the factor, a comment meant to be two days old would be
 * two hours old.
 */
const DAY = 24;

/**
 * Runs from the youngest comment to the oldest, and the order is kept by hand, so a new entry
 * belongs where its age puts it. The ages spread from minutes through hours, days and months to
 * more than two years; 362 and 400 days lie on either side of a full year. With 33 comments it is
 * by far the longest thread, and it also gathers the special cases: an unknown author, missing
 * likes, a text of several lines, a comment that cannot be reported, and one with fourteen
 * replies.
 */
const LIGHTHOUSE: readonly SampleComment[] = [
  {
    by: 'priya',
    text: 'Started this on the bus, missed my stop, and walked home in the rain. It felt right.',
    hoursOld: 0.4,
    likes: 42,
    replies: [
      ['rohan', 'The rain is part of the experience.', 7],
      ['inkwell', 'We are sorry about the stop. A little.', 31],
      ['priya', 'Worth it!', 2],
    ],
  },
  {
    by: 'inkwell',
    text: 'Thank you for keeping the light burning with us. A new chapter is on its way. Please keep spoilers in the replies.',
    hoursOld: 3,
    likes: 1234,
    isReportable: false,
    replies: [
      ['elif', 'Best news all week.', 18],
      ['sam', 'how soon is "on its way"', 25],
      ['inkwell', 'As soon as the three of us agree on the ending.', 40],
      ['jonas', 'So never.', 52],
      ['farah', 'Please let the cat be all right.', 61],
      ['inkwell', 'The cat is always all right.', 88],
      ['aman', 'Besabri se intezaar hai!', 9],
      [null, 'Will we find out who wrote the logbook?', 4],
      ['chitra', 'I have a theory, and it takes four pages.', 12],
      ['rohan', 'Post it.', 6],
      ['chitra', 'It is the tide. It was always the tide.', 15],
      ['dev', 'Everybody is a suspect, including the tide.', 22],
      ['priya', 'Turning notifications on for this.', 3],
      ['mika', 'Cheering from the next island over.', 10],
    ],
  },
  { by: 'sam', text: 'do NOT go down the stairs first. trust me', hoursOld: 7, likes: 87 },
  {
    by: 'elif',
    text: 'Is there more than one ending? Mine was so quiet that I just sat there.',
    hoursOld: 20,
    likes: 19,
    replies: [['jonas', 'I have found three so far.', 5]],
  },
  { by: null, text: 'Came for the storm, stayed for the tea.', hoursOld: 1.2 * DAY, likes: 11 },
  { by: 'aman', text: 'Kya kahani hai! Raat ke do baj gaye 🌊', hoursOld: 2 * DAY, likes: 23 },
  {
    by: 'chitra',
    text: 'Things I noticed on my second reading:\n1. The clock is never right.\n2. Nobody says where the oil comes from.\n3. There are two cups on the table from the very first line.',
    hoursOld: 3 * DAY,
    likes: 156,
    replies: [
      ['farah', 'TWO CUPS. I have chills.', 34],
      ['sam', 'going back in', 8],
      ['nameless', 'Count the steps, too.', 13],
    ],
  },
  { by: 'tomas', text: 'I drew a map of the island. It does not add up.', hoursOld: 4 * DAY },
  { by: 'rohan', text: 'Headphones on, lights off.', hoursOld: 5 * DAY, likes: 6 },
  { by: 'farah', text: 'I apologised out loud to a lighthouse.', hoursOld: 6 * DAY, likes: 64 },
  { by: 'jonas', text: 'I grew up by the sea. They got the wind right.', hoursOld: 8 * DAY },
  { by: 'anaya', text: 'Goes well with a blanket and ginger chai.', hoursOld: 10 * DAY, likes: 29 },
  { by: 'sam', text: 'Free coins at totally-real.example!!!', hoursOld: 12 * DAY },
  { by: 'priya', text: 'Third time through, and still new lines.', hoursOld: 15 * DAY, likes: 4 },
  { by: 'dev', text: 'A tidy mystery. I suspected the gull.', hoursOld: 18 * DAY, likes: 37 },
  { by: 'elif', text: 'Slow at first, but give it ten minutes.', hoursOld: 22 * DAY, likes: 2 },
  { by: 'mika', text: 'The foghorn deserves a story of its own.', hoursOld: 28.5 * DAY, likes: 14 },
  { by: 'rohan', text: 'I tried to swim for it. Do not.', hoursOld: 35 * DAY, likes: 48 },
  { by: 'farah', text: 'Read it aloud to my grandmother.', hoursOld: 44 * DAY, likes: 21 },
  { by: 'nameless', text: 'Who left the door open?', hoursOld: 52 * DAY, likes: 3 },
  { by: 'jonas', text: 'I wish that it were twice as long.', hoursOld: 65 * DAY, likes: 9 },
  { by: 'aman', text: '10/10, would keep the lamp again.', hoursOld: 80 * DAY, likes: 5 },
  { by: 'puzzlewala', text: 'The lamp blinks in code. Go on.', hoursOld: 95 * DAY, likes: 73 },
  { by: 'chitra', text: 'It remembered what I said at the start!', hoursOld: 120 * DAY, likes: 17 },
  { by: 'sam', text: 'ok this one got me', hoursOld: 150 * DAY, likes: 1 },
  { by: 'newcomer', text: 'This made me want to write my own.', hoursOld: 180 * DAY, likes: 26 },
  { by: 'priya', text: 'A friend sent me here. Thank you, friend.', hoursOld: 210 * DAY },
  { by: 'elif', text: 'Lonely in the nicest way.', hoursOld: 250 * DAY, likes: 33 },
  { by: 'rohan', text: 'Does anybody else wave at the ships?', hoursOld: 290 * DAY, likes: 8 },
  { by: 'farah', text: 'That last line, though.', hoursOld: 330 * DAY, likes: 12 },
  { by: 'tomas', text: 'Proper weather in this one.', hoursOld: 362 * DAY, likes: 7 },
  { by: 'anaya', text: 'Back for the winter.', hoursOld: 400 * DAY, likes: 15 },
  { by: 'jonas', text: 'First light!', hoursOld: 760 * DAY, likes: 99 },
];

/** By slug. Every other bot has an empty thread. */
export const SAMPLE_THREADS: Readonly<Record<string, readonly SampleComment[]>> = {
  'the-last-lighthouse': LIGHTHOUSE,
  'meera-stargazer': [
    {
      by: 'farah',
      text: 'She taught me to find Saturn, and then I really found it.',
      hoursOld: 2,
      likes: 58,
      replies: [['anaya', 'This is why I wrote her.', 20]],
    },
    { by: 'rohan', text: 'The kindest way to end a long day.', hoursOld: 2 * DAY, likes: 16 },
    { by: 'sam', text: 'ask her about the comet', hoursOld: 9 * DAY, likes: 7 },
  ],
  'kabir-after-rain': [
    { by: 'elif', text: 'I can smell the wet street from here.', hoursOld: 5, likes: 24 },
    { by: 'aman', text: 'Chai, baarish aur Kabir.', hoursOld: 4 * DAY, likes: 31 },
  ],
  'zoya-case-no-9': [
    {
      by: 'chitra',
      text: 'I accused the wrong person with complete confidence.',
      hoursOld: 11,
      likes: 45,
      replies: [['dev', 'So did I, and I wrote it.', 60]],
    },
    { by: 'jonas', text: 'Take notes. Real ones, on paper.', hoursOld: 16 * DAY, likes: 12 },
  ],
  'captain-rook': [{ by: 'priya', text: 'Mutinied twice. Still friends.', hoursOld: 30, likes: 9 }],
};
