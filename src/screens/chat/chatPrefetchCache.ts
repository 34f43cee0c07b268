/** Pages of conversations that were read ahead, by `prefetchCacheKey`. They belong to the user. */
export const chatPrefetchCache = new Map<string, unknown>();

export function prefetchCacheKey(slug: string, sceneId: string | undefined, page: number): string {
  return `${slug}:${sceneId ?? ''}:${page}`;
}

export function clearChatPrefetchCache(): void {
  chatPrefetchCache.clear();
}
