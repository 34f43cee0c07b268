import type { StoryScript } from '../format/script';
import { asked, choice, picture, STORY_PAGE, scene } from '../format/shorthand';

export const DROWNED_BELL: StoryScript = {
  type: 'story',
  page: STORY_PAGE,
  pushesSuggestions: true,
  openingChoices: [
    choice(
      'Mend it',
      'To mend it, if you will show me how.',
      'Marisol stops circling. In a hundred years, you are the first to give that answer.',
    ),
    choice(
      'Finish it',
      'To finish it. No bell should ring alone for ever.',
      '"Nor should anybody," says Marisol. She looks at you less like a spear, and more like a question.',
    ),
    choice(
      'The truth',
      'I only followed the sound. My family sells umbrellas.',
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
        choice(
          'Bow',
          'I take off my mask and let them look.',
          'An old man comes out with a stone in his hand. He looks for a long while. Then he puts the stone in his pocket, as if he had only been tidying up.',
          'The old man with the stone waves when your boat goes over. You can tell, because a great many bubbles come up.',
        ),
        choice(
          'Ask',
          'What was her name?',
          '"Ines," says Marisol. It is forbidden to say it, and all down the street, behind the shutters, you can hear people saying it again.',
          'Eleven girls in Coralline have been named Ines since then. It is very confusing at school.',
        ),
        choice(
          'Defend her',
          'Perhaps she had a reason to row away.',
          '"We have thought of nothing else," says Marisol, "and never thought of that."',
          'Over the school gate in Coralline they have carved: *Perhaps there was a reason.* It has ended a great many quarrels.',
        ),
      ],
    },
    {
      say: 'The law of the sea is simple: whoever comes must be heard by the judge. The judge is a conger eel, and older than the city.\n\n"You have until the tide," he says. "**Who let the water in?** Bring me the truth, or stay and look for it at your leisure."',
      choices: [
        choice(
          'The records',
          'Where do you keep your records?',
          '"In oysters," says the clerk. "They never forget a thing, but you have to ask nicely."',
        ),
        choice(
          'The gates',
          'Show me the sea gates.',
          'They hang open. There is no rust on the hinges, and no chain on the winch. On a nail beside it is a receipt, in oyster shell.',
        ),
        choice(
          'Witnesses',
          'I ask who was awake that night.',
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
        choice(
          'Stay close',
          'You are not your grandfather.',
          '"No," she says after a time. "But I have his house, and his chair, and his good opinion of himself." She lets the last one go. You can almost see it float off.',
          "Marisol gave the Mayor's house to the school. She lives in a teapot now, and says that the light is better.",
        ),
        choice(
          'Her choice',
          'You can close that shell. I will not say a word.',
          'She holds it shut for as long as a breath lasts. Then she puts it into your hands. "She rang for six hours," says Marisol. "I can carry one shell."',
          'That shell lies open in the market place. It says its piece at noon, and nobody talks while it does.',
        ),
        choice(
          'The children',
          'So she saved the children.',
          '"My grandmother always said that her sister was taken," says Marisol. "She was not taken. She was *rowed*." It dawns on you both that you are cousins.',
          'You have cousins under the sea now. They are hopeless at presents: always pearls.',
        ),
      ],
    },
    {
      say: 'Outside the court, the whole city has come to hear. The judge turns one gold eye on you.\n\n"Well? Who let the water in?"',
      choices: [
        choice(
          'The Mayor',
          'The Mayor sold the chain.',
          "Nobody shouts. An old woman takes the Mayor's portrait off the town hall, and turns it round to face the wall.",
        ),
        choice(
          'Marisol',
          'That is for Marisol to say.',
          'She says it in eleven words, and does not leave out the name. When she has finished, the judge lowers his head to her. He has never done that before.',
        ),
        choice(
          'Nobody',
          'Does it matter now? Who will shut the gates?',
          '"That," says the judge, "is the first sensible question in a hundred years." Behind you, forty people begin to roll up their sleeves.',
        ),
      ],
    },
    {
      say: 'The gates are as high as a house, and there is nothing to pull them shut with. The chain is at the bottom of some merchant\'s accounts. The whole city stands there with empty hands.\n\n"An hour and a half," says Marisol.',
      choices: [
        choice(
          'The silver',
          'The silver from that feast. Do spoons not hook together?',
          'Nine hundred spoons, four hundred forks and a soup ladle. The gates groan and close. It is the first useful thing that the feast has ever done.',
          'In Coralline they eat with their fingers. The spoons are holding back the sea.',
        ),
        choice(
          'Anchors',
          'Our ships lose anchors down here. Some still have their chains.',
          "There is a whole field of them. You recognise one. It is your uncle's, and he has been blaming a whale for years.",
          'Your uncle has been told where his anchor is. He has apologised to the whale.',
        ),
        choice(
          'A whale',
          'Could we ask a whale to push?',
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
        choice(
          'My pearl',
          'I take the pearl out of my cheek.',
          'The sea comes in at once, and so does Marisol. She breathes for both of you while the pearl melts into the crack like butter.',
          'You can still hold your breath for eleven minutes. It has made you dull at parties, and wonderful at hide and seek.',
        ),
        choice(
          'Everybody',
          'Ask every house for one small pearl.',
          'They come in thimbles, in a shoe, on a ring. The old man brings the stone out of his pocket. It was never a stone.',
          'If you put your ear to the bell, you can hear every house in the city. One of them is frying something.',
        ),
        choice(
          'The octopus',
          'Bartholomew, what are you sitting on?',
          '"Nothing," says Bartholomew, turning eight colours. It is the largest pearl in the sea. He gives it up for a lease of ninety-nine years.',
          "Bartholomew's lease hangs framed in the bell. He has added a second bedroom.",
        ),
      ],
    },
    {
      say: 'The tide is about to turn. When the bell was whole, they tell you, it could lift the sea like a blanket, for as long as it rang. Nobody has ever rung it with a good heart and a bad shoulder. You have both.',
      choices: [
        choice(
          'Ring',
          'I take the rope and ring.',
          'The first stroke goes through you like a door opening. At the tenth, there is *sunlight* on the floor.',
        ),
        choice(
          'Together',
          'Marisol, take the other end.',
          "The bell ringer's blood and the Mayor's, on one rope. You are dreadful at it, and then you are not.",
        ),
        choice(
          'Everyone',
          'I give the rope to the children.',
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
    'Marisol turns round in the water, and waits. "What is it?" she says.',
    '"It reached me as bubbles," says Marisol. "Are you well?"',
    '"Is that about the sea," says Marisol, "or about you, up there?"',
    '*The water stands still. It will move again when you do.*',
    '"Words change on the way down," says Marisol. "I may have got those wrong. How are you?"',
    '"Tell me where we swim," says Marisol, "or tell me what weighs on you. Things weigh less down here."',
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
      'mayor, bartholomew',
      '"He had the largest house in the town," says Marisol, "and the shortest memory."',
    ),
    asked(
      'breathe, how am i breathing, why can i breathe, pearl, the pearl',
      '"It is the pearl," says Marisol. "Do not swallow it. It is a long story, and it is mostly about a bucket."',
    ),
    asked(
      'mermaid, are you a mermaid, tail, human',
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
      'when does the tide, the tide, how long do i have, how long have i',
      '"You will notice," says Marisol. "The fish begin to look at you differently."',
    ),
    asked(
      'fish, shark, sharks, whale, octopus',
      '"They are neighbours," says Marisol. "Some of them owe me money."',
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
      '"I do not know," says Marisol. "I know currents, and one bell. What pulls you towards it?"',
      'Marisol listens for a while, and shakes her head. "The deep does not say."',
      '"I do not make up answers," says Marisol. "The sea keeps them too long."',
      '"When the tide turns, I could tell you," says Marisol. "Not that. Is it important?"',
      '"Even the oysters have never said a word about that," says Marisol.',
      '"It must be a question from up there," says Marisol. "What brought it down with you?"',
    ],
  },
  comfort: [
    '*Marisol stops, and the water grows still around you both.* "I am sorry, {name}. The tide can wait for this. Tell me about it."',
    '"I know a little about grief," says Marisol. "It is lighter with somebody beside you. Who is beside you, up there?"',
    '*Marisol sits down next to you on the sand, so close that your shoulders touch.* "You need not say anything. I am staying."',
  ],
  voice: {
    short: ['*It goes up as bubbles. Write it, or pick a way.*'],
    long: ['*A whole shoal of bubbles. "Very moving," says Marisol. "Now scratch it on a shell."*'],
  },
  unasked: ['*Far below, the bell strikes once, as if it had remembered something.*'],
};
