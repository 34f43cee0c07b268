import type { CompanionScript } from '../format/script';

/** For companions without a script of their own. */
export const SHARED_COMPANION: CompanionScript = {
  type: 'role_play',
  page: {
    pretty_format: true,
    reply_generation_enabled: true,
    regenerate_message_enabled: true,
    delete_message_enabled: true,
    read_aloud_enabled: true,
  },
  openingQuestion: {
    otherwise: ['I am glad it was you who came by, {name}.', 'Now that is a good start.'],
  },
  topics: [{ words: ['rain*', 'weather'], say: ['I like any weather that I can talk about.'] }],
  smallTalk: {
    greeting: ['Hello, {name}!', 'There you are.'],
    howAreYou: ['Better, now that I have company.'],
    sad: [['That sounds heavy.', 'Do you want to tell me about it?']],
    happy: ['That makes my day too.'],
    compliment: ['*A very pleased silence.*'],
    thanks: ['Any time.'],
    whoAreYou: ['I am {bot}, a character made for talks like this one.'],
    goodbye: ['Until soon, {name}.'],
  },
  memory: {
    likes: ['So you like {thing}. I will remember that.'],
    dislikes: ['Not {thing}, then. Noted.'],
    is: ['So you are {thing}. I am getting to know you.'],
    recall: ['I keep thinking of what you said about {thing}. How did that begin?'],
  },
  listening: ['I see what you mean.', 'Mm. I am listening.'],
  unsure: ['I shall have to think about that one.'],
  welcomeBack: ['You are back! It was quiet without you.'],
  tale: [
    {
      say: ['I found a key this morning.', 'Would you try it in the blue door, or the green one?'],
      retold: ['There was a key on my step today. Blue door or green door?'],
      question: {
        answers: [
          { words: ['blue'], say: ['Blue it is.'] },
          { words: ['green'], say: ['Green, then.'] },
        ],
        otherwise: ['I shall try both.'],
        suggestions: ['The blue one.', 'The green one.', 'Whose key is it?'],
      },
    },
    { say: 'It fits! There is a whole garden behind it.' },
  ],
  suggestions: ['Tell me more.', 'How are you today?', 'I like long walks.'],
  voice: {
    short: ['That was over before I could listen. Will you write it?'],
    long: ['It is good to hear a voice, but I cannot make out words. Will you write them?'],
  },
  unasked: ['I just thought of you, {name}.'],
};
