import type { Bot } from '../bots/bot';
import type { ChatSummary } from '../chat/chatSummaries';
import { scriptOf } from '../content/scripts/scripts';
import type { BackendDeps } from '../deps';
import { mediaUrl } from '../http/caller';

export interface Viewer {
  userId: number;
  origin: string;
  /** The app may ask for the notification permission. */
  wantsNudge: boolean;
}

const TAG_COLORS = [
  { bg_color: '#3A1A22', text_color: '#FF9DAE' },
  { bg_color: '#16303D', text_color: '#8AD5F7' },
  { bg_color: '#352A12', text_color: '#F5CD72' },
  { bg_color: '#17322A', text_color: '#8BE0B8' },
  { bg_color: '#2A2142', text_color: '#C4B0FF' },
];

const POSTER_LABELS = {
  role_play: undefined,
  story: 'PLAY STORY',
  challenger: 'TAKE THE CHALLENGE',
};

const AGAIN = { bg_color: '#1A1A1A', text_color: '#fff' };
const CHALLENGE_BUTTONS = {
  new: { label: 'PLAY', bg_color: '#E5272B', text_color: '#FFFFFF' },
  active: { label: 'CONTINUE' },
  completed: { label: 'Play Again', ...AGAIN },
  failed: { label: 'Try Again', ...AGAIN },
};

/** The forms in which one viewer is sent a bot. */
export function cardsFor(
  { users }: Pick<BackendDeps, 'users'>,
  { origin }: Viewer,
  chats: readonly ChatSummary[],
) {
  const chatWith = (bot: Bot) => chats.find((chat) => chat.bot.id === bot.id);
  const statusOf = (bot: Bot) => chatWith(bot)?.challenge?.challenge_status ?? null;

  const card = (bot: Bot) => ({
    id: bot.id,
    slug: bot.slug,
    name: bot.name,
    bot_type: bot.type,
    avatar: mediaUrl(origin, bot.cover ?? bot.avatar),
    description: bot.tagline,
    tags: bot.tags.map((label) => ({ label })),
    ...(bot.type === 'challenger' && { challenge_status: statusOf(bot) }),
    // The narration opens a chat that has not begun.
    ...(scriptOf(bot).page.audio_url && !chatWith(bot) && { show_audio_flow: true }),
  });
  const portrait = (bot: Bot) => mediaUrl(origin, bot.avatar);
  /** An entry that wraps its bot, and names it itself too: the app does not unwrap it. */
  const poster = (bot: Bot) => ({
    ...card(bot),
    bot: card(bot),
    title: bot.name,
    avatar: portrait(bot),
    image: `${origin}/media/home/poster-${bot.slug}.webp`,
    cta_label: POSTER_LABELS[bot.type],
  });

  return {
    card,
    withMessages: (bot: Bot) => ({ ...card(bot), message_count: bot.messages }),
    /** Narrow cards have room for one tag. */
    narrow: (bot: Bot) => ({
      ...card(bot),
      tags: card(bot).tags.slice(0, 1),
      message_count: bot.messages,
    }),
    withViews: (bot: Bot) => ({ ...card(bot), views_count: bot.plays }),
    /** For the small pictures of lists. */
    listed: (bot: Bot) => ({ ...card(bot), avatar: portrait(bot), tags: bot.tags.map(coloredTag) }),
    colored: (bot: Bot) => ({ ...card(bot), tags: bot.tags.map(coloredTag) }),
    scene: (bot: Bot) => ({
      ...card(bot),
      title: bot.tagline,
      image: mediaUrl(origin, bot.cover),
      avatar: portrait(bot),
    }),
    /** A `creator` makes the app open the reader. */
    novel(bot: Bot) {
      const owner = users.byId(bot.ownerId);
      const creator = { name: owner?.name ?? '', avatar: mediaUrl(origin, owner?.avatar ?? null) };
      return { ...card(bot), views_count: bot.plays, creator };
    },
    poster,
    /** With pills, and a tint in the colour of its scene. */
    framedPoster: (bot: Bot) => ({
      ...poster(bot),
      pills: bot.tags.map((content, index) => ({
        icon: index === 0 ? 'fire' : 'star',
        content,
        textColor: '#FFFFFF',
      })),
      ...(bot.dominantColor && {
        frame: [`${bot.dominantColor}40`, `${bot.dominantColor}00`, `${bot.dominantColor}00`],
      }),
    }),
    reel: (bot: Bot) => ({
      ...card(bot),
      title: bot.name,
      video_url: `${origin}/media/reels/${bot.slug}.mp4`,
      video_thumbnail: `${origin}/media/reels/${bot.slug}.webp`,
    }),
    challenge(bot: Bot) {
      const script = scriptOf(bot);
      if (script.type !== 'challenger') return card(bot);
      return {
        ...card(bot),
        current_score: 0,
        max_score: script.maxScore,
        min_score: script.minScore,
        challenge_message_threshold: script.messageLimit,
        challenge_message_count: 0,
        ...chatWith(bot)?.challenge,
        button: CHALLENGE_BUTTONS[statusOf(bot) ?? 'new'],
      };
    },
    /** Its `text` and `progress_percentage` tell the app that the chat goes on. */
    resumed: ({ bot, lastMessage, progress = 0 }: ChatSummary, picture: 'avatar' | 'cover') => ({
      id: bot.id,
      slug: bot.slug,
      name: bot.name,
      bot_type: bot.type,
      avatar: mediaUrl(origin, bot[picture]),
      text: lastMessage,
      progress_percentage: progress,
      ...(bot.type === 'challenger' && { challenge_status: statusOf(bot) }),
    }),
  };
}

/** A tag has the same colours wherever it stands. */
export function coloredTag(label: string) {
  const sum = [...label].reduce((total, letter) => total + letter.charCodeAt(0), 0);
  return { label, ...TAG_COLORS[sum % TAG_COLORS.length] };
}
