/*
 * Describes the studio's settings document as valibot schemas and derives the TypeScript types
 * from them, so checks and types cannot drift apart. Limits, languages, genres and other options
 * are strict: one bad entry fails the whole document. Tips and placeholders are lenient, so a
 * fault there costs a single tip or text. Loose objects let unknown keys through.
 */
import * as v from 'valibot';
import { listOf, orMissing, orNull } from '@/values/lenient';

/**
 * Does not trim: a text of blanks passes, an empty one fails.
 */
const filledText = v.pipe(v.string(), v.nonEmpty());

const optionEntries = { value: filledText, label: v.string() };
const studioLanguageWireSchema = v.looseObject(optionEntries);
const studioTargetGenderOptionWireSchema = v.looseObject(optionEntries);
const studioVisibilityOptionWireSchema = v.looseObject({ ...optionEntries, subtitle: v.string() });

/**
 * A ratio of zero or below becomes null, so one that is present is positive.
 */
const aspect = orNull(v.pipe(v.number(), v.gtValue(0)));

const imageTipSchema = v.looseObject({ type: v.literal('image'), url: filledText, aspect });

const videoTipSchema = v.looseObject({
  type: v.literal('video'),
  url: filledText,
  duration: orNull(v.pipe(v.number(), v.minValue(0))),
  autoplay: orNull(v.boolean()),
  muted: orNull(v.boolean()),
  aspect,
  thumbnail_url: orNull(filledText),
});

/**
 * `type` may be absent or null here, so a tip with just a title and a subtitle counts as text.
 */
const textTipSchema = v.looseObject({
  type: v.nullish(v.literal('text')),
  icon: orNull(filledText),
  title: v.string(),
  subtitle: v.string(),
});

/**
 * The `type` literals keep the kinds apart: an image tip without a usable `url` does not turn into
 * a text tip, even if it has a title and a subtitle, because 'image' fails there too.
 */
const studioPromptTipWireSchema = v.union([imageTipSchema, videoTipSchema, textTipSchema]);

const studioPromptTipsDocWireSchema = v.looseObject({
  title: v.string(),
  subtitle: orNull(filledText),
  items: listOf(studioPromptTipWireSchema),
});

/**
 * Checks just that both are numbers, not that `min` is below `max`.
 */
const studioFieldLimitWireSchema = v.looseObject({ min: v.number(), max: v.number() });

const studioLimitsWireSchema = v.looseObject({
  story_title: studioFieldLimitWireSchema,
  story_description: studioFieldLimitWireSchema,
  story_prompt: studioFieldLimitWireSchema,
  opening_message: studioFieldLimitWireSchema,
  play_guide: studioFieldLimitWireSchema,
  short_description: studioFieldLimitWireSchema,
});

/**
 * An empty text becomes null, which makes `placeholdersOf` use the built-in one.
 */
const placeholder = orNull(filledText);

const studioPlaceholdersWireSchema = v.looseObject({
  story_title: placeholder,
  story_description: placeholder,
  story_prompt: placeholder,
  opening_message: placeholder,
  play_guide: placeholder,
  short_description: placeholder,
  language: placeholder,
  target_gender: placeholder,
  genre: placeholder,
  preview_opening_message: placeholder,
  preview_short_description: placeholder,
  preview_name: placeholder,
  preview_story_name: placeholder,
});

/**
 * `placeholders` may be null, absent or malformed without failing the document.
 */
export const prerequisiteSchema = v.looseObject({
  languages: v.array(studioLanguageWireSchema),
  genres: v.array(v.string()),
  target_genders: v.array(studioTargetGenderOptionWireSchema),
  visibility_options: v.array(studioVisibilityOptionWireSchema),
  prompt_tips_doc: studioPromptTipsDocWireSchema,
  limits: studioLimitsWireSchema,
  placeholders: orMissing(v.nullable(studioPlaceholdersWireSchema)),
});

/**
 * The output side of the schema, so these types describe values after the fallbacks have been
 * applied.
 */
export type StudioPrerequisiteDocument = v.InferOutput<typeof prerequisiteSchema>;
export type StudioVisibilityOption = v.InferOutput<typeof studioVisibilityOptionWireSchema>;
export type StudioPromptTipsDoc = v.InferOutput<typeof studioPromptTipsDocWireSchema>;
export type StudioPromptTip = v.InferOutput<typeof studioPromptTipWireSchema>;
