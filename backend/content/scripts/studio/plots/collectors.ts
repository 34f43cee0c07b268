/*
 * Builds a chase story as plain data, with the caller's words set into ready-made text. A call to
 * `tell` yields replies to the opening, two beats that begin the chase and two that finish it. The
 * label found in the first beat sets the task, over the line by sunrise, and the last two beats
 * settle it, so wording changed at one end has to be matched at the other. Nothing is stored
 * between calls: the same words give the same story.
 */
import { choice, picture, scene } from '../../format/shorthand';
import type { Plot } from '../plot';

export const collectors: Plot = {
  genres: ['Adventure', 'Action', 'Crime', 'Fantasy', 'Sci-fi'],
  thing: 'whistle',
  // `aThing` brings its own article, while `thing` follows a written "the": with "a whistle" and
  // "whistle", the hat has a bump "in the shape of a whistle", and you put "the whistle" into her
  // hands. The friend may be a person, a dog or a cloud, so the text repeats the name and avoids
  // he or she. The opening replies leave the object out, because it is first found in the beat
  // after them. Whichever choice is taken, you must still have it at the end, since the closing
  // beat hands it over; that beat has no choices, as nothing follows it.
  tell: ({ friend, Friend, thing, aThing }) => ({
    openingChoices: [
      choice(
        'Go',
        'Now. Quietly, and then very fast.',
        `${Friend} is good at both, but mixes up the order.`,
      ),
      choice(
        'A plan',
        'We need a plan. Give me a minute.',
        'You get eleven seconds. It is a good plan, as far as it goes.',
      ),
      choice(
        'Stand',
        'Let them come. I am not running.',
        `"A fine speech," says ${friend}, looking past you. "There are nine of them." You run.`,
      ),
    ],
    start: [
      {
        say: [
          scene('The Collectors', 'Nine grey coats, and nobody out of breath.'),
          `You look in your bag for something to throw, and find what they are after: ${aThing} that you have never seen before, with a label. **OVER THE LINE BY SUNRISE. IT IS NEEDED.**\n\n"Collectors," says ${friend}. "What they take, they put behind glass. Afterwards nobody can remember why they were fond of it."`,
        ],
        choices: [
          choice(
            'Throw lunch',
            'I throw them my lunch.',
            'They stop to label it. It gives you a start of half a mile, and an appetite.',
            'Your lunch is in a museum: *Sandwich, unfinished*. There is a queue.',
          ),
          choice(
            'My hat',
            'I hide it under my hat.',
            'It does nothing for the hat. But eight of the nine run straight past you, looking for somebody with a bag.',
            `You have kept the hat. It has a bump in the shape of ${aThing}, and you would not have it mended.`,
          ),
          choice(
            'Swap',
            `You take the bag. I take the ${thing}.`,
            `${Friend} takes the bag, and runs in a circle round nine confused people, shouting, "It is in *here*!"`,
            `${Friend} has been asked to give back the bag, and has asked them to come and get it.`,
          ),
        ],
      },
      {
        say: 'They do not run. That is the worst of it. They walk, in step, and each time you look round they are nearer. The last of them is sweeping up your footprints, and putting them into a box.',
        choices: [
          choice(
            'Backwards',
            'I walk backwards, so that the prints lead to us.',
            'They follow your footprints with great care, in the wrong direction. They will be thorough about it.',
          ),
          choice(
            'Music',
            'I whistle something out of step.',
            'It is a small thing, a waltz. But they march in four, and one of them has been wanting to dance for years. The grey coats get into a tangle.',
          ),
          choice(
            'Ask',
            'I call back: What was the first thing that you collected?',
            'The steps falter. "A marble," says somebody, after a while. "It was blue." By the time that they have begun to march again, you are over the next rise.',
          ),
        ],
      },
    ],
    end: [
      {
        say: 'There is the line, white and quite narrow. On it stands the Head Collector, alone, with a glass case under her arm. The others cannot hurry in those shoes.\n\n"It would be *safe* with me," she says. "Nobody would ever drop it again."',
        choices: [
          choice(
            'Let her',
            'Have you ever held one?',
            `She has not. She has only ever held cases. You put the ${thing} into her hands, and watch her find out. After a time she gives it back, and steps out of the way.`,
            'There is a glass case by the roadside, with nothing in it. Children keep frogs there, for an hour, and let them go.',
          ),
          choice(
            'Over',
            'I step over the line.',
            'It is only a step. She looks down at her own feet, and at the line. "Does one just...?" she says. "Yes," you say. "One does."',
            'The Head Collector has sent you a postcard from the far side of the line. She has lost eleven things, and has never felt so light.',
          ),
          choice(
            'Drop it',
            'It is meant to be dropped now and then.',
            'You let go. Nothing terrible happens. It has one scratch more, and looks the better for it. The Head Collector has shut both eyes, and now she opens one.',
            'You no longer mind a scratch on a thing. You ask it how it got there.',
          ),
        ],
      },
      {
        say: [
          scene('Over the Line', 'Sunrise, to the minute.', picture('sunrise')),
          `Somebody is waiting there, who has been waiting for quite a time, and is about so high. Two small hands take the ${thing}. Nobody says thank you. There is somewhere to be with it, at once, at a run.\n\n${Friend} sits down on the ground. "*That* was what it was for?"\n\n"That was what it was for," you say. You can hear the laughing until supper.`,
        ],
        choices: [],
      },
    ],
  }),
};
