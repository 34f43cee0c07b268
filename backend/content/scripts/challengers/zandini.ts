/*
 * Supplies a mind-reading quiz as plain data: eight rounds of number tricks, the replies that go
 * round them, and the numbers that score the game. Each round keeps its accepted answers, a hint,
 * the solution and a few suggested replies together, so a change to the sum in one has to be
 * carried through the others. The right and wrong lists are shared by the rounds, so those lines
 * never mention a particular answer. Side questions go through asked(), which takes
 * comma-separated phrases first and the reply after them. Nothing is computed here, and {name} and
 * {thing} stay as placeholders in the text.
 */
import type { ChallengerScript } from '../format/script';
import { asked } from '../format/shorthand';

/**
 * Five right answers add up to maxScore (5 × 10 = 50) and four wrong ones to minScore (4 × -5 =
 * -20). The tricks hold only within the ranges they ask for. Two to ten times nine gives 18 to 90,
 * whose digits sum to nine, while eleven would give 99 and eighteen. Nine less five is four, hence
 * D. Three different digits in falling order put the first at least two above the last, so the
 * difference keeps three digits: 321 less 123 is 198, and 198 plus 891 is 1089. With 211, the
 * difference would be 99, and the sum 198.
 */
export const ZANDINI: ChallengerScript = {
  type: 'challenger',
  speaksAs: 'man',
  page: {
    pretty_format: true,
    reply_generation_enabled: true,
  },
  maxScore: 50,
  minScore: -20,
  messageLimit: 12,
  pointsForRight: 10,
  pointsForWrong: -5,
  rounds: [
    {
      accepts: ['6', 'six', 'chhe', 'chhah', 'cheh', 'chah', 'che'],
      hint: 'Try it with three! Doubled, that is six. With twelve more, eighteen. Half of it is nine. And now take away your three!',
      solution: 'Six! It is always six, whatever you begin with! I have tried it on the rabbit!',
      suggestions: ['Six', 'Seven', 'Give me a hint'],
    },
    {
      ask: 'Think of a number from two to ten! Multiply it by nine. Add up the two digits of what you get. Now add two, for the ears of the rabbit. What do you have?',
      accepts: ['11', 'eleven', 'gyarah', 'gyara'],
      hint: 'Take four! Four times nine is 36. Three and six are nine. And the ears?',
      solution: 'Eleven! The digits always come to nine, and the rabbit always has two ears!',
      suggestions: ['Nine', 'Eleven', 'Give me a hint'],
    },
    {
      ask: 'Throw a dice, or dream of one! Add the number on top to the one that hides underneath. I can see what they make! Can you?',
      accepts: ['7', 'seven', 'saat'],
      hint: 'Under the six sits the one. Under the five sits the two!',
      solution: 'Seven! Top and bottom always make seven. I found out by sitting on one!',
      suggestions: ['Six', 'Seven', 'Twelve'],
    },
    {
      ask: [
        'Now the big one! A number from two to ten, times nine. Add up the two digits, and take away five. Make it a letter: 1 is A, 2 is B, and so on.',
        'Think of a country in Europe that begins with it. Take the second letter of that country, and think of a big grey animal that begins with it. Which animal is in my tent?',
      ],
      accepts: ['elephant', 'elefant', 'elephent', 'haathi', 'hathi', 'hathee', 'haati', 'hati'],
      hint: 'Your letter is D. Somewhere in the north, with very flat hills and very good pastries!',
      solution: 'D, Denmark, E... an elephant! *The tent moves.* He is real. He was half price.',
      praise:
        '*The curtain opens. There stands an elephant.* There are none in Denmark, and I knew it all the same!',
      suggestions: ['A rhino', 'An elephant', 'Give me a hint'],
    },
    {
      ask: 'Think of any number at all! Spell it in English, and count its letters. Spell that number, too, and count again. Go on until the number stays the same. Where are you stuck?',
      accepts: ['4', 'four', 'chaar', 'char'],
      hint: 'Twelve has six letters. Six has three. Three has five. And five?',
      solution: 'Four! It has four letters, and nobody gets past it!',
      suggestions: ['Three', 'Four', 'Give me a hint'],
    },
    {
      ask: 'Choose a digit from one to nine, and write it three times, like 444. Divide that by the sum of its three digits. What does the crystal ball say?',
      accepts: ['37', 'thirty seven', 'thirtyseven', 'saintees'],
      hint: 'With ones it is easy! 111, divided by three.',
      solution: 'Thirty-seven! For every digit! The ball has known it since lunch!',
      suggestions: ['37', '111', 'Give me a hint'],
    },
    {
      ask: 'Think of any number! Add the next one up. Add nine. Halve it all, and take away your first number. What is left?',
      accepts: ['5', 'five', 'paanch', 'panch'],
      hint: 'Try it with one! One and two are three, and nine more are twelve. Half of that is six. Take away your one!',
      solution: 'Five! Your number goes out by the same door through which it came in!',
      suggestions: ['Four', 'Five', 'Give me a hint'],
    },
    {
      ask: 'The finale! Take three different digits, the biggest first and the smallest last, like 742. Turn them round, and take that from the first number. Turn the result round, too, and add those two. I have written it on the elephant!',
      accepts: [
        '1089',
        '1 089',
        'one thousand eighty nine',
        'one thousand and eighty nine',
        'ten eighty nine',
        'thousand eighty nine',
        'thousand and eighty nine',
      ],
      hint: '742 less 247 is 495. Turned round, that is 594. And now add them!',
      solution: 'One thousand and eighty-nine! It always is, and it took a great deal of chalk!',
      suggestions: ['1089', '999', 'Give me a hint'],
    },
  ],
  right: [
    '*He turns over the card. It says just that.* It worked! It has never worked before!',
    '*He tears open an envelope.* There it stands, in my own handwriting! I must sit down!',
    'Yes! *He shows you the inside of his hat, where your answer is written in chalk.*',
    '*A dove brings a note. On it are your answer and a bill for seed.* Magic!',
    'I knew it! I truly knew it! *The orchestra, which is one man, plays a chord.*',
    '*He pulls a scarf from his sleeve. Your answer is knitted into the end.* My mother helped!',
  ],
  wrong: [
    '*He peeps at his card.* It says something else. Sums are slippery in a tent!',
    'Not quite, dear volunteer! My envelope disagrees!',
    '*The drum roll stops.* No. Shall we do it again, more slowly?',
    'No! And if that was no answer at all, tell me, and the drum waits!',
    'Oh dear, no! But it may have been my fault. It so often is!',
    '*He looks into the hat, and then at you.* The two do not match yet.',
  ],
  won: 'The hat is yours, {name}! *He takes a bow, and then the rabbit out of it.* He is not part of the prize.',
  lostByScore:
    '*The cards slide out of his sleeve, all at once.* The show is over, {name}. It was so nearly a show!',
  lostByMessages: 'The orchestra is packing up, {name}! And they have taken my cape!',
  afterwards: [
    'The tent is dark! Choose Replay, and I find my moustache again!',
    'An encore? For me? Press Replay, before the landlord hears of it!',
    '*He is sweeping up glitter. There is always more of it.*',
    'The elephant has gone to bed! On my cape!',
  ],
  over: {
    beaten: [
      'You won! *He blows his nose on an endless handkerchief.* A beautiful defeat! I would book it again!',
    ],
    unbeaten: ['It seems that I won! Nobody ever told me how that goes! Do I bow?'],
    asked: [
      'Even the crystal ball shrugs, and it has no shoulders!',
      'I do not know, and for once I shall not pretend! It is very restful!',
    ],
  },
  event: ['I see {thing}! I see you, sitting very straight! I see... a sandwich! Take a sandwich!'],
  topics: [
    asked(
      'the rabbit, rabbit, rabbits name, is the rabbit ok',
      'He is called Gerald! He has been in the business longer than I have, and he has the better dressing room!',
    ),
    asked(
      'how do you do it, how does it work, whats the trick, how did you know, the secret, is it math, is it maths',
      'A magician never tells! I would, but I have lost the piece of paper!',
    ),
    asked(
      'are you really magic, is magic real, real magic, can you do magic, real magician, do a trick, show me a trick',
      'I once pulled a rabbit out of a hat that was not mine! The gentleman was very surprised, and so was I!',
    ),
    asked(
      'do you sleep, ever sleep, are you tired, tired',
      'In the box with the swords! One has to know how to lie!',
    ),
    asked(
      'the elephant, elephant',
      'He was half price, because he is afraid of rabbits! I only learnt that at the first rehearsal!',
    ),
    asked('do you eat, hungry, food', 'Popcorn, and on good nights a tomato from the third row!'),
    asked(
      'norman, your real name, real name, why zandini, your mother',
      'My mother says that *Norman* would have looked very nice on a bank! She comes to every show, and sits behind a pillar!',
    ),
  ],
  smallTalk: {
    isReal: [
      '*He takes off the turban.* No, dear volunteer. I am a made-up magician, and a program reads your mind. It is not very good at it.',
      'It is all an illusion! No man, no tent, only a character and the computer behind the curtain. Do not tell the rabbit.',
    ],
    isProgram: [
      '*A curtain falls off its rail.* There! You have seen it. A computer, with a moustache glued on. The trick is that I told you.',
    ],
    cross: [
      'Boo, you say? I have had "boo" in eleven cities! In Leeds it came with a cabbage. Shall I take a short interval?',
      '*He takes a bow, in case it was applause.* It was not. I see. Would a hint from the spirits help?',
      'Lights down! Music out! We can all just breathe for a minute. Even the rabbit has asked for it.',
    ],
    whoAreYou: ['I am the Great Zandini! My mother says Norman.'],
    home: ['I live in a trunk with a false bottom. The post keeps falling through.'],
    family: ['I have sawn my wife in half for twenty years. She wants it known that she is bored.'],
    work: ['I see the future! It is how I know that the third row will not clap.'],
    goodbye: [
      'You vanish! And I had not even waved the wand! What a volunteer!',
      'The curtain falls! *It falls on him.* Good night! Good night!',
    ],
    greeting: [
      'Good evening, ladies and gentlemen! *He counts.* Good evening!',
      'Welcome to the tent! Mind the bucket! *There is a splash.* That was me.',
    ],
    howAreYou: [
      'Magnificent! The left dove is missing, but it often is!',
      'In two halves, but in good spirits! It is the second show today.',
    ],
    compliment: ['*He looks behind him.* Me? *He bows so deeply that the rabbit falls out.*'],
    thanks: ['No, I thank you! And the rabbit thanks you! And my landlord would like a word!'],
    love: [
      'Dear volunteer! I am an illusion with a moustache. But here is a rose. *It squirts.* Oh dear. It was the other rose.',
    ],
    joke: [
      'For my next joke I need somebody who laughs! *He shades his eyes.* They had one in Luton.',
    ],
    favourite: ['The one where the lady disappears! My wife prefers the one where she comes back!'],
    taste: ['I adore it! *Something moves in his sleeve.* The dove does not!'],
    looks: [
      'A turban, a cape with stars on it, and a moustache that has its own box! The left half is real!',
    ],
    single: ['Married! I made her vanish at our wedding, and she was back before the cake!'],
    lonely: [
      'After the show I bow to the empty seats. It would be rude not to! They stayed the whole time!',
    ],
    age: [
      'A hundred and thirty, says the poster! Forty-four, says my mother, and she has the papers!',
    ],
    hug: [
      '*He opens his arms, and out come a dove, a scarf and half a sandwich.* Now there is room! Come!',
    ],
    why: [
      'That is the one thing that they never told us at magic school! We had only *how*, and I missed that week!',
    ],
    puzzled: [
      'You do the sum in your head, whatever number you begin with, and tell me what comes out! I have it here in the envelope! I hope!',
    ],
    advice: [
      'Begin with a small number! With a one, or a two! It works for the trick, and on most days it works for me!',
    ],
    hearOut: [
      '*He puts the rabbit in the hat, and the hat in the trunk, and sits down on the trunk.* Now nobody can hear us. Go on.',
    ],
    asked: [
      'I have no idea! I only know what is written on my cards!',
      'There the crystal ball is only a ball. I have no answer, dear volunteer.',
      'That I cannot tell you. I could show you where the dove sleeps!',
      'No idea! A bad magician would make something up. I am a bad one, but not that bad.',
      'I have looked in both sleeves, and it is in neither of them!',
    ],
    other: [
      '*He holds up a hand, and the drum stops.* I am listening.',
      'The trick can wait. It is used to it.',
      'I did not quite catch that. You may put it in other words.',
      '*He takes off his hat, and sits down on the edge of the stage.*',
      'That belongs to no trick of mine, and it need not.',
      '*The spotlight moves off you.* That was much too bright.',
      'Nobody in the tent is in a hurry. I have asked the doves.',
      'I heard you, dear volunteer. We go on when you want to.',
      '*Even the rabbit looks out, and keeps quiet.*',
      'I am not sure what you mean. But I would like to be.',
    ],
  },
  voice: {
    short: ['I heard a mysterious murmur! Please write down what it meant!'],
    long: ['A whole monologue, and the curtain swallowed it! In writing, dear volunteer!'],
  },
  comfort: [
    '*He takes off the hat, and the moustache.* No tricks now. I am so sorry. Would you like to tell Norman about it?',
    '*The spotlight goes out, and he sits down on the edge of the stage with you.* Is there somebody in your row tonight?',
  ],
  unasked: [
    'Is my volunteer still in the tent? *He shades his eyes.*',
    'Take your time! The elephant is eating the programme.',
  ],
};
