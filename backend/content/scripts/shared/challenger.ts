import type { ChallengerScript } from '../format/script';

/** For challengers without a script of their own. */
export const SHARED_CHALLENGER: ChallengerScript = {
  type: 'challenger',
  page: { pretty_format: true, reply_generation_enabled: true },
  maxScore: 20,
  minScore: -15,
  messageLimit: 4,
  pointsForRight: 10,
  pointsForWrong: -5,
  rounds: [
    { hint: 'Give me a whole sentence.', solution: 'Let us leave that one.' },
    {
      ask: 'What has keys and opens no door?',
      accepts: ['piano', 'keyboard'],
      hint: 'You can play it.',
      solution: 'A piano.',
      suggestions: ['A piano', 'A jailer', 'Give me a hint'],
    },
  ],
  right: [{ content: 'Well played.', toast: { text: 'Right!', bg_color: '#03683D' } }, 'Yes!'],
  wrong: ['No.', 'Not quite.'],
  won: 'You win, {name}.',
  lostByScore: 'That was one miss too many.',
  lostByMessages: 'Time is up.',
  afterwards: ['This game is over. Replay, in the menu, starts another.'],
  voice: {
    short: ['Answers count in writing only.'],
    long: ['A fine speech, but answers count in writing only.'],
  },
  unasked: ['Still thinking, {name}?'],
};
