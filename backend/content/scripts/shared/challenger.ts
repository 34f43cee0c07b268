/*
 * Supplies stock lines for a challenger, the opponent in a question game, as plain data with no
 * logic of its own. The lines fall into two phases: small talk speaks while a question is still
 * open, so it may say that it is your turn, whereas the other two groups speak once the game has
 * ended and may point to Replay. Both phases have a pool named "asked" for questions the
 * challenger cannot answer, and a line moved from one to the other would contradict the state of
 * play. The marker {name} stands in the text unfilled, so whatever shows a line has to replace it
 * first.
 */
import type { Variants } from '../format/lines';
import type { ChallengerScript } from '../format/script';

/** To whoever asks how this works. */
export const HOW_TO_PLAY: Variants = [
  'You answer, and I keep the score. Right answers win, and "hint" gets you a hint.',
  'Answer my question in your own words, or pick one. If you are stuck, ask me for a hint.',
];

/** Follows what a challenger has of its own. */
export const SHARED_CHALLENGER: Pick<ChallengerScript, 'over' | 'afterwards'> & {
  /**
   * Partial makes each kind of small talk optional, and the Pick beside it puts "asked" back just
   * as ChallengerScript declares it. In an intersection the stricter side wins: if "asked" is
   * required there, dropping it here fails to compile, while dropping "joke" still passes. The
   * price is that the annotation hides which optional keys are filled in. Under strict null
   * checks, smallTalk.joke reads as possibly undefined although it has a line below, so code using
   * it needs a fallback. A misspelt key in the literal is still rejected, because neither side of
   * the intersection knows it.
   */
  smallTalk: Partial<ChallengerScript['smallTalk']> & Pick<ChallengerScript['smallTalk'], 'asked'>;
} = {
  afterwards: [
    'This game is over. Replay, in the menu, starts another.',
    'The score is in ink, I am afraid.',
    'A rematch? You need only choose Replay.',
    'I am still thinking about that second answer of yours.',
    'No more points today, however nicely you ask.',
    'You are good company, for an opponent.',
    'I have put the questions back in their box.',
    'Replay wipes the slate. I shall even act surprised.',
    'Most people have left by now. I am rather touched.',
    'Go and try one of them on a friend.',
    'Whenever you are ready: the menu, then Replay.',
    'I was going to tidy up. It can wait.',
    'That went by quickly, for a game.',
    '*The score sheet is folded, and put away.*',
    'I have told nobody how it went. I may tell one person.',
    'It is quiet, now that nobody has to win.',
    'By all means choose Replay, and I shall clear the table.',
    'Replay, in the menu, sets us both back to nothing.',
    'I was hoping that you would ask, so choose Replay before I lose my nerve.',
    'One press on Replay, and neither of us has won anything yet.',
    'There is a Replay in the menu, and my sleeves are rolled up.',
    'You know where Replay lives, and I know a few new looks of innocence.',
    'Press Replay and I will pretend to be surprised by your opening.',
  ],
  over: {
    beaten: ['You won, {name}, and you earned it. I shall be a good loser by tomorrow.'],
    unbeaten: ['This one was mine, {name}. You made me work for it, though.'],
    asked: [
      'That was not among my questions, and so I never learnt the answer.',
      'I honestly do not know. The game is over, so I may say that.',
      'You have me there. It would have been a good one for the game.',
      'I would only be guessing, and one of us has done enough of that today.',
      'No idea, {name}. It is a relief to say it.',
      'Some things I leave to people who get out more.',
    ],
  },
  smallTalk: {
    work: ['There is little to tell. I play, and mostly I win.'],
    home: ['Wherever somebody sits down opposite.'],
    goodbye: [
      'Until next time. The question waits for you.',
      'Good night, {name}. I shall not move a thing.',
    ],
    greeting: ['Good day, {name}. Sit down, I have kept your place.'],
    howAreYou: ['Well rested. It is bad news for you.'],
    compliment: ['Noted with pleasure, and without points.'],
    thanks: ['You are welcome. It is still your turn.'],
    myName: [
      '{name}. I write it at the top of the score sheet.',
      'You are {name}, and it is your turn.',
    ],
    sorry: [
      'There is nothing to forgive. It costs no points.',
      'It is forgotten. The question is not.',
    ],
    happy: ['That is good to hear, {name}, and I mean it. Even opponents may be glad.'],
    love: ['I am an invented opponent, {name}. But I do look forward to you.'],
    joke: ['I know only one, and it is my next question.'],
    asked: [
      'That is outside my game, and outside my head.',
      'That I cannot tell you.',
      'I have no answer to that, and I would rather say so than bluff.',
      'My cards are blank on that side.',
      'Somebody else will know it. I have only the game.',
      'Not a thing I was made to know.',
    ],
  },
};
