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
  /** The device gets nothing more, until somebody registers it again. */
  forget(pushToken: string): void;
  /** The devices of one user, or of all; the latest registration first. */
  devices(userId?: number): Device[];
  /** Keeps the message until the device takes it. */
  send(pushToken: string, message: PushMessage): void;
  /** Hands over what waits for the device, oldest first, and forgets it. */
  take(pushToken: string): PushMessage[];
}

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
    CREATE INDEX IF NOT EXISTS push_messages_of_device ON push_messages (push_token, position);
    CREATE TRIGGER IF NOT EXISTS push_messages_go_with_device AFTER DELETE ON push_devices
    BEGIN DELETE FROM push_messages WHERE push_token = OLD.push_token; END`);
  const upsertDevice = database.prepare('REPLACE INTO push_devices VALUES (?, ?, ?, ?, ?)');
  const forgetMessagesOfOthers = database.prepare(`
    DELETE FROM push_messages WHERE push_token = @pushToken AND EXISTS (
      SELECT 1 FROM push_devices WHERE push_token = @pushToken AND user_id != @userId)`);
  const selectDevices = database.prepare(`
    SELECT push_token AS pushToken, user_id AS userId FROM push_devices
    WHERE @userId IS NULL OR user_id = @userId ORDER BY registered_at DESC`);
  const deleteDevice = database.prepare('DELETE FROM push_devices WHERE push_token = ?');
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
    forget: (pushToken) => void deleteDevice.run(pushToken),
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
