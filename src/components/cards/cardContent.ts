import type { ColouredLabel, HomeItem } from '@/services/home/homeFormat';
import { clamp } from '@/values/clamp';
import { trimmedText } from '@/values/text';
import { formatViewsCount } from './formatViewsCount';

export const DEFAULT_CARD_ASPECT_RATIO = 0.8;

/** What a bot card can show of an item. */
export function readCardContent(item: HomeItem) {
  // An entry that wraps a bot shows its own picture and title, and nothing of the bot.
  const isEntry = 'bot' in item;
  const bot: HomeItem = isEntry ? {} : item;
  const isConversation = 'progress_percentage' in item || 'text' in item;
  const progress = isConversation ? (item.progress_percentage ?? 0) : scorePercent(bot);
  const views = item.views_count ?? 0;

  return {
    picture: isEntry ? item.image : item.avatar,
    title: trimmedText(isEntry ? item.title : item.name),
    tags: tagsOf(bot),
    rank: bot.rank,
    views: views > 0 ? formatViewsCount(views) : '',
    messageCount: messageCountOf(bot),
    progress: clamp(progress, 0, 100),
    lastMessage: trimmedText(item.text),
    challengeLine: challengeLineOf(bot),
    button: bot.button,
    callToAction: bot.button || item.label ? bot.button?.label || item.label || 'Continue' : '',
  };
}

export type CardContent = ReturnType<typeof readCardContent>;

/** A plain text stands for a tag without colours. */
export function tagsOf({ tags }: HomeItem): ColouredLabel[] {
  if (!Array.isArray(tags)) return [];
  return tags
    .filter(Boolean)
    .map((tag) => (typeof tag === 'string' ? { label: tag } : tag))
    .filter(({ label }) => typeof label === 'string');
}

/** The first letters of a name in capitals; an emoji is not cut in half. */
export function initialsOf(name: unknown, count = 1): string {
  return [...trimmedText(name)].slice(0, count).join('').toUpperCase();
}

function messageCountOf({ message_count: count }: HomeItem): string {
  return typeof count === 'number' && count > 0 ? formatViewsCount(count) : trimmedText(count);
}

function scorePercent({ current_score: score, max_score: max }: HomeItem): number {
  return score != null && max != null && max > 0 ? (score / max) * 100 : 0;
}

function challengeLineOf(bot: HomeItem): string {
  const { current_score: score, challenge_message_threshold: budget } = bot;
  const isFinished = bot.challenge_status === 'completed' || bot.challenge_status === 'failed';
  const used = bot.challenge_message_count ?? 0;
  return [
    score != null && `${score} Points`,
    budget != null && (isFinished ? `${budget} Messages` : `${budget - used} Msg left`),
  ]
    .filter(Boolean)
    .join(' • ');
}

/** An item without its counts, badge, creator and scores. */
export function botRecordOf(item: HomeItem): HomeItem {
  const { id, name, slug, avatar, description, tags, bot_type, challenge_status } = item;
  return { id, name, slug, avatar, description, tags, bot_type, challenge_status };
}
