/**
 * Pages that were read ahead, by `prefetchCacheKey`; null for one whose request failed. A page is
 * entered when it is asked for, so an answer that comes after the cache was emptied is not kept.
 */
export const chatPrefetchCache = new Map<string, Promise<unknown>>();

type SceneId = string | number | undefined;

export function prefetchCacheKey(slug: string, sceneId: SceneId, page: number): string {
  return `${prefetchCachePrefix(slug, sceneId)}${page}`;
}

/** What the keys of one conversation begin with. */
export function prefetchCachePrefix(slug: string, sceneId: SceneId): string {
  return `${slug}:${sceneId ?? ''}:`;
}

export function dropPrefetchedPages(isDropped: (key: string) => boolean): void {
  for (const key of chatPrefetchCache.keys()) {
    if (isDropped(key)) chatPrefetchCache.delete(key);
  }
}

export function clearChatPrefetchCache(): void {
  chatPrefetchCache.clear();
}
