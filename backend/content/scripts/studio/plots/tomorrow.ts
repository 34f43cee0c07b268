/*
 * Tells a time-travel comedy in which an object arrives from tomorrow and has to be sent back, or
 * neither of you will ever have come. A single call to tell puts the supplied names and object
 * into every beat, from the first crack to the one that you cause yourself. Nothing is remembered
 * between calls or between beats, so whatever a later beat relies on has to be true after any of
 * the answers before it.
 */
import { choice, picture, scene } from '../../format/shorthand';
import type { Plot } from '../plot';

/**
 * The first and last beats are two sides of one event. The object comes with a crack, smoking and
 * tagged, and at noon next day you tie on the tag, see that it smokes a little and let go with a
 * crack. A change to one side needs the same change to the other. Both scenes are titled
 * "Tomorrow", and only the second lines, "It has come early" and "On time", tell them apart. The
 * tag bears "tomorrow's date" in words, so the story is tied to no calendar day.
 */
export const tomorrow: Plot = {
  genres: ['Sci-fi', 'Mystery', 'Comedy', 'Action'],
  thing: 'spoon',
  // When the other you appears, each answer ends with the object gone: you hand it over, your hand
  // is found empty, or it is taken. Keep that in any new answer, since the closing beat treats the
  // matter as settled. The friend, who is see-through in the second beat, is "solid to the
  // fingertips" at the end whether or not you held the sleeve. The plaster on the chin and the
  // warning about the fish are explained or echoed in the fourth texts of their own choices, so
  // each pair belongs together.
  tell: ({ friend, Friend, thing, aThing }) => ({
    openingChoices: [
      choice(
        'Check',
        'Check it again, please.',
        `It comes out the same. ${Friend} has already checked it twice, and had hoped for better from you.`,
      ),
      choice(
        'Trust',
        'I trust you. Go on.',
        `"You should not," says ${friend}. "You do not know what I did to the coffee machine."`,
      ),
      choice(
        'Facts',
        'What do we know for certain?',
        `"Your name," says ${friend}. "And I had to look that up."`,
      ),
    ],
    start: [
      {
        say: [
          scene('Tomorrow', 'It has come early.'),
          `There is a flat crack, like a ruler on a desk. On the ground lies ${aThing}, smoking a little. A tag is tied to it, with tomorrow's date.\n\n**IF FOUND, RETURN TO YESTERDAY.**`,
        ],
        choices: [
          choice(
            'Turn it over',
            'I turn the tag over.',
            'On the back it says **DUCK**. You duck. Something goes over your head with a whistle, and you never do find out what.',
            'You always read the back of things. It has saved your life once, and a good many jackets.',
          ),
          choice(
            'Whose?',
            'Whose handwriting is that?',
            `${Friend} looks at the tag, and then at the back of one hand, where there is a shopping list. It is the same *R*. "Oh, wonderful," says ${friend}. "I am involved."`,
            `${Friend} has given up lists, on the grounds that they can be used in evidence.`,
          ),
          choice(
            'Touch it',
            'I pick it up.',
            'It is warm, and for a second you know what you will have for lunch.',
            'You still know what there will be for lunch, on most days. It is a small gift, but it is yours.',
          ),
        ],
      },
      {
        say: `"So tomorrow somebody sends it here," says ${friend}, drawing circles in the dust. "And if we do not send it back tonight, then it never came, and then neither did we. You see?"\n\nYou do not. But you can see the circles **through** ${friend}'s sleeve.`,
        choices: [
          choice(
            'Hold on',
            'I take hold of that sleeve.',
            `It firms up under your fingers. "Keep doing that," says ${friend}, in not quite the usual voice.`,
          ),
          choice(
            'Hurry',
            'Explain it while we run.',
            `${Friend} explains it. It is a great comfort to be too out of breath to follow.`,
          ),
          choice(
            'The circles',
            'Draw me the circles again.',
            `${Friend} draws them again. Put like that, it is simple: follow the smoke.`,
          ),
        ],
      },
    ],
    end: [
      {
        say: 'You feel it in your teeth: another crack is getting ready. In front of it stands somebody in your own jacket, a day older, with a plaster on the chin and one hand held out.\n\n"I have four seconds," says the other you.',
        choices: [
          choice(
            'Hand it over',
            `I hand over the ${thing}.`,
            '"Thank you," says the other you. "Not the fish." And then there is only a smell of matches.',
            'You have never eaten the fish. You would give a good deal to know.',
          ),
          choice(
            'Ask',
            'Does it turn out all right?',
            `The other you looks at ${friend}, for most of a second, and then at you, and smiles. Then there is nobody there, and your hand is empty.`,
            'You know what your own face looks like when it turns out all right. On bad days you look for it in the mirror, and it is in there.',
          ),
          choice(
            'The chin',
            'There is something on your chin.',
            `"There will be," says the other you, takes the ${thing}, and is gone. You had not known that you could be so annoying.`,
            'The plaster was from cutting bread. You were so busy being careful of everything else.',
          ),
        ],
      },
      {
        say: [
          scene('Tomorrow', 'On time.', picture('sunrise')),
          `It is an ordinary morning. You have never been so fond of one. ${Friend} is solid to the fingertips, and is complaining about the tea.\n\nAt noon you tie a tag to ${aThing}, make sure that it smokes a little, and let go. *Crack.*\n\n"And that is that," says ${friend}. "What happens now?"\n\nNobody has told you. It is *marvellous*.`,
        ],
        choices: [],
      },
    ],
  }),
};
