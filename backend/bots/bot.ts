export type BotType = 'story' | 'role_play' | 'challenger';

/** A draft and a private bot are their owner's alone. */
export type BotStatus = 'draft' | 'private' | 'live';

export interface Bot {
  /** Never changes and is never given again: other tables name a bot by it. */
  id: number;
  /** Names the bot in addresses; it can change. */
  slug: string;
  /** The user who made it. */
  ownerId: number;
  status: BotStatus;
  /** A live bot that is not listed opens by its link, and shows in no feed or search. */
  isListed: boolean;
  type: BotType;
  /** It can also be read, as a novel. */
  isNovel: boolean;
  name: string;
  tagline: string;
  tags: readonly string[];
  /** What it says first: paragraphs with an empty line between them, narration in *stars*. */
  opening: string;
  /** The square portrait, as a path of this server (see `mediaUrl`). */
  avatar: string | null;
  /** The upright cover, 2 by 3, likewise. */
  cover: string | null;
  /** The ground colour of the cover, for what is laid over it. */
  dominantColor: string | null;
  plays: number;
  messages: number;
  likes: number;
  /** ISO 8601. */
  createdOn: string;
}

export const canOpen = (bot: Bot, userId: number): boolean =>
  bot.status === 'live' || bot.ownerId === userId;

const CLOSED_SLUG = /^closed-(\d{1,15})$/;

/** A bot as one of its readers may see it: of a closed one, not even the slug, made of its name. */
export function shownTo(userId: number, bot: Bot): Bot {
  if (canOpen(bot, userId)) return bot;
  const nothing = { tagline: '', tags: [], opening: '', avatar: null, cover: null };
  return { ...bot, ...nothing, slug: `closed-${bot.id}`, name: 'Unavailable story' };
}

/** The id in the slug that `shownTo` gives to a closed bot. */
export const closedBotIn = (slug: string): number | null => {
  const id = CLOSED_SLUG.exec(slug)?.[1];
  return id ? Number(id) : null;
};

/** Only a live bot has one: its link would lead nobody else anywhere. */
export const shareTextOf = ({ name, slug, status }: Bot, origin: string): string | undefined =>
  status === 'live' ? `Meet ${name} on Mirelo: ${origin}/k/chat/${slug}` : undefined;

/** Every word of the text stands somewhere in the name, the tagline or the tags. */
export function matchesText({ name, tagline, tags }: Bot, text: string): boolean {
  const searched = [name, tagline, ...tags].join(' ').toLowerCase();
  return text
    .toLowerCase()
    .split(/\s+/)
    .every((word) => searched.includes(word));
}
