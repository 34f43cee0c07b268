/*
 * Holds the shapes of the server's answers to the wizard's requests: the offer of a cover upload,
 * the acknowledgements of saves, and the full draft. The request functions pass them as
 * `responseSchema`, and the draft's type is derived from its schema. The objects are loose, so
 * extra keys do not fail them.
 */
import * as v from 'valibot';
import { orMissing } from '@/values/lenient';

/**
 * `fields` are form entries that go to the store together with the file.
 */
const studioPresignedPostWireSchema = v.looseObject({
  url: v.string(),
  fields: v.record(v.string(), v.string()),
});

export const presignedUrlSchema = v.looseObject({
  /** Null when the server offers no upload. */
  upload_presigned_url: v.nullable(studioPresignedPostWireSchema),
  s3_key: v.string(),
  /** Where the picture will be served. */
  bot_banner: orMissing(v.string()),
});

/**
 * Takes any text that is not empty, so a status unknown to the app still parses.
 */
const studioBotStatusWireSchema = v.pipe(v.string(), v.nonEmpty());

/** Names the texts that the server holds. */
const revisionWireSchema = orMissing(v.string());

/**
 * The answer to saving the basics, prompt or intro step.
 */
export const stepAckSchema = v.looseObject({
  bot_slug: v.string(),
  revision: revisionWireSchema,
  message: v.optional(v.string()),
});

/**
 * Spreads the entries of the plain acknowledgement, so a field added there is required here too.
 */
export const previewAckSchema = v.looseObject({
  ...stepAckSchema.entries,
  bot_status: studioBotStatusWireSchema,
  slug_changed: v.boolean(),
  share_text: v.nullish(v.string()),
});

/**
 * Three flags for four steps: the preview step has none.
 */
const stepsCompletedWireSchema = v.looseObject({
  basics: v.boolean(),
  prompt: v.boolean(),
  intro: v.boolean(),
});

/**
 * The plain string fields must be present but may be empty, as they are for steps not yet written;
 * the mapping decides what an empty one means.
 */
export const draftSchema = v.looseObject({
  bot_slug: v.string(),
  revision: revisionWireSchema,
  status: studioBotStatusWireSchema,
  bot_title: v.string(),
  bot_banner: v.string(),
  bot_language: v.string(),
  target_gender: v.string(),
  bot_description: v.string(),
  bot_genre: v.string(),
  bot_prompt: v.string(),
  intro_message: v.string(),
  play_guide: v.string(),
  user_description: v.string(),
  /** Who is to see a draft once it is published. */
  bot_visibility: orMissing(v.string()),
  steps_completed: stepsCompletedWireSchema,
});

export type WireStudioDraft = v.InferOutput<typeof draftSchema>;
