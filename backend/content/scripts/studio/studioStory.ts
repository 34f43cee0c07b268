import { createHash } from 'node:crypto';
import type { Keywords } from '../format/lines';
import type { Beat, StoryScript } from '../format/script';
import { STORY_PAGE } from '../format/shorthand';
import { SHARED_EPILOGUE } from '../shared/story';
import { authorsWords, type Written } from './authorsWords';
import { encounters } from './encounters';
import { placeEncounters } from './placeEncounters';
import type { Plot, Words } from './plot';
import { collectors } from './plots/collectors';
import { homesick } from './plots/homesick';
import { inspector } from './plots/inspector';
import { note } from './plots/note';
import { promise } from './plots/promise';
import { tomorrow } from './plots/tomorrow';

const PLOTS: readonly Plot[] = [note, promise, homesick, tomorrow, inspector, collectors];
const ENCOUNTERS = 4;
const MOST_AT_PLACES = 2;

/**
 * For a story without a script of its own. Plot and encounters are chosen by genre and by the places
 * that its author names, and what is left to chance by its id: while it is being played, its author
 * may still mend a sentence. It follows any opening.
 */
export function studioStory(story: Written): StoryScript {
  const written = heardOf(story);
  const shuffled = shuffledBy(written.id);
  const fitting = PLOTS.filter(({ genres }) =>
    genres.some((genre) => written.tags.includes(genre)),
  );
  const [plot = note] = shuffled(fitting.length > 0 ? fitting : PLOTS);
  const words = authorsWords(written, plot.thing);
  const { openingChoices, start, end } = plot.tell(words);
  const remarks = remarksOf(words);
  return {
    type: 'story',
    page: STORY_PAGE,
    pushesSuggestions: true,
    openingChoices,
    beats: [...start, ...onTheWay(written, words, shuffled), ...end],
    ...remarks,
    begun: shuffled(remarks.begun ?? []),
  };
}

/** The studio lets no text be longer. */
const HEARD_LENGTH = 2000;

function heardOf({ id, tags, ...story }: Written): Required<Written> {
  const heard = (field: Exclude<keyof Written, 'id' | 'tags'>) =>
    (story[field] ?? '').slice(0, HEARD_LENGTH);
  return {
    id,
    tags,
    name: heard('name'),
    tagline: heard('tagline'),
    opening: heard('opening'),
    description: heard('description'),
    prompt: heard('prompt'),
  };
}

type Shuffled = <T>(all: readonly T[]) => T[];

function onTheWay(written: Required<Written>, words: Words, shuffled: Shuffled): Beat[] {
  const { name, tagline, opening, description, prompt } = written;
  const all = placeEncounters(words);
  const at = (text: string) => all.filter(({ words }) => anyOf(words).test(text));
  // What a reader sees of the story says best where it takes place.
  const seen = at(`${name} ${tagline} ${opening}`);
  const places = [...shuffled(seen), ...shuffled(at(`${description} ${prompt}`))];
  const beats = [...new Set(places)].slice(0, MOST_AT_PLACES).map(({ beat }) => beat);
  return shuffled([...beats, ...shuffled(encounters(words)).slice(0, ENCOUNTERS - beats.length)]);
}

/** A screen of stories asks for all of their scripts: this must stay quick. */
const anyOf = (words: Keywords) =>
  new RegExp(`\\b(?:${words.join('|').replaceAll('*', '\\w*')})s?\\b`, 'i');

const shuffledBy =
  (seed: number): Shuffled =>
  (all) => {
    const rankOf = (index: number) => createHash('sha1').update(`${index} ${seed}`).digest('hex');
    return all
      .map((each, index) => ({ each, rank: rankOf(index) }))
      .sort((one, other) => (one.rank < other.rank ? -1 : 1))
      .map(({ each }) => each);
  };

const remarksOf = ({
  friend,
  Friend,
  here,
}: Words): Pick<
  StoryScript,
  | 'asides'
  | 'begun'
  | 'bridges'
  | 'rating'
  | 'recall'
  | 'leftOpen'
  | 'epilogue'
  | 'voice'
  | 'unasked'
> => ({
  asides: {
    who: [
      `"The one who is coming with you," says ${friend}. "I had hoped that it showed."`,
      `"Somebody who has read one page further than you," says ${friend}. "I did not like it."`,
    ],
    where: [
      `"We set out ${here}," says ${friend}. "I would not swear to anything since."`,
      `"Exactly where it started," says ${friend}. "It only looks different from the inside."`,
      `"About half way," says ${friend}. "I could not say of what."`,
    ],
    whatNow: [
      `"There are three ways," says ${friend}, "and I shall complain about all of them."`,
      `"You choose," says ${friend}. "Afterwards I shall say that I knew."`,
    ],
    parting: ['*The story puts in a ribbon, and waits for you.*'],
    howAreYou: [
      `"Better than my shoes," says ${friend}. "And you look as though you had a plan."`,
      `"I was fine until this began," says ${friend}. "Now I am fine and interested."`,
    ],
    told: [
      `"I did not know that," says ${friend}. "It explains the way you walk."`,
      `*${Friend} looks at you with new eyes. They are much like the old ones, but kinder.*`,
    ],
    fond: [
      `*${Friend} looks at the ground, and is very pleased with it.*`,
      `"I had been meaning to say something like that," says ${friend}. "But not so well."`,
    ],
    cross: [
      `"You are not wrong," says ${friend}. "I only work here. What would you rather do?"`,
      `*${Friend} hears you out, nods, and shares the last biscuit.* "Shall we get to a better part?"`,
    ],
    other: [
      `"I would not know," says ${friend}. "I only came in at the beginning."`,
      `${Friend} looks at you, and at the sky, and at both shoes, and finds nothing written there.`,
      `"That must be in the next chapter," says ${friend}.`,
      `"Ask me when we are there," says ${friend}. "I shall have made something up by then."`,
      `"I had an answer to that this morning," says ${friend}. "It must be in my other coat."`,
      `"We could stop and find out," says ${friend}, and does not stop.`,
      '*The wind turns a page, reads it, and turns it back.*',
    ],
  },
  begun: [
    'You do it, and for a moment that is all there is. Then things begin to move.',
    `It is done before anybody could have stopped you. ${Friend} has not even tried.`,
    `"I would have done that, too," says ${friend}. "Only later, and with a coat on."`,
  ],
  bridges: [
    'You turn that over for a moment, but things will not wait.',
    'It is a good thought, and you keep it for later.',
    `${Friend} raises an eyebrow, and the moment chooses for you.`,
    'Before anybody can answer, instinct takes over.',
    'That may be so. Meanwhile, there is only one way forward.',
    'The words hang in the air a moment. Then you move.',
  ],
  rating: { title: 'How was this episode?', subtitle: 'Your stars help its writer.' },
  recall: {
    person: [`"I keep thinking that {thing} would like this," says ${friend}. "Parts of it."`],
    work: [`"Is it ever like this, {thing}?" says ${friend}.`],
    event: [
      `"I have not forgotten {thing}," says ${friend}. "I have a good feeling, and it is not only hunger."`,
    ],
  },
  leftOpen: [
    `"It was never told," says ${friend}. "I have my own idea, and so have you."`,
    `"I looked away just then," says ${friend}. "There was a bird."`,
  ],
  epilogue: SHARED_EPILOGUE,
  voice: {
    short: ['*The wind takes your words. Write them, or pick a way.*'],
    long: ['*Your voice carries, but not its words. Write them, or pick a way.*'],
  },
  unasked: ['*Somewhere, a page turns by itself.*'],
});
