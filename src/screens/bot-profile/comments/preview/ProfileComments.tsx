/*
 * Shows a short preview of a comment thread, with a way into the full one. Rows come from the head
 * of the given list, and an empty list gives way to a spinner or an invitation. A long press on a
 * row hands its comment and place to the menu hook, whose state feeds the single menu at the end
 * of the card. Likes, deletions and reports go out through the handlers, as the card keeps no copy
 * of the comments.
 */
import { memo } from 'react';
import { type LayoutRectangle, StyleSheet } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { SectionCard } from '@/screens/bot-profile/sections/SectionCard';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';
import { type CommentView, commentRowKey } from '../commentView';
import { CommentActionMenu } from '../menu/CommentActionMenu';
import { useCommentActionMenu } from '../menu/useCommentActionMenu';
import { CommentItem } from '../rows/CommentItem';
import { CommentsSpinner, NoComments } from '../rows/placeholders';
import { CommentInput } from './CommentInput';

interface RowHandlers {
  onToggleLike: (commentId: string) => void;
  /**
   * Serves the input as well as the reply and replies buttons of the rows, none of which work
   * inside the card itself.
   */
  onOpenCommentsFocused: () => void;
  onOpenAuthorProfile: (authorKey: string) => void;
}

interface ProfileCommentsProps extends RowHandlers {
  comments: readonly CommentView[];
  /**
   * Counts only while there are no comments; rows already present stay in view during loading.
   */
  isLoading?: boolean;
  /**
   * The invitation of an empty thread, shown once loading is over.
   */
  placeholder?: string;
  label?: string;
  onOpenComments: () => void;
  onDeleteComment: (commentId: string) => void;
  onReportComment: (commentId: string, text: string) => void;
}

/**
 * Limits the rows, not the count in the title: five comments give 'Comments (5)' above two rows.
 */
const ROWS_SHOWN = 2;

/** The card on a bot's profile, with the first comments of its thread. */
export function ProfileComments({
  comments,
  isLoading = false,
  placeholder,
  label,
  onOpenComments,
  onDeleteComment,
  onReportComment,
  ...rowHandlers
}: ProfileCommentsProps) {
  // No reply handlers are passed, since the preview draws no replies and so opens no menu for
  // them.
  const menu = useCommentActionMenu({ onDeleteComment, onReportComment });
  const hasComments = comments.length > 0;

  // A given label replaces the whole title, the count included.
  return (
    <SectionCard title={label ?? (hasComments ? `Comments (${comments.length})` : 'Comments')}>
      {comments.slice(0, ROWS_SHOWN).map((comment) => (
        <ProfileCommentPreviewRow
          key={commentRowKey(comment)}
          comment={comment}
          onOpenCommentMenu={menu.openCommentMenu}
          {...rowHandlers}
        />
      ))}
      {!hasComments &&
        (isLoading ? <CommentsSpinner inset={S(24)} /> : <NoComments invitation={placeholder} />)}
      <CommentInput onPress={rowHandlers.onOpenCommentsFocused} />
      {hasComments && (
        <Pressable activeOpacity={0.8} style={styles.showAll} onPress={onOpenComments}>
          <Text style={styles.showAllText}>Show all comments</Text>
          <Icon name="chevron-right" size={S(16)} color={palette.neutral[200]} />
        </Pressable>
      )}
      <CommentActionMenu
        visible={menu.visible}
        anchor={menu.anchor}
        actions={menu.actions}
        target={menu.target}
        onClose={menu.closeMenu}
      />
    </SectionCard>
  );
}

interface PreviewRowProps extends RowHandlers {
  comment: CommentView;
  onOpenCommentMenu: (comment: CommentView, anchor: LayoutRectangle) => void;
}

const ProfileCommentPreviewRow = memo(function ProfileCommentPreviewRow({
  comment,
  onOpenCommentMenu,
  onOpenCommentsFocused,
  onToggleLike,
  onOpenAuthorProfile,
}: PreviewRowProps) {
  // With expanded and showReplies left at false, the row offers 'View 3 Replies' but never unfolds
  // them; the press leads to the full thread instead.
  return (
    <CommentItem
      comment={comment}
      actions={{
        onLike: () => onToggleLike(comment.id),
        onReply: onOpenCommentsFocused,
        onToggleReplies: onOpenCommentsFocused,
        // The row supplies the anchor, and the comment is added here so that the menu knows its
        // target.
        onLongPress: (anchor) => onOpenCommentMenu(comment, anchor),
        onPressAuthor: onOpenAuthorProfile,
      }}
    />
  );
});

const styles = StyleSheet.create({
  showAll: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    paddingTop: S(12),
    paddingBottom: S(4),
  },
  showAllText: { ...typographyTokens.body3, color: palette.neutral[200] },
});
