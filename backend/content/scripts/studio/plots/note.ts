/*
 * Tells a mystery that closes on itself: you find a note in your own handwriting, follow a trail,
 * and at its end write that very note. The function tell fills the given words into a fixed script
 * and returns it whole, from the opening choices through the start to the end. Clues are planted
 * in the first beat and paid off in the third, so the two have to be edited as a pair.
 */
import { choice, picture, scene } from '../../format/shorthand';
import type { Plot } from '../plot';

/**
 * The note that is written must match the note that was found: two sentences, in your hand, with a
 * scorched corner and a blue thumbprint. Each closing answer protects this. Copying it leaves the
 * print, an added line "always rubs off on the way", and a pen held by two still gives your
 * handwriting. The thumb is therefore "clean, so far" at the start. Posting the note under the
 * door brings it back, so that you still have the words to copy.
 */
export const note: Plot = {
  genres: ['Mystery', 'Crime', 'Drama'],
  thing: 'key',
  // The {name} in the last beat has no dollar sign, so it leaves this function as plain
  // characters. With one it would refer to a variable that is not among the parameters. The word
  // here lands in the middle of a sentence, "What was wrong ${here} comes right", and so has to be
  // a phrase of place without a capital or a full stop. The last beat offers no choices, and its
  // closing question is left open.
  tell: ({ friend, Friend, thing, aThing, here }) => ({
    openingChoices: [
      choice(
        'Act',
        'There is no time to lose. Follow me.',
        `You sound so certain that you almost turn to see who spoke. ${Friend} falls in beside you.`,
      ),
      choice(
        'Ask',
        'Tell me everything first.',
        `The answer is long, and has a hole in the middle. "That," says ${friend}, "is where I hoped that you would come in."`,
      ),
      choice(
        'Look',
        'I take a careful look around.',
        'Everything is where it should be, except for one small, pale thing.',
      ),
    ],
    start: [
      {
        say: [
          scene('The Note', 'Somebody has been here before you.'),
          `A folded note lies at your feet, wrapped round ${aThing}. It says: **Take this back before it gets light. Trust the one who asks for nothing.**\n\nThe handwriting is your own.`,
        ],
        choices: [
          choice(
            'Share it',
            'I show you the note.',
            `"You might have been more specific," says ${friend}, but stands a little closer.`,
            `${Friend} still tells people that you showed the note at once, without even thinking.`,
          ),
          choice(
            'Hide it',
            'I slip the note into my sleeve.',
            `"Anything?" says ${friend}. You shake your head. The paper scratches like a conscience.`,
            `You confessed about the note in the end. "I know," said ${friend}. "It was sticking out."`,
          ),
          choice(
            'Study it',
            'I hold the paper up to the light.',
            'One corner is scorched, and there is a thumbprint in blue. Your own thumb is clean, so far.',
          ),
        ],
      },
      {
        say: 'A line of blue drops leads away, to a door that neither of you has noticed before. It has no handle. From behind it comes a slow **ticking**.',
        choices: [
          choice(
            'Knock',
            'I knock politely.',
            'The door, which is used to being kicked, is so moved that it opens.',
          ),
          choice(
            'Force it',
            'We charge it together.',
            'It opens just before you arrive. You enter at some speed.',
          ),
          choice(
            'Post it',
            'I slide the note under the door.',
            'There is a pause, the thump of a stamp, and the note comes back. The door swings wide.',
          ),
        ],
      },
    ],
    end: [
      {
        say: `The blue drops end at an empty place in the dust. It has exactly the shape of the ${thing}. Beside it lie a pen and a scrap of paper, scorched at one corner.\n\n"You have to leave the note, too," says ${friend}. "Or you will never have come."`,
        choices: [
          choice(
            'The same',
            'I write it word for word.',
            'Your thumb leaves a blue print. So that is how it got there.',
            'There is still some blue on your thumb. It comes up when somebody is lying.',
          ),
          choice(
            'Add a line',
            'I add: You are going to be all right.',
            `"That always rubs off on the way," says ${friend}. "But people seem to feel it."`,
            'Now and then, for no reason at all, you feel that you are going to be all right.',
          ),
          choice(
            'Together',
            'We both hold the pen.',
            'It comes out looking exactly like your handwriting on a bad day.',
            `You and ${friend} have the same handwriting now. It has been useful, and once a disaster.`,
          ),
        ],
      },
      {
        say: [
          scene('The Way It Should Have Gone', 'It is getting light.', picture('sunrise')),
          `You put the ${thing} down in its place, with a click that you feel in your teeth. What was wrong ${here} comes right, as simply as a knot that is pulled by the proper end.\n\nYou are back where you began. At your feet there is no note.\n\n"Well, {name}," says ${friend}. "What shall we begin?"`,
        ],
        choices: [],
      },
    ],
  }),
};
