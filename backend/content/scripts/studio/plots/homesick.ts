/*
 * Tells a complete small story about a lost object that speaks and asks to be carried home before
 * sunrise. The exported value pairs fixed data, a list of genres and a noun, with a function that
 * builds the text from the names passed to it. That function keeps no state and returns a fresh
 * object on each call. The story runs from the waking at sunset, through the rule that the helper
 * must want nothing, to the bare ground and the doorstep at sunrise. Later lines lean on earlier
 * ones, so scenes can't be reordered or reworded alone.
 */
import { choice, picture, scene } from '../../format/shorthand';
import type { Plot } from '../plot';

/**
 * The noun is written bare, without an article, and the wording of the story limits what could
 * replace it. It has to be singular, since the text says "the teapot looks at you", and small
 * enough to lie in one hand and stand on a shelf.
 */
export const homesick: Plot = {
  genres: ['Fantasy', 'Folklore', 'Caring', 'Romance', 'Adventure'],
  thing: 'teapot',
  // The wording depends on which form of a name is used. Friend opens a sentence and friend stands
  // inside one; thing follows "the", while aThing fills places that need an indefinite article, so
  // no template writes "a" or "an" before the noun itself. Some choices carry a fourth text, told
  // from a later time, such as the one warm hand "since then". The final scene has an empty
  // choices list because nothing follows it. Its remark about breakfast picks up the "Nothing"
  // choice in the second start scene, and "You wanted nothing" picks up the rule stated there.
  tell: ({ friend, Friend, thing, aThing }) => ({
    openingChoices: [
      choice(
        'Believe',
        'I believe you. What do we do?',
        `"That is generally the difficult part," says ${friend}, quite put out.`,
      ),
      choice('Careful', 'Slowly. Is it safe?', `"No," says ${friend}. "But it is polite."`),
      choice(
        'Listen',
        'Hush. Is there somebody else here?',
        'You listen. Something is listening back.',
      ),
    ],
    start: [
      {
        say: [
          scene('It Wakes', 'Just after sunset.'),
          `Among the stones at your feet lies ${aThing}. By the look of it, it has been there for a hundred years. It clears its throat.\n\n"I beg your pardon," says the ${thing}. "I have been very patient. I should like to go **home** now."`,
        ],
        choices: [
          choice(
            'Where?',
            'Where is home?',
            `"Back," says the ${thing}. "It is a direction. Nobody takes it any more."`,
          ),
          choice(
            'Manners',
            'Good evening. May I carry you?',
            `"In the warm hand, if I may choose," says the ${thing}.`,
            'You have one warm hand and one cold one since then. People always ask to hold the warm one.',
          ),
          choice(
            'Doubt it',
            'Things do not talk.',
            `"People hardly listen," says the ${thing}, "so it comes out even."`,
            'You say good evening to your furniture now. Most of it is shy.',
          ),
        ],
      },
      {
        say: `"There is a rule," says the ${thing}. "I must be there before the sun is, and only somebody who wants nothing for it can take me." It looks at ${friend}, and then at you. Nobody has ever prepared you for being looked at by ${aThing}.`,
        choices: [
          choice(
            'Nothing',
            'I want nothing. Well, breakfast.',
            `"Breakfast is not wanting," says the ${thing}. "Breakfast is only sense."`,
          ),
          choice(
            'Curious',
            'I would like to know how it ends.',
            `"So should I," says the ${thing}. "That is not wanting. That is company."`,
          ),
          choice(
            'The other',
            'Take my friend. I only came to look.',
            `"They always choose the one who says that," says ${friend}, and puts the ${thing} into your hands.`,
          ),
        ],
      },
    ],
    end: [
      {
        say: `"Here," says the ${thing} at last. There is nothing here. There is some bare ground, and a flat stone to sit on.\n\nIt is quiet for a time. "It has all gone," says the ${thing} in a very small voice. "I was away too long."`,
        choices: [
          choice(
            'Begin',
            'Then we begin again, from this stone.',
            `You fetch another stone, and put it beside the first. ${Friend} fetches a third. It does not look like much. It looks like the beginning of much.`,
            'There is a small heap of stones beside your own door. When you come home, there is sometimes one more.',
          ),
          choice(
            'Sit down',
            'We sit with you until it gets light.',
            'Nobody says anything. It is not the kind of quiet that is empty. You can feel it fill up, from the bottom, like a cup.',
            'You have learned to sit with people and say nothing. It is in great demand.',
          ),
          choice(
            'My home',
            'You could live with me.',
            `The ${thing} looks at you for a long while. "You wanted nothing," it says, "and now you are giving something. I do not believe that there is a rule for that." Far under the ground, something turns over.`,
            `There is a place on your shelf that is always free of dust. It is just large enough for ${aThing}.`,
          ),
        ],
      },
      {
        say: [
          scene('Sunrise', 'It comes up, as it was bound to.', picture('sunrise')),
          `The light touches the stone, and the stone turns out to be a doorstep. Behind it there is a door. Behind the door there is a smell of soup.\n\n"You are *late*," says a voice inside. It is the loveliest thing that anybody has ever said to ${aThing}.\n\nOn the step it turns round. "You had better come in, too," it says. "I have told them about the breakfast."`,
        ],
        choices: [],
      },
    ],
  }),
};
