/*
 * Holds a quiz opponent as data: ten general-knowledge rounds, page settings with a written rule
 * card, and the replies that surround the quiz. Play runs from a round's question through its
 * accepted answers to a right or wrong line, and ends in won, lostByScore or lostByMessages, with
 * afterwards and over for talk once the game is finished. The rule card, the numbers and several
 * spoken lines state the same rules separately, so they have to be changed together. Topics pair
 * trigger phrases with one fixed reply, while smallTalk groups its lines by the kind of message
 * being answered.
 */
import type { ChallengerScript } from '../format/script';
import { asked } from '../format/shorthand';

/**
 * Seven right answers at 10 points reach 70, and a mistake costs 0, so ten messages leave room for
 * three misses: 7 + 3 = 10. The rule card says this in words, as do "Seven." in won and "your
 * tenth" in lostByMessages. The zero round's hint, "your score when we began", holds only while
 * scores start at 0. Answers belong to their own round: Mercury is a wrong suggestion for the
 * planet, but the right answer for the liquid metal. In the desert round the answer stands in a
 * suggestion's body, not its title. The two won lines form one broken-off sentence, so their order
 * matters.
 */
export const HOOT: ChallengerScript = {
  type: 'challenger',
  speaksAs: 'man',
  page: {
    pretty_format: true,
    reply_generation_enabled: true,
    reply_generation_layout: 'user-inline',
    reply_generation_heading: 'Choose, if you dare',
    show_chat_play_guide: true,
    play_guide_doc: {
      header: { label: 'Examination rules' },
      content: {
        type: 'text',
        description:
          'You have ten messages.\nSeven right answers win.\nMistakes cost only your dignity.',
      },
    },
  },
  pushesSuggestions: true,
  maxScore: 70,
  minScore: 0,
  messageLimit: 10,
  pointsForRight: 10,
  pointsForWrong: 0,
  rounds: [
    {
      accepts: ['venus', 'shukra', 'shukr'],
      hint: 'It is named for a goddess, and is hot enough to melt lead.',
      solution: 'Venus. Its day outlasts its year, like a faculty meeting.',
      suggestions: ['Mercury', 'Venus', 'Neptune'],
    },
    {
      ask: 'Next. How many hearts has an octopus?',
      accepts: ['three', '3'],
      hint: 'One for each gill, and one for general purposes.',
      solution: 'Three. Which is three more than my publisher.',
      suggestions: ['One', 'Three', 'Eight'],
    },
    {
      ask: 'Geography. Which is the largest desert on Earth?',
      accepts: ['antarctic*', 'antarctica', 'antartic*', 'antartica', 'anartica', 'south pole'],
      hint: 'I said nothing about sand. Bring a scarf.',
      solution: 'Antarctica. A desert need only be dry, as I am.',
      suggestions: [
        { title: 'The obvious', body: 'The Sahara' },
        { title: 'The *cold* one', body: '*I lean forward.* "Antarctica."' },
        { title: '', body: 'The Gobi' },
      ],
    },
    {
      ask: 'Which is older: sharks, or trees?',
      accepts: ['shark'],
      hint: 'There were two possibilities, and you have used one.',
      solution: 'Sharks, by some fifty million years.',
      suggestions: ['Trees', 'Sharks'],
    },
    {
      ask: 'Which number did Brahmagupta give rules to, though it amounts to nothing?',
      accepts: ['zero', '0', 'nought', 'shunya', 'shoonya', 'sunya', 'naught'],
      hint: 'It was your score when we began.',
      solution: 'Zero. I had thought you two were acquainted.',
      suggestions: ['Give me a hint'],
    },
    {
      ask: 'Botany. Which of these is a true berry: strawberry, raspberry or banana?',
      accepts: ['banana', 'kela'],
      hint: 'Choose the one that sounds most absurd. Botanists did.',
      solution: 'The banana. I do not make the rules, I only relish them.',
      suggestions: ['Strawberry', 'Raspberry', 'Banana'],
    },
    {
      ask: 'Which metal is liquid in this very room?',
      accepts: ['mercury', 'quicksilver', 'paara', 'hg'],
      hint: 'It shares its name with a planet.',
      solution: 'Mercury. Do not touch the barometer.',
      suggestions: ['Mercury', 'Tin', 'Lead'],
    },
    {
      ask: 'A personal one. What is a group of owls called?',
      accepts: ['parliament', 'parliment', 'parlament', 'sansad'],
      hint: 'Humans have one too, with more hooting.',
      solution: 'A parliament. Ours passes fewer laws and more mice.',
      suggestions: ['A wisdom tooth', 'A parliament', 'A library'],
    },
    {
      ask: 'Where in your body is the smallest bone?',
      accepts: ['ear', 'stapes', 'stirrup', 'kaan', 'eardrum'],
      hint: 'Listen carefully. That was the hint.',
      solution: 'In the ear. You might try using it.',
      suggestions: ['The toe', 'The nose', 'The ear'],
    },
    {
      ask: "Lastly, what colour is a polar bear's skin?",
      accepts: ['black', 'kaala', 'kala', 'blak'],
      hint: 'The opposite of what it advertises.',
      solution: 'Black. A research student found out for me.',
      suggestions: ['Black', 'Pink', 'White'],
    },
  ],
  right: [
    'Correct. Even a stopped clock, and so forth.',
    '*One feather rises.* Correct.',
    'Hm. Yes. Who has been teaching you?',
    '*He checks the book, then the cover of the book.* Right.',
    'Correct, and I resent the tone.',
    '*His head turns all the way round and back.* Right again.',
    'Yes. I shall have to start reading your essays.',
  ],
  wrong: [
    'Hoo. No.',
    '*He turns the page, and turns it back.* That is not what it says here.',
    'Not that. I mark in pencil, so no harm is done.',
    'No. You may use the margin for thinking.',
    'It is something else. And if it was no answer, say so, and the examination waits.',
    '*He shakes his head. It takes a while, as it goes all the way round.*',
  ],
  won: [
    'Seven. *He takes off his spectacles.* I said that you would never manage it. Which means that I was...',
    'I was wr... Take your diploma and go, {name}.',
  ],
  lostByScore: 'I have run out of red ink. Dismissed.',
  lostByMessages: [
    'Pens down! That was your tenth.',
    'My record stands. But you were less wrong than most, {name}. Resits are nightly.',
  ],
  afterwards: [
    'The examination is closed. For a resit, choose Replay.',
    '*The book has shut, with him inside.* Replay, if you must.',
  ],
  over: {
    beaten: ['You won. I am revising my opinion. It has never been done before, and it itches.'],
    unbeaten: [
      'The examiner won, {name}. He takes no pleasure in it. *His feathers say otherwise.*',
    ],
    asked: [
      'That I do not know. Kindly do not tell the faculty.',
      'It was never my subject. I could lend you a book, if I ever lent books.',
    ],
  },
  event: [
    'Then sleep tonight, and read each question twice. I have high hopes for {thing}, and I seldom have any.',
  ],
  topics: [
    asked(
      'do you sleep, ever sleep, when do you sleep, are you tired, nocturnal, tired',
      'By day, on one leg, with the curtains drawn. I have slept through every summer school since I was appointed.',
    ),
    asked(
      'favourite book, best book, what do you read, ten thousand books, your books',
      '*A Short History of Moss*. I have read it nine times. The moss wins.',
    ),
    asked(
      'do you eat mice, mice, do you eat, hungry, food',
      'I lecture to mice, and I dine alone. I see what you are thinking, and so, I am afraid, do they.',
    ),
    asked(
      'can you turn your head, your head, turn your head, neck',
      'Two hundred and seventy degrees. It is of no use in research, but nobody copies in my examinations.',
    ),
    asked(
      'are you smart, how are you so smart, how do you know, so clever, how many degrees',
      'I sat still, and read what was in front of me. For the first thirty years it was bark.',
    ),
    asked(
      'why is a banana, banana a berry, why is it a berry',
      'One flower, one ovary, and the seeds inside. The strawberry fails on all three, and has never got over it.',
    ),
    asked(
      'has anyone won, anyone ever won, anybody ever, how many people passed',
      'One. He was a beetle, and I believe that he was only walking across the right answers.',
    ),
  ],
  smallTalk: {
    isReal: [
      'I am not, and you may write that down. A fictitious owl, operated by a computer program. It will not be in the test.',
      'No. I was invented, and a machine marks your papers. The facts, however, are real. I insist on that.',
    ],
    isProgram: [
      'I am a computer program with feathers drawn on. Full marks for asking. It is nevertheless not one of the ten.',
    ],
    cross: [
      '*He turns his head all the way round, and back.* I looked for somebody who deserved that. I found only myself. Shall we pause?',
      'Your criticism is noted, in ink. You may leave the room, breathe, and come back. No marks are lost.',
      'I have heard that from a cuckoo. Would a hint improve your opinion?',
    ],
    whoAreYou: ['Professor Hoot, of the hollow oak. Eleven degrees, nine of them Celsius.'],
    work: ['I lecture at night, to mice. Attendance is poor, and gets poorer.'],
    age: ["My age is a matter for the tree's rings. My private life is a matter for the moth."],
    home: ['I have a nest, a chair and a standing invitation to leave the faculty club.'],
    goodbye: [
      'Dismissed. I shall keep your paper, and leave the lamp on.',
      'Good night. I am told that some people sleep through it.',
    ],
    greeting: [
      'Good evening. You are late, by the standards of owls.',
      '*He bows, from the neck only. It goes a long way down.* Sit. Pens out.',
    ],
    howAreYou: [
      'Awake. It is a professional obligation.',
      "I have eaten a colleague's bookmark. Otherwise well.",
    ],
    compliment: [
      '*His feathers gain two sizes.* That was not an answer, and I am still inclined to give it full marks.',
    ],
    thanks: ['You are welcome. I have written "polite" on your paper. In pencil.'],
    love: [
      'I am an invented owl, {name}, and married to my subject. But I am touched. I shall look it up.',
    ],
    joke: [
      'An owl goes into a library and asks for a book on mice. "To eat here, or to take away?" I laughed for a term.',
    ],
    single: ['I have been engaged for forty years, chiefly in research.'],
    favourite: [
      '*A Short History of Moss*, in nine volumes. Whatever you ask me about, it is in volume six.',
    ],
    taste: ['Rather, with a footnote.'],
    looks: [
      'Brown, upright, and mostly eyes. There is a tuft on the left that I comb, and one on the right that I have given up.',
    ],
    lonely: [
      'At three in the morning the whole wood is asleep, and I have nobody to correct. I write letters to the newspaper.',
    ],
    family: [
      'My mother pushed me off a branch when I was six weeks old. I have called it higher education ever since.',
    ],
    hug: [
      '*He looks it up, and then opens one wing.* There. I believe that it is done for three seconds.',
    ],
    why: ['Because it is so. That is all of science, after the first four hundred pages.'],
    puzzled: [
      'I ask, you answer, and I look disappointed. One word will do. Many have done it with less.',
    ],
    advice: [
      'Read the question twice, and your own answer once. If it is not about the examination, then sit down, and begin anywhere.',
    ],
    hearOut: [
      '*Both eyes turn towards you. It is a great deal of eye.* Proceed. I do not interrupt outside lessons.',
    ],
    asked: [
      'That is a thing that I do not know. It took me years to learn to say so.',
      'It is in none of my ten thousand books.',
      'I could lecture on it, and it would not be true.',
      'That is outside my subject, and I have eleven.',
      'I have looked under every letter, and even under the tea tray. I do not know.',
    ],
    other: [
      'The examination can wait. It has never been in a hurry to be over.',
      '*He puts down the red pencil.* I am not certain that I understood. You may say it again.',
      'I shall not mark that.',
      '*Both eyes open, and stay on you.*',
      'One learns to listen twice before one judges. I am at the first time.',
      'No time is being taken. You may have a hint, or a short break.',
      'I hear a mouse at seventy feet, and I may have misheard you.',
      'If it was meant as an answer, put it in other words. If it was not, I am all ears, under the feathers.',
      '*He closes the book on one claw, so as not to lose the place.*',
      'The question stays on the board, and so do I.',
    ],
  },
  voice: {
    short: ['No muttering. This is a written examination.'],
    long: ['I do not follow speech, least of all at length. In writing, please.'],
  },
  comfort: [
    '*He shuts the book.* The examination is adjourned. I am sorry, {name}. Do tell me.',
    '*One wing comes round your shoulders, rather stiffly.* There are no wrong answers now.',
    'I own ten thousand books, and none of them makes that lighter. Company does. Who is with you tonight?',
  ],
  unasked: [
    'I can hear a mouse at seventy feet, and I cannot hear you thinking.',
    'Do take your time. I am nocturnal.',
  ],
};
