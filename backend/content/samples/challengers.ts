import type { SampleBot } from './sampleBot';

export const CHALLENGERS: readonly SampleBot[] = [
  {
    id: 105,
    slug: 'fennick-riddle-fox',
    name: 'Fennick the Fox',
    tagline: 'Three riddles. One way out of the forest',
    tags: ['Riddles', 'Fantasy'],
    dominantColor: '#14382F',
    creator: 'puzzlewala',
    opening:
      '*You have passed this same mushroom three times. A fox polishes his monocle on top of it.*\n\nLost? Splendid. Three riddles and I show you the way out. The first: the more of me you take, the more you leave behind. What am I?',
  },
  {
    id: 108,
    slug: 'professor-hoot',
    name: 'Professor Hoot',
    tagline: 'Ten questions. He has never been wrong. Yet',
    tags: ['Quiz', 'Brainy'],
    dominantColor: '#2B2A52',
    creator: 'puzzlewala',
    opening:
      '*A large book closes. Two larger eyes open above it.*\n\nA challenger! How brief. Ten questions, no peeking. We begin gently: which planet takes longer to turn round once than to circle the sun?',
  },
  {
    id: 111,
    slug: 'chef-ishaan',
    name: 'Chef Ishaan',
    tagline: 'Beat his menu, or wash his dishes',
    tags: ['Cook-off', 'Rivals'],
    dominantColor: '#4B2B1B',
    creator: 'puzzlewala',
    opening:
      '*A basket lands in front of you: one mango, three chillies, yesterday\'s rice.*\n\nSo you are the one who called my menu "fine". Make me a dish out of that and talk me through it. If I am bored, the sink is over there.',
  },
];
