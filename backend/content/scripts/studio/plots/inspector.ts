/*
 * Tells a comic story in which you are mistaken for the Grand Inspector and must get an object
 * onto its cushion by sunrise. One call to tell turns the supplied words into the whole script at
 * once: the opening choices, two beats for the start and two for the end. Since the texts are
 * finished before anybody picks an answer, a reply cannot alter a later beat, and each answer has
 * to lead into the same next one. Even denying that you are the Inspector brings you to people who
 * still call you so.
 */
import { choice, picture, scene } from '../../format/shorthand';
import type { Plot } from '../plot';

/**
 * Numbers and props carry over between beats, so change them together. The whistle brings eleven
 * people, and with the small man that makes the twelve who admire your direction, hide behind you
 * and put their names on the birthday card. The hat that falls off in the first beat falls off
 * again in the last, this time before the friend, and the joke needs the same wording in both
 * places. The prose never writes out the ladle: it takes the word from the argument of tell.
 */
export const inspector: Plot = {
  genres: ['Comedy', 'Folklore'],
  thing: 'ladle',
  // Friend opens a sentence, and friend stands inside one. aThing has to bring its own article, as
  // in "puts ${aThing} into your arms", while thing follows a written "the". The friend is never
  // called he or she, so the lines fit anybody. A line with a placeholder needs backticks, since
  // plain quotes would show ${friend} as it stands. The fourth text of a choice looks back from a
  // later time and can be left out, as in the second beat. The last beat has an empty choices list
  // because nothing follows it.
  tell: ({ friend, Friend, thing, aThing }) => ({
    openingChoices: [
      choice(
        'Yes',
        'Certainly. Leave it to me.',
        `You have no idea what you have just agreed to. Neither has ${friend}, who is writing it down.`,
      ),
      choice(
        'No idea',
        'I have no idea what is going on.',
        `"Thank goodness," says ${friend}. "I thought that it was only me."`,
      ),
      choice(
        'A snack',
        'Is there anything to eat?',
        'There is one biscuit. It changes the entire situation.',
      ),
    ],
    start: [
      {
        say: [
          scene('The Inspector', 'There has been a mistake.'),
          `A small man with a large badge comes hurrying up, sees you, and bows until his hat falls off.\n\n"At *last*!" he cries. "The Grand Inspector! We have kept it polished!" He puts ${aThing} into your arms, and hangs a whistle round your neck.`,
        ],
        choices: [
          choice(
            'Inspect',
            'I inspect it, with one eye shut.',
            '"The *left* eye," whispers the small man to nobody. "They said that there was nobody like you."',
            "Your left eye is insured. It was the small man's idea.",
          ),
          choice(
            'Deny it',
            'I am not the Inspector.',
            `"And so *modest*," says the small man, in tears. ${Friend} gives him a handkerchief, and you a look.`,
            'You have told everybody that you were never an inspector. They have put it on the statue.',
          ),
          choice(
            'The whistle',
            'I blow the whistle.',
            'Eleven people whom you had not seen at all fall into line behind you. One of them has a trombone.',
            'You still have the whistle. You blew it once, in the bath, and there was a trombone at the door in four minutes.',
          ),
        ],
      },
      {
        say: `The ${thing}, it appears, must lie on its cushion by sunrise. Otherwise the whole festival has to begin again from the first speech. There were ninety speeches.\n\n"And the cushion?" says ${friend}.\n\n"Well," says the small man. "We rather thought that the Inspector would *know*."`,
        choices: [
          choice(
            'Of course',
            'Naturally. This way.',
            `You pick a direction with great firmness. Twelve people admire it. ${Friend} picks up the trombone case, so as to have something to hide behind.`,
          ),
          choice(
            'My colleague',
            'My colleague has the map.',
            `"I have *what*?" says ${friend}. But it is a fine thing to be called a colleague, and ${friend} strides off at once, somewhere.`,
          ),
          choice(
            'Tea',
            'First, tea.',
            'They have never had an Inspector who took tea. It is talked of all the way, by people with their mouths full.',
          ),
        ],
      },
    ],
    end: [
      {
        say: 'And there is the cushion. Beside it stands a tall, thin lady with a badge, a whistle, and an eye like cold soup.\n\n"*I*," she says, "am the Grand Inspector. And who, may I ask, are **you**?"',
        choices: [
          choice(
            'The truth',
            'Nobody. But they were so pleased to see me.',
            'She looks at the twelve people who are hiding behind you. "Nobody has ever been pleased to see me," she says. It is only a fact. One of the twelve comes out, and offers her a biscuit.',
            'The Grand Inspector gets a card on her birthday now, with twelve names on it, and a biscuit.',
          ),
          choice(
            'Her badge',
            'I inspect her badge.',
            'It is upside down. It has been upside down for thirty years, and nobody has dared. She turns it round, and something in her face comes round with it.',
            'The Grand Inspector has asked you to inspect her once a year. She polishes herself beforehand.',
          ),
          choice(
            'The cushion',
            `I put the ${thing} on the cushion.`,
            'It is on the very stroke of sunrise. Nobody breathes. She walks round it once. "A *little* to the left," she says, and they carry you both round on their shoulders.',
            'It is still a little too far to the right. You know it, and she knows it, and it has become a friendship.',
          ),
        ],
      },
      {
        say: [
          scene('The Report', 'In triplicate.', picture('lanterns')),
          `It is a short report. *All in order,* it says. *Remarkably shiny.* Both Inspectors have signed it, and somebody has stood a cup on it.\n\nOn the way home ${friend} says nothing for a long time. "Do you know," says ${friend}, "I should have believed you."\n\nA small man comes round the corner, sees ${friend}, and bows until his hat falls off.`,
        ],
        choices: [],
      },
    ],
  }),
};
