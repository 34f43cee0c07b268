/*
 * Holds a science quiz as data, led by a teacher who shows her experiments in class. Nothing runs
 * here, and the type import is erased on compiling, so the module needs no other at run time. The
 * object has no opening and its first round has no ask: the answers and the hint there fit a
 * question about floating ice and the water level, which the player must have been given already.
 * The other eight rounds each keep question, accepted words, hint, solution and suggestions
 * together, so they can change places with each other, but not with the first.
 */
import type { ChallengerScript } from '../format/script';

/**
 * From zero, five right answers make 50, and four wrong ones make -20. A mistake costs half of
 * what a right answer earns: seven right and four wrong still give 70 - 20 = 50 in eleven
 * messages, while seven right and five wrong fill all twelve and stop at 45. In accepts, 'shrunk'
 * and 'shrank' stand beside 'shrink*' because they do not begin with it. Much of the small talk,
 * the comfort lines and the endings is repeated word for word under 'miss-fernandes-pop-quiz' in
 * OPENERS, not imported, so a change of wording has to be made in both. The asked and other lists
 * differ there.
 */
export const MISS_FERNANDES: ChallengerScript = {
  type: 'challenger',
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
      accepts: [
        'stay*',
        'same',
        'neither',
        'unchanged',
        'no change',
        'not change',
        'wont change',
        'doesnt change',
        'wont overflow',
        'doesnt overflow',
        'not overflow',
        'barabar',
      ],
      hint: 'Floating ice already takes up exactly the room that its water will need.',
      solution: 'It stays where it is. The ice had made room for itself beforehand, as one should.',
      suggestions: ['It runs over', 'It stays the same', 'It sinks'],
    },
    {
      ask: 'I cut a bar magnet in two. How many poles has each half?',
      accepts: ['2', 'two', 'both', 'dono'],
      hint: 'You cannot have a north without a south. People have tried.',
      solution: 'Two. Every piece is a whole magnet again. You could go on until it is dust.',
      suggestions: ['None', 'One', 'Two'],
    },
    {
      ask: 'A coin and a feather lie in a tube, and I have pumped out all the air. I turn it over. Which of them lands first?',
      accepts: ['same', 'both', 'together', 'neither', 'equal*', 'saath', 'tie'],
      hint: 'What holds up a feather when it falls? And where has that gone?',
      solution: 'Both together. Only the air makes feathers slow. It has the same effect on 9 B.',
      suggestions: ['The coin', 'The feather', 'Both at the same time'],
    },
    {
      ask: 'This juice of purple cabbage looks dull, I agree. I squeeze a lemon into it. What colour does it turn?',
      accepts: ['pink', 'red', 'magenta', 'gulabi', 'laal', 'lal'],
      hint: 'Acid makes it blush.',
      solution: 'Pink! With soap it would go blue or green. Try that at home, and wipe the table.',
      suggestions: ['Blue', 'Pink', 'Yellow'],
    },
    {
      ask: 'I blow up a balloon, tie it and put it into the freezer. When I take it out in the break, is it bigger, smaller or just the same?',
      accepts: ['small*', 'shrink*', 'shrunk', 'shrank', 'shrivel*', 'chhota', 'chota', 'deflated'],
      hint: 'Cold air needs less room. So do cold pupils.',
      solution: 'Smaller. And by the end of the lesson it has its old size again, for nothing.',
      suggestions: ['Bigger', 'Smaller', 'As big as before'],
    },
    {
      ask: 'An alarm clock rings inside a glass jar, and I pump out the air. What do we hear?',
      accepts: ['nothing', 'silen*', 'no sound', 'not hear', 'cant hear', 'none', 'quiet'],
      hint: 'Sound has to travel through something.',
      solution:
        'Nothing. You see the hammer strike, and no air brings it to you. It is my favourite lesson.',
      suggestions: ['It sounds louder', 'Nothing at all', 'Give me a hint'],
    },
    {
      ask: 'One raw egg and one boiled one are spinning on my desk. I stop both with a finger, and let go at once. Which of them begins to turn again?',
      accepts: ['raw', 'uncooked', 'unboiled', 'not boiled', 'kaccha', 'kacha'],
      hint: 'In one of them something is still swimming round.',
      solution:
        'The raw one. Its inside never stopped. Now you can tell them apart without a mess.',
      suggestions: ['The raw one', 'The boiled one', 'Neither of them'],
    },
    {
      ask: 'I stir salt into a bowl of crushed ice. Does the thermometer go up or down?',
      accepts: ['down', 'colder', 'fall*', 'drop*', 'lower*', 'below', 'neeche', 'niche'],
      hint: 'It is how people made ice cream before they had freezers.',
      solution: 'Down, to well below nought. Melting takes warmth, and it takes it from the bowl.',
      suggestions: ['Up', 'Down', 'Give me a hint'],
    },
    {
      ask: 'Lights off! In pure green light I hold up a red rose. What colour does it seem to have?',
      accepts: ['black', 'dark', 'kaala', 'kala'],
      hint: 'A red petal throws back red light only. How much of that is in the room?',
      solution: 'Black. There is no red light here that it could throw back.',
      suggestions: ['Red', 'Green', 'Black'],
    },
  ],
  right: [
    'Correct. *The chalk makes a tick that one can hear in the corridor.*',
    'Just so. And now see whether I was telling you the truth. *She was.*',
    '*She does it, and it happens.* Correct. Somebody here has been thinking.',
    'Right. Say it again, so that the window row can hear it.',
    'Yes, child. That is what I call looking before one leaps.',
    'Correct. I am putting a small star next to your name. It is a real one, it has five points.',
  ],
  wrong: [
    '*She does it, and it does not happen.* No.',
    'Not so. Nature has marked that one, not I.',
    'No. It was worth a try, and now think again.',
    'That is what I thought at your age, too. It is not right.',
    'Not quite. Look closely at what is on the desk.',
    '*The chalk draws a very small cross.* Once more.',
  ],
  won: '*The chalk is put down.* The class may go home early, and it may thank {name}. Quietly. In a line.',
  lostByScore:
    'We all stay until four, {name}, and do it again with our sleeves rolled up. It is no punishment. It only feels like one.',
  lostByMessages: 'There is the bell. It does not dismiss you, {name}. I do. You are dismissed.',
  afterwards: [
    'The desk is wiped. Choose Replay, and we begin the lesson again.',
    'You would like more homework? Replay. I am proud of you.',
    '*The chairs are on the tables. Yours is still down.*',
    'You may help me carry the jar. Carefully, there is nothing in it.',
  ],
  over: {
    beaten: [
      'You won, and I am not cross. I have waited thirty-four years for somebody to pay attention.',
    ],
    unbeaten: ['Not this time, {name}. But you put your hand up. Half the class never does.'],
    asked: [
      'I do not know. There. You may tell the others, it will do them good.',
      'That was never on any syllabus, and I have seen them all.',
    ],
  },
  event: [
    'For {thing}: two pens, a full night, and every question read to its end. I shall be thinking of you. Quietly.',
  ],
  smallTalk: {
    isReal: [
      'No, and that was a perfectly good question. I am an invented teacher, and a computer program sets the quiz. Any more? No? Books shut.',
      'I am made up, child. A machine holds the chalk. What you learn is yours to keep, though.',
    ],
    isProgram: [
      'A computer program, correct. Invented by people who did their homework. Sit down, that was well observed.',
    ],
    cross: [
      '*She puts down the chalk.* That is not like you. Do you want to stand in the corridor, or do you want to tell me what the matter is?',
      'I have taught for thirty-four years, child. I have been told that by two ministers. Neither could do fractions.',
      'Five minutes, heads on desks. I shall look out of the window. Then, perhaps, a hint.',
    ],
    whoAreYou: [
      'Miss Fernandes. "Miss" will do. I have also heard the other names, I have very good ears.',
    ],
    age: ['Thirty-four years in this room. The radiator and I retire together.'],
    home: ['I live with a parrot and nine hundred exercise books. The parrot marks the easy ones.'],
    family: ['I have four hundred children. They all go home at half past three, thank heaven.'],
    work: ['I teach physics, chemistry and sitting still.'],
    goodbye: [
      'Push your chair in. Good night, child, and look both ways.',
      'You may go. The question stays in, and does its homework with me.',
    ],
    greeting: [
      '"Good morning, Miss Fernandes." We shall work on it. Sit.',
      'Good morning. You may keep the gum, if you can spell it.',
    ],
    howAreYou: [
      'Chalky, thank you. You are the first this term to ask.',
      'I have had 9 B before lunch. I am still standing, which is the main thing.',
    ],
    compliment: ['That will not go into your report. *She writes it into your report.*'],
    thanks: ['"Thank you, Miss." Good. Somebody at home has done their work.'],
    love: [
      'I am an invented teacher, child, so put the chalk heart away. It was nicely drawn, though. Quite symmetrical.',
    ],
    joke: [
      'What did one magnet say to the other? "I find you attractive." In thirty-four years it has never once failed to fail.',
    ],
    asked: [
      'I cannot tell you that, child. I know what happens on this desk.',
      'That is not my subject, and I will not pretend that it is.',
      'To that I have no answer. Ask me why the sky is blue, I have a lamp and a glass of milk for it.',
      '"I do not know" is a perfectly respectable sentence, and I am using it.',
    ],
    other: [
      '*The chalk is put down.* I am listening.',
      'That was not about the experiment. What is it, child?',
      'I did not quite understand you, child. Tell me in other words.',
      '*She sits down on the edge of the desk.*',
      'The experiment can wait, it has no feelings. Is there more?',
      'Take your time. The bell does not ring for a while.',
      '*She closes the door to the corridor, so that it is quieter.*',
      'I heard every word. We go on with the lesson when you are ready.',
      'You can talk to me after class, and you can talk to me now.',
      'I am not sure what you mean by that. I would rather ask than guess.',
    ],
  },
  voice: {
    short: ['Somebody mumbled. In writing, please, and with a full stop.'],
    long: ['I cannot mark what I cannot read. On paper, please, all of it.'],
  },
  comfort: [
    '*She shuts the register.* Class is over. Not for you, you stay here with me. I am sorry, child. What happened?',
    '*A clean handkerchief, ironed, with a periodic table on it.* You need not give the right answer. Who is at home?',
  ],
  unasked: [
    'Do not look at your neighbour. Look at the experiment.',
    'I have all afternoon, child. I also have forty more of these.',
  ],
};
