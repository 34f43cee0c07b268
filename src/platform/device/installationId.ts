import { storageEncryptionKey } from '@/config/buildConfig';
import { openKeyValueStore } from '@/platform/storage/keyValueStore';

const ID_KEY = 'installation_id';

// A store of its own: the id outlives the wipe at the end of a session.
const store = openKeyValueStore({ id: 'installation', encryptionKey: storageEncryptionKey });

/** Names this installation of the app to the push service, the same until the app is removed. */
export async function getInstallationId(): Promise<string> {
  const known = store.getString(ID_KEY);
  if (known) return known;

  const id = createId();
  store.set(ID_KEY, id);
  return id;
}

/** 22 letters, digits, "-" and "_", as the push service's own ids have. */
function createId(): string {
  const alphabet = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_';
  return Array.from(
    { length: 22 },
    () => alphabet[Math.floor(Math.random() * alphabet.length)],
  ).join('');
}
