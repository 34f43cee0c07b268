import { Hono } from 'hono';
import { streamSSE } from 'hono/streaming';
import type { BackendDeps } from '../deps';
import { originOf } from '../http/caller';
import { invalidParameter, readForm } from '../http/errors';
import type { Database } from '../storage/database';

/** A push message as the app's handlers take it; every value of `data` is text. */
export interface PushMessage {
  messageId: string;
  /** Milliseconds since the epoch. */
  sentTime: number;
  data: Record<string, string>;
  notification?: { title?: string; body?: string; android?: { imageUrl?: string } };
}

export interface Device {
  pushToken: string;
  userId: number;
}

export interface PushMessages {
  /** A push token belongs to whoever registered it last. */
  register(device: Device, ids: { appInstanceId?: string; advertisingId?: string }): void;
  /** The devices of one user, or of all; the latest registration first. */
  devices(userId?: number): Device[];
  /** Keeps the message until the device takes it. */
  send(pushToken: string, message: PushMessage): void;
  /** Hands over what waits for the device, oldest first, and forgets it. */
  take(pushToken: string): PushMessage[];
}

const LOOK_FOR_MESSAGES_EVERY_MS = 250;
const KEEP_ALIVE_EVERY_MS = 20_000;
/** Whoever knows a push token reads its messages, so a guessable one is refused. */
const SHORTEST_TOKEN = 16;

export function createPushMessages(database: Database): PushMessages {
  database.exec(`
    CREATE TABLE IF NOT EXISTS push_devices (
      push_token TEXT PRIMARY KEY,
      user_id INTEGER NOT NULL,
      app_instance_id TEXT,
      advertising_id TEXT,
      registered_at INTEGER NOT NULL
    ) STRICT;
    CREATE TABLE IF NOT EXISTS push_messages (
      position INTEGER PRIMARY KEY AUTOINCREMENT,
      push_token TEXT NOT NULL,
      message TEXT NOT NULL
    ) STRICT;
    CREATE INDEX IF NOT EXISTS push_messages_of_device ON push_messages (push_token, position)`);
  const upsertDevice = database.prepare('REPLACE INTO push_devices VALUES (?, ?, ?, ?, ?)');
  const forgetMessagesOfOthers = database.prepare(`
    DELETE FROM push_messages WHERE push_token = @pushToken AND EXISTS (
      SELECT 1 FROM push_devices WHERE push_token = @pushToken AND user_id != @userId)`);
  const selectDevices = database.prepare(`
    SELECT push_token AS pushToken, user_id AS userId FROM push_devices
    WHERE @userId IS NULL OR user_id = @userId ORDER BY registered_at DESC`);
  const insert = database.prepare('INSERT INTO push_messages (push_token, message) VALUES (?, ?)');
  const isWaiting = database
    .prepare('SELECT EXISTS (SELECT 1 FROM push_messages WHERE push_token = ?)')
    .pluck();
  const takeAll = database.prepare(
    'DELETE FROM push_messages WHERE push_token = ? RETURNING position, message',
  );

  return {
    register({ pushToken, userId }, { appInstanceId = null, advertisingId = null }) {
      forgetMessagesOfOthers.run({ pushToken, userId });
      upsertDevice.run(pushToken, userId, appInstanceId, advertisingId, Date.now());
    },
    devices: (userId) => selectDevices.all({ userId: userId ?? null }) as Device[],
    send(pushToken, message) {
      insert.run(pushToken, JSON.stringify(message));
    },
    take(pushToken) {
      if (!isWaiting.get(pushToken)) return [];
      const rows = takeAll.all(pushToken) as { position: number; message: string }[];
      return rows
        .sort((one, other) => one.position - other.position)
        .map(({ message }) => JSON.parse(message));
    },
  };
}

/**
 * How a device gets its messages:
 * - It makes up a push token once (at least 16 random characters), keeps it, and registers it with
 *   POST /v1/users/register-fcm/ while a user is signed in.
 * - At load, GET /v1/push/messages/?token=… answers { messages } with what was sent while no page
 *   was open, oldest first: these are background messages.
 * - From then on an EventSource on /v1/push/stream/?token=… gets each new message as one event,
 *   whose data is the message as JSON.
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
  if (typeof value !== 'string' || value.length < SHORTEST_TOKEN) {
    throw invalidParameter(`A push token has at least ${SHORTEST_TOKEN} characters.`);
  }
  return value;
}

function text(value: unknown): string | undefined {
  return typeof value === 'string' && value ? value : undefined;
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
