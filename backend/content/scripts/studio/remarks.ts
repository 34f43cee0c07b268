/*
 * Builds the parts of a story script that surround its scenes: replies to side questions, short
 * lines between scenes, words of comfort, and topics drawn from the author's own opening.
 * remarksFor has the opening cut into passages, and topicsOf pairs each passage with the questions
 * that it answers. The first passage also serves as a reply to where the story takes place. Most
 * other lines are fixed but for the companion's name.
 */
import type { StoryScript, Topic } from '../format/script';
import { ON_THE_PAGE, SHARED_EPILOGUE } from '../shared/story';
import { passagesOf } from './passages';
import type { Words } from './plot';

/**
 * Tied to StoryScript, so a renamed or retyped field there fails to compile here. studioStory
 * spreads these fields last, so a key added to this list would win over one that it sets itself.
 */
type Remarks = Pick<
  StoryScript,
  | 'asides'
  | 'begun'
  | 'bridges'
  | 'comfort'
  | 'rating'
  | 'recall'
  | 'leftOpen'
  | 'epilogue'
  | 'topics'
  | 'voice'
  | 'unasked'
>;

/** What is said between two scenes. It has to suit a bedtime story and a tale of horror alike. */
export function remarksFor({ friend, Friend }: Words, opening: string): Remarks {
  const passages = passagesOf(opening);
  // The lower-case friend is for the middle of a sentence and the capital one for its start: "your
  // companion" against "Your companion". In the recall lines {thing} has no dollar sign, so it
  // stays in the text as a placeholder. If the opening has no passages, topics is empty and the
  // replies under where shrink to the last one.
  return {
    topics: topicsOf(passages),
    asides: {
      who: [
        `"I am ${friend}, and I am on your side," is the answer. "That much I can promise."`,
        `"You will know me better at the end," says ${friend}.`,
      ],
      where: [
        ...passages.slice(0, 1).flatMap(onThePage),
        `"Not far from where it began," says ${friend}.`,
      ],
      whatNow: [
        `"There is no hurry," says ${friend}. "It goes on when you are ready."`,
        `${Friend} looks at each of the ways on, and leaves them to you.`,
        '*There are ways on, below. They will wait.*',
      ],
      parting: ['*The story puts in a ribbon, and waits for you.*'],
      howAreYou: [
        `"Better, since you are here," says ${friend}. "And you?"`,
        `"I will tell you when this is over," says ${friend}. "It is good of you to ask."`,
      ],
      told: [
        `"I did not know that," says ${friend}. "I will remember it."`,
        `"Thank you for telling me," says ${friend}.`,
      ],
      fond: [
        `"That is good to hear," says ${friend}, quietly.`,
        `For a moment ${friend} has no answer at all.`,
      ],
      cross: [
        `"You may be right," says ${friend}. "What would you rather do?"`,
        `${Friend} hears you out. "Then let us do it differently," says ${friend}.`,
      ],
      other: [
        `"I do not know," says ${friend}. "I know only what lies in front of us."`,
        `"I have no answer to that," says ${friend}.`,
        `"That is more than I know," says ${friend}.`,
        `"I cannot tell you that," says ${friend}.`,
        '*The story does not know that.*',
        '*That is not written here.*',
        `"I would tell you if I knew," says ${friend}.`,
      ],
    },
    begun: [
      'For a moment, that is all there is. Then something moves.',
      'There is a short silence. Then it goes on.',
      'Nobody says a word at first. Then, slowly, the page turns.',
    ],
    bridges: [
      '*For a moment, everything holds still.*',
      `${Friend} is looking at you, and listens.`,
      '*The page stays open where it is.*',
      `"I am here," says ${friend}.`,
      '*Nobody is in a hurry.*',
      `${Friend} stays beside you.`,
      '*The story waits for you.*',
    ],
    comfort: [
      `${Friend} stops, and turns to you. "I am so sorry," says ${friend}. "All this can wait. Do you want to tell me about it?"`,
      `"That is a great deal to carry," says ${friend}. "I am here, and there is no hurry. Who is with you today?"`,
      `*Everything else stands still for a while.*\n\n"You do not have to go on just now," says ${friend}. "Is there somebody at home who knows how you feel?"`,
    ],
    rating: { title: 'How was this episode?', subtitle: 'Your stars help its writer.' },
    recall: {
      person: [`"I have been thinking about {thing}," says ${friend}. "Tell me more some time."`],
      work: [`"Is it ever like this, {thing}?" says ${friend}.`],
      event: [`"I have not forgotten {thing}," says ${friend}. "I will be thinking of you."`],
    },
    leftOpen: [
      `"It was never told," says ${friend}. "I have my own idea, and so have you."`,
      `"I have often wondered, too," says ${friend}.`,
    ],
    epilogue: SHARED_EPILOGUE,
    voice: {
      short: ['*Nobody has caught the words. Write them, or pick a way.*'],
      long: ['*Your voice carries, but not its words. Write them, or pick a way.*'],
    },
    unasked: ['*Somewhere, a page turns by itself.*'],
  };
}

/**
 * Words that say nothing about a particular story. Without them "who is the" would find a passage.
 * They are in lower case because topicsOf lowers the text before it compares.
 */
const OF_ANY_TEXT = `
  the and all some this that these those there here what who how she her hers him his they them
  their you your yourself our its was were has have had are not out day
  tum aap main hum yeh woh koi तुम आप मैं हम यह वह कोई`;

/** "Who is Mia?" and "What is the map?" are answered by the author's own words. */
function topicsOf(passages: readonly string[]): Topic[] {
  // Made anew for each call, so the words of one story do not block those of the next.
  const told = new Set(OF_ANY_TEXT.split(/\s+/));
  return passages.map((passage) => {
    // A word is a letter and at least two more letters or marks, so "is" drops out. The marks keep
    // Devanagari vowel signs inside their word. A passage without such a word gives null, hence
    // the empty list.
    const news = (passage.toLowerCase().match(/\p{L}[\p{L}\p{M}]{2,}/gu) ?? []).filter(
      (word) => !told.has(word),
    );
    // A word belongs to the first passage that has it: if Mia is in passages one and three, "who
    // is mia" finds just the first.
    for (const word of news) told.add(word);
    return { words: news.flatMap(questionsAbout), say: onThePage(passage), isQuestion: true };
  });
}

/**
 * Whole questions, in lower case and without apostrophes: "mia" gives "who is mia", "whos mia" and
 * so on. The Hindi question word comes last, as in "mia kaun".
 */
const questionsAbout = (word: string): string[] => [
  ...[
    'who is',
    'who was',
    'whos',
    'what is',
    'whats',
    'is the',
    'was the',
    'about',
    'about the',
  ].map((question) => `${question} ${word}`),
  ...['kaun', 'कौन'].map((question) => `${word} ${question}`),
];

/**
 * One text for each lead, so the same passage can be introduced in different ways.
 */
const onThePage = (passage: string): string[] => ON_THE_PAGE.map((lead) => `${lead}\n\n${passage}`);
