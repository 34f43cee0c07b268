/*
 * Builds the stops on a journey that suit a particular setting, such as a ferry for the sea or a
 * goat in a gate for a village. Each stop pairs the words that point to its setting with a
 * complete beat, which has something to say and three answers to choose from. The story's own
 * words are set into the sentences while the list is being built, so what comes out is finished
 * text for one story. Nothing here looks at an author's text or picks a stop: the caller gets the
 * whole list, with the keywords still attached to choose by.
 */
import type { Keywords } from '../format/lines';
import type { Beat } from '../format/script';
import { choice, picture, scene } from '../format/shorthand';
import type { Words } from './plot';

/**
 * Keeps the condition apart from the content. The beat inside has the same type as those in
 * encounters.ts, which fit anywhere, so once a place is settled the beat can be taken out and used
 * like one of them, without its keywords. Two entries can suit the same story: "a ship in the
 * rain" has a word from the first entry and resembles one from the last, and this type holds no
 * rank or weight to settle which should win.
 */
interface PlaceEncounter {
  /** What an author writes of such a place. */
  words: Keywords;
  /**
   * Has to make sense by itself, since no entry refers to what happens in another. In these beats
   * each answer lets the travellers get on, even a refusal: whoever wants to swim takes the oars
   * after all, and all three answers at the night market lead to the child. A new answer should
   * keep to that, as the text does not provide for anybody staying behind.
   */
  beat: Beat;
}

/**
 * The sentences fix how the words must look. Friend opens a sentence and friend stands inside one,
 * and both must bear a following 's. The thing comes after "the", so it must not bring its own
 * article; an empty one would leave a gap before the full stop, as there is no fallback. Lines
 * that use these need backticks, because in plain quotes the placeholder would be shown as it
 * stands. The texts also count on exactly two travellers: sixty pupils and the two of you make the
 * sixty-two who are sent out of the classroom. The last string of a choice, told from some later
 * time, may be left out.
 */
export const placeEncounters = ({ friend, Friend, thing }: Words): readonly PlaceEncounter[] => [
  {
    words: [
      'sea',
      'ocean',
      'ship',
      'boat',
      'sail*',
      'island',
      'beach',
      'river',
      'harbour',
      'pirate',
      'mermaid',
      'shore',
    ],
    beat: {
      say: [
        scene('The Ferry', 'The last one tonight.', picture('ships')),
        'The ferryman takes no money. He takes a turn at the oars, and a joke that he has not heard. He is three hundred years old.',
      ],
      choices: [
        choice(
          'Row',
          'I row.',
          'You row very badly, in a beautiful curve. "I have never been *that* way," says the ferryman, sitting up.',
        ),
        choice(
          'A joke',
          'I try the one about the two fish.',
          'He has heard it. He heard it from the fish. But he likes the way you tell it, and laughs until the boat has drifted across.',
          'The ferryman tells the one about the two fish now, and gives your name as the author.',
        ),
        choice(
          'Swim',
          'Thank you. We will swim.',
          '"In *there*?" says the ferryman. Something in there says, "Yes, do." You take the oars after all.',
        ),
      ],
    },
  },
  {
    words: ['train', 'railway', 'station', 'carriage', 'platform', 'metro', 'tram'],
    beat: {
      say: [
        scene('The Last Train', 'It left an hour ago.', picture('night-train')),
        'The stationmaster is still waving. "It was such a lovely train," he says. "I have not had the heart to stop."',
      ],
      choices: [
        choice(
          'Wave, too',
          'I wave, too.',
          'You stand there and wave, all three of you. Far away something slows down, and thinks, and comes back for you. No train has ever been waved at for so long.',
          'That train whistles when it goes past your window. It is not in the timetable.',
        ),
        choice(
          'The trolley',
          'Does that trolley run on rails?',
          `It does, if two people pump. ${Friend} pumps up, and you pump down, and for ten miles you cannot possibly quarrel.`,
        ),
        choice(
          'Tickets',
          'Two tickets, please, for the next one.',
          '"There *is* no next one," he says. But a ticket is a ticket, and the railway is an honourable thing. It sends a very small engine, with one seat and a half.',
        ),
      ],
    },
  },
  {
    words: ['forest', 'wood', 'woods', 'jungle', 'tree', 'wolf', 'wolves'],
    beat: {
      say: 'The trees have moved closer while you were talking. When you look at them, they look at something else, and one of them whistles.',
      choices: [
        choice(
          'Bow',
          'I take off my hat.',
          'There is a long rustle. They have not been greeted since the axe was invented. A path opens, and it is even swept.',
          'The trees in your street lean over a little when you pass. The neighbours say that it is the wind.',
        ),
        choice(
          'Carry on talking',
          'We go on talking, about the weather.',
          'It is the one thing that interests them. They lean in to hear, and as they lean, you see the way out between them.',
        ),
        choice(
          'Count',
          'I count them aloud, and then again.',
          'It comes to forty, and then to forty-one. "All right," says the forty-first, who has been a witch the whole time, and shows you the way.',
        ),
      ],
    },
  },
  {
    words: [
      'mountain',
      'snow',
      'winter',
      'ice',
      'glacier',
      'himalaya*',
      'hill',
      'peak',
      'avalanche',
    ],
    beat: {
      say: [
        scene('The Pass', 'Up there it is still yesterday.', picture('pass')),
        'Somebody has built a snowman in the middle of the pass. There is no footprint but its own.',
      ],
      choices: [
        choice(
          'A scarf',
          'I give it my scarf.',
          'It does not say anything. But the wind drops, all at once, as though somebody had told it to.',
          'On the pass they tell of a snowman that never melts. It wears your scarf, and it has learned to tie it.',
        ),
        choice(
          'Directions',
          'I ask it the way.',
          'It has two arms, of stick. One points up, and one points down. You look again, and now they both point left.',
        ),
        choice(
          'A friend',
          'We build another one beside it.',
          `${Friend} does the nose. When you look back from the bend, they have moved a little closer together.`,
          'There are four of them on the pass now. The smallest has your nose.',
        ),
      ],
    },
  },
  {
    words: [
      'city',
      'street',
      'town',
      'rooftop*',
      'taxi',
      'skyscraper',
      'apartment',
      'mumbai',
      'delhi',
      'london',
      'york',
      'tokyo',
      'paris',
    ],
    beat: {
      say: [
        scene('The Rooftops', 'The streets are all full of questions.', picture('city-at-night')),
        "Up here there are only chimneys and cats, and a boy who is flying a kite at midnight, so as not to be in anybody's way.",
      ],
      choices: [
        choice(
          'The kite',
          'What can you see from up there?',
          '"Everybody\'s washing," says the boy, "and the quick way." He lets out some more string, and the kite points.',
          'A kite goes past your window on some nights. You leave the curtain open for it.',
        ),
        choice(
          'The cats',
          'We follow the cats.',
          `They go by sills, and gutters, and once through a bedroom. "Good evening," says ${friend} to the bedroom. It is by far the quickest way.`,
        ),
        choice(
          'A chair',
          'I pull up a chair, just for a minute.',
          'You are given one end of the string. It tugs, like a thing that has had an idea. When you get up, your legs have had one, too.',
        ),
      ],
    },
  },
  {
    words: [
      'school',
      'college',
      'class',
      'classroom',
      'exam',
      'teacher',
      'student',
      'professor',
      'homework',
      'university',
      'hostel',
    ],
    beat: {
      say: 'You open the wrong door. Sixty heads look up. "You are late," says the teacher. "Sit down. You have four minutes, and one question." On the board it says **WHY?**',
      choices: [
        choice(
          'Why not?',
          'I write: Why not?',
          '"Everybody writes that," says the teacher, and gives you half a mark. For the other half you have to leave by the window. It is the right window.',
        ),
        choice(
          'Because',
          'I write: Because somebody asked.',
          'The teacher reads it, and then reads it again, standing at the window. "Class," says the teacher, "you may go home." It is much quicker by way of the playground.',
          'They have put your answer up over that blackboard. Nobody has rubbed it out yet.',
        ),
        choice(
          'Copy',
          'I look at what the others have written.',
          'They have all been looking at yours. You are all sent out together, sixty-two of you, by the door that you wanted.',
          'Once a year, sixty people come together who were sent out on the same day. You bring the sandwiches.',
        ),
      ],
    },
  },
  {
    words: [
      'palace',
      'king',
      'queen',
      'prince',
      'princess',
      'castle',
      'royal',
      'crown',
      'throne',
      'kingdom',
      'knight',
      'raja',
      'rani',
      'emperor',
    ],
    beat: {
      say: [
        scene('The Long Gallery', 'Nobody may run here.', picture('palace')),
        'The kings and queens on the walls turn their eyes to you as you go by. Half way along, one of the frames is empty, and there are wet footprints leading away from it.',
      ],
      choices: [
        choice(
          'Follow',
          'We follow the footprints.',
          'They lead to the kitchen. There sits a queen, four hundred years old and two feet high, eating jam. "You have not seen me," she says, and tells you the way out, for the lid.',
        ),
        choice(
          'Step in',
          'I step into the empty frame.',
          `A guard comes by with a lamp. He looks at you, and at the brass plate. "Needs a clean," he says, and walks on, straight past ${friend}, who is being a vase.`,
          'There is a portrait of you in a palace. It says *Unknown, with Vase*.',
        ),
        choice(
          'Curtsey',
          'I curtsey to each of them.',
          'It takes an age. But one after another they nod, and at the end a grandmother in a ruff coughs, and a piece of the wall swings open.',
          'You have very good posture since then. You never know who is watching.',
        ),
      ],
    },
  },
  {
    words: [
      'space',
      'planet',
      'star',
      'galaxy',
      'mars',
      'saturn',
      'moon',
      'alien',
      'astronaut',
      'rocket',
      'spaceship',
      'orbit',
      'robot',
    ],
    beat: {
      say: [
        scene('The Long Way Round', 'No air, but a fine view.', picture('saturn')),
        'The door ahead will open only for somebody with nothing to declare. **HAVE YOU ANY FEARS, HOPES OR FRUIT?** it asks, in nine languages.',
      ],
      choices: [
        choice(
          'Fruit',
          'One banana.',
          'There is a silence. "We have not had a *banana*," says the door, and its voice cracks. You go through. The banana stays.',
          'On that door there is a small brass plate: *In memory of a banana*.',
        ),
        choice(
          'Hopes',
          'Hopes. A few.',
          '"Show me," says the door. You describe one. It takes some time. "That is not contraband," says the door. "That is luggage. Mind your step."',
          'You travel with your hopes in your hand luggage now. Nobody has ever asked you to take them out.',
        ),
        choice(
          'Nothing',
          'Nothing at all.',
          '"*Nobody* has nothing," says the door, and lets you in out of pity.',
        ),
      ],
    },
  },
  {
    words: [
      'desert',
      'sand',
      'dune',
      'camel',
      'caravan',
      'oasis',
      'pyramid',
      'egypt',
      'sahara',
      'thar',
    ],
    beat: {
      say: [
        scene('The Dunes', 'They are not where they were.', picture('caravan')),
        'A man comes towards you over the dunes, bent nearly double. He is carrying a door. "In case I want to go in somewhere," he explains.',
      ],
      choices: [
        choice(
          'Knock',
          'I knock on it.',
          '"Come in!" he cries. He has been waiting forty years to say it. On the other side the sand is cooler, and you can see where you were going.',
          'You have a standing invitation to a door. You visit it whenever you are in the desert.',
        ),
        choice(
          'Help',
          'I take the other end.',
          'It is a heavy door. You carry it together over three dunes, and he tells you of all the rooms that it might have had.',
          'The man with the door has found a wall. He is taking it slowly. They are just friends.',
        ),
        choice(
          'Trade',
          'I swap it for my umbrella.',
          'He opens the umbrella. He has never had a *roof*. You lean the door against a dune, and slide down the far side on it.',
        ),
      ],
    },
  },
  {
    words: ['market', 'bazaar', 'shop', 'fair', 'seller', 'merchant', 'stall', 'mela', 'store'],
    beat: {
      say: [
        scene('The Night Market', 'Nothing here has a price on it.', picture('bazaar')),
        'Three people offer to show you the way through. A gentleman would like your name for it, a lady would like your shadow, and a child is just eating a plum.',
      ],
      choices: [
        choice(
          'The child',
          'I ask the child.',
          '"It took you long enough," says the child, and leads on.',
          'A plum tree has come up outside your window, in a single night.',
        ),
        choice(
          'The gentleman',
          'I offer him my middle name.',
          'He bows, puts it in his pocket, and points at the child. "Follow her," he says.',
          'You never did get your middle name back. You hear that it is doing well.',
        ),
        choice(
          'The lady',
          'I lend her my shadow.',
          'She tries it on, and twirls, and tells you to follow the child.',
          'Your shadow came home on a Thursday. It has learned to dance.',
        ),
      ],
    },
  },
  {
    words: [
      'book',
      'library',
      'librarian',
      'novel',
      'writer',
      'author',
      'diary',
      'bookshop',
      'poem',
      'poet',
    ],
    beat: {
      say: 'Between two shelves a librarian is crying quietly into the letter *M*. Somebody has borrowed the word for what you do when you come home and hang up your coat and breathe out.',
      choices: [
        choice(
          'Find it',
          'I look for it.',
          'You look under *H*, and under *W*. It is down behind the radiator, quite warm. The librarian tries it out, and shows you the back stairs.',
        ),
        choice(
          'Make one',
          'We make up a new one.',
          `You try several. ${Friend}'s sounds like a sneeze, but a happy one, and it goes into the catalogue.`,
          'There is a new word in the dictionary. It sounds like a sneeze. You say it every evening, when you hang up your coat.',
        ),
        choice(
          'A handkerchief',
          'I lend my handkerchief, and my shoulder.',
          '"There was never a word for *that*, either," says the librarian after a while, and unlocks the side door.',
          'You have a library card that never runs out. Under *Name* it says: *Handkerchief*.',
        ),
      ],
    },
  },
  {
    words: [
      'haunted',
      'ghost',
      'mansion',
      'house',
      'hotel',
      'attic',
      'bungalow',
      'haveli',
      'cellar',
    ],
    beat: {
      say: [
        scene('The Stairs', 'There was one fewer on the way up.', picture('manor')),
        'On the landing stands a ghost, wringing his hands. "I am supposed to *frighten* people," he says, "and I have never liked to."',
      ],
      choices: [
        choice(
          'Help him',
          'Try it on me. I shall be honest.',
          '"Boo?" says the ghost. You tell him that it had promise. He glows so brightly that you can see all the way down the hall.',
          'You get a card at Halloween. It says *Boo*. It has come on a great deal.',
        ),
        choice(
          'Be scared',
          'I scream as well as I can.',
          `So does ${friend}, who had not seen him. The ghost is overcome. He opens every door in the house for you, with a flourish.`,
          'There is a house where you are spoken of as *the best evening we ever had*.',
        ),
        choice(
          'Another job',
          'What would you like to do instead?',
          'Nobody has asked him for two hundred years. "Lamps," he whispers. "I should like to do the lamps." One by one, they light up along your way.',
          'The house has won a prize for its lighting. Nobody can find the switches.',
        ),
      ],
    },
  },
  {
    words: ['village', 'farm', 'field', 'garden', 'flower', 'harvest', 'cow', 'goat', 'orchard'],
    beat: {
      say: [
        scene('The Gate', 'Please close it.', picture('sunflowers')),
        `A goat is standing in the gate. It has eaten the sign, the latch and part of a bicycle. Now it is looking at the ${thing}.`,
      ],
      choices: [
        choice(
          'My sleeve',
          'I offer it my sleeve.',
          'It is a good sleeve, and the goat takes its time. You get through the gate with one arm in the fashion of next summer.',
          'You have a jacket with one sleeve. It is the only one that the goat respects.',
        ),
        choice(
          'Argue',
          'I explain to it why not.',
          'You put it very well. The goat has never been spoken to like that. It steps aside, and you can see that it will think about it all night.',
          'The goat has given up bicycles. It sends you the bells.',
        ),
        choice(
          'The farmer',
          'Whose goat is this?',
          '"*Hers*," says a farmer, from up a tree. "I am hers, too. Walk backwards, and keep smiling." It works.',
        ),
      ],
    },
  },
  {
    words: [
      'theatre',
      'theater',
      'music',
      'song',
      'singer',
      'band',
      'dance*',
      'stage',
      'concert',
      'actor',
      'actress',
      'film',
      'guitar',
      'bollywood',
      'circus',
    ],
    beat: {
      say: [
        scene(
          'Five Minutes, Please',
          'You are on the wrong side of the curtain.',
          picture('stage'),
        ),
        `Somebody puts a hat on you, and a sword into ${friend}'s hand. "There you *are*," hisses the stage manager. "You are on!" The lights are very bright. There are nine hundred people out there, and a cough.`,
      ],
      choices: [
        choice(
          'Improvise',
          'My lord! The ships have sunk!',
          `There were no ships in it. There are now. ${Friend} dies twice, to great applause, and you are carried out at the far side on a shield.`,
          'They have kept the ships in. The critics call them *inevitable*.',
        ),
        choice(
          'Sing',
          'I sing the only song that I know.',
          'It is about washing your hands. By the second verse they have all got up. You leave to the sound of nine hundred people washing their hands.',
          'In that town they still wash their hands to your song. Nobody has had a cold for a year.',
        ),
        choice(
          'Bow',
          'I bow.',
          'You bow so well that everybody thinks it must be over. They clap, they put on their coats, and the way through the stalls is free.',
          'The play has been much shorter since then. The author has thanked you.',
        ),
      ],
    },
  },
  {
    words: [
      'kitchen',
      'food',
      'cook',
      'chef',
      'cafe',
      'restaurant',
      'bakery',
      'baker',
      'tea',
      'coffee',
      'dhaba',
      'recipe',
      'biryani',
      'cake',
    ],
    beat: {
      say: 'There is no way round the kitchen, and no way through it without tasting. The cook holds out a spoon. Forty people have stopped chopping to look at your face.',
      choices: [
        choice(
          'Salt',
          'It needs salt.',
          'A gasp goes round. The cook tastes it. It takes a great person to say what comes next. "It needs *salt*," says the cook, and clears a path for you with a ladle.',
          'There is a dish on that menu that is named after you. It is quite salty.',
        ),
        choice(
          'Heaven',
          'It tastes like being six years old.',
          'The cook sits down on a sack of onions. "That is what I put *in*," says the cook. You are given a bag for the way, and shown the back door.',
          'Whenever you are sad, there is a pot outside your door. You wash it, and put it back, and nobody ever says a word.',
        ),
        choice(
          'More',
          'I hold out my plate.',
          'It is the only right answer, and they all go back to chopping. You come out at the far end an hour wiser and a good deal rounder.',
        ),
      ],
    },
  },
  {
    words: ['rain*', 'monsoon', 'storm', 'thunder', 'lightning', 'cyclone', 'flood', 'umbrella'],
    beat: {
      say: 'The rain has been going on for so long that it has started to repeat itself. Under the only roof stand a bride, a burglar and a man with a cello, and they all move up a little.',
      choices: [
        choice(
          'Join them',
          'We squeeze in.',
          'It is a very small roof. By the time that it stops, you know how the bride met the burglar.',
          'You were at the wedding. The cello was stolen in the middle of it, and given back.',
        ),
        choice(
          'The cello',
          'Can you play something against this?',
          'He plays the rain, but backwards. It stops to listen. You have about four minutes of dry road.',
          'When it rains too long, somebody on your street puts on that record, and it stops.',
        ),
        choice(
          'Walk on',
          'We are wet already. We walk.',
          `There is a point at which one cannot get any wetter. After that it is only *weather*, and you hold up your faces. ${Friend} laughs out loud.`,
        ),
      ],
    },
  },
];
