import { choice, scene } from '../../format/shorthand';
import type { Plot } from '../plot';

/** Somebody is not telling the truth. Who it was is never named: its author may know better. */
export const clues: Plot = ({ friend, Friend, meeting }) => ({
  openingChoices: [
    choice(
      'Look again',
      'I look for what does not belong here.',
      'There is always something. This time, everybody has walked past it at least once.',
    ),
    choice(
      'Ask',
      'Who was here last?',
      'It is a simple question. It is remarkable how long it takes to get no answer.',
    ),
    choice(
      'Think',
      'Somebody is not telling the truth.',
      'It was a guess. But something in the air has changed, and you know that it was a good one.',
    ),
  ],
  start: {
    say: [
      scene('The First Clue', 'It was in plain sight.'),
      `${meeting}${Friend} has not touched anything yet. "I have heard the same story three times," says ${friend}, "and in the same words. The truth is never so tidy."`,
    ],
    choices: [
      choice(
        'Who was first?',
        'Who told it first?',
        `"That is what I should like to know," says ${friend}, and makes a small cross in a notebook.`,
      ),
      choice(
        'What is missing?',
        'What did all three leave out?',
        `${Friend} reads it all again. "The door," says ${friend} slowly. "Nobody has said a word about the door."`,
        'You still listen for what people leave out. They do it so loudly.',
      ),
      choice(
        'Backwards',
        'Let them tell it backwards.',
        'Two of them can. The third begins to stammer at the second sentence.',
      ),
    ],
  },
  scenes: {
    newspaper: {
      say: 'Somebody is sitting a little apart, reading a newspaper, and has not turned the page for ten minutes. The newspaper is a week old.',
      choices: [
        choice(
          'Sit down',
          'I sit down, and say nothing.',
          'It takes four minutes. "I only saw the shoes," says a voice behind the newspaper. "They were wet."',
          'People tell you things, if you sit down and say nothing. You have never told anybody how it is done.',
        ),
        choice(
          'The news',
          'Is there any news?',
          '"No," says the newspaper, much too quickly, and begins to tremble at the edges.',
        ),
        choice(
          'Ask kindly',
          'What did you see?',
          'The newspaper is lowered. "Nobody has asked me," says somebody, close to tears. "I saw a light, where there is no lamp."',
        ),
      ],
    },
    drawer: {
      say: 'One drawer is locked. There is dust on all the others, but on this one there is none.',
      choices: [
        choice(
          'The key',
          'Who has the key?',
          'Everybody says that there never was one. Three of them put a hand to the same pocket.',
        ),
        choice(
          'Open it',
          'I open it.',
          'It is empty. But the bottom is thinner than it should be, and under it lies a receipt with yesterday’s date.',
          'You have kept the receipt. It is the smallest thing that ever gave anybody away.',
        ),
        choice(
          'Leave it',
          'I leave it locked, and watch it.',
          `An hour later the dust beside it has been disturbed. "So it is somebody who is still here," says ${friend}.`,
        ),
      ],
    },
    note: {
      say: 'A slip of paper lies where you were standing a minute ago. It says: **ASK ABOUT THE OTHER ONE.**',
      choices: [
        choice(
          'The writing',
          'I compare the handwriting.',
          'It was written with the left hand, by somebody who uses the right. So you would know it.',
        ),
        choice(
          'Say it aloud',
          'I ask about the other one, aloud.',
          'Nobody says a word. But somebody has put down a glass, and not quite on the table.',
          'You never found out who wrote the note. Once a year you get a card, written with the left hand.',
        ),
        choice(
          'Show it',
          'I show it to you, and to nobody else.',
          `"The other one," says ${friend}. "I had been counting wrong. There were *two*."`,
        ),
      ],
    },
    hour: {
      say: `${Friend} has drawn up a list of who was where, and when. It looks complete. But there is one hour in which nobody was anywhere.`,
      choices: [
        choice(
          'The clock',
          'Perhaps a clock was wrong.',
          'One was. Somebody has put it back by exactly an hour, and has wiped the glass afterwards.',
          'You set your clocks yourself now, and you look at the glass.',
        ),
        choice(
          'Where was I?',
          'Where was I, at that time?',
          `"With me," says ${friend}. "It is the only thing in all this that I am sure of."`,
        ),
        choice(
          'Wait for it',
          'Let us see who misses that hour.',
          'You read out the list. At one line, somebody breathes out.',
        ),
      ],
    },
    secret: {
      say: `"There is something that I have not told you," says ${friend}. "I have been here before. I did not want it to matter."`,
      choices: [
        choice(
          'When?',
          'When was that?',
          `${Friend} tells you, without leaving anything out. It explains one thing that had puzzled you from the beginning.`,
        ),
        choice(
          'Trust',
          'I trust you. What did you notice then?',
          `"That picture," says ${friend}. "It used to hang on the other side."`,
          `${Friend} tells you everything now, even what does not matter. It mostly does.`,
        ),
        choice(
          'I knew',
          'I know. You knew where the light was.',
          `For a moment ${friend} says nothing. "I am glad that you are on my side."`,
        ),
      ],
    },
    confession: {
      say: '"It was me," says somebody in the doorway. It is the one person who cannot possibly have done it.',
      choices: [
        choice(
          'For whom?',
          'Whom do you want to protect?',
          'There is no answer. But for one second, somebody looks in the wrong direction. You follow that look.',
          'You were kind to the one who confessed. It has been remembered, in that family.',
        ),
        choice(
          'Tell me how',
          'Then tell me how.',
          'It is a good story. It has only one mistake, and nobody could make it who had been there.',
        ),
        choice(
          'A chair',
          'I offer you a chair.',
          'It takes a glass of water, and a little time. Then you hear what really happened, or the half of it.',
        ),
      ],
    },
    chair: {
      say: 'For a moment all the lights go out. When they come back, everybody is where they were. Only one chair has moved.',
      choices: [
        choice(
          'The chair',
          'I look under the chair.',
          'There is a scratch in the floor, and a small button that has been torn off. It is still warm.',
          'You have the button in a drawer. You know whose it was, and you are the only one.',
        ),
        choice(
          'The people',
          'I look at them, and not at the chair.',
          'They are all looking at the chair. All but one, who knows what is there.',
        ),
        choice(
          'The switch',
          'Who is standing next to the switch?',
          `"I am," says ${friend}. "And somebody has just put a hand past me."`,
        ),
      ],
    },
  },
  end: [
    {
      say: `You have asked them all to come. They sit where they like, and even that tells you something. "Go on," says ${friend} quietly. "You have seen it, too."`,
      choices: [
        choice(
          'From the start',
          'I tell it from the beginning, and watch their hands.',
          'All the hands lie still. Then you come to the door, and there is one hand fewer on the table.',
          'You still tell it from the beginning, when anybody asks. You always stop at the door.',
        ),
        choice(
          'The lie',
          'I repeat the one sentence that cannot be true.',
          'You say it in a friendly voice, word for word. You do not have to say who said it.',
        ),
        choice(
          'Wait',
          'I say that I know it, and then I wait.',
          'One minute is a long time. Nobody who has nothing to hide has ever needed a second one.',
          'You did not say a name that evening. You did not need to.',
        ),
      ],
    },
    {
      say: [
        scene('The Truth', 'It was the simplest answer of all.'),
        `Nobody shouts. Somebody at the end of the row puts down a cup, very carefully, and begins to speak. It is almost a relief, to everybody.\n\nAfterwards ${friend} walks beside you for a while. "When did you know?"\n\n"When one of them was so helpful," you say.`,
      ],
      choices: [],
    },
  ],
});
