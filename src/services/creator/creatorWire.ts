/*
 * Describes, as valibot schemas, what the server answers about a creator: the profile detail, a
 * page of bots, the form for an avatar upload and the notification switch. Small schemas nest in
 * the exported ones, and the types at the end are inferred from them, so a changed field changes
 * the types too. Loose objects let unknown fields through. A bad value under a fallback is
 * replaced, while one elsewhere fails the whole reply.
 */
import * as v from 'valibot';

/**
 * Accepts a missing field but not null, unlike the `nullish` fields below.
 */
const count = v.optional(v.number());
const text = v.optional(v.string());

const creatorUserDocWireSchema = v.looseObject({
  uuid: v.string(),
  name: v.string(),
  avatar: v.nullish(v.string()),
  n_bots: count,
  n_plays: count,
  n_draft_bots: count,
  is_verified: v.optional(v.boolean()),
  bio: v.nullish(v.string()),
});

/**
 * A slug outside the three reads as 'live': { label: 'Old', slug: 'archived' } keeps its label and
 * becomes a live tag.
 */
const creatorBotTagWireSchema = v.looseObject({
  label: v.string(),
  slug: v.fallback(v.picklist(['live', 'private', 'draft']), 'live'),
});

const creatorSortOptionWireSchema = v.looseObject({ label: v.string(), slug: v.string() });

const creatorSampleAvatarWireSchema = v.looseObject({ image: v.string(), s3_key: v.string() });

const creatorEmptyStateWireSchema = v.looseObject({
  images: v.optional(v.array(v.string())),
  title: text,
  subtitle: text,
  cta_label: text,
});

export const creatorDetailWireSchema = v.looseObject({
  user_doc: creatorUserDocWireSchema,
  bot_tags: v.optional(v.array(creatorBotTagWireSchema)),
  bot_sorting_filter: v.fallback(v.optional(v.array(creatorSortOptionWireSchema)), []),
  sample_avatar: v.optional(v.array(creatorSampleAvatarWireSchema)),
  empty_state_doc: v.nullish(creatorEmptyStateWireSchema),
  /** Left out on the user's own profile. */
  is_notify_enabled: v.optional(v.boolean()),
  show_bottom_create_cta: v.nullish(v.boolean()),
});

/**
 * An id stays as it was sent, so 7 and '7' remain different values.
 */
const creatorBotItemWireSchema = v.looseObject({
  id: v.union([v.number(), v.string()]),
  name: v.string(),
  slug: v.string(),
  avatar: v.nullish(v.string()),
  bot_type: v.nullish(v.string()),
  tags: v.optional(v.array(v.looseObject({ label: v.string(), bg_color: text, text_color: text }))),
  status: v.string(),
  n_plays: count,
});

const creatorBotsPageWireSchema = v.looseObject({
  has_more: v.fallback(v.boolean(), false),
  current_page: count,
  total_pages: count,
});

/**
 * The fallback wraps the whole list: one bot without a name turns all the items into []. A missing
 * `page` still fails the reply.
 */
export const creatorBotsResponseWireSchema = v.looseObject({
  items: v.fallback(v.array(creatorBotItemWireSchema), []),
  page: creatorBotsPageWireSchema,
});

const avatarPresignedUploadWireSchema = v.looseObject({
  url: v.string(),
  fields: v.record(v.string(), v.string()),
});

export const avatarUploadUrlResponseWireSchema = v.looseObject({
  upload_presigned_url: avatarPresignedUploadWireSchema,
  s3_key: v.string(),
  avatar: v.string(),
});

export const creatorNotifyResponseWireSchema = v.looseObject({
  is_notify_enabled: v.boolean(),
  message: v.nullish(v.string()),
});

export type CreatorDetailWire = v.InferOutput<typeof creatorDetailWireSchema>;
export type CreatorBotItemWire = v.InferOutput<typeof creatorBotItemWireSchema>;
