/*
 * Describes the reply for a bot's profile and checks it at run time, in two forms: a bot that is
 * unavailable and a full profile. The static types are inferred from the schemas, so the two
 * cannot drift apart. The objects declared here are loose: unknown keys pass through, but a wrong
 * type in a known field fails that form.
 */
import * as v from 'valibot';
import { botUnavailableDocWireSchema } from '@/services/chat/unavailableBot';
import { isRecord } from '@/values/records';
import { commentWireSchema } from '../comments/commentWire';

/**
 * `text` and `number` accept null as well as a missing value, whereas `v.optional` accepts only
 * the latter. That is why `creator: null` refuses a profile.
 */
const text = v.nullish(v.string());
const number = v.nullish(v.number());
const flag = v.optional(v.boolean());

const botProfileUnavailableWireSchema = v.looseObject({
  // An object schema by itself would also take a list.
  bot_unavailable_doc: v.pipe(v.unknown(), v.check(isRecord), botUnavailableDocWireSchema),
  name: text,
  avatar: text,
});

export const tagWireSchema = v.looseObject({
  label: v.string(),
  bg_color: v.optional(v.string()),
  text_color: v.optional(v.string()),
});

const creatorWireSchema = v.looseObject({
  name: v.string(),
  uuid: text,
  n_chats_text: text,
  n_bot_text: text,
  is_verified: flag,
  avatar: text,
});

const similarBotWireSchema = v.looseObject({
  name: text,
  title: text,
  slug: text,
  avatar: text,
  image: text,
  type: text,
  bot_type: text,
  challenge_status: text,
  tags: v.optional(v.array(v.looseObject({ label: v.string() }))),
});

/**
 * Another type, such as 'gif', fails not just its item but the whole available form.
 */
const mediaItemWireSchema = v.looseObject({
  type: v.picklist(['image', 'video', 'audio', 'pdf', 'document']),
  value: v.string(),
  thumbnail: text,
  title: text,
});

const botProfileAvailableWireSchema = v.looseObject({
  id: v.union([v.number(), v.string()]),
  name: v.string(),
  slug: v.string(),
  avatar: text,
  description: text,
  share_text: text,
  stats: v.optional(v.looseObject({ rating: number, n_chats: number })),
  tags: v.optional(v.array(tagWireSchema)),
  creator: v.optional(creatorWireSchema),
  /** The first page of the bot's thread. */
  comments: v.optional(
    v.looseObject({
      items: v.array(commentWireSchema),
      has_more: flag,
      place_holder: text,
      label: text,
    }),
  ),
  similar_bots: v.optional(
    v.looseObject({ items: v.array(similarBotWireSchema), label: v.optional(v.string()) }),
  ),
  media_library: v.optional(v.looseObject({ items: v.array(mediaItemWireSchema), has_more: flag })),
});

/**
 * The order matters, as the first matching form wins: a valid document makes the reply unavailable
 * even beside a full profile. With a malformed one the second form is tried, and being loose it
 * keeps `bot_unavailable_doc` for the check below.
 */
export const botProfileWireSchema = v.union([
  botProfileUnavailableWireSchema,
  botProfileAvailableWireSchema,
]);

export type BotProfileWire = v.InferOutput<typeof botProfileWireSchema>;
export type AvailableBotProfileWire = v.InferOutput<typeof botProfileAvailableWireSchema>;

/** A malformed document still marks the bot as unavailable. */
export function isAvailableBotProfile(reply: BotProfileWire): reply is AvailableBotProfileWire {
  // Null or a list under this key is no record, so the bot stays available.
  return !isRecord(reply.bot_unavailable_doc);
}
