import { Hono } from 'hono';
import { streamSSE } from 'hono/streaming';
import type { BackendDeps } from '../deps';
import { originOf } from '../http/caller';
import { invalidParameter, readForm } from '../http/errors';
import type { PushMessage } from './pushMessages';

const LOOK_FOR_MESSAGES_EVERY_MS = 250;
const KEEP_ALIVE_EVERY_MS = 20_000;
/** Whoever knows a push token reads its messages, so a guessable one is refused. */
const SHORTEST_TOKEN = 16;
const LONGEST_TOKEN = 4096;

/**
 * How a device gets its messages:
 * - It makes up a push token once (at least 16 random characters), keeps it, and registers it with
 *   POST /v1/users/register-fcm/ while a user is signed in.
 * - At load, GET /v1/push/messages/?token=… answers { messages } with what was sent while no page
 *   was open, oldest first: these are background messages.
 * - From then on an EventSource on /v1/push/stream/?token=… gets each new message as one event,
 *   whose data is the message as JSON.
 * - DELETE /v1/push/messages/?token=… when the user signs out: nothing more is kept for the device.
 * Each message is handed over once, to the first page that asks.
 */
export function pushRoutes({ pushMessages, requireUser }: BackendDeps): Hono {
  const app = new Hono();

  app.post('/v1/users/register-fcm/', requireUser, async (c) => {
    const form = await readForm(c);
    pushMessages.register(
      { pushToken: readPushToken(form.fcm_token), userId: c.get('user').userId },
      { appInstanceId: text(form.app_instance_id), advertisingId: text(form.advertising_id) },
    );
    return c.json({ success: true });
  });

  app.get('/v1/push/messages/', (c) => {
    const messages = pushMessages.take(readPushToken(c.req.query('token')));
    return c.json({ messages: messages.map((message) => withWholeLinks(message, originOf(c))) });
  });

  app.delete('/v1/push/messages/', (c) => {
    pushMessages.forget(readPushToken(c.req.query('token')));
    return c.json({ success: true });
  });

  app.get('/v1/push/stream/', (c) => {
    const pushToken = readPushToken(c.req.query('token'));
    return streamSSE(c, async (stream) => {
      let lastWrite = Date.now();
      while (!stream.aborted && !stream.closed) {
        for (const message of pushMessages.take(pushToken)) {
          await stream.writeSSE({ data: JSON.stringify(withWholeLinks(message, originOf(c))) });
          lastWrite = Date.now();
        }
        if (Date.now() - lastWrite > KEEP_ALIVE_EVERY_MS) {
          await stream.write(': still here\n\n');
          lastWrite = Date.now();
        }
        await stream.sleep(LOOK_FOR_MESSAGES_EVERY_MS);
      }
    });
  });

  return app;
}

function readPushToken(value: unknown): string {
  if (typeof value !== 'string' || value.length < SHORTEST_TOKEN || value.length > LONGEST_TOKEN) {
    throw invalidParameter(`A push token has ${SHORTEST_TOKEN} to ${LONGEST_TOKEN} characters.`);
  }
  return value;
}

function text(value: unknown): string | undefined {
  return typeof value === 'string' && value ? value.slice(0, LONGEST_TOKEN) : undefined;
}

/** The sender names pictures by their path; the device needs the address it reaches us under. */
function withWholeLinks(message: PushMessage, origin: string): PushMessage {
  const data = Object.fromEntries(
    Object.entries(message.data).map(([field, value]) => [
      field,
      value.startsWith('/media/') ? origin + value : value,
    ]),
  );
  return { ...message, data };
}
