import type { RouteBot } from '@/navigation/routes';
import { type ChatMessage, deduplicateMessages } from '@/services/chat/chatMessage';
import { withoutAbsent } from '@/values/records';
import { type Actors, type NovelMeta, type NovelReadPage, readNovelMeta } from './novelPage';

export interface NovelBot extends RouteBot {
  share_text?: string | null;
  /** Where the completion card's button leads, if not to this bot's chat. */
  bot_link?: string | null;
}

/** A novel, as far as it has been loaded. */
export interface Reading {
  bot: NovelBot;
  novelMeta: NovelMeta | null;
  actors: Actors;
  messages: readonly ChatMessage[];
  /** The last one that was added. */
  page: number;
  hasMore: boolean;
  isLoadingFirst: boolean;
  /** From the first request for a page to its arrival, however many are lost. */
  isLoadingMore: boolean;
}

const FEWEST_ROWS_TO_GO_ON = 8;

export function startReading(bot: NovelBot): Reading {
  return {
    bot,
    novelMeta: readNovelMeta(bot),
    actors: {},
    messages: [],
    page: 1,
    hasMore: true,
    isLoadingFirst: true,
    isLoadingMore: false,
  };
}

/** Without a page: its request has failed. */
export function withAnswer(reading: Reading, number: number, page?: NovelReadPage): Reading {
  if (!page) return { ...reading, isLoadingFirst: false };
  return number === 1 ? withFirstPage(reading, page) : withLaterPage(reading, number, page);
}

function withFirstPage(reading: Reading, first: NovelReadPage): Reading {
  const { messages, hasMore, novel } = first;
  const arrived = { page: 1, isLoadingFirst: false, isLoadingMore: false };
  const paged = { ...reading, messages, hasMore, ...arrived };
  if (!novel) return paged;

  const { creator, views_count, likes_count, cta_label, actors = {}, ...bot } = novel;
  const label = cta_label ?? reading.novelMeta?.cta_label;
  return {
    ...paged,
    bot: { ...reading.bot, ...withoutAbsent(bot), slug: bot.slug ?? reading.bot.slug },
    novelMeta: { creator, views_count, likes_count, cta_label: label },
    actors,
  };
}

/** The first page was lost. */
export const isWithoutPages = ({ isLoadingFirst, hasMore, messages }: Reading) =>
  !isLoadingFirst && hasMore && messages.length === 0;

export const hasFurtherPage = ({ isLoadingFirst, hasMore, messages }: Reading) =>
  !isLoadingFirst && hasMore && messages.length >= FEWEST_ROWS_TO_GO_ON;

/** A page that does not follow the last one would leave a gap, and is dropped. */
function withLaterPage(reading: Reading, page: number, later: NovelReadPage): Reading {
  if (page !== reading.page + 1) return { ...reading, isLoadingMore: false };
  const messages = deduplicateMessages([...reading.messages, ...later.messages]);
  return { ...reading, messages, page, hasMore: later.hasMore, isLoadingMore: false };
}
