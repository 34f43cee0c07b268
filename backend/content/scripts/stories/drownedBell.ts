/*
 * Holds a branching chat story as plain data: a diver is led by Marisol to a sunken city and has
 * until the tide to learn who flooded it. The imported helpers build the parts, and nothing else
 * runs here. The plot is an ordered list of beats, each with text to say and the ways a reader may
 * answer. The other lists hold lines that fit no fixed point in the plot, such as bridges, topics,
 * asides and comfort. The choices name no target beat, so the story has one spine, and each beat
 * has to read well after any reply to the one before.
 */
import type { StoryScript } from '../format/script';
import { asked, picture, STORY_PAGE, scene } from '../format/shorthand';
import { way } from './way';

/**
 * Keep the beats in order, because their clock runs down through the text: three hours at
 * Coralline, two at the archive, an hour and a half at the gates, one at the bell tower. The
 * eighth beat has an empty choices array, since it is the ending; the seven before it offer three
 * ways each. A fifth string on a way looks back from after the ending, so it must agree with the
 * last beat. Word lists overlap: "whale" stands both in a gate choice and in a topic, so check
 * both when changing either. Keep {thing} and {name} exactly as spelt, because they are
 * placeholders within the text.
 */
export const DROWNED_BELL: StoryScript = {
  type: 'story',
  page: STORY_PAGE,
  pushesSuggestions: true,
  openingChoices: [
    way(
      'Mend it',
      'To mend it, if you will show me how.',
      'mend, fix, repair, help, save, heal',
      'Marisol stops circling. In a hundred years, you are the first to give that answer.',
    ),
    way(
      'Finish it',
      'To finish it. No bell should ring alone for ever.',
      'finish, destroy, end, break, stop it, stop the bell, silence',
      '"Nor should anybody," says Marisol. She looks at you less like a spear, and more like a question.',
    ),
    way(
      'The truth',
      'I only followed the sound. My family sells umbrellas.',
      'truth, umbrella, neither, my family, we sell, i sell',
      '"*Umbrellas*," says Marisol. It is the first joke to reach the sea bed for a century, and she is not sure what to do with it.',
    ),
  ],
  beats: [
    {
      say: [
        scene('Coralline', 'Forty fathoms down. Low tide in three hours.', picture('reef')),
        'The city lies under you like a dropped necklace. There are lamps in the windows. People look up from their doorsteps, and then they see your face, and the shutters close all along the street.\n\n"You have her nose," says Marisol. "The bell ringer\'s. She rowed away that night, and we went down."',
      ],
      choices: [
        way(
          'Bow',
          'I take off my mask and let them look.',
          'bow, mask, look at me, show my face, show them, wave, hello, smile, kneel, sorry, apologise, apologize',
          'An old man comes out with a stone in his hand. He looks for a long while. Then he puts the stone in his pocket, as if he had only been tidying up.',
          'The old man with the stone waves when your boat goes over. You can tell, because a great many bubbles come up.',
        ),
        way(
          'Ask',
          'What was her name?',
          'ask, who was she, what was she called, tell me about her',
          '"Ines," says Marisol. It is forbidden to say it, and all down the street, behind the shutters, you can hear people saying it again.',
          'Eleven girls in Coralline have been named Ines since then. It is very confusing at school.',
        ),
        way(
          'Defend her',
          'Perhaps she had a reason to row away.',
          'defend, reason, not her fault, maybe she, she was scared, protect, why did she',
          '"We have thought of nothing else," says Marisol, "and never thought of that."',
          'Over the school gate in Coralline they have carved: *Perhaps there was a reason.* It has ended a great many quarrels.',
        ),
      ],
    },
    {
      say: 'The law of the sea is simple: whoever comes must be heard by the judge. The judge is a conger eel, and older than the city.\n\n"You have until the tide," he says. "**Who let the water in?** Bring me the truth, or stay and look for it at your leisure."',
      choices: [
        way(
          'The records',
          'Where do you keep your records?',
          'record, archive, oyster, documents, library, books, clerk, read',
          '"In oysters," says the clerk. "They never forget a thing, but you have to ask nicely."',
        ),
        way(
          'The gates',
          'Show me the sea gates.',
          'gate, winch, chain, look at the, investigate, clues',
          'They hang open. There is no rust on the hinges, and no chain on the winch. On a nail beside it is a receipt, in oyster shell.',
        ),
        way(
          'Witnesses',
          'I ask who was awake that night.',
          'witness, awake, ask people, ask everyone, somebody saw, who saw, turtle, old people',
          'Nobody. There was a feast. But a very old turtle coughs, and says that she saw the bill.',
        ),
      ],
    },
    {
      say: [
        scene('The Oyster Archive', 'Two hours.'),
        'The shell opens with a sigh, and the old voices come out.\n\n*"The chain of the sea gate, sold for silver, to pay for the feast. Signed, the Mayor."* Then a girl\'s voice, hoarse: *"I have rung for six hours, and they are dancing to it. I am putting the children into the boats."*\n\nMarisol has gone quite still. The Mayor was her grandfather.',
      ],
      choices: [
        way(
          'Stay close',
          'You are not your grandfather.',
          'stay, hug, hold her, not your fault, not him, you are not, comfort, grandfather',
          '"No," she says after a time. "But I have his house, and his chair, and his good opinion of himself." She lets the last one go. You can almost see it float off.',
          "Marisol gave the Mayor's house to the school. She lives in a teapot now, and says that the light is better.",
        ),
        way(
          'Her choice',
          'You can close that shell. I will not say a word.',
          'close it, hide it, secret, shell, keep quiet, dont tell, her choice, up to you, up to her',
          'She holds it shut for as long as a breath lasts. Then she puts it into your hands. "She rang for six hours," says Marisol. "I can carry one shell."',
          'That shell lies open in the market place. It says its piece at noon, and nobody talks while it does.',
        ),
        way(
          'The children',
          'So she saved the children.',
          'children, kids, saved, hero, boats, ines',
          '"My grandmother always said that her sister was taken," says Marisol. "She was not taken. She was *rowed*." It dawns on you both that you are cousins.',
          'You have cousins under the sea now. They are hopeless at presents: always pearls.',
        ),
      ],
    },
    {
      say: 'Outside the court, the whole city has come to hear. The judge turns one gold eye on you.\n\n"Well? Who let the water in?"',
      choices: [
        way(
          'The Mayor',
          'The Mayor sold the chain.',
          'mayor, sold, silver, grandfather, feast, he did it, chain',
          "Nobody shouts. An old woman takes the Mayor's portrait off the town hall, and turns it round to face the wall.",
        ),
        way(
          'Marisol',
          'That is for Marisol to say.',
          'marisol, she should, let her, her turn, you tell them, you say it',
          'She says it in eleven words, and does not leave out the name. When she has finished, the judge lowers his head to her. He has never done that before.',
        ),
        way(
          'Nobody',
          'Does it matter now? Who will shut the gates?',
          'does it matter, forget it, gates now, shut the gates, fix the gates, close the gates, move on',
          '"That," says the judge, "is the first sensible question in a hundred years." Behind you, forty people begin to roll up their sleeves.',
        ),
      ],
    },
    {
      say: 'The gates are as high as a house, and there is nothing to pull them shut with. The chain is at the bottom of some merchant\'s accounts. The whole city stands there with empty hands.\n\n"An hour and a half," says Marisol.',
      choices: [
        way(
          'The silver',
          'The silver from that feast. Do spoons not hook together?',
          'silver, spoon, fork, cutlery, knives, plates, metal',
          'Nine hundred spoons, four hundred forks and a soup ladle. The gates groan and close. It is the first useful thing that the feast has ever done.',
          'In Coralline they eat with their fingers. The spoons are holding back the sea.',
        ),
        way(
          'Anchors',
          'Our ships lose anchors down here. Some still have their chains.',
          'anchor, chain, ship, rope, boat',
          "There is a whole field of them. You recognise one. It is your uncle's, and he has been blaming a whale for years.",
          'Your uncle has been told where his anchor is. He has apologised to the whale.',
        ),
        way(
          'A whale',
          'Could we ask a whale to push?',
          'whale, push',
          '"She will want to know what is in it for her," says Marisol. It turns out that she has an itch. It turns out that a sea gate is just the thing.',
          'There is a whale at the sea gates every Friday. She is not on duty. She is scratching.',
        ),
      ],
    },
    {
      say: [
        scene('The Bell Tower', 'One hour.', picture('clock-tower')),
        'The bell is as green as a frog, with a crack from lip to crown. An octopus lives in it, and says that his name is Bartholomew and that the rent is paid.\n\nA cracked bell calls only those who already ache to hear it. To call anybody else, it has to be whole. And nothing mends bronze under water but **pearl**.',
      ],
      choices: [
        way(
          'My pearl',
          'I take the pearl out of my cheek.',
          'my own pearl, out of my cheek, give mine, use mine, my pearl, sacrifice',
          'The sea comes in at once, and so does Marisol. She breathes for both of you while the pearl melts into the crack like butter.',
          'You can still hold your breath for eleven minutes. It has made you dull at parties, and wonderful at hide and seek.',
        ),
        way(
          'Everybody',
          'Ask every house for one small pearl.',
          'everybody, everyone, collect, small pearl, each house, ask people, donate',
          'They come in thimbles, in a shoe, on a ring. The old man brings the stone out of his pocket. It was never a stone.',
          'If you put your ear to the bell, you can hear every house in the city. One of them is frying something.',
        ),
        way(
          'The octopus',
          'Bartholomew, what are you sitting on?',
          'octopus, bartholomew, sitting on, big pearl, his pearl, ask him',
          '"Nothing," says Bartholomew, turning eight colours. It is the largest pearl in the sea. He gives it up for a lease of ninety-nine years.',
          "Bartholomew's lease hangs framed in the bell. He has added a second bedroom.",
        ),
      ],
    },
    {
      say: 'The tide is about to turn. When the bell was whole, they tell you, it could lift the sea like a blanket, for as long as it rang. Nobody has ever rung it with a good heart and a bad shoulder. You have both.',
      choices: [
        way(
          'Ring',
          'I take the rope and ring.',
          'ring, pull, i do it, alone',
          'The first stroke goes through you like a door opening. At the tenth, there is *sunlight* on the floor.',
        ),
        way(
          'Together',
          'Marisol, take the other end.',
          'together, both of us, marisol, help me, you too, with me',
          "The bell ringer's blood and the Mayor's, on one rope. You are dreadful at it, and then you are not.",
        ),
        way(
          'Everyone',
          'I give the rope to the children.',
          'children, kids, everyone, everybody, all of us',
          'Forty of them hang on it like washing, shrieking. It is the best that the bell has ever sounded.',
        ),
      ],
    },
    {
      say: [
        scene('Low Tide', "Dry land, until four o'clock.", picture('sunrise-sea')),
        'The sea draws back. Streets come up shining, with surprised fish on the steps. On the beach a woman with an armful of umbrellas stops dead, and looks at a city that was not there at breakfast.\n\n"Mother," you call, "these are the cousins." And then, since after all it is your trade: "They have never seen *rain*."',
      ],
      choices: [],
    },
  ],
  bridges: [
    'Marisol turns round in the water, and waits.',
    '"It reached me as bubbles," says Marisol, and comes closer. "Once more."',
    '*The water stands still. It will move again when you do.*',
    '"Words change on the way down," says Marisol. "I do not want to get yours wrong."',
    '*Marisol sends the small fish away, so that it is only the two of you.*',
    '"Things weigh less down here," says Marisol. "You may put it on the sand between us."',
    '*Marisol stops circling, and lets her feet sink to the ground.* "I am listening," she says.',
  ],
  rating: { title: 'How was the water?', subtitle: 'Rate this episode of The Drowned Bell.' },
  recall: {
    person: [
      '"Bring {thing} next time," says Marisol. "We have had no visitors since the roofs went under."',
    ],
    work: ['"And {thing}, is that done with the hands or with the fins?" says Marisol.'],
    event: ['"I have told the tide about {thing}," says Marisol. "It will be on your side."'],
  },
  leftOpen: ['"The sea has kept that part," says Marisol. "She has to have something."'],
  epilogue: [
    'The tide has come in. **Replay**, in the menu, sends it out again.',
    '"You left some shells unopened," says Marisol. "Choose **Replay**, and dive again."',
    '*A bell is ringing under the waves. It sounds like somebody laying a table.*',
    '*Bartholomew has put up a sign: No hawkers, no umbrellas.*',
  ],
  topics: [
    asked(
      'breathe, how am i breathing, why can i breathe, pearl, the pearl, air',
      '"It is the pearl," says Marisol. "Do not swallow it. It is a long story, and it is mostly about a bucket."',
    ),
    asked(
      'mermaid, are you a mermaid, tail, human, ghost, fish people',
      '"We have *legs*," says Marisol. "Sailors see us from above, in bad light, after lunch."',
    ),
    asked(
      'the bell, who rings, why does the bell, what bell',
      '"Nobody rings it," says Marisol. "That is what is so unpleasant about it."',
    ),
    asked(
      'my family, family that sank, what did my family, sank you, why did it sink',
      '"There is a song about your family," says Marisol. "I would not ask the children to sing it. It has gestures."',
    ),
    asked(
      'when does the tide, the tide, how long do i have, how long have i, low tide',
      '"You will notice," says Marisol. "The fish begin to look at you differently."',
    ),
    asked(
      'fish, shark, whale',
      '"They are neighbours," says Marisol. "Some of them owe me money."',
    ),
    asked(
      'the mayor, mayor, who was the mayor',
      '"He had the largest house in the town," says Marisol, "and the shortest memory."',
    ),
    asked(
      'bartholomew, the octopus, octopus',
      '"He pays his rent," says Marisol. "It is more than one can say of most people with two arms."',
    ),
    asked(
      'bell ringer, who is ines, ines, her nose, who was she, who is she',
      '"She rang the bell here, when there was still air round it," says Marisol. "You have her nose. I have been trying not to look at it."',
    ),
    asked(
      'the judge, judge, conger, eel',
      '"He is four hundred years old, and has never been interrupted," says Marisol. "I would not be the first."',
    ),
    asked(
      'why did the city sink, how did it sink, how did the city, who let the water, what happened to the city, what happened here, what happened that night, everyone drown, dancing, sinking',
      '"There was a feast, and then there was the sea," says Marisol. "Everybody knows what they were eating. Nobody knows who was at the gates."',
    ),
    asked(
      'how do you live, how do people live, live underwater, live under water, how do you breathe, they breathing',
      '"One gets used to it in a day or two," says Marisol. "Letters were harder. We write on plates."',
    ),
    asked(
      'how deep, is it far, how far down, how do i get back, get back up, way back, how do i get out, go home',
      '"Forty fathoms," says Marisol. "Down is quick. Up, you must stop on the way and think of something pleasant."',
    ),
    asked(
      'is it dangerous, dangerous, are we safe, will i drown, am i dead, did i die, going to die, die, drown, eat me, doob*',
      '"Nothing happens here to people who keep their mouths shut," says Marisol. "Divers find it harder than the sharks."',
    ),
    asked(
      'are you scared, are you afraid, scared, afraid, darr',
      '"Of umbrellas, since today," says Marisol. "I do not understand how they open."',
    ),
    asked(
      'do you eat, food, hungry, what do you eat, sushi, khana, khate, khati',
      '"Seaweed, and on Sundays a different seaweed," says Marisol. "We do not eat the fish. We went to school with them."',
    ),
    asked(
      'how old are you, how old, immortal, a hundred years',
      '"Time is wet down here, and goes slowly," says Marisol. "I have been nearly thirty since the roofs went under."',
    ),
    asked(
      'your hair, violet hair, purple hair, why is your hair',
      '"It was brown," says Marisol. "It is the coral. My grandmother went orange."',
    ),
    asked(
      'are you married, single, boyfriend, husband, in love, ever love',
      '"There was a lighthouse keeper," says Marisol. "He waved every evening. It turned out that he was cleaning the glass."',
    ),
    asked(
      'have friends, any friends, your friends, lonely, alone, your family',
      '"There are nine hundred of us, and one bakery," says Marisol. "Nobody is alone. One is only wet."',
    ),
    asked(
      'miss the sun, miss land, do you miss, want to go up, the surface, ever go up, been up',
      '"The smell of a dry towel," says Marisol. "I was small. I remember nothing else so well."',
    ),

    asked(
      'do they hate me, why do they hate, are they angry, people angry, why do they close, shutters',
      '"They have hated a nose for a hundred years," says Marisol. "Now it has come with a face, and says good evening. Give them a minute."',
    ),
    asked(
      'will it work, can we fix, can we save, will we make it, happy ending, how does it end',
      '"Bronze is patient," says Marisol. "So am I, when somebody gives me a reason."',
    ),
    asked(
      'why did she leave, row away, ancestor, why did my, in the boats, the kids, the children',
      '"She rowed away, and we went down," says Marisol. "It is all that we tell the children. They always ask for the rest."',
    ),
  ],
  asides: {
    who: [
      '"Marisol, of Coralline," she says. "I guard the bell. It is mostly a matter of being disagreeable to divers."',
      '"I am what the fishermen mean when they say that it was only a seal."',
    ],
    where: [
      '"In Coralline, forty fathoms under your boat," says Marisol. "It was a hill once. We had goats."',
      '"Straight down from where you were," says Marisol. "Most people stop sooner."',
    ],
    whatNow: [
      '"Do what you would do on land," says Marisol, "only more slowly, and with your hair in your eyes."',
      '"Choose the way that you can also swim back," says Marisol.',
      '"I heard that, through all this water," says Marisol. "Which way now?"',
      '*One current goes left, and one goes right. Marisol waits to see which you take.*',
    ],
    parting: ['"Go up slowly," says Marisol. "The bell will know you when you come again."'],
    howAreYou: [
      '"Cold, quiet and salty," says Marisol. "I could not be better."',
      '"I was counting the fish," says Marisol. "They will not stand still for it. How are your ears?"',
    ],
    told: [
      '"We hear little from above," says Marisol, and waits for the rest.',
      '*A small fish stops to listen. So does Marisol.*',
    ],
    fond: [
      '*Marisol looks away, at a fish.* "Hm," she says. It comes up as one very round bubble.',
      '"Nobody has said that to me since the roofs went under," says Marisol. "I shall keep it with the pearls."',
    ],
    cross: [
      '"A diver told me that once," says Marisol. "He had been down here for too long. Shall we swim on?"',
      '"It is cold, it is dark, and I am not a cheerful guide," says Marisol. "I give you that. What would you like to see?"',
    ],
    other: [
      '"I do not know," says Marisol. "I know currents, and one bell."',
      'Marisol listens for a while, and shakes her head. "The deep does not say."',
      '"I do not make up answers," says Marisol. "The sea keeps them too long."',
      '"When the tide turns, I could tell you," says Marisol. "Not that."',
      '"Even the oysters have never said a word about that," says Marisol.',
      '"That question is from up there," says Marisol. "We have no answer to it on the sea bed."',
    ],
  },
  comfort: [
    '*Marisol stops, and the water grows still around you both.* "I am sorry, {name}. The tide can wait for this. Tell me about it."',
    '"I know a little about grief," says Marisol. "It is lighter with somebody beside you. Who is beside you, up there?"',
    '*Marisol sits down next to you on the sand, so close that your shoulders touch.* "You need not say anything. I am staying."',
    '"We have a word for it that only works under water," says Marisol. "It means: *I know, and I am next to you.*"',
    '*Marisol breaks her comb in two, and gives you half.* "It is what we do when somebody has lost something," she says. "Who has the other half, up there?"',
  ],
  voice: {
    short: ['*It goes up as bubbles. Write it, or pick a way.*'],
    long: ['*A whole shoal of bubbles. "Very moving," says Marisol. "Now scratch it on a shell."*'],
  },
  unasked: ['*Far below, the bell strikes once, as if it had remembered something.*'],
};
