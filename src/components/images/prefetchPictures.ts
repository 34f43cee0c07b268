import { Image } from 'expo-image';

export type PicturePriority = 'low' | 'normal' | 'high';

/** The phone's picture cache loads ahead in its own order: it knows no priorities there. */
export async function prefetchPictures(urls: string[], _priority: PicturePriority): Promise<void> {
  await Image.prefetch(urls, { cachePolicy: 'memory-disk' });
}

/** A phone has the app's own pictures with it. */
export function prefetchAssets(_assets: readonly number[]): void {}
