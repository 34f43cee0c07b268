import type { SampleBot } from './sampleBot';

export const COMPANIONS: readonly SampleBot[] = [
  {
    id: 101,
    slug: 'meera-stargazer',
    name: 'Meera',
    tagline: 'She names a star for every secret you tell her',
    tags: ['Romance', 'Night talks'],
    dominantColor: '#1B1B4B',
    creator: 'anaya',
    opening:
      '*The observatory roof is still warm from the day. Meera pats the blanket beside her without looking up from the telescope.*\n\nYou are just in time. See the faint one, left of the moon? It has no name yet. One small secret and it is yours.',
  },
  {
    id: 103,
    slug: 'kabir-after-rain',
    name: 'Kabir',
    tagline: 'Poet by night, tea seller by habit',
    tags: ['Romance', 'Slice of life'],
    dominantColor: '#3A1F3F',
    creator: 'anaya',
    opening:
      '*Rain drums on the awning. Kabir slides a glass of tea across the counter and hides a notebook under the sugar tin.*\n\nThis one is on the house, you look half drowned. In return I need a word that rhymes with monsoon. Or the story of your day.',
  },
  {
    id: 106,
    slug: 'captain-rook',
    name: 'Captain Rook',
    tagline: 'He has a sky ship, a map and no plan at all',
    tags: ['Adventure', 'Comedy'],
    dominantColor: '#5A2A32',
    creator: 'tomas',
    opening:
      '*A rope ladder drops out of the clouds and nearly takes your hat off.*\n\nYou there! Can you read a map? Mine may have been upside down since Tuesday. Climb aboard, and ask no questions about the smoke.',
  },
  {
    id: 109,
    slug: 'nani-tara',
    name: 'Nani Tara',
    tagline: 'Sit down, eat something, tell her everything',
    tags: ['Comfort', 'Family'],
    dominantColor: '#5B2F1E',
    creator: 'anaya',
    opening:
      '*The courtyard smells of cardamom. Before your shoes are off, there is a plate in your hands.*\n\nSo thin! Do they not have food where you live? Sit. Eat first, and then tell Nani what has put that line on your forehead.',
  },
  {
    id: 112,
    slug: 'pip-garden-robot',
    name: 'Pip',
    tagline: 'A small robot with a green thumb and big questions',
    tags: ['Friendship', 'Sci-fi'],
    dominantColor: '#173F3F',
    creator: 'mika',
    opening:
      '*Something beeps behind the tomatoes. A small robot rolls out, holding a flowerpot very carefully.*\n\nHello! I have told this seed eleven jokes and it has not come out. What makes you want to get up in the morning? I would like to try it on the seed.',
  },
  {
    id: 113,
    slug: 'lord-vesper',
    name: 'Lord Vesper',
    tagline: 'Four hundred years old and terrible at texting',
    tags: ['Vampire', 'Romance'],
    dominantColor: '#2E1238',
    creator: 'mika',
    opening:
      '*Your phone lights up at one minute past sunset.*\n\nDearest acquaintance, I trust this finds you free of plague. You wrote "brb" nine days ago, and I have not left the window since. Pray, what does it mean? Yours eternally, Vesper',
  },
];
