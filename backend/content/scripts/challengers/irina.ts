import type { ChallengerScript } from '../format/script';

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
      accepts: ['3', 'three', 'teen', '3v3'],
      hint: 'Leave two pawns off the scales. How many go on each side?',
      solution: 'Three against three, then one against one. The scales tell you the rest.',
      suggestions: ['Four against four', 'Three against three', 'Give me a hint'],
    },
    {
      ask: 'A knight stands on a white square. It makes seven moves. What colour is it standing on now?',
      accepts: ['black', 'dark', 'kaala', 'kala'],
      hint: 'It changes colour with every single move.',
      solution: 'Black. After an odd number of moves it always is.',
      suggestions: ['White', 'Give me a hint', 'Black'],
    },
    {
      ask: 'The day before yesterday was a Monday. Which day is it tomorrow?',
      accepts: ['thursday', 'thurs', 'thur', 'guruvaar', 'guruvar', 'brihaspativar'],
      hint: 'First find today. It is a Wednesday.',
      solution: 'Thursday. Today is Wednesday, in this puzzle and in no other.',
      suggestions: ['Wednesday', 'Thursday', 'Friday'],
    },
    {
      ask: 'Three boxes: "white pawns", "black pawns", "both". Every label is wrong. You may take one pawn out of one box, and must then know all three. Which label do you choose?',
      accepts: ['both', 'mixed', 'mix', 'third', 'dono'],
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
      accepts: ['clara', 'klara'],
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
      accepts: ['50', 'fifty', 'pachaas', 'pachas'],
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
    asked: [
      'That one I have never studied. I know openings, endings and hotel lobbies.',
      'To that I have no answer. Ask me about the Sicilian Defence.',
      'That is outside my sixty-four squares, and I will not guess.',
      'I have no idea. I know only that the puzzle can be solved.',
    ],
    other: [
      '*She stops the clock.* I hear you. The position can wait.',
      'I am not looking at the board. What is it?',
      'I am not sure how you mean that. Say it in other words, if it matters.',
      '*She puts down the pawn that she was holding.* What is it?',
      'My question is still there when you want it. You come first.',
      'That was not a move. It does not have to be one.',
      'My hand is off the clock. Take your time.',
      'If that was about the puzzle, I did not follow. If it was not, tell me more.',
      '*She turns her chair towards you.* Are you well, {name}?',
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
