import type { PicturePriority } from './prefetchPictures';

export async function prefetchPictures(urls: string[], priority: PicturePriority): Promise<void> {
  for (const url of urls) {
    const picture = new Image();
    picture.fetchPriority = priority === 'normal' ? 'auto' : priority;
    picture.src = url;
  }
}
