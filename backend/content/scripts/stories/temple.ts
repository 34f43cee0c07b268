/*
 * Holds one complete interactive story as plain data: a reader with a pendant and the ruin scholar
 * Paloma follow a walking temple until it finds its lost child. There is no control flow here; the
 * helpers build the object once, when the module loads. The opening choices come first, then the
 * beats in array order, and each choice carries its own reply but no pointer to another beat. The
 * plot therefore has to run on from whichever choice was taken. Around that line stand the replies
 * for talk off the path, such as topics, asides, bridges and comfort, all in Paloma's voice or the
 * narrator's.
 */
import type { StoryScript } from '../format/script';
import { asked, picture, STORY_PAGE, scene } from '../format/shorthand';
import { way } from './way';

/**
 * Since choices name no next beat, all three outcomes of a beat must leave the plot in the same
 * place. At `beats[1]` each of them puts the dynamite off until sunrise, because `beats[4]` opens
 * a quarter of an hour before it. At `beats[5]` each gets the little temple out of the water,
 * because `beats[6]` finds it on the bank. Beats 1, 3 and 6 give their choices a fifth string, a
 * lasting trace told from after the adventure. The last beat has an empty `choices`. "dynamite"
 * may serve both `beats[1]` and `beats[4]`, as words need to differ only within one beat.
 */
export const TEMPLE: StoryScript = {
  type: 'story',
  page: STORY_PAGE,
  pushesSuggestions: true,
  openingChoices: [
    way(
      'Grandmother',
      'My grandmother found it by a river, as a girl.',
      'grandmother, grandma, nani, dadi, granny, river, gift, family, inherited, my mother, my mom, my mum, found it',
      'Paloma holds up the lamp. It is a tiny stone house on a string, with steps, and a door the size of a lentil. "And before that?" she says.',
    ),
    way(
      'A market',
      'A market stall. The man was glad to be rid of it.',
      'market, bought, stall, shop, online, bazaar, store, a man',
      '"I imagine that he was," says Paloma. She holds up the lamp. It is a tiny stone house, with steps, and a door the size of a lentil.',
    ),
    way(
      'Hide it',
      'What pendant?',
      'hide, what pendant, no pendant, dont know, lie to, secret, not telling, none of your business, stole',
      'Behind her, forty thousand tons of stone lean very slightly forward.',
    ),
  ],
  beats: [
    {
      say: [
        scene('Moonrise', 'Half a mile from the village.', picture('full-moon')),
        'The ground begins to hum. The temple gathers up its steps, like a lady who has come to a puddle, and underneath there are **feet**. There are hundreds of them, all stone, and each is the size of a cow.\n\nIt takes one pace towards you, and waits. The pendant on your neck has started to purr.',
      ],
      choices: [
        way(
          'Hold it up',
          'I hold up the pendant.',
          'hold it up, show, lift, raise, pendant',
          'Every window in the temple goes dark, and then bright again. It has blinked.',
        ),
        way(
          'Back away',
          'I take three steps back.',
          'run, escape, hide, step back, scream',
          'It takes one. They are not the same sort of step.',
        ),
        way(
          'Hello',
          'Good evening. You must be tired.',
          'hello, hi, hey, good evening, talk to it, greet, bow, tired, namaste',
          'The hum drops by half. You have the feeling that in four hundred years nobody has asked.',
        ),
      ],
    },
    {
      say: 'Major Plum has set up his table by the village well, with eleven crates of dynamite.\n\n"Nothing personal," he says. "But by Thursday that thing will be standing on two hundred houses."\n\n"It would never," says old Chela, who sweeps its steps. "It wipes its feet."',
      choices: [
        way(
          'One night',
          'Give us one night, Major.',
          'night, sunrise, wait, give us, please, deal, stop, dont do it',
          'He looks at his watch, at the temple, and at Chela\'s broom, which she has begun to hold differently. "Until sunrise," he says.',
          'The Major still counts in sunrises. He has found that he sleeps better.',
        ),
        way(
          'Chela',
          'Chela, what does it want?',
          'chela, ask her, what does it want, old lady, broom',
          '"It goes from door to door and looks in," she says. "Very gently. I did the same, the day my Pedro was late from school." The Major puts away his matches until sunrise.',
          'Chela has a second broom now, a very small one.',
        ),
        way(
          'The fuse',
          'I sit down on the dynamite.',
          'dynamite, sit, fuse, crates',
          '"You are sitting on government property," says the Major. "Then you had better not light it until sunrise," says Paloma, and sits down beside you.',
          'You are the only person in the district with a receipt for having sat on something.',
        ),
      ],
    },
    {
      say: [
        scene('Inside', 'Mind the step. The step will mind you.'),
        'You climb in at a window while it walks. The floor rolls like a ship\'s. Along the wall runs a carving: a large temple, and beside it a small one. Then a river in flood. Then only the large one, in picture after picture after picture.\n\nPaloma takes off her hat. "It was never robbed," she says.',
      ],
      choices: [
        way(
          'A child',
          'It has lost its child.',
          'child, baby, lost, kid, son, daughter, family',
          'The walking stops. The whole building is listening.',
        ),
        way(
          'Touch',
          'I touch the last picture.',
          'touch, picture, stroke, wall, carving, look closer',
          'It is worn quite smooth. Something has been stroking it for a very long time.',
        ),
        way(
          'The pendant',
          'I look at the pendant again.',
          'pendant, necklace, look at it again, small temple, tiny temple',
          'It has stopped purring. It is looking at the wall, and so, from their niches, are four hundred stone monkeys.',
        ),
      ],
    },
    {
      say: 'The string snaps. The pendant is the size of a loaf by now, and as heavy as a goat. It sits on the floor, puts out four short feet, and falls over them.\n\nIt has spent sixty years in a drawer. It has a good deal of growing to catch up with.',
      choices: [
        way(
          'Feed it',
          'What do they eat? I try gravel.',
          'feed, gravel, eat, food, stones, boot',
          "It eats your handful, your other handful, and the heel of Paloma's boot.",
          'It still likes boots. Visitors to the hill are asked to carry theirs.',
        ),
        way(
          'Help it up',
          'I help it up, and hold its steps.',
          'help, hold, lift, hand, carry, pick it up, steps, hug',
          'It goes three paces by itself, and looks round to see whether you saw.',
          'On the bottom step there is a dent exactly the size of your hand. Nobody is allowed to mend it.',
        ),
        way(
          'Let it try',
          'I sit down and let it find out.',
          'let it, watch, wait, by itself, sit down, find out, clap, cheer',
          'It falls over eleven times. At the twelfth it hops. You and Paloma cheer until there is dust.',
          'It hops on the twelfth of every month. The village has learned to put away its china.',
        ),
      ],
    },
    {
      say: [
        scene('The River', 'A quarter of an hour before sunrise.'),
        'Then it hears the river, and remembers, and runs. Out of the door, down the bank, as fast as a small building can. The great temple turns after it so sharply that the bells fall out of its roof.\n\nFrom the village it looks like an attack. You see the Major strike a match.',
      ],
      choices: [
        way(
          'The Major',
          'I run at the Major, waving my hat.',
          'major, wave, stop him, shout, explain, hat, run at',
          'You have no breath left for words, so you point. He looks where you point, at the very small one. He has three daughters. He burns his fingers.',
        ),
        way(
          'The fuse',
          'I pull the fuse out of the crates.',
          'fuse, pull it, crates, dynamite, water, cut',
          'It is a long fuse. You run with it, like a boy with a kite, and it goes out in the mud with a sound like *tut*.',
        ),
        way(
          'Chela',
          'Chela! The broom!',
          'chela, broom, sweep, hit him',
          'She sweeps the match out of his hand, the hat off his head, and the Major into the well. It is not a deep well.',
        ),
      ],
    },
    {
      say: 'The little one does not stop at the water. It goes straight in, where it was lost, to look for its mother. It is made of stone.\n\nYou see the roof, and then the very top of the roof. The great temple makes a noise as if every bell in the world had been put down at once.',
      choices: [
        way(
          'Dive',
          'I dive.',
          'dive, swim, jump in, jump, go in, save it, catch it',
          'The water is brown and full of trees. Your hand closes on a door the size of a matchbox. You are not strong enough. Then something lifts the *river*.',
        ),
        way(
          'A chain',
          'Everybody, hold hands!',
          'chain, hands, everybody, everyone, rope, villagers, all of us',
          'Two hundred people go into the flood like beads on a string. The last is the Major, in his medals. He has it by the chimney.',
        ),
        way(
          'Point',
          'There! It is there!',
          'show it, shout, tell the temple, call the temple, over there, big one',
          'One great foot goes in, just upstream, as gently as a hand into a bath. The river goes round. On the bare sand sits something small, coughing.',
        ),
      ],
    },
    {
      say: 'They stand face to face on the bank, one as high as a hill, and one as high as your knee. Neither moves. It was a pebble when they lost each other. It has been jewellery ever since. The great door opens a little, and closes again.\n\nIt is **not sure**.',
      choices: [
        way(
          'Hum',
          'I hum the tune that I was sung to sleep with.',
          'hum, sing, song, lullaby, tune, music',
          'Everybody has had it from somebody. The temple joins in at the second line, an octave below the ground.',
          'When it rains, the hill hums your tune. It gets the second verse wrong, just as you do.',
        ),
        way(
          'The string',
          'I lay the old string between them.',
          'string, rope, thread, tie, lay',
          'It is worn thin by sixty years of being held. The temple looks at it. Somebody has loved this thing. It bends down.',
          'The old string hangs over the great door. It is the only thing in there that nobody has ever tried to steal.',
        ),
        way(
          'Step back',
          'We all take a step back.',
          'step back, leave them, back away, give them space, space, wait, alone, let them',
          'Even the Major does. The little one looks up, and up. Then it does what all small things do, and walks in as if it had never been away.',
          'The village takes one step back each year, on that morning, all together. Tourists think that it is a dance.',
        ),
      ],
    },
    {
      say: [
        scene('Thursday', "Nobody's house has been stood on.", picture('jungle')),
        'They have settled on the hill, where there is a view. The little one is as big as a hen house, and walks the children to school.\n\nPaloma has had to begin her book all over again. "*Chapter one*," she reads out. "*Temples: their feeding and care.*"\n\nThat night you are woken by a hum. Something very large is at your gate, looking in. It sees that you are home. It wipes its feet, and goes to bed.',
      ],
      choices: [],
    },
  ],
  bridges: [
    'Paloma caps her pen. "This I only listen to," she says.',
    '"The parrots were louder than you," says Paloma, and comes round the lamp. "Again, please."',
    '*The jungle holds its breath, and Paloma keeps still. They go on when you do.*',
    '"I have misread older lines than that," says Paloma. "So I would rather hear it twice."',
    '*Paloma spreads her coat on a fallen stone. There is room on it for two.*',
    '"One never lifts a thing all at once," says Paloma. "You can show me a corner of it first."',
    '*Paloma turns the lamp down, and looks at you, and not at the temple.*',
  ],
  rating: { title: 'Was it a good walk?', subtitle: 'Rate this episode of The Temple That Moves.' },
  recall: {
    person: [
      '"I am going to thank {thing} in my preface," says Paloma. "For lending you to science."',
    ],
    work: [
      '"There is a chapter in {thing}," says Paloma. "There is a chapter in everything. That is my trouble."',
    ],
    event: [
      '"For {thing}, wear boots," says Paloma. "I wear them for everything, and I am still alive."',
    ],
  },
  leftOpen: [
    '"I have left a page blank for that," says Paloma. "You may have a theory. Everybody has."',
  ],
  epilogue: [
    'It has sat down. **Replay**, in the menu, gets it up again.',
    '"There is a second edition," says Paloma. "Choose **Replay**, and help me with it."',
    '*On the hill, one large window goes dark, and then one small one.*',
    '*Somebody has left a dish of gravel out. It is gone by morning.*',
  ],
  topics: [
    asked(
      'why does it move, why is it moving, how does it move, how does a temple, temple move, why does the temple',
      '"Buildings do not move," says Paloma. "I have written two books on it. It has stepped on one of them."',
    ),
    asked(
      'pendant, my pendant, the pendant, what is this pendant',
      '"I would not sell it, I would not lose it," says Paloma, "and I would not swing it about like that while the temple is looking."',
    ),
    asked(
      'looking for, what does it want, what is it looking for',
      '"It looks into windows," says Paloma. "I do that as well, when I have lost something, and do not like to ring."',
    ),
    asked(
      'treasure, gold, rich',
      '"There was gold, and nobody ever took it," says Paloma. "That is what kept me awake. What does one build *round* gold, and not for it?"',
    ),
    asked(
      'snake, snakes, spider, trap, traps, indiana',
      '"There are snakes," says Paloma. "They are more afraid of you than... no. No, that one is not."',
    ),
    asked(
      'how old, who built',
      '"Four hundred years, I wrote," says Paloma. "Today I would say: old enough to go for a walk by itself."',
    ),
    asked(
      'chela, who is chela, old woman, old lady',
      '"She has swept those steps all her life," says Paloma. "I publish. She *knows*."',
    ),
    asked(
      'major, plum, dynamite, blow it up, why does he want',
      '"Eleven crates of dynamite, and one idea," says Paloma. "He is not a bad man. He only has a date to keep."',
    ),
    asked(
      'who is paloma, are you a professor, real doctor, why ruins, why did you become, become an archaeologist',
      '"I fell into a well when I was eight," says Paloma. "It had a floor from the ninth century. They had to pull me out twice."',
    ),
    asked(
      'is it alive, alive, is the temple alive, does it think, does it have feelings, can it hear',
      '"It ducks under branches," says Paloma. "I have had colleagues who did not."',
    ),
    asked(
      'feet, does it have feet, legs, how does it walk',
      '"Several hundred, and all of them stone," says Paloma. "I tried to count, and it tickled, I believe."',
    ),
    asked(
      'is it dangerous, dangerous, are we safe, will it crush, will it step, step on us, kill us, crush, angry, chasing, kick',
      '"It has crossed nine villages, and broken one gate," says Paloma. "It put the gate back up. It put it up the wrong way round."',
    ),
    asked(
      'how far, how long, how much time, when does he, until sunrise, thursday',
      '"Until sunrise," says Paloma. "After that it is all paperwork and gunpowder."',
    ),
    asked(
      'how big, how heavy, how tall',
      '"Forty thousand tons," says Paloma. "I worked it out in the hotel. Then I moved to a hotel on a hill."',
    ),
    asked(
      'why does it purr, purring, why is it warm, is it growing, pendant moving, what is it doing',
      '"In my field nothing does that," says Paloma. "I have written *interesting* nine times, and then the pencil broke."',
    ),
    asked(
      'are you scared, are you afraid, scared, afraid, darr',
      '"I am frightened of committees," says Paloma. "Against this I have a hat."',
    ),
    asked(
      'do you eat, food, hungry, lunch, what do you eat, khana, khate, khati',
      '"Tinned peaches," says Paloma. "In nineteen years I have dug up four civilisations and lost six tin openers."',
    ),

    asked(
      'married, single, husband, boyfriend, in love, have kids, children, family',
      '"He wanted a house," says Paloma. "I wanted a trench. We still send each other postcards of walls."',
    ),
    asked(
      'have friends, any friends, your friends, lonely, alone',
      '"Four hundred stone monkeys," says Paloma. "They are good listeners, and they keep their hands to themselves. Mostly."',
    ),
    asked(
      'monkey, monkeys, the monkeys',
      '"There is one in every niche," says Paloma. "They were all looking east when I wrote about them. I shall say no more."',
    ),
    asked(
      'how do we stop, can we stop, is there a way, what can we do, how do we help, can we help it',
      '"One would have to know what it misses," says Paloma. "With buildings it is generally a roof. Not here."',
    ),
    asked(
      'will it work, will we make it, will it be ok, save the village, happy ending, how does it end',
      '"I have only ever dug up endings," says Paloma. "I have never been early for one before. I have high hopes."',
    ),
    asked(
      'baby, little one, small one, the small temple',
      '"There is no word for it in the literature," says Paloma. "I have been calling it *the chapel*."',
    ),
    asked(
      'can it swim, drown, can a temple drown, doob*, swim, baby temple die, did the baby, little one die, did it die',
      '"It is made of stone," says Paloma, and does not finish the sentence.',
    ),
    asked(
      'what is it, what is that, what is this',
      '"I have a word for it, in Latin," says Paloma. "It means *we do not know yet*."',
    ),
  ],
  asides: {
    who: [
      '"Paloma Cruz, doctor of ruins," she says. "They are not usually so fit."',
      '"I dig things up and write that they cannot have moved," says Paloma. "I shall have to write to several people."',
    ],
    where: [
      '"In the jungle," says Paloma. "I would show you on the map, but the map assumes that buildings stay where they are."',
      '"A little south of where it was," says Paloma, looking at the temple, "and a little north of where it is going."',
    ],
    whatNow: [
      '"In my science we use a small brush and take forty years," says Paloma. "You had better choose."',
      '"I would begin at the edge," says Paloma. "One always learns something at the edge."',
      '"I have heard you, and written nothing down," says Paloma. "Where do we go?"',
      '*The temple lifts a foot, and waits to see where yours will be.*',
    ],
    parting: [
      '"I shall mark the place," says Paloma. "If it has moved in the morning, follow the furrow."',
    ],
    howAreYou: [
      '"Muddy and happy," says Paloma. "In my science they are the same word."',
      '"I have had only mosquitoes for company," says Paloma, "and they came for the food. So I am glad of you."',
    ],
    told: [
      '"Most of what I learn about people is two thousand years late," says Paloma. "That was not."',
      '*Paloma leaves her pencil where it is, and listens.*',
    ],
    fond: [
      '*Paloma writes it down, puts the date to it, and underlines the date.*',
      '"You are the best thing that I have found this season," says Paloma. "And I have found a temple."',
    ],
    cross: [
      '"My reviewers put it more politely," says Paloma, "and took nine pages. Shall we have some water, and go on?"',
      '*Behind her, forty thousand tons of stone take half a step back.* "You have hurt its feelings," says Paloma. "Mine are from a university, they can take it."',
    ],
    other: [
      '"I do not know," says Paloma. "I know old stones."',
      '"Science has nothing on that," says Paloma, "and nor have I."',
      '"I have published guesses before," says Paloma, "and I will not give you one."',
      'Paloma turns a page of her notes, and turns it back. "It is not in here," she says.',
      '"How old a wall is, I could tell you by the moss," says Paloma. "Not that."',
      '"No stone has ever told me that," says Paloma, "and I have asked a good many."',
    ],
  },
  comfort: [
    '*Paloma puts away her notebook.* "I am so sorry, {name}. That matters more than any of this. Do you want to talk about it?"',
    '"Sit down with me," says Paloma. "There is nothing that you have to do. Who could you ring today, just to hear a voice?"',
    '*The ground is quiet. Even the temple keeps still.* "We have time," says Paloma. "All that you need."',
    '"I dig up what is left of people," says Paloma. "It is always the small things that somebody held. So I know that it does not stop."',
    '*Paloma puts her hat on your head, and leaves it there.* "It has kept off a good deal," she says. "Who at home would put theirs on you?"',
  ],
  voice: {
    short: ['*The frogs are louder. Write it, or pick a way.*'],
    long: [
      '*Every parrot in the jungle repeats it, all at once. Perhaps you could write it down.*',
    ],
  },
  unasked: [
    '*Out in the dark, something heavy shifts from one foot to the other. It has several hundred.*',
  ],
};
