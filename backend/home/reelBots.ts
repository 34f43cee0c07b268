/** The sample bots that `content/art/reelVideos.ts` films. */
export const REEL_BOTS = [
  'the-last-lighthouse',
  'riya-unplugged',
  'a-thousand-lanterns',
  'lord-vesper',
  'signal-from-saturn',
];
