import * as v from 'valibot';
import { baseUrl } from '@/config/buildConfig';
import { APP_LINKS } from '@/config/links';
import { listOf, orMissing } from '@/values/lenient';
import { asRecord } from '@/values/records';

export const defaultPosterUrl = `${baseUrl}/media/characters/meera-stargazer.webp`;

/** Fills in what an entry of the feed does not say about its character. */
export const DEFAULT_BOT = {
  id: 1,
  name: 'A Stranger',
  description: 'Somebody has a story to tell, and has been waiting for you to ask.',
  slug: 'bot1',
  avatar: defaultPosterUrl,
  rating: 4.5,
  availability: 'online',
  language: ['English', 'Hindi'],
  nationality: 'Indian',
  personality: ['Curious', 'Warm'],
  share_text: `Come and meet my favourite character on Mirelo: ${APP_LINKS.PLAY_STORE}`,
};

/** What one page of the reels shows. */
export interface ReelItem {
  /** The server may leave it out, or give it twice. */
  id?: number | string;
  hlsUrl?: string;
  posterUrl: string;
  title?: string;
  description: string;
  share_text?: string;
  bot: typeof DEFAULT_BOT;
  /** The link to the scene's chat. */
  uri?: string;
}

const text = orMissing(v.string());

const entrySchema = v.object({
  id: orMissing(v.union([v.number(), v.string()])),
  value: text,
  thumbnail_url: text,
  uri: text,
  share_text: text,
  metadata: orMissing(
    v.object({
      title: text,
      sub_text: text,
      bot_id: orMissing(v.number()),
      thumbnail_url: text,
      thumbnail: text,
    }),
  ),
});

export function readReelPage(reply: unknown): { items: ReelItem[]; hasMore: boolean } {
  const { items, has_more } = asRecord(reply);
  return {
    items: v.parse(listOf(entrySchema), items ?? []).map(mapApiItemToReelItem),
    hasMore: has_more === true,
  };
}

export function mapApiItemToReelItem(entry: v.InferOutput<typeof entrySchema>): ReelItem {
  const { id, value, thumbnail_url, uri, share_text, metadata } = entry;
  const description = metadata?.sub_text ?? DEFAULT_BOT.description;
  return {
    id,
    hlsUrl: value,
    posterUrl: thumbnail_url ?? metadata?.thumbnail_url ?? metadata?.thumbnail ?? defaultPosterUrl,
    title: metadata?.title,
    description,
    share_text,
    uri,
    bot: {
      ...DEFAULT_BOT,
      id: metadata?.bot_id ?? DEFAULT_BOT.id,
      name: metadata?.title ?? DEFAULT_BOT.name,
      description,
      slug: extractSlugFromUri(uri) || DEFAULT_BOT.slug,
      avatar: metadata?.thumbnail_url ?? thumbnail_url ?? DEFAULT_BOT.avatar,
    },
  };
}

/** The link's query stays in it. */
function extractSlugFromUri(uri = ''): string {
  return uri.slice(uri.lastIndexOf('/') + 1);
}

export function profileBotOf({ bot }: ReelItem): ReelItem['bot'] {
  const [slug = ''] = bot.slug.split('?');
  return { ...bot, slug };
}

/** The user has just watched the scene, so the chat need not offer it again. */
export function chatLinkOf({ uri }: ReelItem): string | null {
  return uri ? `${uri}${uri.includes('?') ? '&' : '?'}skipSceneCta=true` : null;
}
