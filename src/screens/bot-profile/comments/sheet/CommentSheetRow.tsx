/*
 * Wraps one comment of the sheet's list and turns the shared, id-based actions into the callbacks
 * its CommentItem expects. It also reports its view, by which the scroller can measure where the
 * row stands.
 */
import { memo } from 'react';
import { type LayoutRectangle, View } from 'react-native';
import { fieldHabits } from '@/components/fields/fieldHabits';
import { S } from '@/platform/display/scaling';
import type { CommentView, ReplyView } from '../commentView';
import { CommentItem } from '../rows/CommentItem';
import { CommentsSpinner } from '../rows/placeholders';

/** One record serves all rows. */
export interface SheetRowActions {
  onToggleLike(commentId: string): void;
  onToggleReplyLike(commentId: string, replyId: string): void;
  onReply(comment: CommentView): void;
  /**
   * Takes the state before the press: true means the replies are open now.
   */
  onToggleReplies(comment: CommentView, isExpanded: boolean): void;
  onOpenCommentMenu(comment: CommentView, anchor: LayoutRectangle): void;
  onOpenReplyMenu(commentId: string, reply: ReplyView, anchor: LayoutRectangle): void;
  onOpenAuthorProfile(authorKey: string): void;
  /** Returns the function that forgets the view. */
  onRowView(comment: CommentView, view: View | null): () => void;
}

interface CommentSheetRowProps {
  actions: SheetRowActions;
  comment: CommentView;
  expanded: boolean;
  loadingReplies: boolean;
}

/**
 * Memo compares props shallowly, so a row is skipped only while actions and comment stay the same
 * objects. A new actions record would draw every row again.
 */
export const CommentSheetRow = memo(function CommentSheetRow({
  actions,
  comment,
  expanded,
  loadingReplies,
}: CommentSheetRowProps) {
  // The ref callback is new at each drawing, so React runs the returned cleanup and then registers
  // the view again. The view must not be collapsed, or Android could drop it from the native tree
  // and leave nothing to measure.
  return (
    <View
      ref={(view) => actions.onRowView(comment, view)}
      collapsable={false}
      {...fieldHabits.keepsFocus}
    >
      <CommentItem
        comment={comment}
        expanded={expanded}
        showReplies
        actions={{
          onLike: () => actions.onToggleLike(comment.id),
          onReply: () => actions.onReply(comment),
          onToggleReplies: () => actions.onToggleReplies(comment, expanded),
          onLongPress: (anchor) => actions.onOpenCommentMenu(comment, anchor),
          onPressAuthor: actions.onOpenAuthorProfile,
          // A reply is found through its parent, so the comment's id goes along with the reply's.
          onLikeReply: (replyId) => actions.onToggleReplyLike(comment.id, replyId),
          onLongPressReply: (reply, anchor) => actions.onOpenReplyMenu(comment.id, reply, anchor),
          onPressReplyAuthor: actions.onOpenAuthorProfile,
        }}
      />
      {expanded && loadingReplies && <CommentsSpinner inset={S(8)} />}
    </View>
  );
});
