import type { ChallengerScript, Round } from '../format/script';
import { SHARED_CHALLENGER } from '../shared/challenger';

/** The shared game, after a first round that fits the question in the bot's own opening. */
function openedBy(first: Omit<Round, 'ask'>): ChallengerScript {
  const [, ...others] = SHARED_CHALLENGER.rounds;
  return { ...SHARED_CHALLENGER, rounds: [first, ...others] };
}

export const OPENERS: Readonly<Record<string, ChallengerScript>> = {
  'grandmaster-irina': openedBy({
    accepts: ['three', '3'],
    hint: 'Leave two pawns off the scales. How many go on each side?',
    solution: 'Three against three, then one against one. Your clock is still running.',
    praise: 'Three against three, and the rest is technique. So. You are {name}.',
    suggestions: ['Four against four', 'Three against three', 'Give me a hint'],
  }),
  'the-sphinxs-cat': openedBy({
    accepts: ['map', 'atlas'],
    hint: 'You will never fold me up the same way twice.',
    solution: 'A map. I am lying on yours.',
    suggestions: ['A laptop', 'A map', 'Give me a hint'],
  }),
  'outsmart-glitch': openedBy({
    accepts: ['player one', 'player 1'],
    hint: 'Q is P. M is L. Do keep up.',
    solution: 'PLAYER ONE. That was meant to be you.',
    suggestions: ['Insert coin', 'Player one', 'Give me a hint'],
  }),
  'haggle-with-farooq': openedBy({
    hint: 'So few words, for such a lamp? Give me a whole sentence.',
    solution: 'Enough, the lamp is weeping. We shall play for it instead.',
    praise: 'You wound me, and beautifully! Very well, we shall play for the difference.',
    suggestions: ['Eight hundred, and I tell everybody where I got it.'],
  }),
  'the-great-zandini': openedBy({
    accepts: ['yes', 'no', 'yeah', 'nope', 'maybe', 'would', 'not'],
    hint: 'A simple yes or no. The spirits are easily confused.',
    solution: 'The mists have closed! No matter.',
    praise: 'Aha! It is... a rabbit! No? *He coughs.* New rules: I ask, and you do the guessing.',
    suggestions: ['Yes', 'No'],
  }),
  'miss-fernandes-pop-quiz': openedBy({
    accepts: ['dens*', 'expand*', 'lighter'],
    hint: 'What happens to a full bottle in the freezer?',
    solution: 'Water expands as it freezes, so ice is less dense. Write that down.',
    suggestions: ['It is colder', 'It is less dense', 'Give me a hint'],
  }),
  'get-past-sir-odo': openedBy({
    hint: 'That is not an excuse, it is a noise. A whole sentence.',
    solution: 'Heard it. We shall do this by the riddle book.',
    praise: '*The halberd wavers.* That one is new. Regulations allow a trial by riddle.',
    suggestions: ['I have come to relieve you. Go and have lunch.'],
  }),
  'the-alibi': openedBy({
    hint: 'In a full sentence, please. Where, and with whom?',
    solution: '"Declines to say." Let us see how your mind works.',
    praise: '*She writes it all down.* That holds, for now. Let us see how your mind works.',
    suggestions: ['I was at home, teaching nobody my name.'],
  }),
  'antakshari-with-dolly': openedBy({
    accepts: ['m*'],
    hint: 'M, beta! M for mango, M for marriage!',
    solution: 'Tick-tick three! No more singing for you. Riddles.',
    praise: 'Wah! But the band has gone to eat, so we go on with riddles.',
    suggestions: ['Moonlight on the terrace...', 'Give me a hint'],
  }),
};
