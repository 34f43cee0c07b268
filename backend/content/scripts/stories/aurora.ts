import type { StoryScript } from '../format/script';
import { asked, choice, picture, STORY_PAGE, scene } from '../format/shorthand';

export const AURORA: StoryScript = {
  type: 'story',
  page: STORY_PAGE,
  pushesSuggestions: true,
  openingChoices: [
    choice(
      'Now',
      'Now. The dogs heard you coming. They are in harness.',
      'Nine dogs look at Sunniva and lie down flat, like a congregation. Only Biscuit, who leads, wants to smell her hand first.',
    ),
    choice(
      'Pack',
      'Ten minutes. We need rope, matches and cake.',
      '"Why cake?" says Sunniva. There is no way to explain it to somebody who has to ask, so you pack two.',
    ),
    choice(
      'Ask',
      'Who would steal a colour?',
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
        choice(
          'Follow',
          'We follow the drops. Good dog, Biscuit.',
          'Biscuit puts her nose down and does not lift it for eleven miles. You have seen surgeons with less concentration.',
          'Biscuit has a medal, of a sort. She buried it, which is how she files things.',
        ),
        choice(
          'Collect',
          'I pick them up in my cup as we go.',
          'By the far shore the cup is half full, and lights your face from below. It smells of strawberries.',
          'A drop of the red is still in your cup. Whoever drinks from it goes home with pink cheeks.',
        ),
        choice(
          'Cover',
          'I cover each with snow, so that nobody else finds them.',
          'Sunniva watches you tuck in the last one. "You do that as if it were asleep," she says.',
          'In June, strawberries came up on the ice of the lake, in a long straight line.',
        ),
      ],
    },
    {
      say: 'The trail ends at the last inn before the glacier. Inside it is as hot as July. The innkeeper is stirring soup over a jam jar, and in the jar, with its face against the glass, is last night\'s red.\n\n"Had it off a little girl," he says. "It does for the soup."',
      choices: [
        choice(
          'Trade',
          'One cake for the jar.',
          'He looks at the cake. He has not seen one since the road closed. "She did not want money, either," he says, handing over the jar. "She wanted to know what else was red. I showed her a tomato. She cried."',
        ),
        choice(
          'Explain',
          "That belongs to this lady's mother.",
          'He looks at the snow in Sunniva\'s hair, and lifts the jar off the stove with both hands. "The girl only asked me what else was red," he says. "I showed her a tomato. She cried."',
        ),
        choice(
          'The girl',
          'What did the girl want for it?',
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
        choice(
          'Cake',
          'Sit down. Have some cake.',
          'She eats it with great suspicion, and then the crumbs. A little light comes back under her skin. "So *that* is what it is for," she says.',
        ),
        choice(
          'The sledge',
          'On to the sledge. Under the dogs.',
          'Nine dogs lie down on the daughter of the aurora. "It is not dignified," says a voice from beneath, "but it is very kind."',
        ),
        choice(
          'The red',
          'I open the jar and let her hold the red.',
          'It climbs up her sleeve like a kitten, and settles in her cheeks. It will not last. It need not last for long.',
        ),
      ],
    },
    {
      say: 'Where the green went in, there is a hole in the ice with smoke coming out of it. You smell porridge. You look at each other.\n\nIt is a **chimney**.',
      choices: [
        choice(
          'Down the rope',
          'We go down on the rope.',
          'You land in a fireplace, quite politely, on a cold hearth. A grey cat looks at you, and then at the clock.',
        ),
        choice(
          'Knock',
          'I shout down: Is anybody in?',
          '"Mind the kettle!" shouts somebody. A ladder comes up. Whoever they are, they were brought up well.',
        ),
        choice(
          'The dogs',
          'Biscuit goes first.',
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
        choice(
          'Look',
          'I sit down and look at it with them.',
          'You have lived under it all your life. It comes to you that you have not looked at it since you were eight.',
        ),
        choice(
          'Explain',
          'Without it, spring cannot come up there.',
          '"What is spring?" says Runa. Sunniva tries to tell her. After a few words the whole square has moved closer.',
        ),
        choice(
          'Ask her',
          'How did you get it to come to you?',
          '"I said please," says Runa. Sunniva opens her mouth, and shuts it again. In ten thousand years, nobody had.',
        ),
      ],
    },
    {
      say: 'But Sunniva is the colour of paper, and you can see the jars through her. It is the old man who takes his hand out first.\n\n"If she goes out, my girl, there is none for anybody," he says.\n\nRuna\'s chin trembles. She looks at you, not at the goddess. "And what do *we* get?"',
      choices: [
        choice(
          'A window',
          'A window. We open the roof.',
          '"It is forty feet of ice," says the mayor. "We are *miners*," says his wife.',
          'The town of Under has a window now, forty feet thick. On clear nights nobody there gets anything done.',
        ),
        choice(
          'A visit',
          'One night a year, the whole sky comes down to you.',
          '"My mother does not make visits," says Sunniva. She looks at three hundred faces. "She will make this one."',
          'Once a year the sky is dark for a night, and people complain. You never do. You know where it is.',
        ),
        choice(
          'Come up',
          'Come up, and see it where it lives.',
          '"All of us?" says Runa. "There is room," you say. "It is the one thing that there really is."',
          'Under has a summer house, on top. There are three hundred deckchairs, and they all face the same way.',
        ),
      ],
    },
    {
      say: 'You carry the jars up on to the ice. They are open, and nothing happens. The colours lie at the bottom, and shiver. They have forgotten the way, and far above, what is left of the mother is too weak to call.',
      choices: [
        choice(
          'Howl',
          'I tell the dogs to sing.',
          'Biscuit lifts her nose. Nine dogs, and then three hundred miners, who have good lungs. High up, something turns its head.',
        ),
        choice(
          'The net',
          'Runa, could you throw them back?',
          'She swings the net the other way, with her tongue between her teeth. Green goes up like a shout.',
        ),
        choice(
          'Please',
          'I say please.',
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
    'Sunniva holds the dogs. "Now they are quiet," she says. "What is it?"',
    '"I am new to words," says Sunniva, "and I may have got those wrong. Are you well?"',
    '"Is that about the sky," says Sunniva, "or about you?"',
    '*The snow seems to stop in the air. Nine dogs look at you, and wait.*',
    'Biscuit puts her ears up. "She would like to know how you are," says Sunniva. "So would I."',
    '"From above, one never hears how a thing is meant," says Sunniva. "So I ask you."',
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
      '"I do not know that," says Sunniva. "I know light, and a little about dogs. Is it important, where you live?"',
      'Sunniva looks up, but the sky does not say.',
      '"I could say something beautiful," says Sunniva, "and it would not be true. So I say that I do not know."',
      '"Nobody ever asked that at home," says Sunniva. "We are mostly looked at."',
      '"How cold it will be by morning, I could tell you," says Sunniva. "Not that."',
      '"It is not written in the snow, either," says Sunniva, who has looked. "Did it come to you today?"',
    ],
  },
  comfort: [
    '*Sunniva kneels down in the snow in front of you.* "I am sorry. We need not go anywhere tonight. Would you like to tell me?"',
    '*Biscuit lies down across your feet, and stays there.* "She knows," says Sunniva. "Is there somebody at home who knows, too?"',
    '"It is all right to stop," says Sunniva. "The dark is long, but I have never known it not to end."',
  ],
  voice: {
    short: ['*It freezes in the air. Write it in the snow, or pick a way.*'],
    long: ['*A long white cloud, and no words in it. "Write it in the snow," says Sunniva.*'],
  },
  unasked: ['*One of the dogs has begun to sing in her sleep.*'],
};
