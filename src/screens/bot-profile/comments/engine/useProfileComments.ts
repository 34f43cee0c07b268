/*
 * Joins the cached feed, the loader and the writer into the one object that the comments screen
 * works with. The loader fetches and the writer changes; the result of both is read back from the
 * query cache, where useCachedFeed picks it up and the rows are turned into views. The query
 * itself supplies the paging state, not the comments.
 */
import { useState, useSyncExternalStore } from 'react';
import { useStore } from 'zustand';
import { isAwaitingPage } from '@/components/scrolling/usePagedQuery';
import { queryClient } from '@/services/queryClient';
import { getCachedUserConfig } from '@/services/userConfig/cachedUserConfig';
import { commentKeys } from '../commentKeys';
import {
  useCommentsInfiniteQuery,
  useCreateComment,
  useDeleteComment,
  useLikeComment,
  useReportComment,
} from '../commentQueries';
import { type CommentView, mapWireToComment } from '../commentView';
import type { CommentWire, FeedPage } from '../commentWire';
import { CommentLoader } from './CommentLoader';
import { CommentWriter } from './CommentWriter';
import { journalOf } from './FeedJournal';
import { commentsOf, type Feed } from './feedPatchers';

interface Options {
  /** The profile's first comments, once it has loaded. */
  seed?: CommentWire[];
  hasMore?: boolean;
  viewerIsVerifiedCreator?: boolean;
}

export type CommentsEngine = ReturnType<typeof useProfileComments>;

/** A bot's thread, and all that the viewer can do with it. Another bot needs a fresh mount. */
export function useProfileComments(
  slug: string,
  { seed, hasMore = false, viewerIsVerifiedCreator = false }: Options = {},
) {
  // Without a seed no first page is made up. The network is enabled only when the profile says
  // that more comments exist.
  const query = useCommentsInfiniteQuery(slug, {
    seed: seed && seedPage(seed, hasMore),
    networkEnabled: hasMore,
  });
  const { hasNextPage, isLoading, refetch, fetchNextPage } = query;
  const feed = useCachedFeed(slug);
  // Read once per mount, because the views below are built and remembered for this viewer.
  const [viewerId] = useState(readViewerId);
  const [viewOf] = useState(() => createViews(viewerId));
  // Kept for the whole mount, so that its store of loading ids and its methods stay the same
  // objects between renders.
  const [loader] = useState(() => new CommentLoader(slug, { refetch, fetchNextPage }));
  const repliesLoadingIds = useStore(loader.repliesLoadingIds);
  const writer = useCommentWriter(slug, viewerId, viewerIsVerifiedCreator);

  return {
    comments: commentsOf(feed).map(viewOf),
    hasMore: hasNextPage,
    isLoading,
    isLoadingMore: isAwaitingPage(query),
    repliesLoadingIds,
    unposted: journalOf(slug).unposted,
    addComment: writer.addComment,
    addReply: writer.addReply,
    toggleLike: writer.toggleLike,
    toggleReplyLike: writer.toggleReplyLike,
    deleteComment: writer.deleteComment,
    deleteReply: writer.deleteReply,
    reportComment: writer.reportComment,
    reportReply: writer.reportReply,
    loadMore: loader.loadMore,
    refetch: loader.refetch,
    loadReplies: loader.loadReplies,
  };
}

/** The query tells of new data only after a timer, which would cost a like its frame. */
function useCachedFeed(slug: string) {
  // The snapshot is compared by identity, so events about other queries do not cause a render as
  // long as this feed is the same object.
  return useSyncExternalStore(watchCache, () =>
    queryClient.getQueryData<Feed>(commentKeys.feed(slug)),
  );
}

/**
 * Defined outside the hook to keep one identity; a new function on each render would make React
 * subscribe again every time.
 */
const watchCache = (onChange: () => void) => queryClient.getQueryCache().subscribe(onChange);

function useCommentWriter(slug: string, viewerId: string | undefined, isVerifiedCreator: boolean) {
  const { mutateAsync: create } = useCreateComment(slug);
  const { mutateAsync: like } = useLikeComment(slug);
  const { mutateAsync: remove } = useDeleteComment(slug);
  const { mutateAsync: report } = useReportComment(slug);
  const viewer = { id: viewerId, isVerifiedCreator };
  return new CommentWriter(slug, viewer, { create, like, remove, report });
}

/**
 * Gives the id as a string, or undefined while no user config is cached.
 */
const readViewerId = () => getCachedUserConfig()?.user?.user_id?.toString();

function seedPage(items: CommentWire[], hasMore: boolean): FeedPage {
  // The page total is only a sign of whether more follows: 2 when it does, otherwise 1.
  return { items, has_more: hasMore, current_page: 1, total_pages: hasMore ? 2 : 1 };
}

/** The same record gives the same view, so that its row is not drawn again. */
function createViews(viewerId: string | undefined) {
  // Keyed weakly by the record, so a view can go once its record has been replaced. This relies on
  // records being copied when they change, since one edited in place would keep its old view.
  const views = new WeakMap<CommentWire, CommentView>();
  return (wire: CommentWire): CommentView => {
    const view = views.get(wire) ?? mapWireToComment(wire, viewerId);
    views.set(wire, view);
    return view;
  };
}
