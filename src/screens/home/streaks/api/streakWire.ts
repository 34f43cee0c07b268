/*
 * Describes the streak replies as they arrive and decides which faults are mended and which reject
 * the reply. Texts, amounts and flags fall back one by one, so a bad label does not cost the user
 * the page. The blocks that carry the reply are strict, and an item needs at least a numeric day.
 * The types at the end come from the schemas and change with them.
 */
import * as v from 'valibot';
import { orNull } from '@/values/lenient';
import { isRecord } from '@/values/records';

/** Keeps the keys that it does not declare. `looseObject` alone would take a list too. */
function jsonObject<Entries extends v.ObjectEntries>(entries: Entries) {
  // The record check runs first, so a list or null is refused before its keys are looked at.
  return v.pipe(v.unknown(), v.check(isRecord, 'Expected an object'), v.looseObject(entries));
}

/**
 * These four mend their own field and raise no issue. The first two hide the fault behind '' or 0;
 * the `OrNull` ones leave a null, so the mapping can choose a default.
 */
const text = v.fallback(v.string(), '');
const amount = v.fallback(v.number(), 0);
const textOrNull = orNull(v.string());
const flagOrNull = orNull(v.boolean());

/**
 * Has no fallback, and that is what sends a day with an unknown status on to the preview schema.
 */
export const streakDayStatusSchema = v.picklist(['claimed', 'unlocked', 'locked']);
export const streakCtaActionSchema = v.picklist(['navigate', 'claim', 'remind', 'toast']);

export const streakCtaWireSchema = jsonObject({
  label: text,
  action: v.fallback(streakCtaActionSchema, 'toast'),
  link: textOrNull,
  open_external: flagOrNull,
  toast_message: textOrNull,
});

/**
 * A broken button becomes null and the rest of the summary survives.
 */
export const streakDataDocWireSchema = jsonObject({
  claimable_coins: amount,
  claimable_coins_label: textOrNull,
  streak_label: textOrNull,
  streak_count: amount,
  cta: orNull(streakCtaWireSchema),
});

export const streakDayRowWireSchema = jsonObject({
  day: v.number(),
  coins: amount,
  status: streakDayStatusSchema,
  title: text,
  sub_title: textOrNull,
});

/**
 * Asks for little more than a numeric day, so it also takes days whose status is unknown.
 * Undeclared keys such as `status` and `coins` are kept, which lets them be recognised later.
 */
export const streakPreviewCardWireSchema = jsonObject({
  day: v.number(),
  badge: orNull(jsonObject({ label: text, bg_color: textOrNull, text_color: textOrNull })),
  title: text,
  items: v.fallback(v.array(jsonObject({ icon: textOrNull, label: text })), []),
});

/**
 * The order matters: a proper day would fit the preview schema too, so the stricter one is tried
 * first.
 */
export const streakTimelineItemWireSchema = v.union([
  streakDayRowWireSchema,
  streakPreviewCardWireSchema,
]);

/**
 * The fallback covers the list as a whole: a single item that fits neither schema leaves no items
 * at all.
 */
export const streakDaysDataWireSchema = jsonObject({
  page: orNull(
    jsonObject({
      current_page: v.fallback(v.number(), 1),
      has_more: v.fallback(v.boolean(), false),
    }),
  ),
  items: v.fallback(v.array(streakTimelineItemWireSchema), []),
});

/**
 * `v.optional` lets a key be absent but not null. So `eligible: null` or a null block rejects the
 * whole reply, while a null `header_label` is fine.
 */
export const streakStatusResponseSchema = jsonObject({
  eligible: v.optional(v.boolean()),
  header_label: textOrNull,
  show_coin_balance: flagOrNull,
  streak_data_doc: v.optional(streakDataDocWireSchema),
  streak_days_data: v.optional(streakDaysDataWireSchema),
});

export const streakCollectScreenWireSchema = jsonObject({
  title: textOrNull,
  sub_title: textOrNull,
  streak_caption: textOrNull,
  cta_label: textOrNull,
  auto_dismiss_delay: orNull(v.number()),
});

/**
 * A malformed collect screen becomes null, but a malformed summary block rejects the reply,
 * because only the first has a fallback.
 */
export const streakClaimResponseSchema = jsonObject({
  n_coins_credited: amount,
  streak_count: amount,
  collect_screen: orNull(streakCollectScreenWireSchema),
  streak_data_doc: v.optional(streakDataDocWireSchema),
});

export const streakRemindResponseSchema = jsonObject({
  toast_message: textOrNull,
  is_reminder_set: flagOrNull,
});

export type StreakCtaAction = v.InferOutput<typeof streakCtaActionSchema>;
export type StreakCtaWire = v.InferOutput<typeof streakCtaWireSchema>;
export type StreakDataDocWire = v.InferOutput<typeof streakDataDocWireSchema>;
export type StreakPreviewCardWire = v.InferOutput<typeof streakPreviewCardWireSchema>;
export type StreakStatusWire = v.InferOutput<typeof streakStatusResponseSchema>;
export type StreakCollectScreenWire = v.InferOutput<typeof streakCollectScreenWireSchema>;
export type StreakClaimWire = v.InferOutput<typeof streakClaimResponseSchema>;
export type StreakRemindWire = v.InferOutput<typeof streakRemindResponseSchema>;

/** A day of unknown status came through as a preview card: its coins and subtitle are unchecked. */
export interface StreakDayRowWire {
  day: number;
  status: string;
  title: string;
  coins?: unknown;
  sub_title?: unknown;
}

/**
 * Goes by the status being a string, not by its value: 'frozen' makes a day, and a card without a
 * status stays a preview.
 */
export function isStreakDayRowWire(
  item: StreakDayRowWire | StreakPreviewCardWire,
): item is StreakDayRowWire {
  return typeof item.status === 'string';
}
