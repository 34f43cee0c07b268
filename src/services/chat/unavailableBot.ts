import * as v from 'valibot';
import { asRecord, isRecord, withoutAbsent } from '@/values/records';
import { type ChatBot, readChatBot } from './chatBot';

/** What is shown in place of a bot that can no longer be opened. No text is blank. */
export interface BotUnavailableDoc {
  title: string;
  subtitle: string;
  /** Stands in the header in place of the bot's usual line. */
  headerTag?: string;
  cta?: { label: string; link: string };
}

export const BOT_UNAVAILABLE_FALLBACK_DOC: Readonly<BotUnavailableDoc> = {
  title: 'Story unavailable',
  subtitle: "This story isn't available right now, so you can't continue this chat.",
};

/** With this code a request for the history fails when its bot is unavailable. */
export const BOT_UNAVAILABLE_ERROR_CODE = 'INVALID_REQUEST';

const trimmed = v.nullish(v.pipe(v.string(), v.trim()));

export const botUnavailableDocWireSchema = v.object({
  title: trimmed,
  subtitle: trimmed,
  header_tag: trimmed,
  // An object schema alone would take a list too.
  cta: v.nullish(v.pipe(v.custom(isRecord), v.object({ label: trimmed, link: trimmed }))),
});

/** A malformed document still marks the bot as unavailable. */
export function parseBotUnavailableDoc(value: unknown): BotUnavailableDoc | undefined {
  if (!isRecord(value)) return undefined;
  const result = v.safeParse(botUnavailableDocWireSchema, value);
  if (!result.success) return { ...BOT_UNAVAILABLE_FALLBACK_DOC };

  const { title, subtitle, header_tag, cta } = result.output;
  return withoutAbsent({
    title: title || BOT_UNAVAILABLE_FALLBACK_DOC.title,
    subtitle: subtitle || BOT_UNAVAILABLE_FALLBACK_DOC.subtitle,
    headerTag: header_tag || undefined,
    cta: cta?.label && cta.link ? { label: cta.label, link: cta.link } : undefined,
  });
}

export function isUnavailableConversationBody(body: unknown): boolean {
  return isRecord(asRecord(body).bot_unavailable_doc);
}

/** The bot that the body of an error names: what describes it, and nothing to share or play by. */
export function extractUnavailableBot(body: unknown): ChatBot | undefined {
  const bot = readChatBot(asRecord(body).bot);
  if (bot?.id === undefined || bot.slug === undefined) return undefined;
  return withoutAbsent({
    id: bot.id,
    slug: bot.slug,
    name: bot.name,
    avatar: bot.avatar ?? undefined,
    description: bot.description,
    rating: bot.rating,
    availability: bot.availability,
    bot_type: bot.bot_type,
    bot_status: bot.bot_status,
    tags: bot.tags?.length ? bot.tags : undefined,
  });
}
