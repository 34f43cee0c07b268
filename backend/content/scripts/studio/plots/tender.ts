import { choice, picture, scene } from '../../format/shorthand';
import type { Plot } from '../plot';

/** Two people, and something that has not been said yet. They may be lovers, or a family. */
export const tender: Plot = ({ friend, Friend, meeting }) => ({
  openingChoices: [
    choice(
      'One step',
      'I take a step closer.',
      'It is only one step. It changes the distance more than it should.',
    ),
    choice(
      'Be honest',
      'I did not expect this.',
      'It is out before you can make it sound better. Perhaps it did not need to.',
    ),
    choice(
      'Wait',
      'I say nothing, and wait.',
      'Silence is an answer, too. This one is not unfriendly.',
    ),
  ],
  start: {
    say: [
      scene('What Was Not Said', 'It has been there for a long time.'),
      `${meeting}For a moment neither of you knows where to look.\n\n"I had planned to say this much better," says ${friend}.`,
    ],
    choices: [
      choice(
        'Badly, then',
        'Then say it badly.',
        'It comes out in the wrong order, and one word is missing. You understand all of it.',
        `${Friend} still says the important things in the wrong order. You would not change a word.`,
      ),
      choice(
        'No hurry',
        'You do not have to say it now.',
        `"If I wait until I am ready," says ${friend}, "we shall both be old." But the shoulders come down a little.`,
      ),
      choice(
        'Me too',
        'So had I.',
        'You look at each other. It is a relief to be two people without a speech.',
      ),
    ],
  },
  scenes: {
    called: {
      say: `Somebody is calling for ${friend}, from not very far away. ${Friend} does not turn round.`,
      choices: [
        choice(
          'Go',
          'Go. I will wait for you.',
          `${Friend} goes, and is back sooner than anybody could be who had not run.`,
          `You are good at waiting now. ${Friend} has become good at coming back.`,
        ),
        choice('Stay', 'Stay.', 'It is one word. It was enough.'),
        choice(
          'Who is it?',
          'Who is that?',
          `"Somebody who thinks that I am always on time," says ${friend}. "They will have to get used to it."`,
        ),
      ],
    },
    walk: {
      say: 'You have begun to walk, and neither of you could say when. It is easier like this: one can talk to the air in front of one.',
      choices: [
        choice(
          'Why not?',
          'Why did you never tell me?',
          `"Because then you would have known," says ${friend}. After a few steps, it almost makes sense.`,
        ),
        choice(
          'Fall into step',
          'I fall into step with you.',
          'Left, right. After a while you cannot tell which of you is following the other.',
          'You still walk in step, the two of you. Other people have to go round.',
        ),
        choice(
          'Something small',
          'Tell me something small.',
          `${Friend} tells you about breakfast. It is the nicest thing that you have heard all day.`,
        ),
      ],
    },
    inMyHead: {
      say: `"I am better at this in my head," says ${friend}. "There I have said it a hundred times."`,
      choices: [
        choice(
          'And I?',
          'And what do I say there?',
          `"Each time something else," says ${friend}. "I have never got you quite right."`,
        ),
        choice(
          'A hundred and one',
          'Then this is only the hundred and first.',
          `${Friend} laughs, and it loosens something in both of you.`,
          'You have lost count since. It must be in the thousands by now.',
        ),
        choice(
          'Look at me',
          'Look at me, and not into your head.',
          'It takes courage, and one can see it. Then it is done, and neither of you looks away.',
        ),
      ],
    },
    question: {
      say: `"Ask me one thing," says ${friend}. "Anything. I will not make it prettier than it is."`,
      choices: [
        choice(
          'Happy?',
          'Are you happy?',
          `${Friend} takes the question seriously, which takes a while. "Not always. Just now, yes."`,
        ),
        choice(
          'Did you think of me?',
          'Did you ever think of me?',
          `"I tried not to," says ${friend}. "You can guess how that went."`,
          'Now and then you ask it again, only to hear how the answer has grown.',
        ),
        choice(
          'Afraid?',
          'What are you afraid of?',
          `"That this is the part where you leave," says ${friend}. You stay where you are.`,
        ),
      ],
    },
    tea: {
      say: 'Two cups of tea are standing beside you. Neither of you has noticed who brought them.',
      choices: [
        choice(
          'Warm hands',
          'I warm my hands on the cup.',
          'It is something to hold on to. Across the steam, somebody else is doing just the same.',
        ),
        choice(
          'Swap',
          'You have mine. It has more sugar.',
          `${Friend} looks at the cup for longer than one looks at a cup. "You remembered."`,
          `You know how ${friend} takes tea. It is written down nowhere, and you will never forget it.`,
        ),
        choice(
          'Let it get cold',
          'Let it get cold. Go on.',
          'It gets cold. What you are told in the meantime is worth any number of cups.',
        ),
      ],
    },
    wrong: {
      say: `You have both stopped talking. It was one wrong word, and nobody meant it. ${Friend} is looking at the floor.`,
      choices: [
        choice(
          'Sorry',
          'I am sorry. That came out wrong.',
          `"It did," says ${friend}. "And now it has come out right."`,
          'You have learned to say sorry quickly. It gets lighter, the sooner one puts it down.',
        ),
        choice(
          'Begin again',
          'Can we go back one sentence?',
          `${Friend} thinks, nods, and says the last sentence but one again. This time you find a better answer.`,
        ),
        choice(
          'Be quiet together',
          'I stay, and say nothing.',
          'Silence is hard for about a minute. After that, it is on your side.',
        ),
      ],
    },
    memory: {
      say: `"I remember the first thing that you ever said to me," says ${friend}. "You will not."`,
      choices: [
        choice(
          'Tell me',
          'Tell me.',
          `It is something quite ordinary. ${Friend} says it just as you must have said it, and it is not ordinary at all.`,
          'It was only a few words, the first thing that you said. They have been kept very carefully.',
        ),
        choice(
          'I do',
          'I remember what you answered.',
          `Now it is ${friend} who does not know where to look.`,
        ),
        choice(
          'Was it clever?',
          'I hope that it was clever.',
          `"Not at all," says ${friend}. "That was what I liked."`,
        ),
      ],
    },
  },
  end: [
    {
      say: `"I ought to go," says ${friend}, and does not move. "Unless there is a reason not to."`,
      choices: [
        choice(
          'There is',
          'There is. I am asking you.',
          'Nobody has to go anywhere, after that.',
          `You asked, that day. ${Friend} has never quite got over how simple it was.`,
        ),
        choice(
          'Tomorrow',
          'Go, and come back tomorrow.',
          `"Tomorrow," says ${friend}, and tries the word again, as if it were new.`,
          'Tomorrow came, and so did everybody who had promised to.',
        ),
        choice(
          'My hand',
          'I hold out my hand.',
          'It is taken at once, and held as one holds something that was nearly lost.',
          'There is still a hand held out, whenever one of you does not know how to begin.',
        ),
      ],
    },
    {
      say: [
        scene('The Next Morning', 'The same place, in another light.', picture('sunrise-land')),
        `By daylight everything is smaller, and kinder. ${Friend} is there before you are.\n\n"I have thought about it all night," says ${friend}. "What I wanted to say is really quite short."\n\nYou wait.\n\n"*Stay in my life*."`,
      ],
      choices: [],
    },
  ],
});
