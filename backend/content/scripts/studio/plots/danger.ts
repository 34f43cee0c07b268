import { choice, scene } from '../../format/shorthand';
import type { Plot } from '../plot';

/** Something is after you, or time is running out. Nobody jokes. */
export const danger: Plot = ({ friend, Friend, meeting }) => ({
  openingChoices: [
    choice(
      'Listen',
      'Quiet. Listen.',
      'For three seconds there is only your own heart. Then there is something else.',
    ),
    choice(
      'Move',
      'We cannot stay here.',
      'It is the first thing today that is certain. You take what you can carry, which is almost nothing.',
    ),
    choice(
      'Time',
      'How much time is left?',
      'Less than you need. More than none. You stop counting, and start to think.',
    ),
  ],
  start: {
    say: [
      scene('No Way Back', 'It has closed behind you.'),
      `${meeting}Behind you something falls shut, heavily. ${Friend} tries it once, and does not try again.\n\n"Then it has to be the other way," says ${friend}.`,
    ],
    choices: [
      choice('Go first', 'I go first.', `${Friend} does not argue, and stays one step behind you.`),
      choice(
        'Together',
        'Whatever happens, we stay together.',
        `"Whatever happens," says ${friend}. It is good to have heard it said aloud.`,
        'You stayed together. You have never had to say it again.',
      ),
      choice(
        'Take stock',
        'What have we got?',
        'One light, which flickers. One bottle of water. Two people who are still breathing.',
        'You never leave the house without a light now. You check it twice.',
      ),
    ],
  },
  scenes: {
    knock: {
      say: 'Three knocks, slow and even. They come from a place where nobody can be.',
      choices: [
        choice(
          'Knock back',
          'I knock back, three times.',
          'For a long moment there is nothing. Then it knocks again, four times, and further away.',
          'When somebody knocks three times, you still wait for the fourth.',
        ),
        choice(
          'Keep still',
          'Nobody moves. Nobody breathes.',
          'You count to sixty. Something that has been very close is not there any more.',
        ),
        choice(
          'Away from it',
          'We go where it is not.',
          'You go quickly, and without a word. Behind you the knocking starts again, exactly where you have been standing.',
        ),
      ],
    },
    lights: {
      say: 'The light goes out. In the dark you hear breathing: yours, and another, and then one more.',
      choices: [
        choice(
          'A name',
          'Say your name.',
          `"${Friend}," says ${friend}, close to your ear. From the other side, there is no answer.`,
        ),
        choice(
          'Back to back',
          'Back to back. Now.',
          'You feel a back against your own, and it is shaking as much as yours. When the light returns, there are only the two of you.',
          'You still sit with your back to a wall. There is one person with whom you need none.',
        ),
        choice(
          'The light',
          'I shake the lamp until it works.',
          'It flares up for one second. That is enough to see the way out, and not enough to see the rest.',
        ),
      ],
    },
    wound: {
      say: `${Friend} has been slower for some time. There is blood on one sleeve. "It is nothing," says ${friend}.`,
      choices: [
        choice(
          'Bandage it',
          'Sit down. Show me.',
          'You tear a strip from your shirt. It is deeper than nothing, but it stops, when you press on it for long enough.',
          `${Friend} has a scar there, and calls it yours.`,
        ),
        choice(
          'Lean on me',
          'Lean on me. We are not stopping.',
          'With two it is slower, and heavier. It is also the only way that you would be able to go on at all.',
        ),
        choice(
          'Since when?',
          'How long have you known?',
          `"Since the beginning," says ${friend}. "You would have stayed." You would have.`,
        ),
      ],
    },
    voice: {
      say: 'Somebody says your name, quite close by, in a friendly voice. "Come out," says the voice. "It will all be over then."',
      choices: [
        choice(
          'No answer',
          'I do not answer.',
          'The voice says it again, in exactly the same way. Nobody says a thing twice in exactly the same way.',
        ),
        choice(
          'Keep it talking',
          'Who are you?',
          `It talks, and while it talks it does not move. ${Friend} has already found another way.`,
          'You do not answer at once any more, when somebody calls your name.',
        ),
        choice(
          'Mislead it',
          'I throw something far to the left.',
          'It clatters. The voice stops in the middle of a word, and goes to the left.',
        ),
      ],
    },
    narrow: {
      say: 'There is only one way on. It is so narrow that only one can go at a time, and one cannot see where it ends.',
      choices: [
        choice(
          'Me',
          'I go. I will call when I am through.',
          `It gets narrower. You breathe out, and push. Then there is air on your face, and you call for ${friend}.`,
        ),
        choice(
          'You',
          'You go. I will keep it away from you.',
          'You stand alone for two minutes. They are the longest that you have ever known. Then you hear your name.',
          'You know how long two minutes are. Most people have no idea.',
        ),
        choice(
          'Hold on',
          'Take my hand, and do not let go.',
          'It cannot be done like that, and you do it like that.',
        ),
      ],
    },
    writing: {
      say: 'Somebody has been here before you. There are scratches at the height of your eyes, made in a great hurry: **NOT THE LEFT ONE.**',
      choices: [
        choice(
          'Trust it',
          'We take the right one.',
          'It is steep, and it is dark, but it goes up. Whoever wrote it knew what they were writing.',
          'You would have liked to thank whoever wrote that. You have thought of a name for them.',
        ),
        choice(
          'Look closer',
          'Who wrote this, and when?',
          'The dust is still lying below the letters. It cannot have been an hour ago. You take the right one, quickly.',
        ),
        choice(
          'Listen at both',
          'I listen on the left.',
          'At first there is nothing. Then something on the left has noticed that you are listening. You take the right one.',
        ),
      ],
    },
    steps: {
      say: 'There are steps behind you. When you stop, they stop too, one moment too late.',
      choices: [
        choice(
          'Turn round',
          'I turn round.',
          'There is nobody. But where you have just been, the dust is settling.',
        ),
        choice(
          'Faster',
          'Faster. Do not look back.',
          'You run until it hurts, and then a little further. When you hold your breath, there is nothing to hear.',
          'You still walk a little faster, where it is dark. Anybody would.',
        ),
        choice(
          'Out of step',
          'We walk on, and stop without a sign.',
          `You feel ${friend} stop in the very same moment. The steps take two more. Now you know how far away they are.`,
        ),
      ],
    },
  },
  end: [
    {
      say: `This is the last door, and behind it is the way out. It stays open only while somebody holds it, and it is coming closer. "Go," says ${friend}. "One of us has to."`,
      choices: [
        choice(
          'I hold it',
          'You go. I will hold it.',
          `${Friend} goes, turns round, and pulls you after with a strength that nobody can have left. The door takes only your shoe.`,
          'There is one shoe of yours behind that door. It can stay there.',
        ),
        choice(
          'Both',
          'Both of us, or nobody.',
          'You let go in the same moment, and jump. It falls shut so close behind you that you feel the wind of it.',
          'Both, or nobody. You have never needed another rule.',
        ),
        choice(
          'A wedge',
          'The lamp! Wedge it with the lamp!',
          'It holds for three seconds. You need two of them.',
        ),
      ],
    },
    {
      say: [
        scene('Outside', 'You count yourselves, and then again.'),
        `Air. Light. It is over, as suddenly as it began. For a long time neither of you says a word.\n\n"Did that really happen?" says ${friend}.\n\nYou look back at the door. On this side there is no handle. There is only a fresh scratch, at the height of your eyes.`,
      ],
      choices: [],
    },
  ],
});
