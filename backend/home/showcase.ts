/* The sample bots that have art of their own for home. */

/** Those of each carousel; `content/art/homeArt.ts` draws their posters. */
export const FEATURED_BOTS = {
  trending: ['meera-stargazer', 'ember-and-the-dragon', 'captain-rook', 'zoya-case-no-9'],
  stories: [
    'the-last-lighthouse',
    'the-borrowed-crown',
    'daughter-of-the-aurora',
    'noor-map-of-dunes',
    'the-midnight-mail',
  ],
  challenges: ['fennick-riddle-fox', 'professor-hoot'],
};

/** `content/art/reelVideos.ts` films them. */
export const REEL_BOTS = [
  'riya-unplugged',
  'lord-vesper',
  'a-thousand-lanterns',
  'signal-from-saturn',
  'the-last-lighthouse',
];
