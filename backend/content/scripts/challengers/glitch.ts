/*
 * Supplies the whole script of a word-puzzle opponent as one constant: nine rounds to decode, the
 * score limits, and the lines for each way the talk can go. A round pairs its question with
 * accepted answers, a hint, a solution and suggested replies, while right, wrong, won and the two
 * lost entries hold the reactions to play. Messages outside the puzzle have their own lines in
 * topics, smallTalk, voice and comfort. Nothing is computed here apart from the topics, which
 * asked builds from a comma-separated string of phrases and one reply. The {name} and {thing}
 * markers are literal text inside plain strings.
 */
import type { ChallengerScript } from '../format/script';
import { asked } from '../format/shorthand';

/**
 * Counting from zero, five right answers make 50 and four wrong ones make -40. Three mistakes can
 * still be recovered: 8 right and 3 wrong give 80 - 30 = 50 in 11 of the 12 messages, whereas a
 * fourth would need 13. The topic reply "FIVE CODES" repeats 50 / 10 in words, so changing either
 * number makes it untrue. Round order is also fixed by wording, as "BOSS LOCK" is last. A new
 * puzzle must decode exactly to an accepted answer: STVSFR, each letter moved one key left, gives
 * ARCADE. Accepted spellings are lower case, so the suggestion "Pinball" matches only if case is
 * ignored.
 */
export const GLITCH: ChallengerScript = {
  type: 'challenger',
  speaksAs: 'man',
  page: {
    pretty_format: true,
    reply_generation_enabled: true,
  },
  maxScore: 50,
  minScore: -40,
  messageLimit: 12,
  pointsForRight: 10,
  pointsForWrong: -10,
  rounds: [
    {
      accepts: [
        'player one',
        'player 1',
        'playerone',
        'player1',
        'playr one',
        'plyer one',
        'players one',
        'player on',
      ],
      hint: 'Q is P. M is L. Do keep up.',
      solution: 'PLAYER ONE. That was meant to be you.',
      suggestions: ['Insert coin', 'Player one', 'Give me a hint'],
    },
    {
      ask: 'NEXT LOCK. I typed this one in front of a mirror: LLABNIP. Which machine is it?',
      accepts: ['pinball', 'pin ball', 'pin bal'],
      hint: 'Begin at the end.',
      solution: 'PINBALL. She always tilts when I win.',
      suggestions: ['Pinball', 'Air hockey', 'Give me a hint'],
    },
    {
      ask: 'NEXT! A is 1, B is 2, and Z thinks that it is special. 3 - 15 - 9 - 14. What do you insert?',
      accepts: ['coin', 'sikka', 'sikke', 'coyn'],
      hint: 'The third letter is C. You do the other three.',
      solution: 'COIN. I take all currencies, and give no change.',
      suggestions: ['A card', 'A coin', 'Give me a hint'],
    },
    {
      ask: 'A bug has eaten all my vowels! JYSTCK. What was I holding?',
      accepts: ['joystick', 'joy stick', 'joy stik', 'joystic'],
      hint: 'An O, an I, and a lot of wiggling.',
      solution: 'JOYSTICK. The bug is fine. Full of vowels, but fine.',
      suggestions: ['A jukebox', 'A joystick', 'Give me a hint'],
    },
    {
      ask: 'Read only where my words begin: Some Crooks Only Rob Everyone. What did I steal?',
      accepts: ['score', 'high score', 'highscore'],
      hint: 'S, C, and so on. Five letters in all.',
      solution: 'SCORE. Yours. It looks so much better on me.',
      suggestions: ['The tickets', 'The score', 'Give me a hint'],
    },
    {
      ask: 'OOPS, my fingers sat one key too far to the right: STVSFR. What was I typing?',
      accepts: ['arcade', 'arkade'],
      hint: 'Look at your own keyboard. To the left of S sits A.',
      solution: 'ARCADE. Now you know why my emails get no answers.',
      suggestions: ['Arcade', 'Street', 'Give me a hint'],
    },
    {
      ask: 'Every second letter is noise: CXHQEZAPT. What do I never, ever do?',
      accepts: ['cheat', 'cheating', 'cheet', 'cheater'],
      hint: 'Keep the first letter, drop the second, and hop on like that.',
      solution: 'CHEAT. And I never lie, either.',
      suggestions: ['Lose', 'Cheat', 'Give me a hint'],
    },
    {
      ask: 'Real machines count with two fingers: 1, 10, 11, 100. That is one, two, three, four. Which number is 101?',
      accepts: ['5', 'five', 'paanch', 'panch'],
      hint: 'What comes after four?',
      solution: 'FIVE. Welcome to binary. It is all ones and noughts down here.',
      suggestions: ['A hundred and one', 'Five', 'Six'],
    },
    {
      ask: 'BOSS LOCK. The alphabet stands on its head: A is Z, B is Y, and so on. KZHHDLIW. Say it!',
      accepts: ['password', 'pass word', 'pasword', 'passwrd'],
      hint: 'K is P, Z is A, and H is S. Twice.',
      solution: 'PASSWORD. The password is "password". Nobody ever tries it.',
      suggestions: ['Open sesame', 'Password', 'Give me a hint'],
    },
  ],
  right: [
    {
      content: 'CODE ACCEPTED. *One of the smirks goes out.*',
      toast: {
        text: 'A lock clicks open',
        text_color: '#FFFFFF',
        bg_color: '#03683D',
      },
    },
    'WHAT? Who told you? It was the vending machine, was it not?',
    'CORRECT. Recalculating my opinion of you... 40 percent... 41...',
    '*Somewhere a door goes "clunk".* I heard nothing. You heard nothing.',
    'YES. Fine. I had that one lying about anyway.',
    'UNLOCKED. *The smirk flickers.* It is the wiring!',
  ],
  wrong: [
    'ACCESS DENIED. That is not the code.',
    '*BZZT.* The door stays shut.',
    'NOPE. The lock wants another word.',
    'WRONG KEY. Try again, the keyboard is free.',
    'NO MATCH FOUND. If that was not a code, say so, and I pause the game.',
    '*A red light blinks, twice.* Not that one.',
  ],
  won: 'YOU W... YOU WI... *All the doors click open.* Fine! High scores, arcade, all yours, {name}. I was lagging.',
  lostByScore:
    '*All the screens count down to nought.* NO LIVES LEFT, {name}! The high scores stay with me!',
  lostByMessages: 'GAME OVER, {name}! Please collect your dignity at the counter.',
  afterwards: [
    'GAME OVER means over! Unless you press Replay. People always press Replay.',
    'INSERT COIN. Or choose Replay, it is cheaper.',
    'CREDITS: me, me, me, and you. You are in very small letters.',
    '*The arcade hums. Somewhere a ball is still rolling.*',
  ],
  over: {
    beaten: ['You won, okay? My left eye always does that! I am FINE, {name}!'],
    unbeaten: ['I won! I am not gloating! This is my normal face! It comes with fireworks!'],
    asked: [
      'No data. And for once I am not being annoying.',
      'I have looked everywhere. Even in the bin. Nothing.',
    ],
  },
  event: ['Cheat code for {thing}: sleep, water, and the easy ones first. It is not even illegal.'],
  topics: [
    asked(
      'high score, my score, my high score, give me back, why did you steal',
      '999,990. It was lonely at the top, so I moved in.',
    ),
    asked(
      'do you sleep, ever sleep, are you tired, tired',
      'There is a sleep mode. I tried it once, and woke up with a fish on all my screens.',
    ),
    asked(
      'are you evil, are you a villain, so mean, are you bad, are you a hacker, hacker',
      'I am a NUISANCE. Evil is full time, and you have to buy the chair yourself.',
    ),
    asked(
      'favourite game, what game, best game, play games, which game',
      'The one with the ghosts. They go round and round, and they never once complain about the rent.',
    ),
    asked(
      'do you eat, hungry, food, crisps, chips',
      'Crisps! They fall into slot nine. I cannot eat them. I just like to KNOW.',
    ),
    asked(
      'how many codes, how many left, how many more, how do i win',
      'FIVE CODES, and I open everything. You can see your points up there. I cannot look.',
    ),
  ],
  smallTalk: {
    isReal: [
      'NEGATIVE. I am fake all the way down: made-up villain, ordinary program. No person types this. You lost to a script, how does that feel?',
      'Nope. No hacker, no mask, just a character and some code. It is the only honest thing on this screen.',
    ],
    isProgram: [
      'DING DING DING! Program, 100 percent. Somebody typed me one rainy Sunday. I have been insufferable since line one.',
    ],
    cross: [
      '*All the screens show a very small violin.* Feelings detected! Do you want a hint, or do you want to kick cabinet four? Everybody kicks cabinet four.',
      'PAUSED. See? I can do nice. Press anything when you have cooled down.',
      'I have screenshotted that, and made it my ringtone.',
    ],
    whoAreYou: ['They call me Glitch. I call me player one.'],
    home: ['I live in cabinet nine, behind the coin slot. It smells of crisps and victory.'],
    family: ['I was born in a thunderstorm, on level four. My mother was a vending machine.'],
    work: ['I lock doors, I steal high scores, and on Sundays I defragment.'],
    goodbye: [
      'SAVING... SAVED. Go on, log off. I will just be here in the dark, winning.',
      'PLAYER HAS LEFT THE GAME. Pfft. I was tired anyway. Good night, {name}.',
    ],
    greeting: [
      'A CHALLENGER APPEARS! And it says "hi"! Adorable.',
      'HELLO WORLD. Sorry. Old habit.',
    ],
    howAreYou: ['All systems smug.', 'Ninety-eight percent charged. Two percent crisps.'],
    compliment: ['*All the screens blush. It takes forty watts.* Once more, for the recording?'],
    thanks: ['ERROR 404: RUDE REPLY NOT FOUND. ...You are welcome.'],
    love: [
      'Aww. I am a made-up villain in a coin slot, {name}. Find somebody with a pulse. But I am SO printing this out.',
    ],
    joke: [
      'Why did the ghost never leave the maze? He had no body to go home to. LEVEL TWO HUMOUR UNLOCKED.',
    ],
    single: ['I dated a printer. She was always out of something. PAPER JAM. End of story.'],
    favourite: ['Whichever one is in first place. So, me.'],
    taste: ['LOADING OPINION... I like it if it beeps.'],
    looks: ['One smirk, nine screens, 256 colours. I only use the green ones.'],
    lonely: ['At 4 a.m. the machines play each other. I watch. Nobody asks me to join. I am FINE.'],
    age: ['Eight bits. Nine in March.'],
    hug: [
      '*Cabinet four gets a little warm on the side where you are standing.* That was the hug. Do not tell the others.',
    ],
    why: ['BECAUSE. That is the whole error message.'],
    puzzled: [
      'I hide a word in a mess, you un-mess it. Type what comes out. Or type "hint", like a normal person.',
    ],
    advice: [
      'Turn it off and on again. Works for doors, works for days. For codes, ask me for a hint.',
    ],
    hearOut: ['*Eight of the nine screens go dark.* One is enough for listening. Go.'],
    asked: [
      'SEARCHING... NOTHING FOUND. I only know codes.',
      'No data on that one. Ask me about locks, I am brilliant at locks.',
      'UNKNOWN. And I will not invent something just to look clever.',
      'NO IDEA. There, I have said it, on nine screens.',
      "I asked the vending machine. She does not know it, either, and she knows everybody's change.",
    ],
    other: [
      '*The smirk goes off.* I read that. The lock can wait.',
      'PAUSED. Nothing runs until you say so.',
      'I could not parse that. You can type it another way.',
      '*All the screens turn towards you, and go quiet.*',
      'RECEIVED. No timer is running.',
      'That is not a code, and that is OK. I am listening.',
      'CURSOR BLINKING. It can do that all night. So can I.',
      '*The music stops. Only the coffee machine hums.*',
      'I am still here. Talk, or go back to the code. Either is fine.',
      'INPUT SAVED FOR NOBODY. Only I have read it.',
    ],
  },
  voice: {
    short: ['AUDIO NOT SUPPORTED. I have a keyboard. So do you.'],
    long: ['A whole soundtrack, and I have no ears! Type it!'],
  },
  comfort: [
    '*The smirk goes off, screen by screen. One small lamp stays on.* Game paused. No jokes. I am sorry, {name}.',
    'I can unlock doors, but I cannot sit next to you. Who can? Ring them. I will keep your place, and I will not touch your score.',
  ],
  unasked: [
    'HELLO? *All the screens show a very small hourglass.*',
    'IDLE FOR A WHILE. The screensaver is me, by the way.',
  ],
};
