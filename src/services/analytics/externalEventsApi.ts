/*
 * Asks the server about one event by its key, and reports the event as sent, over one path for
 * both. The two answers are checked against their schemas before a caller sees them.
 */
import * as v from 'valibot';
import { createValidatedRequest } from '@/services/api/validatedRequest';

export const externalEventsApiRequest = createValidatedRequest({ logPrefix: 'ExternalEventsAPI' });

export const EXTERNAL_SYNC_PATH = '/v1/users/event/external-sync/';

/**
 * Extra fields are let through. The status may be any string, so a value unknown here passes
 * validation, and the caller compares it with 'pending'.
 */
export const getStatusResponseSchema = v.looseObject({
  event: v.string(),
  status: v.string(),
  payload: v.nullish(v.record(v.string(), v.unknown())),
  created_on: v.nullish(v.string()),
});

export const markFiredResponseSchema = v.looseObject({
  event: v.string(),
  status: v.string(),
});

/** Whether the server still waits for the event, and what is to be sent with it. */
export const getExternalEventStatus = (key: string, signal?: AbortSignal) =>
  externalEventsApiRequest(EXTERNAL_SYNC_PATH, {
    query: { event: key },
    responseSchema: getStatusResponseSchema,
    signal,
  });

export const markExternalEventFired = (key: string) =>
  externalEventsApiRequest(EXTERNAL_SYNC_PATH, {
    method: 'POST',
    body: { event: key },
    responseSchema: markFiredResponseSchema,
  });
