/*
 * Holds the state behind the comments sheet: which threads are expanded, which comment is being
 * answered and when the composer takes the focus. Rows call `rowActions`, which change the
 * expanded ids or the reply target, and `send` reads that target to choose between a new comment
 * and a reply. Scrolling goes through one `ThreadScroller` that lives as long as the hook. The
 * refresh on opening runs beside all this and reports only whether it has settled.
 */
import { useEffect, useRef, useState } from 'react';
import { Timer } from '@/platform/lifecycle/Timer';
import { answersTo, type CommentView, commentRowKey } from '../commentView';
import type { MenuHandlers } from '../menu/menuActions';
import { useCommentActionMenu } from '../menu/useCommentActionMenu';
import type { ComposerHandle, ReplyTarget } from './CommentComposer';
import type { SheetRowActions } from './CommentSheetRow';
import { ThreadScroller } from './ThreadScroller';

export interface SheetInputs extends MenuHandlers {
  /** Each new value above 0 asks for the composer's focus. */
  autoFocusToken?: number;
  onAddComment: (text: string) => void;
  onAddReply: (parentId: string, text: string) => void;
  onToggleLike: (commentId: string) => void;
  onToggleReplyLike: (commentId: string, replyId: string) => void;
  onOpenAuthorProfile: (authorKey: string) => void;
  onLoadReplies?: (commentId: string) => void;
  onRefresh?: () => Promise<unknown>;
}

/** Lets the banner appear before the keyboard does. */
const REPLY_FOCUS_MS = 60;

/** All of it begins afresh with each opening of the sheet. */
export function useCommentsSheet({
  autoFocusToken = 0,
  onAddComment,
  onAddReply,
  onToggleLike,
  onToggleReplyLike,
  onOpenAuthorProfile,
  onLoadReplies,
  onRefresh,
  ...menuHandlers
}: SheetInputs) {
  const [expandedIds, setExpandedIds] = useState<ReadonlySet<string>>(() => new Set());
  const [replyTarget, setReplyTarget] = useState<ReplyTarget>();
  const [scroller] = useState(() => new ThreadScroller());
  const [replyTimer] = useState(() => new Timer());
  // A focus still waiting when the sheet unmounts must not fire afterwards.
  useEffect(() => () => replyTimer.stop(), [replyTimer]);
  const menu = useCommentActionMenu(menuHandlers);
  const isRefreshSettled = useOpeningRefresh(onRefresh);

  const composerRef = useRef<ComposerHandle>(null);
  // Keeps the token of the first render, so that a request from before the mount is not answered
  // again. Mounted with 2, the sheet ignores 2 and takes the focus at 3.
  const [tokenAtMount] = useState(autoFocusToken);
  useEffect(() => {
    if (autoFocusToken > 0 && autoFocusToken !== tokenAtMount) composerRef.current?.focus();
  }, [autoFocusToken, tokenAtMount]);

  const expand = (id: string) => {
    setExpandedIds((ids) => new Set(ids).add(id));
    onLoadReplies?.(id);
  };

  const replyTo = (comment: CommentView | undefined) =>
    setReplyTarget(comment && { id: comment.id, name: comment.name, avatar: comment.avatar });

  const rowActions: SheetRowActions = {
    onToggleLike,
    onToggleReplyLike,
    onOpenAuthorProfile,
    onOpenCommentMenu: menu.openCommentMenu,
    onOpenReplyMenu: menu.openReplyMenu,
    onRowView: scroller.onRowView,
    onReply: (comment) => {
      replyTo(comment);
      replyTimer.start(REPLY_FOCUS_MS, () => {
        composerRef.current?.focus();
        void scroller.toComment(comment.id);
      });
    },
    onToggleReplies: (comment, isExpanded) => {
      // `isExpanded` is the state before the press. Collapsing drops each id that answers to the
      // comment, since the thread may have been opened under its temporary id.
      if (!isExpanded) return expand(comment.id);
      setExpandedIds((ids) => new Set([...ids].filter((id) => !answersTo(comment, id))));
    },
  };

  const send = (text: string) => {
    if (!replyTarget) {
      onAddComment(text);
      requestAnimationFrame(() => scroller.toTop());
      return;
    }
    // The thread is opened before the reply is added, so that the reply has a visible place to
    // land. Clearing the target leaves this closure's `replyTarget` as it was, so the scroll in
    // the next frame still has the id.
    expand(replyTarget.id);
    onAddReply(replyTarget.id, text);
    setReplyTarget(undefined);
    requestAnimationFrame(() => scroller.toComment(replyTarget.id));
  };

  return {
    composerRef,
    scroller,
    menu,
    rowActions,
    replyTarget,
    isRefreshSettled,
    send,
    replyTo,
    cancelReply: () => setReplyTarget(undefined),
    // One that was opened before the server confirmed it stands there under its temporary id.
    isExpanded: (comment: CommentView) =>
      expandedIds.has(comment.id) || expandedIds.has(commentRowKey(comment)),
  };
}

/** Answers whether it has settled, well or not. */
function useOpeningRefresh(onRefresh: SheetInputs['onRefresh']): boolean {
  // Remembers which callback has settled instead of a plain flag, so a new `onRefresh` counts as
  // unsettled at once, without a reset. With no callback both sides of the comparison are
  // undefined, and the answer is true from the first render.
  const [settled, setSettled] = useState<{ of: SheetInputs['onRefresh'] }>();
  useEffect(() => {
    // A promise that settles after the unmount, or after the callback has changed, is ignored.
    let isCurrent = true;
    const settle = () => isCurrent && setSettled({ of: onRefresh });
    onRefresh?.().then(settle, settle);
    return () => {
      isCurrent = false;
    };
  }, [onRefresh]);
  return settled?.of === onRefresh;
}
