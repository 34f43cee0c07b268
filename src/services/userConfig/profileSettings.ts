/*
 * Filters the server's settings menu row by row, so that one malformed row does not cost the user
 * the others. Fields unknown to the schema are kept.
 */
import * as v from 'valibot';
import { orNull } from '@/values/lenient';

const filledText = v.pipe(v.string(), v.minLength(1));

/** One row of the server's settings menu. */
export const profileSettingItemSchema = v.looseObject({
  id: filledText,
  type: v.picklist(['action', 'navigate']),
  label: filledText,
  icon: filledText,
  link: v.optional(filledText),
  custom_auth: v.optional(v.boolean()),
  open_external: orNull(v.boolean()),
  platforms: v.optional(v.array(v.picklist(['ios', 'android']))),
});

export type ProfileSettingItem = v.InferOutput<typeof profileSettingItemSchema>;

/** The usable rows, the first of each id; null when there is none. */
export function normalizeProfileSettings(rows: unknown): ProfileSettingItem[] | null {
  if (!Array.isArray(rows)) return null;

  const kept = new Map<string, ProfileSettingItem>();
  for (const row of rows) {
    const result = v.safeParse(profileSettingItemSchema, row);
    if (!result.success) continue;
    const item = result.output;
    // An action may do without a link; a navigate row may not.
    const leadsNowhere = item.type === 'navigate' && !item.link;
    // Unusable rows never claim their id, so a later good row can still take it. The Map keeps the
    // server's order.
    if (!leadsNowhere && !kept.has(item.id)) kept.set(item.id, item);
  }
  return kept.size > 0 ? [...kept.values()] : null;
}
