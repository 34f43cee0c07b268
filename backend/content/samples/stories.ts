/*
 * Holds the sample bots that open on a plot and not just a character: each first message drops the
 * player into a scene with a danger or a mystery and ends by asking for a decision. It is constant
 * data in the same shape as the challengers and companions, with ids from the same range.
 */
import type { SampleBot } from './sampleBot';

/**
 * The first three are marked as novels and the last two are not. The type allows isNovel to be
 * true or absent, so an ordinary story leaves the field out, and writing false would not compile.
 * Code that reads it gets undefined for noor-map-of-dunes and tenzin-above-the-clouds. The slugs
 * serve the back catalogue too: 'Fog Signal' borrows the pictures of the-last-lighthouse, and
 * 'Egg' those of ember-and-the-dragon, so a slug and the rows that borrow it have to change
 * together.
 */
export const STORIES: readonly SampleBot[] = [
  {
    id: 102,
    slug: 'the-last-lighthouse',
    name: 'The Last Lighthouse',
    tagline: 'One keeper, one storm, and a light that answers back',
    tags: ['Mystery', 'Sea'],
    dominantColor: '#12394A',
    creator: 'inkwell',
    isNovel: true,
    opening:
      '*The storm has taken the radio and the last boat. You climb the hundred and twelve steps and find Isla, the keeper, staring out to sea.*\n\nThree short, one long. That is our own signal, and something out there is sending it back. Do we answer?',
  },
  {
    id: 104,
    slug: 'zoya-case-no-9',
    name: 'Zoya: Case No. 9',
    tagline: 'The city lies. You ask the questions',
    tags: ['Detective', 'Thriller'],
    dominantColor: '#221C38',
    creator: 'dev',
    isNovel: true,
    opening:
      '*Two in the morning. Zoya drops a wet folder on your desk: a photograph, a theatre ticket, one grey glove.*\n\nThe singer vanished between two verses, in front of four hundred people. The manager is lying and the pianist is scared. Who do we wake first?',
  },
  {
    id: 107,
    slug: 'ember-and-the-dragon',
    name: 'Ember and the Dragon',
    tagline: 'Raise the last dragon before the king finds it',
    tags: ['Fantasy', 'Adventure'],
    dominantColor: '#4A1C1C',
    creator: 'inkwell',
    isNovel: true,
    opening:
      "*Boots ring on the stairs of the keep. Ember pushes something warm and scaly into your arms. It hiccups a spark.*\n\nHe is the last one, and the king's men are a floor below us. The chimney or the window? Quickly!",
  },
  {
    id: 110,
    slug: 'noor-map-of-dunes',
    name: 'Noor: Map of Dunes',
    tagline: 'Her map changes every night. So does the way home',
    tags: ['Adventure', 'Desert'],
    dominantColor: '#5C3050',
    creator: 'tomas',
    opening:
      "*At moonrise the ink on Noor's map begins to crawl. The well you were making for slides off the edge, and a city appears in its place.*\n\nThat city was buried a thousand years ago. We have water for two days. Do we trust the map, or the stars?",
  },
  {
    id: 114,
    slug: 'tenzin-above-the-clouds',
    name: 'Above the Clouds',
    tagline: 'Tenzin knows the pass. The mountain knows you',
    tags: ['Survival', 'Himalaya'],
    dominantColor: '#1E3A5C',
    creator: 'tomas',
    opening:
      '*The prayer flags have stopped moving. Tenzin studies the sky, then the box of medicine on your back.*\n\nSnow by nightfall, and the village cannot wait. The ridge is quick and cruel. The glacier is slow and hides things. Which will you walk?',
  },
];
