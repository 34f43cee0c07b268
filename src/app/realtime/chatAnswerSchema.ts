import * as v from 'valibot';
import { orMissing, textOrNumber } from '@/values/lenient';

const text = orMissing(textOrNumber);

const messageSchema = v.object({
  content: text,
  assets: orMissing(v.array(v.fallback(v.object({ type: text }), {}))),
  timestamp: orMissing(v.union([v.string(), v.number()])),
});

export type AnswerMessage = v.InferOutput<typeof messageSchema>;

/** What a character said while its chat was not open. */
const chatAnswerSchema = v.object({
  slug: text,
  messages: v.array(v.fallback(messageSchema, {})),
  bot_id: orMissing(v.union([v.number(), v.pipe(v.string(), v.digits(), v.transform(Number))])),
  /** Servers name the character and its picture in one of two ways each. */
  bot_name: text,
  name: text,
  bot_avatar: orMissing(v.string()),
  avatar: orMissing(v.string()),
  language: orMissing(v.array(v.string())),
  progress_percentage: orMissing(v.number()),
});

export function readChatAnswer(data: unknown) {
  const parsed = v.safeParse(chatAnswerSchema, data);
  return parsed.success ? parsed.output : null;
}
