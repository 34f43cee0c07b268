import type { StoreReview } from './storeReview';

/** A page comes from no store. */
export const InAppReview: StoreReview = {
  isModuleAvailable: () => false,
  isAvailable: () => false,
  isInstalledFromPlayStore: async () => false,
  show: () => Promise.reject(new Error('InAppReview not available on this platform')),
};
