/*
 * Lays out one comment: the shared row body with a heart, a line of text buttons and, if asked
 * for, the replies beneath. It holds no state, so whether the replies are unfolded is up to the
 * caller, who gets each press through the actions. All of these are optional, which lets the same
 * component serve as a plain copy without handlers. Handlers for replies are bound to their reply
 * here before they are passed down.
 */
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';
import { type CommentView, commentRowKey, commentTitle, type ReplyView } from '../commentView';
import { CommentReplyItem } from './CommentReplyItem';
import { LikeHeart } from './LikeHeart';
import { RowBody, type RowHandlers } from './RowBody';

export interface CommentActions extends RowHandlers {
  onLike?: () => void;
  onReply?: () => void;
  onToggleReplies?: () => void;
  onLikeReply?: (replyId: string) => void;
  onLongPressReply?: (reply: ReplyView, anchor: LayoutRectangle) => void;
  onPressReplyAuthor?: (authorKey: string) => void;
}

interface CommentItemProps {
  comment: CommentView;
  actions?: CommentActions;
  /**
   * Changes the label of the replies button by itself; the replies also need showReplies.
   */
  expanded?: boolean;
  /** Whether an expanded comment has its replies under it. */
  showReplies?: boolean;
}

export function CommentItem({
  comment,
  actions = {},
  expanded = false,
  showReplies = false,
}: CommentItemProps) {
  // As constants they stay narrowed inside the callbacks below. Where one is absent, the reply
  // gets undefined rather than a function that does nothing.
  const { onLikeReply, onLongPressReply } = actions;
  const title = commentTitle(comment);
  // The stated count comes before the number of replies at hand: 12 stated and 3 loaded give 'View
  // 12 Replies'. A stated 0 stands too, and hides the button even if replies are loaded.
  const replyCount = comment.replyCount ?? comment.replies?.length ?? 0;

  return (
    <>
      <RowBody
        row={comment}
        testID="comment"
        avatarSize={S(28)}
        gap={S(10)}
        style={styles.row}
        heart={
          <LikeHeart
            liked={comment.liked}
            count={comment.likes}
            title={title}
            onPress={actions.onLike}
          />
        }
        onLongPress={actions.onLongPress}
        onPressAuthor={actions.onPressAuthor}
      >
        <View style={styles.actionLine}>
          <Action label="Reply" title={title} onPress={actions.onReply} />
          {replyCount > 0 && (
            <Action
              label={expanded ? 'Hide Replies' : viewReplies(replyCount)}
              title={title}
              onPress={actions.onToggleReplies}
            />
          )}
        </View>
      </RowBody>
      {showReplies && expanded && comment.replies && (
        <View style={styles.replies}>
          {comment.replies.map((reply) => (
            <CommentReplyItem
              key={commentRowKey(reply)}
              reply={reply}
              onLike={onLikeReply && (() => onLikeReply(reply.id))}
              onLongPress={onLongPressReply && ((anchor) => onLongPressReply(reply, anchor))}
              onPressAuthor={actions.onPressReplyAuthor}
            />
          ))}
        </View>
      )}
    </>
  );
}

/**
 * Called only for counts above zero, so there is no wording for none.
 */
const viewReplies = (count: number) => (count === 1 ? 'View 1 Reply' : `View ${count} Replies`);

interface ActionProps {
  label: string;
  /** Of the comment, which tells its actions from those of the others. */
  title: string;
  onPress?: () => void;
}

/**
 * The visible text is the bare label, while a screen reader hears the title as well, as in 'Reply
 * to' followed by the title.
 */
function Action({ label, title, onPress }: ActionProps) {
  return (
    <Pressable aria-label={`${label} to ${title}`} hitSlop={S(6)} onPress={onPress}>
      <Text style={styles.action}>{label}</Text>
    </Pressable>
  );
}

/**
 * The replies' inset of 38 is the avatar's 28 plus the gap of 10 given to RowBody, so a change to
 * either needs one here.
 */
const styles = StyleSheet.create({
  row: { paddingVertical: S(8) },
  actionLine: { flexDirection: 'row', gap: S(16), marginTop: S(4) },
  action: { ...typographyTokens.body3Demi, color: palette.neutral[400] },
  replies: { marginLeft: S(38) },
});
