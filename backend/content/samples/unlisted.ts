import type { Bot } from '../../bots/bot';

const UNLISTED = {
  isListed: false,
  type: 'story',
  isNovel: false,
  avatar: null,
  cover: null,
  dominantColor: null,
  plays: 0,
  messages: 0,
  likes: 0,
  createdOn: '2025-06-01T00:00:00.000Z',
} as const;

/** Opens by its link, and only to say that it is gone. */
export const WITHDRAWN_STORY: Omit<Bot, 'ownerId'> = {
  ...UNLISTED,
  id: 901,
  slug: 'withdrawn-story',
  status: 'live',
  name: 'The Unfinished Letter',
  tagline: 'It stops in the middle of a',
  tags: ['Mystery'],
  opening: '',
  avatar: '/media/characters/the-book-that-reads-you.webp',
};

/** What the app shows in place of the chat, by slug. */
export const UNAVAILABLE_DOCS: ReadonlyMap<string, object> = new Map([
  [
    WITHDRAWN_STORY.slug,
    {
      title: 'This story was withdrawn',
      subtitle: 'Its writer has taken it back to finish it. There are others to get lost in.',
      header_tag: 'Withdrawn',
      cta: { label: 'Find another story', link: 'app://mirelo/chat/the-last-lighthouse' },
    },
  ],
]);

/** Belongs to the sample account with chats. It has no picture yet. */
export const SAMPLE_DRAFT: Omit<Bot, 'ownerId'> = {
  ...UNLISTED,
  id: 902,
  slug: 'the-night-market-draft',
  status: 'draft',
  name: 'The Night Market on Tram Line Eleven',
  tagline: 'Everything is for sale, and nothing for money',
  tags: ['Fantasy'],
  opening:
    '*You slept past your stop. The tram stands in a square full of lanterns, and the driver has gone.*\n\nFirst time? Then buy nothing before you have asked the price twice. What are you looking for?',
};
