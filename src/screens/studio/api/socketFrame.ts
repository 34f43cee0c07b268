/*
 * Decides whether one incoming socket frame settles a pending request. The checks run in a fixed
 * order: the story first, then refusal, then success, and last the shape of the data. The function
 * keeps no state and does not touch the socket; apart from logging, its result is the returned
 * decision.
 */
import * as v from 'valibot';
import { logger } from '@/platform/diagnostics/logger';
import { StudioSocketError } from '@/services/studio/studioErrors';
import { asRecord, isRecord } from '@/values/records';
import { optionalText } from '@/values/text';

export const DEFAULT_STUDIO_SOCKET_TIMEOUT_MS = 90_000;

export interface StudioFrameOptions<Schema extends v.GenericSchema> {
  /**
   * Both event names serve the log and the error messages; the frame itself is not compared with
   * them.
   */
  emitEvent: string;
  responseEvent: string;
  /** The story for which the request was made. */
  matchSlug: string;
  /** The shape of a successful frame's `data`. */
  schema: Schema;
}

export type StudioFrameDecision<Value> =
  | { type: 'ignore' }
  | { type: 'resolve'; value: Value }
  | { type: 'reject'; error: StudioSocketError };

const log = logger.withPrefix('StudioSocket');

/** What a frame means for the pending generation. Only a refusal may come without a slug. */
export function handleStudioSocketFrame<Schema extends v.GenericSchema>(
  frame: unknown,
  { emitEvent, responseEvent, matchSlug, schema }: StudioFrameOptions<Schema>,
): StudioFrameDecision<v.InferOutput<Schema>> {
  if (!isRecord(frame)) return { type: 'ignore' };
  // The outer slug takes precedence; the one in `data` counts when there is no outer one.
  const slug = optionalText(frame.slug) ?? optionalText(asRecord(frame.data).slug);
  // Has to come before the refusal check, or another story's refusal would reject this request.
  if (slug !== undefined && slug !== matchSlug) return { type: 'ignore' };

  if (frame.success === false) return { type: 'reject', error: refusalOf(frame, emitEvent) };
  // `success` must be the boolean true. A success without a slug cannot be tied to this story, so
  // the request goes on waiting.
  if (frame.success !== true || !('data' in frame) || slug === undefined) return { type: 'ignore' };

  const result = v.safeParse(schema, frame.data);
  if (result.success) return { type: 'resolve', value: result.output };
  // The frame was meant for this request, so a wrong shape rejects it instead of leaving it to
  // wait.
  log.warn(`Invalid response shape for ${responseEvent}`, v.flatten(result.issues));
  const error = new StudioSocketError('shape_invalid', `Unexpected response for ${responseEvent}`);
  return { type: 'reject', error };
}

/**
 * A `status_code` that is not a number, such as '429', is dropped. Without a text from the server
 * the message reads like "ask failed".
 */
function refusalOf(frame: Record<string, unknown>, emitEvent: string): StudioSocketError {
  const extras = {
    statusCode: typeof frame.status_code === 'number' ? frame.status_code : undefined,
    serverError: optionalText(frame.error),
  };
  log.error(`Server rejected ${emitEvent}`, extras);
  return new StudioSocketError('server_error', extras.serverError ?? `${emitEvent} failed`, extras);
}
