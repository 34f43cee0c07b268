import { PATIENCE_MS } from '@/platform/network/answers';
import { asRecord } from '@/values/records';
import type { PicturePriority } from './prefetchPictures';

export async function prefetchPictures(urls: string[], priority: PicturePriority): Promise<void> {
  for (const url of urls) {
    const picture = new Image();
    picture.fetchPriority = priority === 'normal' ? 'auto' : priority;
    picture.src = url;
    // Whatever shows the picture would wait for the same request, which may be dead.
    setTimeout(() => {
      if (picture.naturalWidth === 0) picture.removeAttribute('src');
    }, PATIENCE_MS);
  }
}

/** In a browser a picture file of the app is its address, or a record that holds it. */
export function prefetchAssets(assets: readonly unknown[]): void {
  const urls = assets.map((asset) => String(asRecord(asset).uri ?? asset));
  void prefetchPictures(urls, 'high');
}
