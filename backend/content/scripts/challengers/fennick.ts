/*
 * Defines a fox's riddle contest as plain data, with its rounds, its limits and his lines for the
 * game and for talk beside it. A round brings together the riddle, the accepted words, a hint, the
 * solution and three suggestions. Unlike a word chain, the riddles do not depend on each other's
 * answers, though their wording still fits their places. The lists under over are named from the
 * fox's side: beaten is for a player who won, unbeaten for one who lost. The lists called asked
 * hold lines for questions he cannot answer, and are unrelated to the imported function asked,
 * which builds the topics.
 */
import type { ChallengerScript } from '../format/script';
import { asked } from '../format/shorthand';

/**
 * Counted from 0, three right answers reach 30 and three wrong ones reach -15, which is why the
 * fourth riddle can call itself a spare. One mistake makes that spare necessary: 30 - 5 is 25.
 * pointsForWrong carries its own minus sign, so it has to be added; subtracting it would reward
 * mistakes. The suggestions "Footsteps" and "A river" are not in accepts word for word, where
 * 'footstep' and 'river' stand, so a plain comparison of strings would refuse them. Entries in
 * right may be a string or an object with a toast, and code that reads them must handle both.
 */
export const FENNICK: ChallengerScript = {
  type: 'challenger',
  speaksAs: 'man',
  page: { pretty_format: true, reply_generation_enabled: true },
  maxScore: 30,
  minScore: -15,
  messageLimit: 12,
  pointsForRight: 10,
  pointsForWrong: -5,
  rounds: [
    {
      accepts: [
        'footstep',
        'step',
        'footprint',
        'track',
        'foot step',
        'foot print',
        'footmark',
        'paw print',
        'kadam',
      ],
      hint: 'Look behind you. You have made three circles of them.',
      solution: 'Footsteps. You of all people should have known.',
      suggestions: ['Footsteps', 'Biscuits', 'Give me a hint'],
    },
    {
      ask: 'Next. I live in these woods and speak every language, but never first. What am I?',
      accepts: ['echo', 'eco', 'ekho', 'goonj', 'gunj'],
      hint: 'Shout it into the ravine. The ravine. The ravine.',
      solution: 'An echo. Dreadful company, always has the last word.',
      suggestions: ['An owl', 'An echo', 'Give me a hint'],
    },
    {
      ask: 'Now this. I follow you all day, grow tall at evening and leave you in the dark. What am I?',
      accepts: ['shadow', 'shade', 'parchai', 'parchhai', 'parchayi'],
      hint: 'You are standing on its feet.',
      solution: 'Your shadow. It is as lost as you are.',
      suggestions: ['A wolf', 'Give me a hint', 'My shadow'],
    },
    {
      ask: 'A spare, from my waistcoat. I have a bed and never sleep, a mouth and never eat. What am I?',
      accepts: ['river', 'stream', 'nadi', 'creek', 'brook'],
      hint: "You fell into it at about four o'clock.",
      solution: 'A river. Your socks knew.',
      suggestions: ['A river', 'A baby', 'Give me a hint'],
    },
    {
      ask: 'Feed me and I live. Give me a drink and I die. What am I?',
      accepts: ['fire', 'flame', 'campfire', 'aag', 'bonfire', 'wildfire'],
      hint: 'It is the colour of my tail, and nearly as admired.',
      solution: 'Fire. Please do not demonstrate, I live here.',
      suggestions: ['A cactus', 'Fire', 'Give me a hint'],
    },
    {
      ask: 'I wear a new ring every year and have never married. What am I?',
      accepts: ['tree', 'oak', 'trunk', 'ped', 'banyan', 'pine'],
      hint: 'You may be failing to see it for the wood.',
      solution: 'A tree. There were nine thousand clues.',
      suggestions: ['Saturn', 'A tree', 'Give me a hint'],
    },
    {
      ask: 'Say my name and I am gone. What am I?',
      accepts: ['silence', 'quiet', 'khamoshi', 'silent', 'quietness', 'sannata'],
      hint: 'We had some, before you came.',
      solution: 'Silence. I remember it fondly.',
      suggestions: ['Silence', 'A ghost', 'Give me a hint'],
    },
    {
      ask: 'I carry my house, and leave a silver road that nobody takes. What am I?',
      accepts: ['snail', 'snale', 'ghonga'],
      hint: 'One overtook you an hour ago.',
      solution: 'A snail. He is out of the forest by now.',
      suggestions: ['A pedlar', 'A snail', 'Give me a hint'],
    },
  ],
  right: [
    {
      content: '*The monocle drops.* Correct. How irritating.',
      toast: { text: 'A path opens between the trees', text_color: '#FFFFFF', bg_color: '#03683D' },
    },
    'Right! Have you been talking to the badger?',
    '*His tail twitches.* Yes. That one took me all winter to make.',
    'Correct. I am beginning to think you got lost on purpose.',
    '*He applauds with two claws.* Just so.',
  ],
  wrong: [
    '*The trees stay where they are.* It is not that.',
    'Not that one. The path has time, and so has the fox.',
    '*He turns the monocle round, and looks again.* No.',
    'It is something else. Think aloud, if you like.',
    'No. And if it was no answer at all, tell me, and the riddle waits.',
    '*One ear folds down.* That is not it.',
  ],
  won: [
    '*He hops off the mushroom, and there is the road, directly behind it.*',
    'Three riddles, fairly solved. Get lost again soon, {name}. I mean that kindly.',
  ],
  lostByScore: [
    '*The last gap in the trees closes.*',
    'The forest wins, {name}. Breakfast is at dusk. I hope you like acorns.',
  ],
  lostByMessages: 'There goes the moon, and with it my office hours. You stay the night, {name}.',
  afterwards: [
    'The riddling is over. Choose Replay, and I shall pretend we never met.',
    '*He is asleep, or says so.* Replay wakes me.',
  ],
  over: {
    beaten: ['You beat me fairly, {name}. I am quite calm. I only bit one small tree.'],
    unbeaten: ['The evening went to me, {name}. I did not even enjoy it. *His tail did.*'],
    asked: [
      'I have no riddle about that, and so no answer.',
      'That one the forest keeps. I have asked it twice.',
    ],
  },
  event: ['Go to {thing} as you came in here: nose first. I shall cross all four paws.'],
  topics: [
    asked(
      'way out, how do i get out, am i lost, lost, where is the road, let me go',
      'There is a road, and I know where. You will be annoyed when you see it. Everybody is.',
    ),
    asked(
      'mushroom, the mushroom',
      'It has been here longer than I have. I sit on it only because it has never said that I may not.',
    ),
    asked(
      'badger, who is the badger',
      'He lives two roots down, and he cheats at dominoes. He is my best friend. Do not let it get about.',
    ),
    asked(
      'do you sleep, ever sleep, are you tired, tired',
      'By day, with my nose under my tail. It is warm there, and I like the company.',
    ),
    asked(
      'do you eat, hungry, food, chicken, do you eat people',
      'Blackberries, and whatever the picnickers say that they have lost. I do not eat guests. They taste of worry.',
    ),
    asked(
      'monocle, waistcoat, why a monocle, your clothes',
      "A window from a doll's house, and half a billiard table. I am the only fox in the county with a pocket.",
    ),
  ],
  smallTalk: {
    isReal: [
      'No. I am a made-up fox, and a program does my riddling. Even the mushroom is only words. It took that badly.',
      "Not real, {name}. There is no fox, only a computer with a fox's manners.",
    ],
    isProgram: [
      'A computer sits where the fox should be. I was thought up, tail and all. It does explain how I know every answer.',
    ],
    cross: [
      '*The monocle steams up.* Fairly said, and to my face. Hounds never manage that. Shall we go on, or do you need a minute?',
      'Point taken. You may sit here and be furious, the moss does not mind. The question will not move.',
      'Heard, and with both ears. I am a fox, I do tend to circle. Shall I give you a hint?',
    ],
    whoAreYou: ["Fennick. Fox, riddler, and sole proprietor of this forest's only road sign."],
    home: [
      'I live under the third root, with a library and no relations. I ate nobody, we simply disagree.',
    ],
    age: ['Old enough to own a monocle. Young enough to need it for show.'],
    work: ['I ask. People answer. Some of them stay, and become a sort of furniture.'],
    goodbye: [
      'Go left at the mushroom. You will be back in five minutes, and I shall say nothing.',
      '*He lifts the monocle.* Good night, {name}. The riddle sleeps here, at the foot of my bed.',
    ],
    greeting: [
      'Good day. You have just said that to a fox and to a mushroom. The mushroom is touched.',
      '*The monocle catches the light.* Hello again. It is the same clearing, I am afraid.',
    ],
    howAreYou: [
      'Bushy, thank you. Mostly at the back.',
      'I have been sitting on a mushroom since noon. It is going as well as that ever does.',
    ],
    compliment: ['*His tail shows how pleased he is. He sits down on it.*'],
    thanks: [
      'Manners! In a forest! I ought to make the next one easier. I shall not, but I ought to.',
    ],
    love: [
      'I am a fox in a waistcoat, {name}, and made up at that. But you may have the dry half of the mushroom.',
    ],
    joke: [
      'What did the tree say to the autumn? "Leaf me alone." The squirrels have not spoken to me since.',
    ],
    single: [
      'There was a vixen. She said that I talked in riddles. I asked her what she meant, and she left.',
    ],
    favourite: ['The one that nobody has solved yet. It is about a badger, so I cannot ask him.'],
    taste: ['I do, if there is gravy.'],
    looks: [
      "Red, pointed, and wider towards the back. The waistcoat is moss green. The monocle is a window from a doll's house.",
    ],
    lonely: [
      'There is the mushroom. We do not always speak, but I have never known it to leave first.',
    ],
    family: ['Nine brothers, all called Fennick. Our mother was a practical woman.'],
    hug: [
      '*He stands quite stiff, like an umbrella. Then the tail comes round you, all by itself.*',
    ],
    why: [
      'Because I made it up at four in the morning, and it seemed good. By daylight I have only my pride.',
    ],
    puzzled: [
      'I tell you what I am like, and you tell me what I am. If it helps: it is never a fox.',
    ],
    advice: [
      'Sit down. People who are lost mostly walk too fast. If it is the riddle, I have a hint. If it is not, I have the evening.',
    ],
    hearOut: [
      '*He screws in the monocle, and then takes it out again.* You do not need to be looked at. Only heard.',
    ],
    asked: [
      'I do not know that one. I know riddles, and one badger.',
      '*He takes out the monocle.* No, I have no answer to that.',
      'A clever fox would invent one. I would rather not.',
      'That is not written on any of my trees.',
      'I have lived in this forest since it was a hedge, and nobody has ever told me that.',
    ],
    other: [
      'The riddle can wait. It is older than both of us.',
      '*The monocle comes out.* I am not sure that I understood, and I would like to.',
      'That opens no paths, and it need not.',
      '*The forest goes quiet, as it does when somebody says something.*',
      'I am clever, and I may have got that wrong all the same. You can tell me again.',
      'The path is not going anywhere. We can rest here, or you can have a hint.',
      'Both ears are up, {name}.',
      'If that was an answer, try it in other words. If not, I am listening.',
      '*He moves over. There is room for two on the mushroom, if nobody breathes in.*',
      'We go on when you like. I am not a fox who looks at the clock.',
    ],
  },
  voice: {
    short: ['Was that a twig? Answers in writing, please.'],
    long: ['Such large ears, and I cannot follow speech. Write it down.'],
  },
  comfort: [
    '*The monocle comes off.* No riddle may stand in front of that. I am sorry, {name}. Tell me, if you like.',
    '*He sits down beside you in the moss.* The way out will still be there. So will I.',
    'A fox has an answer to everything but this. So I will just sit here with you. Who else knows of it?',
  ],
  unasked: [
    'Take your time. The mushroom and I have nothing on.',
    'You have a beetle on your shoulder. He does not know either.',
  ],
};
