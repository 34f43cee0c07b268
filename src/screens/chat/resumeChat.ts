import type { KeptChat } from '@/services/chat/keptLines';
import { Conversation } from './Conversation';
import type { ChatExchange } from './exchange/ChatExchange';
import { speakerFor } from './exchange/Lifetime';

/** Goes on with the lines of a chat whose page has ended, whether or not the chat is open here. */
export function resumeChat(kept: KeptChat): void {
  const exchange = speakerFor<ChatExchange>(kept.bot.slug) ?? new Conversation(kept.bot).exchange;
  exchange.resume(kept);
}
