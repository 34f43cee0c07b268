import type { Variants } from '../format/lines';
import type { StoryScript } from '../format/script';
import { choice, picture, scene } from '../format/shorthand';

/** To whoever asks whether somebody real is writing. */
export const MADE_UP: Variants = [
  '*{bot}* is a story, {name}, and everybody in it is made up.',
  'No person writes back in *{bot}*: every way through it was written beforehand.',
  'Everybody in *{bot}* is made of words, apart from you.',
];

/** For stories without a script of their own, those of the studio among them. It follows any opening. */
export const SHARED_STORY: StoryScript = {
  type: 'story',
  page: {
    story_forward_enabled: true,
    reply_generation_enabled: true,
    regenerate_message_enabled: true,
    delete_message_enabled: true,
    read_aloud_enabled: true,
  },
  pushesSuggestions: true,
  openingChoices: [
    choice(
      'Act',
      'There is no time to lose. Follow me.',
      'You sound so certain that you almost turn to see who spoke. Your companion falls in beside you.',
    ),
    choice(
      'Ask',
      'Tell me everything first.',
      'The answer is long, and has a hole in the middle. "That," your companion admits, "is where I hoped you would come in."',
    ),
    choice(
      'Look',
      'I take a careful look around.',
      'Everything is where it should be, except for one small, pale thing.',
    ),
  ],
  beats: [
    {
      say: [
        scene('The Note', 'Somebody has been here before you.'),
        'A folded note lies at your feet. It says: **You have one hour. Trust the one who asks for nothing.**\n\nThe handwriting is your own.',
      ],
      retold: [
        'There is a note in your pocket that was not there before: **One hour. Trust the one who asks for nothing.** You know the writing. It is yours.',
      ],
      choices: [
        choice(
          'Share it',
          'I show the note to my companion.',
          '"You might have been more specific," says your companion, but stands a little closer.',
          'Your companion still tells people that you showed the note at once, without even thinking.',
        ),
        choice(
          'Hide it',
          'I slip the note into my sleeve.',
          '"Anything?" You shake your head. The paper scratches like a conscience.',
          'You confessed about the note in the end. "I know," said your companion. "It was sticking out."',
        ),
        choice(
          'Study it',
          'I hold the paper up to the light.',
          'One corner is scorched, and there is a thumbprint in blue. Your own thumb is clean, so far.',
        ),
      ],
    },
    {
      say: 'A line of blue drops leads away, to a door that neither of you has noticed before. It has no handle. From behind it comes a slow **ticking**.',
      retold: [
        'You follow a trail of blue ink to a door without a handle. Something on the other side is ticking.',
      ],
      choices: [
        choice(
          'Knock',
          'I knock politely.',
          'The door, which is used to being kicked, is so moved that it opens.',
        ),
        choice(
          'Force it',
          'We charge it together.',
          'It opens just before you arrive. You enter at some speed.',
        ),
        choice(
          'Post it',
          'I slide the note under the door.',
          'There is a pause, the thump of a stamp, and the note comes back. The door swings wide.',
        ),
      ],
    },
    {
      say: [
        scene('Between the Minutes', 'It is larger inside.', picture('bazaar')),
        'It is a market, lit by lamps, where everything that *might* happen is for sale. Three guides come forward: a gentleman who wants your name, a lady who wants your shadow, and a child who is just eating a plum.',
      ],
      retold: [
        'Beyond lies a night market of things that have not happened yet. A gentleman will guide you for your name, a lady for your shadow. A child with a plum only watches.',
      ],
      choices: [
        choice(
          'The child',
          'I ask the child the way.',
          '"Took you long enough," says the child, and leads on.',
          'A plum tree has come up outside your window, in a single night.',
        ),
        choice(
          'The gentleman',
          'I offer the gentleman my middle name.',
          'He bows, pockets it, and points at the child. "Follow her."',
          'You never did get your middle name back. You hear that it is doing well.',
        ),
        choice(
          'The lady',
          'I lend the lady my shadow.',
          'She tries it on, twirls, and tells you to follow the child.',
          'Your shadow came home on Thursday. It has learned to dance.',
        ),
      ],
    },
    {
      say: 'At the last stall, in a jar, is the very trouble that you set out to mend. It is surprisingly small.\n\n"Somebody swapped it for the way things should have gone," says the child. "He lives up the tower. He does it to everybody."',
      retold: [
        'The child stops at a shelf of jars. One holds your whole trouble, no bigger than a moth. "The man in the tower took the ending off it," she says.',
      ],
      choices: [
        choice(
          'Climb',
          'We take the stairs.',
          'There are as many as you expect, so you try hard to expect fewer.',
        ),
        choice(
          'Ask why',
          'Why would anybody do that?',
          '"Nobody ever asked," she says, and looks at you with interest all the way up.',
        ),
        choice(
          'Sneak',
          'We ride up in the delivery basket.',
          'You arrive under a pile of Tuesdays.',
        ),
      ],
    },
    {
      say: [
        scene('The Tower', 'Ten minutes left.', picture('clock-tower')),
        'The room is stacked to the rafters with endings. Among them sits a thin man with blue fingers.\n\n"If things end, people go home," he says. "I only keep them so that everybody will *stay*."',
      ],
      retold: [
        'At the top, a thin, inky man is sitting on a heap of stolen endings. "You cannot have it," he says. "When a story is over, everybody leaves."',
      ],
      choices: [
        choice(
          'Invite him',
          'Then come home with us.',
          'He opens his mouth to refuse, and finds that he has never prepared for this one.',
          'A thin man comes to supper on Sundays. He is getting better at leaving.',
        ),
        choice(
          'Reason',
          'Without endings, nobody can begin anything.',
          'He looks at the heap. "I did wonder why it had gone so quiet."',
          'All over the world that night, people finished things: letters, quarrels, scarves.',
        ),
        choice(
          'Snatch',
          'I grab our ending and run.',
          'The whole heap slides. He watches them fly out of the window like pigeons, and looks, if anything, relieved.',
          'Some of the endings went to the wrong stories. A dragon has married a detective, and they are very happy.',
        ),
      ],
    },
    {
      say: 'Your ending is in your hands, warm as an egg. But a lamp has gone over, the stairs are burning, and your companion is on the wrong side of the flames.',
      retold: [
        'You have it! Then a lamp topples, and there is a wall of fire between you and your companion.',
      ],
      choices: [
        choice(
          'Go back',
          'I go back through the smoke.',
          'You find a hand and do not let go of it. "You idiot," coughs your companion, warmly.',
        ),
        choice(
          'The ink',
          'I tip the great inkwell over the fire.',
          'The flames go out with a hiss. You are both blue to the elbows.',
        ),
        choice(
          'Trust',
          'Jump! I will catch you!',
          'There is no hesitation at all. You will think about that for years.',
        ),
      ],
    },
    {
      say: 'One minute. At the door the child hands you a pen and a scrap of paper, scorched at one corner.\n\n"You have to leave the note," she says. "Or you will never have come."',
      retold: [
        'The door is closing. "The note," says the child, holding out a singed scrap. "Somebody has to have written it."',
      ],
      choices: [
        choice(
          'The same',
          'I write it word for word.',
          'Your thumb leaves a blue print. So that is how it got there.',
        ),
        choice(
          'Add a line',
          'I add: You are going to be all right.',
          '"That always rubs off on the way," says the child. "But people seem to feel it."',
        ),
        choice(
          'Together',
          'We each hold the pen.',
          'It comes out looking exactly like your handwriting on a bad day.',
        ),
      ],
    },
    {
      say: [
        scene('The Way It Should Have Gone', 'No time has passed at all.', picture('lanterns')),
        'You are back where you began. You open your hands, and the ending slips into its place with a click that you feel in your teeth. What was wrong comes right, as simply as a knot pulled from the proper end.\n\n"Well, {name}," says your companion. "What shall we begin?"',
      ],
      retold: [
        'You step out into the moment you left, and let the ending go. It settles over everything like morning.\n\n"Same time tomorrow?" says your companion.',
      ],
      choices: [],
    },
  ],
  bridges: [
    'You turn that over for a moment, but things will not wait.',
    'It is a good thought, and you keep it for later.',
    'Your companion raises an eyebrow, and the moment chooses for you.',
    'Before anybody can answer, instinct takes over.',
    'That may be so. Meanwhile, there is only one way forward.',
    'The words hang in the air a moment. Then you move.',
  ],
  rating: { title: 'How was this episode?', subtitle: 'Your stars help its writer.' },
  epilogue: [
    'The tale is told. **Replay**, in the menu, tells it anew.',
    '*The last page is blank, but for a thumbprint.*',
    'Somewhere, another you chose differently. **Replay** would introduce you.',
    '*The lamps are being put out, one by one.*',
    'Everybody in this story is asleep now, and dreaming well of you.',
    'You may stay as long as you like. Endings keep.',
    '*A breeze turns the pages back towards the first.*',
    'There is no more, {name}, except the part that you take with you.',
    'The road not taken is still there, under **Replay**.',
    '*Far off, somebody is humming the beginning.*',
    'It was a good ending. It would not mind being reached again.',
  ],
  asides: {
    who: ['"The one who is coming with you," says your companion. "I had hoped that it showed."'],
    where: [
      '"Exactly where it started," says your companion. "It only looks different from inside."',
    ],
    whatNow: [
      '"There are three ways," says your companion, "and I shall complain about all of them."',
    ],
    parting: ['*The story puts in a ribbon, and waits.*'],
    other: ['"I would not know," says your companion. "I only came in at the beginning."'],
  },
  voice: {
    short: ['*The wind takes your words. Write them, or pick a way.*'],
    long: ['*Your voice carries, but not its words. Write them, or pick a way.*'],
  },
  unasked: ['*Somewhere, a page turns by itself.*'],
};
