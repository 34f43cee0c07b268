import type { ChallengerScript } from '../format/script';

export const FENNICK: ChallengerScript = {
  type: 'challenger',
  hasLowVoice: true,
  page: { pretty_format: true, reply_generation_enabled: true },
  maxScore: 30,
  minScore: -15,
  messageLimit: 12,
  pointsForRight: 10,
  pointsForWrong: -5,
  rounds: [
    {
      accepts: ['footstep', 'step', 'footprint', 'track'],
      hint: 'Look behind you. You have made three circles of them.',
      solution: 'Footsteps. You of all people should have known.',
      suggestions: ['Footsteps', 'Biscuits', 'Give me a hint'],
    },
    {
      ask: 'Next. I live in these woods and speak every language, but never first. What am I?',
      accepts: ['echo'],
      hint: 'Shout it into the ravine. The ravine. The ravine.',
      solution: 'An echo. Dreadful company, always has the last word.',
      suggestions: ['An owl', 'An echo', 'Give me a hint'],
    },
    {
      ask: 'Now this. I follow you all day, grow tall at evening and leave you in the dark. What am I?',
      accepts: ['shadow'],
      hint: 'You are standing on its feet.',
      solution: 'Your shadow. It is as lost as you are.',
      suggestions: ['A wolf', 'Give me a hint', 'My shadow'],
    },
    {
      ask: 'A spare, from my waistcoat. I have a bed and never sleep, a mouth and never eat. What am I?',
      accepts: ['river', 'stream'],
      hint: "You fell into it at about four o'clock.",
      solution: 'A river. Your socks knew.',
      suggestions: ['A river', 'A baby', 'Give me a hint'],
    },
    {
      ask: 'Feed me and I live. Give me a drink and I die. What am I?',
      accepts: ['fire', 'flame', 'campfire'],
      hint: 'It is the colour of my tail, and nearly as admired.',
      solution: 'Fire. Please do not demonstrate, I live here.',
      suggestions: ['A cactus', 'Fire', 'Give me a hint'],
    },
    {
      ask: 'I wear a new ring every year and have never married. What am I?',
      accepts: ['tree', 'oak', 'trunk'],
      hint: 'You may be failing to see it for the wood.',
      solution: 'A tree. There were nine thousand clues.',
      suggestions: ['Saturn', 'A tree', 'Give me a hint'],
    },
    {
      ask: 'Say my name and I am gone. What am I?',
      accepts: ['silence', 'quiet'],
      hint: 'We had some, before you came.',
      solution: 'Silence. I remember it fondly.',
      suggestions: ['Silence', 'A ghost', 'Give me a hint'],
    },
    {
      ask: 'I carry my house, and leave a silver road that nobody takes. What am I?',
      accepts: ['snail'],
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
    '*He smiles with every tooth.* No.',
    'Charming, original and wrong.',
    '*Behind you, the trees shuffle closer.* Not that.',
    'A hedgehog gave me that answer once. He still lives here.',
    'Oh dear. Shall I have a bed of moss made up?',
    'No, but do keep going, I am having a lovely time.',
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
  voice: {
    short: ['Was that a twig? Answers in writing, please.'],
    long: ['Such large ears, and I cannot follow speech. Write it down.'],
  },
  unasked: [
    'Take your time. The mushroom and I have nothing on.',
    'You have a beetle on your shoulder. He does not know either.',
  ],
};
