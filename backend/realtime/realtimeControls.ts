/*
 * The realtime socket by hand, for developers and journeys, from this machine only:
 *
 *   curl -d '{"rejectTokens": true}' localhost:4100/v1/dev/realtime/faults/
 *   curl -d '{"rejectTokens": false, "answerDelayMs": 3000}' localhost:4100/v1/dev/realtime/faults/
 *   curl -d '{"dropConnections": true}' localhost:4100/v1/dev/realtime/faults/
 *   curl -d '{"event": "event:rating_nudge", "payload": {"title": "Enjoying it?"}}' \
 *     localhost:4100/v1/dev/realtime/push/
 */
import { Hono } from 'hono';
import * as v from 'valibot';
import type { BackendDeps } from '../deps';
import { onlyThisMachine } from '../http/caller';
import { invalidParameter, readJsonObject } from '../http/errors';

const faultsSchema = v.strictObject({
  rejectTokens: v.optional(v.boolean()),
  answerDelayMs: v.optional(v.pipe(v.number(), v.minValue(0), v.maxValue(60_000))),
  dropConnections: v.optional(v.boolean()),
});

const pushSchema = v.strictObject({
  event: v.string(),
  payload: v.optional(v.record(v.string(), v.unknown())),
});

export function realtimeControlRoutes({ realtime }: Pick<BackendDeps, 'realtime'>): Hono {
  const app = new Hono();

  app.use('/v1/dev/realtime/*', onlyThisMachine);

  app.post('/v1/dev/realtime/faults/', async (c) => {
    const wishes = v.safeParse(faultsSchema, await readJsonObject(c));
    if (!wishes.success) throw invalidParameter(v.summarize(wishes.issues));
    const { dropConnections, ...faults } = wishes.output;
    realtime.setFaults(faults);
    if (dropConnections) realtime.dropConnections();
    return c.json({ success: true });
  });

  /** Pushes one "global:event" to everyone who is connected. */
  app.post('/v1/dev/realtime/push/', async (c) => {
    const envelope = v.safeParse(pushSchema, await readJsonObject(c));
    if (!envelope.success) throw invalidParameter(v.summarize(envelope.issues));
    realtime.emitToAll('global:event', envelope.output);
    return c.json({ success: true });
  });

  return app;
}
