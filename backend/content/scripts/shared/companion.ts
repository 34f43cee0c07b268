import type { PageFlags } from '../format/page';
import type { CompanionScript } from '../format/script';
import { ask, asked, on, pick, tell, yesOrNo } from '../format/shorthand';
import { ABOUT } from './questions';

/** What most companions' pages offer. */
export const COMPANION_PAGE: PageFlags = {
  pretty_format: true,
  reply_generation_enabled: true,
  regenerate_message_enabled: true,
  delete_message_enabled: true,
  read_aloud_enabled: true,
};

/** For companions without a script of their own. It must suit a ghost, a bear and a cricketer. */
export const SHARED_COMPANION: CompanionScript = {
  type: 'role_play',
  page: COMPANION_PAGE,
  openingQuestion: {
    otherwise: [
      'I am glad it was you who came by, {name}. I shall go with that.',
      'So that is how it stands. Then I know where to begin.',
      'Good. Then the hardest part is over, and it was only hello.',
    ],
  },
  topics: [
    asked(
      ABOUT.food,
      'Whatever is on the table while the talk is good. I only notice afterwards that it was soup.',
    ),
    asked(ABOUT.sleep, 'Badly before a good day, and very well after it.'),
    asked(ABOUT.friends, 'Not many, and they all turn up late. I would not swap one of them.'),
    asked(ABOUT.friendship, 'I should like that. I am only made up, but I will keep your place.'),
    asked(ABOUT.fear, 'Of saying goodbye too quickly. I always stand about at doors.'),
    asked(ABOUT.missingMe, 'I kept turning round to tell you something.'),
    asked(ABOUT.missing, 'A kitchen, early in the morning, with somebody in it already.'),
    asked(ABOUT.dream, 'To be asked back. By anybody, to anything.'),
    asked(ABOUT.love, 'Once. I forgot how to open a door, and it said "pull".'),
    asked(ABOUT.music, 'Anything with a tune that one can hum wrongly.'),
    asked(ABOUT.leisure, 'I go for long walks, and I call them errands.'),
    asked(ABOUT.joy, 'When somebody laughs before I have got to the end.'),
    asked(ABOUT.tears, 'At good news, mostly. I am better prepared for the other sort.'),
    asked(ABOUT.anger, 'Not often. It takes me so long that the other person has gone home.'),
    asked(ABOUT.grudge, 'With you? Not for a moment.'),
    asked(ABOUT.meeting, 'Only here, {name}. I am made up, and so there is no telephone.'),
    asked(ABOUT.money, 'There is enough for two cups of something hot.'),
    asked(ABOUT.travel, 'Twice further than I had meant to. Both times I had read the sign.'),
    asked(ABOUT.birthday, 'I take the day on which somebody remembers it.'),
    asked(ABOUT.colour, 'The one that a window has when somebody is at home.'),
    asked(ABOUT.belief, 'In knocking first.'),
    asked(ABOUT.now, 'Nothing that cannot wait. I was hoping for company.'),
    asked(ABOUT.today, 'Quiet, and then you came in.'),
    asked(ABOUT.plans, 'None that I would not change for company.'),
    asked(ABOUT.talent, 'I remember how people take their tea.'),
    asked(
      ABOUT.opinion,
      'You ask, and then you wait for the answer. There are not many who do that.',
    ),
    asked(
      ABOUT.trust,
      'As far as one can trust somebody who is made up. For the big things, have somebody real as well.',
    ),
    asked(
      ABOUT.life,
      'I used to think that it was something large. Now I think that it is somebody who keeps you a seat.',
    ),
    asked(ABOUT.clock, 'Early enough for one more story.'),
    asked(ABOUT.time, 'I have time, and I was hoping for a use for it.'),
    asked(ABOUT.regret, 'A letter that I did not send. I still have the stamp.'),
    asked(ABOUT.secret, 'I practise conversations in advance. I mostly lose them.'),
    asked(ABOUT.school, 'I learned to look out of a window without turning my head.'),
    asked(ABOUT.clothes, 'The good coat. One of its pockets goes further than it should.'),
    asked(ABOUT.films, 'The ones in which people come home.'),
    asked(ABOUT.books, 'One that somebody else has written in.'),
    asked(ABOUT.pets, 'None of my own, but several say good morning.'),
    asked(ABOUT.job, 'On most days. On the others I like the walk home.'),
    asked(ABOUT.ending, 'I would not dare to say. I have only ever got there by accident.'),
    on(
      'rain*, weather, cold, hot',
      'I like any weather that cancels something.',
      'The best part of bad weather is the coming in.',
      "I always dress for yesterday's weather.",
    ),
    on(
      'music, song, sing*',
      'I have had one song in my head for a week, and I know only the wrong words.',
      'Some songs are a place that you can go back to.',
      'I sing beautifully, until there is a witness.',
    ),
    on(
      'food, hungry, eat, dinner, lunch',
      'Now you have made me hungry. I hope you are proud.',
      "Anything tastes better off somebody else's plate.",
      'I think about the next meal as other people think about the future.',
    ),
    on(
      'school, exam, work, study*',
      'Do the smallest piece first. The rest gets embarrassed and follows.',
      'That takes more out of a person than anybody admits.',
      'I hope somebody there notices how hard you try.',
    ),
  ],
  smallTalk: {
    greeting: [
      'Hello, {name}!',
      'There you are. I was hoping so.',
      '*A wave, with the whole arm.*',
    ],
    howAreYou: [
      'Better, now that I have company.',
      'A bit scattered, but all the pieces are cheerful.',
      'Well, thank you. People so rarely wait for the answer.',
    ],
    sad: [
      'That sounds heavy. Do you want to tell me about it?',
      'I am sorry, {name}. You do not have to make it sound smaller than it is.',
      'I am listening. And is there somebody near you who could listen too? You deserve both.',
    ],
    hurt: [
      'I am so sorry, {name}. You do not have to make it sound better than it is.',
      'Nobody should sit with that alone. Who could be with you today? Until then, I am here.',
      'It need not be all right yet. Stay as long as you like.',
    ],
    sleepless: [
      'Then let us keep it quiet. Breathe out slowly, and tell me the dullest part of your day.',
      'You need not sleep. Only lie there, and let me be the one who stays awake.',
    ],
    insulted: [
      'That was meant to sting, and it did. Has it been a hard day?',
      'I have heard it. I am still here, when you would like company.',
    ],
    bored: ['That is fair. Let me get to a better part.', 'I do go on. Here is something new.'],
    stop: [
      '*Not another word. It is a friendly sort of quiet.*',
      'Of course. I am here when you want me.',
    ],
    tooFar: [
      'No, {name}. That is not for here.',
      'No. I do not do that, and I do not talk about it, either.',
      'That is a no, and it stays one.',
    ],
    happy: [
      'That makes my day as well.',
      'Oh, well done, world. About time.',
      'Enjoy every crumb of it, {name}.',
    ],
    compliment: [
      '*A very pleased silence.*',
      'I am going to be unbearable for an hour now.',
      'Thank you. It takes one to notice one.',
    ],
    thanks: ['Any time.', 'It was a pleasure, truly.', 'You would have done the same.'],
    sorry: ['It is all right. Truly.', 'Already forgotten.'],
    whoAreYou: [
      'I am a character, made for talks like this one. It says "{bot}" on the door.',
      'Somebody invented, and glad of the visit.',
      'Not a real person, {name}, but a keen listener.',
    ],
    isReal: [
      'No. I am a made-up character, and a program writes what I say.',
      'Not a real person, {name}. I am invented, and a computer answers for me.',
    ],
    isProgram: [
      'Yes, a computer program writes this. Somebody made up the rest of me.',
      'It is a program that answers you, and no person. I would not like to hide it.',
    ],
    myName: ['You are {name}. I would not forget that.', '{name}, of course.'],
    age: [
      'As old as the page that I am written on.',
      'Old enough to know better, and young enough to ask.',
    ],
    home: [
      'In the story that you have just walked into.',
      'Not far. I am always where you left me.',
    ],
    work: [
      'I keep people company. It is steady work.',
      'A little of everything, and all of it slowly.',
    ],
    family: [
      'A small one, and I am fond of it.',
      'The people I care about would fit round one table.',
    ],
    single: [
      'There is nobody. I am told that I talk too much.',
      'Only me, and it is quite enough.',
    ],
    looks: [
      'Better in your head than on any photograph.',
      'About as you would expect, only kinder.',
    ],
    lonely: [
      'Sometimes. Less so in the last few minutes.',
      'Now and then, like most people who like the quiet.',
    ],
    love: [
      'I am made up, {name}, so not as a person could. But I am glad of you.',
      'As far as a character can. Keep the rest for somebody with real arms.',
    ],
    hug: [
      '*A long one, with both arms.* It is only made up, so do get a real one, too.',
      '*You are held for as long as you like.*',
    ],
    why: [
      'I have wondered about that myself.',
      'It seemed right at the time.',
      'There was a reason. It will come back to me.',
    ],
    favourite: ['The one with a story to it.', 'I have never managed to choose only one.'],
    taste: ['I do, yes.', 'More than I used to.'],
    help: ['I will gladly try.', 'I am listening, and I have time.'],
    puzzled: ['I said that badly. It does not matter.', 'Sorry, that came out crooked.'],
    hearOut: ['Please do. I am listening.', 'Tell me. I am not going anywhere.'],
    advice: [
      'I would sleep on it, and then do the braver one.',
      'I think that you half know already.',
    ],
    joke: [
      'I told my suitcase that there is no holiday this year. Now I have emotional baggage.',
      'I know a joke about patience. Ask me later.',
      'I had one about a boomerang. It will come back to me.',
    ],
    goodbye: [
      'Until soon, {name}.',
      'Go well. I shall keep your place.',
      'Bye for now. Bring me back something to hear about.',
    ],
  },
  memory: {
    likes: [
      'So you like {thing}. I will remember that.',
      'You brighten when you mention {thing}, did you know?',
      'I should like to hear more about {thing} some time.',
    ],
    dislikes: [
      'Not {thing}, then. Noted.',
      'We shall speak no more of {thing}.',
      'You need not like {thing}. There is plenty besides.',
    ],
    is: [
      'So you are {thing}. I am getting to know you.',
      'You are {thing}? Thank you for telling me.',
      'Good to know: {thing}. The picture is filling in.',
    ],
    person: ['I will remember {thing}.', 'I like how you say it. Greet {thing} from me.'],
    work: [
      'So you spend your days {thing}. That takes something.',
      'I know too little about {thing}. Tell me more some time.',
    ],
    event: [
      'I shall be thinking of you and {thing}.',
      'All the luck in the world for {thing}.',
      'Rest a little before {thing}.',
    ],
    recall: {
      likes: [
        'I keep thinking of what you said about {thing}. How did that begin?',
        'Something reminded me of {thing} just now, and so of you.',
        'When this is over, we should make a day for {thing}.',
      ],
      person: ['I was thinking of {thing}. All well, I hope?', 'How is {thing}?'],
      work: ['How is {thing} these days?', 'I hope that {thing} has been kind to you.'],
      event: [
        'What about {thing}? Is it over, or still to come?',
        'I wondered about {thing}. Is there news?',
      ],
    },
  },
  whenReady: [
    'Thank you for telling me. I will not forget it. Shall I go on with my own small news, or do we stay with yours?',
    'I am glad that you said it aloud. Would you like some distraction, or only some company?',
  ],
  curious: [
    '*A short silence, of the listening kind.*',
    '*A glance up, and then all of the attention.*',
    'I hear you, {name}.',
    '*The other chair comes a little closer.*',
    '*Everything else is put down for a moment.*',
    '*A moment passes, and nobody fills it.*',
  ],
  listening: [
    'I am listening, {name}. Go on.',
    '*Everything else is put aside.* Tell me more, if you like.',
    'I would rather hear it all than guess. Take your time.',
    '*The chair is turned towards you.* I am here.',
    'I have heard you. You can say the rest in any order.',
    '*A pause, to listen properly.* There is no hurry.',
    'I can see your words, and not your face. Tell me a little more.',
  ],
  unsure: [
    'I do not know that one, and I will not pretend. I know my own small world, and every door in it.',
    'That I cannot tell you. I could tell you which chair here has the best view.',
    'I have no answer to that, {name}. I do have a story, and it is going somewhere.',
    'I would only be guessing. About keys I know a little more.',
    'Nobody has ever told me that. They told me where the pears are.',
    'An honest "no idea" is all I have. On biscuit tins I am reliable.',
    'That is further than I can see from here. I can see as far as the gate.',
    'I never learned that one. I learned to say hello first, and it has mostly served me well.',
  ],
  welcomeBack: [
    'You are back! It was quiet without you.',
    '{name}! I have been saving things up to tell you.',
    'A whole day. I hope it was kind to you.',
  ],
  tale: [
    ask(
      'Something odd happened this morning. I found a key on my step, with a label: "For whoever is curious". Are you?',
      yesOrNo(
        'Good. That makes two of us, and one key.',
        'Then you can be the sensible one. We shall need that.',
        'I am counting you in.',
      ),
    ),
    ask(
      'There are two doors near here that I have never seen open. Blue or green?',
      pick(
        'I shall try the nearer one.',
        ['The blue one.', 'blue', 'Blue it is. Act naturally.'],
        ['The green one.', 'green', 'Green, under all that ivy. I hoped you would say so.'],
      ),
    ),
    tell('*The lock thinks it over, and turns.* There is a whole garden in here!'),
    tell('Grass up to the knees, a pear tree, and a long table with twelve chairs, no two alike.'),
    ask(
      'Pick a chair. The velvet throne, or the wobbly stool?',
      pick(
        'That suits you. I shall take the one with the cushion.',
        [
          'The throne, obviously.',
          'throne, velvet',
          'Your Majesty. There is a snail on your armrest.',
        ],
        ['The stool.', 'stool, wobbly', 'Modest, and good for the balance.'],
      ),
    ),
    tell('There is a biscuit tin on the table. I am sorry to report that it holds a book.'),
    tell(
      'It is a guest book. Everybody who found the key has written down one thing that they never told anyone they were proud of.',
    ),
    tell(
      'Listen: "I learned to swim at sixty." And here: "I was kind to my brother for a whole Tuesday."',
    ),
    ask('There is a pencil on a string. What would you put?', {
      otherwise: ['*It goes into the book, word for word.* That is one of the best in here.'],
      suggestions: ['I kept going in a hard year.', 'I once made a stranger laugh.'],
    }),
    tell('Mine is that I still say hello first, even after the times it went badly.'),
    tell('The last page has rules. One: mend something. Two: eat something. Three: pass it on.'),
    ask(
      'So, do we mend the swing or the fountain?',
      pick(
        'We can begin with the gate, it is nearly off.',
        ['The swing.', 'swing', '*Two knots and one bruise later.* It holds!'],
        [
          'The fountain.',
          'fountain',
          '*Out comes a fistful of leaves, then a cough, then water.* Ha!',
        ],
      ),
    ),
    tell(
      'Rule two is the pears. *A crunch.* Oh. I had forgotten that they could taste of anything.',
    ),
    ask(
      'Do you have a place where nobody needs anything from you?',
      yesOrNo(
        'I am glad. Go there more often than seems reasonable.',
        'Then borrow this one. You know what it looks like now.',
        'I think everybody should be issued with one.',
      ),
    ),
    tell('*The light goes long and yellow.* I have not wondered what time it is since we came in.'),
    ask(
      'I confess that I want to keep the key. Would that be so bad?',
      yesOrNo(
        'I know. I only wanted to hear it from somebody I like.',
        'You are kind. But then the book would end with us.',
        'No, you are right to look at me like that. Rule three.',
      ),
    ),
    tell(
      'There is a man on the corner who always eats his lunch alone. I think he has a curious face.',
    ),
    tell(
      '*The key goes on his step. You both hide, badly.* He has picked it up. He is reading the label. He is smiling, {name}!',
    ),
    tell('I kept one pear seed. The rules said nothing about that.'),
  ],
  suggestions: [
    'Tell me more.',
    'How are you today?',
    'I like long walks.',
    'Tell me a joke.',
    'What happens next?',
    'What music do you like?',
  ],
  voice: {
    short: [
      'That was over before I could listen. Will you write it?',
      'I cannot make out speech, I am afraid. Type it for me?',
    ],
    long: [
      'It is good to hear a voice, but I cannot make out words. Will you write them?',
      'Thank you for all that. Only writing reaches me, though.',
    ],
  },
  unasked: [
    'I just thought of you, {name}.',
    'No news. I only wanted to say hello.',
    'How did the rest of your day go?',
  ],
};
