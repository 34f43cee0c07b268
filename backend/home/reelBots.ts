/** The sample bots that `content/art/homeArt.ts` films. */
export const REEL_BOTS = [
  'the-last-lighthouse',
  'riya-unplugged',
  'a-thousand-lanterns',
  'lord-vesper',
  'signal-from-saturn',
];
