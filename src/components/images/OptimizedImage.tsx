import { Image, type ImageProps } from 'expo-image';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { logger } from '@/platform/diagnostics/logger';
import { type PicturePriority, prefetchPictures } from './prefetchPictures';
import { usePictureLoading } from './usePictureLoading';
import { useRetries } from './useRetries';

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
  /** Drawn while there is no picture: without an address, and until a lost one has come. */
  fallback?: ReactNode;
}

/**
 * A picture that, once downloaded, is served from the cache for its URL and never revalidated. One
 * that was lost on its way is tried again by itself.
 */
export function OptimizedImage({
  uri,
  source,
  resizeMode = 'cover',
  priority = 'normal',
  fallback = null,
  // A picture without a name is decoration: screen readers would read its address out.
  'aria-label': label = '',
  onError,
  ...imageProps
}: OptimizedImageProps) {
  const [lost, setLost] = useState<typeof uri | typeof source>();
  const loading = usePictureLoading();
  // Cards hand on what the server sent, and the image view throws on an address that is no text.
  const address = source ?? (typeof uri === 'string' ? uri : null);
  if (!address) return fallback;

  const picture: ImageProps = {
    source: source ?? { uri: uri ?? undefined },
    priority: source ? undefined : priority,
    cachePolicy: source ? undefined : 'memory-disk',
    contentFit: CONTENT_FIT[resizeMode],
    loading,
    accessibilityLabel: label,
    ...imageProps,
    onError(event) {
      setLost(address);
      onError?.(event);
    },
  };
  if (address !== lost) return <Image {...picture} />;
  return <LostImage address={source ? null : uri} picture={picture} fallback={fallback} />;
}

interface LostImageProps extends Pick<OptimizedImageProps, 'fallback'> {
  address?: string | null;
  picture: ImageProps;
}

/** Keeps the place of a picture that was lost, and loads it again until it has come. */
function LostImage({ address, picture, fallback }: LostImageProps) {
  const { attempt, isScout, outcome, onHere, onLost } = useRetries(address, 'lost');
  const { style, onLoad, onError, loading, ...props } = picture;
  return (
    <View style={[styles.place, style]}>
      {outcome !== 'here' && fallback}
      {outcome !== 'lost' && (
        <Image
          key={attempt}
          {...props}
          loading={isScout ? 'eager' : loading}
          style={[StyleSheet.absoluteFill, outcome !== 'here' && styles.unseen]}
          onLoad={(event) => {
            onHere();
            onLoad?.(event);
          }}
          onError={(event) => {
            onLost();
            onError?.(event);
          }}
        />
      )}
    </View>
  );
}

/** Warms the cache for pictures that are about to show. */
export function preloadOptimizedImages(urls: string[], priority: PicturePriority = 'high'): void {
  if (urls.length === 0) return;
  prefetchPictures(urls, priority).catch((error) =>
    logger.log('[OptimizedImage] Preload failed', error),
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  // A browser marks a picture as broken before it tells of it.
  unseen: { opacity: 0 },
});
