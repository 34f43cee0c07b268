/*
 * Tells of a friend who goes by night to give back something promised seven years ago, before its
 * owner leaves in the morning. From the words it is given, tell builds the opening choices, the
 * two beats of the journey, the beat at the door and the morning after. All of it exists before
 * the first answer is picked, so the answers colour the road but do not change where it goes. It
 * reads nothing but its argument, and the same words give the same story.
 */
import { choice, picture, scene } from '../../format/shorthand';
import type { Plot } from '../plot';

export const promise: Plot = {
  genres: ['Romance', 'Drama', 'Caring'],
  thing: 'watch',
  // At the door the friend has both hands full, and the three answers each get round that: you
  // knock, you wait nine minutes until the friend does it alone, or you lift the hands from below.
  // The door opens in all three, which is why the last beat can begin with "Nobody has left". The
  // word here ends the sentence "It is quite dark ${here}", so it must be a phrase of place. The
  // handkerchief and the held-out hand are worded without his or her, which keeps the friend open
  // to any name.
  tell: ({ friend, Friend, thing, aThing, here }) => ({
    openingChoices: [
      choice(
        'Stay',
        'I am not going anywhere. Tell me.',
        `It takes ${friend} three tries to begin. You wait through all of them.`,
      ),
      choice(
        'Be honest',
        'I do not know yet. Do you?',
        `"No," says ${friend}, and looks a good deal happier.`,
      ),
      choice(
        'Walk',
        'Let us walk a little, and talk.',
        'It is easier side by side. One can say things to the road that one cannot say to a face.',
      ),
    ],
    start: [
      {
        say: [
          scene('A Promise', 'It was made a long time ago.'),
          `${Friend} takes out ${aThing}, wrapped in a clean handkerchief.\n\n"I promised to give this back," says ${friend}. "I have meant to for seven years. Every day. And in the morning they are leaving for good."`,
        ],
        choices: [
          choice(
            'Who?',
            'Who is leaving?',
            `"Somebody to whom I should have said one thing more," says ${friend}. "Or one thing less. I have tried it both ways."`,
          ),
          choice(
            'Tonight',
            'Then we take it back tonight.',
            `"It is terribly late," says ${friend}, already in a coat.`,
            'You no longer put things off until the morning. Your letters have grown shorter, and they arrive.',
          ),
          choice(
            'Hold it',
            'May I hold it?',
            'It is lighter than it looks, and warm. It has been held a great deal.',
            `Sometimes your hands remember the weight of that ${thing}. You take it as a sign to ring somebody up.`,
          ),
        ],
      },
      {
        say: `After a mile ${friend} stops. "What if I have been forgotten?"\n\nIt is quite dark ${here}. Somewhere, not far away, somebody is playing a waltz, with more feeling than fingers.`,
        choices: [
          choice(
            'You have not',
            'You have not forgotten. Why should they?',
            `${Friend} thinks about this for several steps, and the steps get longer.`,
          ),
          choice(
            'Dance',
            'Dance with me first.',
            `You are both dreadful. By the end of it ${friend} has stopped shaking, and has trodden on you only twice.`,
            'You found out who was playing that night. They take lessons now. So do you.',
          ),
          choice(
            'Then again',
            'Then you can introduce yourself again.',
            `"I was much better at that," says ${friend}, "seven years ago." But the handkerchief goes back into the pocket, and you go on.`,
          ),
        ],
      },
    ],
    end: [
      {
        say: `There is a light under the door. In front of it stands a trunk, strapped and labelled.\n\n${Friend} has the ${thing} in both hands, and cannot seem to spare either of them to knock.`,
        choices: [
          choice(
            'Knock',
            'I knock, and take a step back.',
            `There are footsteps. ${Friend} gives you one wild look. Then the door opens, and you have never seen two people with so much to say so quiet.`,
            'They have had a bell put in. Nobody uses it. People like to knock there.',
          ),
          choice(
            'Wait',
            'I wait. Some doors one has to do alone.',
            'It takes nine minutes. You count them, looking at the sky. Then you hear it: two knocks, very small, and the door, at once.',
            `${Friend} says that you did nothing at all that night, and that nobody else could have done it.`,
          ),
          choice(
            'My hand',
            'I put my hand under yours, and lift.',
            'It is only a hand. But it was the one that was missing. You knock together, as people do who are late for the same supper.',
            `When ${friend} is nervous, there is still a hand held out behind the back, for yours.`,
          ),
        ],
      },
      {
        say: [
          scene('Morning', 'The trunk is still there.', picture('sunrise')),
          `Nobody has left. They talked until the tea was cold, and then they made more, and talked until that was cold. The ${thing} lies on the table between two cups, as though it had only been lent for the afternoon.\n\n${Friend} comes out to you, in yesterday's coat. "Seven years," says ${friend}, "and in the end it was four words."\n\nYou wait.\n\n"*I kept it safe*."`,
        ],
        choices: [],
      },
    ],
  }),
};
