import * as v from 'valibot';
import { listOf } from '@/values/lenient';
import { asRecord } from '@/values/records';
import { optionalText } from '@/values/text';
import { CARD_LABELS, type StoryCard } from './storySuggestionsStore';

/** A frame of suggested replies, read for both ways of showing them. */
export interface ReplyFrame {
  success: boolean;
  /** The server sent it unasked. Only such a frame names a bot, and the name may be empty. */
  isPushed: boolean;
  slug: string | undefined;
  texts: string[];
  cards: StoryCard[];
  anchorMessageId: string;
}

const cardsSchema = v.fallback(
  listOf(
    v.object({
      id: v.optional(v.string()),
      label: v.optional(v.picklist(CARD_LABELS)),
      title: v.string(),
      body: v.string(),
    }),
  ),
  [],
);

export function readReplyFrame(received: unknown): ReplyFrame {
  const frame = asRecord(received);
  const data = asRecord(frame.data);
  const texts = parseReplies([frame, data, asRecord(data.data)]);
  const madeUpId = `synth-${Date.now()}`;
  const choices = [
    v.parse(cardsSchema, data.suggestions),
    v.parse(cardsSchema, data.replies),
    texts.map((body, index) => ({ id: `${madeUpId}-${index}`, title: '', body })),
  ];
  return {
    success: frame.success === true,
    isPushed: 'slug' in data || 'bot_slug' in data,
    slug: optionalText(data.slug ?? data.bot_slug),
    texts,
    cards: labelCards(choices.find((cards) => cards.length > 0) ?? []),
    anchorMessageId: String(data.message_id ?? madeUpId),
  };
}

/** The first level that has replies counts: a list of texts, or one text. */
function parseReplies(levels: readonly { replies?: unknown }[]): string[] {
  const replies = levels
    .map((level) => level.replies)
    .find((value) => Array.isArray(value) || optionalText(value)?.trim());
  return [replies]
    .flat()
    .map((reply) => optionalText(reply)?.replace(/\s+/g, ' ').trim() ?? '')
    .filter((text) => text !== '');
}

function labelCards(cards: readonly { id?: string; title: string; body: string }[]): StoryCard[] {
  return CARD_LABELS.flatMap((label, index) => {
    const card = cards[index];
    return card
      ? { id: card.id ?? `id${index + 1}`, label, title: card.title, body: card.body }
      : [];
  });
}
