/*
 * Holds one complete interactive story as plain data: the reader and the clock keeper Odile use a
 * hidden extra hour to undo a mayor's theft of other people's sleep. The helpers build the object
 * once, at module load, and nothing here reads or changes it afterwards. Opening choices lead into
 * a single row of beats, so a choice colours the telling without branching it. The topics, asides,
 * bridges and comfort lines answer a reader who leaves that row, and they share facts with the
 * beats, so a change to the plot usually means a change in them too.
 */
import type { StoryScript } from '../format/script';
import { asked, picture, STORY_PAGE, scene } from '../format/shorthand';
import { way } from './way';

/**
 * Each beat relies on the one before, whichever choice was taken. All three outcomes of `beats[4]`
 * send the sleepers home and all three of `beats[5]` stop the wheel, so `beats[6]` can open with
 * the stolen nights already loose. Figures recur and must agree: the nine years on the cards
 * return in `beats[6]` and in two topics, and the new wheel of the "Gears" opening is why a topic
 * counts 407 wheels and not 406. "climb" serves the opening, `beats[0]` and `beats[2]`, which is
 * allowed because they are separate moments. `{thing}` in `recall` is a placeholder, so its
 * spelling has to stay.
 */
export const THIRTEENTH_HOUR: StoryScript = {
  type: 'story',
  page: STORY_PAGE,
  pushesSuggestions: true,
  openingChoices: [
    way(
      'Gears',
      'The gears. Somebody had to build that hour in.',
      'gear, clock, machine, wheel, tower, engine, climb',
      "You climb. Among Odile's brass wheels turns one that she has never oiled. It is quite new, it has thirteen teeth, and it is stamped **PYM**.",
    ),
    way(
      'Footprints',
      'The footprints. A thief must walk home.',
      'footprint, footstep, follow, steps, thief, shoes, track',
      'There are hundreds of them, all in step, and all in slippers. "That is no burglar," says Odile. "That is a *procession*."',
    ),
    way(
      'Pigeons',
      'The pigeons. We cannot just leave them up there.',
      'pigeon, bird, free them, save the',
      'Odile unhooks the lowest and hangs it over her arm like a handbag. "For luck," she says.',
    ),
  ],
  beats: [
    {
      say: [
        scene('Thirteen', 'It lasts as long as any other hour.', picture('clock-tower')),
        'Then you see them. Down Clock Street comes half the town, in nightshirts, with its eyes shut. The baker. The schoolmaster. Your own landlady, in curlers. They are walking in step, and they are fast asleep.\n\n"He is not after the silver," says Odile slowly.',
      ],
      choices: [
        way(
          'Join them',
          'I shut my eyes and fall in behind.',
          'join, eyes, fall in, pretend, sleepwalk, walk with, blend in',
          'It is horribly restful. Odile leads you by the sleeve, so that you do not really drop off.',
        ),
        way(
          'Wake her',
          'I try to wake my landlady.',
          'wake, landlady, shake, slap, shout, call her',
          '"Rent is on Friday," she says clearly, and walks round you. Nothing will wake her until the hour is over.',
        ),
        way(
          'The roofs',
          'We follow them over the roofs.',
          'roof, rooftop, climb, jump',
          'You run past smoke that stands still, and a cat stopped in the middle of a leap. Odile turns it a little, towards the cushion.',
        ),
      ],
    },
    {
      say: "They file in at the gate of Pym's Patent Works. Over it stands **MAKE THE MOST OF YOUR TIME**. Each puts a card into a slot, *clack*, works for an hour at a bench, and goes home more tired than before. By the cards, it has been going on for nine years.\n\nYou had thought that everybody over thirty felt like that.",
      choices: [
        way(
          'My card',
          'Is there a card with my name on it?',
          'card, my name, check',
          'There is. It has never been stamped. "Your watch stopped years ago," says Odile. "Mine is always oily. He cannot set us."',
          'You have never had your watch mended. People say that you are late. You know better.',
        ),
        way(
          'The baker',
          'I put my coat round the baker.',
          'baker, coat, cover her, warm, help her, hug, blanket',
          'She smiles in her sleep. Her hands do not stop. You see Odile write down *nine years*, and underline it until the pencil breaks.',
          'The baker found a strange coat on her shoulders that morning. There is a warm loaf on your step each day, and she has never said why.',
        ),
        way(
          'The benches',
          'What are they making?',
          'making, bench, what do they make, look at the tray, tin, steal one, take one',
          'Odile lifts one out of the tray. It is small and bright, and it ticks. "It is a *minute*," she says.',
          'You carry one bright minute in your pocket. You are saving it, and you know for whom.',
        ),
      ],
    },
    {
      say: "The minutes are packed by sixties into tins, and the tins go up in a lift to the top floor, where a light is on. Mayor Pym has been mayor for as long as anybody's grandmother can remember. He does not look a day over fifty.",
      choices: [
        way(
          'In a tin',
          'We go up as a delivery.',
          'tin, box, delivery, lift, elevator, hide in',
          'It is a tight fit, and you come out younger. Odile loses a wrinkle of which she had been fond.',
        ),
        way(
          'Inspectors',
          'We walk in and say that we are inspectors.',
          'inspector, front door, pretend, disguise, walk in, lie to, door, bluff',
          'The doorman is asleep, like the rest. But he salutes, and one feels the better for it.',
        ),
        way(
          'The pipe',
          'Up the drainpipe.',
          'pipe, drainpipe, climb, window, rope, wall',
          'It is the first time that Odile has climbed anything without oiling it first. She apologises to it all the way.',
        ),
      ],
    },
    {
      say: [
        scene('The Top Floor', 'Twenty minutes left.', picture('city-at-night')),
        '"They would only have *slept*," says Mayor Pym. He opens a tin, as one opens sardines, and eats a minute. "What will you take to go away? I have some lovely summers."',
      ],
      choices: [
        way(
          'Refuse',
          'They are not yours to give.',
          'refuse, not yours, no deal, stealing, give them back, stop it, fight',
          '"Nobody has ever missed them," says Pym. "*Everybody* has," says Odile. "They just thought that it was them."',
          'People in the town have stopped saying that they are tired. They say good morning, and mean the morning.',
        ),
        way(
          'Ask',
          'What have you done with so much time?',
          'what have you done, why did you, why do you need, what for, ask him, question',
          'He begins to answer. He looks round at the desk, and the files, and ninety years of letters about drains. "I was going to learn the flute," he says.',
          'Mayor Pym has taken up the flute. He is very bad, and has never been so happy. The neighbours have given up one minute a day.',
        ),
        way(
          'The label',
          'I take a tin and read out the label.',
          'label, read, tin, look at the, open',
          '"*Property of Margot, baker. She would have dreamt of the sea.*" Pym stops chewing. He had never read the labels.',
          'The baker has seen the sea. She went on a Tuesday. She says that it was just as she had not dreamt it.',
        ),
      ],
    },
    {
      say: 'He pulls a lever all the same, and the lift drops away.\n\n"When the hour ends, whoever is not in bed stays between the strokes for good," he says. "You might have thought of that." Through the floor come the sounds of three hundred people, hard at work, with nine minutes to get home.',
      choices: [
        way(
          'The whistle',
          'I pull the factory whistle.',
          'whistle, bell, horn, alarm, noise, siren, loud',
          'They down tools as one. Nothing on earth can keep people at a bench once that whistle has gone.',
        ),
        way(
          'Bread',
          'Odile, light the oven. Burn some toast.',
          'bread, toast, oven, smell, breakfast, bake, food',
          'The smell goes down through the building. Three hundred sleepers turn round and head for breakfast.',
        ),
        way(
          'Sing',
          'I sing the song that they all had as children.',
          'sing, song, music, lullaby, childhood',
          'You do not know the second verse. They do. They sing it all the way home, and shut the doors behind them.',
        ),
      ],
    },
    {
      say: 'That leaves the wheel with thirteen teeth, spinning in the tower like a saw. When it stops, all that he has hoarded will go off at once.\n\nOdile has put down her oil can. "Eleven years I have kept this clock running," she says. "I never once asked it where to."',
      choices: [
        way(
          'Odile',
          'It is your clock. You do it.',
          'odile, your clock, you do it, she should, her clock, let her, you stop it',
          'She takes hold of the wheel as one takes a child by the ear. "*No*," she says. It stops.',
        ),
        way(
          'My watch',
          'I jam it with my dead watch.',
          'watch, jam, block',
          'The watch ticks, for the first time in years. It ticks once. The wheel screams, and stands.',
        ),
        way(
          'A pigeon',
          'There is a pigeon by the window. May I?',
          'pigeon, bird',
          'It goes into the wheel beak first, as stiff as a spanner, and holds. It will never know. You will buy it corn for the rest of its life.',
        ),
      ],
    },
    {
      say: 'Nine years of stolen nights go up over the roofs, like a bottle that somebody has shaken. It is a great deal of time, and it has to go somewhere. It hangs there, golden, and waits to be told.',
      choices: [
        way(
          'Give it back',
          'To each what was taken from them.',
          'give it back, return, each, their own, owners, to the people, everyone gets, fair',
          'It comes down like snow, and knows every address.',
          'Now and then, for no reason, somebody in town finds an hour that they had not counted on. Nobody has ever handed one in.',
        ),
        way(
          'A holiday',
          'All at once, for everybody together.',
          'holiday, party, vacation, together, festival, day off, sleep, rest',
          '"A *holiday*," breathes Odile. The town has not had one since Pym was made mayor.',
          'The holiday is on no calendar. But the town keeps the photographs, and in all of them everybody is laughing.',
        ),
        way(
          'The young',
          'To the children. They have been waiting for someone to play.',
          'children, kids, young, play, school, summer, babies',
          'It pours down the chimneys of the nurseries. Next day, three hundred parents are asked whether they are busy, and find that they are not.',
          'There is a rope swing now on every lamp post in Clock Street. The lamplighter uses them to get about.',
        ),
      ],
    },
    {
      say: [
        scene(
          'Between Tuesday and Wednesday',
          'There were nine days in between, that week.',
          picture('sunrise-town'),
        ),
        'People slept for the first two. Then they got up, one after another, and did what they had always meant to do.\n\nThe clock strikes twelve now, and stops. Odile counts every time. On the roof a pigeon lands, looks at the sun, and then, very hard, at you.\n\n"Have you an hour?" says Odile. And you have.',
      ],
      choices: [],
    },
  ],
  bridges: [
    'Odile puts down the oil can. "Now it is quiet enough," she says.',
    '"I heard the tick, and not the tock," says Odile. "Let me have the other half."',
    '*The hands of the clock stand still. They will move when you do.*',
    '"I do not turn a wheel before I know what it drives," says Odile. "So I am listening."',
    '*Odile wipes her hands, and sits down on the step below yours.*',
    '"This hour belongs to nobody," says Odile. "You may have as much of it as you want."',
    '*Odile lays her ear, which knows every squeak in the tower, on the side where you are.*',
  ],
  rating: {
    title: 'Was it time well spent?',
    subtitle: 'Rate this episode of The Thirteenth Hour.',
  },
  recall: {
    person: [
      '"We could spend a minute of this on {thing}," says Odile. She waits for it to pass. "There."',
    ],
    work: ['"Does {thing} leave you any time?" says Odile. "I could let out the seams."'],
    event: [
      '"I will have the clock go slowly for {thing}," says Odile. "Nobody will notice. They never do."',
    ],
  },
  leftOpen: ['"We ran out of hour before that," says Odile.'],
  epilogue: [
    'It is past twelve. **Replay**, in the menu, strikes thirteen.',
    '"I left one tooth on that wheel," says Odile. "In case you choose **Replay**."',
    '*Tick. A long, comfortable pause. Tock.*',
    '*Far below, somebody is practising the flute, with more love than skill.*',
  ],
  topics: [
    asked(
      'pym',
      '"You will have voted for him," says Odile. "Everybody has. One does it half asleep."',
    ),
    asked(
      'why did time, time stop, why is everyone frozen, frozen, everybody frozen, can i move, can we move, i move, not frozen',
      '"Your watch is dead, and my hands are oily," says Odile. "I think that the hour simply could not get hold of us."',
    ),
    asked(
      'who built, who is robbing, rob the town, robbing, thief',
      '"Somebody with a good lathe and a bad conscience," says Odile. "The lathe I could introduce you to."',
    ),
    asked(
      'pigeon, pigeons',
      '"I dust them," says Odile. "One cannot just leave them hanging there and do nothing for them."',
    ),
    asked(
      'how long, when does it end, thirteen, thirteenth hour, extra hour',
      '"An hour," says Odile. "I know, it sounds simple. I have been in it for forty minutes, and it is still a quarter past."',
    ),
    asked(
      'clock, the clock, how does the clock',
      '"She has four hundred and six wheels," says Odile. "I know them all by their squeak. Since Monday there are four hundred and seven."',
    ),
    asked(
      'who is pym, the mayor, mayor',
      '"He opens every bazaar," says Odile. "He looks at his watch, and then at the people, in the same way."',
    ),
    asked(
      'who are they, the people, why are they walking, sleepwalking, are they asleep, why are they asleep, zombie, landlady, my boss, zinda',
      '"They went to bed at ten," says Odile. "By rights they should be in it."',
    ),
    asked(
      'why only us, why are we awake, why am i awake, why me, only us, only two',
      '"My watch runs on oil, and yours does not run at all," says Odile. "I would not boast of either in daylight."',
    ),
    asked(
      'how far, is it far, where do they go, where are they going',
      '"To the end of Clock Street," says Odile. "It takes ten minutes, or none, as you like to look at it."',
    ),
    asked(
      'is it dangerous, dangerous, are we safe, get stuck, stuck here, stay here forever, trapped, caught, blow up, explode, phas*',
      '"Be home before it strikes," says Odile. "What is between the strokes when it closes stays there. I once lost a sandwich like that."',
    ),
    asked(
      'what happens when, when it ends, when the hour ends',
      '"It closes like a drawer," says Odile. "One does not want to have one\'s fingers in it."',
    ),
    asked(
      'are you scared, are you afraid, scared, afraid, heights, darr',
      '"Of cuckoo clocks," says Odile. "You never know when."',
    ),
    asked(
      'do you eat, food, hungry, sandwich, tea, khana, khate, khati',
      '"Bread and cheese, at a quarter past everything," says Odile.',
    ),
    asked(
      'do you sleep, ever sleep, tired, sote, soti, neend',
      '"Between the half and the quarter," says Odile. "I have slept for eleven years in pieces of fifteen minutes. They fit together quite well."',
    ),
    asked(
      'married, single, boyfriend, husband, in love, family, kids',
      '"I nearly married a sundial maker," says Odile. "He was lovely, and no use at all in the evening."',
    ),

    asked(
      'how did you become, always oil, why do you oil, your job, like your job',
      '"I came up to complain about the noise," says Odile. "I had a handkerchief with me, and there was a squeak."',
    ),
    asked(
      'can we use it, do anything, steal something, free time, extra time, what would you do with, do with an hour',
      '"I have always wanted to read the last chapter first," says Odile. "With an hour extra, nobody would know."',
    ),
    asked(
      'how old are you, how old',
      '"I do not count in years," says Odile. "I have changed the mainspring twice."',
    ),
    asked(
      'can we wake, wake them up, why not wake, call the police, police, tell someone, wake a sleepwalker, sleepwalker',
      '"The constable is third from the left," says Odile. "In the striped nightshirt. He has his whistle in his mouth."',
    ),
    asked(
      'stop the clock, stop it, is there a way, how do we stop, turn it back, go back in time, time travel',
      '"Any wheel can be stopped," says Odile. "You only have to find out which one is doing it on purpose."',
    ),
    asked(
      'will it work, will we make it, going to make it, in time, happy ending, how does it end',
      '"She has been right twice a day even when she stood still," says Odile. "I like our chances better than that."',
    ),
    asked(
      'how many years, nine years, how long has he',
      '"By the cards, nine years," says Odile. "The baker has been tired for nine years. She had thought that it was the flour."',
    ),
    asked(
      'taste, a minute taste, eat a minute, what does a minute, minutes',
      '"Like the last bit of a Sunday," says Odile. "I only licked the tin."',
    ),
  ],
  asides: {
    who: [
      '"Odile. I oil the clock," she says. "It is like having a very large cat that is always right."',
      '"The one on the rope," says Odile. "There is generally only one."',
    ],
    where: [
      '"Between twelve and one," says Odile. "It used to be a much shorter walk."',
      '"Clock Street," says Odile. "You know it. You have just never seen it hold its breath."',
    ],
    whatNow: [
      '"One tooth at a time," says Odile. "Which is the next?"',
      '"A clock only ever does one thing next," says Odile. "So can we."',
      '"I heard that, over the ticking," says Odile. "Where do we begin?"',
      '*Odile holds the lamp higher, so that you can see all the ways at once.*',
    ],
    parting: ['"Off to bed with you," says Odile. "And do check that you stay there."'],
    howAreYou: [
      '"Running a little fast, if anything," says Odile. "I ought to have it looked at."',
      '"Oily, thank you," says Odile. "It is when I am clean that you should worry."',
    ],
    told: [
      '"I did not know that," says Odile, and lets the works run on by themselves for a moment.',
      '"I like to know who is holding the ladder," says Odile, and waits for the rest.',
    ],
    fond: [
      '*Odile wipes her hands, and then the spanner, and then her hands again.* "There," she says. "Now I have gone and stopped as well."',
      '"I am mostly told that I am late," says Odile. "That was a good deal nicer."',
    ],
    cross: [
      '"It has been a long hour," says Odile, and offers you the clean end of her rag. "Where would you like to go on?"',
      '"I can explain a cog until people fall asleep standing," says Odile. "Let us *do* something."',
    ],
    other: [
      '"No idea," says Odile. "I know clocks."',
      'Odile listens to the works, and shakes her head. "It is not in there," she says.',
      '"If I guess, it runs wrong for years," says Odile. "So I do not know."',
      '"What time it is, I can nearly always tell you," says Odile. "Not that."',
      '"There is no wheel for that in the whole tower," says Odile. "I would have oiled it."',
      '"Nobody has ever told me that," says Odile. "One does not hear much from inside a clock."',
    ],
  },
  comfort: [
    '*Odile puts down her tools and wipes her hands.* "I am sorry. The clock stands still, so we have all the time there is. Tell me."',
    '"That is too much to carry up a tower," says Odile gently. "Is there somebody at home who could take one end of it?"',
    '*Odile sits down on the steps and makes room beside her.* "You do not have to mend it today," she says.',
    '"There are things that I cannot mend," says Odile. "I oil round them, and I come by every day."',
    '*Odile takes off her shawl, and it goes twice round you.* "A clock has two hands, so that one need not do it all," she says. "Whose is your other one?"',
  ],
  voice: {
    short: ['*The sound stays where you said it. Write it, or pick a way.*'],
    long: ['*Your words hang in the air like the pigeons. "Chalk them on the wall," says Odile.*'],
  },
  unasked: ['*High in the tower, a wheel turns by one tooth.*'],
};
