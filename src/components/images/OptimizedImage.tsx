import { Image, type ImageProps } from 'expo-image';
import { logger } from '@/platform/diagnostics/logger';
import { type PicturePriority, prefetchPictures } from './prefetchPictures';

const CONTENT_FIT = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'none',
} as const;

interface OptimizedImageProps
  extends Pick<
    ImageProps,
    'style' | 'recyclingKey' | 'onLoad' | 'onError' | 'aria-label' | 'testID'
  > {
  uri?: string | null;
  /** A ready source; wins over `uri`. */
  source?: ImageProps['source'];
  resizeMode?: keyof typeof CONTENT_FIT;
  /** Download priority of `uri`. */
  priority?: PicturePriority;
}

/** A picture that, once downloaded, is served from the cache for its URL and never revalidated. */
export function OptimizedImage({
  uri,
  source,
  resizeMode = 'cover',
  priority = 'normal',
  // A picture without a name is decoration: screen readers would read its address out.
  'aria-label': label = '',
  ...imageProps
}: OptimizedImageProps) {
  // Cards hand on what the server sent, and the image view throws on an address that is no text.
  const request = source ?? (typeof uri === 'string' && uri ? { uri } : null);
  if (!request) return null;

  return (
    <Image
      source={request}
      priority={source ? undefined : priority}
      cachePolicy={source ? undefined : 'memory-disk'}
      contentFit={CONTENT_FIT[resizeMode]}
      accessibilityLabel={label}
      {...imageProps}
    />
  );
}

/** Warms the cache for pictures that are about to show. */
export function preloadOptimizedImages(urls: string[], priority: PicturePriority = 'high'): void {
  if (urls.length === 0) return;
  prefetchPictures(urls, priority).catch((error) =>
    logger.log('[OptimizedImage] Preload failed', error),
  );
}
