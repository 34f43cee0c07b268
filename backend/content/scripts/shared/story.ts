import type { StoryScript } from '../format/script';

/** For stories without a script of their own, those of the studio among them. */
export const SHARED_STORY: StoryScript = {
  type: 'story',
  page: {
    story_forward_enabled: true,
    reply_generation_enabled: true,
    regenerate_message_enabled: true,
    delete_message_enabled: true,
    read_aloud_enabled: true,
  },
  pushesSuggestions: true,
  openingChoices: [
    { title: 'Act', body: 'There is no time to lose.', outcome: 'You are already moving.' },
    { title: 'Ask', body: 'Tell me everything first.', outcome: 'The answer is a long one.' },
    { title: 'Look', body: 'I look around.', words: ['search'], outcome: 'Something glints.' },
  ],
  beats: [
    {
      say: [
        { sender_type: 'scene', header: 'Chapter 2', content: 'The note' },
        'A folded note lies at your feet. It has **your name** on it.',
      ],
      choices: [
        { title: 'Read', body: 'I open the note.', outcome: '*Follow the lamps,* it says.' },
        { title: 'Wait', body: 'I watch who comes for it.', outcome: 'Only the wind does.' },
      ],
    },
    { say: 'One by one, the lamps lead you home.', choices: [] },
  ],
  bridges: ['You turn that over for a moment, but things will not wait.'],
  rating: { title: 'How was this episode?', subtitle: 'Your stars help its writer.' },
  epilogue: ['The tale is told. **Replay**, in the menu, tells it anew.'],
  voice: {
    short: ['*The wind takes your words. Write them, or pick a way.*'],
    long: ['*Your voice carries, but not its words. Write them, or pick a way.*'],
  },
  unasked: ['*Somewhere, a page turns by itself.*'],
};
