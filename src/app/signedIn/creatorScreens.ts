/*
 * Wraps the creator's screens so that a screen's module is imported when its loader runs, not at
 * start-up.
 */
import { lazyScreen } from '@/app/routes/lazyScreen';
import { setCropScreenLoader } from '@/components/imageCrop/cropScreenCode';

export const LazyImageCropScreen = lazyScreen(
  async () => (await import('@/screens/image-crop/ImageCropScreen')).ImageCropScreen,
);
// Runs while this module is evaluated, which gives the crop code a way to fetch the screen early
// without importing the screen itself.
setCropScreenLoader(LazyImageCropScreen.preload);

export const LazyCreatorProfileScreen = lazyScreen(
  async () => (await import('@/screens/creator/profile/CreatorProfileScreen')).CreatorProfileScreen,
);

export const LazyEditProfileScreen = lazyScreen(
  async () => (await import('@/screens/creator/editProfile/EditProfileScreen')).EditProfileScreen,
);

export const LazyBioEditorScreen = lazyScreen(
  async () => (await import('@/screens/creator/bio/BioEditorScreen')).BioEditorScreen,
);
