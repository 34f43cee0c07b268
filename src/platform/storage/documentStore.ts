import { storageEncryptionKey, storageId } from '@/config/buildConfig';
import { type KeyValueStore, openKeyValueStore } from './keyValueStore';

export const ASYNC_STORAGE_KEYS = {
  INITAL_LAUNCH: 'INITAL_LAUNCH',
  unreadCounts: 'UNREAD_COUNTS',
  scoreDeltaByBotId: 'SCORE_DELTA_BY_BOT_ID',
  onboardingProgress: 'ONBOARDING_PROGRESS',
  autoReplyCoachmarkDismissed: 'AUTO_REPLY_COACHMARK_DISMISSED',
  playButtonCoachmarkDismissed: 'PLAY_BUTTON_COACHMARK_DISMISSED',
  scenefeedCoachmarkDismissed: 'SCENEFEED_COACHMARK_DISMISSED',
} as const;

/**
 * Larger JSON documents. They tell about the user too, so they are kept encrypted, in a store of
 * their own that is opened at the first use.
 */
export const documentStore = {
  getItem: async (key: string): Promise<string | null> => documents().getString(key) ?? null,
  setItem: async (key: string, text: string): Promise<void> => documents().set(key, text),
  removeItem: async (key: string): Promise<void> => documents().remove(key),
  async removeItems(keys: readonly string[]): Promise<void> {
    for (const key of keys) documents().remove(key);
  },
  clear: async (): Promise<void> => documents().clearAll(),
};

let opened: KeyValueStore | undefined;

function documents(): KeyValueStore {
  opened ??= openKeyValueStore({
    id: `${storageId}-documents`,
    encryptionKey: storageEncryptionKey,
  });
  return opened;
}
