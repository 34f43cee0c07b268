/*
 * Turns unknown server answers and the opener's bot into typed novel data. Fields are made lenient
 * one by one, so a bad value costs that value and not the page; readNovelPage serves loaded pages
 * and readNovelMeta the data known before them.
 */
import * as v from 'valibot';
import type { ChatMessage } from '@/services/chat/chatMessage';
import { mapApiMessageToMessage, readWireMessages } from '@/services/chat/wireMessage';
import { orMissing } from '@/values/lenient';
import { asRecord } from '@/values/records';

const text = orMissing(v.string());
const number = orMissing(v.number());

const metaSchema = v.object({
  creator: orMissing(v.object({ name: text, avatar: text, location: text })),
  views_count: number,
  likes_count: number,
  cta_label: text,
});

/**
 * An actor that does not fit becomes an empty object, so the other actors survive and its lines
 * fall back to the default name and colour.
 */
const actorsSchema = v.record(
  v.string(),
  v.fallback(v.object({ name: text, text_colour: text }), {}),
);

const novelSchema = v.object({
  ...metaSchema.entries,
  id: number,
  name: text,
  slug: orMissing(v.pipe(v.string(), v.nonEmpty())),
  avatar: text,
  share_text: text,
  bot_link: text,
  actors: orMissing(actorsSchema),
});

export type NovelMeta = v.InferOutput<typeof metaSchema>;

/** The characters who speak, by their id. */
export type Actors = v.InferOutput<typeof actorsSchema>;

export interface NovelReadPage {
  /** In reading order. */
  messages: ChatMessage[];
  hasMore: boolean;
  novel?: v.InferOutput<typeof novelSchema>;
}

export function readNovelPage(answer: unknown): NovelReadPage {
  const { messages, has_more, novel } = asRecord(answer);
  return {
    messages: readWireMessages(messages).map(mapApiMessageToMessage),
    hasMore: has_more === true,
    novel: v.parse(orMissing(novelSchema), novel),
  };
}

/** What the reader's opener knows. A link may have put any text under these names. */
export function readNovelMeta(bot: object): NovelMeta | null {
  // A count of 0 is still something known, hence the test against undefined; a bot with no
  // creator, label or count gives null.
  const meta = v.parse(metaSchema, bot);
  const { creator, views_count, likes_count, cta_label } = meta;
  return creator || cta_label || (views_count ?? likes_count) !== undefined ? meta : null;
}
