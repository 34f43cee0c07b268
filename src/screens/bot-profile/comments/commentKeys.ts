/**
 * Builds the cache keys of a thread's feed and of one comment's replies.
 */
export const commentKeys = {
  all: ['comments'] as const,
  feed: (slug: string) => [...commentKeys.all, 'feed', slug] as const,
  replies: (slug: string, commentId: string) =>
    [...commentKeys.all, 'replies', slug, commentId] as const,
};
