import { requestReview } from 'expo-store-review';
import { Platform } from 'react-native';
import { getInstallerPackageName } from 'react-native-device-info';
import { nativeAnswer } from '@/platform/device/nativeAnswer';

export interface StoreReview {
  isModuleAvailable(): boolean;
  isAvailable(): boolean;
  isInstalledFromPlayStore(): Promise<boolean>;
  /** Answers something truthy when the store has run its dialog. */
  show(): Promise<unknown>;
}

const FIRST_API_LEVEL = 21;
const STORE_PACKAGE = 'com.android.vending';

/** The store's own dialog for ratings, inside the app. */
export const InAppReview: StoreReview = {
  isModuleAvailable: () => true,

  isAvailable: () => Platform.OS === 'android' && Platform.Version >= FIRST_API_LEVEL,

  // For a foreign install the store shows nothing, and reports success all the same.
  isInstalledFromPlayStore: async () =>
    (await nativeAnswer(getInstallerPackageName)) === STORE_PACKAGE,

  async show() {
    await requestReview();
    return true;
  },
};
