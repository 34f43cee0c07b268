import * as v from 'valibot';
import { listOf, orMissing } from '@/values/lenient';
import { isRecord, withoutAbsent } from '@/values/records';
import type { MessageAsset } from './chatMessage';

/** The character of a chat: what its opener knew, and over it what the history tells. */
export interface ChatBot {
  slug: string;
  /** 0 or absent while it is unknown. */
  id?: number;
  name?: string;
  avatar?: string | null;
  image?: string | null;
  description?: string | null;
  bot_type?: string | null;
  /** "draft" for a story that is not published. */
  bot_status?: string;
  availability?: string;
  rating?: number;
  tags?: readonly { label: string }[];
  share_text?: string;
  max_score?: number;
  challenge_message_threshold?: number;
  sceneId?: number | string;
  /** Of the scene that the chat was moved to. */
  title?: string;
  assets?: readonly MessageAsset[];
}

const text = orMissing(v.string());
const number = orMissing(v.number());

const botSchema = v.object({
  id: number,
  slug: text,
  name: text,
  avatar: orMissing(v.nullable(v.string())),
  image: text,
  description: text,
  bot_type: text,
  bot_status: text,
  availability: text,
  rating: number,
  tags: orMissing(listOf(v.looseObject({ label: v.string() }))),
  share_text: text,
  max_score: number,
  challenge_message_threshold: number,
});

/** The fields of a server's bot that have the type they should. */
export function readChatBot(bot: unknown): Partial<ChatBot> | undefined {
  return isRecord(bot) ? withoutAbsent(v.parse(botSchema, bot)) : undefined;
}

/** A page may name the type and the status beside its bot, in place of inside it. */
export function normalizeHistoryBot(
  bot: Partial<ChatBot>,
  botType?: string,
  botStatus?: string,
): Partial<ChatBot> {
  return withoutAbsent({
    ...bot,
    bot_type: bot.bot_type || botType || undefined,
    bot_status: bot.bot_status || botStatus || undefined,
  });
}
