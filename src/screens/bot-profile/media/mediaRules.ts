import { DOCUMENT_VIEWER_LINK } from '@/config/links';
import { addQueryPair, withWholeCharacters } from '@/services/links/linkQuery';
import type { MediaItem, MediaKind } from '../data/botProfileViewModel';

export const resolveKind = ({ kind, isVideo }: MediaItem): MediaKind =>
  kind ?? (isVideo ? 'video' : 'image');

/** One address may stand in a library twice. */
export const mediaKey = ({ uri }: MediaItem, position: number) => `${uri}-${position}`;

/** What covers an item's tile. The strip shows a picture itself, the grid its thumbnail. */
export function previewOf(item: MediaItem, place: 'strip' | 'grid'): string | undefined {
  const kind = resolveKind(item);
  if (kind === 'image' && place === 'strip') return item.uri;
  return item.thumbnail || (kind === 'image' || kind === 'video' ? item.uri : undefined);
}

export function documentViewerUrl(uri: string): string {
  const url = encodeURIComponent(withWholeCharacters(uri));
  return addQueryPair(DOCUMENT_VIEWER_LINK, `embedded=true&url=${url}`);
}

/** In milliseconds. `scrub` is the share of the track that a finger holds. */
export function trackProgress(position: number, duration: number, scrub: number | null) {
  const elapsed = Math.max(0, scrub === null ? position : scrub * duration);
  return {
    share: scrub ?? (duration > 0 ? Math.min(1, elapsed / duration) : 0),
    elapsed,
    remaining: Math.max(0, duration - elapsed),
  };
}
