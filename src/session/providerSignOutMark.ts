import { storageEncryptionKey, storageId } from '@/config/buildConfig';
import { openKeyValueStore } from '@/platform/storage/keyValueStore';

const SIGN_OUT_DUE = 'provider_sign_out_due';

/** A store of its own, since a logout wipes the main one. */
const store = openKeyValueStore({
  id: `${storageId}-sign-out`,
  encryptionKey: storageEncryptionKey,
});

/**
 * Stands from the beginning of a sign-out until the identity provider has forgotten the user. The
 * provider keeps people signed in by itself, so a start that finds the mark must not trust it.
 */
export const providerSignOutMark = {
  isSet: () => store.getBoolean(SIGN_OUT_DUE) === true,
  set: () => store.set(SIGN_OUT_DUE, true),
  clear: () => store.remove(SIGN_OUT_DUE),
};
