import { choice, scene } from '../../format/shorthand';
import type { Plot } from '../plot';

/** There is something at the end of a long way. Nobody is hunted, and nobody is hurt. */
export const quest: Plot = ({ friend, Friend, meeting }) => ({
  openingChoices: [
    choice(
      'Ready',
      'I am ready. What do we do?',
      'Nobody is ever quite ready. But somebody has to say it, and now it has been said.',
    ),
    choice(
      'Ask',
      'Tell me more about it first.',
      'There is more to it than anybody can tell. Most of it, you will have to see.',
    ),
    choice(
      'Look round',
      'First I take a good look round.',
      'There is more than one way on from here. One of them has been used lately.',
    ),
  ],
  start: {
    say: [
      scene('Setting Out', 'It is further than it looks.'),
      `${meeting}You set out before anybody can think better of it. "I know the first part of the way," says ${friend}. "After that, I know as much as you do."`,
    ],
    choices: [
      choice(
        'Go first',
        'I go first.',
        `${Friend} stays close behind you. It is a good feeling, to be followed by a friend.`,
      ),
      choice(
        'You lead',
        'You lead. I will watch what is behind us.',
        'Behind you, the place where it all began gets smaller, and looks as if it were waiting.',
      ),
      choice(
        'A promise',
        'Promise me that we come back together.',
        `"Together, or not at all," says ${friend}. It sounds like something that one should remember.`,
        'You came back together. It was a promise, and it has held ever since.',
      ),
    ],
  },
  scenes: {
    barrier: {
      say: 'The way is blocked. One could climb over, or crawl under, or go round, which would take the rest of the day.',
      choices: [
        choice(
          'Over',
          'We climb over.',
          'It is higher than it looked. From the top you see for the first time how far you have come.',
          'You still like to be high up, and to see where you have come from.',
        ),
        choice(
          'Under',
          'We crawl under.',
          'It is dark and narrow, and it smells of earth. Somebody has scratched a small arrow there. It is right.',
        ),
        choice(
          'Round',
          'We go round. There is time.',
          'It does not take half so long. Nobody had ever tried it, since everybody said that it did.',
        ),
      ],
    },
    oldWoman: {
      say: 'An old woman is sitting by the way, mending something with a long needle. "I know where you are going," she says. "What would make you turn back?"',
      choices: [
        choice(
          'A friend',
          'If my friend could not go on.',
          'She bites off the thread. "Then you will get there," she says. "The others never do."',
        ),
        choice(
          'Nothing',
          'Nothing.',
          '"That is what they all say, on the way there," says the old woman. But she tells you where the bridge is.',
        ),
        choice(
          'Ask her',
          'What made you turn back?',
          'She looks at you for a long time. "Nobody was with me," she says, and gives you what she has been mending. It is a warm scarf.',
          'You have the old woman’s scarf. You have brought it back to her twice, and she will not take it.',
        ),
      ],
    },
    tracks: {
      say: `${Friend} has stopped. There are fresh tracks in front of you. They go the same way as you do, and they are in no hurry.`,
      choices: [
        choice(
          'Follow them',
          'We follow them, quietly.',
          'They go round every bad place, one after another. Whoever it is knows the way well.',
        ),
        choice(
          'Call out',
          'Hello? Is anybody there?',
          'There is no answer. But round the next bend lie some nuts and berries, in two equal heaps.',
          'You leave something by the way now, when you go on a journey. In two heaps.',
        ),
        choice(
          'Another way',
          'We take another way.',
          'It is steeper, and quite beautiful. In the evening you meet the tracks again, coming from the other side.',
        ),
      ],
    },
    dark: {
      say: 'It gets dark sooner than it should. What was a tree a minute ago may be anything now.',
      choices: [
        choice(
          'A fire',
          'I make a small fire.',
          'It is very small. It is enough to turn everything back into a tree.',
        ),
        choice(
          'Keep watch',
          'You sleep. I will keep watch.',
          `Nothing comes, apart from the stars. In the morning ${friend} says, "You should have woken me," and is glad that you did not.`,
          `${Friend} sleeps best when you are awake. You have never told anybody how proud you are of it.`,
        ),
        choice(
          'Go on',
          'We go on, close together.',
          'You go by sound, and by the feeling of the ground. Towards morning you notice that you have not been afraid for hours.',
        ),
      ],
    },
    doubt: {
      say: `"What if it is not there any more?" says ${friend}, very quietly.`,
      choices: [
        choice(
          'Then we know',
          'Then we shall at least know.',
          `${Friend} thinks about it for several steps, and the steps get longer.`,
        ),
        choice(
          'Rest',
          'Let us rest, and then ask that again.',
          'You eat what there is, and look at the sky. Afterwards the question has gone away by itself.',
        ),
        choice(
          'I believe it',
          'I believe that it is waiting for us.',
          `"For *us*," says ${friend}, and gets up first.`,
          `When you do not believe in something, ${friend} does it for you. You take turns.`,
        ),
      ],
    },
    sleeper: {
      say: 'Something very large is lying across the way. It is fast asleep, and its breath moves the grass.',
      choices: [
        choice(
          'On tiptoe',
          'We go past on tiptoe.',
          `You are almost past. Then ${friend} whispers, "We have done it," and one enormous eye opens, looks, and closes again.`,
        ),
        choice(
          'Wait',
          'We wait until it wakes up.',
          'It takes an hour. It yawns, it sees you, and it moves over, like anybody who finds that they are in the way.',
          'It has kept a place free for you, just there. The grass is quite flat.',
        ),
        choice(
          'Speak to it',
          'Excuse me. May we pass?',
          'Without opening its eyes it lifts one paw. Nobody had ever asked.',
        ),
      ],
    },
    water: {
      say: 'There is water ahead, wide and still. A small boat lies there, with one oar.',
      choices: [
        choice(
          'Row',
          'I row, once on each side.',
          'It is slow, and not quite straight. Half way across, you begin to enjoy it.',
        ),
        choice(
          'Drift',
          'We push off, and let it drift.',
          'The water knows where it is going. It sets you down just where the way goes on.',
          'You have learned to let some things drift. They mostly arrive.',
        ),
        choice(
          'Leave a note',
          'I leave a note for whoever owns it.',
          'When you get out on the other side, the boat turns round by itself, and takes your note home.',
        ),
      ],
    },
  },
  end: [
    {
      say: 'And there it is, the end of the way. Somebody is standing in front of it, grey and upright. "I have guarded this for a long time," says the guard. "Give me one good reason."',
      choices: [
        choice(
          'It is needed',
          'Somebody at home needs it.',
          'The guard thinks of home. One can see it. Then the way is free.',
          'The guard came by in the spring, on the way home. You had kept a place at the table.',
        ),
        choice(
          'Your turn',
          'You look tired. Let us watch it for a while.',
          'Nobody has ever offered. The guard sits down, and is asleep before you have said good night.',
          'The guard has slept well ever since, and has written to tell you so.',
        ),
        choice(
          'Together',
          'We have come all this way together.',
          'The guard looks from one of you to the other. "That is two reasons," says the guard, and steps aside.',
        ),
      ],
    },
    {
      say: [
        scene('The End of the Way', 'It was there all the time.'),
        `It is not what anybody had told you. It is simpler, and better. ${Friend} looks at it for a long time without a word.\n\n"And now?" you say.\n\n"Now we go home, and tell them," says ${friend}. The way back is much shorter. It always is, with somebody to talk to.`,
      ],
      choices: [],
    },
  ],
});
