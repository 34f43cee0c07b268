/*
 * Turns raw socket payloads into typed values without throwing on malformed ones. The address and
 * the content are read separately, so a refusal can still name its chat when the content is
 * unreadable.
 */
import * as v from 'valibot';
import type { Sent } from '../Conversation';
import { sceneIdSchema } from '../requests';

const MOST_LINES = 100;
const LONGEST_LINE = 20_000;

/**
 * The first matching form wins, so a payload with both a voice key and lines is a voice message.
 * One blank line refuses the whole list; an empty list passes only with a counter, as continue.
 */
const messageSchema = v.union([
  v.pipe(
    v.object({ s3_key: v.string(), duration: v.pipe(v.number(), v.finite(), v.minValue(0)) }),
    v.transform(
      ({ s3_key, duration }): Sent => ({ kind: 'voice', key: s3_key, durationMs: duration }),
    ),
  ),
  v.pipe(
    v.object({
      user_messages: v.pipe(
        v.array(v.pipe(v.string(), v.maxLength(LONGEST_LINE), v.regex(/\S/))),
        v.nonEmpty(),
        v.maxLength(MOST_LINES),
      ),
    }),
    v.transform(({ user_messages }): Sent => ({ kind: 'lines', lines: user_messages })),
  ),
  v.pipe(
    v.object({ user_messages: v.strictTuple([]), story_forward_counter: v.number() }),
    v.transform((): Sent => ({ kind: 'continue' })),
  ),
]);

/**
 * Each field falls back alone: a bad scene id leaves the slug intact.
 */
const addressSchema = v.fallback(
  v.object({
    slug: v.fallback(v.string(), ''),
    scene_id: v.fallback(v.nullable(sceneIdSchema), null),
  }),
  { slug: '', scene_id: null },
);

/** The chat that an emission is meant for; the slug is empty where it names none. */
export const addressIn = (payload: unknown) => v.parse(addressSchema, payload);

/** What a "chat:message" brings, or null where it is malformed. */
export function sentIn(payload: unknown): Sent | null {
  const parsed = v.safeParse(messageSchema, payload);
  return parsed.success ? parsed.output : null;
}
