import { lazyScreen } from '@/app/routes/lazyScreen';

export const LazyImageCropScreen = lazyScreen(
  async () => (await import('@/screens/image-crop/ImageCropScreen')).ImageCropScreen,
);

export const LazyCreatorProfileScreen = lazyScreen(
  async () => (await import('@/screens/creator/profile/CreatorProfileScreen')).CreatorProfileScreen,
);

export const LazyEditProfileScreen = lazyScreen(
  async () => (await import('@/screens/creator/editProfile/EditProfileScreen')).EditProfileScreen,
);

export const LazyBioEditorScreen = lazyScreen(
  async () => (await import('@/screens/creator/bio/BioEditorScreen')).BioEditorScreen,
);
