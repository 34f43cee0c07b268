/*
 * Turns the validated reply of an available bot into the values that the profile draws, with gaps
 * filled from what the opener knew. `mapWireToBotProfile` hands the nested parts to small
 * functions of their own, and null texts come out as undefined or as a default. Nothing is fetched
 * or stored here, so the result follows from the two arguments.
 */
import { formatCount } from '@/values/formatCount';
import type { CommentWire } from '../comments/commentWire';
import type { AvailableBotProfileWire as Wire } from './botProfileWire';
import type { OpenedBot, ProfileTag } from './openedBot';

export type MediaKind = 'image' | 'video' | 'audio' | 'pdf';

export interface MediaItem {
  uri: string;
  kind?: MediaKind;
  /** Counts only without a `kind`. */
  isVideo?: boolean;
  thumbnail?: string;
  title?: string;
}

export interface CreatorView {
  name: string;
  verified: boolean;
  avatar?: string;
  uuid?: string;
  /** The line under the name. */
  meta: string;
}

export interface SimilarBot {
  title: string;
  /** Its first tag. */
  type: string;
  image: string;
  slug?: string;
  bot_type?: string;
  challenge_status?: string;
}

export interface BotProfileViewModel {
  heroUri: string;
  title: string;
  tags: ProfileTag[];
  aboutText: string;
  /** An empty figure is not shown. */
  stats: { chats: string; rating: string };
  media: MediaItem[];
  creator: CreatorView | null;
  similarBots: SimilarBot[];
  similarBotsLabel: string;
  /**
   * True for an empty thread too: it tells whether the reply had a `comments` part, not whether
   * anyone has commented.
   */
  hasComments: boolean;
  commentsSeed: CommentWire[];
  commentsHasMore: boolean;
  commentsPlaceholder: string;
  commentsLabel?: string;
  /** Without it the profile cannot be shared. */
  shareText?: string;
}

export const SIMILAR_BOTS_LABEL = 'More like this';

/** What the opener knew fills the gaps of the reply. */
export function mapWireToBotProfile(wire: Wire, opened?: OpenedBot): BotProfileViewModel {
  // `??` falls back only on null or a missing value, so an empty description from the server
  // stands. Tags go by their length instead, so an empty list also gives way to the opener's. A
  // chat count of 12345 becomes '12.3K' and 0 stays '0', while null gives an empty text. A share
  // text of nothing but spaces ends as undefined.
  const { stats, tags, creator, comments, similar_bots, media_library } = wire;
  return {
    heroUri: wire.avatar ?? opened?.avatar ?? opened?.image ?? '',
    title: wire.name,
    tags: tags?.length ? tags.map(tagOf) : (opened?.tags ?? []),
    aboutText: wire.description ?? opened?.description ?? '',
    stats: {
      chats: typeof stats?.n_chats === 'number' ? formatCount(stats.n_chats) : '',
      rating: String(stats?.rating ?? ''),
    },
    media: media_library?.items.map(mediaOf) ?? [],
    creator: creator ? creatorOf(creator) : null,
    similarBots: similar_bots?.items.map(similarBotOf) ?? [],
    similarBotsLabel: similar_bots?.label ?? SIMILAR_BOTS_LABEL,
    hasComments: comments !== undefined,
    commentsSeed: comments?.items ?? [],
    commentsHasMore: comments?.has_more ?? false,
    commentsPlaceholder: comments?.place_holder ?? 'Be the first to comment here',
    commentsLabel: comments?.label ?? undefined,
    shareText: wire.share_text?.trim() || undefined,
  };
}

type ItemOf<List extends 'media_library' | 'similar_bots'> = NonNullable<
  Wire[List]
>['items'][number];

/**
 * Copies just these three fields, because the loose schema lets unknown ones through.
 */
const tagOf = ({ label, bg_color, text_color }: ProfileTag) => ({ label, bg_color, text_color });

/**
 * A 'document' is presented as a 'pdf'; the other types keep their names as the kind.
 */
function mediaOf({ type, value, thumbnail, title }: ItemOf<'media_library'>): MediaItem {
  return {
    uri: value,
    kind: type === 'document' ? 'pdf' : type,
    isVideo: type === 'video',
    thumbnail: thumbnail ?? undefined,
    title: title ?? undefined,
  };
}

/**
 * A missing flag counts as not verified. The meta line joins what is there: '9' and '2' give '9 ·
 * 2', and one alone stands without a dot.
 */
function creatorOf(creator: NonNullable<Wire['creator']>): CreatorView {
  return {
    name: creator.name,
    verified: creator.is_verified === true,
    avatar: creator.avatar ?? undefined,
    uuid: creator.uuid ?? undefined,
    meta: [creator.n_chats_text, creator.n_bot_text].filter(Boolean).join(' · '),
  };
}

/**
 * The name wins over the title and the avatar over the image. The wire's own `type` is not used:
 * without tags the type is empty, even if the reply says 'x'.
 */
function similarBotOf(bot: ItemOf<'similar_bots'>): SimilarBot {
  return {
    title: bot.name ?? bot.title ?? '',
    type: bot.tags?.[0]?.label ?? '',
    image: bot.avatar ?? bot.image ?? '',
    slug: bot.slug ?? undefined,
    bot_type: bot.bot_type ?? undefined,
    challenge_status: bot.challenge_status ?? undefined,
  };
}
