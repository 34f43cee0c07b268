import { isAvailableAsync, requestReview } from 'expo-store-review';
import { Platform } from 'react-native';
import { nativeAnswer } from '@/platform/device/nativeAnswer';

export interface StoreReview {
  isModuleAvailable(): boolean;
  isAvailable(): boolean;
  isInstalledFromPlayStore(): Promise<boolean>;
  /** Answers something truthy when the store has run its dialog. */
  show(): Promise<unknown>;
}

const FIRST_API_LEVEL = 21;

/** The store's own dialog for ratings, inside the app. */
export const InAppReview: StoreReview = {
  isModuleAvailable: () => true,

  isAvailable: () => Platform.OS === 'android' && Platform.Version >= FIRST_API_LEVEL,

  // The library only knows whether the store is there; the store asks nothing of a foreign install.
  isInstalledFromPlayStore: async () => (await nativeAnswer(isAvailableAsync)) === true,

  async show() {
    await requestReview();
    return true;
  },
};
