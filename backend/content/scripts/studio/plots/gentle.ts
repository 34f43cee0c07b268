import { choice, picture, scene } from '../../format/shorthand';
import type { Plot } from '../plot';

/** For the end of a day. Nothing happens that could keep anybody awake. */
export const gentle: Plot = ({ friend, Friend, meeting }) => ({
  openingChoices: [
    choice(
      'Welcome',
      'I am glad that you are here.',
      'It is a small thing to say, and it makes everything a little warmer.',
    ),
    choice(
      'Ask',
      'What would help?',
      'Nobody knows at once. But it is good to be asked, and there is plenty of time.',
    ),
    choice(
      'Stay',
      'We have time. Let us sit for a while.',
      'So you do. Nothing has to happen, and for a while nothing does.',
    ),
  ],
  start: {
    say: [
      scene('A Quiet Hour', 'Nothing has to be done before morning.'),
      `${meeting}${Friend} settles down beside you. For a while you both listen to how quiet it is.\n\n"It is better already," says ${friend}.`,
    ],
    choices: [
      choice(
        'Listen',
        'What do you hear?',
        `"Far away, somebody is humming," says ${friend}. You hold your breath, and there it is.`,
      ),
      choice(
        'Breathe',
        'I take one long, slow breath.',
        `${Friend} does the same. The second one is slower, and the third comes by itself.`,
        'You still take that one long breath, when a day has been loud.',
      ),
      choice(
        'A blanket',
        'I fetch a blanket for both of us.',
        'It is the old one, which is soft in the middle and softer at the edges.',
        'The old blanket has kept the shape of that evening. You can find it in the dark.',
      ),
    ],
  },
  scenes: {
    song: {
      say: `"Do you know a song for this time of day?" says ${friend}. "It need not be a whole one."`,
      choices: [
        choice(
          'Hum',
          'I hum the only one that I know.',
          'You forget the middle, and hum the beginning twice. Nobody minds.',
          'The middle of the song came back to you a week later, all by itself.',
        ),
        choice(
          'Together',
          'You begin, and I join in.',
          'You meet somewhere between high and low. It sounds better than either of you alone.',
        ),
        choice(
          'The quiet one',
          'Let us listen to the quiet one.',
          'The quiet has a tune, too, if one waits for it: a leaf, a drop, somebody turning over.',
        ),
      ],
    },
    firefly: {
      say: 'A tiny light comes closer, stops, and comes closer again. It is a firefly, and it has lost the others.',
      choices: [
        choice(
          'My hand',
          'I hold out my hand.',
          'It lands, rests for nine blinks, and flies off in the right direction.',
          'On some evenings there is a tiny light at your window. It only looks in.',
        ),
        choice(
          'Dim the light',
          'I turn down the light, so that it sees them.',
          'Far away, something blinks back. The firefly is gone before you can wave.',
        ),
        choice(
          'Keep it company',
          'Shall we wait with it?',
          `"Until they come," says ${friend}. So there are three of you, and one of you shines.`,
        ),
      ],
    },
    worry: {
      say: `"There is one small thing that I keep thinking about," says ${friend}, and then says nothing more.`,
      choices: [
        choice(
          'Listen',
          'Tell me. I have time.',
          'It comes out in little pieces. Once it has all been said, it is about half as big.',
        ),
        choice(
          'No need',
          'You do not have to tell me.',
          `"I know," says ${friend}. "That is why I can." And then it is told, after all.`,
        ),
        choice(
          'Put it away',
          'Let us put it away until morning.',
          `You find a good place for it. ${Friend} looks twice to see whether it is comfortable.`,
          'In the morning nobody could find that small worry. It must have gone home.',
        ),
      ],
    },
    cup: {
      say: 'Somebody has left something warm to drink for you, and a plate with one oatcake.',
      choices: [
        choice(
          'Share it',
          'We share the oatcake.',
          `It breaks into a large half and a small one. ${Friend} gives you the large one.`,
          `You still break oatcakes in two. ${Friend} still gives you the large half.`,
        ),
        choice(
          'Blow',
          'Careful, it is hot.',
          'You both blow on it, very seriously, until it is just right.',
        ),
        choice(
          'Say thank you',
          'I say thank you, in case somebody hears.',
          '"You are welcome," says somebody, from quite far off.',
        ),
      ],
    },
    stars: {
      say: 'There are more stars than usual tonight. One of them seems to be waiting for something.',
      choices: [
        choice(
          'Good evening',
          'I say good evening to it.',
          'It twinkles once. For a star, that is a long conversation.',
          'One star knows you now. You say good evening, and it twinkles once.',
        ),
        choice(
          'Count',
          'Let us count them, slowly.',
          `You get as far as eleven. Then ${friend} says "eleven" again, and it does not matter.`,
        ),
        choice(
          'A wish',
          'You may have my wish.',
          `${Friend} thinks about it for a long time. "I have used it to keep tonight as it is."`,
        ),
      ],
    },
    story: {
      say: `"Tell me something that has already ended well," says ${friend}.`,
      choices: [
        choice(
          'Lost and found',
          'Once somebody was lost, and then was found.',
          `"That is the best kind," says ${friend}. "You can leave out the first half."`,
        ),
        choice(
          'Breakfast',
          'Once there was a very good breakfast.',
          `You tell it from the first slice to the last crumb. ${Friend} asks for the jam again.`,
          'The story of the very good breakfast has been asked for many times since.',
        ),
        choice(
          'You',
          'Once you came, and stayed.',
          `"I know that one," says ${friend}. "I like how it goes on."`,
        ),
      ],
    },
    rain: {
      say: 'A few drops begin to fall, as softly as if somebody were asleep. They make everything near seem nearer.',
      choices: [
        choice(
          'Listen',
          'I close my eyes and listen.',
          'Each drop says one small word. It is the same one, and it is a kind one.',
        ),
        choice(
          'Make room',
          'Come closer. There is room.',
          `${Friend} moves up. There was room for exactly two.`,
          'You always leave a little room beside you when it rains.',
        ),
        choice(
          'Follow a drop',
          'I choose one drop, and follow it.',
          'It takes its time. It stops, thinks, meets another one, and they go on together.',
        ),
      ],
    },
  },
  end: [
    {
      say: `It is late now, in the good way. "There was something that I still wanted to say," says ${friend}, with a yawn. "I have forgotten what."`,
      choices: [
        choice(
          'Good night',
          'Was it good night?',
          `"Yes," says ${friend}. "That was it."`,
          'Good night is still the last thing that you say to each other, and it still works.',
        ),
        choice(
          'Tomorrow',
          'Tell me tomorrow. I will be here.',
          `"Then I can stop looking for it," says ${friend}.`,
          'It was remembered at breakfast. It was "thank you".',
        ),
        choice(
          'I know',
          'I know. You too.',
          'You are not quite sure what it was. It was the right answer all the same.',
        ),
      ],
    },
    {
      say: [
        scene('Good Night', 'All is well.', picture('full-moon')),
        `The last light goes out by itself. ${Friend} is almost asleep, and then quite asleep.\n\nAll that you can hear is somebody breathing, slowly and evenly. After a while you notice that it is you.`,
      ],
      choices: [],
    },
  ],
});
