/*
 * Turns unknown server replies into typed pages and day breakdowns. The schemas replace most wrong
 * or missing parts instead of failing, and the exported types are derived from them, so the two
 * cannot drift apart.
 */
import * as v from 'valibot';
import { listOf, orMissing, textOrNumber } from '@/values/lenient';
import { asRecord } from '@/values/records';

const text = orMissing(v.string());
const count = v.fallback(v.number(), 0);
/**
 * The fallback array is handed out as it is, so parsed lists must not be changed in place.
 */
const orEmpty = <Item>(item: v.GenericSchema<unknown, Item>) => v.fallback(listOf(item), []);

/**
 * The date has no fallback: an item without one does not fit the schema.
 */
const daySchema = v.object({
  date: v.string(),
  bot_avatars: orEmpty(v.string()),
  total_count: count,
});

const listPageSchema = v.object({
  items: orEmpty(daySchema),
  page_data: orMissing(v.object({ current_page: v.number(), has_more: v.boolean() })),
  ui_text: orMissing(v.object({ screen_title: text })),
});

const botRowSchema = v.object({ id: textOrNumber, avatar: text, name: text, message_count: count });

const breakdownSchema = v.object({
  bots: orEmpty(botRowSchema),
  total_count: orMissing(v.number()),
  ui_text: orMissing(v.object({ screen_title: text, stats_header: text })),
});

export type HistoryDay = v.InferOutput<typeof daySchema>;
export type HistoryPage = v.InferOutput<typeof listPageSchema>;
export type BotRow = v.InferOutput<typeof botRowSchema>;
export type DayBreakdown = v.InferOutput<typeof breakdownSchema>;

export function readHistoryPage(reply: unknown): HistoryPage {
  return v.parse(listPageSchema, asRecord(reply));
}

export function readDayBreakdown(reply: unknown): DayBreakdown {
  return v.parse(breakdownSchema, asRecord(reply));
}

/** By the server's own count of pages. */
export function nextPageAfter({ page_data: page }: HistoryPage): number | undefined {
  // Page 3 with more to come gives 4. Undefined tells the infinite query that it has reached the
  // end.
  return page?.has_more ? page.current_page + 1 : undefined;
}
