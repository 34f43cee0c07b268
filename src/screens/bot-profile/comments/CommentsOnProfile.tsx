/*
 * Connects one comments engine and one overlay state to two views: the preview among the page's
 * sections and the full sheet. The preview's presses open the overlay, and the sheet reads from
 * the engine it is given. Handing both the same pair keeps their comments and actions in step,
 * since neither keeps a copy here.
 */
import { BottomSheetOverlay } from '@/components/bottomSheet/BottomSheetOverlay';
import { S, V } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import type { CommentsEngine } from './engine/useProfileComments';
import { ProfileComments } from './preview/ProfileComments';
import { CommentsSheet } from './sheet/CommentsSheet';
import type { CommentsOverlayState } from './useCommentsOverlay';

/**
 * Both halves take the engine and the overlay whole, so the page has to create each of them once
 * and pass them on.
 */
interface CommentsProps {
  engine: CommentsEngine;
  overlay: CommentsOverlayState;
  label?: string;
}

/** Among the page's sections. */
export function CommentsSection({
  engine,
  overlay,
  label,
  placeholder,
}: CommentsProps & { placeholder: string }) {
  // The preview gets the actions on top-level comments only. Replies, adding and loading more are
  // left to the sheet, which it reaches through the two ways of opening, plain or focused.
  return (
    <ProfileComments
      comments={engine.comments}
      isLoading={engine.isLoading}
      label={label}
      placeholder={placeholder}
      onToggleLike={engine.toggleLike}
      onDeleteComment={engine.deleteComment}
      onReportComment={engine.reportComment}
      onOpenComments={overlay.open}
      onOpenCommentsFocused={overlay.openFocused}
      onOpenAuthorProfile={overlay.openAuthor}
    />
  );
}

/** Over the whole page. */
export function CommentsOverlay({ engine, overlay, label }: CommentsProps) {
  // The overlay is rendered even while closed and is told of its visibility by a prop. Its own
  // close button is off, so the sheet receives the same close action as the overlay. The right
  // gutter keeps the drag area away from the corner where the sheet's button sits, so that a press
  // there isn't taken for a drag.
  return (
    <BottomSheetOverlay
      aria-label="Comments"
      visible={overlay.isOpen}
      openNonce={overlay.openings}
      onOpenComplete={overlay.onOpenComplete}
      onClose={overlay.close}
      enableInteractiveSnapPoints
      openExpanded
      // The handle and the title, but not the close button.
      dragAreaHeight={V(32) + S(50)}
      dragAreaRightGutter={S(64)}
      sheetBackgroundColor={palette.background}
      showCloseButton={false}
    >
      <CommentsSheet
        comments={engine.comments}
        label={label}
        isLoading={engine.isLoading}
        isLoadingMore={engine.isLoadingMore}
        repliesLoadingIds={engine.repliesLoadingIds}
        unposted={engine.unposted}
        autoFocusToken={overlay.focusRequests}
        onClose={overlay.close}
        onAddComment={engine.addComment}
        onAddReply={engine.addReply}
        onToggleLike={engine.toggleLike}
        onToggleReplyLike={engine.toggleReplyLike}
        onDeleteComment={engine.deleteComment}
        onDeleteReply={engine.deleteReply}
        onReportComment={engine.reportComment}
        onReportReply={engine.reportReply}
        onOpenAuthorProfile={overlay.openAuthor}
        hasMore={engine.hasMore}
        onLoadMore={engine.loadMore}
        onLoadReplies={engine.loadReplies}
        onRefresh={engine.refetch}
      />
    </BottomSheetOverlay>
  );
}
