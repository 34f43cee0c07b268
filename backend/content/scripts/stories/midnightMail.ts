/*
 * Holds a complete interactive train story as plain data, with no control flow of its own. The
 * calls to way, asked, scene and picture run once, when the module loads, and their results are
 * placed in one exported object that all importers share, so a change made to it at run time would
 * show everywhere. The main path is the ordered list of beats, entered after a set of opening
 * choices and closed by a beat with no choices. Around that path sit replies that belong to no
 * single beat: topics, asides, comfort, bridges and epilogue lines.
 */
import type { StoryScript } from '../format/script';
import { asked, picture, STORY_PAGE, scene } from '../format/shorthand';
import { way } from './way';

/**
 * Choices name no target beat, so each reply must leave the tale where the next beat picks it up.
 * All three replies about the cloves point to the dining car, because the following scene opens
 * there; all three at the red lamp must let the train run on, because the next beat has the
 * junction already passed. Counts must agree too: eight sleepers give to the hat, and with the
 * reader that makes the nine who meet each winter, matching Pillai's "Nine, with you". Keyword
 * lists are single comma-separated strings, so a comma always splits a phrase. Keep {thing}
 * verbatim in recall lines.
 */
export const MIDNIGHT_MAIL: StoryScript = {
  type: 'story',
  page: STORY_PAGE,
  pushesSuggestions: true,
  openingChoices: [
    way(
      'Count again',
      'Have you counted me, Mr. Pillai?',
      'count, counted me, number, recount, passengers',
      'He counts you again, tapping your hat. "Nine, with you. And ten, with whoever has just sneezed."',
    ),
    way(
      'A coat',
      'A coat on a hook, with boots under it.',
      'coat, boots, shoes, hook, jacket, legs, feet',
      'Pillai shuts his eyes for a moment. "I hung that coat there myself," he says. "There were no boots."',
    ),
    way(
      'Nothing',
      'Nothing. But somebody has eaten my bun.',
      'nothing, bun, food, didnt see, was asleep, sleeping, no idea',
      '"Then it is no ghost," says Pillai, with some relief. "I have had ghosts. They only want to talk."',
    ),
  ],
  beats: [
    {
      say: [
        scene('The Midnight Mail', 'Car three, twenty past eleven.', picture('night-train')),
        'The coat by the door hangs very still. Below it is a pair of boots, quite small, and they do not reach the floor. One of them is swinging.\n\n"I shall read the timetable," murmurs Pillai, "and you will be natural."',
      ],
      choices: [
        way(
          'A bun',
          'I hold out half a bun and look the other way.',
          'bun, food, bread, biscuit, snack, feed, share, chips',
          'A hand comes out of the sleeve and takes the half that you were keeping.',
          'Every new year a parcel comes from a bakery in the hills. It always holds a bun and a half.',
        ),
        way(
          'Hello',
          'Good evening, coat.',
          'hello, hi, hey, say hello, good evening, talk to it, who are you, who is there, come out',
          '"Good evening," says the coat, after some thought. "I am luggage."',
          'You have never since passed a coat on a hook without saying good evening. Twice, it has answered.',
        ),
        way(
          'Read aloud',
          'I sit down beside it and read out the cricket.',
          'read, cricket, newspaper, news, sit beside',
          'You stop just before the end. "Who *won*?" says the coat.',
          'Somebody posts you the cricket pages, every week, with the result cut out.',
        ),
      ],
    },
    {
      say: 'She is called Tulsi, she is seven, and she is covered in stamps. A label round her neck says: **Mr. R. Nair, Lamp House, Kanthal. LIVE. THIS WAY UP.**\n\n"A ticket asks who you are with," she says. "A parcel just goes. But a man got on after me. He smells of cloves."',
      choices: [
        way(
          'Sniff',
          'I walk down the train and breathe in.',
          'sniff, smell, nose, breathe, walk, search, look for him',
          "Coal. Wet wool. Somebody's feet. And then, from the dining car, cloves.",
        ),
        way(
          'Ask why',
          'Why would anybody follow a parcel?',
          'ask her, grandfather, tell me more, why would, why is he, what does he want, why follow',
          '"For my grandfather\'s house. It comes to me if I get there, and to my uncle if I do not. He pays the man." You find the man in the dining car, in a cloud of cloves.',
        ),
        way(
          'Ask Pillai',
          'Mr. Pillai, who eats cloves on this train?',
          'ask pillai, ask the conductor, who eats, passenger list, pillai knows, list',
          'He need not look at his list. "Berth six. He says that it is toothache. He is in the dining car, eating toffee."',
        ),
      ],
    },
    {
      say: [
        scene('The Dining Car', "One o'clock. The soup leans on the bends."),
        'He calls himself Mr. Lobo, and deals in seeds. Under his saucer lies a telegram, which you can read upside down: **JUNCTION AT THREE. MEN ON PLATFORM. TAKE GIRL OFF QUIETLY.**\n\n"Do you play cards?" asks Mr. Lobo.',
      ],
      choices: [
        way(
          'Play',
          'I play, and lose as slowly as I can.',
          'play, cards, game, lose, distract, win, poker, rummy',
          'By half past two he owns your watch, your umbrella, and quite the wrong idea of you.',
          'Mr. Lobo still has your umbrella. It leaks. You knew that.',
        ),
        way(
          'Spill',
          'I spill the soup. All of it.',
          'spill, soup, throw, steal it, steal the telegram, take the telegram, pour',
          'While three waiters are drying him, the telegram goes up your sleeve. It is mostly soup now, but legible.',
          'The dining car has named a soup after you. It is served from a safe distance.',
        ),
        way(
          'Tell him',
          'I tell him that I can read upside down.',
          'tell him, upside down, confront, i can read, accuse, we know, show him',
          '"Then you know how it ends," he says pleasantly. One should never say that to a reader.',
          'You read everything upside down now. It has made you good at menus, and at people.',
        ),
      ],
    },
    {
      say: [
        scene('The Mail Van', 'A quarter to three.'),
        'Pillai opens the Book of Rules on a sack. He has carried it for forty years, and it has never been needed until tonight.\n\n"Rule forty," he reads. "**A stamped article belongs to nobody but the one whose name is on it.** Not to an uncle. Not to a seed merchant." He counts her stamps, and his face falls. "She is two annas short."',
      ],
      choices: [
        way(
          'My letter',
          'I peel the stamp off my own letter.',
          'letter, my stamp, my own stamp, peel, my pocket',
          'You have carried that letter for a year without posting it. Now you will have to say it aloud.',
          'You said aloud what was in the letter. The answer was yes. It had been yes for a year.',
        ),
        way(
          'A collection',
          'We pass a hat round the sleepers.',
          'collect, ask everyone, ask people, passengers, money, hat, donate, borrow, sleepers, pay, collection',
          'Eight people in nightcaps search their pockets. A judge gives the stamp off his own memoirs.',
          'Nine people meet in car three every winter, in nightcaps. They say that it is about the railway.',
        ),
        way(
          'Weigh her',
          'Weigh her again, without the boots.',
          'weigh, scale, boots, shoes, socks, lighter, without her',
          'Pillai sets her on the scales in her socks. "Correct postage," he says, and has to blow his nose.',
          'The boots went on as a separate parcel. They arrived first.',
        ),
      ],
    },
    {
      say: 'The whistle screams. At the junction a red lamp is up, and four men are standing on the platform where nobody ever stands. A train has to stop for a red lamp.\n\n"Unless," says Pillai, turning pages so fast that they tear. "Unless, unless, unless."',
      choices: [
        way(
          'The hook',
          'Does the Mail not pick up its bags at full speed?',
          'hook, bags, full speed, dont stop, catch, grab',
          '"Rule nine!" The hook swings out. It takes one bag, two bags, and the hat of the largest man.',
        ),
        way(
          'The lamp',
          'That lamp is wrapped in toffee paper.',
          'lamp, light, toffee, paper, fake, red, green, throw',
          'Pillai throws the Book of Rules at it. The paper tears, and the lamp behind it is as green as a lime.',
        ),
        way(
          'The driver',
          'I climb forward and tell the driver.',
          'driver, engine, faster, tell the driver, go forward, steam',
          'She is a small lady in very large gloves. "They want to stop the *mail*?" she says. She does not raise her voice. She raises the steam.',
        ),
      ],
    },
    {
      say: 'The junction goes by like a slap. Then the lamps in the van go out, and there is a smell of cloves.\n\n"It is one parcel," says Mr. Lobo in the dark. "One always gets lost."',
      choices: [
        way(
          'Hide her',
          'I put her in a mailbag and pull the string.',
          'hide, mailbag, bag, sack, cover her, suitcase',
          'There are sixty bags, and they are all alike. He opens the first. It is the one with the bees.',
        ),
        way(
          'The rule',
          'Read him rule forty, Mr. Pillai. Loudly.',
          'rule, rule forty, read, book, police, police is coming',
          "Pillai reads it with forty winters in his voice. At the words *seven years' hard labour*, the smell of cloves gets off.",
        ),
        way(
          'Stamp him',
          'I put a stamp on Mr. Lobo.',
          'stamp, greenland, post him, mail him, stick',
          'Once he is stamped he is mail, and mail goes where it says. In the dark you took the one for Greenland.',
        ),
      ],
    },
    {
      say: [
        scene('Before Sunrise', 'Kanthal. The train does not stop at Kanthal.'),
        'It never has. It throws the mail on to a heap of straw, at forty miles an hour. Beside the straw stands an old man with a lantern, who has met this train every morning for a month.\n\nTulsi looks at the straw, and takes hold of your hand.',
      ],
      choices: [
        way(
          'Jump',
          'We jump together.',
          'jump, together, hand, hold her hand, straw, leap',
          'You are in the air for about a week. After that there is a great deal of straw.',
        ),
        way(
          'The cord',
          'Just this once, Mr. Pillai. Pull the cord.',
          'cord, stop the train, brake, emergency, pull, chain',
          'He has polished that cord for forty years. He pulls it like a man ringing in the new year.',
        ),
        way(
          'The hook',
          'We hang her on the mail hook, this way up.',
          'hook, hang, swing, lower her',
          'She sails out over the morning like a small queen. You sail after her, because you forgot to let go.',
        ),
      ],
    },
    {
      say: [
        scene('Delivered', 'One parcel, undamaged.', picture('sunrise-land')),
        'The old man signs for her. He has to do it three times, because the ink keeps running.\n\nFar down the line, Pillai counts his passengers and finds that he is one short. Then he sees who is standing in the straw with one shoe on, and takes off his cap.',
      ],
      choices: [],
    },
  ],
  bridges: [
    'Pillai shuts the Book of Rules on his finger. "I am listening," he whispers.',
    '"The wheels were rather loud just there," says Pillai, and closes the window.',
    '*The train runs on by itself for a while. Nobody hurries you.*',
    '"I should not like to answer the wrong passenger," says Pillai. "Tell me once more, in your own time."',
    '*Pillai hangs a small sign on the door of the compartment. It says* Engaged.',
    '"There is no timetable for this part," says Pillai. "Take as many stations as you need."',
    '*Pillai takes the seat opposite, and puts his lamp on the floor, so that it does not dazzle you.*',
  ],
  rating: {
    title: 'How was the journey?',
    subtitle: 'Mr. Pillai will pin your stars to the notice board.',
  },
  recall: {
    person: [
      '"There is a seat free for {thing}," says Pillai. "By the window. I always keep one back."',
    ],
    work: [
      '"I had a cousin who tried {thing}," says Pillai. "He came back to the railway. It was quieter."',
    ],
    event: ['"We shall be on time for {thing}," says Pillai, and winds his watch to make sure.'],
  },
  leftOpen: ['"It was not on this train," says Pillai. "It may have gone by road."'],
  epilogue: [
    'All change. **Replay**, in the menu, brings the train back to the tunnel.',
    '"We run every night," says Pillai. "**Replay** is a valid ticket."',
    '*A postcard comes from Kanthal. It is mostly stamps.*',
    '*The platform is empty, apart from a very small boot.*',
  ],
  topics: [
    asked(
      'tenth passenger, who is the tenth, one too many, who is the passenger, ten passengers, extra passenger',
      '"If I knew that, I could sell him a ticket," whispers Pillai. "It is not the company that troubles me. It is the *arithmetic*."',
    ),
    asked(
      'ghost, ghosts, haunted',
      '"We carry two, on Thursdays," says Pillai. "They are no trouble. They have season tickets."',
    ),
    asked(
      'where does this train, where is the train, train going, next station, next stop, where are we going',
      '"To Kanthal, by way of the dark," says Pillai. "There is a stop for tea. There is always a stop for tea."',
    ),
    asked(
      'what did i see, i see',
      '"You sat facing the door," murmurs Pillai. "I rather counted on you. I have been counting on everybody, all night."',
    ),
    asked(
      'ticket, my ticket',
      '"Yours is in order," says Pillai. "I punched it in the shape of a heart. The machine is worn, do not read anything into it."',
    ),
    asked(
      'food, dinner, hungry, bun',
      '"There is soup, and there was a bun," says Pillai, and looks sadly at the crumbs.',
    ),
    asked(
      'who is tulsi, tulsi, the girl, how old is she',
      '"Seven years, and eleven stamps," whispers Pillai. "She has been no trouble at all. Most parcels rattle."',
    ),
    asked(
      'is that a person, is it a person, a child, who is in the coat, in the coat, whose boots, who is hiding, small boots',
      '"The boots are a size two," murmurs Pillai. "The railway has no rule for a coat with a size two in it."',
    ),
    asked(
      'who is lobo, mr lobo, lobo, cloves, who smells, is he following, following the',
      '"He says that he deals in seeds," whispers Pillai. "He tips too well. In my experience one should watch that."',
    ),
    asked(
      'uncle, who is the uncle, her grandfather, grandfather, nair, why is she alone, her parents, grandpa, her mom, her mum, her mother',
      '"The label says *Mr. R. Nair*," whispers Pillai. "The railway asks no more than that. I have been wondering about it since the tunnel, all the same."',
    ),
    asked(
      'can you post a person, post a child, is that legal, allowed, send a child, being posted, posted, post myself, stamps, like a parcel, post a kid, post a girl',
      '"There was a goat, in my second year," says Pillai. "After that they changed the rule about goats. Nobody thought of anything else."',
    ),
    asked(
      'book of rules, the rules, which rule, what rule',
      '"Four hundred pages," says Pillai. "Rule one is *Remain calm*. Rule two is longer."',
    ),
    asked(
      'how long, how much time, when do we arrive, what time, are we late',
      'Pillai does not look at his watch. "We are on time," he says. "I would have felt it."',
    ),
    asked(
      'is it dangerous, dangerous, are we safe, will he hurt, call the police, police, grab her, following her',
      '"I have a whistle, a lamp, and forty years," says Pillai. "I have put off larger men for smoking."',
    ),
    asked(
      'are you scared, are you afraid, scared, afraid, darr',
      '"A little," whispers Pillai. "I have put it in the luggage van, until we arrive."',
    ),
    asked(
      'do you sleep, ever sleep, are you tired, sote, soti, neend',
      '"By day, with the curtains drawn," says Pillai. "I cannot do it without the noise. My wife shakes the bed."',
    ),
    asked(
      'married, your wife, single, family, have kids, children',
      '"My wife and I meet on Sundays," says Pillai. "After thirty-six years we still have things to say. I recommend the night shift."',
    ),

    asked(
      'why this job, like your job, become a conductor, always a conductor, love trains',
      '"As a boy I wanted to drive," says Pillai. "Then I noticed that the driver sees the line, and the conductor sees the people."',
    ),
    asked(
      'tea, chai, coffee, what do you eat, do you eat',
      '"Tea comes at the second station, through the window," says Pillai. "One has ninety seconds. I have seen people propose in less."',
    ),
    asked(
      'the elephant, why were you late, late once',
      '"She was asleep on the line," says Pillai. "She was holding a calf. One does not blow a whistle at that."',
    ),
    asked(
      'who else is on the train, other passengers, who are the passengers, the judge',
      '"A judge, a bride, two brothers who do not speak, and a gentleman with bees," whispers Pillai. "It is a quiet night."',
    ),
    asked(
      'will we make it, will she make it, will she get there, how does it end, happy ending',
      '"The Mail has always arrived," says Pillai. "It is the whole idea of it."',
    ),
    asked(
      'junction, four men, the men, on the platform',
      '"Nobody has ever waited at that junction," says Pillai. "There is only a bench, and it faces the wrong way."',
    ),
    asked(
      'stop the train, the chain, the cord, chain, cord',
      '"One pulls the cord for a fire, a birth, or a cow," says Pillai. "I polish it every Sunday. Nobody has pulled it yet."',
    ),
    asked(
      'old man, with the lantern, who is waiting',
      '"He has met this train every morning for a month," says Pillai. "I have waved. He has only ever looked at the mail."',
    ),
    asked(
      'straw, jump, forty miles',
      '"The mail has landed on that straw every morning for years," says Pillai. "It has never once complained."',
    ),
  ],
  asides: {
    who: [
      '"Pillai, conductor," he whispers. "Forty years on this train, and late once. There was an elephant."',
      '"I am the Midnight Mail, in a manner of speaking. The engine only pulls it."',
    ],
    where: [
      '"On the night line to Kanthal," says Pillai. "Mind the bucket."',
      '"Between two stations. In my experience, it is where most things happen."',
    ],
    whatNow: [
      '"The Book of Rules leaves it to the passenger," says Pillai. "I have always thought that brave of it."',
      '"I should do the kindest thing that fits through a door."',
      '"I have heard you," whispers Pillai. "Which way would you like to travel?"',
      '*Pillai holds the door with one hand, and his cap with the other. After you.*',
    ],
    parting: ['"I shall wake you at your station," says Pillai. "I always do."'],
    howAreYou: [
      '"On time," says Pillai. "It is the only way that I know how to be."',
      '"My feet are tired, and my whistle is clean," says Pillai. "Few passengers ask. Thank you."',
    ],
    told: [
      '"I shall remember that," whispers Pillai. "I shall not put it on your ticket."',
      'Pillai takes his hand off the door, and stays to hear the rest.',
    ],
    fond: [
      '*Pillai straightens his cap, and then yours.* "The railway is very pleased to hear it," he says.',
      '"In forty years," says Pillai, "I have been thanked four times, and once by mistake. I shall write this down."',
    ],
    cross: [
      '"Complaints are accepted in car one," whispers Pillai. "But it is a long way, and they have only a pencil. Will you tell me instead?"',
      '"We are a slow train," says Pillai, "and it is late. Shall I ask the driver to get on with it?"',
    ],
    other: [
      '"I regret to say that I do not know," whispers Pillai. "I know timetables."',
      'Pillai looks it up under four different letters, and shuts the book. "It is not provided for."',
      '"The railway does not guess," says Pillai. "It would be late everywhere."',
      '"When we reach Kanthal, I could tell you to the minute," says Pillai. "Not that, I am afraid."',
      '"In forty years nobody has told me that," says Pillai, "and people tell a conductor a good deal."',
      '"The stationmaster would pretend to know," says Pillai. "I do not know, and I say so."',
    ],
  },
  comfort: [
    '*Pillai closes the Book of Rules and takes off his cap.* "I am very sorry to hear it. The train can wait. Will you tell me?"',
    '*Pillai sits down opposite, which he never does on duty.* "You need not travel with that alone. Is there somebody at home whom you could tell?"',
    '"Stay as long as you like," says Pillai gently. "Nobody will ask for your ticket."',
    '*Pillai brings tea, in a glass, in the good holder.* "There is no rule for that," he says. "So one does what one would do for one\'s own."',
    '"People get on with heavier things than luggage," says Pillai. "I never ask them to put those in the van. Who will be at the station for you?"',
  ],
  voice: {
    short: ['*The wheels are too loud. Write it, or pick a way.*'],
    long: [
      '"I heard it all but the words," says Pillai. "Would you write it on the back of your ticket?"',
    ],
  },
  unasked: ['*In the luggage net above you, something sneezes.*'],
};
