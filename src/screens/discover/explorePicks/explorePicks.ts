import * as v from 'valibot';
import { listOf, orMissing } from '@/values/lenient';
import { asRecord } from '@/values/records';

const text = orMissing(v.string());

// Loose, since the chat is handed the whole pick.
const pickSchema = v.looseObject({
  slug: v.pipe(v.string(), v.nonEmpty()),
  id: orMissing(v.pipe(v.union([v.number(), v.string()]), v.toNumber())),
  name: text,
  image: text,
  dominant_color: text,
  badge_url: text,
  tags: orMissing(listOf(v.looseObject({ label: v.string() }))),
  description: text,
  cta_label: text,
  show_audio_flow: orMissing(v.boolean()),
});

const blockSchema = v.object({
  heading: v.fallback(v.string(), ''),
  cta_label: v.fallback(v.pipe(v.string(), v.nonEmpty()), 'Explore more'),
  picks: v.fallback(listOf(pickSchema), []),
});

export type ExplorePick = v.InferOutput<typeof pickSchema>;

/** Whatever the configuration holds; a pick that names no chat is left out. */
export const readExplorePicks = (block: unknown) => v.parse(blockSchema, asRecord(block));
