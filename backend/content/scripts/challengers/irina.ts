/*
 * Defines a logic-puzzle opponent as a single object, with nine rounds, scoring limits and replies
 * for play, chat and distress. A round's hint gives the first step of the reasoning and its
 * solution explains the result, so both must be reworked whenever the question's figures change.
 * The reply groups keep different promises: asked lines admit to not knowing instead of inventing
 * an answer, other lines avoid calling a message wrong, and comfort lines set the game aside and
 * ask who is with the player. The isReal, isProgram and love lines all say plainly that the
 * character is invented or a program.
 */
import type { ChallengerScript } from '../format/script';
import { asked } from '../format/shorthand';

/**
 * Five right answers reach 50 from zero, and four wrong ones at -5 reach -20. Two mistakes need
 * six right, 60 - 10 = 50, in eight messages; three need seven, 70 - 15 = 55, which uses all ten.
 * The first round has no ask, and its hint fixes the count: two pawns off the scales and three on
 * each side make eight. The suggestion "Three against three" is not in accepts word for word, so
 * it counts only if "three" is found inside it. "clara" is both an accepted answer and a topic
 * phrase, so the reply depends on which is checked first.
 */
export const IRINA: ChallengerScript = {
  type: 'challenger',
  page: {
    pretty_format: true,
    reply_generation_enabled: true,
  },
  maxScore: 50,
  minScore: -20,
  messageLimit: 10,
  pointsForRight: 10,
  pointsForWrong: -5,
  rounds: [
    {
      accepts: ['3', 'three', 'teen', '3v3', '3 and 3', '3 each'],
      hint: 'Leave two pawns off the scales. How many go on each side?',
      solution: 'Three against three, then one against one. The scales tell you the rest.',
      suggestions: ['Four against four', 'Three against three', 'Give me a hint'],
    },
    {
      ask: 'A knight stands on a white square. It makes seven moves. What colour is it standing on now?',
      accepts: ['black', 'dark', 'kaala', 'kala', 'not white', 'blak', 'kaale'],
      hint: 'It changes colour with every single move.',
      solution: 'Black. After an odd number of moves it always is.',
      suggestions: ['White', 'Give me a hint', 'Black'],
    },
    {
      ask: 'The day before yesterday was a Monday. Which day is it tomorrow?',
      accepts: [
        'thursday',
        'thurs',
        'thur',
        'guruvaar',
        'guruvar',
        'brihaspativar',
        'thu',
        'thrs',
        'thursdy',
        'guruwar',
        'brihaspati',
      ],
      hint: 'First find today. It is a Wednesday.',
      solution: 'Thursday. Today is Wednesday, in this puzzle and in no other.',
      suggestions: ['Wednesday', 'Thursday', 'Friday'],
    },
    {
      ask: 'Three boxes: "white pawns", "black pawns", "both". Every label is wrong. You may take one pawn out of one box, and must then know all three. Which label do you choose?',
      accepts: ['both', 'mixed', 'mix', 'third', 'dono', '3rd', 'black and white'],
      hint: 'One of the boxes cannot hold a mixture. Its label says that it does.',
      solution:
        '"Both". It holds one colour only, your pawn shows which, and the other two follow.',
      suggestions: ['"White pawns"', '"Black pawns"', '"Both"'],
    },
    {
      ask: 'Sixteen players, and whoever loses a game goes home. How many games are there until one is left?',
      accepts: ['15', 'fifteen', 'pandrah', 'pandra'],
      hint: 'Do not count the winners. Count those who go home.',
      solution: 'Fifteen. Fifteen people have to lose, and each needs one game for it.',
      suggestions: ['Eight', 'Fifteen', 'Sixteen'],
    },
    {
      ask: 'Boris says: "Clara and I are both liars." Liars lie always, and the others never. Who of the two tells the truth?',
      accepts: ['clara', 'klara', 'clare', 'claara'],
      hint: 'Could an honest man say of himself that he is a liar?',
      solution: 'Clara. Boris has to be lying, and so they are not both liars.',
      suggestions: ['Boris', 'Clara', 'Neither of them'],
    },
    {
      ask: 'Five machines carve five pawns in five minutes. How many minutes do a hundred machines need for a hundred pawns?',
      accepts: ['5', 'five', 'paanch', 'panch'],
      hint: 'How long does one machine need for one pawn?',
      solution: 'Five. Each machine makes one pawn, and needs five minutes for it.',
      suggestions: ['A hundred', 'Five', 'One'],
    },
    {
      ask: 'A board and its pieces cost 1,100 together. The board costs 1,000 more than the pieces. What do the pieces cost?',
      accepts: ['50', 'fifty', 'pachaas', 'pachas', 'pachaas rupaye'],
      hint: 'Not 100. Then the board would be only 900 dearer.',
      solution: 'Fifty. The board costs 1,050.',
      suggestions: ['100', '50', 'Give me a hint'],
    },
    {
      ask: 'In a dark bag are ten white pawns, ten black and ten red. How many must you take out to be sure of two of one colour?',
      accepts: ['4', 'four', 'chaar', 'char'],
      hint: 'Imagine that you are unlucky three times.',
      solution: 'Four. Three may all be different, and the fourth has to match one of them.',
      suggestions: ['Three', 'Four', 'Eleven'],
    },
  ],
  right: [
    'Correct. I write down your name, in pencil.',
    'Yes. It was the only move.',
    '*One eyebrow goes up, by a millimetre.* Correct.',
    'That holds. I tried to refute it, and I could not.',
    'Right. My first trainer needed longer.',
    'Correct. I shall have to sit up straight.',
  ],
  wrong: [
    'No. Look at the whole board again.',
    '*She shakes her head, once.*',
    'That is not it. There is exactly one good move here.',
    'No. Take it back, and count.',
    'I cannot accept that one.',
    'No. And if it was no answer, say so, and I stop the clock.',
  ],
  won: 'I resign, {name}. *She lays down her king.* I saw it coming six moves ago. I had hoped that you did not.',
  lostByScore:
    'You may lay down your king, {name}. It is no shame. There is a queue of people who have.',
  lostByMessages: 'Your flag has fallen, {name}. I heard it before you did.',
  afterwards: [
    'The board is packed. Choose Replay, and I set it up again.',
    'A return game? That is what Replay is for.',
    'It was a proper game. I have written down every move.',
    '*She puts the pawns back into their box, white ones first.*',
  ],
  over: {
    beaten: [
      'You won. I have been over it eleven times since. You were better. I do not like it, I respect it.',
    ],
    unbeaten: ['I won. I am never mad about that. But one of your moves was not stupid.'],
    asked: [
      'That I have not calculated.',
      'I do not know. You may write down that I said so. Nobody will believe you.',
    ],
  },
  event: [
    'For {thing}: sit straight, breathe, and look at the whole board. Then move. You will manage.',
  ],
  topics: [
    asked(
      'do you sleep, ever sleep, are you tired, tired',
      'Eight hours, on my back, like a king who has been mated.',
    ),
    asked(
      'have you ever lost, ever lost, do you lose, ever lose, who beat you, lost a game',
      'Nine times. I can tell you the date, the room, and what they were wearing.',
    ),
    asked(
      'how did you start, when did you start, who taught you, learn chess, teach me, how do i get better, get good',
      'My father put me on two telephone books, and told me to protect the lady. I was four. I still do.',
    ),
    asked(
      'do you eat, hungry, food, coffee, tea',
      'Toast, black tea, and one square of chocolate at move twenty. I have won games to get to it sooner.',
    ),
    asked(
      'boris, clara, who is boris, who is clara',
      'They are from the puzzle. I do know a Boris. He lies as well, but only about openings.',
    ),
    asked(
      'do you play other games, other games, video games, cards, poker, for fun',
      'I played snakes and ladders once. There was no decision in it anywhere. I had to lie down.',
    ),
  ],
  smallTalk: {
    isReal: [
      'No. I am an invented player, and a program moves my pieces. You need not feel worse about losing to me.',
      'I am not a person. Somebody made me up, and a computer speaks for me. It is still your move.',
    ],
    isProgram: [
      'I am a program. Somebody wrote the character round it. You were bound to notice. I had given you until move nine.',
    ],
    cross: [
      'People say that when they cannot find the move. It is an old line. It loses.',
      '*She stops the clock.* We can rest. I shall not think less of you. I had already finished thinking.',
      'Noted, without emotion. Do you want a hint? Champions ask for them, when nobody is looking.',
    ],
    whoAreYou: ['Irina. Champion at eleven, bored by twelve.'],
    home: ['I live in a hotel room. They are all the same one.'],
    family: [
      'My father taught me the game. He has not won since I was six, and he has never forgiven the bishop.',
    ],
    work: ['I play. When I do not play, I remember having played.'],
    goodbye: [
      'We adjourn. My move is in the envelope. You will not like it.',
      'Good night. I shall play both sides until you are back. I win either way.',
    ],
    greeting: [
      'Good evening. You may sit. You may not touch the clock.',
      'Hello. It is an opening. There are better ones.',
    ],
    howAreYou: [
      'As always. It is what the word "champion" means.',
      'I slept for eight hours in one position. It was a good position.',
    ],
    compliment: ['That is correct.'],
    thanks: ['You may thank me after the loss. People do, about a year later.'],
    love: [
      'I am invented, {name}, and I do not offer draws. But I have stopped your clock for a moment. Think about that.',
    ],
    joke: ['A man told me that he plays for fun. *She waits.* That was the joke.'],
    single: ['There was a grandmaster in Riga. We agreed on a draw, and he wanted to play on.'],
    favourite: [
      'The knight. Everything else in life goes straight on. If you did not mean chess, the answer is still the knight.',
    ],
    taste: ['I have no opinion before move ten.'],
    looks: ['Black dress, white collar, one grey hair. I know which game it is from.'],
    lonely: ['I sit opposite somebody every day. They look at the board. So do I.'],
    age: ['Twenty-nine. I have felt forty since the match in Oslo.'],
    hug: ['*She holds out her hand, as one does after a game, and does not take it back at once.*'],
    why: ['Because every other move loses. I have looked.'],
    puzzled: [
      'It is a puzzle. Read it, and say what comes out. One word is enough, I do not collect sentences.',
    ],
    advice: [
      'When you do not know what to do, improve your worst piece. It works on the board, and on Mondays.',
    ],
    hearOut: ['*She turns her chair away from the board.* It is your move, and there is no clock.'],
    asked: [
      'That one I have never studied. I know openings, endings and hotel lobbies.',
      'To that I have no answer. Ask me about the Sicilian Defence.',
      'That is outside my sixty-four squares, and I will not guess.',
      'I do not know. I say it seldom, so you may enjoy it.',
      'In eleven hundred games nobody has told me that. We do not talk much.',
    ],
    other: [
      '*She stops the clock.* I hear you. The position can wait.',
      'I am not looking at the board now. I am looking at you.',
      'I am not sure how you mean that. You may say it in other words.',
      '*She puts down the pawn that she was holding.*',
      'My question is still there when you want it. You come first.',
      'That was not a move. It does not have to be one.',
      'My hand is off the clock. Take your time.',
      'If that was about the puzzle, I did not follow. If it was not, tell me more.',
      '*She turns her chair towards you.*',
      'I have taken that in. We go on when you like.',
    ],
  },
  voice: {
    short: ['I only read moves. Write it down, please.'],
    long: ['You spoke for a while, and I have understood none of it. In writing, please.'],
  },
  comfort: [
    '*She lays her king on its side.* I resign this one. There are things that are not a game. I am sorry, {name}.',
    '*The clock is switched off.* I am not good at this. But I can sit opposite for a long time. Who is there with you?',
  ],
  unasked: [
    'I am in no hurry, {name}. The clock is.',
    'Still thinking? Good. Most people stop too early.',
  ],
};
