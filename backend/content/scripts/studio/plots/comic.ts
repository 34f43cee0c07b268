import { choice, picture, scene } from '../../format/shorthand';
import type { Plot } from '../plot';

/** Something has gone wrong, and every plan makes it worse. */
export const comic: Plot = ({ friend, Friend, meeting }) => ({
  openingChoices: [
    choice(
      'All is well',
      'It is fine. Everything is fine.',
      'It is not. But it was very well said.',
    ),
    choice(
      'A plan',
      'I have a plan.',
      'You have not. But everybody looks so relieved that you had better get one.',
    ),
    choice(
      'Not me',
      'It was like that when I came.',
      'Nobody believes you. To be fair, you would not have, either.',
    ),
  ],
  start: {
    say: [
      scene('The Plan', 'It has three steps.'),
      `${meeting}"Step one is to look as if nothing had happened," says ${friend}. "Step three is to leave."\n\n"And step two?" you say.\n\n"I am still working on step two."`,
    ],
    choices: [
      choice(
        'Step one',
        'I look as if nothing had happened.',
        'You have never looked so guilty in your life.',
        'There is a photograph of you, looking as if nothing had happened. It is used in training.',
      ),
      choice(
        'Step three',
        'Let us go straight to step three.',
        'You leave, with great dignity, through a door. It turns out to be a cupboard.',
        `${Friend} has put a small sign on that cupboard: **STEP THREE**.`,
      ),
      choice(
        'Step two',
        'Step two: we ask somebody for help.',
        `"Who would help *us*?" says ${friend}. You both think about it for rather too long.`,
      ),
    ],
  },
  scenes: {
    footsteps: {
      say: 'Footsteps! Somebody is coming, and it is the very last person who should see this.',
      choices: [
        choice(
          'Hide',
          'Hide!',
          `You both choose the same place, and it was too small for ${friend} alone.`,
        ),
        choice(
          'Act naturally',
          'I lean on something, casually.',
          'It was not fastened to anything.',
          'You no longer lean on things. Things have asked you not to.',
        ),
        choice(
          'Good morning',
          'Good morning! Lovely weather!',
          'The very last person looks up to see about the weather, and walks straight past.',
        ),
      ],
    },
    speech: {
      say: 'All at once everybody is looking at you. It seems that you have just been asked to say a few words.',
      choices: [
        choice(
          'A few words',
          'A few words.',
          'It gets more applause than anything that has ever been said here.',
          'People still quote your speech. It does not take them long.',
        ),
        choice(
          'Be brief',
          'Friends, I will be brief!',
          'You are not. At the end two people are in tears, and one has joined something.',
        ),
        choice(
          'Over to you',
          'My friend here will speak for me.',
          `${Friend} gives you a look, and then gives them a song.`,
        ),
      ],
    },
    noise: {
      say: `There is a noise. "That was not me," says ${friend}. There it is again, and it comes from exactly where ${friend} is.`,
      choices: [
        choice(
          'Own up',
          'It was me. Sorry.',
          `It was not. ${Friend} will remember this for ever.`,
          `${Friend} still owes you something for the noise.`,
        ),
        choice(
          'Investigate',
          'What are you hiding?',
          `Very slowly, ${friend} brings out a duck. Nobody has a question. There are too many of them.`,
          'The duck has stayed. It has views.',
        ),
        choice(
          'Never mind',
          'We shall never speak of it.',
          'You never do. It speaks of itself, twice more.',
        ),
      ],
    },
    button: {
      say: 'There is a large red button. Beside it hangs half a sign: **DO NOT**',
      choices: [
        choice(
          'Press it',
          'I press it.',
          'Far away a bell rings, and a hundred voices shout, "*Lunch!*"',
          'They have lunch an hour earlier now. Nobody has ever gone back to the old way.',
        ),
        choice(
          'The other half',
          'I look for the other half of the sign.',
          'It has fallen down behind the button. It says: **WORRY**',
        ),
        choice(
          'Guard it',
          'Nobody touches this button.',
          'You stand in front of it with your arms folded. Then you lean back.',
        ),
      ],
    },
    clipboard: {
      say: '"There you *are*!" cries a person with a clipboard. "You are on in two minutes!"',
      choices: [
        choice(
          'On what?',
          'On what?',
          '"*Exactly*," says the clipboard, delighted, and writes it down.',
        ),
        choice(
          'A mistake',
          'There has been a mistake.',
          '"There always is. We have a form." You fill in the form. You seem to have bought a boat.',
          'You still have the boat. It lives on a hill.',
        ),
        choice(
          'My friend',
          'Only together with my friend here.',
          `${Friend} gets a badge, too. It says **GUEST OF HONOUR**. Yours says **AND ONE OTHER**.`,
          `${Friend} wears the badge at breakfast.`,
        ),
      ],
    },
    cake: {
      say: 'Here stands a magnificent cake, all alone, with a note: **NOT FOR YOU.**',
      choices: [
        choice(
          'Ask',
          'How does it know that it is us?',
          `"It is a very good note," says ${friend}. You both take a step back.`,
        ),
        choice(
          'One slice',
          'One small slice. From the back.',
          'From the back there is hardly anything left. You are not the first who had that idea.',
        ),
        choice(
          'Write back',
          'I write under it: Then for whom?',
          'When you look again, there is an answer: **ALL RIGHT, THEN. FORKS ARE ON THE LEFT.**',
          'You write to the cake every year. It always writes back.',
        ),
      ],
    },
    confession: {
      say: `"Promise me not to be angry," says ${friend}. It is never a good beginning.`,
      choices: [
        choice(
          'I promise',
          'I promise.',
          `${Friend} tells you. You keep your promise, but your left eye does not.`,
        ),
        choice(
          'You first',
          'Only if you promise, too.',
          'It comes out that you have both done the same thing, and have both blamed the other.',
          'You have agreed on whom to blame next time. It is somebody called Gerald.',
        ),
        choice(
          'How much?',
          'How much will it cost?',
          `"Money?" says ${friend}. "Oh, no *money*." That is when you begin to worry.`,
        ),
      ],
    },
  },
  end: [
    {
      say: 'And then it all comes out at once. There is a long silence, and a long row of faces. "Well?" says the one at the front. "Whose idea was this?"',
      choices: [
        choice(
          'Mine',
          'It was mine.',
          `"And mine," says ${friend}. "And mine," says somebody at the back, who was not even there.`,
          'There is a club now, for everybody whose idea it was. You are an ordinary member.',
        ),
        choice(
          'Explain',
          'I can explain everything.',
          'It takes a quarter of an hour, and a drawing. At the end, one of them asks whether they could come along next time.',
          'They have kept your drawing, and framed it. It hangs upside down.',
        ),
        choice(
          'Nobody',
          'Nobody had an idea at any point.',
          'They look at each other. It is the truest thing that anybody has said all day.',
        ),
      ],
    },
    {
      say: [
        scene('Afterwards', 'Nobody was hurt, apart from the furniture.', picture('lanterns')),
        `It is told for years, and it gets longer each time. When ${friend} tells it, there is a fire in it, and you are taller.\n\n"Never again," you say.\n\n"Never," says ${friend}. "What are you doing on Saturday?"`,
      ],
      choices: [],
    },
  ],
});
