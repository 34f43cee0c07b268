/*
 * Connects the comment requests to React Query. Two infinite queries read pages, one for a thread
 * and one for the replies of a comment, under the same paging rules and with keys from
 * commentKeys. Four mutations pass the viewer's changes to the API. They have no cache callbacks
 * here, so a caller has to bring the result into the feed itself.
 */
import { useInfiniteQuery, useMutation } from '@tanstack/react-query';
import { commentKeys } from './commentKeys';
import {
  type CommentDraft,
  createComment,
  deleteComment,
  fetchRepliesPage,
  likeComment,
  reportComment,
} from './commentsApi';
import type { FeedPage } from './commentWire';
import { fetchFeedPage } from './engine/fetchFeedPage';

const PAGING = {
  initialPageParam: 1,
  // After page 2 with has_more the next param is 3. Undefined tells React Query that there is no
  // next page.
  getNextPageParam: (last: Pick<FeedPage, 'has_more' | 'current_page'>) =>
    last.has_more ? last.current_page + 1 : undefined,
  staleTime: 60_000,
  gcTime: 300_000,
};

interface FeedOptions {
  /** The first page, while the cache holds none. */
  seed?: FeedPage;
  /** Whether it fetches without being asked. */
  networkEnabled?: boolean;
}

export function useCommentsInfiniteQuery(
  slug = '',
  { seed, networkEnabled = true }: FeedOptions = {},
) {
  // A seed counts as fetched at the moment it enters the cache, so it stays fresh for the 60
  // seconds of staleTime. It has to be page 1, since pageParams says so.
  return useInfiniteQuery({
    ...PAGING,
    queryKey: commentKeys.feed(slug),
    queryFn: ({ pageParam, signal }) => fetchFeedPage(slug, pageParam, signal),
    enabled: slug !== '' && networkEnabled,
    initialData: seed && { pages: [seed], pageParams: [1] },
    // Sharing goes by position, and would copy every row below a new or removed one.
    structuralSharing: false,
  });
}

/** For a view of one comment's replies alone. */
export function useRepliesInfiniteQuery(slug: string, commentId: string, enabled: boolean) {
  return useInfiniteQuery({
    ...PAGING,
    queryKey: commentKeys.replies(slug, commentId),
    queryFn: ({ pageParam, signal }) => fetchRepliesPage(slug, commentId, pageParam, signal),
    enabled: enabled && slug !== '' && commentId !== '',
  });
}

export function useCreateComment(slug: string) {
  return useMutation({ mutationFn: (draft: CommentDraft) => createComment(slug, draft) });
}

export function useLikeComment(slug: string) {
  return useMutation({ mutationFn: (commentId: string) => likeComment(slug, commentId) });
}

export function useDeleteComment(slug: string) {
  return useMutation({ mutationFn: (commentId: string) => deleteComment(slug, commentId) });
}

export function useReportComment(slug: string) {
  return useMutation({
    mutationFn: ({ commentId, reportText }: { commentId: string; reportText: string }) =>
      reportComment(slug, commentId, reportText),
  });
}
