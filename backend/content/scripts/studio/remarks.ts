import type { StoryScript, Topic } from '../format/script';
import { ON_THE_PAGE, SHARED_EPILOGUE } from '../shared/story';
import { passagesOf } from './passages';
import type { Words } from './plot';

type Remarks = Pick<
  StoryScript,
  | 'asides'
  | 'begun'
  | 'bridges'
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
  return {
    topics: topicsOf(passages),
    asides: {
      who: [
        `"I am on your side," says ${friend}. "That much I can promise."`,
        `"You will know me better at the end," says ${friend}.`,
      ],
      where: [
        ...passages.slice(0, 1).flatMap(onThePage),
        `"Not far from where it began," says ${friend}.`,
      ],
      whatNow: [
        `"There is more than one way," says ${friend}. "I will come along on any of them."`,
        `"That is for you to say," says ${friend}. "Take your time."`,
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
        `"I do not know," says ${friend}. "I wish that I did."`,
        `"Nobody has told me, either," says ${friend}.`,
        `"I cannot say that yet," says ${friend}.`,
        `"I have been asking myself the same thing," says ${friend}.`,
        '*The story does not say. It may know more on another page.*',
        '*That is not written here.*',
        `"Ask me again, when we are there," says ${friend}.`,
      ],
    },
    begun: [
      'That is how it begins.',
      'Something has been said now, and things begin to move.',
      'For a moment that is all there is. Then it goes on.',
    ],
    bridges: [
      '*The story waits. It is your turn.*',
      '*Nothing moves for a moment. The next step is still yours.*',
      `${Friend} is looking at you, and waits.`,
      '*The page stays open where it is.*',
      '*There is no hurry. The ways are still there.*',
      `"Take your time," says ${friend}.`,
      '*For a moment everything holds still.*',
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

const OF_ANY_TEXT = `
  the and all some this that these those there here what who how she her hers him his they them
  their you your yourself our its was were has have had are not out day`;

/** "Who is Mia?" and "What is the map?" are answered by the author's own words. */
function topicsOf(passages: readonly string[]): Topic[] {
  const told = new Set(OF_ANY_TEXT.split(/\s+/));
  return passages.map((passage) => {
    const news = (passage.toLowerCase().match(/\p{L}[\p{L}\p{M}]{2,}/gu) ?? []).filter(
      (word) => !told.has(word),
    );
    for (const word of news) told.add(word);
    const words = news.flatMap((word) => ASKED_ABOUT.map((question) => `${question} ${word}`));
    return { words, say: onThePage(passage), isQuestion: true };
  });
}

const ASKED_ABOUT = ['who is', 'who was', 'whos', 'about', 'is the', 'was the', 'about the'];

const onThePage = (passage: string): string[] => ON_THE_PAGE.map((lead) => `${lead}\n\n${passage}`);
