import * as v from 'valibot';

const userDocWireSchema = v.looseObject({
  uuid: v.nullish(v.string()),
  user_id: v.nullish(v.union([v.string(), v.number()])),
  name: v.string(),
  avatar: v.nullish(v.string()),
  is_verified: v.nullish(v.boolean()),
});

const mediaWireSchema = v.looseObject({
  type: v.picklist(['image', 'gif', 'video', 'audio', 'sticker']),
  url: v.string(),
});

export const replyWireSchema = v.looseObject({
  id: v.string(),
  text: v.string(),
  user: v.nullable(userDocWireSchema),
  like_count: v.number(),
  reply_count: v.number(),
  liked: v.boolean(),
  created_on: v.string(),
  media: v.optional(mediaWireSchema),
  is_report_enabled: v.nullish(v.boolean()),
  clientKey: v.optional(v.string()),
});

export const commentWireSchema = v.looseObject({
  ...replyWireSchema.entries,
  replies: v.optional(v.array(replyWireSchema)),
});

export type ReplyWire = v.InferOutput<typeof replyWireSchema>;
export type CommentWire = v.InferOutput<typeof commentWireSchema>;
