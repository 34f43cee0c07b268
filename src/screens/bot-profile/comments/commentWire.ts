/*
 * Describes the answers of the comment endpoints as valibot schemas and derives the record types
 * from them. Replies and comments share one set of fields, and a comment adds the replies that
 * came with it. The objects are loose: fields not named here pass validation and stay on the
 * record.
 */
import * as v from 'valibot';

export const userDocWireSchema = v.looseObject({
  uuid: v.nullish(v.string()),
  user_id: v.nullish(v.union([v.string(), v.number()])),
  name: v.string(),
  avatar: v.nullish(v.string()),
  is_verified: v.nullish(v.boolean()),
});

/** Kept with its comment, and never shown. */
export const mediaWireSchema = v.looseObject({
  type: v.picklist(['image', 'gif', 'video', 'audio', 'sticker']),
  url: v.string(),
});

/**
 * The user may be null but not absent, whereas the nullish fields may be either.
 */
const replyFields = {
  id: v.string(),
  text: v.string(),
  user: v.nullable(userDocWireSchema),
  like_count: v.number(),
  reply_count: v.number(),
  liked: v.boolean(),
  created_on: v.string(),
  media: v.optional(mediaWireSchema),
  is_report_enabled: v.nullish(v.boolean()),
  /** The app's own key for a record that it made itself. */
  clientKey: v.optional(v.string()),
};

export const replyWireSchema = v.looseObject(replyFields);

/**
 * The nested replies follow the reply schema, so no replies of replies are described.
 */
export const commentWireSchema = v.looseObject({
  ...replyFields,
  /** Those that came with the comment, which need not be all. */
  replies: v.optional(v.array(replyWireSchema)),
});

const paging = { has_more: v.boolean(), current_page: v.number(), total_pages: v.number() };

export const feedResponseSchema = v.looseObject({ items: v.array(commentWireSchema), ...paging });
export const repliesResponseSchema = v.looseObject({ items: v.array(replyWireSchema), ...paging });
/**
 * A created reply comes back in this form as well, so it is checked as a comment.
 */
export const createResponseSchema = v.looseObject({
  comment: commentWireSchema,
  message: v.string(),
});
/** The state after the toggle. */
export const likeResponseSchema = v.looseObject({ liked: v.boolean(), like_count: v.number() });
export const deleteResponseSchema = v.looseObject({ message: v.string() });
export const reportResponseSchema = deleteResponseSchema;

export type AuthorWire = v.InferOutput<typeof userDocWireSchema>;
export type ReplyWire = v.InferOutput<typeof replyWireSchema>;
export type CommentWire = v.InferOutput<typeof commentWireSchema>;
export type FeedPage = v.InferOutput<typeof feedResponseSchema>;
