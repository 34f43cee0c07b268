import { lazyScreen } from '@/app/routes/lazyScreen';

export const LazyImageCropScreen = lazyScreen(
  async () => (await import('@/screens/image-crop/ImageCropScreen')).ImageCropScreen,
);
