import { requireOptionalNativeModule } from 'expo';
import { Platform } from 'react-native';
import { nativeAnswer } from '@/platform/device/nativeAnswer';

interface StoreReviewModule {
  /** Answers something truthy when the store has shown its dialog. */
  show(): Promise<unknown>;
  /** The package name of the app that installed this one. */
  getInstallerPackageName(): Promise<string>;
}

const PLAY_STORE = 'com.android.vending';
const FIRST_API_LEVEL = 21;

const module = requireOptionalNativeModule<StoreReviewModule>('InAppReviewModule');

/** The store's own dialog for ratings, inside the app. */
export const InAppReview = {
  isModuleAvailable: (): boolean => module !== null,

  isAvailable: (): boolean =>
    Platform.OS === 'android' && Platform.Version >= FIRST_API_LEVEL && module !== null,

  async isInstalledFromPlayStore(): Promise<boolean> {
    return (await nativeAnswer(() => module?.getInstallerPackageName())) === PLAY_STORE;
  },

  async show(): Promise<unknown> {
    if (!module) throw new Error('InAppReview not available on this platform');
    return module.show();
  },
};
