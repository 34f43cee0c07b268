import { type Bot, shareTextOf } from '../bots/bot';
import { scriptOf } from '../content/scripts/scripts';
import { mediaUrl } from '../http/caller';
import { challengeAt, goesOn } from './answering/standing';
import type { Conversation } from './Conversation';
import type { ChatStore } from './chatStore';
import { wireMessageOf, withWholeAddresses } from './wire';

/** Page 1 holds the newest messages; within a page the oldest comes first. */
export function conversationPage(
  store: ChatStore,
  { bot, script, chat }: Conversation,
  { page, size, origin }: { page: number; size: number; origin: string },
) {
  const messages = store.messages(chat.id, size + 1, (page - 1) * size);
  const sentByUser = store.sentByUser(chat.id);
  return {
    success: true,
    ...withWholeAddresses(script.page, origin),
    story_forward_enabled: goesOn(script, chat.state),
    // The hint darkens the chat, which a newcomer has only begun to read.
    ...(sentByUser === 0 && { show_theme_toggle_tooltip: false }),
    ...challengeAt(script, chat.state),
    bot: wireBotOf(bot, origin),
    bot_type: bot.type,
    n_user_message: sentByUser,
    has_more: messages.length > size,
    messages: messages
      .slice(0, size)
      .reverse()
      .map((message) => wireMessageOf(message, origin)),
  };
}

export function wireBotOf(bot: Bot, origin: string) {
  const { id, slug, name, tagline, tags, type, status } = bot;
  const script = scriptOf(bot);
  return {
    id,
    slug,
    name,
    // Left out, so that the trial of a draft keeps the cover that is not saved yet.
    avatar: mediaUrl(origin, bot.avatar) ?? undefined,
    description: tagline,
    bot_type: type,
    bot_status: status,
    ...(!script.isBare && {
      tags: tags.map((label) => ({ label })),
      share_text: shareTextOf(bot, origin),
    }),
    ...(script.type === 'challenger' && {
      max_score: script.maxScore,
      challenge_message_threshold: script.messageLimit,
    }),
  };
}
