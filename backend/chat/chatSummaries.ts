import { type Bot, shownTo } from '../bots/bot';
import { scriptOf } from '../content/scripts/scripts';
import type { BackendDeps } from '../deps';
import { type ChallengeFields, challengeAt, progressAt } from './answering/standing';
import { previewOf } from './wire';

export interface ChatSummary {
  /** As the user may see it: it may have been made private since, which `canOpen` tells. */
  bot: Bot;
  /** As plain text. */
  lastMessage: string;
  /** ISO 8601. */
  lastUpdated: string;
  sentByUser: number;
  /** From 0 to 100; companions have none. */
  progress: number | undefined;
  challenge: ChallengeFields | undefined;
  hasNarration: boolean;
}

/** The user's chats that have messages, the one written in last first. */
export function chatSummariesOf(
  { bots, chats }: Pick<BackendDeps, 'bots' | 'chats'>,
  userId: number,
): ChatSummary[] {
  return chats.allOf(userId).flatMap(({ chat, last }) => {
    const bot = bots.byId(chat.botId);
    if (!bot) return [];
    const script = scriptOf(bot);
    return {
      bot: shownTo(userId, bot),
      lastMessage: previewOf(last.body, last.sender === 'user'),
      lastUpdated: last.sentAt,
      sentByUser: chats.sentByUser(chat.id),
      progress: progressAt(script, chat.state),
      challenge: challengeAt(script, chat.state),
      hasNarration: script.page.audio_url !== undefined,
    };
  });
}
