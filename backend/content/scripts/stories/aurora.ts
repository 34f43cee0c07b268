/*
 * Tells a journey after stolen colours as data, in the same shape as any other story script: an
 * opening choice, eight beats and the lines for everything said off the path. A choice colours the
 * telling but does not change the route, so the text of a beat may rely only on what every way
 * before it has settled. At the inn, all three ways end with the jar in the reader's hands and
 * with the girl who cried at a tomato, because the next beat lets the reader open that jar and a
 * later one brings the girl in.
 */
import type { StoryScript } from '../format/script';
import { asked, picture, STORY_PAGE, scene } from '../format/shorthand';
import { way } from './way';

/**
 * Echoes stand only at the drops on the lake and at the bargain with Runa. The three bargains
 * differ for good, yet the next beat mentions none of them, so the outcome and the echo alone
 * carry the difference. In `recall`, `{thing}` takes a phrase, not a bare noun: the recall test
 * expects "being a nurse" for work, "your sister Neha" for a person and "your exam" for an event,
 * so each line has to read well around such words, as in "If it is dark before your exam, look
 * north". The last beat needs its empty `choices`.
 */
export const AURORA: StoryScript = {
  type: 'story',
  page: STORY_PAGE,
  pushesSuggestions: true,
  openingChoices: [
    way(
      'Now',
      'Now. The dogs heard you coming. They are in harness.',
      'right now, immediately, lets go, ready, hurry, this minute',
      'Nine dogs look at Sunniva and lie down flat, like a congregation. Only Biscuit, who leads, wants to smell her hand first.',
    ),
    way(
      'Pack',
      'Ten minutes. We need rope, matches and cake.',
      'pack, minutes, rope, matches, cake, food, bag, warm clothes, wait, tomorrow, jacket',
      '"Why cake?" says Sunniva. There is no way to explain it to somebody who has to ask, so you pack two.',
    ),
    way(
      'Ask',
      'Who would steal a colour?',
      'who would, who steals, steal, thief, why would, how can you steal',
      '"Somebody who has none," says Sunniva. She has plainly been thinking about it. While you talk, the dogs put on their own harness.',
    ),
  ],
  beats: [
    {
      say: [
        scene('The Lake', 'Thirty below. Green, gold and violet are still up.', picture('aurora')),
        'You run north under what is left of the sky. In the middle of the lake Biscuit stops dead. There is a drop on the ice, as red as a berry, and warm. A yard further on, there is another.\n\nWhoever took the red has a leak in the bag.',
      ],
      choices: [
        way(
          'Follow',
          'We follow the drops. Good dog, Biscuit.',
          'follow, trail, track, biscuit, sniff, run, drops',
          'Biscuit puts her nose down and does not lift it for eleven miles. You have seen surgeons with less concentration.',
          'Biscuit has a medal, of a sort. She buried it, which is how she files things.',
        ),
        way(
          'Collect',
          'I pick them up in my cup as we go.',
          'collect, pick, cup, bottle, taste, drink, touch, jar, strawberry',
          'By the far shore the cup is half full, and lights your face from below. It smells of strawberries.',
          'A drop of the red is still in your cup. Whoever drinks from it goes home with pink cheeks.',
        ),
        way(
          'Cover',
          'I cover each with snow, so that nobody else finds them.',
          'cover, snow, hide, bury, protect',
          'Sunniva watches you tuck in the last one. "You do that as if it were asleep," she says.',
          'In June, strawberries came up on the ice of the lake, in a long straight line.',
        ),
      ],
    },
    {
      say: 'The trail ends at the last inn before the glacier. Inside it is as hot as July. The innkeeper is stirring soup over a jam jar, and in the jar, with its face against the glass, is last night\'s red.\n\n"Had it off a little girl," he says. "It does for the soup."',
      choices: [
        way(
          'Trade',
          'One cake for the jar.',
          'trade, cake, buy, pay, swap, exchange, money',
          'He looks at the cake. He has not seen one since the road closed. "She did not want money, either," he says, handing over the jar. "She wanted to know what else was red. I showed her a tomato. She cried."',
        ),
        way(
          'Explain',
          "That belongs to this lady's mother.",
          'explain, mother, belongs, give it back, not yours, ask for it, please, tell him, mom, mum',
          'He looks at the snow in Sunniva\'s hair, and lifts the jar off the stove with both hands. "The girl only asked me what else was red," he says. "I showed her a tomato. She cried."',
        ),
        way(
          'The girl',
          'What did the girl want for it?',
          'girl, what did she, who is she, where did she go, who was',
          '"To know what else was red. So I showed her a tomato, and she cried." He looks at the jar as if for the first time, and puts it into your hands.',
        ),
      ],
    },
    {
      say: [
        scene('The Glacier', 'Midnight.'),
        'The green goes all at once. It is pulled down behind the ice like a scarf through a keyhole.\n\nSunniva stumbles. You turn the lamp on her, and your heart stops. The snow in her hair is **melting**.',
      ],
      choices: [
        way(
          'Cake',
          'Sit down. Have some cake.',
          'cake, eat, food, sugar, sit down, rest',
          'She eats it with great suspicion, and then the crumbs. A little light comes back under her skin. "So *that* is what it is for," she says.',
        ),
        way(
          'The sledge',
          'On to the sledge. Under the dogs.',
          'sledge, sled, dogs, warm, fur, cuddle, lie down',
          'Nine dogs lie down on the daughter of the aurora. "It is not dignified," says a voice from beneath, "but it is very kind."',
        ),
        way(
          'The red',
          'I open the jar and let her hold the red.',
          'red, jar, open it, colour, color, give her the',
          'It climbs up her sleeve like a kitten, and settles in her cheeks. It will not last. It need not last for long.',
        ),
      ],
    },
    {
      say: 'Where the green went in, there is a hole in the ice with smoke coming out of it. You smell porridge. You look at each other.\n\nIt is a **chimney**.',
      choices: [
        way(
          'Down the rope',
          'We go down on the rope.',
          'rope, climb, go down, jump, slide',
          'You land in a fireplace, quite politely, on a cold hearth. A grey cat looks at you, and then at the clock.',
        ),
        way(
          'Knock',
          'I shout down: Is anybody in?',
          'knock, shout, hello, anybody, ask, call, ring',
          '"Mind the kettle!" shouts somebody. A ladder comes up. Whoever they are, they were brought up well.',
        ),
        way(
          'The dogs',
          'Biscuit goes first.',
          'dog, biscuit, send the',
          'Biscuit goes first, and so, being tied to her, do eight dogs, a sledge, a goddess and you.',
        ),
      ],
    },
    {
      say: [
        scene('Under', 'A town that has never had a sky.'),
        'Three hundred people mine salt beneath the glacier, and everything there is grey. Grey cats, grey geraniums, grey flags for the holidays. Tonight they are all in the square, round a heap of jam jars, without a sound. They are looking at **green**. An old man has put his hand in it.\n\nA girl with a butterfly net steps in front of the jars. "You cannot have it yet," says Runa. "Grandpa is only half way through."',
      ],
      choices: [
        way(
          'Look',
          'I sit down and look at it with them.',
          'sit, watch, enjoy, beautiful, with them, quiet',
          'You have lived under it all your life. It comes to you that you have not looked at it since you were eight.',
        ),
        way(
          'Explain',
          'Without it, spring cannot come up there.',
          'explain, spring, cannot come, need it, people up there, winter',
          '"What is spring?" says Runa. Sunniva tries to tell her. After a few words the whole square has moved closer.',
        ),
        way(
          'Ask her',
          'How did you get it to come to you?',
          'ask her, how did you get, how did you catch, how did you, net, runa',
          '"I said please," says Runa. Sunniva opens her mouth, and shuts it again. In ten thousand years, nobody had.',
        ),
      ],
    },
    {
      say: 'But Sunniva is the colour of paper, and you can see the jars through her. It is the old man who takes his hand out first.\n\n"If she goes out, my girl, there is none for anybody," he says.\n\nRuna\'s chin trembles. She looks at you, not at the goddess. "And what do *we* get?"',
      choices: [
        way(
          'A window',
          'A window. We open the roof.',
          'window, roof, hole, glass, open, dig',
          '"It is forty feet of ice," says the mayor. "We are *miners*," says his wife.',
          'The town of Under has a window now, forty feet thick. On clear nights nobody there gets anything done.',
        ),
        way(
          'A visit',
          'One night a year, the whole sky comes down to you.',
          'visit, night a year, once a year, holiday, come down, festival, party',
          '"My mother does not make visits," says Sunniva. She looks at three hundred faces. "She will make this one."',
          'Once a year the sky is dark for a night, and people complain. You never do. You know where it is.',
        ),
        way(
          'Come up',
          'Come up, and see it where it lives.',
          'come up, come with us, come live, bring them, take them, move, live with us, upstairs, up there',
          '"All of us?" says Runa. "There is room," you say. "It is the one thing that there really is."',
          'Under has a summer house, on top. There are three hundred deckchairs, and they all face the same way.',
        ),
      ],
    },
    {
      say: 'You carry the jars up on to the ice. They are open, and nothing happens. The colours lie at the bottom, and shiver. They have forgotten the way, and far above, what is left of the mother is too weak to call.',
      choices: [
        way(
          'Howl',
          'I tell the dogs to sing.',
          'howl, dogs, sing, song, bark, biscuit, shout, call, music',
          'Biscuit lifts her nose. Nine dogs, and then three hundred miners, who have good lungs. High up, something turns its head.',
        ),
        way(
          'The net',
          'Runa, could you throw them back?',
          'net, throw, runa, swing',
          'She swings the net the other way, with her tongue between her teeth. Green goes up like a shout.',
        ),
        way(
          'Please',
          'I say please.',
          'please, ask, ask nicely, beg, polite',
          'It comes out very small. The green looks at you. Then it goes up past your face like a bird that has only been waiting to be asked.',
        ),
      ],
    },
    {
      say: [
        scene('Spring', 'Eleven days early.', picture('aurora')),
        'They all came back: the red, the green, and one that has no name yet, because it is new, and has a little grey in it. Runa says that it is the best.\n\nThis morning there was a knock at your cabin door. The snow in her hair was as fresh as ever.\n\n"My mother has never had anybody to supper," said Sunniva. "She would like to begin with you. She has heard about cake. She asks whether one *brings* it."',
      ],
      choices: [],
    },
  ],
  bridges: [
    'Sunniva holds the dogs. "Now they are quiet," she says.',
    '"I am new to words," says Sunniva, "and I do not want to hold yours upside down. Say them again."',
    '*The snow seems to stop in the air. Nine dogs look at you, and wait.*',
    'Biscuit puts her ears up, and so, in her way, does Sunniva.',
    '"From above, one never hears how a thing is meant," says Sunniva. "That is why I came down."',
    '*Sunniva stands so that the wind does not reach you.*',
    '"We need not run just now," says Sunniva. "You can say more. The snow keeps things to itself."',
  ],
  rating: {
    title: 'Are you warm again?',
    subtitle: 'Rate this episode of Daughter of the Aurora.',
  },
  recall: {
    person: [
      '"Is {thing} warm enough?" says Sunniva. "I have learnt to ask that. It is polite, is it not?"',
    ],
    work: [
      '"I have been thinking about {thing}," says Sunniva. "Up there nobody does anything. We only glow."',
    ],
    event: [
      '"If it is dark before {thing}, look north," says Sunniva. "I shall do something green."',
    ],
  },
  leftOpen: ['"Nobody has told the end of that," says Sunniva. "Perhaps it has not thawed yet."'],
  epilogue: [
    'The sky is full again. **Replay**, in the menu, puts out the red.',
    '*In the snow before your door there are nine wet noses, asking about **Replay**.*',
    '*Far in the north, somebody very large is looking for a tablecloth.*',
    '"It is only the end of the winter," says Sunniva.',
  ],
  topics: [
    asked(
      'runa',
      '"A girl with a net, who had never seen a sky," says Sunniva. "She hunts better than I do."',
    ),
    asked(
      'who is stealing, who stole, thief, why steal, who would steal',
      '"Somebody with small feet," says Sunniva. "They wiped them at the edge of the sky. It is that which I cannot get over."',
    ),
    asked(
      'are you a goddess, goddess, are you human, magic, powers',
      '"I can glow," says Sunniva. "It is nice at parties. It is no use at all with a sledge."',
    ),
    asked(
      'your mother, the aurora, northern lights',
      '"She is eleven hundred miles long," says Sunniva, "and she still asks me whether I am wearing enough."',
    ),
    asked(
      'dogs, the dogs, biscuit, how many dogs, pet the dog, pet the dogs',
      '*All nine have heard their name, though you said only "dogs".* "You had better do them in order," says Sunniva. "Biscuit keeps a list."',
    ),
    asked(
      'what happens when the green, when the green, if the colours, spring',
      '"Then it stays February," says Sunniva. The dogs have heard the word, and sit down.',
    ),
    asked(
      'cold, how cold, warm',
      '"It is quite mild," says Sunniva, who has snow in her eyelashes, and always has.',
    ),
    asked(
      'who is biscuit, lead dog, who leads',
      '"She leads," says Sunniva. "I asked her how one does it. She looked at me, and then she simply went."',
    ),
    asked(
      'who is your mother, is she ok, is your mother ok, will she die, is she sick, is she dying, mom die, mother die, mom dying, mother dying',
      '"She is thin tonight," says Sunniva. "One can see stars through her. She says that it is only the light."',
    ),
    asked(
      'why steal a colour, how can you steal, steal a colour, steal colours, steal colors',
      '"With a net, and a great deal of patience," says Sunniva. "I found a thread of it. It was very neatly mended."',
    ),
    asked(
      'how far, is it far, how long, are we there',
      '"Eleven sleeps of a mouse," says Sunniva. "I am not good at miles. From above they all look alike."',
    ),
    asked(
      'is it dangerous, dangerous, are we safe, will the ice break, thin ice, polar bear, bears, wolves, ice break, ice going to break, fall through, to touch',
      '"The ice talks before it breaks," says Sunniva. "Biscuit speaks ice."',
    ),
    asked(
      'melting, why are you melting, are you melting, why does the snow not, snow in your hair, melt, pighal*',
      '"It has never melted," says Sunniva. "If it ever does, look at me as though it were nothing. And then be quick."',
    ),
    asked(
      'do you eat, food, hungry, cake, what is cake, khana, khate, khati',
      '"At home we live on moonlight and a little salt," says Sunniva. "Then you showed me butter. I cannot tell my mother."',
    ),
    asked(
      'do you sleep, ever sleep, tired, where do we sleep, sote, soti, neend',
      '"In summer," says Sunniva. "All of it. You have a word for that, I think, for bears."',
    ),
    asked(
      'are you married, single, boyfriend, in love, ever love',
      '"A comet came by, and he was charming," says Sunniva. "He said that he would be back in seventy-six years. They always say that."',
    ),
    asked(
      'have friends, any friends, your friends, lonely, alone, siblings, sister, brother',
      '"I have a great many cousins, and they are all lightning," says Sunniva. "One does not get to finish a sentence."',
    ),
    asked(
      'are you scared, are you afraid, scared, afraid, of the dark, dark, darr',
      '"Of doors," says Sunniva. "We have none at home. One never knows which way they want to go."',
    ),

    asked(
      'who lives under, under the ice, under the glacier, who are they, the people, grey, whats down',
      '"I have looked down on this ice all my life," says Sunniva, "and never once thought that somebody might be looking up."',
    ),
    asked(
      'what colour, favourite colour, which colour, colours, colors, why green, why red',
      '"People ask for the green," says Sunniva. "I like the one that comes just before it. It has no name, and lasts as long as a breath."',
    ),

    asked(
      'do you miss, miss home, miss the sky, miss your',
      '"I miss the view," says Sunniva. "But up there nobody ever put a wet nose into my hand."',
    ),
    asked(
      'will we make it, will spring come, save spring, get them back, will it work, happy ending, how does it end, save her',
      '"The dogs think so," says Sunniva. "They have eaten all their supper, and kept none for later."',
    ),
    asked(
      'blood, is that blood, the drops, red drops',
      '"It is warm, and it smells of strawberries," says Sunniva. "That is how one tells it from blood."',
    ),
    asked(
      'taste like, taste, in the soup',
      '"Like the first tomato of the year," says Sunniva. "I had to ask what a tomato was."',
    ),
  ],
  asides: {
    who: [
      '"Sunniva. My mother is the aurora," she says. "I got her hair, and none of her patience."',
      '"I am what you see when you forget to go indoors," says Sunniva.',
    ],
    where: [
      '"Where the maps go white," says Sunniva. "I have always thought it the best part of them."',
      '"North," says Sunniva. "It is less a place than a habit."',
    ],
    whatNow: [
      '"The dogs trust you," says Sunniva. "Tell them where to."',
      '"Do what keeps somebody warm," says Sunniva. "It is hardly ever wrong up here."',
      '"I have heard it," says Sunniva. "Which way now?"',
      '*Nine dogs look back over their shoulders. They would like to know, too.*',
    ],
    parting: ['"Sleep by the stove," says Sunniva. "I will stand outside and be the weather."'],
    howAreYou: [
      '"Well, and slightly green," says Sunniva. "The dogs say that it suits me."',
      '"A little pale before midnight," says Sunniva. "I get brighter."',
    ],
    told: [
      '"I did not know that," says Sunniva. "From above, one sees mostly hats."',
      'Sunniva listens with her head on one side. She has learnt it from the dogs.',
    ],
    fond: [
      '*A little green runs over Sunniva\'s face, and is gone again.* "That happens," she says. "Please look at the dogs for a moment."',
      '"You say it so simply," says Sunniva. "At home we need half the sky for that."',
    ],
    cross: [
      '"I have made you cross," says Sunniva. "I did not mean to. Where shall we go instead?"',
      '"The dogs would like to run," says Sunniva. "It helps them when they are out of sorts. Shall we?"',
    ],
    other: [
      '"I do not know that," says Sunniva. "I know light, and a little about dogs."',
      'Sunniva looks up, but the sky does not say.',
      '"I could say something beautiful," says Sunniva, "and it would not be true. So I say that I do not know."',
      '"Nobody ever asked that at home," says Sunniva. "We are mostly looked at."',
      '"How cold it will be by morning, I could tell you," says Sunniva. "Not that."',
      '"It is not written in the snow, either," says Sunniva, who has looked.',
    ],
  },
  comfort: [
    '*Sunniva kneels down in the snow in front of you.* "I am sorry. We need not go anywhere tonight. Would you like to tell me?"',
    '*Biscuit lies down across your feet, and stays there.* "She knows," says Sunniva. "Is there somebody at home who knows, too?"',
    '"It is all right to stop," says Sunniva. "The dark is long, but I have never known it not to end."',
    '*Sunniva holds her hands round yours. They are not warm, but they shine a little.* "Until it is light," she says.',
    '"When a star goes out, we all stand closer together," says Sunniva. "Who stands close to you?"',
  ],
  voice: {
    short: ['*It freezes in the air. Write it in the snow, or pick a way.*'],
    long: ['*A long white cloud, and no words in it. "Write it in the snow," says Sunniva.*'],
  },
  unasked: ['*One of the dogs has begun to sing in her sleep.*'],
};
